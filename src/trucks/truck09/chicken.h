#pragma once

#include "trucks/all.h"

// Truck 9: chicken drumsticks, sausage soup, cake and fries.
namespace truck9 {

// The rows of table.cpp.
namespace item {
enum Row {
  SoupPan,
  ChickenPan,
  FriesPan,
  SoupPlate,
  ChickenPlate,
  SoupRaw,
  ChickenRaw,
  Bread,
  Oven,
  Fries,
  Sauce,
  Cake,
  Sausage,
  Cabbage
};
}

enum Id {
  CakeOven = 4,
  CakeTray,
  Cone = 11,
  Soup = 14,
  Bread,
  Sausage,
  SoupPan,
  Bowl = 20,
  Chicken = 23,
  Sauce,
  Cabbage,
  ChickenPan,
  ChickenPlate = 29
};
enum Food { cake = 1010, fries, soup, bread, sausage, chicken, sauce, cabbage };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck9
