/*
 * Checks friendships, personal chats and the hearts that wait in the mailbox. A record keeps
 * friends, sent requests and received ones as three lists, with a comma before each ID. Rows come
 * in through the AndroidJNI functions and have to be reconciled with what this phone already
 * knows, since they may be late, repeated or overwritten by someone else. CheckMailBox gathers the
 * hearts into MailData, from where acceptHeart turns them into lives.
 */
#include <chrono>

#include "bridge/reports.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

struct FriendsTest : SocialTest {
  std::string mine(const char* field) { return record("me01")[field]; }
};

TEST_F(FriendsTest, TwoRequestsAnsweredAtOnceKeepBoth) {
  for (const char* user : {"anna", "bert"}) online.LBUserDetailsNew[user]["MateSendReqList"] = ",me01";
  // "annabel" begins with "anna", so answering anna must compare whole IDs and leave the other
  // request alone.
  online.LBUserDetailsNew["me01"]["MateRecReqList"] = ",anna,bert,annabel";
  MateRequestAction("anna", true);
  MateRequestAction("bert", true);
  // A second press must not list him twice.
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
  // Has to clear the open view and the stored last message, or the friends list would go on
  // quoting a chat that is over.
  RemoveMate("anna");
  run(1);
  EXPECT_TRUE(sees("There is no messages at this time."));
  EXPECT_EQ(key::LastMSG(chat.c_str()).get(), "");
}

TEST_F(FriendsTest, TheListBelowAChatShowsItsLastMessage) {
  record("me01")["MateList"] = ",anna";
  open(screens::Community);
  play("press Friends\nrun 1\npress Playmates\nrun 1\npress FB_ChatIcon.png\nrun 1");
  AndroidJNI::LBPRSNLChatUpdateDetails({{"anna", {{"1", "Good evening"}}}});
  run(1);
  // The message came while the chat covered the list, so the list must catch up when it is
  // uncovered.
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_TRUE(sees("Good evening"));
}

TEST_F(FriendsTest, ASearchShowsItsListFromTheTop) {
  for (int i = 0; i < 30; ++i) {
    const std::string user = "other" + std::to_string(i);
    online.LBUserDetailsNew[user] = {{"ID", user}, {"DisplayName", user}, {"ReachLevel", "1"}};
  }
  open(screens::MateRequests);
  // Drags the list away from its start before searching. If the search kept that position, other0
  // would be out of reach for the press below.
  play("drag 568 100 568 480 0.1\nrun 1\ntap 500 538\ntype other\npress TLV_FB_SearchGlassIcon.png\nrun 1");
  play("press other0");
}

TEST_F(FriendsTest, AChatEndsWithItsFriendship) {
  record("me01")["MateList"] = ",anna";
  open(screens::PersonalChat, "anna");
  // An answer that leaves this player out says nothing about his friends, so the chat stays open.
  // It ends with a row of his own whose MateList is empty.
  AndroidJNI::LBUserDetails({{"", {{"ID", "anna"}}}});  // without this player
  run(2);
  EXPECT_TRUE(sees("Chat"));
  AndroidJNI::LBUserUpdateDetails({{"me01", {{"ID", "me01"}, {"MateList", ""}}}});
  run(1);
  EXPECT_TRUE(sees("You are no longer friends."));
  EXPECT_FALSE(sees("Chat"));
}

TEST_F(FriendsTest, TheListShowsRequestsAndStrangers) {
  online.LBUserDetailsNew["me01"]["MateRecReqList"] = ",anna";
  screens::open(screens::MateRequests, {.parent = screen});
  play("run 1\npress TLV_FB_ReqRightSign.png\nrun 1");
  EXPECT_EQ(mine("MateList"), ",anna");
  // Accepted, she is neither a request nor a stranger and leaves the list. Those who remain can be
  // asked with Add.
  EXPECT_FALSE(sees("anna"));
  play("press Add\nrun 1");
  EXPECT_TRUE(sees("Sent"));
}

TEST_F(FriendsTest, AHeartCountsOnceAndOnlyForWhoAsked) {
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}};
  // One of these five counts: the third row repeats the heart of the first, the next is from
  // himself, and the others are for anna and me011, whose names only look like his. With bert's
  // exact notice in the global chat that makes two mails.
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
  // The copy of an accepted mail is worth nothing, so a double press can't bring two lives.
  EXPECT_FALSE(acceptHeart(first));
  EXPECT_EQ(getHearts(), 1);
  CheckMailBox();
  EXPECT_EQ(MailData.size(), 1u);
  INCHearts(5);
  // With 1 + 5 = 6 lives he can't take another, and the mail has to stay for later.
  EXPECT_FALSE(acceptHeart(MailData[0]));
  EXPECT_EQ(MailData.size(), 1u);
}

