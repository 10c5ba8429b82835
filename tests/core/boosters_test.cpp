/*
 * Exercises stocks of boosters, lives, coins and candy, the rewards that credit them, and the
 * counters that show them. Most tests credit goods through addBooster or give, move the frozen
 * clock or run frames, and then read the stock back through its getters. Timed goods depend on the
 * clock, so the tests change the time with sysclock::advance where no frames are needed and with
 * run where flights or panels must move. Tests with a panel create it first and then compare its
 * position or its visible labels with the stock.
 */
#include "core/goods/boosters.h"

#include <limits>
#include <set>

#include "bridge/state.h"
#include "core/goods/lives.h"
#include "core/goods/rewards.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/result.h"
#include "core/ui/counter_panel.h"
#include "core/ui/fly.h"
#include "engine/clock.h"
#include "engine/label.h"
#include "engine/pictures.h"
#include "events/kit/doors.h"
#include "tests/game.h"

namespace {

using Common::getBoosterCount;

// The scene owns what these helpers return. A source counts as a child of the screen, which
// matters where a test counts children.
struct BoostersTest : GameTest {
  CommonCDPanel* panel() { return screen->add<CommonCDPanel>(); }
  Node* source() {
    auto node = screen->add();
    node->position = {500, 200};
    return node;
  }
};

// Indexes and ids end in the same stock: adding under 7 and 8 shows up under AutoServe and
// InstaServe. Reading is narrower, as getBoosterCount(7) gives 0.
TEST_F(BoostersTest, CountsFollowIndexOrIdAndNeverFallBelowZero) {
  Common::addBooster(7, 2);
  Common::addBooster(8, 1);
  EXPECT_EQ(getBoosterCount(booster::AutoServe), 2);
  EXPECT_EQ(getBoosterCount(booster::InstaServe), 1);
  EXPECT_EQ(getBoosterCount(7), 0);

  setEventActive(event::SpringSeason, true);
  SaveTimeCommon(eventSlot(event::SpringSeason));
  const auto& stake = doorOf(event::SpringSeason).stake;
  // Three are asked for while two are held, so the count stops at 0 instead of becoming -1. The
  // stake stands at 20 after this.
  Common::decBooster(booster::AutoServe, 3);
  EXPECT_EQ(getBoosterCount(booster::AutoServe), 0);
  EXPECT_EQ(stake().count, 20);
  Common::decBooster(booster::AutoServe, 1);  // none left: nothing to score
  EXPECT_EQ(stake().count, 20);
}

TEST_F(BoostersTest, CandyFillsItsStore) {
  Common::addBooster(booster::Candy, 50);
  EXPECT_EQ(getBoosterCount(booster::Candy), 5);  // a missing level counts as the first
  INCCandyStorage(2);
  EXPECT_EQ(getCandyUpgradeDiamond(), 150);
  // Here 10 reaches the same store as booster::Candy. After two upgrades the store takes 15, so
  // the 50 offered are cut to that, as they were cut to 5 before.
  Common::addBooster(10, 50);
  EXPECT_EQ(getBoosterCount(booster::Candy), 15);
  // Seven steps down from two upgrades must stop at the first level, which holds 5.
  DECCandyStorage(7);
  EXPECT_EQ(getCandyStorage(), 5);
}

TEST_F(BoostersTest, AWrongDateForAWhileCostsNoInfiniteTime) {
  SET_INFHeartTimer(60);
  grantInfiniteBooster(booster::NoBurn, 60);
  device.IsDeviceTimeAuto = false;
  sysclock::advance(86400);
  // These reads happen while the date is a day ahead, when a plain comparison would find both
  // hours over. They must answer 0 without clearing the timers, or the checks after the clock is
  // set back would fail.
  EXPECT_EQ(infiniteLivesSlot(), 0);
  EXPECT_EQ(infiniteBoosterLeft(booster::NoBurn), 0);
  sysclock::advance(-86400);
  device.IsDeviceTimeAuto = true;
  EXPECT_EQ(infiniteLivesSlot(), slot::InfiniteLives);
  EXPECT_EQ(infiniteBoosterLeft(booster::MagicServe), 0);  // which has no clock of its own, and stops no other
  EXPECT_EQ(infiniteBoosterLeft(booster::NoBurn), 3600);
}

// The amount is in minutes and the time left in seconds. Ten minutes give 600; after 300 s, 300
// are left, and ten minutes more make 900.
TEST_F(BoostersTest, InfiniteMinutesLengthenOnlyWhatStillRuns) {
  give(22, 10);
  EXPECT_EQ(Get_INFBoosterSaveTimeNum(22), 45);
  sysclock::advance(300);
  give(22, 10);
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 900);
  give(22, 100);
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 900 + 100 * 60);  // however much was bought

  // 6900 s were left, so after 7200 s the timer has run out though no getter has noticed. The new
  // three minutes must start from now and give 180, not be added to the old end.
  sysclock::advance(7200);  // over, and nobody has looked since
  give(22, 3);
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 180);
  sysclock::advance(180);
  // At exactly 180 s the time counts as over. This read comes before the status check, which
  // expects timer 45 to be stopped.
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 0);
  EXPECT_FALSE(getTimerStatus(45));

  // The largest int in minutes overflows an int once multiplied by 60, and adding it three times
  // strains the sum again. The result must stay positive and reach at least a year.
  for (int times = 0; times < 3; ++times) give(22, std::numeric_limits<int>::max());
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 365 * 86400 - 1);
}

