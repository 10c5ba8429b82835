/*
 * Plays the host's part against the online save code: callbacks in AndroidJNI are called by hand
 * with rows of users, teams and chats, and the outcome is read from online, the chat maps and the
 * calls that host has recorded. The clock is frozen at 1000 and moves when a test advances it, so
 * every time in an expected text can be worked out. Much of it turns on order and age: lists may
 * be stale or half filled, answers come in any order, and one player may sign in after another.
 * The rest covers the comma-separated texts sent to the host, the photo files and the reading of
 * numbers.
 */
#include <algorithm>
#include <chrono>
#include <filesystem>
#include <limits>
#include <thread>

#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
#include "core/players.h"
#include "core/progress/progress.h"
#include "engine/clock.h"
#include "engine/files.h"
#include "engine/pictures.h"
#include "engine/surface.h"
#include "hub/services.h"
#include "save/keys.h"
#include "save/online.h"
#include "tests/game.h"

namespace {

using namespace DataSave;

// Every test starts signed in as "me", called Ada, the one member of team "t", with both lists
// already received.
struct OnlineTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    sysclock::freeze(1000);
    account.isSignIn = true;
    account.UserID = "me";
    setTruckStatus(1, 1);
    setReachLevel(1, 2);
    key::SetProfilePICForceFully = true;
    // The row's own key is empty here, so the player is known by the ID field. Where a key is
    // given, it has to agree with that field.
    AndroidJNI::LBUserDetails({{"", {{"ID", "me"}, {"DisplayName", "Ada"}, {"TeamID", "t"}}}});
    AndroidJNI::LBTeamDetails({{"", {{"TeamID", "t"}, {"Member", "1"}, {"me", "Ada"}}}});
    // The reset comes after the lists are loaded, so that calls made while loading them are not
    // counted by the tests. The answer about the connection is set after it for the test to start
    // with.
    host::reset();
    host::answer("isInternetConnected", true);
  }

  // Collects one argument from each recorded call of a method, in call order. A call with fewer
  // arguments throws in at() and fails the test. For LBUpdateUser, argument 1 holds the field
  // names and argument 2 their values, both joined by commas.
  static Texts sent(const char* method, size_t argument) {
    Texts found;
    for (const host::Call& call : host::calls(method)) found.push_back(call.arguments.at(argument));
    return found;
  }
  // Counts commas and adds one, so "a,b" gives 2 and an empty text still gives 1.
  static size_t count(const std::string& list) { return size_t(std::ranges::count(list, ',')) + 1; }
};

TEST_F(OnlineTest, FieldNamesAreSharedWithTheHost) {
  EXPECT_EQ(getStringForEnum(1, 66), "LastUpdateTime");
  EXPECT_EQ(getStringForEnum(0, 12), "LastUpdateTime");
  EXPECT_EQ(getStringForEnum(1, 42), "Helps");
  EXPECT_EQ(getStringForEnum(0, 9), "Help");
  // An unknown list, a negative list and an index past the known names each give an empty text;
  // joined, they are empty only if all three are.
  EXPECT_EQ(getStringForEnum(4, 0) + getStringForEnum(-1, 0) + getStringForEnum(3, 4), "");
}

TEST_F(OnlineTest, ANewPlayersRecordIsMadeOnce) {
  signedIn.FBUserDetails = {{"id", "new"}, {"name", "Eve"}};
  account.UserID = "new";
  // The lists come at 1003, 1006 and 1009 and lack him each time. The first two make the code ask
  // again, and the third makes the record, which is why there are two reads and one submission.
  for (int answers = 0; answers < 3; ++answers) {
    EXPECT_TRUE(host::calls("LBSubmitScore").empty());
    sysclock::advance(3);
    AndroidJNI::LBUserDetails({{"", {{"ID", "you"}}}});
  }
  EXPECT_EQ(host::calls("readLeaderboard").size(), 2u);
  ASSERT_EQ(host::calls("LBSubmitScore").size(), 1u);
  const Texts call = host::calls("LBSubmitScore")[0].arguments;
  // Names and values travel as two separate lists, so their counts must agree or values would land
  // in the wrong fields.
  EXPECT_EQ(count(call[2]), 60u);
  EXPECT_EQ(count(call[3]), 60u);
  EXPECT_TRUE(call[3].starts_with("new,Eve,,,,2,"));
  EXPECT_EQ(call[2].find("FBLoginID"), std::string::npos);
  // The 1009 is the start time 1000 plus three steps of 3 seconds.
  EXPECT_TRUE(call[3].ends_with(",,-1,,-1,1009,,0,0,0,0,0"));

  // Without a name from the account, the player name kept in the game is used instead.
  signedIn.FBUserDetails["name"] = "";
  setPlayerName("User");
  LBSaveUserFirstTime();
  EXPECT_TRUE(host::calls("LBSubmitScore")[1].arguments[3].starts_with("new,User,"));
}

