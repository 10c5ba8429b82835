/*
 * Checks an event that sets its own task on each of seven days, the 8th to the 14th. What happens
 * in a level is reported to the events as it happens, scoreEvents() closes the level with its win,
 * and the score then shows the part that the day's task counts. The remaining tests set the date
 * or a stored score, enter the hub and look at what becomes of a new day or of boxes that wait.
 */
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/result.h"
#include "core/tags.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class CoinHuntTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(60);
  }
  static Win winning(int coins) {
    Win win;
    win.coins = coins;
    return win;
  }
  static int score() { return doorOf(event::CoinHunt).progress().score; }
};

TEST_F(CoinHuntTest, EachDayCountsItsOwnTask) {
  constexpr int tasks[] = {500, 2, 1, 1,
                           1,   3, 1};  // from the 8th on: coins, dishes, likes, two boosters, customers ...
  for (int day = 0; day < 7; ++day) {
    goTo(8 + day);
    activateEvents();
    EXPECT_EQ(score(), 0);
    // Every day is fed the same: 2 dishes, 3 customers of whom 1 is pleased, 2 boosters, a free
    // one and 500 coins. So the score tells which of them the day counts.
    for (int i = 0; i < 2; ++i) tellEvents(&EventDoor::dish);
    for (const bool liked : {true, false, false}) tellEvents(&EventDoor::customer, ServedCustomer{10, 2, liked, -1});
    for (const int id : {booster::InstaServe, booster::InstaCook}) tellEvents(&EventDoor::booster, id);
    glv.enableBooster(booster::NoBurn);  // a free one
    glv.endBooster(booster::NoBurn);
    scoreEvents(winning(500));
    EXPECT_EQ(score(), tasks[day]) << GetEventName(event::CoinHunt);
  }
  goTo(15);
  activateEvents();
  EXPECT_FALSE(isEventOn(event::CoinHunt));
}

TEST_F(CoinHuntTest, ATapAfterMidnightFindsTheNewDay) {
  goTo(8);
  enter();
  goTo(9, 1);
  // The hub is still the one entered on the 8th, since no enter() follows the change of date.
  panel().EventPopOpen(event::CoinHunt);
  run(1);
  EXPECT_NE(panel().child(screens::CoinHunt), nullptr);
}

// Under a popup, the world or the map's own shop nothing changes before it closes.
TEST_F(CoinHuntTest, TheHubShowsTheNewDayAfterANightInTheBackground) {
  const auto icon = [](int day) { return format("CoinHunt_TargetSmallIcon_Day%d.png", day - 7); };
  int day = 8;
  // 0 is the bare hub, whose icon changes within a second. Under the other three the old icon
  // stays until "back" closes them, which is why seeing it must equal open > 0.
  for (const int open : {0, int(screens::World), int(screens::Candy), int(screens::Upgrades)}) {
    goTo(day);
    enter();
    if (open == screens::Upgrades)
      OpenUpgradeFromLevelScreen(map, 1);
    else if (open)
      panel().OpenPopup(open);
    EXPECT_TRUE(sees(icon(day)));
    goTo(++day, 8);
    run(1);
    EXPECT_EQ(sees(icon(day - 1)), open > 0);
    if (open) play("back\nrun 1");
    EXPECT_TRUE(sees(icon(day)) && !sees(icon(day - 1)) && !sees("Finished")) << day;
  }
}

TEST_F(CoinHuntTest, ItsLastDayIsNamed) {
  goTo(8);
  open(screens::CoinHunt);
  play("press CMNEvent_Info.png\nrun 1");
  EXPECT_TRUE(sees("End Date - ") && sees("08-12-2025") && !sees("09-12-2025"));
}

TEST_F(CoinHuntTest, CoinsThatAVideoDoublesCountTwice) {
  goTo(8);
  activateEvents();
  const Win win = winning(6000);
  scoreEvents(win);
  // The same win is counted a second time for its coins: 2 * 6000 = 12000.
  payAgain(win);
  EXPECT_EQ(score(), 12000);
}

TEST_F(CoinHuntTest, EachOpenBoxCanBeTappedAndClosingTakesTheRest) {
  goTo(8);
  activateEvents();
  store::set("CoinHuntUserScore", 30000);
  enter();
  panel().OpenPopup(screens::CoinHunt);
  const int coins = getCoin();
  play("run 1\npress CHUNT_GiftBox1_0.png\nrun 0.3");
  EXPECT_EQ(getCoin(), coins);
  play("run 3\npress Tap To Claim\nrun 5");
  // The tapped box gives 30 on the heart timer and no coins. The 150 coins below come from closing
  // the popup with other boxes still open.
  EXPECT_EQ(Get_INFHeartTimer(), 30);
  play("press JQ1_RE_CMNClose1.png\nrun 0.3");
  EXPECT_EQ(getCoin(), coins + 150);
  EXPECT_FALSE(doorOf(event::CoinHunt).waiting());
}

}  // namespace
