/*
 * Keeps the levels of kitchen items in the saved settings and works out which upgrades to offer
 * from prices, coins and diamonds. An item's price list sets its limits: its length is the highest
 * level, and the entry at the present level is the cost of the next one. With three prices, level
 * 1 pays entry 1, level 2 pays entry 2, and level 3 is full. Items below level 1 are left out of
 * the offers.
 */
#include <algorithm>

#include "core/account.h"
#include "core/keys.h"
#include "core/progress.h"
#include "core/truck.h"
#include "core/trucks.h"
#include "core/wallet.h"

// Levels and upgrades of a truck's kitchen items.
namespace {

constexpr int lastItemId = 50;  // above it: recipes

// Diamonds may cover the missing coins: with 100 coins and a price of 500, the other 400 cost 20
// diamonds.
bool canPay(int price) { return getCoin() >= price || getDiamond() >= diamondsForCoins(price - getCoin()); }

}  // namespace

// Rounds down, but never below one: 59 coins cost 2 diamonds, 5 coins cost 1.
int diamondsForCoins(int missing) { return std::max(missing / 20, 1); }

namespace Common {

void setItemLevel(int truck, int id, int level) {
  key::ItemLevel(truck, id) = level;
  saveDue.IsUpdateTDataBase = true;
}

// Reading can also write: a level above the number of prices is lowered and saved, so 5 with three
// prices becomes 3. Recipes, levels below 1 and items without prices come back as stored.
int getItemLevel(int truck, int id) {
  const int level = key::ItemLevel(truck, id);
  if (id > lastItemId || level < 1) return level;
  RZ1Base_Cfg* table = trucks::table(truck) ? trucks::table(truck) : BaseConfig;
  const int highest = table ? int(table->getItemDetails(id).upgradePrice.size()) : 0;
  if (highest == 0 || level <= highest) return level;
  setItemLevel(truck, id, highest);
  return highest;
}

void setItemUnlockLevel(int truck, int id, int globalLevel) { key::ItemUnlockAt(truck, id) = globalLevel; }
// Each shift after the first adds 3 levels: a stored 10 becomes 16 for the third shift.
int getItemUnlockLevel(int truck, int id, int shifts) { return key::ItemUnlockAt(truck, id) + 3 * (shifts - 1); }

void setItemUpgradeLevel(int truck, int id, int first, int second, int third, int offset) {
  int milestone = 0;
  // Milestones are numbered from 1. An offset of 10 and a level of 4 store 15.
  for (const int level : {first, second, third}) key::ItemUpgradeAt(truck, id, ++milestone) = offset + 1 + level;
}
int getItemUpgradeLevel(int truck, int id, int milestone) { return key::ItemUpgradeAt(truck, id, milestone); }

int getUpgradePriceOfItem(int item, int level, int truck) {
  const std::vector<int> prices = CMNGetItemDetails(item, truck).upgradePrice;
  return level >= 0 && level < int(prices.size()) ? prices[level] : 1000;
}

bool isUpgradeAvailable(int truck, bool checkFunds) {
  CMNCfgOnLevelScreen(truck, false);
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id) {
    const int level = getItemLevel(truck, id);
    if (level < 1 || level >= int(CMNGetItemDetails(id, truck).upgradePrice.size())) continue;
    if (!checkFunds || canPay(getUpgradePriceOfItem(id, level, truck))) return true;
  }
  return false;
}

// Picks the upgrade to recommend and tells whether the player can pay for it. The choice is stored
// even when the answer is no for lack of funds, but the two early returns leave the former one in
// place.
bool isUpgradeAvailableForStartScreen(int truck) {
  if (current.RunningTruck == 1 && getReachLevelGlobal() < 4) return false;

  struct Choice {
    int id, level, price;
  };
  std::vector<Choice> choices;
  const int reached = getReachLevel(current.RunningTruck) + getLevelNumPref(current.RunningTruck);
  for (int i = plan.ItemStart; i <= plan.ItemEnd; ++i) {
    const int id = truck == 1 && i < 2 ? 1 - i : i;  // truck 1 offers item 1 before item 0
    const Item item = CMNGetItemDetails(id, truck);
    if (item.unlockLevel <= reached && item.level >= 1 && item.level < int(item.upgradePrice.size()))
      choices.push_back({id, item.level, getUpgradePriceOfItem(id, item.level, truck)});
  }
  if (choices.empty()) return false;

  // The first item still at level 1 goes before all others; without one, the cheapest upgrade is
  // taken.
  auto pick = std::ranges::find(choices, 1, &Choice::level);
  if (pick == choices.end()) pick = std::ranges::min_element(choices, {}, &Choice::price);
  Choice choice = *pick;
  // When coins fall short, the last choice that they cover replaces the pick: with 250 coins and
  // prices of 300, 100 and 200, it is the one for 200. If they cover none, the pick stays and
  // diamonds may help.
  if (getCoin() < choice.price) {
    for (const Choice& other : choices)
      if (other.price <= getCoin()) choice = other;
  }
  truckChoice.WhichUpgradeRecommend = choice.id;
  return canPay(choice.price);
}

int getActivityCoin(int recipe) {
  int coins = 0;
  for (const int id : getIngredients(recipe, false)) {
    const Item item = CMNGetItemDetails(id, 0);
    // Level 1 reads the first coin value; a level outside the list adds nothing.
    if (item.level >= 1 && item.level <= int(item.coinValue.size())) coins += item.coinValue[item.level - 1];
  }
  return coins;
}

}  // namespace Common
