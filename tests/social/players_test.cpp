/*
 * Plays the profile, avatar, friend request, mailbox, search and invitation screens by script, and
 * checks what they show, what they leave in the records and what they ask of the host. A test
 * writes the starting state straight into the records of me01 and the others, opens a screen or
 * calls a service, and compares the resulting lists as raw text. Such lists are ids separated by
 * commas, so an id that merely begins with another one must not be taken for it.
 */
#include "bridge/reports.h"
#include "core/goods/wallet.h"
#include "core/profile.h"
#include "core/progress/level.h"
#include "core/progress/streak.h"
#include "core/tags.h"
#include "engine/store.h"
#include "hub/services.h"
#include "social/players/search.h"
#include "social/players/visits.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

struct PlayerCards : SocialTest {};

TEST_F(PlayerCards, TheBestStreakGoesWithItsPlayer) {
  AndroidJNI::GetSignedInAccountName("me01");
  record("me01")["LBWinStreakCount"] = "50";  // won on his last phone
  // This is less than the 50 in the record, and the profile must show the larger of the two.
  INCLevelWinStreakCount(40);
  open(screens::Profile, "me01");
  EXPECT_TRUE(sees("50"));
  AndroidJNI::GetSignedInAccountName("anna");
  // The 40 counted on this phone belongs to me01, so the next account starts from 0.
  EXPECT_EQ(GETLevelMaximumWinStreakCount(), 0);
}

TEST_F(PlayerCards, GenderAndSignAreChosenOnAPhone) {
  fitCanvas({2400, 1080});  // there the popup stands away from the screen's corner
  open(screens::Avatar);
  play("press Gender\nrun 1\ntap 860 126\nrun 1\npress Sign\nrun 1\ntap 860 430\nrun 1");
  EXPECT_EQ(getUserGender(), 1);
  EXPECT_EQ(getUserZodiac(), 1);
}

TEST_F(PlayerCards, WhatOthersWriteIsTextWhereverItIsShown) {
  record("me01")["FBLoginID"] = "fr0000";
  for (const char* list : {"MateList", "MateRecReqList", "FBWeeklyGRP"}) record("me01")[list] = ",evil,anna,me01";
  record("me01")["LBVisiterList"] = ",evil,anna[3]";
  for (const Record& worst : worstRecords()) {
    // The whole record is replaced, so nothing of the previous text stays. The same fields also
    // serve as a team whose id is evil.
    record("evil") = worst;
    online.LBTeamDetailsNew["evil"] = worst;
    // One of the texts reads like a gift of hearts to me01. Both amounts are noted anew for each
    // record, because looking at such a player must neither give nor take.
    const int hearts = getHearts(), coins = getCoin();
    open(screens::Profile, "evil");
    play("press Drop In\nrun 1\npress JQ1_RE_CMNClose1.png\nrun 1");
    // Texts such as -1 or 99999999999999999999 are no truck number, yet what gets stored has to
    // lie within the range.
    const int truck = store::getInt("UserProfileReachTruck");
    EXPECT_TRUE(truck >= 1 && truck <= TruckCount) << truck;
    open(screens::Team);
    play("press Players\nrun 1\npress Weekly\nrun 1\npress JQ1_RE_CMNClose1.png\nrun 1");
    for (const int tag : {screens::MateRequests, screens::InviteToTeam, screens::Mailbox}) {
      open(tag);
      play("run 3\npress JQ1_RE_CMNClose1.png\nrun 1");
    }
    openFriendRequest(screen, "evil", {300, 100});
    // The tap falls beside the request and closes it without an answer.
    play("run 1\ntap 900 500\nrun 1");
    EXPECT_EQ(screen->childCount(), 0u);
    EXPECT_EQ(getHearts(), hearts);
    EXPECT_EQ(getCoin(), coins);
  }
}

// The list is a number in brackets and up to three ids, the newest last: in [7],abcd,efgh,ijkl the
// oldest, abcd, makes room for me01. The number goes from 7 to 8 on a first visit and otherwise
// stays, but it is at least 1. Of [x2] the 2 is kept, while 99999999999 is too large and becomes
// 1.
TEST_F(PlayerCards, ACardTellsWhoLookedAtIt) {
  struct Case {
    std::string before, after;
    bool first = false;  // this player's first visit anywhere
  };
  for (const auto& [before, after, first] :
       {Case{"", "[1],me01"}, Case{"[7],abcd", "[8],abcd,me01", true}, Case{"[7],abcd", "[7],abcd,me01"},
        Case{"[7],abcd,efgh,ijkl", "[7],efgh,ijkl,me01"}, Case{"[7],me011", "[7],me011,me01"},
        Case{"[7],me01", "[7],me01"}, Case{"[x2],abcd", "[2],abcd,me01"}, Case{"][9", "[1],me01"},
        Case{"[99999999999]", "[1],me01"}}) {
    store::set("ProfileVisited", !first);
    record("anna")["LBVisiterList"] = before;
    host::reset();
    leaveVisit("anna");
    EXPECT_EQ(record("anna")["LBVisiterList"], after) << before;
    // A visitor who is on the list already changes nothing, and then nothing may be sent.
    EXPECT_EQ(host::calls("LBUpdateUser").size(), before == after ? 0u : 1u) << before;
  }
  leaveVisit("me01");
  EXPECT_FALSE(record("me01").has("LBVisiterList"));
}

