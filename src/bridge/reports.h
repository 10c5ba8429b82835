#pragma once

#include <optional>
#include <string>
#include <utility>
#include <vector>

// What the host reports, on the game's thread: one function for each of its native methods. Most only keep the
// value; a screen looks for it in its update.
namespace AndroidJNI {
using Texts = std::vector<std::string>;

// One record of a delivery. Fields without a name are dropped on the way, missing values are empty.
struct Row {
  std::string id;
  std::vector<std::pair<std::string, std::string>> fields;
};
using Rows = std::vector<Row>;
using Fields = std::vector<std::pair<std::string, std::string>>;

// ---- cloud documents
void readDataCallback(const std::string& user, const std::string& document, const Texts& keys,
                      const std::vector<int>& values);

// ---- sign-in and friends
void SignInSuccessfully();
void SignOutSuccessfully();
void SignInCancelOrDone();
void GetSignedInAccountName(const std::string& name);
void FBUserDetails(const Fields& details);
void GetFBSignedInAccountName(const std::string& name);
void FBLoginUserDetails(const Fields& details);
void FBFriendUserDetails(const std::vector<std::vector<std::optional<std::string>>>& friends);

// ---- online users and teams
void LBUserDetails(const Rows& users);        // all of them
void LBUserUpdateDetails(const Rows& users);  // what changed
void LBCurrentUserUpdateDetails(const Rows& users);
void LBTeamDetails(const Rows& teams);
void LBTeamUpdateDetails(const Rows& teams);
void LBTeamRemoveDetails(const Texts& teams);

// ---- chats. A row holds one sender's messages.
void LBChatDetails(const Rows& rows);
void LBChatUpdateDetails(const Rows& rows);
void LBChatReadAllHeartReqest(const Rows& rows);
void LBGLBChatDetails(const Rows& rows);
void LBGLBChatUpdateDetails(const Rows& rows);
void LBGLBChatReadAllHeartReqest(const Rows& rows);
void LBPRSNLChatDetails(const Rows& rows);
void LBPRSNLChatUpdateDetails(const Rows& rows);
void LBPRSNLChatReadAllHeartReqest(const Rows& rows);

// ---- ads, purchases, analytics
void getReward();
void FullAdClosedCallback();
void InAppPurchased(const std::string& what);
void InAppPriceListCallback(const std::vector<std::optional<std::string>>& products,
                            const std::vector<std::optional<std::string>>& prices);
void FireBaseExitEventCall();

// ---- downloads and files
void getDownloadPercentage(const std::string& text);
void downloadFIleSuccess(const std::string& file);
void DownloadFinishCallback();
void downLoadCancelCallback(bool cancelled);
void getMountFilePath(const std::string& folder);

// ---- device
void GetNotchPixel(float pixels);
void ScaleMyView();
void ShowToast(const std::string& text);

// ---- tuning; values out of range give way to a safe one
void OfferExtraValue(int percent);
void BoosterRushAbValue(int seconds);
void MystryRewardABValue(int amount);
void EventUnlockABValue(const std::string& value);
void InAppABValue(const std::string& value);
void ComboABValue(const std::string& value);
void EventRDTimeABValue(const std::string& value);
}  // namespace AndroidJNI
