#include "events/targets/dish_harvest.h"

#include <algorithm>
#include <iterator>
#include <numeric>

#include "core/goods/timers.h"
#include "core/tags.h"
#include "engine/this_run.h"
#include "events/kit/run.h"

namespace {

constexpr int number = event::DishHarvest;
constexpr const char* picture = "DHE_StartProgressDish.png";
constexpr int targets[] = {80,  133, 200, 213, 320, 320, 400, 400, 480, 480,  480,  560, 560,
                           560, 560, 680, 680, 800, 800, 800, 880, 880, 1000, 1000, 1000};
static_assert(std::size(targets) == dishHarvest::steps);
const Setting<int> reached{"DHEvent_ReachLevel"}, total{"DHEvent_DishesCount"};  // of all steps together

const std::vector<Prize> prizes{
    {{{9, 1}}},  {{{22, 3}}},   {{{25, 3}}},        {{{23, 3}}},          {{{11, 30}}},
    {{{8, 2}}},  {{{13, 150}}}, {{{10, 1}}, 0, 20}, {{{9, 1}}},           {{{8, 1}}},
    {{{22, 3}}}, {{{25, 3}}},   {{{23, 3}}},        {{{9, 1}}},           {{{25, 3}}, 4},
    {{{23, 3}}}, {{{13, 350}}}, {{{8, 1}}},         {{{23, 3}}},          {{{6, 2}}},
    {{{10, 2}}}, {{{23, 3}}},   {{{22, 3}}},        {{{10, 2}}, 0, 0, 1}, {{{13, 100}, {23, 3}, {22, 3}, {25, 3}}}};

}  // namespace

const std::vector<BonusTrack> dishHarvest::bonus{{{{{9, 1}},
                                                   {{12, 20}},
                                                   {{6, 1}},
                                                   {{12, 30}},
                                                   {{3, 1}},
                                                   {{8, 1}},
                                                   {{12, 40}},
                                                   {{1, 1}},
                                                   {{9, 1}, {10, 1}},
                                                   {{12, 60}},
                                                   {{2, 1}, {6, 1}},
                                                   {{1, 1}},
                                                   {{6, 1}},
                                                   {{10, 1}, {9, 1}, {3, 1}, {1, 1}},
                                                   {{2, 1}},
                                                   {{6, 1}},
                                                   {{3, 1}},
                                                   {{9, 1}},
                                                   {{12, 70}},
                                                   {{3, 1}},
                                                   {{10, 1}},
                                                   {{12, 80}},
                                                   {{3, 2}},
                                                   {{9, 2}, {2, 2}, {1, 2}},
                                                   {{9, 2}, {6, 2}, {3, 2}, {1, 2}}},
                                                  {"DHEvent_PremRewardCollected"}},
                                                 {{{{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}, {13, 500}},
                                                   {{12, 50}},
                                                   {{12, 50}},
                                                   {{12, 50}, {13, 1000}},
                                                   {{12, 50}}},
                                                  {"DHEvent_GemsRewardCollected"}}};

namespace {

int dishes = 0;  // of the running level
const OfThisRun dishesRun{dishes};

void activate() {
  dishes = 0;
  if (opens(number)) {
    reached = 1;
    total = 0;
    dishHarvest::started = false;
    for (const auto& track : dishHarvest::bonus) track.paid = 0;
  } else if (isEventActive(number, false) && !getTimerStatus(eventSlot(number))) {
    setEventActive(number, false);
  }
}

int popup() {
  if (!isRunning(number) && !dishHarvest::isReached()) return 0;
  return dishHarvest::started ? screens::DishHarvest : screens::DishHarvestStart;
}

Stake stake() {
  const int step = dishHarvest::step();
  if (step > dishHarvest::steps) return {};
  const Progress progress = dishHarvest::progress();
  return {.picture = picture,
          .count = dishes,
          .target = progress.target,
          .reached = progress.score + dishes >= progress.target,
          .reward = dishHarvest::prize(step).gifts};
}

std::vector<EventGain> won(const Win&) {
  if (dishes == 0 || dishHarvest::step() > dishHarvest::steps) return {};
  dishHarvest::add(dishes);
  return {{picture, dishes}};
}

const ListEvent door{{.event = number,
                      .activate = activate,
                      .popup = popup,
                      .finished = [] { return dishHarvest::step() > dishHarvest::steps; },
                      .progress = dishHarvest::progress,
                      .dish = [] { ++dishes; },
                      .stake = stake,
                      .won = won}};

}  // namespace

int dishHarvest::step() { return std::clamp<int>(reached, 1, steps + 1); }

Progress dishHarvest::progress() {
  const int now = step(), passed = std::accumulate(targets, targets + now - 1, 0);
  if (now > steps) return {.percent = 100};
  const int score = std::max(total - passed, 0), target = targets[now - 1];
  return {std::min(100.0f * float(score) / float(target), 100.0f), score, target};
}

bool dishHarvest::isReached() { return step() <= steps && progress().score >= progress().target; }

const Prize& dishHarvest::prize(int step) {
  static const Prize none{};
  return step > steps ? none : prizes[size_t(step) - 1];
}
void dishHarvest::climb() { reached = step() + 1; }
void dishHarvest::add(int more) { total += more; }
