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
#include "engine/files.h"
#include "engine/format.h"
#include "engine/pictures.h"
#include "hub/services.h"

// A truck's name, its pictures, and the way to its level map.
namespace {

struct About {
  const char* name;
  float packSize;  // MB
};
constexpr About trucksByNumber[TruckCount] = {{"Waffle", 1.9f},
                                              {"Cake", 1.8f},
                                              {"Grilled Steak", 1.6f},
                                              {"Meat", 2.6f},
                                              {"Pie", 2.8f},
                                              {"Sandwich", 3.4f},
                                              {"Waffle Icecream", 2.9f},
                                              {"Burger", 3.1f},
                                              {"Chicken", 3.1f},
                                              {"Tomato Soup", 2.7f},
                                              {"Wrapped Chicken", 2.7f},
                                              {"Potato Spiral", 3.1f},
                                              {"Easter Bento", 3},
                                              {"Bread", 3},
                                              {"Biryani", 3.2f},
                                              {"Tart", 3.4f},
                                              {"Glazed Ham", 3},
                                              {"Salmon Fish", 3.1f},
                                              {"Sour Pork", 2.8f},
                                              {"Crispy Chicken", 3},
                                              {"Peking Duck", 2.3f},
                                              {"Fish Curry", 3.6f},
                                              {"Moonfils", 3.3f},
                                              {"Dal Baati", 3.2f},
                                              {"Wrapped Chicken", 3},
                                              {"Crab", 3.7f},
                                              {"Tacos", 2.6f},
                                              {"BBQ", 2.7f},
                                              {"Fried Fish", 2.9f},
                                              {"Bento", 2.6f},
                                              {"Schezler", 3.3f},
                                              {"Shrimp", 3.2f},
                                              {"Meat", 3.7f},
                                              {"Turtle Burger", 2.7f},
                                              {"Ham Meat", 2},
                                              {"BBQ Meat", 2.4f},
                                              {"Fish", 2.2f},
                                              {"Corn Dog", 2.7f},
                                              {"Sea Food", 4.8f},
                                              {"Beef Wellington", 4},
                                              {"Earth Day", 3.3f}};
static_assert(trucksByNumber[TruckCount - 1].name, "each truck needs its row");

bool canEnter(int truck) { return getTruckStatus(truck) == 1 && isTruckDownloaded(truck); }

}  // namespace

bool isTruckDownloaded(int truck) {
  if (truck < 1 || truck > TruckCount) return false;
  return !TruckNumberDownloadable(truck) || key::TruckPack(truck);
}

float getTruckDownloadSize(int truck, bool all) {
  if (!all) return isTruckDownloaded(truck) || truck < 1 || truck > TruckCount ? 0 : trucksByNumber[truck - 1].packSize;
  float size = 0;
  for (const int each : TruckSequence) size += getTruckDownloadSize(each, false);
  return size;
}

namespace Common {

std::string getTruckName(int truck) {
  return truck >= 1 && truck <= TruckCount ? trucksByNumber[truck - 1].name : "Truck";
}

int getReachTruck() {
  const auto last =
      std::find_if(TruckSequence.rbegin(), TruckSequence.rend(), [](int truck) { return getTruckStatus(truck) == 1; });
  return last == TruckSequence.rend() ? 1 : *last;
}

int getRequiredKeyToUnlockTruck(int truck) { return getLevelNumPref(truck); }
std::string getDownloadFileName(int truck) { return key::TruckPack(truck).key; }

bool loadTruckResource(int truck) {
  if (key::ResLoaded(truck)) return true;
  const std::string sheet = format("RZ1Truck%d_1.plist", truck);
  if (!files::exists(sheet) || !files::exists(format("RZ1Truck%d_1.pvr.ccz", truck))) {
    key::TruckPack(truck) = false;  // offers the download again
    return false;
  }
  pictures::loadSheet(sheet);
  key::ResLoaded(truck) = true;
  return true;
}

void navigateToLevelScreenCommon(int truck) {
  checkForAutoCollectedKeys();
  if (auto map = trucks::map(truck)) director::replace(std::move(map));
}

void navigateToLevelScreenWithDownload(int truck, Node* node) {
  if (!isTruckDownloaded(truck)) {
    return download.isDownloadStart ? hub::openPopup(screens::DownloadRunning)
                                    : hub::openPopup(screens::DownloadAsk, truck);
  }
  node->run(sequence(wait(0.2f), call([truck] { current.RunningTruck = truck; }), leaveForMap(node, 4)));
}

void RedirectToRunningWorld() {
  const auto last = std::find_if(TruckSequence.rbegin(), TruckSequence.rend(), canEnter);
  current.RunningTruck = last == TruckSequence.rend() ? 1 : *last;
  if (const int next = std::max<int>(key::AutoDownloadWhichTruck, 0) - 1; next >= 0) {  // saved as one more
    download.AutoDownloadWhichTruck = next;
    if (canEnter(next)) current.RunningTruck = next;
  }
  loadTruckResource(current.RunningTruck);
  navigateToLevelScreenCommon(current.RunningTruck);
}

}  // namespace Common
