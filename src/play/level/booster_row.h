#pragma once

#include <array>

#include "core/ui/layout.h"

class ParticleSystem;

// A booster that can be taken into the level. A tap chooses it, and lets it go again.
struct BoosterSlot {
  enum State { Free, Chosen, InUse, Locked };

  int id = 0;
  State state = Free;
  MSSprite* back = nullptr;  // carries all the others
  SC9Sprite* infiniteBadge = nullptr;
  Label* infiniteTime = nullptr;
  MSSprite *bubble = nullptr, *tick = nullptr;
  Label* count = nullptr;
  Skeleton* press = nullptr;

  bool infinite() const;  // free of charge for a while
  bool missing() const;   // none in stock, and not infinite
  void set(State to);
  void choose();  // with its animation
  bool follow();  // the stock and the free time; true once, when that ends

 private:
  void refresh();
  bool wasInfinite = false;  // when it was last looked at
};

// The four that the level start and the pause screen offer.
using BoosterRow = std::array<BoosterSlot, 4>;
BoosterRow addBoosterRow(Node* layer, Vec2 first);
void explainLocked(Node* popup, const BoosterSlot& slot);