// The sign-in may tell about him late, or not at all.
TEST_F(OnlineTest, ANewPlayersRecordHoldsNothingOfWhoPlayedBefore) {
  AndroidJNI::GetSignedInAccountName("me");
  AndroidJNI::FBUserDetails({{"id", "me"}, {"name", "Ada"}, {"email", "ada@example.com"}, {"country", "India"}});
  AndroidJNI::SignOutSuccessfully();
  AndroidJNI::SignInSuccessfully();
  // Nothing has been told about "new" except his id, so the name must fall back to "User" and the
  // mail and country of "me" must not show up.
  AndroidJNI::GetSignedInAccountName("new");
  LBSaveUserFirstTime();
  EXPECT_TRUE(sent("LBSubmitScore", 3).at(0).starts_with("new,User,,,,2,")) << sent("LBSubmitScore", 3)[0];
  AndroidJNI::FBUserDetails({{"id", "last"}, {"name", "Eve"}});  // often he is named behind them
  AndroidJNI::GetSignedInAccountName("last");
  LBSaveUserFirstTime();
  EXPECT_TRUE(sent("LBSubmitScore", 3).at(1).starts_with("last,Eve,")) << sent("LBSubmitScore", 3)[1];
}

TEST_F(OnlineTest, OnANewPhoneAPlayersRecordIsFoundWhereListsLackHim) {
  account.UserID = "new";
  // A list without him makes the code ask for his record by id. The five further answers arrive
  // while the clock stands still, so they don't count as proof that he is new.
  AndroidJNI::LBUserDetails({});
  EXPECT_EQ(sent("LBGetSpecificUserData", 0), Texts{"new"});
  for (int answers = 0; answers < 5; ++answers) AndroidJNI::LBUserDetails({});  // from a cache: they come at once
  AndroidJNI::LBUserUpdateDetails({{"new", {{"ID", "new"}, {"TeamID", "t"}}}});
  EXPECT_TRUE(host::calls("LBSubmitScore").empty());
  EXPECT_EQ(online.me()->get("TeamID"), "t");
}

// Lists are as old as the question, and a half-filled cache lacks some of what there is.
TEST_F(OnlineTest, AListTakesNothingAwayByItself) {
  // Each list names somebody else, so it isn't empty but lacks "me" and team "t".
  const AndroidJNI::Row you{"", {{"ID", "you"}}}, other{"", {{"TeamID", "u"}}};
  struct Case {
    const char* why;
    AndroidJNI::Rows users, teams;
    int times;
    bool isNew;
  };
  // Being absent counts after three answers spread over time. Two are too few, and empty lists
  // prove nothing, even nine of them.
  for (const auto& [why, users, teams, times, isNew] :
       {Case{"half a cache", {you}, {other}, 2, false}, Case{"an empty cache", {}, {}, 9, false},
        Case{"deleted on another phone", {you}, {other}, 3, true}}) {
    SCOPED_TRACE(why);
    // SetUp runs once per test by itself, so each case has to wipe the state and build it again,
    // or absences would add up from case to case.
    forgetRun();
    SetUp();
    // The clock moves after each round, so the third answer comes 20 seconds after the first.
    for (int answers = 0; answers < times; ++answers, sysclock::advance(10))
      AndroidJNI::LBTeamDetails(teams), AndroidJNI::LBUserDetails(users);
    EXPECT_EQ(host::calls("LBSubmitScore").size(), size_t(isNew));
    // Once he counts as deleted, the old team must not survive in a new record.
    EXPECT_EQ(online.me() ? online.me()->get("TeamID") : "", isNew ? "" : "t");
  }
}

