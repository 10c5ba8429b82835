/*
 * Plays real levels through scripted taps and checks how boosters behave in them: when they enter,
 * when free time ends, what a tap on their buttons does, and which lessons and hints come with
 * them. A test first fills the stock and the settings, then opens a level, lets time pass with run
 * or play, and reads the panel, the stock and what is seen on the screen. Boosters chosen
 * beforehand go into the global glv before the level opens. The globals glv, hints and current are
 * shared with the game's own code, so the order of these steps is part of each test.
 */
#include "core/goods/boosters.h"

#include <algorithm>

#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/hints.h"
#include "engine/clock.h"
#include "play/items.h"
#include "play/keys.h"
#include "play/popups.h"
#include "tests/play/level_test.h"

namespace {

// Adds two helpers to LevelTest: one makes the player a beginner with a given reached level, the
// other tells whether the idle hand is pointing at something.
class BoosterPanelTest : public LevelTest {
 protected:
  // A beginner, who sees hints but not those of the truck.
  void startOver(int reachedLevel) {
    // Clearing comes first: the truck, the reached level and the seen hints written below have to
    // outlive it. Stock that a test gave earlier is gone too, so boosters are added after this
    // call.
    store::clear();
    setTruckStatus(1, 1);
    setTruckLevels(1, 10);
    setReachLevel(1, reachedLevel);
    key::Setting_HintEnable = true;
    // Truck 3 is the one that levels opened by open() run in. With its introduction marked as
    // seen, no welcome card stands before the lesson under test.
    key::TruckIntroHint(3) = 1;
  }
  // A hand that was never made and one that is hidden both count as not pointing.
  bool points() const {
    const Node* hand = kitchen->child(playtag::idleHint);
    return hand && hand->visible;
  }
};

// After 2.6 seconds the pictures of the chosen boosters are there and the goals are not; one
// second later the goals are. DoubleCoin was not chosen, so its picture must be missing. The dish
// served at the end shows that the entrance doesn't hold up the level.
TEST_F(BoosterPanelTest, ChosenBoostersEnterBeforeTheGoalsAreTold) {
  for (int id : {booster::ExtraCustomer, booster::NoBurn, booster::InstaCook}) glv.enableBooster(id);
  open({GoalCoins, LimitCustomers}, {100, 9}, {{501}});
  run(2.6f);
  EXPECT_TRUE(sees("RD_PATopBoostNoBurn.png") && sees("RD_PATopBoostInstaCook.png"));
  EXPECT_FALSE(sees("Customer: 9") || sees("RD_PATopBoostDCoin.png"));
  run(1);
  EXPECT_TRUE(sees("Customer: 9"));
  EXPECT_TRUE(runUntil([&] { return kitchen->serve(501); }, 20));
}

// A grant of 1 lasts a minute: the countdown reads 50 seconds within the first 12, and 55 seconds
// more carry it past its end. DoubleCoin was enabled without free time and has to stay when the
// other one goes.
TEST_F(BoosterPanelTest, InfiniteBoosterEndsWithItsTime) {
  grantInfiniteBooster(booster::NoBurn, 1);
  glv.enableBooster(booster::NoBurn);
  glv.enableBooster(booster::DoubleCoin);
  open({GoalCoins, LimitCustomers}, {100, 9}, {{501}});
  EXPECT_TRUE(runUntil([&] { return sees("00m:50s"); }, 12));
  run(55);
  EXPECT_FALSE(glv.isBoosterEnable(booster::NoBurn) || sees("RD_PATopBoostNoBurn.png"));
  EXPECT_TRUE(glv.isBoosterEnable(booster::DoubleCoin) && sees("RD_PATopBoostDCoin.png"));
}

// 59 of the 60 seconds are gone before the level opens, so the last one runs out during the
// entrance. Enabling the booster while its time still ran must not keep it for the whole level.
TEST_F(BoosterPanelTest, InfiniteTimeThatEndsOnTheWayInBuysNoLevel) {
  grantInfiniteBooster(booster::NoBurn, 1);
  sysclock::advance(59);
  glv.enableBooster(booster::NoBurn);
  open({GoalCoins, LimitCustomers}, {100, 9}, {{501}});
  run(10);
  EXPECT_FALSE(glv.isBoosterEnable(booster::NoBurn) || sees("RD_PATopBoostNoBurn.png"));
}

TEST_F(BoosterPanelTest, TapsUseSellOrExplain) {
  key::BoosterCount(booster::MagicServe) = 2;
  openWith({GoalDishes, LimitCustomers}, {{501}, {501}});
  run(1);
  play("tap 960 603");  // no candy left
  EXPECT_EQ(kitchen->boosters->childCount(), 1u);
  // No time passes between these two taps, so only one of the two MagicServe in stock may go. The
  // 1.1 seconds after them let the dish reach the count and the button take taps again.
  play("tap 1100 603\ntap 1100 603\nrun 1.1");
  EXPECT_EQ(panel->dishesServed, 1);  // a hurried tap counts once
  play("tap 1100 603\nrun 1.1");
  EXPECT_EQ(panel->dishesServed, 2);
  // The stock of two is used up by now, and the same tap brings a message instead of a dish.
  play("tap 1100 603\nrun 1");
  EXPECT_TRUE(sees("OUT OF BOOSTER"));

  startOver(2);
  openWith({GoalCoins, LimitCustomers}, {{501}});
  // Given again because startOver has emptied the stock. With one in hand it is the reached level
  // of 2 alone that locks the button, and the tap explains this without serving.
  key::BoosterCount(booster::MagicServe) = 1;
  play("tap 1100 603\nrun 0.2");
  EXPECT_TRUE(sees("Open at 8"));
  EXPECT_EQ(panel->dishesServed, 0);
}

TEST_F(BoosterPanelTest, WhatWasBoughtFliesToItsCounterOnALongPhoneToo) {
  fitCanvas({2400, 1080});
  // Enough for one InstaServe: it costs 33, as the next test shows with 40 turning into 7.
  INCDiamond(40);
  openWith({GoalDishes, LimitCustomers}, {{501}});
  run(1);
  const Node* popup = openBoosterPurchase(kitchen->boosters, booster::InstaServe);
  run(1);
  play("tap 678 210\nrun 1.3");
  const Vec2 counter = popup->child<CommonCDPanel>("CommonCDPanel")->getBoosterPOS(booster::InstaServe);
  // Both places are compared in world coordinates, since the flying picture hangs under the popup
  // and the counter belongs to its panel. A picture within 20 units of the counter counts as
  // landed; children that are no sprites are passed over.
  const auto landsThere = [&](const Node* each) {
    const auto* flying = dynamic_cast<const Sprite*>(each);
    return flying && flying->worldPosition().distance(counter) < 20;
  };
  EXPECT_TRUE(std::ranges::any_of(popup->children(), landsThere));
}

TEST_F(BoosterPanelTest, SoldOneAtATimeWhileTheLevelWaits) {
  INCDiamond(40);
  openWith({GoalDishes, LimitCustomers}, {{501}});
  run(1);
  // Taken before the purchase opens, to show later that waiting customers lost nothing meanwhile.
  const float patience = panel->customer(0).patience();
  // The first tap finds no stock and opens the purchase, the second one buys: 40 - 33 leaves 7.
  play("tap 1030 603\nrun 1\ntap 678 210\nrun 0.1");
  EXPECT_EQ(getDiamond(), 7);
  EXPECT_EQ(Common::getBoosterCount(booster::InstaServe), 1);  // in the same frame: the game may end here
  // Now 7 diamonds face a price of 33. The stock and the diamonds stay as they were, and a message
  // says why.
  play("run 2\ntap 678 210\nrun 1");
  EXPECT_EQ(Common::getBoosterCount(booster::InstaServe), 1);
  EXPECT_EQ(getDiamond(), 7);
  EXPECT_TRUE(sees("You do not have enough diamond to purchase"));
  EXPECT_NEAR(panel->customer(0).patience(), patience, 0.1f);
  kitchen->boosters->child(playtag::pauseScreen)->removeChild(1225);
  play("back\nrun 1.2");
  EXPECT_FALSE(kitchen->boosters->child(playtag::pauseScreen));
  EXPECT_LT(panel->customer(0).patience(), patience);
  // The tap that opened the purchase before now finds one in stock and serves at once.
  play("tap 1030 603\nrun 0.2");
  EXPECT_EQ(panel->dishesServed, 1);
}

// The button takes its time. Then the phone rings, or the level ends.
TEST_F(BoosterPanelTest, WhateverElsePausesTakesThePlaceOfThePauseButton) {
  // Each round taps the pause button and lets something else pause the game 0.1 seconds later: the
  // phone, the back key, or, for the empty string, the panel's own pause and resume.
  for (const char* before : {"away 10", "back", ""}) {
    SCOPED_TRACE(before);
    openWith({GoalDishes, LimitCustomers}, {{501}});
    run(1.5f);
    play(std::string("tap 42 604\nrun 0.1\n") + before);
    if (!*before) {
      panel->PauseAllActivity();
      panel->ResumeAllActivity();
    }
    run(1.5f);
    // True for the first two, which must leave a pause screen. In the empty case play has already
    // been resumed, and the tap from before must not bring up a screen late.
    EXPECT_EQ(sees("Continue"), *before != 0);
    if (*before) play("press Continue\nrun 1.5");
    EXPECT_FALSE(sees("Continue"));
  }
}

TEST_F(BoosterPanelTest, TheBackKeyEndsAPauseThatCameTooSoon) {
  open({GoalCoins, LimitCustomers}, {9, 9}, {{501}});
  // The goals have to appear and then go, in this order: the second wait alone would be over at
  // once, before they were ever shown.
  ASSERT_TRUE(runUntil([&] { return sees("Customer: 9"); }) && runUntil([&] { return !sees("Customer: 9"); }));
  // The second round starts 0.6 seconds after the first pause was closed, with no play worth
  // mentioning in between.
  for (int pause : {1, 2}) {  // right after the goals, and right after the first one
    SCOPED_TRACE(pause);
    play("away 10\nrun 2");
    EXPECT_TRUE(sees("Continue"));
    play("back\nrun 0.6");
    EXPECT_FALSE(sees("Continue"));
  }
}

// ---- lessons

TEST_F(BoosterPanelTest, NewBoosterIsTriedOnAnImpatientCustomer) {
  startOver(8);
  // MagicServe opens at level 8, the level just reached, and one is in stock: together they call
  // for its lesson.
  key::BoosterCount(booster::MagicServe) = 1;
  open({GoalCoins, LimitCustomers}, {100, 9}, {{501}, {502}});
  ASSERT_TRUE(runUntil([&] { return hints.isHintAvailable; }, 10));
  run(1);
  EXPECT_EQ(panel->customer(0).state, CustPopup::Waiting);
  // The customer is still waiting but has at most 30 of the patience left, which gives the booster
  // something to rescue.
  EXPECT_LE(panel->customer(0).patience(), 30);
  // Taps beside the button neither use the booster nor end the lesson; only the tap on the button
  // at 1100 does both.
  play("tap 300 200\nrun 1\ntap 300 200\nrun 1");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), 1);
  play("tap 1100 603\nrun 1");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), 0);
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_TRUE(runUntil([&] { return kitchen->serve(502); }, 20));
  EXPECT_EQ(key::BoostHint(booster::MagicServe), 1);
}

