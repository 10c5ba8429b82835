/*
 * Offers a way on after a lost level and ends in one of two results: the level resumes with a
 * higher limit, or it is failed. The fail reason picks a row of `reasons`, which supplies the
 * texts, pictures, amounts and products that lay() draws. accept() and a watched video, noticed in
 * update(), lead to goOn(); the cross and the back key lead through giveUp() to warnOrFail(). All
 * of them respect `decided`, which is set once the result stands. update() also hands out
 * purchases and redraws the panel when the booster stock changes.
 */
#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/offers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/result.h"
#include "core/progress/statistics.h"
#include "core/progress/streak.h"
#include "core/progress/truck.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/kitchen.h"
#include "play/level/keys.h"
#include "play/level/on_top.h"
#include "play/level/services.h"
#include "play/level/stake.h"
#include "play/panel.h"

namespace {

// The price is in diamonds, for one more try. Each reason sells `bundles` products with numbers in
// a row: 53, 54 and 55 for extra time.
constexpr int price = 50, bundles = 3;

// Why the level was lost, and what helps against it.
struct Reason {
  int booster;
  const char *title, *picture, *question;
  int more;  // seconds or customers
  const char *videoPicture, *videoQuestion;
  int moreForVideo;
  const char *bundle, *bundlePicture, *bundleName;
  int product;  // of its smallest bundle
  const char* quit;
};
// In the order of the fail reason, since `which` is the index. The third row adds 0 because it
// raises no limit.
constexpr Reason reasons[] = {
    {booster::ExtraTime, "Out of Time", "SCBoost1_1.png", "Add 30 more seconds?", 30, "SCBoost1_2.png",
     "Add 10 more seconds?", 10, "More Time Bundle", "SCBoost1_3.png", "Time", 53, "Time"},
    {booster::ExtraCustomer, "Out of Customer", "SCBoost2_1.png", "Add 3 more customers?", 3, "SCBoost2_2.png",
     "Add 1 more customer?", 1, "More Customer Bundle", "SCBoost2_3.png", "Customers", 56, "Customer"},
    {booster::ExtraChance, "Extra Chance", "SCBoost3_1.png", "Want another chance?", 0, "SCBoost3_2.png",
     "Want another chance?", 0, "Extra Chance Bundle", "SCBoost3_3.png", "Extra Chance", 25, "ExtraTarget"}};

struct Bundle {
  int diamonds, boosters, minutes;  // of infinite lives
  const char* price;
};
constexpr Bundle bundleList[bundles] = {{100, 3, 30, "$ 1.99"}, {200, 6, 60, "$ 2.99"}, {400, 10, 120, "$ 4.99"}};

// Over a level just lost: the way on, for a booster, diamonds or a video. Who declines has lost it for good.
class RZSecondChance : public Popup, public HintHost {
 public:
  RZSecondChance() : Popup({.name = "RZSecondChance", .backKey = true}) {}
  Kind hintHost() const override { return Kind::SecondChance; }
  void hintsSkipped() override;

 private:
  void build() override;
  float enter() override;
  void update(float) override;
  void back() override;

  void lay();
  void addPaidOffer();
  void addVideoOffer();
  void addBundle();
  void lessonDue();
  void pointAtOffer();

  void accept();
  void goOn(int more, float delay);
  void deliver();
  void followStock();
  void giveUp(float delay);
  void warnOrFail();
  void report(const std::string& what) const;

  bool owned() const { return Common::getBoosterCount(reason.booster) >= 1; }

