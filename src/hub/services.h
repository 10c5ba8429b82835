#pragma once

#include <string>
#include <vector>

#include "bridge/state.h"
#include "core/goods/rewards.h"
#include "core/settings.h"
#include "engine/geometry.h"
#include "engine/this_run.h"

class Node;
class Popup;
struct At;  // core/ui/layout.h
struct Offer;

// What lower floors call of the hub's screens: shop, offers, rewards, daily goals, settings, world.
// Popups without a function here are opened by tag, see core/screens.h.

// What a level map answers to the panel on top of it.
class HubMap {
 public:
  virtual ~HubMap() = default;
  virtual int truck() const = 0;
  virtual int StationBreak() const = 0;                // the last level before the closed gate; -1: all gates are open
  virtual void FindLatestLevel() = 0;                  // scrolls to the next level and opens its start
  virtual Vec2 getLevelThumbPOS(int level) const = 0;  // where its sign stands in the map's space; {}: nowhere
};

// ---- the back key, and the hub's panel: without a hub its functions do nothing
bool closePopupOn(Node* screen);  // the innermost one, as the back key does; false: there is none
namespace hub {
void openPopup(int tag, int argument = 0, const std::string& text = {});
void eventClosed(bool reopen = false);  // a popup that the panel opened has closed
void nextHintStep(int onTap = 0, Node* tapped = nullptr);
void hintCallback(int identity);  // the hinted control was tapped
void findLevel();
void startScreenClosed();  // the level start has closed without a level: the map's own truck is current again

// For the map below the panel.
void addPanel(Node* map);
bool busy();  // a button's answer is under way: the map ignores taps
bool hasPopup();
void openTruck(int truck);  // the start of current.WhichLevel
void autoOpenPopup();       // what is due, if anything
void checkForHint();        // starts the tour that is due
void showPlayButton(bool on);
void truckOpened();

Node* counter(Node* layer, int kind);  // of coins 0, diamonds 1, lives 2, for icons that fly there; null without a hub
}  // namespace hub

// ---- rewards. Both credit what they show, then call received() on a popup that is their parent.
struct GiftLook {
  std::string event{};        // shown as the title, and what the parent may ask for
  std::string box{}, skin{};  // figure and skin of the box; empty: the usual ones
  bool doubles = false;       // offers all of it twice for a video
};
Node* openGift(Node* parent, int z, int tag, const Gifts& gifts, const GiftLook& look = {});
Node* openTruckGift(Node* parent, int z);  // for a finished truck; the world screen follows
Node* openCart(Node* parent, const Gifts& goods, int z = 1000, int tag = 1343);          // goods that were bought
Node* openThankYou(Node* parent, const std::string& title, const std::string& product);  // see openThanksPopup

void howToPlay(Popup* popup, int event);                        // explains an event over its popup, until the next tap
void infoButton(Popup* popup, Node* parent, At at, int event);  // the small "i" that does

Node* openNotEnoughKeys(Node* parent, int truck, int keys, bool nextTruck);
Node* openFreePack(Node* parent, bool diamonds);               // 500 coins or 10 diamonds for a video
void moveInAppRope(Node* parent, Vec2 position, float delay);  // hangs the rope of offers, once, and lowers it
void removeInAppRope(Node* parent);

// ---- shop and offers
std::vector<std::string> getStarterPackID(bool asCodes);
std::string getStarterPackSeqNo();  // "NO": none on offer
void setStarterPackSeqNo();
std::string getStarterPackStringID(int code);
void getDailyRewardList(int day);
std::vector<Offer> specialOffers();  // the two of the present theme, see core/goods/offers.h; the shop shows them, too
struct OfferLook {
  std::string ground, card;  // pictures of the theme
};
OfferLook specialOfferLook();
void ChangeSpecialOfferDaily();
void renewSpecialOffer();  // when the time of the present one is over
int GetMysteryKeyAchieved();
void SETMysteryKeyAchieved(int count);

// ---- daily goals and achievements
void CreateNewDailyChallange();
bool isDailyChallangeComplete();
void incDailyChallangeValue(int kind, int amount);
int getDailyChallangeValue(int kind);
void AddAchivmentTarget();
int getRunningAchivment(int id);
int getAchivmentValue(int id, int stage);
void setAchivmentValue(int id, int stage, int value);
inline void raiseAchivment(int id, int by = 1) {  // at the stage that runs
  const int stage = getRunningAchivment(id);
  setAchivmentValue(id, stage, getAchivmentValue(id, stage) + by);
}
int isAchivmentAvailable();  // -1: none
int isAchivmentAvailableForAutoOpen();
std::string GetACHTitle(int id);
void DeliveryBoxScoreINC(int box, int amount);  // 1 to 4

// ---- settings, player, other games
int GetDeleteTouchModeTap();  // taps that throw an item away: 2 or 3
void setPlayerName(const std::string& name);
std::string getPlayerName();
void setAvatarPic(int index);
int getAvatarPic();
void setAvatarFrame(int index);
int getAvatarFrame();
void DownloadMoreAppJson(const std::string& address);
void INCRedeemCoin(int amount);
void DECRedeemCoin(int amount);
void INCRedeemDiamond(int amount);
void DECRedeemDiamond(int amount);
void addRedeemBooster(int booster, int amount);
void decRedeemBooster(int booster, int amount);

// ---- world. How a truck download stands: `download` in bridge/state.h
struct WorldScreen {
  bool IsTruckCompleteWorldOpen = false;  // it opens because a truck is finished: the next one is unlocked there
};
inline WorldScreen worldScreen;
inline const OfThisRun worldScreenRun{worldScreen};
namespace key {
inline const Setting<int> UserProfileReachTruck{"UserProfileReachTruck"};  // of a player to visit; -1: none
}
Node* addWorldScreen(Node* hubPanel);  // parked; the panel keeps it for good
void enterWorldScreen(Node* world);
bool isWorldScreenOpen(const Node* world);
void closeWorldScreen(Node* world);
