/*
 * Covers a change of scene with a truck driving through a moving landscape, loads picture sheets
 * behind it and, on the way to a map, may show an advertisement. leaveForMap sets
 * current.isNavigateToLevelScreen and opens the layer, whose build() reads that flag in
 * prepareAdvertisement. The map is then opened from one of two places: the end of leaveForMap's
 * wait, or showAdvertisement once an advertisement was displayed. The bar runs on a fixed time and
 * doesn't measure the loading.
 */
#include <utility>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/progress/advice.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/progress.h"
#include "engine/this_run.h"

LoadingScreens loadingScreens;
const OfThisRun loadingScreensRun{loadingScreens};

namespace {

// With the 0.2 seconds before it the bar is full after 2.7, inside the 3 seconds that leaveForMap
// waits by default.
constexpr float LoadingProgressTime = 2.5f;

class RZLoadingScreen : public Layer {
 public:
  void build() override {
    position = workingArea(parent());
    listen(true);
    setMusicVolume(0);
    prepareAdvertisement();
    loadPictures();

    picture(this, "RZ1_Loading_BG.png", {568, 320});
    passBy("RZ1_Loading_Tree.png", 0, {-147, 296}, 8);
    passBy("RZ1_Loading_Road.png", 1, {-150, 320}, 3);
    addTruck();
    addBar();
    addAdvice();
    addCredits();
    // Last, because update() reads the bar and the percentage.
    updateEveryFrame();
  }

 private:
  // What the next screen shows is read while the truck drives by.
  static void loadPictures() {
    pictures::loadSheet("RZ1Common_UI-Extra.plist");
    Common::loadTruckResource(current.RunningTruck);
    loadAllEventTexturePack();
    loadLeaderBoardTexturePack();
  }

  // One picture follows the other, for ever. They come from beyond one edge and leave at the other.
  void passBy(const char* image, int z, Vec2 first, float seconds) {
    constexpr float width = 1436;
    const auto send = [=, this](int ahead) {
      // The time grows with the way to go: a tree picture two ahead starts at -147 + 2872 = 2725,
      // less WidthAdjust, and has 24 seconds to reach -1436, less the same.
      const float x = first.x + width * float(ahead) - WidthAdjust;
      picture(this, image, {x, first.y}, {.anchor = {0, 0.5f}, .z = z})
          ->run(sequence(moveTo(seconds * float(ahead + 1), {-width - WidthAdjust, first.y}), removeSelf()));
    };
    // Nobody sees a new one appear: on a long phone it begins one further.
    const int last = first.x + width - WidthAdjust > IPAD_WIDTH + WidthAdjust ? 1 : 2;
    for (int ahead = 0; ahead <= last; ++ahead) send(ahead);
    // By then the row has moved on by about one width, which frees the last place. The image name
    // also names the timer, so trees and road have different ones.
    every(seconds, image, [=](float) { send(last); });
  }

  void addTruck() {
    picture(this, "RZ1_Loading_Truck-Shade.png", {576, 180}, {.z = 3});
    MSSprite* truck = picture(this, "RZ1_Loading_Truck.png", {385, 182}, {.z = 3});
    truck->ignoreAnchor = true;
    truck->run(forever(jumpBy(0.25f, {}, 4)));
    // Children of the screen, not of the truck, so the tyres turn without bobbing along.
    for (const float x : {663.5f, 456.5f})
      picture(this, "RZ1_Loading_Tyre.png", {x, 204.5f}, {.z = 3})->run(forever(rotateBy(0.75f, 360)));
  }

  void addBar() {
    barBack = picture(this, "RZ1_Loading_ProgressBack.png", {568, 100}, {.z = 2});
    bar = fillBar(barBack, "RZ1_Loading_Progress.png");
    bar->run(sequence(wait(0.2f), progressTo(LoadingProgressTime, 100)));
    const Color4B outline{15, 46, 51};
    text(barBack, "Loading...", mid(10, 4), 55, {270, 50},
         {.outline = outline, .width = 3, .anchor = {1, 0.5f}, .align = Align::Right});
    // Begins 5 to the right of where "Loading..." ends and is aligned left, so growing digits
    // don't push that word.
    percentage = text(barBack, "", mid(15, 4), 55, {100, 50},
                      {.outline = outline, .width = 3, .anchor = {0, 0.5f}, .align = Align::Left});
  }

