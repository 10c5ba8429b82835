/*
 * Builds a scrolling page of boosters that are sold for diamonds, with a smaller free pack on
 * offer first. A ware and its box share one index, which the methods pass around as number. The
 * state of a pack isn't stored: stateOf() works it out whenever the price is shown or a purchase
 * starts. The stock labels stay empty until showStock() is called from outside.
 */
#include "hub/shop/booster_page.h"

#include <algorithm>
#include <iterator>
#include <utility>

#include "core/app_keys.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/fly.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "hub/shop/shop.h"

namespace {

// Two rows of four, then more columns.
Vec2 placeOf(size_t number) {
  // Numbers 0 to 3 fill the upper row and 4 to 7 the lower one; from 8 on a column is filled
  // before the next begins. So 5 lands in column 1 at {445, 135}, 8 in column 4 at {1210, 410} and
  // 9 below it at {1210, 135}.
  const size_t column = number < 8 ? number % 4 : number / 2, row = number < 8 ? number / 4 : number % 2;
  return {190 + 255 * float(column), row ? 135.0f : 410.0f};
}

// A booster with a price of 0 is left out. The order of the result is the order of the boxes on
// the page.
std::vector<Booster> forSale() {
  std::vector<Booster> wares;
  std::ranges::copy_if(allBoosters(), std::back_inserter(wares), [](const Booster& each) { return each.price > 0; });
  return wares;
}

// The flag is found by the booster's sequence number, not by its ID. buy() assigns to the returned
// Setting, which stands for the stored flag.
Setting<bool> freePackTaken(int id) { return key::BoosterFreeCollect(CMNGetBoosterFreeCollectSeq(id)); }

// What a booster does, for a moment. A touch anywhere ends it.
class Explanation : public Layer {
 public:
  Explanation(std::string icon, const char* title, const char* use) : icon(std::move(icon)), title(title), use(use) {}

  void build() override {
    listen(true);
    ground =
        slice(this, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f, {.opacity = 0});
    ground->run(fadeTo(0.15f, 200));
    card = picture(this, "ShopScreenDescriptiveText.png", {568, 320}, {.scale = 0});
    picture(card, icon, {121, 214});
    text(card, title, {121, 138}, 40, {210, 40}, {.colour = CMNTextColor});
    text(card, use, mid(0, -67), 25, {200, 80}, {.colour = CMNTextColor});
    card->run(scaleTo(0.15f, 1.2f));
    // 0.15 seconds to grow and two more to read. The name lets leave() cancel it.
    once(2.15f, "leave", [this] { leave(); });
  }

 private:
  bool onTouchesBegan(const Touch&) override {
    leave();
    return true;
  }
  // Reached from the timer or a touch. Cancelling the timer keeps it from starting the exit again
  // after a touch; the layer is removed once the 0.15 seconds of fading and shrinking are over.
  void leave() {
    unschedule("leave");
    ground->run(fadeTo(0.15f, 0));
    card->run(scaleTo(0.15f, 0));
    run(sequence(wait(0.15f), removeSelf()));
  }

  const std::string icon;
  const char *title, *use;
  SC9Sprite* ground = nullptr;
  MSSprite* card = nullptr;
};

}  // namespace

BoosterPage::BoosterPage(RZ1ShopScreen& shop) : ScrollView({IPAD_WIDTH1, 545}, false), shop(shop), wares(forSale()) {}

void BoosterPage::build() {
  ScrollView::build();
  for (size_t i = 0; i < wares.size(); ++i) addBox(i);
  // The last ware sets the width, so there must be at least one. With ten wares number 9 sits at
  // 1210 and the width is 1400, which leaves the same 190 as before the first column.
  setInnerSize({placeOf(wares.size() - 1).x + 190, height()});
}

