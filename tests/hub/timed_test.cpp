/*
 * Tests what runs by tickets or by minutes: delivery boxes that won levels fill, and gifts for
 * playing on. Each test sets the state directly, with scores or an advanced clock, opens the popup
 * on the panel and presses its buttons. The fixture reaches level 10 and enters the map before
 * that. Goods must be paid once, also when the popup is closed without claiming them.
 */
#include "core/analytics.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/playtime.h"
#include "core/goods/wallet.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "hub/timed/delivery_box.h"
#include "play/level/win.h"
#include "tests/hub/hub_test.h"

namespace {

class TimedTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(10);
    enter();
  }
};

// ---- delivery boxes

TEST_F(TimedTest, WonLevelsFillTheBoxes) {
  // A win may add to one box or another, so the test compares the sum of all boxes with the
  // reported gain.
  const auto tickets = [] {
    int all = 0;
    for (int box = 1; box <= DeliveryBoxes; ++box) all += DeliveryBoxScoreGet(box);
    return all;
  };
  scoreEvents({});
  EXPECT_EQ(tickets(), 0);
  setEventActive(event::DeliveryBox, true);
  const auto gains = scoreEvents({});
  ASSERT_EQ(gains.size(), 1u);
  EXPECT_EQ(tickets(), gains[0].amount);
  for (int level = 0; level < 60; ++level) scoreEvents({});
  for (int box = 1; box <= DeliveryBoxes; ++box) EXPECT_TRUE(isDeliveryBoxFull(box)) << box;
  // With every box full there is nothing to gain, and no empty gain may be reported.
  EXPECT_TRUE(scoreEvents({}).empty());
}

TEST_F(TimedTest, AFullBoxIsPaidOnce) {
  // Boxes 2 and 3 are full with this, while box 4 keeps its single ticket to the end.
  DeliveryBoxScoreINC(2, 15);
  DeliveryBoxScoreINC(3, 25);
  DeliveryBoxScoreINC(4, 1);
  panel().OpenPopup(screens::DeliveryBox);
  play("run 1\npress Collect\nrun 0.1");
  // Emptying the box and paying its 200 coins must happen together; both or neither at any look
  // would be a loss or a double payment.
  for (int moment = 0; moment < 12; ++moment, run(0.5f))  // a game that ends then has the box or its goods
    EXPECT_EQ(getCoin(), isDeliveryBoxFull(2) ? 0 : 200) << moment;
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 0);
  play("run 4\npress JQ1_RE_CMNClose1.png\nrun 1");  // takes what is left first
  EXPECT_EQ(getDiamond(), 5);
  // The first cross was spent on collecting box 3, so a second one is needed to leave.
  play("run 10\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(panel().child(screens::DeliveryBox));
  EXPECT_EQ(DeliveryBoxScoreGet(4), 1);
  EXPECT_FALSE(isEventExclamation(event::DeliveryBox));
}

TEST_F(TimedTest, TheTourOfTheBoxesEndsWithAFullOne) {
  panel().OpenPopup(screens::DeliveryBox);
  run(1);
  // No tickets were given here: opening the popup for the first time fills box 1 itself, so that
  // the tour has a button to point at.
  Node* collect = controlOf(&panel(), 2049);
  ASSERT_TRUE(collect);
  EXPECT_TRUE(collect->shown());
  EXPECT_TRUE(isDeliveryBoxFull(1));
}

// ---- gifts for playing on

TEST_F(TimedTest, EachMarkIsPaidOnce) {
  sysclock::advance(50 * 60);
  panel().OpenPopup(screens::OnlineReward);
  play("run 1\npress Claim 2\nrun 0.2");
  EXPECT_EQ(getCoin(), 200);
  run(3);
  EXPECT_EQ(getCoin(), 200);
  play("press JQ1_RE_CMNClose1.png\nrun 0.3");  // the other two come along
  EXPECT_GT(infiniteBoosterLeft(booster::NoBurn), 0);
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 0);
  play("run 4\npress Tap To Claim\nrun 5");
  EXPECT_FALSE(panel().child(screens::OnlineReward));
  panel().OpenPopup(screens::OnlineReward);
  run(1);
  EXPECT_FALSE(sees("Claim"));
}

TEST_F(TimedTest, WhatWasReachedIsOwedAlsoAfterARestart) {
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
  device.IsDeviceTimeAuto = false;
  leave();
  // The refused claim must not use the gift up, since the next try pays it.
  EXPECT_EQ(getCoin(), 0);
  device.IsDeviceTimeAuto = true;
  leave();
  EXPECT_EQ(getCoin(), 200);
  play("run 4\npress Tap To Claim\nrun 5");
  leave();
  EXPECT_EQ(getCoin(), 200);
  EXPECT_FALSE(panel().child(screens::OnlineReward));
}

TEST_F(TimedTest, TheBestRunIsKeptAsAMark) {
  const std::pair<int, int> cases[] = {{14, 0}, {37, 30}, {61, 60}, {500, 500}};
  for (const auto& [minutes, best] : cases) {
    // SetUp runs again by hand, so each case starts from the map and not from the minutes of the
    // one before.
    SetUp();
    sysclock::advance(minutes * 60);
    panel().OpenPopup(screens::OnlineReward);
    run(1);
    EXPECT_EQ(getBestValueForPlayTime(), best);
    EXPECT_EQ(sees("Finished"), minutes > 480);
  }
}

}  // namespace
