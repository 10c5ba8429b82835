#pragma once

#include "trucks/all.h"

// Truck 8: bagel burgers, jello from the fridge, christmas bread and punch.
namespace truck8 {

// The rows of table.cpp.
namespace item {
enum Row {
  BagelBun,
  Fridge,
  Grill,
  Dispenser,
  JelloPlate,
  BagelPlate,
  JelloSyrup,
  Patty,
  Lettuce,
  Cream,
  Fryer,
  JingleBells,
  Berries,
  ChristmasBread,
  CranberryPunch
};
}

enum Id {
  PunchPot = 4,
  Glass,
  Fryer = 8,
  Loaf,
  Jello = 12,
  Cream,
  Berries,
  Fridge,
  JelloPlate = 18,
  Patty = 21,
  Bun,
  Lettuce,
  Bells,
  Grill,
  BurgerPlate = 28
};
enum Food { punch = 1010, bread, jello, cream, berries, bun, patty, lettuce, bells };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck8
