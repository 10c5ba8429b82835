/*
 * Walks through the shop's tabs for money, boosters and free things, and through the offers that
 * open on the map. A payment is played by setting the product's flag, which a later frame finds
 * and turns into goods, whether or not the shop is still open. Restarts between the steps show
 * that a paid or promised thing survives the end of the game and is handed out once. Most results
 * are read as one string from wealth(), in the order coins, diamonds, boosters against burning.
 * The videos work by flags in the same way.
 */
#include "hub/shop/shop.h"

#include <memory>
#include <utility>

#include "bridge/host.h"
#include "bridge/reports.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "hub/shop/daily_rewards.h"
#include "hub/shop/keys.h"
#include "hub/shop/starter_packs.h"
#include "tests/hub/hub_test.h"

namespace {

constexpr double day = 86400;

class ShopTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    host::answer("isInternetConnected", true);
    host::answer("isRewardVideoAvailable", true);
    // Starter packs are then offered in rising order; one test switches this off to see the other
    // order.
    key::InAppOfferSequence = true;
    reach(5);
    enter();
  }
  // The second of running lets the page settle before a test taps it. The pointer is good only
  // until the shop closes; shop() looks it up anew.
  RZ1ShopScreen* open(int tab) {
    panel().OpenPopup(screens::Shop, tab);
    run(1);
    return shop();
  }
  RZ1ShopScreen* shop() { return panel().child<RZ1ShopScreen>(screens::Shop); }
  void restart() {  // the game is killed, and the player comes back to the map
    forgetRun();
    // A double left over would stand in for a real screen after the restart.
    useDoubles(false);
    director::replace(std::make_unique<Scene>());
    enter();
  }
  static std::string wealth() {  // coins, diamonds, boosters against burning
    return format("%d %d %d", getCoin(), getDiamond(), Common::getBoosterCount(booster::NoBurn));
  }
  // It only leaves the mark that a payment leaves. The goods come when frames run, so each test
  // must run a little before it looks.
  static void pay(int product) { store::set(productFlag(product), true); }
};

// ---- for money

TEST_F(ShopTest, EachPurchaseBringsItsOwnGoodsOnce) {
  open(0);
  // Both flags are set before a frame runs, so neither purchase may hide the other. The second
  // wait of 12 s shows that the emptied flags pay nothing more.
  pay(1);
  pay(10);  // whatever was tapped last
  run(0.3f);
  EXPECT_TRUE(shop()->child(screens::Cart));
  run(12);
  EXPECT_EQ(wealth(), "0 1010 3");
  run(12);
  EXPECT_EQ(wealth(), "0 1010 3");
  EXPECT_FALSE(isInAppRunning());
}

TEST_F(ShopTest, WhatWasPaidForComesAfterTheShopHasClosed) {
  pay(2);
  run(1);
  EXPECT_EQ(wealth(), "0 300 0");
  EXPECT_TRUE(panel().child(screens::Cart));
  run(12);
  pay(30);  // in the lives shop
  run(1);
  EXPECT_EQ(wealth(), "0 400 3");
  run(12);
  pay(54);  // over a level that is given up by now
  run(1);
  EXPECT_EQ(wealth(), "0 600 3");
  EXPECT_EQ(Common::getBoosterCount(booster::ExtraTime), 6);

  run(12);
  open(0);
  // No frame runs between the payment and the restart, so the stored flag alone must bring the 300
  // diamonds: 600 become 900.
  pay(2);  // in the frame in which the game ends
  restart();
  run(1);
  EXPECT_EQ(wealth(), "0 900 3");
}

