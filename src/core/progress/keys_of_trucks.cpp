#include "core/progress/keys_of_trucks.h"

#include "bridge/state.h"
#include "core/account.h"
#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "engine/node.h"
#include "play/level/services.h"
#include "save/cloud.h"

namespace {

int furthestTruck() {  // 0: none is open yet
  int truck = TruckCount;
  while (truck > 0 && getTruckStatus(truck) != 1) --truck;
  return truck;
}

bool allKeysCollected(int truck) { return getTruckCollectedKeys(truck) == getTruckLevels(truck); }

}  // namespace

int getTruckCollectedKeys(int truck) {
  int keys = 0;
  for (int level = 1; level <= getTruckLevels(truck); ++level) keys += getLevelKeyAnim(truck, level) >= KeyAtGate;
  return keys;
}

int getAllCollectedKeys() {
  const int truck = furthestTruck();
  return truck ? getCollectedKeysUptoTruck(truck) : 0;
}

int getTotalUnlockTruckKeys() {
  const int truck = furthestTruck();
  return truck ? getTotalKeysUptoTruck(truck) : 0;
}

int getTotalKeys() { return getTotalKeysUptoTruck(TruckCount); }
int getCollectedKeysUptoTruck(int truck) { return getTruckCollectedKeys(truck) + getLevelNumPref(truck); }
int getTotalKeysUptoTruck(int truck) { return getTruckLevels(truck) + getLevelNumPref(truck); }

void checkForAutoCollectedKeys() {
  for (const int truck : TruckSequence) {
    if (key::checkForAutoCollectedKeys(truck) || !allKeysCollected(truck)) continue;
    for (int level = 1; level <= getTruckLevels(truck); ++level) setLevelKeyAnim(truck, level, KeyCollected);
    if (truck < TruckCount) setTruckStatus(truck + 1, 1);
    key::checkForAutoCollectedKeys(truck) = true;
  }
}

bool isTruckDownloaded(int truck) {
  if (truck < 1 || truck > TruckCount) return false;
  return !TruckNumberDownloadable(truck) || key::TruckPack(truck);
}

void OpenUpgradeFromLevelScreen(Node* map, int truck) {
  if (isTruckDownloaded(truck)) {
    if (!Common::loadTruckResource(truck)) return;
    if (isAnyLogin() && !store::getBool(DataSave::getTruckDocName(truck))) DataSave::getTruckData(truck);
    Common::CMNCfgOnLevelScreen(truck, true);
    screens::open(screens::Upgrades, {.parent = map, .z = 10010, .argument = truck});
  } else {
    const int popup = download.isDownloadStart ? screens::DownloadRunning : screens::DownloadAsk;
    screens::open(popup, {.parent = map, .argument = truck});
  }
}

void SecondChancePopupOpen(Node* node) { openSecondChance(node->parent(), 10000); }
void HeartShopOpen(Node* node) { screens::open(screens::LivesShop, {.parent = node, .z = 10000}); }
