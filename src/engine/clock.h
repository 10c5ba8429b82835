#pragma once

#include <chrono>
#include <ctime>

// The game's date. Tests and scripts set it.
namespace sysclock {
using Time = std::chrono::time_point<std::chrono::system_clock, std::chrono::microseconds>;

Time now();
double seconds();  // since 1970, with fractions
std::tm local();   // broken-down local time of now
std::tm local(std::time_t at);
void freeze(double seconds);   // from here on only `advance` moves it
void advance(double seconds);  // may be negative: the player sets the date back
bool frozen();
}  // namespace sysclock
