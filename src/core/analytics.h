#pragma once

#include <string>

// Numbers reach the analytics in coarse buckets. Here are their edges and the clocks behind them.
int getTargetBucket(int amount, int kind);
int getBoosterUsedBucket(int amount);
int getCoinBucket(int amount);
int getBoosterBucket(int amount);
int getDiamondBucket(int amount);
int getUpgradeCoinBucket(int amount);
int getUpgradeDiamondBucket(int amount);
int getTimeBucket(float seconds);           // a popup was open
int getGamePlayTimeBucket(float seconds);   // since start-up
int getLevelPlayTimeBucket(float seconds);  // one level

void setPopupStarTime();
bool isPopupStartTimeSet();
double getPopuptime();  // seconds; each opening is reported once
void setGamePlayStarTime();
double getGamePlaytime();  // seconds since start-up

void setUserGamePlayStyle(int levelSeconds, int secondChances);  // keeps the shortest and the longest level
int GetUserMinLevelPlayedTime();
int GetUserMaxLevelPlayedTime();
void setAdUserPlayerEvent();  // sorts the player into a category, on going to the background

// The first journey, step by step. A level that has begun, been won and been left are three steps; they stand in tables
// where that happens.
namespace journey {
enum Step {
  WaffleTaught = 2,
  ShakeTaught = 3,
  NoBurnTaught = 6,
  UpgradesTaught = 10,
  BerriesTaught = 12,
  FirstGateOpened = 15,
  AskedToRate = 20,
  StarterPackShown = 23,
  DishesTaught = 25,
  FoodRushShown = 27,
  FoodRushClaimed,
  FoodRushReceived,
  MagicServeTaught = 31,
  NoAdsShown = 33,
  HarvestAnnounced,
  DoubleCoinTaught = 37,
};
}  // namespace journey
// Kind 1: the step is reached; 2: what the player then did, as a part of it.
void AddStepForEvent(int step, int subStep, int kind);
std::string getAppShortCutName(int shortCut);  // on the launcher's icon of the game, 1 to 6
