/*
 * Keeps the progress, claims and texts of the long-term goals in stored settings. Progress enters
 * through setAchivmentValue, which writes a counter and the percentage derived from it;
 * isClaimable then judges by that percentage and the claim flag of the running stage.
 * claimAchivment marks that stage, carries progress over and moves the goal on, or starts the
 * whole set anew once every goal is through. AddAchivmentTarget belongs before the first progress,
 * since its one reset wipes what was counted.
 */
#include "hub/goals/achievements.h"

#include <algorithm>
#include <cstdint>

#include "bridge/state.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/text.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/keys.h"
#include "hub/services.h"

namespace {

constexpr int lastStage = AchievementStages - 1;
const Settings<int, int> running{"AchivmentRunningSeq_%d_", {0, lastStage}};
const Settings<int, int, int> counted{"AchivmentCmpltValue_%d_%d_", anyCount};
const Settings<float, int, int> percentage{"AchivmentPercentage_%d_%d", {0, 100}};
const Settings<bool, int, int> claimed{"AchivmentClaimStatus_%d_%d"};
const Setting<bool> isFirstTimeSetAchivment{"isFirstTimeSetAchivment"};

struct Achievement {
  const char *title, *verb, *rest;  // "Serve", the target, "customers"
  int targets[AchievementStages];
};
// A row's index is the goal's id, which is also part of the stored keys. Moving a row would attach
// a player's saved progress to another goal.
constexpr Achievement table[AchievementCount] = {
    {"Serve Customer", "Serve", "customers", {1500, 5000, 20000}},
    {"Serve Dishes", "Serve Dish to", "customers", {100, 1000, 10000}},
    {"Without Level Fail", "Play", "Levels Without Failed", {10, 100, 1000}},
    {"Perform 3 Combo", "Perform 3 combos for", "times", {100, 1000, 100000}},
    {"Perform 4 Combo", "Perform 4 combos for", "times", {80, 800, 50000}},
    {"Complete Level Without Loosing Customer", "Completed", "levels without lossing any customer", {15, 1000, 10000}},
    {"Use Any Powerup", "Use any power up for", "times", {50, 100, 500}},
    {"Play For Days", "Play for", "days", {7, 30, 100}},
    {"Collect Likes", "Collect", "Likes", {150, 2000, 30000}},
    {"Candy Booster Use", "Use", "candy", {25, 70, 100}},
    {"Complete Daily Task", "Complete", "daily task", {5, 15, 50}},
    {"Earn Tips", "Earn", "tips", {200, 20000, 100000}},
    {"Earn Coin", "Earn", "coins", {3000, 200000, 1000000}},
    {"Spend Coin In Upgrade", "Spend", "coin for upgrades", {5000, 200000, 1000000}},
    {"Complete All upgrade for restaurant", "Complete all upgrades for", "restaurant", {1, 10, 30}},
    {"Play For hours straight", "Play for", "hour straight", {1, 3, 5}},
    {"Spend Diamond", "Spend", "diamonds", {20, 500, 10000}},
    {"Win Level In Row Without burning anything!", "Win", "levels-in-row Without burning anything", {10, 100, 500}},
    {"Win Level In Row Without putting a dish in trash!",
     "Win",
     "levels-in-row Without putting dish in dustbin",
     {10, 50, 200}},
    {"Win Level In Day", "Win", "levels in a day", {20, 100, 150}},
    {"Win with Insta Cook", "Win with insta cook boost", "times", {20, 100, 1000}},
    {"Win with Double Coin", "Win with price doubler boost", "times", {20, 100, 1000}},
    {"Win with Burn Proof", "Win with burn proof boost", "times", {20, 100, 1000}},
    {"Win with Insta Serve", "Win with insta serve boost", "times", {20, 100, 1000}},
    {"Win with Magic Serve", "Win with magic serve boost", "times", {20, 100, 1000}},
    {"Win with Auto Serve", "Win with auto serve boost", "times", {20, 100, 1000}},
};

bool known(int id) { return id >= 0 && id < AchievementCount; }
const Achievement& find(int id) { return table[known(id) ? id : 0]; }

bool isClaimable(int id) {
  const int stage = getRunningAchivment(id);
  return getAchivmentPercentage(id, stage) >= 100 && !isAchivmentClaimed(id, stage);
}

template <class Rule>
int first(Rule rule) {  // -1: none
  for (int id = 0; id < AchievementCount; ++id)
    if (rule(id)) return id;
  return -1;
}

void ResetAchivment() {
  for (int id = 0; id < AchievementCount; ++id) {
    running(id) = 0;
    for (int stage = 0; stage < AchievementStages; ++stage) {
      claimed(id, stage) = false;
      // Goes through the setter so that the percentage drops to 0 along with the counter;
      // otherwise a reset goal could still look claimable.
      setAchivmentValue(id, stage, 0);
    }
  }
}

void countHours() {
  using achievement::HoursInRow;
  if (!device.IsDeviceTimeAuto) return;  // a clock that was put forward is no play time
  // Whole hours count: 7199 seconds of play give 1, 7200 give 2.
  const int stage = getRunningAchivment(HoursInRow), hours = int(getGamePlaytime() / 3600);
  // The counter holds the longest time so far and is not lowered by a shorter one.
  if (hours > getAchivmentValue(HoursInRow, stage)) setAchivmentValue(HoursInRow, stage, hours);
}

const ListEvent door{{.event = event::Achievements,
                      .activate = countHours,
                      .waiting = [] { return isAchivmentAvailable() != -1; },
                      .popup = [] { return screens::Achievements; }}};

}  // namespace

