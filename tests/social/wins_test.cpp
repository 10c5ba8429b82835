/*
 * Plays a signed-in player's wins and choices against a simulated host: points are won and sent,
 * his record is handed in as a delivery, and the tests look at what the game then shows and what
 * it tried to write. The fixture signs in as me01 and freezes the clock, so a test decides when
 * time passes. A restart is played by forgetRun and signIn, after which only stored things are
 * left to go by. The state sits in globals such as online and account and in the store, so the
 * order of calls within a test matters.
 */
#include <algorithm>

#include "bridge/reports.h"
#include "core/players.h"
#include "core/profile.h"
#include "core/progress/progress.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "hub/services.h"
#include "save/cloud.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

// In seconds: a run starts every 604800, which makes thisRun 1764604800 and nextRun 1765209600.
// All of them still fit an int.
constexpr int week = 7 * 86400, lastRun = 1764000000, thisRun = lastRun + week, nextRun = thisRun + week;

// What a player wins and chooses waits until a delivery of his record has it.
class WinsTest : public SignedInTest {
 protected:
  // The clock stands at the start of the run after the one the points are won in. A run that
  // starts later than nextRun therefore has a date in the future.
  void SetUp() override {
    SignedInTest::SetUp();
    AndroidJNI::GetSignedInAccountName("me01");
    sysclock::freeze(nextRun);
  }
  // The update lists are emptied first, so what an earlier win left in them isn't mixed with this
  // one. The points are booked for thisRun, whatever the clock says.
  static void win(int points) {
    online.LBDataUpdateKey.clear();
    online.LBDataUpdateValue.clear();
    sendWithLevel("TeamTrmScore", points, thisRun);
    sendWins();
  }
  // The ID is read from the account at the moment of the call, so build the record after switching
  // the user, or it carries the id of the one before.
  static Record with(int points, int run = thisRun, const char* team = "ours") {
    return {{"ID", account.UserID},
            {"AvtarPic", "5"},
            {"TeamID", team},
            {"TeamTrmScore", std::to_string(points)},
            {"TeamTrmStartTime", std::to_string(run)}};
  }
  // Compares the whole list of field names, so their order and the closing LastUpdateTime count
  // too. Any recorded write will do, not just the latest.
  static bool wasSent(const std::string& fields) {
    return std::ranges::any_of(host::calls("LBUpdateUser"),
                               [&](const auto& call) { return call.arguments[1] == fields; });
  }
  static int arrives(const Record& own) {  // the records of all players; the points in this one's then
    AndroidJNI::LBUserDetails({{"", {own.begin(), own.end()}}});
    return online.me()->number("TeamTrmScore");
  }
};

// Three points outlive a restart. Records with 1 and then 2 still show 3, because neither has
// caught up with the win; the record with 4 has, which settles it, so the 0 after that is taken as
// it stands.
TEST_F(WinsTest, TheyWaitUntilTheRecordHasThem) {
  win(3);
  forgetRun();
  signIn();
  EXPECT_EQ(arrives(with(1)), 3);
  EXPECT_TRUE(host::calls("LBUpdateUser").at(0).arguments[1].starts_with("TeamTrmScore,"));
  AndroidJNI::LBCurrentUserUpdateDetails({{"me01", {{"LBVisiterList", ""}}}});  // not the whole record
  EXPECT_EQ(arrives(with(2)), 3);                                               // the write failed
  sysclock::advance(60);                                                        // or the list was older than the record
  EXPECT_EQ(arrives(with(4)), 4);                                               // won on another phone
  EXPECT_EQ(arrives(with(0)), 0);
  // Nothing waits any more, so asking to send must not add a write.
  const size_t before = timesSent("LBUpdateUser");
  sendWhatWaits();
  EXPECT_EQ(timesSent("LBUpdateUser"), before);
}

