/*
 * Opens the settings popups straight on the screen and works them with scripted presses, then
 * reads the stored keys, the account or the calls made to the host. The test plays the other side
 * of a sign-in by setting the account's fields itself, since the host gives no answer of its own.
 * Help texts come from a file written for the test.
 */
#include <cstdio>
#include <map>

#include "bridge/host.h"
#include "core/account.h"
#include "core/app_keys.h"
#include "core/tags.h"
#include "core/ui/text.h"
#include "engine/files.h"
#include "hub/services.h"
#include "tests/hub/hub_test.h"

namespace {

class SettingsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    host::answer("isInternetConnected", true);
    host::answer("checkMemory", true);
  }
  // The popup hangs on the screen and not on the panel, so tests look it up with
  // screen->child(tag). The 0.6 s let it open before anything is pressed.
  Node* open(int tag) {
    Node* popup = screens::open(tag, {.parent = screen, .tag = tag});
    run(0.6f);
    return popup;
  }
};

TEST_F(SettingsTest, TapsThatThrowAway) {
  // Stored number and the taps it stands for: below 2 counts as 2, above 3 as 3. Opening the popup
  // also writes the corrected number back, so a stored 7 becomes 3.
  for (const auto& [stored, taps] : std::map<int, int>{{0, 2}, {1, 2}, {2, 2}, {3, 3}, {7, 3}}) {
    key::TouchModeTap = stored;
    EXPECT_EQ(GetDeleteTouchModeTap(), taps);
    open(screens::TouchMode)->remove();
    EXPECT_EQ(key::TouchModeTap, taps);
  }
  open(screens::TouchMode);
  play("press Double Tap\nrun 0.5\nexpect TouchModeTap 2\npress Triple Tap\nrun 0.5\nexpect TouchModeTap 3");
}

TEST_F(SettingsTest, WhoWantsNoNotificationsGetsNone) {
  key::Setting_NotificationEnable = true;
  open(screens::Settings);
  play("tap 710 432\nrun 1\nexpect Setting_NotificationEnable false");
  EXPECT_EQ(host::calls("CancelNotification").size(), 1u);  // of what was set before
}

TEST_F(SettingsTest, ALanguageCountsOnceItIsConfirmed) {
  open(screens::Language);
  // The cross drops the choice. Only OK carries it into both LanguageID and the stored key.
  play("press MultiName1_1.png\nrun 0.5\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(LanguageID, 0);
  EXPECT_FALSE(screen->child(screens::Language));
  open(screens::Language);
  play("press MultiName1_1.png\nrun 0.5\npress OK\nrun 1");
  EXPECT_EQ(LanguageID, 1);
  EXPECT_EQ(key::HLanguageID, 1);
  EXPECT_TRUE(sees("MainScreen_BG.png"));
}

TEST_F(SettingsTest, ASignInWithoutAnAnswerLeavesTheCross) {
  open(screens::Settings);
  play("press Sign in with Google\nrun 1.5");
  ASSERT_TRUE(account.IsSignInRunning);
  // While the sign-in runs, the other buttons are dead. The cross must still work, and it ends the
  // waiting too.
  play("press Languages\nrun 1");
  EXPECT_FALSE(sees("MultiName1_1.png"));
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(screen->child(screens::Settings));
  EXPECT_FALSE(account.IsSignInRunning);
}

TEST_F(SettingsTest, OnlyAnAccountCanBeDeleted) {
  Node* settings = open(screens::Settings);
  play("press Sign in with Google\nrun 1");
  account.isSignIn = true;
  account.UserID = "me01";
  account.IsSignInRunning = false;
  // The open popup picks up the changed account while it runs; without this step it would not yet
  // show the user.
  run(0.5f);
  EXPECT_TRUE(sees("UserID : me01"));
  const auto tapDelete = [&] { play("run 1\ntap 420 414\nrun 1"); };
  tapDelete();
  ASSERT_TRUE(settings->child(screens::DeleteData));
  // It is removed so that the second tap is not judged by the popup of the first.
  settings->child(screens::DeleteData)->remove();
  account = {};
  tapDelete();
  EXPECT_FALSE(settings->child(screens::DeleteData));
  EXPECT_TRUE(sees("Please Sign In First To Delete Your Data."));
}

TEST_F(SettingsTest, HelpComesFromTheNewestFile) {
  const std::string usual = files::writablePath(), folder = testing::TempDir() + "help/";
  files::setWritablePath(folder);
  files::write(folder + "FAQHelp.plist",
               "<plist><dict><key>Messages</key><dict><key>News</key><string>!</string></dict><key>Empty</key><dict/>"
               "<key>Teams</key><dict><key>Who?</key><string>You.</string></dict></dict></plist>");
  open(screens::Help);
  EXPECT_TRUE(sees("Empty"));
  EXPECT_FALSE(sees("Messages"));
  play("press Teams\nrun 0.5\npress Who?\nrun 0.5");
  EXPECT_TRUE(sees("You."));
  play("press Who?\nrun 0.5");
  EXPECT_FALSE(sees("You."));
  std::remove((folder + "FAQHelp.plist").c_str());
  // The writable path is shared by the whole process, so later tests need the usual one back.
  files::setWritablePath(usual);
}

TEST_F(SettingsTest, TheSidePanelConnectsTheAccountFirst) {
  // The same button asks for one account and then the other: the second round begins with the
  // first account signed in.
  for (const char* asked : {"signin", "FBSignIn"}) {
    Node* panel = open(screens::LoginPanel);
    play("press Connect\nrun 1");
    EXPECT_EQ(host::calls(asked).size(), 1u) << asked;
    panel->remove();
    account.isSignIn = true;
    account.IsSignInRunning = false;
  }
}

}  // namespace
