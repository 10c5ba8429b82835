/*
 * Runs real kitchens by touches and passing time, then reads the state of their pieces. A test
 * begins with open, which builds the kitchen for a truck, level, shift and number of upgrades and
 * waits until it can be played; changes to plan or rules have to come after it. From there tap,
 * touch and run drive the frames, and customer brings somebody who wants certain dishes.
 * Neighbours in a row have consecutive ids, so Machine + 1 is the second machine. A tap lets half
 * a second pass at its end, so taps that must follow each other quickly are made with touch and a
 * short run.
 */
#include <tuple>

#include "core/goods/boosters.h"
#include "tests/trucks/kitchen_test.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck02/cake.h"
#include "trucks/truck04/meat.h"
#include "trucks/truck09/chicken.h"
#include "trucks/truck11/chicken.h"
#include "trucks/truck17/ham.h"
#include "trucks/truck22/curry.h"
#include "trucks/truck31/schezler.h"
#include "trucks/truck38/corndog.h"
#include "trucks/truck39/seafood.h"
#include "trucks/truck40/beef.h"
#include "trucks/truck41/noodles.h"

// How a kitchen cooks, burns and throws away, each on the truck that shows it best.

using Cooking = KitchenTest;

TEST_F(Cooking, FoodBurnsAndOnlyADoubleTapThrowsItAway) {
  using namespace truck1;
  open(1, 10);
  tap(Dough);
  run(5);
  EXPECT_TRUE(item(Machine)->isItemReady);
  run(20);
  ASSERT_TRUE(item(Machine)->isBurned);
  // A single tap leaves burnt food where it is and brings nothing to the plate.
  tap(Machine);
  EXPECT_TRUE(item(Machine)->isBurned);
  EXPECT_EQ(item(Plate)->actionStep, 0);
  // A touch on something else 0.15 seconds before must not spoil the double tap that follows.
  touch(kitchen->centreOf(item(Berries)));  // in a hurry
  run(0.15f);
  tap(Machine, 2);
  EXPECT_FALSE(item(Machine)->isBurned || item(Machine)->isItemReady || item(Machine)->isBusy);
  tap(Dough);
  EXPECT_TRUE(item(Machine)->isBusy);
}

TEST_F(Cooking, EachThumbTapsForItself) {
  using namespace truck1;
  open(1, 30, 2, 3);
  const auto middle = [&](int id) { return kitchen->centreOf(item(id)); };
  // This finger isn't lifted in the whole test, so everything below happens with a third touch on
  // the screen.
  director::touchBegan(5, {20, 300});  // at rest on the edge
  tapAll({Dough, Dough});
  run(5);
  tapAll({Machine, Machine + 1});
  ASSERT_EQ(item(Plate + 1)->receipe, 502);

  // One thumb throws a waffle away while the other is about to take another.
  director::touchBegan(2, middle(Plate + 1));
  // Finger 0 taps the first plate twice while finger 2 is still down on the second one. The throw
  // belongs to finger 0 alone: its plate ends at -1, which is empty, and the other keeps its 502.
  touch(middle(Plate));
  run(0.05f);
  touch(middle(Plate));
  director::touchEnded(2, middle(Plate + 1));
  run(0.5f);
  EXPECT_EQ(item(Plate)->receipe, -1);
  EXPECT_EQ(item(Plate + 1)->receipe, 502);
}

TEST_F(Cooking, APlateThatServesItselfComesBetweenNoTwoTaps) {
  using namespace truck1;
  open(1, 10, 2, 3);
  tapAll({Dough, Dough});
  run(4);
  // Just the first waffle goes to a plate. The second stays in its machine and burns during the 30
  // seconds below.
  tap(Machine);
  customer({502});
  run(30);
  const Vec2 burnt = kitchen->centreOf(item(Machine + 1));
  touch(burnt);
  ASSERT_TRUE(kitchen->ServeCustomer(item(Plate)));  // as the booster does
  // The dish served between the two touches wasn't tapped by the player, so these still make one
  // double tap on the burnt food.
  touch(burnt);
  run(0.5f);
  EXPECT_FALSE(item(Machine + 1)->isBurned);
}

