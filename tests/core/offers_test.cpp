/*
 * Drives offers from purchase to display: a paid product flag turns into goods, goods go to the
 * wallet ahead of their animation, and prices on buttons follow what billing reports. The
 * struck-out price is worked out from the new price's text, so the last test feeds it many
 * currency formats.
 */
#include "core/goods/offers.h"

#include "bridge/state.h"
#include "core/goods/rewards.h"
#include "core/goods/wallet.h"
#include "core/ui/layout.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

using OffersTest = GameTest;

TEST_F(OffersTest, APurchaseIsDeliveredOnce) {
  const Offer offer{17, "$ 2.99", {{goods::Diamonds, 200}, {goods::InfiniteLives, 30}}};
  EXPECT_FALSE(bought(offer));
  // The flag stands for a finished payment, and the first bought() that sees it uses it up.
  // Quantity 2 doubles 200 diamonds to 400.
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

TEST_F(OffersTest, TheStoreMayNameItsPriceWhileAnOfferIsOpen) {
  buyButton(screen, {17, "$ 2.99", {}, 50}, {300, 300});
  run(1);
  EXPECT_TRUE(sees("$ 2.99"));
  // The billing key is the product flag without its first three characters.
  billing.prices[productFlag(17).substr(3)] = "₹ 250.00";
  run(1.1f);
  EXPECT_TRUE(sees("₹ 250.00"));
  EXPECT_TRUE(sees("₹ 500.00"));
  EXPECT_FALSE(sees("$ 5.98"));
}

// The percentage is the share still paid: 1200 at 80 gives 1200 * 100 / 80 = 1500. At 300 the old
// price would be lower than the new one, so none is shown.
TEST_F(OffersTest, TheOldPriceIsNeverBelowTheNewOne) {
  struct Case {
    const char* price;
    int percent;
    const char* old;  // none: no offer
  };
  for (const Case& c : {Case{"$4.99", 50, "$9.98"},
                        {"Rs. 1,299.00", 50, "Rs. 2598.00"},
                        {"4,99 €", 50, "9,98 €"},
                        {"¥1,200", 80, "¥1500"},
                        {"KWD 0.900", 50, "KWD 1.800"},
                        {"Rp 15.000", 50, "Rp 30000"},
                        {"$4.99", 300, nullptr},
                        {"Buy", 50, nullptr}}) {
    auto button = picture(screen, "JQ1_RE_CMNBtn1.png", {300, 300});
    auto price = text(button, c.price, mid(), 50, {150, 50});
    // The second pass must replace the first one's additions, or the child count would exceed 3.
    for (int i = 0; i < 2; ++i) {
      price->setText(c.price);
      CreateLabelWithOffPrice(price, button, c.percent, true);
    }
    const auto old = button->child<Label>("OrgPrize");
    EXPECT_EQ(button->childCount(), c.old ? 3u : 1u);
    ASSERT_EQ(old != nullptr, c.old != nullptr) << c.price;
    if (old) {
      EXPECT_EQ(old->text(), c.old);
    }
  }
}

}  // namespace
