#pragma once

#include <cstdio>
#include <string>

// One line in the log. `log_` because the plain name is the logarithm's.
[[gnu::format(printf, 1, 2)]] void log_(const char* form, ...);
// printf into a string.
[[gnu::format(printf, 1, 2)]] std::string format(const char* form, ...);
