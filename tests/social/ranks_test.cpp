/*
 * Follows the weekly contest from joining through scoring to the claim, and checks the lists of
 * the best teams and players. The contest lives partly in the phone's timer and partly in me01's
 * record, so the tests move the clock, edit records as other phones would, and check that the two
 * still agree. A week has to be joined before points count, and it must be over before it can be
 * claimed.
 */
#include <ctime>

#include "bridge/reports.h"
#include "core/goods/timers.h"
#include "core/ids.h"
#include "core/keys.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "social/ranks/contest.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

struct RanksTest : SocialTest {
  void SetUp() override {
    SocialTest::SetUp();
    record("me01")["FBLoginID"] = "fr0000";
  }
  // Moves the clock by a whole contest and also stops its timer, since no screen runs in between.
  static void weekIsOver() {
    sysclock::advance(contest::week);
    setTimerStatus(contest::slot, false);
  }
  void score(const char* user, const char* points) { record(user)["FB_LBWeeklySCORE"] = points; }
};

// From Wednesday 15:30:20 it is 8:29:40 to midnight, and Thursday, Friday and Saturday add three
// days. The time is built with mktime, so the midnight meant is the local one.
TEST_F(RanksTest, AWeekBeginsOnSunday) {
  std::tm wednesday{};
  wednesday.tm_year = 125;
  wednesday.tm_mon = 11;
  wednesday.tm_mday = 3;
  wednesday.tm_hour = 15;
  wednesday.tm_min = 30;
  wednesday.tm_sec = 20;
  // A negative value lets mktime find out itself whether summer time applies.
  wednesday.tm_isdst = -1;
  sysclock::freeze(double(std::mktime(&wednesday)));
  joinWeeklyContest();
  EXPECT_EQ(timeLeft(contest::slot, contest::week), 3 * 86400 + 8 * 3600 + 29 * 60 + 40);
}

TEST_F(RanksTest, AGroupHasTenPlayersAndFriendsFirst) {
  // Thirty strangers are more than a group holds. The friend and the teammate are the last two of
  // them, so they come forward by the rule and not by their order here.
  for (int i = 10; i < 40; ++i) online.LBUserDetailsNew["user" + std::to_string(i)] = {{"FBLoginID", "0"}};
  record("me01")["FBFriendList"] = "fr0002,";
  record("user39")["FBLoginID"] = "fr0002";
  record("me01")["TeamID"] = "team1";
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}, {"me01", ""}, {"user38", ""}};
  const std::vector<std::string> group = ids(WeeklyEventGetLvlGrpNumberToJoin());
  ASSERT_EQ(group.size(), 10u);
  EXPECT_EQ(std::vector(group.begin(), group.begin() + 3), (std::vector<std::string>{"me01", "user39", "user38"}));
  online = {};
  // Without records the group is the player alone, and the comma after the id stays.
  EXPECT_EQ(WeeklyEventGetLvlGrpNumberToJoin(), "me01,");
}

TEST_F(RanksTest, AWonLevelIsAPointUntilTheWeekIsOver) {
  joinWeeklyContest();
  struct Case {
    const char* before;
    int after;
  };
  // The cases build on each other, for the larger of the phone's count and the record's goes on. A
  // record of 3 is behind the 11 from the case before, so the next point makes 12, and the
  // unreadable x leads on to 13.
  for (const auto& [before, after] : {Case{"0", 1}, Case{"10", 11}, Case{"3", 12}, Case{"x", 13}}) {
    score("me01", before);
    WeeklyINCScore(1);
    EXPECT_EQ(WeeklyGetScore(), after) << before;
    EXPECT_EQ(online.LBDataUpdateValue.back(), std::to_string(after));
  }
  sysclock::advance(contest::week);  // nobody has looked at the contest since
  WeeklyINCScore(1);
  EXPECT_EQ(WeeklyGetScore(), 13);
}

