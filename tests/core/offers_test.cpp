#include "core/goods/offers.h"

#include "bridge/state.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

using OffersTest = GameTest;

TEST_F(OffersTest, APurchaseIsDeliveredOnce) {
  const Offer offer{17, "$ 2.99", {{12, 200}, {11, 30}}};
  EXPECT_FALSE(bought(offer));
  store::set(productFlag(17), true);
  store::set("InAppQuantity", 2);
  const auto goods = bought(offer);
  ASSERT_TRUE(goods);
  EXPECT_EQ(goods->at(0).amount, 400);
  EXPECT_EQ(goods->at(1).amount, 30);  // minutes aren't multiplied
  EXPECT_EQ(store::getInt("specialoffer1"), 2);
  EXPECT_FALSE(bought(offer));
}

TEST_F(OffersTest, GivenGoodsAreThereBeforeTheirIconsLand) {
  const int coins = getCoin(), diamonds = getDiamond();
  give(13, 100, screen, screen);
  give(12, 5, screen, screen);
  EXPECT_EQ(getCoin(), coins + 100);
  EXPECT_EQ(getDiamond(), diamonds + 5);
  run(3);
  EXPECT_EQ(getCoin(), coins + 100);
  EXPECT_EQ(getDiamond(), diamonds + 5);
}

}  // namespace
