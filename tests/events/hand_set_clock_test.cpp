/*
 * Checks what a clock set by hand may do to events: it must not take away a prize that waits or a
 * timer that runs, yet a player who has no other clock can still play by it. lookInto() makes one
 * excursion to another date and back, with the automatic time off while he is there. The tests
 * bring an event into some state, send the player on such trips and compare the state with the one
 * before.
 */
#include "bridge/state.h"
#include "core/goods/timers.h"
#include "events/kit/run.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

constexpr double day = 24 * 3600;

class HandSetClockTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(450);
    key::Setting_HintEnable = false;
    signIn();
    // Ten members with the player, whose nine mates have points of their own, so that the team
    // events have somebody to rank and add up.
    Record& team = online.LBTeamDetailsNew["ours"] = {{"TeamID", "ours"}, {"me01", "Me"}};
    online.LBUserDetailsNew["me01"] = {{"TeamID", "ours"}};
    for (int i = 1; i < 10; ++i) {
      const std::string mate = "mate" + std::to_string(i);
      team[mate] = mate;
      online.LBUserDetailsNew[mate] = {{"TTreasureScore", "100"}, {"LastUpdateTime", "2000000000"}};
    }
  }
  // As a child does: another date, a look at the game, with the event's popup, and the right one again.
  void lookInto(double days, int popup) {
    device.IsDeviceTimeAuto = false;
    sysclock::advance(days * day);
    // Twice, so that the second visit meets whatever the first one has stored under the wrong
    // date.
    for (int visit = 0; visit < 2; ++visit) {
      enter();
      if (popup) panel().OpenPopup(popup);
      run(1);
    }
    device.IsDeviceTimeAuto = true;
    sysclock::advance(-days * day);
    enter();
  }
  static bool hasPrize(int event) {
    const EventDoor& door = doorOf(event);
    // A waiting prize may show as an exclamation mark or only as the door's news; either will do.
    return isEventExclamation(event) || (door.news && door.news());
  }
};

TEST_F(HandSetClockTest, TakesNoPrizeThatWaits) {
  using namespace event;
  // Each row names the day on which the run is started, the day on which its prize is looked for,
  // and the stored values that make it a won one. The team events have no such values, as their
  // points are in the player's online record.
  const struct {
    int event, begins, waits;  // days
    std::map<std::string, int> won;
  } all[] = {{CoinHunt, 8, 8, {{"CoinHuntUserScore", 12000}}},
             {CarRace, 2, 2, {{"CREventStartLevel", 5}, {"CREventUserRank", 1}, {"CarRaceScore", 15}}},
             {KeyLeague, 6, 8, {{"KLEventStartLevel", 5}, {"KLEventScore", 900}}},
             {LikeFever, 3, 4, {{"LFEventStartLevel", 5}, {"LFEventScore", 9000}}},
             {SpringSeason, 1, 2, {{"SSEventStartLevel", 5}, {"SSEventScore", 9000}}},
             {ChefFortune, 8, 9, {{"CFEventScore", 15}}},
             {CookPass, 1, 3, {{"CPEventStarted", true}, {"CPEvent_StarCount", 9}}},
             {FoodRush, 1, 1, {{"FoodRushUserScore", 60}}},
             {TeamTreasure, 8, 9, {}},
             {TeamTournament, 5, 8, {}},
             {TeamQuest, 3, 5, {}},
             {LavaQuest, 16, 16, {{"LavaQuest_TempReachLevel", 7}}},
             {Duel, 15, 15, {{"MultiPlayerWinORFailPopupShow", true}, {"MultiPlayer_OurPlayerScore", 90}}}};
  for (const auto& [event, begins, waits, won] : all) {
    // Each event gets a fresh player, so that no prize or run of the row before is left over.
    SetUp();
    setGamePlayStarTime();
    sysclock::advance(1300);  // which the lava quest asks for
    goTo(begins);
    activateEvents();
    setEventActive(event, true);
    for (const auto& [key, value] : won) store::set(key, value);
    for (const auto& [field, value] :
         Record{{"TTreasureScore", "1"}, {"TeamTrmScore", "1"}, {"TeamQuestTask", "5"}, {"TeamQuestScore", "8"}})
      online.LBUserDetailsNew["me01"][field] = value;
    goTo(waits);
    enter();
    EXPECT_TRUE(hasPrize(event)) << GetEventName(event);
    const int popup = popupOf(event);
    // The jumps do not add up, since lookInto() comes back after each of them.
    for (const double days : {1, 3, 7, 14, 25, -5}) {
      lookInto(days, event == ChefFortune || event == TeamQuest ? 0 : popup);  // which would pay it
      EXPECT_TRUE(hasPrize(event)) << GetEventName(event) << " after " << days;
      EXPECT_EQ(popupOf(event), popup) << GetEventName(event) << " after " << days;
    }
  }
}

TEST_F(HandSetClockTest, TakesNothingThatLasts) {
  enter();
  SaveTimeCommon(slot::InfiniteLives120);
  lookInto(1, 0);
  // Of 7200 seconds at most 200 may be gone; the day ahead would have eaten them all.
  EXPECT_GT(timeLeft(slot::InfiniteLives120, 7200), 7000);
  EXPECT_TRUE(isEventActive(event::MiniGame, true));
}

TEST_F(HandSetClockTest, WhoHasNoOtherPlaysEventsByIt) {
  const auto runs = [](int monthDay) {
    goTo(monthDay);
    activateEvents();
    return isRunning(event::LikeFever);
  };
  device.IsDeviceTimeAuto = false;
  EXPECT_TRUE(runs(3));
  EXPECT_TRUE(isRunning(event::CookPass));
  EXPECT_FALSE(runs(4));
  device.IsDeviceTimeAuto = true;
  EXPECT_TRUE(runs(5));
  device.IsDeviceTimeAuto = false;  // for good: after a week he is believed
  // The last automatic date was the 5th. Up to the 11th the run from that day goes on, whatever
  // the clock says; on the 12th, seven days later, the date counts again and the run is over.
  for (const int monthDay : {6, 7, 8, 9, 10, 11}) EXPECT_TRUE(runs(monthDay));
  EXPECT_FALSE(runs(12));
  EXPECT_TRUE(runs(22));
}

}  // namespace