TEST_F(OnlineTest, WhatIsBackIsNotGone) {
  const AndroidJNI::Rows users{{"", {{"ID", "you"}}}}, teams{{"", {{"TeamID", "u"}}}};
  for (int answers = 0; answers < 3; ++answers) AndroidJNI::LBUserDetails(users);  // of a cache that is still filling
  EXPECT_TRUE(host::calls("LBSubmitScore").empty());
  EXPECT_EQ(host::calls("LBGetSpecificUserData").size(), 1u);
  // His return has to wipe the three absences counted so far. Otherwise the list at 1060 would be
  // a fourth one, long after the first, and he would be taken for deleted.
  AndroidJNI::LBUserUpdateDetails({{"me", {{"ID", "me"}, {"TeamID", "t"}}}});
  AndroidJNI::LBTeamRemoveDetails({"t"});
  // The team's removal must likewise be forgotten when it comes back.
  AndroidJNI::LBTeamUpdateDetails({{"t", {{"TeamID", "t"}, {"me", "Ada"}}}});  // founded anew
  sysclock::advance(60);
  AndroidJNI::LBTeamDetails(teams);
  AndroidJNI::LBUserDetails(users);
  ASSERT_TRUE(online.me());
  EXPECT_EQ(online.me()->get("TeamID"), "t");
}

// The lists say that "me" is in "t", while the updates say that "t" is gone and he has moved to
// team "me".
TEST_F(OnlineTest, WhatHasChangedSinceIsNewerThanAList) {
  const AndroidJNI::Rows users{{"", {{"ID", "me"}, {"TeamID", "t"}}}}, teams{{"", {{"TeamID", "t"}, {"me", "Ada"}}}};
  AndroidJNI::LBTeamRemoveDetails({"t"});
  AndroidJNI::LBTeamUpdateDetails({{"me", {{"TeamID", "me"}, {"me", "Ada"}}}});
  AndroidJNI::LBCurrentUserUpdateDetails({{"me", {{"TeamID", "me"}}}});
  // At 1000 the updates are fresh and win over the lists. At 1060 they have aged, so the lists win
  // and "t" is back. Team "me" stays both times, since a list that lacks it doesn't remove it.
  for (const char* team : {"me", "t"}) {
    AndroidJNI::LBTeamDetails(teams);
    AndroidJNI::LBUserDetails(users);
    EXPECT_EQ(online.me()->get("TeamID"), team);
    EXPECT_EQ(bool(online.team("t")), team == std::string("t"));
    EXPECT_TRUE(online.team("me"));
    sysclock::advance(60);
  }
}

TEST_F(OnlineTest, NobodyTakesThePlaceOfAnother) {
  // Two rows claim the same ID, and the one whose key matches it is the owner. The false row is
  // tried ahead of the right one in a list and by itself in an update, so neither order may let it
  // win.
  const AndroidJNI::Row mine{"me", {{"ID", "me"}, {"TeamID", "t"}}}, evil{"evil", {{"ID", "me"}, {"TeamID", "evil"}}},
      ours{"t", {{"TeamID", "t"}, {"Member", "9"}}}, theirs{"a", {{"TeamID", "t"}, {"Member", "1"}}};
  AndroidJNI::LBUserDetails({evil, mine});
  EXPECT_EQ(online.me()->get("TeamID"), "t");
  AndroidJNI::LBUserUpdateDetails({evil});
  EXPECT_EQ(online.me()->get("TeamID"), "t");
  AndroidJNI::LBTeamDetails({theirs, ours});
  AndroidJNI::LBTeamUpdateDetails({theirs});
  EXPECT_EQ(online.team("t")->get("Member"), "9");
  // Ids with a space, a line break or a comma, and empty ones, are refused in lists and updates
  // alike. Values are sent joined by commas, so "a,b" would read as two of them.
  for (const char* id : {"0e vil", "0evil\nwon 5 Unknown 3", "a,b", ""}) {
    AndroidJNI::LBUserDetails({{"", {{"ID", id}}}, {"", {{"ID", "me"}}}});
    AndroidJNI::LBUserUpdateDetails({{id, {{"ID", id}}}});
    AndroidJNI::LBTeamDetails({{"", {{"TeamID", id}}}});
    // The one record left is "me", which came in the same list as the refused id.
    EXPECT_EQ(online.LBUserDetailsNew.size(), 1u) << id;
    EXPECT_FALSE(online.team(id)) << id;
  }
}

