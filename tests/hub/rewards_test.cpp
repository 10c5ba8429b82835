/*
 * Checks when goods become the player's: balances change as a gift or cart opens, while endless
 * minutes start only when he takes them. Opener stands below these popups and counts the answers
 * it gets, and the shared list of goods makes the sums easy to follow. Several tests cut the run
 * off in the middle and enter the map again, which must settle what is still owed without paying
 * twice. The last test follows the flag that a thanks popup sets.
 */
#include <memory>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "hub/services.h"
#include "hub/world/world.h"
#include "tests/hub/hub_test.h"

namespace {

// It draws nothing and only counts received(), so a test can tell that a gift or cart reports back
// once and not once per item.
struct Opener : Popup {
  Opener() : Popup({.name = ""}) {}
  void build() override {}
  void received() override { ++told; }
  int told = 0;
};

class RewardsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    opener = openPopup<Opener>(screen, 0, 1);
  }
  std::string wealth() const {  // coins, diamonds, magic dishes
    return format("%d %d %d", getCoin(), getDiamond(), Common::getBoosterCount(booster::MagicServe));
  }
  void restart() {  // the game is killed, and the player comes back to the map
    forgetRun();
    director::replace(std::make_unique<Scene>());
    enter();
  }

  Opener* opener = nullptr;
  // The endless lives are not part of wealth(); they show up as text, such as the 60 Min of a
  // doubled gift.
  const Gifts goods{{goods::Coins, 100}, {goods::Diamonds, 5}, {goods::InfiniteLives, 30}, {goods::MagicServe, 1}};
};

// A game that ends at any moment from then on has all of it, once.
TEST_F(RewardsTest, GiftsAndPurchasesAreThePlayersWhenTheyOpen) {
  openGift(opener, 1000, screens::Gift, goods);
  play("run 3\npress Tap To Claim");
  // The first look comes right after the tap, the next ones 0.7 s apart, so coins that fly to
  // their counter must not change the balance on the way.
  for (int moment = 0; moment < 8; ++moment, run(0.7f)) EXPECT_EQ(wealth(), "100 5 1") << moment;
  EXPECT_EQ(opener->told, 1);
  EXPECT_FALSE(isInAppRunning());

  // Amounts of 0 and -1 must add nothing: diamonds go from 5 to 10 and no further.
  openCart(opener, {{goods::Coins, 100},
                    {goods::Diamonds, 5},
                    {goods::MagicServe, 1},
                    {goods::Diamonds, 0},
                    {goods::InfiniteLives, -1}});
  for (int moment = 0; moment < 10; ++moment, run(0.7f)) EXPECT_EQ(wealth(), "200 10 2") << moment;
  EXPECT_EQ(opener->told, 2);
  EXPECT_FALSE(isInAppRunning());
  // This counts the coins of the cart alone, 100, while the balance of 200 holds those of the gift
  // too.
  EXPECT_EQ(key::INApp_coin.get(), 100);
}

TEST_F(RewardsTest, MoreThanTheScreenHolds) {
  for (const bool cart : {false, true}) {
    const int coins = getCoin();
    // Round brackets make twenty entries of 10 coins. Entries of the same kind all count, also
    // those that find no place on the screen, hence 200 more.
    const Gifts many(20, {goods::Coins, 10});
    cart ? openCart(opener, many) : openGift(opener, 1000, screens::Gift, many);
    EXPECT_EQ(getCoin(), coins + 200);
    play(cart ? "run 10" : "run 4\npress Tap To Claim\nrun 6");
  }
  EXPECT_EQ(opener->told, 2);
}

TEST_F(RewardsTest, AVideoDoublesTheGiftForWhichItWasWatched) {
  const std::string watched = "RZ_MultiplyRewardVideo";
  host::answer("isInternetConnected", true);
  host::answer("isRewardVideoAvailable", true);
  const auto offer = [&] {
    openGift(opener, 1000, screens::Gift, goods, {.doubles = true});
    run(4);
  };
  store::set(watched, true);  // of an earlier run
  offer();
  EXPECT_EQ(wealth(), "100 5 1");
  // The press alone doubles nothing; the goods follow when the flag of the watched video appears.
  play("press 2X Reward\nrun 2");
  EXPECT_EQ(wealth(), "100 5 1");
  store::set(watched, true);
  run(0.5f);
  EXPECT_EQ(wealth(), "200 10 2");
  EXPECT_TRUE(sees("60 Min"));
  store::set(watched, true);  // the player was quick enough for another one
  play("run 1\npress Tap To Claim\nrun 5");
  EXPECT_EQ(wealth(), "200 10 2");

  // The second offer adds 100 5 1 to 200 10 2, and the restart pays its double, which makes 400 20
  // 4. The restart after it finds nothing owed.
  offer();
  play("press 2X Reward\nrun 2");
  store::set(watched, true);  // the game ends before it returns from the video
  restart();
  EXPECT_EQ(wealth(), "400 20 4");
  restart();
  EXPECT_EQ(getCoin(), 400);
}

