/*
 * Follows a player through the community screen as he founds, pays for, joins and leaves teams.
 * The tests edit the records in online and mostly raise online.changes to have the screen look at
 * them again. Founding has two halves: LBSubmitTeam goes out first, and the 5 diamonds are taken
 * when the team's record is there. Many tests therefore start with 12 diamonds and check for 7 or
 * for an untouched 12.
 */
#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/screens.h"
#include "core/tags.h"
#include "save/records.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

struct CommunityTest : SignedInTest {
  void SetUp() override {
    SignedInTest::SetUp();
    INCDiamond(12);
    online.LBUserDetailsNew["me01"] = {{"ID", "me01"}, {"DisplayName", "me"}, {"ReachLevel", "1"}, {"TeamID", "0"}};
    community = screens::open(screens::Community, {.parent = screen});
    run(1);
  }
  // A team's ID is that of its leader, so "me01" makes the player lead and another ID makes him a
  // member. Both records must agree, the team's by listing him and his own by naming the team,
  // before the change is announced.
  void deliverTeam(const char* leader) {
    online.LBTeamDetailsNew[leader] = {
        {"TeamID", leader}, {"TeamName", "Snow"}, {"TeamType", "Public"}, {"me01", "me"}};
    online.LBUserDetailsNew["me01"]["TeamID"] = leader;
    ++online.changes;
    run(1);
  }
  Node* community = nullptr;
};

TEST_F(CommunityTest, ANewTeamIsPaidForOnceItIsThere) {
  const std::string noAnswer = "Please Check Your Internet Connection And Try Again..!";
  play("tap 814 512\ntype sn\npress Create 2\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 0u);  // the name is too short
  // Typing adds to what is there, so "sn" becomes "snow".
  play("tap 814 512\ntype ow\nrun 2\npress Create 2\nrun 5");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 1u);
  EXPECT_EQ(sent("LBRemoveTeamChat"), "me01||");  // of the team that he led before
  EXPECT_FALSE(sees(noAnswer));
  // Silence is reported between 5 and 12 seconds after the request, and nothing is paid for it.
  run(7);
  EXPECT_TRUE(sees(noAnswer));
  EXPECT_EQ(getDiamond(), 12);
  play("press OK\nrun 1\npress Create 2\nrun 1");  // and can be tried again
  EXPECT_EQ(timesSent("LBSubmitTeam"), 2u);
  run(11);
  deliverTeam("me01");  // late, but there
  // Two requests went out but one team came, so 12 - 5 = 7. A further change must not charge
  // again.
  EXPECT_EQ(getDiamond(), 7);
  ++online.changes;
  run(1);
  EXPECT_EQ(getDiamond(), 7);
}

TEST_F(CommunityTest, WhoPaysForANewTeamKeepsIt) {
  play("tap 814 512\ntype snow\npress Create 2\nrun 12\npress OK\nrun 1");  // it came, but no answer did
  screen->removeChildren();
  // Both lead a team of the same name, so the name can't tell who still has to pay.
  for (const char* user : {"me01", "anna"})
    online.LBTeamDetailsNew[user] = {{"TeamID", user}, {"TeamName", "Snow"}, {user, "me"}};
  online.LBUserDetailsNew["anna"] = {{"ID", "anna"}, {"DisplayName", "anna"}, {"TeamID", "anna"}};
  online.areTeamsKnown = true;
  // His record still says "0" while the team lists him, so he is taken off its list. That must not
  // cancel what he owes for it.
  settleTeam();  // he has none, says his record
  EXPECT_EQ(timesSent("LBRemoveMemberFromTeam"), 1u);
  // Lets another account open the screen on the same phone. The debt belongs to the one who
  // founded, so anna's visit costs nothing.
  const auto visit = [this](const char* user) {
    account.UserID = user;
    screens::open(screens::Community, {.parent = screen});
    run(1);
    screen->removeChildren();
  };
  visit("anna");  // a friend, on this phone
  EXPECT_EQ(getDiamond(), 12);
  visit("me01");
  EXPECT_EQ(getDiamond(), 7);
  // On his return the team is kept: his record names it again and the team gets its member back.
  EXPECT_EQ(timesSent("LBRemoveTeam"), 0u);
  EXPECT_EQ(online.me()->get("TeamID"), "me01");
  EXPECT_TRUE(sent("LBUpdateTeam").starts_with("me01|"));  // he is back on its list
}

