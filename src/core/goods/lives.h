#pragma once

#include <array>

#include "core/goods/timers.h"

// Lives come back one by one; for a while they can be infinite.

inline constexpr int secondsPerLife = 1800;
// The timers of infinite lives: the one that gifts lengthen, and three of a fixed length.
inline constexpr std::array<int, 4> infiniteLives{slot::InfiniteLives, slot::InfiniteLives30, slot::InfiniteLives60,
                                                  slot::InfiniteLives120};

float InitEnergyTimer();                  // pays out the lives that are due; seconds until the next one, 0 when full
void SET_INFHeartTimer(int minutes);      // grants infinite lives on top of what is left; below 1: 15 minutes
int Get_INFHeartTimer();                  // minutes last granted
int get_INFHeartRemainingTime(int slot);  // seconds left of one of these timers
int infiniteLivesSlot();                  // the one that makes lives infinite now; 0: none. Stops those that are over
