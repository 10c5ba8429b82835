/*
 * Holds the goods sold for money and hands over what has been paid. The bundles, diamond packs and
 * lives pack are fixed tables, while special offers, chances and starter packs are asked through
 * their own functions. deliverPurchase() goes through all of these for a paid one and opens the
 * cart with its goods; the shop calls it on its tick.
 */
#include "hub/shop/products.h"

#include <optional>

#include "core/tags.h"
#include "hub/deals/special_offer.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"
#include "play/level/services.h"

using namespace goods;

// An offer lists product number, price text, goods and reduction. The shop's buy button passes on
// the number, and a reduction of 0 gets no label for it. The table is made at the first call and
// lives on, so callers may keep references into it.
const std::vector<Bundle>& bundles() {
  static const std::vector<Bundle> all = {
      {"Beginners bundle",
       {9, "$ 1.99", {{Diamonds, 110}, {InstaServe, 2}, {DoubleCoin, 2}, {ExtraCustomer, 2}, {ExtraChance, 2}}, 50}},
      {"Crunchy bundle",
       {10, "$ 6.99", {{Diamonds, 900}, {InstaServe, 3}, {NoBurn, 3}, {AutoServe, 3}, {ExtraCustomer, 3}}, 50}},
      {"Scoopy bundle",
       {11,
        "$ 14.99",
        {{Diamonds, 1600},
         {MagicServe, 4},
         {DoubleCoin, 3},
         {InstaCook, 3},
         {AutoServe, 3},
         {ExtraTime, 4},
         {ExtraCustomer, 4}},
        50}},
      {"Tasty Bundle",
       {12,
        "$ 29.99",
        {{Diamonds, 3900},
         {MagicServe, 6},
         {InstaServe, 6},
         {DoubleCoin, 5},
         {NoBurn, 5},
         {ExtraChance, 6},
         {ExtraTime, 6},
         {ExtraCustomer, 6}},
        0}},
      {"Jumbo offer",
       {13,
        "$ 54.99",
        {{Diamonds, 8000},
         {Coins, 12000},
         {MagicServe, 9},
         {NoBurn, 7},
         {InstaCook, 7},
         {AutoServe, 7},
         {ExtraChance, 9},
         {ExtraTime, 9},
         {ExtraCustomer, 9}},
        0}},
      {"Mega Offer",
       {14,
        "$ 99.99",
        {{Diamonds, 16000},
         {Coins, 60000},
         {MagicServe, 17},
         {InstaServe, 17},
         {DoubleCoin, 13},
         {NoBurn, 13},
         {InstaCook, 13},
         {AutoServe, 13},
         {ExtraChance, 21},
         {ExtraTime, 21},
         {ExtraCustomer, 21}},
        50}},
  };
  return all;
}

const std::vector<Offer>& diamondPacks() {
  static const std::vector<Offer> all = {
      {1, "$ 0.99", {{Diamonds, 110}}, 0},     {2, "$ 1.99", {{Diamonds, 300}}, 0},
      {3, "$ 4.99", {{Diamonds, 900}}, 0},     {4, "$ 9.99", {{Diamonds, 1600}}, 0},
      {5, "$ 24.99", {{Diamonds, 3900}}, 50},  {6, "$ 49.99", {{Diamonds, 8000}}, 50},
      {7, "$ 79.99", {{Diamonds, 16000}}, 50},
  };
  return all;
}

// Stands in neither list, so paidFor() has to ask for it by itself.
const Offer& livesPack() {
  static const Offer pack{
      30,
      "$ 1.99",
      {{Diamonds, 100}, {InfiniteLives, 30}, {NoBurn, 3}, {InstaServe, 3}, {InstaCook, 3}, {DoubleCoin, 3}},
      0};
  return pack;
}

namespace {

// Returns the goods of the first paid offer it meets and asks no further, so each call yields one
// purchase. If pack 3 and the lives pack were both paid, this call would give the 900 diamonds and
// leave the lives pack unasked. A new kind of offer needs a line here, or deliverPurchase() won't
// find it.
std::optional<Gifts> paidFor() {
  for (const Offer& pack : diamondPacks())
    if (const auto goods = bought(pack)) return goods;
  for (const Bundle& bundle : bundles())
    if (const auto goods = bought(bundle.offer)) return goods;
  if (const auto goods = boughtSpecialOffer()) return goods;
  if (const auto goods = bought(livesPack())) return goods;
  if (const auto goods = boughtChances()) return goods;
  return boughtStarterPack();
}

}  // namespace

void deliverPurchase(Node* screen) {
  // Has to come before paidFor(): while one cart is open no other purchase is picked up, and it
  // waits for a later call.
  if (screen->child(screens::Cart)) return;
  if (const auto goods = paidFor()) openCart(screen, *goods);
}
