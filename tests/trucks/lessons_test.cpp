/*
 * Checks where the game points while the player is taught or hesitates, and that no lesson leaves
 * him stuck. A test that wants lessons sets that flag before open, which hands it to the game's
 * settings. A running lesson shows in hints, whose HintIdentity is the piece to tap or negative
 * while there is only waiting to do; the lesson about burnt food has its own flag in burning. The
 * hand itself is a Walkthrough in the kitchen, found under one tag for lessons and another for the
 * idle hint.
 */
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/ui/layout.h"
#include "tests/trucks/kitchen_test.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck11/chicken.h"
#include "trucks/truck16/tart.h"

// How a kitchen teaches: the hand that points when nothing else goes on, and its lessons.

using Lessons = KitchenTest;

// ---- the idle hint

TEST_F(Lessons, TheHandLeadsThroughARecipe) {
  using namespace truck1;
  open(1, 10);
  // Asks for the next step towards dish 504; -1 stands for no step at all.
  const auto next = [this] {
    const MSSprite* item = kitchen->getRecipeMissingItem(504);
    return item ? item->identity : -1;
  };
  customer({504});
  for (int step : {Dough, Machine, Berries, Cheese}) {
    EXPECT_EQ(next(), step);
    tap(step);
    // The dough is the one step that takes time, so only after it is there nothing to point at.
    if (step != Dough) continue;
    EXPECT_EQ(next(), -1);  // it is cooking
    run(5);
  }
  EXPECT_EQ(next(), Plate);
  customer({501});
  EXPECT_EQ(next(), Glass);  // whatever is done comes first
}

TEST_F(Lessons, TheHandTellsThatABakedDishBecomesNoOtherOne) {
  using namespace truck11;
  open(11, 30);
  // Fills every oven that is open at this level with plain chicken. The dipped one for the
  // customer then finds no room, so the hand has to point at an oven and say that its dish must
  // go.
  for (int oven = 0; oven < places(Ids{Oven, 3}); ++oven) tapAll({Chicken, ChickenPlate});
  run(6);
  customer({502});
  tapAll({Chicken, Dip});
  const MSSprite* next = kitchen->getRecipeMissingItem(502);
  ASSERT_TRUE(next && next->identity >= Oven && next->identity < Oven + 3);
  EXPECT_TRUE(kitchen->mustBeThrown(next));
}

TEST_F(Lessons, TheHandGoesOnAfterTheLessonAboutBurntFood) {
  using namespace truck1;
  lessons = true;
  open(1, 4);
  customer({502});
  run(3);  // it points already
  tap(Dough);
  run(25);
  ASSERT_TRUE(burning.IsBurnHintRunning);
  tap(Machine, 2);
  run(3);
  const auto* hint = kitchen->child<Walkthrough>(playtag::idleHint);
  ASSERT_TRUE(hint && hint->visible);
  // The hand lies in a layer of its own, so its place is turned into the kitchen's coordinates
  // before it is compared with the dough.
  EXPECT_TRUE(isTapped(kitchen, item(Dough), kitchen->toLocal(hint->hand->parent()->worldPosition())));
}

TEST_F(Lessons, TheLessonAboutBurntFoodLocksNobodyIn) {
  using namespace truck1;
  lessons = true;
  const auto pauseScreen = [this] { return kitchen->child(playtag::boosterPanel)->child(playtag::pauseScreen); };
  for (const int touchMode : {2, 3}) {
    for (const bool pauses : {false, true}) {
      open(1, 4);
      key::TouchModeTap = touchMode;
      tap(Dough);
      run(25);
      ASSERT_TRUE(burning.IsBurnHintRunning);
      // One tap fewer than the mode asks for, five seconds apart, must not throw the food away
      // yet.
      for (int taps = 1; taps < touchMode; ++taps) {
        tap(Machine);
        run(5);
        EXPECT_TRUE(item(Machine)->isBurned);
      }
      if (pauses) {
        for (const bool open : {true, false}) {
          director::keyReleased(Key::Back);
          run(2);
          EXPECT_EQ(pauseScreen() != nullptr, open);
        }
        EXPECT_TRUE(item(Machine)->isBurned);
      }
      EXPECT_EQ(burning.IsBurnHintRunning || hints.isHintAvailable, !pauses);
      // Without a pause the lesson adds up the slow taps, so in mode 3 two of them and this one
      // are enough. After a pause the lesson is over and the full number has to come quickly.
      tap(Machine, pauses ? touchMode : 1);  // the level goes on, by its usual rule
      run(1);
      EXPECT_FALSE(item(Machine)->isBurned || hints.isHintAvailable);
    }
  }
}

TEST_F(Lessons, TheLessonAboutBurntFoodEndsWithTheLevel) {
  using namespace truck1;
  lessons = true;
  open(1, 4);
  tap(Dough);
  run(25);
  ASSERT_TRUE(burning.IsBurnHintRunning && hints.isHintAvailable);
  // Leaves a single unit of the limit, so the level ends while the lesson is still on the screen.
  // Neither the lesson nor its hand may outlast it.
  panel->limitTotal = panel->limitUsed + 1;
  run(8);
  ASSERT_TRUE(kitchen->child(playtag::endScreen));
  EXPECT_FALSE(hints.isHintAvailable || kitchen->child(Walkthrough::Tag));
}

// ---- lessons

