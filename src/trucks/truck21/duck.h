#pragma once

#include "trucks/all.h"

// Truck 21: duck and buns from the same pans in any mix, sweet rolls and juice.
namespace truck21 {

// The rows of table.cpp.
namespace item {
enum Row {
  WhipCream,
  RollRaw,
  Chicken,
  CranberrySauce,
  Chocolate,
  Asparagus,
  Dough,
  Mixture,
  Grill,
  Frypan,
  RollPlate,
  DuckPlate,
  Glass
};
}

enum Id {
  Juicer = 4,
  Glass,
  Roll = 8,
  Cream,
  Choco,
  Grill,
  RollPlate = 14,
  Duck = 17,
  Bun,
  Sauce,
  Asparagus,
  SharedPan,
  DuckPlate = 25
};
enum Food { juice = 1010, roll, choco, cream, duck, bun, sauce, asparagus, rawDuck, rawBun };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck21
