#pragma once

#include "core/progress/upgrades.h"
#include "core/ui/layout.h"

// One kitchen upgrade, offered beside the level start.
class UpgradeOffer : public Layer {
 public:
  explicit UpgradeOffer(int item);
  void build() override;
  bool buy(Node* popup);  // false, with a message: the player can't pay

  SC9Sprite* confirm = nullptr;

 private:
  void addEffects();

  const Item item;
  PriceIcons icons;
};
