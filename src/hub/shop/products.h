#pragma once

#include <vector>

#include "core/goods/offers.h"

// What the shop sells for money.
struct Bundle {
  const char* name;
  Offer offer;  // the diamonds come first
};
const std::vector<Bundle>& bundles();  // the last one is the largest, on a card of its own form
const std::vector<Offer>& diamondPacks();
const Offer& livesPack();  // in the lives shop

// Hands out what was paid for: one purchase at a time, in a cart on that screen. Whoever is there does it: the player
// may have closed the shop, or the game, before the store answered.
void deliverPurchase(Node* screen);
