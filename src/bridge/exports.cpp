/*
 * Receives the calls that Java makes into the game. NATIVE builds the long function name by which
 * Java finds each method, and the bodies turn Java's arguments into C++ values before they hand
 * them to AndroidJNI, DataSave or the director, or store them in shared state and settings flags.
 * Calls that return something answer Java at once, mostly with what DataSave wants written. The
 * conversions accept null, so the handlers behind them get an empty text or list, or an empty
 * optional where the difference matters.
 */
#include <optional>

#include "bridge/host.h"
#include "bridge/java.h"
#include "bridge/keys.h"
#include "engine/director.h"
#include "engine/files.h"
#include "save/cloud.h"
#include "save/online.h"

// The native methods of the host's class AndroidJNI. Java declares them.
#pragma GCC diagnostic ignored "-Wmissing-declarations"

#define NATIVE(Result, name, ...)                                                     \
  extern "C" JNIEXPORT Result JNICALL Java_com_quelbrin_marrowvale_AndroidJNI_##name( \
      [[maybe_unused]] JNIEnv* env, jclass __VA_OPT__(, ) __VA_ARGS__)

using java::fields, java::rows, java::toJava;

namespace {

// Null and empty look the same to the handler. java::text also cuts very long texts, so this isn't
// the way for data that must arrive complete.
std::string words(JNIEnv* env, jstring text) { return java::text(env, text).value_or(""); }

// A null entry keeps its place as an empty text, so positions still match a list that came along:
// "a", null, "b" becomes "a", "", "b".
std::vector<std::string> allWords(JNIEnv* env, jobjectArray list) {
  std::vector<std::string> texts;
  for (const auto& text : java::texts(env, list)) texts.push_back(text.value_or(""));
  return texts;
}

// JNI may not be asked for the length of a null array, hence the two checks; null gives an empty
// vector.
std::vector<int> numbers(JNIEnv* env, jintArray list) {
  std::vector<int> copy(list ? size_t(env->GetArrayLength(list)) : 0);
  if (list) env->GetIntArrayRegion(list, 0, jsize(copy.size()), copy.data());
  return copy;
}

// The keys are const objects, and assigning to one changes the saved value behind it. A jboolean
// is a whole byte, so comparing with 0 makes a proper bool of it.
void setFlag(const Setting<bool>& flag, jboolean on) { flag = on != 0; }

}  // namespace

// ---- cloud documents: what a bulk write asks for, and how transfers went
NATIVE(jstring, getGlobalDocumentName) { return toJava(env, DataSave::getGlobalDocName()); }
// Names and numbers leave in two separate calls, so a change to one list in DataSave needs the
// matching change in the other.
NATIVE(jobjectArray, getGlobalKeyName) { return toJava(env, DataSave::GlobalDataEntry()); }
NATIVE(jintArray, getGlobalKeyValue) { return toJava(env, DataSave::GlobalDataValue()); }
NATIVE(jint, getTotalTrucksNum) { return DataSave::getTotalNumberOfTrucks(); }
NATIVE(jstring, getTruckDocumentName, jint truck) { return toJava(env, DataSave::getTruckDocName(truck)); }
NATIVE(jobjectArray, getKeyName, jint truck) { return toJava(env, DataSave::Truck_DataEntry(truck)); }
NATIVE(jintArray, getKeyValue, jint truck) { return toJava(env, DataSave::Truck_KeyValue(truck)); }
NATIVE(jboolean, checkTruckLoadedOnce, jint truck) { return DataSave::isTruckLoadedOnce(truck); }
NATIVE(jstring, getTruckScoreDocumentName, jint truck) { return toJava(env, DataSave::getTruckScoreDocName(truck)); }
NATIVE(jobjectArray, getScoreKeyName, jint truck) { return toJava(env, DataSave::getTruckScoresKey(truck)); }
NATIVE(jintArray, getScoreKeyValue, jint truck) { return toJava(env, DataSave::getTruckScoresValue(truck)); }
// Asks the same isTruckLoadedOnce as checkTruckLoadedOnce, so one answer covers both the truck's
// document and its scores.
NATIVE(jboolean, checkTruckScoreLoadedOnce, jint truck) { return DataSave::isTruckLoadedOnce(truck); }
// Goes through AndroidJNI instead of straight to DataSave, because isLoadedDataFromDocument has to
// be set before the result is worked through.
NATIVE(void, readDataCallback, jstring user, jstring document, jobjectArray keys, jintArray values) {
  AndroidJNI::readDataCallback(words(env, user), words(env, document), allWords(env, keys), numbers(env, values));
}
NATIVE(void, readDataFailCallback) { DataSave::readDataFailCallback(); }
NATIVE(void, readDataCallbackNoDocFail, jstring document) { DataSave::readDataFailNoDocCallback(words(env, document)); }
NATIVE(void, readDataAllDoneCallback) { DataSave::readDataAllDoneCalback(); }
NATIVE(void, LoadData) { DataSave::readAgain(); }
NATIVE(void, writeDataCallbackDone) { DataSave::writeDataCallback(); }
NATIVE(void, writeDataCallbackFail) { DataSave::writeDataFailCallback(); }
NATIVE(void, DataDeleteFailCallback) { DataSave::dataDeleteFailed(); }

