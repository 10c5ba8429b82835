#pragma once

#include <vector>

#include "core/settings.h"
#include "hub/services.h"

// What a place, a box or a stage brings: goods for the gift box, and cards for the album.
struct Prize {
  Gifts gifts{};
  int cards = 0, tokens = 0, wildCards = 0;
};
// Pays all of it at once and shows the box. Write down in the same frame, and before, that it is claimed.
void award(Node* popup, const Prize& prize, const GiftLook& look);
void addCards(const Prize& prize);        // pays those alone, where the goods fly by themselves
void add(Gifts& sum, const Gifts& more);  // one entry a code, in their order

// Boxes along a bar, each open from a score on, and each collected once.
struct PrizeBar {
  std::vector<int> targets;
  std::vector<float> marks;  // where they stand, in percent
  Settings<bool, int> collected;

  float percent(int score) const;
  int waiting(int score) const;  // the first box that is open and not collected; -1: none
  bool empty() const;            // all are collected
  void reset() const;
};
