/*
 * Takes events that are switched off through a whole life: asleep, woken, joined, won, claimed,
 * run out and begun again. The table supplies the level to play at and the scripts to press, and
 * one parameterized test walks each row through these stages. Waking an event means erasing it
 * from asleep and entering the hub again. Since the events pay in different goods, the test
 * compares one sum of them before and after a claim.
 */
#include <algorithm>

#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "events/kit/run.h"
#include "events/list/asleep.h"
#include "events/list/list.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

// Events that are left out of the game, woken and played as somebody would who wins his levels.
struct Sleeper {
  int event, level;
  const char *join, *claim, *claimLater;  // later: when it is over
  int lasts, nextLevel, pause;            // in days, 0: for ever; where and when it begins again
};
// An empty join is for an event that needs no joining. A claim of "run 0" presses nothing, so
// there opening the event has to pay by itself.
const Sleeper sleepers[] = {
    {event::DeliveryBox, 30, "", "press Collect", "", 0, 0, 0},
    {event::Tree, 130, "press Start", "press JQ1_RE_CMNClose1.png", "press JQ1_RE_CMNClose1.png", 25, 165, 0},
    {event::SignatureDish, 100, "", "press JQ1_RE_CMNClose1.png", "press JQ1_RE_CMNClose1.png", 6, 130, 0},
    {event::CookingHarvest, 30, "press Continue", "run 0", "run 0", 7, 30, 0},
    {event::Tournament, 420, "press Start", "press TRMLB_CustTargetGiftbox1.png", "press Collect", 20, 420, 5},
};

class AsleepTest : public EventTest, public testing::WithParamInterface<Sleeper> {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    key::Setting_HintEnable = false;
    signIn();
    online.LBUserDetailsNew["me01"] = {{"LeagueReach", "0"}};
    goTo(9);  // no other harvest
    reach(GetParam().level);
  }
  bool hasRow() {
    const auto& rows = dynamic_cast<AllEventListPopup*>(panel().eventList())->runningEvents;
    return std::ranges::count(rows, GetParam().event);
  }
  void tapRow() {
    panel().closePopups();
    panel().EventPopOpen(GetParam().event);
    run(1.5f);
  }
  void winLevel() {
    for (int served = 0; served < 10; ++served) {
      tellEvents(&EventDoor::dish);
      tellEvents(&EventDoor::customer, ServedCustomer{.coins = 20, .tips = 2, .liked = true, .mark = 0});
    }
    scoreEvents({});
    enter();
  }
  // Coins, diamonds, the heart timer and boosters have no common unit, but a gift of any of them
  // raises the sum, which is all that is compared. The loop relies on the booster ids from
  // ExtraCustomer to AutoServe being consecutive.
  static int goods() {
    int all = getCoin() + getDiamond() + Get_INFHeartTimer();
    for (int id = booster::ExtraCustomer; id <= booster::AutoServe; ++id) all += Common::getBoosterCount(id);
    return all;
  }
};

TEST_P(AsleepTest, WokenItIsWhole) {
  const Sleeper& it = GetParam();
  enter();
  EXPECT_FALSE(hasRow() || isEventOn(it.event));

  asleep.erase(it.event);
  enter();
  ASSERT_TRUE(hasRow());
  tapRow();
  play(std::string(it.join) + "\nrun 3");
  // The limit of 60 levels makes an event that doesn't move on fail below instead of hanging the
  // test.
  for (int level = 0; level < 60 && !isEventExclamation(it.event); ++level) winLevel();
  ASSERT_TRUE(isEventExclamation(it.event));

  const int before = goods();
  tapRow();
  play(std::string(it.claim) + "\nrun 1");
  enter();
  EXPECT_GT(goods(), before);
  if (!it.lasts) return;

  run(10);
  sysclock::advance(it.lasts * 86400.0);
  enter();
  EXPECT_FALSE(isRunning(it.event));
  // An event that is over may have several things left to pay. A round that doesn't raise the sum
  // ends the test by its assertion, so the loop can't go round for ever without a gain.
  while (isEventExclamation(it.event)) {
    ASSERT_TRUE(hasRow());
    const int left = goods();
    tapRow();
    play(std::string(it.claimLater) + "\nrun 10");
    enter();
    ASSERT_GT(goods(), left);
  }
  sysclock::advance(it.pause * 86400.0);
  reach(it.nextLevel);
  enter();
  EXPECT_TRUE(isRunning(it.event));
  EXPECT_FALSE(isEventExclamation(it.event));
}

INSTANTIATE_TEST_SUITE_P(Events, AsleepTest, testing::ValuesIn(sleepers));

}  // namespace
