#pragma once

#include <string>

// Long-term goals in three stages each, 0 to 2, with rising targets. The stage that runs counts; once it has reached
// its target it waits to be claimed, unless a streak breaks before. Who reports what: hub/services.h.
constexpr int AchievementCount = 26, AchievementStages = 3;

int getAchivmentTarget(int id, int stage);
float getAchivmentPercentage(int id, int stage);
bool isAchivmentClaimed(int id, int stage);
bool isAchivmentComplete(int id);
int getAchivmentReward(int stage);  // diamonds

int isAchivmentAvailable();             // the first that waits to be claimed; -1: none
int isAchivmentAvailableForAutoOpen();  // of those that weren't announced yet

// On to the next stage, which keeps what was too much. After the last stage of all they begin anew.
void claimAchivment(int id);

std::string GetACHTitle(int id);
std::string getAchivmentDESC(int id, int number);  // "Serve 1500 customers!"
