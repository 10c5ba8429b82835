/*
 * Runs the lollipop popup, with one tab for the candies being made and one for the store they go
 * into, and keeps the countdown behind them. The popup's tick and collect() both read that
 * countdown through freeCandyTime(). Candies are collected only at 0 and only as far as the store
 * has room, so the two tabs depend on each other and showStorage() refreshes the count on both.
 * The time saved by videos is shared state in key::VarDecrease2Hours_Lollipop and goes back to 0
 * between batches.
 */
#include "hub/deals/candy.h"

#include <algorithm>
#include <array>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/rewards.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/panel/panel.h"

namespace {

// The times are in seconds: 14400 for a batch and 7200 off for a video, so two videos make up a
// whole batch.
constexpr int portion = 5, making = 4 * 3600, saved = 2 * 3600;
constexpr const char* speedUp = "LollipopSpeedUpMakingVideo";

int held() { return Common::getBoosterCount(booster::Candy); }
int room() { return std::max(getCandyStorage() - held(), 0); }

class RZLollipopPopup : public Popup, public HintHost {
 public:
  RZLollipopPopup() : Popup({.name = "", .onBegan = true, .tick = 0.2f, .tapSound = ButtonSoundNew}) {}

  void acknowledged() override { choose(storage); }  // that the store is full
  Kind hintHost() const override { return Kind::Other; }
  void hintsSkipped() override { collect(); }

 private:
  // The order matters: the layers in views must exist before addFree() and addStorage() fill them,
  // and those two create the buttons wired below. choose(), showStorage() and update(0) write to
  // what was built, so they come last; they also fill the empty labels before the first tick.
  void build() override {
    add<CommonCDPanel>(101)->createBoostPanel();
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box1.png", {568, 300}, {720, 520});
    slice(box, "JQ1_RE_CMNSC9Box4.png", bottom(0, 235.5f), {720, 471});
    constexpr const char* titles[] = {"Free Lollipop", "Lollipop Storage"};
    for (const int i : {free, storage}) {
      tabs[i] = picture(mainLayer, "JQ1_RE_LollipopDisableUpTab.png", {418 + 270 * i, 545});
      text(tabs[i], titles[i], mid(0, 4), 40, {tabs[i]->width() - 30, 40}, {.name = "Label"});
      views[i] = mainLayer->add<Layer>();
    }
    addFree();
    addStorage();
    MSSprite* cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", {905, 535});

    button(
        collectButton, [this] { tapCollect(); }, {0.5f, 0}, control::TakeCandies);
    button(
        cross, [this] { leave(); }, {}, control::CandyCross);
    for (const int i : {free, storage})
      button(
          tabs[i], [=, this] { choose(i); }, {0, 0}, 0);
    button(
        speedUpButton, [] { demoClass::showVideoAd(speedUp); }, {0.4f, 0}, 0);
    button(
        upgradeButton, [this] { upgrade(); }, {0, 0.3f}, 0);
    choose(free);
    showStorage();
    update(0);
  }

  // While a tour points at it, the popup is there at once.
  float enter() override {
    if (!hints.isHintAvailable) return Popup::enter();
    PopupIn_SFX();
    background->run(sequence(wait(0.1f), fadeTo(0.1f, 255)));
    return 0;
  }

  void choose(int view) {
    for (const int i : {free, storage}) {
      const bool chosen = i == view;
      views[i]->visible = chosen;
      tabs[i]->setPicture(chosen ? "JQ1_RE_LollipopSelectedUpTab.png" : "JQ1_RE_LollipopDisableUpTab.png");
      auto* title = tabs[i]->child<Label>("Label");
      title->textColor = chosen ? CMNTextColor : Color4B{};
      if (chosen)
        title->removeEffects();
      else
        setHeaderLabelOutline(title);
    }
  }

  // ---- candies that are being made

