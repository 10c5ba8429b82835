/*
 * Plays the team tournament and the team treasure against online records that the tests write by
 * hand. The fixture puts "me01" into team "ours"; a test then moves the clock with goTo, lets
 * activateEvents end or begin runs, wins levels, and claims prizes in the popups. Other phones and
 * other players are played by changing fields of the shared online records or by emptying the
 * store. Where an open popup has to notice such a change, online.changes is raised after it.
 * Scores, start times and claimed prizes must then agree between the store and the records.
 */
#include <functional>
#include <tuple>
#include <utility>

#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "events/kit/run.h"
#include "events/list/open.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

class TeamEventsTest : public EventTest {
 protected:
  // addTeam lists "me01" in the team but leaves his user record alone, so his TeamID is set here.
  void SetUp() override {
    EventTest::SetUp();
    reach(50);
    signIn();
    online.LBUserDetailsNew["me01"] = {{"TeamID", "ours"}};
    addTeam("ours", 10);
  }
  // Makes a team and its players' records anew, so a second call for the same id drops what was
  // changed in them. In "ours" the player himself is one of the members: 10 gives "me01" and
  // "ours0" to "ours8". Each mate starts with a copy of the given fields, then gets his own TeamID
  // and LastUpdateTime.
  void addTeam(const std::string& id, int members, const Record& each = {}) {
    Record& team = online.LBTeamDetailsNew[id] = {{"TeamID", id}, {"TeamName", "The " + id}};
    if (id == "ours") team["me01"] = "Me", --members;
    for (int i = 0; i < members; ++i) {
      const std::string mate = id + std::to_string(i);
      team[mate] = mate;
      Record& record = online.LBUserDetailsNew[mate] = each;
      record["TeamID"] = id;
      // 2000000000 falls in 2033, long after the moment at which freshGame freezes the clock.
      record["LastUpdateTime"] = "2000000000";  // it names no run: an older game, but played since
    }
  }
  Record& me() { return online.LBUserDetailsNew["me01"]; }
  Record& mate(const char* user) { return online.LBUserDetailsNew[user]; }
  // Goes straight to the door of one event, so the others don't hear of the level. The key is
  // needed: the tournament counts no level without one, as the first test checks.
  static void win(int event, int levels = 1) {
    Win level;
    level.key = true;
    for (int i = 0; i < levels; ++i) doorOf(event).won(level);
  }
};

TEST_F(TeamEventsTest, PointsAreCountedHereAndOnline) {
  goTo(5);
  activateEvents();
  // The win has to build on this 10, not on what this phone has counted: 10 + 1 gives the 11
  // below, online and in the store.
  me()["TeamTrmScore"] = "10";  // from another phone
  win(event::TeamTournament);
  EXPECT_EQ(me()["TeamTrmScore"], "11");
  EXPECT_EQ(online.LBDataUpdateKey.back(), "TeamTrmScore");
  doorOf(event::TeamTournament).won({});  // without a key
  EXPECT_EQ(store::getInt("TTEventScore"), 11);
}

TEST_F(TeamEventsTest, ARecordThatComesLateBringsNoPointsOfTheLastRun) {
  online.LBUserDetailsNew.clear();
  goTo(8);
  activateEvents();
  win(event::TeamTreasure, 2);
  // The record names no start time, so its 70 can't be taken for points of this run. The two wins
  // counted while there was no record and the third one make 3, not 71 or 73.
  me() = {{"TeamID", "ours"}, {"TTreasureScore", "70"}};
  win(event::TeamTreasure);
  EXPECT_EQ(me()["TTreasureScore"], "3");
}

TEST_F(TeamEventsTest, PointsOfTheLastRunCountForNobody) {
  goTo(12);
  // Takes the run to have begun 20 hours before the moment that goTo has set; the start times
  // below are counted from there.
  const int began = int(sysclock::seconds()) - 20 * 3600, week = 7 * 86400;
  me()["TeamTrmScore"] = mate("ours0")["TeamTrmScore"] = mate("ours1")["TeamTrmScore"] = "70";
  me()["TeamTrmStartTime"] = mate("ours0")["TeamTrmStartTime"] = std::to_string(began - week);
  // This record has no start time, so its last update has to tell: ten seconds before the run
  // began, its 70 is old.
  mate("ours1")["LastUpdateTime"] = std::to_string(began - 10);
  // Replaces the whole record, so TeamID is gone too; the team's own list still names "ours2". A
  // start an hour off is still the same run, and his 5 counts.
  mate("ours2") = {{"TeamTrmScore", "5"}, {"TeamTrmStartTime", std::to_string(began + 3600)}};  // another country
  activateEvents();
  win(event::TeamTournament);
  open(screens::TeamTournament);
  // The 5 of "ours2" and the level just won; each 70 would show here if it were counted.
  EXPECT_TRUE(sees("6"));
  EXPECT_EQ(me()["TeamTrmScore"], "1");

  store::clear();  // a new phone, in the middle of the run
  reach(50);
  // The store is empty, so the score comes back from the record, and its start time shows that it
  // belongs to this run.
  activateEvents();
  EXPECT_EQ(me()["TeamTrmScore"], "1");
  EXPECT_EQ(store::getInt("TTEventScore"), 1);
}