TEST_F(FriendsTest, ALifeThatComesByTheChatIsInTheMailboxAtOnce) {
  AndroidJNI::LBChatUpdateDetails({{"anna", {{"1", "Heart Sent(me01){9}"}, {"2", "Heart Sent(bert){9}"}}}});
  CheckMailBox();
  EXPECT_EQ(MailData.size(), 1u);
}

// The team may be gone, its chat cleared, the friendship over: then the store doesn't send the notice again.
TEST_F(FriendsTest, ALifeWaitsUntilItsReceiverAcceptsIt) {
  // Drops what is in memory and sends no rows again, so the mailbox has to come from what the
  // phone has stored.
  const auto startAnew = [] {
    forgetRun();
    signIn();
    CheckMailBox();
  };
  const AndroidJNI::Rows sent{{"anna", {{"1", "Heart Sent(me01){9}[team1]"}}}};
  AndroidJNI::LBChatReadAllHeartReqest(sent);
  // All three notices have the key "1" and two are from anna, so sender and time aren't enough to
  // tell them apart.
  AndroidJNI::LBPRSNLChatReadAllHeartReqest({{"anna", {{"1", "Heart Sent(me01){8}[anname01]"}}},  // the same second
                                             {"bert", {{"1", "Heart Sent(me01){8}[bertme01]"}}}});
  startAnew();
  ASSERT_EQ(MailData.size(), 3u);
  // A copy, because the checks below empty and refill MailData.
  const MailSTR mail = MailData[0];

  // Waiting hearts belong to one account: another player on this phone, or nobody signed in,
  // neither sees them nor can accept them.
  account.UserID = "you01";
  CheckMailBox();
  EXPECT_TRUE(MailData.empty());
  EXPECT_FALSE(acceptHeart(mail));
  account.UserID = "me01";
  account.isSignIn = false;
  CheckMailBox();
  EXPECT_TRUE(MailData.empty());
  EXPECT_FALSE(acceptHeart(mail));

  account.isSignIn = true;
  EXPECT_TRUE(acceptHeart(mail));
  startAnew();
  AndroidJNI::LBChatReadAllHeartReqest(sent);  // the store hasn't heard of it
  // The accepted heart comes again from the store but must not return, which leaves 3 - 1 = 2.
  EXPECT_EQ(MailData.size(), 2u);
  // The words at the end mark a heart as accepted, so its mail goes without another CheckMailBox.
  AndroidJNI::LBPRSNLChatReadAllHeartReqest({{"anna", {{"1", "Heart Sent(me01){8}[anname01]Heart Accept"}}}});
  EXPECT_EQ(MailData.size(), 1u);  // on another phone
}

// Others write as much as they like, and the game stands until it is read.
TEST_F(FriendsTest, AThousandLivesOfOneSecondAndFiveThousandFriendsTakeAMoment) {
  AndroidJNI::Rows lives, players;
  std::string friends;
  for (int i = 0; i < 5000; ++i) {
    const std::string user = "user" + std::to_string(i);
    friends += "," + user;
    players.push_back({user, {{"ID", user}}});
    if (i < 1000) lives.push_back({user, {{"1764590400", "Heart Sent(me01){9}[team1]"}}});
  }
  // His list lacks anna while hers names him, so the check at the end also wants her added behind
  // the 5000.
  players.push_back({"me01", {{"ID", "me01"}, {"MateList", friends}}});
  players.push_back({"anna", {{"ID", "anna"}, {"MateList", ",me01"}}});
  const auto start = std::chrono::steady_clock::now();
  AndroidJNI::LBChatReadAllHeartReqest(lives);
  AndroidJNI::LBUserDetails(players);
  // Comparing each of the 5000 friends with all the others would take 25 million steps, so the
  // lists can't be searched from the start for each ID.
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(1));
  EXPECT_EQ(MailData.size(), 1000u);
  EXPECT_EQ(mine("MateList"), friends + ",anna");
}

