#pragma once

#include <string>
#include <vector>

#include "core/progress/level_table.h"

class Node;

// The current level table, and what everybody asks about it. Calls that take a truck answer for any, at any time; for a
// number without a truck the current table answers. Items have their present level: CMNUpdateItemLevel isn't needed.
inline RZ1Base_Cfg* BaseConfig = nullptr;  // null until the first setConfigObj

struct TruckChoice {
  int WhichUpgradeRecommend = 0;  // see isUpgradeAvailableForStartScreen
};
extern TruckChoice truckChoice;

namespace Common {
void CMNCfgOnLevelScreen(int truck, bool resetResult);  // all that a truck needs before it is played or its map shows
void setConfigObj(int truck);                           // only makes its table current; other numbers change nothing
int CMNGetKeyIndex(int truck, int level);               // the shift that holds the key, from 0
void CMNSetLevelTarget(int level, int shift);
std::string CMNGetItemName(int id);
std::string getRecipeName(int id);
std::string getRecipeName(int truck, int recipe);  // trucks 40 and 41; "501" for the others
int getRecipeGroupCMN(int recipe);                 // trucks 40 and 41; 0 for the others
std::vector<int> CMNGetKeyStations(int truck);     // levels with a gate
Item CMNGetItemDetails(int item, int truck);
int CMNGetExtraShiftIndex(int level, int truck);
int CMNGetHardLevelIndex(int level, int truck);
bool CMNGetExtraShiftEnable(int truck, int levelIndex);  // all levels up to the next gate are done; index from 0
bool hasExtraShift(int truck, int level);                // after its three
std::vector<int> getIngredients(int recipe, bool withPlate);
std::string getItemImageName(int id, int kind);

// ---- items: -1 locked, 1 and up owned. Recipes have level 1 once they are there.
void setItemLevel(int truck, int id, int level);
int getItemLevel(int truck, int id);
void setItemUnlockLevel(int truck, int id, int globalLevel);
int getItemUnlockLevel(int truck, int id, int shifts = 1);
void setItemUpgradeLevel(int truck, int id, int first, int second, int third, int offset);  // when upgrades are due
int getItemUpgradeLevel(int truck, int id, int milestone);

// ---- upgrades
int getUpgradePriceOfItem(int item, int level, int truck);  // from that level to the next
bool isUpgradeAvailable(int truck, bool checkFunds);
bool isUpgradeAvailableForStartScreen(int truck);  // sets WhichUpgradeRecommend
int getActivityCoin(int recipe);                   // what its ingredients earn

// ---- the truck itself
std::string getTruckName(int truck);
int getReachTruck();  // the last unlocked one
int getRequiredKeyToUnlockTruck(int truck);
std::string getDownloadFileName(int truck);
bool loadTruckResource(int truck);            // its pictures. False: they are lost
bool fetchTruck(int truck);                   // the same. False: the player is asked to download them
void navigateToLevelScreenCommon(int truck);  // shows its map
void navigateToLevelScreenWithDownload(int truck, Node* node);
void RedirectToRunningWorld();  // shows the map of the last truck that can be played

void checkOldFlowUserData();        // takes over progress that an early version saved
void autoGenerateOrder(int truck);  // writes orders for a new level table into the log
}  // namespace Common

bool isTruckDownloaded(int truck);                // its pictures are here
float getTruckDownloadSize(int truck, bool all);  // MB still to download, of this truck or of all
