#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/synth.h"

// The table of stand-in sounds, so that the game can be heard before its own exist: assets/sounds.tsv.
namespace sounds {
struct Row {
  std::vector<std::string> patterns;
  synth::Sound sound;
};
std::vector<Row> read(const std::vector<std::string>& lines);  // of the table. What nobody can play is left out
const synth::Sound* find(std::string_view file);               // null: none, it stays silent
}  // namespace sounds