TEST_F(PlayerCards, ACardOffersWhatFitsTheTwoPlayers) {
  // Whole ids are compared: with a plain text search annabel would make anna a mate, and Chat
  // would appear below.
  record("me01")["MateList"] = ",annabel";
  open(screens::Profile, "anna");
  EXPECT_FALSE(sees("Chat"));
  play("press Add\nrun 1");
  EXPECT_TRUE(sees("Sent"));
  EXPECT_EQ(record("anna")["MateRecReqList"], ",me01");
  screen->removeChildren();

  record("me01")["MateRecReqList"] = ",bert";
  open(screens::Profile, "bert");
  play("press TLV_FB_RequestAcceptBTN.png\nrun 1");
  EXPECT_TRUE(sees("Chat"));
  EXPECT_EQ(record("me01")["MateList"], ",annabel,bert");
  play("press TLV_FB_DeleteIcon.png\nrun 3");
  EXPECT_TRUE(sees("Add"));
  EXPECT_EQ(record("me01")["MateList"], ",annabel");
  // The chat goes by the two joined ids, and it has to go together with the friendship.
  EXPECT_EQ(sent("LBPRSNLRemoveChat"), "bertme01|");
}

TEST_F(PlayerCards, ANewNameReachesThePlayersTeam) {
  record("me01")["TeamID"] = "anna";
  // A team keeps its members as id and name, so a new name must be written here as well as in the
  // player's own record.
  online.LBTeamDetailsNew["anna"] = {{"TeamID", "anna"}, {"me01", "me01"}};
  online.areTeamsKnown = true;
  setPlayerName("me01");
  open(screens::Avatar);
  play("press FB_AvtarPIC3.png\nrun 1\npress me01\ntype !\npress Continue\nrun 3");
  EXPECT_EQ(getPlayerName(), "me01!");
  EXPECT_EQ(getAvatarPic(), 3);
  EXPECT_EQ(record("me01")["AvtarPic"], "3");
  EXPECT_EQ(online.team("anna")->get("me01"), "me01!");
  EXPECT_EQ(screen->childCount(), 0u);

  host::reset();
  // The host is online again after the reset, so an empty call log means that there was nothing to
  // save.
  host::answer("isInternetConnected", true);
  open(screens::Avatar);
  play("press Continue\nrun 1");
  EXPECT_TRUE(host::calls("LBUpdateUser").empty());
}

TEST_F(PlayerCards, ANewNameWaitsForTheRecord) {
  // A copy, because the records are emptied next. It holds the old name, which must not win when
  // it is delivered after the change.
  const Record own = record("me01");
  online.LBUserDetailsNew.clear();
  setPlayerName("me01");
  open(screens::Avatar);
  play("press me01\ntype !\npress Continue\nrun 3");
  AndroidJNI::LBUserDetails({{"", {own.begin(), own.end()}}});
  EXPECT_EQ(record("me01")["DisplayName"], "me01!");
  EXPECT_EQ(screen->childCount(), 0u);
}

TEST_F(PlayerCards, LockedFramesAndShortNamesAreRefused) {
  setPlayerName("me");
  record("me01").erase("DisplayName");
  open(screens::Avatar);
  play("press FRAME\nrun 1\ndrag 500 150 500 560 0.3\nrun 2\npress FB_AV_FrmPIC12.png\nrun 3\npress Continue\nrun 0.5");
  EXPECT_TRUE(sees("Name Must be at-least 3 Characters!"));
  // The popup has stayed open after the refusal, and one more letter makes the three that are
  // needed.
  play("press me\ntype !\npress Continue\nrun 3");
  EXPECT_EQ(getAvatarFrame(), 0);
  EXPECT_EQ(getPlayerName(), "me!");
}

