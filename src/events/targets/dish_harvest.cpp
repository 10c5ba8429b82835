/*
 * Holds the state and rules of a 25-step ladder fed by dishes, without drawing any of it. dishes
 * collects during a level, won adds it to the saved total, and progress works out from total and
 * reached how far the present step is. total keeps growing over the whole event, so surplus dishes
 * count towards the next steps, and one good level can complete several. climb moves reached on by
 * one step, and the caller is expected to have checked isReached and to hand out the prize itself.
 */
#include "events/targets/dish_harvest.h"

#include <algorithm>
#include <iterator>
#include <numeric>

#include "core/goods/timers.h"
#include "core/tags.h"
#include "engine/this_run.h"
#include "events/kit/run.h"

using namespace goods;

namespace {

constexpr int number = event::DishHarvest;
constexpr const char* picture = "DHE_StartProgressDish.png";
constexpr int targets[] = {80,  133, 200, 213, 320, 320, 400, 400, 480, 480,  480,  560, 560,
                           560, 560, 680, 680, 800, 800, 800, 880, 880, 1000, 1000, 1000};
static_assert(std::size(targets) == dishHarvest::steps);
// The upper limit is one beyond the last step and stands for a finished ladder.
const Setting<int> reached{"DHEvent_ReachLevel", {1, dishHarvest::steps + 1}},
    total{"DHEvent_DishesCount", anyCount};  // of all steps together

// clang-format off
const std::vector<Prize> prizes{
    {{{MagicServe, 1}}}, {{{InfiniteInstaCook, 3}}}, {{{InfiniteAutoServe, 3}}}, {{{InfiniteNoBurn, 3}}},
    {{{InfiniteLives, 30}}}, {{{InstaServe, 2}}}, {{{Coins, 150}}}, {{{Candy, 1}}, 0, 20}, {{{MagicServe, 1}}},
    {{{InstaServe, 1}}}, {{{InfiniteInstaCook, 3}}}, {{{InfiniteAutoServe, 3}}}, {{{InfiniteNoBurn, 3}}},
    {{{MagicServe, 1}}}, {{{InfiniteAutoServe, 3}}, 4}, {{{InfiniteNoBurn, 3}}}, {{{Coins, 350}}},
    {{{InstaServe, 1}}}, {{{InfiniteNoBurn, 3}}}, {{{DoubleCoin, 2}}}, {{{Candy, 2}}}, {{{InfiniteNoBurn, 3}}},
    {{{InfiniteInstaCook, 3}}}, {{{Candy, 2}}, 0, 0, 1},
    {{{Coins, 100}, {InfiniteNoBurn, 3}, {InfiniteInstaCook, 3}, {InfiniteAutoServe, 3}}},
};

}  // namespace

// Each track needs one list of gifts for each of the 25 steps, since they are looked up by step -
// 1. The order of the tracks matters too: the popup's tab 1 shows the first and tab 2 the second.
const std::vector<BonusTrack> dishHarvest::bonus{
    {{{{MagicServe, 1}}, {{Diamonds, 20}}, {{DoubleCoin, 1}}, {{Diamonds, 30}}, {{ExtraChance, 1}},
      {{InstaServe, 1}}, {{Diamonds, 40}}, {{ExtraCustomer, 1}}, {{MagicServe, 1}, {Candy, 1}}, {{Diamonds, 60}},
      {{ExtraTime, 1}, {DoubleCoin, 1}}, {{ExtraCustomer, 1}}, {{DoubleCoin, 1}},
      {{Candy, 1}, {MagicServe, 1}, {ExtraChance, 1}, {ExtraCustomer, 1}}, {{ExtraTime, 1}}, {{DoubleCoin, 1}},
      {{ExtraChance, 1}}, {{MagicServe, 1}}, {{Diamonds, 70}}, {{ExtraChance, 1}}, {{Candy, 1}}, {{Diamonds, 80}},
      {{ExtraChance, 2}}, {{MagicServe, 2}, {ExtraTime, 2}, {ExtraCustomer, 2}},
      {{MagicServe, 2}, {DoubleCoin, 2}, {ExtraChance, 2}, {ExtraCustomer, 2}}},
     {"DHEvent_PremRewardCollected"}},
    {{{{Diamonds, 50}}, {{Diamonds, 50}}, {{Diamonds, 50}}, {{Diamonds, 50}}, {{Diamonds, 50}}, {{Diamonds, 50}},
      {{Diamonds, 50}}, {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}}, {{Diamonds, 50}},
      {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}}, {{Diamonds, 50}}, {{Diamonds, 50}, {Coins, 500}},
      {{Diamonds, 50}}, {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}},
      {{Diamonds, 50}}, {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}, {Coins, 500}}, {{Diamonds, 50}},
      {{Diamonds, 50}}, {{Diamonds, 50}, {Coins, 1000}}, {{Diamonds, 50}}},
     {"DHEvent_GemsRewardCollected"}},
};
// clang-format on

