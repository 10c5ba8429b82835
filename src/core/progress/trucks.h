#pragma once

#include <functional>
#include <memory>

class RZ1Base_Cfg;
class Scene;

// What is different in each truck: its level table, its kitchen and its map. The list stands in trucks/all.cpp; it is
// handed in here at start, so that nobody else names 41 trucks.
struct Truck {
  std::function<std::unique_ptr<RZ1Base_Cfg>()> table = {};
  std::function<std::unique_ptr<Scene>()> kitchen = {};  // plays current.WhichLevel, current.WhichSubLevel
  std::function<std::unique_ptr<Scene>()> map = {};
};

namespace trucks {
void set(int truck, Truck parts);           // 1 to 41; parts that are already there stay unless given anew
RZ1Base_Cfg* table(int truck);              // answers at any time; null for a number without a truck
std::unique_ptr<Scene> kitchen(int truck);  // null for a truck without one
std::unique_ptr<Scene> map(int truck);
}  // namespace trucks
