#pragma once

#include <string>
#include <string_view>

#include "engine/geometry.h"

// How figures move as long as their art is missing: a figure is one picture, and a move bends it. assets/moves.tsv
// tells which animation is which move.
namespace moves {

struct Stance {
  Vec2 offset{};  // in heights of the figure
  float turn = 0;
  Scale stretch = 1;    // as it turns, about the middle of its foot
  bool changed = true;  // shows the look of its animation

  Stance towards(const Stance& next, float share) const;
};

struct Moment {
  float share;  // of the animation, from 0 to 1
  double age;   // of the figure, in seconds: for what goes on from one animation to the next
};

struct Move {
  std::string animation, figure;
  Stance (*at)(Moment);
  bool sudden;       // begins at once, wherever the figure was
  std::string look;  // Angry: the picture zari_Angry.skel, if the catalogue has it; same: stays as it was
};

const Move& find(std::string_view animation, std::string_view figure);  // there is always one

}  // namespace moves
