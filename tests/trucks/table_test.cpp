/*
 * Runs the row data of every truck through TruckTable and checks what lands in the global plan,
 * along with the levels, names and pictures the table reports. The fixture opens and clears the
 * store and blanks plan before each test, so tests do not depend on one another. A test builds a
 * table from truckData, calls setLevelTarget, generateOrders or CMNCfgOnLevelScreenT, and reads
 * plan afterwards. Within one test, plan and the store carry over from table to table, and some
 * tests use that to catch leftovers.
 */
#include "trucks/table.h"

#include <gtest/gtest.h>

#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/store.h"
#include "trucks/all.h"
#include "trucks/keys.h"

namespace {

using List = std::vector<int>;

struct TableTest : testing::Test {
  void SetUp() override {
    store::open("");
    store::clear();
    plan = {};
  }
  // The tables are locals of the test bodies and already destroyed here, so a BaseConfig still
  // pointing at one would dangle.
  void TearDown() override { BaseConfig = nullptr; }
  // Counts the orders up to the first empty one, so an order behind a gap is not counted. The
  // bound is tested before the index is used.
  int customers() const {
    int n = 0;
    while (n < 50 && !plan.CustOrder[n].empty()) ++n;
    return n;
  }
};

// Every row of every truck is content that somebody will edit.
TEST_F(TableTest, RowsAreSound) {
  for (int truck = 1; truck <= TruckCount; ++truck) {
    const TruckData& data = truckData(truck);
    const int levels = truckLevels[truck - 1];
    SCOPED_TRACE("truck " + std::to_string(truck));
    EXPECT_EQ(data.truck, truck);
    // An assertion, because the loops below index shifts by level; a wrong size ends the whole
    // test, later trucks included.
    ASSERT_EQ(int(data.shifts.size()), levels * 3);
    for (std::string_view marks : {data.key, data.hard, data.extra}) EXPECT_EQ(int(marks.size()), levels);
    EXPECT_EQ(data.stations.back(), levels);

    TruckTable table(data);
    table.CMNCfgOnLevelScreenT();
    // ItemEnd is the last valid id, not a count: an ItemEnd of 15 needs at least 16 places, and
    // the loops over ids include it.
    EXPECT_GT(int(data.places.size()), plan.ItemEnd) << "each item has a place on the upgrade screen";
    for (int id = 0; id <= plan.ItemEnd; ++id)
      EXPECT_FALSE(data.items[size_t(id)].prices.empty()) << data.items[size_t(id)].name << ": only the last has none";
    for (const TruckDish& dish : data.dishes)
      for (int part : dish.madeOf) EXPECT_LE(part, plan.ItemEnd) << dish.name;
    for (int level = 1; level <= levels; ++level)
      for (int shift = 1; shift <= 3; ++shift) {
        SCOPED_TRACE("level " + std::to_string(level) + "-" + std::to_string(shift));
        // Rows lie level by level, three shifts each: 1-1 is index 0 and 2-3 is index 5. A letter
        // below 'a' turns into a huge size_t and fails too.
        for (char c : data.shifts[size_t(level * 3 + shift - 4)].orders)
          EXPECT_TRUE(c == ' ' || size_t(c - 'a') < data.dishes.size()) << "no dish is '" << c << "'";
        table.setLevelTarget(level, shift);
        table.generateOrders(level, shift);
        EXPECT_GT(plan.LevelGoalValue.at(0), 0);
        EXPECT_GT(plan.LevelGoalValue.at(1), 0);
        EXPECT_GE(customers(), 1);
        // The last slot has to stay empty, so that a scan for the first empty order finds an end.
        EXPECT_TRUE(plan.CustOrder.back().empty());
        // Dish numbers start at 501, so 501 is data.dishes[0]; at() throws for a number outside
        // the table, which fails the test.
        for (const List& order : plan.CustOrder) {
          EXPECT_LE(order.size(), 3u);
          // Later shifts may ask for what the next level brings: it is reached by then.
          for (int dish : order) EXPECT_LE(data.dishes.at(dish - 501).unlock, level + (shift > 1)) << dish;
        }
      }
  }
}

TEST_F(TableTest, TargetsAndOrdersOfAShift) {
  struct Case {
    int truck, level, shift;
    List types, values;
    float wait, next;
    int pay, customers;
  };
  // There can be more types than values: 4-1 of truck 9 has {1, 7, 2} beside {274, 60}, so the two
  // lists cannot be walked in step.
  const Case cases[] = {
      {1, 1, 1, {1, 0}, {28, 5}, 24, 4.5f, 0, 5},
      {1, 1, 3, {1, 0}, {68, 9}, 24, 4.5f, 10, 9},  // pays anyway
      {1, 8, 1, {6, 0}, {10, 8}, 26, 5.2f, 10, 9},  // one order more than customers
      {9, 4, 1, {1, 7, 2}, {274, 60}, 27, 4.25f, 0, 10},
      // Scaled, and with as many customers as orders.
      {37, 2, 1, {1, 0}, {132, 4}, 21, 4, 0, 4},
      {37, 1, 3, {5, 7, 2}, {10, 60}, 21, 3.8f, 50, 11},
      {38, 1, 1, {6, 0, 3}, {13, 11}, 16, 4.4f, 50, 11},
      {39, 2, 2, {5, 7, 2}, {8, 82}, 23, 6, 20, 10},
      {40, 35, 1, {5, 7}, {18, 115}, 19, 3, 50, 20},
      {41, 6, 3, {5, 7, 4}, {7, 48}, 19, 4.1f, 10, 8},
  };
  for (const Case& c : cases) {
    SCOPED_TRACE(std::to_string(c.truck) + ": " + std::to_string(c.level) + "-" + std::to_string(c.shift));
    TruckTable table(truckData(c.truck));
    // RowsAreSound calls these two the other way round; both orders have to work.
    table.generateOrders(c.level, c.shift);
    table.setLevelTarget(c.level, c.shift);
    EXPECT_EQ(plan.LevelGoalType, c.types);
    EXPECT_EQ(plan.LevelGoalValue, c.values);
    EXPECT_EQ(plan.CustWaitTime, c.wait);
    EXPECT_EQ(plan.NextCustTime, c.next);
    EXPECT_EQ(plan.Multiplier, c.pay);
    EXPECT_EQ(customers(), c.customers);
  }
}

TEST_F(TableTest, AnUnknownShiftLeavesNothingOfTheOneBefore) {
  for (int truck : {1, 9, 38}) {
    TruckTable table(truckData(truck));
    table.setLevelTarget(10, 3);
    table.generateOrders(10, 3);
    // Marker values that no longer come from shift 10-3: the unknown shift must leave the 22 alone
    // but turn the 0 into 3.
    plan.CustWaitTime = 22;
    plan.NextCustTime = 0;
    table.setLevelTarget(10, 4);
    table.generateOrders(10, 4);
    EXPECT_EQ(customers(), 0);
    EXPECT_TRUE(plan.LevelGoalType.empty() && plan.LevelGoalValue.empty());
    EXPECT_EQ(plan.Multiplier, 0);
    EXPECT_EQ(plan.CustWaitTime, 22);
    EXPECT_EQ(plan.NextCustTime, 3);
    for (int level : {0, 41}) EXPECT_EQ(table.getKeyIndex(level) + table.getHardLevelIndex(level), 0);
  }
}

TEST_F(TableTest, AnEarlierTruckAsksAndPaysAsMuchAfterALookAtALateOne) {
  // Only plan outlives this temporary table, so whatever truck 40 scaled there must be set back by
  // the call for truck 35.
  TruckTable(truckData(40)).setLevelTarget(5, 1);
  TruckTable(truckData(35)).setLevelTarget(20, 3);
  EXPECT_EQ(plan.LevelGoalValue, (List{691, 14}));
  EXPECT_EQ(plan.ComboMultiper, 1);
  EXPECT_EQ(plan.TipsMultiper, 1);
}

TEST_F(TableTest, FirstRunLocksEverythingAndProgressOpensIt) {
  TruckTable table(truckData(38));
  table.CMNCfgOnLevelScreenT();
  EXPECT_EQ(getTruckLevels(38), 40);
  EXPECT_EQ(plan.ItemEnd, 15);
  EXPECT_EQ(plan.RecipeEnd, 513);
  EXPECT_EQ(Common::getItemLevel(38, 0), -1);
  EXPECT_EQ(Common::getItemUnlockLevel(38, 7), getLevelNumPref(38) + 8);
  EXPECT_EQ(Common::getItemUpgradeLevel(38, 0, 1), getLevelNumPref(38) + 6);

  // With level 5 reached, item 9 opens at level 1, while item 7, which needs 8, stays at -1. Item
  // 0 must come back with the stored 2.
  setReachLevel(38, 5);
  Common::setItemLevel(38, 0, 2);
  setTruckSubLevel(38, 1, 3);
  TruckTable again(truckData(38));  // the next start of the game
  again.CMNCfgOnLevelScreenT();
  EXPECT_EQ(getTruckSubLevel(38, 1), 3);
  EXPECT_EQ(again.getItemDetails(0).level, 2);
  EXPECT_EQ(again.getItemDetails(9).level, 1);   // opens at 5
  EXPECT_EQ(again.getItemDetails(7).level, -1);  // at 8
  EXPECT_EQ(Common::getItemLevel(38, 510), 1);
  EXPECT_EQ(Common::getItemLevel(38, 505), -1);
}

TEST_F(TableTest, NamesPicturesAndIngredients) {
  TruckTable waffles(truckData(1)), chicken(truckData(11)), noodles(truckData(41));
  EXPECT_EQ(waffles.getItemName(506), "Waffle With Choco Cream And Strawberry");
  EXPECT_EQ(waffles.getItemName(77), "Item");
  EXPECT_EQ(noodles.getItemName(77), "");
  EXPECT_EQ(waffles.getIngredients(506, true), (List{0, 1, 7, 8}));
  EXPECT_EQ(waffles.getIngredients(506, false), (List{0, 7, 8}));
  EXPECT_EQ(chicken.getIngredients(502, true), chicken.getIngredients(502, false));
  EXPECT_EQ(waffles.getUpgradePOST(1)[0], (Vec2{230, 445}));  // the first one stays
  EXPECT_EQ(waffles.getUpgradePOST(1)[1], (Vec2{560, 465}));
  EXPECT_EQ(noodles.getRecipeGroup(514), 511);
  EXPECT_EQ(noodles.getRecipeGroup(600), 600);
  EXPECT_EQ(noodles.getRecipeNameT(600), "501");

  // The table was built before this level was stored, so the 2 in the picture's name has to come
  // from the current level.
  Common::setItemLevel(41, 5, 2);
  EXPECT_EQ(noodles.getImageNameT(5, 0), "RZ1T41_S_JuiceStorage2.png");
}

}  // namespace
