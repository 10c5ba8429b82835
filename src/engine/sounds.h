#pragma once

#include <string_view>

#include "engine/synth.h"

// The table of stand-in sounds, so that the game can be heard before its own exist: assets/sounds.tsv.
namespace sounds {
const synth::Sound* find(std::string_view file);  // null: none, it stays silent
}
