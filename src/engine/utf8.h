#pragma once

#include <string_view>

// A letter takes one to four bytes.
namespace utf8 {

constexpr bool isInside(char byte) { return (byte & 0xC0) == 0x80; }  // of a letter that began before it

inline size_t letters(std::string_view text) {
  size_t count = 0;
  for (const char byte : text) count += !isInside(byte);
  return count;
}

// The bytes of the first letter.
inline size_t firstLetter(std::string_view text) {
  size_t end = text.empty() ? 0 : 1;
  while (end < text.size() && isInside(text[end])) ++end;
  return end;
}

}  // namespace utf8
