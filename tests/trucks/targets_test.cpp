/*
 * Checks that each target in coins can be earned, by arithmetic for shifts without a time limit
 * and by simulated play for targets that were lowered. Both helpers read the shift from plan, so
 * skipToLevel, the target and the orders must come first.
 */
#include <algorithm>

#include "core/progress/trucks.h"
#include "play/items.h"
#include "tests/play/level_test.h"
#include "trucks/all.h"
#include "trucks/table.h"

namespace {

class TargetsTest : public LevelTest {
 protected:
  // All that the orders pay, with a tip from everybody and not one combo missed.
  int mostCoins() {
    // With fewer orders than customers the list starts again: of 9 orders, customer 9 gets order
    // 0. At least one order is needed, or the modulo divides by zero.
    const auto orders = std::ranges::find_if(plan.CustOrder, &std::vector<int>::empty) - plan.CustOrder.begin();
    int coins = 0, dishes = 0;
    for (int customer = 0; customer < plan.LevelGoalValue[1]; ++customer) {
      coins += int(plan.TipsMultiper);
      // The combo step runs from 1 to 5 across customers, so the sixth dish counts as step 1
      // again.
      for (int recipe : plan.CustOrder[size_t(customer % orders)])
        coins += Common::getActivityCoin(recipe) + getComboPrice(dishes++ % 5 + 1);
    }
    return coins;
  }

  // By somebody who gathers orders for combos, and has three tries.
  bool canBeWon() {
    glv.goalArchieved = -1;
    for (int tries = 0; tries < 3 && glv.goalArchieved < plan.LevelGoalValue[0]; ++tries) {
      glv.goalArchieved = -1;
      // Removing the children takes the last try's kitchen away, so kitchen and panel are both set
      // anew.
      screen->removeChildren();
      kitchen = screen->add<TestKitchen>();
      panel = kitchen->panel;
      // 300 seconds at 60 frames each, so a try that never ends still stops.
      for (int frames = 300 * 60; frames > 0 && !ended(); --frames) {
        run(1 / 60.f);
        bool now = panel->wantedDishes().size() >= 5 ||
                   (plan.limit() == LimitTime && panel->limitTotal - panel->limitUsed < 8);
        for (int slot = 0; slot < 4; ++slot) now |= panel->customer(slot).patience() < 50;
        for (int recipe : panel->wantedDishes())
          if (now) kitchen->serve(recipe);
      }
    }
    return glv.goalArchieved >= plan.LevelGoalValue[0];
  }
};

// A few rows ask for nearly that, or for more: their targets are lowered, and all others stay.
TEST_F(TargetsTest, NoTargetInCoinsIsBeyondAFullyUpgradedKitchen) {
  int lowered = 0;
  for (int truck = 1; truck <= TruckCount; ++truck) {
    skipToLevel(truck, truckLevels[truck - 1], 1, 3);
    const TruckData& data = truckData(truck);
    for (size_t i = 0; i < data.shifts.size(); ++i) {
      if (data.shifts[i].goal != Coins) continue;
      // Undoes the row order: index 5 gives level 2, shift 3.
      current.WhichLevel = int(i / 3 + 1);
      current.WhichSubLevel = int(i % 3 + 1);
      SCOPED_TRACE(testing::Message() << truck << ": " << current.WhichLevel << "-" << current.WhichSubLevel);
      Common::CMNSetLevelTarget(current.WhichLevel, current.WhichSubLevel);
      BaseConfig->generateOrders(current.WhichLevel, current.WhichSubLevel);
      // Under a time limit mostCoins is not called, as it takes the second goal value for a number
      // of customers.
      EXPECT_TRUE(plan.limit() == LimitTime || float(plan.LevelGoalValue[0]) < 0.97f * float(mostCoins()));
      if (plan.LevelGoalValue[0] == int(data.shifts[i].amount * data.scale.coins)) continue;
      ++lowered;
      EXPECT_TRUE(canBeWon()) << glv.goalArchieved << " of " << plan.LevelGoalValue[0];
    }
  }
  // Pins how many rows are lowered; an edit to amounts or scales can change it.
  EXPECT_EQ(lowered, 91);
}

// Though the first customer comes at another moment.
TEST_F(TargetsTest, ALoweredTargetIsTheSameEachTime) {
  skipToLevel(40, 28, 2, 3);
  const int target = plan.LevelGoalValue[0];
  for (int i = 0; i < 20; ++i) {
    Common::CMNSetLevelTarget(28, 2);
    EXPECT_EQ(plan.LevelGoalValue[0], target);
  }
}

}  // namespace