// ---- sign-in and friends
NATIVE(void, SignInSuccessfully) { AndroidJNI::SignInSuccessfully(); }
NATIVE(void, SignOutSuccessfully) { AndroidJNI::SignOutSuccessfully(); }
NATIVE(void, SignInCancelOrDone) { AndroidJNI::SignInCancelOrDone(); }
// May come before or after SignInSuccessfully. Success without a name only notes
// isGoogleSignInDone, and the name then completes the sign-in; a name that came first is found
// when success is reported. Before the game has loaded its defaults only UserID is kept, so the
// name must be sent again.
NATIVE(void, GetSignedInAccountName, jstring name) { AndroidJNI::GetSignedInAccountName(words(env, name)); }
// The two arrays are paired by position. A null name drops its pair, while a null or missing value
// becomes an empty text.
NATIVE(void, FBUserDetails, jobjectArray names, jobjectArray values) {
  AndroidJNI::FBUserDetails(fields(env, names, values));
}
NATIVE(void, GetFBSignedInAccountName, jstring name) { AndroidJNI::GetFBSignedInAccountName(words(env, name)); }
NATIVE(void, FBLoginUserDetails, jobjectArray names, jobjectArray values) {
  AndroidJNI::FBLoginUserDetails(fields(env, names, values));
}
NATIVE(void, FBFriendUserDetails, jobjectArray friends) {
  std::vector<std::vector<std::optional<std::string>>> list;
  // With a null array the loop doesn't run, and the handler still gets its call, with an empty
  // list.
  for (jsize i = 0; friends && i < env->GetArrayLength(friends); ++i) {
    auto row = static_cast<jobjectArray>(env->GetObjectArrayElement(friends, i));
    // A null friend adds an empty row, so later friends keep their positions.
    list.push_back(java::texts(env, row));
    // Without this, each friend's reference would stay until the method returns, and a long list
    // could fill Java's table of local references.
    env->DeleteLocalRef(row);
  }
  AndroidJNI::FBFriendUserDetails(list);
}

// ---- online users, teams and chats
#define DELIVERY(name)                                                            \
  NATIVE(void, name, jobjectArray ids, jobjectArray names, jobjectArray values) { \
    AndroidJNI::name(rows(env, ids, names, values));                              \
  }