TEST_F(ShopTest, ALateSpecialOfferHoldsWhatThePlayerSaw) {
  const Setting<int> theme{"WhichSpecialOffer"};
  theme = 1;
  panel().OpenPopup(screens::SpecialOffer);
  play("run 1\npress $ 2.99\nrun 1");
  // Another theme is now on show, but the payment for 17 belongs to the press on theme 1 and must
  // bring its 200 diamonds and 2 boosters.
  theme = 2;  // without a booster against burning
  panel().OpenPopup(screens::SpecialOffer);
  run(1);
  panel().closePopups();
  pay(17);
  run(1);
  EXPECT_EQ(wealth(), "0 200 2");

  run(12);
  // The offer seen with this value holds 500 diamonds. The restart drops the tuning, so the amount
  // must have been kept when the price was pressed.
  tuning.OfferPerValue = 200;
  panel().OpenPopup(screens::SpecialOffer);
  play("run 1\npress $ 3.99\nrun 1");
  restart();  // the phone needed the memory for its store, and is tuned anew only later
  pay(18);
  run(1);
  EXPECT_EQ(getDiamond(), 200 + 500);
}

TEST_F(ShopTest, AStarterPackIsSoldOnce) {
  const StarterPack& pack = starterPacks()[1];
  const std::string flag = productFlag(pack.offer.product);
  panel().OpenPopup(screens::StarterPack, 0, flag);
  run(1);
  play("press $ 0.29\nrun 1");
  EXPECT_EQ(host::calls("OpenSubscriptionStore").size(), 1u);
  pay(pack.offer.product);
  restart();  // before it was handed out
  run(1);
  EXPECT_EQ(getDiamond(), 110);
  EXPECT_EQ(Common::getBoosterCount(booster::InstaServe), 2);
  // With the pack handed out, the choice moves on to another one.
  EXPECT_NE(getStarterPackSeqNo(), flag);
  restart();
  run(1);
  EXPECT_EQ(getDiamond(), 110);

  // A popup for a sold pack can still be asked for by its flag, but its price button must not
  // reach the store again.
  panel().OpenPopup(screens::StarterPack, 0, flag);
  run(1);
  play("press $ 0.29\nrun 1");
  EXPECT_EQ(host::calls("OpenSubscriptionStore").size(), 0u);  // of this run
}

TEST_F(ShopTest, EachPaymentForAStarterPackBringsIt) {
  const int last = starterPacks().back().offer.product;
  const auto payTwice = [](int product) {  // the store was slow, and the player tapped again
    // Two payments arrive before anything is handed out. A single flag could not tell them from
    // one, so this goes through the bridge and not through pay(), which only sets the flag.
    for (int i = 0; i < 2; ++i) AndroidJNI::InAppPurchased(productFlag(product));
    demoClass::endThanks();
  };
  payTwice(28);
  run(30);
  // Pack 28 holds 400 diamonds, so two payments make 800, and two more later 1600.
  EXPECT_EQ(getDiamond(), 800);
  payTwice(28);  // long after it was handed out
  run(30);
  EXPECT_EQ(getDiamond(), 1600);

  for (const StarterPack& pack : starterPacks())
    if (pack.offer.product != 28 && pack.offer.product != last) pay(pack.offer.product);
  // This hands out what was just paid, until nothing is owed. Only the last pack is then unsold.
  while (boughtStarterPack()) {
  }
  // Selling the last pack clears the marks of all of them, and the second payment for it must
  // outlive that.
  payTwice(last);  // with it all are sold, and offered anew
  int handedOut = 0;
  while (boughtStarterPack()) ++handedOut;
  EXPECT_EQ(handedOut, 2);

  pay(last);
  store::set(productFlag(last) + "_PaidAgain", 2147483647);  // as no save but a damaged one says
  // The loop stops at 1000 by itself, so a count taken at its word ends as a failed check and not
  // as a test that hangs.
  for (handedOut = 0; handedOut < 1000 && boughtStarterPack();) ++handedOut;
  EXPECT_LT(handedOut, 1000);
}

TEST_F(ShopTest, AnOlderGameHasHandedOutItsStarterPacks) {
  // Without this mark the save counts as one of an older game. Pack 47 has its old sign of being
  // handed out and brings nothing; 28 has none and still brings its 400 diamonds.
  store::set("StarterPacksMarked", false);
  pay(47);
  store::set("premiumstarterpack", 1);
  pay(28);  // still owed
  run(20);
  EXPECT_EQ(wealth(), "0 400 0");
}

