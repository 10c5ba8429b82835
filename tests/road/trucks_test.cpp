/*
 * Starts from saves that comeBackAt prepares, so that later trucks are reached without playing all
 * that lies before them. One test wins a level on each truck from the third on, one passes the
 * last gate to a truck that has to be downloaded, and one runs a script through the popups around
 * a map. The tests are player and host in one: they tap, answer the game's questions and send the
 * replies to its downloads and purchases.
 */
#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/account.h"
#include "core/goods/wallet.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "hub/keys.h"
#include "save/records.h"
#include "tests/road/road.h"

// What comes after the first hour, from prepared saves.

namespace {

TEST_F(RoadTest, EachTruckFromItsMapIntoALevelAndBack) {
  // The trucks must come in rising order, because comeBackAt goes on from where it stopped and
  // doesn't go back.
  for (int truck = 3; truck <= TruckCount; ++truck) {
    SCOPED_TRACE(truck);
    // What is printed after a failure then begins with the truck that failed.
    player.story.clear();
    comeBackAt(truck, 1);
    ASSERT_TRUE(playUntil(inLevel));
    EXPECT_EQ(current.RunningTruck, truck);
    ASSERT_TRUE(playUntil(levelWon));
    ASSERT_TRUE(playUntil([&] { return onMapOf(truck); }));
    EXPECT_EQ(getReachLevel(truck), 2);
  }
}

// With a connection the pack of the next truck is fetched while the level's end still shows, else when it is chosen.
TEST_F(RoadTest, ThroughTheLastGateToATruckThatIsDownloaded) {
  for (const bool early : {true, false}) {
    SCOPED_TRACE(early);
    player.story.clear();
    // The first round leads from truck 15 to 16, the second from 16 to 17, each from level 40.
    comeBackAt(early ? 15 : 16, 40);
    const int next = early ? 16 : 17;
    host::answer("checkMemory", true);
    host::answer("isInternetConnected", early);
    ASSERT_TRUE(playUntil(levelWon));
    // The condition is asked before each tap and plays the host on the way: the connection comes
    // back once the next truck is open, and a requested download succeeds. As old calls stay in
    // the list, TruckPack keeps a finished one from being reported again.
    ASSERT_TRUE(playUntil([&] {
      if (getTruckStatus(next) == 1) host::answer("isInternetConnected", true);
      for (const auto& call : host::calls("downloadFilesFromURL"))
        if (!key::TruckPack(next)) AndroidJNI::downloadFIleSuccess(call.arguments[0]);
      return onMapOf(next);
    }));
    ASSERT_TRUE(playUntil(inLevel));
    EXPECT_EQ(current.RunningTruck, next);
  }
}

// Wheel, event, upgrade, offer and team, as a player finds them on a map.
TEST_F(RoadTest, WhatLiesAtTheWayside) {
  comeBackAt(15, 5);
  // comeBackAt stands for somebody who has bought each upgrade, so one item goes back to level 1
  // to leave something to buy.
  Common::setItemLevel(15, 0, 1);
  INCCoin(5000);
  for (const char* question : {"isInternetConnected", "checkAutoTime"}) host::answer(question, true);
  account.isSignIn = true;
  account.UserID = "me01";
  online.LBUserDetailsNew["me01"] = {{"ID", "me01"}, {"DisplayName", "me"}, {"TeamID", "0"}};
  ASSERT_TRUE(playUntil([] { return onMapOf(15) && RZUI_TopPanel::onScreen()->child(screens::LevelStart); }));

  const int coins = getCoin();
  play("run 1\npress Upgrade\nrun 2\npress Suggested\nrun 2\npress Upgrade\nrun 3");
  EXPECT_LT(getCoin(), coins);
  play("press Continue\nrun 2\nback\nrun 2");

  play("press Spin\nrun 2\npress Free Spin\nrun 11\npress Tap To Claim\nrun 4");
  // The free spin is used up, so the wheel must not offer another.
  EXPECT_FALSE(key::IsSpinAvailable);
  play("back\nrun 2");

  play("press Spring Season\nrun 2\npress Start\nrun 4");
  EXPECT_TRUE(sees("Gerald"));  // one of the rivals
  play("back\nrun 2");

  play("press UIT_Menu.png\nrun 1\npress UIT_LeaderBoardIcon.png\nrun 3\ntap 814 512\ntype Snow owls\nrun 2");
  play("press Create 2\nrun 1");
  EXPECT_EQ(host::calls("LBSubmitTeam").size(), 1u);
  play("back\nrun 2");

  const int diamonds = getDiamond();
  play("tap 1076 581\nrun 2\npress $ 2.99\nrun 1");
  // Stands in for the store: each product asked for is reported as bought.
  for (const auto& call : host::calls("OpenSubscriptionStore")) AndroidJNI::InAppPurchased(call.arguments[0]);
  play("run 1\npress Ok\nrun 12");
  EXPECT_EQ(getDiamond(), diamonds + 200);
}

}  // namespace
