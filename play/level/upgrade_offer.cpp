/*
 * Shows what the next level of one kitchen item changes and costs, and carries out the purchase.
 * build lays out the card through addEffects and addPrice; addPrice also stores the price and the
 * icons that pay uses, so build has to run before buy. buy checks the funds, has pay take coins
 * first and diamonds for the rest, then raises the level by one and reports it to quests and
 * achievements.
 */
#include "play/level/upgrade_offer.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/counter_panel.h"
#include "core/fly.h"
#include "core/level.h"
#include "core/popups.h"
#include "core/statistics.h"
#include "core/truck.h"
#include "core/wallet.h"
#include "engine/log.h"
#include "hub/services.h"
#include "play/level/keys.h"
#include "play/level/skin.h"
#include "social/services.h"

namespace {

// An icon with its number to the right.
MSSprite* priceIcon(Node* offer, const char* image, Vec2 at, int amount, Color4B ink, Vec2 shift = {}) {
  MSSprite* icon = picture(offer, image, at, {.fit = 35, .z = 1});
  // The label hangs on the icon and shares its fitted scale; the inverse cancels that. With an
  // icon at 0.5 the label gets 2 and shows at its own size.
  text(icon, format("%d", amount), right(5 + shift.x, shift.y), 30, {130, 30},
       {.colour = ink, .anchor = {0, 0.5f}, .align = Align::Left})
      ->scale = 1 / icon->scale.x;
  return icon;
}

}  // namespace

void UpgradeOffer::build() {
  Panel frame;
  frame.box = slice(this, "JQ1_RE_CMNSC9Box1.png", {186, 280}, {235, 541});
  frame.inner = slice(frame.box, "JQ1_RE_CMNSC9Box4.png", mid(), {235, 541});
  slice(frame.box, "JQ1_RE_CMNInnerPart1.png", {0, 335, 0.5f}, {191, 285});
  frame.header = slice(frame.box, "JQ1_RE_CMNHeader1.png", top(0, -19), {198, 55});
  frame.title = text(frame.header, Common::CMNGetItemName(item), mid(0, 5), 35, {140, 50});
  frame.cross = nullptr;
  setHeaderLabelOutline(frame.title);
  // Comes after box, inner, header and title are set, since dress works on the filled frame.
  // Without a skin for the shift the pictures above stay as they are.
  if (const Skin* skin = skinOfShift()) dress(frame, *skin, skin->narrowInner);
  picture(frame.box, Common::getItemImageName(item, 1), {0, 420, 0.5f}, {.fit = 100});

  SC9Sprite* badge = slice(this, "NewLSSideUpRecomend2.png", {154, 486}, {}, {.scale = 0.8f});
  text(badge, "Suggested", mid(0, 2), 33, {140, 33}, {.outline = {0, 0, 0}, .width = 1});
  // Rests 1.5 seconds at 0.8, the scale the badge was made with, then swells to 0.9 and back, so
  // the loop repeats without a jump.
  badge->run(forever(sequence(wait(1.5f), scaleTo(0.1f, 0.9f), scaleTo(0.1f, 0.8f))));

  addEffects();
  addPrice();
  confirm = slice(this, "JQ1_RE_CMNBtn7.png", {188, 74}, {196, 84});
  text(confirm, "Confirm", mid(0, 7), 60, {190, 55}, {.buttonStyle = 2});
}

// What the next level is better at: now, arrow, then.
void UpgradeOffer::addEffects() {
  // Kept in a local for the whole method, because the effects below hold references to its
  // vectors.
  const Item details = Common::CMNGetItemDetails(item, current.RunningTruck);
  struct Effect {
    const std::vector<int>& values;
    const char *image, *title;
    float scale;
    int size;  // of numbers above 9
  };
  const Effect effects[] = {{details.coinValue, "UPPriceBTNCoin.png", "Coins", 0.7f, 33},
                            {details.cookTime, "UPCSpeed.png", "Speed", 0.75f, 35},
                            {details.capacity, "UPCPlate.png", "Space", 1, 35}};
  const long rows = std::count_if(std::begin(effects), std::end(effects), [](auto& e) { return !e.values.empty(); });
  // A single row stands at 275. Otherwise the first is at 320 and each further one 80 lower: 320,
  // 240, 160. Effects without values are skipped and leave no gap.
  float y = rows == 1 ? 275 : 320;
  for (const Effect& effect : effects) {
    if (effect.values.empty()) continue;
    const auto number = [&](float x, int value) {
      // A value of 9 is drawn at size 40, while 10 coins take the row's smaller 33.
      const int size = value > 9 ? effect.size : 40;
      setHeaderLabelOutline(text(this, format("%d", value), {x, y}, size, {float(size), float(size)}, {.z = 5}));
    };
    text(this, effect.title, {138, y + 40}, 28, {170, 28}, {.colour = CMNTextColor, .z = 5});
    picture(this, effect.image, {128, y}, {.scale = effect.scale, .z = 1});
    picture(this, "UPCArrow.png", {208, y}, {.scale = 0.85f, .z = 1});
    // Levels count from 1 and the values from 0: at level 2 the row shows values[1] and, after the
    // arrow, values[2]. At the last level there is no next value, so both numbers are left out.
    if (details.level >= 1 && size_t(details.level) < effect.values.size()) {
      number(168, effect.values[details.level - 1]);
      number(248, effect.values[details.level]);
    }
    y -= 80;
  }
}