TEST_F(Lessons, TheFirstLessonLeadsToTwoServedDishes) {
  using namespace truck1;
  lessons = true;
  open(1, 1, 1);
  plan.CustOrder[0] = {502};
  plan.CustOrder[1] = {501};
  run(4);
  ASSERT_TRUE(hints.isHintAvailable);
  EXPECT_EQ(hints.HintIdentity, int(Dough));
  // No piece answers at that place, because the lesson locks everything but its own step.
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

// The first customers wait for ever: with burnt food in every machine nothing would happen any more.
TEST_F(Lessons, WhoSkipsALessonAtAnyMomentStillLearnsToThrowBurntFoodAway) {
  using namespace truck1;
  lessons = true;
  calm = false;
  // Either hand will do, the one of a lesson or the one of the idle hint, as long as it can be
  // seen.
  const auto pointsAt = [this](int id) {
    for (int tag : {Walkthrough::Tag, playtag::idleHint}) {
      const auto* hint = kitchen->child<Walkthrough>(tag);
      if (hint && hint->visible && isTapped(kitchen, item(id), kitchen->toLocal(hint->hand->parent()->worldPosition())))
        return true;
    }
    return false;
  };
  const int one = Machine, other = Machine + 1;
  // Every lesson is played again from the start and left half a second later each time, until it
  // is over before the chosen moment.
  for (const int level : {1, 3, 5, 7})
    for (int moment = 0;; ++moment) {
      SCOPED_TRACE("level " + std::to_string(level) + ", " + std::to_string(moment));
      open(1, level, 1);
      for (int i = 0; i < moment; ++i) {
        if (hints.HintIdentity >= 0) tap(hints.HintIdentity);
        run(0.5f);
      }
      auto* lesson = kitchen->child<Walkthrough>(Walkthrough::Tag);
      if (!lesson || !hints.isHintAvailable) break;  // it is over
      lesson->skipAllHints();
      run(1);
      for (const char* told : {"in words", "by the hand"}) {
        SCOPED_TRACE(told);
        // Ready food goes to the plates first, for otherwise the machines would stay occupied and
        // take no new dough.
        while (answering(Dough) && !(item(one)->isBusy && item(other)->isBusy)) {
          for (int id : {one, other, int(Plate), Plate + 1})
            if (item(id)->isItemReady) tap(id);
          tap(Dough);
        }
        for (int i = 0; i < 16; ++i) {  // serves what there is meanwhile
          if (answering(Glass)) tap(Glass);
          run(2);
        }
        ASSERT_TRUE(item(one)->isBurned && item(other)->isBurned);
        EXPECT_TRUE(pointsAt(one) || pointsAt(other));
        // The first machine comes up twice, since it may not answer while the lesson points at the
        // other one.
        for (int machine : {one, other, one})
          if (item(machine)->isBurned && answering(machine)) tap(machine, 2);
      }
      run(8);
      EXPECT_FALSE(panel->wantedDishes().empty());
    }
}

// What the player can cook already is on the plate when a topping is new.
TEST_F(Lessons, ALessonPreparesWhatIsKnown) {
  using namespace truck1;
  lessons = true;
  open(1, 3, 1);
  plan.CustOrder[0] = {503};
  // Nothing has been cooked yet: the plain waffle lies there from the beginning, and only the
  // berries are left to learn.
  EXPECT_EQ(item(Plate)->receipe, 502);
  tap(Berries);
  EXPECT_EQ(item(Plate)->receipe, 503);
}

// What is new sparkles at the beginning, and takes no food meanwhile.
TEST_F(Lessons, WhoCooksAtOnceGetsThroughALessonAsWell) {
  lessons = true;
  sparkles = 0;
  for (const auto& [truck, level] : {std::pair{35, 5}, {38, 1}}) {
    SCOPED_TRACE(truck);
    open(truck, level, 1);
    glv.enableBooster(booster::InstaCook);
    for (int i = 0; i < 200 && hints.isHintAvailable; ++i) {
      // Uses touch because tap would fail the test when a piece doesn't answer, as happens while
      // it sparkles.
      if (hints.HintIdentity >= 0) touch(kitchen->centreOf(item(hints.HintIdentity)));
      run(0.1f);
    }
    EXPECT_FALSE(hints.isHintAvailable);
  }
}

// Its second lesson would show a customer who wants what the first one taught.
TEST_F(Lessons, WhoLeavesInTheFirstOfTwoLessonsGetsThroughTheOther) {
  using namespace truck16;
  lessons = true;
  open(16, 1, 1);
  EXPECT_EQ(hints.HintIdentity, int(Batter));
  director::replace(trucks::kitchen(16));
  run(10);
  // The pointer still leads to the kitchen that was replaced, so it has to be fetched anew before
  // the next tap.
  kitchen = dynamic_cast<Kitchen*>(director::scene()->children().at(0));
  EXPECT_EQ(hints.HintIdentity, int(TartPlate));
  tap(TartPlate);
  EXPECT_FALSE(hints.isHintAvailable);
}

TEST_F(Lessons, LessonsHalveTheTimeOfAnUpgradedMachine) {
  using namespace truck16;
  lessons = true;
  open(16, 3, 1, 3);
  tap(Cutlet);
  // With the tap before it about one and a half seconds pass, which must be enough for the cutlet.
  // The rice gets no longer before the lesson asks for its tray.
  run(1);
  tapAll({CutletPan, RiceCooker});
  run(1);
  EXPECT_EQ(hints.HintIdentity, int(RiceTray));
}
