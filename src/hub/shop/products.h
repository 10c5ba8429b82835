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
