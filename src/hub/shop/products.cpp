#include "hub/shop/products.h"

#include <optional>

#include "core/tags.h"
#include "hub/deals/special_offer.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"
#include "play/level/services.h"

const std::vector<Bundle>& bundles() {
  static const std::vector<Bundle> all = {
      {"Beginners bundle", {9, "$ 1.99", {{2627, 110}, {5006, 2}, {5005, 2}, {5000, 2}, {5002, 2}}, 50}},
      {"Crunchy bundle", {10, "$ 6.99", {{2627, 900}, {5006, 3}, {5004, 3}, {5009, 3}, {5000, 3}}, 50}},
      {"Scoopy bundle",
       {11, "$ 14.99", {{2627, 1600}, {5007, 4}, {5005, 3}, {5003, 3}, {5009, 3}, {5001, 4}, {5000, 4}}, 50}},
      {"Tasty Bundle",
       {12, "$ 29.99", {{2627, 3900}, {5007, 6}, {5006, 6}, {5005, 5}, {5004, 5}, {5002, 6}, {5001, 6}, {5000, 6}}, 0}},
      {"Jumbo offer",
       {13,
        "$ 54.99",
        {{2627, 8000}, {2626, 12000}, {5007, 9}, {5004, 7}, {5003, 7}, {5009, 7}, {5002, 9}, {5001, 9}, {5000, 9}},
        0}},
      {"Mega Offer",
       {14,
        "$ 99.99",
        {{2627, 16000},
         {2626, 60000},
         {5007, 17},
         {5006, 17},
         {5005, 13},
         {5004, 13},
         {5003, 13},
         {5009, 13},
         {5002, 21},
         {5001, 21},
         {5000, 21}},
        50}},
  };
  return all;
}

const std::vector<Offer>& diamondPacks() {
  static const std::vector<Offer> all = {
      {1, "$ 0.99", {{2627, 110}}, 0},     {2, "$ 1.99", {{2627, 300}}, 0},    {3, "$ 4.99", {{2627, 900}}, 0},
      {4, "$ 9.99", {{2627, 1600}}, 0},    {5, "$ 24.99", {{2627, 3900}}, 50}, {6, "$ 49.99", {{2627, 8000}}, 50},
      {7, "$ 79.99", {{2627, 16000}}, 50},
  };
  return all;
}

const Offer& livesPack() {
  static const Offer pack{30, "$ 1.99", {{2627, 100}, {2628, 30}, {5004, 3}, {5006, 3}, {5003, 3}, {5005, 3}}, 0};
  return pack;
}

namespace {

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
  if (screen->child(screens::Cart)) return;
  if (const auto goods = paidFor()) openCart(screen, *goods);
}
