/*
 * Shows five cards with free presents in one scrolling row and refreshes them twice a second. Two
 * pay out here: a case that gathers coins as time passes, and videos that bring diamonds each time
 * and a booster with every fifth. The other three lead to popups of their own and show a mark
 * while something waits there. The case rests on a stored time, the videos on a stored count and a
 * booster drawn in advance, so both survive closing the popup.
 */
#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/flourish.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "social/services.h"

namespace {

constexpr int caseSlot = 55, coins = 200, secondsPerCoin = 9;
// 200 coins at 9 seconds each make 1800 seconds, so the case is full after half an hour.
constexpr int fillSeconds = coins * secondsPerCoin;
constexpr int diamonds = 3, videosForGift = 5;
constexpr const char* video = "FreeCoinWatchAd";

// The booster is drawn and stored ahead, because the card shows it before it is earned.
const Setting<int> watched{"FreeCoinWatchAdCounter"}, giftBooster{"FreeCoinSetRandomBoosterValue"};
const Setting<bool> isGiftChosen{"isFirstTimeSetBooster"};

// Does more than answer: when the time has run out, it also ends the timer. The next filling
// starts only when collect() saves the time again.
bool isCaseFull() {
  if (timeLeft(caseSlot, fillSeconds) > 0) return false;
  endTimer(caseSlot);
  return true;
}

// Draws among the boosters unlocked up to the level reached. If there are none, ExtraCustomer is
// taken, which also keeps an empty list away from pick().
void chooseGift() {
  std::vector<int> known;
  for (const Booster& each : allBoosters())
    if (each.unlockLevel <= getReachLevelGlobal()) known.push_back(each.id);
  giftBooster = known.empty() ? int(booster::ExtraCustomer) : chance::pick(known);
  isGiftChosen = true;
}

// All that the player gets for nothing, side by side.
class FreeRewards : public Popup {
 public:
  FreeRewards() : Popup({.name = "FreeCoinsPopup", .tellsHub = true, .tick = 0.5f}) {}

  void received() override { showVideos(); }

 private:
  // The parts of a card that are changed or given an action after addCard() has built it.
  struct Card {
    Button* back;
    Skeleton* figure;
    Button* button;
    Label* words;
    MSSprite* mark;
  };

  void build() override {
    // Draws only if none was ever drawn; otherwise the booster already promised stays.
    if (!isGiftChosen) chooseGift();
    add<CommonCDPanel>(50)->createBoostPanel();
    const Panel frame = panel(mainLayer, {568, 320}, {1015, 518}, "Rewards");
    row = mainLayer->add<ScrollView>(0, -1, Size{969, 444}, false);
    row->position = Vec2{568, 302} - row->size().centre();
    // Five cards at 261 and 20 more make 1325. The last card is centred at 133 + 4 * 261 = 1177
    // and, being 250 wide, ends at 1302.
    row->setInnerSize({5 * pitch + 20, 444});
    addCase();
    addWheel();
    addMysteryBox();
    addVideos();
    addPlayTime();
    button(frame.cross, [this] { close(); }, {0.1f});
    // Has to come last: update() writes to the parts of four cards and to the labels, which are
    // null until their add function has run.
    update(0);
  }

  // The row stays disabled at its far end until the popup has come in. A tenth of a second later
  // it scrolls back to the start and is enabled again.
  float enter() override {  // shows what there is, then the first cards
    const float seconds = Popup::enter();
    row->jumpTo(100);
    row->enabled = false;
    row->run(sequence(wait(seconds + 0.1f), call([this] {
                        row->scrollTo(0, 0.5f);
                        row->enabled = true;
                      })));
    return seconds;
  }

  // Places count from 0 at the left. The mark pulses from the start though hidden, so that later
  // its visible flag is all that has to change.
  Card addCard(int place, const char* title, const char* name, const char* words) {
    Button* back = pushButton(row->inner(), "JQ1_RE_CMN_FB_Panel.png", {133 + pitch * float(place), 222}, {250, 420});
    text(back, title, top(0, -21), 37, {192, 37}, {.colour = CMNTextColor});
    Skeleton* moving = figure(back, name, bottom(0, 200));
    moving->setAnimation(1, "animation", true);
    Button* pressed = pushButton(back, "JQ1_RE_CMNBtn1.png", bottom(0, 51), {215, 75}, {}, {.z = 1});
    Label* label = text(pressed, words, mid(0, 5), 47, {165, 47}, {.buttonStyle = 0});
    MSSprite* mark = picture(pressed, "CMNEvent_Info.png", {8, -4, 0, 1}, {.scale = 0.6f, .hidden = true});
    mark->run(forever(sequence(scaleTo(0.4f, 0.6f), scaleTo(0.4f, 0.7f), wait(0.1f))));
    return {back, moving, pressed, label, mark};
  }

