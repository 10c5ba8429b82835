/*
 * Moves a frozen clock and checks what coins, diamonds, lives and timer slots make of the elapsed
 * time. Lives depend on two kinds of slot: one for the refill and others for infinite lives, which
 * make taking a life free. Saving a slot starts its clock, and reading it can also stop it or
 * correct it. Damaged values are written straight into the store to see that they are bounded when
 * read.
 */
#include "core/goods/wallet.h"

#include "core/account.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

constexpr double noon = 1764590400;  // where a fresh game's clock stands

using WalletTest = GameTest;

TEST_F(WalletTest, OnlyWhatWasTakenIsTakenFromTheCloud) {
  INCCoin(300);
  ResetPurchaseCoin();
  DECCoin(500);
  EXPECT_EQ(getCoin(), 0);
  // Only the 300 that were there are counted as taken, not the 500 asked for. The 40 earned next
  // are set against them, leaving 260.
  EXPECT_EQ(getPurchaseCoin(), 300);
  EXPECT_TRUE(saveDue.IsUpdateGDataBase);
  INCCoin(40);
  EXPECT_EQ(getPurchaseCoin(), 260);

  account.isSignIn = true;  // the cloud still hears of it only later
  INCCoin(1000);
  DECCoin(1010);
  // The count may pass below zero in between: 260 - 1000 + 1010 = 270. Stopping at zero would give
  // 1010.
  EXPECT_EQ(getPurchaseCoin(), 270);
  EXPECT_EQ(getCoin(), 30);
}

// A negative balance counts as 0 before the gain is added, and a sum beyond the largest int stays
// at it.
TEST_F(WalletTest, DamagedBalancesNeitherOverflowNorEatWhatIsEarned) {
  store::set("HGameCoin", -5000);
  store::set("HGameDiamond", 2147483600);
  INCCoin(100);
  INCDiamond(100);
  EXPECT_EQ(getCoin(), 100);
  EXPECT_EQ(getDiamond(), 2147483647);
}

TEST_F(WalletTest, LivesStopAtTheMostButAreNeverTakenByAGift) {
  INCHearts(4);
  INCHearts(3);
  EXPECT_EQ(getHearts(), 5);
  TOTALMAXHEART = 8;
  INCHearts(3);
  TOTALMAXHEART = 5;  // the cook pass has ended
  // Above the lowered limit a gift adds nothing, but doesn't cut the 8 down to 5 either.
  INCHearts(1);
  EXPECT_EQ(getHearts(), 8);
}

TEST_F(WalletTest, ALifeCostsNothingWhileTheyAreInfinite) {
  INCHearts(5);
  SaveTimeCommon(slot::InfiniteLives120);
  saveDue = {};
  DECHearts(1);
  EXPECT_EQ(getHearts(), 5);
  EXPECT_FALSE(saveDue.IsUpdateGDataBase);
  // The last argument takes the life even though lives are infinite.
  DECHearts(1, false, true);
  EXPECT_EQ(getHearts(), 4);
  EXPECT_EQ(infiniteLivesSlot(), slot::InfiniteLives120);
  // The 120 minutes are over, so lives cost again and the slot is switched off.
  sysclock::advance(7200);
  DECHearts(1);
  EXPECT_EQ(getHearts(), 3);
  EXPECT_EQ(infiniteLivesSlot(), 0);
  EXPECT_FALSE(getTimerStatus(slot::InfiniteLives120));
}

TEST_F(WalletTest, LivesComeBackOneEveryHalfHour) {
  struct Case {
    int lives, since, after, next;
  };
  // Six lives would be due after three hours, but only 5 fit. After 3700 seconds two lives come
  // back and the spare 100 seconds are dropped, so the wait is a full 1800. With less than half an
  // hour gone the clock runs on: 1800 - 600 = 1200. Lives that were full to begin with have no
  // wait.
  for (const Case& c :
       {Case{4, 4000, 5, 1800}, {0, 3 * 3600, 5, 1800}, {2, 600, 2, 1200}, {1, 3700, 3, 1800}, {5, 9000, 5, 0}}) {
    SCOPED_TRACE(c.since);
    store::set("HGameHearts", c.lives);
    SaveTimeCommon(slot::LifeRefill);
    sysclock::advance(c.since);
    EXPECT_EQ(InitEnergyTimer(), c.next);
    EXPECT_EQ(getHearts(), c.after);
  }
}

TEST_F(WalletTest, TheFirstLifeTakenStartsTheClockAndTheNextOnesDont) {
  INCHearts(5);
  SaveTimeCommon(slot::LifeRefill);
  sysclock::advance(5000);
  DECHearts(1);
  sysclock::advance(1000);
  DECHearts(1);
  // Only the drop from full lives started the clock, 1000 seconds ago. A restart at the second
  // life would give 1800.
  EXPECT_EQ(InitEnergyTimer(), 800);
}

