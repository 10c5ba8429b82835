/*
 * Passes the game's requests about the device and the app to the Java host by method name. Most of
 * them tell the host something and return nothing. The questions return its answer at once, and
 * two of them, through learn, also keep it in the shared `device` state, where the fact can be
 * read later without asking again.
 */
#include <utility>

#include "bridge/call.h"
#include "bridge/host.h"
#include "engine/log.h"

namespace demoClass {
namespace {

// Asks for a fact of the device and remembers it. A host that can't say leaves what was known.
bool learn(const char* method, const char* name, bool& fact) {
  const auto answer = host::call({.name = method, .result = host::Kind::Bool}, {});
  log_("%s 0 : %d", name, answer.has_value());
  // Without an answer the caller gets false while `fact` keeps its value: if it was true it stays
  // true, so the two can differ.
  if (!answer) return false;
  fact = *answer != 0;
  log_("%s %d : %d", name, fact ? 1 : 2, fact);
  return fact;
}

}  // namespace

bool CheckInternetConnection() { return host::ask("isInternetConnected"); }

bool checkAutoTime() { return learn("checkAutoTime", "Memory checkAutoTime", device.IsDeviceTimeAuto); }
void checkDeviceDateTime() { host::tell("checkAutoTimeStatic"); }
void OpenDateTimeSetting() { host::tell("openDateTimeSetting"); }

bool checkNotificationSetting() {
  return learn("checkNotificationPermission", "CheckNotification", device.isNotificationAllowed);
}
void AskForNotificationPermission() { host::tell("AskForNotificationPermission"); }
void OpenNotificationSetting() { host::tell("openNotificationSetting"); }
// The seconds come first here but last in the host's argument list.
void SetNotification(int seconds, const std::string& title, const std::string& message) {
  host::tell("SetNotificationDetails", title, message, seconds);
}
void CancelNotification() { host::tell("CancelNotification"); }

void AddDynamicAppShortCut(int id, const std::string& label) { host::tell("addDynamicShortcut", label, id); }
void RemoveDynamicAppShortCut(int id) { host::tell("removeDynamicShortcut", id); }

// Without a store nobody can offer an update.
bool isNewVersionOfAppInstalled() { return !host::ask("CheckInstalledAppVersion"); }
void SetupAppUpdate() {
  // exchange sets the flag and returns its old value, so a second call finds true and tells the
  // host nothing.
  if (!std::exchange(device.IsAppUpdateSetupCall, true)) host::tell("SetupAppUpdate");
}
void SetupInAppReview() { host::tell("setupInAppReview"); }
void InAppReviewOpen() {
  // Comes first, so that it already holds when the review takes the player out of the game.
  SetAppOpenAdsNeedToDisplay(2.5f);
  host::tell("InAppReviewApp");
}
void rateThisApp() { host::call({"rateThisApp", "AndroidJNI"}, {}); }
void OpenEmailComposer() { host::tell("OpenEmailComposer"); }
void ExitApp() { host::tell("ExitApp"); }

void setDeviceTouchEnable(bool on) { host::tell("DeviceTouch", on); }
// The host has one method for each state instead of an argument.
void setMultiTouchOn(bool on) { host::call({on ? "multitouchon" : "multitouchoff", "GameView"}, {}); }
void gloamResumeCallback() { host::call({"gloamResumeCallback", "AndroidJNI"}, {}); }
void My_LanguageCodeIs(int language) { host::tell("call_multilang", std::to_string(language)); }
bool isVQDStoreInstalled() { return host::ask("isVqdInstalled"); }

}  // namespace demoClass
