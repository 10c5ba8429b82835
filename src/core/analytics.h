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

void AddStepForEvent(int step, int subStep, int kind);  // a step of the first journey
std::string getAppShortCutName(int shortCut);           // on the launcher's icon of the game, 1 to 6