// The one name serves twice: as the Java method and as the handler in AndroidJNI, so both must be
// spelled alike. The ids decide the number of rows: two ids give two rows, each with the fields
// from the names and values at its position.
DELIVERY(LBUserDetails)
DELIVERY(LBUserUpdateDetails)
DELIVERY(LBCurrentUserUpdateDetails)
DELIVERY(LBTeamDetails)
DELIVERY(LBTeamUpdateDetails)
NATIVE(void, LBTeamRemoveDetails, jobjectArray teams) { AndroidJNI::LBTeamRemoveDetails(allWords(env, teams)); }
// Another delivery of this shape needs only a line here, a handler of the same name and the Java
// declaration with three arrays.
DELIVERY(LBChatDetails)
DELIVERY(LBChatUpdateDetails)
DELIVERY(LBChatReadAllHeartReqest)
DELIVERY(LBGLBChatDetails)
DELIVERY(LBGLBChatUpdateDetails)
DELIVERY(LBGLBChatReadAllHeartReqest)
DELIVERY(LBPRSNLChatDetails)
DELIVERY(LBPRSNLChatUpdateDetails)
DELIVERY(LBPRSNLChatReadAllHeartReqest)
NATIVE(void, LBDataUpdateSuccessCB) { DataSave::LBDataUpdateSuccessCB(); }
NATIVE(void, LBDataUpdateFailCB) { DataSave::LBDataUpdateFailCB(); }
NATIVE(void, LBUserUpdateSuccessCB) { DataSave::LBUserUpdateSuccessCB(); }
NATIVE(void, LBUserUpdateFailCB) { DataSave::LBUserUpdateFailCB(); }

// ---- analytics, ads, purchases
NATIVE(void, FireBaseExitEventCall) { AndroidJNI::FireBaseExitEventCall(); }
NATIVE(void, IsSendEvents, jboolean on) { device.IsSendFirebaseEvents = on != 0; }
// The flag to raise is named by key::TempItem, which the handler empties. A second report of the
// same video therefore raises the watch counters but no flag.
NATIVE(void, getReward) { AndroidJNI::getReward(); }
// The empty body is needed: Java throws UnsatisfiedLinkError when it calls a native method that
// has no function here.
NATIVE(void, videoFailCallback) {}
NATIVE(void, isIntertialAdReadyToDisplay, jboolean shown) { ads.IsFullAdDisplayed = shown != 0; }
NATIVE(void, FullAdClosedCallback) { AndroidJNI::FullAdClosedCallback(); }
NATIVE(void, isRewardedVideoAdDisplayFromService, jboolean on) { setFlag(key::IsRewardedVideoDisplayFromService, on); }
NATIVE(void, isAdLoadFirstTimeAtLevelFromService, jboolean on) {
  setFlag(key::isAdLoadFirstTimeAtLevelFromService, on);
}
NATIVE(void, isAdColonyAdAvailable) { setFlag(key::isAdColonyAdAvailable, true); }
// Lowers the flag that isAdColonyAdAvailable raised, so after a video it stays false until Java
// reports the next one.
NATIVE(void, AdColonyVideoShown) { setFlag(key::isAdColonyAdAvailable, false); }
// A null text arrives empty, matches none of the handler's words and changes nothing.
NATIVE(void, InAppPurchased, jstring what) { AndroidJNI::InAppPurchased(words(env, what)); }
// Uses java::texts and not allWords, so that a null product stays recognisable and is skipped
// instead of storing its price under an empty name.
NATIVE(void, InAppPriceListCallback, jobjectArray products, jobjectArray prices) {
  AndroidJNI::InAppPriceListCallback(java::texts(env, products), java::texts(env, prices));
}

// ---- downloads and files
NATIVE(void, getDownloadPercentage, jstring text) { AndroidJNI::getDownloadPercentage(words(env, text)); }
// The file name itself becomes the settings flag that downloadAllTruck looks up, so Java must send
// it exactly as Common::getDownloadFileName makes it.
NATIVE(void, downloadFIleSuccess, jstring file) { AndroidJNI::downloadFIleSuccess(words(env, file)); }
NATIVE(void, DownloadFinishCallback) { AndroidJNI::DownloadFinishCallback(); }
// Either value ends isAutoDownloadRunning; the argument only decides isDownloadCancel.
NATIVE(void, downLoadCancelCallback, jboolean cancelled) { AndroidJNI::downLoadCancelCallback(cancelled != 0); }
NATIVE(void, getMountFilePath, jstring folder) { AndroidJNI::getMountFilePath(words(env, folder)); }
NATIVE(jboolean, isSoundFIleExist, jstring path) { return files::exists(words(env, path)); }
NATIVE(void, CamaraCallback) {}
NATIVE(void, CamaraCloseCallback) {}
NATIVE(void, SingleGalleryCallback) {}
NATIVE(void, saveShareCallback) {}

