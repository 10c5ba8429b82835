/*
 * Shows the result of a won level, from the first fanfare to the way back to the map.
 * openLevelComplete() records the win and hands it over; build() creates the widgets from it, and
 * enter() then times their entrance, the flight of coins and diamonds to the counters, and finally
 * report(). A tap on "2X Coins" starts a video, and update() waits for its reward, pays the coins
 * again and has countAgain() show them. The `rewards` list ties these steps together: its last
 * entry is the coins and the one before it the diamonds.
 */
#include <algorithm>

#include "bridge/host.h"
#include "core/account.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/playtime.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/streak.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/fly.h"
#include "core/ui/hints.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "play/kitchen.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/win.h"

namespace {

// Shows a won level's rewards, which are saved already, and offers its coins once more for a video.
class RZCompleteScreen : public Popup {
 public:
  explicit RZCompleteScreen(Win win) : Popup({.name = ""}), win(std::move(win)) {}

 private:
  // Icon and amount hang on the main layer, while glow and rays are children of the icon and so go
  // along with it.
  struct Reward {
    MSSprite* icon;
    Label* amount;
    Node* glow;
    std::vector<ParticleSystem*> rays;
  };

  void build() override;
  Node* addBanner();
  void addTitle();
  void addRewards();
  Reward addReward(const char* what, Vec2 at, int amount);
  void addDoubledCoins();
  void addButtons();
  void addStreak();
  void showNextReward();
  void addEventGains();

  float enter() override;
  static void shine(const Reward& reward);
  void countDoubled();
  void report();

  void update(float) override;
  // Taps are refused while the sign-in flag is set, which is why build() clears it first.
  bool listens() const override { return Popup::listens() && !account.IsSignInRunning; }
  void leave();
  void downloadNextTruck();
  void withdrawDoubleButton(Size next);
  void countAgain();
  void sendCoin();

  void CheckForhint();
  void nextHintStep();

