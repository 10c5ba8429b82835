/*
 * Gives the host, cloud save and online functions harmless bodies so that the program links and
 * runs without their services. Void functions return at once, and nearly all the others return an
 * empty value: false, 0, an empty string or an empty list. No state is kept between calls, so a
 * setter has no effect on the getter that goes with it. No callback is called from here either, so
 * a caller that waits for one gets no answer. A replacement must match namespace, name and
 * parameter types exactly, or it counts as a different function and the weak one stays in use.
 */
#include "bridge/host.h"
#include "save/cloud.h"
#include "save/online.h"

// Weak definitions for what isn't built yet: each gives way to the real one at link time.
#define STANDIN [[gnu::weak]]

// The one function here that returns something from its arguments: the caller's own fallback text
// comes back as the price, so a label is not left blank unless the caller passed a blank one.
STANDIN std::string storePrice(const std::string&, const std::string& otherwise) { return otherwise; }

namespace demoClass {
STANDIN void sendTruckDataScreenView(const std::string&, const std::string&) {}
STANDIN void sendTruckDataStar(const std::string&, int) {}
STANDIN void sendGameAnalytics(const std::string&, int) {}
// Returns without playing anything or reporting a result, so no reward can follow from this call.
STANDIN void showVideoAd(const std::string&, const std::string&) {}
// The empty braces value-initialize the return type, here to false. Each item is reported as
// locked, whatever its name.
STANDIN bool isItemUnlock(const std::string&) { return {}; }
// False for either value of the flag. As isRewardVideoLoading is false too, a caller sees neither
// a video ready nor one on its way.
STANDIN bool isRewardVideoAvail(bool) { return {}; }
STANDIN bool isRewardVideoLoading() { return {}; }
STANDIN void loadVideoAd() {}
STANDIN void showLoadingBeforeISReward() {}
// Here false is the favourable answer, meaning memory is not low. For most of the other yes-or-no
// questions in this namespace false means unavailable.
STANDIN bool IsRAMMemoryLow() { return {}; }
STANDIN void loadFullScreenAdWhenNeeded() {}
STANDIN void ShowFullScreenAd() {}
STANDIN void SetAppOpenAdsNeedToDisplay(float) {}
STANDIN void showBannerAd() {}
STANDIN void hideBannerAd() {}
STANDIN void loadBannerAdsWhenNeeded() {}
STANDIN void Show_Small_Ad() {}
STANDIN void Hide_Small_Ad() {}
STANDIN bool Is_Small_Ad_Loaded() { return {}; }
// The flag is dropped, so Is_Small_Ad_Loaded still answers false after a call with true.
STANDIN void Small_Ad_Succesfully_Loaded(bool) {}
STANDIN bool isAdcolonyAdAvailable() { return {}; }
STANDIN void RevokeConsent() {}
STANDIN bool IsShowRevokeConsent() { return {}; }
STANDIN void getInApp(int) {}
STANDIN void OpenSubscription(const std::string&) {}
// Starts no purchase and calls neither openThanksPopup nor ShowPurchaseFail. checkInApp goes on
// answering false afterwards.
STANDIN void PurchaseInApp(const std::string&) {}
STANDIN bool checkInApp(const std::string&) { return {}; }
STANDIN void SetupInApp() {}
STANDIN void openThanksPopup(const std::string&, const std::string&) {}
STANDIN void signIn() {}
STANDIN void SilentSignIN() {}
STANDIN void signOut() {}
STANDIN void FBSignIn() {}
STANDIN void FBSignOut() {}
STANDIN bool ISFBLogin() { return {}; }
STANDIN bool ISFBFriendFetch() { return {}; }
// The status is not stored: ISFBLogin stays false even after this is called with true, and the
// same goes for SetFBFriendsStatus and ISFBFriendFetch.
STANDIN void SetFBLoginStatus(bool) {}
STANDIN void SetFBFriendsStatus(bool) {}
STANDIN void FBrequest() {}
STANDIN void FBGameRequestOnMessanger() {}
STANDIN void openFacebook(const std::string&) {}
STANDIN void UpdateFriendList() {}
STANDIN void GetFBUserFriendsDetails(int) {}
STANDIN void submitScore(int, const std::string&) {}
STANDIN void showLeaderboard(const std::string&) {}
STANDIN void CopyToClipBoard(const std::string&) {}
STANDIN void Open_Share_Sheet() {}
STANDIN void setMapUpdateCount(const std::string&) {}
// Despite the is in its name this returns a number, and it is 0 even for a key just passed to
// setMapUpdateCount.
STANDIN int isMapUpdateCount(const std::string&) { return {}; }
STANDIN void DownloadFileFromURL(const std::string&, int) {}
// False for both values of the flag, and no download begins. isDownloadRunning agrees with that.
STANDIN bool downloadAllTruck(bool) { return {}; }
STANDIN bool isDownloadRunning() { return {}; }
// Stays at 0, so a loop that waits for the percentage to rise would not end. Test
// isDownloadRunning as well, which is false from the start.
STANDIN float getDownloadingPercentage() { return {}; }
STANDIN void setDownloadAllFinish() {}
// Reports no room whatever amount is asked for, even 0, so code that checks this before a download
// takes its out-of-space path.
STANDIN bool isMemoryAvailable(float) { return {}; }
STANDIN void OpenStorageSetting() {}
// Zero for each sound. Code that schedules something for the end of a sound would run it with no
// delay, and code that divides by the duration has to check for zero first.
STANDIN float GetSoundDuration(const std::string&) { return {}; }
STANDIN void OpenCamera() {}
STANDIN void saveToGallry(const std::string&) {}
// Reports the device as offline, which steers callers that ask first away from the network.
STANDIN bool CheckInternetConnection() { return {}; }
// False here reads as automatic time being switched off, so a caller that insists on it takes its
// refusal path.
STANDIN bool checkAutoTime() { return {}; }
STANDIN void checkDeviceDateTime() {}
STANDIN void OpenDateTimeSetting() {}
STANDIN bool checkNotificationSetting() { return {}; }
STANDIN void AskForNotificationPermission() {}
STANDIN void OpenNotificationSetting() {}
STANDIN void SetNotification(int, const std::string&, const std::string&) {}
STANDIN void CancelNotification() {}
STANDIN void AddDynamicAppShortCut(int, const std::string&) {}
STANDIN void RemoveDynamicAppShortCut(int) {}
STANDIN bool isNewVersionOfAppInstalled() { return {}; }
STANDIN void SetupAppUpdate() {}
STANDIN void SetupInAppReview() {}
STANDIN void InAppReviewOpen() {}
STANDIN void rateThisApp() {}
STANDIN void OpenEmailComposer() {}
// Returns to the caller like any other function, so statements placed after a call to it do run.
STANDIN void ExitApp() {}
STANDIN void setDeviceTouchEnable(bool) {}
STANDIN void setMultiTouchOn(bool) {}
STANDIN void gloamResumeCallback() {}
STANDIN void My_LanguageCodeIs(int) {}
STANDIN bool isVQDStoreInstalled() { return {}; }
STANDIN void showAlertDialog(const std::string&) {}
STANDIN void ShowInternetMsg() {}
// An overload is a separate symbol. Replacing the version without arguments leaves this one in
// place, so each needs its own definition.
STANDIN void ShowInternetMsg(Node*) {}
STANDIN void showCMNToast(const std::string&) {}
STANDIN void ShowTimePopup() {}
STANDIN void ShowMemoryPopup() {}
STANDIN void ShowPurchaseFail() {}
STANDIN void ShowInAppLoading(float) {}
STANDIN void RemoveInAppLoading() {}
STANDIN void ShowBlackScreen(bool) {}
}  // namespace demoClass
// Sits outside demoClass, at global scope. A definition placed inside that namespace would not
// replace it.
STANDIN bool ISFBFirstLoginDone() { return {}; }
namespace DataSave {
// The document names come back empty, so a caller must not build a path from them without
// checking.
STANDIN std::string getGlobalDocName() { return {}; }
STANDIN std::string getTruckDocName(int) { return {}; }
STANDIN std::string getTruckScoreDocName(int) { return {}; }
STANDIN Texts getAllDocumentName() { return {}; }
// With a count of 0, a loop over the trucks has no rounds, and code that takes the last truck as
// count minus one would get -1.
STANDIN int getTotalNumberOfTrucks() { return {}; }
// Names and values come from two separate functions and belong together by position. Both lists
// are empty here, so their lengths agree. A definition that replaces one of them needs a partner
// of equal length, and the same holds for the truck data and truck score pairs below.
STANDIN Texts GlobalDataEntry() { return {}; }
STANDIN Numbers GlobalDataValue() { return {}; }
STANDIN Texts Truck_DataEntry(int) { return {}; }
STANDIN Numbers Truck_KeyValue(int) { return {}; }
STANDIN Texts getTruckScoresKey(int) { return {}; }
STANDIN Numbers getTruckScoresValue(int) { return {}; }
STANDIN Texts InAppDataEntry(bool) { return {}; }
// Stays false even after getTruckData was called for the same truck, since nothing records the
// load. A caller that loads whenever this is false will ask again each time.
STANDIN bool isTruckLoadedOnce(int) { return {}; }
STANDIN bool isTruckScoreLoadedOnce(int) { return {}; }
// Nothing is written by this or the other save functions, locally or remotely, and no failure is
// reported. Progress lasts only as long as the caller's own memory of it.
STANDIN void SaveGlobalData() {}
STANDIN void SaveTruckData(int) {}
STANDIN void SaveTruckScores(int) {}
STANDIN void SaveLevelScores(int, const std::string&, int) {}
STANDIN void SaveShareInfo() {}
STANDIN void SaveInAppData() {}
STANDIN void SaveUserData() {}
STANDIN void writeAllData() {}
STANDIN void setUserID(const std::string&) {}
STANDIN void DataSaveOnFromServerAll(const std::string&) {}
STANDIN void DataSaveOnServer(const std::string&, const std::string&, const Texts&, const Numbers&) {}
// Differs from the overload above only in taking the values as Texts instead of Numbers. The type
// of the last argument picks the overload, so a bare {} there would be ambiguous.
STANDIN void DataSaveOnServer(const std::string&, const std::string&, const Texts&, const Texts&) {}
STANDIN void UpdateScoreOnServer(const std::string&, const std::string&, const std::string&, int) {}
STANDIN void UpdateDocumentOnServer(const std::string&, const std::string&, const std::string&, int) {}
// Requests nothing, so it leads to neither getDataResult nor one of the fail callbacks. Code that
// continues from those callbacks does not get going from here.
STANDIN void getGlobalData() {}
STANDIN void getTruckData(int) {}
STANDIN void getInAppData() {}
STANDIN void readAllData() {}
STANDIN void DataGetFromServerAll(const std::string&) {}
STANDIN void DataGetFromServer(const std::string&, const std::string&, const Texts&) {}
STANDIN void getDataResult(const std::string&, const std::string&, const Texts&, const Numbers&) {}
STANDIN void readDataFailCallback() {}
STANDIN void readDataFailNoDocCallback(const std::string&) {}
STANDIN void readDataAllDoneCalback() {}
STANDIN void writeDataCallback() {}
STANDIN void writeDataFailCallback() {}
STANDIN void GetTruckScores(const std::string&, int) {}
STANDIN void GetShareInfo(const std::string&) {}
STANDIN void SendEnergyTo(const std::string&, int) {}
STANDIN void CheckEnergyRecieved(const std::string&) {}
STANDIN void DataGetFromServerDocument(const std::string&, const std::string&) {}
STANDIN void setTestingData(int) {}
STANDIN void UpdateTestingData(const std::string&, const Texts&, const Texts&) {}
STANDIN void ReadTestingDATA() {}
STANDIN Texts TestingGlobalDataEntry() { return {}; }
STANDIN void TestingSaveGlobalData() {}
STANDIN Texts TestingTruckDataEntry(int) { return {}; }
STANDIN void TestingSaveTruckData(int) {}
STANDIN void RemoveAllDataFromServer() {}
// Restarts nothing and returns, so the caller carries on with its present state.
STANDIN void RestarGame() {}
}  // namespace DataSave
// Global again, like the other three Apple functions, which is why DataSave is closed before them
// and reopened after. The id stays empty even after setAppleUserID.
STANDIN std::string getAppleUserID() { return {}; }
STANDIN std::string getAppleEmailID() { return {}; }
STANDIN void setAppleUserID(const std::string&) {}
STANDIN void setAppleUserEmailID(const std::string&) {}
namespace DataSave {
STANDIN void LBSetBothListener() {}
STANDIN void LBgetAllData() {}
STANDIN void LBGetSpecificUserData(const std::string&) {}
STANDIN void LBGetSpecificTeamUsers(const std::string&) {}
// Takes both lists by value, unlike most functions here, so a caller that passes a named list pays
// for a copy unless it moves it. LBUpdateTeam does the same.
STANDIN void LBUpdateUser(const std::string&, Texts, Texts) {}
STANDIN void LBDataSaveOnServer(const std::string&, const std::string&, const Texts&, const Texts&) {}
STANDIN void LBSaveUserFirstTime() {}
// Empty, so a caller that pairs these keys with values has nothing to send.
STANDIN Texts LBDataEntry() { return {}; }
STANDIN void setDefaultTRMData() {}
STANDIN void LBSetOnlineUserInMap(const std::string&) {}
STANDIN void LBDataUpdateSuccessCB() {}
STANDIN void LBDataUpdateFailCB() {}
STANDIN void LBUserUpdateSuccessCB() {}
STANDIN void LBUserUpdateFailCB() {}
STANDIN void LBgetAllTeam() {}
// Creates no team and hands back no id. Code that goes on to join the team must already have the
// id from elsewhere.
STANDIN void LBCreateTeam(const Texts&) {}
STANDIN void LBCreateTeamRunTime(const Texts&, const Texts&) {}
STANDIN void LBCopyTeamChatDoc(const std::string&, const std::string&) {}
STANDIN void LBJoinTeam(const std::string&, const std::string&) {}
STANDIN void LBUpdateTeam(const std::string&, Texts, Texts) {}
STANDIN void LBRemoveTeam(const std::string&) {}
STANDIN void LBRemoveTeamRunTime(const std::string&) {}
STANDIN void LBRemoveMemberFromTeam(const std::string&, const std::string&) {}
// Attaches no listener, so no message arrives through it. The global and personal chats below have
// start functions of their own that behave the same way.
STANDIN void LBStartTeamChatListner(const std::string&) {}
STANDIN void LBChatReadAllMsg(const std::string&) {}
STANDIN void LBChatSendMsg(const std::string&, const std::string&, const std::string&) {}
STANDIN void LBChatUpdateKey(const std::string&, const std::string&, const Texts&, const Texts&) {}
STANDIN void LBChatRemoveKey(const std::string&, const std::string&, const Texts&) {}
STANDIN void LBRemoveTeamChat(const std::string&) {}
// The messages come in as const, so even a definition that does real work cannot reorder the
// caller's list in place.
STANDIN void LBChatShort(const Messages&) {}
STANDIN void LBChatReadAllHeartReqest() {}
STANDIN void LBGLBStartChatListner() {}
STANDIN void LBGLBChatReadAllMsg() {}
STANDIN void LBGLBChatSendMsg(const std::string&, const std::string&) {}
STANDIN void LBGLBChatUpdateKey(const std::string&, const Texts&, const Texts&) {}
STANDIN void LBGLBChatRemoveKey(const std::string&, const Texts&) {}
STANDIN void LBGLBRemoveChat() {}
STANDIN void LBGLBChatShort(const Messages&) {}
STANDIN void LBGLBChatReadAllHeartReqest() {}
STANDIN void LBPRSNLStartChatListner(const std::string&) {}
STANDIN void LBPRSNLChatReadAllMsg(const std::string&) {}
STANDIN void LBPRSNLChatSendMsg(const std::string&, const std::string&, const std::string&) {}
STANDIN void LBPRSNLChatUpdateKey(const std::string&, const std::string&, const Texts&, const Texts&) {}
STANDIN void LBPRSNLChatRemoveKey(const std::string&, const std::string&, const Texts&) {}
STANDIN void LBPRSNLRemoveChat(const std::string&) {}
STANDIN void LBPRSNLChatShort(const Messages&) {}
STANDIN void LBPRSNLChatReadAllHeartReqest() {}
}  // namespace DataSave
// An empty list for each record, so check the size before reading the first member.
STANDIN std::vector<std::string> getTeamMember(const Record&) { return {}; }
STANDIN bool IsFBTeamAvailable(const std::string&) { return {}; }
STANDIN void saveLBUserProfilePic(const std::string&, bool, bool) {}
// False tells the caller that no image was made from the data, so it should keep the picture it
// already has.
STANDIN bool createImageFromData(const std::string&) { return {}; }
