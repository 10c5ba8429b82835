/*
 * Covers joining, leaving, passing on and repairing teams, where one action takes several writes
 * and each must be confirmed before the next is sent. The tests play the store: they press a
 * button, check the call, change the records as that call would have done, call confirm() and look
 * for the next call. Membership is kept twice, as TeamID in the player's record and as an entry in
 * the team's, and much of what is tested is what happens when the two disagree. A team's id is the
 * id of its leader, so a new leader means a new team.
 */
#include <utility>

#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "save/online.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

constexpr const char* noAnswer = "Please Check Your Internet Connection And Try Again..!";

// Starts with me01 alone and in no team, which a TeamID of 0 stands for.
struct TeamsTest : SignedInTest {
  void SetUp() override {
    SignedInTest::SetUp();
    addUser("me01", 1, "0");
  }
  // Writes both sides of a membership. Call addTeam first: it replaces the team's whole record,
  // and members added before it would be lost.
  static void addUser(const std::string& id, int level, const std::string& team) {
    online.LBUserDetailsNew[id] = {{"ID", id},           {"DisplayName", "the " + id},
                                   {"Country", "India"}, {"ReachLevel", std::to_string(level)},
                                   {"TeamID", team},     {"CoLeader", "0"}};
    if (team != "0") online.LBTeamDetailsNew[team][id] = "the " + id;
  }
  static Record& addTeam(const std::string& id, const char* type = "Public") {
    return online.LBTeamDetailsNew[id] = {{"TeamID", id},        {"TeamName", "Snow"}, {"TeamType", type},
                                          {"TeamRequest", "0"},  {"Member", "9"},      {"TeamIcon", "3"},
                                          {"RequiredLevel", "0"}};
  }
  void open(const std::string& team, int tag = screens::OtherTeam) {
    screens::open(tag, {.parent = screen, .text = team});
    run(1.5f);
  }
  // Change the records before calling this, for the waiting step looks at them when it hears of
  // the success. The raised counter tells the screens that there is something new.
  void confirm() {  // the store has written something
    DataSave::LBDataUpdateSuccessCB();
    ++online.changes;
    run(0.6f);
  }
};

TEST_F(TeamsTest, ATeamIsInOrderWhenAMemberHasLeft) {
  struct Case {
    const char* team;
    std::vector<std::pair<const char*, int>> others;  // with their levels
    const char* method;                               // what follows
    std::vector<const char*> says;
  };
  // The last one out removes the team. An ordinary member leaves four behind with 50 + 12 + 30 +
  // 45 = 137 levels, which the team is told. When the leader goes, the highest level follows him;
  // bert and carl both have 45, and bert is taken. The new team has three members and 30 + 45 + 45
  // = 120 levels.
  const Case cases[] = {
      {"me01", {}, "LBRemoveTeam", {"me01"}},
      {"anna", {{"anna", 50}, {"bert", 12}, {"carl", 30}, {"dora", 45}}, "LBUpdateTeam", {"anna", "4", "137"}},
      {"me01", {{"anna", 30}, {"bert", 45}, {"carl", 45}}, "LBSubmitTeam", {"bert", "the bert", "Snow", "3", "120"}},
  };
  for (const Case& each : cases) {
    // Each case gets a fresh game. Taking down comes first because the fixture is already set up,
    // and the last case is taken down by the test itself.
    TearDown();
    SetUp();
    SCOPED_TRACE(each.method);
    addTeam(each.team);
    for (const auto& [user, level] : each.others) addUser(user, level, each.team);
    addUser("me01", 7, each.team);
    open(each.team, screens::MyTeam);
    play("press Leave\nrun 1\npress Yes\nrun 0.5");
    EXPECT_EQ(timesSent("LBRemoveMemberFromTeam"), 1u);
    EXPECT_EQ(timesSent(each.method), 0u);  // one after the other
    online.LBUserDetailsNew["me01"]["TeamID"] = "0";
    online.LBTeamDetailsNew[each.team].erase("me01");
    confirm();
    for (const char* word : each.says) EXPECT_NE(sent(each.method).find(word), std::string::npos) << word;
    // The card stays open until the last write is confirmed.
    EXPECT_TRUE(sees("ABOUT"));
    confirm();
    // The old team is removed only after the new one is stored, so its members are never without a
    // team.
    if (each.method == std::string("LBSubmitTeam")) {
      EXPECT_EQ(sent("LBRemoveTeam"), "me01|");
      confirm();
    }
    run(1);
    EXPECT_FALSE(sees("ABOUT"));
  }
}

