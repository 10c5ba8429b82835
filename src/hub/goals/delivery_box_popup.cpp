/*
 * Shows the four delivery boxes and opens a full one. collect moves the box forward, empties its
 * score and opens DeliveryBox_Reward, whose gifts leap out and are then delivered; received
 * afterwards puts an empty box back in its place. The number of the box is kept in opened
 * meanwhile, since received gets no argument. Both popups use openingPlace, so the box seems to
 * stay where it is as one takes over from the other.
 */
#include <array>

#include "core/events.h"
#include "core/goods/playtime.h"
#include "core/keys.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/goals/delivery_box.h"
#include "hub/rewards/delivery.h"
#include "hub/services.h"

using namespace goods;

namespace {

constexpr Vec2 openingPlace{578, 120};

// Tokens and cards are kept apart from the gifts because build hands them out by calls of their
// own, not through the gift list.
struct Contents {
  Gifts gifts;
  int tokens, cards;  // for the album
};
// Takes a box from 1 to 4. The table is built on each call because the minutes are asked for at
// run time.
Contents contentsOf(int box) {
  const int minutes = getEventRDINFTimeABMidValue();
  const Contents all[DeliveryBoxes] = {
      {{{Candy, 1}, {InfiniteAutoServe, minutes}}, 10, 0},
      {{{Coins, 200}, {Candy, 1}, {InfiniteInstaCook, minutes}}, 20, 0},
      {{{Diamonds, 5}, {MagicServe, 2}, {InfiniteInstaCook, minutes}}, 0, 2},
      {{{Diamonds, 10}, {Coins, 200}, {MagicServe, 2}, {InstaServe, 2}, {DoubleCoin, 2}, {InfiniteNoBurn, minutes}},
       0,
       0},
  };
  return all[box - 1];
}

// Two gifts take the outer places, few[0] and few[2]; three take the whole of few. Other counts
// use many, which has room for six, just what box 4 holds, so a seventh gift would need a new
// place.
Vec2 placeOf(size_t index, size_t count) {
  constexpr Vec2 few[] = {{300, 347}, {561, 456}, {800, 347}},
                 many[] = {{250, 367}, {390, 500}, {550, 520}, {710, 500}, {800, 380}, {627, 328}};
  if (count == 2) return few[2 * index];
  return count == 3 ? few[index] : many[index];
}

// The box opens by itself, and what was in it leaps out.
class DeliveryBox_Reward : public Delivery {
 public:
  explicit DeliveryBox_Reward(int box)
      : Delivery({.name = "DeliveryBox_Reward"}, key::IsCMNGiftOpen, contentsOf(box).gifts), box(box) {}

 private:
  void build() override {
    Delivery::build();
    const Contents contents = contentsOf(box);
    if (contents.tokens) CCEvent_INCWildCardToken(contents.tokens);
    if (contents.cards) CCEvent_GenerateRandomCard(contents.cards);

    background->opacity = 255;
    Skeleton* gift = figure(mainLayer, "Gift Box", openingPlace);
    gift->setSkin(format("Box%d", box));
    gift->setAnimation(1, "Idle", false);
    gift->addAnimation(1, "Box Open", false);
    // The smoke, the leaps and the delivery are timed by the length of the opening animation, so
    // they follow if that changes.
    const float opened = gift->duration("Box Open");
    MSSprite* glow = picture(gift, "DeliveryBE_BagOpenGlow.png", {0, 120}, {.z = -1});
    glow->run(forever(sequence(fadeTo(0.5f, 150), fadeTo(0.5f, 255))));
    ParticleSystem* stars = sparks(gift, "Prtcl_DBEventGiftBagStars.plist", {0, 120}, -1);
    stars->restart();
    ParticleSystem* smoke = sparks(gift, "Prtcl_DBEventGiftBagOpenSmoke.plist", {0, 150}, 10);
    // Captured by value, as these local pointers are gone when the action runs.
    gift->run(sequence(wait(opened), call([=] {
                         glow->visible = false;
                         stars->stopEmission();
                         smoke->restart();
                         playSound("ALL CUSTOMER BOOSTER SPARKLE.mp3");
                       })));
    // Here goods is the member inherited from Delivery, which hides the namespace of that name.
    for (size_t i = 0; i < goods.size(); ++i) leapOut(goods[i], placeOf(i, goods.size()), opened + 0.1f);
    // The leaps start 0.1 seconds after opened and take 1 second, which leaves half a second
    // before the delivery.
    mainLayer->run(sequence(wait(opened + 1.6f), call([this] { deliver(); })));
  }

