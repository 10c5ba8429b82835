/*
 * Packs rows of words into one text and reads them back: linesOf undoes what withLine appended, as
 * long as both count the same words to a row.
 */
#include "core/lines.h"

#include <algorithm>
#include <cctype>
#include <sstream>

bool isWord(std::string_view text) {
  return !text.empty() &&
         std::ranges::none_of(text, [](unsigned char each) { return std::isspace(each) || each == ','; });
}

std::vector<Words> linesOf(const std::string& text, size_t words) {
  std::vector<Words> lines;
  std::istringstream rest(text);
  while (true) {
    Words line(words);
    for (size_t i = 0; i + 1 < words; ++i) rest >> line[i];
    rest.ignore();  // a blank; older games also put each word on a line of its own
    // Running out of text among the front words ends the reading, and the unfinished row is
    // dropped.
    if (!rest) return lines;
    std::getline(rest, line.back());
    lines.push_back(std::move(line));
  }
}

std::string withLine(std::string text, const Words& words) {
  if (!std::all_of(words.begin(), words.end() - 1, isWord)) return text;
  for (const std::string& word : words) text += word + (&word == &words.back() ? '\n' : ' ');
  // isWord has kept line breaks out of the front words, so only the last can hold one. It becomes
  // a blank, or the row would read back as two.
  std::replace(text.end() - long(words.back().size()) - 1, text.end() - 1, '\n', ' ');
  return text;
}
