/*
 * Registers a table factory for every truck number and a kitchen factory for four of them. Tables
 * and scenes are built only when a factory runs.
 */
#include "app/trucks.h"

#include "core/level.h"
#include "core/trucks.h"
#include "trucks/table.h"
#include "trucks/truck01/waffle.h"
#include "trucks/truck02/cake.h"
#include "trucks/truck22/curry.h"
#include "trucks/truck38/corndog.h"

void listTrucks() {
  for (int truck = 1; truck <= TruckCount; ++truck)
    trucks::set(truck, {.table = [truck] { return std::make_unique<TruckTable>(truckData(truck)); }});

  // The stored factory keeps just a function pointer and calls it anew for each kitchen.
  const auto kitchen = [](int truck, Rules (*rules)()) {
    trucks::set(truck, {.kitchen = [rules] { return sceneOf<Kitchen>(rules()); }});
  };
  kitchen(1, truck1::kitchen);
  kitchen(2, truck2::kitchen);
  kitchen(22, truck22::kitchen);
  kitchen(38, truck38::kitchen);
}