TEST_F(Cooking, TheTouchModeAsksForThreeTaps) {
  using namespace truck1;
  open(1, 10);
  tap(Dough);
  run(5);
  tap(Machine);
  // Set with the kitchen already open, and it counts from the next tap on. The two taps below are
  // followed by a pause, so they don't add up with the three after them.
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
  // The oven is ready within the half second that the tap itself lasts.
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
  // The booster comes after the pause and before the resume, with the dough in its machine for 15
  // seconds already. It has to hold for food that was put in before.
  glv.enableBooster(booster::NoBurn);
  run(1);
  panel->ResumeAllActivity();
  run(30);
  EXPECT_FALSE(item(Machine)->isBurned);
  tap(Machine);
  EXPECT_EQ(item(Plate)->receipe, 502);

  // What is on its way to the dustbin gets there.
  glv.setBoosterDisable(booster::NoBurn);
  tap(Dough);
  run(30);
  ASSERT_TRUE(item(Machine)->isBurned);
  const Vec2 machine = kitchen->centreOf(item(Machine));
  touch(machine);
  touch(machine);
  // A tenth of a second later the food is still on its way. The booster must not bring it back, or
  // the machine would stay occupied and refuse the new dough.
  run(0.1f);
  panel->PauseAllActivity();
  glv.enableBooster(booster::NoBurn);
  panel->ResumeAllActivity();
  run(1);
  tap(Dough);
  EXPECT_TRUE(item(Machine)->isBusy);
}

