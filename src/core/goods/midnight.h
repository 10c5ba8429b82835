#pragma once

#include <ctime>

#include "engine/clock.h"

// When that day of this month begins here. It may lie in another month: the 0th is the last day of the one before.
inline std::time_t midnightOf(int monthDay) {
  std::tm date = sysclock::local();
  date.tm_mday = monthDay;
  date.tm_hour = date.tm_min = date.tm_sec = 0;
  date.tm_isdst = -1;
  const std::time_t midnight = std::mktime(&date);
  if (midnight != -1) return midnight;
  date.tm_hour = 1;  // summer time left midnight out, as in Cairo, and phones know no such time
  return std::mktime(&date);
}

// What renews itself each day counts down to this.
inline int secondsToMidnight() {
  return int(midnightOf(sysclock::local().tm_mday + 1) - std::time_t(sysclock::seconds()));
}