  const Win win;
  CommonCDPanel* counters = nullptr;
  std::vector<Reward> rewards;  // the coins are the last
  Node *title = nullptr, *chef = nullptr;
  MSSprite* doubled = nullptr;  // what the booster added
  Label *doubledAmount = nullptr, *nextReward = nullptr;
  SC9Sprite *nextButton = nullptr, *doubleButton = nullptr;
  Watch<Walkthrough> hintLayer;
  // 0 until the hand is shown, then 1 until the next step takes it away
  int hintStep = 0;
};

// Changes a number step by step.
struct CountUp final : TimedOf<CountUp> {
  // The form is put in front of the number as it stands, so "+" gives "+25" and an empty one gives
  // "25".
  CountUp(float seconds, const char* form, int from, int to) : TimedOf(seconds), form(form), from(from), to(to) {}
  // The node must be a Label, as the cast is unchecked. The share is applied to the difference and
  // cut to a whole number: from 100 to 150, a share of 0.5 shows 125, and a share of 1 shows
  // exactly `to`.
  void at(Node& node, float share) override {
    static_cast<Label&>(node).setText(form + std::to_string(from + int(float(to - from) * share)));
  }
  std::string form;
  int from, to;
};

void RZCompleteScreen::build() {
  account.IsSignInRunning = false;
  if (current.WhichLevel == 1 && current.WhichSubLevel == 1) demoClass::loadVideoAd();
  loadingScreens.LoadingTextStep = 2;
  loadingScreens.FullAdCount += 1;
  // The lesson about double coins comes back: after each level of the first truck, then after every third one.
  if (current.RunningTruck == 1 || levelScreens.PlayedLevelCounter % 3 == 0)
    key::LevelCompleteHint(lesson::DoubleCoins) = 0;
  demoClass::sendTruckDataScreenView(
      format("RZ1_LC_T%02d_%02d_%d", current.RunningTruck, current.WhichLevel, current.WhichSubLevel),
      "RZCompleteScreen");

  counters = add<CommonCDPanel>(50);
  // The win is recorded before this screen is built, so the counters are given the amounts to hold
  // back until enter() sends the coins and diamonds flying.
  counters->holdBack(win.coins, win.diamonds);
  // The order matters: the doubled coins hang on the coin icon that addRewards() makes, and
  // enter() later needs the title, chef, rewards and both buttons.
  addTitle();
  addRewards();
  addButtons();
  addStreak();
  if (!win.gains.empty()) addEventGains();
  // update() has to run from now on, as it polls for the video's reward.
  updateEveryFrame();
}

// Gives a plain label if the words are translated, and the animated English lettering otherwise.
// Both start at scale 0, so the caller has to scale them up.
Node* RZCompleteScreen::addBanner() {
  if (isTranslated("Level Complete")) {
    Label* words = text(mainLayer, "Level Complete", {568, 570}, 60, {560, 70},
                        {.colour = {255, 225, 90}, .outline = {103, 40, 0}, .width = 3});
    words->scale = 0;
    return words;
  }
  Skeleton* banner = figure(mainLayer, "Level Complet_Text", {568, 530}, {.scale = 0});
  banner->setAnimation(1, "animation", false);
  banner->addAnimation(1, "animation3", true);
  return banner;
}

void RZCompleteScreen::addTitle() {
  title = mainLayer->add();
  // With event gains the title moves up by 30, as the rewards below it move up to make room for
  // the event panel.
  title->position = {568, win.gains.empty() ? 495.0f : 525};
  text(title, win.title, {0, 0}, 55, {270, 60}, {.outline = {0, 0, 0}, .width = 2});
  addBanner()->run(sequence(wait(0.05f), scaleTo(0.05f, 1)));

  Skeleton* figureOfChef = figure(mainLayer, "Tandrel2 PopUp Character", {152, -78 - HeightAdjust});
  hideRoundBody(figureOfChef);
  figureOfChef->setAnimation(1, "Idle", false);
  // The animations are queued on one track: idle once, clap three times, then idle in a loop.
  for (int i = 0; i < 3; ++i) figureOfChef->addAnimation(1, "Clap", false);
  figureOfChef->addAnimation(1, "Idle_EB", true);
  chef = figureOfChef;
}

// ---- rewards

void RZCompleteScreen::addRewards() {
  const float y = win.gains.empty() ? 330 : 400;
  // The booster's share is left out at first. With 200 coins of which 100 are doubled, the icon
  // starts at 100, and countDoubled() brings it to 200.
  const int own = win.coins - win.doubled;
  // The key goes in front, so that the coins stay last and the diamonds last but one in either
  // case. Other methods find them by that position.
  if (win.key) {
    rewards = {addReward("Key", {442, y}, 1), addReward("Diamond", {553, y}, win.diamonds),
               addReward("Coin", {686, y}, own)};
  } else {
    rewards = {addReward("Diamond", {465, y}, win.diamonds), addReward("Coin", {656, y}, own)};
  }
  // Counted from the end, this holds for two rewards as well as for three.
  Node *diamond = rewards[rewards.size() - 2].icon, *coin = rewards.back().icon;
  addGliter(diamond, {{61, 26}, {42, 48}}, false, 2);
  addGliter(diamond, {{44, 68}, {76, 57}}, false, 2);
  addGliter(coin, {{63, 36}, {68, 58}}, true, 1.4f);
  addGliter(coin, {{46, 35}, {46, 68}}, true, 1.4f);
  if (win.doubled > 0) addDoubledCoins();
}

// `what` is part of the picture names, and its first letter picks the colours: D for the diamond,
// K for the key, and anything else is treated as the coin.
RZCompleteScreen::Reward RZCompleteScreen::addReward(const char* what, Vec2 at, int amount) {
  const bool diamond = what[0] == 'D', key = what[0] == 'K';
  Reward reward;
  reward.icon = picture(mainLayer, format("RZ1N2_LCIcon%s.png", what), at);
  reward.glow = picture(reward.icon, key ? "RD_CMNKeyGlow2.png" : format("NEWLComplete_%sGlow.png", what), mid(),
                        {.z = -1, .opacity = 0});
  const char* ray = diamond ? "RD_LCRewardBackBlueRay.plist" : "RD_LCRewardBackYellowRay.plist";
  const char* stars = diamond ? "RD_LCDiamondBackStar1.plist" : "RD_LCCoinBackStar1.plist";
  // The diamond uses its one star effect twice, the others use two different ones. The ray lies at
  // -3, behind the stars at -2 and the glow at -1.
  for (const char* plist : {ray, stars, diamond ? stars : "RD_LCCoinBackStar2.plist"}) {
    reward.rays.push_back(sparks(reward.icon, plist, mid(), plist == ray ? -3 : -2));
  }
  const float below = win.gains.empty() ? 70 : 65;
  reward.amount =
      text(mainLayer, format("%d", amount), at - Vec2{0, below}, 54, {120, 54}, {.outline = CMNTextColor, .width = 2});
  return reward;
}

void RZCompleteScreen::addDoubledCoins() {
  // Hung on the coin icon, so its jump in countDoubled() is reckoned in that icon's own
  // coordinates.
  doubled = picture(rewards.back().icon, "RZ1N2_LCIconCoin.png", right(100));
  Node* badge = slice(doubled, "JQ1_RE_CMNRewardBack2.png", {10, -10, 0, 1}, {64, 60});
  picture(badge, getBoosterIMGBig(booster::DoubleCoin, false), mid(0, 2), {.fit = 50});
  doubledAmount = text(doubled, "+0", bottom(0, -10), 54, {120, 54}, {.outline = CMNTextColor, .width = 2});
}

// ---- buttons and panels

void RZCompleteScreen::addButtons() {
  nextButton = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {433, 60}, {244, 85}, "Next", 45);
  button(nextButton, [this] { leave(); }, {0, 0});

