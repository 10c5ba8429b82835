#pragma once

#include "events/kit/doors.h"
#include "events/targets/tracks.h"

// The dishes served in won levels climb a ladder of 25 steps, with a prize at each.
namespace dishHarvest {
constexpr int steps = 25;
inline const Setting<bool> started{"DHEventStarted"};  // the player has seen what it is about

int step();           // the present one, from 1; beyond the last one: all are done
Progress progress();  // of it
bool isReached();     // its prize is waiting
const Prize& prize(int step);
extern const std::vector<BonusTrack> bonus;
void climb();  // to the next one
void add(int dishes);
}  // namespace dishHarvest
