/*
 * Opens the screen that precedes a level, works it with scripted taps and button presses, and
 * checks what becomes of boosters, lives, coins, diamonds and lessons. A test sets up its goods
 * first and then calls open(), which stores truck, level and shift in `current`, enters the map
 * and brings the screen up in `start`. From there play() sends input and lets time pass. The
 * outcome is read back from the same shared state that the screen works on, chiefly glv, key and
 * the wallet, so preparing before open() matters wherever the screen decides something on opening.
 */
#include <memory>

#include "app/trucks.h"
#include "bridge/host.h"
#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/result.h"
#include "core/progress/trucks.h"
#include "core/progress/upgrades.h"
#include "core/session.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/services.h"
#include "play/level/friends.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/start.h"
#include "tests/hub/hub_test.h"

namespace {

// On the map of the first truck, with a shift chosen.
class LevelStartTest : public HubTest {
 protected:
  // The three lives given here are what the tests count on: one expects 3 to be left, another
  // takes exactly 3 away.
  void SetUp() override {
    HubTest::SetUp();
    listTrucks();
    INCHearts(3);
  }
  void open(int level, int shift = 1, int reached = 15) {
    reach(reached);
    current.RunningTruck = 1;
    Common::setConfigObj(1);
    current.WhichLevel = level;
    current.WhichSubLevel = shift;
    enter();
    openAgain();
  }
  // Apart from open() so that a test can bring up a second screen without entering the map again.
  // The second of running lets it settle before the first tap.
  void openAgain() {
    start = dynamic_cast<LevelStart*>(openLevelStart(&panel()));
    run(1);
  }
  // Every level wants the same.
  static void wish(const std::vector<int>& all) {
    // Static because a struct inside a function can use that function's variables only if they are
    // static, and because the tables are built later, after wish() has returned. Each call
    // overwrites the goals for tables made earlier too.
    static std::vector<int> goals;
    struct Table : RZ1Base_Cfg {
      void setLevelTarget(int, int) override {
        plan.LevelGoalType = goals;
        plan.LevelGoalValue = {10, 20, 0};
      }
    };
    goals = all;
    for (const int truck : TruckSequence) trucks::set(truck, {.table = [] { return std::make_unique<Table>(); }});
  }
  // The slots lie 120 apart: places 0, 1 and 2 are tapped at x = 388, 508 and 628.
  void tapSlot(int place) { play(format("tap %d 192\nrun 0.35", 388 + 120 * place)); }
  // Judged by the map's top panel being gone, not by looking for a kitchen.
  bool inKitchen() const { return !RZUI_TopPanel::onScreen(); }

  Watch<LevelStart> start;
};

// Three boosters, three fates: NoBurn is chosen from stock and drops from 2 to 1, DoubleCoin is
// chosen and dropped again and stays at 2, and InstaCook, running on time, goes along without a
// tap.
TEST_F(LevelStartTest, PlayUsesUpEachChosenBoosterOnce) {
  Common::addBooster(booster::NoBurn, 2);
  Common::addBooster(booster::DoubleCoin, 2);
  grantInfiniteBooster(booster::InstaCook, 30);
  open(6);
  tapSlot(0);
  tapSlot(2);
  tapSlot(2);  // and not after all
  // Whatever the player does now, the level is on its way.
  play("tap 694 73\ntap 694 73\ntap 805 585\nrun 0.2\nback\ntap 694 73\nrun 0.4\nback\nrun 3.5");
  EXPECT_TRUE(inKitchen());
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), 1);
  EXPECT_EQ(Common::getBoosterCount(booster::DoubleCoin), 2);
  EXPECT_EQ(key::LevelUsedBooster(booster::NoBurn), 1);
  // Vectors compare in order as well, so InstaCook, there since the screen opened, has to stand
  // before NoBurn, which was tapped.
  EXPECT_EQ(glv.getEnableBoosters(), (std::vector<int>{booster::InstaCook, booster::NoBurn}));
  EXPECT_EQ(getHearts(), 3);
}

// Two NoBurn are in stock while the event hands out the same booster. It must be enabled and the
// stock still be 2, so the gift goes before the player's own.
TEST_F(LevelStartTest, WhatAnEventGivesIsNotPaidFor) {
  Common::addBooster(booster::NoBurn, 2);
  replaceEvent({.event = event::BoosterRush, .boosters = [] { return std::vector{int(booster::NoBurn)}; }});
  setEventActive(event::BoosterRush, true);
  SaveTimeCommon(eventSlot(event::BoosterRush));
  open(6);
  tapSlot(0);  // nor can it be left behind
  play("press Play\nrun 5");
  EXPECT_TRUE(glv.isBoosterEnable(booster::NoBurn));
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), 2);
}