TEST_F(RewardsTest, CandiesWithoutRoomComeAsAnotherBooster) {
  const auto stock = [] {
    return format("%d %d", Common::getBoosterCount(booster::Candy), Common::getBoosterCount(booster::MagicServe));
  };
  // Five candies are the most there is room for. The first three fit, the next three would make
  // six and come as magic dishes instead.
  give(10, 3);
  give(10, 3);
  EXPECT_EQ(stock(), "3 3");
  openGift(opener, 1000, screens::Gift, {{goods::Candy, 2}});
  EXPECT_EQ(stock(), "5 3");
  Common::decBooster(booster::Candy, 1);
  openGift(opener, 1000, screens::Gift, {{goods::Candy, 1}}, {.doubles = true});  // there is room, but not for two
  EXPECT_EQ(stock(), "4 4");
}

TEST_F(RewardsTest, MinutesBeginWhenThePlayerTakesThem) {
  const auto open = [this] {
    openGift(opener, 1000, screens::Gift, {{goods::InfiniteInstaCook, 3}, {goods::Coins, 50}});
    run(4);
    sysclock::advance(240);  // he is called away
  };
  open();
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 0);
  play("tap 100 100\nrun 1");
  // Three minutes are 180 seconds, less the one that ran after the tap. The 240 seconds before it
  // cost nothing.
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 179);
  sysclock::advance(240);

  open();
  forgetRun();  // the game ends there
  director::replace(std::make_unique<Scene>());
  sysclock::advance(240);
  // Coming back counts as taking the gift, so the minutes start here. The second enter() below
  // must not start them again.
  enter();
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 179);
  EXPECT_EQ(getCoin(), 100);
  sysclock::advance(240);
  enter();
  EXPECT_EQ(infiniteBoosterLeft(booster::InstaCook), 0);
}

TEST_F(RewardsTest, WithoutAVideoTheGiftIsTakenByATap) {
  openGift(opener, 1000, screens::Gift, goods, {.doubles = true});
  play("run 4\ntap 100 100\nrun 5");
  EXPECT_EQ(opener->told, 1);
}

TEST_F(RewardsTest, AFinishedTruckLeadsToTheNextOne) {
  enter();
  download.AutoDownloadWhichTruck = 3;
  openTruckGift(map, 1000);
  EXPECT_EQ(wealth(), "500 30 0");
  EXPECT_EQ(download.AutoDownloadWhichTruck, -1);
  play("run 4\ntap 100 100\nrun 3.5");
  EXPECT_EQ(Get_INFHeartTimer(), 60);
  EXPECT_TRUE(isWorldScreenOpen(panel().child(screens::World)));
}

// ---- what was paid for

TEST_F(RewardsTest, APurchaseWaitsForItsThanks) {
  const std::string first = productFlag(1), second = productFlag(2);
  demoClass::openThanksPopup("Thank you for purchasing!", first);
  run(1);
  EXPECT_FALSE(store::getBool(first));
  EXPECT_TRUE(key::isRewardPending);  // the next start would hand it out
  play("press Ok\nrun 1");
  EXPECT_TRUE(store::getBool(first));
  EXPECT_FALSE(key::isRewardPending);
  EXPECT_FALSE(isInAppRunning());

  // A level begins meanwhile, before the thanks come and below them.
  store::set(first, false);
  for (const float moment : {0.1f, 1.0f}) {
    demoClass::openThanksPopup("Thank you for purchasing!", first);
    run(moment);
    director::replace(std::make_unique<Scene>());
    run(0.1f);
    demoClass::openThanksPopup("Thank you for purchasing!", second);
    run(1);
    // Ok is pressed only for the second purchase, so the first must have got its flag without its
    // own thanks being confirmed.
    EXPECT_TRUE(take(first)) << moment;
    play("press Ok\nrun 1");
    EXPECT_TRUE(take(second)) << moment;
  }
}

}  // namespace
