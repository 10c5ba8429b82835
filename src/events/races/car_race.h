#pragma once

#include "events/races/day_race.h"

void claimCarRace();       // notes the win; the prize is the caller's
void endDecidedCarRace();  // three are past the end and nothing is to be claimed: on an open day the next one begins