TEST_F(ShopTest, AllStarterPacksComeBackWhenAllWereSold) {
  // Setting the choice to NO forgets the current pack, so the list is drawn up from what is
  // unsold.
  const auto choose = [] {
    store::set("setStarterPackSeqNo", "NO");
    return getStarterPackID(true);
  };
  EXPECT_EQ(choose(), (std::vector<std::string>{"28", "29", "47", "48", "49", "50"}));
  key::InAppOfferSequence = false;
  EXPECT_EQ(choose().front(), "50");
  for (const StarterPack& pack : starterPacks()) {
    pay(pack.offer.product);
    // The new round may begin before the last pack is handed out, and must not swallow it.
    if (&pack == &starterPacks().back()) setStarterPackSeqNo();  // it is bought, but still owed
    EXPECT_TRUE(boughtStarterPack());
    EXPECT_FALSE(boughtStarterPack());
  }
  EXPECT_EQ(choose().size(), 5u);
  // An unknown number such as 0 gets the text of pack 50.
  EXPECT_EQ(getStarterPackStringID(0), getStarterPackStringID(50));
}

// ---- boosters

TEST_F(ShopTest, BoostersCostDiamondsOrNothingOnce) {
  open(1);
  // One diamond short of the price of 150. The first tap is free and brings 3 boosters, the second
  // is refused, and with one more diamond the third brings 5, which makes 8.
  INCDiamond(149);
  EXPECT_TRUE(sees("Open At 14"));
  const Vec2 noBurn{190, 88};
  const auto buy = [&] { play(format("tap %d %d\nrun 3", int(noBurn.x), int(noBurn.y))); };
  buy();
  EXPECT_EQ(wealth(), "0 149 3");  // free, the first time
  buy();
  EXPECT_EQ(wealth(), "0 149 3");
  EXPECT_TRUE(sees("You do not have enough diamond to purchase this booster"));
  play("press OK\nrun 1");
  EXPECT_TRUE(sees("$ 79.99"));  // where there are more
  INCDiamond(1);
  play("press Boosters\nrun 1");
  buy();
  EXPECT_EQ(wealth(), "0 0 8");
  EXPECT_TRUE(sees("You have 8"));
}

// ---- free

TEST_F(ShopTest, ADailyRewardIsThePlayersAtTheFirstTap) {
  key::ActiveDailyChallenge = true;
  open(2);
  // A tenth of a second is too short for any animation, so the 5 diamonds must be there from the
  // tap itself. The next press finds the day already claimed.
  play("press Claim\nrun 0.1");
  EXPECT_EQ(wealth(), "0 5 0");
  EXPECT_FALSE(isDailyRewardWaiting());
  play("run 1\npress Claim\nrun 2");
  EXPECT_EQ(wealth(), "0 5 0");
  EXPECT_TRUE(sees("Day 1"));
  EXPECT_FALSE(isInAppRunning());

  sysclock::advance(day);
  key::ActiveDailyChallenge = true;  // as each morning
  open(2);
  play("press Claim\nrun 1\npress 2X Reward\nrun 1");
  EXPECT_EQ(wealth(), "0 30 0");
  store::set("WatchAdFree2xReward", true);  // the game ends before it returns from the video
  // The second day brought 25 diamonds, 5 to 30. The video's 25 more are paid on the way back to
  // the map, and the next restart adds none.
  restart();
  EXPECT_EQ(wealth(), "0 55 0");
  restart();
  EXPECT_EQ(wealth(), "0 55 0");
  EXPECT_EQ(key::DailyRewardMaxStreak, 2);

  host::answer("isInternetConnected", true);
  host::answer("isRewardVideoAvailable", true);
  key::ActiveDailyChallenge = true;
  open(2);
  // Claim right after 2X Reward must not cancel the doubling: the day's 4 diamonds come at once,
  // and 4 more when the video is over.
  play("press Claim\nrun 1\npress 2X Reward\nrun 0.5\npress Claim\nrun 2");  // before the video begins
  EXPECT_EQ(wealth(), "0 59 0");
  store::set("WatchAdFree2xReward", true);
  run(1);
  EXPECT_EQ(wealth(), "0 63 0");
}

