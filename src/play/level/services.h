#pragma once

#include <map>
#include <optional>
#include <string>

#include "core/goods/rewards.h"

class Node;

// The screens around a level, as the map, the hub's panel, the kitchen and the quit popup use them. Each opens with its
// own tag and reads what it shows from `current` (core/progress/level.h), from `plan` (core/progress/level_table.h) and
// from GLV.

Node* openLevelStart(Node* hubPanel);          // tag 1233, z 1000
Node* openPauseScreen(Node* boosterPanel);     // tag 1246, z 1000; the play area is paused already
Node* openSecondChance(Node* kitchen, int z);  // tag 1242; the fail reason stands in GLV
Node* openLevelComplete(Node* kitchen);        // tag 1242, z 10001; credits the level
Node* openLevelFailed(Node* kitchen);          // tag 1240, z 10000; lost for good
bool isSecondChance(const Node* node);
std::optional<Gifts> boughtChances();  // a bundle that it sells; the hub hands out what comes too late for it

// Replaces the running scene with the kitchen of the running truck.
void enterKitchen();

// What other screens on top of these tell them. Nothing happens for any other node.
// The back key: takes the boosters chosen there. False: not now, or something lies on top of it.
bool closePauseScreen(Node* pauseScreen);
void refreshTouchMode(Node* pauseScreen);    // another number of taps was chosen
void takeAdvisedBooster(Node* levelStart);   // the advice was taken: selects that booster
void dropAdRope(Node* levelStart);           // brings the free booster into view
void startHintTapped(Node* levelStart);      // a hinted control on the upgrade screen was tapped
void startUpgradesClosed(Node* levelStart);  // the upgrade screen has closed

// Counters since the start of the game.
struct LevelScreens {
  int PlayedLevelCounter = 0;       // levels won
  int SecondChanceOpenCounter = 0;  // the hub's panel clears these two when it is built
  bool isSecondChanceWatchAdDone = false;
  std::map<int, std::string> AllEventIconAddEffectLSIMG;  // event -> picture of what the last won level gained there
  std::map<int, int> AllEventIconAddEffectLSValue;        // event -> how much
};
extern LevelScreens levelScreens;
