/*
 * Checks the free coins, which come back after half an hour, and the videos that pay diamonds and
 * a booster. The tests open the popup, move the clock and then look for the Collect button, the
 * coins and the exclamation mark on the map.
 */
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "tests/hub/hub_test.h"

namespace {

class FreeRewardsTest : public HubTest {
 protected:
  void open() {
    enter();
    panel().OpenPopup(screens::FreeRewards);
    run(2);
  }
};

TEST_F(FreeRewardsTest, TheCaseFillsInHalfAnHourAndIsEmptiedOnce) {
  EXPECT_TRUE(isEventExclamation(event::FreeRewards));
  open();
  play("press Collect\nrun 1");
  EXPECT_EQ(getCoin(), 200);
  EXPECT_FALSE(isEventExclamation(event::FreeRewards));
  sysclock::advance(590);
  open();
  EXPECT_TRUE(sees("66"));
  EXPECT_FALSE(sees("Collect"));
  // Together with the 590 seconds above this makes 1800, the full half hour.
  sysclock::advance(1210);
  run(1);
  EXPECT_TRUE(sees("Collect"));
  device.IsDeviceTimeAuto = false;
  play("press Collect\nrun 1");
  // With the automatic time switched off, the press pays nothing, but the filled case stays and
  // still calls for the player.
  EXPECT_EQ(getCoin(), 200);
  EXPECT_TRUE(isEventExclamation(event::FreeRewards));
}

TEST_F(FreeRewardsTest, AClockPutForwardForAWhileFillsNoCase) {
  open();
  play("press Collect\nrun 1");
  device.IsDeviceTimeAuto = false;
  sysclock::advance(7200);
  isEventExclamation(event::FreeRewards);
  run(1);
  sysclock::advance(-7200);
  device.IsDeviceTimeAuto = true;
  run(1);
  EXPECT_FALSE(sees("Collect"));
  EXPECT_FALSE(isEventExclamation(event::FreeRewards));
}

TEST_F(FreeRewardsTest, EveryVideoPaysAndTheFifthBringsTheBooster) {
  open();
  // Read before the first video, so that all checks ask for the same booster. It must not come
  // before the fifth, while the diamonds grow by 3 each time, up to 15.
  const int promised = store::getInt("FreeCoinSetRandomBoosterValue"), before = Common::getBoosterCount(promised);
  for (int video = 1; video <= 5; ++video) {
    EXPECT_EQ(Common::getBoosterCount(promised), before);
    store::set("FreeCoinWatchAd", true);
    run(0.6f);
    EXPECT_EQ(getDiamond(), 3 * video);
  }
  EXPECT_EQ(Common::getBoosterCount(promised), before + 1);
  EXPECT_EQ(store::getInt("FreeCoinWatchAdCounter"), 0);
}

}  // namespace
