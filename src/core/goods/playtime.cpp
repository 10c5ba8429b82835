/*
 * Decides which rewards for playing on are due and what each contains. The marks stand in
 * playTime, getTimePlayRewardList attaches gifts to them, and checkPlayTime compares them with the
 * time played. The gifts are found by the mark's minutes but the saved flags by its place in the
 * list, so the same marks in the same order must serve both.
 */
#include "core/goods/playtime.h"

#include "bridge/state.h"
#include "core/analytics.h"
#include "core/goods/rewards.h"
#include "core/keys.h"
#include "engine/this_run.h"

PlayTime playTime;
const OfThisRun playTimeRun{playTime};

namespace {

using namespace goods;

using Reward = std::pair<std::vector<int>, std::vector<int>>;  // gift codes, amounts

// A mark has a reward of its own, or the one of its place in the list.
const std::map<int, Reward> byMark = {
    {60, {{InfiniteInstaCook}, {3}}},
    {120, {{InfiniteAutoServe}, {3}}},
    {150, {{InfiniteNoBurn}, {3}}},
    {180, {{Coins, InfiniteAutoServe}, {100, 3}}},
    {240, {{InfiniteNoBurn}, {3}}},
    {300, {{InfiniteAutoServe}, {3}}},
    {360, {{InfiniteAutoServe}, {3}}},
    {420, {{InfiniteNoBurn}, {3}}},
    {480, {{InfiniteAutoServe, InfiniteInstaCook}, {3, 3}}},
    {540, {{InfiniteNoBurn, InfiniteAutoServe}, {3, 3}}},
    {600, {{InfiniteNoBurn, InfiniteInstaCook}, {3, 3}}},
};
const std::vector<Reward> byPlace = {
    {{InfiniteNoBurn}, {3}},    {{Coins}, {200}},        {{InfiniteInstaCook}, {3}}, {{InfiniteNoBurn}, {3}},
    {{InfiniteAutoServe}, {3}}, {{InfiniteNoBurn}, {3}}, {{InfiniteAutoServe}, {3}}, {{InstaCook}, {1}},
    {{Diamonds}, {3}},          {{Coins}, {150}},        {{DoubleCoin}, {1}},        {{Diamonds}, {5}},
    {{Coins}, {250}},
};

// The place counts all marks, also those with a reward of their own: 90 is fifth in the standard
// list and gets the fifth entry of byPlace. Past its end the reward is empty.
Reward rewardAt(int mark, size_t place) {
  if (const auto own = byMark.find(mark); own != byMark.end()) return own->second;
  return place < byPlace.size() ? byPlace[place] : Reward{};
}

}  // namespace

void setTimePlayGap() { playTime.TimePlayGapGL = {15, 30, 45, 60, 90, 120, 150, 180, 240, 300, 360, 420, 480}; }

// emplace keeps a reward that is already there, so a repeated mark or a second call doesn't
// replace it.
void getTimePlayRewardList(std::vector<int> marks) {
  for (size_t i = 0; i < marks.size(); ++i) {
    key::isPTRewardClaimed(int(i)) = false;
    playTime.TimePlayGiftList_Map.emplace(marks[i], rewardAt(marks[i], i));
  }
}

// After 47 minutes the places 0, 1 and 2 (15, 30 and 45) become due unless claimed. Nothing is
// flagged while the clock is set by hand.
void checkPlayTime() {
  if (!device.IsDeviceTimeAuto) return;
  const double minutes = getGamePlaytime() / 60;
  for (int i = 0; i < int(playTime.TimePlayGapGL.size()); ++i)
    if (playTime.TimePlayGapGL[size_t(i)] <= minutes && !key::isPTRewardClaimed(i)) key::isEligleForPTReward(i) = true;
}

void setBestValueForPlayTime(int minutes) {
  if (minutes > getBestValueForPlayTime()) key::BestValueForPlayTime = minutes;
}
int getBestValueForPlayTime() { return key::BestValueForPlayTime; }

int getEventRDINFTimeABLowValue() { return 3; }
int getEventRDINFTimeABMidValue() { return 3; }
int getEventRDINFTimeABMaxValue() { return 3; }
