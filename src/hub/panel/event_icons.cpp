/*
 * Builds a scrolling column of round buttons and keeps their tags current. build adds the icons in
 * the order in which they stand, some of them from a certain level on, then those that the events
 * themselves supply; addIcon collects them and layOut places them at the end. Twice a second
 * update refreshes the tags of the spin and candy icons, while the mark on the free rewards looks
 * after itself.
 */
#include "hub/panel/event_icons.h"

#include <algorithm>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/flourish.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/deals/candy.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"

namespace {

constexpr const char* roundFont = "POETSENONE-REGULAR.ttf";
constexpr size_t fitting = 4;  // icons that need no scrolling

bool isRewardFree() {  // of those that the popup leads to
  constexpr int rewards[] = {event::FreeRewards, event::SpinWheel, event::MysteryBox};
  return std::ranges::any_of(rewards, isEventExclamation);
}

}  // namespace

void EventIcons::build() {
  const Vec2 at = topRight(1082, 324);
  back = slice(this, "AllEventListScrollBack.png", at, {112, 432});
  scroll = add<ScrollView>(0, -1, Size{102, 412});
  // Half of 102 and half of 412 are taken off, which centres the scroll view on its 112 by 432
  // backdrop, 4 higher than the middle.
  scroll->position = at + Vec2{-51, 4 - 206};

  if (screens::has(screens::VipPass)) {
    Button* vip = addIcon("RE2_UIT_BackBTN.png", 0.95f, [this] { panel.OpenPopup(screens::VipPass); });
    figure(vip, "VIP_Icon", bottom(1, 16), {.z = 1})->setAnimation(1, "animation", true);
  }
  if (getReachLevelGlobal() >= GetEventUnlockLevelNum(event::SpinWheel)) addSpin();
  addWatchAd();
  if (getReachLevelGlobal() >= GetEventUnlockLevelNum(event::FreeRewards)) addFreeRewards();
  if (getReachLevelGlobal() >= Common::getBoostUnlockLevel(booster::Candy)) addCandy();
  // An event without a picture has no icon here. The others open the popup of their event, and
  // dress may add to the finished button.
  for (const auto& [event, icon] : askEvents(&EventDoor::hubIcon)) {
    if (!icon.picture) continue;
    Button* button = addIcon(icon.picture, icon.scale, [this, event] { panel.OpenPopup(popupOf(event)); });
    if (icon.dress) icon.dress(button);
  }
  // Has to follow the last addIcon, as the height of the column and the places come from the
  // number of icons. The update after it fills the tags now instead of half a second later.
  layOut();
  update(0);
  updateEvery(0.5f);
}

// The hint on the play button goes away with any tap on an icon, even one that the running hint
// then refuses. The answer runs through the panel's press once checkForHintTap agrees; icons that
// take no part in a hint pass 0.
Button* EventIcons::addIcon(const char* image, float scale, std::function<void()> answer, int hint) {
  const auto tapped = [this, hint, answer = std::move(answer)](Button* icon) {
    panel.HidePlayBTNHint();
    if (checkForHintTap(hint)) panel.press(icon, answer);
  };
  icons.push_back(pushButton(scroll->inner(), image, Vec2{}, {}, tapped, {.scale = scale}));
  return icons.back();
}

void EventIcons::layOut() {
  // Fewer than four icons are laid out as four. Six icons make a height of 540, with the first at
  // 496 and the last at 46. With candy among them the height is 554.4 and everything stands 14.4
  // higher, which leaves more room at the lower end.
  const size_t count = std::max(icons.size(), fitting);
  back->visible = scroll->enabled = icons.size() > fitting;
  const float height = float(count) * (candyButton ? 92.4f : 90);
  scroll->setInnerSize({102, height});
  Vec2 at{51, height - 44};
  for (Button* icon : icons) {
    icon->position = at;
    at.y -= 90;
  }
}

