/*
 * Drives the bridge from both sides: calls to the host are recorded and counted by name,
 * host::answer prepares its replies, and the AndroidJNI functions are called directly, as the host
 * would call them. Video rewards and purchases end in store keys, which can outlast a scene or a
 * run of the game. Recorded calls add up until host::reset, so counts further down a test include
 * the earlier ones.
 */
#include <algorithm>
#include <cmath>
#include <memory>
#include <optional>
#include <utility>
#include <vector>

#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/reports.h"
#include "core/goods/economy.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "core/session.h"
#include "save/online.h"
#include "tests/game.h"

namespace {

using namespace demoClass;

struct HostTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    scene = director::scene();
    host::answer("isInternetConnected", true);
  }
  // Not owned, and valid only until a test replaces the scene or resets the director. From then on
  // director::scene() has to be asked.
  Scene* scene;
};

TEST_F(HostTest, OnlyLevelsAndStepsReachTheAnalytics) {
  struct Case {
    const char* event;
    bool star, game;
  };
  for (const Case& c :
       {Case{"LC_T_01_02_03", true, true}, Case{"SC_LC_T_01_02_03", false, false}, Case{"LF_T_01_02_03", false, true},
        Case{"Sub_Step_1_2", true, true}, Case{"Events:Spin:PA_Purchased", false, false}}) {
    // Without the reset the calls of the cases before would be counted again.
    host::reset();
    sendTruckDataStar(c.event, 1);
    sendGameAnalytics(c.event, 1);
    EXPECT_EQ(host::calls("sendFirebaseEventStar").size(), size_t(c.star)) << c.event;
    EXPECT_EQ(host::calls("sendGameAnalyticsEvent").size(), size_t(c.game)) << c.event;
  }
}

TEST_F(HostTest, AWatchedVideoRaisesItsFlagAndTheAppOpenAdWaits) {
  host::answer("isRewardVideoAvailable", true);
  showVideoAd("VideoForHeart");
  EXPECT_EQ(host::calls("showVideoAd").size(), 1u);
  EXPECT_FALSE(key::IsOpenAdNeedToDisplay);
  run(2.1f);
  EXPECT_TRUE(key::IsOpenAdNeedToDisplay);
  SetAppOpenAdsNeedToDisplay(2);
  run(0.5f);
  // The wait isn't tied to the scene it began in: 0.5 seconds in the old one and 1.4 in the new
  // make 1.9 of the 2 asked for, and the next 0.2 complete them.
  director::replace(std::make_unique<Scene>());
  run(1.4f);
  EXPECT_FALSE(key::IsOpenAdNeedToDisplay);
  run(0.2f);
  EXPECT_TRUE(key::IsOpenAdNeedToDisplay);

  EXPECT_FALSE(store::getBool("VideoForHeart"));
  // getReward takes no argument. The key it raises is the one that showVideoAd was given.
  AndroidJNI::getReward();
  EXPECT_TRUE(store::getBool("VideoForHeart"));
  EXPECT_FALSE(isItemUnlock("VideoForHeart"));
  // The raised key alone isn't enough: isItemUnlock also wants the app to have come back from the
  // background. take then uses the reward up, and a repeated report of the same video doesn't
  // raise it again.
  session.isAppComeFromBackground = true;
  EXPECT_TRUE(isItemUnlock("VideoForHeart"));
  EXPECT_TRUE(take("VideoForHeart"));
  AndroidJNI::getReward();  // of the same video
  EXPECT_FALSE(store::getBool("VideoForHeart"));

  // The count rises by one up to 100001 and then begins again at 1: 100000 becomes 100001, but
  // 100001 becomes 1. It counts each report, even if no key is raised.
  for (auto [before, after] : {std::pair{0, 1}, {9, 10}, {100000, 100001}, {100001, 1}}) {
    key::UserWatchAdCount = before;
    AndroidJNI::getReward();
    EXPECT_EQ(key::UserWatchAdCount, after);
  }
  key::IsOnlyISAds = true;
  showVideoAd("Other");
  EXPECT_EQ(host::calls("showISVideoAd").size(), 1u);
}

TEST_F(HostTest, WithoutAVideoOneIsLoadedAndNothingPromised) {
  showVideoAd("VideoForHeart");
  EXPECT_EQ(host::calls("loadRewardedAdWhenNeeded").size(), 1u);
  host::answer("isInternetConnected", false);
  showVideoAd("VideoForHeart");
  // The call is noted, but TempItem stays empty, so no key is waiting for a reward.
  EXPECT_TRUE(ads.IsShowVideoAdCalled);
  EXPECT_TRUE(key::TempItem.get().empty());
  EXPECT_TRUE(host::calls("showVideoAd").empty());
}

