/*
 * Counts the keys of trucks and opens the next truck once those of one are complete. The totals
 * look at the furthest open truck and take the trucks before it as complete.
 * checkForAutoCollectedKeys() goes through all trucks in order and deals with each complete one
 * once.
 */
#include "core/progress/keys_of_trucks.h"

#include "bridge/state.h"
#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"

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
  // The comparison counts as 1 when the level's key has reached the gate or gone further.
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
// getLevelNumPref() stands for the keys of the trucks before, which are not looked at one by one.
int getCollectedKeysUptoTruck(int truck) { return getTruckCollectedKeys(truck) + getLevelNumPref(truck); }
int getTotalKeysUptoTruck(int truck) { return getTruckLevels(truck) + getLevelNumPref(truck); }

void checkForAutoCollectedKeys() {
  for (const int truck : TruckSequence) {
    if (key::checkForAutoCollectedKeys(truck) || !allKeysCollected(truck)) continue;
    // Has to be asked before the loop below, which sets the keys to KeyCollected and so wipes out
    // KeyAtGate.
    if (truck == TruckCount && getLevelKeyAnim(truck, getTruckLevels(truck)) == KeyAtGate) {
      download.AutoDownloadWhichTruck = truck;  // the gift of a gate that nobody will see open any more
      key::AutoDownloadWhichTruck = truck + 1;
    }
    for (int level = 1; level <= getTruckLevels(truck); ++level) setLevelKeyAnim(truck, level, KeyCollected);
    // The last truck has none behind it to open.
    if (truck < TruckCount) setTruckStatus(truck + 1, 1);
    key::checkForAutoCollectedKeys(truck) = true;
  }
}
