#include "core/goods/playtime.h"

#include "core/keys.h"
#include "engine/this_run.h"

PlayTime playTime;
const OfThisRun playTimeRun{playTime};

namespace {

using Reward = std::pair<std::vector<int>, std::vector<int>>;  // gift codes, amounts

// A mark has a reward of its own, or the one of its place in the list.
const std::map<int, Reward> byMark = {
    {60, {{22}, {3}}},         {120, {{25}, {3}}},        {150, {{23}, {3}}},        {180, {{13, 25}, {100, 3}}},
    {240, {{23}, {3}}},        {300, {{25}, {3}}},        {360, {{25}, {3}}},        {420, {{23}, {3}}},
    {480, {{25, 22}, {3, 3}}}, {540, {{23, 25}, {3, 3}}}, {600, {{23, 22}, {3, 3}}},
};
const std::vector<Reward> byPlace = {
    {{23}, {3}}, {{13}, {200}}, {{22}, {3}},   {{23}, {3}}, {{25}, {3}}, {{23}, {3}},   {{25}, {3}},
    {{4}, {1}},  {{12}, {3}},   {{13}, {150}}, {{6}, {1}},  {{12}, {5}}, {{13}, {250}},
};

Reward rewardAt(int mark, size_t place) {
  if (const auto own = byMark.find(mark); own != byMark.end()) return own->second;
  return place < byPlace.size() ? byPlace[place] : Reward{};
}

}  // namespace

void setTimePlayGap() { playTime.TimePlayGapGL = {15, 30, 45, 60, 90, 120, 150, 180, 240, 300, 360, 420, 480}; }

void getTimePlayRewardList(std::vector<int> marks) {
  for (size_t i = 0; i < marks.size(); ++i) {
    key::isPTRewardClaimed(int(i)) = false;
    playTime.TimePlayGiftList_Map.emplace(marks[i], rewardAt(marks[i], i));
  }
}

void setBestValueForPlayTime(int minutes) {
  if (minutes > getBestValueForPlayTime()) key::BestValueForPlayTime = minutes;
}
int getBestValueForPlayTime() { return key::BestValueForPlayTime; }

int getEventRDINFTimeABLowValue() { return 3; }
int getEventRDINFTimeABMidValue() { return 3; }
int getEventRDINFTimeABMaxValue() { return 3; }
