/*
 * Hangs a rope with a button into a parent node and lets it advertise a starter pack and an unused
 * wheel by turns. build() collects what can be offered now, and without an offer the rope stays
 * out of sight. moveInAppRope() adds the layer and then lowers it, in that order, because lower()
 * needs the rope and the offers from build(). A tap opens the popup of the offer that is visible
 * at that moment.
 */
#include <cstdlib>

#include "bridge/host.h"
#include "core/events.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"

// Hangs into popups from above: a button that shows what is on offer for money, one thing after the other.

namespace {

constexpr const char* ropeName = "InAppRope";
const Setting<int> spinwheelgems{"spinwheelgems"};

// Gives 0 when no pack is on offer, which build() takes as a reason to leave the pack out.
int packOnOffer() {
  const auto packs = getStarterPackID(true);
  return packs.empty() ? 0 : std::atoi(packs[0].c_str());
}

class OfferRope : public Layer {
 public:
  void build() override {
    name = ropeName;
    listen(false);
    rope = picture(this, "LSAdPlay_Rope.png", parked, {.anchor = {0.5f, 1}});
    button = picture(rope, "LSAdPlay_Btn.png", {7, -48}, {.z = -1});
    text(slice(button, "CMNRewardCounterBack.png", bottom(), {80, 30}, {.z = 3}), "Offer", mid(0, 3), 23, {80, 23},
         {.colour = CMNTextColor});
    MSSprite* tag = picture(button, "TLV_InAppRopeTag.png", {57, 106}, {.anchor = {0, 0.75f}, .z = 5});
    text(tag, "50%", {46, 30}, 23, {50, 23}, {.outline = {121, 0, 4}, .width = 1})->rotation = 38;

    if (packOnOffer()) addOffer(screens::StarterPack, 0, "StarterPack", {53, 22}, 1);
    // The first wheel goes before the second: counts of 0 and 0 give 1, counts of 1 and 0 give 2,
    // and two used wheels give 0, which means no offer. The number becomes the popup's argument.
    const int unspun = spinwheelgems < 1 ? 1 : key::spinwheelbooster < 1 ? 2 : 0;  // the tab of that wheel
    if (unspun && getReachLevelGlobal() >= GetEventUnlockLevelNum(event::SpinWheel))
      addOffer(screens::SpinWheel, unspun, "FC_Spinner", {54, 14}, 0.4f);
    if (offers.empty()) return;
    // The start is random, then the offers follow in order. With a single one, (0 + 1) % 1 is 0
    // again, so it stays.
    show(size_t(chance::between(0, int(offers.size()) - 1)));
    every(10, "next offer", [this](float) { show((shown + 1) % offers.size()); });
  }

  void lower(Vec2 by, float delay) {
    const Vec2 end = Vec2{910, HeightAdjust + 814} + by;
    // Starts 600 above its end, and remains there if there is no offer or the player is below
    // level 2.
    rope->position = end + Vec2{0, 600};
    if (!offers.empty() && getReachLevelGlobal() >= 2) rope->run(sequence(wait(delay + 0.5f), backOut(moveTo(1, end))));
  }

 private:
  struct Offer {
    int tag, argument;
    Skeleton* figure;
  };

  void addOffer(int tag, int argument, const char* name, Vec2 at, float scale) {
    Skeleton* moving = figure(button, name, at, {.scale = scale});
    moving->setAnimation(1, "animation", true);
    offers.push_back({tag, argument, moving});
  }

  void show(size_t index) {
    shown = index;
    for (const Offer& offer : offers) offer.figure->visible = offer.figure == offers[index].figure;
  }

  bool onTouchesBegan(const Touch& touch) override {
    if (parent()->child<Walkthrough>(Walkthrough::Tag)) return false;
    if (!idle() || !rope->idle() || !checkForHintTap(0) || !isTapped(this, button, toLocal(touch.location)))
      return true;
    TapEffect(button);
    ButtonSound();
    // The trailing half second keeps this layer busy, so the idle() test above swallows a second
    // tap while the popup opens.
    if (!offers.empty()) run(sequence(wait(0.05f), call([this] { open(offers[shown]); }), wait(0.5f)));
    return true;
  }

  // On the hub it takes the popup's place, elsewhere it lies on top.
  void open(const Offer& offer) {
    demoClass::hideBannerAd();
    const bool pack = offer.tag == screens::StarterPack;
    const int argument = pack ? packOnOffer() : offer.argument;  // the last one may be bought meanwhile
    if (dynamic_cast<RZUI_TopPanel*>(parent()->parent())) return hub::openPopup(offer.tag, argument);
    screens::open(offer.tag, {.parent = parent(),
                              .z = pack ? 10000 : 999,
                              .argument = argument,
                              .text = pack ? getStarterPackStringID(argument) : ""});
  }

  MSSprite *rope = nullptr, *button = nullptr;
  std::vector<Offer> offers;
  size_t shown = 0;
};

}  // namespace

void moveInAppRope(Node* parent, Vec2 position, float delay) {
  // The name marks the rope as present: a repeated call neither adds a second one nor moves the
  // first.
  if (!parent->child(ropeName)) parent->add<OfferRope>()->lower(position, delay);
}

void removeInAppRope(Node* parent) { parent->removeChild(ropeName); }