  doubleButton = slice(mainLayer, "JQ1_RE_CMNBtn7.png", {692, 60}, {244, 85});
  text(doubleButton, "2X Coins", mid(25, 7), 45, {140, 60}, {.buttonStyle = 2, .spacing = -5});
  Common::addVideoButtonEffect(picture(doubleButton, "JQ1_RE_WatchAdIcon.png", left(40, 2), {.fit = 70}));
  button(doubleButton,
         [this] {
           // Takes the pointing hand away, if it is there, before the video opens.
           nextHintStep();
           // Polling is switched on here too, because update() switches it off once a reward has
           // been taken.
           updateEveryFrame();
           demoClass::showVideoAd(key::DoubleCoins.key);
         },
         {0, 0.2f});
  // The offer needs a reached level of at least 7 before this win and a video that is available
  // now. Otherwise "Next" stands alone from the start.
  if (win.reachBefore < 7 || !demoClass::isRewardVideoAvail(false)) withdrawDoubleButton({275, 85});
}

// Hides the offer and centres "Next" in the given size. The button is only hidden, not removed,
// since the hint and the coin flight still read its place and visibility.
void RZCompleteScreen::withdrawDoubleButton(Size next) {
  doubleButton->visible = false;
  nextButton->setSize(next);
  nextButton->position = {568, 60};
  // The label was centred for the old size, so it has to be placed again after setSize().
  nextButton->child("Label")->position = nextButton->size().centre() + Vec2{0, 7};
}

