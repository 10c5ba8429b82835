#include "bridge/reports.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

struct FriendsTest : SocialTest {
  std::string mine(const char* field) { return record("me01")[field]; }
};

TEST_F(FriendsTest, TwoRequestsAnsweredAtOnceKeepBoth) {
  for (const char* user : {"anna", "bert"}) online.LBUserDetailsNew[user]["MateSendReqList"] = ",me01";
  online.LBUserDetailsNew["me01"]["MateRecReqList"] = ",anna,bert,annabel";
  MateRequestAction("anna", true);
  MateRequestAction("bert", true);
  MateRequestAction("bert", true);
  EXPECT_EQ(mine("MateList"), ",anna,bert");
  EXPECT_EQ(mine("MateRecReqList"), ",annabel");
  EXPECT_EQ(online.user("bert")->get("MateList"), ",me01");
  EXPECT_EQ(online.user("bert")->get("MateSendReqList"), "");
  MateRequestAction("annabel", false);
  EXPECT_EQ(mine("MateRecReqList"), "");
  EXPECT_EQ(mine("MateList"), ",anna,bert");
}

TEST_F(FriendsTest, TheChatWithAFormerFriendIsForgotten) {
  open(screens::PersonalChat, "anna");
  AndroidJNI::LBPRSNLChatUpdateDetails({{"anna", {{"1", "Good evening"}}}});
  run(1);
  const std::string chat = GetPersonalChatTID("me01", "anna");
  EXPECT_EQ(key::LastMSG(chat.c_str()).get(), "Good evening");
  RemoveMate("anna");
  run(1);
  EXPECT_TRUE(sees("There is no messages at this time."));
  EXPECT_EQ(key::LastMSG(chat.c_str()).get(), "");
}

TEST_F(FriendsTest, TheListShowsRequestsAndStrangers) {
  online.LBUserDetailsNew["me01"]["MateRecReqList"] = ",anna";
  screens::open(screens::MateRequests, {.parent = screen});
  play("run 1\npress TLV_FB_ReqRightSign.png\nrun 1");
  EXPECT_EQ(mine("MateList"), ",anna");
  EXPECT_FALSE(sees("anna"));
  play("press Add\nrun 1");
  EXPECT_TRUE(sees("Sent"));
}

TEST_F(FriendsTest, AHeartCountsOnceAndOnlyForWhoAsked) {
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}};
  teamChat.heartRequest = {{"1", {"anna", "Heart Sent(me01){9}[team1]"}},
                           {"3", {"anna", "Heart Sent(me01){9}[team1]"}},  // the same one again
                           {"4", {"me01", "Heart Sent(me01){9}[team1]"}},
                           {"5", {"bert", "Heart Sent(anna){(me01)}[team1]"}},
                           {"2", {"anna", "Heart Sent(me011){9}[team1]"}}};
  globalChat.heartRequest = {{"1", {"bert", "Heart Sent(me01){7}"}}, {"2", {"bert", "I know Heart Sent(me01){7}"}}};
  CheckMailBox();
  ASSERT_EQ(MailData.size(), 2u);
  const MailSTR first = MailData[0];
  EXPECT_TRUE(acceptHeart(first));
  EXPECT_FALSE(acceptHeart(first));
  EXPECT_EQ(getHearts(), 1);
  CheckMailBox();
  EXPECT_EQ(MailData.size(), 1u);
  INCHearts(5);
  EXPECT_FALSE(acceptHeart(MailData[0]));
  EXPECT_EQ(MailData.size(), 1u);
}

}  // namespace
