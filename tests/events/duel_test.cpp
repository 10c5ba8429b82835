/*
 * Plays the duel against a rival on a clock that the tests move: its price, its score, its end
 * after half an hour and the payment of its prize. SetUp() puts a player with 40 levels on the
 * evening of the 15th, open() shows whichever popup the duel has at that moment and presses
 * something in it, and win() scores levels without playing them. Time passes only where a test
 * advances the clock or lets the game run.
 */
#include "events/duel/duel.h"

#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "play/level/services.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class DuelTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    key::Setting_HintEnable = false;
    reach(40);
    goTo(15, 20);
    enter();
  }
  void open(const std::string& andPress) {
    panel().OpenPopup(popupOf(event::Duel));
    play("run 1.5\npress " + andPress + "\nrun 0.3");
  }
  static void win(int levels) {
    for (int level = 0; level < levels; ++level) scoreEvents({});
  }
};

TEST_F(DuelTest, TheFirstIsFreeAndEachOtherOneIsPaidFor) {
  INCDiamond(60);
  // What is left after each try: the first costs nothing, so 60 stay; the second takes 50, so 10
  // stay; the third cannot be paid, so the 10 stay and no duel begins.
  for (const int left : {60, 10, 10}) {
    enter();
    open("Start");
    EXPECT_EQ(getDiamond(), left);
    sysclock::advance(1800);
    if (duel::isOver()) duel::finish();
  }
  EXPECT_TRUE(sees("You do not have enough diamond to play"));
  EXPECT_FALSE(duel::isOn());
}

TEST_F(DuelTest, WonLevelsWinTheCoinsOnce) {
  win(3);  // not yet
  EXPECT_EQ(duel::score().ours, 0);
  open("Start");
  win(40);
  openLevelComplete(director::scene()->add<Layer>());
  run(6);
  EXPECT_TRUE(sees("Multi Player"));
  // The 40 levels of win() and the one that the level complete popup scores itself; the 3 from
  // before the start are not among them.
  EXPECT_EQ(duel::score().ours, 41);
  EXPECT_FALSE(isEventExclamation(event::Duel));

  sysclock::advance(1800);
  enter();
  EXPECT_TRUE(isEventExclamation(event::Duel));
  const int coins = getCoin();
  open("JQ1_RE_CMNClose1.png");  // takes it, too
  EXPECT_EQ(getCoin(), coins + duel::coins);
  EXPECT_EQ(popupOf(event::Duel), screens::DuelStart);
}

TEST_F(DuelTest, MidnightLeavesADuelItsResult) {
  goTo(18, 23);
  enter();
  goTo(19, 23);
  enter();
  sysclock::advance(3500);
  open("Start");
  win(50);
  // The steps add up. The duel starts at 23:58:20, so the first 200 seconds lead to 00:01:40, when
  // it still runs on the new day; the later looks find its result waiting.
  for (const int hours : {0, 10, 20}) {
    sysclock::advance(hours * 3600 + 200);
    enter();
    EXPECT_EQ(isRunning(event::Duel), hours == 0);
    EXPECT_EQ(popupOf(event::Duel), hours ? screens::DuelWin : screens::DuelStart);
  }
  panel().autoOpenPopup();  // like all prizes of a run that is over
  play("run 1.5\npress Claim\nrun 0.3");
  EXPECT_EQ(getCoin(), duel::coins);
  EXPECT_EQ(popupOf(event::Duel), 0);
}

TEST_F(DuelTest, ALostDuelGoesWithItsDay) {
  open("Start");
  sysclock::advance(3600);
  enter();
  EXPECT_EQ(popupOf(event::Duel), screens::DuelWin);  // tells of it
  goTo(16, 20);
  enter();
  EXPECT_FALSE(isRunning(event::Duel));
  EXPECT_EQ(popupOf(event::Duel), 0);
}

TEST_F(DuelTest, TheRivalRestsAfterHalfAnHour) {
  open("Start");
  EXPECT_EQ(duel::score().theirs, 0);
  sysclock::advance(1800);
  const int score = duel::score().theirs;
  // A lower bound of 7, as the integer division drops the rest.
  EXPECT_GE(score, 1800 / 245);
  sysclock::advance(3600);
  EXPECT_EQ(duel::score().theirs, score);
}

}  // namespace
