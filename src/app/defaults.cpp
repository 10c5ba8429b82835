#include "app/defaults.h"

#include <cmath>
#include <string>
#include <utility>

#include "bridge/host.h"
#include "core/account.h"
#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/profile.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/session.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/pictures.h"
#include "hub/services.h"

namespace {

// What each run begins with, whatever the run before left. The names belong to the screens that use them.
constexpr const char* offAtStart[] = {"AutoOpenMiniGame",     "isInAppRunning",       "AutoVideoDiamondOnce",
                                      "AutoVideoCoinOnce",    "isLevelFail",          "CheckIsNewVersionOfAppInstalled",
                                      "IsAdLoadReqFirstTime", "IsLeaderBoardResLoad", "IsAllEventResLoad",
                                      "IsGamePauseonAds",     "isReadAllOnc",         "IsSilentlySignInOnce",
                                      "IsAllHintSkipped",     "isDownloadPopupOpen",  "isDataSetAfterSignIN",
                                      "isEventOpenOnce",      "IsCMNGiftOpen",        "IsAppOpenAdShowing",
                                      "IsOnlyISAds"};
constexpr const char* onAtStart[] = {"IsAdUseFirebaseEventNeed", "isOpenTruckSelection", "IsOpenAdNeedToDisplay",
                                     "isAppOpenAdDisplay",       "isNativeAdDisplay",    "InAppOfferSequence"};
constexpr struct {
  const char* key;
  int value;
} countsAtStart[] = {{"OfferOnce", 0},          {"PlayedLevelForOffer", 0},   {"PlayedLevelForMystery", 0},
                     {"PlayedLevel", 0},        {"InAppQuantity", 1},         {"UserSessionWatchAdCount", 0},
                     {"StarterPackCounter", 0}, {"UserProfileReachTruck", -1}};

void resetRun() {
  for (const char* name : offAtStart) store::set(name, false);
  for (const char* name : onAtStart) store::set(name, true);
  for (const auto& count : countsAtStart) store::set(count.key, count.value);
}

void forgetLoadedResources() {
  key::SpineResetData = 1000;
  key::SpineIndex = 1;
  key::IsAppOpenFirsTime_Spine = false;
  for (const int truck : TruckSequence) key::ResLoaded(truck) = false;
}

// ---- a new player

// Noted as gained: who signs in later must not pay for what a new game's first lessons spent.
void fillWallets() {
  INCCoin(800);
  INCDiamond(50);
  INCHearts(5);
}

void welcome() {
  key::isFirstStart = true;
  key::isLanguagePopupOpen = true;
  setDeviceLanaguge();
  SaveTimeCommon(slot::LifeRefill);
  const int today = sysclock::local().tm_mday;
  key::ChangeDailyReward = today;
  key::PrevDaySaveDailyReward = today;
  key::CurrentAccessDay = 0;
  key::ActiveDailyChallenge = true;
  key::HCandyStorage = 1;
  key::VarDecrease2Hours_Lollipop = 0;
  key::OfferPopupCounter = 1;
  key::ETEventCount = 0;
  key::isUserEligibleForEvent = true;
  for (const int id : {booster::ExtraChance, booster::ExtraCustomer, booster::ExtraTime}) Common::addBooster(id, 3);
}

void introduce() {
  setPlayerName("User");
  setAvatarFrame(0);
  setAvatarPic(0);
  key::Setting_NotificationEnable = true;
  key::Setting_HintEnable = true;
}

void startProfile() {
  setGameInstallTime(std::floor(sysclock::seconds()));
  setUserGender(-1);
  setUserZodiac(-1);
}

// Once an install, whatever else was saved by then.
void firstTime(const Setting<bool>& done, void (*what)()) {
  if (done) return;
  done = true;
  what();
}

// ---- every player

void LoadCommonPlists() {
  if (std::exchange(session.LoadDefaultPlistOnce, true)) return;
  setGamePlayStarTime();
  TOTALMAXHEART = getTimerStatus(slot::CookPass) ? 8 : 5;
  if (!key::isFirstStart) welcome();
  LanguageID = key::HLanguageID;
  resetRun();
  demoClass::endThanks();  // the run before ended while its thanks were due
  for (int id = booster::ExtraCustomer; id <= booster::AutoServe; ++id)
    key::LevelUsedBooster(id) = Common::getBoosterCount(id);
  firstTime(key::ISGAMEINSTALLTIME(1), introduce);
  for (int day = 0; day < 100; ++day) getDailyRewardList(day);
  firstTime(key::IsDataSetForUProfile, startProfile);
  firstTime(key::isTouchModeSet, [] { key::TouchModeTap = 2; });

  key::GlobalData = false;
  for (const int truck : TruckSequence) {
    setTruckLevels(truck, truckLevels[size_t(truck) - 1]);
    key::TruckDoc(truck) = false;
  }
  repairTruckProgress();
  Common::checkOldFlowUserData();
  key::UIScreenHint(1011) = 1;

  CreateNewDailyChallange();
  renewSpecialOffer();
  setEventActive(4, true);
  AddAchivmentTarget();
}

}  // namespace

void InitDefaultConfiguration() {
  for (const char* sheet : {"RZ1Common_UI-1.plist", "RZ1Common_UI-2.plist", "RZ1Common_UI-3.plist"})
    pictures::loadSheet(sheet);
  if (!key::isFirstStart) fillWallets();
  key::isSavedUserData = false;
  key::GiveLoginReward = false;
  loadTranslations();
  forgetLoadedResources();
  key::Ad_Gravity_Bottom = true;
  key::AdScaleRatio = 1;
  LoadCommonPlists();
}
