#pragma once

#include <cstdlib>
#include <cwctype>
#include <string>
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

// To compare in any case, in all alphabets that the phone knows.
inline std::wstring lowercase(const std::string& text) {
  std::wstring letters(text.size(), 0);
  std::mbstowcs(letters.data(), text.c_str(), letters.size());
  for (wchar_t& letter : letters) letter = wchar_t(std::towlower(wint_t(letter)));
  return letters.c_str();
}

}  // namespace utf8