TEST_F(OnlineTest, WhoSignsInHasHisRecordAndWhatWaitedForIt) {
  // Drops what SetUp has loaded, so the sign-in starts without a record to write to.
  online = {};
  account.SignedInAccountName = "me";
  AndroidJNI::SignInSuccessfully();
  EXPECT_EQ(host::calls("LBSetBothListner").size(), 1u);
  // With no record yet, the login id has to be kept until the list brings one.
  AndroidJNI::FBLoginUserDetails({{"id", "fr0001"}});  // comes first
  EXPECT_TRUE(host::calls("LBUpdateUser").empty());
  // The first record holds "0" and gets the waiting id. The second already holds it, so nothing is
  // sent again and the count stays at 1.
  for (const char* known : {"0", "fr0001"}) AndroidJNI::LBUserDetails({{"", {{"ID", "me"}, {"FBLoginID", known}}}});
  EXPECT_EQ(std::ranges::count(sent("LBUpdateUser", 2), "fr0001,,,1000"), 1);
  EXPECT_FALSE(host::calls("LBChatReadAllHeartReqest").empty());
}

TEST_F(OnlineTest, WhoSignsInAfterAnotherPlayerIsNotTakenForHim) {
  AndroidJNI::GetSignedInAccountName("me");
  AndroidJNI::FBLoginUserDetails({{"id", "fr0001"}, {"photo_url", "https://me"}});
  AndroidJNI::FBFriendUserDetails({{"fr0002"}});
  AndroidJNI::SignOutSuccessfully();
  // Forgets the calls made for "me", so the updates looked at below are those of "sister".
  host::reset();
  AndroidJNI::GetSignedInAccountName("sister");
  AndroidJNI::SignInSuccessfully();
  AndroidJNI::LBUserDetails({{"", {{"ID", "sister"}}}});
  for (const std::string& fields : sent("LBUpdateUser", 1)) EXPECT_EQ(fields.find("FBLoginID"), fields.npos) << fields;
  EXPECT_TRUE(signedIn.FBFriendsListMAP.empty());
  // A login without photo_url must leave the address empty rather than show the one from the
  // player before.
  AndroidJNI::FBLoginUserDetails({{"id", "fr0003"}});  // she has no photo there
  EXPECT_EQ(online.me()->get("FBLoginPicUrl"), "");
}

TEST_F(OnlineTest, TwoPhonesOfOnePlayerDontCorrectEachOtherForEver) {
  // True if an update begins with the country or the login id, the two fields on which the phones
  // disagree.
  const auto corrected = [] {
    return std::ranges::any_of(sent("LBUpdateUser", 1), [](const std::string& fields) {
      return fields.starts_with("Country") || fields.starts_with("FBLoginID");
    });
  };
  const AndroidJNI::Rows other{{"me", {{"ID", "me"}, {"Country", "France"}, {"FBLoginID", "fr0002"}}}};
  // An unknown country is no reason to overwrite the one in the record.
  signedIn.FBUserDetails = {{"country", ""}};
  AndroidJNI::LBUserDetails(other);
  EXPECT_FALSE(corrected());
  signedIn.FBUserDetails = {{"country", "India"}};
  signedIn.FBUserID = "fr0001";
  // A single update that differs is left alone. If each phone answered the other's update with its
  // own values, the two would go on without end; the correction waits for the next full list.
  AndroidJNI::LBCurrentUserUpdateDetails(other);
  EXPECT_FALSE(corrected());
  AndroidJNI::LBUserDetails(other);
  EXPECT_TRUE(corrected());
}

TEST_F(OnlineTest, OldRecordsAreCompletedWithoutLosingWhatTheyHold) {
  struct Case {
    Texts held;
    std::vector<size_t> sent;  // fields of each update, the time included
  };
  const Texts markers{"LeagueReach",    "TeamTrmScore",     "CarRaceStartLvl", "TTreasureScore",
                      "KeyLeagueScore", "SprinSeasonScore", "LikeFeverScore",  "FBWeeklyGRP",
                      "CoLeader",       "TeamQuestScore",   "InstallDate"};
  // An empty record gets two updates, of 37 and 13 fields. With three markers held, one update of
  // 28 is enough, and holding Helps as well makes it 27, because a field that is there isn't sent
  // again. With every marker there, nothing is sent.
  for (const Case& c : {Case{{}, {37, 13}}, Case{{"LeagueReach", "TeamTrmScore", "InstallDate"}, {28}},
                        Case{{"LeagueReach", "TeamTrmScore", "InstallDate", "Helps"}, {27}}, Case{markers, {}}}) {
    Record& own = online.LBUserDetailsNew["me"] = {{"ID", "me"}};
    // An empty value counts as held: it is the presence of the field that matters.
    for (const std::string& field : c.held) own[field] = "";
    host::reset();
    setDefaultTRMData();
    std::vector<size_t> sizes;
    for (const std::string& names : sent("LBUpdateUser", 1)) sizes.push_back(count(names));
    EXPECT_EQ(sizes, c.sent);
  }
}

