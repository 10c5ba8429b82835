/*
 * Tests the team quest, in which the members of a team choose tasks and share stars that open
 * chests. The fixture makes a team of "me01", "anna" and "bert" and begins a run; has then writes
 * what a player is doing and has finished, as if his phone had sent it. Progress goes from
 * tellEvents or INCTQuestScore to the chosen task, and on to the online record. Opening the popup
 * pays for finished tasks and offers the chests. Most of the tests are about paying once although
 * records get lost, come late or hold nonsense.
 */
#include "events/team_quest/quest.h"

#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/events.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "hub/tour/tour.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

// Tasks as teamQuest::choose takes them, counted from 0. Records hold them one higher, since "0"
// there means none: dishes, 8, is written as "9".
constexpr int likes = 0, burnproof = 2, autoserve = 3, hearts = 12, dishes = 8;

struct TeamQuestTest : EventTest {
  void SetUp() override {
    EventTest::SetUp();
    signIn("me01");
    reach(100);
    for (const char* user : {"me01", "anna", "bert"}) addMate(user);
    online.LBTeamDetailsNew["me01"] = {{"TeamID", "me01"}, {"me01", "me01"}, {"anna", "anna"}, {"bert", "bert"}};
    sysclock::advance(2 * 86400);  // the third of the month
    // Begins the run and fills TeamQuestStartTime of "me01", which has reads for every record it
    // writes.
    activateEvents();
  }
  static void addMate(const std::string& user) {
    online.LBUserDetailsNew[user] = {{"ID", user}, {"DisplayName", user}, {"TeamID", "me01"}};
  }
  // Writes a player's task and finished tasks in the form of the records, one higher than the
  // constants above. hoursApart moves his start against that of "me01": some hours are another
  // time zone, two weeks another run.
  static void has(const char* user, const char* task, const char* finished, int hoursApart = 0) {
    Record& record = online.LBUserDetailsNew[user];
    record["TeamQuestTask"] = task;
    record["TeamQuestFinished"] = finished;
    record["TeamQuestStartTime"] = std::to_string(mine("TeamQuestStartTime") + 3600 * hoursApart);
    ++online.changes;
  }
  // Needs a record of "me01" to exist, as the pointer isn't checked.
  static int mine(const char* field) { return online.user("me01")->number(field); }
  void open() { EventTest::open(screens::TeamQuest); }
  // The dishes are told one by one during the level, but count only when scoreEvents reports it
  // won.
  static void win(int count) {  // and count so many dishes
    for (int i = 0; i < count; ++i) tellEvents(&EventDoor::dish);
    scoreEvents(Win{});
  }
};

TEST_F(TeamQuestTest, CountsOnlyTheTaskThatRuns) {
  INCTQuestScore(1, HeartsSent);
  EXPECT_EQ(teamQuest::progress(), 0);
  teamQuest::choose(hearts);
  INCTQuestScore(1, KitchenUpgrades);
  INCTQuestScore(1, HeartsSent);
  EXPECT_EQ(mine("TeamQuestScore"), 1);
  // The next heart has to add to this 8, so progress is 9; the five dishes in between belong to
  // another task and change nothing.
  online.LBUserDetailsNew["me01"]["TeamQuestScore"] = "8";  // from another device
  win(5);
  INCTQuestScore(1, HeartsSent);
  EXPECT_EQ(teamQuest::progress(), 9);
  teamQuest::choose(dishes);
  EXPECT_EQ(teamQuest::progress(), 0);
  online.LBDataUpdateKey.clear();
  win(7);
  // Seven dishes are sent as one change at the end of the level, not as seven.
  EXPECT_EQ(online.LBDataUpdateKey, std::vector<std::string>{"TeamQuestScore"});
  tellEvents(&EventDoor::dish);
  // The loss drops the dish just told. Were it kept, the won level that follows would make 8 of
  // the 7.
  doorOf(event::TeamQuest).lost();
  win(0);
  EXPECT_EQ(teamQuest::progress(), 7);
}