TEST_F(TeamEventsTest, ABestTeamIsPaidOnceAndOnlyAfterTheEnd) {
  addTeam("many", 12, {{"TeamTrmScore", "1"}});
  // Nine members are too few to be ranked. With 9 x 100 = 900 points this team would else be
  // first; so "many" leads with 12 x 1, and "ours" with 3 is second.
  addTeam("few", 9, {{"TeamTrmScore", "100"}});
  goTo(5);
  activateEvents();
  win(event::TeamTournament, 3);
  EXPECT_FALSE(isEventExclamation(event::TeamTournament));
  goTo(8);
  enter();
  play("run 1\npress Team Tournament\nrun 2\npress Claim\nrun 0.25");
  EXPECT_EQ(getCoin(), 500);                                             // of the second place
  EXPECT_TRUE(me()["WinTroffy"].ends_with("IsTeamTournamentComplete"));  // he may go on with another phone at once
  EXPECT_FALSE(isEventExclamation(event::TeamTournament));
  open(screens::TeamTournament);
  EXPECT_FALSE(sees("Claim"));
  EXPECT_EQ(popupOf(event::TeamTournament), 0);

  goTo(12);
  activateEvents();  // the next one begins here
  // The claim is kept in the record together with the start of its run. Midnight is another moment
  // in each zone, so the start computed there differs from the one kept, and the claim must be
  // recognised all the same.
  for (const char* zone : {"", "Asia/Tokyo", "America/Los_Angeles"}) {
    SCOPED_TRACE(zone);
    travelTo(zone);
    store::clear();  // on his other phone the last one is open, and began at midnight there
    reach(50);
    // Day 5 opens the old run on the emptied store and day 8 lies after its end, which is when a
    // prize would be offered again.
    for (const int day : {5, 8}) {
      goTo(day);
      activateEvents();
    }
    EXPECT_FALSE(isEventExclamation(event::TeamTournament));
    EXPECT_TRUE(store::getBool("IsTeamTournamentComplete"));
  }
  // The flag follows the account: it is off for another name and comes back with "me01" from his
  // own record, even before the other players are known.
  AndroidJNI::GetSignedInAccountName("you");  // who has won something else
  EXPECT_FALSE(store::getBool("IsTeamTournamentComplete"));
  AndroidJNI::GetSignedInAccountName("me01");
  online.isUserMAPUpdating = true;  // the list of players is still to come
  activateEvents();
  EXPECT_TRUE(store::getBool("IsTeamTournamentComplete"));
}

TEST_F(TeamEventsTest, APrizeShowsAsSoonAsTheRecordsCome) {
  goTo(5);
  activateEvents();
  win(event::TeamTournament);
  goTo(12);  // the next one begins, but not over a prize
  // Leaves online as it is before anything has arrived; the full records are kept aside to be
  // delivered in parts.
  Online records = std::exchange(online, {});
  enter();
  EXPECT_FALSE(isEventExclamation(event::TeamTournament));
  // With the players there but his team not yet listed, he must not be taken for someone without a
  // team, or the prize would be lost before the rest comes.
  online.LBUserDetailsNew = records.LBUserDetailsNew;  // players first
  online.areTeamsKnown = true;                         // and then a list of teams without his
  ++online.changes;
  run(1);
  online = records;
  // The copy brought its old counter along; another number makes sure that the change is noticed.
  online.changes = 9;
  play("run 1\npress Team Tournament\nrun 2\npress Claim\nrun 0.25");
  EXPECT_EQ(getCoin(), 1000);
}

