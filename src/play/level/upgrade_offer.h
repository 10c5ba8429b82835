#pragma once

#include "core/progress/upgrades.h"
#include "core/ui/layout.h"

// One kitchen upgrade, offered beside the level start.
class UpgradeOffer : public Layer {
 public:
  explicit UpgradeOffer(int item);
  void build() override;
  bool buy(Node* popup);  // false, with a message: the player can't pay
  bool isOutdated() const { return ::isOutdated(item); }

  SC9Sprite* confirm = nullptr;

 private:
  void update(float) override;
  void addEffects();

  Item item;
  Node* price = nullptr;
  int coins = -1;  // of the price shown: all that the player has, where they don't reach it
  PriceIcons icons;
};
