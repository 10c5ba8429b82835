/*
 * Covers the news feed with its tabs, the goods and lives that are collected there, and the list
 * of other games. The tests put goods, chat messages or event doors in place first and then open a
 * tab, which is driven by touches and judged by its texts and by the stored amounts. The
 * connection and the cloud are played by the test itself: host::answer() says whether there is
 * internet, and the read callbacks are called by hand.
 */
#include "bridge/host.h"
#include "bridge/keys.h"
#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/news/other_games.h"
#include "hub/news/redeem.h"
#include "hub/news/rewards.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "social/services.h"
#include "tests/hub/hub_test.h"

namespace {

class NewsTest : public HubTest {
 protected:
  // The value is handed to the screen as its argument, so the order has to match the tabs of the
  // feed.
  enum Tab { Lives, News, Rewards, Events };

  void SetUp() override {
    HubTest::SetUp();
    host::answer("isInternetConnected", true);
  }
  // Shows the feed directly on the screen, without a map or panel; the short run lets it build its
  // rows.
  void open(Tab tab) {
    feed = screens::open(screens::NewsFeed, {.parent = screen, .argument = tab});
    run(0.6f);
  }
  // Gives the player the id me01, to which the gifts below are addressed, and a record for anna,
  // whose display name the mailbox shows in place of her id.
  void signIn() {
    account.isSignIn = true;
    account.UserID = "me01";
    online.LBUserDetailsNew["me01"] = {{"ID", "me01"}};
    online.LBUserDetailsNew["anna"] = {{"ID", "anna"}, {"DisplayName", "Anna"}};
  }

