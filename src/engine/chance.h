#pragma once

#include <algorithm>
#include <cstdint>
#include <random>

// One seedable source behind every random number.
namespace chance {
void seed(uint32_t seed);
std::mt19937& engine();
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
}  // namespace chance