  // The path's second control point lies 30 above the goal, so the gift comes down onto its place.
  // On the way from {578, 330} to {300, 347} that point is about {346, 377}.
  void leapOut(const Gift& gift, Vec2 to, float after) {
    const Vec2 from = openingPlace + Vec2{0, 210}, way = to - from;
    MSSprite* item = picture(mainLayer, DBGetGiftImage(gift.code), from, {.scale = 0.3f, .hidden = true});
    MSSprite* badge = picture(item, "DeliveryBE_GiftCounter.png", bottom(0, 5), {.z = 1});
    Label* amount = text(badge, format(lasts(gift.code) ? "%dm" : "%d", gift.amount), mid(), 20, {38, 20},
                         {.colour = CMNTextColor});
    const Action leap = bezierTo(1, from + way * 0.5f, from + Vec2{way.x / 1.2f, way.y + 30}, to);
    item->run(sequence(wait(after), show(), together(backInOut(leap), scaleTo(0.8f, 1.4f))));
    items.push_back({gift.code, item, amount});
  }

  void takeOff(size_t) override {}

  const int box;
};

class DeliveryBox_MainPopup : public Popup {
 public:
  DeliveryBox_MainPopup()
      : Popup({.name = "DeliveryBox_MainPopup",
               .event = "EV_DBox_PA",
               .path = "Events:DeliveryBox:PA",
               .tellsHub = true,
               .tick = 1}) {}

  // The tour ends with a full box, which is its gift.
  Node* hinted(int identity) override {
    if (identity == control::FullDeliveryBox && !isDeliveryBoxFull(1)) {
      // Done before Popup::hinted is asked for the control, so that the collect button is visible
      // by then. A box that is full already gets nothing more.
      DeliveryBoxScoreINC(1, deliveryBoxTarget(1));
      show(1);
    }
    return Popup::hinted(identity);
  }