TEST_F(BoosterPanelTest, NoLessonWaitsForALockedButton) {
  startOver(7);
  key::BoosterCount(booster::MagicServe) = 1;
  open({GoalCoins, LimitCustomers}, {100, 9}, {{501}});
  // The level was opened with 7 reached, so its MagicServe button is locked. Raising the level
  // afterwards must not start a lesson that waits for a tap this button can't take.
  setReachLevel(1, 8);  // by another phone
  EXPECT_TRUE(runUntil([&] { return kitchen->serve(501); }, 20));
  EXPECT_FALSE(hints.isHintAvailable);
}

// Followed or skipped: the booster works, its button counts, and the patience of all who came for it runs on.
TEST_F(BoosterPanelTest, ALessonAboutABoosterKeepsItsWord) {
  // Starts from an empty store with three of each booster, marks other hints of truck 2 as seen,
  // and returns with a lesson on the screen. The level is named by the words of the level command.
  const auto begin = [&](const char* level) {
    startOver(1);
    for (int id : {booster::Candy, booster::InstaServe}) key::BoosterCount(id) = 3;
    key::TruckIntroHint(2) = 1;
    store::set("Level2Hint503", 1);
    play(std::string("level ") + level + "\nrun 1.5");
    if (sees("Serve Dishes to complete level")) play("press Skip\nrun 1");  // this card, not what comes after it
    run(10);
    // This level was opened by a command and not by open(), so the panel is looked up in the new
    // scene. The pointer from an earlier level would be out of date.
    panel = director::scene()->children().front()->child<PATopPanel>(playtag::topPanel);
    EXPECT_TRUE(hints.isHintAvailable);
  };
  // Reads the number off the button itself, to compare it with the stock. The cast to a reference
  // throws if the first child is not a label.
  const auto count = [&](int identity) {
    return dynamic_cast<const Label&>(*controlOf(panel->parent(), identity)->children().front()).text();
  };
  begin("2 3 1 0");
  // Followed: the first tap moves the lesson on, the second uses the candy. The patience is nearly
  // full again, and of three candies the button shows two.
  play("tap 568 320\nrun 2\ntap 960 603\nrun 1.2");
  EXPECT_GT(panel->customer(0).patience(), 95);
  EXPECT_EQ(count(control::fireOf(booster::Candy)), "2");

  begin("2 3 1 0");
  play("press Skip\nrun 1");
  // Skipped: whatever the stock is then, the button has to show the same number.
  EXPECT_EQ(count(control::fireOf(booster::Candy)), std::to_string(Common::getBoosterCount(booster::Candy)));

  begin("2 4 1 0");
  play("press Skip\nrun 1");
  EXPECT_EQ(panel->wantedDishes().size(), 2u);
  // Nobody is served here, so customers can only stop waiting by losing their patience. One whose
  // patience stayed frozen by the lesson would still be waiting after 60 seconds.
  EXPECT_TRUE(runUntil([&] { return panel->customer(0).state != CustPopup::Waiting; }, 60));
  EXPECT_TRUE(runUntil([&] { return panel->customer(2).state != CustPopup::Waiting; }, 60));
}