TEST_F(LevelStartTest, WhatAnEventGaveEndsWithItAndCostsNothing) {
  replaceEvent({.event = event::BoosterRush, .boosters = [] { return std::vector{int(booster::NoBurn)}; }});
  for (const int stock : {0, 2}) {
    // The first round adds 0 and the second adds 2, so the count equals `stock` only as long as
    // neither round spends any.
    Common::addBooster(booster::NoBurn, stock);
    setEventActive(event::BoosterRush, true);
    SaveTimeCommon(eventSlot(event::BoosterRush));
    open(6);
    EXPECT_TRUE(glv.isBoosterEnable(booster::NoBurn));
    // The event ends between opening and Play. The booster it had enabled must then be dropped,
    // not quietly taken from the player's stock, which is why the round with 2 in stock matters.
    setTimerStatus(eventSlot(event::BoosterRush), false);  // midnight
    play("press Play\nrun 5");
    EXPECT_FALSE(glv.isBoosterEnable(booster::NoBurn));
    EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), stock);
  }
}

TEST_F(LevelStartTest, NoLivesNoLevelUnlessTheyAreInfinite) {
  // Takes away the three lives from SetUp, so Play has to lead to the shop for lives.
  DECHearts(3);
  open(6);
  play("press Play\nrun 5");
  EXPECT_FALSE(inKitchen());
  ASSERT_TRUE(start->child(screens::LivesShop));
  start->removeChild(screens::LivesShop);
  // The count of lives is still zero here; the running timer alone has to let the player in.
  SET_INFHeartTimer(30);
  play("press Play\nrun 5");
  EXPECT_TRUE(inKitchen());
}

TEST_F(LevelStartTest, ABoosterThatIsntThereOpensTheShop) {
  open(6);
  // With none in stock this tap opens the shop instead of choosing InstaCook. The same tap after
  // the shop has given some enables it.
  tapSlot(1);
  play("run 1\ntap 955 318\nrun 3");  // three are free
  start->removeChild(screens::Shop);
  tapSlot(1);
  EXPECT_TRUE(glv.isBoosterEnable(booster::InstaCook));
}

TEST_F(LevelStartTest, AnInfiniteBoosterThatRunsOutIsLetGo) {
  grantInfiniteBooster(booster::NoBurn, 1);
  grantInfiniteBooster(booster::InstaCook, 1);
  open(6);
  EXPECT_TRUE(glv.isBoosterEnable(booster::NoBurn));
  tapSlot(1);  // not wanted: it doesn't come back and cost one of the stock
  // A grant of 1 lasts a minute, so 61 seconds outlast it. NoBurn, still enabled, has to be let
  // go, and InstaCook, which was tapped away, has to stay off.
  run(61);
  EXPECT_TRUE(glv.getEnableBoosters().empty());
  EXPECT_FALSE(getTimerStatus(Get_INFBoosterSaveTimeNum(booster::NoBurn)));
}

// The same level 3 is opened both times and only the progress differs: with level 4 reached the
// granted InstaCook stays behind, with 5 it is enabled on opening.
TEST_F(LevelStartTest, AnInfiniteBoosterComesAlongFromTheLevelAfterItsFirst) {
  grantInfiniteBooster(booster::InstaCook, 30);
  for (const int reached : {4, 5}) {
    open(3, 2, reached);
    EXPECT_EQ(glv.isBoosterEnable(booster::InstaCook), reached == 5) << reached;
  }
}

TEST_F(LevelStartTest, RecommendsWhatHelpsWithTheGoals) {
  struct Case {
    std::vector<int> goals;
    int reached, booster;
  };
  // -1 stands for no advice. Neighbouring rows mark the borders: NoBurn is advised from reached
  // level 2 but not at 1, and for the same coin goal the advice changes from InstaCook at 10 to
  // DoubleCoin at 11. Without a rule among the goals there is none even at 30.
  const Case cases[] = {
      {{GoalCoins, LimitTime, RuleNoBurntFood}, 1, -1},
      {{GoalCoins, LimitTime, RuleNoBurntFood}, 2, booster::NoBurn},
      {{GoalCoins, LimitTime, RuleNoDustbin}, 4, -1},
      {{GoalDishes, LimitTime, RuleNoDustbin}, 4, -1},
      {{GoalCoins, LimitTime, RuleNoDustbin}, 10, booster::InstaCook},
      {{GoalCoins, LimitTime, RuleNoDustbin}, 11, booster::DoubleCoin},
      {{GoalLikes, LimitTime, RuleNoLostCustomer}, 11, booster::InstaCook},
      {{GoalCoins, LimitTime}, 30, -1},
  };
  for (const Case& each : cases) {
    wish(each.goals);
    reach(each.reached);
    enter();
    // No time passes before the check, so the advice has to be settled while the screen is being
    // built.
    openLevelStart(&panel());
    EXPECT_EQ(glv.recomBoost, each.booster) << each.reached << " " << each.goals.front();
  }
}