TEST_F(HostTest, TheWaitForASecondChannelVideoEnds) {
  for (bool comes : {true, false}) {
    key::IsironsourceRewardLoaded = false;
    showLoadingBeforeISReward();
    EXPECT_TRUE(scene->child(524685));
    run(5);
    key::IsironsourceRewardLoaded = comes;
    // A video that arrives after 5 seconds is noticed within 0.6. If none does, the wait is given
    // up once about 10 seconds have passed.
    run(comes ? 0.6f : 5.1f);
    EXPECT_FALSE(scene->child(524685));
    EXPECT_TRUE(scene->idle());
    // Still 1 in the second round: the call is from the first, since nothing was reset, and the
    // wait without a video added none.
    EXPECT_EQ(host::calls("showISVideoAd").size(), 1u);
  }
}

TEST_F(HostTest, ProductsAreAskedForByTheirFlag) {
  struct Case {
    int product;
    const char* asked;
  };
  for (const Case& c : {Case{1, "YEScom.quelbrin.marrowvale.d250"}, Case{8, "YES1"}, Case{24, "YES"}, Case{70, "YES"},
                        Case{44, "YEScom.quelbrin.marrowvale.gemtreasure.pack4"},
                        Case{58, "YEScom.quelbrin.marrowvale.secondchancechustomer3"}}) {
    getInApp(c.product);
    // The last call is compared because the requests of the cases before are still recorded.
    EXPECT_EQ(host::calls("OpenSubscriptionStore").back().arguments[0], c.asked);
  }
  const size_t asked = host::calls("OpenSubscriptionStore").size();
  // 0 and 101 are no products, and product 1 is asked for without a connection. None of the three
  // opens the store.
  getInApp(0);
  getInApp(101);
  host::answer("isInternetConnected", false);
  getInApp(1);
  EXPECT_EQ(host::calls("OpenSubscriptionStore").size(), asked);
  EXPECT_TRUE(key::TotalInAppClicked(Common::getReachTruck()).get().starts_with(",(Lv."));
}

TEST_F(HostTest, APaidProductIsNeverLost) {
  // A purchase is noted as pending before the player is thanked, so it isn't lost if the game ends
  // in between.
  AndroidJNI::InAppPurchased("YESfirst");
  EXPECT_TRUE(isInAppRunning());
  EXPECT_TRUE(key::isRewardPending);
  EXPECT_TRUE(key::rewardString == "YESfirst");  // the next start would hand it out
  AndroidJNI::InAppPurchased("YESsecond");       // while the first one's thanks are on their way
  // rewardString has room for one product and still holds the first. The second is therefore
  // handed out at once, while the first goes on waiting for its thanks.
  EXPECT_TRUE(checkInApp("YESsecond"));
  EXPECT_FALSE(checkInApp("YESfirst"));
  director::replace(std::make_unique<Scene>());  // nobody can be thanked there any more
  // The thanks went with the old scene, so the first product is now handed out without them, and
  // the pending state is cleared.
  run(0.1f);
  EXPECT_TRUE(checkInApp("YESfirst"));
  EXPECT_FALSE(isInAppRunning() || key::isRewardPending);
  director::reset();
  AndroidJNI::InAppPurchased("YESthird");
  EXPECT_TRUE(checkInApp("YESthird"));
  EXPECT_EQ(key::UserInPurchaseCount, 3);
}

TEST_F(HostTest, AProductOfTheRunBeforeIsKeptForTheStart) {
  // The two keys stand as an interrupted run leaves them. Writing the new product over
  // rewardString would lose the old one.
  key::isRewardPending = true;
  key::rewardString = "YESfirst";
  AndroidJNI::InAppPurchased("YESsecond");  // the store answers during the splash
  run(0.3f);
  endThanks();
  EXPECT_TRUE(checkInApp("YESfirst") && checkInApp("YESsecond"));
}

TEST_F(HostTest, WhatIsPaidForAgainComesAgain) {
  for (int i = 0; i < 3; ++i) AndroidJNI::InAppPurchased("YESfirst");  // answers that were late
  endThanks();
  // Each takePurchase uses up one purchase, so the loop ends after three. A mere yes or no per
  // product would hand out one.
  int handedOut = 0;
  while (takePurchase("YESfirst")) ++handedOut;
  EXPECT_EQ(handedOut, 3);
}

