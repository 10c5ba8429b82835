/*
 * Declares the saved values that the core shares, each bound to the name under which it is stored.
 * A Setting is one value; Settings is a family whose numbers fill the %d in the name, so
 * key::isTimerShow(3) belongs to "isTimerShow_3". The objects are const, yet assigning to them
 * changes the stored value. Braces after a name give the range of the value. Changing a name or
 * the order of its numbers would cut players off from what they have saved.
 */
#pragma once

#include <string>

#include "core/settings.h"

// The core's saved values. Odd spellings are saved data and names in the cloud: leave them.
namespace key {

// ---- wallet
inline const Setting<int> HGameCoin{"HGameCoin", {0}}, HGameDiamond{"HGameDiamond", {0}},
    HGameHearts{"HGameHearts", {0}};
// Without a range, unlike the balances above: these fall below 0 when more was gained than spent.
inline const Setting<int> HGameCoinUpdateNew1{"HGameCoinUpdateNew1"}, HGameDiamondUpdateNew1{"HGameDiamondUpdateNew1"},
    HGameHeartsUpdateNew1{"HGameHeartsUpdateNew1"};

// ---- timers, lives and boosters, by slot or booster id
inline const Settings<int, int> SaveTimerSavedYear{"SaveTimerSavedYear%d"},
    SaveTimerSavedMonth{"SaveTimerSavedMonth%d"}, SaveTimerSavedMonthOfTheDay{"SaveTimerSavedMonthOfTheDay%d"},
    SaveTimerSavedHour{"SaveTimerSavedHour%d"}, SaveTimerSavedMin{"SaveTimerSavedMin%d"},
    SaveTimerSavedSec{"SaveTimerSavedSec%d"}, SaveTimerSavedTimeStamp{"SaveTimerSavedTimeStamp%d"},
    SaveTimerTrueStart{"SaveTimerTrueStart%d"};  // 0: the one above
// Whether a slot runs. It stays true after the time is over, until something stops the slot.
inline const Settings<bool, int> isTimerShow{"isTimerShow_%d"};
// The clock at the last look at any timer, in seconds. A present time below it means that the
// clock was set back.
inline const Setting<double> LatestTimeSeen{"LatestTimeSeen"};
// At most a year, 525600 minutes, for infinite lives and boosters alike.
constexpr Range<int> minutes{0, 365 * 24 * 60};
inline const Setting<int> InfiniteHeartBoosterTime{"InfiniteHeartBoosterTime", minutes};
// Both go by booster id, but the first is a number of pieces and the second is in minutes.
inline const Settings<int, int> BoosterCount{"BoosterCount_%d", {0, 1000000}},
    InfiniteTimerBooster{"InfiniteTimerBooster%d", minutes};
// At least 1, so even a damaged value leaves room for a candy.
inline const Setting<int> HCandyStorage{"HCandyStorage", {1, 1000}};

// ---- trucks, by truck; then level or item
inline const Settings<int, int> HsetTruckStatus{"HsetTruckStatus_%d", {0, 1}},
    HsetReachLevel{"HsetReachLevel_%d", {0, 100}}, TruckLevels{"TruckLevels_%d", {0, 100}};
// Two numbers, the truck first: truck 2 and level 7 make "TruckSubLevels_2_7".
inline const Settings<int, int, int> TruckSubLevels{"TruckSubLevels_%d_%d", {0, 100}},
    TruckLevelKeyAnim{"TruckLevelKeyAnim_%d_%d"};
// The level may be -1, below the 0 at which other ranges here begin.
inline const Settings<int, int, int> ItemLevel{"ItemLevel_%d_%d", {-1, 100}}, ItemUnlockAt{"Item_%d_%d_Unlock_At"};
// Three numbers: the truck, the item and a last one for the upgrade.
inline const Settings<int, int, int, int> ItemUpgradeAt{"Item_%d_%d_Upgrade_At_%d"};
// The name of TruckPack looks like a file's, but what is saved under it is a yes or no.
inline const Settings<bool, int> ISFirebaseEventSent{"ISFirebaseEventSent_T%d"}, TruckInitOnce{"Truck_%d_InitOnce"},
    checkForAutoCollectedKeys{"checkForAutoCollectedKeys_%d"}, ResLoaded{"ResLoaded_%d"},
    TruckPack{"RZ1NewTruck%d.zip"};
inline const Settings<bool, int, int> HintForItems{"HintForItems_%d_%d"};
inline const Settings<int, int> UpgradeCoinSpend{"UpgradeCoinSpend_%d"}, UpgradeDiamondSpend{"UpgradeDiamondSpend_%d"};
// One sum for all trucks, whereas the two above are kept for each.
inline const Setting<int> UpgradeSpendCoinLevelWise{"UpgradeSpendCoinLevelWise"},  // since the last map
    UpgradeSpendDiamondLevelWise{"UpgradeSpendDiamondLevelWise"};
inline const Setting<int> AutoDownloadWhichTruck{"AutoDownloadWhichTruck", {0, 100}};
inline const Setting<bool> isDataSetAfterSignIN{"isDataSetAfterSignIN"};

// ---- what an early version saved
inline const Settings<int, int> LevelFinishedVaviRored{"LevelFinishedVaviRored%d"};
inline const Settings<bool, int> VaviRoredOpen{"VaviRoredOpen%d"}, IsOldFlowUserDataDone{"IsOldFlowUserDataDone%d"},
    TruckDataLoadDone{"TruckDataLoadDone_%d"};
inline const Setting<int> GameTotalCoin{"GameTotalCoin"}, GameTotalDiamond{"GameTotalDiamond"};

// ---- purchases and switches
inline const Setting<int> InAppQuantity{"InAppQuantity"};
inline const Setting<bool> isInAppRunning{"isInAppRunning"}, IsCMNGiftOpen{"IsCMNGiftOpen"},
    Setting_HintEnable{"Setting_HintEnable"}, Setting_NotificationEnable{"Setting_NotificationEnable"},
    isUserEligibleForEvent{"isUserEligibleForEvent"};

// ---- how the player plays
inline const Setting<int> UserInPurchaseCount{"UserInPurchaseCount"},
    UserSessionWatchAdCount{"UserSessionWatchAdCount"}, WhichAdUserFirebaseEvent{"WhichAdUserFirebaseEvent"},
    UserMinLevelPlayTime{"UserMinLevelPlayTime"}, UserMaxLevelPlayTime{"UserMaxLevelPlayTime"},
    UserLevelSCUsed{"UserLevelSCUsed"};
inline const Setting<std::string> AdUserCategoryEvent{"AdUserCategoryEvent"};
inline const Settings<bool, int> IsUserCategoryFirebaseEventDone{"IsUserCategoryFirebaseEventDone_%d"};
// Written through setBestValueForPlayTime, which lets it only rise; a direct assignment would get
// round that.
inline const Setting<int> BestValueForPlayTime{"BestValueForPlayTime"};
// The number is the mark's place in the list, from 0, not its minutes: with the standard marks, 3
// is the one at 60 minutes. Inserting a mark would hand saved claims to its neighbours.
inline const Settings<bool, int> isPTRewardClaimed{"isPTRewardClaimed_%d"},
    isEligleForPTReward{"isEligleForPTReward%d"};                  // may be claimed, by mark
inline const Setting<int> MaxLevelWinStreak{"MaxLevelWinStreak"},  // the present one
    MaxLevelWinStreakCountinue{"MaxLevelWinStreakCountinue"};      // the best

// ---- the player's profile
inline const Setting<std::string> UserSlogan{"UserSlogan"};
inline const Setting<int> UserGender{"UserGender"}, UserZodiacSign{"UserZodiacSign"};
// A double, like LatestTimeSeen, so that it isn't bound to the 32 bits of an int.
inline const Setting<double> GameInstallTime{"GameInstallTime"};
inline const Setting<bool> isTimeSet{"isTimeSet"};

// ---- events, by number
inline const Settings<bool, int> IsEventActivated{"IsEvent%d_Activated"}, IsEventDisable{"IsEvent%d_Disable"};
inline const Setting<int> CoinHuntWhichDay{"CoinHuntWhichDay"},
    MiniGame_Button_TotalSeconds{"MiniGame_Button_TotalSeconds", {0}};

}  // namespace key