TEST_F(ShopTest, StreaksAndMilestones) {
  const struct {
    int claimed, best, code, amount, bestAfter;
    // Days claimed, best streak so far, then what comes out. Beating the best pays more: the sixth
    // day gives 10 after a best of 5, but 6 after a best of 9. The 7th and 14th day bring a second
    // gift.
    size_t gifts;
  } cases[] = {{0, 0, 12, 5, 1, 1},   {0, 4, 12, 3, 4, 1},      {5, 9, 12, 6, 9, 1},      {5, 5, 12, 10, 6, 1},
               {6, 6, 12, 100, 7, 2}, {13, 50, 12, 200, 50, 2}, {99, 99, 12, 49, 100, 1}, {99, 100, 12, 49, 100, 1}};
  for (const auto& [claimed, best, code, amount, bestAfter, gifts] : cases) {
    // Each case brings its own best streak, so nothing remembered from the case before may count.
    store::set("DailyRewardStreakBefore", 0);
    key::CurrentAccessDay = claimed;
    key::DailyRewardMaxStreak = best;
    const Gifts goods = takeDailyReward();
    EXPECT_EQ(goods.size(), gifts) << claimed;
    EXPECT_EQ(goods[0].code, code) << claimed;
    EXPECT_EQ(goods[0].amount, amount) << claimed;
    EXPECT_EQ(key::DailyRewardMaxStreak, bestAfter) << claimed;
    EXPECT_EQ(key::CurrentAccessDay, claimed + 1);
  }
}

TEST_F(ShopTest, WhatTheStripPromisesIsPaid) {
  key::DailyRewardMaxStreak = 2;  // and then he stayed away
  const auto strip = [] {
    std::string all;
    for (int day = 0; day < 6; ++day) all += format("%d ", dailyReward(day)[0].amount);
    return all;
  };
  const std::string promised = strip();
  EXPECT_EQ(promised, "3 4 4 4 5 10 ");
  for (int day = 0; day < 6; ++day) {
    EXPECT_EQ(takeDailyReward()[0].amount, dailyReward(day)[0].amount);
    // The third claim passes the old best of 2. The days still to come must keep the amounts they
    // showed, although the best streak grows with them.
    EXPECT_EQ(strip(), promised) << day;
  }
}

TEST_F(ShopTest, TheStripOfDaysShowsToday) {
  for (const int day : {0, 50, 88, 99}) {
    panel().closePopups();
    key::CurrentAccessDay = day;
    key::ActiveDailyChallenge = true;
    open(2);
    play("run 2\npress ShopN2_DRSelected.png");
  }
}

// The cross takes what is free first. A clock set by hand forbids that, but keeps nobody in the shop.
TEST_F(ShopTest, LeavingTakesWhatIsFree) {
  useDouble(screens::FreeDiamonds);
  for (const bool trusted : {true, false}) {
    key::ShopGiftOfTheDayAvailable = true;
    key::ShopGFDailyGift = booster::NoBurn;
    key::ShopGFDailyGiftValue = 1;
    device.IsDeviceTimeAuto = trusted;
    open(0);
    play("press JQ1_RE_CMNClose1.png\nrun 0.5");
    EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), 1);
    EXPECT_EQ(key::ShopGiftOfTheDayAvailable, !trusted);
    // With a trusted clock the first cross opened the gift instead of leaving, so it is claimed
    // and the cross pressed once more. By hand-set time the first cross already leaves, the gift
    // stays available and the count stays at 1.
    if (trusted) play("run 4\npress Claim\nrun 4\npress JQ1_RE_CMNClose1.png\nrun 0.5");
    run(0.5f);
    EXPECT_FALSE(shop());
    EXPECT_EQ(opened(), "1221/0");  // diamonds for a video
  }
  reach(7);
  panel().EventCloseBTNCallBack();
  run(1);
  EXPECT_FALSE(shop());  // the gift still waits
}

