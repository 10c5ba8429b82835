#pragma once

#include "engine/clock.h"

// What renews itself each day counts down to this.
inline int secondsToMidnight() {
  std::tm midnight = sysclock::local();
  midnight.tm_mday += 1;
  midnight.tm_hour = midnight.tm_min = midnight.tm_sec = 0;
  midnight.tm_isdst = -1;
  return int(std::mktime(&midnight) - std::time_t(sysclock::seconds()));
}
