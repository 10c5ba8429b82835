/*
 * Lets a player live through a whole year of events, day by day, on a clock that the tests set.
 * The fixture opens every event, and restart begins a new session on the same store, so saved runs
 * go on as on a phone. At each chosen moment levels are won or the map is visited, activateEvents
 * brings the events up to date, and the state is compared with the calendar that GetEventOpenDay
 * gives. Further tests look at countdowns, at what is sent online, and at whether a tapping player
 * gets to the next level.
 */
#include <ctime>
#include <memory>

#include "app/sight.h"
#include "bridge/host.h"
#include "core/event_facts.h"
#include "core/goods/timers.h"
#include "core/progress/trucks.h"
#include "events/kit/run.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"
#include "tests/road/player.h"

namespace {

// A whole year, with a few won levels a day.
class YearTest : public EventTest {
 protected:
  static constexpr int hour = 3600, lastSecond = 24 * hour - 1;

  void SetUp() override {
    EventTest::SetUp();
    reach(450);  // every event is open
    key::Setting_HintEnable = false;
    restart();
  }

  // Forgets what is in memory but keeps the store. forgetRun has to come first, since it also
  // resets the director and the host that the lines below set up again.
  void restart() {
    forgetRun();
    director::replace(std::make_unique<Scene>());
    signIn();
    online.LBUserDetailsNew["me01"] = {};
    current.RunningTruck = Common::getReachTruck();
    Common::setConfigObj(current.RunningTruck);
  }

  // Leaves it to mktime to carry over days and seconds out of range: day 31 is 32 December and
  // becomes 1 January 2026, and day -3 becomes 28 November. With tm_isdst at -1 it also finds out
  // about summer time itself.
  static void goTo(int day, int second) {  // from the first of December on
    std::tm date{};
    date.tm_year = 125, date.tm_mon = 11, date.tm_mday = 1 + day, date.tm_sec = second, date.tm_isdst = -1;
    sysclock::freeze(double(std::mktime(&date)));
  }

  static void winLevels(int count) {
    for (; count > 0; --count) scoreEvents({});
  }

  // Answers whatever opens by itself, since events may wait behind a popup. Forty rounds are the
  // limit, so a popup that keeps coming back fails the test instead of hanging it.
  void visitMap() {
    enter();
    panel().autoOpenPopup();
    for (int i = 0; i < 40 && panel().hasPopup(); ++i)
      play(sees("Tap To Claim") ? "press Tap To Claim\nrun 3" : "back\nrun 0.7");
    EXPECT_FALSE(panel().hasPopup());
    activateEvents();  // a run that follows another one may need a second visit
  }

  // Picks events that the calendar alone decides, so that running and open day can be compared.
  // The lava quest, for one, also waits for time played.
  static bool hasDays(int event) {  // and no other conditions
    return doorOf(event).activate && factsOf(event).lasts > 0 && event != event::FoodRush &&
           event != event::LavaQuest && event != event::BonusLevel;
  }
  static void expectEventsOfTheDay() {
    const std::tm now = sysclock::local();
    for (const auto& [event, door] : eventDoors())
      if (hasDays(event)) {
        EXPECT_EQ(isRunning(event), GetEventOpenDay(event) >= 0)
            << GetEventName(event) << " on " << now.tm_mday << "/" << now.tm_mon + 1 << " at " << now.tm_hour;
      }
  }
  // Expects a running event. One second before the countdown ends the open day must be the same,
  // and at its end another one, be it of no run or of the next. The steps add up to left - 1 + 1 -
  // left = 0, so the clock is back for the next event.
  static void expectEndAfterLastDay(int event) {
    const int run = GetEventOpenDay(event), left = timeLeft(eventSlot(event), secondsOf(event));
    sysclock::advance(left - 1);
    EXPECT_EQ(GetEventOpenDay(event), run) << GetEventName(event);
    sysclock::advance(1);
    EXPECT_NE(GetEventOpenDay(event), run) << GetEventName(event);
    sysclock::advance(-left);
  }
};

TEST_F(YearTest, EventsRunOnTheirDaysAndNeverElse) {
  for (int day = 0; day < 365; ++day) {
    // Up to seven days pass in one session, so events also have to change without a restart.
    if (day % 7 == 0) restart();
    for (const int second : {0, 20 * hour, lastSecond}) {
      goTo(day, second);
      winLevels(1);
      if (second == 20 * hour)
        visitMap();
      else
        activateEvents(), activateEvents();
      expectEventsOfTheDay();
    }
    if (day % 5) continue;
    // One day ahead, three back, then right again: each time the events must fit the day shown,
    // with what the wrong days have left in the store.
    for (const int wrongDay : {day + 1, day - 3, day}) {  // the clock is set, and back again
      goTo(wrongDay, lastSecond);
      activateEvents(), activateEvents();
      expectEventsOfTheDay();
    }
  }
}

TEST_F(YearTest, CountdownsEndAfterTheLastOpenDay) {
  for (int day = 0; day < 365; ++day) {
    goTo(day, 20 * hour);
    activateEvents(), activateEvents();
    for (const auto& [event, door] : eventDoors())
      if (hasDays(event) && isRunning(event)) expectEndAfterLastDay(event);
  }
}

TEST_F(YearTest, EventsGoOnWhenSecondsOutgrow32Bits) {
  // In UTC, day 4432 is the first on which 20 o'clock lies beyond 2147483647 seconds, so a week
  // before it and three weeks after are tried.
  for (int day = 4425; day < 4455; ++day) {  // 19 January 2038 is in the midst of them
    goTo(day, 20 * hour);
    activateEvents(), activateEvents();
    for (const int event : {event::CookPass, event::EndlessTreasure, event::KeyLeague, event::CarRace})
      EXPECT_EQ(isRunning(event), GetEventOpenDay(event) >= 0) << GetEventName(event) << " " << day;
  }
}

// Each change comes back as a delivery, which must not lead to the next change.
TEST_F(YearTest, APlayerAtRestWritesNothingOnline) {
  for (int day = 0; day < 31; ++day) {
    goTo(day, 12 * hour);
    enter();
    // Entering may still send something; these six seconds let it settle before the calls are
    // counted.
    run(6);
    const size_t before = host::calls("LBUpdateUser").size();
    run(6);
    EXPECT_EQ(host::calls("LBUpdateUser").size(), before) << "day " << day;
  }
}

// Whatever opens by itself can be answered, and then comes the start of the next level.
TEST_F(YearTest, EveryDayLeadsToALevel) {
  for (int day = 0; day < 365; ++day) {
    if (day % 7 == 0) restart();
    goTo(day, day % 3 ? 20 * hour : lastSecond);  // or over midnight
    winLevels(3);
    director::replace(trucks::map(current.RunningTruck));
    run(2);
    Player player;
    std::string story;
    // Without a popup he presses play on the map; with one he taps what he finds, and goes back
    // only if there is nothing to tap. Forty taps without a Play button mean that he is stuck.
    for (int taps = 0; taps < 40 && sight::buttons("Play").empty(); ++taps) {
      if (!hub::hasPopup())
        play("press TLV_PlayBTN.png");
      else if (!player.act())
        play("back");
      run(1);
    }
    // The taps of the day, for the message when it fails.
    for (const std::string& tap : player.story) story += " | " + tap;
    ASSERT_FALSE(sight::buttons("Play").empty()) << "on day " << day << story;
  }
}

}  // namespace
