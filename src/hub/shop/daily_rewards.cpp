/*
 * Decides what each day of a streak pays and moves the streak on when a reward is taken.
 * dailyReward() can be asked about a day without changing anything, while takeDailyReward() does
 * the writing. The current day, the longest streak and the waiting flag are kept in settings. A
 * further setting remembers the best streak from before the current one, which lowers the pay on a
 * few early days of a later streak.
 */
#include "hub/shop/daily_rewards.h"

#include <algorithm>

#include "core/app_keys.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "hub/shop/keys.h"

using namespace goods;

namespace {

// clang-format off
const Gifts rewards[] = {  // a week in two lines
    {{Diamonds, 5}}, {{Diamonds, 25}}, {{Diamonds, 4}}, {{Diamonds, 4}}, {{Diamonds, 5}},
        {{Diamonds, 10}}, {{Diamonds, 100}, {AutoServe, 1}},
    {{Diamonds, 7}}, {{MagicServe, 1}}, {{Diamonds, 9}}, {{NoBurn, 1}}, {{Diamonds, 11}},
        {{InstaCook, 1}}, {{Diamonds, 200}, {InstaServe, 1}},
    {{NoBurn, 1}}, {{Diamonds, 15}}, {{MagicServe, 1}}, {{Diamonds, 8}}, {{InstaServe, 1}},
        {{Diamonds, 9}}, {{Diamonds, 10}, {AutoServe, 1}},
    {{Diamonds, 10}}, {{NoBurn, 1}}, {{Diamonds, 11}}, {{MagicServe, 1}}, {{Diamonds, 12}},
        {{NoBurn, 1}}, {{Diamonds, 10}, {InstaServe, 1}},
    {{InstaCook, 1}}, {{Diamonds, 300}}, {{MagicServe, 1}}, {{Diamonds, 15}}, {{AutoServe, 1}},
        {{Diamonds, 16}}, {{Diamonds, 10}, {InstaCook, 1}},
    {{Diamonds, 17}}, {{NoBurn, 1}}, {{Diamonds, 18}}, {{InstaCook, 1}}, {{Diamonds, 19}},
        {{AutoServe, 1}}, {{Diamonds, 10}, {MagicServe, 1}},
    {{InstaCook, 1}}, {{Diamonds, 21}}, {{NoBurn, 1}}, {{Diamonds, 22}}, {{AutoServe, 1}},
        {{Diamonds, 23}}, {{Diamonds, 10}, {NoBurn, 1}},
    {{Diamonds, 24}}, {{InstaCook, 1}}, {{Diamonds, 25}}, {{InstaServe, 1}}, {{Diamonds, 26}},
        {{MagicServe, 1}}, {{Diamonds, 10}, {NoBurn, 1}},
    {{InstaServe, 1}}, {{Diamonds, 28}}, {{InstaServe, 1}}, {{Diamonds, 400}}, {{InstaCook, 1}},
        {{Diamonds, 30}}, {{Diamonds, 10}, {InstaServe, 1}},
    {{Diamonds, 31}}, {{NoBurn, 1}}, {{Diamonds, 32}}, {{AutoServe, 1}}, {{Diamonds, 33}},
        {{InstaServe, 1}}, {{Diamonds, 10}, {NoBurn, 1}},
    {{MagicServe, 1}}, {{Diamonds, 35}}, {{InstaCook, 1}}, {{Diamonds, 36}}, {{AutoServe, 1}},
        {{Diamonds, 37}}, {{Diamonds, 10}, {AutoServe, 1}},
    {{Diamonds, 38}}, {{InstaServe, 1}}, {{Diamonds, 39}}, {{MagicServe, 1}}, {{Diamonds, 40}},
        {{NoBurn, 1}}, {{Diamonds, 10}, {InstaCook, 1}},
    {{MagicServe, 1}}, {{Diamonds, 42}}, {{AutoServe, 1}}, {{Diamonds, 43}}, {{InstaCook, 1}},
        {{Diamonds, 500}}, {{Diamonds, 10}, {InstaCook, 1}},
    {{Diamonds, 45}}, {{InstaServe, 1}}, {{Diamonds, 46}}, {{NoBurn, 1}}, {{Diamonds, 47}},
        {{InstaServe, 1}}, {{Diamonds, 10}, {NoBurn, 1}},
    {{AutoServe, 1}}, {{Diamonds, 49}},
};
// clang-format on
static_assert(std::size(rewards) == rewardDays);

// Who lost a long streak begins again with less.
constexpr struct { int day, diamonds; } secondTime[] = {{0, 3}, {1, 4}, {5, 6}};

const Setting<int> streakBefore{"DailyRewardStreakBefore"};  // the best one when this one began

// Below the record, the record itself is the answer. From there on the record grows along with the
// streak, so the remembered value is used. With a record of 6, days 0 to 5 of a new streak give 6;
// on day 6 the record is no longer ahead, and streakBefore, stored as 6 on the days before, still
// gives 6.
int bestBefore() {
  return key::CurrentAccessDay < key::DailyRewardMaxStreak ? key::DailyRewardMaxStreak : streakBefore;
}

}  // namespace

// What is promised for a day is paid on it, and stands below its tick for as long as the streak lasts.
Gifts dailyReward(int day) {
  // With an earlier best of 6, days 0, 1 and 5 pay 3, 4 and 6 diamonds instead of 5, 25 and 10.
  // Days that aren't in the short list pay the same as the first time.
  if (day < bestBefore())
    for (const auto& less : secondTime)
      if (less.day == day) return {{Diamonds, less.diamonds}};
  // Days outside the table are answered with 10 diamonds, so the index stays in range.
  return day >= 0 && day < rewardDays ? rewards[day] : Gifts{{Diamonds, 10}};
}

bool isDailyRewardWaiting() { return key::ActiveDailyChallenge; }
// Stays at 99 from the hundredth day on, so the last reward is paid again while CurrentAccessDay
// keeps counting.
int rewardDay() { return std::min<int>(key::CurrentAccessDay, rewardDays - 1); }

Gifts takeDailyReward() {
  const int day = rewardDay();
  // The reward and streakBefore are worked out before the settings below change, because both
  // depend on the current day and the record.
  const Gifts reward = dailyReward(day);
  streakBefore = bestBefore();
  key::ActiveDailyChallenge = false;
  key::CurrentAccessDay += 1;
  // Grows only when the streak passes the record: with 6, day 5 leaves it alone and day 6 makes it
  // 7. As day stops at 99, the record stops growing at 100.
  if (day >= key::DailyRewardMaxStreak) key::DailyRewardMaxStreak += 1;
  startTimerOn(slot::DailyReward);
  return reward;
}

namespace {
const ListEvent door{
    {.event = event::DailyReward, .waiting = isDailyRewardWaiting, .popup = [] { return int(screens::Shop); }}};
}