TEST_F(TeamsTest, WhoJoinsWhileTheLeaderLeavesComesAlong) {
  addTeam("me01");
  addUser("me01", 7, "me01");
  addUser("anna", 30, "me01");
  open("me01", screens::MyTeam);
  play("press Leave\nrun 1\npress Yes\nrun 0.5");
  online.LBUserDetailsNew["me01"]["TeamID"] = "0";
  online.LBTeamDetailsNew["me01"].erase("me01");
  confirm();
  // The new team has been sent already when this player appears in the old one, so he isn't on its
  // list.
  addUser("late", 1, "me01");
  addTeam("anna");
  confirm();
  EXPECT_EQ(sent("LBRemoveTeam"), "me01|");
  // He is moved by a write of his own, which gives him the new team's id, anna.
  EXPECT_EQ(sent("LBSubmitScore").substr(0, 10), "late|late|");
  EXPECT_NE(sent("LBSubmitScore").find("|anna,0"), std::string::npos);
}

TEST_F(TeamsTest, ACardFollowsItsTeamToTheNextLeader) {
  for (const int tag : {screens::MyTeam, screens::OtherTeam}) {
    host::reset();
    signIn();
    online.LBTeamDetailsNew.clear();
    addTeam("anna");
    addUser("me01", 7, "anna");
    open("anna", tag);
    // For a moment both teams exist. The card has to notice the change by the player's record, and
    // leaving must then name bert, not the team it was opened with.
    addTeam("bert");
    addUser("me01", 7, "bert");
    confirm();
    online.LBTeamDetailsNew.erase("anna");
    confirm();
    play("press Leave\nrun 1\npress Yes\nrun 1");
    EXPECT_EQ(sent("LBRemoveMemberFromTeam"), "bert|me01|");
    screen->removeChildren();
  }
}

TEST_F(TeamsTest, WhoIsOnTwoListsIsWhereHisRecordSays) {
  for (const char* team : {"anna", "bert"}) {
    addTeam(team);
    addUser("carl", 5, team);
  }
  const auto members = [](const char* team) { return int(whoIsIn(*online.team(team)).size()); };
  // The tens count anna's members and the ones bert's. carl's record names bert, the last team he
  // was added to, so 0 and 1 are right.
  EXPECT_EQ(members("anna") * 10 + members("bert"), 1);
  online.LBTeamDetailsNew.erase("bert");  // or it isn't there yet, while a team passes on
  EXPECT_EQ(members("anna"), 1);
}

// What two left behind who acted at the same moment. His phone changes nothing but what is his.
TEST_F(TeamsTest, APhonePutsRightWhereItsPlayerIs) {
  struct Case {
    const char *record, *lists;  // where he is
    const char *after, *sends, *what;
  };
  // The player's record decides as long as its team exists: he is taken off other lists and put
  // back on his own, under his present name. If the team is gone, a list that has him decides
  // instead, and without one his TeamID becomes 0.
  for (const auto& [record, lists, after, sends, what] :
       {Case{"anna", "anna", "anna", "", ""}, Case{"0", "", "0", "", ""},
        Case{"anna", "anna bert", "anna", "LBRemoveMemberFromTeam", "bert|me01|"},
        Case{"0", "bert", "0", "LBRemoveMemberFromTeam", "bert|me01|"},
        Case{"anna", "", "anna", "LBUpdateTeam", "anna|me01,LastUpdateTime|the me01,"},
        Case{"anna", "anna with an old name", "anna", "LBUpdateTeam", "anna|me01,LastUpdateTime|the me01,"},
        Case{"gone", "bert", "bert", "LBUpdateUser", "me01|TeamID,"},  // it has another leader
        Case{"gone", "", "0", "LBUpdateUser", "me01|TeamID,"}}) {
    SCOPED_TRACE(std::string(record) + " " + lists);
    host::reset();
    signIn();
    online = {};
    addUser("me01", 1, "0");
    online.LBUserDetailsNew["me01"]["TeamID"] = record;
    AndroidJNI::Rows teams;
    for (const char* id : {"anna", "bert"}) {
      // Each team has its leader as a member, so neither is empty.
      teams.push_back({id, {{"TeamID", id}, {id, id}}});
      if (std::string(lists).find(id) != std::string::npos)
        teams.back().fields.emplace_back("me01", std::string(lists).ends_with("old name") ? "Ada" : "the me01");
    }
    // A team that is missing has to be missing from three answers before it counts as gone. The
    // check at the top of the loop shows that nothing was changed earlier.
    for (int answers = 0; answers < 3; ++answers) {  // a half-filled cache may lack his team
      EXPECT_EQ(online.me()->get("TeamID"), record);
      AndroidJNI::LBTeamDetails(teams);
      if (online.team(record) || std::string(record) == "0") break;
    }
    EXPECT_EQ(online.me()->get("TeamID"), after);
    for (const char* method : {"LBRemoveMemberFromTeam", "LBUpdateTeam", "LBUpdateUser"})
      EXPECT_EQ(timesSent(method), method == std::string(sends)) << method;
    // Compared only up to the length of what is expected, because the time of the write may
    // follow.
    EXPECT_EQ(sent(sends).substr(0, std::string(what).size()), what);
  }
}

