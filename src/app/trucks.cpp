/*
 * Registers for each truck how its table, kitchen and map are made, and fakes a player's progress
 * for scripts and tests. The makers run only when something asks for the object. finish writes a
 * truck's levels as won; skipToLevel calls it for the trucks before the wanted one, then sets up
 * that truck and its items.
 */
#include "app/trucks.h"

#include <algorithm>
#include <memory>

#include "app/application.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "trucks/all.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/map/map.h"
#include "trucks/table.h"

void listTrucks() {
  for (int truck = 1; truck <= TruckCount; ++truck)
    trucks::set(truck,
                {.table = [truck] { return std::make_unique<TruckTable>(truckData(truck)); },
                 .kitchen = [truck] { return application::followWindow(), sceneOf<Kitchen>(kitchenRules(truck)); },
                 .map = [truck] { return application::followWindow(), sceneOf<LevelScreen>(mapData(truck)); }});
}

void finish(int truck, int levels) {
  setTruckStatus(truck, 1);
  setReachLevel(truck, levels);
  Common::CMNCfgOnLevelScreen(truck, true);  // a truck's first time clears it
  for (int level = 1; level <= levels; ++level) {
    setTruckSubLevel(truck, level, 3);
    setLevelKeyAnim(truck, level, KeyCollected);
  }
}

void skipToLevel(int truck, int level, int shift, int upgrades) {
  for (int before = 1; before < truck; ++before) finish(before, truckLevels[size_t(before) - 1]);
  current.RunningTruck = truck;
  current.WhichLevel = level;
  current.WhichSubLevel = shift;
  setTruckStatus(truck, 1);
  setReachLevel(truck, shift > 1 ? level + 1 : level);  // a won shift opens the next level
  Common::CMNCfgOnLevelScreen(truck, true);
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id) {
    const Item item = Common::CMNGetItemDetails(id, truck);
    // Items at level 0 are left alone. The others get at least level 1 and at most one level per
    // price: with 3 prices, upgrades 5 gives 3 and 0 gives 1.
    if (item.level > 0) Common::setItemLevel(truck, id, std::max(1, std::min(upgrades, int(item.upgradePrice.size()))));
  }
  Common::CMNSetLevelTarget(level, shift);
}
