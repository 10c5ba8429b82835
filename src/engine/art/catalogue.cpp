/*
 * Turns the lines of catalogue.tsv into rows and finds the row for a picture name. The table is
 * read once, at the first lookup, and split into patterns, bare words and one row for the rest.
 * find() tries the patterns in the order of the file, then the words, then the rest, so it always
 * has an answer; its references stay valid, as the table isn't changed afterwards. partNumber()
 * and words() take further details out of the same name.
 */
#include "engine/art/catalogue.h"

#include <algorithm>
#include <array>
#include <vector>

#include "engine/files.h"
#include "engine/log.h"

namespace catalogue {

namespace {

bool isDigit(char c) { return c >= '0' && c <= '9'; }

std::vector<std::string_view> split(std::string_view text, char at) {
  std::vector<std::string_view> parts;
  for (size_t from = 0; from <= text.size();) {
    const size_t to = std::min(text.find(at, from), text.size());
    parts.push_back(text.substr(from, to - from));
    from = to + 1;
  }
  return parts;
}

// Skips whatever isn't a digit, so 80% is 80 and an empty cell 0; the cap at each step keeps long
// numbers from overflowing.
int number(std::string_view text) {
  int value = 0;
  for (char c : text)
    if (isDigit(c)) value = std::min(value * 10 + c - '0', 100000);
  return value;
}

// *Door* is a word, but *Oven*Door* isn't: the first special character after the leading star has
// to be the last character.
bool isWord(std::string_view pattern) {
  return pattern.size() > 2 && pattern.front() == '*' && pattern.find_first_of("*?%", 1) == pattern.size() - 1;
}

struct Table {
  std::vector<Row> rows, words;  // word rows hold their bare word
  Row rest{"*", {80, 80}, "emoji", "2753", 80, "", "", ""};

  Table() {
    for (Row& row : read(files::rows(files::own("catalogue.tsv")))) {
      if (row.pattern == "*") {
        rest = std::move(row);
      } else if (isWord(row.pattern)) {
        row.pattern = row.pattern.substr(1, row.pattern.size() - 2);
        words.push_back(std::move(row));
      } else {
        rows.push_back(std::move(row));
      }
    }
  }
};

const Table& table() {
  static const Table table;
  return table;
}

}  // namespace

std::vector<Row> read(const std::vector<std::string>& lines) {
  constexpr float largest = 4096;
  constexpr int mostShare = 200;
  std::vector<Row> rows;
  for (const std::string& line : lines) {
    if (line.starts_with("pattern\t")) continue;
    auto cells = split(line, '\t');
    // Cells may be missing at the end of a line and are empty then. Without a width or height the
    // size is 0, and the row is refused below.
    cells.resize(9);
    Row row{"",
            {float(number(cells[1])), float(number(cells[2]))},
            std::string(cells[3]),
            std::string(cells[4]),
            number(cells[5]),
            std::string(cells[6]),
            std::string(cells[7]),
            std::string(cells[8])};
    const auto [width, height] = row.size;
    if (width < 1 || height < 1 || width > largest || height > largest || row.share > mostShare) {
      log_("catalogue.tsv: size or share of %.*s can't be", int(cells[0].size()), cells[0].data());
      continue;
    }
    for (const std::string_view pattern : split(cells[0], ' ')) {
      row.pattern = pattern;
      if (!pattern.empty()) rows.push_back(row);
    }
  }
  return rows;
}

// Tries every length for a star and every run of digits for %d, so %d0 fits 100: the number first
// takes 1, which fails, then 10, which leaves the 0.
bool fits(std::string_view pattern, std::string_view name) {
  if (pattern.empty()) return name.empty();
  if (pattern[0] == '*') {
    const std::string_view rest = pattern.substr(1);
    for (size_t i = 0; i <= name.size(); ++i)
      if (fits(rest, name.substr(i))) return true;
    return false;
  }
  if (pattern.starts_with("%d")) {
    const std::string_view rest = pattern.substr(2);
    for (size_t i = 1; i <= name.size() && isDigit(name[i - 1]); ++i)
      if (fits(rest, name.substr(i))) return true;
    return false;
  }
  return !name.empty() && (pattern[0] == '?' || pattern[0] == name[0]) && fits(pattern.substr(1), name.substr(1));
}

const Row& find(std::string_view name) {
  for (const Row& row : table().rows)
    if (fits(row.pattern, name)) return row;
  // Names put the thing last: a CakeOvenDoor is a door.
  const Row* best = nullptr;
  size_t bestEnd = 0;
  for (const Row& row : table().words) {
    const size_t at = name.rfind(row.pattern);
    if (at == std::string_view::npos) continue;
    const size_t end = at + row.pattern.size();
    // The word that ends last wins, and of two that end together the longer: in CakeOvenDoor, Door
    // ends at 12 and Oven at 8, but a word OvenDoor would beat Door.
    if (!best || end > bestEnd || (end == bestEnd && row.pattern.size() > best->pattern.size())) {
      best = &row;
      bestEnd = end;
    }
  }
  return best ? *best : table().rest;
}

int partNumber(std::string_view name, const Row& row) {
  const size_t place = row.pattern.find("%d");
  size_t from, end = name.size();
  // With no wildcard before it, %d lies at the same place in the name, so cake_%d* reads 12 from
  // cake_12_b.png.
  if (place != std::string::npos && row.pattern.find_first_of("*?") > place) {
    from = place;
  } else {
    // Otherwise the digits and underscores just before the last dot count, and of these the first
    // number: cake_1_2.png gives 1, cake.png none.
    end = std::min(name.rfind('.'), name.size());
    from = end;
    while (from > 0 && (isDigit(name[from - 1]) || name[from - 1] == '_')) --from;
    while (from < end && !isDigit(name[from])) ++from;
  }
  size_t to = from;
  while (to < end && isDigit(name[to])) ++to;
  return to > from ? number(name.substr(from, to - from)) : -1;
}

std::vector<std::string> words(std::string_view name) {
  std::vector<const Row*> longestFirst;
  for (const Row& row : table().words) longestFirst.push_back(&row);
  std::stable_sort(longestFirst.begin(), longestFirst.end(),
                   [](const Row* a, const Row* b) { return a->pattern.size() > b->pattern.size(); });

  std::vector<std::pair<size_t, std::string>> found;
  std::string left(name);
  // Longer words go first and use up their letters, so where PanCake was found, a plain Cake finds
  // nothing any more.
  for (const Row* row : longestFirst) {
    std::string look = row->emoji;
    if (look == "words") continue;
    if (look.empty()) {
      if (row->shape != "bowl" || row->tint.empty()) continue;
      look = "blob";
    }
    if (look == "blob") look += "#" + row->tint;
    const size_t at = left.rfind(row->pattern);
    if (at == std::string::npos) continue;
    found.emplace_back(at, look);
    for (size_t i = at; i < at + row->pattern.size(); ++i)
      if (left[i] != '.') left[i] = '~';  // no letter is used twice
  }
  // Back from the order of length to the order in the name.
  std::sort(found.begin(), found.end());
  std::vector<std::string> looks;
  for (auto& [at, look] : found)
    if (std::find(looks.begin(), looks.end(), look) == looks.end()) looks.push_back(look);
  return looks;
}

}  // namespace catalogue