TEST_F(TeamsTest, ATeamWhoseLeaderIsInItIsNotGone) {
  setTruckStatus(1, 1);
  setReachLevel(1, 2);
  for (const char* user : {"me01", "anna"}) {
    // Added without a team first, since addUser would otherwise create the very team that has to
    // be missing.
    addUser(user, 5, "0");
    online.LBUserDetailsNew[user]["TeamID"] = "anna";
  }
  for (int answers = 0; answers < 9; ++answers) AndroidJNI::LBTeamDetails({{"bert", {{"TeamID", "bert"}}}});
  EXPECT_EQ(online.me()->get("TeamID"), "anna");
  // The list is asked for again, but not after each of the nine answers.
  EXPECT_EQ(timesSent("readLeaderboardTeam"), 2u);
}

TEST_F(TeamsTest, WhoJoinsATeamThatEndsIsInNone) {
  addTeam("anna");
  addUser("anna", 5, "anna");
  addTeam("bert");
  open("anna");
  play("press Join\nrun 0.5");
  online.areTeamsKnown = true;
  online.LBUserDetailsNew["me01"]["TeamID"] = "anna";
  // The team vanishes while the request to join is under way, and his own record names it already.
  online.LBTeamDetailsNew.erase("anna");
  DataSave::LBDataUpdateSuccessCB();
  confirm();
  EXPECT_TRUE(sees("ABOUT"));
  EXPECT_TRUE(sees("Team dosn't exist right now!"));
  // The late write has brought back a piece of the team, with neither id nor leader. It must be
  // removed, or a team that nobody leads would remain.
  AndroidJNI::LBTeamUpdateDetails({{"anna", {{"Member", "2"}, {"me01", "the me01"}}}});  // what his own write made
  EXPECT_EQ(sent("LBRemoveTeam"), "anna|");
  screen->removeChildren();
  open("bert");  // still with the old team's id
  play("press Join\nrun 1");
  // His record still says anna, but there is no such team to leave, so he isn't asked and the
  // second request goes out at once.
  EXPECT_FALSE(sees("Join a new team?"));
  EXPECT_EQ(timesSent("LBSubmitTeam"), 2u);
}

TEST_F(TeamsTest, WhereThereAreNoTeamsNobodyHasToLeaveOne) {
  bool left = false;
  setTruckStatus(1, 1);
  setReachLevel(1, 7);
  open("", screens::Team);
  leaveOwnTeam(dynamic_cast<Popup*>(screen->children()[0]), [&] { left = true; });
  run(1);
  EXPECT_FALSE(left);  // their list hasn't come yet
  // An empty list is an answer too: now it is known that there is no team to leave.
  AndroidJNI::LBTeamDetails({});
  run(1);
  EXPECT_TRUE(left);
}

TEST_F(TeamsTest, WhoLeavesHisTeamFirstHearsOfAllItsMembers) {
  for (const int tag : {screens::MyTeam, screens::OtherTeam}) {
    host::reset();
    // The entry has no user record behind it, so the members must be asked for before the team is
    // passed on.
    addTeam("me01")["late"] = "late";  // without a record he can't be told the team's new id
    addUser("me01", 7, "me01");
    open("me01", tag);
    play("press Leave\nrun 1");
    EXPECT_EQ(sent("LBGetSpecificTeamUsers"), "me01|");
    screen->removeChildren();
  }
}