namespace {

int dishes = 0;  // of the running level
const OfThisRun dishesRun{dishes};

void activate() {
  dishes = 0;
  if (opens(number)) {
    // reached and total must be reset together. With an old total left in place, step 1 would
    // count as reached at once.
    reached = 1;
    total = 0;
    dishHarvest::started = false;
    for (const auto& track : dishHarvest::bonus) track.paid = 0;
  } else if (isEventActive(number, false) && !getTimerStatus(eventSlot(number))) {
    setEventActive(number, false);
  }
}

bool isWaiting() { return dishHarvest::isReached() || isBonusDue(dishHarvest::bonus, dishHarvest::step() - 1); }

int popup() {
  // Asked before isRunning, so prizes and due bonuses can still be fetched once the event is over.
  if (isWaiting()) return screens::DishHarvest;
  if (!isRunning(number)) return 0;
  return dishHarvest::started ? screens::DishHarvest : screens::DishHarvestStart;
}

Stake stake() {
  const int step = dishHarvest::step();
  // Past the last step there is neither a target nor a prize, so the stake stays empty.
  if (step > dishHarvest::steps) return {};
  const Progress progress = dishHarvest::progress();
  return {.picture = picture,
          .count = dishes,
          .target = progress.target,
          .banked = progress.score,
          .reward = dishHarvest::prize(step).gifts};
}

std::vector<EventGain> won(const Win&) {
  // Without dishes, or with the ladder finished, nothing is added and no gain is reported.
  if (dishes == 0 || dishHarvest::step() > dishHarvest::steps) return {};
  dishHarvest::add(dishes);
  return {{picture, dishes}};
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .waiting = isWaiting,
                      .popup = popup,
                      .finished = [] { return dishHarvest::step() > dishHarvest::steps; },
                      .progress = dishHarvest::progress,
                      .dish = [] { ++dishes; },
                      .stake = stake,
                      .won = won}};

}  // namespace

int dishHarvest::step() { return reached; }

Progress dishHarvest::progress() {
  // Subtracts the targets of the steps already passed: with a total of 250 at step 3, 80 + 133 =
  // 213 are used up, which leaves 37 of 200, or 18.5 percent. At step 26 the sum takes in the
  // whole array and ends exactly at its end; the return below then comes before targets is
  // indexed.
  const int now = step(), passed = std::accumulate(targets, targets + now - 1, 0);
  if (now > steps) return {.percent = 100};
  const int score = std::max(total - passed, 0), target = targets[now - 1];
  return {std::min(100.0f * float(score) / float(target), 100.0f), score, target};
}

bool dishHarvest::isReached() { return step() <= steps && progress().score >= progress().target; }

const Prize& dishHarvest::prize(int step) {
  // Static, because a reference to it is returned. Steps are counted from 1; a 0 would wrap around
  // in the index below.
  static const Prize none{};
  return step > steps ? none : prizes[size_t(step) - 1];
}
// total stays untouched, as progress subtracts the finished step by itself.
void dishHarvest::climb() { reached = step() + 1; }
void dishHarvest::add(int more) { total += more; }