TEST_F(CommunityTest, ALeaderWhoseTeamIsOnItsWayFoundsNoOther) {
  // His record names a team whose own record hasn't arrived. A second founding could overwrite it,
  // as the ID would be the same.
  online.LBUserDetailsNew["me01"]["TeamID"] = "me01";
  play("tap 814 512\ntype snow\npress Create 2\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 0u);
}

TEST_F(CommunityTest, AsksAgainForAListOfTeamsThatGotLost) {
  screen->removeChildren();
  repairTruckProgress();
  online.LBUserDetailsNew["me01"]["TeamID"] = "me01";  // he tried to found one
  screens::open(screens::Community, {.parent = screen});
  run(1);
  EXPECT_EQ(timesSent("readLeaderboardTeam"), 1u);
  // One empty answer doesn't prove that the team is missing, so founding stays closed.
  AndroidJNI::LBTeamDetails({});  // which may lack some teams at first
  play("run 1\ntap 814 512\ntype snow\npress Create 2\nrun 1\npress OK\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 0u);
  // Starts at 1 because one empty answer was given above, which makes EnoughAnswers in all. After
  // that he may found a team.
  for (int i = 1; i < EnoughAnswers; ++i) AndroidJNI::LBTeamDetails({});  // it was never there
  play("run 1\npress Create 2\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 1u);
}

TEST_F(CommunityTest, ATeamThatPassesToThePlayerCostsNothing) {
  play("tap 814 512\ntype snow\npress Create 2\nrun 12\npress OK\nrun 1");  // the one he wanted never came
  // Joining another team ends the unpaid attempt, so leading a team later on isn't taken for the
  // one he wanted.
  deliverTeam("anna");
  deliverTeam("me01");
  EXPECT_EQ(getDiamond(), 12);
}

TEST_F(CommunityTest, ATeamThatWasLeftHalfwayGetsItsNextLeader) {
  screen->removeChildren();
  online.LBUserDetailsNew["anna"] = {{"ID", "anna"}, {"DisplayName", "anna"}, {"ReachLevel", "3"}, {"TeamID", "me01"}};
  // The team still has the old leader's ID but no longer lists him. Anna is the one left, so it is
  // submitted anew under her ID.
  online.LBTeamDetailsNew["me01"] = {{"TeamID", "me01"}, {"TeamName", "Snow"}, {"anna", "anna"}};
  screens::open(screens::Community, {.parent = screen});
  run(1);
  ASSERT_EQ(timesSent("LBSubmitTeam"), 1u);
  EXPECT_EQ(host::calls("LBSubmitTeam")[0].arguments[0], "anna");
}

TEST_F(CommunityTest, FollowsThePlayerIntoATeamAndOut) {
  EXPECT_TRUE(sees("Team Name:"));
  deliverTeam("anna");
  EXPECT_TRUE(sees("Online: 1/1"));
  EXPECT_EQ(getDiamond(), 12);
  // Leaving is seen from his record alone: "0" brings the form for a new team back.
  online.LBUserDetailsNew["me01"]["TeamID"] = "0";
  ++online.changes;
  run(1);
  EXPECT_TRUE(sees("Team Name:"));
}

TEST_F(CommunityTest, OnlyWhoLeadsATeamChangesIt) {
  deliverTeam("anna");
  editTeam(community);
  play("run 1\ntap 686 97\nrun 1");
  EXPECT_EQ(timesSent("LBUpdateTeam"), 0u);
  // A plain member's tap on the same spot sent nothing. A co-leader's is accepted although the
  // team isn't his.
  online.LBUserDetailsNew["me01"]["CoLeader"] = "1";
  play("press FB_CT_LArrow.png\nrun 1\ntap 686 97\nrun 1");
  ASSERT_EQ(timesSent("LBUpdateTeam"), 1u);
  EXPECT_NE(host::calls("LBUpdateTeam")[0].arguments.back().find("Private"), std::string::npos);
  online.LBTeamDetailsNew["anna"].merge(Record{{"TeamIcon", "0"}});
  // The wanted type has arrived in the record, so the editor gives way to the team's page.
  online.LBTeamDetailsNew["anna"]["TeamType"] = "Private";
  run(1);
  EXPECT_TRUE(sees("Online: 1/1"));
}

}  // namespace