// Levels won in a row, and when the next reward for playing on is due.
void RZCompleteScreen::addStreak() {
  const int streak = GETLevelWinStreakCount();
  // A streak of 2 to 4 gets only the time line. From 5 on the line moves up from 400 to 483, to
  // leave room for the praise below it.
  if (streak > 1) {
    Node* back = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", {190, streak > 4 ? 483 : 400}, {335, 42}, {.z = 10});
    text(back, "Your Next Reward In :", mid(74, 3), 32, {245, 32},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    nextReward =
        text(back, "", mid(79, 3), 32, {85, 32}, {.colour = {19, 114, 18}, .anchor = {0, 0.5f}, .align = Align::Left});
    showNextReward();
    every(1, "nextReward", [this](float) { showNextReward(); });
  }
  if (streak <= 4) return;
  Node* back = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", {190, 371}, {335, 89}, {.z = 11});
  picture(back, "JQ1_RE_CMNRewardArrow1.png", {90, 21}, {.anchor = {0.5f, 1}})->flipY = true;
  const Ink brown{.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left};
  text(back, "Amazing!", {141, 70}, 32, {155, 33}, {.colour = CMNTextColor});
  text(back, "You've passed", {42, 46}, 32, {190, 34}, brown);
  text(back, "levels in a row", {62, 22}, 32, {190, 34}, brown);
  text(back, format("%d", streak), {247, 54}, 70, {80, 70},
       {.colour = {19, 114, 18}, .anchor = {0, 0.5f}, .align = Align::Left});
}

// Play time is in seconds and the marks are in minutes, and the first mark not yet reached counts.
// With a mark of 10, 570 seconds played leave "30 Sec", and 481 leave 119 seconds, shown as "1
// Min" because the division drops the rest. Past the last mark it shows 0 minutes.
void RZCompleteScreen::showNextReward() {
  const double played = getGamePlaytime();
  const std::vector<int>& marks = playTime.TimePlayGapGL;
  const auto next = std::find_if(marks.begin(), marks.end(), [&](int minutes) { return played < minutes * 60; });
  const int left = next == marks.end() ? 0 : int(*next * 60 - played);
  nextReward->setText(left > 0 && left < 60 ? format("%.2d ", left) + MultiLanguage("Sec")
                                            : filledIn("%d Min", left / 60));
}

void RZCompleteScreen::addEventGains() {
  // Each gain takes 95 in width: three make a panel of 285, with their centres at 50, 145 and 240.
  const float width = 95 * float(win.gains.size()), height = 114, delay = 1.5f;
  SC9Sprite* panel = slice(mainLayer, "NEWLComplete_EventPanel.png", {568, 240}, {width, height}, {.z = 10});
  auto* row = panel->add<ScrollView>(10, -1, Size{width - 5, height}, false);
  row->position = {1, 2};
  row->setInnerSize({width, height});
  float x = 50;
  for (const EventGain& gain : win.gains) {
    RZPopupJellyEffect(picture(row->inner(), gain.image, {x, 65}, {.fit = 60, .tag = gain.event}), delay);
    RZPopupJellyEffect(
        text(row->inner(), format("%d", gain.amount), {x, 25}, 50, {60, 45}, {.outline = CMNTextColor, .width = 2}),
        delay);
    x += 95;
  }
  MSSprite* info = picture(panel, "CMNEvent_Info.png", corner(2, -2), {.scale = 0.7f, .z = 10});
  button(info,
         [this, info] {
           nextHintStep();
           showDescriptionTag(this, "Reward For Unlocked Event", toLocal(info->worldPosition()));
         },
         {0, 1});
  RZPopupJellyEffect(info, delay);
  RZPopupJellyEffect(panel, delay);
}

// ---- entering: one thing after the other, then the coins and diamonds fly to their counters

float RZCompleteScreen::enter() {
  PopupIn_SFX();
  playSound("LEVEL COMPLETE SPARKLE_COMMON.mp3");
  // The screen stays hidden until the background's action shows it after 0.2 seconds, together
  // with the particles.
  visible = false;
  background->run(sequence(wait(0.1f), fadeTo(0.3f, 255)));
  background->run(sequence(wait(0.2f), call([this] {
                             visible = true;
                             LevelCompleteParticle(background, 100);
                           })));
  RZPopupJellyEffect(title, 0.1f);
  RZPopupJellyEffect(chef, 0.3f);

  // `time` is when the next part may start. With two rewards and no doubled coins it runs 0.4,
  // 0.5, 0.6 and ends at 0.8. With doubled coins their count starts at 0.9, and the flight to the
  // counters waits until 2.9.
  float time = 0.4f;
  for (const Reward& reward : rewards) {
    RZPopupJellyEffect(reward.icon, time);
    RZPopupJellyEffect(reward.amount, time);
    // The picture name is part of the timer's name, so two rewards with equal amounts still get
    // different names.
    mainLayer->once(time, reward.amount->text() + reward.icon->pictureName(), [reward] { shine(reward); });
    time += 0.1f;
  }
  if (doubled) {
    time += 0.3f;
    RZPopupJellyEffect(doubled, time - 0.2f);
    once(time, "DoubleCoinAddAction", [this] { countDoubled(); });
  }
  time += doubled ? 2 : 0.2f;
  // The flight carries the full win.coins, including the booster's share, and the diamonds follow
  // 0.2 seconds later.
  mainLayer->run(sequence(wait(time), call([this] { showCoinsAdded(rewards.back().icon, this, win.coins); }),
                          wait(0.2f),
                          call([this] { showDiamondsAdded(rewards[rewards.size() - 2].icon, this, win.diamonds); })));
  mainLayer->run(sequence(wait(time + 0.3f), call([this] { report(); })));
  RZPopupJellyEffect(nextButton, time + 0.3f);
  RZPopupJellyEffect(doubleButton, time + 0.4f);
  return time;
}

void RZCompleteScreen::shine(const Reward& reward) {
  for (ParticleSystem* rays : reward.rays) rays->restart();
  // The fade takes 1 second and the scaling 1.2 with its pause, so the glow is already invisible
  // when it drops back to 0.9.
  reward.glow->run(sequence(wait(0.5f), forever(together(sequence(scaleTo(0, 0.9f), scaleTo(1, 1.5f), wait(0.2f)),
                                                         sequence(fadeTo(0.5f, 255), fadeTo(0.5f, 0))))));
}

// The booster's coins are counted, then jump onto the others.
void RZCompleteScreen::countDoubled() {
  mainLayer->run(wait(2.5f));
  // One millisecond for each coin: 250 doubled coins are counted in a quarter of a second.
  const float seconds = 0.001f * float(win.doubled);
  doubledAmount->run(CountUp(seconds, "+", 0, win.doubled));
  const Reward& coins = rewards.back();
  // Capturing by value copies the Reward behind the reference, so the later call does not depend
  // on the local name `coins`.
  doubled->run(sequence(wait(seconds + 0.1f), jumpTo(0.25f, coins.icon->size().centre(), 70), hide(), call([=, this] {
                          coins.icon->run(sequence(scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1)));
                          coins.amount->run(CountUp(seconds, "", win.coins - win.doubled, win.coins));
                        })));
}

