/*
 * Lives through 40 days, hour by hour, with players who travel, meet summer time or have a clock
 * that goes wrong, and checks that no event run begins twice or loses its progress. start() makes
 * a player for whom every event is open, look() notes each run that begins and marks its progress,
 * and later calls find the mark gone if the run was reset. begun and progress carry this from hour
 * to hour, so start() has to come first for each journey.
 */
#include <ctime>
#include <map>
#include <set>

#include "bridge/state.h"
#include "core/event_facts.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/trucks.h"
#include "events/kit/run.h"
#include "events/list/asleep.h"
#include "tests/events/event_test.h"

namespace {

// Time zones in POSIX form, where the sign is the other way round than usual: JST-9 is nine hours
// ahead of UTC, HST10 ten hours behind it.
constexpr const char *berlin = "CET-1CEST,M3.5.0,M10.5.0/3", *newYork = "EST5EDT,M3.2.0,M11.1.0",
                     *chicago = "CST6CDT,M3.2.0,M11.1.0", *cairo = "EET-2EEST,M4.5.5/0,M10.5.4/24", *tokyo = "JST-9",
                     *auckland = "NZST-12", *honolulu = "HST10";

constexpr int hour = 3600;

// The clock jumps and returns without the phone's automatic time being off, so the game gets no
// hint that the date was wrong. Events are activated at both ends, twice each, so that a run
// restarted by the first call would also meet the second.
void setBackAndForth(double seconds) {
  for (const double step : {seconds, -seconds}) {
    sysclock::advance(step);
    activateEvents(), activateEvents();
  }
}
// By hand, so that the phone knows of it.
void setByHand(double seconds) {
  device.IsDeviceTimeAuto = false;
  sysclock::advance(seconds);
  activateEvents(), activateEvents();
  sysclock::advance(-seconds);
  device.IsDeviceTimeAuto = true;
}

// When a run begins, it is settled which one it is and when it ends. Wherever the player goes then, and whatever
// happens to his clock, it goes on, and never begins again.
class JourneysTest : public EventTest {
 protected:
  struct Journey {
    const char *name, *home, *away;  // where he is by turns
    int month;
    void (*meanwhile)(int day) = [](int) {};  // at noon
  };
  static const Journey journeys[];

  // What a new run resets. Of an event that is missing here only the runs are watched.
  std::map<int, const char*> progress{
      {event::EndlessTreasure, "ETEventCount"},    {event::TeamTournament, "IsTeamTournamentComplete"},
      {event::CookPass, "CPEvent_StarCount"},      {event::ChefFortune, "CFEventScore"},
      {event::CarRace, "CREventStartLevel"},       {event::TeamTreasure, "IsTTreasureOwnPrizePaid"},
      {event::DishHarvest, "DHEvent_DishesCount"}, {event::KeyLeague, "KLEventStartLevel"},
      {event::BoosterRush, "BREventScore"},        {event::SpringSeason, "SSEventStartLevel"},
      {event::LikeFever, "LFEventStartLevel"},     {event::CoinHunt, "CoinHuntUserScore"},
      {event::TeamQuest, "TeamQuestRewardGift_0"}, {event::LavaQuest, "LavaQuest_TempReachLevel"},
      {event::BonusLevel, "BonusLvlUserRank"},     {event::Duel, "MultiPlayer_OurPlayerScore"}};

  void start(const Journey& journey) {
    travelTo(journey.home);
    SetUp();
    for (const int truck : TruckSequence) finish(truck, getTruckLevels(truck));  // every event is open
    key::Setting_HintEnable = false;
    signIn();
    online.LBUserDetailsNew["me01"] = {};
    // Adds the events that have a fixed first day and are not asleep. They share a key that stands
    // for no progress, so for them the check of the mark in look() says nothing.
    for (const auto& [event, door] : eventDoors())
      if (door.activate && factsOf(event).days[0].first && !asleep.contains(event)) progress.try_emplace(event, "None");
    setGamePlayStarTime();
    setDate(2026, journey.month, 1, 0);
    // Three days before the month begins, so that the 40 days also cross its start.
    sysclock::advance(-3 * 24 * hour);
    begun.clear();
  }

