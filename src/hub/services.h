#pragma once

#include <string>
#include <vector>

#include "bridge/state.h"
#include "core/goods/rewards.h"
#include "core/settings.h"
#include "engine/geometry.h"

class Node;
class Popup;
struct At;  // core/ui/layout.h

// What others call of the hub's screens: shop, offers, rewards, daily goals, settings, world.
// Popups without a function here are opened by tag, see core/tags.h.

// What a level map answers to the panel on top of it.
class HubMap {
 public:
  virtual ~HubMap() = default;
  virtual int truck() const = 0;
  virtual int StationBreak() const = 0;                // the last level before the closed gate; -1: all gates are open
  virtual bool FindLatestLevel() = 0;                  // opens the start of the next level; false: it has none
  virtual Vec2 getLevelThumbPOS(int level) const = 0;  // where its sign stands in the map's space; {}: nowhere
};

// ---- the back key, and the hub's panel: without a hub its functions do nothing
bool closePopupOn(Node* screen);  // the innermost one, as the back key does; false: there is none
namespace hub {
void openPopup(int tag, int argument = 0, const std::string& text = {});
void eventClosed();  // a popup that the panel opened has closed
void nextHintStep();
void hintCallback();       // the hinted control was tapped
void findLevel();          // to play: of this map, else of the furthest truck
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

// ---- rewards. Gift and cart credit what they show, then call received() on a popup that is their parent.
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
void moveInAppRope(Node* parent, Vec2 position, float delay);  // hangs the rope of offers, once, and lowers it
void removeInAppRope(Node* parent);

// ---- shop and offers
// Hands out what was paid for: one purchase at a time, in a cart on that screen. Whoever is there does it: the player
// may have closed the shop, or the game, before the store answered.
void deliverPurchase(Node* screen);
std::vector<std::string> getStarterPackID(bool asCodes);
std::string getStarterPackStringID(int code);
void renewSpecialOffer();          // when the time of the present one is over
constexpr int mysteryBoxKeys = 3;  // open the box
int GetMysteryKeyAchieved();
void SETMysteryKeyAchieved(int count);

// ---- daily goals and achievements
namespace daily {  // what the tasks of a day count
enum { CustomersServed, CoinsEarned, CandiesUsed, BoostersUsed, DishesServed, ComboCoins, UpgradeCoins, Tips };
}
namespace achievement {
enum {
  CustomersServed,
  DishesServed,
  LevelsWithoutFail,
  CombosOf3,
  CombosOf4,
  NobodyLost,
  PowerupsUsed,
  DaysInRow,
  Likes,
  CandiesUsed,
  DailyTasks,
  Tips,
  CoinsEarned,
  UpgradeCoins,
  FullKitchens,  // with every upgrade
  HoursInRow,
  DiamondsSpent,
  NothingBurnt,
  NothingThrownAway,
  LevelsInADay,
  WithInstaCook,
  WithDoubleCoin,
  WithNoBurn,
  WithInstaServe,
  WithMagicServe,
  WithAutoServe,
};
}
void CreateNewDailyChallange();  // at each start
void incDailyChallangeValue(int task, int amount);
void AddAchivmentTarget();
int getRunningAchivment(int id);
int getAchivmentValue(int id, int stage);
void setAchivmentValue(int id, int stage, int value);
inline void raiseAchivment(int id, int by = 1) {  // at the stage that runs
  const int stage = getRunningAchivment(id);
  setAchivmentValue(id, stage, getAchivmentValue(id, stage) + by);
}
inline void breakAchivment(int id) { setAchivmentValue(id, getRunningAchivment(id), 0); }  // a row has ended
void DeliveryBoxScoreINC(int box, int amount);                                             // 1 to 4

// ---- settings, player, other games
int GetDeleteTouchModeTap();  // taps that throw an item away: 2 or 3
void setPlayerName(const std::string& name);
std::string getPlayerName();
void setAvatarPic(int index);
int getAvatarPic();
void setAvatarFrame(int index);
int getAvatarFrame();
void DownloadMoreAppJson(const std::string& address);

// ---- world. How a truck download stands: `download` in bridge/state.h
namespace key {
inline const Setting<int> UserProfileReachTruck{"UserProfileReachTruck"};  // of a player to visit; -1: none
}
