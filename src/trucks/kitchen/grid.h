#pragma once

#include "trucks/kitchen/kitchen.h"

// What a kitchen looks like that has no layout of its own yet: everything stands in a grid and shows the pictures of
// the level table.

struct GridThing {
  Ids ids;
  int item;  // of the level table: unlocks it, or tells how many there are of a row
};
using GridThings = std::vector<GridThing>;

void layGrid(Kitchen& k, const GridThings& things);
template <const GridThings& things>
void plainGrid(Kitchen& k) {
  layGrid(k, things);
}
