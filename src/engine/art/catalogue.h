#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"

// The catalogue of stand-in pictures: a size and a look for every picture name. assets/catalogue.md explains it.
namespace catalogue {

struct Row {
  std::string pattern;
  Size size;
  std::string shape, emoji;
  int share = 0;  // side of the emoji in percent of the picture's shorter side
  std::string tint, label, parts;
};

// `*` stands for anything, `?` for one character, `%d` for a number.
bool fits(std::string_view pattern, std::string_view name);
std::vector<Row> read(const std::vector<std::string>& lines);  // a row for each pattern, without what can't be drawn
const Row& find(std::string_view name);                        // there is always one
int partNumber(std::string_view name, const Row&);             // -1: none

// The looks of all words in a name, in their order: what an order icon is put together from.
std::vector<std::string> words(std::string_view name);

}  // namespace catalogue
