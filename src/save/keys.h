#pragma once

#include "core/app_keys.h"
#include "core/keys.h"

// Saved values of the cloud save and the online store.
namespace key {

inline const Setting<std::string> UserLoginID{"UserLoginID"}, AppleUserID{"AppleUserID"},
    AppleUserEmail{"AppleUserEmail"};
inline const Setting<bool> isReadAllOnc{"isReadAllOnc"},   // the global document was read in this run
    isLoadedDataFromDocument{"isLoadedDataFromDocument"},  // any document ever came
    CheckLoginOnce{"CheckLoginOnce"}, IsDataSyncSuccess{"IsDataSyncSuccess"};
inline const Setting<int> HUDFBLoginReward{"HUDFBLoginReward_"};

// Goods that wait in the news, and how many of them were collected since the cloud last heard of it.
inline const Setting<int> RedeemCoin{"RedeemCoin"}, RedeemDiamond{"RedeemDiamond"}, RedeemCoinNew1{"RedeemCoinNew1"},
    RedeemDiamondNew1{"RedeemDiamondNew1"};

// By truck: its statistics are complete and wait to be sent.
inline const Settings<bool, int> isTestingDocSaveCmplt{"isTestingDocSaveCmplt_%d"};

inline const Setting<int> UserLeaderboardOpenCounter{"UserLeaderboardOpenCounter"};
inline const Setting<std::string> MapValueUpdate{"MapValueUpdate"};  // names the counter of the next online write
inline const Setting<bool> isUserLeave{"isUserLeave"};
inline const Setting<std::string> TeamChatListner{"TeamChatListner"}, PeronalChatListner{"PeronalChatListner"};

}  // namespace key
