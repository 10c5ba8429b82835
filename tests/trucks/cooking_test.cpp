#include "core/boosters.h"
#include "tests/trucks/kitchen_test.h"
#include "trucks/keys.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck02/cake.h"
#include "trucks/truck22/curry.h"
#include "trucks/truck38/corndog.h"

// How a kitchen cooks, burns, throws away and teaches, on the four trucks that show it best.

using Cooking = KitchenTest;

TEST_F(Cooking, FoodBurnsAndOnlyADoubleTapThrowsItAway) {
  using namespace truck1;
  open(1, 10);
  tap(Dough);
  run(5);
  EXPECT_TRUE(item(Machine)->isItemReady);
  run(20);
  ASSERT_TRUE(item(Machine)->isBurned);
  tap(Machine);
  EXPECT_TRUE(item(Machine)->isBurned);
  EXPECT_EQ(item(Plate)->actionStep, 0);
  tap(Machine, 2);
  EXPECT_FALSE(item(Machine)->isBurned || item(Machine)->isItemReady || item(Machine)->isBusy);
  tap(Dough);
  EXPECT_TRUE(item(Machine)->isBusy);
}

TEST_F(Cooking, TheTouchModeAsksForThreeTaps) {
  using namespace truck1;
  open(1, 10);
  tap(Dough);
  run(5);
  tap(Machine);
  store::set("TouchModeTap", 3);
  tap(Plate, 2);
  EXPECT_EQ(item(Plate)->receipe, 502);
  tap(Plate, 3);
  EXPECT_EQ(item(Plate)->receipe, -1);
}

TEST_F(Cooking, BoostersCookAtOnceAndSaveFromBurning) {
  using namespace truck2;
  open(2, 20);
  glv.enableBooster(booster::InstaCook);
  tap(CakeRaw);
  EXPECT_TRUE(item(Oven)->isItemReady);
  glv.enableBooster(booster::NoBurn);
  run(30);
  EXPECT_FALSE(item(Oven)->isBurned);
  EXPECT_TRUE(item(Oven)->isItemReady);
}

// The no-burn booster can be bought in the pause screen while food is burning.
TEST_F(Cooking, ABoosterFromThePauseSavesBurningFood) {
  using namespace truck1;
  open(1, 10);
  tap(Dough);
  run(15);
  panel->PauseAllActivity();
  glv.enableBooster(booster::NoBurn);
  run(1);
  panel->ResumeAllActivity();
  run(30);
  EXPECT_FALSE(item(Machine)->isBurned);
  tap(Machine);
  EXPECT_EQ(item(Plate)->receipe, 502);
}

TEST_F(Cooking, UpgradesGiveMorePlacesAndCookFaster) {
  using namespace truck2;
  for (int upgrades : {1, 3}) {
    open(2, 20, 2, upgrades);
    EXPECT_EQ(item(ConeMachine + 2)->visible, upgrades == 3);
    tap(ConeRaw);  // loads every free machine
    EXPECT_EQ(item(ConeMachine + 2)->isBusy, upgrades == 3);
    run(2.6f);
    EXPECT_EQ(item(ConeMachine)->isItemReady, upgrades == 3);
  }
}

TEST_F(Cooking, MachinesFillEmptiedGlasses) {
  using namespace truck2;
  open(2, 20, 2, 2);
  run(12);
  ASSERT_TRUE(item(Glass)->isItemReady && item(Glass + 1)->isItemReady);
  customer({501});
  tap(Glass + 1);  // any glass gives the first full one
  EXPECT_FALSE(item(Glass)->isItemReady);
  EXPECT_TRUE(item(Smoothie)->isBusy);
  run(5);
  EXPECT_TRUE(item(Glass)->isItemReady);
  tap(Glass, 2);  // glasses are never thrown away
  EXPECT_TRUE(item(Glass)->isItemReady);
}

// Behind the goals, where most machines still stand.
TEST_F(Cooking, SomeMachinesWorkBeforeTheLevelBegins) {
  for (auto [truck, machine, works] : {std::tuple{2, int(truck2::Smoothie), false}, {22, int(truck22::Mixer), true}}) {
    open(truck, 20);
    director::replace(trucks::kitchen(truck));
    director::frame(0);
    const auto* fresh = dynamic_cast<Kitchen*>(director::scene()->children().at(0));
    EXPECT_EQ(fresh->item(machine)->isBusy, works);
  }
}