  void addFree() {
    Node* view = views[free];
    SC9Sprite* box = slice(view, "LollipopFreePanel.png", {568, 420});
    text(box, "Making time", top(0, -34), 35, {400, 36}, {.outline = {0, 77, 162}, .width = 2});
    MSSprite* back = picture(box, "LollipopFreeProgressBack.png", mid(0, -20), {.scale = 0.95f});
    made = fillBar(back, "LollipopFreeProgress.png");
    time = text(back, "", mid(0, 2), 40, {400, 42}, {.outline = {50, 50, 50}, .width = 2, .z = 1});
    time->setShadow({0, 0, 0, 150}, {0, -1});
    counts[free] = addCount(view, "You Have :", {600, 283});

    collectButton = textButton(view, "JQ1_RE_CMNBtn1.png", {568, 155}, {330, 100}, "", 55);
    moveWords(collectButton, -35, {225, 55})->setText(format("%s %d", MultiLanguage("Collect").c_str(), portion));
    picture(collectButton, getBoosterIMGBig(booster::Candy, true), right(-55, 4), {.fit = 70});

    speedUpButton = slice(view, "JQ1_RE_CMNBtn7.png", {568, 155}, {330, 100});
    const std::string words =
        format("%s\n%d %s", MultiLanguage("Speed up by").c_str(), saved / 3600, MultiLanguage("hrs").c_str());
    text(speedUpButton, words, mid(-44, 5), 30, {184, 74}, {.buttonStyle = 2});
    Common::addVideoButtonEffect(picture(speedUpButton, "JQ1_RE_WatchAdIconWS.png", right(-65, 3), {.scale = 0.5f}));
  }

  // There are three outcomes by room: at 0 a message, at 1 to 4 a question whose answer calls
  // collect(), from 5 on the candies at once. The hub's hint callback follows in all three,
  // without waiting for the answer, but not after the time popup.
  void tapCollect() {
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    if (room() == 0)
      openMessage(this, "Your storage is full. Please upgrade your storage limit.");
    else if (room() < portion)
      askForRoom(this, [this] { collect(); });
    else
      collect();
    if (auto* hub = dynamic_cast<RZUI_TopPanel*>(parent())) hub->HintCallback();
  }

  // Time and room are checked again, since the question and the skipped hints also lead here. A
  // room of 3 gives three candies and still starts a full new countdown.
  void collect() {
    if (freeCandyTime() > 0 || room() == 0) return;
    give(booster::Candy, std::min(portion, room()), collectButton, this);
    SaveTimeCommon(slot::FreeCandy);
    // Time saved by videos belongs to the batch just collected; left standing, it would shorten
    // the next one too.
    key::VarDecrease2Hours_Lollipop = 0;
    mainLayer->run(wait(1.83f));
    showStorage();
  }

  // With an hour left the bar stands at 100 - 3600 * 100 / 14400 = 75 percent. A video takes 7200
  // seconds off, so the bar jumps by 50 points or to its end.
  void update(float) override {
    const int left = freeCandyTime();
    collectButton->visible = left == 0;
    speedUpButton->visible = left > 0;
    time->setText(left > 0 ? timeText(left, TimeForm::HoursSeconds) : MultiLanguage("Full"));
    made->setPercent(100 - float(left) * 100 / making);
  }

  // ---- the store

  void addStorage() {
    Node* view = views[storage];
    SC9Sprite* box = slice(view, "LollipopProgressBackPenal.png", {568, 400});
    text(box, "Upgrade Storage Limit", top(0, -36), 45, {500, 46}, {.buttonStyle = -1});
    MSSprite* back = picture(box, "LollipopFreeProgressBack.png", mid(0, -8));
    // Shows where the next upgrade leads: it lies under the bar of the present level and is one
    // step longer, so a fifth of the scale sticks out.
    next = fillBar(back, "LollipopProgress2.png");
    now = fillBar(back, "LollipopProgress.png", 1);
    picture(back, "LollipopProgressPart.png", mid(), {.z = 2});
    marker = picture(back, getBoosterIMGBig(booster::Candy, true), left(), {.fit = 64, .z = 3, .rotation = 10});
    // Five steps have six ends to label. stepWidth() reads the bar stored in now, so this loop
    // must come after it.
    for (int i = 0; i < steps + 1; ++i)
      scale[size_t(i)] = text(back, "", {stepWidth() * float(i), -30}, 40, {90, 40}, {.colour = CMNTextColor});
    counts[storage] = addCount(view, "You Own :", {600, 240});

    upgradeButton = textButton(view, "JQ1_RE_CMNBtn1.png", {568, 130}, {345, 84}, "Upgrade", 45);
    moveWords(upgradeButton, -67, {165, 45});
    MSSprite* diamond = picture(upgradeButton, getBoosterIMGBig(goods::Diamonds, true), right(-130, 4), {.fit = 54});
    addGliter(diamond, {{35, 70}, {60, 80}, {80, 62}, {50, 45}}, false, 1.5f);
    price = text(upgradeButton, "", right(-98, 7), 50, {90, 50},
                 {.buttonStyle = 0, .anchor = {0, 0.5f}, .align = Align::Left});
  }

