/*
 * Decides whether a truck's pictures are here, loads them, and leads to its map. A truck counts as
 * downloaded if it needs no pack or its pack is marked as present; loading can take that mark back
 * when the sheet has gone. fetchTruck joins both checks and opens a popup if either fails.
 * RedirectToRunningWorld chooses a truck that passes canEnter, or truck 1 if there is none, and
 * shows its map.
 */
#include <algorithm>

#include "bridge/state.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "engine/director.h"
#include "engine/format.h"
#include "engine/pictures.h"
#include "hub/services.h"

// A truck's name, its pictures, and the way to its level map.
namespace {

std::string sheetOf(int truck) { return format("RZ1Truck%d_1.plist", truck); }

// Only a pack that once brought a sheet can lose it: those of earlier versions had none.
const Settings<bool, int> HadSheet{"HadSheet_%d"};

bool canEnter(int truck) { return getTruckStatus(truck) == 1 && isTruckDownloaded(truck); }

}  // namespace

bool isTruckDownloaded(int truck) {
  if (truck < 1 || truck > TruckCount) return false;
  return !TruckNumberDownloadable(truck) || key::TruckPack(truck);
}

float getTruckDownloadSize(int truck, bool all) {
  if (!all) return isTruckDownloaded(truck) ? 0 : trucks::facts(truck).pack;
  float size = 0;
  // With `all` false the call gives the size of one truck, and 0 for one that is already here, so
  // only what is missing adds up.
  for (const int each : TruckSequence) size += getTruckDownloadSize(each, false);
  return size;
}

namespace Common {

std::string getTruckName(int truck) { return trucks::facts(truck).name; }

int getReachTruck() {
  const auto last =
      std::find_if(TruckSequence.rbegin(), TruckSequence.rend(), [](int truck) { return getTruckStatus(truck) == 1; });
  return last == TruckSequence.rend() ? 1 : *last;
}

int getRequiredKeyToUnlockTruck(int truck) { return getLevelNumPref(truck); }
std::string getDownloadFileName(int truck) { return key::TruckPack(truck).key; }

bool loadTruckResource(int truck) {
  pictures::loadSheet(sheetOf(truck));
  const bool drawn = pictures::isLoaded(sheetOf(truck));
  // Four things must hold before a pack counts as lost: no sheet now, a truck that is
  // downloadable, a sheet seen earlier, and no load noted in ResLoaded. Otherwise a missing sheet
  // is accepted and the truck counts as loaded.
  if (!drawn && TruckNumberDownloadable(truck) && HadSheet(truck) && !key::ResLoaded(truck)) {
    key::TruckPack(truck) = false;  // offers the download again
    HadSheet(truck) = false;
    return false;
  }
  if (drawn) HadSheet(truck) = true;
  key::ResLoaded(truck) = true;
  return true;
}

void navigateToLevelScreenCommon(int truck) {
  checkForAutoCollectedKeys();
  // Without a map the present scene stays.
  if (auto map = trucks::map(truck)) director::replace(std::move(map));
}

bool fetchTruck(int truck) {
  // The order matters: loading is tried only for a truck that counts as downloaded, and if it
  // fails the player gets the popup as well.
  if (isTruckDownloaded(truck) && loadTruckResource(truck)) return true;
  if (download.isDownloadStart)
    hub::openPopup(screens::DownloadRunning);
  else
    hub::openPopup(screens::DownloadAsk, truck);
  return false;
}

void navigateToLevelScreenWithDownload(int truck, Node* node) {
  if (!fetchTruck(truck)) return;
  // The truck is captured by value because the call runs 0.2 seconds later, after this function
  // has returned. It must be set before leaveForMap takes its turn.
  node->run(sequence(wait(0.2f), call([truck] { current.RunningTruck = truck; }), leaveForMap(node, 4)));
}

void RedirectToRunningWorld() {
  const auto last = std::find_if(TruckSequence.rbegin(), TruckSequence.rend(), canEnter);
  current.RunningTruck = last == TruckSequence.rend() ? 1 : *last;
  // A saved 6 means truck 5, and a saved 0 gives -1, which means none. The number is handed to the
  // download even if the truck can't be entered yet.
  if (const int next = key::AutoDownloadWhichTruck - 1; next >= 0) {  // saved as one more
    download.AutoDownloadWhichTruck = next;
    if (canEnter(next)) current.RunningTruck = next;
  }
  navigateToLevelScreenCommon(current.RunningTruck);
}

}  // namespace Common