// The win of 3 is for thisRun. It beats 70 points of the run before, but is dropped when the next
// run has begun or when he is at 0 in another team. A changed team with his 1 point kept is still
// his team. A start one hour off is the same run, and a start in the future is not believed, so
// its 9 points don't show.
TEST_F(WinsTest, TheyCountForTheirRunAndTheirTeam) {
  struct Case {
    Record before, after;
    int points;
  };
  for (const auto& [before, after, points] :
       {Case{with(70, lastRun), with(70, lastRun), 3}, Case{with(1), with(0, nextRun), 0},
        Case{with(1), with(0, thisRun, "theirs"), 0}, Case{with(1), with(1, thisRun, "theirs"), 3},  // a new leader
        Case{with(1), with(0, thisRun + 3600), 3}, Case{with(1), with(9, nextRun + week), 3}}) {     // a wrong date
    arrives(before);
    win(3);
    EXPECT_EQ(arrives(after), points) << after.get("TeamTrmStartTime") << after.get("TeamID");
    // Without this the win of one case would still wait in the next one.
    changeUser("me01", {{"TeamTrmScore", "0"}});  // begins anew
    EXPECT_EQ(arrives(with(0)), 0);
  }
}

TEST_F(WinsTest, WhatARunBroughtStaysInTheRecord) {
  const auto begin = [](int run) {
    beginRun({{"TeamTrmScore", "0"}}, run);
    return online.me()->get("TeamTrmScore");
  };
  const auto then = [](int run) { return inRun(*online.me(), "TeamTrmScore", run); };
  arrives(with(5, lastRun));
  EXPECT_EQ(begin(thisRun), "0");
  win(3);
  EXPECT_EQ(begin(thisRun), "3");
  EXPECT_EQ(begin(nextRun), "0");
  // The three results are texts put one after the other, not a sum: "5" for the last run, "3" for
  // this one although the start is an hour off, and "0" for the next.
  EXPECT_EQ(then(lastRun) + then(thisRun - 3600) + then(nextRun), "530");
  EXPECT_EQ(begin(thisRun), "0");  // this phone is late
  sysclock::freeze(thisRun);       // or the other one's date was wrong
  EXPECT_EQ(begin(thisRun), "3");
  // Past runs are kept as start:points, each closed by a comma, so the two lookups give "12" and
  // "7".
  const Record older{{"FBWeeklyPast", std::to_string(lastRun) + ":12," + std::to_string(thisRun) + ":7,"}};
  EXPECT_EQ(inRun(older, "FB_LBWeeklySCORE", lastRun) + inRun(older, "FB_LBWeeklySCORE", thisRun), "127");
}

TEST_F(WinsTest, WhatARunBroughtStaysWhenHeJoinsAnotherTeam) {
  arrives(with(1));
  EXPECT_TRUE(endRun("TeamTrmScore", thisRun));  // the date was wrong
  win(3);
  EXPECT_FALSE(endRun("TeamTrmScore", thisRun));
  // Joining another team sets the score back to 0. From then on inRun gives that "0" for thisRun
  // and mostInRun the "3" he had reached, also after the next run has begun.
  online.LBUserDetailsNew["me01"]["TeamTrmScore"] = "0";
  for (const int run : {thisRun, nextRun}) {
    beginRun({{"TeamTrmScore", "0"}}, run);
    EXPECT_EQ(inRun(*online.me(), "TeamTrmScore", thisRun) + mostInRun(*online.me(), "TeamTrmScore", thisRun), "03");
  }
}

// Points, event score and heart helps all belong to the account: you01 sees none of them, and the
// 3 points are back as soon as me01 is.
TEST_F(WinsTest, TheyStayWithWhoeverWonThem) {
  win(3);
  store::set("TTEventScore", 3);
  INCUTeamHeartHelps();
  AndroidJNI::GetSignedInAccountName("you01");
  EXPECT_EQ(store::getInt("TTEventScore"), 0);
  EXPECT_EQ(GetUTeamHeartHelps(), 0);
  EXPECT_EQ(arrives(with(1)), 1);
  AndroidJNI::GetSignedInAccountName("me01");
  EXPECT_EQ(arrives(with(1)), 3);
}

