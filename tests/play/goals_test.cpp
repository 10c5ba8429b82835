/*
 * Plays levels to their end and checks the record left in glv: goalArchieved for the progress,
 * failReason for the cause. Most tests open a level with a target, a limit and perhaps a rule,
 * serve or neglect its customers, and wait for ended(). The later ones cover what happens around
 * the end: coins still in flight, broken rules, second chances, pauses and alerts. Since glv
 * outlives a level, tests that play on after an end set goalArchieved back to -1 first.
 */
#include "bridge/host.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "play/level/services.h"
#include "tests/play/level_test.h"

// How levels end, and what their result record says.

namespace {

using GoalsTest = LevelTest;

// One level and its expected record. The numbers in values belong to the goals at the same index:
// {GoalCoins, LimitCustomers} with {10, 2} means 10 coins from two customers.
struct Ending {
  const char* name;
  std::vector<int> goals, values;
  int served;  // dishes; who comes after them leaves in anger
  int progress, failReason;
};

TEST_F(GoalsTest, EndingsByTargetAndLimit) {
  const Ending endings[] = {
      {"coins, won", {GoalCoins, LimitCustomers}, {10, 2}, 2, 16, OutOfCustomers},
      {"coins, lost", {GoalCoins, LimitCustomers}, {100, 3}, 2, 16, OutOfCustomers},
      {"likes, won", {GoalLikes, LimitCustomers}, {2, 3}, 3, 3, OutOfCustomers},
      {"likes, lost", {GoalLikes, LimitCustomers}, {3, 3}, 2, 2, OutOfCustomers},
      {"dishes in time", {GoalDishes, LimitTime}, {2, 60}, 2, 2, OutOfTime},
      {"dishes too late", {GoalDishes, LimitTime}, {9, 20}, 1, 1, OutOfTime},
  };
  for (const Ending& ending : endings) {
    SCOPED_TRACE(ending.name);
    // Back to -1, or the result of the row before could pass for the end of this level.
    glv.goalArchieved = -1;
    plan.CustWaitTime = 6;
    open(ending.goals, ending.values, {{501}});
    int served = 0;
    ASSERT_TRUE(runUntil([&] {
      // Tried again and again, because serving fails while nobody wants the dish. Only successes
      // count, and after the last one the remaining customers are left to their six seconds. Two
      // dishes bring 16 coins: enough for a target of 10, too few for 100.
      if (served < ending.served && kitchen->serve(501)) ++served;
      return ended();
    }));
    EXPECT_EQ(glv.goalArchieved, ending.progress);
    // The reason names the limit that ran out, even in the rows where the target was reached.
    EXPECT_EQ(glv.failReason, ending.failReason);
    EXPECT_EQ(panel->dishesServed, ending.served);
  }
}

TEST_F(GoalsTest, CoinsOnTheirWayStillCount) {
  plan.CustWaitTime = 5;
  openWith({GoalCoins, LimitCustomers}, {{501}, {502}});
  panel->limitTotal = 2;
  // Waits until the second customer is about to leave. The first dish is served at that moment, so
  // its coins are still on their way when the last customer is lost.
  runUntil([&] { return panel->customer(1).patience() < 1; });
  kitchen->serve(501);  // and the other one leaves at that moment
  ASSERT_TRUE(runUntil([&] { return ended(); }, 5));
  EXPECT_EQ(panel->customer(1).state, CustPopup::Lost);
  EXPECT_GT(glv.goalArchieved, 0);
}

TEST_F(GoalsTest, TimedLevelEndsTwoSecondsAfterItsTarget) {
  open({GoalDishes, LimitTime}, {1, 60}, {{501}});
  ASSERT_TRUE(runUntil([&] { return kitchen->serve(501); }));
  ASSERT_TRUE(runUntil([&] { return panel->goalProgress == 1; }));
  // The clock has to stand still from here on. The level is still open 1.9 seconds later and over
  // after 2.1, with the same time used.
  const int used = panel->limitUsed;
  run(1.9f);
  EXPECT_FALSE(ended());
  run(0.2f);
  EXPECT_TRUE(ended());
  EXPECT_EQ(panel->limitUsed, used);
  EXPECT_FALSE(sees("Hurry up!"));  // there was time left
}

TEST_F(GoalsTest, SecondChanceBringsMoreTimeOrMoreCustomers) {
  // Enough for exactly two chances at 50 each, one for either limit; the check for 0 at the end
  // counts on it.
  INCDiamond(100);
  plan.CustWaitTime = 3;
  open({GoalCoins, LimitTime}, {500, 15}, {{501}});
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  EXPECT_EQ(panel->limitUsed, 15);
  glv.goalArchieved = -1;
  // The tap buys the chance on the end screen.
  play("run 1\ntap 446 283\nrun 1");
  ASSERT_TRUE(runUntil([&] { return !panel->wantedDishes().empty(); }, 5));
  EXPECT_EQ(panel->limitUsed, 15);  // the clock waits for an order
  EXPECT_TRUE(kitchen->serve(501));
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  // 15 seconds of the level and 30 of the chance.
  EXPECT_EQ(panel->limitUsed, 45);

  glv.goalArchieved = -1;
  open({GoalCoins, LimitCustomers}, {500, 1}, {{501}});
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  glv.goalArchieved = -1;
  play("run 1\ntap 446 283\nrun 1");
  EXPECT_TRUE(runUntil([&] { return kitchen->serve(501); }));
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  // One customer of the level and three of the chance.
  EXPECT_EQ(panel->limitUsed, 4);
  EXPECT_EQ(getDiamond(), 0);
}

TEST_F(GoalsTest, BrokenRulesFailTheLevel) {
  open({GoalCoins, LimitCustomers, RuleNoBurntFood}, {500, 9, 0}, {{501}});
  run(8);
  // Called directly in place of food that burns. The reason is recorded at once, and the notice
  // about it is gone 4.1 seconds later.
  panel->SpecialTargetFail({300, 200});
  EXPECT_EQ(glv.failReason, RuleBroken);
  ASSERT_TRUE(kitchen->child(screens::HintLayer));
  run(4.1f);
  EXPECT_FALSE(kitchen->child(screens::HintLayer));

  // Wiped as a whole, since failReason still says RuleBroken and would satisfy the last check by
  // itself.
  glv = {};
  glv.goalArchieved = -1;
  plan.CustWaitTime = 3;
  open({GoalCoins, LimitCustomers, RuleNoLostCustomer}, {500, 9, 0}, {{501}});
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  EXPECT_EQ(glv.failReason, RuleBroken);
}

TEST_F(GoalsTest, NoRuleCanBeBrokenOnceTheLevelIsDecided) {
  // The single dish reaches the target under either limit. With one customer the level is then
  // over anyway, with 60 seconds it still has time left, and in both cases a rule broken
  // afterwards must not lead to an offer of a second chance.
  for (int limit : {LimitCustomers, LimitTime}) {
    SCOPED_TRACE(limit);
    glv.goalArchieved = -1;
    open({GoalDishes, limit, RuleNoBurntFood}, {1, limit == LimitTime ? 60 : 1, 0}, {{501}});
    ASSERT_TRUE(runUntil([&] { return kitchen->serve(501); }));
    ASSERT_TRUE(runUntil([&] { return panel->goalProgress == 1; }));
    panel->SpecialTargetFail({300, 200});
    ASSERT_TRUE(runUntil([&] { return ended(); }, 5));
    EXPECT_FALSE(isSecondChance(kitchen->child(playtag::endScreen)));
  }
}

// Another chance is one only with somebody left to serve, or with the target reached.
TEST_F(GoalsTest, ALostCustomerIsForgivenForAnExtraChance) {
  // 500 can't be reached here, 0 is reached from the start: the two cases in which a second loss
  // is treated differently.
  for (const int target : {500, 0}) {
    SCOPED_TRACE(target);
    INCDiamond(100);
    plan.CustWaitTime = 6;
    openWith({GoalCoins, LimitCustomers, RuleNoLostCustomer}, {{501}, {502}});
    // Target and limit are changed in the panel and in the plan alike, to keep the two in
    // agreement.
    panel->targetValue = plan.LevelGoalValue[0] = target;
    panel->limitTotal = plan.LevelGoalValue[1] = 2;
    // Makes the first customer leave well before the second, so the losses come one by one.
    panel->DecCustPogressBy(0, -20);
    for (const bool last : {false, true}) {
      glv.goalArchieved = -1;
      ASSERT_TRUE(runUntil([&] { return ended(); }, 20));
      // The first loss breaks the rule in both cases. After the second nobody is left: short of
      // 500 coins this means OutOfCustomers, while with the target reached it is again only the
      // rule that failed.
      EXPECT_EQ(glv.failReason, last && target ? OutOfCustomers : RuleBroken);
      play("run 1\ntap 446 283\nrun 1");
      // Checked in the first round only, where the second customer is still there and has to be
      // calmed by the chance.
      EXPECT_TRUE(last || panel->customer(1).patience() >= 40);
    }
    EXPECT_EQ(getDiamond(), 0);
    run(2);
    // Both customers are used up. Short of the target, the second chance brings three more; with
    // the target reached it brings none, and the level simply ends.
    EXPECT_EQ(panel->limitTotal - panel->limitUsed, target ? 3 : 0);
    EXPECT_EQ(kitchen->child(playtag::endScreen) != nullptr, target == 0);
    EXPECT_FALSE(isSecondChance(kitchen->child(playtag::endScreen)));
  }
}

TEST_F(GoalsTest, WhoLosesACustomerWithTheLastCoinsOnTheirWayNeedsNoMoreCustomers) {
  openWith({GoalCoins, LimitCustomers, RuleNoLostCustomer}, {{501}, {502}});
  // Less than one dish brings, so the coins in flight will reach it. The other customer loses all
  // patience at once, and the reason has to be the broken rule, not a lack of customers.
  panel->targetValue = 5;
  panel->limitTotal = 2;
  kitchen->serve(501);
  panel->DecCustPogressBy(1, -100);
  ASSERT_TRUE(runUntil([&] { return ended(); }));
  EXPECT_EQ(glv.failReason, RuleBroken);
}

TEST_F(GoalsTest, AnotherChanceCalmsEverybodyButNotAlike) {
  openWith({GoalCoins, LimitCustomers}, {{501}, {502}, {503}});
  // Leaves the three with about 5, 20 and 100. After the chance the most impatient has at least
  // 50, and the order stays, with more than 5 between neighbours.
  panel->DecCustPogressBy(0, -95);
  panel->DecCustPogressBy(1, -80);
  panel->ResumeAfterExtraChance();
  const auto patience = [&](int slot) { return panel->customer(slot).patience(); };
  EXPECT_GE(patience(0), 50);
  EXPECT_GT(patience(1), patience(0) + 5);
  EXPECT_GT(patience(2), patience(1) + 5);
}

// On a nearly square screen a dish takes longer to the target than the level to its end.
TEST_F(GoalsTest, ADishOfTheLastMomentCountsOnAnyScreen) {
  fitCanvas({2152, 2076});
  // Keeps customers from coming by themselves; the only one is called by hand below.
  plan.FCustSpawn = 10000;
  open({GoalDishes, LimitTime}, {1, 20}, {{501}});
  run(5);
  panel->callGenerateCustDirect(0);
  runUntil([&] { return panel->limitUsed == 19; });
  // 19 seconds and 0.98 more: the dish leaves with about 0.02 of the 20 seconds to go and arrives
  // after they are over.
  run(0.98f);
  EXPECT_TRUE(kitchen->serve(501));
  EXPECT_TRUE(runUntil([&] { return ended(); }));
  EXPECT_EQ(glv.goalArchieved, 1);
}

TEST_F(GoalsTest, PauseStopsClockAndPatienceAtAnyMoment) {
  open({GoalCoins, LimitTime}, {500, 40}, {{501}});
  // Each moment is added to the time already played, so the pauses fall at very different points
  // of the level, the first one 0.05 seconds after its start.
  for (float moment : {0.05f, 0.3f, 2.f, 3.5f, 6.f, 9.3f}) {
    run(moment);
    const auto patience = [&] {
      float sum = 0;
      for (int slot = 0; slot < 4; ++slot) sum += panel->customer(slot).patience();
      return sum;
    };
    panel->PauseAllActivity();
    // Paused twice and resumed once: pauses don't add up, and one resume is enough.
    panel->PauseAllActivity();
    const float before = patience();
    const int used = panel->limitUsed;
    run(7);
    // Compared exactly, because in seven paused seconds nothing may move at all.
    EXPECT_EQ(patience(), before);
    EXPECT_EQ(panel->limitUsed, used);
    panel->ResumeAllActivity();
  }
  EXPECT_TRUE(runUntil([&] { return ended(); }));
}

// A purchase may be approved hours later, and the next truck's pack may fill the disk.
TEST_F(GoalsTest, NoTimeIsLostUnderAnAlertOfThePhone) {
  openWith({GoalDishes, LimitTime}, {{501}});
  demoClass::ShowMemoryPopup();
  run(1);
  const int used = panel->limitUsed;
  run(10);
  EXPECT_EQ(panel->limitUsed, used);
  // Closing the alert doesn't start the clock by itself: a pause screen is left, and time runs
  // again after its Continue.
  play("press Ok\nrun 2\npress Continue\nrun 5");
  EXPECT_GT(panel->limitUsed, used);
}

}  // namespace
