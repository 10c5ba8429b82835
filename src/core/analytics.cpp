/*
 * Turns amounts and times into small bucket numbers, measures popup and play time, and sorts the
 * player into a category. Most bucket functions give bucketOf a table of edges. Play time runs
 * through getGamePlayTimeBucket into playerCategory, whose result setAdUserPlayerEvent only
 * stores; AddStepForEvent is the one that sends. Each clock must be started by its setter before
 * its time is read.
 */
#include "core/analytics.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <initializer_list>

#include "bridge/host.h"
#include "core/keys.h"
#include "core/session.h"
#include "engine/format.h"
#include "engine/this_run.h"

namespace {

struct Stretch {
  double upTo, width;  // buckets of that width
};

// Counts from 1; what lies beyond the last stretch is one bucket more.
int bucketOf(double amount, std::initializer_list<Stretch> stretches) {
  int bucket = 0;
  double from = 0;
  for (const auto& [upTo, width] : stretches) {
    // An upper edge belongs to its own stretch. 1100 coins pass the first stretch with 10 buckets,
    // then 100 / 200 rounds up to 1, which makes 11. The max puts 0 in bucket 1.
    if (amount <= upTo) return bucket + std::max(1, int(std::ceil((amount - from) / width)));
    // Each width should divide its stretch evenly, or the rounding shifts all later numbers.
    bucket += int(std::lround((upTo - from) / width));
    from = upTo;
  }
  return bucket + 1;
}

struct PopupClock {
  sysclock::Time popupStartTime;
  bool isStartTimeSet = false;
} popupClock;
const OfThisRun popupClockRun{popupClock};

double secondsSince(sysclock::Time start) {  // the clock may have been set back meanwhile
  return std::max(std::chrono::duration<double>(sysclock::now() - start).count(), 0.0);
}

bool plausible(int seconds) { return seconds >= 1 && seconds <= 10000; }

void keep(const Setting<int>& record, int value, bool largest) {
  // A stored value out of range counts as no record, so the next value replaces it whatever its
  // size.
  if (!plausible(record) || (largest ? value > record : value < record)) record = value;
}

}  // namespace

int getTargetBucket(int amount, int kind) {
  constexpr int coins = 1, likes = 5, dishes = 6;
  if (kind != coins && kind != likes && kind != dishes) return 1;
  // Whole division: 23 coins give 4, and small amounts give 1.
  return std::max(amount / (kind == coins ? 5 : 2), 1);
}
int getBoosterUsedBucket(int amount) { return std::max(amount / 2, 1); }

int getCoinBucket(int amount) {
  // The table ends with bucket 41 at 10500. Beyond it the numbers go on without a limit: 10501
  // gives 42, 11000 gives 43.
  if (amount > 10500) return (amount - 10000) / 500 + 41;
  return bucketOf(amount, {{1000, 100}, {3000, 200}, {6000, 300}, {10000, 400}, {10500, 500}});
}

int getBoosterBucket(int amount) {
  return bucketOf(amount, {{10, 5},
                           {25, 15},
                           {100, 25},
                           {124, 24},
                           {150, 26},
                           {300, 25},
                           {1000, 50},
                           {11000, 1250},
                           {15000, 4000},
                           {29000, 1000}});
}

int getDiamondBucket(int amount) {
  return bucketOf(
      amount,
      {{10, 5}, {25, 15}, {100, 25}, {150, 50}, {300, 25}, {1000, 50}, {11000, 1250}, {15000, 4000}, {28000, 1000}});
}

int getUpgradeCoinBucket(int amount) {
  // Zero has a bucket of its own; bucketOf would count it as 1.
  if (amount == 0) return 0;
  return bucketOf(amount,
                  {{100, 100}, {250, 150}, {1000, 250}, {3000, 500}, {5000, 1000}, {20000, 2500}, {85000, 5000}});
}

