/*
 * Trades collected keys and a video for a gift of coins and perhaps some time of a booster. The
 * popup reads the saved key count once, in build(), and offers either the video or the way to a
 * level. The claim button starts nothing but the video: update() polls for its tag, takes the keys
 * off and opens the gift. received() reports the collected reward and closes the popup.
 */
#include <algorithm>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"

using namespace goods;

namespace {

constexpr const char* video = "MysteryBoxVideo";
const Setting<int> AchievedKeyMystery{"AchievedKeyMystery", anyCount};

// Chooses between Claim and Play in build() and is also the waiting condition of the door below,
// so both follow one rule.
bool canOpen() { return GetMysteryKeyAchieved() >= mysteryBoxKeys; }

// Coins, and some minutes of a booster that the player knows.
Gifts drawContents() {
  // Both arrays must keep the same order and length: place i pairs the code to give with the id
  // whose unlock level is asked.
  constexpr Code infinite[] = {InfiniteNoBurn, InfiniteInstaCook, InfiniteAutoServe};
  constexpr int ids[] = {booster::NoBurn, booster::InstaCook, booster::AutoServe};
  std::vector<Code> known;
  for (size_t i = 0; i < std::size(ids); ++i)
    if (Common::getBoostUnlockLevel(ids[i]) <= getReachLevelGlobal()) known.push_back(infinite[i]);
  Gifts contents{{Coins, 100}};
  // Early in the game none of the three may be unlocked. Then there is nothing to pick from, and
  // the gift is coins alone.
  if (!known.empty()) contents.push_back({chance::pick(known), tuning.ABTEST_MYSTRYBOXRDTIME});
  return contents;
}

// Three keys, found in levels, open it for a video.
class RZMysteryBox : public Popup {
 public:
  RZMysteryBox()
      : Popup({.name = "RZMysteryBox",
               .event = "EV_Mystry_PA",
               .path = "Events:RZMysteryBox:PA",
               .onBegan = true,
               .tick = 0.25f}) {}

  void received() override {
    demoClass::sendTruckDataStar("EV_Mystry_RC", 0);
    demoClass::sendGameAnalytics("Events:RZMysteryBox:Reward_Collect", 0);
    mainLayer->run(sequence(wait(0.5f), call([this] { close(); })));
  }

 private:
  void build() override {
    add<CommonCDPanel>(1);
    const Panel frame = panel(mainLayer, {568, 320}, {544, 574}, "Mystery Box");
    SC9Sprite* niche = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 410}, {290, 205});
    box = picture(niche, "RE_MB_MysterBox.png", mid(0, -5));
    box->run(forever(
        sequence(scaleTo(0.2f, {1.075f, 0.97f}), scaleTo(0.2f, {0.97f, 1.075f}), scaleTo(0.2f, 1), wait(0.25f))));
    bubble = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", {568, 500}, {230, 74}, {.scale = 0, .z = 5});
    picture(bubble, "JQ1_RE_CMNRewardArrow2.png", bottom(0, -8), {.scale = {1, -1}});
    text(bubble, "May Contains Coins And Gems", mid(0, 2), 25, {205, 60}, {.colour = CMNTextColor});
    text(mainLayer, "Collect More Keys to Get Reward", {568, 275}, 40, {460, 42}, {.colour = CMNTextColor});

    // The saved count may lie outside the goal, so the clamp keeps the bar within 0 to 100
    // percent. If three keys are needed, five show as 3/3, and two fill 2 * 100 / 3 = 66.7
    // percent.
    const int keys = std::clamp(GetMysteryKeyAchieved(), 0, mysteryBoxKeys);
    MSSprite* back = picture(mainLayer, "RE_MB_ProgressBack.png", {580, 212});
    fillBar(back, "RE_MB_Progress.png")->setPercent(float(keys) * 100 / mysteryBoxKeys);
    text(back, format("%d/%d", keys, mysteryBoxKeys), mid(0, 2), 35, {120, 36},
         {.outline = {0, 112, 25}, .width = 2, .z = 1});
    picture(back, "RE_MB_KeyIcon.png", left(), {.z = 1});

    button(box, [this] { explain(); }, {0, 0});
    button(frame.cross, [this] { close(); }, {0.1f});
    if (canOpen())
      addClaim();
    else
      addPlay();
    once(0.4f, "confetti", [this] { LevelCompleteParticle(this, 100); });
  }

  void explain() {
    // The bubble is busy for 0.1 + 2 + 0.1 = 2.2 seconds. Taps in that time are dropped, else
    // several sequences would change its scale at once.
    if (bubble->idle()) bubble->run(sequence(scaleTo(0.1f, 1), wait(2), scaleTo(0.1f, 0)));
  }

  void addClaim() {
    SC9Sprite* claim = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 110}, {255, 85}, "Claim", 55);
    moveWords(claim, -32, {150, 55});
    Common::addVideoButtonEffect(picture(claim, "JQ1_RE_WatchAdIcon.png", right(-50, 3), {.fit = 70}));
    button(claim, [] { demoClass::showVideoAd(video); }, {0.2f, 0.8f});
  }

  void addPlay() {
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 110}, {255, 85}, "Play", 55), [this] {
      close();
      hub::findLevel();
    });
  }

  void update(float) override {
    if (!take(video)) return;
    // The keys are paid here and not at the tap, so a video that brings no reward costs none. With
    // three needed, four leave one; the lower bound keeps the count from going negative.
    SETMysteryKeyAchieved(std::max(GetMysteryKeyAchieved() - mysteryBoxKeys, 0));
    openGift(this, 1000, screens::Gift, drawContents(), {.event = "Mystery Box", .box = "ChestBox", .skin = "default"});
  }

  MSSprite* box = nullptr;
  SC9Sprite* bubble = nullptr;
};

const ListPopup<RZMysteryBox> listed{screens::MysteryBox};
const ListEvent door{
    {.event = event::MysteryBox, .waiting = canOpen, .popup = [] { return int(screens::MysteryBox); }}};

}  // namespace

int GetMysteryKeyAchieved() { return AchievedKeyMystery; }
void SETMysteryKeyAchieved(int count) { AchievedKeyMystery = count; }
