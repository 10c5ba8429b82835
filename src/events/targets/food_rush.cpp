/*
 * Counts the customers served in a level and, when the level is won, adds them to a stored score
 * that fills a bar with three gift boxes. The door ties this to the levels: its customer callback
 * raises a counter, and its won callback passes that to foodRush::add(). The popup reads the same
 * score and bar to draw the boxes and let the player claim them. activate() starts a round at most
 * once in a row for the same reached truck and clears what the previous round left.
 */
#include "events/targets/food_rush.h"

#include <algorithm>

#include "core/analytics.h"
#include "core/goods/timers.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/targets/boxes.h"
#include "hub/keys.h"
#include "play/items.h"

using namespace goods;

namespace {

constexpr int number = event::FoodRush, lastLevel = 10;
// The first list holds the customers needed for each box, the second the place of each box along
// the bar in percent: the box for 300 customers stands at 61. Both lists and the prizes below go
// by the same index.
const PrizeBar bar{{50, 300, 700}, {26, 61, 100}, {"FoodRushGift_%d"}};
const std::vector<Prize> prizes{{{{InfiniteLives, 15}, {MagicServe, 1}}},
                                {{{InfiniteLives, 15}, {InstaServe, 1}}},
                                {{{InfiniteLives, 15}, {NoBurn, 1}}}};
const Setting<int> score{"FoodRushUserScore", anyCount}, truck{"FoodRushActivateTruck"};
const Setting<float> lastPercent{"FoodRushSavedProgress", {0, 100}};

// Steps of the first journey, on which this opens by itself: what does the player do then?
bool onFirstTruck() { return current.RunningTruck == TruckSequence[0]; }
void report(int step, int part) {
  // The truck is tested first, so on a later truck take() is not called and the key stays as it
  // is.
  if (onFirstTruck() && take(key::isFDAutoOpen)) AddStepForEvent(step, part, 2);
}

class FoodRushPA : public BoxesPopup {
 public:
  FoodRushPA()
      : BoxesPopup({.name = "FoodRushPA",
                    .event = "EV_FoodRush_PA",
                    .path = "Events:FoodRush:PA",
                    .tellsHub = true,
                    .tick = 0.25f},
                   {number, bar, score, lastPercent, prizes, "FoodRush_GiftBox",
                    "Well done! You have finished this event.", "EV_FoodRush_RC", "Events:FoodRush:RewardCollect"}) {}

  void received() override {
    // The key is just read here and left for report(), which takes it when the player goes on to
    // play or closes the window.
    if (onFirstTruck() && key::isFDAutoOpen) AddStepForEvent(journey::FoodRushReceived, 0, 1);
    BoxesPopup::received();
  }

  void close() override {
    // A box that still waits makes this a step of claiming; otherwise the player is leaving the
    // window he has just received.
    if (waiting() >= 0)
      report(journey::FoodRushClaimed, 1);
    else
      report(journey::FoodRushReceived, 2);
    BoxesPopup::close();
  }

