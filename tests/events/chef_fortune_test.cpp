/*
 * Checks how marked customers become points, points become steps, and steps are paid. Customers
 * reported during a level enter the score when scoreEvents() tells of a win, while
 * activateEvents() begins afresh without them. waiting() shows that a step is due, and opening the
 * popup pays it. Other tests skip the playing and store a score before they enter the hub.
 */
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class ChefFortuneTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(30);
    goTo(10);
    activateEvents();
  }
  static const EventDoor& door() { return doorOf(event::ChefFortune); }
};

TEST_F(ChefFortuneTest, MarkedCustomersOfWonLevelsLeadOn) {
  EXPECT_EQ(door().popup(), screens::ChefFortuneStart);
  for (const int mark : {0, -1, 0}) tellEvents(&EventDoor::customer, ServedCustomer{10, 2, false, mark});
  activateEvents();  // the level was lost
  // Mark 0 counts and -1 doesn't. Ten points reach the first step, but nothing is due before the
  // win is reported.
  for (int i = 0; i < 10; ++i) tellEvents(&EventDoor::customer, ServedCustomer{10, 2, false, 0});
  EXPECT_FALSE(door().waiting());
  scoreEvents({});
  EXPECT_TRUE(door().waiting());
  EXPECT_EQ(door().popup(), screens::ChefFortune);
  open(screens::ChefFortune);  // which pays it
  takeGift();
  play("press JQ1_RE_CMNClose1.png\nrun 1");  // and its bonus
  goTo(22);
  activateEvents();
  activateEvents();
  EXPECT_EQ(door().progress().score, 0);
  goTo(31);  // it lasts to the end of the month
  EXPECT_TRUE(isEventOn(event::ChefFortune));
}

TEST_F(ChefFortuneTest, StepsArePaidInTurnAndThenTheirBonus) {
  // The first step takes 10 points and the second 20, which leaves 5. The first opening pays 100
  // coins and the next one 150, without paying the first step again.
  store::set("CFEventScore", 35);  // two steps
  enter();
  panel().OpenPopup(screens::ChefFortune);
  const int coins = getCoin();
  run(1.5f);
  EXPECT_EQ(getCoin(), coins + 100);
  enter();  // closed with the box on the screen
  panel().OpenPopup(screens::ChefFortune);
  run(1.5f);
  EXPECT_EQ(getCoin(), coins + 100 + 150);
  EXPECT_EQ(door().progress().score, 5);
  // Opened with 2, the popup pays the bonus of both steps, 150 + 160 diamonds. The same call
  // further down must bring nothing more.
  panel().OpenPopup(screens::ChefFortune, 2);
  const int diamonds = getDiamond();
  run(2);
  EXPECT_EQ(getDiamond(), diamonds + 150 + 160);
  panel().OpenPopup(screens::ChefFortune, 2);
  run(2);
  EXPECT_EQ(getDiamond(), diamonds + 150 + 160);
}

TEST_F(ChefFortuneTest, AFingerMayLieOnTheLastPresentWhileItIsPaid) {
  store::set("CFEventScore", 450);
  store::set("CFEvent_CompleteLevel", 6);
  open(screens::ChefFortune);
  const int coins = getCoin();
  // A drag that ends where it began is a finger held still, here for half a second.
  play("drag 788 107 788 107 0.5\nrun 0.3");
  EXPECT_EQ(getCoin(), coins + 800);
  EXPECT_FALSE(sees("JQ1_RE_CMNRewardArrow2.png"));  // it tells nothing below what was in it
}

TEST_F(ChefFortuneTest, AReachedStepIsStillPaidAfterTheEnd) {
  store::set("CFEventScore", 10);
  goTo(16);
  enter();
  const int coins = getCoin();
  play("press Chef's Fortune\nrun 3");
  EXPECT_EQ(getCoin(), coins + 100);
}

}  // namespace
