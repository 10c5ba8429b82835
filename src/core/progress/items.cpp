/*
 * Stores the level of each item and the levels at which it unlocks or is due for an upgrade, by
 * truck and id. Prices, coin values and the highest level come from the truck's table through
 * CMNGetItemDetails(), and the upgrade questions are answered from both.
 */
#include <algorithm>

#include "core/account.h"
#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/progress/upgrades.h"

// Levels and upgrades of a truck's kitchen items.
namespace {

constexpr int lastItemId = 50;  // above it: recipes

}  // namespace

namespace Common {

void setItemLevel(int truck, int id, int level) {
  key::ItemLevel(truck, id) = level;
  // Marks the truck as due for saving, so a level written past this function would miss that.
  saveDue.IsUpdateTDataBase.insert(truck);
}

int getItemLevel(int truck, int id) {
  const int level = key::ItemLevel(truck, id);
  if (id > lastItemId || level < 1) return level;
  // An item has as many levels as its price list has entries. A stored 5 with three prices comes
  // back as 3 and is written back as 3; an item without prices keeps what is stored.
  const int highest = int(CMNGetItemDetails(id, truck).upgradePrice.size());
  if (highest == 0 || level <= highest) return level;
  setItemLevel(truck, id, highest);
  return highest;
}

void setItemUnlockLevel(int truck, int id, int globalLevel) { key::ItemUnlockAt(truck, id) = globalLevel; }
// Each shift after the first moves the unlock three levels on: stored 10 with shifts 3 gives 16.
int getItemUnlockLevel(int truck, int id, int shifts) { return key::ItemUnlockAt(truck, id) + 3 * (shifts - 1); }

void setItemUpgradeLevel(int truck, int id, int first, int second, int third, int offset) {
  int milestone = 0;
  // Milestones are numbered 1 to 3. With offset 10, a first of 2 is stored as 13 under milestone
  // 1.
  for (const int level : {first, second, third}) key::ItemUpgradeAt(truck, id, ++milestone) = offset + 1 + level;
}
int getItemUpgradeLevel(int truck, int id, int milestone) { return key::ItemUpgradeAt(truck, id, milestone); }

int getUpgradePriceOfItem(int item, int level, int truck) {
  const std::vector<int> prices = CMNGetItemDetails(item, truck).upgradePrice;
  // The entry at index level is the price of the step to level + 1, as the list starts with level
  // 1. At the highest level there is no entry, and 1000 is returned.
  return level >= 0 && level < int(prices.size()) ? prices[level] : 1000;
}

bool isUpgradeAvailable(int truck, bool checkFunds) {
  return std::ranges::any_of(kitchenItems(truck), [=](const Item& item) {
    return item.level >= 1 && !isFullyUpgraded(item) && (!checkFunds || upgradePrice(item).payable());
  });
}

bool isUpgradeAvailableForStartScreen(int truck) {
  if (current.RunningTruck == 1 && getReachLevelGlobal() < 4) return false;

  const int id = suggestedUpgrade();
  if (id < 0) return false;
  // Noted before the last checks, so the recommendation stands even when the answer is false.
  truckChoice.WhichUpgradeRecommend = id;
  const Item item = CMNGetItemDetails(id, truck);
  return helpsInLevel(item) && upgradePrice(item).payable();
}

int getActivityCoin(int recipe) {
  int coins = 0;
  for (const int id : getIngredients(recipe, false)) {
    const Item item = CMNGetItemDetails(id, 0);
    // Level 1 pays the first value; an ingredient the player doesn't have, or a level beyond the
    // list, adds nothing.
    if (item.level >= 1 && item.level <= int(item.coinValue.size())) coins += item.coinValue[item.level - 1];
  }
  return coins;
}

}  // namespace Common
