/*
 * Presents a prize in the middle of the screen and, after a tap, sends it to the counters. build()
 * sets the pictures moving and enter() holds the screen until they have arrived. tapped() then
 * starts fly(), and 1.5 s after it leave(), which closes the popup and tells the parent.
 */
#include "hub/wheel/reward.h"

#include "core/goods/boosters.h"
#include "core/sound.h"
#include "core/ui/counter_panel.h"
#include "core/ui/fly.h"
#include "core/ui/widgets.h"
#include "hub/rewards/promise.h"

namespace {
constexpr Vec2 middle{568, 310};
}

void WheelReward::build() {
  header = picture(mainLayer, "RD_CMNRewardHeader.png", {568, 495}, {.scale = {0.5f, 1}, .hidden = true});
  picture(header, "RD_CMNRewardHeaderBackGlow.png", mid(), {.z = -1});
  text(header, "Please take your reward", mid(0, 28), 43, {470, 43},
       {.colour = {255, 253, 64}, .outline = {123, 11, 5}, .width = 2});
  ray = picture(mainLayer, "RE2_SpinCollectRay_0.png", middle, {.scale = 0});
  turningRay = picture(mainLayer, "RE2_SpinCollectRay_1.png", middle, {.scale = 0});
  turningRay->run(forever(sequence(fadeTo(1, 150), fadeTo(1, 255))));
  turningRay->run(forever(rotateBy(30, 360)));
  for (const char* plist : {"RD_LCCoinBackStar1.plist", "RD_LCCoinBackStar2.plist"}) {
    stars.push_back(sparks(mainLayer, plist, middle));
    stars.back()->total = 35;
  }

  image = picture(mainLayer, getBoosterIMGBig(prize.code, true), {450, 435});
  // Measured before the image is shrunk to 0 for its entrance.
  const float fit = getAdjustScale1(image, 120);
  Label* amount = text(image, amountText(prize.code, prize.amount, "%dmin"), bottom(0, 5), 45, {120, 80},
                       {.outline = {0, 0, 0}, .width = 2, .anchor = {0.5f, 1}, .valign = VAlign::Top});
  // The label is a child of the image and shrinks with it. A fit of 0.5 is made up for by a scale
  // of 2, so the text keeps its size for each prize.
  amount->scale = 1 / fit;
  image->scale = 0;
  // The stars start when both movements are over, 0.7 s after the beginning.
  image->run(sequence(wait(0.2f), together(scaleTo(0.5f, fit), jumpTo(0.3f, middle, 80)), call([this] {
                        for (ParticleSystem* each : stars) each->restart();
                      })));

  tapGlow = slice(mainLayer, "RD_CMNRewardTapGlow.png", {568, 50}, {}, {.scale = 0});
  text(tapGlow, "Tap To Claim", mid(0, 2), 40, {tapGlow->width() - 35, 40},
       {.colour = {211, 195, 148}, .outline = {40, 24, 2}, .width = 2});
  tapGlow->run(bounceOut(scaleTo(0.3f, 1)));
  for (MSSprite* each : {ray, turningRay}) each->run(sequence(wait(0.6f), scaleTo(0.1f, 1)));
  header->run(sequence(wait(0.4f), show(), scaleTo(0.2f, 1)));
}

float WheelReward::enter() {
  constexpr float seconds = 1.7f;  // the player shall see what it is
  background->run(fadeTo(0.25f, 255));
  background->run(sequence(wait(0.5f), call([] { playSound("coin appear sparkle.mp3"); })));
  mainLayer->run(wait(seconds));
  return seconds;
}

void WheelReward::tapped(Vec2) {
  // fly() hides the glow, so a tap after that does not start a second flight.
  if (!tapGlow->visible) return;
  // The spin credits a prize except for its minutes. These begin here, so that none run out while
  // the wheel turns or the prize is being looked at.
  startMinutes();
  mainLayer->run(sequence(wait(0.3f), call([this] { fly(); }), wait(1.5f), call([this] { leave(); })));
}

void WheelReward::fly() {
  tapGlow->visible = false;
  const Good good = goodOf(prize.code);
  // The pictures are hidden and not removed, as the image is still handed to the flight as its
  // starting point.
  const auto takeOff = [this] {
    for (MSSprite* each : {image, ray, turningRay, header}) each->visible = false;
    for (ParticleSystem* each : stars) each->stopEmission();
  };
  if (good == Good::Diamonds || good == Good::Coins) {
    takeOff();
    return (good == Good::Coins ? showCoinsAdded : showDiamondsAdded)(image, parent(), prize.amount);
  }
  counters.SidePanelEnter();
  // The side panel gets 0.35 s to come in before the booster flies to its row. The label changes
  // at 1.23 s, when the flight has had its time and before leave() at 1.5 s.
  mainLayer->run(sequence(wait(0.35f), call([=, this] {
                            takeOff();
                            const Vec2 row = parent()->toLocal(counters.getBoosterPOS(prize.code));
                            ItemAddEffect2(image, parent(), getBoosterIMGBig(prize.code, false), row, true, true);
                          }),
                          wait(0.88f), call([this] { counters.UpdateLabel(prize.code); })));
}

void WheelReward::leave() {
  counters.SidePanelOut();
  // The parent is fetched before close(), which takes this popup off it, and is told only
  // afterwards.
  auto* wheel = dynamic_cast<Popup*>(parent());
  close();
  if (wheel) wheel->received();
}
