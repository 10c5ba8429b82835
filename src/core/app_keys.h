#pragma once

#include <string>

#include "core/settings.h"

// What start-up, settings and the common popups save, beside core/keys.h.
namespace key {

// ---- sound and language
inline const Setting<bool> SetFirstTimeMusicVolume{"SetFirstTimeMusicVolume"}, IsGamePauseonAds{"IsGamePauseonAds"};
inline const Setting<float> Setting_music{"Setting_music"}, Setting_effects{"Setting_effects"};
inline const Setting<int> HLanguageID{"HLanguageID"};
inline const Setting<bool> IsLanguageChosen{"IsLanguageChosen"};  // by the player, on this phone

// ---- hints
inline const Setting<bool> IsAllHintSkipped{"IsAllHintSkipped"};
inline const Settings<bool, int> BoosterFreeCollect{"BoosterFreeCollect%d"};

// ---- asked once, or not again
inline const Setting<bool> NTFRewardCollected{"NTFRewardCollected"}, isNotificationOpen{"isNotificationOpen"},
    RateusOpenOnce{"RateusOpenOnce"}, isRateUSDntAsk{"isRateUSDntAsk"}, ValidForAutoShare{"ValidForAutoShare"},
    DontAskAgainRateus{"DontAskAgainRateus"};

// ---- full-screen advertisements
inline const Setting<int> FullAdCTR{"FullAdCTR"};  // above 0: the player has got somewhere
inline const Setting<bool> IsAdDisplayed{"IsAdDisplayed"}, IsAdLoadReqFirstTime{"IsAdLoadReqFirstTime"};

// ---- start-up: what was done once an install
inline const Setting<bool> isFirstStart{"isFirstStart"}, IsDataSetForUProfile{"IsDataSetForUProfile"},
    isTouchModeSet{"isTouchModeSet"}, isFirstVersionSet{"isFirstVersionSet"},
    isLanguagePopupOpen{"isLanguagePopupOpen"}, ActiveDailyChallenge{"ActiveDailyChallenge"};
inline const Settings<bool, int> ISGAMEINSTALLTIME{"ISGAMEINSTALLTIME%d"}, isTestingDocSave{"isTestingDocSave_%d"};
inline const Setting<int> UGameInstallVersion{"UGameInstallVersion"}, UGamePlayingVersion{"UGamePlayingVersion"},
    TouchModeTap{"TouchModeTap"}, ChangeDailyReward{"ChangeDailyReward"},
    PrevDaySaveDailyReward{"PrevDaySaveDailyReward"}, CurrentAccessDay{"CurrentAccessDay", {0, 100}},
    VarDecrease2Hours_Lollipop{"VarDecrease2Hours_Lollipop"}, OfferPopupCounter{"OfferPopupCounter"},
    ETEventCount{"ETEventCount"};

// ---- start-up: what each run begins with
inline const Setting<bool> isSavedUserData{"isSavedUserData"}, GiveLoginReward{"GiveLoginReward"},
    IsAppOpenFirsTime_Spine{"IsAppOpenFirsTime_Spine"}, Ad_Gravity_Bottom{"Ad_Gravity_Bottom"},
    IsSilentlySignInOnce{"IsSilentlySignInOnce"};
inline const Setting<float> AdScaleRatio{"AdScaleRatio"};
inline const Setting<int> SpineResetData{"SpineResetData"}, SpineIndex{"SpineIndex"};
inline const Settings<int, int> LevelUsedBooster{"LevelUsedBooster%d"}, UIScreenHint{"UIScreenHint%d"};
inline const Setting<bool> isRewardPending{"isRewardPending"};
inline const Setting<bool> SpinWheelOpenSecondTime{"SpinWheelOpenSecondTime"};  // the free wheel opens by itself
inline const Setting<std::string> rewardString{"rewardString"}, UserPlayedGameTimeBucket{"UserPlayedGameTimeBucket"};

// ---- lives given to team mates
inline const Setting<int> UserTeamHelps{"UserTeamHelps"};
inline const Setting<bool> IsHeartHelpsSent{"IsHeartHelpsSent"};  // the count changed and isn't published yet

}  // namespace key
