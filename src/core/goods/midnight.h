#pragma once

#include "engine/clock.h"

// What renews itself each day counts down to this.
inline int secondsToMidnight() {
  const std::tm now = sysclock::local();
  return 24 * 3600 - 3600 * now.tm_hour - 60 * now.tm_min - now.tm_sec;
}