// Each writes whole lists, and the last one's stays. What is left of a request or an answer in one record counts, and
// each phone writes its own player's only.
TEST_F(FriendsTest, WhoActAtTheSameMomentAgreeInTheEnd) {
  struct Lists {
    std::string mates, sent, received;
    bool operator==(const Lists&) const = default;
  };
  struct Case {
    const char* what;
    // The first two are the records as they arrive, and the last is what his must be afterwards.
    // Hers has to stay as it came.
    Lists mine, hers, after;
  };
  const auto rowOf = [](const char* user, const Lists& lists) {
    return AndroidJNI::Row{
        user,
        {{"ID", user}, {"MateList", lists.mates}, {"MateSendReqList", lists.sent}, {"MateRecReqList", lists.received}}};
  };
  const auto listsOf = [this](const char* user) {
    return Lists{record(user)["MateList"], record(user)["MateSendReqList"], record(user)["MateRecReqList"]};
  };
  for (const auto& [what, mine, hers, after] :
       {Case{"her request was lost", {"", "", ",bert"}, {"", ",me01", ""}, {"", "", ",bert,anna"}},
        Case{"his own was lost", {"", "", ""}, {"", "", ",me01"}, {"", ",anna", ""}},
        Case{"her answer was lost", {",bert", ",anna", ""}, {",me01", "", ""}, {",bert,anna", "", ""}},
        Case{"both had asked", {",anna", ",anna", ""}, {",me01", "", ",me01"}, {",anna", "", ""}},
        Case{"she has ended it", {"", "", ""}, {"", "", ""}, {"", "", ""}},
        Case{"she waits for an answer", {"", "", ",anna"}, {"", ",me01", ""}, {"", "", ",anna"}}}) {
    AndroidJNI::LBUserDetails({rowOf("me01", mine), rowOf("anna", hers)});
    EXPECT_EQ(listsOf("me01"), after) << what;
    EXPECT_EQ(listsOf("anna"), hers) << what;
  }
  MateRequestAction("anna", true);
  // This row still shows the request as open and lacks anna as a friend. His fresh answer is put
  // on top of it, and bert, who came with the row, stays.
  AndroidJNI::LBCurrentUserUpdateDetails({rowOf("me01", {",bert", "", ",anna"})});  // he wrote at that moment
  EXPECT_EQ(listsOf("me01"), (Lists{",bert,anna", "", ""}));
  // After a minute his answer no longer outweighs the rows, so a list without anna now means that
  // the friendship is over.
  sysclock::advance(60);
  AndroidJNI::LBCurrentUserUpdateDetails({rowOf("me01", {",bert", "", ""})});  // and she has ended it since
  EXPECT_EQ(listsOf("me01"), (Lists{",bert", "", ""}));
}

TEST_F(FriendsTest, WhoHasLeftTheGameAsksForNothing) {
  record("me01")["MateRecReqList"] = ",gone,anna";
  open(screens::Community);
  play("press Friends\nrun 1\npress Playmates\nrun 1");
  // Two IDs are on the list, but one has no record, so a single request is counted.
  EXPECT_TRUE(sees("1"));
  EXPECT_TRUE(sees("anna"));
  // With just the unknown ID left, the heading must go too.
  record("me01")["MateRecReqList"] = ",gone";
  ++online.changes;
  run(1);
  EXPECT_FALSE(sees("Pending Requests"));
}

// One personal chat is kept at a time.
TEST_F(FriendsTest, AChatUnderAnotherOneKeepsItsWords) {
  const auto say = [this](const char* user, const char* words) {
    AndroidJNI::LBPRSNLChatUpdateDetails({{user, {{"1764590400", words}}}});
    run(1);
  };
  open(screens::PersonalChat, "anna");
  say("anna", "Hello from Anna");
  // Opened on top of anna's chat, which stays alive below it.
  screens::open(screens::PersonalChat, {.parent = screen->children()[0], .text = "bert"});
  run(1);
  say("bert", "Hello from Bert");
  const std::string chat = GetPersonalChatTID("me01", "anna");
  // Bert's words must not be stored as the last message of the chat beneath.
  EXPECT_EQ(key::LastMSG(chat.c_str()).get(), "Hello from Anna");
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  // Closing the upper chat has to start the listener for anna's again. Until her rows come, the
  // view may not show bert's words as hers.
  EXPECT_EQ(sent("LBPRSNLStartChatListner"), chat + "|");
  EXPECT_FALSE(sees("Hello from Bert"));
  say("anna", "Hello from Anna");
  EXPECT_TRUE(sees("Hello from Anna"));
}

}  // namespace
