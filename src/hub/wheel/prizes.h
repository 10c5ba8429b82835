#pragma once

#include "core/goods/rewards.h"

// What the wheels hold, from the top clockwise. The first is the jackpot.
enum class Prizes { Free, Premium, Diamonds, Boosters };  // the first two take turns on the daily wheel
Gifts prizesOf(Prizes wheel);

constexpr int segments = 10;
// The jackpot is only for who pays.
constexpr int firstSegment(Prizes wheel) { return wheel == Prizes::Free; }
