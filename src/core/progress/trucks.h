#pragma once

#include <functional>
#include <memory>

#include "core/progress/level_table.h"

class Scene;

// What is different in each truck: its level table, its kitchen and its map. The list stands in trucks/all.cpp; it is
// handed in here at start.
struct Truck {
  std::function<std::unique_ptr<RZ1Base_Cfg>()> table = {};
  std::function<std::unique_ptr<Scene>()> kitchen = {};  // plays current.WhichLevel, current.WhichSubLevel
  std::function<std::unique_ptr<Scene>()> map = {};
};

namespace trucks {
void set(int truck, Truck parts);  // from 1; parts that are already there stay unless given anew
RZ1Base_Cfg* table(int truck);     // answers at any time; null for a number without a truck
TruckFacts facts(int truck);
std::unique_ptr<Scene> kitchen(int truck);  // null for a truck without one
std::unique_ptr<Scene> map(int truck);
}  // namespace trucks