  // Declared before `reason`, which is initialised from it. A fail reason outside 0 to 2 falls
  // back to the nearest row.
  const int which = std::clamp(glv.failReason, 0, 2);
  const Reason& reason = reasons[which];
  int tier = 0, stock = 0;
  float y = 0;              // the panel is shorter, and lower, where no bundle is offered
  Layer* offers = nullptr;  // the two ways on
  SC9Sprite* mainButton = nullptr;
  Watch<StakePanel> stake;
  Watch<Walkthrough> hintLayer;
  bool hintRunning = false;  // only the main button answers
  bool decided = false;
  int closeTaps = 0;
};

void RZSecondChance::build() {
  const int opened = ++levelScreens.SecondChanceOpenCounter;
  if (!current.IsExtraShiftEnable)
    demoClass::sendTruckDataStar(format("SC_T%.2d_%.2d_%.2d_HMNTime_%.2d", current.RunningTruck, current.WhichLevel,
                                        current.WhichSubLevel, opened),
                                 0);
  add<CommonCDPanel>(50);
  lay();
  // Without this update() would not run, and neither a watched video nor a purchase would be
  // noticed.
  updateEveryFrame();
  moveInAppRope(this, {}, 0);
}

// ---- what it shows

void RZSecondChance::lay() {
  // Everything is drawn anew, also after a change of stock or a skipped hint. A warning about the
  // stake goes too, and the offers it had hidden come back.
  mainLayer->removeChildren();
  // Remembered for followStock(), which redraws once the count differs from this one.
  stock = Common::getBoosterCount(reason.booster);
  y = owned() ? -100 : 0;
  // Has to precede the drawing: while the hint runs, the cross, the video button and the bundle
  // get no handler.
  lessonDue();
  const Panel frame = panel(mainLayer, {568, 316}, {527, owned() ? 415.0f : 604}, reason.title, 50);
  slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {569, 442 + y}, {474, 236});
  offers = mainLayer->add<Layer>();
  addPaidOffer();
  if (!levelScreens.isSecondChanceWatchAdDone) addVideoOffer();
  if (!owned()) addBundle();
  if (GETLevelWinStreakCount() >= 1)
    AddLWinStreakSecondChance(mainLayer,
                              frame.box->position + Vec2{30 - frame.box->width() / 2, frame.box->height() / 2 - 35}, 0);
  if (!hintRunning) button(frame.cross, [this] { giveUp(0.2f); }, {0, 0.2f});
}

void RZSecondChance::addPaidOffer() {
  // Once the video is used up, this offer moves to the middle, from 452 to 568, and a little
  // higher.
  const bool alone = levelScreens.isSecondChanceWatchAdDone;
  const float x = alone ? 568 : 452, up = alone ? 10 : 0;
  picture(offers, "JQ1_RE_SCCircle.png", {x, 456 + y + up});
  picture(offers, reason.picture, {x, 456 + y + up});
  text(offers, reason.question, {x, 371 + y + up}, 28, {230, 28}, {.colour = CMNTextColor});
  const std::string have = MultiLanguage("You Have"), chances = MultiLanguage("Chances");
  const int count = Common::getBoosterCount(reason.booster);
  text(offers, owned() ? format("%s : %d %s", have.c_str(), count, chances.c_str()) : "You Have : 0 Chance",
       {x, 348 + y}, 28, {230, 28}, {.colour = CMNTextColor});

  // On mainLayer and not in `offers`: warnOrFail() hides that layer, but the player can still
  // accept while the warning shows.
  mainButton = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {alone ? 568 : 446, 283 + y}, {220, 73});
  if (owned()) {
    text(mainButton, "OK", mid(0, 5), 50, {200, 50}, {.buttonStyle = 0});
  } else {
    addGliter(picture(mainButton, "SCDiamond.png", left(54, 3), {.fit = 58, .z = 1}),
              {{52, 49}, {20, 27}, {34, 2}, {3, 37}}, false, 1);
    text(mainButton, format("%d", price), mid(20, 5), 50, {120, 50}, {.buttonStyle = 0});
  }
  button(mainButton, [this] { accept(); }, {0, 1});
}