TEST_F(ShopTest, WhoRefusesAVideoIsAskedAgainOnTheNextVisit) {
  for (const char* no : {"press NO THANKS", "back"}) {
    enter();
    // The first cross brings the question. After a no, the next one closes the shop without it,
    // until enter() starts another visit.
    for (const bool asked : {true, false}) {
      open(1);
      play("press JQ1_RE_CMNClose1.png\nrun 1");
      EXPECT_EQ(sees("NO THANKS"), asked) << no;
      if (!asked) continue;
      map->asked = 0;
      play(no + std::string("\nrun 2"));
      EXPECT_EQ(map->asked, 0) << no;  // he stays on the map
    }
  }
}

TEST_F(ShopTest, DiamondsForAVideoFollowAllToursButThoseOfBoosters) {
  useDouble(screens::FreeDiamonds);
  hints.isHintAvailable = true;
  // A tour numbered after a booster is followed by nothing; any other, like 1022, by the diamonds
  // for a video.
  for (const auto& [tour, follows] : {std::pair{1022, "1221/0"}, {booster::InstaServe, ""}}) {
    hints.SelectedHintActivity = tour;
    open(0)->close();
    EXPECT_EQ(opened(), follows) << tour;
    panel().closePopups();
  }
}

TEST_F(ShopTest, VideosPayEveryTenMinutes) {
  open(2);
  // All three videos end in the same frame and each must pay: 100 coins, 10 diamonds and 1
  // booster.
  for (const char* watched : {"WatchAdFreeBooster", "WatchAdFreeDiamond", "WatchAdFreeCoin"}) store::set(watched, true);
  run(0.3f);
  EXPECT_EQ(wealth(), "100 10 1");
  run(3);
  play("tap 281 70\nrun 1");
  EXPECT_TRUE(host::calls("showRewardVideo").empty());
  sysclock::advance(600);
  play("run 1\ntap 281 70\nrun 1");
  // The video has been asked for by now, and this notes which reward it is for.
  EXPECT_EQ(store::getString("TempItem"), "WatchAdFreeBooster");
}

// ---- tabs

TEST_F(ShopTest, TheGiftOfTheDayStandsInSight) {
  SaveTimeCommon(slot::SpecialOffer);  // which comes first
  key::ShopGiftOfTheDayAvailable = true;
  const Node* gift = pictureOn(*open(0), "Shop_FreeGiftPopup.png");
  // The special offer pushes the gift to the right, so its right edge is measured against the
  // width of the screen.
  EXPECT_LT(gift->toWorld(Vec2{gift->width(), 0}).x, IPAD_WIDTH);
  EXPECT_TRUE(sees("Special Offer Just For You, Grab Now!"));
}

TEST_F(ShopTest, TheLitTabFollowsThePage) {
  key::ShopGiftOfTheDayAvailable = true;
  open(0);
  // Looks for the lit picture at each tab's place, 181 apart, and gives the name of the first
  // found, or an empty text if none is lit.
  const auto lit = [this] {
    for (const auto& [x, name] : {std::pair{248, "Just For You"}, {429, "Shop"}, {610, "Boosters"}, {791, "Free"}})
      for (Node* node : shop()->child("MainLayer")->children()) {
        const auto* tab = dynamic_cast<MSSprite*>(node);
        if (tab && int(tab->position.x) == x && tab->pictureName() == "ShopN2_SelectedTab.png") return name;
      }
    return "";
  };
  EXPECT_STREQ(lit(), "Just For You");
  play("drag 900 300 100 300 0.4\nrun 1");
  EXPECT_STREQ(lit(), "Shop");
  // The first drag leads back to the first page; the second finds no page before it and must leave
  // the tab as it is.
  play("drag 100 300 1100 300 0.4\nrun 1\ndrag 100 300 1100 300 0.4\nrun 1");
  EXPECT_STREQ(lit(), "Just For You");
  play("press Free\nrun 1");
  EXPECT_STREQ(lit(), "Free");
}

}  // namespace