  // The price is read once, before the storage grows, so the sum checked is the sum deducted. With
  // too few diamonds a message opens and nothing changes.
  void upgrade() {
    const int cost = getCandyUpgradeDiamond();
    if (getDiamond() < cost) return void(openMessage(this, "You do not have enough diamond.", 100, {.shopTab = 0}));
    DiamondDeductEffect(upgradeButton, this, cost);
    INCCandyStorage(1);
    showStorage(0.25f);
  }

  // The scale shows five steps at a time and then begins anew.
  void showStorage(float seconds = 0) {
    // Level 7 gives step 2: the bars go to 40 and 60 percent, the marker stands two step widths
    // along, and the labels read 25, 30, 35, 40, 45 and 50. At level 10 the step is 0 again and
    // the labels begin at 50.
    const int level = getHowManyTimeUpgradeCandyStorage(), step = level % steps;
    now->run(progressTo(seconds, 100.0f * float(step) / steps));
    next->run(progressTo(seconds, 100.0f * float(step + 1) / steps));
    marker->position.x = stepWidth() * float(step);
    for (int i = 0; i < steps + 1; ++i) scale[size_t(i)]->setText(format("%d", portion * (level - step + i)));
    price->setText(format("%d", getCandyUpgradeDiamond()));
    for (Label* count : counts) count->setText(format("%d/%d", held(), getCandyStorage()));
  }

  float stepWidth() const { return now->parent()->width() / steps; }

  static Label* addCount(Node* view, const char* words, Vec2 at) {
    SC9Sprite* box = slice(view, "JQ1_RE_CMNInnerPart1.png", at, {165, 64});
    text(box, words, left(-50), 40, {220, 40}, {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    picture(box, getBoosterIMGBig(booster::Candy, true), left(0, 2), {.fit = 70});
    return text(box, "", mid(16, 2), 40, {110, 40}, {.colour = CMNTextColor});
  }

  // During a tour the hub is told first, while parent() can still be reached, and then the popup
  // is removed.
  void leave() {
    if (!hints.isHintAvailable) return close();
    if (auto* hub = dynamic_cast<RZUI_TopPanel*>(parent())) hub->HintCallbackCandy();
    remove();
  }

  // The values index tabs, views and counts, so they must stay 0 and 1.
  enum View { free, storage };
  static constexpr int steps = 5;
  std::array<MSSprite*, 2> tabs{};
  std::array<Layer*, 2> views{};
  std::array<Label*, 2> counts{};
  std::array<Label*, steps + 1> scale{};
  ProgressTimer *made = nullptr, *now = nullptr, *next = nullptr;
  Label *time = nullptr, *price = nullptr;
  SC9Sprite *collectButton = nullptr, *speedUpButton = nullptr, *upgradeButton = nullptr;
  MSSprite* marker = nullptr;
};

const ListPopup<RZLollipopPopup> listed{screens::Candy};
const ListEvent door{{.event = event::Candy,
                      .waiting =
                          [] {
                            // Reads the flag that freeCandyTime() clears, not the time itself. The
                            // comparison is strict: with an unlock at level 9 the event waits from
                            // level 10 on.
                            return !getTimerStatus(slot::FreeCandy) &&
                                   Common::getBoostUnlockLevel(booster::Candy) < getReachLevelGlobal();
                          },
                      .popup = [] { return int(screens::Candy); }}};

}  // namespace

// More than a query: a call may also book a watched video and end the countdown. The saving
// shortens the whole making time, so one video makes it 14400 - 7200 = 7200 seconds and two make
// it 0; the clamp keeps further ones from taking it below that.
int freeCandyTime() {
  if (take(speedUp)) key::VarDecrease2Hours_Lollipop += saved;
  const int left = timeLeft(slot::FreeCandy, making - std::clamp<int>(key::VarDecrease2Hours_Lollipop, 0, making));
  // With a clock that isn't set automatically, the flag and the saved time stay as they are,
  // though 0 is still returned.
  if (left == 0 && device.IsDeviceTimeAuto) {
    setTimerStatus(slot::FreeCandy, false);
    key::VarDecrease2Hours_Lollipop = 0;
  }
  return left;
}