  void look(const Journey& journey) {
    activateEvents(), activateEvents();
    const std::tm now = sysclock::local();
    const std::string when = format("%s, %d.%d. %d:00, ", journey.name, now.tm_mday, now.tm_mon + 1, now.tm_hour);
    for (const auto& [event, key] : progress) {
      const int open = GetEventOpenDay(event);
      if (take(AutoOpenEvent(event).key)) {  // a run has begun
        // The day of the year less the weekday gives the Sunday before, the same number for the
        // whole week: Wednesday, day 9, gives 9 - 3 = 6, and Thursday, day 10, gives 10 - 4 = 6.
        // Other runs are named after their opening day and month.
        const std::string run = event == event::BonusLevel ? format("week of day %d", now.tm_yday - now.tm_wday)
                                                           : format("%d.%d.", open, now.tm_mon + 1);
        EXPECT_TRUE(begun[event].insert(run).second) << when << GetEventName(event) << " begins again: " << run;
        // A mark in place of real progress: a run that was reset would no longer have the 1 here.
        store::set(key, 1);
      }
      if (!begun[event].empty()) {
        EXPECT_EQ(store::getInt(key), 1) << when << GetEventName(event) << " has lost its progress";
      }
      // By noon every event that is open today must have begun under today's name, wherever the
      // player is.
      if (now.tm_hour == 12 && open > 0) {
        EXPECT_TRUE(begun[event].contains(format("%d.%d.", open, now.tm_mon + 1))) << when << GetEventName(event);
      }
      // Only for those who stay at home: a traveller's run keeps the end it got at its start,
      // which need not fit the local day.
      if (journey.home == journey.away && event != event::BonusLevel) {
        EXPECT_EQ(isRunning(event), open > 0) << when << GetEventName(event);
      }
    }
  }

  std::map<int, std::set<std::string>> begun;
};

const JourneysTest::Journey JourneysTest::journeys[] = {
    {"New York and Chicago", newYork, chicago, 1},
    {"Berlin and New York", berlin, newYork, 7},
    {"Berlin and Tokyo", berlin, tokyo, 1},
    {"over the date line", auckland, honolulu, 1},
    {"summer time begins", berlin, berlin, 3},
    {"summer time begins at midnight", cairo, cairo, 4},
    {"summer time ends", berlin, berlin, 10},
    {"a wrong date", berlin, berlin, 5, [](int day) { setByHand((day % 2 ? 1 : -1) * 5 * day * 24 * hour); }},
    {"an empty battery", berlin, berlin, 5, [](int day) { setBackAndForth(-3.0 * (day + 1) * 24 * hour); }},
    {"from an older game", berlin, berlin, 5,
     [](int) {
       // Clears at each noon what the game has noted about its runs, as if an older game without
       // these notes had been played.
       for (int event = 1; event < 40; ++event)
         for (const char* key : {"EventRunDay%d", "EventRunStart%d", "EventRunSeconds%d"})
           Settings<int, int>{key}(event) = 0;
     }},
};

TEST_F(JourneysTest, NoRunBeginsTwiceAndEachOnItsDay) {
  for (const Journey& journey : journeys) {
    start(journey);
    for (int passed = 0; passed < 40 * 24; ++passed, sysclock::advance(hour)) {
      // As 17 and 24 have no common divisor, the moves fall on every hour of the day in turn.
      // Multiples of 17 are even and odd by turns, so the player goes away first, at 0, and is
      // home again at 17.
      if (passed % 17 == 0) travelTo(passed % 2 ? journey.home : journey.away);
      look(journey);
      if (passed % 24 == 12) journey.meanwhile(passed / 24);
    }
    // Without this, an event that never opens would pass all the checks above.
    for (const auto& [event, key] : progress) EXPECT_FALSE(begun[event].empty()) << GetEventName(event);
  }
}

}  // namespace
