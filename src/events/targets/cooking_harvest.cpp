/*
 * Keeps a ladder of 25 steps on which kinds decides what the present step counts and target how
 * much of it is needed. The callbacks of door offer all they see to count, which keeps what fits
 * the step in gained; a won level adds that to the saved counted. Once counted reaches the target,
 * the popup pays the prize, moves reached on and starts the next step from zero. reached runs from
 * 1 to 26, where 26 means that all steps are done, so code that uses it as an index has to check
 * for that first.
 */
#include <algorithm>
#include <iterator>

#include "core/goods/timers.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "events/targets/harvest_start.h"

using namespace goods;

// The older harvest: each of its 25 steps counts something else.

namespace {

constexpr int number = event::CookingHarvest, steps = 25;
const Setting<int> reached{"CHEvent_ReachLevel", {1, steps + 1}}, counted{"CHEvent_DishesCount", anyCount};
const Setting<bool> started{"CHEventStarted"};

// The order is relied on twice: look uses the value as an index into its table, and the combo
// callback computes it from the length of the combo.
enum { Dishes, Coins, Customers, Combos3, Combos4, Combos5 };
constexpr int kinds[] = {Dishes,  Coins,   Customers, Combos3,   Combos4, Combos5,   Dishes, Coins,     Customers,
                         Combos3, Combos4, Customers, Dishes,    Coins,   Coins,     Dishes, Customers, Combos3,
                         Combos4, Dishes,  Coins,     Customers, Dishes,  Customers, Combos3};
static_assert(std::size(kinds) == steps);
// clang-format off
const std::vector<Prize> prizes{
    {{{InfiniteLives, 20}}}, {{{goods::Coins, 120}}}, {{{InfiniteInstaCook, 3}}}, {{{InfiniteAutoServe, 3}}},
    {{{InfiniteLives, 20}}}, {{{InstaServe, 1}}}, {{{goods::Coins, 130}}}, {{{DoubleCoin, 1}}, 2},
    {{{InfiniteLives, 20}, {InfiniteAutoServe, 3}}}, {{{goods::Coins, 130}}, 0, 20}, {{{InfiniteNoBurn, 3}}},
    {{{InfiniteLives, 20}}}, {{{InfiniteAutoServe, 3}}}, {{{ExtraCustomer, 1}}}, {{{InfiniteLives, 20}}},
    {{{InstaCook, 3}}}, {{{DoubleCoin, 1}}}, {{{MagicServe, 1}}}, {{{ExtraTime, 1}}, 5}, {{{InstaServe, 2}}},
    {{{Candy, 2}}}, {{{goods::Coins, 500}}}, {{{InfiniteNoBurn, 3}}},
    {{{Candy, 2}, {InfiniteAutoServe, 3}, {ExtraChance, 2}}, 0, 0, 1}, {{{goods::Coins, 1000}, {InstaServe, 2}}, 5},
};
// clang-format on

int gained = 0;  // in the running level
const OfThisRun gainedRun{gained};

int step() { return reached; }
// Grows by 50 a step: 50 at step 1, 1250 at step 25.
int target() { return 50 * step(); }
Gifts prize() { return step() > steps ? Gifts{} : prizes[size_t(step()) - 1].gifts; }
// At step 3 the target is 150, so 60 counted gives 40 percent. The percentage is capped at 100,
// while the count itself may run past the target until the prize is collected.
Progress progress() {
  if (step() > steps) return {.percent = 100};
  return {std::min(100.0f * float(counted) / float(target()), 100.0f), counted, target()};
}

bool isReached() { return step() <= steps && counted >= target(); }

// The wanted kind is -1 when the timer is off or all steps are done, which matches no kind, so
// nothing is gained then.
void count(int kind, int amount) {
  if (CHEvent_getLevelWiseWhichTarget() == kind) gained += amount;
}

struct Look {
  std::string picture;
  const char *ground, *wanted, *counted;
};
Look look() {
  // Past the last step the look of step 25 is kept, as kinds has no entry for step 26.
  const int kind = kinds[std::min(step(), steps) - 1];
  const Look all[] = {
      {"DHE_StartProgressDish.png", "CHE_TargetBackIMG1.png", "Dishes to Win the Reward!", "dishes"},
      {DBGetGiftImage(goods::Coins), "CHE_TargetBackIMG3.png", "Coins to Win the Reward!", "coins"},
      {DBGetGiftImage(ExtraCustomer), "CHE_TargetBackIMG2.png", "Customers to Win the Reward!", "customers"},
      {"CHE_Target3xCombo.png", "CHE_TargetBackIMG4.png", "3x Combos to Win the Reward!", "3x Combo"},
      {"CHE_Target4xCombo.png", "CHE_TargetBackIMG4.png", "4x Combos to Win the Reward!", "4x Combo"},
      {"CHE_Target5xCombo.png", "CHE_TargetBackIMG4.png", "5x Combos to Win the Reward!", "5x Combo"}};
  return all[kind];
}

// ---- the popup

StartPage invitation() {
  return {.name = "DirozerHarvest_StartPopup",
          .event = "EV_CH_PA",
          .path = "Events:DirozerHarvest:PA",
          .number = number,
          .size = {669, 608},
          .infoAt = {280, 575},
          .picture = look().ground,
          .pictureAt = {568, 376},
          .words = "Complete all step to win the Grand Prize!",
          .wordsAt = {568, 146},
          .wordsBox = {555, 34},
          .timerAt = {568, 222},
          .go = "Continue"};
}

class DirozerHarvest_StartPopup : public HarvestStart {
 public:
  // The step's data is read once, at construction, which is why the screen is opened anew after a
  // prize.
  DirozerHarvest_StartPopup() : HarvestStart(invitation(), {progress(), prize(), look().picture, look().wanted}) {}

