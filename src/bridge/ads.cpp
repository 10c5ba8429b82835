/*
 * Turns the game's wishes about ads into calls to the host and keeps the flags that go with them.
 * Before a reward video the connection, a loaded video and the memory are looked at in that order,
 * and the first that is lacking ends the call. When a video or a full-screen ad is asked for,
 * app-open ads are held back for 2 seconds by a Quiet node, which counts the time on the running
 * scene.
 */
#include "bridge/alerts.h"
#include "bridge/call.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/session.h"
#include "core/ui/loading.h"
#include "engine/director.h"

namespace demoClass {
namespace {

constexpr int WaitForVideo = 353035, GiveUpVideo = 353036;  // actions on the running scene

// Two channels bring ads; the host's setting says which.
void tellChannel(const char* usual, const char* second) { host::tell(key::IsOnlyISAds ? second : usual); }

host::Method ofSmallAd(const char* name, host::Kind result = host::Kind::Nothing) {
  return {.name = name, .result = result, .ofActivity = true};
}

// Counts the time without app-open ads, also into the next scene: a loading screen may follow at once.
struct Quiet : Node {
  explicit Quiet(float seconds) : left(seconds) {}
  // Runs when the time is up and also when the scene goes sooner. If that happens after 0.5 of 2
  // seconds, the scene then running gets a new Quiet with 1.5; at 0 or less the ads are allowed
  // again.
  ~Quiet() override { SetAppOpenAdsNeedToDisplay(left); }
  void build() override { updateEveryFrame(); }
  void update(float seconds) override {
    left -= seconds;
    if (left <= 0) remove();
  }
  float left;
};

}  // namespace

void showVideoAd(const std::string& reward, const std::string&) {
  ads.IsShowVideoAdCalled = true;
  if (!CheckInternetConnection()) return ShowInternetMsg();
  ads.IsShowVideoAdCalled = false;
  if (!isRewardVideoAvail()) {
    loadVideoAd();
    Scene* scene = director::scene();
    // An alert already up under this tag isn't doubled when the player taps again.
    if (scene && !scene->child(alerts::Popup)) alerts::raise(openAlert(scene, Alert::NoAds), 6);
    return;
  }
  if (IsRAMMemoryLow()) return ShowMemoryPopup();
  key::TempItem = reward;
  SetAppOpenAdsNeedToDisplay(2);
  tellChannel("showVideoAd", "showISVideoAd");
}

bool isItemUnlock(const std::string& reward) { return session.isAppComeFromBackground && store::getBool(reward); }
bool isRewardVideoAvail(bool) { return host::ask("isRewardVideoAvailable"); }
bool isRewardVideoLoading() { return host::ask("isRewardVideoLoading"); }
void loadVideoAd() { tellChannel("loadRewardedAdWhenNeeded", "setupISVideoAd"); }
bool IsRAMMemoryLow() { return host::ask("checkRAMMemoryLow"); }

void showLoadingBeforeISReward() {
  Scene* scene = director::scene();
  if (!scene || !CheckInternetConnection() || isRewardVideoAvail() || isRewardVideoLoading()) return;
  auto* loading = scene->add<FB_Loading>(1000, FB_Loading::Online);
  loading->setLbldescText("Wait until ad is being shown");
  alerts::raise(loading, 2);
  // Looks twice a second whether the video has come, for 10 seconds at most. Whichever of the two
  // actions ends the wait stops this polling; a video that comes also stops the give-up, which
  // could otherwise take away a loading screen opened later.
  scene->run(forever(sequence(wait(0.5f), call([scene] {
                                if (!key::IsironsourceRewardLoaded) return;
                                scene->removeChild(FB_Loading::Online);
                                scene->stopActions(WaitForVideo);
                                scene->stopActions(GiveUpVideo);
                                host::tell("showISVideoAd");
                              }))),
             WaitForVideo);
  scene->run(sequence(wait(10), call([scene] {
                        scene->removeChild(FB_Loading::Online);
                        scene->stopActions(WaitForVideo);
                      })),
             GiveUpVideo);
}

void loadFullScreenAdWhenNeeded() { tellChannel("loadInterstitialWhenNeeded", "loadISInterstitialWhenNeeded"); }

void ShowFullScreenAd() {
  SetAppOpenAdsNeedToDisplay(2);
  tellChannel("showInterstitialAd", "showISInterstitialAd");
}

void SetAppOpenAdsNeedToDisplay(float seconds) {
  Scene* scene = director::scene();
  // Without a scene there is no node to count the time, so the ads stay allowed; if they were
  // blocked here, no Quiet would allow them again.
  key::IsOpenAdNeedToDisplay = !scene || seconds <= 0;
  if (!key::IsOpenAdNeedToDisplay) scene->add<Quiet>(0, -1, seconds);
}

void showBannerAd() { host::tell("showBannerAdds"); }
void hideBannerAd() { host::tell("hideBannerAdds"); }
void loadBannerAdsWhenNeeded() { host::tell("loadBannerAdsWhenNeeded"); }

void Show_Small_Ad() { host::call(ofSmallAd("showRectAd"), {}); }
void Hide_Small_Ad() { host::call(ofSmallAd("hideRectAd"), {}); }
// No answer from the host counts as 0, and so as not loaded.
bool Is_Small_Ad_Loaded() { return host::call(ofSmallAd("isBoxLoaded", host::Kind::Int), {}).value_or(0) > 0; }
void Small_Ad_Succesfully_Loaded(bool loaded) { key::isSmallAdLoaded = loaded; }
bool isAdcolonyAdAvailable() { return key::isAdColonyAdAvailable; }

void RevokeConsent() { host::tell("showRevokeConsentMSG"); }
bool IsShowRevokeConsent() { return host::ask("isShowRevokeConsentPrivacy"); }

}  // namespace demoClass
