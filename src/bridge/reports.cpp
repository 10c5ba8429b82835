#include "bridge/reports.h"

#include <algorithm>
#include <cstdlib>

#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/analytics.h"
#include "core/session.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/format.h"
#include "engine/log.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"

namespace AndroidJNI {
namespace {

constexpr int MostCounted = 100001;  // then from 1 again

int next(int count) { return count > 0 && count < MostCounted ? count + 1 : 1; }

int within(int value, int least, int most, int otherwise) {
  return value >= least && value <= most ? value : otherwise;
}

}  // namespace

// ---- cloud documents

void readDataCallback(const std::string& user, const std::string& document, const Texts& keys,
                      const std::vector<int>& values) {
  key::isLoadedDataFromDocument = true;
  DataSave::getDataResult(user, document, keys, values);
}

// ---- sign-in

// Some hosts say that he is in before they say who he is. Till then nothing is done in the name of the one before.
void SignInSuccessfully() {
  account.isGoogleSignInDone = true;
  if (account.SignedInAccountName.empty()) return;
  account.isSignIn = account.isSignIn_OutCalled = true;
  if (!isAnyLogin()) return DataSave::RemoveAllDataFromServer();  // the game ended before that was done
  account.isDataSyncFirstTime = account.IsSignInRunning || !key::IsDataSyncSuccess;
  DataSave::LBSetBothListener();  // what he wins, chooses and gets belongs in his record
}

void SignOutSuccessfully() {
  account.isSignIn = account.isGoogleSignInDone = false;
  account.SignedInAccountName.clear();
  signedIn.FBUserDetails.clear();  // those of the next one may come late
  account.isSignIn_OutCalled = true;
}

void SignInCancelOrDone() {
  log_("SignIn Cancel");
  account.IsSignInRunning &= account.isGoogleSignInDone && !account.isSignIn;  // his name is still to come
}

// Some hosts sign in by themselves, before there is a game: its start names him again.
void GetSignedInAccountName(const std::string& name) {
  account.UserID = name;
  if (!session.LoadDefaultPlistOnce) return;
  account.SignedInAccountName = name;
  DataSave::setUserID(name);
  if (!account.isGoogleSignInDone || account.isSignIn) return;
  SignInSuccessfully();
  account.IsSignInRunning = false;
}

// ---- ads, purchases, analytics

void getReward() {
  key::UserWatchAdCount = next(key::UserWatchAdCount);
  key::UserSessionWatchAdCount += 1;
  key::UGameWatchAd += 1;
  if (const int count = key::UserWatchAdCount; count % 10 == 0)
    demoClass::sendTruckDataStar(format("User_WatchAd_%.2dTimes", count), 0);
  const std::string reward = key::TempItem;
  if (reward.empty()) return;  // the same video, reported again
  key::TempItem = "";
  store::set(reward, true);
  store::commit();  // no frame does it while the video lies in front, and the game may end there
}

void FullAdClosedCallback() {
  key::IsFullAdClose = true;
  key::FullAdCloseCounter = next(key::FullAdCloseCounter);
}

// Either a word on how it went, or the flag of the product that was paid for.
void InAppPurchased(const std::string& what) {
  if (what == "purchaseFailed" || what == "purchaseCancled") return demoClass::ShowPurchaseFail();
  if (what == "productRestored") return demoClass::showCMNToast("Product restored successfully!");
  if (what == "productRestoreFailed") return demoClass::showCMNToast("No previously purchased items to restore.");
  const bool all = what == "com.abc.yourappname", product = what.starts_with("YES");
  if (all)
    for (int pack = 1; pack <= 5; ++pack) store::set(productFlag(pack), true);
  if (all || product || what == "purchaseSucceed") saveDue.IsUpdateInAppDataBase = true;
  if (!product) return;
  demoClass::openThanksPopup("Thank you for purchasing!", what);
  key::UserInPurchaseCount = next(key::UserInPurchaseCount);
  store::commit(store::ToDisk);  // paid for outside the game, which may end before this frame does
}

// Products and subscriptions may come apart, and some without a price.
void InAppPriceListCallback(const std::vector<std::optional<std::string>>& products,
                            const std::vector<std::optional<std::string>>& prices) {
  for (size_t i = 0; i < products.size() && i < prices.size(); ++i)
    if (products[i] && !prices[i].value_or("").empty()) billing.prices[*products[i]] = *prices[i];
}

void FireBaseExitEventCall() {
  log_("FireBaseExitEventCall 1.0=====");
  const int minutes = 5 * getGamePlayTimeBucket(float(getGamePlaytime()));
  log_("FireBaseExitEventCall 1.1=====%d", minutes);
  demoClass::sendTruckDataStar(format("User_Played_%dmin", minutes), 0);
  log_("FireBaseExitEventCall 1.2=====");
}

// ---- downloads and files

void getDownloadPercentage(const std::string& text) { download.DW_Percentage = std::atoi(text.c_str()); }

void downloadFIleSuccess(const std::string& file) {
  store::set(file, true);
  key::isFileDownloadSuccess = true;
}

void DownloadFinishCallback() {
  download.isDownloadStart = false;
  key::isFileDownloadSuccess = true;
}

void downLoadCancelCallback(bool cancelled) {
  download.isDownloadCancel = cancelled;
  download.isAutoDownloadRunning = false;
}

void getMountFilePath(const std::string& folder) {
  const std::string path = folder + "/VQD";
  files::setSearchPaths({path});
  key::isObbLoaded = true;
  log_("getMountFilePath : %s", path.c_str());
}

// ---- device

void GetNotchPixel(float pixels) {
  NotchPixel = pixels > 0 ? std::min(pixels, 100.0f) : 0;  // "not a number" is none
  log_("SafeInsetTop===>%f", double(NotchPixel));
}

void ScaleMyView() {
  if (!director::scene()) host::call({"taskbarRemoveCallback", "AndroidJNI"}, {});
}

void ShowToast(const std::string& text) {
  log_("%s ==> Purchased", text.c_str());
  demoClass::showCMNToast(text);
}

// ---- tuning

void OfferExtraValue(int percent) { tuning.OfferPerValue = within(percent, 50, 300, 50); }
void BoosterRushAbValue(int seconds) { tuning.ABTEST_BREVENTTIME = within(seconds, 5, 100, 25); }
void MystryRewardABValue(int amount) { tuning.ABTEST_MYSTRYBOXRDTIME = within(amount, 1, 40, 2); }
void EventUnlockABValue(const std::string& value) { tuning.EventUnlockConfigValue = value.empty() ? "E" : value; }
void InAppABValue(const std::string& value) { tuning.InAPPConfigValue = value.empty() ? "B" : value; }
void ComboABValue(const std::string& value) { tuning.ComboConfigValue = value.empty() ? "D" : value; }
void EventRDTimeABValue(const std::string& value) { tuning.EventRDTimeConfigValue = value.empty() ? "D" : value; }

}  // namespace AndroidJNI
