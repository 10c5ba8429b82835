/*
 * Weak settings that keep the player's name, picture and frame in the store, each pair under one
 * shared key.
 */
#include "engine/store.h"
#include "hub/services.h"

// A stored value above 2 gives 3, anything else 2, so a missing entry read as 0 means 2.
[[gnu::weak]] int GetDeleteTouchModeTap() { return store::getInt("TouchModeTap") > 2 ? 3 : 2; }
[[gnu::weak]] void setPlayerName(const std::string& name) { store::set("setPlayerName", name); }
[[gnu::weak]] std::string getPlayerName() { return store::getString("setPlayerName"); }
[[gnu::weak]] void setAvatarPic(int index) { store::set("setAvatarPic", index); }
[[gnu::weak]] int getAvatarPic() { return store::getInt("setAvatarPic"); }
[[gnu::weak]] void setAvatarFrame(int index) { store::set("setAvatarFrame", index); }
[[gnu::weak]] int getAvatarFrame() { return store::getInt("setAvatarFrame"); }