TEST_F(OnlineTest, UpdatesCarryTheirTimeAndOnlyTouchKnownUsers) {
  // A user without a record gets no update at all, not even a call to the host.
  LBUpdateUser("stranger", {"AvtarPic"}, {"1"});
  EXPECT_TRUE(host::calls().empty());
  LBUpdateUser("me", {"AvtarPic"}, {"1"});
  // An empty update goes out as it is, without the time added.
  LBUpdateUser("me", {}, {});
  EXPECT_EQ(sent("LBUpdateUser", 1), (Texts{"AvtarPic,LastUpdateTime", ""}));
  EXPECT_EQ(sent("LBUpdateUser", 2), (Texts{"1,1000", ""}));
  key::MapValueUpdate = std::string("Joined");
  LBDataUpdateSuccessCB();
  LBDataUpdateFailCB();
  EXPECT_EQ(store::getInt("Joined"), 1);
}

TEST_F(OnlineTest, UserUpdatesMergeAndTeamUpdatesReplace) {
  // The update for "me" lacks DisplayName, which must survive the merge, and names AvtarPic twice,
  // where the later value wins.
  AndroidJNI::LBUserUpdateDetails({{"me", {{"AvtarPic", "3"}, {"AvtarPic", "4"}}},
                                   {"you", {{"ID", "you"}}},
                                   {"", {{"ID", "lost"}}},
                                   {"x", {{"ID", "x"}}}});
  EXPECT_EQ(online.user("me")->get("DisplayName"), "Ada");
  EXPECT_EQ(online.user("me")->get("AvtarPic"), "4");
  EXPECT_TRUE(online.user("you"));
  EXPECT_FALSE(online.user("lost") || online.user("x"));  // an element without an id ends the batch
  EXPECT_EQ(online.OnlineUserList_Map.at("you"), "1000");

  // A team update is the whole team, so Member, which it lacks, has to go. Merging would keep
  // members who have left.
  AndroidJNI::LBTeamUpdateDetails({{"t", {{"TeamID", "t"}}}, {"u", {{"TeamID", "u"}}}});
  EXPECT_FALSE(online.team("t")->has("Member"));
  const int before = online.changes;
  // The empty id ends the batch here too, so "t" goes and "u" stays.
  AndroidJNI::LBTeamRemoveDetails({"t", "", "u"});
  EXPECT_FALSE(online.team("t"));
  EXPECT_TRUE(online.team("u") && online.changes > before);
  EXPECT_FALSE(online.isTeamMAPUpdating || online.isUserMAPUpdating);
}

TEST_F(OnlineTest, JoiningAndLeavingWriteBothSidesAndTellTheTeam) {
  online.LBUserDetailsNew["you"] = {{"ID", "you"}, {"DisplayName", "Bob"}};
  LBJoinTeam("t", "you");
  // The member count goes from 1 to 2, and the newcomer's name is written along with it.
  EXPECT_EQ(sent("LBSubmitTeam", 3), Texts{"2,Bob"});
  EXPECT_EQ(sent("LBSubmitScore", 3), Texts{"t,0,0,0,0,0"});
  LBRemoveMemberFromTeam("t", "you");  // thrown out by us: it is they who left
  EXPECT_EQ(sent("LBChatSendMsg", 1), (Texts{"you", "you"}));
  EXPECT_EQ(sent("LBChatSendMsg", 3), (Texts{"joined the team....", "left the team...."}));
  EXPECT_EQ(sent("LBUpdateUser", 1), Texts{"TeamID,CoLeader,LastUpdateTime"});
  EXPECT_TRUE(key::isUserLeave);

  host::reset();
  // Twelve values are given but thirteen names go out: the last is the founder's own id, since a
  // team keeps its members as fields named by their ids.
  LBCreateTeam({"me", "Ada", "Cooks", "1", "", "", "", "", "", "", "", ""});
  EXPECT_EQ(count(sent("LBSubmitTeam", 2).at(0)), 13u);
  EXPECT_TRUE(sent("LBSubmitTeam", 2)[0].ends_with("TeamRequest,me"));
  LBRemoveTeam("t");
  // Founding writes the new team into the player's record, and removing the team sets his two team
  // fields to 0. Each update ends with the time.
  EXPECT_EQ(sent("LBUpdateUser", 2), (Texts{"me,1000", "0,0,1000"}));

  // Member already says 50, but the team has 49 player fields and still takes one more. The fields
  // decide, and the fiftieth makes it full.
  Record full{{"TeamID", "full"}, {"Member", "50"}};
  for (int i = 0; i < 49; ++i) full["player" + std::to_string(i)] = "";
  online.LBTeamDetailsNew["full"] = full;
  EXPECT_TRUE(IsFBTeamAvailable("full"));
  online.LBTeamDetailsNew["full"]["one more"] = "";
  EXPECT_FALSE(IsFBTeamAvailable("full") || IsFBTeamAvailable("none"));
}