 private:
  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {568, 315}, {835, 594}, GetEventName(number));
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 375}, {795, 328});
    text(mainLayer, "Serve customers in levels and win rewards!", {568, 153}, 41, {680, 40}, {.colour = CMNTextColor});
    clock = timerBox(mainLayer, {582, 210}, {180, 50});
    addBar();
    for (int each = 0; each < 3; ++each) addBox(each);
    addButtons(frame, {196, 563});
    // refresh() sets an animation on all three chests and update() writes to the clock. Their
    // pointers are null until the steps above have made them, so both calls have to stay at the
    // end.
    refresh();
    update(0);
  }

  void addBar() {
    Node* back = picture(mainLayer, "FoodRush_PRGBack.png", {536, 271});
    ProgressTimer* filled = fillBar(back, "FoodRush_Progress.png");
    filled->position.x += 33;
    // The third mark is 100, the end of the bar itself, so it gets no line.
    for (const float mark : {bar.marks[0], bar.marks[1]})
      picture(filled, "FoodRush_ProgressLine.png", left(filled->width() * mark / 100), {.z = 2});
    fill(filled);
    picture(back, "JQ1_RE_BigCustGoal.png", left(36, 8), {.fit = 50});
    counter(back, {36, 0}, {75, 34}, score);
  }

  void addBox(int which) {
    // The boxes stand at x 430, 630 and 858; the last is set apart from the even step of 200. They
    // also grow, with scales of 0.7, 0.75 and 0.8.
    const Vec2 at = Vec2{which == 2 ? 858.0f : 430.0f + 200.0f * float(which), 340};
    chests[which] = figure(mainLayer, "FoodRush_GiftBox", at, {.scale = 0.7f + 0.05f * float(which)});
    chests[which]->setSkin(format("Box%d", which + 1));
    counter(mainLayer, at, {80, 36}, bar.targets[size_t(which)]);
    makeBox(chests[which], which);
  }

  // The parameter hides the event number of the same name, so inside this method number is the
  // count to be written.
  static void counter(Node* parent, Vec2 at, Size size, int number) {
    SC9Sprite* back = slice(parent, "CMNRewardCounterBack.png", at, size, {.z = 1});
    text(back, format("%d", number), mid(0, 2), 32, size, {.colour = CMNTextColor});
  }

  void refresh() override {
    // A collected box shows open, a box that can be claimed plays Idle, and one not yet reached
    // stays in Idle_0.
    for (int each = 0; each < 3; ++each)
      chests[each]->setAnimation(1, bar.collected(each) ? "BoxOpen_0" : isReady(each) ? "Idle" : "Idle_0", true);
    BoxesPopup::refresh();
  }

  void claim() override {
    if (onFirstTruck()) AddStepForEvent(journey::FoodRushClaimed, 0, 1);
    BoxesPopup::claim();
  }

  void play() override {
    if (!bar.empty()) report(journey::FoodRushReceived, 1);
    BoxesPopup::play();
  }

  void update(float) override { showEventTime(clock, number); }

  Skeleton* chests[3] = {};
  Label* clock = nullptr;
};

const ListPopup<FoodRushPA> listed{screens::FoodRush};

// ---- what it counts

int customers = 0;  // of the running level
const OfThisRun customersRun{customers};

void activate() {
  customers = 0;
  const int level = getReachLevelGlobal(), reached = Common::getReachTruck(), slot = eventSlot(number);
  // The stored truck keeps a round from starting again on the truck that already had one. It is
  // written after all the checks, so an event that is running or held back now leaves the truck
  // free for a later try.
  if (level < GetEventUnlockLevelNum(number) || level > lastLevel || truck == reached) return;
  if (isRunning(number) || isHeldBack(number)) return;
  bar.reset();
  // The score has to go back together with the bar, since bar.waiting() is asked with it: 300 kept
  // from the last round would meet the first two targets at once.
  score = 0;
  lastPercent = 0;
  truck = reached;
  SaveTimeCommon(slot);
  setEventActive(number, true);
}

// A box that waits keeps the popup on offer even when the event no longer runs. Customers of a
// level that is not won don't reach the score, as won is what adds them.
const ListEvent door{
    {.event = number,
     .activate = activate,
     .waiting = [] { return bar.waiting(score) >= 0; },
     .popup = [] { return isRunning(number) || bar.waiting(score) >= 0 ? screens::FoodRush : 0; },
     .customer = [](const ServedCustomer&) { ++customers; },
     .stake = [] { return Stake{.picture = getGoalImageName(0, false), .count = customers, .holdsBack = false}; },
     .won =
         [](const Win&) {
           foodRush::add(customers);
           return std::vector<EventGain>{};
         }}};

}  // namespace

// The score stops at the last target: 690 and 25 more customers give 700, not 715.
void foodRush::add(int points) { score = std::min(score + points, bar.targets.back()); }
