/*
 * Keeps the player's name, picture and frame in settings that are reached only through these
 * functions, and turns a stored choice into a number of taps.
 */
#include "core/app_keys.h"
#include "hub/services.h"

namespace key {
inline const Setting<std::string> PlayerName{"setPlayerName"};
inline const Setting<int> AvatarPic{"setAvatarPic"}, AvatarFrame{"setAvatarFrame"};
}  // namespace key

void setPlayerName(const std::string& name) { key::PlayerName = name; }
std::string getPlayerName() { return key::PlayerName; }
void setAvatarPic(int index) { key::AvatarPic = index; }
int getAvatarPic() { return key::AvatarPic; }
void setAvatarFrame(int index) { key::AvatarFrame = index; }
int getAvatarFrame() { return key::AvatarFrame; }

// Any stored value gives a valid answer: 0 becomes 2, and 5 becomes 3.
int GetDeleteTouchModeTap() { return key::TouchModeTap > 2 ? 3 : 2; }
