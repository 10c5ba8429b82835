/*
 * autoGenerateOrder() goes through a truck level by level. For each, writeLevel() raises the items
 * to what a player should have by then, gathers the unlocked recipes and logs a case per shift, in
 * which writeOrders() adds customers until the goal is covered. All of them work on the shared
 * plan and current and on the stored item levels, so the order of calls matters, and the item
 * levels are put back at the end.
 */
#include <algorithm>
#include <array>

#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/chance.h"
#include "engine/log.h"

// A tool for authors of level tables: makes up the orders of a whole truck and writes them into the log as code.
namespace {

struct Generator {
  const int truck, levels = getTruckLevels(truck);
  std::vector<int> recipes{};  // those of the level
  // A ring of the last five groups, filled with 0 at the start, so group 0 is held back until
  // three others have been entered.
  std::array<int, 5> recentGroups{};
  int recent = 0;
  int total = 0;  // coins that the truck pays, roughly

  int pickRecipe() {
    int recipe = 0;
    // A group that fills three of the five places is drawn again. After 12 refusals the last draw
    // is taken anyway and not entered, which happens on every pick if all recipes are in group 0.
    for (int draw = 0; draw < 12; ++draw) {
      recipe = chance::pick(recipes);
      const int group = Common::getRecipeGroupCMN(recipe);
      if (std::ranges::count(recentGroups, group) >= 3) continue;
      recentGroups[recent] = group;
      recent = (recent + 1) % int(recentGroups.size());
      break;
    }
    return recipe;
  }

  int dishes(int goal, int level) const {  // of one customer
    // The level from which customers order 2 to 3 dishes. With 30 levels it is 20 for coins and 15
    // for dishes; for likes it is 31, which is never reached.
    const int early = goal == GoalCoins ? levels - 10 : goal == GoalDishes ? levels / 2 : levels + 1;
    if (level <= 4) return chance::between(1, 2);
    return level < early ? chance::between(1, 3) : chance::between(2, 3);
  }

  int worth(int goal, int recipe) const {
    // Only a coin goal pays by recipe and tips; for the others a dish counts with the flat
    // Multiplier.
    if (goal != GoalCoins) return plan.Multiplier;
    const auto ingredients = float(Common::getIngredients(recipe, false).size());
    return Common::getActivityCoin(recipe) + int(plan.TipsMultiper * ingredients);
  }

  void writeOrders(int level, int shift) {
    const int goal = plan.LevelGoalType.empty() ? 0 : plan.LevelGoalType[0];
    int target = plan.LevelGoalValue.empty() ? 0 : plan.LevelGoalValue[0];
    if (goal != GoalCoins && goal != GoalLikes && goal != GoalDishes) return;
    // Likes and dishes get a few more than the goal asks for, so the queue doesn't end exactly on
    // it; a coin target stays as it is.
    if (goal != GoalCoins)
      target += shift > 1 ? chance::between(0, 3) : goal == GoalLikes ? chance::between(1, 2) : chance::between(2, 4);

    int reached = 0, combo = 0;
    // Ends at the latest when CustOrder is full, even if the target isn't reached.
    for (int customer = 0; reached < target && customer < int(plan.CustOrder.size()); ++customer) {
      std::string names;
      int coins = 0;
      const int count = dishes(goal, level);
      for (int i = 0; i < count; ++i) {
        const int recipe = pickRecipe();
        names += (i ? "," : "") + Common::getRecipeName(truck, recipe);
        coins += worth(goal, recipe);
        // Every fifth dish earns the combo bonus. The count runs on from one customer to the next,
        // so orders of 2, 2 and 1 dishes bring it with the third customer.
        if (combo++ < 4) continue;
        combo = 0;
        coins += int(plan.ComboMultiper * (goal == GoalCoins ? 15 : 25));
      }
      log_("CustOrder[%d] = {%s};", customer, names.c_str());
      total += coins;
      // A customer brings his coins, one like or his number of dishes towards the target,
      // depending on the goal.
      reached += goal == GoalCoins ? coins : goal == GoalLikes ? 1 : count;
    }
  }

  void writeLevel(int level) {
    current.WhichLevel = level;
    // Comes after WhichLevel is set and before the ids in plan are used below.
    Common::CMNCfgOnLevelScreen(truck, true);
    const int before = getLevelNumPref(truck);
    // Milestones count over all trucks, hence level + before. The steps rise from 1 to 3, so an
    // item can gain several levels here but never loses one, and later levels build on it.
    for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id)
      for (int step = 1; step <= 3; ++step)
        if (Common::getItemUpgradeLevel(truck, id, step) <= level + before && Common::getItemLevel(truck, id) < step)
          Common::setItemLevel(truck, id, step);

    recipes.clear();
    for (int id = plan.RecipeStart; id <= plan.RecipeEnd; ++id)
      if (Common::getItemUnlockLevel(truck, id) - before <= level) recipes.push_back(id);

    log_("case %d:\nswitch(SubLevel)\n{", level);
    for (int shift = 1; shift <= 3; ++shift) {
      log_("case %d:", shift);
      current.WhichSubLevel = shift;
      // Fills the goal in plan that writeOrders() reads, so it has to run first for each shift.
      Common::CMNSetLevelTarget(level, shift);
      if (!recipes.empty()) writeOrders(level, shift);
      log_("break;");
    }
    log_("}\nbreak;");
  }
};

}  // namespace

void Common::autoGenerateOrder(int truck) {
  plan.IsAutoRunRunning = true;
  current.RunningTruck = truck;
  CMNCfgOnLevelScreen(truck, false);
  std::vector<int> items;  // the player keeps his own
  // Read after the truck is set up, which provides the ids, and before writeLevel() raises the
  // levels.
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id) items.push_back(getItemLevel(truck, id));

  Generator generator{truck};
  log_("switch(Level-LevelPref)\n{");
  for (int level = 1; level <= generator.levels; ++level) generator.writeLevel(level);
  log_("}\nTotalCoin - %d", generator.total);

  // items has no ids of its own: its first entry belongs to ItemStart, the next to the id after
  // it.
  for (size_t i = 0; i < items.size(); ++i) setItemLevel(truck, plan.ItemStart + int(i), items[i]);
  plan.IsAutoRunRunning = false;
}