void RZSecondChance::addVideoOffer() {
  picture(offers, "JQ1_RE_SCLine.png", {570, 446 + y});
  picture(offers, "JQ1_RE_SCCircle.png", {687, 456 + y});
  picture(offers, reason.videoPicture, {687, 456 + y});
  text(offers, reason.videoQuestion, {687, 355 + y}, 28, {230, 28}, {.colour = CMNTextColor});
  SC9Sprite* watch = slice(mainLayer, "JQ1_RE_CMNBtn7.png", {693, 283 + y}, {220, 73});
  Common::addVideoButtonEffect(picture(watch, "JQ1_RE_WatchAdIcon.png", left(35, 3), {.scale = 0.4f}));
  text(watch, "Watch Video Ad", mid(25, 5), 30, {145, 55}, {.buttonStyle = 2, .spacing = -10});
  // Only starts the video. It passes the name of the BTNWatchAd flag, and update() goes on with
  // the level when that flag is set.
  if (!hintRunning)
    button(watch, [] { demoClass::showVideoAd(key::BTNWatchAd.key, "RZ_WAd_SecondChance"); }, {0, 0.2f});
}

// Each showing offers the next larger one.
void RZSecondChance::addBundle() {
  const auto next = key::SCHowManyTime(which);
  // A saved number outside 0 to 2 counts as 0. With 1 saved, this showing offers 200 diamonds and
  // saves 2; the one after offers 400 and saves 0. lay() comes here on each redraw without stock,
  // so a redraw moves it on too.
  tier = next >= 0 && next < bundles ? int(next) : 0;
  next = (tier + 1) % bundles;

  const Bundle& bundle = bundleList[tier];
  SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {569, 129}, {474, 188});
  text(box, reason.bundle, top(0, -20), 40, {250, 40}, {.colour = CMNTextColor});
  struct Good {
    const char *picture, *name;
    std::string amount;
  };
  const Good goods[] = {{"SCDiamond.png", "Diamonds", format("%d", bundle.diamonds)},
                        {reason.bundlePicture, reason.bundleName, format("%d", bundle.boosters)},
                        {"SCInfinityEnergy.png", "Life", format("%dM", bundle.minutes)}};
  float x = 380;
  for (const Good& good : goods) {
    picture(mainLayer, good.picture, {x, 132}, {.anchor = {0.5f, 0}, .fit = 50});
    setHeaderLabelOutline(
        text(mainLayer, good.amount, {x + 35, 166}, 40, {100, 40}, {.anchor = {0, 0.5f}, .align = Align::Left}));
    text(mainLayer, good.name, {x + 32, 138}, 22, {100, 22},
         {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
    x += 152;
  }
  SC9Sprite* buy = slice(mainLayer, "JQ1_RE_CMNBtn1.png", {566, 82}, {270, 75});
  // The product number is the reason's first one plus the tier: 56 + 2 = 58 is the largest
  // customer bundle. boughtChances() counts the same way, so both must change together.
  followPrice(text(buy, "", mid(0, 5), 40, {150, 40}, {.buttonStyle = 0}), productFlag(reason.product + tier),
              bundle.price);
  if (!hintRunning) button(buy, [this] { demoClass::getInApp(reason.product + tier); }, {0, 0.2f});
}

// ---- the first time that a booster can help

void RZSecondChance::lessonDue() {
  // The hint is due only with a booster in stock and once per fail reason. If hints are switched
  // off it counts as seen, so switching them on later does not bring it back.
  const auto seen = key::SC_Hint(which);
  if (!owned() || seen) return;
  if (!isSettingHintEnable())
    seen = true;
  else
    hintRunning = true;
}

void RZSecondChance::pointAtOffer() {
  if (!hintRunning) return;
  if (!hintLayer) hintLayer = add<Walkthrough>(99, Walkthrough::Tag);
  hintLayer->ShowHint(
      {.at = mainButton->worldPosition(), .hole = {0.9f, 0.25f}, .bubble = false, .handOffset = {45, 5}});
}

void RZSecondChance::hintsSkipped() {
  hintRunning = false;
  if (hintLayer) hintLayer->remove();
  // Must be saved before lay(), which asks lessonDue() again and would otherwise start the same
  // hint anew. The redraw gives the other buttons their handlers.
  key::SC_Hint(which) = true;
  lay();
}

float RZSecondChance::enter() {
  const float seconds = Popup::enter();
  // Waits until the panel has come in, because pointAtOffer() takes the button's position at that
  // moment.
  run(sequence(wait(seconds), call([this] { pointAtOffer(); })));
  return seconds;
}

// ---- going on

void RZSecondChance::accept() {
  if (decided) return;  // a video has just paid for it
  if (owned()) {
    Common::decBooster(reason.booster, 1);
    // Accepting while the hint runs also completes it, so it is not shown again for this reason.
    if (std::exchange(hintRunning, false)) key::SC_Hint(which) = true;
    if (hintLayer) hintLayer->remove();
  } else if (getDiamond() < price) {
    openMessage(this, "You do not have enough diamond to purchase", 100, {.shopTab = 0});
    // Leaves `decided` false: the player may buy diamonds and accept again.
    return;
  } else {
    if (!current.IsExtraShiftEnable) report("SC_UD_");
    DECDiamond(price, true, false);
    setTestingDATA(current.RunningTruck, statistic::SecondChanceGemSpend, price);
  }
  goOn(reason.more, 0.4f);
  mainLayer->run(
      sequence(wait(0.2f), call([this] { JQ1PopupExitWithEffect(background, mainLayer, this, true, true); })));
}

// Both ways on end here. Setting `decided` at once keeps a late tap or video from adding a second
// time.
void RZSecondChance::goOn(int more, float delay) {
  decided = true;
  // Entry 1 holds the limit in seconds or customers: a limit of 90 with 30 more becomes 120. A
  // plan without that entry is left alone.
  if (plan.LevelGoalValue.size() > 1) plan.LevelGoalValue[1] += more;
  run(sequence(wait(delay), call([this] {
                 if (auto* level = parent()->child<PATopPanel>(playtag::topPanel)) level->ResumeAfterExtraChance();
               })));
}

void RZSecondChance::update(float) {
  if (!decided && take(key::BTNWatchAd)) {
    levelScreens.isSecondChanceWatchAdDone = true;
    report("SC_UWA_");
    goOn(reason.moreForVideo, 0.3f);
    // Later than the 0.3 seconds given to goOn(): its delayed call runs on this node and would be
    // lost if the node were removed first.
    run(sequence(wait(0.4f), removeSelf()));
  }
  deliver();
  followStock();
}

// Chances may come from here or from what lies on top: what the player sees next is up to date.
void RZSecondChance::followStock() {
  // Waits while something lies on top, then redraws once, as lay() stores the new count. After
  // buying 3 boosters with none in stock, the bundle disappears and the main button reads "OK".
  if (decided || isCovered() || Common::getBoosterCount(reason.booster) == stock) return;
  lay();
  // After lay(), since that made a new main button and may have started the hint.
  pointAtOffer();
}

void RZSecondChance::deliver() {
  // Bundles are handed out even when the result is decided or the screen is covered.
  // boughtChances() returns one at a time, so the loop runs until none is left.
  while (const auto goods = boughtChances()) {
    report("SC_IB_");
    openCart(this, *goods);
  }
  if (!decided && !isCovered()) deliverPurchase(this);  // diamonds to go on with
}

// ---- giving up

void RZSecondChance::back() {
  // What lies on top closes first. The next press skips a running hint, and only then does the key
  // count as giving up.
  if (current.isNavigateToLevelScreen || closeOnTop(this)) return;
  if (hintRunning)
    hintsSkipped();
  else
    giveUp(0);
}

void RZSecondChance::giveUp(float delay) {
  if (decided) return;
  demoClass::sendTruckDataStar(format("RZ_SCQuit_%s_T%02d_%02d_%d", reason.quit, current.RunningTruck,
                                      current.WhichLevel, current.WhichSubLevel),
                               0);
  // The decision comes after the delay, so a video may arrive in between; warnOrFail() therefore
  // tests `decided` again.
  mainLayer->run(sequence(wait(delay), call([this] { warnOrFail(); }), wait(0.5f)));
}

// Timed events lose what they counted in this level: one warning, and another one for a reward within reach.
void RZSecondChance::warnOrFail() {
  if (decided) return;  // a video has just saved the level
  const bool reward = rewardAtStake();
  // closeTaps counts the warnings. With a reward at stake it goes 0, 1, 2: progress warning,
  // reward warning, then failure on the third try. Without one it jumps to 2, so the second try
  // fails the level. With no progress at stake the first try does.
  if (progressAtStake() && closeTaps <= 1) {
    offers->visible = false;
    if (stake) stake->remove();
    stake = mainLayer->add<StakePanel>(0, -1, closeTaps == 0 ? StakePanel::Progress : StakePanel::Reward);
    stake->position.y = owned() ? 0 : 100;
    closeTaps += reward ? 1 : 2;
    return;
  }
  decided = true;
  report("SC_LF_");
  // Opened on the parent, as this screen closes 0.2 seconds later.
  openLevelFailed(parent());
  mainLayer->run(sequence(wait(0.2f), call([this] { close(); })));
}

// What was at stake is part of the name: "SC_LF_DishTime".
void RZSecondChance::report(const std::string& what) const {
  std::string kind;
  // Gives -1 for an entry the plan does not have; no name matches it, `kind` stays empty and
  // nothing is sent.
  const auto goal = [](size_t i) { return i < plan.LevelGoalType.size() ? plan.LevelGoalType[i] : -1; };
  // An extra chance is named after the broken rule in entry 2, the other two after the target in
  // entry 0. A like target lost for want of customers in truck 2, level 5, shift 1, then saved by
  // a video, is sent as "SC_UWA_LikeCust_T02_05_01" and, to the second receiver, without the T.
  if (which == 2) {
    const int rule = goal(2);
    kind = rule == RuleNoDustbin ? "DUD" : rule == RuleNoBurntFood ? "NB" : rule == RuleNoLostCustomer ? "DLC" : "";
  } else {
    const int target = goal(0);
    kind = target == GoalDishes ? "Dish" : target == GoalLikes ? "Like" : target == GoalCoins ? "Coin" : "";
    if (!kind.empty()) kind += which == 0 ? "Time" : "Cust";
  }
  if (kind.empty()) return;
  const int truck = current.RunningTruck, level = current.WhichLevel, shift = current.WhichSubLevel;
  demoClass::sendGameAnalytics(what + kind + format("_T%02d_%02d_%02d", truck, level, shift), 0);
  demoClass::sendTruckDataStar(what + kind + format("_%.2d_%.2d_%.2d", truck, level, shift), 0);
}

}  // namespace

Node* openSecondChance(Node* kitchen, int z) { return openPopup<RZSecondChance>(kitchen, z, playtag::endScreen); }
bool isSecondChance(const Node* node) { return dynamic_cast<const RZSecondChance*>(node); }

// Asks for each of the nine products and returns the goods of the first one bought; product 57
// gives 200 diamonds, 6 extra customers and 60 minutes of infinite lives. Handing them out is up
// to the caller.
std::optional<Gifts> boughtChances() {
  for (const Reason& each : reasons)
    for (int i = 0; i < bundles; ++i) {
      const Bundle& bundle = bundleList[i];
      if (const auto goods = bought({each.product + i,
                                     bundle.price,
                                     {{goods::Diamonds, bundle.diamonds},
                                      {goods::Code(each.booster), bundle.boosters},
                                      {goods::InfiniteLives, bundle.minutes}}}))
        return goods;
    }
  return {};
}