TEST_F(Cooking, UpgradesGiveMorePlacesAndCookFaster) {
  using namespace truck2;
  for (int upgrades : {1, 3}) {
    open(2, 20, 2, upgrades);
    EXPECT_EQ(item(ConeMachine + 2)->visible, upgrades == 3);
    tap(ConeRaw);  // loads every free machine
    EXPECT_EQ(item(ConeMachine + 2)->isBusy, upgrades == 3);
    // With the 0.55 seconds of the tap that makes 3.15 in all: enough for the machine with 3
    // upgrades, too short for the one with 1.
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
    // open goes on until the kitchen's own actions have started, which is too late for this check.
    // A second kitchen gets one frame in which no time passes.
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
  // Choco and Strawberries end up on the first plate as 506, Berries and Cheese on the second as
  // 504. The third dough had no machine, so there are only two waffles to dress.
  tapAll({Machine, Machine + 1, Choco, Berries, Strawberries, Cheese});
  EXPECT_EQ(item(Plate)->receipe, 506);
  EXPECT_EQ(item(Plate + 1)->receipe, 504);
  customer({503});
  // The customer wants 503 and neither plate has it, so a single tap serves nothing and loses
  // nothing.
  tapAll({Plate, Plate + 1});
  EXPECT_EQ(panel->dishesServed, 0);
  EXPECT_EQ(item(Plate)->receipe, 506);
}

TEST_F(Cooking, ThrowingAwayBreaksTheRuleOfSomeLevels) {
  using namespace truck1;
  for (int rule : {0, int(RuleNoDustbin)}) {
    open(1, 10);
    // Has to follow open, which puts goals of its own in place of those of the level.
    if (rule) plan.LevelGoalType.push_back(rule);
    tap(Dough);
    run(5);
    tap(Machine);
    tap(Plate, 2);
    run(3);
    EXPECT_EQ(glv.failReason == RuleBroken, rule != 0);
  }
}

// What went wrong at the same time doesn't fail the level again, right after the player has paid for another chance.
TEST_F(Cooking, AnExtraChanceIsARealOne) {
  using namespace truck2;
  // Both rules are broken twice at nearly the same moment, by two cakes burning side by side or by
  // two plates emptied one after the other. Only the first may end the level; the second must not
  // use up the chance just bought.
  for (int rule : {RuleNoBurntFood, RuleNoDustbin}) {
    SCOPED_TRACE(rule);
    open(2, 20, 2, 3);
    plan.LevelGoalType.push_back(rule);
    tapAll({CakeRaw, CakeRaw});
    run(10);
    if (rule == RuleNoDustbin) {
      tapAll({Oven, Oven + 1});
      for (int nth : {0, 0, 1, 1}) {
        touch(kitchen->centreOf(item(CakePlate + nth)));
        run(0.05f);
      }
    }
    // Looks every tenth of a second and stops at the end screen, so no time runs on behind it.
    const auto fails = [this](float seconds) {
      for (int i = 0; i < seconds * 10 && !kitchen->child(playtag::endScreen); ++i) run(0.1f);
      return kitchen->child(playtag::endScreen) != nullptr;
    };
    ASSERT_TRUE(fails(40));
    // The old end screen has to go first, or the next check would find it at once.
    kitchen->removeChild(playtag::endScreen);
    panel->ResumeAfterExtraChance();
    EXPECT_FALSE(fails(10));
    EXPECT_EQ(fails(40), rule == RuleNoBurntFood);  // the second cake is still in its oven
  }
}

TEST_F(Cooking, ATruckMayAnswerATapInItsOwnWay) {
  using namespace truck1;
  open(1, 10);
  // The truck's own answer replaces the usual one, so even an empty plate, on which a tap would do
  // nothing, gets its 501.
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
  // Each tap gives one egg to one plate, so the second plate has its 504 only after both, and then
  // the tray is empty.
  tapAll({EggTray, EggTray});  // two boiled at this level
  EXPECT_EQ(item(TonkatsuPlate + 1)->receipe, 504);
  EXPECT_FALSE(item(EggTray)->isItemReady);
}

// Each ingredient of the mixed plate has a store for three portions, and lies on the plate only once.
TEST_F(Cooking, AMachineKeepsItsFoodWhileItsStoreIsFull) {
  using namespace truck31;
  open(31, 10);
  // Three portions go into the store, one per round. The fourth finds it full and stays in the
  // fryer.
  for (int portions = 0; portions < 4; ++portions) {
    tap(CheeseRolls);
    run(8);
    tap(CheeseFryer);
    EXPECT_EQ(item(CheeseFryer)->isItemReady, portions == 3);
  }
  // Takes one portion out, which leaves two, so the waiting fourth fits in.
  tap(CheeseStore);
  EXPECT_EQ(item(MixPlate)->receipe, 502);
  tap(CheeseFryer);
  EXPECT_FALSE(item(CheeseFryer)->isItemReady);
  // The plate has its cheese already, so the store must stay at three and the new batch has to
  // remain in the fryer.
  tapAll({CheeseStore, CheeseRolls});
  run(8);
  tap(CheeseFryer);
  EXPECT_TRUE(item(CheeseFryer)->isItemReady) << "a portion was taken that the plate has no room for";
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
  // Ten fryings have used up the oil, so the eleventh food isn't taken. A few seconds later the
  // fryer works again.
  tap(Donuts);
  EXPECT_FALSE(item(Fryer)->isBusy || item(Fryer)->isItemReady);
  run(3.5f);
  tap(Sausages);
  EXPECT_TRUE(item(Fryer)->isItemReady);
}

TEST_F(Cooking, FoodInSeveralPiecesBurnsAndIsThrownAwayWhole) {
  using namespace truck2;
  open(2, 20);
  Piece* oven = item(Oven);
  for (int i = 0; i < 2; ++i) {
    // Two raw pieces with two burnt parts each: code that changes only the first piece or the
    // first part would be caught here.
    Piece* raw = part(oven, "RZ1T2_Oven_OvenItem1.png", {.tag = Raw});
    parts(raw, "RZ1T2_Oven_OvenItem%d.png", {{2, Cooked}, {3, Burnt}, {3, Burnt}});
  }
  // Has to come before the cooking, so that the added pieces belong to the oven at rest.
  oven->settle();
  tap(CakeRaw);
  run(30);
  for (Piece* raw : kitchen->foodIn(oven))
    for (Piece* burnt : partsOf(raw, Burnt)) EXPECT_EQ(burnt->opacity, 255);
  for (int i = 0; i < 2; ++i) touch(kitchen->centreOf(oven));
  // Soon enough to find the pieces in flight, far to the right. Once they have arrived they are
  // hidden, as the end of the test checks.
  run(0.15f);
  for (Piece* raw : kitchen->foodIn(oven))
    for (Piece* burnt : partsOf(raw, Burnt)) EXPECT_GT(burnt->worldPosition().x, 1000);
  panel->PauseAllActivity();
  EXPECT_EQ(findPart(kitchen->foodIn(oven).front(), Burnt)->globalZ, 0);  // else it would lie on the pause screen
  panel->ResumeAllActivity();
  run(0.1f);
  for (Piece* raw : kitchen->foodIn(oven)) EXPECT_FALSE(raw->visible);
}

// ---- what only some trucks do

TEST_F(Cooking, AJugWaitsForAGlassThatIsThereOnlyWhenFull) {
  using namespace truck4;
  open(4, 30, 2, 3);
  tap(Jug);
  run(4);
  EXPECT_TRUE(item(Glass)->visible && item(Glass + 2)->isItemReady);
  // All glasses are full, so the jug has nowhere to pour and doesn't start. One served glass is
  // enough to change that.
  tap(Jug);
  EXPECT_FALSE(item(Jug)->isBusy);
  customer({505});
  tap(Glass);
  EXPECT_FALSE(item(Glass)->visible);
  tap(Jug);
  EXPECT_TRUE(item(Jug)->isBusy);
}

TEST_F(Cooking, SomeGlassesFillEachInItsOwnTime) {
  using namespace truck9;
  open(9, 30, 2, 2);
  run(6);
  EXPECT_TRUE(item(Cone)->isItemReady && item(Cone + 1)->isItemReady && !item(Cone + 2)->isItemReady);
  customer({507, 507});
  tap(Cone);
  run(2);
  tap(Cone + 1);
  // 5.9 seconds after the first cone was tapped, but only 3.35 after the second, so the first is
  // full and the second still filling.
  run(2.8f);
  EXPECT_TRUE(item(Cone)->isItemReady);
  EXPECT_TRUE(item(Cone + 1)->isBusy);
}

TEST_F(Cooking, OneMachineRunsUntilTheLastOfItsGlassesIsFull) {
  using namespace truck17;
  open(17, 20, 2, 2);
  run(6);
  ASSERT_TRUE(item(Glass)->isItemReady && item(Juicer)->idle());
  customer({501, 501});
  tap(Glass);
  run(2);
  tap(Glass + 1);
  run(2.8f);
  EXPECT_TRUE(item(Glass)->isItemReady);
  // The first glass is full again, but the second was taken later, and the juicer may not stop
  // before that one is full too.
  EXPECT_FALSE(item(Juicer)->idle());
  run(2);
  EXPECT_TRUE(item(Juicer)->idle());
}

TEST_F(Cooking, DishesAreDressedThenBakedAndServedFromTheOven) {
  using namespace truck11;
  open(11, 30, 2, 1);
  customer({501});
  tapAll({Chicken, Dip, ChickenPlate});
  // At -1 the plate is empty: the dipped chicken has gone into the oven.
  EXPECT_EQ(item(ChickenPlate)->receipe, -1);
  tapAll({Chicken, ChickenPlate});  // the oven is full
  EXPECT_EQ(item(ChickenPlate)->receipe, 501);
  run(6);
  tap(Oven);
  EXPECT_EQ(item(Oven)->receipe, 502);  // nobody wants it
  // Throws the 502 away, which makes room for the 501 that waited on the plate.
  tap(Oven, 2);
  tap(ChickenPlate);
  run(6);
  tap(Oven);
  EXPECT_EQ(panel->dishesServed, 1);
}

TEST_F(Cooking, SoupIsCookedInOrderAndFillsAsManyBowlsAsThePotHolds) {
  using namespace truck40;
  open(40, 40, 2, 1);
  item(Bowl + 1)->opacity = item(Bowl + 2)->opacity = 255;
  // Peas aren't the first ingredient, so the pot stays at step 0, and an empty pot doesn't start.
  tapAll({Peas, SoupPot});
  EXPECT_FALSE(item(SoupPot)->actionStep || item(SoupPot)->isBusy);
  tapAll({Mushrooms, Peas, Carrots, Gravy});
  run(1);  // it pours slowly
  tap(SoupPot);
  run(8);
  tap(Mushrooms);  // the soup must be out first
  EXPECT_EQ(item(SoupPot)->actionStep, 0);
  tapAll({SoupStore, Mushrooms});
  EXPECT_TRUE(item(Bowl + 1)->isItemReady && !item(Bowl + 2)->isItemReady);  // two portions at this level
  EXPECT_EQ(item(SoupPot)->actionStep, 1);
}

TEST_F(Cooking, ABoilerWorksWhileItIsHotAndBoilsOverWhenItGetsTooHot) {
  using namespace truck39;
  open(39, 40, 2, 1);
  tap(Plus);
  // The tap on Plus only begins to heat. The boiler is still too cold here and starts within the
  // next second.
  run(2);
  EXPECT_FALSE(item(Boiler)->isBusy);
  run(1);
  EXPECT_TRUE(item(Boiler)->isBusy);
  run(7);
  EXPECT_FALSE(item(Boiler)->isBusy);  // the shelves are full
  tap(CrabStore);
  EXPECT_EQ(item(Sizzler)->receipe, 508);
  EXPECT_TRUE(item(Boiler)->isBusy);

  run(10);
  EXPECT_TRUE(item(RedFlames)->visible);
  tap(Minus);  // just in time
  // Turned down once the red flames were there, it must get through these 14 seconds without
  // boiling over.
  run(14);
  EXPECT_FALSE(item(Boiler)->isBurned || item(RedFlames)->visible);
  EXPECT_TRUE(item(CrabStore)->isItemReady);

  glv.enableBooster(booster::NoBurn);
  tap(Plus);
  run(30);
  EXPECT_FALSE(item(Boiler)->isBurned || item(RedFlames)->visible);
  glv.setBoosterDisable(booster::NoBurn);
  // The same heat as before, now without the booster, so this time it boils over.
  tap(Plus);
  run(30);
  EXPECT_TRUE(item(Boiler)->isBurned);
  tap(Boiler, 2);
  EXPECT_FALSE(item(Boiler)->isBurned);
  run(30);
  EXPECT_FALSE(item(Boiler)->isBurned);  // it is cold again
}

TEST_F(Cooking, NoodlesLastUntilTheyAreColdAndJuiceWaitsOnItsShelf) {
  using namespace truck41;
  open(41, 40, 2, 2);
  glv.enableBooster(booster::NoBurn);  // keeps nothing warm
  tapAll({NoodleBoiler, Fruit});
  run(5);
  // Taking noodles for both plates doesn't use up the boiler; only time does. 13 seconds later
  // they are gone without ever counting as burnt.
  tapAll({NoodleBoiler, NoodleBoiler, Glass + 1});
  EXPECT_TRUE(item(NoodlePlate)->isItemReady && item(NoodlePlate + 1)->isItemReady);
  EXPECT_EQ(item(JuicePlace)->receipe, 502);
  EXPECT_FALSE(item(Glass + 1)->isItemReady);
  EXPECT_TRUE(item(NoodleBoiler)->isItemReady);
  run(13);
  EXPECT_FALSE(item(NoodleBoiler)->isItemReady || item(NoodleBoiler)->isBurned);
}

TEST_F(Cooking, NoodlesStayWarmThroughALessonAndGetColdAfterIt) {
  using namespace truck41;
  lessons = true;
  open(41, 1, 1);
  // Follows the lesson wherever it points. A negative HintIdentity means there is nothing to tap
  // just then, and the 200 rounds keep a stuck lesson from running for ever.
  for (int i = 0; i < 200 && hints.isHintAvailable; ++i) {
    if (hints.HintIdentity >= 0) tap(hints.HintIdentity);
    run(0.3f);
  }
  EXPECT_EQ(panel->dishesServed, 2);
  EXPECT_TRUE(item(NoodleBoiler)->isItemReady);
  tap(NoodleBoiler);
  EXPECT_TRUE(item(NoodlePlate)->isItemReady);
  run(10);
  EXPECT_FALSE(item(NoodleBoiler)->isItemReady);
}

TEST_F(Cooking, ABasketOfFruitLastsTheLongerTheBetterItIsAndADeerBringsMore) {
  using namespace truck41;
  // One filling of the third glass. It is emptied again at once, so that the next one has
  // somewhere to go.
  const auto fill = [this] {
    tap(Fruit);
    run(6);
    const bool filled = item(Glass + 2)->isItemReady;
    kitchen->resetItem(item(Glass + 2));
    return filled;
  };
  for (const auto& [upgrades, fillings] : {std::pair{1, 9}, {3, 15}}) {
    open(41, 40, 2, upgrades);
    tap(Bell);  // in vain: there is fruit
    EXPECT_TRUE(fill());
    tap(Fruit);
    run(6);
    tap(Fruit);  // all glasses are full
    kitchen->resetItem(item(Glass + 2));
    // The fillings are counted from 3, since one was made by fill and one by hand. The tap on full
    // glasses uses up nothing, so the basket gives 9 in all, or 15 with 3 upgrades, and the next
    // one fails.
    for (int filling = 3; filling <= fillings; ++filling) EXPECT_TRUE(fill()) << filling;
    EXPECT_FALSE(fill());
    tap(Bell);
    run(2);
    EXPECT_TRUE(fill());
  }
}
