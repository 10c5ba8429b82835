/*
 * Gives the time from one shared state: a frozen value if there is one, else the machine's clock
 * plus an offset. The other readings all go through `now`, so they agree on which of the two
 * counts.
 */
#include "engine/clock.h"

#include <cmath>
#include <optional>

namespace sysclock {

namespace {

struct State {
  std::optional<Time> fixed;
  std::chrono::microseconds ahead{0};  // of the machine's clock
};

State& state() {
  static State state;
  return state;
}

std::chrono::microseconds micros(double seconds) { return std::chrono::microseconds(std::llround(seconds * 1e6)); }

}  // namespace

Time now() {
  const State& s = state();
  if (s.fixed) return *s.fixed;
  return std::chrono::time_point_cast<std::chrono::microseconds>(std::chrono::system_clock::now()) + s.ahead;
}

double seconds() { return double(now().time_since_epoch().count()) / 1e6; }

std::tm local() { return local(std::chrono::system_clock::to_time_t(now())); }

std::tm local(std::time_t at) {
  std::tm parts{};
  localtime_r(&at, &parts);
  return parts;
}

void freeze(double seconds) { state().fixed = Time(micros(seconds)); }

// Calls add up: advance(60) and then advance(-20) leave the time 40 seconds ahead.
void advance(double seconds) {
  State& s = state();
  if (s.fixed)
    *s.fixed += micros(seconds);
  else
    s.ahead += micros(seconds);
}

bool frozen() { return state().fixed.has_value(); }

}  // namespace sysclock
