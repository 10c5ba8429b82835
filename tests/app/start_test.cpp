/*
 * Launches the game on an empty save and follows its start: first supplies, title, sign-in,
 * pending rewards, the warning about an unsaved game, and time spent away. SetUp only launches;
 * the tests let the start run, usually for 1.6 seconds, before they look at its results. Reopening
 * drops the scene and the session but keeps the store, which separates what is saved from what was
 * merely in memory. The title tests build on this to begin as a returning player.
 */
#include <chrono>

#include "app/application.h"
#include "app/defaults.h"
#include "bridge/host.h"
#include "bridge/reports.h"
#include "bridge/state.h"
#include "core/account.h"
#include "core/analytics.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/session.h"
#include "core/sound.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "hub/panel/panel.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "tests/game.h"

namespace {

struct StartTest : GameTest {
  void SetUp() override {
    // GameTest::SetUp isn't called: freshGame and a real launch take its place, so the start
    // sequence is still ahead when a test begins.
    freshGame();
    application::launch({1136, 640});
  }
  // The game is closed and opened again: only what is saved stays.
  void reopen() {
    director::reset();
    // Without this, values the earlier run had in memory could pass for saved ones.
    session = {};
    application::launch({1136, 640});
  }
  void deleteGame() {
    account.UserID = "me";
    // The host's answer is prepared in advance, so it has to be set before the removal that asks
    // for it.
    host::answer("removeAllDocuments", true);
    DataSave::RemoveAllDataFromServer();
    DataSave::RestarGame();
  }
};

TEST_F(StartTest, ANewPlayerGetsSuppliesAndGoesStraightIntoPlay) {
  play(R"(
    run 1.6
    expect HGameCoin 800
    expect HGameDiamond 50
    expect HGameHearts 5
    expect BoosterCount_5000 3
    expect BoosterCount_5001 3
    expect BoosterCount_5002 3
    expect TouchModeTap 2
    expect setPlayerName User
    expect HsetTruckStatus_1 1
    expect HsetTruckStatus_2 0
    expect TruckLevels_41 40
    run 0.3)");
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
  EXPECT_EQ(current.WhichLevel, 1);
}

TEST_F(StartTest, AReturningPlayerSeesTheTitleAndKeepsWhatIsSaved) {
  play("run 1.6\nset HGameCoin int 12\nset BoosterCount_5000 int 1\nset HsetReachLevel_1 int 2");
  reopen();
  play("run 1.6\nexpect HGameCoin 12\nexpect BoosterCount_5000 1");
  // The title isn't up after 1.6 seconds but is after 2.2, the time TitleTest::SetUp waits for.
  EXPECT_FALSE(sees("MainScreen_BG.png"));
  play("run 0.6");
  EXPECT_TRUE(sees("MainScreen_BG.png"));
}

TEST_F(StartTest, ANewPhoneCostsTheAccountNothing) {
  run(1.6f);
  // This leaves 800 - 609 = 191 coins and 50 - 20 = 30 diamonds. If the spending were carried over
  // to the account, its 4865 coins would shrink to 4256.
  DECCoin(609);  // the first lessons
  DECDiamond(20);
  account.isSignIn = true;
  account.UserID = "me";
  DataSave::readAgain();
  DataSave::getDataResult("me", "GlobalData", {"HGameCoin", "HGameDiamond"}, {4865, 300});
  EXPECT_EQ(getCoin(), 4865);
  EXPECT_EQ(getDiamond(), 300);
}

TEST_F(StartTest, WhoIsSignedInBeforeTheGameIsThereGetsNothingTwiceAndKeepsHisName) {
  AndroidJNI::GetSignedInAccountName("me");
  AndroidJNI::SignInSuccessfully();
  DataSave::readAgain();
  DataSave::getDataResult("me", "GlobalData", {"HGameCoin"}, {500});
  run(1.6f);
  EXPECT_TRUE(isAnyLogin());
  EXPECT_EQ(host::calls("readDataFromAllDocument").size(), 1u);
  // The supplies alone: the account's 500 coins came in before the start had run and must not add
  // up with them to 1300.
  EXPECT_EQ(getCoin(), 800);
  EXPECT_EQ(store::getString("me_Waiting"), "");  // nothing to tell the others
}

TEST_F(StartTest, APendingRewardIsHandedOverOnce) {
  play("set isRewardPending bool true\nset rewardString string VideoForHeart\nrun 1.6");
  // The start raises the key that rewardString names and then sets the string to NONE. Lowering
  // the flag by hand makes a second handing over visible, since the next start would raise it
  // again.
  play("expect VideoForHeart true\nexpect rewardString NONE\nset VideoForHeart bool false");
  reopen();
  play("run 1.6\nexpect VideoForHeart false");
}

TEST_F(StartTest, DamagedValuesStopNoGame) {
  run(1.6f);
  constexpr int most = 2147483647;
  for (const char* key :
       {"SpineResetData", "BoosterCount_5000", "BoosterCount_5008", "HCandyStorage", "HsetReachLevel_1"})
    store::set(key, most);
  // This is the smallest int. It is written as a subtraction because 2147483648 itself doesn't fit
  // into an int.
  for (const char* key : {"AutoDownloadWhichTruck", "VarDecrease2Hours_Lollipop"}) store::set(key, -most - 1);
  reopen();
  play("run 4\npress Play\nrun 6");
  // More is added on top of values at the edge of int, where a plain sum would overflow.
  Common::addBooster(booster::ExtraCustomer, 1);
  Common::addBooster(booster::Candy, 1);
  INCCandyStorage(1);
  EXPECT_TRUE(RZUI_TopPanel::onScreen());
}

TEST_F(StartTest, APlayerHearsThatNothingIsSavedAndPlaysOn) {
  // No folder can be made below /dev/null, yet open returns true: the game goes on, and the
  // failure shows through warnIfUnsaved.
  ASSERT_TRUE(store::open("/dev/null/no-folder"));
  const auto pass = [&](float seconds) {
    // Small steps check again soon after a change of scene has removed the alert. A pass of 3
    // seconds makes about thirty checks.
    for (float passed = 0; passed < seconds; passed += 0.1f) {
      run(0.1f);
      application::warnIfUnsaved();
    }
  };
  pass(3);
  EXPECT_TRUE(sees("RD_Alert_DiskFull.png"));
  pass(6);  // the splash has taken the alert along
  EXPECT_TRUE(sees("RD_Alert_DiskFull.png"));
  play("press Ok");
  pass(3);
  EXPECT_FALSE(sees("RD_Alert_DiskFull.png"));
  EXPECT_EQ(getCoin(), 800);

  ASSERT_TRUE(store::open(""));  // saved again, until the disk is full in a level
  application::warnIfUnsaved();
  play("set Setting_HintEnable bool false\nlevel 2 3 1 0\nrun 8");
  ASSERT_TRUE(store::open("/dev/null/no-folder"));
  pass(1);
  EXPECT_TRUE(sees("RD_Alert_DiskFull.png"));
  play("press Ok\nrun 2\npress Continue");
}

TEST_F(StartTest, ADeletedGameLocksItsKitchensAgain) {
  play("run 1.6\nexpect ItemLevel_1_0 1\nexpect ItemLevel_1_8 -1");
  deleteGame();
  // There is no reopen in between: RestarGame itself has to bring back the values of a first
  // start, with item 8 at -1 again.
  play("run 1.6\nexpect ItemLevel_1_0 1\nexpect ItemLevel_1_8 -1");
}

TEST_F(StartTest, SpecialOffersChangeWhenTheirTimeIsOver) {
  play("run 1.6\nclock 600");
  reopen();
  play("run 1.6");
  // The count goes on across a restart: after 600 seconds it is still the old one. Another 100
  // bring it to about 700, and that start sets it anew, so it is below 5 afterwards.
  EXPECT_GT(getSavedTimeCommon(slot::SpecialOfferChange), 600);
  reopen();
  play("clock 100\nrun 1.6");
  EXPECT_LT(getSavedTimeCommon(slot::SpecialOfferChange), 5);
}

TEST_F(StartTest, TimeAwayIsNoTimePlayed) {
  run(2);
  const auto start = session.GamePlayStartTime;
  play("away 3");
  EXPECT_FALSE(session.isAppComeFromBackground);
  play("away 10.7");
  EXPECT_TRUE(session.isAppComeFromBackground);
  // The absences of 3 and 10.7 seconds move the start of play forward by 13 whole seconds, so they
  // don't count as played. Only the longer one marks the app as back from the background.
  EXPECT_EQ(session.GamePlayStartTime - start, std::chrono::seconds(13));
  // Coming to the foreground without having left must not move the start a second time.
  application::toForeground();
  EXPECT_EQ(session.GamePlayStartTime - start, std::chrono::seconds(13));
  // Two hours back puts the start of play in the future. The play time is then 0, not negative.
  play("clock -7200");
  EXPECT_EQ(getGamePlaytime(), 0);
}

TEST_F(StartTest, VolumesAreTheDefaultOnlyTheFirstTime) {
  EXPECT_EQ(volumes.music, 1);
  run(1.6f);
  deleteGame();
  run(1.6f);
  // A saved 0 must not be taken for an absent value, or the music would be back at 1 after the
  // next start.
  store::set("Setting_music", 0.0f);
  reopen();
  EXPECT_EQ(volumes.music, 0);
  EXPECT_EQ(volumes.effects, 1);
}

// ---- the title

struct TitleTest : StartTest {
  void SetUp() override {
    StartTest::SetUp();
    // A saved reach level of 2 makes the next launch that of a returning player, who gets the
    // title instead of going straight into play.
    play("run 1.6\nset HsetReachLevel_1 int 2");
    reopen();
    run(2.2f);
  }
};

TEST_F(TitleTest, PlayWaitsUntilItShowsAndAnswersOnce) {
  // Play will stand at 731 248. A tap before it shows must be dropped, not kept until the button
  // is ready, so a second later nothing has been opened.
  play("run 0.7\ntap 731 248\nrun 1");
  EXPECT_FALSE(sees("RZ1_Loading_Truck.png"));
  play("run 1\npress Play\ntap 731 248\nrun 0.5");
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
}

TEST_F(TitleTest, PlayAnswersWhileTheHostIsSilentAboutTheSignIn) {
  host::answer("isInternetConnected", true);
  run(2);
  EXPECT_EQ(host::calls("signInSilently").size(), 1u);
  play("press Play\nrun 1");
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
}

TEST_F(TitleTest, WhoBeginsWithoutAConnectionIsSignedInOnceItIsThere) {
  key::UserLoginID = "chef17";
  play("run 2\nmap 1 4\nrun 6");
  EXPECT_TRUE(host::calls("signInSilently").empty());
  const auto attempts = [&] {
    // The reset drops the calls recorded so far, so the result counts those of the next 5.1
    // seconds alone.
    host::reset();
    host::answer("isInternetConnected", true);
    run(5.1f);
    return host::calls("signInSilently").size();
  };
  // The first span with a connection tries once, and the next doesn't repeat it. Two hours away
  // allow a new attempt.
  EXPECT_EQ(attempts(), 1u);
  EXPECT_EQ(attempts(), 0u);
  play("away 7200");  // it had failed
  EXPECT_EQ(attempts(), 1u);
}

// Who has just gone on finds it on the map.
TEST_F(TitleTest, TheIconsShortcutsAlsoLeadBackIntoARunningGame) {
  for (const std::string before : {"run 2", "back\nrun 1\npress Play\nrun 1"}) {
    play(before);
    device.WHICHSHORTCUT_CLICKED = 8;
    run(5);
    EXPECT_TRUE(sees("Join")) << before;
  }
}

TEST_F(TitleTest, TheSignInButtonFollowsThePlayer) {
  run(1.5f);
  // The account is changed directly, without any callback, so the button has to notice it by
  // itself within the next 0.1 seconds.
  account.isSignIn = true;
  account.UserID = "chef17";
  run(0.1f);
  EXPECT_TRUE(sees("chef17"));
  EXPECT_FALSE(sees("Save Progress"));
  account.isSignIn = false;
  run(0.1f);
  EXPECT_TRUE(sees("Save Progress"));
}

TEST_F(TitleTest, TheBackKeyAsksBeforeLeaving) {
  play("run 1.5\nback\nrun 1");
  EXPECT_TRUE(sees("EXIT GAME"));
  // A second Back closes the question without leaving, so the third one has to open it again
  // before Yes can be pressed.
  play("back\nrun 0.5");
  EXPECT_FALSE(sees("EXIT GAME"));
  play("back\nrun 1\npress Yes\nrun 0.5");
  EXPECT_TRUE(director::ended());
}

}  // namespace