  // A bar with what fills it at one end.
  static ProgressTimer* addBar(Node* card, float x, float percent) {
    ProgressTimer* bar = fillBar(picture(card, "FCP_ProgressBack.png", bottom(x, 175), {.z = 1}), "FCP_Progress.png");
    bar->setPercent(percent);
    return bar;
  }

  // ---- a case that fills with coins

  void addCase() {
    coinCase = addCard(0, "Free Coins", "FC_Suitcase", "Collect");
    // Hides the helper left() inside this function, where the name stands for the style of
    // left-aligned text.
    const auto left = Ink{.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left};
    const std::string coin = getBoosterIMGBig(goods::Coins, false);
    coinIcon = picture(coinCase.back, coin, bottom(-30, 164), {.fit = 45});
    amount = text(coinCase.back, "", bottom(0, 166), 35, {114, 35}, left);
    picture(coinCase.back, coin, bottom(0, 117), {.fit = 38});
    text(coinCase.back, MultiLanguage("Max") + " :", bottom(-22, 117), 25, {90, 25},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    text(coinCase.back, format("%d", coins), bottom(24, 117), 25, {60, 25}, left);
    full = picture(coinCase.back, "FCP_ShopExtraTag2.png", {60, -100, 0, 1}, {.scale = 0.85f, .z = 2});
    text(full, "Full", mid(), 40, {80, 50}, {.outline = {157, 0, 0}, .width = 2});
    button(coinCase.button, [this] { collect(); }, {0, 0.4f});
  }

  void collect() {
    // The button can be pressed at any time; while the case is still filling, a press does
    // nothing.
    if (!isCaseFull()) return;
    // The filling is measured by the clock, so coins are paid only if the device sets its time
    // automatically. Otherwise the case remains as it is.
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    // Starts the next filling, which the update(0) below shows without waiting for the tick.
    SaveTimeCommon(caseSlot);
    give(goods::Coins, coins, coinIcon, this);
    update(0);
  }

  void showCase() {
    const bool isFull = isCaseFull();
    // Only whole coins count: with 900 seconds left, (1800 - 900) / 9 = 100 coins are inside and
    // the button reads 00:15:00.
    const int left = timeLeft(caseSlot, fillSeconds), inside = (fillSeconds - left) / secondsPerCoin;
    amount->setText(format("%d", inside));
    coinCase.words->setText(isFull ? MultiLanguage("Collect")
                                   : format("%.2d:%.2d:%.2d", left / 3600, left / 60 % 60, left % 60));
    // A new look comes with every 50 coins: up to 49 it is 1, from 100 to 149 it is 3, and from
    // 150 on it stays at 4. The full case has 0 for itself.
    const int look = isFull ? 0 : 1 + std::min(inside / 50, 3);
    // Goes on only if the look has changed, or each tick would start the animation afresh. As
    // caseLook begins at -1, the first call always passes.
    if (std::exchange(caseLook, look) == look) return;
    full->visible = coinCase.mark->visible = isFull;
    // The fourth look plays once, while the others repeat.
    coinCase.figure->setAnimation(1, isFull ? "animation" : format("animation%d", look), look != 4);
    coinCase.button->setPicture(isFull ? "JQ1_RE_CMNBtn1.png" : "JQ1_RE_CMNBtn2.png");
    setButtonLabelOutline(coinCase.words, isFull ? 0 : -1);
  }

  // ---- ways to other presents

  void addWheel() {
    wheel = addCard(1, "Spin", "FC_Spinner", "Spin");
    wheel.figure->scale = 0.75f;
    text(wheel.back, "Go For Jackpot", bottom(0, 135), 23, {205, 48}, {.colour = CMNTextColor, .spacing = -4});
    button(wheel.button, [] { hub::openPopup(screens::SpinWheel); });
  }

  void addMysteryBox() {
    box = addCard(2, "Mystery Box", "ChestBox", "Play");
    box.figure->scale = 0.6f;
    box.figure->setAnimation(1, "Chest_ClosedIdle", true);
    // Keeps the bar and the numbers in range even if more keys are held than one box needs.
    const int keys = std::clamp(GetMysteryKeyAchieved(), 0, mysteryBoxKeys);
    ProgressTimer* bar = addBar(box.back, 16, float(keys) * 100 / mysteryBoxKeys);
    text(bar, format("%d/%d", keys, mysteryBoxKeys), mid(0, 2), 25, {80, 26}, {.outline = {0, 0, 0}, .width = 1});
    picture(bar, "FCP_MysteryKey.png", left());
    text(box.back, "Collect 3 Keys For Reward!", bottom(0, 125), 23, {205, 48},
         {.colour = CMNTextColor, .spacing = -4});
    button(box.button, [] { hub::openPopup(screens::MysteryBox); });
  }

  void addPlayTime() {
    playTime = addCard(4, "Play Time", "DailyReward_Box", "");
    playTime.figure->scale = 0.6f;
    playTimeNews = text(playTime.back, "", bottom(0, 135), 23, {205, 48}, {.colour = CMNTextColor, .spacing = -4});
    button(playTime.button, [] { hub::openPopup(screens::OnlineReward); });
  }

  // ---- diamonds for videos, and now and then a booster

  void addVideos() {
    // Not kept in a field, since later only the bar, the gift and the diamond are needed.
    const Card watch = addCard(3, "Watch Ad", "FC_Ad", "Free");
    watch.words->setBox({112, 47});
    watch.words->position.x += 25;
    Common::addVideoButtonEffect(picture(watch.button, "JQ1_RE_WatchAdIcon.png", left(50, 3), {.fit = 70}));
    videos = addBar(watch.back, -20, 0);
    // Four lines part the bar into fifths, at 0.2, 0.4, 0.6 and 0.8 of its length.
    for (int part = 1; part < videosForGift; ++part)
      picture(videos, "FCP_ProgressLine.png", {0, 0, float(part) / videosForGift, 0.5f});
    gift = pushButton(videos, getBoosterIMGBig(giftBooster, true), right(25, 2));
    diamond = picture(watch.back, getBoosterIMGBig(goods::Diamonds, false), bottom(-22, 125), {.fit = 45});
    text(watch.back, format("%d", diamonds), bottom(8, 127), 43, {114, 43},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    // Pressing the gift just explains it; it is handed out by rewardVideo().
    button(gift, [this] { showTeamMSG(this, "Get this reward by watching ads!", {}); }, {0, 0});
    button(watch.button, [] { demoClass::showVideoAd(video); }, {0, 0.5f});
    showVideos();
  }

  void showVideos() {
    videos->setPercent(float(watched) * 100 / videosForGift);
    gift->setPicture(getBoosterIMGBig(giftBooster, true));
    // Fitted again after each change, as the new picture may have another size.
    AdjustScale1(gift, 50);
  }

  void rewardVideo() {
    watched += 1;
    give(goods::Diamonds, diamonds, diamond, this);
    // Drawn before the count is cleared, so the fifth video shows a full bar. The empty bar and
    // the next gift appear when received() draws again.
    showVideos();
    if (watched < videosForGift) return;
    // Has to be read before chooseGift() overwrites the setting, or the player would get a
    // different booster from the one shown.
    const Gifts earned{{goods::Code(giftBooster.get()), 1}};
    watched = 0;
    chooseGift();
    openGift(this, 1000, screens::Gift, earned, {.event = "Watch Ad Gift"});
  }

  void update(float) override {
    if (take(video)) rewardVideo();
    showCase();
    wheel.mark->visible = isEventExclamation(event::SpinWheel);
    box.mark->visible = isEventExclamation(event::MysteryBox);
    // Sets the mark and keeps the same answer for both texts below.
    const bool waits = playTime.mark->visible = isEventExclamation(event::PlayTime);
    playTime.words->setText(MultiLanguage(waits ? "Claim" : "Play"));
    playTimeNews->setText(MultiLanguage(waits ? "Please collect the Reward" : "Come back for your next reward"));
  }

  static constexpr float pitch = 261;
  ScrollView* row = nullptr;
  Card coinCase{}, wheel{}, box{}, playTime{};
  MSSprite *coinIcon = nullptr, *full = nullptr, *diamond = nullptr;
  Label *amount = nullptr, *playTimeNews = nullptr;
  int caseLook = -1;  // 0 full, 1 to 4 how far it is
  ProgressTimer* videos = nullptr;
  Button* gift = nullptr;
};

const ListPopup<FreeRewards> listed{screens::FreeRewards};
// The popup can be opened at any time, as no run is asked for. Asking whether something waits also
// ends the case's timer once it has run out.
const ListEvent door{{.event = event::FreeRewards,
                      .waiting = [] { return isCaseFull() || isEventExclamation(event::PlayTime); },
                      .popup = [] { return int(screens::FreeRewards); }}};

}  // namespace