TEST_F(TeamEventsTest, APrizeWaitsUntilTheListIsFull) {
  // Ten times 2 makes 20 for "theirs", while "ours" has 30 + 1 = 31 and is first. As long as only
  // his own record is there, "ours" shows just 1.
  addTeam("theirs", 10, {{"TeamTrmScore", "2"}});
  mate("ours0")["TeamTrmScore"] = "30";
  goTo(5);
  activateEvents();
  win(event::TeamTournament);
  goTo(12);
  const Records all = std::exchange(online.LBUserDetailsNew, {});
  Record own = all.at("me01");
  // The records made by the fixture have no ID field, so it is added before the record is
  // delivered as a row.
  own["ID"] = "me01";
  const AndroidJNI::Row first{"me01", {own.begin(), own.end()}};
  AndroidJNI::LBCurrentUserUpdateDetails({first});
  sysclock::advance(10);
  AndroidJNI::LBUserDetails({first});  // more is still to come
  enter();
  EXPECT_FALSE(isEventExclamation(event::TeamTournament));  // it would be that of another place
  // insert keeps entries that exist, so the record of "me01" stays as it was delivered.
  online.LBUserDetailsNew.insert(all.begin(), all.end());
  run(15);
  play("press Team Tournament\nrun 2\npress Claim\nrun 0.25");
  EXPECT_EQ(getCoin(), 1000);
}

TEST_F(TeamEventsTest, ALevelCountsThatBeganBeforeTheListWasFull) {
  goTo(5);
  activateEvents();
  win(event::TeamTournament, 7);
  // Marks the prize as claimed, so that it doesn't hold up the next run.
  key::IsTeamTournamentComplete = true;
  goTo(12);
  online.fill();
  activateEvents();
  EXPECT_FALSE(isRunning(event::TeamTournament));
  // No activateEvents follows this wait. The level must count nevertheless, and as the first point
  // of the new run, not on top of the 7 of the last one.
  run(60);
  Win level;
  level.key = true;
  scoreEvents(level);
  EXPECT_EQ(me()["TeamTrmScore"], "1");
}

