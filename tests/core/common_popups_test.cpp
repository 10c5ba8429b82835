/*
 * Opens the shared popups on an empty screen, answers them through scripted presses and checks
 * what is left behind. The scripts run frames between the presses, because popups need time to
 * open and to close. Where an answer leads to another screen, that screen is replaced by a
 * function that records the call and returns null, so nothing else is opened. An empty screen at
 * the end shows that the popup has removed itself.
 */
#include "bridge/host.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/store.h"
#include "events/services.h"
#include "tests/game.h"

namespace {

using CommonPopups = GameTest;

TEST_F(CommonPopups, EveryAlertAnswersItsButton) {
  struct {
    Alert kind;
    const char *says, *button;
  } const cases[] = {
      {Alert::Time, "Please select Automatic Date and time from your device settings to continue!", "Ok"},
      {Alert::DiskFull, "Please free up disk space and open the game again!", "Ok"},
      {Alert::Internet, "Please check your internet connection and try again!", "Ok"},
      {Alert::FullLives, "Lives already full!", "Ok"},
      {Alert::OtherSession, "Already logged in on another device!", "Ok"},
      {Alert::PurchaseFailed, "You can still complete your purchase!", "Complete Purchase"},
      {Alert::GoOnline, "Connect With Internet to get more Rewards!", "Ok"},
      {Alert::NoAds, "Note: Restart device, If this happens every time!", "Ok"},
      {Alert::Notifications, "Switch it on to get reward!", "Later"}};
  // Each alert must be gone before the next one opens, or the child count would blame the wrong
  // case. The message is printed on failure to tell which case it was.
  for (const auto& [kind, says, button] : cases) {
    openAlert(screen, kind);
    run(0.5f);
    EXPECT_TRUE(sees(says));
    play(std::string("press ") + button + "\nrun 1");
    EXPECT_EQ(screen->childCount(), 0u) << says;
  }
  // This one stands outside the table because its button ends the program instead of just closing
  // the alert.
  openAlert(screen, Alert::Banned);
  play("run 0.5\npress Ok\nrun 0.3");
  EXPECT_TRUE(director::ended());
}

TEST_F(CommonPopups, WithoutAConnectionForAVideoThereIsAnOffer) {
  ScreenCall offered;
  // The comma expression stores the call and then returns null, so the test sees the parent
  // without the offer being built.
  screens::replace(screens::StarterPack, [&](const ScreenCall& call) { return offered = call, nullptr; });
  // This flag turns the plain connection alert into one that leads to the offer. It has to be
  // cleared on the way, or a later alert without a video would lead there too.
  ads.IsShowVideoAdCalled = true;
  openAlert(screen, Alert::Internet);
  play("run 0.5\npress Ok\nrun 0.3");
  EXPECT_EQ(offered.parent, screen);
  EXPECT_EQ(screen->childCount(), 0u);
  EXPECT_FALSE(ads.IsShowVideoAdCalled);
}

TEST_F(CommonPopups, TwoAlertsKeepTheirKinds) {
  SaveTimeCommon(slot::InfiniteLives120);
  openAlert(screen, Alert::FullLives);
  // The two runs add up to 125 s. Of the 120 minutes, 7200 - 125 = 7075 s are left, or
  // 01h:57m:55s. The first alert must still count down after the second has opened, so the kind
  // can't be kept in one shared place.
  run(125 - 0.2f);
  openAlert(screen, Alert::GoOnline);
  run(0.2f);
  EXPECT_TRUE(sees("01h:57m:55s"));
}

TEST_F(CommonPopups, AllowingNotificationsPaysOnce) {
  const int diamonds = getDiamond();
  openAlert(screen, Alert::Notifications);
  play("run 0.5\npress Turn On\nrun 1");
  EXPECT_EQ(screen->childCount(), 1u);
  // The permission arrives while the popup is waiting, as when a player returns from the settings.
  // The popup has to notice it by itself and then offer the reward.
  device.isNotificationAllowed = true;
  play("run 3\npress Tap To Claim\nrun 4");
  EXPECT_EQ(screen->childCount(), 0u);
  EXPECT_EQ(getDiamond(), diamonds + 50);
  // After the claim the same alert promises no reward, and turning on just closes it: the diamonds
  // stay at 50 more than at the start.
  openAlert(screen, Alert::Notifications);
  run(0.5f);
  EXPECT_TRUE(sees("Switch it on to get Game Activity Notifications!"));
  play("press Turn On\nrun 1");
  EXPECT_EQ(screen->childCount(), 0u);
  EXPECT_EQ(getDiamond(), diamonds + 50);
}

TEST_F(CommonPopups, AMessageCanLeadToTheShop) {
  int tab = -1;
  // The shop is opened by its number, and the tab arrives as the argument of the call. The -1
  // before shows that the call really came.
  screens::replace(1219, [&](const ScreenCall& call) { return tab = call.argument, nullptr; });
  openMessage(screen, "You do not have booster", 100, {.shopTab = 1});
  play("run 0.5\npress OK\nrun 1");
  EXPECT_EQ(tab, 1);
  EXPECT_EQ(screen->childCount(), 0u);
}

TEST_F(CommonPopups, QuittingALevelCostsALifeUnlessTheyAreInfinite) {
  current.RunningTruck = 2;
  current.WhichLevel = 3;
  current.WhichSubLevel = 2;
  INCHearts(5);
  openQuitLevel(screen);
  run(0.5f);
  // Truck 2, level 3 and sublevel 2 are shown as 13-2.
  EXPECT_TRUE(sees("LEVEL 13-2"));
  // A tap follows the press before another frame has run. Whatever it reaches, just one life may
  // go, from 5 to 4.
  play("press OK\ntap 568 182\nrun 1");
  EXPECT_EQ(getHearts(), 4);
  EXPECT_TRUE(current.isNavigateToLevelScreen);
  EXPECT_TRUE(sees("RZ1_Loading_Truck.png"));
  screen->removeChildren();

  SaveTimeCommon(slot::InfiniteLives30);
  bonusLevel.IsBonusLevelEnable = true;
  openQuitLevel(screen);
  run(0.5f);
  EXPECT_TRUE(sees("ROUND 1"));
  EXPECT_FALSE(sees("You will lose a life"));
  // The popup was opened during 30 minutes of infinite lives and gave no warning. An hour later
  // they are over, but quitting must still cost nothing, as the player was told.
  play("clock 3600\npress OK\nrun 1");  // they have ended meanwhile
  EXPECT_EQ(getHearts(), 4);
}

TEST_F(CommonPopups, TheFinishedLevelIsShownAgain) {
  bool scrolled = false;
  openFindJob(screen, [&] { scrolled = true; });
  play("run 0.5\npress Ok\nrun 0.2");
  EXPECT_TRUE(scrolled);
  EXPECT_EQ(screen->childCount(), 0u);
}

TEST_F(CommonPopups, RatingTheGame) {
  // The saved true must not turn the first press into an untick: the popup starts unticked, so one
  // press gives true and the next false.
  store::set("DontAskAgainRateus", true);
  screens::open(screens::RateUs, {.parent = screen});
  play(R"(
    run 0.5
    press Don't ask again
    expect DontAskAgainRateus true
    press Don't ask again
    expect DontAskAgainRateus false
    press Complain
    run 2
    expect ValidForAutoShare false
    press 5 Star
    run 0.5
    expect ValidForAutoShare true
    expect RateusOpenOnce true)");
  EXPECT_EQ(screen->childCount(), 0u);
  // The second five stars must not ask for the in-app review again, so the host has seen one such
  // call in total.
  screens::open(screens::RateUs, {.parent = screen});
  play("run 0.5\npress 5 Star\nrun 0.5");
  EXPECT_EQ(host::calls("InAppReviewApp").size(), 1u);  // from now on the store's page
}

}  // namespace