void AddAchivmentTarget() {
  if (isFirstTimeSetAchivment) return;
  ResetAchivment();
  isFirstTimeSetAchivment = true;
}

int getRunningAchivment(int id) { return running(id); }
int getAchivmentValue(int id, int stage) { return counted(id, stage); }

void setAchivmentValue(int id, int stage, int value) {
  counted(id, stage) = value;
  // A target of 0 means an unknown id or stage, and skips the division. The product is taken in 64
  // bits, as a value above 21474836 times 100 would overflow an int. The division rounds down:
  // 1499 of 1500 gives 99, so 100 appears no earlier than the target itself.
  if (const int target = getAchivmentTarget(id, stage))
    percentage(id, stage) = float(std::min<int64_t>(100, int64_t{value} * 100 / target));
}

int getAchivmentTarget(int id, int stage) {
  return known(id) && stage >= 0 && stage <= lastStage ? table[id].targets[stage] : 0;
}
float getAchivmentPercentage(int id, int stage) { return percentage(id, stage); }
bool isAchivmentClaimed(int id, int stage) { return claimed(id, stage); }
bool isAchivmentComplete(int id) { return getRunningAchivment(id) == lastStage && isAchivmentClaimed(id, lastStage); }
int getAchivmentReward(int stage) { return 2 * stage + 2; }

// Neither tests the target nor pays the reward; that is left to the caller.
void claimAchivment(int id) {
  const int stage = getRunningAchivment(id);
  claimed(id, stage) = true;
  if (stage == lastStage) {
    // Needs the flag written above, since isAchivmentComplete reads it for this goal too. While
    // another goal is unfinished, this one rests on its last stage.
    if (first([](int each) { return !isAchivmentComplete(each); }) == -1) ResetAchivment();
    return;
  }
  const bool keepsAll = id == achievement::DaysInRow || id == achievement::HoursInRow;
  // 1600 customers served for a target of 1500 leave 100, so the next stage starts at 100 of 5000,
  // or 2 percent. Days and hours are not used up: 7 days done are carried on as 7 of 30.
  const int rest = getAchivmentValue(id, stage) - (keepsAll ? 0 : getAchivmentTarget(id, stage));
  if (rest > 0) setAchivmentValue(id, stage + 1, rest);
  running(id) = stage + 1;
}

int isAchivmentAvailable() { return first(isClaimable); }
int isAchivmentAvailableForAutoOpen() {
  // The popup key is asked with the running stage, so a goal announced at stage 0 can be announced
  // again at stage 1.
  return first([](int id) { return isClaimable(id) && !key::IsNewACHPopupCalled(id, getRunningAchivment(id)); });
}

std::string GetACHTitle(int id) { return MultiLanguage(find(id).title); }
std::string getAchivmentDESC(int id, int number) {
  return format("%s %d %s!", MultiLanguage(find(id).verb).c_str(), number, MultiLanguage(find(id).rest).c_str());
}
