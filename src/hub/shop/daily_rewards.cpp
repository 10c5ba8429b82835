#include "hub/shop/daily_rewards.h"

#include <algorithm>
#include <map>

#include "core/app_keys.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "hub/shop/keys.h"

namespace {

const Gifts rewards[] = {
    {{12, 5}},  {{12, 25}},  {{12, 4}},  {{12, 4}},   {{12, 5}},  {{12, 10}},  {{12, 100}, {7, 1}},
    {{12, 7}},  {{9, 1}},    {{12, 9}},  {{5, 1}},    {{12, 11}}, {{4, 1}},    {{12, 200}, {8, 1}},
    {{5, 1}},   {{12, 15}},  {{9, 1}},   {{12, 8}},   {{8, 1}},   {{12, 9}},   {{12, 10}, {7, 1}},
    {{12, 10}}, {{5, 1}},    {{12, 11}}, {{9, 1}},    {{12, 12}}, {{5, 1}},    {{12, 10}, {8, 1}},
    {{4, 1}},   {{12, 300}}, {{9, 1}},   {{12, 15}},  {{7, 1}},   {{12, 16}},  {{12, 10}, {4, 1}},
    {{12, 17}}, {{5, 1}},    {{12, 18}}, {{4, 1}},    {{12, 19}}, {{7, 1}},    {{12, 10}, {9, 1}},
    {{4, 1}},   {{12, 21}},  {{5, 1}},   {{12, 22}},  {{7, 1}},   {{12, 23}},  {{12, 10}, {5, 1}},
    {{12, 24}}, {{4, 1}},    {{12, 25}}, {{8, 1}},    {{12, 26}}, {{9, 1}},    {{12, 10}, {5, 1}},
    {{8, 1}},   {{12, 28}},  {{8, 1}},   {{12, 400}}, {{4, 1}},   {{12, 30}},  {{12, 10}, {8, 1}},
    {{12, 31}}, {{5, 1}},    {{12, 32}}, {{7, 1}},    {{12, 33}}, {{8, 1}},    {{12, 10}, {5, 1}},
    {{9, 1}},   {{12, 35}},  {{4, 1}},   {{12, 36}},  {{7, 1}},   {{12, 37}},  {{12, 10}, {7, 1}},
    {{12, 38}}, {{8, 1}},    {{12, 39}}, {{9, 1}},    {{12, 40}}, {{5, 1}},    {{12, 10}, {4, 1}},
    {{9, 1}},   {{12, 42}},  {{7, 1}},   {{12, 43}},  {{4, 1}},   {{12, 500}}, {{12, 10}, {4, 1}},
    {{12, 45}}, {{8, 1}},    {{12, 46}}, {{5, 1}},    {{12, 47}}, {{8, 1}},    {{12, 10}, {5, 1}},
    {{7, 1}},   {{12, 49}},
};
static_assert(std::size(rewards) == rewardDays);

// Who lost a long streak begins again with less.
constexpr struct { int day, diamonds; } secondTime[] = {{0, 3}, {1, 4}, {5, 6}};

std::map<int, Gifts> rewardsOfThisRun;  // a run keeps those with which it began
const OfThisRun rewardsRun{rewardsOfThisRun};

}  // namespace

void getDailyRewardList(int day) {
  Gifts gifts = day >= 0 && day < rewardDays ? rewards[day] : Gifts{{12, 10}};
  if (key::CurrentAccessDay < key::DailyRewardMaxStreak)
    for (const auto& less : secondTime)
      if (less.day == day) gifts = {{12, less.diamonds}};
  rewardsOfThisRun.emplace(day, gifts);
}

Gifts dailyReward(int day) {
  getDailyRewardList(day);
  return rewardsOfThisRun[day];
}

bool isDailyRewardWaiting() { return key::ActiveDailyChallenge; }
int rewardDay() { return std::clamp<int>(key::CurrentAccessDay, 0, rewardDays - 1); }

Gifts takeDailyReward() {
  const int day = rewardDay();
  key::ActiveDailyChallenge = false;
  key::CurrentAccessDay += 1;
  if (day >= key::DailyRewardMaxStreak) key::DailyRewardMaxStreak += 1;
  startTimerOn(slot::DailyReward);
  return dailyReward(day);
}

namespace {
const ListEvent door{
    {.event = event::DailyReward, .waiting = isDailyRewardWaiting, .popup = [] { return int(screens::Shop); }}};
}
