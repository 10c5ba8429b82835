#include "bridge/host.h"
#include "core/account.h"
#include "events/kit/run.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

// A visit each evening, with a won level, for a whole year.
class YearTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(450);  // every event is open
    key::Setting_HintEnable = false;
    restart();
  }

  void restart() {
    forgetRun();
    director::replace(std::make_unique<Scene>());
    account.isSignIn = true;
    account.UserID = "me";
    host::answer("isInternetConnected", true);
  }

  void closeAll() {
    for (int i = 0; i < 40 && panel().hasPopup(); ++i)
      play(sees("Tap To Claim") ? "press Tap To Claim\nrun 3" : "back\nrun 0.7");
    EXPECT_FALSE(panel().hasPopup());
  }

  static bool hasDays(int event) {  // and no other conditions
    return doorOf(event).activate && runOf(event).seconds > 0 && event != event::FoodRush &&
           event != event::LavaQuest && event != event::BonusLevel;
  }
};

TEST_F(YearTest, EventsRunOnTheirDaysAndNeverElse) {
  for (int day = 0; day < 365; ++day) {
    if (day % 7 == 0) restart();
    scoreEvents({});
    enter();
    panel().autoOpenPopup();
    closeAll();
    activateEvents();  // a run that follows another one may need a second visit
    for (const auto& [event, door] : eventDoors())
      if (hasDays(event)) {
        EXPECT_EQ(isRunning(event), GetEventOpenDay(event) >= 0) << GetEventName(event) << " on day " << day;
      }
    sysclock::advance(86400);
  }
}

}  // namespace
