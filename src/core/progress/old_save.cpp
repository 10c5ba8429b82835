#include <algorithm>

#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"

// An early version of the game saved which trucks were open and how many levels of each were done. Whoever played a
// truck there has it complete here, with one more truck to go on.
namespace {

constexpr int slots = 41;

int trucksPlayed() {
  int played = 0;
  for (int slot = 0; slot < slots; ++slot) played += key::VaviRoredOpen(slot) && key::LevelFinishedVaviRored(slot) > 1;
  return played;
}

void raise(const Setting<int>& wallet, int total) {
  if (wallet < total) wallet = total;
}

void setUpAnew(int truck) {
  key::TruckInitOnce(truck) = false;
  current.RunningTruck = truck;
  Common::CMNCfgOnLevelScreen(truck, true);
}

void complete(int truck) {
  setUpAnew(truck);
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id)
    Common::setItemLevel(truck, id, int(Common::CMNGetItemDetails(id, truck).upgradePrice.size()));
  for (int id = plan.RecipeStart; id <= plan.RecipeEnd; ++id) Common::setItemLevel(truck, id, 1);
  for (int level = 1; level <= getTruckLevels(truck); ++level) {
    setLevelKeyAnim(truck, level, KeyCollected);
    setTruckSubLevel(truck, level, Common::CMNGetKeyIndex(truck, level) + 1);
  }
  setTruckStatus(truck, 1);
  setReachLevel(truck, getTruckLevels(truck));
}

}  // namespace

void Common::checkOldFlowUserData() {
  const auto done = key::IsOldFlowUserDataDone(0);
  if (done) return;
  const int played = trucksPlayed();
  if (played == 0) return;
  raise(key::HGameDiamond, key::GameTotalDiamond);
  raise(key::HGameCoin, key::GameTotalCoin);
  for (int i = 0; i < played; ++i) {
    if (key::TruckDataLoadDone(i)) continue;  // the last start got this far
    complete(TruckSequence[i]);
    key::TruckDataLoadDone(i) = true;
  }
  if (played < TruckCount) {
    const int next = TruckSequence[played];
    setUpAnew(next);
    setTruckStatus(next, 1);
    setReachLevel(next, 1);
  }
  done = true;
}