int getUpgradeDiamondBucket(int amount) {
  if (amount == 0) return 0;
  // The cut at 4750 makes 30 the highest bucket up to 85000. Beyond that it is 31, as in
  // getUpgradeCoinBucket.
  return amount > 85000 ? 31 : getDiamondBucket(std::min(amount, 4750));
}

int getTimeBucket(float seconds) { return bucketOf(seconds, {{60, 10}, {220, 20}}); }
int getGamePlayTimeBucket(float seconds) { return bucketOf(seconds / 60, {{115, 5}}); }
int getLevelPlayTimeBucket(float seconds) { return bucketOf(seconds / 60, {{20, 1}}); }

// ---- clocks

void setPopupStarTime() { popupClock = {sysclock::now(), true}; }
bool isPopupStartTimeSet() { return popupClock.isStartTimeSet; }
double getPopuptime() {
  popupClock.isStartTimeSet = false;
  return secondsSince(popupClock.popupStartTime);
}

void setGamePlayStarTime() { session.GamePlayStartTime = sysclock::now(); }
double getGamePlaytime() { return secondsSince(session.GamePlayStartTime); }

// ---- how the player plays

void setUserGamePlayStyle(int levelSeconds, int secondChances) {
  keep(key::UserMinLevelPlayTime, levelSeconds, false);
  keep(key::UserMaxLevelPlayTime, levelSeconds, true);
  keep(key::UserLevelSCUsed, secondChances, false);
}
int GetUserMinLevelPlayedTime() { return plausible(key::UserMinLevelPlayTime) ? key::UserMinLevelPlayTime : 60; }
int GetUserMaxLevelPlayedTime() { return plausible(key::UserMaxLevelPlayTime) ? key::UserMaxLevelPlayTime : 150; }

namespace {

int playerCategory() {
  const int ads = key::UserSessionWatchAdCount, purchases = key::UserInPurchaseCount;
  // Rounded up to a multiple of 5: 12 minutes count as 15, and 120 is the most.
  const int minutes = 5 * getGamePlayTimeBucket(float(getGamePlaytime()));
  if (ads >= 25 || (purchases >= 1 && purchases <= 100000) || minutes > 59) return 1;
  if (ads <= 4 && minutes < 20) return 0;
  // What remains between the others: 12 advertisements within 12 minutes are too few for 3 and too
  // many for 5.
  int category = 4;
  if (ads > 19 || minutes > 49)
    category = 2;
  else if (ads > 14 || minutes > 39)
    category = 3;
  else if (ads <= 9 && minutes < 30)
    category = 5;
  // The setting counts from 0, the categories from 1. A category whose event is done gives 0;
  // category 1 has returned before this test.
  return key::IsUserCategoryFirebaseEventDone(category - 1) ? 0 : category;
}

}  // namespace

void setAdUserPlayerEvent() {
  const int category = playerCategory();
  key::WhichAdUserFirebaseEvent = category;
  key::AdUserCategoryEvent = format("AdUser_Player_%d", category);
}

void AddStepForEvent(int step, int subStep, int kind) {
  // Kind 2 with sub-step 0 has nothing to tell. Step 20 with sub-step 1 is sent as
  // "Sub_Step_20_1".
  if (!key::isUserEligibleForEvent || (kind == 2 && subStep == 0)) return;
  const std::string event = kind == 2 ? format("Sub_Step_%d_%d", step, subStep) : format("Step_%d", step);
  demoClass::sendTruckDataStar(event, 0);
  demoClass::sendGameAnalytics(event, 0);
}

std::string getAppShortCutName(int shortCut) {
  constexpr const char* names[] = {"Play Levels", "Special Offer", "Collect Reward",
                                   "More Games",  "Car Race Win",  "Key League Win"};
  // Numbers outside 1 to 6 give "Play Levels".
  return names[shortCut >= 1 && shortCut <= 6 ? shortCut - 1 : 0];
}
