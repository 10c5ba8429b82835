/*
 * Plays one level from its goals to the pay: a dish is served only once, progress catches up with
 * the coins, and the pay equals them.
 */
#include "tests/play/level_test.h"

using Flow = LevelTest;

TEST_F(Flow, GoalPopupThenCustomersThenPay) {
  open({GoalCoins, LimitCustomers}, {30, 2}, {{501}, {502}});
  ASSERT_TRUE(runUntil([&] { return !panel->wantedDishes().empty(); }));
  EXPECT_TRUE(kitchen->serve(501));
  EXPECT_FALSE(kitchen->serve(501));
  run(3);
  EXPECT_EQ(panel->goalProgress, panel->earnedCoins);
  ASSERT_TRUE(runUntil([&] { return !panel->wantedDishes().empty(); }));
  EXPECT_TRUE(kitchen->serve(502));
  run(10);
  EXPECT_EQ(glv.earnCoin, panel->earnedCoins);
}
