#pragma once

#include <string>

#include "play/level/keys.h"

// What the hub's panel saves.
namespace key {

// ---- offers
inline const Setting<bool> isFirstTimeSetStarterPackID{"isFirstTimeSetStarterPackID"},
    AutoVideoCoinOnce{"AutoVideoCoinOnce"},        // this run's free coins were taken
    AutoVideoDiamondOnce{"AutoVideoDiamondOnce"};  // and diamonds

// ---- the level that the play button starts, and the one it took the place of
inline const Setting<int> PlayTempTruck{"PlayTempTruck"}, PlayTempLevel{"PlayTempLevel"},
    PlayTempSubLevel{"PlayTempSubLevel"}, PlayTempTruck2{"PlayTempTruck2"}, PlayTempLevel2{"PlayTempLevel2"},
    PlayTempSubLevel2{"PlayTempSubLevel2"};

// ---- popups that open by themselves: shown already, or still owed
inline const Setting<bool> FirstTimeRateUsOpen{"FirstTimeRateUsOpen"},
    IsFoodRushFirstTimeOpen{"IsFoodRushFirstTimeOpen"}, FirstTimeOpenEvent{"FirstTimeOpenEvent"},
    FirstTimeMysteryBoxOpen{"FirstTimeMysteryBoxOpen"},
    CheckIsNewVersionOfAppInstalled{"CheckIsNewVersionOfAppInstalled"};
inline const Settings<bool, int, int> IsNewACHPopupCalled{"IsNewACHPopupCalled_%d_%d"};  // achievement, stage
inline const Setting<bool> AppUpdateReward{"AppUpdateReward"}, WelComeScreenOpen{"WelComeScreenOpen"},
    WeeklyReward{"WeeklyReward"}, ShowInterNetPopup{"ShowInterNetPopup"}, isOpenTruckSelection{"isOpenTruckSelection"},
    AutoOpenMiniGame{"AutoOpenMiniGame"}, IsBoosterHintRemain{"IsBoosterHintRemain"},
    WatchAdDiamond1{"WatchAdDiamond1"};
inline const Setting<std::string> AppUpdateVersion{"AppUpdateVersion"};
inline const Setting<int> spinwheelbooster{"spinwheelbooster"};
inline const Setting<bool> IsFromQuitPopup{"IsFromQuitPopup"},
    IsPopupAutoOpenRunning{"IsPopupAutoOpenRunning"};  // only the host sets it

inline const Setting<bool> User7DayOver{"User7DayOver"};  // since the first start

// ---- of these the first closing is reported
inline const Setting<bool> isNoAdsAutoOpen{"isNoAdsAutoOpen"}, isEventUnlockAutoOpen{"isEventUnlockAutoOpen"},
    isFDAutoOpen{"isFDAutoOpen"};

// ---- the host's
inline const Setting<bool> IsInternetTimeRunning{"IsInternetTimeRunning"};
inline const Setting<bool> IsAdUseFirebaseEventNeed{"IsAdUseFirebaseEventNeed"};

// ---- events
inline const Setting<bool> CPEventStarted{"CPEventStarted"}, LavaQuestEventStarted{"LavaQuestEventStarted"},
    LavaQuestEventAutoOpen{"LavaQuestEventAutoOpen"}, IsSpinAvailable{"IsSpinAvailable"};
inline const Setting<double> MiniGame_Button_StartTimeSeconds{"MiniGame_Button_StartTimeSeconds", {0}};
inline const Setting<bool> IsMiniGameEnableFirstTime{"IsMiniGameEnableFirstTime"};

// ---- kitchen upgrades
inline const Settings<bool, int, int> RZ1_UpItemOpen{"RZ1_UpItemOpen_%d_%d"};  // its lock has come off; truck, item

}  // namespace key
