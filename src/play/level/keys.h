#pragma once

#include "bridge/keys.h"
#include "save/keys.h"

// What the screens around a level save.
namespace key {

// ---- level start
inline const Setting<bool> isUpgradeDoneFirstTime{"isUpgradeDoneFirstTime"}, isLevelFail{"isLevelFail"};
inline const Setting<int> OfferOnce{"OfferOnce"};  // 1: a level was started
inline const Settings<int, int> StartScreenHint{"StartScreenHint%d"};
inline const Settings<bool, int> BoosterUnlocked{"Is%dBoosterUnlocked"};

// ---- a booster for a video, after a lost level
inline const Setting<bool> AdPlayEnable{"AdPlayEnable"}, AdplayVideo{"AdplayVideo"};
inline const Setting<int> AdPlayTimer{"AdPlayTimer"};  // seconds the offer lasts; 0: no end
inline const Setting<int> AdPlay_Video_StartTimeSeconds{"AdPlay_Video_StartTimeSeconds"};

// ---- second chance, by fail reason
inline const Settings<int, int> SCHowManyTime{"SCHowManyTime_%d"};  // the bundle to offer next
inline const Settings<bool, int> SC_Hint{"SC_Hint_%d"};
inline const Setting<bool> BTNWatchAd{"BTNWatchAd"};

// ---- level complete
inline const Setting<bool> DoubleCoins{"DoubleCoins"};
inline const Settings<int, int> LevelCompleteHint{"LevelCompleteHint%d"};
inline const Setting<int> StarterPackCounter{"StarterPackCounter"}, LevelPlayForNotify{"LevelPlayForNotify"},
    PlayedLevelForOffer{"PlayedLevelForOffer"}, PlayedLevelForMystery{"PlayedLevelForMystery"},
    PlayedLevel{"PlayedLevel"};
inline const Setting<int> HUDTopLevel{"HUDTopLevel"}, HUDReachTruck{"HUDReachTruck"},
    HUDReachTruckLevel{"HUDReachTruckLevel"};
inline const Setting<int> UGameReachTruck{"UGameReachTruck"}, UGameReachLevel{"UGameReachLevel"};
inline const Setting<bool> isUserPurchasedINAPP{"isUserPurchasedINAPP"};
inline const Setting<int> INApp_coin{"INApp_coin"}, INApp_diamond{"INApp_diamond"};

}  // namespace key
