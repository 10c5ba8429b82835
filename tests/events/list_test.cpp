/*
 * Tests the popup that lists the running events and what a tap on one of its rows leads to. SetUp
 * first gives each event a bare door, so a test has to set up for itself what it wants to run.
 * begin() does that by hand: a door with a popup, the active flag, then the timer. After enter()
 * has built the hub, rows() reads the list and answer() taps an event and tells what opened.
 */
#include <map>

#include "events/list/list.h"

#include "bridge/host.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "core/ui/loading.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "save/records.h"
#include "tests/hub/hub_test.h"

namespace {

using namespace event;

class EventListTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    useDoubles(true);
    key::Setting_HintEnable = false;
    reach(230);
    // The loop walks over a copy of the doors, so replacing one cannot disturb the iteration.
    for (const auto& [event, door] : std::map(eventDoors())) replaceEvent({.event = event});  // none starts by itself
  }
  void begin(int event, int popup = screens::Candy) {  // any popup will do
    replaceEvent({.event = event, .popup = [popup] { return popup; }});
    setEventActive(event, true);
    SaveTimeCommon(eventSlot(event));
  }
  const std::vector<int>& rows() { return dynamic_cast<AllEventListPopup*>(panel().eventList())->runningEvents; }
  std::string answer(int event) {  // what opens
    panel().closePopups();
    panel().EventPopOpen(event);
    run(1);
    return opened();
  }
};

TEST_F(EventListTest, RunningEventsStandInTheirOrderBelowWhatWaits) {
  account.isSignIn = true;
  // This order differs from the one expected below, so the rows must follow an order of the list's
  // own. Dice runs too, yet gets no row.
  for (const int event : {FoodRush, Duel, EndlessTreasure, CookPass, TeamQuest, Tree, Dice}) begin(event);
  setEventActive(Duel, false);
  replaceEvent({.event = LikeFever, .waiting = [] { return true; }});  // over, but won
  setEventActive(LikeFever, true);
  enter();
  EXPECT_EQ(rows(), (std::vector<int>{LikeFever, CookPass, EndlessTreasure, FoodRush, TeamQuest}));
  EXPECT_FALSE(isEventOn(Tree));  // nothing starts it any more
  // Signed out, the team quest loses its row, which leaves the food rush as the last.
  account.isSignIn = false;
  enter();
  EXPECT_EQ(rows().back(), FoodRush);
}

TEST_F(EventListTest, ATapOpensTheEventOrSaysWhyNot) {
  for (const int event : {BoosterRush, CarRace, TeamQuest}) begin(event);
  enter();
  EXPECT_EQ(answer(BoosterRush), "1212/0");
  // Never begun in this test, so it still has the bare door from SetUp.
  EXPECT_EQ(answer(EndlessTreasure), "1225/0You have finished this event.");
  device.IsDeviceTimeAuto = false;
  EXPECT_EQ(answer(BoosterRush), "1212/0");
  EXPECT_EQ(answer(CarRace), "");  // an alert lies above all

  EXPECT_EQ(answer(TeamQuest), "1225/0Please sign in to participate in the Event.");
  account.isSignIn = true;
  account.UserID = "me01";
  host::answer("isInternetConnected", true);
  online.LBUserDetailsNew["me01"] = {{"TeamID", ""}};
  EXPECT_EQ(answer(TeamQuest), "1225/1333Create Your Own Team or Join Other Team To Participate in Team Quest.");
  online.LBUserDetailsNew["me01"]["TeamID"] = "t7";
  // A team record without any fields is enough; that it is there counts.
  online.LBTeamDetailsNew["t7"] = {};
  EXPECT_EQ(answer(TeamQuest), "1212/0");
}

TEST_F(EventListTest, RecordsThatNeverComeDontLockTheScreen) {
  begin(TeamQuest);
  account.isSignIn = true;
  host::answer("isInternetConnected", true);
  enter();
  answer(TeamQuest);
  EXPECT_TRUE(panel().child(FB_Loading::Online));
  run(11);
  EXPECT_FALSE(panel().child(FB_Loading::Online));
  EXPECT_TRUE(panel().hasPopup());  // tells of it
}

TEST_F(EventListTest, AnEventThatEndsWhileThePlayerLooksIsToldOnce) {
  int told = 0;
  begin(BoosterRush);
  replaceEvent({.event = BoosterRush, .activate = [&] { ++told; }});
  enter();
  panel().OpenPopup(screens::Candy);  // else a new map would tell it as well
  // enter() may have told the event already, so the count starts anew here.
  told = 0;
  run(1);
  EXPECT_EQ(told, 0);
  sysclock::advance(secondsOf(BoosterRush));
  run(2);
  EXPECT_EQ(told, 1);
  EXPECT_FALSE(getTimerStatus(eventSlot(BoosterRush)));
  EXPECT_TRUE(sees("Finished"));
}

}  // namespace
