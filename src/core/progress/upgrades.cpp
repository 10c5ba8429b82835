/*
 * Offers and sells upgrades for the running truck's kitchen. kitchenItems reads the items fresh
 * from the table, suggestedUpgrade chooses one, and upgradePrice splits its cost into coins and
 * diamonds according to what the player has. showPrice draws that split and returns the icons that
 * buyUpgrade needs for its flying coins and diamonds. Prices depend on the purse at the moment of
 * the call, so one worked out earlier may no longer fit.
 */
#include "core/progress/upgrades.h"

#include <algorithm>
#include <utility>

#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/statistics.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/ui/fly.h"
#include "core/ui/layout.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/services.h"

std::vector<Item> kitchenItems(int truck) {
  std::vector<Item> items;
  for (int id = 0, count = trucks::facts(truck).items; id < count; ++id)
    items.push_back(Common::CMNGetItemDetails(id, truck));
  if (truck == 1 && items.size() > 1) std::swap(items[0], items[1]);
  return items;
}

bool isReached(const Item& item) {
  // unlockLevel is a global number, so the truck's own level is turned into one: level 4 with 40
  // levels before it is 44.
  return item.unlockLevel <= getReachLevel(current.RunningTruck) + getLevelNumPref(current.RunningTruck);
}

bool isOutdated(const Item& item) { return item.level != Common::getItemLevel(current.RunningTruck, item.id); }

// With 3 prices an item is full at level 3. The cast matters for locked items: compared as
// unsigned, their -1 would be huge and they would count as full.
bool isFullyUpgraded(const Item& item) { return item.level >= int(item.upgradePrice.size()); }

// Dearer dishes are no use where dishes or likes are counted.
bool helpsInLevel(const Item& item) {
  return item.coinValue.empty() || (plan.target() != GoalDishes && plan.target() != GoalLikes);
}

// Of what helps in the level. First everything gets one upgrade, then the cheapest comes first. If that is too dear,
// something that isn't.
int suggestedUpgrade() {
  std::vector<Item> choices = kitchenItems();
  std::erase_if(choices, [](const Item& item) { return !isReached(item) || item.level < 1 || isFullyUpgraded(item); });
  if (choices.empty()) return -1;
  // Filters only if something is left afterwards; otherwise the choice stays among items that
  // don't help, and the search below never meets an empty list.
  if (std::ranges::any_of(choices, helpsInLevel))
    std::erase_if(choices, [](const Item& item) { return !helpsInLevel(item); });
  const auto price = [](const Item& item) { return upgradePrice(item).coins; };
  auto pick = std::ranges::find(choices, 1, &Item::level);
  if (pick == choices.end()) pick = std::ranges::min_element(choices, {}, price);
  if (price(*pick) <= getCoin()) return pick->id;
  // This matters for a level 1 pick: if the cheapest item is too dear, so are the others. The
  // search runs from the back, so the last affordable item in the offered order wins; if there is
  // none, the pick stands although it is too dear.
  const auto affordable =
      std::find_if(choices.rbegin(), choices.rend(), [&](auto& each) { return price(each) <= getCoin(); });
  return affordable == choices.rend() ? pick->id : affordable->id;
}

std::vector<Benefit> benefitsOf(const Item& item) {
  std::vector<Benefit> all = {{"Coins", "UPPriceBTNCoin.png", 0.7f, item.coinValue},
                              {"Speed", "UPCSpeed.png", 0.75f, item.cookTime},
                              {"Space", "UPCPlate.png", 1, item.capacity}};
  std::erase_if(all, [](const Benefit& benefit) { return benefit.values.empty(); });
  return all;
}

// Whole division rounds down: 39 missing coins cost 1 diamond, 40 cost 2, and the minimum makes 5
// cost 1.
int diamondsForCoins(int missing) { return std::max(missing / 20, 1); }

