/*
 * Keeps the hub's callers linking by weak definitions. Most do nothing or answer with a constant,
 * and what would open a popup or screen returns null. The player's name, avatar and frame are the
 * exception: they are written to the store and read back, so they last beyond the call. The tap
 * count is read from the store as well.
 */
#include "core/screens.h"
#include "engine/store.h"
#include "hub/services.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

STANDIN Node* openNotEnoughKeys(Node*, int, int, bool) { return nullptr; }
STANDIN Node* openStarterPack(Node*, const std::string&) { return nullptr; }
STANDIN Node* openFreePack(Node*, bool) { return nullptr; }
STANDIN void moveInAppRope(Node*, Vec2, float) {}
STANDIN void removeInAppRope(Node*) {}

STANDIN std::vector<std::string> getStarterPackID(bool) { return {}; }
// The answer is the word "NO", not an empty string, so a test with empty() doesn't tell that there
// is none.
STANDIN std::string getStarterPackSeqNo() { return "NO"; }
STANDIN void setStarterPackSeqNo() {}
STANDIN std::string getStarterPackStringID(int) { return {}; }
STANDIN void getDailyRewardList(int) {}
STANDIN void ChangeSpecialOfferDaily() {}
STANDIN int GetMysteryKeyAchieved() { return 0; }
STANDIN void SETMysteryKeyAchieved(int) {}

STANDIN void CreateNewDailyChallange() {}
STANDIN bool isDailyChallangeComplete() { return false; }
STANDIN void incDailyChallangeValue(int, int) {}
STANDIN int getDailyChallangeValue(int) { return 0; }
STANDIN void AddAchivmentTarget() {}
STANDIN int getRunningAchivment(int) { return 0; }
STANDIN int getAchivmentValue(int, int) { return 0; }
STANDIN void setAchivmentValue(int, int, int) {}
// -1, not 0, so that the answer can't be taken for an index of 0.
STANDIN int isAchivmentAvailable() { return -1; }
STANDIN int isAchivmentAvailableForAutoOpen() { return -1; }
STANDIN std::string GetACHTitle(int) { return {}; }
STANDIN int DeliveryBoxTarget(int) { return 0; }
STANDIN int DeliveryBoxScoreGet(int) { return 0; }
STANDIN void DeliveryBoxScoreINC(int, int) {}

// The stored number is reduced to two cases: 0, 1 and 2 give 2, while 3 and 7 both give 3.
STANDIN int GetDeleteTouchModeTap() { return store::getInt("TouchModeTap") > 2 ? 3 : 2; }
// Setter and getter share one key in the store; changing it in only one of them would lose the
// saved name. The same holds for the two pairs below.
STANDIN void setPlayerName(const std::string& name) { store::set("setPlayerName", name); }
STANDIN std::string getPlayerName() { return store::getString("setPlayerName"); }
STANDIN void setAvatarPic(int index) { store::set("setAvatarPic", index); }
STANDIN int getAvatarPic() { return store::getInt("setAvatarPic"); }
STANDIN void setAvatarFrame(int index) { store::set("setAvatarFrame", index); }
STANDIN int getAvatarFrame() { return store::getInt("setAvatarFrame"); }
STANDIN void DownloadMoreAppJson(const std::string&) {}
STANDIN void INCRedeemCoin(int) {}
STANDIN void DECRedeemCoin(int) {}
STANDIN void INCRedeemDiamond(int) {}
STANDIN void DECRedeemDiamond(int) {}
STANDIN void addRedeemBooster(int, int) {}
STANDIN void decRedeemBooster(int, int) {}
STANDIN void ShortLBUserLevelWise() {}
STANDIN Node* addWorldScreen(Node*) { return nullptr; }
STANDIN void enterWorldScreen(Node*) {}
STANDIN bool isWorldScreenOpen(const Node*) { return false; }
STANDIN void closeWorldScreen(Node*) {}
