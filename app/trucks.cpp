#include "app/trucks.h"

#include "core/level.h"
#include "core/trucks.h"
#include "trucks/table.h"

void listTrucks() {
  for (int truck = 1; truck <= TruckCount; ++truck)
    trucks::set(truck, {.table = [truck] { return std::make_unique<TruckTable>(truckData(truck)); }});
}
