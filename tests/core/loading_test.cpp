#include "core/ui/loading.h"

#include "bridge/host.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

struct LoadingTest : GameTest {
  // How many full-screen advertisements it asks for on the way to a map.
  size_t advertisements() {
    host::reset();
    host::answer("isInternetConnected", true);
    ads.IsFullAdDisplayed = true;
    current.isNavigateToLevelScreen = true;
    openLoadingScreen(screen);
    run(0.5f);
    return host::calls("showInterstitialAd").size();
  }
};

TEST_F(LoadingTest, AdvertisementsBeginWithTheFirstProgress) {
  loadingScreens.FullAdCount = 7;
  EXPECT_EQ(advertisements(), 0u);
  EXPECT_TRUE(current.isNavigateToLevelScreen);
  setTruckSubLevel(1, 1, 1);
  EXPECT_EQ(advertisements(), 1u);
  EXPECT_FALSE(current.isNavigateToLevelScreen);
  EXPECT_TRUE(store::getBool("IsAdDisplayed"));
  EXPECT_EQ(loadingScreens.FullAdCount, 1);
}

TEST_F(LoadingTest, TheWaitForTheHostTakesEveryTouch) {
  int reached = 0;
  screen->onTouch({.began = [&](const Touch&) { return ++reached > 0; }, .moved = {}, .ended = {}, .cancelled = {}});
  screen->add<FB_Loading>(1000, FB_Loading::Online);
  play("tap 568 320\ntap 10 10");
  EXPECT_EQ(reached, 0);
  screen->removeChild(FB_Loading::Online);
  play("tap 568 320");
  EXPECT_EQ(reached, 1);
}

}  // namespace
