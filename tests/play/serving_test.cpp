/*
 * Checks how customers are served, paid, calmed and lost, in a kitchen whose only plate is filled
 * by the test. openWith() places customers in slots from 0 on, serve() offers one dish to the
 * panel, and the panel finds who gets it and keeps the coins, combos and counts. Waiting, moods
 * and flying coins advance only through run(), so the pauses between calls are part of each test.
 */
#include "core/goods/boosters.h"
#include "core/keys.h"
#include "tests/play/level_test.h"

namespace {

using ServingTest = LevelTest;

TEST_F(ServingTest, TheLeastPatientCustomerGetsTheDish) {
  openWith({GoalCoins, LimitCustomers}, {{501}, {502}, {501}, {501}});
  // Slots 2 and 3 lose the same 30, so both come before slot 0, and between equals the lower slot
  // goes first. A dish that nobody ordered is refused, and so is a fourth 501, since slot 1 wants
  // 502.
  panel->DecCustPogressBy(2, -30);
  panel->DecCustPogressBy(3, -30);
  EXPECT_FALSE(kitchen->serve(503));
  for (int slot : {2, 3, 0}) {
    EXPECT_TRUE(kitchen->serve(501));
    EXPECT_EQ(panel->customer(slot).state, CustPopup::Served);
  }
  EXPECT_FALSE(kitchen->serve(501));
}

TEST_F(ServingTest, OrderIsPaidOnlyWhenComplete) {
  openWith({GoalCoins, LimitCustomers}, {{501, 502, 501}});
  const CustPopup& customer = panel->customer(0);
  run(10);
  EXPECT_LT(customer.patience(), 70);
  EXPECT_TRUE(kitchen->serve(501));
  // One dish strikes out one matching item, not both 501s, and fills the patience up again.
  EXPECT_EQ(customer.orderItems, (std::vector{502, 501}));
  EXPECT_EQ(customer.patience(), 100);
  run(2);
  EXPECT_EQ(panel->earnedCoins, 0);
  kitchen->serve(501);
  kitchen->serve(502);
  const int noted = customer.earnCoin + customer.earnTips;
  // The price of the whole order, two 501 and one 502, plus 1 on top.
  EXPECT_EQ(noted, 2 * Common::getActivityCoin(501) + Common::getActivityCoin(502) + 1);
  run(1);
  EXPECT_EQ(panel->goalProgress, panel->earnedComboCoins);  // the others still fly
  run(1);
  EXPECT_EQ(panel->goalProgress, noted + panel->earnedComboCoins);
}

TEST_F(ServingTest, WhoLeavesInAngerPaysNothing) {
  // Set before the customers appear. Serving 501 refills the patience, so the 5 seconds count from
  // there: sad at 3.6, angry at 4.4, gone by 5.4. What was already served must bring nothing, not
  // even through DoubleCoin.
  plan.CustWaitTime = 5;
  glv.enableBooster(booster::DoubleCoin);
  openWith({GoalCoins, LimitCustomers}, {{501, 502}});
  kitchen->serve(501);
  const CustPopup& customer = panel->customer(0);
  run(3.6f);
  EXPECT_EQ(customer.mood, Sad);
  run(0.8f);
  EXPECT_EQ(customer.mood, Angry);
  run(1);
  EXPECT_EQ(customer.state, CustPopup::Lost);
  // A customer who leaves still uses up one of the level's limit.
  EXPECT_EQ(panel->limitUsed, 1);
  run(3);
  EXPECT_EQ(customer.state, CustPopup::Free);
  EXPECT_EQ(panel->earnedCoins, 0);
  EXPECT_EQ(glv.doubleCoinEarn, 0);
}

TEST_F(ServingTest, NobodySeesCustomersAppearOnALongPhone) {
  fitCanvas({2400, 1080});
  auto* customers = screen->add<CustomerLayer>();
  run(0.1f);
  customers->createCustomer(0, 2, 4, true);
  run(0.1f);
  // The starting point lies 150 beyond the widened right edge; the tolerance of 30 leaves room for
  // the steps taken in the first 0.1 seconds.
  EXPECT_NEAR(customers->children().back()->position.x, IPAD_WIDTH + WidthAdjust + 150, 30);
}

TEST_F(ServingTest, CustomersShowAtOnceWhatTheyFeel) {
  plan.CustWaitTime = 5;
  openWith({GoalCoins, LimitCustomers}, {{501}});
  // Looks two levels down from the panel for the first character in use and names the animation
  // that its skeleton, the first child, is playing.
  const auto shown = [this]() -> std::string {
    for (const Node* layer : panel->children())
      for (const Node* each : layer->children())
        if (const auto* customer = dynamic_cast<const Character*>(each); customer && !customer->isFree())
          return dynamic_cast<Skeleton&>(*customer->children().front()).current(0);
    return "nobody";
  };
  std::string seen;
  for (float seconds : {3.6f, 0.8f}) {
    run(seconds);
    seen += shown() + " ";
  }
  kitchen->serve(501);
  run(0.2f);
  seen += shown() + " ";
  run(0.6f);
  EXPECT_EQ(seen + shown(), "Sad Angry Happy Walk");
}

TEST_F(ServingTest, QuickServesMakeCombos) {
  glv.enableBooster(booster::DoubleCoin);
  openWith({GoalDishes, LimitCustomers}, {{501, 502, 503}, {501, 502, 503}});
  std::vector<int> earned;
  for (int recipe : {501, 501, 502, 502, 503, 503}) {
    kitchen->serve(recipe);
    earned.push_back(panel->earnedComboCoins);
    run(0.5f);
  }
  // The third dish in a row brings 20, the fourth and fifth 30 each, and the sixth nothing more.
  EXPECT_EQ(earned, (std::vector{0, 0, 20, 50, 80, 80}));
  EXPECT_EQ(panel->maxCombo, 5);
  // Half of the 80 combo coins comes from the booster, as does one Multiplier for each of the six
  // dishes.
  EXPECT_EQ(glv.doubleCoinEarn, 40 + 6 * plan.Multiplier);
  // Four seconds break the combo, so the next dish adds nothing to the 80.
  run(4);
  panel->callGenerateCustDirect(0);
  run(0.1f);
  kitchen->serve(501);
  EXPECT_EQ(panel->earnedComboCoins, 80);
}

TEST_F(ServingTest, FromTheSixthLevelOfATruckOnTheFirstCustomerComesAtOnce) {
  for (int level : {5, 6}) {
    current.WhichLevel = level;
    // A first customer due after 15 seconds can't have come within the 8 that follow, unless the
    // level calls one at once. Either of two slots will do.
    plan.FCustSpawn = 15;
    open({GoalCoins, LimitCustomers}, {1000, 5}, {{501}});
    run(8);  // the goals are told first
    const bool came = panel->customer(1).state != CustPopup::Free || panel->customer(2).state != CustPopup::Free;
    EXPECT_EQ(came, level == 6);
  }
}

TEST_F(ServingTest, MoreCustomersThanOrdersStartTheListAgain) {
  open({GoalCoins, LimitCustomers}, {1000, 5}, {{501}, {502}});
  std::vector<int> served;
  // Offers both dishes each frame until the limit of 5 customers ends the level, so the order of
  // success shows who came: the two orders in turn, then from the start.
  runUntil([&] {
    for (int recipe : {501, 502})
      if (kitchen->serve(recipe)) served.push_back(recipe);
    return ended();
  });
  EXPECT_EQ(served, (std::vector{501, 502, 501, 502, 501}));
}

TEST_F(ServingTest, PlatesServeThemselvesWithTheBooster) {
  openWith({GoalCoins, LimitCustomers}, {{501}, {501}});
  kitchen->plate->receipe = 501;
  panel->addAutoServePlateList(kitchen->plate);
  // Registered twice on purpose: one filled plate may still serve only one of the two customers.
  panel->addAutoServePlateList(kitchen->plate);
  run(1);
  EXPECT_EQ(panel->dishesServed, 0);
  glv.enableBooster(booster::AutoServe);
  run(1);
  EXPECT_EQ(panel->dishesServed, 1);
  EXPECT_EQ(kitchen->plate->receipe, -1);
}

TEST_F(ServingTest, BoostersServeAndCalm) {
  for (int id : {booster::Candy, booster::InstaServe, booster::MagicServe}) key::BoosterCount(id) = 1;
  openWith({GoalDishes, LimitCustomers}, {{501}, {501, 502}, {503}});
  panel->useBooster(booster::Candy);
  EXPECT_EQ(Common::getBoosterCount(booster::Candy), 1);  // nobody needs it yet

  panel->DecCustPogressBy(1, -60);
  panel->useBooster(booster::Candy);
  // Used twice in a row with one in stock: the count must stop at 0.
  panel->useBooster(booster::Candy);
  EXPECT_EQ(Common::getBoosterCount(booster::Candy), 0);
  run(1.2f);
  EXPECT_GT(panel->customer(1).patience(), 95);

  // Makes slot 2 the least patient, and MagicServe picks that one. InstaServe then serves the
  // three dishes still wanted in slots 0 and 1, so 1 + 3 = 4.
  panel->DecCustPogressBy(2, -60);
  panel->useBooster(booster::MagicServe);
  EXPECT_EQ(panel->customer(2).state, CustPopup::Served);
  EXPECT_EQ(panel->dishesServed, 1);
  panel->useBooster(booster::InstaServe);
  EXPECT_EQ(panel->dishesServed, 4);
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe) + Common::getBoosterCount(booster::InstaServe), 0);
}

}  // namespace
