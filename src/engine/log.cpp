#include "engine/log.h"

#include <cstdarg>

namespace {

std::string formatted(const char* form, va_list values) {
  va_list again;
  va_copy(again, values);
  const int length = std::vsnprintf(nullptr, 0, form, again);
  va_end(again);
  std::string text(length > 0 ? size_t(length) : 0, '\0');
  std::vsnprintf(text.data(), text.size() + 1, form, values);
  return text;
}

}  // namespace

void log_(const char* form, ...) {
  va_list values;
  va_start(values, form);
  const std::string line = formatted(form, values) + "\n";
  va_end(values);
  std::fputs(line.c_str(), stderr);  // one call: lines of several threads stay whole
}

std::string format(const char* form, ...) {
  va_list values;
  va_start(values, form);
  std::string text = formatted(form, values);
  va_end(values);
  return text;
}
