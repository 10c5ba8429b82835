#pragma once

#include "events/races/day_race.h"

// Who has every key of the game goes on with bonus levels. They count for a race that lasts from Sunday to Sunday.
void placeInRush();                      // as the records stand now
bool rushHasGroup();                     // of other players; else made-up rivals alone
void joinRushGroup();                    // the answer comes with the next records
extern const Setting<bool> rushStarted;  // the player has entered it once
