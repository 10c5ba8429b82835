/*
 * Pushes the clock forward by hand and plays the popup of play-time gifts with scripted presses.
 * The fixture brings the player to the map first; each test then advances the minutes, opens the
 * popup on the panel and reads coins, boosters or the stored best mark. Payment, debt after a
 * restart and the kept mark are tested apart.
 */
#include <memory>

#include "core/analytics.h"
#include "core/goods/boosters.h"
#include "core/goods/playtime.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "tests/hub/hub_test.h"

namespace {

class PlayTimeRewardsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(10);
    enter();
  }
};

TEST_F(PlayTimeRewardsTest, EachMarkIsPaidOnce) {
  sysclock::advance(50 * 60);
  panel().OpenPopup(screens::OnlineReward);
  play("run 1\npress Claim 2\nrun 0.2");
  EXPECT_EQ(getCoin(), 200);
  run(3);
  EXPECT_EQ(getCoin(), 200);
  play("press JQ1_RE_CMNClose1.png\nrun 0.3");  // the other two come along
  play("run 4\npress Tap To Claim\nrun 5");
  EXPECT_GT(infiniteBoosterLeft(booster::NoBurn), 0);
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 0);
  EXPECT_FALSE(panel().child(screens::OnlineReward));
  panel().OpenPopup(screens::OnlineReward);
  run(1);
  EXPECT_FALSE(sees("Claim"));
}

TEST_F(PlayTimeRewardsTest, WhatWasReachedIsOwedAlsoAfterARestart) {
  sysclock::advance(35 * 60);
  panel().OpenPopup(screens::OnlineReward);
  run(1);
  forgetRun();
  director::replace(std::make_unique<Scene>());
  setGamePlayStarTime();
  enter();
  const auto leave = [&] {
    panel().OpenPopup(screens::OnlineReward);
    play("run 1\npress JQ1_RE_CMNClose1.png\nrun 1");
  };
  // With a clock set by hand closing pays nothing, yet the gift stays owed: the same steps bring
  // its 200 coins once the time is automatic again.
  device.IsDeviceTimeAuto = false;
  leave();
  EXPECT_EQ(getCoin(), 0);
  device.IsDeviceTimeAuto = true;
  leave();
  EXPECT_EQ(getCoin(), 200);
  play("run 4\npress Tap To Claim\nrun 5");
  leave();
  EXPECT_EQ(getCoin(), 200);
  EXPECT_FALSE(panel().child(screens::OnlineReward));
}

TEST_F(PlayTimeRewardsTest, TheBestRunIsKeptAsAMark) {
  // Minutes played and the mark kept: 37 falls back to 30, and 14 is below the first mark.
  const std::pair<int, int> cases[] = {{14, 0}, {37, 30}, {61, 60}, {500, 500}};
  for (const auto& [minutes, best] : cases) {
    SetUp();
    sysclock::advance(minutes * 60);
    panel().OpenPopup(screens::OnlineReward);
    run(1);
    EXPECT_EQ(getBestValueForPlayTime(), best);
    EXPECT_EQ(sees("Finished"), minutes > 480);
  }
}

}  // namespace
