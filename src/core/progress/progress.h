#pragma once

#include "core/progress/level.h"

// How far the player is: trucks, their levels, shifts and keys. Level numbers are a truck's own, from 1;
// global ones count the levels of all trucks in a row.

void setTruckStatus(int truck, int status);  // 1: unlocked
int getTruckStatus(int truck);
void setTruckLevels(int truck, int count);
int getTruckLevels(int truck);
void setReachLevel(int truck, int level);  // only grows, up to the truck's last level
int getReachLevel(int truck);              // the highest level that may be played
int getReachLevelLocal(int truck);
int getReachLevelGlobal();       // the furthest one of all trucks, as a global number
int getTruckIndex(int truck);    // place in TruckSequence
int getLevelNumPref(int truck);  // levels of all trucks before this one

void setTruckSubLevel(int truck, int level, int shifts);  // completed ones
int getTruckSubLevel(int truck, int level);

// Each level holds one key, earned by its key shift.
enum KeyState { KeyNone, KeyEarned, KeyAtGate, KeyCollected };  // the last two count as collected
void setLevelKeyAnim(int truck, int level, int state);
int getLevelKeyAnim(int truck, int level);

void repairTruckProgress();  // at each start: unlocks what the keys open, mends keys and shifts that disagree
void setDataAfterSignIN();   // the same, once, for what came from the cloud