TEST_F(RanksTest, APrizeIsClaimedOnceAndTheNextWeekBegins) {
  joinWeeklyContest();
  score("me01", "7");
  score("anna", "9");
  // This doesn't fit into an int and must not upset the ranking.
  score("bert", "99999999999");
  EXPECT_TRUE(claimWeek().empty());
  weekIsOver();
  open(screens::Team);
  // Counted just before the claim, so the difference is the prize alone.
  const int candies = int(key::BoosterCount(5008));
  play("press Weekly\nrun 1\npress Claim\nrun 1");
  EXPECT_EQ(int(key::BoosterCount(5008)), candies + 1);
  EXPECT_TRUE(getTimerStatus(contest::slot));
  EXPECT_EQ(WeeklyGetScore(), 0);
  EXPECT_EQ(record("me01")["FB_LBWeeklySCORE"], "0");
  EXPECT_TRUE(claimWeek().empty());

  weekIsOver();
  account.isSignIn = false;  // the next week can't begin
  EXPECT_FALSE(claimWeek().empty());
  // The prize is gone even though no new week could replace the old one, or it could be claimed
  // until the next sign-in.
  EXPECT_TRUE(claimWeek().empty());
  account.isSignIn = true;
  joinWeeklyContest();
  EXPECT_TRUE(getTimerStatus(contest::slot));
}

TEST_F(RanksTest, TheStandingsAtTheEndOfTheWeekDecide) {
  joinWeeklyContest();
  const int week = record("me01").number("FBWeeklyStartTime");
  score("me01", "7");
  // Her week began an hour later than his and is still the same one, so her 9 beats his 7. bert's
  // 50 below was scored a week earlier and doesn't count, which makes the place 2 and not 3.
  record("anna").merge(Record{{"FB_LBWeeklySCORE", "9"}, {"FBWeeklyStartTime", std::to_string(week + 3600)}});
  record("bert").merge(Record{{"FB_LBWeeklySCORE", "50"}, {"FBWeeklyStartTime", std::to_string(week - 7 * 86400)}});
  EXPECT_EQ(weeklyPlace(), 2);
  weekIsOver();
  // The records of the others arrive later than his own, and a claim before that would rank him
  // against nobody.
  const Records all = std::exchange(online.LBUserDetailsNew, {});
  AndroidJNI::LBCurrentUserUpdateDetails({{"me01", {{"ID", "me01"}, {"FBWeeklyGRP", "me01,anna,"}}}});  // first
  EXPECT_TRUE(claimWeek().empty());
  online.LBUserDetailsNew = all;
  record("anna")["FB_LBWeeklySCORE"] = "5";  // from before midnight
  EXPECT_EQ(weeklyPlace(), 1);
  // His place looks like the first, but her final score may still be on its way, so the claim
  // waits a little.
  EXPECT_TRUE(claimWeek().empty());
  record("anna")["FB_LBWeeklySCORE"] = "9";
  sysclock::advance(10);
  EXPECT_EQ(weeklyPlace(), 2);
  // Her current score belongs to the next week. The old one is found in her past weeks, kept as
  // start:score with a space after each, and its 9 still beats 7.
  record("anna") = {{"FB_LBWeeklySCORE", "1"},  // she has claimed already
                    {"FBWeeklyStartTime", std::to_string(week + 7 * 86400)},
                    {"FBWeeklyPast", "1:99 " + std::to_string(week + 3600) + ":9 "}};
  EXPECT_EQ(weeklyPlace(), 2);
  score("me01", "70");  // whatever comes now is late
  EXPECT_EQ(weeklyPlace(), 2);
  claimWeek();
  // The place was settled before, but what is put away is the score in the record at the time of
  // the claim.
  EXPECT_EQ(record("me01")["FBWeeklyPast"], std::to_string(week) + ":70 ");
}

TEST_F(RanksTest, AWrongDateLeavesTheWeekAsItWas) {
  joinWeeklyContest();
  const std::string week = record("me01")["FBWeeklyStartTime"];
  WeeklyINCScore(5);
  sysclock::advance(contest::week);
  joinWeeklyContest();
  claimWeek();
  sysclock::advance(-contest::week);
  // Back in the right week, 5 and 2 make 7. Had the jump begun a new week, the 5 would be lost and
  // the start would differ.
  joinWeeklyContest();
  WeeklyINCScore(2);
  EXPECT_EQ(record("me01")["FB_LBWeeklySCORE"], "7");
  EXPECT_EQ(record("me01")["FBWeeklyStartTime"], week);
}