TEST_F(OnlineTest, ChatsHandOverWhatIsNew) {
  AndroidJNI::LBChatDetails({{"you", {{"3", "c"}, {"1", "a"}}}});
  // Messages are ordered by their key, not by arrival, so "1" comes ahead of "3".
  EXPECT_EQ(LBTChatTemp.begin()->second, (Message{"you", "a"}));
  IsChatUpdateInBox = false;
  AndroidJNI::LBChatUpdateDetails({{"you", {{"3", "changed"}}}});  // known messages don't change
  EXPECT_FALSE(IsChatUpdateInBox);
  EXPECT_TRUE(online.OnlineUserList_Map.empty());
  AndroidJNI::LBChatUpdateDetails({{"you", {{"2", "b"}}}, {"", {{"4", "d"}}}});
  // The temporary map holds just what the last update added, while the full one has grown to three
  // messages. The row without a user adds nothing.
  EXPECT_EQ(LBTChatTemp, (Messages{{"2", {"you", "b"}}}));
  EXPECT_EQ(LBTChatDetailsNew.size(), 3u);
  EXPECT_EQ(online.OnlineUserList_Map.size(), 1u);

  // Unlike chat messages, a heart request under a known key is replaced, so "given" takes the
  // place of "ask".
  for (const char* text : {"ask", "ask", "given"}) AndroidJNI::LBGLBChatReadAllHeartReqest({{"you", {{"1", text}}}});
  EXPECT_EQ(LBGLBChatHeartRequest, (Messages{{"1", {"you", "given"}}}));
}

TEST_F(OnlineTest, WhatWasSaidBeforeMakesNobodyOnline) {
  const AndroidJNI::Rows old{{"you", {{"1", "a"}}}}, fresh{{"you", {{"2", "b"}}}};
  // The first answer after listening to a room brings its past, so its writers don't count as
  // online. Changing to "u" must begin this anew, although the message is the same.
  for (const char* room : {"t", "u"}) {
    LBStartTeamChatListner(room);
    LBPRSNLStartChatListner(room);
    AndroidJNI::LBChatUpdateDetails(old);
    AndroidJNI::LBPRSNLChatUpdateDetails(old);
    EXPECT_TRUE(online.OnlineUserList_Map.empty()) << room;
  }
  AndroidJNI::LBPRSNLChatUpdateDetails(fresh);
  EXPECT_TRUE(online.OnlineUserList_Map.contains("you"));
}

TEST_F(OnlineTest, TheHostListensToTheRoomThatWasAskedForLast) {
  // Asking again for the room already listened to makes no second call; another room does.
  for (const char* room : {"t", "t", "u"}) LBStartTeamChatListner(room);
  EXPECT_EQ(sent("LBStartTeamChatListner", 0), (Texts{"t", "u"}));
  teamChat = {};  // another run
  LBStartTeamChatListner("u");
  EXPECT_EQ(sent("LBStartTeamChatListner", 0).size(), 3u);
  // Without a sign-in, sending a personal message must not start the listener.
  account.isSignIn = false;
  LBPRSNLChatSendMsg("r", "hello", "me");
  EXPECT_TRUE(host::calls("LBPRSNLStartChatListner").empty());
}