// Whatever happens between the end of a run and the claim. In "ours0" is who has brought most.
TEST_F(TeamEventsTest, WhatATeamHasWonStands) {
  // One event to go through: the day it is played, the day its prize is claimed, the coins
  // expected, and the common beginning of its record fields. "TTreasure" gives "TTreasureScore",
  // "TTreasureStartTime" and "TTreasurePast". The claim comes a week after the play, when the next
  // run is due.
  struct Event {
    int number, on, after, coins;
    std::string field;
    std::string score() const { return field + "Score"; }
  };
  const Event events[] = {{event::TeamTreasure, 1, 8, 100, "TTreasure"},
                          {event::TeamTournament, 5, 12, 1000, "TeamTrm"}};
  // Expects the record of "me01" or of "ours0": its address tells which of the two names goes into
  // the team's list. Joining sets the score to 0.
  const auto join = [this](Record& player, const char* team, const Event& event) {
    player["TeamID"] = team;
    player[event.score()] = "0";
    online.LBTeamDetailsNew[team][&player == &me() ? "me01" : "ours0"] = "new";
  };
  // Both sides have to change: the team's list and the player's own TeamID, where "0" stands for
  // no team. The score stays in his record.
  const auto leave = [this](const char* user) {
    online.LBTeamDetailsNew["ours"].erase(user);
    mate(user)["TeamID"] = "0";
  };
  // Does to a record what the next run does: the old start and score go to the front of Past, the
  // start moves on by a week, and a new score begins. From start S and score 800 Past becomes
  // "S:800 1:7 ", the last entry being an older run. StartTime must be filled, as std::stoi throws
  // on an empty string.
  const auto beginNext = [](Record& player, const Event& event) {
    const std::string start = player[event.field + "StartTime"], score = player[event.score()];
    player[event.field + "Past"] = start + ":" + score + " " + player[event.field + "Past"] + "1:7 ";
    player[event.field + "StartTime"] = std::to_string(std::stoi(start) + 7 * 86400);
    player[event.score()] = "9";
  };
  struct Case {
    const char* what;
    std::function<void(const Event&)> happens;
    bool isBack = false;  // he has seen the end before
  };
  const Case cases[] = {
      {"nothing", [](const Event&) {}},
      {"the best has a phone that is a day behind",
       [&](const Event& event) {
         std::string& start = mate("ours0")[event.field + "StartTime"];
         // A start one day earlier is still the same run, so his 800 points must count.
         start = std::to_string(std::stoi(start) - 86400);
       }},
      {"he is in the next run on another phone", [&](const Event& event) { beginNext(me(), event); }},
      {"the best is in the next run", [&](const Event& event) { beginNext(mate("ours0"), event); }},
      {"the team is too small", [&](const Event&) { leave("ours1"), leave("ours2"); }},
      {"the best has left it", [&](const Event&) { leave("ours0"); }},
      {"the best is in the next run of another team",
       [&](const Event& event) {
         Record& best = mate("ours0");
         leave("ours0");
         // Written before join sets the score to 0. beginNext then puts "start:0" in front, so
         // Past has two entries for one run, and the 800 brought for "ours" must still be found.
         best[event.field + "Past"] = best[event.field + "StartTime"] + ":800 ";
         join(best, "theirs", event);
         beginNext(best, event);
       }},
      {"its leader has left it",
       [&](const Event&) {
         leave("ours0");
         // A copy, since the entry is erased before it is stored under the new id.
         Record team = online.LBTeamDetailsNew["ours"];
         team["TeamID"] = "ours1";
         online.LBTeamDetailsNew.erase("ours");
         online.LBTeamDetailsNew["ours1"] = team;
         // The list mixes the team's own fields with its members, so "TeamID" and "TeamName" come
         // by as well; looking each one up among the players skips them.
         for (const auto& [user, name] : team)
           if (online.user(user)) mate(user.c_str())["TeamID"] = "ours1";
       }},
      {"he was kicked", [&](const Event&) { leave("me01"); }},
      {"he has left it", [&](const Event&) { leave("me01"); }, true},
      {"he has joined another one", [&](const Event& event) { leave("me01"), join(me(), "theirs", event); }, true},
  };
  for (const Event& event : events)
    for (const auto& [what, happens, isBack] : cases) {
      SCOPED_TRACE(std::to_string(event.number) + what);
      // All cases share one test, so each gets a fresh game by hand; otherwise coins and claims of
      // the last case would remain.
      TearDown();
      SetUp();
      goTo(event.on);
      activateEvents();
      const std::string start = me()[event.field + "StartTime"];
      // The start is known only once activateEvents has begun the run, so both teams are made
      // again with it. "ours" reaches 800 + 1 = 801 against 10 x 30 = 300.
      addTeam("theirs", 10, {{event.score(), "30"}, {event.field + "StartTime", start}});
      addTeam("ours", 10, {{event.score(), "0"}, {event.field + "StartTime", start}});
      mate("ours0")[event.score()] = "800";
      win(event.number);
      activateEvents();
      goTo(event.after);
      // Here he sees the end with the team still whole; in the other cases the change comes first
      // and he meets the end only afterwards.
      if (isBack) activateEvents();
      happens(event);
      enter();
      openEvent(panel(), event.number);
      play("run 4\npress Claim\nrun 0.25");
      EXPECT_EQ(getCoin(), event.coins);
      ++online.changes;
      run(1);
      EXPECT_TRUE(sees("Finished"));  // no new run begins under the popup
    }
}

TEST_F(TeamEventsTest, APrizeOpensByItselfOnceItCanBeTaken) {
  goTo(5);
  activateEvents();
  win(event::TeamTournament);
  goTo(8);
  // Signed out, neither the popup nor a message in its place may open by itself; signed in, the
  // popup must.
  const auto comes = [this](bool signedIn) {
    account.isSignIn = signedIn;
    enter();
    panel().autoOpenPopup();
    run(0.5f);
    EXPECT_EQ(panel().child(screens::Message), nullptr);
    EXPECT_EQ(panel().child(screens::TeamTournament) != nullptr, signedIn);
  };
  comes(false);
  comes(true);
  online.LBTeamDetailsNew["ours"].erase("me01");
  me()["TeamID"] = "0";
  comes(true);  // also to who has left his team
}

TEST_F(TeamEventsTest, WhoBroughtNothingGetsNothing) {
  // The team has plenty of points, so only his own missing score can keep the prizes back.
  mate("ours0")["TeamTrmScore"] = mate("ours0")["TTreasureScore"] = "900";
  for (const auto& [event, on, after] :
       {std::tuple{event::TeamTournament, 5, 8}, std::tuple{event::TeamTreasure, 8, 12}}) {
    goTo(on);
    activateEvents();
    goTo(after);
    activateEvents();
    EXPECT_FALSE(isEventExclamation(event)) << event;
    open(popupOf(event));
    EXPECT_FALSE(sees("Claim")) << event;
  }
}

