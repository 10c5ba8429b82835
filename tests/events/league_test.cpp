/*
 * Checks the league: which group a player joins, how his points survive missing records, where his
 * place leads him and how prizes and boxes are paid. SetUp() signs him in with league 2 reached
 * and starts the tournament's timer. Players and scores are plain fields in the shared online
 * records, which addPlayers() fills and the league code reads, so a test can arrange any table by
 * writing them.
 */
#include <tuple>
#include <utility>

#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/tournaments/league.h"
#include "play/level/win.h"
#include "save/online.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

class LeagueTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    signIn();
    me() = {{"LeagueReach", "2"}};
    goTo(3);
    setEventActive(event::Tournament, true);
    startTimerOn(eventSlot(event::Tournament), 1);
  }
  Record& me() { return online.LBUserDetailsNew["me01"]; }
  void addPlayers(int count, int group, int score = 0) {
    for (int i = 0; i < count; ++i)
      online.LBUserDetailsNew[format("p%d-%d-%d", group, score, i)] = {
          {"LeagueRunning", "2"}, {"LeagueGroup", std::to_string(group)}, {"League2Score", std::to_string(score)}};
  }
  void end() { setTimerStatus(eventSlot(event::Tournament), false); }
};

TEST_F(LeagueTest, TheFirstGroupWithAFreePlaceIsJoined) {
  addPlayers(10, 1);
  addPlayers(12, 2);
  addPlayers(9, 3);
  league::join();
  // Ten make a full group: the first has 10 and the second 12, so the third with its 9 is the
  // first with a free place.
  EXPECT_EQ(me()["LeagueGroup"], "3");
  EXPECT_EQ(league::racers().size(), 10u);
}

TEST_F(LeagueTest, PointsWonBeforeTheRecordComesAreKept) {
  league::join();
  league::add(5);
  // Takes all records away while points are won and then brings back the old ones, which know only
  // of the first 5. The sum must still be 5 + 7 + 1 = 13.
  const Records records = std::exchange(online.LBUserDetailsNew, {});
  league::add(7);
  online.LBUserDetailsNew = records;
  league::add(1);
  EXPECT_EQ(league::score(), 13);
  EXPECT_EQ(online.LBDataUpdateValue.back(), "13");
}

TEST_F(LeagueTest, DishesCountWhileRecordsAreAskedForAgain) {
  league::join();
  DataSave::LBSetBothListener();  // as at each sign-in; the answer is late, or lost
  for (int i = 0; i < 5; ++i) tellEvents(&EventDoor::dish);
  doorOf(event::Tournament).won(Win{});
  EXPECT_EQ(league::score(), 5);
}

TEST_F(LeagueTest, ThePlaceDecidesTheNextLeague) {
  // How many are better, the league he is in and the one he gets. One better makes him second and
  // he rises from 2 to 3; two or six better leave him third or seventh, where he stays; seven
  // better make him eighth and he falls to 1. League 5 has nothing above it and league 1 nothing
  // below.
  for (const auto& [better, from, to] : {std::tuple{1, 2, 3}, {2, 2, 2}, {6, 2, 2}, {7, 2, 1}, {0, 5, 5}, {9, 1, 1}}) {
    online.LBUserDetailsNew.clear();
    me() = {{"LeagueReach", std::to_string(from)}};
    league::join();
    addPlayers(better, 1, 20);
    addPlayers(9 - better, 1, 1);
    for (auto& [user, record] : online.LBUserDetailsNew) {
      record["LeagueRunning"] = std::to_string(from);
      // addPlayers() writes league 2 only, so the points are copied to the league under test. His
      // 10 lie between the 20 of the better ones and the 1 of the others.
      record[format("League%dScore", from)] = user == "me01" ? "10" : record["League2Score"];
    }
    league::settle();
    EXPECT_EQ(league::reached(), to) << better << " better ones in league " << from;
    EXPECT_EQ(league::running(), 0);
  }
}

TEST_F(LeagueTest, TheChampionIsPaidOnce) {
  league::join();
  const Record before = me();
  EXPECT_EQ(league::prize(), nullptr);
  end();
  enter();
  panel().OpenPopup(screens::Tournament);
  play("run 2\npress JQ1_RE_CMNClose1.png\nrun 2");
  EXPECT_TRUE(sees("Collect"));
  const int boosters = Common::getBoosterCount(booster::MagicServe);
  play("press Collect\nrun 0.25");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), boosters + 3);
  run(5);
  EXPECT_FALSE(sees("Collect"));
  // Puts back the record from before the payment. The prize must stay paid although the record no
  // longer tells of it.
  me() = before;  // the change never reached the store
  EXPECT_EQ(league::prize(), nullptr);
}

TEST_F(LeagueTest, TheBoxesOfTheLowestLeagueOpenInTheirOrder) {
  me()["LeagueReach"] = "1";
  league::join();
  EXPECT_EQ(league::openBox(), -1);
  league::add(600);
  enter();
  panel().OpenPopup(screens::Tournament);
  const int boosters = Common::getBoosterCount(booster::NoBurn);
  // The second box is pressed first and must give nothing: the one booster comes from the first
  // box. Only then does the second open, with two more, which makes three.
  play("run 2\npress TRMLB_CustTargetGiftbox2.png\nrun 3\npress TRMLB_CustTargetGiftbox1.png\nrun 0.25");
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), boosters + 1);
  play("run 4\npress TRMLB_CustTargetGiftbox2.png\nrun 0.25");
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), boosters + 3);
  EXPECT_EQ(league::openBox(), -1);
}

}  // namespace
