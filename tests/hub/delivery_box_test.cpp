/*
 * Tests the delivery boxes: tickets from won levels fill them, a full box is paid out once, and a
 * tour shows how. scoreEvents() stands for a won level, and the popup does the paying. The saved
 * score of a box tells whether it is full, so paying must also empty it.
 */
#include "hub/goals/delivery_box.h"

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/level/win.h"
#include "tests/hub/hub_test.h"

namespace {

class DeliveryBoxTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(10);
    enter();
  }
};

TEST_F(DeliveryBoxTest, WonLevelsFillTheBoxes) {
  const auto tickets = [] {
    int all = 0;
    for (int box = 1; box <= DeliveryBoxes; ++box) all += DeliveryBoxScoreGet(box);
    return all;
  };
  // As long as the event isn't active a won level brings no tickets.
  scoreEvents({});
  EXPECT_EQ(tickets(), 0);
  setEventActive(event::DeliveryBox, true);
  const auto gains = scoreEvents({});
  ASSERT_EQ(gains.size(), 1u);
  EXPECT_EQ(tickets(), gains[0].amount);
  for (int level = 0; level < 60; ++level) scoreEvents({});
  for (int box = 1; box <= DeliveryBoxes; ++box) EXPECT_TRUE(isDeliveryBoxFull(box)) << box;
  // Once the boxes are full a won level reports no gain at all, not one of zero.
  EXPECT_TRUE(scoreEvents({}).empty());
}

TEST_F(DeliveryBoxTest, AFullBoxIsPaidOnce) {
  // Boxes 2 and 3 are full, box 4 is merely begun and has to keep its one ticket to the end.
  DeliveryBoxScoreINC(2, 15);
  DeliveryBoxScoreINC(3, 25);
  DeliveryBoxScoreINC(4, 1);
  panel().OpenPopup(screens::DeliveryBox);
  play("run 1\npress Collect\nrun 0.1");
  // Looks twelve times, half a second apart: 0 coins while box 2 is full, 200 from the moment it
  // isn't.
  for (int moment = 0; moment < 12; ++moment, run(0.5f))  // a game that ends then has the box or its goods
    EXPECT_EQ(getCoin(), isDeliveryBoxFull(2) ? 0 : 200) << moment;
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 0);
  play("run 4\npress JQ1_RE_CMNClose1.png\nrun 1");  // takes what is left first
  EXPECT_EQ(getDiamond(), 5);
  play("run 10\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(panel().child(screens::DeliveryBox));
  EXPECT_EQ(DeliveryBoxScoreGet(4), 1);
  EXPECT_FALSE(isEventExclamation(event::DeliveryBox));
}

TEST_F(DeliveryBoxTest, TheTourOfTheBoxesEndsWithAFullOne) {
  panel().OpenPopup(screens::DeliveryBox);
  run(1);
  Node* collect = controlOf(&panel(), control::FullDeliveryBox);
  ASSERT_TRUE(collect);
  EXPECT_TRUE(collect->shown());
  // No level was won here, so the tour itself has filled the first box.
  EXPECT_TRUE(isDeliveryBoxFull(1));
}

}  // namespace