  void addAdvice() {
    const auto list =
        adviceFor(current.WhichLevel + getLevelNumPref(current.RunningTruck), loadingScreens.LoadingTextStep);
    // Set after the list was chosen, so it counts for the next loading screen.
    loadingScreens.LoadingTextStep = 1;
    const std::string advice = MultiLanguage(chance::pick(list));
    text(this, format("%s : %s", MultiLanguage("Advice").c_str(), advice.c_str()), {568, 40}, 33, {1100, 80},
         {.outline = {0, 0, 0}, .width = 2, .z = 3});
  }

  void addCredits() {
    const float y = HeightAdjust + 620;
    if (LanguageID == 0) {
      picture(this, "RZ1_Loading_Logo.png", {1126, y}, {.anchor = {1, 1}});
      return;
    }
    Label* made = text(this, "Made with", {958, y}, 30, {}, {.anchor = {1, 0.5f}});
    MSSprite* heart = picture(this, "RZ1_Loading_Heart.png", {made->position.x + 20, y - 10});
    text(this, "by", {heart->box().right() + 5, y}, 30, {}, {.anchor = {0, 0.5f}});
    text(this, "Quelbrin", {978, y - 40}, 40, {});
  }

  void update(float) override { percentage->setText(format("%.0f %%", bar->percent())); }

  // ---- the advertisement on the way to a map

  static bool hasProgress() {
    if (getTruckStatus(TruckSequence[1]) == 1) return true;
    for (int level = 1; level <= getTruckLevels(1); ++level)
      if (getTruckSubLevel(1, level) > 0) return true;
    return false;
  }

  void prepareAdvertisement() {
    key::IsAdDisplayed = false;
    if (hasProgress()) key::FullAdCTR = 1;
    if (key::FullAdCTR >= 0 && !key::IsAdLoadReqFirstTime) demoClass::loadFullScreenAdWhenNeeded();
    if (!current.isNavigateToLevelScreen) return;
    if (loadingScreens.FullAdCount >= 6 && key::FullAdCTR >= 1) loadingScreens.FullAdCount = 1;
    // showAdvertisement compares the count with this, so on the way to a map a count of 1 is
    // enough, also after the line above has set it back from 6 or more.
    loadingScreens.FullAdShowCount = 1;
    once(0.2f, "ShowFullScreenAd", [this] { showAdvertisement(); });
  }

  void showAdvertisement() {
    if (!demoClass::CheckInternetConnection()) return;
    if (loadingScreens.FullAdCount < loadingScreens.FullAdShowCount || key::FullAdCTR < 1) return;
    demoClass::ShowFullScreenAd();
    // Read and cleared in one step, so that a later screen doesn't take this display for its own.
    // If it isn't set right after the call, the bar stays and leaveForMap's wait goes on.
    if (!std::exchange(ads.IsFullAdDisplayed, false)) return;
    key::IsAdDisplayed = true;
    barBack->visible = false;
    loadingScreens.FullAdCount = 1;
    current.isNavigateToLevelScreen = false;
    run(sequence(wait(0.1f), call([] { Common::navigateToLevelScreenCommon(current.RunningTruck); })));
  }

  MSSprite* barBack = nullptr;
  ProgressTimer* bar = nullptr;
  Label* percentage = nullptr;
};

}  // namespace

Node* openLoadingScreen(Node* parent) { return parent->add<RZLoadingScreen>(1000, screens::Loading); }

Action leaveForMap(Node* screen, float seconds) {
  // The flag is set when the action runs, not when it is made, and must be there before the layer
  // is built.
  return sequence(call([screen] {
                    current.isNavigateToLevelScreen = true;
                    openLoadingScreen(screen);
                  }),
                  wait(seconds), call([] { Common::navigateToLevelScreenCommon(current.RunningTruck); }));
}

const ListScreen listed{screens::Loading, [](const ScreenCall& call) { return openLoadingScreen(call.parent); }};