TEST_F(BoostersTest, EveryRewardCodeHasAPictureAndIsCredited) {
  for (const int code : {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 5000, 5005, 5009, 11, 2628, 5010, 12, 13, 14, 21, 22, 25})
    EXPECT_TRUE(pictures::exists(DBGetGiftImage(code))) << DBGetGiftImage(code);
  EXPECT_EQ(DBGetGiftImage(7), "AEGift_AutoServe.png");
  // An unknown code still gets a picture, that of diamonds, but below give(99, 1000) adds no
  // diamonds: the 6 come from code 12 alone.
  EXPECT_EQ(DBGetGiftImage(99), "UITopPanelDiamond.png");
  EXPECT_EQ(getBoosterIMGBig(22, true), "CafeBooster_BigWStroke_InstaCook.png");
  EXPECT_EQ(getBoosterImage_UINotStroke(2626, false), "CafeBooster_Small_Coin.png");
  EXPECT_EQ(getBoosterIMGBig(14, true), "");

  give(5009, 1);
  give(2626, 70);
  give(12, 6);
  // An amount of zero for infinite lives means the default of 30 minutes, hence the 1800 s
  // expected below.
  give(11, 0);
  give(99, 1000);
  EXPECT_EQ(getBoosterCount(booster::AutoServe), 1);
  EXPECT_EQ(getCoin(), 70);
  EXPECT_EQ(getDiamond(), 6);
  EXPECT_EQ(get_INFHeartRemainingTime(slot::InfiniteLives), 1800);
}

TEST_F(BoostersTest, GoodsStayWhenTheirScreenCloses) {
  auto popup = screen->add<Layer>();
  give(13, 250, source(), popup);
  run(3);
  EXPECT_EQ(popup->childCount(), 0u);
  give(13, 50, source(), popup);
  give(11, 20, source(), popup);
  // The popup goes before a frame has run, while both rewards are still on their way. Their goods
  // must arrive all the same: 250 + 50 coins and 20 minutes of infinite lives.
  popup->remove();
  run(0.1f);
  EXPECT_EQ(getCoin(), 300);
  EXPECT_EQ(Get_INFHeartTimer(), 20);
}

TEST_F(BoostersTest, PaidLivesFlyEvenWhenTheyCostNothing) {
  INCHearts(3);
  SaveTimeCommon(slot::InfiniteLives120);
  HeartDeductEffect(source(), screen, 1);
  EXPECT_EQ(getHearts(), 3);
  // The source is one of the five children and the effect adds the other four. A second later
  // those have removed themselves and the source remains.
  EXPECT_EQ(screen->childCount(), 5u);
  run(1);
  EXPECT_EQ(screen->childCount(), 1u);
}

TEST_F(BoostersTest, RewardsOpenThePanelAndCloseItOnce) {
  CommonCDPanel* counters = panel();
  // Before createBoostPanel there is no place to fly to, and the answer is a zero vector rather
  // than a failure.
  EXPECT_EQ(counters->getBoosterPOS(booster::InstaCook), Vec2{});
  counters->createBoostPanel();
  counters->createHeartPanel();
  // The x of the closed panel, kept to tell later whether it has slid out or back.
  const float hidden = counters->getBoosterPOS(4).x;

  give(4, 2, source(), screen);
  run(1);
  EXPECT_GT(counters->getBoosterPOS(4).x, hidden);
  EXPECT_EQ(getBoosterCount(booster::InstaCook), 2);
  give(11, 30, source(), screen);
  run(2);  // the first closing is due, 2 s after the first reward
  EXPECT_EQ(get_INFHeartRemainingTime(slot::InfiniteLives) / 60, 29);
  run(1);
  EXPECT_EQ(counters->getBoosterPOS(4).x, hidden);
}