// ---- device and app
NATIVE(void, NotificationTapCallBack) { device.NotificationTapCallBack = true; }
NATIVE(void, ShortCutTapCallBack, jint id) { device.WHICHSHORTCUT_CLICKED = id; }
// Writes the same fact that checkAutoTime learns by asking, so the later of the two wins.
NATIVE(void, isDeviceTimeAutoSet, jboolean on) { device.IsDeviceTimeAuto = on != 0; }
// The handler limits the value to 0 to 100: 130 becomes 100 and -5 becomes 0.
NATIVE(void, GetNotchPixel, jfloat pixels) { AndroidJNI::GetNotchPixel(pixels); }
// The text is ignored, but the parameter stays to match the Java declaration.
NATIVE(void, ScaleMyView, jstring) { AndroidJNI::ScaleMyView(); }
NATIVE(void, GetCurrentVersion, jstring version) { device.CurrentVersion = words(env, version); }
NATIVE(jstring, GetAccessModifier) { return toJava(env, "111"); }
NATIVE(void, IsUpdateCompulsory, jboolean compulsory, jstring version) {
  device.IsUpdateCompulsary = compulsory != 0;
  device.CompulsoryUpdateVersion = words(env, version);
}
NATIVE(void, IsShowAppBan, jboolean show) { device.IsShowAppBanPopup = show != 0; }
NATIVE(void, PauseView) { director::pause(); }
NATIVE(void, ResumeView) { director::resume(); }
NATIVE(void, RestartGame) { DataSave::RestarGame(); }

// ---- messages
NATIVE(void, ShowToast, jstring text) { AndroidJNI::ShowToast(words(env, text)); }
NATIVE(void, MemoryFullCallBack) { demoClass::ShowMemoryPopup(); }

// ---- tuning
NATIVE(void, OfferExtraValue, jint percent) { AndroidJNI::OfferExtraValue(percent); }
// A value out of range is replaced by the default, not moved to the nearest limit: 100 stays 100,
// but 101 becomes 25.
NATIVE(void, BoosterRushAbValue, jint seconds) { AndroidJNI::BoosterRushAbValue(seconds); }
// Here 1 to 40 is accepted, and 41 becomes 2.
NATIVE(void, MystryRewardABValue, jint amount) { AndroidJNI::MystryRewardABValue(amount); }
// Null and empty both end as the handler's default letter, "E" here; the next three have "B", "D"
// and "D".
NATIVE(void, EventUnlockABValue, jstring value) { AndroidJNI::EventUnlockABValue(words(env, value)); }
NATIVE(void, InAppABValue, jstring value) { AndroidJNI::InAppABValue(words(env, value)); }
NATIVE(void, ComboABValue, jstring value) { AndroidJNI::ComboABValue(words(env, value)); }
NATIVE(void, EventRDTimeABValue, jstring value) { AndroidJNI::EventRDTimeABValue(words(env, value)); }

// Values that hosts still send and nobody uses any more.
NATIVE(void, PlayTimeABValue, jint) {}
NATIVE(void, LevelHardness, jint) {}
NATIVE(void, IncreseDiamond, jint) {}
NATIVE(void, CustomerPatience, jint) {}
NATIVE(void, IsChitChatEnable, jboolean) {}
NATIVE(void, IsUpdateDisplay, jboolean) {}
NATIVE(void, UpgradePriceChange, jint) {}
NATIVE(void, LevelActivityIncrease, jint) {}
NATIVE(void, ComboPercentage, jint) {}
NATIVE(void, SpecialOfferDuration, jint) {}
NATIVE(void, isBlackScreenShow, jboolean) {}
NATIVE(void, getMoreAppImgPath, jstring) {}
NATIVE(void, getMoreAppBtnImgPath, jstring) {}
NATIVE(void, getMoreAppExtras, jstring) {}
NATIVE(void, getMorePath, jstring) {}
NATIVE(void, isMoreAppShowFromService, jboolean) {}
