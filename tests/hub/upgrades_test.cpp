/*
 * Plays through the upgrade screen of one truck's kitchen: choosing an item, confirming the
 * question and paying in coins, with diamonds filling a gap. Each test sets level and balance
 * through open(), acts by script, and then reads item levels and balances back from the shared
 * game state. Prices and levels can change while the question is open, so some tests alter that
 * state between choosing and confirming.
 */
#include <functional>

#include "core/goods/wallet.h"
#include "core/progress/result.h"
#include "core/tags.h"
#include "hub/upgrades/upgrades.h"
#include "tests/hub/hub_test.h"

namespace {

// The kitchen of the waffle truck, as its map opens it.
class UpgradesTest : public HubTest {
 protected:
  // The values are the item numbers that the level functions take, and setAll() counts from the
  // first to the last. New names must keep that order without gaps.
  enum { Dough, Plate, Machine, Mixer, Glass, Berries, Cheese, Choco, Strawberries };

  void open(int level, int coins, int diamonds = 0) {
    reach(level);
    // Adds the difference, which may be negative, so the balance is exact whatever the game held
    // before.
    INCCoin(coins - getCoin());
    INCDiamond(diamonds - getDiamond());
    // The truck's configuration is loaded before the screen opens, as the screen reads its items
    // from it.
    Common::CMNCfgOnLevelScreen(1, true);
    enter();
    screens::open(screens::Upgrades, {.parent = map, .z = 10010});
    run(2);
  }
  Node* upgrades() const { return map->child(screens::Upgrades); }
  static int level(int item) { return Common::getItemLevel(1, item); }
  static void setAll(int level) {
    for (int item = Dough; item <= Strawberries; ++item) Common::setItemLevel(1, item, level);
  }
};

TEST_F(UpgradesTest, AnUpgradeCostsCoinsAndDiamondsForTheRest) {
  const struct {
    int coins, diamonds, coinsLeft, diamondsLeft, level;
  } cases[] = {{400, 5, 0, 5, 2}, {900, 0, 500, 0, 2}, {399, 5, 0, 4, 2},  {345, 5, 0, 3, 2},
               {0, 20, 0, 0, 2},  {0, 19, 0, 19, 1},   {399, 0, 399, 0, 1}};
  for (const auto& [coins, diamonds, coinsLeft, diamondsLeft, to] : cases) {
    SetUp();
    open(3, coins, diamonds);
    play("press RZ1T1_M_WaffleMachine.png\nrun 1\npress Upgrade\ntap 568 129\nrun 3");
    EXPECT_EQ(getCoin(), coinsLeft) << coins;
    EXPECT_EQ(getDiamond(), diamondsLeft) << coins;
    EXPECT_EQ(level(Machine), to) << coins;
    // The message appears exactly when the level stayed at 1.
    EXPECT_EQ(sees("You do not have enough diamond to upgrade this item."), to == 1);
    EXPECT_EQ(sees("Upgrade"), to == 1) << "bought: the question has left";
  }
}

TEST_F(UpgradesTest, CoinsBoughtMeanwhileChangeThePriceBeforeItIsPaid) {
  open(3, 0, 30);
  play("press RZ1T1_M_WaffleMachine.png\nrun 1");
  INCCoin(1000);
  play("press Upgrade\nrun 1");
  // The question was asked at the price for an empty purse, 20 diamonds. The first press after the
  // coins arrive only renews the price; the second pays 400 coins and leaves the diamonds alone.
  EXPECT_EQ(level(Machine), 1);
  play("press Upgrade\nrun 3");
  EXPECT_EQ(level(Machine), 2);
  EXPECT_EQ(getCoin(), 600);
  EXPECT_EQ(getDiamond(), 30);
}

TEST_F(UpgradesTest, NothingIsSoldThatWasBoughtOnAnotherPhone) {
  open(3, 1000);
  play("press RZ1T1_M_WaffleMachine.png\nrun 1");
  // The question is still open for level 1, so the press has to compare with the current level
  // before it takes coins.
  Common::setItemLevel(1, Machine, 2);  // the cloud's answer has come
  play("press Upgrade\nrun 1");
  EXPECT_EQ(getCoin(), 1000);
}

TEST_F(UpgradesTest, EachItemSaysWhatItNeeds) {
  open(3, 5000);
  play("press RZ1_SSUPLockedItem.png 3\nrun 1");
  EXPECT_TRUE(sees("Reach Level 5 To Unlock"));
  play(
      "press OK\nrun 1\npress RZ1T1_M_WafflePlate.png\nrun 1\npress Upgrade\nrun 3\npress RZ1T1_M_WafflePlate.png\nrun "
      "1");
  EXPECT_TRUE(sees("Fully Upgraded"));
  EXPECT_EQ(level(Plate), 2);
  play("press OK\nrun 1");
  // Opens the question directly for the plate, the last item chosen, which is at its highest
  // level. Its button then reads "Max", and pressing it closes the question without a further
  // charge.
  openUpgradeConfirm(dynamic_cast<upgradePop*>(upgrades()));
  play("run 1\npress Max\nrun 1");
  EXPECT_FALSE(sees("Max"));
  EXPECT_EQ(getCoin(), 4700);
}

TEST_F(UpgradesTest, AdviceStandsOverTheNextUpgrade) {
  const struct {
    const char* why;
    std::function<void()> kitchen;
    int coins, advised;
  } cases[] = {{"in the order of the shelves", [] {}, 5000, Plate},
               {"first one upgrade for each", [] { Common::setItemLevel(1, Plate, 2); }, 5000, Dough},
               {"the last one that the coins reach", [] {}, 200, Glass},
               {"then the cheapest", [] { setAll(2); }, 5000, Glass},
               {"nothing is left", [] { setAll(3); }, 5000, -1}};
  for (const auto& [why, kitchen, coins, advised] : cases) {
    SetUp();
    reach(8);
    Common::CMNCfgOnLevelScreen(1, true);
    // Runs before open(), so the screen is built with these levels. SetUp() by hand has just
    // cleared those of the previous case.
    kitchen();
    open(8, coins);
    EXPECT_EQ(sees("Suggested"), advised >= 0) << why;
    if (advised < 0) continue;
    play("press Suggested\nrun 1");  // the item is beneath
    EXPECT_EQ(glv.upgradeItem, advised) << why;
  }
}

TEST_F(UpgradesTest, TheBackKeyLeavesTheQuestionThenTheKitchen) {
  open(3, 5000);
  play("press RZ1T1_M_WaffleMachine.png\nrun 1\nback\nrun 1");
  ASSERT_TRUE(upgrades());
  EXPECT_FALSE(sees("Upgrade"));
  // Each press of the key closes one layer, and after the second no popup may be left on the
  // panel.
  play("back\nrun 0.6");
  EXPECT_FALSE(upgrades());
  EXPECT_FALSE(panel().hasPopup());
}

}  // namespace
