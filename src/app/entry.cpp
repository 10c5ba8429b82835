/*
 * Leads from the start of the game into the first kitchen or to the map. RedirectInPlayArea
 * prepares what play needs and calls StartPlayFromEntry, which looks at the progress on the first
 * truck and queues the loading screen and the next scene. The choice of truck and level travels in
 * the shared current, so it is set before the waiting begins.
 */
#include "app/entry.h"

#include <algorithm>
#include <cstdlib>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/economy.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/loading.h"
#include "core/ui/text.h"
#include "engine/format.h"
#include "engine/node.h"
#include "engine/pictures.h"
#include "events/services.h"
#include "play/level/services.h"

namespace {

// "1.4.12" -> 1412
int versionNumber(std::string version) {
  std::erase(version, '.');
  // atoi stops at the first character that isn't a digit and gives 0 for an empty text: "1.4b"
  // becomes 14.
  return std::atoi(version.c_str());
}

void rememberVersion() {
  const int version = versionNumber(device.CurrentVersion);
  // The install version is written once; later runs change only the playing version.
  if (!key::isFirstVersionSet) {
    key::UGameInstallVersion = version;
    key::isFirstVersionSet = true;
  }
  key::UGamePlayingVersion = version;
}

bool isBeforeFirstLevel() {
  const int truck = TruckSequence[0];
  // Still at level 1 with no sub level behind it. As soon as one is finished, the entry leads to
  // the map.
  return getReachLevel(truck) == 1 && getTruckSubLevel(truck, 1) == 0;
}

void chooseFirstLevel() {
  const int truck = TruckSequence[0];
  current.RunningTruck = truck;
  current.WhichLevel = current.WhichSubLevel = 1;
  Common::CMNCfgOnLevelScreen(truck, true);
  Common::CMNSetLevelTarget(1, 1);
  // The precision pads to two digits: truck 1 gives LS_T_01_01_01.
  const std::string name = format("LS_T_%.2d_%.2d_%.2d", truck, 1, 1);
  demoClass::sendTruckDataStar(name, 0);
  demoClass::sendGameAnalytics(name, 0);
  key::isTestingDocSave(truck) = true;
}

}  // namespace

void PrepareGameEntry() {
  demoClass::checkAutoTime();
  demoClass::checkNotificationSetting();
  loadingScreens.LoadingTextStep = 0;
  account.IsSignInRunning = account.isDataSyncFirstTime = false;
  getBotPlayerNameList();
  bonusLevel.IsBonusLevelEnable = false;
  if (isSettingNotificationEnable()) demoClass::AddDynamicAppShortCut(7, MultiLanguage("Notification Remove"));
  demoClass::AddDynamicAppShortCut(8, MultiLanguage("Send Bug"));
  rememberVersion();
  pictures::loadSheet("RZ1Common_UI-Extra.plist");  // the loading screen would have to wait for it
}

void RedirectInPlayArea(Node* splash) {
  PrepareGameEntry();
  demoClass::SetupAppUpdate();
  demoClass::loadVideoAd();
  demoClass::sendTruckDataStar("RZ1_PlayButton_Clicked", 0);
  StartPlayFromEntry(splash, splash, 0.2f, 3);
}

void StartPlayFromEntry(Node* steps, Node* screen, float before, float loading) {
  const bool first = isBeforeFirstLevel();
  current.RunningTruck = Common::getReachTruck();  // most likely the next map: read while the loading screen shows
  // Comes after the line above, since it replaces the running truck with the first one.
  if (first) chooseFirstLevel();
  // The lambda keeps the bare pointer, so screen has to live until the first wait is over, and
  // steps until the second is.
  steps->run(sequence(wait(before), call([screen] {
                        current.isNavigateToLevelScreen = false;
                        openLoadingScreen(screen);
                      }),
                      wait(first ? loading : 4), call(first ? enterKitchen : Common::RedirectToRunningWorld)));
}
