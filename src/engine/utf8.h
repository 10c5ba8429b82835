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

// Else it was saved in another encoding, or cut in the middle of a letter.
inline bool isWellFormed(std::string_view text) {
  while (!text.empty()) {
    const auto first = static_cast<unsigned char>(text[0]);
    const size_t length = first < 0x80   ? 1
                          : first < 0xC0 ? 0
                          : first < 0xE0 ? 2
                          : first < 0xF0 ? 3
                          : first < 0xF8 ? 4
                                         : 0;
    if (length != firstLetter(text)) return false;
    text.remove_prefix(length);
  }
  return true;
}

}  // namespace utf8
