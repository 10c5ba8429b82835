/*
 * Tests the loading screen on the way to a map, its advice, and the overlay that waits for the
 * host. Advertisements are counted through the calls the host receives, so the helper resets the
 * host before each try. The other tests run frames and look at the road, the touches or the answer
 * in between.
 */
#include "core/ui/loading.h"

#include <algorithm>

#include "app/sight.h"
#include "bridge/host.h"
#include "core/progress/advice.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

struct LoadingTest : GameTest {
  // How many full-screen advertisements it asks for on the way to a map.
  size_t advertisements() {
    // Forgets earlier calls, so the count covers this one loading screen.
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
  // Without an advertisement the flag stays set. In the second try it is cleared and the counter
  // goes from 7 to 1.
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

TEST_F(LoadingTest, TheRoadReachesBothEdgesOfTheLongestPhone) {
  // Makes a canvas about 1564 wide, as 640 * 2640 / 1080, which is still under the limit of 1600.
  fitCanvas({2640, 1080});
  openLoadingScreen(screen);
  // Looks every tenth of a second for seven seconds, since a gap between moving road pieces could
  // open just briefly.
  for (int tenths = 0; tenths < 70; ++tenths, run(0.1f)) {
    float left = 0, right = 0;
    for (const auto& [node, depth] : sight::nodes()) {
      if (!sight::isCalled(*node, "RZ1_Loading_Road.png")) continue;
      left = std::min(left, node->toWorld({}).x);
      right = std::max(right, node->toWorld({node->width(), 0}).x);
    }
    EXPECT_LT(left, 0) << tenths;
    EXPECT_GE(right, director::canvas().width) << tenths;
  }
}

TEST_F(LoadingTest, AdviceGrowsWithTheLevel) {
  EXPECT_EQ(adviceFor(1, 0).size(), 15u);
  EXPECT_EQ(adviceFor(2, 0).size(), 19u);
  // A level with sublevels already done starts with other advice than a new one would suggest, so
  // the first entry is checked as well as the count.
  EXPECT_EQ(adviceFor(3, 2).front(), "Upgrade items to serve customer quickly and earn more coins.");
  EXPECT_EQ(adviceFor(3, 2).size(), 15u);
  EXPECT_EQ(adviceFor(0, 1).size(), 16u);
  EXPECT_EQ(adviceFor(15, 1).size(), 32u);
  EXPECT_EQ(adviceFor(31, 0).size(), 35u);
}

TEST_F(LoadingTest, WaitingEndsWithTheAnswerOrWithoutOne) {
  bool ready = false;
  std::string heard;
  const auto hear = [&](bool came) { heard += came ? "came " : "nothing "; };
  waitFor(
      screen, [&] { return ready; }, hear);
  // Silence after 9 s and an answer by 11 s put the time limit in between.
  run(9);
  EXPECT_EQ(heard, "");
  run(2);
  EXPECT_EQ(heard, "nothing ");
  waitFor(
      screen, [&] { return ready; }, hear);
  ready = true;
  // The second wait reports the answer once, and the one that ran out stays silent although ready
  // is now true. The overlay must be gone too, or it would go on taking touches.
  run(1);
  EXPECT_EQ(heard, "nothing came ");
  EXPECT_EQ(screen->child(FB_Loading::Online), nullptr);
}

}  // namespace
