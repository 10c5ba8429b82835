/*
 * Builds a scrolling grid of the unlocked boosters and one card, which is filled anew for the
 * booster tapped. The list is taken once, when the popup is made, and the thumbs refer to its
 * entries. closeCard links the parts: the cross, the thumbs, a drag of the grid and a tap beside
 * the card all call it, and its result tells the first two whether their tap is used up.
 */
#include <algorithm>
#include <iterator>

#include "core/goods/boosters.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/format.h"

// Shows the boosters that the player has, and what each does.

namespace {

std::vector<Booster> unlockedBoosters() {
  using namespace booster;
  std::vector<Booster> all;
  std::ranges::copy_if(allBoosters(), std::back_inserter(all),
                       [](const Booster& each) { return getReachLevelGlobal() >= each.unlockLevel; });
  // InstaCook, AutoServe and the candies come last. And two say here how much they give.
  std::ranges::stable_sort(all, {}, [](const Booster& each) {
    // The sort is stable, so boosters of the same group keep the order of allBoosters. The two
    // named ids are tested before the range from Candy on.
    return each.id == InstaCook ? 1 : each.id == AutoServe ? 2 : each.id >= Candy ? 3 : 0;
  });
  // These are copies, so the new words show in this popup only.
  for (Booster& each : all) {
    if (each.id == ExtraCustomer) {
      each.name = "More Cutomer";
      each.use = "Give you 3 more customer";
    }
    if (each.id == ExtraTime) each.use = "Give you 30 more seconds";
  }
  return all;
}

const Ink nameInk{.outline = {132, 38, 12}, .width = 1, .anchor = {0.5f, 1}, .valign = VAlign::Top};

class BoosterBagPack : public Popup {
 public:
  BoosterBagPack()
      : Popup({.name = "BoosterBagPack",
               .event = "BoosterBagPack",
               .path = "Events:BoosterBagPack:BoosterBagPack",
               .onBegan = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 315}, {845, 540}, "Booster Bagpack", 50);
    // The first tap closes an open card, and the popup stays. Without an open card, closeCard
    // gives false and the popup closes.
    button(frame.cross, [this] { closeCard() || (close(), true); }, {0.1f});
    buildGrid();
    buildCard();
    openMoreGames(this, 20);
  }

  void buildGrid() {
    auto* view = mainLayer->add<ScrollView>(0, -1, Size{800, 450});
    view->position = {168, 75};
    view->setInnerSize({800, 615});
    view->happened = [this](ScrollView::Event event) {
      if (event == ScrollView::Event::Began) closeCard();
    };
    view->enabled = unlocked.size() > 8;  // what two rows don't hold

    // Depends on view->enabled, so it must follow the line that sets it.
    Vec2 at{95, view->enabled ? 512.f : 491.f};
    for (size_t i = 0; i < unlocked.size(); ++i) {
      const Booster& entry = unlocked[i];
      // The reference to entry stays good because unlocked is a const member and doesn't move its
      // elements while the popup lives.
      Button* thumb = pushButton(view->inner(), "TLV_BBP_SmallThumb.png", at, {}, [this, &entry](Button* sender) {
        if (closeCard()) return;
        ButtonSound();
        TapEffect(sender);
        openCard(entry);
      });
      thumb->swallow = false;  // the grid can be dragged by it
      Node* round = picture(thumb, "TLV_BBP_RoundThumb.png", bottom(0, 80));
      picture(round, getBoosterIMGBig(entry.id, false), mid(), {.fit = 90});
      text(thumb, entry.name, top(0, -10), 25, {155, 30}, nameInk);
      text(thumb, format("%d", Common::getBoosterCount(entry.id)), {142, 26}, 35, {90, 35}, {.colour = CMNTextColor});
      // Four to a row: after i = 3 or 7 the place returns to x 95, one thumb and 20 lower;
      // otherwise it moves right by a thumb and 20.
      at = i % 4 == 3 ? Vec2{95, at.y - thumb->height() - 20} : Vec2{at.x + thumb->width() + 20, at.y};
    }
  }

  // ---- the card that explains one of them

  void buildCard() {
    // Card and dimmer are there from the start, at scale 0 and opacity 0. The picture given here
    // only fills the sprite until openCard sets another.
    cardDim = slice(mainLayer, "Sc9_Complete_PopupBg.png", {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f,
                    {.z = 25, .opacity = 0});
    card = slice(mainLayer, "TLV_BBP_BigThumb.png", {568, 320}, {}, {.scale = 0, .z = 26});
    Node* round = picture(card, "TLV_BBP_RoundThumb.png", bottom(0, 160), {.scale = 1.3f});
    cardImage = picture(round, getBoosterIMGBig(booster::ExtraCustomer, false), mid(), {.fit = 95});
    cardName = text(card, "", top(0, -12), 50, {270, 50}, nameInk);
    cardText = text(card, "", bottom(0, 20), 30, {240, 60},
                    {.colour = CMNTextColor, .anchor = {0.5f, 0}, .valign = VAlign::Bottom});
  }

  void openCard(const Booster& entry) {
    cardImage->setPicture(getBoosterIMGBig(entry.id, false));
    // Fits the new picture to 95 again, the same measure as in buildCard.
    AdjustScale1(cardImage, 95);
    cardName->setText(MultiLanguage(entry.name));
    cardText->setText(MultiLanguage(entry.use));
    cardDim->run(fadeTo(0.3f, 255));
    card->run(backOut(scaleTo(0.3f, 1)));
    mainLayer->run(wait(0.5f));
  }

  bool closeCard() {
    // True means that a fully open card now begins to close. The scale alone isn't enough, since
    // backOut overshoots and can pass 1 during the opening; idle rules that out.
    if (card->scale.x != 1 || !card->idle()) return false;
    cardDim->run(fadeTo(0.25f, 0));
    card->run(backIn(scaleTo(0.3f, 0)));
    return true;
  }

  void tapped(Vec2 at) override {
    // Taps on the card itself leave it open.
    if (!isTapped(this, card, at)) closeCard();
  }

  const std::vector<Booster> unlocked = unlockedBoosters();
  SC9Sprite *cardDim = nullptr, *card = nullptr;
  MSSprite* cardImage = nullptr;
  Label *cardName = nullptr, *cardText = nullptr;
};

}  // namespace

const ListPopup<BoosterBagPack> listed{screens::BoosterBag};