void BoosterPage::addBox(size_t number) {
  const Booster& ware = wares[number];
  Button* card = pushButton(inner(), "ShopOfferSmallPopup.png", placeOf(number), {234, 274});
  slice(card, "Sc9ShopOfferRewardBox.png", top(-2, -37), {170, 42});
  text(card, ware.name, top(0, -36), 29, {150, 30}, {.colour = CMNTextColor});
  MSSprite* icon = picture(card, getBoosterIMGBig(ware.id, false), mid(-5, 19), {.fit = 100});
  const At corner{-25, 20, 1, 0};
  // Two labels lie on the same spot: this one gives the thick rim, the next one the yellow face.
  // Both need the same text, which showPrice() sees to.
  Label* edge = text(icon, "", corner, 48, {85, 60}, {.outline = {}, .width = 6});
  Label* count = text(icon, "", corner, 39, {85, 60}, {.colour = {255, 242, 64}, .outline = {190, 0, 0}, .width = 2});
  picture(card, "CMNEvent_Info.png", {185, 174}, {.scale = 0.7f});
  Label* stock = text(card, "", mid(0, -39), 25, {135, 28}, {.colour = CMNTextColor});

  Button* buyButton = pushButton(card, "JQ1_RE_CMNBtn1.png", bottom(0, 45), {202, 75}, {}, {.scale = 0.9f});
  MSSprite* diamond = picture(buyButton, "LollipopDiamond.png", left(55), {.scale = 1.1f});
  addGliter(diamond, {{18, 24}, {22, 34}, {35, 31}, {28, 21}}, false, 1.5f);
  Label* price = text(buyButton, "", mid(25, 8), 40, {182, 65}, {.buttonStyle = 0});
  // Stored before showPrice() runs, since that reads boxes[number]. build() adds the boxes in the
  // order of the wares, which keeps the indices equal.
  boxes.push_back({icon, {edge, count}, stock, buyButton, diamond, price});
  showPrice(number);
  shop.onTap(card, [=, this] { explain(number); });
  shop.onTap(
      buyButton, [=, this] { buy(number); }, control::buyOf(ware.id));
}

// A pack already given counts before the level, so such a booster is for sale whatever the level.
// Otherwise, with an unlock level of 20, a player at 19 gets Locked and one at 20 gets Free.
BoosterPage::State BoosterPage::stateOf(size_t number) const {
  const int id = wares[number].id;
  if (wasBoosterGiven(id)) return Sold;
  return getReachLevelGlobal() < Common::getBoostUnlockLevel(id) ? Locked : Free;
}

void BoosterPage::showPrice(size_t number) {
  const Booster& ware = wares[number];
  const Box& box = boxes[number];
  const State state = stateOf(number);
  // The icon shows 3 for a free pack and 5 otherwise, on a locked box too.
  for (Label* count : box.count) count->setText(format("%d", sizeOf(state)));
  box.buy->setPicture(state == Locked ? "JQ1_RE_CMNBtn2.png" : "JQ1_RE_CMNBtn1.png");
  box.buy->enabled = state != Locked;
  box.diamond->visible = state == Sold;
  // The text makes room for the diamond when there is a price and is centred when there is none.
  box.price->position = mid(state == Sold ? 25 : 0, 8).on(*box.buy);
  if (state == Locked) box.price->setOutline({61, 61, 61}, 2);
  box.price->setText(state == Sold ? format("%d", ware.price)
                     : state == Free
                         ? MultiLanguage("Free")
                         : format("%s %d", MultiLanguage("Open At").c_str(), Common::getBoostUnlockLevel(ware.id)));
}

void BoosterPage::showStock() {
  for (size_t i = 0; i < boxes.size(); ++i)
    boxes[i].stock->setText(format("%s %d", MultiLanguage("You have").c_str(), Common::getBoosterCount(wares[i].id)));
}

void BoosterPage::bringIntoView(const Node& control) {
  // The page jumps to one of its ends: to the far one if the card's centre lies beyond the visible
  // width, otherwise to the start. A control that is no buy button here changes nothing.
  for (size_t i = 0; i < boxes.size(); ++i)
    if (boxes[i].buy == &control) jumpTo(placeOf(i).x > width() ? 100 : 0);
}

void BoosterPage::buy(size_t number) {
  const Booster& ware = wares[number];
  const Box& box = boxes[number];
  // Read once and kept to the end. Taking the free pack changes what stateOf() would answer, and
  // the amount given below has to be the 3 of the free pack, not the 5 of a sold one.
  const State state = stateOf(number);
  if (hints.isHintAvailable && RZUI_TopPanel::near(&shop)) hub::hintCallback();
  if (state == Free) {
    freePackTaken(ware.id) = true;
    showPrice(number);
  } else if (getDiamond() < ware.price) {
    openMessage(&shop, "You do not have enough diamond to purchase this booster");
    // Leaves before any goods are given. Having exactly the price is enough to get past this.
    return;
  } else {
    DiamondDeductEffect(box.buy, &shop, ware.price);
  }
  give(ware.id, sizeOf(state), box.icon, &shop);
  shop.goodsFly();
}

void BoosterPage::explain(size_t number) {
  const Booster& ware = wares[number];
  shop.add<Explanation>(1000, -1, getBoosterIMGBig(ware.id, false), ware.name, ware.use);
}
