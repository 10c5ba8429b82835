#pragma once

#include <vector>

#include "core/goods/offers.h"

// Packs that can be bought once each, until all of them were. One at a time is on offer, for a quarter of an hour.
struct StarterPack {
  int tier;  // 0 starter, 1 premium, 2 exclusive
  Offer offer;
};
const std::vector<StarterPack>& starterPacks();
const StarterPack* findStarterPack(const std::string& flag);  // null: none of them

bool isBought(const StarterPack& pack);
std::optional<Gifts> boughtStarterPack();  // the goods of one that was paid for, once

constexpr int starterPackSlot = 56, starterPackSeconds = 15 * 60;
void nextStarterPack();
void setStarterPackSeqNo();         // the same without its time
std::string getStarterPackSeqNo();  // the flag of the one on offer; "NO": none
