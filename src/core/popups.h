#pragma once

#include <functional>
#include <string>

class Popup;
class Node;

// The popups that many screens open. The tag that each gets is its own.

enum class Alert {
  Time = 1,  // the device clock isn't automatic
  Banned,
  DiskFull,
  Internet,
  FullLives,
  OtherSession,
  PurchaseFailed,
  GoOnline,
  NoAds,
  Notifications
};
Popup* openAlert(Node* parent, Alert kind, int z = 1000);  // tag 1225

// A text with "OK" and a close cross.
struct MessageLook {
  int shopTab = -1;           // "OK" opens that tab of the shop: 0 diamonds, 1 boosters
  bool lock = false;          // with the picture of a lock
  bool upgradeTitle = false;  // titled with the item whose upgrade is advised, else "Info"
};
Popup* openMessage(Node* parent, const std::string& text, int z = 100, const MessageLook& look = {});  // tag 1225

Popup* openExitGame(Node* parent, int z = 1000);                          // tag 1259
Popup* openFindJob(Node* levelMap, std::function<void()> scrollToLevel);  // tag 1241: all shifts of the level are done
Popup* openQuitLevel(Node* parent);  // tag 1260: leaves the running level, for a life

Node* openMoreGames(Node* popup, float x = 15);  // a button for our other games; null in the first levels

void OpenUpgradeFromLevelScreen(Node* map, int truck);  // or the download that must come first
void SecondChancePopupOpen(Node* node);                 // on its parent
void HeartShopOpen(Node* node);

void AchievementUnlocked(Node* node, const std::string& title);  // the banner, unless a hint is on screen