TEST_F(RanksTest, WhoeverSignsInHasAWeekAndAGroup) {
  joinWeeklyContest();
  const Record mine = record("me01");
  record("you01") = {{"ID", "you01"}, {"FBLoginID", "fr0001"}, {"FBWeeklyGRP", "0"}};
  AndroidJNI::GetSignedInAccountName("you01");
  joinWeeklyContest();
  EXPECT_TRUE(record("you01")["FBWeeklyGRP"].starts_with("you01,"));

  record("me01") = mine;  // a new phone, long after the end
  AndroidJNI::GetSignedInAccountName("me01");
  sysclock::advance(2 * contest::week);
  joinWeeklyContest();
  // Joining mustn't quietly replace a finished week, or its prize would be lost.
  EXPECT_TRUE(isWeekOver());
  record("me01")["FBWeeklyStartTime"] = std::to_string(int(sysclock::seconds()) - 86400);  // claimed on the old one
  joinWeeklyContest();
  EXPECT_FALSE(isWeekOver());
  // The start in the record is a day old, and this phone takes over what is left of the seven.
  EXPECT_EQ(timeLeft(contest::slot, contest::week), 6 * 86400);
}

TEST_F(RanksTest, WhoKeepsHisFriendsToHimselfHasAWeekToo) {
  demoClass::SetFBLoginStatus(true);
  open(screens::Team);
  play("press Weekly\nrun 10");
  // After ten seconds the contest still waits for the list of friends, which never comes here.
  // Within the next fifteen it begins without them.
  EXPECT_FALSE(getTimerStatus(contest::slot));  // they may be on their way
  run(15);
  EXPECT_TRUE(getTimerStatus(contest::slot));
}

TEST_F(RanksTest, AClockPutForwardEndsNoWeek) {
  joinWeeklyContest();
  open(screens::Team);
  play("press Weekly\nrun 1");
  device.IsDeviceTimeAuto = false;
  sysclock::advance(contest::week);
  run(1);
  // The screen believes the clock, but the claim is refused while the time is set by hand.
  EXPECT_TRUE(sees("Finished"));
  play("press Claim\nrun 1");
  EXPECT_TRUE(sees("Please select Automatic Date and time from your device settings to continue!"));
  device.IsDeviceTimeAuto = true;
  sysclock::advance(-contest::week);
  run(1);
  EXPECT_FALSE(sees("Claim"));
  EXPECT_TRUE(claimWeek().empty());
}

TEST_F(RanksTest, TheBestTeamsAndPlayersOfTheWorldAndOfIndia) {
  // The levels rise with the number, i / 2, so user2999 is at the top with 1499.
  for (int i = 100; i < 3000; ++i)
    online.LBUserDetailsNew["user" + std::to_string(i)] = {
        {"ID", "x"}, {"DisplayName", "P" + std::to_string(i)}, {"ReachLevel", std::to_string(i / 2)}};
  record("anna")["Country"] = "India";
  online.LBTeamDetailsNew["t001"] = {{"TeamID", "t001"}, {"TeamName", "Low"}, {"anna", ""}, {"Country", "India"}};
  online.LBTeamDetailsNew["t002"] = {{"TeamID", "t002"}, {"TeamName", "High"}, {"user2999", ""}};
  open(screens::Team);
  EXPECT_TRUE(sees("High") && sees("Low"));
  play("press India\nrun 1");
  EXPECT_FALSE(sees("High"));
  play("press Players\nrun 1");
  EXPECT_TRUE(sees("P2999"));
  EXPECT_TRUE(sees("50"));
  // The list ends after fifty players.
  EXPECT_FALSE(sees("51"));
  play("press India\nrun 1");
  EXPECT_TRUE(sees("anna"));
  EXPECT_FALSE(sees("P2999"));
}

}  // namespace
