#pragma once

#include <cstdarg>
#include <string>

// printf into a string.
[[gnu::format(printf, 1, 2)]] std::string format(const char* form, ...);
std::string formatAll(const char* form, va_list values);