  void received() override { hub::openPopup(screens::CookingHarvest); }  // with the next step

 private:
  void build() override {
    HarvestStart::build();
    mainLayer->run(sequence(wait(0.3f), call([this] { collect(); })));
    moveInAppRope(this, {70, 0}, 0);
  }

  void collect() {
    if (!isReached()) return;
    // Taken before reached moves on, or it would be the next step's prize.
    const Prize& won = prizes[size_t(step()) - 1];
    reached = step() + 1;
    // Surplus is not carried over: with 70 of 50 at step 1, step 2 starts at 0 of 100. It also
    // makes isReached false, so a second call pays nothing.
    counted = 0;
    award(this, won, {.event = GetEventName(number), .box = "CoinHuntEventChest", .skin = "Box3"});
  }

  void go() override {
    started = true;
    leave();
  }
};

const ListPopup<DirozerHarvest_StartPopup> listed{screens::CookingHarvest};

// ---- what it counts

// Four weeks of each month, from the 1st on.
void activate() {
  gained = 0;
  // Finds the first day of the present seven: on the 10th, 10 - 9 % 7 = 8. The windows start on
  // the 1st, 8th, 15th and 22nd, and from the 29th on nothing opens.
  const int today = sysclock::local().tm_mday;
  if (today > 28 || !opensFrom(number, today - (today - 1) % 7, 7)) return;
  reached = 1;
  counted = 0;
  started = false;
}

int popup() {
  // A reached step can still be collected after the event has stopped running.
  const bool isOpen = isRunning(number) && step() <= steps;
  return isOpen || isReached() ? screens::CookingHarvest : 0;
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isReached,
                      .popup = popup,
                      .finished = [] { return step() > steps; },
                      .progress = progress,
                      .icon = [] { return look().picture; },
                      .dish = [] { count(Dishes, 1); },
                      .customer =
                          [](const ServedCustomer& served) {
                            // Both calls are made for each customer, but count lets through at
                            // most the one that fits the step.
                            count(Customers, 1);
                            count(Coins, served.coins + served.tips);
                          },
                      .combo =
                          [](int combo, int coins) {
                            // Turns the length into a kind: a combo of 4 gives 3 + 4 - 3 = 4,
                            // Combos4. The callback relies on lengths from 3 on, as 2 would land
                            // on Customers. A 6 matches no kind.
                            count(Combos3 + combo - 3, 1);
                            count(Coins, coins);
                          },
                      .stake =
                          [] {
                            return Stake{.picture = look().picture,
                                         .count = gained,
                                         .target = target(),
                                         .banked = counted,
                                         .reward = prize(),
                                         .counted = look().counted};
                          },
                      .won = [](const Win&) -> std::vector<EventGain> {
                        if (gained == 0) return {};
                        counted += gained;
                        return {{look().picture, gained}};
                      }}};

}  // namespace

// Outside the unnamed namespace, as it is called from other files as well.
int CHEvent_getLevelWiseWhichTarget() {
  if (step() > steps || !getTimerStatus(eventSlot(number))) return -1;
  return kinds[step() - 1];
}
