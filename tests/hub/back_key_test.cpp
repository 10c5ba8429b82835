/*
 * Tests what the back key does in the hub: close the innermost popup, ask before leaving, or wait.
 * Popups are stacked as doubles, each the child of the one before, and the key is sent through a
 * script with time for the closing.
 */
#include "core/goods/boosters.h"
#include "core/tags.h"
#include "hub/shop/keys.h"
#include "tests/hub/hub_test.h"

namespace {

class HubBackKeyTest : public HubTest {
 protected:
  void back() { play("back\nrun 0.6"); }
  // Returns the popup it has opened, so calls can be nested: the innermost call makes the
  // outermost popup.
  static Double* on(Node* parent, int tag) {
    const ScreenCall call{.parent = parent, .tag = tag};
    return openPopup<Double>(parent, 999, tag, call);
  }
};

TEST_F(HubBackKeyTest, ClosesTheInnermostPopupFirst) {
  enter();
  on(on(on(&panel(), screens::MiniGame), screens::Shop), screens::FindTeam);
  run(0.5f);
  back();
  // Three presses within 0.1 seconds close the shop alone; the mini game below it needs the next
  // press.
  play("back\nback\nrun 0.1\nback\nrun 0.5");  // quick presses count once
  EXPECT_FALSE(panel().child(screens::MiniGame)->child(screens::Shop));
  back();
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(HubBackKeyTest, WithNothingOpenItAsksAndASecondPressStays) {
  enter();
  back();
  EXPECT_TRUE(panel().child(screens::ExitGame));
  back();
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(HubBackKeyTest, WaitsForRewardsPurchasesAndTours) {
  enter();
  Node* shop = on(&panel(), screens::Shop);
  Node* gift = on(shop, screens::Gift);
  back();
  EXPECT_TRUE(panel().hasPopup());
  // Each obstacle is taken away before the next one is set, so each is seen to hold the key by
  // itself.
  gift->remove();
  key::isInAppRunning = true;
  back();
  run(0.5f);
  EXPECT_TRUE(panel().hasPopup());
  key::isInAppRunning = false;
  hints.isHintAvailable = true;
  back();
  EXPECT_TRUE(panel().hasPopup());
  hints.isHintAvailable = false;
  back();
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(HubBackKeyTest, WithoutLivesTheLevelStartGoesToo) {
  enter();
  Node* start = on(&panel(), screens::LevelStart);
  Node* lives = on(start, screens::LivesShop);
  // back() takes 0.6 seconds, so this action still runs when the key comes. After another second
  // it is over, and one press closes both popups.
  lives->child("MainLayer")->run(wait(1));  // a tap is being answered
  back();
  EXPECT_TRUE(panel().hasPopup());
  run(1);
  back();
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(HubBackKeyTest, LeavesNoGiftBehindAndLeadsToTheMap) {
  key::ShopGiftOfTheDayAvailable = true;
  key::ShopGFDailyGift = booster::NoBurn;
  key::ShopGFDailyGiftValue = 1;
  enter();
  panel().OpenPopup(screens::Shop);
  run(1);
  back();
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), 1);
  EXPECT_TRUE(panel().child(screens::Shop));

  panel().OpenPopup(screens::Achievements);
  run(1);
  // Counting starts anew here, so that just this closing is measured.
  map->asked = 0;
  back();
  EXPECT_EQ(map->asked, 0);  // for the next level
  EXPECT_FALSE(panel().hasPopup());
}

}  // namespace
