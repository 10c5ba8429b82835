/*
 * Brings the saved state to the point the rest of the game relies on. InitDefaultConfiguration
 * fills a new player's wallets, loads translations and hands over to LoadCommonPlists, which
 * welcomes the new player, resets the values of a run, applies one-time defaults and then sets up
 * trucks, challenges and offers. The steps share key::isFirstStart, which tells a new game from an
 * old one, so their order matters. Setting session.LoadDefaultPlistOnce announces that the state
 * is ready.
 */
#include "app/defaults.h"

#include <cmath>

#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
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
#include "core/sound.h"
#include "core/ui/controls.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "engine/pictures.h"
#include "events/cook_pass/season.h"
#include "hub/keys.h"
#include "hub/services.h"
#include "hub/shop/keys.h"
#include "play/level/keys.h"
#include "save/cloud.h"

namespace {

// What each run begins with, whatever the run before left.
void resetRun() {
  // The braced list holds copies of the settings, so each assignment has to reach the stored value
  // behind the copy.
  for (const Setting<bool>& off :
       {key::AutoOpenMiniGame, key::isInAppRunning, key::AutoVideoDiamondOnce, key::AutoVideoCoinOnce, key::isLevelFail,
        key::CheckIsNewVersionOfAppInstalled, key::IsAdLoadReqFirstTime, key::IsGamePauseonAds,
        key::IsSilentlySignInOnce, key::IsAllHintSkipped, key::isDataSetAfterSignIN, key::IsCMNGiftOpen,
        key::IsOnlyISAds})
    off = false;
  for (const Setting<bool>& on :
       {key::IsAdUseFirebaseEventNeed, key::isOpenTruckSelection, key::IsOpenAdNeedToDisplay, key::InAppOfferSequence})
    on = true;
  for (const Setting<int>& none : {key::OfferOnce, key::PlayedLevelForOffer, key::PlayedLevelForMystery,
                                   key::PlayedLevel, key::UserSessionWatchAdCount, key::StarterPackCounter})
    none = 0;
  key::InAppQuantity = 1;
  key::UserProfileReachTruck = -1;

  // Saved, and read by nobody here.
  for (const char* off :
       {"IsLeaderBoardResLoad", "IsAllEventResLoad", "isDownloadPopupOpen", "isEventOpenOnce", "IsAppOpenAdShowing"})
    store::set(off, false);
  for (const char* on : {"isAppOpenAdDisplay", "isNativeAdDisplay"}) store::set(on, true);
}

// Clears marks that an earlier run may have saved, so each truck in the sequence counts as not
// loaded.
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
  // True means that the first start has been dealt with, contrary to how it reads. Both
  // fillWallets and this function depend on it being false, so it must not be set before the
  // wallets are filled.
  key::isFirstStart = true;
  key::isLanguagePopupOpen = true;
  setDeviceLanaguge();
  SaveTimeCommon(slot::LifeRefill);
  // The day of the month. Both reward keys get the same one, so a new game begins with no day
  // between them.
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

// As they are: a game may follow a deleted one.
void keepVolumes() {
  // application::launch reads these back on later starts, once SetFirstTimeMusicVolume is set.
  key::Setting_music = volumes.music;
  key::Setting_effects = volumes.effects;
}

// Once an install, whatever else was saved by then.
void firstTime(const Setting<bool>& done, void (*what)()) {
  if (done) return;
  // Marked before the work starts, so the step can't be entered twice, and one that was cut short
  // isn't repeated.
  done = true;
  what();
}

// ---- every player

void LoadCommonPlists() {
  setGamePlayStarTime();
  setMostLives();
  if (!key::isFirstStart) welcome();
  // Read after welcome, where setDeviceLanaguge runs for a new player.
  LanguageID = key::HLanguageID;
  resetRun();
  demoClass::endThanks();  // the run before ended while its thanks were due
  noteBoosterStock();
  // Each of these steps has its own mark, apart from isFirstStart, so a save that lacks one of
  // them still gets that step alone.
  firstTime(key::ISGAMEINSTALLTIME(1), introduce);
  firstTime(key::IsDataSetForUProfile, startProfile);
  firstTime(key::SetFirstTimeMusicVolume, keepVolumes);
  firstTime(key::isTouchModeSet, [] { key::TouchModeTap = 2; });

  // Trucks count from 1 and truckLevels from 0: truck 3 takes entry 2. A truck number of 0 in the
  // sequence would index far outside the table. The repair that follows finds the level counts in
  // place.
  for (const int truck : TruckSequence) setTruckLevels(truck, truckLevels[size_t(truck) - 1]);
  repairTruckProgress();
  Common::checkOldFlowUserData();
  key::UIScreenHint(lesson::FirstLevel) = 1;

  CreateNewDailyChallange();
  renewSpecialOffer();
  setEventActive(4, true);
  AddAchivmentTarget();
}

}  // namespace

void InitDefaultConfiguration() {
  DataSave::forgetLeavingGame();
  for (const char* sheet : {"RZ1Common_UI-1.plist", "RZ1Common_UI-2.plist", "RZ1Common_UI-3.plist"})
    pictures::loadSheet(sheet);
  // Has to come before LoadCommonPlists: welcome sets isFirstStart there, and after that a new
  // player would get no coins, diamonds or hearts.
  if (!key::isFirstStart) fillWallets();
  key::isSavedUserData = false;
  key::GiveLoginReward = false;
  loadTranslations();
  forgetLoadedResources();
  key::Ad_Gravity_Bottom = true;
  key::AdScaleRatio = 1;
  LoadCommonPlists();
  // From here on the state counts as prepared: playScript leaves its waiting loop, and
  // warnIfUnsaved may show its alert.
  session.LoadDefaultPlistOnce = true;
  // Without a user id there is no account to ask about, and the state stays as prepared above.
  // With one, the save is read again after the defaults, not before them.
  if (account.UserID.empty()) return;
  AndroidJNI::GetSignedInAccountName(account.UserID);
  DataSave::readAgain();
}
