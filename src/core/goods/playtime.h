#pragma once

#include <map>
#include <utility>
#include <vector>

// Rewards for playing on: at each mark, in minutes since start-up, a list of gifts may be claimed.
struct PlayTime {
  std::vector<int> TimePlayGapGL;                                                     // the marks
  std::map<int, std::pair<std::vector<int>, std::vector<int>>> TimePlayGiftList_Map;  // gift codes and amounts
};
extern PlayTime playTime;

void setTimePlayGap();
void getTimePlayRewardList(std::vector<int> marks);  // also makes every reward claimable again
void checkPlayTime();                                // marks those that have become due
void setBestValueForPlayTime(int minutes);           // only upwards
int getBestValueForPlayTime();

// Minutes of infinite boosters and lives in reward lists.
int getEventRDINFTimeABLowValue();
int getEventRDINFTimeABMidValue();
int getEventRDINFTimeABMaxValue();
