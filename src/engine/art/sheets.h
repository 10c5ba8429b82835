#pragma once

#include <compare>
#include <string>
#include <vector>

#include "engine/surface.h"

// The pixels of sprite sheets. Each is decoded once, beside the game; from then on its frames wait packed, since the
// sheets of one screen alone would fill the memory of a phone.
namespace sheets {
struct Box {
  int x = 0, y = 0, width = 0, height = 0;  // from the upper left corner
  auto operator<=>(const Box&) const = default;
};
void prepare(const std::string& file, std::vector<Box> frames = {});  // begins to read it; frames: of a new list
Surface cut(const std::string& file, Box frame);                      // waits for it; empty: the file is broken
void use(const std::string& file);  // a screen shows it: the others are put away first
}  // namespace sheets
