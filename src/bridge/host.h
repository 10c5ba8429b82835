#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "bridge/state.h"
#include "core/account.h"

class Node;

// What the game asks of the Java host. Nothing waits for an answer that takes time: it arrives later in a global of
// state.h or as a settings flag, which the screens look for in their update.
// Where no host runs, as in most tests, a question answers false or 0, or what host::answer set.
namespace demoClass {

// ---- analytics. Of the events only starts, ends and steps of levels get through.
void sendTruckDataScreenView(const std::string& screen, const std::string& screenClass);
void sendTruckDataStar(const std::string& event, int value);
void sendGameAnalytics(const std::string& event, int value);

// ---- ads. Once a video was watched, the settings flag `reward` is true: take() it and pay out.
void showVideoAd(const std::string& reward, const std::string& placement = {});
bool isItemUnlock(const std::string& reward);  // that flag, but only after a return from the background
bool isRewardVideoAvail(bool = true);
bool isRewardVideoLoading();
void loadVideoAd();
void showLoadingBeforeISReward();
bool IsRAMMemoryLow();
void loadFullScreenAdWhenNeeded();
void ShowFullScreenAd();
void SetAppOpenAdsNeedToDisplay(float seconds);  // before any trip to another app: no ad on the way back
void showBannerAd();
void hideBannerAd();
void loadBannerAdsWhenNeeded();
void Show_Small_Ad();
void Hide_Small_Ad();
bool Is_Small_Ad_Loaded();
void Small_Ad_Succesfully_Loaded(bool loaded);
bool isAdcolonyAdAvailable();
void RevokeConsent();
bool IsShowRevokeConsent();

// ---- purchases. Once bought and thanked for, the settings flag "YES..." of the product is true.
void getInApp(int product);
void OpenSubscription(const std::string& product);
void PurchaseInApp(const std::string& product);
bool checkInApp(const std::string& product);
void SetupInApp();
void openThanksPopup(const std::string& title, const std::string& product);  // the flag falls due when it has gone
void endThanks();  // raises the flag of the product that waits for its thanks, if any

// ---- sign-in, social network, sharing
void signIn();
void SilentSignIN();
void signOut();
void FBSignIn();
void FBSignOut();
bool ISFBLogin();
bool ISFBFriendFetch();
void SetFBLoginStatus(bool on);
void SetFBFriendsStatus(bool on);
void FBrequest();
void FBGameRequestOnMessanger();
void openFacebook(const std::string& page);
void UpdateFriendList();
void GetFBUserFriendsDetails(int count);
void submitScore(int score, const std::string& leaderboard);
void showLeaderboard(const std::string& leaderboard);
void CopyToClipBoard(const std::string& text);
void Open_Share_Sheet();
void setMapUpdateCount(const std::string& counter);  // to be raised by the next online write that succeeds
int isMapUpdateCount(const std::string& counter);

// ---- truck packs, storage, files
void DownloadFileFromURL(const std::string& file, int truck);
bool downloadAllTruck(bool checkOnly);  // whether any pack is missing
bool isDownloadRunning();
float getDownloadingPercentage();
void setDownloadAllFinish();
bool isMemoryAvailable(float size);
void OpenStorageSetting();
float GetSoundDuration(const std::string& path);
void OpenCamera();
void saveToGallry(const std::string& path);

// ---- device and app
bool CheckInternetConnection();
bool checkAutoTime();
void checkDeviceDateTime();
void OpenDateTimeSetting();
bool checkNotificationSetting();
void AskForNotificationPermission();
void OpenNotificationSetting();
void SetNotification(int seconds, const std::string& title, const std::string& message);
void CancelNotification();
void AddDynamicAppShortCut(int id, const std::string& label);
void RemoveDynamicAppShortCut(int id);
bool isNewVersionOfAppInstalled();
void SetupAppUpdate();
void SetupInAppReview();
void InAppReviewOpen();
void rateThisApp();
void OpenEmailComposer();
void ExitApp();
void setDeviceTouchEnable(bool on);
void setMultiTouchOn(bool on);
void gloamResumeCallback();
void My_LanguageCodeIs(int language);
bool isVQDStoreInstalled();

// ---- alerts and overlays on the running scene
void showAlertDialog(const std::string& text);
void ShowInternetMsg();
void ShowInternetMsg(Node*);
void showCMNToast(const std::string& text);
void ShowTimePopup();
void ShowMemoryPopup();
void ShowPurchaseFail();
void ShowInAppLoading(float seconds);
void RemoveInAppLoading();
void ShowBlackScreen(bool show);

// ---- services that hosts no longer offer; screens may still ask
inline void Show_Banner() {}
inline void Hide_Banner() {}
inline void Initialize_AdmobBanner() {}
inline void loadAppOpenAds() {}
inline void showAppOpenAds() {}
inline void loadRewardInterstitialVideoAd() {}
inline void showRewardInterstitial(const std::string&) {}
inline void ConfigureAdColony() {}
inline void ShowAdColonyAd() {}
inline bool isAdVisible() { return false; }
inline bool isValidForAdColonyAd() { return false; }
inline bool isGameAvailable(const std::string&) { return false; }
inline void GoogleSignIN() {}
inline void GoogleSignOUT() {}
inline void fetchFriends() {}
inline void sendTruckDataStart(const std::string&, int) {}
inline void sendTruckDataEnd(const std::string&, int) {}
inline void MoreAppBTNOnClickListener(bool) {}
inline void LoadVQDPromotion() {}
inline void VQDPromotion_ShowMoreButton() {}
inline void VQDPromotion_HideMoreButton() {}
inline void VQDPromotion_ShowHomeScreenPopup(bool) {}
inline void CloseCamera() {}
inline void GetImageFromGallery() {}
inline void SendOnMessanger() {}
inline void CopyFile(const std::string&) {}
inline void SetFidelityParameters() {}
inline void StartAnimation() {}
inline void StopAnimation() {}
inline void ScaleMyView_Global() {}
inline void restorePurchase() {}
inline void getInAppFull() {}
inline void getInstance() {}
inline void addPath() {}

}  // namespace demoClass

bool ISFBFirstLoginDone();

namespace host {
void tick(float seconds);  // once a frame: a desktop host has no clock of its own and answers from there

// ---- for tests without a Java host
void answer(std::string_view method, double value);  // what a host method answers: host::answer("checkAutoTime", true)
struct Call {
  std::string method;
  std::vector<std::string> arguments;  // a list as one text, with commas
};
std::vector<Call> calls(std::string_view method = {});  // what was asked of the host, of one method or of all
void reset();                                           // forgets answers and calls
}  // namespace host