TEST_F(BoostersTest, ThePanelAlsoCountsWhatCameByOtherWays) {
  panel()->createBoostPanel();
  // The panel was built while the count was 0 and isn't told about this purchase. The next reward
  // brings it up to date, while the rewards still in flight must not be counted early.
  Common::addBooster(booster::InstaCook, 5);  // bought on top of the popup
  give(booster::MagicServe, 3, source(), screen);
  give(booster::ExtraTime, 2, source(), screen);
  run(0.5f);
  EXPECT_TRUE(sees("05"));
  EXPECT_FALSE(sees("03") || sees("02"));  // still flying
  run(1);
  EXPECT_TRUE(sees("05") && sees("03") && sees("02"));
}

TEST_F(BoostersTest, TheCountersShowWhatIsThere) {
  // Walks the whole tree below the screen and gathers the texts of visible labels. It is a set, so
  // equal texts merge: one \"00\" stands for however many counters show it.
  const auto shown = [&] {
    std::set<std::string> words;
    std::vector<Node*> open{screen};
    while (!open.empty()) {
      Node* node = open.back();
      open.pop_back();
      if (const auto label = dynamic_cast<Label*>(node); label && label->shown()) words.insert(label->text());
      for (Node* child : node->children()) open.push_back(child);
    }
    return words;
  };
  using Words = std::set<std::string>;
  INCCoin(800);
  INCHearts(5);
  grantInfiniteBooster(booster::InstaCook, 90);
  sysclock::advance(1200);
  CommonCDPanel* counters = panel();
  counters->createBoostPanel();
  counters->createHeartPanel();
  counters->HeartPanelEntry();
  run(0.1f);
  // Of the 90 minutes 20 have passed, which leaves 1h 10m. Five lives are the maximum, so \"Full\"
  // stands where a countdown would be.
  EXPECT_EQ(shown(), (Words{"00", "0", "800", "5", "Full", "1h 10m"}));

  counters->CoinDoubleAction(500);
  DECHearts(2);
  // This changes the length but not the start, which lies 20 minutes back. Of 25 minutes 5 are
  // left, and after the 5 s run the label says 04m:55s.
  SET_INFBoosterTimer(booster::InstaCook, 25);
  run(5);
  EXPECT_EQ(getCoin(), 1300);
  EXPECT_EQ(shown(), (Words{"00", "0", "1300", "3", "29m:55s", "04m:55s"}));
  SET_INFHeartTimer(120);
  run(0.1f);
  // Infinite lives replace both the number of lives and the countdown to the next one, so \"3\"
  // and \"29m:55s\" are gone.
  EXPECT_EQ(shown(), (Words{"00", "0", "1300", "120m:00s", "04m:55s"}));

  counters->remove();
  INCCoin(200);
  counters = panel();
  // The wallet already holds 1500, but the counter shows 1500 - 200 = 1300 until CoinAddAction
  // releases the rest.
  counters->holdBack(200, 0);  // they still have to fly there
  EXPECT_EQ(shown(), (Words{"0", "1300"}));
  counters->CoinAddAction();
  run(1);
  EXPECT_EQ(shown(), (Words{"0", "1500"}));
}

TEST_F(BoostersTest, OnlyBoostersThatActInALevelAreEnabled) {
  GLV level;
  level.earnCoin = 70;
  // 5003 is enabled twice and must be listed once. 5000 is listed too, yet isBoosterEnable denies
  // it.
  for (const int id : {5000, 5003, 5003, 5009}) level.enableBooster(id);
  EXPECT_EQ(level.getEnableBoosters(), (std::vector<int>{5000, 5003, 5009}));
  EXPECT_FALSE(level.isBoosterEnable(5000));
  level.setBoosterDisable(5009);
  // resetBoosters keeps 5003 enabled and doesn't bring back the disabled 5009. resetAll clears the
  // boosters as well but leaves the earned coins alone.
  level.resetBoosters();
  EXPECT_TRUE(level.isBoosterEnable(5003));
  EXPECT_FALSE(level.isBoosterEnable(5009));
  level.resetAll();
  EXPECT_FALSE(level.isBoosterEnable(5003));
  EXPECT_EQ(level.recomBoost, -1);
  EXPECT_EQ(level.earnCoin, 70);
}

}  // namespace
