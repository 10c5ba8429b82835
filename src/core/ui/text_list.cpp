/*
 * Keeps the game's own texts in a sorted list, read from texts.txt on first use, and tells whether
 * a text is in it. One replacing helper turns the file's written line breaks into real ones and
 * back. Texts that aren't found go to the log.
 */
#include "core/ui/text_list.h"

#include <strings.h>

#include <algorithm>

#include "engine/art/names.h"
#include "engine/files.h"
#include "engine/log.h"

namespace texts {

namespace {

const std::vector<std::string>& list() {
  static const std::vector<std::string> sorted = [] {
    std::vector<std::string> rows = files::rows(files::own("texts.txt"));
    std::ranges::transform(rows, rows.begin(), textOf);
    // Sorted after textOf(): isListed() searches by halves, and a real line break sorts elsewhere
    // than a backslash.
    std::ranges::sort(rows);
    return rows;
  }();
  return sorted;
}

std::string replaced(std::string text, std::string_view from, std::string_view to) {
  // Goes on behind what it has put in, so a replacement is not searched again. An empty `from`
  // would never end.
  for (size_t at = 0; (at = text.find(from, at)) != text.npos; at += to.size()) text.replace(at, from.size(), to);
  return text;
}

}  // namespace

bool isListed(const std::string& english) { return std::ranges::binary_search(list(), english); }

std::string lineOf(std::string text) { return replaced(std::move(text), "\n", "\\n"); }
std::string textOf(std::string line) { return replaced(std::move(line), "\\n", "\n"); }

void tellUnlisted(const std::vector<std::string>& all) {
  std::vector<std::string> others;
  for (const std::string& text : all) {
    if (isListed(text)) continue;
    // The same but for upper and lower case: the log then names the listed spelling.
    const auto meant =
        std::ranges::find_if(list(), [&](const auto& each) { return !strcasecmp(each.c_str(), text.c_str()); });
    if (meant == list().end())
      others.push_back('"' + lineOf(text) + '"');
    else
      log_("texts: the game says \"%s\", not \"%s\"", lineOf(*meant).c_str(), lineOf(text).c_str());
  }
  if (!others.empty()) log_("texts: nobody says %s", names::told(others).c_str());
}

}  // namespace texts
