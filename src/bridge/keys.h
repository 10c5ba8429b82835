#pragma once

#include "core/app_keys.h"
#include "core/keys.h"

// Saved values that pass between the host and the screens. The host reads and writes some of them too.
namespace key {

// ---- ads
inline const Setting<std::string> TempItem{"TempItem"};  // the flag that the running video will raise
inline const Setting<int> UserWatchAdCount{"UserWatchAdCount"}, UGameWatchAd{"UGameWatchAd"},
    FullAdCloseCounter{"FullAdCloseCounter"};
inline const Setting<bool> IsOpenAdNeedToDisplay{"IsOpenAdNeedToDisplay"}, IsFullAdClose{"IsFullAdClose"},
    IsOnlyISAds{"IsOnlyISAds"},  // the second channel shows all ads
    IsironsourceRewardLoaded{"IsironsourceRewardLoaded"}, isSmallAdLoaded{"isSmallAdLoaded"},
    isAdColonyAdAvailable{"isAdColonyAdAvailable"},
    IsRewardedVideoDisplayFromService{"IsRewardedVideoDisplayFromService"},
    isAdLoadFirstTimeAtLevelFromService{"isAdLoadFirstTimeAtLevelFromService"};

// ---- purchases
inline const Settings<std::string, int> TotalInAppClicked{"Truck%d_TotalInAppClicked"};

// ---- sign-in
inline const Setting<bool> ISFacebookLogin{"ISFacebookLogin"}, ISFacebookFirstLogin{"ISFacebookFirstLogin"},
    ISFacebookFriendsFetch{"ISFacebookFriendsFetch"}, IsFBUserFriendsUpdating{"IsFBUserFriendsUpdating"},
    SetProfilePICForceFully{"SetProfilePICForceFully"};
inline const Settings<bool, const char*> HasRecord{"%s_HasRecord"};  // an account's online record has come once

// ---- files
inline const Setting<bool> isFileDownloadSuccess{"isFileDownloadSuccess"}, isObbLoaded{"isObbLoaded"};

}  // namespace key