TEST_F(WinsTest, AProfileComesToANewPhoneAndAChoiceReplacesIt) {
  Record own = with(0);
  own.merge(Record{{"DisplayName", "Ada"}, {"AvtarFrame", "3"}, {"LBSlogan", "Hi = you"}, {"LBGender", "-1"}});
  arrives(own);
  EXPECT_EQ(getPlayerName() + getUserSlogan(), "AdaHi = you");
  EXPECT_EQ(getAvatarPic(), 5);
  EXPECT_EQ(getAvatarFrame(), 3);
  EXPECT_EQ(getUserGender(), -1);
  // An emptied slogan is a choice as well. After the restart the old record still says "Hi = you"
  // and picture 5, and both must give way.
  publishChoice({{"AvtarPic", "2"}, {"LBSlogan", ""}});  // and the write fails
  forgetRun();
  signIn();
  arrives(own);
  EXPECT_EQ(getAvatarPic(), 2);
  EXPECT_EQ(getUserSlogan(), "");

  account.isSignIn = false;
  // The name is the one he has already, so it doesn't count as chosen and Eve from the record
  // wins, while the new picture 3 stays.
  chooseProfile({{"AvtarPic", "3"}, {"DisplayName", "Ada"}});
  own["DisplayName"] = "Eve";  // chosen on another phone
  signIn();
  arrives(own);
  EXPECT_EQ(getAvatarPic(), 3);
  EXPECT_EQ(getPlayerName(), "Eve");

  AndroidJNI::GetSignedInAccountName("new01");  // a new player on this phone
  for (int answers = 0; answers < 3; ++answers) AndroidJNI::LBUserDetails({}), sysclock::advance(3);
  EXPECT_EQ(host::calls("LBSubmitScore").size(), 1u);
  EXPECT_NE(sent("LBSubmitScore").find(",13,0,"), std::string::npos);  // nobody else's picture and frame
}

// Before anybody had signed in on this phone.
TEST_F(WinsTest, WhatAPlayerChoseGoesWithHimIntoHisAccount) {
  for (const bool isNew : {true, false}) {
    freshGame();
    play("run 2");
    signIn();
    account.isSignIn = false;
    chooseProfile({{"DisplayName", "Ada"}, {"LBGender", "1"}});
    signIn();
    AndroidJNI::GetSignedInAccountName("me01");
    Record own = with(0);
    own["DisplayName"] = "Player";
    own["LBGender"] = "-1";
    // An empty answer stands for an account that has no record yet.
    if (isNew) AndroidJNI::LBCurrentUserUpdateDetails({});
    arrives(own);
    EXPECT_EQ(getPlayerName(), "Ada");
    EXPECT_EQ(getUserGender(), 1);
    EXPECT_EQ(getAvatarPic(), 5);  // he never chose one
    EXPECT_TRUE(wasSent("DisplayName,LBGender,LastUpdateTime"));
  }
}

// A line of its own would be another entry: others' ids may stand in what waits.
TEST_F(WinsTest, WhatOthersWriteStaysInItsLine) {
  publishChoice({{"MateList", "0evil\nwon 5 Unknown 3\nchosen 0 DisplayName Stupid"}});
  arrives(with(0));
  // Damaged entries, such as a win without fields or an empty line, must not keep the good last
  // one from being read.
  store::set("me01_Waiting", "won 5 Unknown 3\nwon\n\nchosen 0 LBSlogan \nchosen 0 LBGender 1");
  arrives(with(0));
  EXPECT_EQ(online.me()->get("DisplayName"), "");
  EXPECT_EQ(online.me()->get("LBGender"), "1");
}

TEST_F(WinsTest, OthersSeeTheLevelWithTheSignIn) {
  play("map 3 4");
  signIn();
  Record own = with(0);
  // The higher level wins on either side: the phone's own is shown and written over the 2, but
  // 5000 from the record is kept.
  own["ReachLevel"] = "2";
  arrives(own);
  EXPECT_EQ(online.me()->number("ReachLevel"), getReachLevelGlobal());
  EXPECT_TRUE(wasSent("ReachLevel,ReachTruck,LastUpdateTime"));
  own["ReachLevel"] = "5000";  // won on another phone
  EXPECT_EQ(arrives(own), 0);
  EXPECT_EQ(online.me()->number("ReachLevel"), 5000);
}

}  // namespace
