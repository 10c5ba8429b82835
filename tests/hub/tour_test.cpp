#include "hub/tour/tour.h"
#include "bridge/host.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/trucks.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "hub/panel/event_icons.h"
#include "hub/tour/steps.h"
#include "save/cloud.h"
#include "tests/hub/hub_test.h"

namespace {

class TourTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    key::Setting_HintEnable = true;
    device.IsDeviceTimeAuto = true;
    INCHearts(5);
  }
  static int count(int booster) { return Common::getBoosterCount(booster); }

  // The player does what the tour asks for.
  void follow() {
    // The identity is read anew on each call, so calling this in a loop walks through the steps of
    // a tour. Without a control of that identity in the scene, the tap lands at 568, 300, which
    // serves steps that only want a tap anywhere.
    const int wanted = hints.HintIdentity;
    const Node* control = wanted > 0 ? controlOf(director::scene(), wanted) : nullptr;
    // The candies' button is taken straight from the panel's icons and replaces whatever the
    // search by identity gave.
    if (wanted == control::Candies) control = panel().icons->candyButton;
    const Vec2 at = control ? control->toWorld(control->size().centre()) : Vec2{568, 300};
    director::touchBegan(0, at);
    director::touchEnded(0, at);
    run(0.5f);
  }
};

TEST_F(TourTest, TheBurnProofBoosterIsGivenAndTakenIntoItsLevel) {
  reach(2);
  enter();
  run(1);
  EXPECT_EQ(count(booster::NoBurn), 3);
  play("tap 568 73\nrun 0.5");  // "Play" has to wait
  // The tap on "Play" changed nothing: the hint still points at the booster that has to be chosen
  // first.
  EXPECT_EQ(hints.HintIdentity, control::chooseOf(booster::NoBurn));
  play("press RE2_LSBoostIcon1.png\nrun 0.5\npress Play\nrun 1");
  EXPECT_FALSE(hints.isHintAvailable);
  // Three were given and one went into the level, so two are left.
  EXPECT_EQ(count(booster::NoBurn), 2);
  EXPECT_EQ(current.WhichLevel, 2);

  enter();  // back on the map: not again
  run(1);
  EXPECT_FALSE(hints.isHintAvailable || panel().hasPopup());
  EXPECT_EQ(count(booster::NoBurn), 2);
}

TEST_F(TourTest, ABoosterIsTriedOutInTheTruckWhoseLevelOpensIt) {
  reach(14);
  enter();
  INCDiamond(100);
  panel().tour->start(booster::InstaServe);
  run(4);
  // The second run(2) stands in the loop's increment, so it comes after each follow() and before
  // the next look for the level's start. Six taps are the limit; a tour that leads nowhere fails
  // below instead of looping on.
  for (int taps = 0; taps < 6 && !panel().child(screens::LevelStart); ++taps, run(2)) follow();
  EXPECT_TRUE(panel().child(screens::LevelStart));
  EXPECT_EQ(levelTitle(), "LEVEL 14-1");
}

TEST_F(TourTest, CandiesAreCollectedByTheTourOrItsSkipping) {
  reach(15);
  INCCandyStorage(3);
  // Both ways have to credit the same five candies: first by following the tour, then by pressing
  // Skip at the same step.
  for (const bool skips : {false, true}) {
    enter();
    // The free candies must be collectable again in the second round, since the first one has set
    // this timer.
    setTimerStatus(slot::FreeCandy, false);
    panel().tour->start(booster::Candy);
    run(5);
    follow();
    run(2);
    // Taken just before the collecting step, so the check measures the gain and not what the first
    // round left behind.
    const int before = count(booster::Candy);
    skips ? play("press Skip\nrun 1") : follow();
    EXPECT_EQ(count(booster::Candy), before + 5);
    EXPECT_TRUE(getTimerStatus(slot::FreeCandy));
    // After skipping there is no tour left to follow. Otherwise the next step must close the
    // candies' screen and open the level's start.
    if (skips) continue;
    run(2);
    follow();
    EXPECT_TRUE(panel().child(screens::LevelStart));
    EXPECT_FALSE(panel().child(screens::Candy));
  }
}