TEST_F(Cooking, ToppingsFindTheirPlateAndWrongDishesAreKept) {
  using namespace truck1;
  open(1, 10);
  tapAll({Dough, Dough, Dough});  // there are two machines at this level
  run(5);
  tapAll({Machine, Machine + 1, Choco, Berries, Strawberries, Cheese});
  EXPECT_EQ(item(Plate)->receipe, 506);
  EXPECT_EQ(item(Plate + 1)->receipe, 504);
  customer({503});
  tapAll({Plate, Plate + 1});
  EXPECT_EQ(panel->dishesServed, 0);
  EXPECT_EQ(item(Plate)->receipe, 506);
}

TEST_F(Cooking, ThrowingAwayBreaksTheRuleOfSomeLevels) {
  using namespace truck1;
  for (int rule : {0, int(RuleNoDustbin)}) {
    open(1, 10);
    if (rule) plan.LevelGoalType.push_back(rule);
    tap(Dough);
    run(5);
    tap(Machine);
    tap(Plate, 2);
    run(3);
    EXPECT_EQ(glv.failReason == RuleBroken, rule != 0);
  }
}

TEST_F(Cooking, ATruckMayAnswerATapInItsOwnWay) {
  using namespace truck1;
  open(1, 10);
  rules().ownTaps = {{Plate, [](Kitchen&, Piece* plate) { plate->receipe = 501; }}};
  tap(Plate);
  EXPECT_EQ(item(Plate)->receipe, 501);
}

TEST_F(Cooking, EggsWaitOnTheirTray) {
  using namespace truck22;
  open(22, 30, 2, 2);
  tap(EggTray);
  EXPECT_FALSE(item(EggTray)->isItemReady);
  tapAll({EggBoiler, TonkatsuPan});
  run(6);
  EXPECT_TRUE(item(EggTray)->isItemReady);
  tap(TonkatsuPan);  // gives to every plate
  EXPECT_EQ(item(TonkatsuPlate + 1)->receipe, 503);
  tapAll({EggTray, EggTray});  // two boiled at this level
  EXPECT_EQ(item(TonkatsuPlate + 1)->receipe, 504);
  EXPECT_FALSE(item(EggTray)->isItemReady);
}

TEST_F(Cooking, TheFryerUsesUpItsOil) {
  using namespace truck38;
  open(38, 40);
  glv.enableBooster(booster::InstaCook);
  for (int use = 0; use < 10; ++use) {
    tap(Donuts);
    tap(Fryer);
    kitchen->ServeCustomer(item(DonutPlace));
    customer({511});
    tap(DonutPlace);
  }
  tap(Donuts);
  EXPECT_FALSE(item(Fryer)->isBusy || item(Fryer)->isItemReady);
  run(3.5f);
  tap(Sausages);
  EXPECT_TRUE(item(Fryer)->isItemReady);
}

// ---- lessons

TEST_F(Cooking, TheFirstLessonLeadsToTwoServedDishes) {
  using namespace truck1;
  lessons = true;
  open(1, 1, 1);
  plan.CustOrder[0] = {502};
  plan.CustOrder[1] = {501};
  run(4);
  ASSERT_TRUE(hints.isHintAvailable);
  EXPECT_EQ(hints.HintIdentity, int(Dough));
  EXPECT_FALSE(answering(Machine));  // only the dough answers
  tap(Dough);
  EXPECT_EQ(hints.HintIdentity, -1);
  run(2);
  tapAll({Machine, Plate});
  run(1);
  tap(Glass);
  EXPECT_EQ(panel->dishesServed, 2);
  EXPECT_FALSE(hints.isHintAvailable);

  kitchen->checkForHint();  // as when the shift is played again
  EXPECT_FALSE(hints.isHintAvailable);
}

// What the player can cook already is on the plate when a topping is new.
TEST_F(Cooking, ALessonPreparesWhatIsKnown) {
  using namespace truck1;
  lessons = true;
  open(1, 3, 1);
  plan.CustOrder[0] = {503};
  EXPECT_EQ(item(Plate)->receipe, 502);
  tap(Berries);
  EXPECT_EQ(item(Plate)->receipe, 503);
}
