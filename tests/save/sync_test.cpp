/*
 * Plays the host's part for the sync and data deletion popups: a test opens a screen, lets game
 * time pass with run, calls the DataSave callbacks by hand and then looks at the recorded host
 * calls and the text on screen. Order matters in a sync, since the upload may start only after the
 * whole read is reported done. Recorded calls pile up during a test, so a check takes the last one
 * or compares with an earlier count.
 */
#include "bridge/host.h"
#include "core/goods/wallet.h"
#include "core/progress/level.h"
#include "core/screens.h"
#include "core/tags.h"
#include "engine/store.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/sync_progress.h"
#include "tests/game.h"

namespace {

struct SyncTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    account.isSignIn = true;
    account.UserID = "me";
    host::answer("isInternetConnected", true);
  }
  // The latest call decides. back() needs at least one DeviceTouch call on record, so ask after a
  // popup has been opened.
  bool touchable() const { return host::calls("DeviceTouch").back().arguments[0] == "true"; }
};

TEST_F(SyncTest, ANewPlayersFirstSyncSucceeds) {
  screen->add<SyncProgress>(100000, screens::SyncProgress, true);
  run(1);
  EXPECT_FALSE(touchable());
  EXPECT_EQ(host::calls("readDataFromAllDocument").size(), 1u);
  // One missing document doesn't end the read, so no upload may follow until the read as a whole
  // is done.
  DataSave::readDataFailNoDocCallback("GlobalData");  // there is none yet
  run(1);
  EXPECT_TRUE(host::calls("addDataToDocumentAll").empty());
  DataSave::readDataAllDoneCalback();
  run(0.1f);
  EXPECT_EQ(host::calls("addDataToDocumentAll").size(), 1u);
  DataSave::writeDataCallback();
  run(0.1f);
  EXPECT_TRUE(sees("Data Sync Success!"));
  EXPECT_TRUE(key::IsDataSyncSuccess && touchable());
  run(2.6f);
  EXPECT_FALSE(screen->child(screens::SyncProgress));

  screen->add<SyncProgress>(100000, screens::SyncProgress, true);
  run(0.1f);
  EXPECT_FALSE(touchable());
  // The popup goes with its scene before an answer has come. Touch must come back all the same, or
  // the next scene couldn't be used.
  director::replace(std::make_unique<Scene>());  // as when the host restarts the game
  run(0.1f);
  EXPECT_TRUE(touchable());
}

TEST_F(SyncTest, EveryFailureIsToldAndGivesTheScreenBack) {
  struct Case {
    bool wasRead;
    void (*event)();
    float patience;  // seconds until it shows
  };
  const auto offline = [] { host::answer("isInternetConnected", false); };
  const auto silence = [] {};
  for (const Case& c :
       {Case{false, offline, 6}, Case{false, silence, 20}, Case{false, DataSave::readDataFailCallback, 0.2f},
        Case{true, DataSave::writeDataFailCallback, 0.2f}, Case{true, silence, 20}}) {
    // The first case leaves the host offline, which would spoil the ones after it.
    host::answer("isInternetConnected", true);
    const size_t before = host::calls("readDataFromAllDocument").size();
    screen->add<SyncProgress>(100000, screens::SyncProgress, true);
    run(0.1f);
    EXPECT_EQ(host::calls("readDataFromAllDocument").size(), before + 1);  // whatever answer got lost before
    if (c.wasRead) DataSave::readDataAllDoneCalback();
    run(0.1f);
    c.event();
    // Time counts from the opening, of which 0.2 s are gone. With a patience of 20 the message
    // must be missing at 19.9 s and there at 20.3 s.
    run(c.patience - 0.3f);
    EXPECT_FALSE(sees("Data Sync Failed. Try Again!")) << c.patience;
    run(0.4f);
    EXPECT_TRUE(sees("Data Sync Failed. Try Again!")) << c.patience;
    run(2.6f);
    EXPECT_FALSE(screen->child(screens::SyncProgress));
    EXPECT_TRUE(touchable());
  }
}

TEST_F(SyncTest, OnAMapTheProgressThatCameIsShown) {
  current.isNavigateToLevelScreen = true;
  Watch<Node> sync = screens::open(screens::SyncProgress, {.parent = screen, .z = 100000});
  ASSERT_TRUE(sync);
  run(0.1f);
  DataSave::readDataAllDoneCalback();
  run(0.1f);
  // What was read is shown even though writing back fails, and the flag that asked for it is used
  // up.
  DataSave::writeDataFailCallback();
  run(1.2f);
  EXPECT_TRUE(sync->child(1243));
  EXPECT_FALSE(current.isNavigateToLevelScreen);
  run(4.1f);
  EXPECT_FALSE(sync);
}

TEST_F(SyncTest, DeletingAsksTwiceAndSaysWhenItFails) {
  INCCoin(5);
  screens::open(screens::DeleteData, {.parent = screen});
  play("press No\nrun 0.5");
  EXPECT_EQ(screen->childCount(), 0u);
  screens::open(screens::DeleteData, {.parent = screen});
  play("press Yes\nrun 1");
  EXPECT_TRUE(host::calls("removeAllDocuments").empty());
  play("press Continue\nrun 0.1");
  EXPECT_EQ(host::calls("removeAllDocuments").size(), 1u);
  EXPECT_TRUE(sees("Data delete failed!"));  // nobody there to do it
  run(1.1f);
  EXPECT_EQ(screen->childCount(), 0u);
  // The request was refused, so a restart report must leave the coins alone.
  DataSave::RestarGame();
  EXPECT_EQ(getCoin(), 5);

  SetUp();
  INCCoin(5);
  host::answer("removeAllDocuments", true);
  screens::open(screens::DeleteData, {.parent = screen});
  play("press Yes\nrun 1\npress Continue\nrun 1");
  EXPECT_TRUE(sees("Data is being deleted..."));
  run(60);  // the host has forgotten it
  EXPECT_EQ(screen->childCount(), 0u);
  EXPECT_TRUE(isAnyLogin());
  // This time the host had accepted the request, so even after the popup has given up the report
  // still wipes the coins.
  DataSave::RestarGame();  // but no: it was only late
  EXPECT_EQ(getCoin(), 0);
}

}  // namespace