TEST_F(TeamQuestTest, ATaskIsPaidOnceWhateverTheRecordsSay) {
  teamQuest::choose(dishes);
  win(40);
  // A copy from before the popup opens and pays, so the task still stands there as running.
  const Record unfinished = *online.user("me01");
  open();
  EXPECT_EQ(getCoin(), 150);
  EXPECT_EQ(teamQuest::team().stars, 1);
  // The old record comes back once under the open popup and once before it is opened again.
  // Neither may pay the 150 twice, and the record has to end up finished all the same.
  for (const bool restart : {false, true}) {
    online.LBUserDetailsNew["me01"] = unfinished;  // what was sent got lost
    ++online.changes;
    restart ? open() : run(1);
    EXPECT_EQ(getCoin(), 150);
  }
  EXPECT_EQ(online.user("me01")->get("TeamQuestFinished"), "9,");
  EXPECT_EQ(teamQuest::task(), -1);
}

TEST_F(TeamQuestTest, ANewTeamPaysAgainButANewLeaderDoesNot) {
  const std::string start = std::to_string(mine("TeamQuestStartTime"));
  // Delivers his record with another team in the same run. "anna" comes with task and score kept,
  // which is the old team under a new leader and pays nothing; "bert" comes with both at 0, a new
  // team where the same task pays again, making 300.
  const auto comeInto = [&](const char* team, const char* task, const char* score) {
    online.LBTeamDetailsNew[team] = {{"TeamID", team}, {"me01", "me01"}};
    AndroidJNI::LBUserDetails({{"",
                                {{"ID", "me01"},
                                 {"TeamID", team},
                                 {"TeamQuestStartTime", start},
                                 {"TeamQuestTask", task},
                                 {"TeamQuestScore", score},
                                 {"TeamQuestFinished", "0"}}}});
  };
  const auto finishTask = [] {
    teamQuest::choose(dishes);
    win(40);
  };
  finishTask();
  open();
  comeInto("anna", "9", "40");  // that it is paid got lost
  open();
  EXPECT_EQ(getCoin(), 150);
  comeInto("bert", "0", "0");
  finishTask();
  open();
  EXPECT_EQ(getCoin(), 300);
}

TEST_F(TeamQuestTest, ChestsOpenForWhoHasFinishedATask) {
  // The stars of "anna" alone are enough for the first chest, but he has finished nothing himself
  // and may not open it until his own task is there.
  has("anna", "0", "1,2,3,4,5,6,");
  EXPECT_FALSE(isEventExclamation(event::TeamQuest));
  open();
  play("tap 610 520\nrun 1");
  EXPECT_FALSE(sees("Claim"));
  has("me01", "0", "7,");
  EXPECT_TRUE(isEventExclamation(event::TeamQuest));
  run(1);
  play("press Claim\nrun 1");
  EXPECT_EQ(getCoin(), 75);
  play("run 3\npress Tap To Claim\nrun 4");
  EXPECT_FALSE(sees("Claim"));
  open();
  EXPECT_FALSE(sees("Claim"));
  EXPECT_EQ(getCoin(), 75);
}

TEST_F(TeamQuestTest, AStarStaysWhenItsFinderLeavesAfterTheEnd) {
  has("anna", "0", "1,2,3,4,5,");
  has("me01", "0", "7,");
  // Sees the 5 + 1 = 6 stars while "anna" is still in the team. After she has left, the records
  // show just one.
  activateEvents();
  sysclock::advance(3 * 86400);
  online.LBTeamDetailsNew["me01"].erase("anna");
  online.LBUserDetailsNew["anna"]["TeamID"] = "0";
  open();
  EXPECT_TRUE(sees("Claim"));
}