 private:
  struct Box {
    Skeleton* figure;
    SC9Sprite *card, *collect;
    Label* count;
  };
  Box& at(int box) { return boxes[size_t(box) - 1]; }

  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 308}, {870, 568}, GetEventName(event::DeliveryBox), 50);
    picture(mainLayer, "DeliveryBE_PopupBack.png", {565, 288});
    chef = figure(mainLayer, "Christmas2 PopUp Character", {828, 69}, {.scale = {-0.95f, 0.95f}});
    hideRoundBody(chef);
    picture(mainLayer, "DeliveryBE_CharUP.png", {843, 96});
    SC9Sprite* bubble = slice(mainLayer, "JQ1_RE_CMNRewardBack2.png", {892, 443}, {212, 130}, {.anchor = {0.74f, 0}});
    picture(bubble, "JQ1_RE_CMNRewardArrow2.png", bottom(40, 5), {.scale = {1, -1}});
    text(bubble, "Collect chef's tickets and open delivery boxes,Repeat", mid(), 42, {192, 95},
         {.colour = CMNTextColor});
    button(frame.cross, [this] { close(); }, {0.1f});
    infoButton(this, mainLayer, {175, 550}, event::DeliveryBox);
    for (int box = 1; box <= DeliveryBoxes; ++box) addBox(box);
    update(0);
  }

  // Odd numbers stand left and even ones right, with 1 and 2 above: box 3 is at {315, 90}.
  static Vec2 boxPlace(int box) { return {box % 2 ? 315.0f : 535.0f, box <= 2 ? 333.0f : 90.0f}; }

  void addBox(int box) {
    const Vec2 card{boxPlace(box).x, box <= 2 ? 325.0f : 95.0f};
    // The lower row is drawn over the upper one, and each card and button lies one step above its
    // own box.
    const int z = box <= 2 ? 0 : 2;
    Box& added = at(box);
    added.figure = figure(mainLayer, "Gift Box", boxPlace(box), {.scale = 0.68f, .z = z});
    added.figure->setSkin(format("Box%d", box));
    added.card = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", card, {140, 48}, {.z = z + 1});
    picture(added.card, format("DeliveryBE_Card%d.png", box), left(-5, 5), {.scale = 0.8f});
    added.count = text(added.card, "", mid(10), 30, {100, 30}, {.colour = CMNTextColor});
    added.collect = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", card, {204, 76}, "Collect", 55);
    added.collect->setZ(z + 1);
    button(
        added.collect, [=, this] { collect(box); }, {}, control::FullDeliveryBox);
    show(box);
  }

  // Card and button share one place, so exactly one of them is made visible.
  void show(int box) {
    const Box& shown = at(box);
    const bool full = isDeliveryBoxFull(box);
    shown.collect->visible = full;
    shown.card->visible = !full;
    shown.count->setText(format("%d/%d", DeliveryBoxScoreGet(box), deliveryBoxTarget(box)));
  }

  // ---- a full box comes forward and opens; an empty one takes its place

  bool takesPrize() override {
    for (int box = 1; box <= DeliveryBoxes; ++box)
      if (isDeliveryBoxFull(box)) {
        collect(box);
        return true;
      }
    return false;
  }

  void collect(int box) {
    hub::hintCallback();
    opened = box;
    Skeleton* gift = at(box).figure;
    // Lifts the box above the depths 0 to 3 that the boxes, cards and buttons use.
    gift->setZ(5);
    gift->run(moveTo(0.2f, openingPlace));
    mainLayer->run(sequence(wait(0.2f), call([this] {
                              at(opened).figure->visible = at(opened).collect->visible = false;
                              play("Clap", "Idle");
                              // Emptied before the reward popup opens; the label is not redrawn
                              // until refill.
                              DeliveryBoxResetScore(opened);
                              openPopup<DeliveryBox_Reward>(this, 10000, -1, opened);
                            })));
  }

  void received() override {
    mainLayer->run(sequence(wait(0.5f), call([this] { refill(opened); }), wait(1)));
  }

  // Undoes what collect did to the figure: place, depth and visibility. show then brings back the
  // card with the emptied count, such as 0/10 for box 1.
  void refill(int box) {
    Skeleton* gift = at(box).figure;
    gift->position = boxPlace(box);
    gift->setZ(box <= 2 ? 0 : 2);
    gift->visible = true;
    gift->setAnimation(1, "Fall", false);
    playSound("ITEM UPGRADE.mp3");
    picture(mainLayer, "RZ1_CMN_UpgradeEffect_1.png", boxPlace(box) + Vec2{0, 80}, {.z = 10})
        ->run(sequence(animate(makeAnimation("RZ1_CMN_UpgradeEffect_%d.png", 1, 22, 0.05f)), removeSelf()));
    show(box);
  }

  // ---- the chef

  void update(float) override {
    // play keeps the chef busy with a wait as long as both its animations, so the tick each second
    // doesn't cut them short.
    if (!chef->idle()) return;
    if (chance::between(1, 3) == 1)
      play("Random2", "Idle");
    else
      play("Idle", "Idle_EB");
  }

  void play(const char* first, const char* then) {
    // Ends the wait of an earlier call, so that the clap in collect can cut in and the new wait
    // alone decides when the chef is idle again.
    chef->stopActions();
    chef->setAnimation(1, first, false);
    chef->addAnimation(1, then, false);
    chef->run(wait(chef->duration(first) + chef->duration(then)));
  }

  std::array<Box, DeliveryBoxes> boxes{};
  Skeleton* chef = nullptr;
  int opened = 0;
};

const ListPopup<DeliveryBox_MainPopup> listed{screens::DeliveryBox};

}  // namespace