  // The feed opened last. After remove() it must not be used until open() has set it again.
  Node* feed = nullptr;
};

// ---- goods to collect

TEST_F(NewsTest, GoodsAreCollectedOnce) {
  INCRedeemCoin(250);
  INCRedeemDiamond(7);
  addRedeemBooster(7, 2);
  addRedeemBooster(booster::Candy, 50);  // no more than the store holds, and without a row
  open(News);
  // Coins, diamonds and boosters after each round: the first Collect brings the 2 boosters, the
  // second the 7 diamonds, the third the 250 coins.
  const std::string wanted[] = {"0 0 2", "0 7 2", "250 7 2"};
  for (const std::string& wealth : wanted) {
    play("drag 400 120 400 520 0.2\nrun 1\npress Collect\nrun 0.1");
    const std::string now = format("%d %d %d", getCoin(), getDiamond(), Common::getBoosterCount(booster::AutoServe));
    EXPECT_EQ(now, wealth);
    // This press comes 0.1 seconds after the last one and must bring nothing. If it did, the next
    // round would find two goods more instead of one.
    play("press Collect\nrun 2.5");  // too soon
  }
  EXPECT_FALSE(sees("Collect"));
  EXPECT_EQ(getRedeemCoin() + getRedeemDiamond() + getRedeemBoosterCount(booster::AutoServe), 0);
  // Taking 10 from an empty store has to stop at zero, not go below it.
  DECRedeemCoin(10);
  decRedeemBooster(7, 10);
  EXPECT_EQ(getRedeemCoin() + getRedeemBoosterCount(booster::AutoServe), 0);
}

TEST_F(NewsTest, TheCloudBringsNothingBack) {
  // Plays one whole read from the cloud: it is asked for again, the answer for me01 is handed in,
  // and the done callback runs until no read is open.
  const auto read = [](int coins) {
    DataSave::readAgain();
    DataSave::getDataResult("me01", "GlobalData", {"RedeemCoin"}, {coins});
    while (cloud.reads > 0) DataSave::readDataAllDoneCalback();
  };
  for (const bool signedIn : {false, true}) {  // but nothing was read in this run
    account.isSignIn = signedIn;
    key::RedeemCoin = 250;
    // The coins are spent here while the cloud still holds 250. The first read brings that old
    // amount and must not restore it; the later reads of 100 and 0 are taken as they come.
    DECRedeemCoin(250);
    signIn();
    read(250);
    EXPECT_EQ(getRedeemCoin(), 0) << signedIn;
    read(100);  // a new gift: the cloud has heard of the other one
    EXPECT_EQ(getRedeemCoin(), 100) << signedIn;
    read(0);  // collected on another phone
    EXPECT_EQ(getRedeemCoin(), 0) << signedIn;
    // Forgets what the cloud has told, so that the second round also spends its coins before a
    // first read.
    cloud.known = false;
  }
}

// ---- lives

TEST_F(NewsTest, LivesAreAcceptedWhileThereIsRoom) {
  signIn();
  open(Lives);
  run(2);
  EXPECT_TRUE(sees("Your Mail Box is empty"));
  // Two gifts for me01 under different keys, so that one is left in the mailbox when the other has
  // been accepted.
  globalChat.heartRequest = {{"1764590400", {"anna", "Heart Sent(me01){8}"}},
                             {"1764590401", {"anna", "Heart Sent(me01){9}"}}};
  run(0.6f);
  EXPECT_TRUE(sees("Anna"));
  play("press Accept\nrun 2");
  EXPECT_EQ(getHearts(), 1);
  EXPECT_EQ(MailData.size(), 1u);
  // One life and these four make five, which is full. The second gift is refused with a message
  // and stays in the mailbox.
  INCHearts(4);
  play("press Accept\nrun 1");
  EXPECT_TRUE(sees("Your heart is full"));
  EXPECT_EQ(MailData.size(), 1u);
  host::answer("isInternetConnected", false);
  // Now there is room again but no connection, so the press leaves the lives at 4.
  DECHearts(1);
  play("run 1\npress Accept\nrun 2");
  EXPECT_EQ(getHearts(), 4);
}

// ---- events

TEST_F(NewsTest, RewardsAreListedAndMarked) {
  for (const int event : {event::SpinWheel, event::CookPass})
    replaceEvent({.event = event, .waiting = [] { return true; }});
  open(Rewards);
  EXPECT_TRUE(sees("Cook Pass"));
  EXPECT_FALSE(sees("Spin"));  // not yet at this level
  EXPECT_TRUE(hasRewards());
  // The wheel still says that a reward waits, but the player is at level 1 and its event is not
  // open to him. So it must not count once the pass has nothing to give.
  replaceEvent({.event = event::CookPass});
  EXPECT_FALSE(hasRewards());
}

TEST_F(NewsTest, RunningEventsAreListedUntilTheyAreKnown) {
  bool isNew = true;
  // The door holds isNew by reference, so changing the variable below is enough to change its
  // answer.
  replaceEvent(
      {.event = event::LikeFever, .popup = [] { return int(screens::LikeFever); }, .isNew = [&] { return isNew; }});
  setEventActive(event::LikeFever, true);
  setTimerStatus(eventSlot(event::LikeFever), true);
  open(Events);
  EXPECT_TRUE(sees("Like Fever"));
  feed->remove();
  isNew = false;
  open(Events);
  EXPECT_TRUE(sees("No new message available!"));
}

// ---- other games

std::string namesOf(const OtherGames& sections) {
  // Writes one line for each section, with the package of a game in brackets; a game that has
  // neither name nor package becomes "()".
  std::string all;
  for (const auto& [section, games] : sections) {
    all += section + ":";
    for (const OtherGame& game : games) all += " " + game.name + "(" + game.package + ")";
    all += "\n";
  }
  return all;
}

TEST_F(NewsTest, OtherGamesInTheirSections) {
  EXPECT_TRUE(keepOtherGames(R"([
    {"id": "1", "section_id": "2_New", "app_name": "A", "package_name": "com.a"},
    {"id": "2", "section_id": "1_Old", "app_name": "B"},
    {"id": "3", "section_id": "2_New", "app_name": "us", "package_name": "com.quelbrin.marrowvale"},
    {"id": "4", "section_id": "2_New", "app_name": "C", "package_name": "com.c&x=/../1"},
    {"id": "../5", "section_id": "2_New", "app_name": "D"}, {"id": 6, "section_id": "2_New"},
    {"id": "7", "section_id": "2"}, {"id": "8"}, "9", null, [10],
    {"id": "11", "section_id": "2_New", "app_name": 11, "app_icon_url": {}}])"));
  // Sections are sorted, so 1_Old comes first although it was read second. B has no package and C
  // one with characters that don't belong there, so both keep empty brackets. The entry named us
  // is left out, as are D with a path for its id, the section without a name after its number, and
  // the items that are no objects.
  const std::string games = "1_Old: B()\n2_New: A(com.a) C() ()\n";
  EXPECT_EQ(namesOf(otherGames()), games);
  // Nothing, an object, a list cut short, a web page and 1048576 open brackets: each is refused
  // and the list kept before stays as it was.
  for (const std::string& broken : {std::string(), std::string("{}"), std::string("[{\"id\": "), std::string("<html>"),
                                    std::string(1 << 20, '[')}) {
    EXPECT_FALSE(keepOtherGames(broken));
    EXPECT_EQ(namesOf(otherGames()), games);
  }
}

TEST_F(NewsTest, AGameOpensItsPageUnlessTheFingerDrags) {
  std::string list;
  // Spreads the games over four sections, as 1 + i / 4 gives 1 for games 1 to 3, 2 for 4 to 7, 3
  // for 8 to 11 and 4 for game 12.
  for (int i = 1; i <= 12; ++i)
    list += format(R"(%s{"id": "%d", "section_id": "%d_Games", "app_name": "Game %d", "package_name": "com.g%d"})",
                   i > 1 ? "," : "", i, 1 + i / 4, i, i);
  ASSERT_TRUE(keepOtherGames("[" + list + "]"));
  screens::open(screens::OtherGames, {.parent = screen});
  play("press Button\nrun 3");
  ASSERT_TRUE(director::scene()->child(screens::OtherGamesList));  // where the back key finds it
  // Sets the flag and tells whether the touch has cleared it, which stands for leaving the game.
  const auto leaves = [&](const char* touch) {                     // for the store
    key::IsOpenAdNeedToDisplay = true;
    play(touch);
    return !key::IsOpenAdNeedToDisplay;
  };
  EXPECT_FALSE(leaves("drag 250 300 250 500 0.3\nrun 1"));
  EXPECT_FALSE(leaves("drag 250 500 250 300 0.3\nrun 1"));
  EXPECT_FALSE(leaves("drag 250 500 150 500 0.3\nrun 1"));
  // Two of the drags began at this same point, so it was their movement that kept the page shut,
  // not their place.
  EXPECT_TRUE(leaves("tap 250 500"));
}

}  // namespace
