/*
 * Tests what the hub sells or gives away: lives, packs for money, diamonds and coins for videos,
 * candies, and the mystery box for keys. A purchase or a watched video is told by a saved flag,
 * and the open popup or the hub has to notice it, deliver the goods and clear the flag. Most
 * checks compare the succession of states while the frames run, so goods that come twice, or apart
 * from their price, show up as an additional state.
 */
#include <functional>
#include <utility>

#include "core/account.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/offers.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/format.h"
#include "hub/deals/free_pack.h"
#include "hub/deals/special_offer.h"
#include "hub/services.h"
#include "tests/hub/hub_test.h"

namespace {

class DealsTest : public HubTest {
 protected:
  void open(int tag) {
    screens::open(tag, {.parent = screen});
    run(1);
  }
  // The same after a video or a purchase: as long as it is due, nothing else knows of it.
  Words delivered(const std::string& flag, float seconds, const std::function<std::string()>& what = wealth) {
    // While the flag is set, " due" is added to the state. "0 0 0 due" followed by "0 10 0" means
    // that the diamonds came in the same frame in which the flag was cleared; "0 10 0 due" or "0 0
    // 0" in between would be one state more and fail the test.
    store::set(flag, true);
    return found("", seconds, [&] { return what() + (store::getBool(flag) ? " due" : ""); });
  }
  static std::string wealth() { return format("%d %d %d", getCoin(), getDiamond(), getHearts()); }
  static int candies() { return Common::getBoosterCount(booster::Candy); }
};

// ---- lives

TEST_F(DealsTest, LivesForDiamondsOrAVideo) {
  INCDiamond(99);
  INCHearts(1);
  open(screens::LivesShop);
  // 99 diamonds are one short of the price, so nothing changes. With the hundredth the same button
  // takes all 100 and fills the lives from 1 to 5.
  play("press Full Energy\nrun 2\npress JQ1_RE_CMNClose1.png\nrun 2");
  EXPECT_EQ(wealth(), "0 99 1");
  INCDiamond(1);
  EXPECT_EQ(found("press Full Energy", 4, wealth), (Words{"0 100 1", "0 0 5"}));

  INCDiamond(100);  // nothing is sold to who has all lives
  play("set VideoForHeart bool true\nrun 1\npress Full Energy\nrun 2");
  EXPECT_EQ(wealth(), "0 100 5");
  DECHearts(2);
  // The video brings one life, not all: 3 become 4, and the diamonds stay.
  EXPECT_EQ(delivered("VideoForHeart", 3), (Words{"0 100 3 due", "0 100 4"}));
  EXPECT_TRUE(sees("Time To Next Energy:"));
}

TEST_F(DealsTest, FriendsSendLivesOnlyToWhoIsSignedIn) {
  teamChat.heartRequest["1"] = {.user = "friend", .text = "Heart Sent(me){1}[team]"};
  online.LBUserDetailsNew["me"] = {};
  online.LBTeamDetailsNew["team"] = {};
  account.UserID = "me";
  open(screens::LivesShop);
  EXPECT_FALSE(sees("HPHeartFreeIcon.png"));
  // The popup is already open and has to follow the sign-in within half a second.
  account.isSignIn = true;
  run(0.5f);
  EXPECT_TRUE(sees("HPHeartFreeIcon.png"));
  play("press Free\nrun 1");
  EXPECT_TRUE(screen->child(screens::LivesShop)->child(screens::NewsFeed));
}

// ---- for money: price and goods in one frame

TEST_F(DealsTest, PacksAreDeliveredOnce) {
  // What a pack brings is written like wealth(): coins, diamonds, lives. The minutes are those of
  // infinite lives, 0 for a pack without them.
  const struct {
    int tag, product;
    const char* brings;
    int minutes;
  } cases[] = {{screens::LivesShop, 30, "0 100 0", 30},
               {screens::SpecialOffer, 17, "0 200 0", 0},
               {screens::SpecialOffer, 18, "0 400 0", 30}};
  for (const auto& [tag, product, brings, minutes] : cases) {
    open(tag);
    EXPECT_EQ(delivered(productFlag(product), 8), (Words{"0 0 0 due", brings})) << product;
    EXPECT_EQ(infiniteLivesSlot() ? Get_INFHeartTimer() : 0, minutes) << product;
    // Back to "0 0 0" without infinite lives and without the popup, since the next case counts
    // from there.
    DECDiamond(getDiamond());
    setTimerStatus(slot::InfiniteLives, false);
    screen->removeChildren();
  }
}

TEST_F(DealsTest, SpecialOffersFollowEachOther) {
  const Setting<int> place{"WhichSpecialOffer"};
  EXPECT_EQ(specialOfferLook().ground, "SPOfferBack_FlashSale.png");
  ChangeSpecialOfferDaily();
  EXPECT_EQ(place.get(), 1);
  // With the call above these are 14 changes, and the look is that of the summer offer. The 15th
  // change leads back to place 1, not to the look from before the first change.
  for (int i = 1; i < 14; ++i) ChangeSpecialOfferDaily();
  EXPECT_EQ(specialOfferLook().ground, "SPOfferBack_SummerOffer.png");
  ChangeSpecialOfferDaily();
  EXPECT_EQ(place.get(), 1);

  // More percent doesn't mean more diamonds throughout: 150 gives 500, 160 gives 400 again.
  for (const auto& [percent, diamonds] : {std::pair{100, 400}, {150, 500}, {160, 400}, {300, 500}}) {
    tuning.OfferPerValue = percent;
    EXPECT_EQ(specialOffers()[1].goods[0].amount, diamonds) << percent;
  }
}

// ---- for a video

TEST_F(DealsTest, FreeDiamondsAndAsManyForAnotherVideo) {
  open(screens::FreeDiamonds);
  EXPECT_EQ(delivered("RE2_RZShortOnDiamondVideo", 2), (Words{"0 0 0 due", "0 10 0"}));
  EXPECT_FALSE(screen->child(screens::FreeDiamonds));
  // The first video has closed its popup and left another that offers the same again. Both times
  // the ten diamonds are paid at once, so the Claim below adds nothing and just closes.
  EXPECT_EQ(delivered("RZRZDiamondRewardPopup1", 2), (Words{"0 10 0 due", "0 20 0"}));
  play("press Claim\nrun 4");
  EXPECT_EQ(wealth(), "0 20 0");
  EXPECT_FALSE(screen->child(screens::DiamondReward));
}

TEST_F(DealsTest, TheHubsVideoPaysTwoOrThreeDiamonds) {
  enter();
  const Words states = delivered("WatchAdDiamond1", 2);
  // An assertion that ends the test, because the second state is read below.
  ASSERT_EQ(states.size(), 2u);
  EXPECT_EQ(states[0], "0 0 0 due");
  EXPECT_TRUE(states[1] == "0 2 0" || states[1] == "0 3 0") << states[1];
}

TEST_F(DealsTest, CoinsForWhoCantAffordAnUpgrade) {
  openFreePack(screen, false);
  run(1);
  EXPECT_EQ(delivered("RE2_RZShortOnAutoWatchAd1", 3), (Words{"0 0 0 due", "500 0 0"}));
  EXPECT_TRUE(key::AutoVideoCoinOnce);
  EXPECT_EQ(screen->childCount(), 0u);
}

// ---- candy

TEST_F(DealsTest, CandiesAreCollectedOnceInFourHours) {
  const auto state = [] { return format("%d %d", candies(), int(getTimerStatus(slot::FreeCandy))); };
  open(screens::Candy);
  // The state is the number of candies and whether the timer runs. Both change in one frame, so no
  // moment has the candies but no waiting time.
  EXPECT_EQ(found("press Collect 5", 4, state), (Words{"0 0", "5 1"}));

  INCCandyStorage(1);
  Common::addBooster(booster::Candy, 2);
  // The video halves the wait of 14400 seconds: after 7100 there is nothing to collect, another
  // 100 reach the 7200 that are enough.
  play("set LollipopSpeedUpMakingVideo bool true\nrun 1\nclock 7100\nrun 1");
  EXPECT_FALSE(sees("Collect 5"));
  play("clock 100\nrun 1\npress Collect 5\nrun 2");
  EXPECT_TRUE(sees("7/10"));
  EXPECT_EQ(candies(), 7);  // there isn't room for five
  // A second press accepts what fits: with 7 of 10 in the store, three of the five are added, and
  // the timer starts.
  EXPECT_EQ(found("press Collect", 4, state), (Words{"7 0", "10 1"}));

  // After the full four hours there is no room at all. Nothing is collected, so the timer isn't
  // started either, and OK leads to the upgrade.
  play("clock 14400\nrun 1\npress Collect 5\nrun 2\npress OK\nrun 1");  // full: on to the store
  EXPECT_EQ(state(), "10 0");
  EXPECT_TRUE(sees("Upgrade"));
}

TEST_F(DealsTest, ALargerCandyStoreHasItsPrice) {
  INCDiamond(49);
  open(screens::Candy);
  // One diamond is missing to the price of 50, so the store still holds five. With the fiftieth,
  // the price and the new size of ten change together.
  play("press Lollipop Storage\nrun 1\npress Upgrade\nrun 1\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_EQ(getCandyStorage(), 5);
  INCDiamond(1);
  EXPECT_EQ(found("press Upgrade", 1, [] { return format("%d %d", getDiamond(), getCandyStorage()); }),
            (Words{"50 5", "0 10"}));
}

TEST_F(DealsTest, CandiesNeedATrueClock) {
  device.IsDeviceTimeAuto = false;
  open(screens::Candy);
  play("press Collect 5\nrun 2");
  EXPECT_EQ(candies(), 0);
  EXPECT_FALSE(getTimerStatus(slot::FreeCandy));
  SaveTimeCommon(slot::FreeCandy);
  run(0.5f);
  EXPECT_TRUE(sees("04h:00m:00s"));  // that they take is told all the same
}

// ---- keys

TEST_F(DealsTest, ThreeKeysOpenTheMysteryBox) {
  reach(8);
  SETMysteryKeyAchieved(2);
  open(screens::MysteryBox);
  EXPECT_FALSE(sees("Claim"));
  screen->removeChildren();
  // One key more than needed, to see that three are taken and the fourth is kept.
  SETMysteryKeyAchieved(4);
  open(screens::MysteryBox);
  EXPECT_EQ(delivered("MysteryBoxVideo", 3, [] { return format("%d %d", getCoin(), GetMysteryKeyAchieved()); }),
            (Words{"0 4 due", "100 1"}));
  play("run 1\npress Tap To Claim\nrun 6");
  EXPECT_EQ(screen->childCount(), 0u);
}

TEST_F(DealsTest, MissingKeysLeadBackToTheLevels) {
  enter();
  openNotEnoughKeys(map, 2, 30, true);
  play("run 1");
  // The arguments 2 and 30 appear as the card of the second truck and as the number of keys to
  // reach.
  EXPECT_TRUE(sees("N1_JQ1GTruckCard2.png") && sees("0/30"));
  play("press Find Keys\nrun 2");
  EXPECT_EQ(map->asked, 1);
  EXPECT_FALSE(map->child(screens::NotEnoughKeys));
}

}  // namespace