TEST_F(OnlineTest, NobodysPictureTakesTheirPlace) {
  const std::string folder = testing::TempDir() + "photos/", longId(100, 'x');
  files::setWritablePath(folder);
  for (const std::string& id : {std::string("you-1_a"), longId}) {  // named as earlier versions did
    ASSERT_TRUE(files::write(folder + id + "_Photo.png", "x"));
    // Letters, digits, "-" and "_" stay as they are in the file name, and an id of 100 characters
    // still fits. The social photo is looked up apart from the account's, so the same id finds
    // nothing there.
    EXPECT_EQ(profilePhoto(id, Photo::Account), folder + id + "_Photo.png");
    EXPECT_EQ(profilePhoto(id, Photo::Social), "");
  }
  // Each of these would end up at a file made above if odd characters were turned into "_" or a
  // long id were cut at 100.
  for (const std::string& other : {std::string("you-1.a"), std::string("you-1/a"), longId + "y", std::string()})
    EXPECT_EQ(profilePhoto(other, Photo::Account), "") << other;
  // A record may name any login id, so naming another player's account id must not fetch his
  // photo; the numbered avatar is shown instead.
  online.LBUserDetailsNew["evil"] = {{"ID", "evil"}, {"FBLoginID", "you-1_a"}};
  EXPECT_EQ(IsProfilePicAvailable("evil", 12), "FB_AvtarPIC12.png");

  // The dots and the slash are written as %2E and %2F, which keeps the name inside the folder.
  ASSERT_TRUE(files::write(folder + "%2E%2E%2Fsecret_Photo.png", "x"));
  EXPECT_EQ(profilePhoto("../secret", Photo::Account), folder + "%2E%2E%2Fsecret_Photo.png");  // never outside
  std::filesystem::remove_all(folder);
}

TEST_F(OnlineTest, ALargePhotoIsMadeSmallBeforeItIsShown) {
  const std::string folder = testing::TempDir() + "large/";
  files::setWritablePath(folder);
  for (const char* user : {"gone", "torn", "you"}) {  // an older version has kept them
    online.LBUserDetailsNew[user] = {{"ID", user}};
    ASSERT_TRUE(Surface(1400, 600).savePng(folder + user + "_Photo.png"));
  }
  // Keeps the first 100 bytes, so the picture breaks off and can't be read.
  files::write(folder + "torn_Photo.png", files::read(folder + "torn_Photo.png", 100));
  const auto shown = [](const char* user) { return IsProfilePicAvailable(user, 13); };
  // The photo is prepared while the game runs, so the avatar is shown until it is ready. Each try
  // sleeps 5 ms and runs the game for a moment, up to 2000 times, which bounds the wait. Both
  // sides shrink to a quarter: 1400 by 600 becomes 350 by 150.
  const auto awaitPhoto = [&](const char* user) {
    for (int i = 0; i < 2000 && shown(user) == "FB_AvtarPIC13.png"; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
      run(0.02f);
    }
    EXPECT_EQ(pictures::find(shown(user))->size, (Size{350, 150}));
  };
  for (const char* user : {"gone", "torn", "you"}) EXPECT_EQ(shown(user), "FB_AvtarPIC13.png");
  // The record disappears while its photo is still awaited, so the result must not be relied on
  // when the player comes back.
  online.LBUserDetailsNew.erase("gone");
  awaitPhoto("you");
  online.LBUserDetailsNew["gone"] = {{"ID", "gone"}};
  for (const char* user : {"gone", "torn"}) EXPECT_EQ(shown(user), "FB_AvtarPIC13.png");
  ASSERT_TRUE(Surface(1400, 600).savePng(folder + "torn_Photo.png"));
  sysclock::advance(3600);  // what has failed is tried again, also in a game that runs on
  awaitPhoto("torn");
  std::filesystem::remove_all(folder);
}

TEST_F(OnlineTest, NumbersThatOthersWriteLeaveRoomForSums) {
  constexpr int room = 10000;
  // The first two texts are the ends of a 32-bit int and the third lies beyond it. Whatever is
  // read must stay more than 10000 from either end, so that adding a smaller amount can't
  // overflow.
  for (const char* text : {"2147483647", "-2147483648", "99999999999"}) {
    const int number = Record{{"Helps", text}}.number("Helps");
    EXPECT_TRUE(number < std::numeric_limits<int>::max() - room && number > std::numeric_limits<int>::min() + room);
  }
}

}  // namespace
