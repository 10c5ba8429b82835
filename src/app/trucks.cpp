#include "app/trucks.h"

#include <algorithm>

#include "core/level.h"
#include "core/progress.h"
#include "core/truck.h"
#include "core/trucks.h"
#include "trucks/maps/map.h"
#include "trucks/table.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck02/cake.h"
#include "trucks/truck22/curry.h"
#include "trucks/truck38/corndog.h"

void listTrucks() {
  for (int truck = 1; truck <= TruckCount; ++truck)
    trucks::set(truck, {.table = [truck] { return std::make_unique<TruckTable>(truckData(truck)); },
                        .map = [truck] { return sceneOf<LevelScreen>(mapData(truck)); }});

  const auto kitchen = [](int truck, Rules (*rules)()) {
    trucks::set(truck, {.kitchen = [rules] { return sceneOf<Kitchen>(rules()); }});
  };
  kitchen(1, truck1::kitchen);
  kitchen(2, truck2::kitchen);
  kitchen(22, truck22::kitchen);
  kitchen(38, truck38::kitchen);
}

void skipToLevel(int truck, int level, int shift, int upgrades) {
  current.RunningTruck = truck;
  current.WhichLevel = level;
  current.WhichSubLevel = shift;
  Common::setConfigObj(truck);
  BaseConfig->setCommonConfig();  // a truck's first time starts it at level 1
  setTruckStatus(truck, 1);
  setReachLevel(truck, level);
  Common::CMNCfgOnLevelScreen(truck, true);
  for (int id = plan.ItemStart; id <= plan.ItemEnd; ++id) {
    const Item item = BaseConfig->getItemDetails(id);
    if (item.level > 0) Common::setItemLevel(truck, id, std::max(1, std::min(upgrades, int(item.upgradePrice.size()))));
  }
  BaseConfig->updateItemLevel();
  Common::CMNSetLevelTarget(level, shift);
}
