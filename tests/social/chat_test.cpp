/*
 * Checks how chat messages become entries and what the chat panel lets a player do with them. The
 * Entries tests hand entriesOf a map from a time, written as text, to a sender and his words. The
 * ChatTest ones put such messages into teamChat or globalChat, or deliver them through AndroidJNI,
 * then open a popup around the panel, press its buttons and read the recorded host calls. A heart
 * notice names its request by sender and time, so these two have to survive on the whole way.
 */
#include <algorithm>
#include <memory>
#include <utility>

#include "bridge/host.h"
#include "bridge/reports.h"
#include "bridge/state.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/ui/rows.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "save/online.h"
#include "social/chat/entries.h"
#include "social/chat/panel.h"
#include "social/services.h"
#include "tests/social/social_test.h"

namespace {

TEST(Entries, OnlyWhatTheGameSaysThereIsMoreThanText) {
  struct Case {
    const char* text;
    // The kinds expected for the same text in the team chat and in the global one.
    Entry::Kind team, elsewhere;
  };
  using enum Entry::Kind;
  // A command has to fit exactly: words after a heart request or before a gift make it plain text.
  // Only a gift may go on, with the IDs of those who have claimed it.
  for (const auto& [text, team, elsewhere] :
       {Case{"joined the team....", Joined, Text}, Case{"Leader has left the team....", Left, Text},
        Case{"Requesting hearts....", HeartRequest, HeartRequest}, Case{"Requesting teamjoin....", Text, Invitation},
        Case{"Pass Purchased Active....bert,", Gift, Text}, Case{"free: Pass Purchased Active....", Text, Text},
        Case{"Requesting hearts.... and more", Text, Text}, Case{"Heart Sent", Text, Text},
        Case{"Heart Sent(anna){", Text, Text}}) {
    const Messages messages{{"1764590400", {"anna", text}}};
    EXPECT_EQ(entriesOf(Chat::Team, messages).at(0).kind, team) << text;
    EXPECT_EQ(entriesOf(Chat::Global, messages).at(0).kind, elsewhere) << text;
  }
  // An ID with brackets of its own would blur a notice of the form Heart Sent(id){time}, so such a
  // sender's request stays text.
  EXPECT_EQ(entriesOf(Chat::Team, {{"1", {"an(na){1}", "Requesting hearts...."}}}).at(0).kind, Text);
  // Here a notice counts wherever it stands in the text, which is stricter than the sorting into
  // kinds above.
  EXPECT_TRUE(isCommand("well: Heart Sent(anna){101}"));
  EXPECT_FALSE(isCommand("I sent you a heart"));
}

TEST(Entries, AHeartCountsOnceForEachSenderAndNeverForOneself) {
  // The notices point at anna's request of 101. Dora and bert count, bert's second one doesn't,
  // anna can't help herself, and carl names himself. Notices make no entries of their own, which
  // leaves the greeting and the request.
  Messages messages{{"099", {"dora", "Heart Sent(anna){101}[team]"}},  // her clock is slow
                    {"100", {"anna", "hi"}},
                    {"101", {"anna", "Requesting hearts...."}},
                    {"102", {"bert", "Heart Sent(anna){101}[team]"}},
                    {"103", {"bert", "Heart Sent(anna){101}[team]"}},
                    {"104", {"anna", "Heart Sent(anna){101}[team]"}},
                    {"105", {"carl", "Heart Sent(carl){101}[team]"}}};
  const std::vector<Entry> entries = entriesOf(Chat::Team, messages);
  ASSERT_EQ(entries.size(), 2u);
  // Helpers stand in the order of the message times, and a notice dated before its request still
  // counts.
  EXPECT_EQ(entries[1].helpers, (std::vector<std::string>{"dora", "bert"}));
  // Her request goes and the farewell comes, so the number stays at 2.
  messages["106"] = {"anna", "left the team...."};
  EXPECT_EQ(entriesOf(Chat::Team, messages).size(), 2u);  // without her request
}

TEST(Entries, NobodysClockHidesAMessage) {
  constexpr int now = 1764590400, day = 86400, said = 30;
  // That is 1764590400 + 259200 = 1764849600, three days ahead of the other messages.
  const std::string wish = std::to_string(now + 3 * day);  // by her clock
  Messages messages{{wish, {"dora", "Requesting hearts...."}},
                    {std::to_string(now + 1), {"bert", "Heart Sent(dora){" + wish + "}"}}};
  for (int i = 0; i < said; ++i) messages[std::to_string(now - i)] = {"anna", "hi"};
  struct Reader {
    const char* clock;
    int days;
    bool isAuto;
  };
  // Whatever the reader's own clock says, all 30 greetings must be there, and the request dated
  // ahead must keep its key and its helper.
  for (const auto& [clock, days, isAuto] :
       {Reader{"right", 0, true}, Reader{"right, by hand", 0, false}, Reader{"behind", -3, false},
        Reader{"far behind", -3000, false}, Reader{"ahead", 9, false}})
    for (const Chat chat : {Chat::Team, Chat::Global, Chat::Personal}) {
      SCOPED_TRACE(clock);
      sysclock::freeze(now + days * double(day));
      device.IsDeviceTimeAuto = isAuto;
      const std::vector<Entry> entries = entriesOf(chat, messages);
      EXPECT_EQ(std::ranges::count(entries, "hi", &Entry::text), said);
      const auto hers = std::ranges::find(entries, wish, &Entry::key);
      ASSERT_NE(hers, entries.end());
      EXPECT_EQ(hers->helpers, std::vector<std::string>{"bert"});
    }

  sysclock::freeze(now);
  device.IsDeviceTimeAuto = true;
  // With a clock that is right and set automatically, 1100 messages from a year ahead must neither
  // push out the 30 greetings nor stand below them.
  for (int i = 0; i < 1100; ++i) messages[std::to_string(now + 365 * day + i)] = {"evil", "first"};
  for (const Chat chat : {Chat::Team, Chat::Global}) {
    const std::vector<Entry> entries = entriesOf(chat, messages);
    EXPECT_EQ(std::ranges::count(entries, "hi", &Entry::text), said);
    EXPECT_EQ(entries.back().text, "hi");
  }
}

// A bare popup to hold the panel, which wants a popup as well as a room. The room is stored after
// the Popup part is constructed, so build must not run before the constructor is through.
struct Hall : Popup {
  explicit Hall(Room room) : Popup({.name = ""}), room(std::move(room)) {}
  void build() override { chat = mainLayer->add<ChatPanel>(0, -1, *this, room); }
  const Room room;
  ChatPanel* chat = nullptr;
};

struct ChatTest : SignedInTest {
  void SetUp() override {
    SignedInTest::SetUp();
    enter();
  }
  // Apart from SetUp because a test that starts the game anew has to fill the records a second
  // time.
  void enter() {
    signIn();
    for (const char* user : {"me01", "anna", "bert"})
      online.LBUserDetailsNew[user] = {{"ID", user}, {"DisplayName", user}, {"ReachLevel", "1"}, {"TeamID", "me01"}};
    // Bert's own record names this team, but the team doesn't list him. The gift test needs this
    // difference.
    online.LBTeamDetailsNew["me01"] = {{"TeamID", "me01"}, {"Member", "2"}, {"me01", "me01"}, {"anna", "anna"}};
  }
  void open(Chat chat) {
    screen->removeChildren();
    openPopup<Hall>(screen, 10, 5, Room{chat, chat == Chat::Global ? "" : "me01"});
    run(0.5f);
  }
};

TEST_F(ChatTest, HelpingBringsCoinsOnceForEachRequest) {
  teamChat.details = {{"1764590400", {"anna", "Requesting hearts...."}}};
  open(Chat::Team);
  play("press Send\nrun 1");
  EXPECT_EQ(timesSent("LBChatSendMsg"), 0u);  // without a life of one's own
  SET_INFHeartTimer(15);                      // he has endless ones
  play("run 2\npress Send\nrun 1");
  EXPECT_EQ(getCoin(), 500);
  // Endless lives let him help while he owns none, and the count stays at 0.
  EXPECT_EQ(getHearts(), 0);
  ASSERT_EQ(timesSent("LBChatSendMsg"), 1u);
  EXPECT_EQ(host::calls("LBChatSendMsg")[0].arguments.back(), "Heart Sent(anna){1764590400}[me01]");
  forgetRun();  // and the notice got lost
  // The old layer dies with its scene, so screen must point to a new one before anything is opened
  // on it.
  director::replace(std::make_unique<Scene>());
  screen = director::scene()->add<Layer>();
  enter();
  teamChat.details = {{"1764590400", {"anna", "Requesting hearts...."}}};
  open(Chat::Team);
  // The chat no longer holds his notice, so the game must remember the help by itself. Otherwise
  // he could press Send again for another 500 coins.
  EXPECT_TRUE(sees("Sent"));
}

TEST_F(ChatTest, WhoWritesInTheSameSecondAsAnotherIsHeardToo) {
  open(Chat::Team);
  INCHearts(1);
  // Both messages have the time 1764590400, so a map by time alone would lose one. The second
  // round must not add them again.
  for (int i = 0; i < 2; ++i)  // the store may say it again
    AndroidJNI::LBChatUpdateDetails(
        {{"bert", {{"1764590400", "Good evening"}}}, {"anna", {{"1764590400", "Requesting hearts...."}}}});
  run(1);
  EXPECT_TRUE(sees("Good evening"));
  play("press Send\nrun 1");
  // However the game tells the two apart, the notice has to carry the time that the store knows.
  EXPECT_EQ(host::calls("LBChatSendMsg").at(0).arguments.back(), "Heart Sent(anna){1764590400}[me01]");
  const std::string gift = "Pass Purchased Active....";
  AndroidJNI::LBChatUpdateDetails({{"bert", {{"1764590401", "Hello!"}}}, {"anna", {{"1764590401", gift}}}});
  play("run 1\npress Claim\nrun 1");
  // Claiming rewrites the sender's message under its own time, with the claimer's ID and a comma
  // put after the text.
  EXPECT_EQ(host::calls("LBChatUpdateKey").at(0).arguments,
            (DataSave::Texts{"me01", "anna", "1764590401", gift + "me01,"}));
  const std::string ask = "Requesting hearts....";
  AndroidJNI::LBChatUpdateDetails({{"bert", {{"1764590402", ask}}}, {"anna", {{"1764590402", ask}}}});
  play("run 1\npress Send\nrun 1\npress Send\nrun 1");
  // One heart from before and one for each of the two requests of the same second.
  EXPECT_EQ(timesSent("LBChatSendMsg"), 3u);
}

TEST_F(ChatTest, GiftsComeFromMembersOnce) {
  const std::string gift = "Pass Purchased Active....";
  // Of the three gifts just the middle one can be claimed: the first is in the stored list, and
  // bert isn't on the team's list. That makes 250 coins, once.
  teamChat.details = {{"1764590399", {"anna", gift}}, {"1764590400", {"anna", gift}}, {"1764590401", {"bert", gift}}};
  store::set("ChatRewards", ",0-1764590399");  // by an older game
  open(Chat::Team);
  play("press Claim\nrun 1");
  EXPECT_EQ(getCoin(), 250);
  EXPECT_EQ(teamChat.details["1764590400"].text, gift + "me01,");
  EXPECT_FALSE(sees("Claim"));
  // The ID is gone from the text, so only what this phone remembers can still stop a second claim.
  teamChat.details["1764590400"].text = gift;  // she takes it back
  teamChat.updateInBox = true;
  run(1);
  EXPECT_TRUE(sees("Claimed"));
}

TEST_F(ChatTest, NobodyTypesWhatOnlyTheGameMaySay) {
  open(Chat::Global);
  play("press Chat\nrun 0.5\ntap 565 101\ntype Heart Sent(me01){1}\npress Send\nrun 0.5");
  EXPECT_EQ(timesSent("LBGLBChatSendMsg"), 0u);
  // The list holds team IDs, each with a comma after it. A blocked player gets a message, and his
  // request isn't sent.
  online.LBUserDetailsNew["me01"]["BlockStatus"] = "me01,";
  open(Chat::Team);
  play("press Request\nrun 1");
  EXPECT_EQ(timesSent("LBChatSendMsg"), 0u);
  EXPECT_TRUE(sees("You have been blocked by leader."));
}

TEST_F(ChatTest, TheWorstThatOthersSendIsText) {
  const std::string endless(100000, 'x');
  online.LBUserDetailsNew["bare"] = {};
  online.LBUserDetailsNew["odd1"] = {{"DisplayName", endless},
                                     {"AvtarPic", "99999999999"},
                                     {"AvtarFrame", "-7"},
                                     {"LBGender", "../../x"},
                                     {"TeamID", endless}};
  // Raised before each message, so the 15 of them get keys of their own, from 1764590401 to
  // 1764590415.
  int time = 1764590400;
  for (const std::string& text : {endless, "Heart Sent(" + endless, "Pass Purchased Active....," + endless,
                                  std::string("\n\n\n%s%n"), std::string("Requesting teamjoin....")})
    for (const char* user : {"bare", "odd1", "nobody"}) globalChat.details[std::to_string(++time)] = {user, text};
  globalChat.details["no time"] = {"odd1", "Requesting hearts...."};
  open(Chat::Global);
  // The sender without a record wrote five messages, yet his data is asked for once.
  EXPECT_EQ(timesSent("LBGetSpecificUserData"), 1u);
  play("press View\nrun 1");
  EXPECT_TRUE(sees("Team dosn't exist right now!"));
  // Nothing in these texts may bring coins or lives.
  EXPECT_EQ(getCoin() + getHearts(), 0);
}

TEST_F(ChatTest, AWordThatIsLongerThanALineIsBroken) {
  // Each has 30 letters, and the 31st must go to the next line. The Russian letters take two bytes
  // each in UTF-8, so counting bytes would break the line after 15.
  const std::string latin(30, 'x'), russian = "приветприветприветприветпривет";
  globalChat.details = {{"1764590400", {"anna", latin + "x"}}, {"1764590401", {"bert", russian + "п"}}};
  open(Chat::Global);
  EXPECT_TRUE(sees(latin + "\nx"));
  EXPECT_TRUE(sees(russian + "\nп"));
}

TEST_F(ChatTest, OfAThousandMessagesOnlyThoseInSightAreBuilt) {
  for (int i = 0; i < 5000; ++i) teamChat.details[std::to_string(1764590400 + i)] = {i % 2 ? "anna" : "me01", "hello"};
  open(Chat::Team);
  size_t rows = 0;
  // Goes from the popup to its main layer and on to the panel, which must be the first child
  // there. The list is found among the panel's parts by its type.
  for (const Node* part : screen->children()[0]->child("MainLayer")->children()[0]->children())
    if (const auto* list = dynamic_cast<const RowList*>(part)) rows = list->inner()->childCount();
  // Also fails if no list was found, as rows is then still 0.
  EXPECT_GT(rows, 2u);
  EXPECT_LT(rows, 30u);
}

TEST_F(ChatTest, TheLeaderLetsPlayersIn) {
  Record& team = online.LBTeamDetailsNew["me01"];
  team["TeamRequest"] = "bert,late,";
  online.LBUserDetailsNew["bert"]["TeamID"] = "0";
  // With me01 and anna that makes 50 members, which is full. Erasing one leaves 49 and room for
  // bert.
  for (int i = 0; i < 48; ++i) team["member" + std::to_string(i)] = "";
  open(Chat::Team);
  play("press Yes\nrun 1");
  EXPECT_TRUE(sees("This Team is Full!"));
  team.erase("member0");
  play("press Yes\nrun 1");
  EXPECT_EQ(timesSent("LBSubmitTeam"), 1u);
  // Bert is off the list once he is let in, while a player without a record has to wait until his
  // data comes.
  EXPECT_EQ(team.get("TeamRequest"), "late,");  // nobody knows that one yet
  online.LBUserDetailsNew["late"] = {{"DisplayName", "late"}, {"TeamID", "team2"}};
  // Tells the panel that the records have changed, so that it looks at the request again.
  ++online.changes;
  play("run 1\npress Yes\nrun 1");
  EXPECT_TRUE(sees("late has already joined another team."));
  EXPECT_EQ(timesSent("LBSubmitTeam"), 1u);
  // When the last request is settled the field becomes "0" and not an empty text.
  EXPECT_EQ(team.get("TeamRequest"), "0");
}

}  // namespace
