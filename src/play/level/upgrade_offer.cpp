/*
 * Shows one kitchen upgrade with its benefits and price, and carries out the purchase. build()
 * lays out the panel, then leaves update() running each frame to redraw the price when it has to
 * change. buy() is the other entry: it stops those updates and hands the price's icons, kept from
 * the last drawing, to buyUpgrade().
 */
#include "play/level/upgrade_offer.h"

#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/level/skin.h"

UpgradeOffer::UpgradeOffer(int id) : item(Common::CMNGetItemDetails(id, current.RunningTruck)) {}

void UpgradeOffer::build() {
  Panel frame;
  frame.box = slice(this, "JQ1_RE_CMNSC9Box1.png", {186, 280}, {235, 541});
  frame.inner = slice(frame.box, "JQ1_RE_CMNSC9Box4.png", mid(), {235, 541});
  slice(frame.box, "JQ1_RE_CMNInnerPart1.png", {0, 335, 0.5f}, {191, 285});
  frame.header = slice(frame.box, "JQ1_RE_CMNHeader1.png", top(0, -19), {198, 55});
  frame.title = text(frame.header, Common::CMNGetItemName(item.id), mid(0, 5), 35, {140, 50});
  frame.cross = nullptr;
  setHeaderLabelOutline(frame.title);
  if (const Skin* skin = skinOfShift()) dress(frame, *skin, skin->narrowInner);
  picture(frame.box, Common::getItemImageName(item.id, 1), {0, 420, 0.5f}, {.fit = 100});

  SC9Sprite* badge = slice(this, "NewLSSideUpRecomend2.png", {154, 486}, {}, {.scale = 0.8f});
  text(badge, "Suggested", mid(0, 2), 33, {140, 33}, {.outline = {0, 0, 0}, .width = 1});
  badge->run(forever(sequence(wait(1.5f), scaleTo(0.1f, 0.9f), scaleTo(0.1f, 0.8f))));

  addEffects();
  // update(0) draws into this node, so it has to exist first. coins starts at -1, which no balance
  // of zero or more equals, so that call doesn't return early.
  price = add();
  updateEveryFrame();
  update(0);
  confirm = slice(this, "JQ1_RE_CMNBtn7.png", {188, 74}, {196, 84});
  text(confirm, "Confirm", mid(0, 7), 60, {190, 55}, {.buttonStyle = 2});
}

// Coins may come in from a shop on top: nobody pays what he hasn't seen.
void UpgradeOffer::update(float) {
  // With a price of 500, going from 300 to 400 coins redraws, while going from 600 to 900 leaves
  // 500 and draws nothing.
  const int now = std::min(getCoin(), upgradePrice(item).coins);
  if (std::exchange(coins, now) == now) return;
  price->removeChildren();
  icons = showPrice(price, item, {220, 160}, {110, 180}, {110, 40}, 30);
}

// What the next level is better at: now, arrow, then.
void UpgradeOffer::addEffects() {
  const std::vector<Benefit> benefits = benefitsOf(item);
  // A single benefit stands at 275; two stand at 320 and 240.
  float y = benefits.size() == 1 ? 275 : 320;
  for (const Benefit& benefit : benefits) {
    const auto number = [&](float x, int value) {
      const int size = value > 9 ? 33 : 40;
      setHeaderLabelOutline(text(this, format("%d", value), {x, y}, size, {float(size), float(size)}, {.z = 5}));
    };
    text(this, benefit.title, {138, y + 40}, 28, {88, 28}, {.colour = CMNTextColor, .z = 5});
    picture(this, benefit.picture, {128, y}, {.scale = benefit.scale, .z = 1});
    picture(this, "UPCArrow.png", {208, y}, {.scale = 0.85f, .z = 1});
    // At level 1 with three values, entries 0 and 1 are shown. At level 0, or once the level
    // reaches the number of values, only title, picture and arrow remain.
    if (item.level >= 1 && size_t(item.level) < benefit.values.size()) {
      number(168, benefit.values[item.level - 1]);
      number(248, benefit.values[item.level]);
    }
    y -= 80;
  }
}

bool UpgradeOffer::buy(Node* popup) {
  // A refusal leaves the updates running, so coins bought afterwards still refresh the price.
  if (!upgradePrice(item).payable()) {
    openMessage(popup, "You do not have enough diamond to upgrade this item.");
    return false;
  }
  updateEveryFrame(false);  // it keeps its price until the next offer comes
  demoClass::sendTruckDataStar(format("Upgrade_T%.2d_Item_%.2d_UP_%d", current.RunningTruck, item.id, item.level), 0);
  incDailyChallangeValue(daily::UpgradeCoins, buyUpgrade(item, popup, icons));
  // The event name and buyUpgrade() are given the level before the purchase, so it is raised after
  // both.
  ++item.level;
  return true;
}