TEST_F(HostTest, OnlyProductsAreHandedOut) {
  // HGameCoin is a real key of the store. If any word the host sends were raised as a flag, these
  // coins would be overwritten, and the check for 5000 below would fail.
  key::HGameCoin = 5000;
  for (const char* word : {"purchaseFailed", "purchaseCancled", "productRestored", "alreadyPurchased", "HGameCoin"}) {
    saveDue = {};
    AndroidJNI::InAppPurchased(word);
    run(0.3f);
    EXPECT_FALSE(saveDue.IsUpdateInAppDataBase) << word;
    EXPECT_FALSE(key::isRewardPending) << word;
  }
  EXPECT_EQ(key::HGameCoin, 5000);
  AndroidJNI::getReward();  // nobody asked for a video
  EXPECT_FALSE(store::has(""));
}

TEST_F(HostTest, PricesBelongToTheirProduct) {
  // Ids and prices belong together by position. The absent id drops its own price without moving
  // the others, so c costs 3 $ and not 2 $. A price is found with or without the YES in front.
  AndroidJNI::InAppPriceListCallback({"a", std::nullopt, "c"}, {"1 $", "2 $", "3 $"});
  EXPECT_EQ(storePrice("YESc", "?"), "3 $");
  // A later list is merged into the earlier one: a goes from 1 $ to 4 $, and c, which isn't in it,
  // keeps its 3 $.
  AndroidJNI::InAppPriceListCallback({"a", "subscription", "free"}, {"4 $", "5 $", ""});
  EXPECT_EQ(storePrice("a", "?"), "4 $");
  EXPECT_EQ(storePrice("free", "?"), "?");  // a button never stays blank
  EXPECT_EQ(storePrice("c", "?"), "3 $");
}

TEST_F(HostTest, OneSignInAtATime) {
  demoClass::signIn();
  SilentSignIN();
  FBSignIn();
  EXPECT_EQ(host::calls("signin").size(), 1u);
  EXPECT_TRUE(host::calls("signInSilently").empty() && host::calls("FBSignIn").empty());
  // Success alone names nobody, so the sign-in counts as running until the account name arrives.
  AndroidJNI::SignInSuccessfully();
  AndroidJNI::SignInCancelOrDone();
  EXPECT_TRUE(account.IsSignInRunning);  // as whom?
  AndroidJNI::GetSignedInAccountName("me");
  EXPECT_TRUE(account.isSignIn && account.isDataSyncFirstTime);
  AndroidJNI::SignOutSuccessfully();
  // Here the id comes before the success. Both orders have to end with the player signed in.
  AndroidJNI::FBUserDetails({{"id", "me"}});
  AndroidJNI::SignInSuccessfully();
  EXPECT_TRUE(account.isSignIn);
  SilentSignIN();
  EXPECT_EQ(host::calls("signInSilently").size(), 1u);

  demoClass::signIn();  // meanwhile, and this time the host forgets to answer
  EXPECT_EQ(host::calls("signin").size(), 2u);
  // An unanswered sign-in is given up by now. Otherwise its flag would block later attempts for
  // good.
  run(11);
  EXPECT_FALSE(account.IsSignInRunning);
}

TEST_F(HostTest, FriendsOfTheSocialNetworkAreFoundAmongThePlayers) {
  account.UserID = "me";
  AndroidJNI::FBUserDetails({{"id", "a.b.c"}, {"id", "x"}, {"name", "Ada"}});
  // The first id given is the one that counts. LBUserID is the part before its first dot, so
  // "a.b.c" gives "a".
  EXPECT_EQ(account.UserID, "a.b.c");
  EXPECT_EQ(account.LBUserID, "a");
  AndroidJNI::GetFBSignedInAccountName("fb0");
  AndroidJNI::FBLoginUserDetails({{"name", "Ada"}});
  EXPECT_EQ(signedIn.FBFriendsListMAP["fb0"].get("FBKEY_NAME"), "Ada");

  account.isSignIn = true;
  online.LBUserDetailsNew["a.b.c"] = {{"ID", "a.b.c"}, {"FBFriendList", ""}};
  std::vector<std::vector<std::optional<std::string>>> friends(60);
  // Each id holds exactly one letter f, so counting that letter in the text sent counts the
  // friends in it.
  for (size_t i = 0; i < friends.size(); ++i) friends[i] = {"f" + std::to_string(i), "Bob", "", "0"};
  friends[1][0] = std::nullopt;
  AndroidJNI::FBFriendUserDetails(friends);
  const std::string sent = host::calls("LBUpdateUser").at(0).arguments[2];
  EXPECT_EQ(std::ranges::count(sent, 'f'), 49);  // of the first fifty, one has no id
  // 59 friends with an id and the player's own entry fb0.
  EXPECT_EQ(signedIn.FBFriendsListMAP.size(), 60u);
  EXPECT_TRUE(ISFBFriendFetch());

  // A player whose FBLoginID equals a friend's id is that friend, so f2 gets the player id p.
  online.LBUserDetailsNew["p"] = {{"ID", "p"}, {"FBLoginID", "f2"}};
  UpdateFriendList();
  EXPECT_EQ(signedIn.FBFriendsListMAP["f2"].get("FBKEY_GID"), "p");
  GetFBUserFriendsDetails(60);
  EXPECT_EQ(signedIn.FriendDetails.size(), 59u);
  FBSignOut();
  EXPECT_TRUE(signedIn.FriendDetails.empty() && signedIn.FBUserID.empty() && !ISFBLogin());
}

