#pragma once

#include "core/layout.h"

// One kitchen upgrade, offered beside the level start.
class UpgradeOffer : public Layer {
 public:
  explicit UpgradeOffer(int item) : item(item >= 0 && item <= 1000 ? item : 0) {}
  void build() override;
  bool buy(Node* popup);  // false, with a message: the player can't pay

  SC9Sprite* confirm = nullptr;

 private:
  void addEffects();
  void addPrice();
  void pay(Node* popup);

  const int item;
  int price = 0;
  Node *coins = nullptr, *ownCoins = nullptr, *diamonds = nullptr;  // what is paid flies to them
};