TEST_F(PlayerCards, TheNewestKnownRequestIsShown) {
  struct Case {
    const char *list, *shown;
  };
  // The list is read from its end, passing over empty entries and ids without a record: after
  // ,anna,nobody the answer is anna.
  for (const auto& [list, shown] : {Case{",anna,bert", "bert"}, Case{",anna,nobody", "anna"}, Case{",x,nobody", ""},
                                    Case{",", ""}, Case{",bert,", "bert"}}) {
    record("me01")["MateRecReqList"] = list;
    EXPECT_EQ(IsFriendReqPending(), shown) << list;
  }
  openFriendRequest(screen, "bert", {800, 100});
  run(1);
  play("tap 300 500\nrun 1");
  // The list is the one that the last case above left behind. Closing the request doesn't answer
  // it.
  EXPECT_EQ(record("me01")["MateRecReqList"], ",bert,");
  openFriendRequest(screen, "bert", {800, 100});
  play("run 1\npress TLV_FB_ReqRightSign.png\nrun 1");
  EXPECT_EQ(record("me01")["MateList"], ",bert");
}

TEST_F(PlayerCards, AMailBringsOneLife) {
  // The number in the message is 9, but the player must end up with one heart.
  teamChat.heartRequest = {{"1700000000.123", {"anna", "Heart Sent(me01){9}[team1]"}}};
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}};
  CheckMailBox();
  ASSERT_EQ(MailData.size(), 1u);
  // 1700000000 is the evening of 14 November 2023 in UTC and already the 15th further east, so the
  // day is left out of the comparison.
  EXPECT_EQ(dayOf(MailData[0]).substr(2), "-11-2023");
  open(screens::Mailbox);
  play("press Accept\nrun 3");
  EXPECT_EQ(getHearts(), 1);
  EXPECT_TRUE(sees("Your Mail Box is empty."));
}

TEST_F(PlayerCards, ASearchFindsNamesAndIdsInAnyCase) {
  record("me01")["MateList"] = ",bert";
  record("carl") = {{"ID", "carl"}, {"DisplayName", "xABCx"}, {"ReachLevel", "500"}};
  record("12abc9") = {{"ID", "12abc9"}, {"DisplayName", "Dora"}};
  open(screens::MateRequests);
  play("tap 500 538\ntype abC");
  EditBox::editing()->type(" ");  // as a phone's keyboard does when it completes a word
  play("press TLV_FB_SearchGlassIcon.png\nrun 1");
  // Dora is found by her id 12abc9. bert doesn't match, but as a mate he stays on the screen.
  for (const char* name : {"xABCx", "Dora", "bert", "Added"}) EXPECT_TRUE(sees(name)) << name;
  EXPECT_FALSE(sees("anna"));
  play("press Add\nrun 1");
  EXPECT_TRUE(sees("Sent"));
}

TEST_F(PlayerCards, ASearchKnowsTheCapitalsOfOtherAlphabets) {
  record("ivan") = {{"ID", "ivan"}, {"DisplayName", "Иван 🍕"}};
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}, {"TeamName", "Les Éclairs"}};
  // Lowering ASCII letters alone would miss both names, and the emoji has to pass through
  // unharmed.
  EXPECT_TRUE(isCalled("ivan", "иВАН 🍕"));
  EXPECT_EQ(teamsCalled("éclair"), std::vector<std::string>{"team1"});
}

TEST_F(PlayerCards, MatesOutsideTheTeamAreInvited) {
  record("me01")["TeamID"] = "team1";
  // Only bert is left to invite: anna is in the team, me01 is the player himself and ab has no
  // record.
  record("me01")["MateList"] = ",anna,bert,me01,ab";
  online.LBTeamDetailsNew["team1"] = {{"TeamID", "team1"}, {"me01", "me01"}, {"anna", "anna"}};
  open(screens::InviteToTeam);
  EXPECT_FALSE(sees("anna"));
  play("press Invite\nrun 1");
  EXPECT_TRUE(sees("Invited"));
  EXPECT_EQ(sent("LBPRSNLChatSendMsg"), "bertme01|me01|me01|Requesting teamjoin....|");
  play("tap 500 500\ntype ann\npress TLV_FB_SearchGlassIcon.png\nrun 1");
  EXPECT_FALSE(sees("bert"));
  EXPECT_TRUE(isCalled("annabel", "NAB"));
  // The text is part of the id, but without a record nobody is found.
  EXPECT_FALSE(isCalled("nobody", "body"));
}

// The network knows its own ids only: the records tell who a friend is in the game.
TEST_F(PlayerCards, FriendsOfTheSocialNetworkAreInvited) {
  AndroidJNI::FBFriendUserDetails({{"fr0002", "Bert", ""}, {"fr0003", "Sam", ""}});
  record("bert")["FBLoginID"] = "fr0002";
  open(screens::InviteToTeam);
  EXPECT_TRUE(sees("bert"));
  open(screens::Team);
  play("press Players\nrun 1");
  EXPECT_TRUE(sees("FB_FriendListLogo.png"));
}

}  // namespace
