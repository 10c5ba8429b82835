#include "engine/log.h"

#include <cstdarg>
#include <cstdio>

#include "engine/format.h"

void log_(const char* form, ...) {
  va_list values;
  va_start(values, form);
  const std::string line = formatAll(form, values) + "\n";
  va_end(values);
  std::fputs(line.c_str(), stderr);  // one call: lines of several threads stay whole
}
