#include "bridge/reports.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

// What a player wins is sent with the level, and his record may not be there yet.
class WinsTest : public SignedInTest {
 protected:
  void SetUp() override {
    SignedInTest::SetUp();
    AndroidJNI::GetSignedInAccountName("me01");
  }
  static void win(int points) {
    online.LBDataUpdateKey.clear();
    online.LBDataUpdateValue.clear();
    sendWithLevel("TeamTrmScore", points);
    sendWins();
  }
  static int arrives(const std::string& points) {  // the records of all players; what this one's holds then
    Record own = {{"ID", account.UserID}, {"TeamTrmScore", points}};
    AndroidJNI::LBUserDetails({{"", {own.begin(), own.end()}}});
    return online.me()->number("TeamTrmScore");
  }
};

TEST_F(WinsTest, TheyWaitForTheRecordAndLowerNothingInIt) {
  win(2);
  win(3);
  forgetRun();
  signIn();
  EXPECT_EQ(arrives("1"), 3);
  EXPECT_TRUE(sent("LBUpdateUser").starts_with("me01|TeamTrmScore"));
  EXPECT_EQ(arrives("0"), 0);  // the answer came twice, or another run has begun

  online.LBUserDetailsNew.clear();
  win(4);
  EXPECT_EQ(arrives("9"), 9);  // won on another phone
}

TEST_F(WinsTest, WithoutAConnectionTheyWaitForTheNextStart) {
  arrives("1");
  host::answer("isInternetConnected", false);
  win(2);
  EXPECT_EQ(arrives("1"), 2);
  host::answer("isInternetConnected", true);
  win(3);
  EXPECT_EQ(arrives("0"), 0);  // that one has arrived
}

TEST_F(WinsTest, TheyStayWithWhoeverWonThem) {
  win(3);
  store::set("TTEventScore", 3);
  AndroidJNI::GetSignedInAccountName("you01");
  EXPECT_EQ(store::getInt("TTEventScore"), 0);
  EXPECT_EQ(arrives("1"), 1);
  AndroidJNI::GetSignedInAccountName("me01");
  EXPECT_EQ(arrives("1"), 3);
}

}  // namespace
