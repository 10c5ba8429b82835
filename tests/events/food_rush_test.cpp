/*
 * Checks that the boxes of the food rush are paid once, that its run does not begin again at the
 * same truck, and how a prize bar turns points into a length. The first two tests collect points
 * with foodRush::add() and then look at the map's panel or the stored score; the last one needs no
 * game at all.
 */
#include "events/targets/food_rush.h"
#include "core/goods/lives.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "tests/hub/hub_test.h"

namespace {

using FoodRushTest = HubTest;

TEST_F(FoodRushTest, EachBoxIsPaidOnce) {
  reach(3);
  enter();
  EXPECT_TRUE(isRunning(event::FoodRush));
  foodRush::add(320);
  panel().OpenPopup(screens::FoodRush);
  play("run 1\npress Claim\nrun 0.22");
  EXPECT_TRUE(isEventExclamation(event::FoodRush));
  const char* takeGift = "run 3\npress Tap To Claim\nrun 4";
  play(takeGift);
  EXPECT_EQ(Get_INFHeartTimer(), 15);
  play("press JQ1_RE_CMNClose1.png\nrun 1");  // takes what is left first
  EXPECT_FALSE(isEventExclamation(event::FoodRush));
  play(takeGift);
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(panel().child(screens::FoodRush), nullptr);
  enter();
  EXPECT_FALSE(isEventExclamation(event::FoodRush));
}

TEST_F(FoodRushTest, ThreeHoursOnceATruck) {
  reach(3);
  activateEvents();
  foodRush::add(10);
  sysclock::advance(3 * 3600);
  EXPECT_FALSE(isRunning(event::FoodRush));
  // A second activation must not restart the run that has just ended, nor wipe its score.
  activateEvents();
  EXPECT_FALSE(isRunning(event::FoodRush));
  EXPECT_EQ(store::getInt("FoodRushUserScore"), 10);
}

TEST(PrizeBar, FillsFromMarkToMark) {
  const PrizeBar bar{{50, 300, 700}, {26, 61, 100}, {""}};
  EXPECT_FLOAT_EQ(bar.percent(0), 0);
  // 175 lies halfway between the marks 50 and 300, so the bar stands halfway between 26 and 61: 26
  // + 0.5 * 35 = 43.5. Points past the last mark stay at 100.
  EXPECT_FLOAT_EQ(bar.percent(175), 43.5f);
  EXPECT_FLOAT_EQ(bar.percent(900), 100);
}

}  // namespace
