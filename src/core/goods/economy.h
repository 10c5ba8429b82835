#pragma once

#include <string>

// Small questions that many screens ask.
int getInAppQuantity();
bool isInAppRunning();  // a purchase or a reward is on its way: the back key waits
bool isSettingHintEnable();
bool isSettingNotificationEnable();
std::string getInAppIDStr(const std::string& flag);  // "YES" + product id -> the product id
std::string getAchievementId(int which);             // of the platform's achievements service, 0 and 1