// Runs 0.3 seconds after the coins set off, as "Next" appears. The hint comes only now because it
// points at a button that must be in place. The other games open only if no event standings were
// added and the first truck has reached level 7.
void RZCompleteScreen::report() {
  reportWin(win);
  if (isSettingHintEnable()) CheckForhint();
  if (!addOfEvents(&EventDoor::standings, this) && getReachLevel(TruckSequence[0]) >= 7)
    screens::open(screens::OtherGames, {.parent = this, .z = 100000});
}

// ---- the same coins again, for a video

void RZCompleteScreen::update(float) {
  showFirstSync(this);
  // Until the key given to showVideoAd() can be taken, a frame does nothing more than the sync
  // check above.
  if (!take(key::DoubleCoins)) return;
  // Polling stops before the payment, and only another tap on the button starts it again.
  updateEveryFrame(false);
  demoClass::sendTruckDataStar(
      format("LWC_WAd_T_%.2d_%.2d_%.2d_WAdCB", current.RunningTruck, current.WhichLevel, current.WhichSubLevel), 0);
  payAgain(win);
  // Only the coins are paid again, so no diamonds are held back this time.
  counters->holdBack(win.coins, 0);
  countAgain();
}

void RZCompleteScreen::countAgain() {
  playSound("DOUBLECOINLOOP.mp3");
  doubleButton->run(wait(5));
  doubleButton->opacity = 180;
  mainLayer->run(wait(1.5f));
  // The time grows with the coins up to 400: 100 coins take 0.51 seconds, 400 or more take 2.01.
  // One coin picture is sent every 0.045 seconds meanwhile.
  const float seconds = 0.01f * (float(std::min(win.coins, 400)) * 0.5f + 1);
  rewards.back().amount->run(CountUp(seconds, "", win.coins, 2 * win.coins));
  every(0.045f, "CoinGenerate", [this](float) { sendCoin(); });
  // Ends the stream of coins, takes the offer away and lets the second payment fly to the counter.
  // Coins already under way finish their own flight.
  once(seconds, "CoinAddActionDoneCallBack", [this] {
    unschedule("CoinGenerate");
    withdrawDoubleButton({272, 95});
    showCoinsAdded(rewards.back().icon, this, win.coins);
  });
}