TEST_F(WalletTest, TimeWithFullLivesEarnsNoneWhenMoreFit) {
  INCHearts(5);
  SaveTimeCommon(slot::LifeRefill);
  sysclock::advance(9000);
  // With full lives this call moves the clock up to now. Otherwise the 9000 seconds would pay out
  // five lives once the limit rises.
  InitEnergyTimer();
  TOTALMAXHEART = 8;  // the cook pass begins
  EXPECT_EQ(InitEnergyTimer(), 1800);
  EXPECT_EQ(getHearts(), 5);
}

TEST_F(WalletTest, LivesReturnEvenAfterTheirClockWasLost) {
  // The slot was never started, so the first call starts it and a full wait follows.
  EXPECT_EQ(InitEnergyTimer(), 1800);
  sysclock::advance(1800);
  InitEnergyTimer();
  EXPECT_EQ(getHearts(), 1);
}

TEST_F(WalletTest, InfiniteLivesAddToWhatIsLeft) {
  const auto minutesLeft = [] { return get_INFHeartRemainingTime(slot::InfiniteLives) / 60; };
  SET_INFHeartTimer(0);
  // A time of 0 still gives 15 minutes.
  EXPECT_EQ(minutesLeft(), 15);
  sysclock::advance(4 * 60 + 30);
  SET_INFHeartTimer(30);  // 10:30 left
  EXPECT_EQ(minutesLeft(), 40);
  setTimerStatus(slot::InfiniteLives, false);
  SaveTimeCommon(slot::InfiniteLives120);
  sysclock::advance(30 * 60);
  SET_INFHeartTimer(30);
  // Of the other slot's 120 minutes 90 are left, and the 30 new ones are added to them.
  EXPECT_EQ(minutesLeft(), 120);

  store::set("InfiniteHeartBoosterTime", -7);
  EXPECT_EQ(Get_INFHeartTimer(), 0);
  store::set("InfiniteHeartBoosterTime", 2147483647);
  // A damaged duration is held to about a year.
  EXPECT_LE(minutesLeft(), 366 * 24 * 60);
}

// ---- timer slots

using TimersTest = GameTest;

TEST_F(TimersTest, AWrongDateForAWhileCostsNothing) {
  constexpr double day = 86400;
  for (const double wrong : {20 * day, -20 * day, -day, 20.0, -20.0}) {
    SCOPED_TRACE(wrong);
    SaveTimeCommon(7);
    sysclock::advance(60);
    getSavedTimeCommon(7);
    sysclock::advance(wrong);
    SaveTimeCommon(slot::Background);  // the date is seen
    // Only a jump back past the start shows at once, and the last known 60 seconds are kept. After
    // a jump of -20 the start is still in the past, so nothing looks wrong yet.
    if (wrong < -60) {
      EXPECT_EQ(getSavedTimeCommon(7), 60);  // runs on from there
    }
    sysclock::advance(30);
    // With the date right again, the 60 seconds before and the 30 during the wrong date add up to
    // 90.
    sysclock::advance(-wrong);
    EXPECT_EQ(getSavedTimeCommon(7), 90);
    EXPECT_TRUE(getTimerStatus(7));
  }
}

TEST_F(TimersTest, AnEventCountsFromTheMidnightOfItsOpeningDay) {
  // The clock starts on a Monday, so this is Saturday; weekday 4 is Thursday, two midnights
  // earlier.
  sysclock::advance(5 * 86400.0);
  startTimerOn(14, 4);
  startTimerOn(35);
  const std::tm now = sysclock::local();
  const double today = now.tm_hour * 3600 + now.tm_min * 60 + now.tm_sec;
  EXPECT_EQ(getSavedTimeCommon(35), today);
  EXPECT_EQ(getSavedTimeCommon(14), today + 2 * 86400);
}

TEST_F(TimersTest, AStartInTheFutureOrNoneAtAllStopsTheSlot) {
  SaveTimeCommon(7);
  // Ten seconds ahead is enough: the slot stops and its stamp is erased, so it can't start
  // counting when that moment comes.
  store::set("SaveTimerSavedTimeStamp7", int(noon) + 10);
  EXPECT_EQ(getSavedTimeCommon(7), 0);
  EXPECT_FALSE(getTimerStatus(7));
  EXPECT_EQ(store::getInt("SaveTimerSavedTimeStamp7"), 0);

  setTimerStatus(8, true);
  EXPECT_EQ(getSavedTimeCommon(8), 0);
  EXPECT_FALSE(getTimerStatus(8));
}

TEST_F(TimersTest, TheSavedDateStandsInForAMissingStamp) {
  SaveTimeCommon(7);
  store::set("SaveTimerSavedTimeStamp7", 0);
  // The saved date is local time, and a change to summer time in between mustn't shift the result
  // by an hour.
  sysclock::advance(200 * 86400.0);  // summer by now, where there is one
  EXPECT_EQ(getSavedTimeCommon(7), 200 * 86400.0);
  EXPECT_TRUE(getTimerStatus(7));

  sysclock::freeze(2200000000);  // beyond 32 bits
  SaveTimeCommon(7);
  sysclock::advance(90);
  EXPECT_EQ(getSavedTimeCommon(7), 90);
}

}  // namespace
