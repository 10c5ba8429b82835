#pragma once

#include "core/settings.h"

class Label;

// A timed event runs on its timer slot (core/event_facts.h), from midnight of its first open day to that after the last
// one. When a run begins, it is settled which one it is and when it ends: wherever the player travels, and whatever his
// clock says, none begins twice. While the date doesn't count (core/goods/timers.h) no run begins, ends or is over. And
// none begins while something of the last one waits for the player: its row stays until he has taken it.
bool opens(int event);                         // by its open days; true: a new run has begun, reset its keys
bool opensFrom(int event, int day, int days);  // the same of other days, counted in this month
void keepOpen(int event, int seconds);         // the present run lasts at least so long
void beginAgain(int event);                    // it is decided: another one may follow on the same days
bool isRunning(int event);                     // switched on, and its clock runs
bool isHeldBack(int event);                    // by what was won in the last run
int secondsOf(int event);                      // how long the present run lasts

// For events that begin otherwise. First: has the player got that far, and is no run on? It ends the one that is over.
// Then they start its clock and switch it on.
bool mayBegin(int event);
void switchOn(int event);
inline const Settings<bool, int> AutoOpenEvent{"AutoOpenEvent%d"};  // a run has begun; only the cook pass tells of it
bool opensOnNewTruck(int event, const Setting<int>& lastTruck);     // from now on; once for each truck that is reached

void showEventTime(Label* label, int event);  // what is left of the run, or "Finished"