UpgradePrice upgradePrice(const Item& item) {
  const int price = Common::getUpgradePriceOfItem(item.id, item.level, current.RunningTruck);
  // `coins` stays the full price even if the player has less. At a price of 500 with 440 in the
  // purse, 60 are missing, which makes 3 diamonds.
  return {price, price > getCoin() ? diamondsForCoins(price - getCoin()) : 0};
}

// Too few coins are no obstacle if the diamonds cover the rest, so either one is enough.
bool UpgradePrice::payable() const { return getCoin() >= coins || getDiamond() >= diamonds; }

namespace {

MSSprite* priceIcon(Node* panel, const char* image, Vec2 at, int amount, Size box, Color4B ink = CMNTextColor) {
  MSSprite* icon = picture(panel, image, at, {.fit = 35, .z = 1});
  // The text is a child of the icon and would shrink or grow with it; the inverse scale cancels
  // that out.
  text(icon, format("%d", amount), right(8), int(box.height), box,
       {.colour = ink, .anchor = {0, 0.5f}, .align = Align::Left})
      ->scale = 1 / icon->scale.x;
  return icon;
}

}  // namespace

PriceIcons showPrice(Node* panel, const Item& item, Vec2 alone, Vec2 at, Vec2 gap, int size) {
  const auto [coins, diamonds] = upgradePrice(item);
  const float height = float(size);
  if (diamonds == 0) {
    MSSprite* icon = picture(panel, "UPPriceBTNCoin.png", alone, {.fit = 40, .z = 1});
    text(icon, format("%d", coins), left(-15), 35, {150, 35},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right})
        ->scale = 1 / icon->scale.x;
    // No diamonds will fly here, so the coin icon fills both places.
    return {icon, icon};
  }
  constexpr Color4B red{255, 11, 0};
  priceIcon(panel, "UPPriceBTNCoin.png", at, coins, {gap.x - 42, height}, red);
  text(panel, "OR", at + Vec2{gap.x + 2, 0}, size, {40, height}, {.colour = CMNTextColor});
  picture(panel, "UPCDownArrow.png", at + Vec2{gap.x + 40, -2});
  text(panel, "+", at + Vec2{gap.x - 30, 5 - gap.y}, size, {40, height}, {.outline = CMNTextColor, .width = 2});
  // The icons returned are those of the lower row, which shows what will really be taken; the red
  // price above is only for comparison.
  return {priceIcon(panel, "UPPriceBTNCoin.png", at - Vec2{0, gap.y}, getCoin(), {gap.x - 62, height}),
          priceIcon(panel, "UPCDiamond.png", at + Vec2{gap.x, -gap.y}, diamonds, {140, height})};
}

int buyUpgrade(const Item& item, Node* screen, const PriceIcons& icons) {
  const UpgradePrice price = upgradePrice(item);
  const int truck = current.RunningTruck;
  // Takes all the player has, up to the price: 440 of 500, with the diamonds standing for the
  // other 60.
  const int coins = std::min(getCoin(), price.coins);
  if (coins > 0) {
    CoinDeductEffect(icons.coins, screen, coins);
    key::UpgradeSpendCoinLevelWise += coins;
    key::UpgradeCoinSpend(truck) += coins;
    raiseAchivment(achievement::UpgradeCoins, coins);
  }
  if (price.diamonds > 0) {
    DiamondDeductEffect(icons.diamonds, screen, price.diamonds);
    setTestingDATA(truck, statistic::UpgradeGemSpend, price.diamonds);
    key::UpgradeSpendDiamondLevelWise += price.diamonds;
    key::UpgradeDiamondSpend(truck) += price.diamonds;
  }
  // Counts up from the saved level, not from item.level, which may be an old copy; the price above
  // does go by item.level. isOutdated tells when the two differ.
  Common::setItemLevel(truck, item.id, Common::getItemLevel(truck, item.id) + 1);
  INCTQuestScore(1, KitchenUpgrades);
  // Has to follow setItemLevel: the items are read again, so the upgrade just bought counts.
  if (std::ranges::all_of(kitchenItems(), isFullyUpgraded)) raiseAchivment(achievement::FullKitchens);
  return coins;
}
