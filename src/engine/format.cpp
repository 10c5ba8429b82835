/*
 * Prints twice: once to learn the length, once into a string of exactly that size.
 */
#include "engine/format.h"

#include <cstdio>

std::string formatAll(const char* form, va_list values) {
  va_list again;
  // The first vsnprintf uses its list up, so it gets a copy.
  va_copy(again, values);
  const int length = std::vsnprintf(nullptr, 0, form, again);
  va_end(again);
  std::string text(length > 0 ? size_t(length) : 0, '\0');
  std::vsnprintf(text.data(), text.size() + 1, form, values);
  return text;
}

std::string format(const char* form, ...) {
  va_list values;
  va_start(values, form);
  std::string text = formatAll(form, values);
  va_end(values);
  return text;
}
