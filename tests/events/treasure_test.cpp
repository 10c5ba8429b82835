/*
 * Tests two events for one player: the endless treasure, whose presents are taken in a fixed
 * order, and the lava quest, a row of levels to win without a loss. Both fixtures set the day and
 * activate events, and the tests then move the clock, win or lose levels and open popups.
 * Purchases and watched ads are played by setting their flags in the store, which the popup or the
 * hub picks up. Coins, diamonds and counters show what was handed out.
 */
#include "bridge/state.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class TreasureTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    key::Setting_HintEnable = false;
    reach(230);
    goTo(16, 10);
  }
};

TEST_F(TreasureTest, PresentsAreTakenOneAfterTheOther) {
  activateEvents();
  open(screens::EndlessTreasure);
  play("press Free\nrun 0.1");
  EXPECT_EQ(getCoin(), 100);
  EXPECT_EQ(store::getInt("ETEventCount"), 1);
  takeGift();
  // Stands for an ad watched to its end; the open popup finds the flag and gives the second
  // present.
  store::set("WatchAdFreeETTressure", true);
  run(0.5f);
  takeGift();
  EXPECT_TRUE(getTimerStatus(slot::InfiniteLives));
  EXPECT_EQ(store::getInt("ETEventCount"), 2);

  // Product 31 is the present whose turn it is and gives 120 diamonds. Product 42 gives its 400 as
  // well but isn't next, so the count goes from 2 to 3 only.
  store::set(productFlag(31), true);  // the next one was paid for, and another one long ago
  store::set(productFlag(42), true);
  run(0.5f);
  run(12);
  EXPECT_EQ(getDiamond(), 120 + 400);
  EXPECT_EQ(store::getInt("ETEventCount"), 3);
  EXPECT_EQ(store::getInt("ETDiamondEventCount"), 0);
}

TEST_F(TreasureTest, WhatWasPaidForComesThoughThePopupIsClosed) {
  goTo(30, 10);
  enter();
  EXPECT_EQ(popupOf(event::EndlessTreasure), 0);
  store::set(productFlag(42), true);
  // The event is closed on this day, so the hub itself has to deliver what was paid for, without
  // opening the event again.
  panel().autoOpenPopup();
  run(12);
  EXPECT_EQ(getDiamond(), 400);
  EXPECT_EQ(popupOf(event::EndlessTreasure), 0);
}

TEST_F(TreasureTest, EachRunBeginsWithTheFirstPresents) {
  activateEvents();
  store::set("ETEventCount", 9);
  // The next run has begun: the 9 presents taken are forgotten. A week later the event rests, and
  // a timer runs until it returns.
  goTo(22, 1);
  activateEvents();
  EXPECT_EQ(popupOf(event::EndlessTreasure), screens::EndlessTreasure);
  EXPECT_EQ(store::getInt("ETEventCount"), 0);
  EXPECT_FALSE(getTimerStatus(slot::TreasureRests));
  goTo(29, 1);
  activateEvents();
  EXPECT_EQ(popupOf(event::EndlessTreasure), 0);
  EXPECT_TRUE(getTimerStatus(slot::TreasureRests));
}

// ---- over the lava

class LavaQuestTest : public TreasureTest {
 protected:
  // The quest waits until he has played for a while, so the clock goes on by 1300 seconds between
  // the two calls; the first one must not begin it yet.
  void SetUp() override {
    TreasureTest::SetUp();
    setGamePlayStarTime();
    activateEvents();
    EXPECT_FALSE(isRunning(event::LavaQuest));  // not before the player has played for a while
    sysclock::advance(1300);
    activateEvents();
  }
  static void lose() { doorOf(event::LavaQuest).lost(); }
  // Goes through scoreEvents, so unlike lose it tells every event of the level.
  static void win(int levels) {
    for (int level = 0; level < levels; ++level) scoreEvents({});
  }
  static int news() { return doorOf(event::LavaQuest).news(); }
};

TEST_F(LavaQuestTest, WhoWinsSevenLevelsSharesTheCoinsOnce) {
  EXPECT_EQ(popupOf(event::LavaQuest), screens::LavaQuestStart);
  EXPECT_EQ(news(), 0);
  // Two wins more than needed must not spoil the finished way or add to it.
  win(9);
  goTo(17, 0);  // the day is over, the last jump isn't
  EXPECT_EQ(news(), screens::LavaQuest);
  open(screens::LavaQuest);
  EXPECT_EQ(getCoin(), 0);
  run(8);
  const int share = getCoin();
  // 10000 coins are shared by 200 players at most, so he gets at least 50.
  EXPECT_GE(share, 10000 / 200);
  EXPECT_EQ(news(), 0);
  open(screens::LavaQuest);
  run(8);
  EXPECT_EQ(getCoin(), share);
}

TEST_F(LavaQuestTest, ALossCostsTheWayAndHalfAnHour) {
  lose();
  EXPECT_EQ(popupOf(event::LavaQuest), screens::LavaQuestStart);  // he hasn't set out yet
  win(5);
  lose();
  EXPECT_EQ(popupOf(event::LavaQuest), screens::LavaQuestFail);
  // Wins during the half hour after a loss don't count. When it is over he starts from nothing, so
  // the next win makes 1, not 3 or 6.
  win(2);
  EXPECT_EQ(news(), 0);
  sysclock::advance(1800);
  EXPECT_EQ(popupOf(event::LavaQuest), screens::LavaQuestStart);
  win(1);
  EXPECT_EQ(store::getInt("LavaQuest_TempReachLevel"), 1);
}

}  // namespace