// Both rounds have the same goals and a lost level behind them. Only the second grants InstaCook
// for a while, and that alone must take away the text and its button.
TEST_F(LevelStartTest, AdvisesNothingThatGoesAlongAnyway) {
  wish({GoalDishes, LimitTime, RuleNoDustbin});
  for (const bool free : {false, true}) {
    if (free) grantInfiniteBooster(booster::InstaCook, 30);
    key::isLevelFail = true;
    open(6);
    run(1);
    EXPECT_EQ(sees("Finding level hard? This booster might help. Try it now!"), !free);
    EXPECT_EQ(sees("Use"), !free);
  }
}

TEST_F(LevelStartTest, AnUpgradeIsPaidInCoinsAndTheRestInDiamonds) {
  INCCoin(30);
  INCDiamond(100);
  open(6);
  const int item = truckChoice.WhichUpgradeRecommend, level = Common::getItemLevel(1, item);
  const int diamonds = diamondsForCoins(Common::getUpgradePriceOfItem(item, level, 1) - 30);
  // Leaves the player one diamond short: 100 - (101 - diamonds) = diamonds - 1. The upgrade must
  // be refused and the 30 coins stay untouched.
  DECDiamond(101 - diamonds);
  play("press Confirm\nrun 1");
  EXPECT_TRUE(sees("You do not have enough diamond to upgrade this item."));
  EXPECT_EQ(getCoin(), 30);
  start->removeChild(screens::Message);

  // Now there are diamonds - 1 + 6 = diamonds + 5, so 5 remain after paying. Confirm is pressed
  // twice, yet the item may rise by one level only.
  INCDiamond(6);
  play("press Confirm\npress Confirm\nrun 2");
  EXPECT_EQ(Common::getItemLevel(1, item), level + 1);
  EXPECT_EQ(getCoin(), 0);
  EXPECT_EQ(getDiamond(), 5);
}

TEST_F(LevelStartTest, TheUpgradeCostsWhatItSays) {
  INCCoin(30);
  INCDiamond(100);
  open(6);
  EXPECT_TRUE(sees("OR"));
  // The screen offers diamonds for the missing coins while it opens with 30. Once the wallet
  // covers the price it has to notice by itself, drop the "OR" and charge coins alone.
  INCCoin(5000);  // from a shop on top
  run(0.1f);
  EXPECT_FALSE(sees("OR"));
  play("press Confirm\nrun 2");
  EXPECT_LT(getCoin(), 5030);
  EXPECT_EQ(getDiamond(), 100);
}

TEST_F(LevelStartTest, WhatAnotherPhoneHasUpgradedIsNoLongerOffered) {
  INCCoin(9000);
  open(6);
  const int item = truckChoice.WhichUpgradeRecommend;
  // The item on offer changes behind the screen's back. Within a few frames another must be
  // recommended, and Confirm has to buy that one rather than the item shown at first.
  Common::setItemLevel(1, item, 2);  // the cloud's answer has come
  run(0.1f);
  const int next = truckChoice.WhichUpgradeRecommend;
  EXPECT_NE(next, item);
  play("press Confirm\nrun 2");
  EXPECT_EQ(Common::getItemLevel(1, next), 2);
}

TEST_F(LevelStartTest, TheLessonAboutUpgradesComesOnce) {
  key::Setting_HintEnable = true;
  INCCoin(5000);
  open(3, 1, 3);
  EXPECT_EQ(hints.SelectedHintActivity, lesson::Upgrades);
  run(1);
  play("press Play\nrun 0.1\npress Upgrade\nrun 0.5");  // only the button that it shows answers
  EXPECT_TRUE(start->child(screens::Upgrades));
  run(1);
  EXPECT_EQ(hints.HintIdentity, control::FirstItem);
  // Five steps bring the lesson to its end, after which neither a hint nor the walkthrough's node
  // may be left behind.
  for (int step = 0; step < 5; ++step) start->nextHintStep();
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_FALSE(start->child(Walkthrough::Tag));

  start->close();
  run(1);
  openAgain();
  EXPECT_FALSE(hints.isHintAvailable);
}