TEST_F(TeamsTest, WhoMayJoin) {
  struct Case {
    const char *type, *own;  // team
    int above, members;      // the player's level
    const char *sees, *sends;
  };
  // Fifty is the limit, so 49 members leave one place and 50 none. A required level one above the
  // player's keeps him out. A public team is joined directly, a private one gets a request in its
  // own record, and whoever has a team is asked first, with nothing sent until he answers.
  for (const Case& each :
       {Case{"Public", "0", 0, 49, "Join", "LBSubmitTeam"},
        Case{"Public", "0", 1, 1, "Your level is not high enough!", ""},
        Case{"Public", "0", 0, 50, "This Team is Full!", ""}, Case{"Private", "0", 0, 1, "Join", "LBUpdateTeam"},
        Case{"Private", "bert", 0, 1, "Join a new team?", ""}}) {
    TearDown();
    SetUp();
    SCOPED_TRACE(each.sees);
    Record& team = addTeam("anna", each.type);
    team["RequiredLevel"] = std::to_string(getReachLevelGlobal() + each.above);
    for (int i = 0; i < each.members; ++i) team["user" + std::to_string(i)] = "";
    if (each.own != std::string("0")) addTeam(each.own);
    addUser("me01", 1, each.own);
    open("anna");
    play("press Join\nrun 1");
    EXPECT_TRUE(sees(each.sees));
    for (const char* method : {"LBSubmitTeam", "LBUpdateTeam"})
      EXPECT_EQ(timesSent(method), method == std::string(each.sends));
  }
}

TEST_F(TeamsTest, ARequestThatAnotherOneWroteOverIsMadeAgain) {
  Record& team = addTeam("anna", "Private");
  addUser("anna", 5, "anna");
  open("anna");
  play("press Join\nrun 1");
  // His request is stored, and then somebody who had read the list earlier writes it back without
  // him. The second attempt must add him behind carl and not replace carl.
  for (const char* asking : {"me01,", "carl,"}) {
    team["TeamRequest"] = asking;
    confirm();
  }
  run(1.5f);
  EXPECT_NE(sent("LBUpdateTeam").find("|carl,me01,"), std::string::npos);
}

TEST_F(TeamsTest, NobodyWaitsForEverAndMayTryAgain) {
  addTeam("anna");
  addTeam("bert");
  addUser("bert", 5, "bert");
  addUser("me01", 1, "bert");
  open("anna");
  // Nobody answers for twelve seconds, so the wait ends with a message, and Yes can be pressed
  // again.
  play("press Join\nrun 1\npress Yes\nrun 12");
  EXPECT_TRUE(sees(noAnswer));
  play("press OK\nrun 1\npress Yes\nrun 1");
  EXPECT_EQ(timesSent("LBRemoveMemberFromTeam"), 2u);
  online.LBUserDetailsNew["me01"]["TeamID"] = "0";
  online.LBTeamDetailsNew["bert"].erase("me01");
  confirm();
  // The steps are leaving bert's team, telling that team its new numbers, and then joining anna's.
  EXPECT_EQ(timesSent("LBUpdateTeam"), 1u);
  confirm();
  ASSERT_EQ(timesSent("LBSubmitTeam"), 1u);
  // Half a success: his record names the team, but the team doesn't list him. That isn't enough to
  // finish, so the wait runs out again and his TeamID is written once more.
  online.LBUserDetailsNew["me01"]["TeamID"] = "anna";  // this comes, that of the team doesn't
  confirm();
  run(11);
  EXPECT_TRUE(sees(noAnswer));
  EXPECT_EQ(sent("LBUpdateUser").substr(0, 18), "me01|TeamID,LastUp");
  play("press OK\nrun 1\npress Yes\nrun 1");
  EXPECT_EQ(timesSent("LBUpdateTeam"), 2u);
}

