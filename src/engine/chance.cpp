#include "engine/chance.h"

#include <random>

namespace {

std::mt19937& engine() {
  static std::mt19937 engine{std::random_device{}()};
  return engine;
}

}  // namespace

namespace chance {

void seed(uint32_t seed) { engine().seed(seed); }
uint32_t bits() { return engine()(); }
float share() { return float(bits() >> 8) * 0x1p-24f; }  // 24 bits: a float never rounds up to 1
float between(float low, float high) { return low + (high - low) * share(); }

// Not the library's distribution: a seed must give the same game with every compiler.
int between(int low, int high) {
  if (high <= low) return low;
  const uint64_t count = uint64_t(int64_t(high) - low + 1);
  return int(low + int64_t(bits() * count >> 32));
}

}  // namespace chance
