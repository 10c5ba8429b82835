#pragma once

#include "trucks/all.h"

// Truck 12: potato spirals and pancakes from the same pans, snowy ice cream and fizz.
namespace truck12 {

// The rows of table.cpp.
namespace item {
enum Row {
  FoodPlate,
  Pan,
  Mixer,
  PotatoRaw,
  RawBatter,
  Fridge,
  ChileHerbDip,
  Sauce,
  FizzGlass,
  Choco,
  SnowyIceCreamPlate,
  Cream,
  Garnish
};
}

enum Id {
  Juicer = 4,
  Garnish,
  Glass,
  Fridge = 9,
  IcePlate,
  Potato = 13,
  Batter,
  Cream,
  Choco,
  Dip,
  Sauce,
  SharedPan,
  Plate = 23
};
enum Food { fizz = 1010, garnish, iceCream, spiral, pancake, dip, sauce, cream, choco, rawSpiral, rawPancake };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck12