TEST_F(BoosterPanelTest, HintsSwitchedOffDontComeLater) {
  open({GoalDishes, LimitCustomers}, {9, 9}, {{501}});
  run(0.5f);
  // Both hints are marked as seen although neither was shown, which keeps them from coming once
  // hints are switched on.
  EXPECT_EQ(key::TruckIntroHint(3) + key::GoalHint(GoalDishes), 2);
  EXPECT_FALSE(hints.IsWalkThroughCreated);

  key::Setting_HintEnable = true;
  // Another truck, whose introduction has not been marked yet, still gets its card. The goals wait
  // behind it, even for five seconds, until a tap sends it away.
  current.RunningTruck = 4;
  open({GoalCoins, LimitCustomers}, {9, 9}, {{501}});
  run(1);
  EXPECT_TRUE(sees("Welcome Chef! Let's make Meat."));
  run(5);
  EXPECT_FALSE(sees("Customer: 9"));
  play("tap 568 100\nrun 1.5");
  EXPECT_TRUE(sees("Customer: 9"));
}

TEST_F(BoosterPanelTest, APauseHidesTheLessonsHand) {
  key::Setting_HintEnable = true;
  play("level 1 5 1 0\nrun 6");
  const Node* lesson = director::scene()->children().front()->child(screens::HintLayer);
  ASSERT_TRUE(lesson && lesson->visible);
  // The first back key opens the pause and the second closes it; the lesson stays in place and is
  // only hidden between them.
  play("back\nrun 1");
  EXPECT_FALSE(lesson->visible);
  play("back\nrun 1");
  EXPECT_TRUE(lesson->visible);
}

TEST_F(BoosterPanelTest, IdlePlayerIsShownTheNextItem) {
  key::Setting_HintEnable = true;
  key::TruckIntroHint(3) = 1;
  openWith({GoalCoins, LimitCustomers}, {{501}});
  // Set by hand, to give the hand something to point at.
  kitchen->missing = kitchen->plate;
  // Four seconds without a tap are too few, seven are enough, and a tap hides the hand and starts
  // the wait again.
  run(4);
  EXPECT_FALSE(points());
  run(3);
  EXPECT_TRUE(points());
  play("tap 100 100\nrun 0.3");
  EXPECT_FALSE(points());
  // After this the hand doesn't wait for an idle player: it points 0.3 seconds after a tap.
  showNoSpace(kitchen->plate);
  play("tap 100 100\nrun 0.3");
  EXPECT_TRUE(points());
  EXPECT_FALSE(sees("Double Tap"));
  // For a burnt item the hand comes with words, since it takes a double tap.
  kitchen->plate->isBurned = true;
  play("tap 100 100\nrun 9");
  EXPECT_TRUE(sees("Double Tap"));
  play("back\nrun 0.3");  // paused
  EXPECT_FALSE(points());
}

}  // namespace