TEST_F(TourTest, ABoosterWaitsForTheEndOfAnAdvertisement) {
  reach(10);
  key::IsAdDisplayed = true;
  enter();
  run(1);
  // The level is high enough, but nothing is credited while the advertisement is up. The three
  // boosters arrive only once its closing is reported.
  EXPECT_EQ(count(booster::DoubleCoin), 0);
  key::FullAdCloseCounter = 2;  // no offer comes, whose closing would go on
  key::IsFullAdClose = true;
  run(1);
  EXPECT_EQ(count(booster::DoubleCoin), 3);
}

TEST_F(TourTest, EachNewBoosterIsGivenOnce) {
  const struct {
    int level, booster, withTours, withoutTours;
  } cases[] = {{2, booster::NoBurn, 3, 3},     {4, booster::InstaCook, 3, 3},   {6, booster::AutoServe, 3, 3},
               {8, booster::MagicServe, 3, 3}, {10, booster::DoubleCoin, 3, 3}, {13, booster::Candy, 5, 5},
               {14, booster::InstaServe, 3, 3}};
  // Fourteen rounds: seven boosters, each with hints on and off. The gift must not depend on the
  // setting, only the tour does.
  for (const auto& [level, id, withTours, withoutTours] : cases)
    for (const bool tours : {true, false}) {
      // Called by hand because the framework runs it once per test, and each round needs a fresh
      // game. It also switches hints on, so the setting has to be changed after it.
      SetUp();
      key::Setting_HintEnable = tours;
      reach(level);
      enter();
      run(1);
      EXPECT_EQ(count(id), tours ? withTours : withoutTours) << id;
      // Of these boosters only two start a tour right on entering the map; the others are given
      // without a hint.
      EXPECT_EQ(hints.isHintAvailable, tours && (id == booster::NoBurn || id == booster::DoubleCoin)) << id;
      panel().removeHint();
      // The second visit must leave the count as it was, for example 3 and not 6.
      enter();
      EXPECT_EQ(count(id), tours ? withTours : withoutTours) << id;
    }
}

TEST_F(TourTest, ABoosterIsNotLostWithATourThatWasCutOff) {
  reach(2);
  enter();                                                                        // the tour has begun
  // Clearing the mark of the collected gift and taking the boosters away imitates a game that
  // ended before either was kept. The next visit to the map has to give all three again.
  key::BoosterFreeCollect(CMNGetBoosterFreeCollectSeq(booster::NoBurn)) = false;  // and the game stopped at once
  Common::decBooster(booster::NoBurn, count(booster::NoBurn));
  panel().removeHint();
  enter();
  run(1);
  EXPECT_EQ(count(booster::NoBurn), 3);
}

TEST_F(TourTest, AnEventIsPointedOutOnceItHasARow) {
  useDouble(screens::Shop);
  useDouble(screens::CookPassStart);
  constexpr int cookPass = 12, slot = 13, tour = 1022;
  replaceEvent({.event = cookPass});  // it doesn't begin by itself
  reach(GetEventUnlockLevelNum(cookPass));
  // The event gets its popup only after the level was reached. The popup's number is what opened()
  // reports further down.
  replaceEvent({.event = cookPass, .popup = [] { return int(screens::CookPassStart); }});
  enter();
  setEventActive(cookPass, true);
  SaveTimeCommon(slot);
  // The event is active now, but the map's list was built without it. The tour must neither begin
  // nor be marked as seen, or it would never come once the row exists.
  panel().CheckForhint();
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_EQ(key::UIScreenHint(tour), 0);

  enter();  // the list is built with the map
  run(1);
  EXPECT_TRUE(sees("Hi! Cook Pass Event Unlocked!"));
  play("tap 668 612\nrun 1");  // diamonds
  // While the hint points at the row, a tap on the diamonds opens nothing. The same tap works at
  // the end of the test, which shows that the tour was what held it back.
  EXPECT_EQ(opened(), "");
  play("press Cook Pass\nrun 4");
  EXPECT_EQ(opened(), "1285/0");
  EXPECT_FALSE(hints.isHintAvailable);  // its next control doesn't come
  panel().closePopups();
  play("tap 668 612\nrun 1");
  EXPECT_EQ(opened(), "1219/0");
}

