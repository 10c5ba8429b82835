/*
 * Reads saved settings and turns them into values that screens can use directly, with limits where
 * a stored value may be out of range.
 */
#include "core/goods/economy.h"

#include <algorithm>

#include "core/app_keys.h"
#include "core/keys.h"

int getInAppQuantity() { return std::clamp<int>(key::InAppQuantity, 1, 1000); }

bool isInAppRunning() { return key::isInAppRunning || key::IsCMNGiftOpen; }

bool isSettingHintEnable() { return key::Setting_HintEnable && !key::IsAllHintSkipped; }
bool isSettingNotificationEnable() { return key::Setting_NotificationEnable; }

// "YESabc" gives "abc"; the smaller of the two lengths keeps substr from throwing on a flag
// shorter than three.
std::string getInAppIDStr(const std::string& flag) { return flag.substr(std::min<size_t>(flag.size(), 3)); }

// The game's registration with the platform's achievements service.
std::string getAchievementId(int which) {
  constexpr const char* ids[] = {"marrowvale_achv_01", "marrowvale_achv_02"};
  return which == 0 || which == 1 ? ids[which] : "";
}