void RZCompleteScreen::sendCoin() {
  MSSprite* icon = rewards.back().icon;
  // Button and icon are both children of the main layer, so their positions can be used together
  // without converting.
  const Vec2 from = doubleButton->position, to = icon->position;
  MSSprite* coin = picture(mainLayer, "RD_LCCoinAnim0.png", from,
                           {.scale = 0.7f, .z = 100, .rotation = float(chance::between(75, 315))});
  coin->add<ParticleSystem>(1, -1, "RD_LCDoubleCoinTail.plist")->position = coin->size().centre();
  coin->run(forever(animate(makeAnimation("RD_LCCoinAnim%d.png", 0, 9, 0.015f))));
  coin->run(sequence(together(bezierTo(0.8f, from, to + Vec2{100, 100}, to), scaleTo(0.8f, 0.6f)), call([icon] {
                       // Coins arrive faster than the 0.16 second pulse ends, so a pulse starts
                       // only when the icon is idle and they don't pile up.
                       if (icon->idle()) icon->run(sequence(scaleTo(0.08f, 0.9f), scaleTo(0.08f, 1)));
                     }),
                     removeSelf()));
}

// ---- back to the map

void RZCompleteScreen::leave() {
  nextHintStep();
  constexpr int steps[] = {5, 9, 14};
  // The range check keeps the index within the three entries: a reached level of 1, 2 or 3 before
  // this win gives step 5, 9 or 14.
  if (win.reachBefore >= 1 && win.reachBefore <= 3) AddStepForEvent(steps[win.reachBefore - 1], 0, 1);
  downloadNextTruck();
  removeChild(screens::OtherGames);
  mainLayer->run(sequence(wait(0.2f), leaveForMap(this)));
}

void RZCompleteScreen::downloadNextTruck() {
  const int truck = download.AutoDownloadWhichTruck;
  if (truck == -1) return;
  // Cleared before the checks, so that the flag stays off if any of them prevents the download.
  download.isAutoDownloadRunning = false;
  if (isTruckDownloaded(truck) || demoClass::isDownloadRunning() || !demoClass::CheckInternetConnection() ||
      !demoClass::isMemoryAvailable(getTruckDownloadSize(truck, false)))
    return;
  download.isAutoDownloadRunning = true;
  download.isDownloadCancel = false;
  demoClass::DownloadFileFromURL(Common::getDownloadFileName(truck), truck);
}

// ---- the hand that points at "2X Coins"

void RZCompleteScreen::CheckForhint() {
  // This is a key object, not a plain number: assigning 1 to it below marks the lesson as seen,
  // even though it is const.
  const auto seen = key::LevelCompleteHint(lesson::DoubleCoins);
  hintStep = 0;
  hints.HintIdentity = -1;
  // With the offer withdrawn there is nothing to point at, and the lesson stays unseen for a later
  // win.
  hints.isHintAvailable = seen < 1 && isSettingHintEnable() && doubleButton->visible;
  if (hints.isHintAvailable) {
    seen = 1;
    hints.SelectedHintActivity = lesson::DoubleCoins;
    if (!hintLayer) hintLayer = add<Walkthrough>(10000, Walkthrough::Tag);
    // hintStep is 0 here, so this call shows the hand.
    return nextHintStep();
  }
  if (hintLayer) hintLayer->remove();
  hintLayer = {};
  hints.IsWalkThroughCreated = false;
  hints.SelectedHintActivity = -1;
}

// The first call shows the hand and the second hides it. That second call goes back to
// CheckForhint(), which now finds the lesson seen and removes the layer, so further calls return
// at once.
void RZCompleteScreen::nextHintStep() {
  if (!hintLayer) return;
  if (hintStep++ == 0) {  // it waits for nothing: "Next" answers, too
    hintLayer->ShowHint(
        {.at = doubleButton->worldPosition() + Vec2{5, -10}, .dark = false, .bubble = false, .ring = false});
  } else {
    hintLayer->HideHint();
    CheckForhint();
  }
}

}  // namespace

Node* openLevelComplete(Node* kitchen) {
  if (kitchen->child(playtag::endScreen)) return nullptr;  // a level is won once
  // recordWin() is evaluated as an argument, so the win is recorded before the screen exists. The
  // check above keeps a second call from recording it again.
  return openPopup<RZCompleteScreen>(kitchen, 10001, playtag::endScreen, recordWin());
}