void UpgradeOffer::addPrice() {
  price = Common::getUpgradePriceOfItem(item, Common::CMNGetItemDetails(item, current.RunningTruck).level,
                                        current.RunningTruck);
  const int own = getCoin();
  if (own >= price) {
    coins = picture(this, "UPPriceBTNCoin.png", {220, 160}, {.fit = 40, .z = 1});
    text(coins, format("%d", price), left(-15), 35, {150, 35},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right})
        ->scale = 1 / coins->scale.x;
    // buy reads the balance again, so pay may need ownCoins and diamonds even though the coins
    // sufficed here. Pointing all three at one icon keeps them from being null.
    ownCoins = diamonds = coins;
    return;
  }
  coins = priceIcon(this, "UPPriceBTNCoin.png", {110, 180}, price, {255, 11, 0}, {5, 0});
  text(this, "OR", {220, 180}, 30, {60, 30}, {.colour = CMNTextColor});
  picture(this, "UPCDownArrow.png", {260, 178});
  ownCoins = priceIcon(this, "UPPriceBTNCoin.png", {110, 140}, own, CMNTextColor, {10, 0});
  text(this, "+", {190, 145}, 32, {60, 32}, {.colour = CMNTextColor});
  diamonds = priceIcon(this, "UPCDiamond.png", {220, 141}, diamondsForCoins(price - own), CMNTextColor, {0, 2});
}

bool UpgradeOffer::buy(Node* popup) {
  // Refused only if both fall short. With a price of 500 and 300 coins, the diamonds have to reach
  // diamondsForCoins(200). Nothing has been changed when this returns false.
  if (getCoin() < price && getDiamond() < diamondsForCoins(price - getCoin())) {
    openMessage(popup, "You do not have enough diamond to upgrade this item.");
    return false;
  }
  pay(popup);

  const int truck = current.RunningTruck;
  // The level before the raise: it goes into the event's name, and the item gets this plus one.
  const int level = Common::CMNGetItemDetails(item, truck).level;
  demoClass::sendTruckDataStar(format("Upgrade_T%.2d_Item_%.2d_UP_%d", truck, item, level), 0);
  Common::setItemLevel(truck, item, level + 1);
  INCTQuestScore(1, 12, true);
  Common::CMNUpdateItemLevel();

  bool complete = true;
  // Details are fetched anew, after the level was set, so the item just bought counts with its new
  // level. One item whose level is below its number of upgrade prices is enough to withhold the
  // achievement.
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id) {
    const Item each = Common::CMNGetItemDetails(id, truck);
    complete = complete && each.level >= int(each.upgradePrice.size());
  }
  if (complete) raiseAchivment(14, 1);
  return true;
}

// In coins as far as they reach; diamonds make up for the rest.
void UpgradeOffer::pay(Node* popup) {
  // The balance is taken once, before any payment, and the diamond share is reckoned from it. At a
  // price of 500, a balance of 300 gives paid 300 and a rest of 200 coins for diamonds; a balance
  // of 800 gives paid 500 and no rest.
  const int truck = current.RunningTruck, own = getCoin(), paid = std::min(own, price);
  auto* counters = popup->child<CommonCDPanel>("CommonCDPanel");
  // With an empty purse no coins fly and no coin statistics are touched; diamonds carry the whole
  // price.
  if (paid > 0) {
    CoinDeductEffect(own >= price ? coins : ownCoins, popup, paid, counters ? counters->getCoinEndPosi() : Vec2{});
    incDailyChallangeValue(6, paid);
    raiseAchivment(13, paid);
    key::UpgradeSpendCoinLevelWise += paid;
    key::UpgradeCoinSpend(truck) += paid;
  }
  if (paid == price) return;
  const int rest = diamondsForCoins(price - own);
  DiamondDeductEffect(diamonds, popup, rest);
  setTestingDATA(truck, statistic::UpgradeGemSpend, rest);
  key::UpgradeSpendDiamondLevelWise += rest;
  key::UpgradeDiamondSpend(truck) += rest;
}