TEST_F(TeamQuestTest, RecordsOfOthersAreReadWithCare) {
  // Only 1 and 2 are tasks here: the repeated 1 counts once, and 99, -4 and x count for nothing,
  // which leaves two stars. A start ten hours earlier is the same run.
  has("anna", "3", "1,1,1,99,-4,x,2,", -10);  // her midnight came earlier
  // Two weeks back is the run before, so neither his stars nor his place at the task count; only
  // "anna" holds burnproof.
  has("bert", "3", "1,2,", -14 * 24);         // of the last run
  EXPECT_EQ(teamQuest::team().stars, 2);
  EXPECT_EQ(teamQuest::team().taken(burnproof), 1);
  // The smallest int, then a long row of empty entries. Such a list must give no star, not even
  // for the 1 at its end, and the popup must still open.
  online.LBUserDetailsNew["anna"]["TeamQuestFinished"] = "-2147483648" + std::string(100000, ',') + "1";
  online.LBUserDetailsNew["anna"]["TeamQuestTask"] = std::string(100000, '9');
  EXPECT_EQ(teamQuest::team().stars, 0);
  open();
  play("press My Team\nrun 1");
  EXPECT_TRUE(sees("anna"));
}

TEST_F(TeamQuestTest, TasksHaveAFewPlaces) {
  // She has finished likes, "1", which leaves no place there, and is busy with autoserve, "4",
  // which still has one for him.
  has("anna", "4", "1,");
  open();
  play("press TQuestTask_IconLike.png\nrun 1");
  EXPECT_TRUE(sees("Full"));
  play("press Full\nrun 1\npress TQuestTask_IconAutoServe.png\nrun 1\npress Choose\nrun 1");
  EXPECT_EQ(teamQuest::task(), autoserve);
  play("press TQuestTask_IconBurnproof.png\nrun 1\npress Switch\nrun 1");
  // The place is taken while he is being asked. His Yes must then leave him at the old task rather
  // than without any.
  has("bert", "3", "0");  // was quicker
  play("press Yes\nrun 1");
  EXPECT_EQ(teamQuest::task(), autoserve);
  play("press TQuestTask_IconAutoServe.png\nrun 1\npress Leave\nrun 1\npress Yes\nrun 1");
  EXPECT_EQ(teamQuest::task(), -1);
}

TEST_F(TeamQuestTest, EachRunBeginsAnew) {
  teamQuest::choose(likes);
  has("me01", "1", "2,3,");
  // A chest already opened, so nothing is left to collect after the end; the next run has to clear
  // this mark.
  store::set("TeamQuestRewardGift_0", true);
  sysclock::advance(2 * 86400);
  activateEvents();
  EXPECT_FALSE(isRunning(event::TeamQuest));
  EXPECT_EQ(popupOf(event::TeamQuest), 0);
  sysclock::advance(12 * 86400);  // the 17th
  activateEvents();
  EXPECT_TRUE(isRunning(event::TeamQuest));
  EXPECT_EQ(teamQuest::task(), -1);
  EXPECT_EQ(online.user("me01")->get("TeamQuestFinished"), "0");
  EXPECT_FALSE(store::getBool("TeamQuestRewardGift_0"));
}

TEST_F(TeamQuestTest, WhatWasWonCanBeCollectedAfterTheEnd) {
  // Five stars of hers and the one for his dishes make the six for the chest: 150 coins for the
  // task and then 75.
  has("anna", "0", "1,2,3,4,5,");
  teamQuest::choose(dishes);
  win(40);
  sysclock::advance(2 * 86400);
  enter();
  EXPECT_FALSE(isRunning(event::TeamQuest));
  play("run 1\npress Team Quest\nrun 2");
  EXPECT_EQ(getCoin(), 150);
  play("run 3\npress Tap To Claim\nrun 4\npress Claim\nrun 1");
  EXPECT_EQ(getCoin(), 150 + 75);
  EXPECT_EQ(popupOf(event::TeamQuest), 0);
  EXPECT_FALSE(isEventExclamation(event::TeamQuest));
}

TEST_F(TeamQuestTest, ItsTourGoesOnInThePopup) {
  enter();
  panel().tour->start(1036);
  play("run 2\npress Team Quest\nrun 2");
  const char* welcome = "Welcome to Team Quest, Select and complete quest to earn rewards!";
  EXPECT_TRUE(sees(welcome));
  // The tap belongs to the tour: it ends the hint and must not open a task beneath it.
  play("tap 900 300\nrun 1");
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_FALSE(sees("Choose"));
}

}  // namespace
