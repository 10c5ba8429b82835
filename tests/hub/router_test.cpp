/*
 * Follows what the map's panel does when it is asked for a popup or a truck. Doubles stand in for
 * heavy screens, and opened() names the one on show as its tag and argument, such as 1219/2 for
 * the shop at 2. The tests cover how one popup replaces another, what comes after closing, and
 * where a truck without its pack leads.
 */
#include "bridge/host.h"
#include "core/popups.h"
#include "core/tags.h"
#include "engine/store.h"
#include "hub/panel/next_level.h"
#include "tests/hub/hub_test.h"

namespace {

TEST_F(HubTest, OnePopupAtATime) {
  useDouble(screens::Shop);
  useDouble(screens::NewsFeed);
  enter();
  // The layer of hints is a child of the panel like the popups, but closing them must leave it
  // there.
  Node* tutorial = panel().add(0, screens::HintLayer);
  panel().OpenPopup(screens::Shop, 2);
  EXPECT_EQ(opened(), "1219/2");
  panel().OpenPopup(screens::NewsFeed, 3);
  EXPECT_EQ(opened(), "1238/3");  // closed like the mini game's start
  panel().OpenPopup(screens::Message, 0, "Hello");
  EXPECT_EQ(opened(), "");
  EXPECT_TRUE(sees("Hello"));
  // The number given to a message is the popup that OK leads to; with 0, as above, none is named.
  panel().OpenPopup(screens::Message, screens::Shop, "Look there");
  play("run 1\npress OK\nrun 1");
  EXPECT_EQ(opened(), "1219/0");
  panel().OpenPopup(nothing);
  EXPECT_FALSE(panel().hasPopup());
  EXPECT_EQ(tutorial->parent(), &panel());
}

// The map looks for the next level once a popup has closed, but not behind another one.
TEST_F(HubTest, WhatAPopupOpensAsItClosesComesBeforeTheNextLevel) {
  useDouble(screens::Shop);
  enter();
  map->asked = 0;
  // The question for the next level is put off for a moment, so the shop opened right after this
  // call still holds it back.
  panel().EventCloseBTNCallBack();
  panel().OpenPopup(screens::Shop);
  run(0.5f);
  EXPECT_EQ(map->asked, 0);
  panel().closePopups();
  panel().EventCloseBTNCallBack();
  run(0.5f);
  EXPECT_EQ(map->asked, 1);
}

TEST_F(HubTest, TheStoreAsksForARatingFirst) {
  enter();
  panel().OpenPopup(screens::RateUs);
  EXPECT_FALSE(panel().hasPopup());
  EXPECT_EQ(host::calls("InAppReviewApp").size(), 1u);
  panel().OpenPopup(screens::RateUs);
  EXPECT_TRUE(panel().child(screens::RateUs));
}

TEST_F(HubTest, ATruckWithoutItsPackAsksForTheDownload) {
  useDouble(screens::DownloadAsk);
  useDouble(screens::DownloadRunning);
  enter();
  panel().OpenTruck(20);
  EXPECT_EQ(opened(), "1247/20");
  download.isDownloadStart = true;
  panel().OpenTruck(20);
  EXPECT_EQ(opened(), "1248/0");
  // Neither try may switch the running truck; it changes only when the pack is there.
  EXPECT_EQ(current.RunningTruck, 1);
  key::TruckPack(20) = true;
  panel().OpenTruck(20);
  EXPECT_EQ(current.RunningTruck, 20);
  EXPECT_TRUE(panel().child(screens::LevelStart));
}

TEST_F(HubTest, ALostPackIsOfferedAgainWhereverItsTruckIsAskedFor) {
  useDouble(screens::DownloadAsk);
  const std::function<void()> ways[] = {[this] { panel().OpenTruck(20); },
                                        [this] {
                                          key::PlayTempTruck = 20;
                                          panel().nextLevel->play();
                                        },
                                        [this] { OpenUpgradeFromLevelScreen(panel().parent(), 20); },
                                        [this] { Common::navigateToLevelScreenWithDownload(20, &panel()); }};
  for (const auto& way : ways) {
    enter();
    key::TruckPack(20) = true;
    // In the test above the pack's mark alone let truck 20 open. With this second mark set as
    // well, each way must lead to the download and leave truck 1 running.
    store::set("HadSheet_20", true);
    way();
    EXPECT_EQ(opened(), "1247/20") << &way - ways;
    EXPECT_EQ(current.RunningTruck, 1) << &way - ways;
  }
}

}  // namespace
