/*
 * Keeps truck progress in saved settings and marks in saveDue what has to be saved onward. Reached
 * levels, shifts and key states pass through keep(), which drops unchanged values, while a truck's
 * status is marked on every write. The two passes at the end walk TruckSequence: unlock by keys,
 * set the truck up, then mend it level by level. Setting up makes that truck's table the current
 * one, so the sign-in pass ends by setting up the running truck again.
 */
#include "core/progress/progress.h"

#include <algorithm>

#include "core/account.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"

namespace {

bool isUnlocked(int truck) { return getTruckStatus(truck) == 1; }

// The index counts from 0: a key at index 1 takes 2 completed shifts.
int shiftsForKey(int truck, int level) { return Common::CMNGetKeyIndex(truck, level) + 1; }

bool hasGate(int truck, int level) { return std::ranges::count(Common::CMNGetKeyStations(truck), level); }

// Key and shifts of a level are saved apart and may disagree: a key once shown stays the player's. At a gate the map
// still has to show it: collected, it would mean that the gate is open.
void mendLevel(int truck, int level) {
  const int keyShifts = shiftsForKey(truck, level);
  // Enough shifts raise the key, and a collected key raises the shifts; nothing is lowered. With
  // the key in the second shift of a level without a gate, 2 shifts and KeyNone become
  // KeyCollected, while KeyCollected with 0 shifts becomes 2 shifts.
  if (getLevelKeyAnim(truck, level) < KeyAtGate && getTruckSubLevel(truck, level) >= keyShifts)
    setLevelKeyAnim(truck, level, hasGate(truck, level) ? KeyEarned : KeyCollected);
  if (getLevelKeyAnim(truck, level) >= KeyCollected && getTruckSubLevel(truck, level) < keyShifts)
    setTruckSubLevel(truck, level, keyShifts);
}

void unlockByKeys(int truck) {
  if (!isUnlocked(truck) && getAllCollectedKeys() >= Common::getRequiredKeyToUnlockTruck(truck))
    setTruckStatus(truck, 1);
}

// False: there is no table to compare with.
bool setUp(int truck) {
  Common::CMNCfgOnLevelScreen(truck, false);  // a truck's first time clears it: not after it was mended
  // For a truck without a table the key shifts would come from whatever table is current, so
  // callers skip it.
  return trucks::table(truck) != nullptr;
}

// The cloud needn't hear again of what stays as it is.
void keep(const Setting<int>& progress, int value, int truck) {
  if (progress.get() == value) return;
  progress = value;
  saveDue.IsUpdateTDataBase.insert(truck);
}

}  // namespace

void setTruckStatus(int truck, int status) {
  // Looks at the old status, so it must come before the write: a truck going from 1 to 0 still
  // gets its flag.
  if (getTruckStatus(truck) >= 1 || status == 1) key::ISFirebaseEventSent(truck) = true;
  key::HsetTruckStatus(truck) = status;
  saveDue.IsUpdateGDataBase = true;
}
int getTruckStatus(int truck) { return key::HsetTruckStatus(truck); }

void setTruckLevels(int truck, int count) { key::TruckLevels(truck) = count; }
int getTruckLevels(int truck) {
  const int count = key::TruckLevels(truck);
  // Without a saved count the built-in one answers. Outside 1 to TruckCount there is no entry to
  // read, so the saved value is returned as it is.
  return count > 0 || truck < 1 || truck > TruckCount ? count : truckLevels[truck - 1];
}

void setReachLevel(int truck, int level) {
  // With 20 levels and level 5 reached, 3 leaves it at 5 and 25 makes it 20.
  keep(key::HsetReachLevel(truck), std::min(std::max(level, getReachLevel(truck)), getTruckLevels(truck)), truck);
}
int getReachLevel(int truck) { return std::min<int>(key::HsetReachLevel(truck), getTruckLevels(truck)); }
int getReachLevelLocal(int truck) { return getReachLevel(truck); }

int getReachLevelGlobal() {
  for (auto truck = TruckSequence.rbegin(); truck != TruckSequence.rend(); ++truck)
    if (isUnlocked(*truck)) return getReachLevel(*truck) + getLevelNumPref(*truck);
  return 0;
}

int getTruckIndex(int truck) {
  const auto found = std::ranges::find(TruckSequence, truck);
  return found == TruckSequence.end() ? 0 : int(found - TruckSequence.begin());
}

// If a truck's first level is global number 41, 40 levels come before it. Numbers above TruckCount
// count as the last truck.
int getLevelNumPref(int truck) { return truck < 1 ? 0 : TruckStartLevelNum(std::min(truck, TruckCount)) - 1; }

void setTruckSubLevel(int truck, int level, int shifts) { keep(key::TruckSubLevels(truck, level), shifts, truck); }
int getTruckSubLevel(int truck, int level) { return key::TruckSubLevels(truck, level); }

void setLevelKeyAnim(int truck, int level, int state) { keep(key::TruckLevelKeyAnim(truck, level), state, truck); }
int getLevelKeyAnim(int truck, int level) { return key::TruckLevelKeyAnim(truck, level); }

void repairTruckProgress() {
  for (const int truck : TruckSequence) {
    if (!isUnlocked(truck)) setTruckStatus(truck, 0);
    setReachLevel(truck, 1);
    unlockByKeys(truck);
    if (!isUnlocked(truck) || !setUp(truck)) continue;
    for (int level = 1; level <= getTruckLevels(truck); ++level) mendLevel(truck, level);
  }
  setTruckStatus(TruckSequence.front(), 1);
}

void setDataAfterSignIN() {
  if (key::isDataSetAfterSignIN) return;
  for (const int truck : TruckSequence) {
    unlockByKeys(truck);
    if (!isUnlocked(truck) || !setUp(truck)) continue;
    // The next truck takes as many keys as there are levels before it, so once it is open all keys
    // here count as collected. They are set before mendLevel, which then fills up the shifts.
    const bool finished = isUnlocked(truck + 1);
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
      if (finished) setLevelKeyAnim(truck, level, KeyCollected);
      mendLevel(truck, level);
      if (getLevelKeyAnim(truck, level) != KeyNone) setReachLevel(truck, level);
    }
  }
  setUp(current.RunningTruck);  // its customers may be ordering just now
  key::isDataSetAfterSignIN = true;
}
