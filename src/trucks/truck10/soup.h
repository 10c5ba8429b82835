#pragma once

#include "trucks/all.h"

// Truck 10: tomato soup, meat with fries, sausages and smoothies.
namespace truck10 {

// The rows of table.cpp.
namespace item {
enum Row {
  TomatoSoupPan,
  MeatPan,
  TomatoSoupPlate,
  SmoothieMaker,
  MeatPlate,
  TomatoSoupRaw,
  MeatRaw,
  SausageFryer,
  Egg,
  SmoothieGlass,
  FrenchFries,
  Bread,
  Chutney,
  SausagePlate,
  Sauce
};
}

enum Id {
  Mixer = 4,
  Glass,
  Meat = 8,
  Fries,
  Chutney,
  MeatPan,
  MeatPlate = 14,
  Soup = 17,
  Egg,
  Bread,
  SoupPan,
  SoupPlate = 23,
  Fryer = 26,
  Sauce,
  SausagePlate
};
enum Food { smoothie = 1010, meat, fries, chutney, soup, egg, bread, sausage, sauce };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck10