// Whatever is missing of the screens that a tour leads through.
TEST_F(TourTest, NoTourEverHoldsThePlayer) {
  reach(20);
  enter();
  for (int id = lesson::Happiness; id <= 1039; ++id)
    if (const TourPlan* plan = tourPlan(id)) {
      setEventActive(plan->event, true);
      // The event needs a running time as well as its active mark before its tour is started by
      // hand.
      SaveTimeCommon(eventSlot(plan->event));
      panel().tour->start(id);
      // Sixty taps of half a second each give a tour 30 seconds to end. One that still waits is
      // reported with the control it waits for.
      for (int i = 0; i < 60 && hints.isHintAvailable; ++i) follow();
      EXPECT_FALSE(hints.isHintAvailable) << id << " waits for " << hints.HintIdentity;
      panel().closePopups();
    }
  for (int id = booster::InstaCook; id <= booster::AutoServe; ++id) {
    enter();
    panel().tour->start(id);
    for (int i = 0; i < 60 && hints.isHintAvailable; ++i) follow();
    EXPECT_FALSE(hints.isHintAvailable) << id << " waits for " << hints.HintIdentity;
  }
}

TEST_F(TourTest, ATourEndsWithItsEvent) {
  reach(GetEventUnlockLevelNum(event::Duel));
  // Sixteen days after the base time is day 17, counted as in the tests below that add (day - 1)
  // days.
  sysclock::freeze(1764590400 + 86400.0 * 16);
  enter();
  run(1);
  EXPECT_TRUE(sees("Hi! Multi Player Event Unlocked!"));
  sysclock::advance(12 * 3600);
  run(1);
  // Nobody tapped anything: the twelve hours alone ended the event, and the hint must leave with
  // it.
  EXPECT_FALSE(hints.isHintAvailable);
}

TEST_F(TourTest, ATourEndsWhereItsEventCantOpen) {
  // Both events lack the internet. The team event keeps the automatic time and so fails for the
  // connection alone, while the key league has its automatic time switched off as well.
  for (const auto& [event, day] : {std::pair{event::TeamQuest, 3}, {event::KeyLeague, 6}}) {
    SetUp();
    host::answer("isInternetConnected", false);
    account.isSignIn = true;
    reach(GetEventUnlockLevelNum(event));
    sysclock::freeze(1764590400 + 86400.0 * (day - 1));
    enter();
    run(1);
    EXPECT_EQ(hints.HintIdentity, control::rowOf(event));
    // Changed only after the hint has appeared, so the tour does begin and then meets the obstacle
    // when its row is pressed.
    device.IsDeviceTimeAuto = event == event::TeamQuest;
    play("press " + GetEventName(event) + "\nrun 2");
    EXPECT_FALSE(hints.isHintAvailable) << event;
  }
}

TEST_F(TourTest, SkippingATourFreesTheScreen) {
  reach(2);
  enter();
  play("run 1\npress Skip\nrun 0.5\npress Play\nrun 1");
  EXPECT_FALSE(hints.isHintAvailable);
  // Skipping costs nothing: the level starts without the booster and all three stay.
  EXPECT_EQ(count(booster::NoBurn), 3);
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
}