TEST_F(HostTest, MissingTruckPacksAreAskedFor) {
  // With true it just tells whether packs are missing. With false it also asks the host for them.
  EXPECT_TRUE(downloadAllTruck(true));
  EXPECT_TRUE(host::calls("downloadAllFilesFromURL").empty());
  AndroidJNI::downloadFIleSuccess("RZ1NewTruck16.zip");
  downloadAllTruck(false);
  EXPECT_TRUE(host::calls("downloadAllFilesFromURL").at(0).arguments[0].starts_with("RZ1NewTruck17.zip,"));
  // Packs are counted from truck 16 on. Once each has its flag, there is nothing left to ask for.
  for (int truck = 16; truck <= TruckCount; ++truck) store::set(Common::getDownloadFileName(truck), true);
  EXPECT_FALSE(downloadAllTruck(false));
  // Text without a number reads as 0, and the 57 from before doesn't stay.
  for (auto [text, percent] : {std::pair{"57%", 57}, {"soon", 0}}) {
    AndroidJNI::getDownloadPercentage(text);
    EXPECT_EQ(getDownloadingPercentage(), percent);
  }
}

TEST_F(HostTest, AHostThatCantAnswerChangesNothing) {
  EXPECT_FALSE(checkAutoTime());
  // Without an answer the result is false, but the stored flag keeps its value. An actual answer
  // of false changes both.
  EXPECT_TRUE(device.IsDeviceTimeAuto);
  host::answer("checkAutoTime", false);
  EXPECT_FALSE(checkAutoTime());
  EXPECT_FALSE(device.IsDeviceTimeAuto);
  EXPECT_TRUE(isNewVersionOfAppInstalled());
  // The result is the reverse of the host's answer, and no answer counts as false, so it gives
  // true.
  host::answer("CheckInstalledAppVersion", true);
  EXPECT_FALSE(isNewVersionOfAppInstalled());
}

TEST_F(HostTest, TuningStaysWithinItsRange) {
  struct Case {
    void (*report)(int);
    // A reference, so that after the report the test reads the tuning field itself and not a copy
    // made with the table.
    int& value;
    int given, kept;
  };
  // A value out of range is replaced by the default, not moved to the nearest edge: 300 is kept
  // but 301 becomes 50, and 5 is kept but 4 becomes 25.
  for (const Case& c : {Case{AndroidJNI::OfferExtraValue, tuning.OfferPerValue, 300, 300},
                        Case{AndroidJNI::OfferExtraValue, tuning.OfferPerValue, 301, 50},
                        Case{AndroidJNI::BoosterRushAbValue, tuning.ABTEST_BREVENTTIME, 5, 5},
                        Case{AndroidJNI::BoosterRushAbValue, tuning.ABTEST_BREVENTTIME, 4, 25},
                        Case{AndroidJNI::MystryRewardABValue, tuning.ABTEST_MYSTRYBOXRDTIME, 0, 2}}) {
    c.report(c.given);
    EXPECT_EQ(c.value, c.kept) << c.given;
  }
  // Comparisons with NaN are false, so a simple check against limits can let it through. It has to
  // end as 0.
  AndroidJNI::GetNotchPixel(NAN);
  EXPECT_EQ(NotchPixel, 0);
  AndroidJNI::EventUnlockABValue("");
  EXPECT_EQ(tuning.EventUnlockConfigValue, "E");
}

}  // namespace
