#include "events/cook_pass/payouts.h"

#include "core/goods/boosters.h"
#include "core/keys.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/rewards/delivery.h"

namespace {

constexpr Ink titleInk{.colour = {255, 255, 53}, .outline = {206, 87, 6}, .width = 3};

class CPEvent_GrandPrizeGiftPopup : public Delivery {
 public:
  explicit CPEvent_GrandPrizeGiftPopup(const Gift& prize)
      : Delivery({.name = "CPEvent_GrandPrizeGiftPopup"}, key::IsCMNGiftOpen, {prize}) {}

 private:
  void build() override {
    Delivery::build();
    background->opacity = 255;
    text(mainLayer, "Grand Prize", {583, 580 + HeightAdjust}, 80, {500, 80}, titleInk);
    chest = figure(mainLayer, "ChestBox", {568, 130}, {.scale = 0.8f});
    chest->setAnimation(0, "Chest_Open", false);
    chest->addAnimation(0, "ChestOpen_Idle", true);
    const Gift& prize = goods.front();
    MSSprite* icon = picture(mainLayer, getBoosterIMGBig(prize.code, true), {568, 230}, {.scale = 0, .z = 1});
    Label* amount = text(icon, format("%d", prize.amount), bottom(0, -12), 45, {225, 45});
    amount->scale = 1 / getAdjustScale1(icon, iconSide);
    items.push_back({prize.code, icon, amount});
    collect = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 80}, {250, 85}, "Collect", 61);
    collect->visible = false;
    button(collect, [this] { deliver(); }, {0, 0});
    mainLayer->run(sequence(wait(chest->duration("Chest_Open")), call([this] { reveal(); }), wait(0.7f)));
  }

  void reveal() {
    MSSprite* icon = items.front().picture;
    sparks(chest, "CoinHuntGiftParticle.plist", mid(-20, 118))->restart();
    icon->run(
        sequence(together(scaleTo(0.5f, getAdjustScale1(icon, iconSide)), jumpTo(0.7f, {568, 460}, 190)), call([this] {
                   sparks(mainLayer, "GiftOpenPart1.plist", {568, 460})->restart();
                 })));
    collect->visible = true;
    JQ1PopupOtherEntryEffect(collect, 0.1f, 0.4f);
  }

  void takeOff(size_t) override {}

  static constexpr float iconSide = 110;
  Skeleton* chest = nullptr;
  SC9Sprite* collect = nullptr;
};

// ---- all at once

struct Row {
  int count;
  float apart, y;
};

std::vector<Row> rowsFor(int count) {
  constexpr float single[] = {0, 0, 200, 150, 120, 120};
  if (count <= 5) return {{count, single[count], 270}};
  if (count <= 7) return {{4, 120, 340}, {count - 4, count == 6 ? 150.0f : 130.0f, 190}};
  return {{(count + 1) / 2, 120, 350}, {count / 2, 120, 180}};
}

float sideFor(int count) {
  constexpr float few[] = {0, 120, 120, 100, 85, 78};
  return count <= 5 ? few[count] : count <= 12 ? 85 : 75;
}

// Filled from the middle outwards, the left side first.
float placeIn(const Row& row, int index) {
  const int odd = row.count % 2;
  const float steps = float((index + odd) / 2) + (odd ? 0 : 0.5f);
  return 568 + (index % 2 == odd ? -steps : steps) * row.apart;
}

class CPEvent_UnclaimReward : public Delivery {
 public:
  explicit CPEvent_UnclaimReward(const Gifts& gifts)
      : Delivery({.name = "CPEvent_UnclaimReward"}, key::IsCMNGiftOpen, gifts) {}

 private:
  void build() override {
    Delivery::build();
    text(mainLayer, "Cook Pass Rewards", {568, 588 + HeightAdjust}, 70, {550, 70}, titleInk);
    text(mainLayer, "Here are your unclaimed reward!", {568, 527 + HeightAdjust}, 42, {700, 42});
    const int count = int(goods.size());
    for (const Row& row : rowsFor(count))
      for (int i = 0; i < row.count; ++i) addItem(goods[items.size()], {placeIn(row, i), row.y}, sideFor(count));
    const At foot{568, 68 - HeightAdjust};
    slice(mainLayer, "RD_CMNRewardTapGlow.png", foot);
    text(mainLayer, "Tap To Claim", foot, 42, {550, 42},
         {.colour = {211, 196, 150}, .outline = {40, 24, 1}, .width = 1});
  }

  float enter() override {
    constexpr float seconds = 0.5f, toRead = 2.5f;
    background->run(fadeTo(seconds, 255));
    mainLayer->scale = 0;
    mainLayer->run(scaleTo(seconds, 1));
    mainLayer->run(wait(toRead));
    return seconds;
  }

  void addItem(const Gift& gift, Vec2 at, float side) {
    MSSprite* icon = picture(mainLayer, getBoosterIMGBig(gift.code, true), at, {.anchor = {0.5f, 0}, .fit = side});
    Label* amount = text(icon, amountText(gift.code, gift.amount), bottom(0, -5), 36, {100, 36},
                         {.anchor = {0.5f, 1}, .valign = VAlign::Top});
    amount->scale = 1 / icon->scale.x;
    items.push_back({gift.code, icon, amount});
  }

  void tapped(Vec2) override { deliver(); }
  void takeOff(size_t) override {}
};

}  // namespace

void openGrandPrize(Node* screen, const Gift& prize) {
  openPopup<CPEvent_GrandPrizeGiftPopup>(screen, 100, screens::Gift, prize);
}
void openUnclaimed(Node* screen, const Gifts& gifts) {
  openPopup<CPEvent_UnclaimReward>(screen, 100, screens::Gift, gifts);
}
