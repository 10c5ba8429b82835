/*
 * Sells the next level of one kitchen item, or shows an item that has none left. The constructor
 * copies the item named by glv.upgradeItem, and build() lays out either an offer with its price or
 * the "Max" display. A tap on the buy button leads to upgrade(), which checks the offer again,
 * pays, and a second later has the upgradePop below redraw its prices. The cross goes through
 * close(), which may offer a free pack first.
 */
#include "bridge/host.h"
#include "core/analytics.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/progress/upgrades.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/hints.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/deals/free_pack.h"
#include "hub/keys.h"
#include "hub/services.h"
#include "hub/upgrades/upgrades.h"

namespace {

class UpgradeConfirm : public Popup {
 public:
  // Members are initialised in the order of their declaration, so item has to stay declared before
  // complete, which is worked out from it.
  explicit UpgradeConfirm(upgradePop* screen)
      : Popup({.name = "", .banner = true}),
        screen(screen),
        item(Common::CMNGetItemDetails(glv.upgradeItem, current.RunningTruck)),
        complete(isFullyUpgraded(item)) {
    name = "UpgradeConfirm";
  }

 private:
  void build() override {
    add<CommonCDPanel>(50);
    const Panel frame = complete ? panelWithoutCross(mainLayer, {568, 316}, {683, 471}, "Upgrade", 50)
                                 : panel(mainLayer, {568, 316}, {652, 518}, "Upgrade", 50);
    // The frame of a complete item is 471 high instead of 518, so what stands in its upper part
    // moves down by 35: the name from 497 to 462.
    const float drop = complete ? 35 : 0;
    text(mainLayer, Common::CMNGetItemName(item.id), {568, 497 - drop}, 45, {300, 40}, {.colour = CMNTextColor});
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, complete ? 326 : 370}, {complete ? 628.0f : 599, 207});
    picture(mainLayer, Common::getItemImageName(item.id, 1), {420, 330 - drop}, {.anchor = {0.5f, 0}, .fit = 130});
    addStars({420, 310 - drop});
    addBenefits(drop);

    if (!complete) {
      // Kept for upgrade(), which compares it with the price at the time of the tap.
      shown = upgradePrice(item);
      icons = showPrice(mainLayer, item, {605, 215}, {485, 242}, {125, 50}, 35);
      if (icons.coins != icons.diamonds) picture(mainLayer, "UPDescSeperator.png", {570, 217});
    }
    SC9Sprite* buy = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, complete ? 156 : 122}, {277, 89},
                                complete ? "Max" : "Upgrade", 50);
    buy->identity = control::BuyUpgrade;
    button(
        buy, [this] { complete ? Popup::close() : upgrade(); }, {0, 0}, control::BuyUpgrade);
    Node* cross = complete ? picture(mainLayer, "JQ1_RE_CMNClose1.png", {902, 538}) : frame.cross;
    button(
        cross, [this] { close(); }, {0.3f, 0}, 0);
  }

  // One for each upgrade that there is, filled for those bought.
  void addStars(Vec2 at) {
    // The price list has one entry more than there are upgrades. Four entries give three stars,
    // and at level 2 only the first is filled, as level 1 is the unimproved item.
    const int count = int(item.upgradePrice.size()) - 1;
    MSSprite* bar = picture(mainLayer, "UPPriceBTNStart.png", at);
    for (int i = 1; i <= count; ++i) {
      const float step = count == 2 ? 45 : 35;
      const At place = count == 1 ? mid() : left(step * float(i));
      picture(bar, i < item.level ? "UPStarFill.png" : "UPStarEmpty.png", place);
    }
  }

  // What gets better, now and then.
  void addBenefits(float drop) {
    const std::vector<Benefit> benefits = benefitsOf(item);
    // A single benefit starts 35 lower, to stand in the middle of the space that two rows 80 apart
    // would fill.
    float y = 394 - drop - (benefits.size() == 1 ? 35 : 0);
    for (const auto& [title, image, scale, values] : benefits) {
      const auto number = [&](float x, int level) {
        // Levels count from 1, so level 2 reads values[1]. A level outside the list shows 0
        // instead of reading past its end.
        const int value = level >= 1 && size_t(level) <= values.size() ? values[size_t(level) - 1] : 0;
        Label* label = text(mainLayer, format("%d", value), {x, y + 3}, 45, {45, 45}, {.spacing = -5, .z = 5});
        setHeaderLabelOutline(label);
        return label;
      };
      picture(mainLayer, "UPBackPanel.png", {685, y});
      text(mainLayer, title, {680, y + 40}, 32, {170, 32}, {.colour = CMNTextColor, .z = 5});
      picture(mainLayer, image, {610, y}, {.scale = scale, .z = 1});
      if (complete) {
        number(700, item.level);
      } else {
        number(660, item.level);
        picture(mainLayer, "UPCArrow.png", {705, y}, {.z = 1});
        Label* then = number(750, item.level + 1);
        then->textColor = {135, 233, 24};
        then->setOutline({0, 80, 17}, 1);
        then->setShadow({0, 80, 17}, {0, -2});
      }
      y -= 80;
    }
  }

  // While a hint is on show the opening of the base class is skipped and the dialog is there at
  // once.
  float enter() override { return hints.isHintAvailable ? 0 : Popup::enter(); }

  void upgrade() {
    const UpgradePrice price = upgradePrice(item);
    // The dialog is opened anew for the same glv.upgradeItem and this one goes without a purchase.
    // It goes by remove(), since close() could offer the free pack.
    if (price.diamonds != shown.diamonds || isOutdated(item)) {  // nobody pays what he hasn't seen
      openUpgradeConfirm(screen);
      return remove();
    }
    if (!price.payable()) {
      openMessage(this, "You do not have enough diamond to upgrade this item.", 100, {.shopTab = 0});
      return;
    }
    buyUpgrade(item, this, icons);
    incDailyChallangeValue(daily::UpgradeCoins, price.coins);
    // The lesson's steps 1 and 3 are recorded here for items 1 and 2; step 5 follows in
    // upgradePop::exit().
    if (hints.SelectedHintActivity == lesson::Upgrades && hints.HintIdentity == control::BuyUpgrade) {
      if (item.id == 1) AddStepForEvent(journey::UpgradesTaught, 1, 2);
      if (item.id == 2) AddStepForEvent(journey::UpgradesTaught, 3, 2);
    }
    if (hints.isHintAvailable)
      if (auto* overlay = screen->parent()->child<Walkthrough>(Walkthrough::Tag)) overlay->HideHint();
    // Popup::close() is named outright to get round the override below: who has just bought is not
    // offered a free pack.
    mainLayer->run(sequence(wait(1), call([this] {
                              screen->ChangeUpgradeBenefits(true);
                              Popup::close();
                            }),
                            wait(0.4f)));
  }

  // Who can afford nothing is offered coins for a video.
  void close() override {
    // The pack is opened on the screen below and not on this dialog, which is removed right after.
    if (!complete && !key::AutoVideoCoinOnce && demoClass::isRewardVideoAvail(false) &&
        !Common::isUpgradeAvailable(current.RunningTruck, true))
      openFreePack(screen, false);
    remove();
  }

  upgradePop* const screen;
  const Item item;
  const bool complete;  // every upgrade is bought
  UpgradePrice shown{};
  PriceIcons icons;
};

}  // namespace

Popup* openUpgradeConfirm(upgradePop* screen) { return openPopup<UpgradeConfirm>(screen, 1000, 1234, screen); }