TEST_F(LevelStartTest, WhoHasBoughtAnUpgradeOfThatLessonByHimselfIsSparedIt) {
  key::Setting_HintEnable = true;
  INCCoin(5000);
  // Apart from this upgrade the setup is that of the lesson test: hints on, 5000 coins, level 3
  // reached. So it is the upgrade that keeps the lesson away.
  Common::setItemLevel(1, 2, 2);
  open(3, 1, 3);
  EXPECT_FALSE(hints.isHintAvailable);
}

TEST_F(LevelStartTest, AHandPointsAtPlayWhereHintsAreOn) {
  for (const bool on : {true, false}) {
    key::Setting_HintEnable = on;
    open(16);
    // The hand has to exist in both rounds, since the result is dereferenced; the setting merely
    // shows or hides it.
    EXPECT_EQ(pictureOn(*start, "RZ1HintHand1.png")->visible, on);
  }
}

TEST_F(LevelStartTest, AfterALostLevelAVideoPaysForABooster) {
  for (const bool hurried : {false, true}) {  // "Play" was tapped before the video began
    SCOPED_TRACE(hurried);
    // Called again in each round, so that the second doesn't start with the first one's goods and
    // flags.
    SetUp();
    host::answer("isInternetConnected", true);
    host::answer("isRewardVideoAvailable", true);
    key::AdPlayEnable = true;
    for (int id : booster::actingInLevel) Common::addBooster(id, 1);
    open(6);
    play("run 1\npress Great\nrun 2\npress LSAdPlay_Btn.png\nrun 0.1");  // revealed this first time
    EXPECT_EQ(key::TempItem.get(), "AdplayVideo");
    const int offered = start->freeBooster->booster();
    run(2);  // until it begins
    for (int place = 0; place < 3; ++place) tapSlot(place);
    if (hurried) play("press Play\nrun 0.2");
    // The flag together with the return from the background plays the part of a video that was
    // watched. Afterwards the flag must be cleared, or the next return would pay again.
    key::AdplayVideo = true;
    session.isAppComeFromBackground = true;
    run(0.1f);
    EXPECT_TRUE(inKitchen());
    for (const int id : std::vector<int>{booster::NoBurn, booster::InstaCook, booster::DoubleCoin, offered}) {
      EXPECT_TRUE(glv.isBoosterEnable(id));
      // The comparison counts as 1 or 0. Each booster starts at 1 and one is used; the offered one
      // also gains 1 from the video, so 1 + 1 - 1 = 1 remains of it and 0 of the other chosen
      // ones.
      EXPECT_EQ(Common::getBoosterCount(id), id == offered);  // the video has paid for that one
    }
    EXPECT_FALSE(key::AdplayVideo);
  }
}

TEST_F(LevelStartTest, AVideoWatchedBeforeTheGameEndedBringsItsBoosterAndNoLevel) {
  key::AdplayVideo = true;
  open(6);
  session.isAppComeFromBackground = true;
  run(1);
  EXPECT_FALSE(inKitchen());
  // Which booster the video brings is left open, so the stocks are added up: exactly one in total.
  int stock = 0;
  for (const int id : booster::actingInLevel) stock += Common::getBoosterCount(id);
  EXPECT_EQ(stock, 1);
}

TEST_F(LevelStartTest, ARoundOfAnEventShowsTheDiamondsThatItBrings) {
  bonusLevel.IsBonusLevelEnable = true;
  setTruckSubLevel(1, 5, 3);
  open(5, 2);
  EXPECT_TRUE(sees("Round 1"));
  EXPECT_TRUE(sees("2"));
}

TEST_F(LevelStartTest, FriendsStandByTheirScoreOnThisShift) {
  account.isSignIn = true;
  account.UserID = "me";
  for (const char* id : {"ann", "bob", "me", "old", "far"}) signedIn.FriendDetails.push_back({id, id, {}, {}, {}});
  // Keys are made of the friend's id, truck, level and shift; the player's own score has no id in
  // front, though "me" is also among the friends. Scores without a shift count up to 4999 and are
  // left out at 5000.
  store::set("ann_HUDTruckScore_1_6_2", 40);
  store::set("bob_HUDTruckScore_1_6_2", 90);
  store::set("HUDTruckScore_1_6_2", 60);
  store::set("old_HUDTruckScore_1_6", 4999);  // from before there were shifts
  store::set("far_HUDTruckScore_1_6", 5000);
  open(6, 2);
  start->createFriendPopup();
  for (const char* score : {"4999", "90", "60", "40"}) EXPECT_TRUE(sees(score));
  EXPECT_FALSE(sees("5000"));
}

}  // namespace