void EventIcons::addSpin() {
  Button* spin = addIcon("RE2_UIT_BackBTN.png", 0.9f, [this] { panel.OpenPopup(screens::SpinWheel); });
  figure(spin, "FC_Spinner", mid(0, -30), {.scale = 0.34f})->setAnimation(1, "animation", true);
  spinTag = slice(spin, "CMNRewardCounterBack.png", bottom(0, 10), {100, 28});
  text(spinTag, "Spin", mid(0, 3), 20, {100, 29}, {.outline = {0, 81, 23}, .width = 2})->setFont(roundFont, 20);
}

void EventIcons::addWatchAd() {
  Button* watch = addIcon("RE2_UIT_BackBTN1.png", 0.92f, [this] { panel.OpenPopup(screens::FreeDiamonds); });
  MSSprite* video = picture(watch, "RE2_UIT_WatchADBTN.png", mid(-3, 5), {.z = 1});
  picture(video, getBoosterIMGBig(goods::Diamonds, false), {0, 7, 1, 0}, {.fit = 32, .z = 1, .rotation = 45});
  Common::addVideoButtonEffect(video);
}

void EventIcons::addFreeRewards() {
  Button* rewards = addIcon("UIT_BackBTN4.png", 0.95f, [this] { panel.OpenPopup(screens::FreeRewards); });
  rewards->opacity = 0;  // the figure is the button
  figure(rewards, "FreeCoin Button", bottom(0, 2.25f), {.scale = 0.9f})->setAnimation(1, "animation", true);
  SC9Sprite* tag = slice(rewards, "CMNRewardCounterBack.png", bottom(0, 10), {100, 28});
  text(tag, "Rewards", mid(0, 3), 30, {92, 20}, {.colour = CMNTextColor});
  MSSprite* mark = picture(rewards, "UIT_Exclamation.png", {15, -6, 0, 1}, {.z = 5, .hidden = !isRewardFree()});
  // One round takes 1.6 seconds, and at its end the mark is checked again, so it goes soon after
  // the last free reward has been collected.
  mark->run(forever(
      sequence(scaleTo(0.3f, 0.9f), scaleTo(0.3f, 1), wait(1), call([mark] { mark->visible = isRewardFree(); }))));
}

// ---- candy

void EventIcons::addCandy() {
  // The hint moves on after the popup has been opened, as its next step follows that tap.
  const auto open = [this] {
    panel.OpenPopup(screens::Candy);
    panel.nextHintStep();
  };
  candyButton = addIcon("RE2_UIT_BackBTN.png", 0.95f, open, control::Candies);
  picture(candyButton, getBoosterIMGBig(booster::Candy, false), mid(5, 12), {.fit = 65});  // clear of its tag
  candyTag = picture(candyButton, "RE2_UIT_CandyTimerPnlCollect.png", bottom(0, 12));
  candyCount = text(candyTag, "", mid(0, 10), 25, {75, 25}, {.colour = CMNTextColor});
  candyTime = text(candyTag, "", mid(0, -6), 25, {90, 25}, {.outline = {0, 76, 119}, .width = 2});
}

void EventIcons::showCandyTime() {
  // At 0 or less the candy can be collected: both the picture and the text change, so they have to
  // be chosen by the same value.
  const int left = freeCandyTime();
  candyTag->setPicture(left > 0 ? "RE2_UIT_CandyTimerPanel.png" : "RE2_UIT_CandyTimerPnlCollect.png");
  candyTime->setText(left > 0 ? timeText(left, TimeForm::HoursSeconds) : MultiLanguage("Collect"));
}

void EventIcons::update(float) {
  // Both pointers stay null while the player is below the unlock level, and the icon is then
  // missing from the column until it is built anew.
  if (spinTag) spinTag->visible = key::IsSpinAvailable;
  if (!candyButton) return;
  showCandyTime();
  candyCount->setText(format("%d/%d", Common::getBoosterCount(booster::Candy), getCandyStorage()));
}
