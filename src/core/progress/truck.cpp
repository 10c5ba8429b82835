/*
 * Passes questions about trucks on to their level tables. Calls without a truck use the current
 * table, which setConfigObj chooses; calls with one use that truck's table and fall back on the
 * current one. The extra shift rules also look at the player's saved shifts.
 */
#include "core/progress/truck.h"

#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/trucks.h"
#include "engine/this_run.h"

LevelPlan plan;
const OfThisRun planRun{plan};

TruckChoice truckChoice;
const OfThisRun truckChoiceRun{truckChoice};

namespace {

// The current table; before there is one, an empty one.
RZ1Base_Cfg& table() {
  static RZ1Base_Cfg empty;
  // The empty table lets these calls answer before the first setConfigObj, while BaseConfig is
  // still null.
  return BaseConfig ? *BaseConfig : empty;
}
RZ1Base_Cfg& table(int truck) { return trucks::table(truck) ? *trucks::table(truck) : table(); }

bool groupsRecipes(int truck) { return (truck == 40 || truck == 41) && trucks::table(truck); }

}  // namespace

namespace Common {

void setConfigObj(int truck) {
  if (RZ1Base_Cfg* next = trucks::table(truck)) BaseConfig = next;
}

void CMNCfgOnLevelScreen(int truck, bool resetResult) {
  if (resetResult) glv.resetAll();
  // Must come first, as the next call works on whichever table is current.
  setConfigObj(truck);
  table().CMNCfgOnLevelScreenT();
}

int CMNGetKeyIndex(int truck, int level) { return table(truck).getKeyIndex(level); }
void CMNSetLevelTarget(int level, int shift) { table().setLevelTarget(level, shift); }
std::string CMNGetItemName(int id) { return table().getItemName(id); }
std::string getRecipeName(int id) { return table().getItemName(id); }
std::vector<int> CMNGetKeyStations(int truck) { return table(truck).getKeyStations(); }
Item CMNGetItemDetails(int item, int truck) { return table(truck).getItemDetails(item); }
int CMNGetExtraShiftIndex(int level, int truck) { return table(truck).ExtraShiftIndex(level); }
int CMNGetHardLevelIndex(int level, int truck) { return table(truck).getHardLevelIndex(level); }
std::vector<int> getIngredients(int recipe, bool withPlate) { return table().getIngredients(recipe, withPlate); }
std::string getItemImageName(int id, int kind) { return table().getImageNameT(id, kind); }

std::string getRecipeName(int truck, int recipe) {
  return groupsRecipes(truck) ? trucks::table(truck)->getRecipeNameT(recipe) : "501";
}
int getRecipeGroupCMN(int recipe) {
  return groupsRecipes(current.RunningTruck) ? trucks::table(current.RunningTruck)->getRecipeGroup(recipe) : 0;
}

bool CMNGetExtraShiftEnable(int truck, int levelIndex) {
  if (getTruckStatus(truck) < 1) return false;
  // The gates split the levels into sections, and the section that holds the level must have 3
  // shifts done in each of its levels. With gates at 5 and 10, index 5 (level 6) passes the first
  // gate and checks levels 6 to 10. This needs the gates in ascending order; past the last gate
  // the answer is false.
  int first = 1;
  for (const int gate : table(truck).getKeyStations()) {
    if (levelIndex < gate) {
      for (int level = first; level <= gate; ++level)
        if (getTruckSubLevel(truck, level) < 3) return false;
      return true;
    }
    first = gate + 1;
  }
  return false;
}

bool hasExtraShift(int truck, int level) {
  // Levels count from 1 here, but CMNGetExtraShiftEnable takes an index from 0.
  return CMNGetExtraShiftIndex(level, truck) > 0 && CMNGetExtraShiftEnable(truck, level - 1);
}

}  // namespace Common