TEST_F(TeamsTest, OnlyTheLeaderDecidesAboutMembers) {
  addTeam("me01")["TeamDESC"] = "two\nlines";
  addUser("me01", 9, "me01");
  addUser("anna", 5, "me01");
  // me011 begins with his id, so a comparison by beginnings would offer Unblock at once.
  online.LBUserDetailsNew["anna"]["BlockStatus"] = "me011,";  // blocked by somebody else
  open("me01");
  EXPECT_TRUE(sees("two lines"));
  play("press the anna\nrun 0.5\npress Block\nrun 0.5");
  EXPECT_NE(sent("LBUpdateUser").find("me011,me01,"), std::string::npos);
  online.LBUserDetailsNew["anna"]["BlockStatus"] = "me011,me01,";
  play("press the anna\nrun 0.5\npress Unblock\nrun 0.5");
  // His own id is taken out again. The text me01, with its comma isn't contained in me011, so the
  // other player's block can't upset this check.
  EXPECT_EQ(sent("LBUpdateUser").find("me01,"), std::string::npos);
  play("press the anna\nrun 0.5\npress Kick\nrun 0.5");
  EXPECT_EQ(sent("LBRemoveMemberFromTeam"), "me01|anna|");
  online.LBTeamDetailsNew["me01"].erase("anna");
  confirm();
  EXPECT_FALSE(sees("the anna"));

  addTeam("bert");
  addUser("anna", 5, "bert");
  addUser("me01", 9, "bert");
  online.LBUserDetailsNew["me01"]["CoLeader"] = "1";
  // It still lists him, and he should be in bert's team alone.
  online.LBTeamDetailsNew.erase("me01");
  open("bert");
  play("press the anna\nrun 1");
  // A co-leader isn't the leader, so he gets the ordinary profile.
  EXPECT_FALSE(sees("Kick"));
  EXPECT_TRUE(sees("Add"));  // as a mate, on the profile that every member sees
}

TEST_F(TeamsTest, TheWorstThatOthersWriteIsText) {
  const std::string endless(100000, 'x');
  Record& team = addTeam("anna", endless.c_str());
  team["TeamName"] = team["TeamDESC"] = team["TeamRequest"] = endless + "me01";
  team["TeamIcon"] = "../../x";
  team["RequiredLevel"] = "99999999999999";
  online.LBTeamDetailsNew["bare"] = {{"TeamID", "bare"}};
  // Together these levels are far beyond what an int holds, and there are many more members than a
  // team may have.
  for (int i = 0; i < 3000; ++i) addUser("user" + std::to_string(i), 2147483647, "anna");
  online.LBUserDetailsNew["user7"] = {{"DisplayName", endless}, {"AvtarPic", "-9"}, {"AvtarFrame", "x"}};
  // bare has nothing but its id, and gone has no record at all.
  for (const char* id : {"anna", "bare", "gone"})
    for (const int tag : {screens::OtherTeam, screens::MyTeam}) open(id, tag);
  open("anna");
  play("press Join\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam") + timesSent("LBUpdateTeam"), 0u);
}

// Rows further down are made when the player comes near them, and by then the store may have sent all records anew.
TEST_F(TeamsTest, MembersFurtherDownSurviveADelivery) {
  addTeam("anna");
  for (int i = 10; i < 50; ++i) addUser("user" + std::to_string(i), i, "anna");
  open("anna");
  director::touchBegan(0, screen->toWorld({500, 200}));  // a list under a finger isn't renewed
  // The contents are the same, but clearing destroys the old records, so a row that had kept a
  // pointer to one would now read freed memory.
  const Records again = online.LBUserDetailsNew;
  online.LBUserDetailsNew.clear();
  online.LBUserDetailsNew.insert(again.begin(), again.end());
  online.LBUserDetailsNew.erase("user12");  // who has left the game since
  ++online.changes;
  // Drags by 60 a step to the end of the list, where the players with the lowest levels are, so
  // that rows are made after the delivery.
  for (int up = 0; up < 100; ++up) {
    director::touchMoved(0, screen->toWorld({500, 200 + 60 * float(up)}));
    run(0.02f);
  }
  EXPECT_TRUE(sees("the user10"));
  EXPECT_FALSE(sees("the user12"));
}

TEST_F(TeamsTest, ASearchEndsInATeam) {
  addTeam("anna")["TeamName"] = "Happy Bakers";
  addUser("anna", 5, "anna");
  open("", screens::Team);
  play("press Find Team\nrun 1\ntap 562 467\ntype ba\npress Search\nrun 1");
  EXPECT_TRUE(sees("Please Enter at-least 3 Character."));
  addTeam("bake9");
  // The field still holds ba from the first attempt, so this makes baKE, and the space after it
  // has to be ignored.
  play("run 2\ntap 562 467\ntype KE");
  EditBox::editing()->type(" ");
  play("press Search\nrun 1");
  EXPECT_TRUE(sees("Happy Bakers") && sees("Snow"));  // by its name and by its id
  play("press Join\nrun 2\npress Join\nrun 1");
  addUser("me01", 1, "anna");
  confirm();
  confirm();
  run(1);
  // Once the player is in the team, the search behind the card has closed as well.
  EXPECT_FALSE(sees("Team Name/ID:"));
}

}  // namespace