TEST_F(TeamEventsTest, EachTreasureIsPaidOnce) {
  // With the first win the team has 999, enough for the first treasure of 100 coins alone. The
  // second win makes 1000 and brings the next one, of 200, hence 300 in all.
  mate("ours0")["TTreasureScore"] = "998";
  goTo(8);
  activateEvents();
  win(event::TeamTreasure);
  open(screens::TeamTreasure);
  play("press Claim\nrun 0.25");
  EXPECT_EQ(getCoin(), 100);
  play("run 3\npress Tap To Claim\nrun 4");
  EXPECT_FALSE(isEventExclamation(event::TeamTreasure));
  win(event::TeamTreasure);
  open(screens::TeamTreasure);
  play("press Claim\nrun 0.25");
  EXPECT_EQ(getCoin(), 300);
  EXPECT_FALSE(isEventExclamation(event::TeamTreasure));
}

TEST_F(TeamEventsTest, AQuickTapOnTheOtherPhoneBringsNoPrizeAgain) {
  goTo(5);
  activateEvents();
  win(event::TeamTournament);
  goTo(8);
  open(screens::TeamTournament);
  play("press Claim\nrun 0.25");
  const Online records = std::exchange(online, {});
  // Plays the other phone, where the store knows of no claim. The popup opens before any record is
  // there, and the records that follow must take the prize away.
  key::IsTeamTournamentComplete = false;  // there
  enter();
  openEvent(panel(), event::TeamTournament);  // before the records are there
  run(1);
  online = records;
  run(1);
  EXPECT_FALSE(sees("Claim"));
}

TEST_F(TeamEventsTest, WhatHisOtherPhoneClaimsMeanwhileIsNotPaidAgain) {
  reach(100);
  // The day of play, the day of the claim, the field with the start of the run, and the name of
  // the prize. Treasure and quest are claimed while they run, the tournament after its end.
  const std::tuple<int, int, int, const char*, const char*> events[] = {
      {event::TeamTreasure, 8, 8, "TTreasureStartTime", "TTSRewardGift_0"},
      {event::TeamTournament, 12, 15, "TeamTrmStartTime", "IsTeamTournamentComplete"},
      {event::TeamQuest, 17, 17, "TeamQuestStartTime", "TeamQuestRewardGift_0"}};
  for (const auto& [event, on, after, start, prize] : events) {
    mate("ours0")["TTreasureScore"] = "600";
    goTo(on);
    activateEvents();
    win(event);
    if (event == event::TeamQuest) me()["TeamQuestFinished"] = "1,2,3,4,5,6,";
    goTo(after);
    enter();
    openEvent(panel(), event);
    run(2);
    EXPECT_TRUE(sees("Claim")) << prize;
    // A claim is noted as the start of the run, a dash and the prize. Writing it here is what a
    // claim on the other phone would do.
    me()["WinTroffy"] = me()[start] + "-" + prize;
    ++online.changes;
    run(1);
    EXPECT_FALSE(sees("Claim")) << prize;
  }
}

TEST_F(TeamEventsTest, AnOpenTreasureFollowsTheTeam) {
  goTo(8);
  activateEvents();
  win(event::TeamTreasure);
  open(screens::TeamTreasure);
  EXPECT_TRUE(sees("1/3000"));
  mate("ours0")["TTreasureScore"] = "700";
  ++online.changes;
  run(1);
  EXPECT_TRUE(sees("701/3000") && sees("700") && sees("Claim"));
}

TEST_F(TeamEventsTest, WhoBroughtMostHasAPrizeOfHisOwnOnceARun) {
  goTo(8);
  activateEvents();
  win(event::TeamTreasure);
  // After filling the list, the prize must hold off for the first five seconds and come within the
  // next five, when it is clear that nobody has brought more.
  goTo(11, 1);
  online.fill();  // others may have brought more
  open(screens::TeamTreasure);
  run(5);
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), 0);
  run(5);
  const int boosters = Common::getBoosterCount(booster::MagicServe);
  EXPECT_GT(boosters, 0);
  play("run 3\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(popupOf(event::TeamTreasure), 0);
  open(screens::TeamTreasure);
  run(3);
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), boosters);
}

TEST_F(TeamEventsTest, SmallTeamsLookOn) {
  // Nine of the ten remain, one too few to take part, so both events offer their start screens.
  online.LBTeamDetailsNew["ours"].erase("ours0");
  goTo(8);
  activateEvents();
  EXPECT_EQ(popupOf(event::TeamTreasure), screens::TeamTreasureStart);
  EXPECT_EQ(popupOf(event::TeamTournament), screens::TeamTournamentStart);
}

}  // namespace