// The diamonds that follow the shop would lie over what the tour points at, and neither would answer.
TEST_F(TourTest, NothingCoversATourThatWaitedForTheShop) {
  constexpr int duel = 1038;
  reach(GetEventUnlockLevelNum(event::Duel));
  sysclock::freeze(1764590400 + 86400.0 * 16);
  // Marked as seen while the map is entered, so the tour doesn't begin there. The mark is taken
  // back afterwards, and the tour is due while the shop is open.
  key::UIScreenHint(duel) = 1;
  enter();
  key::UIScreenHint(duel) = 0;
  hub::openPopup(screens::Shop);
  panel().CheckForhint();
  run(1);
  EXPECT_FALSE(hints.isHintAvailable);
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(hints.SelectedHintActivity, duel);
  EXPECT_FALSE(panel().hasPopup());
}

// It opens the level's start before the map has looked for tours.
TEST_F(TourTest, TheShortcutToTheNextLevelLeavesItsLessonWhole) {
  reach(3);
  INCCoin(700);
  device.WHICHSHORTCUT_CLICKED = 1;
  // The map is put in place directly, since enter() would skip the path that the shortcut takes.
  director::replace(trucks::map(1));
  run(2);
  EXPECT_EQ(hints.HintIdentity, control::Upgrade);
  for (int taps = 0; taps < 20 && hints.isHintAvailable; ++taps, run(2)) follow();
  // The lesson really spends the money: the balance is down to nothing before "Play" is pressed.
  EXPECT_EQ(getCoin(), 0);
  play("press Play\nrun 1");
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
}

// Both build the map anew, and a tour isn't given twice.
TEST_F(TourTest, WhatTheCloudBringsWaitsForTheEndOfATour) {
  useDouble(screens::SyncProgress);
  reach(GetEventUnlockLevelNum(event::Duel));
  sysclock::freeze(1764590400 + 86400.0 * 16);
  // The two flags stand for two kinds of news from the cloud, and each has to wait in the same
  // way. The tour's mark is cleared per round so that it begins again.
  for (bool* brought : {&account.isDataSyncFirstTime, &cloud.bringsWins}) {
    key::UIScreenHint(1038) = 0;
    enter();
    run(1);
    // Watches the scene without keeping it alive, so it turns false when the map is replaced.
    const Watch<Scene> map = director::scene();
    account.isSignIn = *brought = true;
    run(2);
    EXPECT_TRUE(*brought && map && hints.isHintAvailable);
    panel().removeHint();
    run(1);
    // It is enough that one of them has gone: the flag was used up, or the old map was replaced.
    EXPECT_FALSE(*brought && map);
  }
}

TEST_F(TourTest, ToursLeadIntoTheirEvents) {
  constexpr struct {
    int event, day, popup;
  } all[] = {{event::Duel, 17, screens::DuelStart},
             {event::EndlessTreasure, 16, screens::EndlessTreasure},
             {event::BoosterRush, 22, screens::BoosterRush},
             {event::LavaQuest, 28, screens::LavaQuest}};
  for (const auto& [event, day, popup] : all) {
    reach(GetEventUnlockLevelNum(event));
    sysclock::freeze(1764590400 + 86400.0 * (day - 1));
    // The play time starts at the frozen moment and 1300 seconds are then let pass, so the events
    // see a player who has been at it for a while.
    setGamePlayStarTime();
    sysclock::advance(1300);
    // One game goes through all four events without a new SetUp(), so a skip from an earlier round
    // must not silence the next tour.
    key::IsAllHintSkipped = false;
    enter();
    run(1);
    EXPECT_TRUE(hints.isHintAvailable) << event;
    play("press " + GetEventName(event) + "\nrun 2");
    for (int tap = 0; tap < 4 && hints.isHintAvailable; ++tap) {
      follow();
      run(1);
    }
    EXPECT_FALSE(hints.isHintAvailable) << event;
    EXPECT_TRUE(panel().child(popup)) << event;
  }
}

}  // namespace
