#pragma once

#include <algorithm>
#include <cstdint>
#include <utility>

// One seedable source behind every random number of the game.
namespace chance {
void seed(uint32_t seed);
uint32_t bits();  // 32 random bits
float share();    // [0, 1)
float between(float low, float high);
int between(int low, int high);  // both ends included

template <class List>
void shuffle(List& list) {
  for (size_t i = list.size(); i > 1; --i) std::swap(list[i - 1], list[bits() % i]);
}
template <class List>
auto& pick(List& list) {
  return list[bits() % list.size()];
}

// For what is only looked at, as snow and sparks: always the same, whatever the game's seed.
struct Dice {
  uint32_t seed;
  float roll(float low = 0, float high = 1) {  // below `high`
    seed = seed * 1664525u + 1013904223u;
    return low + (high - low) * float(seed >> 8) * 0x1p-24f;
  }
};
}  // namespace chance
