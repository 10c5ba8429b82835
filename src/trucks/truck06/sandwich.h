#pragma once

#include "trucks/all.h"

// Truck 6: sandwiches, fish from the grill with rice, ice cream and kiwi juice.
namespace truck6 {

// The rows of table.cpp.
namespace item {
enum Row {
  Toaster,
  Grill,
  Juicer,
  SandwichPlate,
  SizzlerPlate,
  BreadStorage,
  FishStorage,
  GreenSauce,
  RiceStorage,
  KiwiJuiceGlass,
  Cucumber,
  IceCreamStorage,
  Egg,
  IceCreamBowl,
  RiceCooker
};
}

enum Id {
  Bread = 4,
  Egg,
  Sauce,
  Toaster,
  SandwichPlate = 10,
  Fish = 13,
  Cucumber,
  RiceTray,
  RiceCooker,
  Grill,
  FishPlate = 20,
  IceMachine = 26,
  Bowl,
  Juicer = 30,
  Glass
};
enum Food { juice = 1010, iceCream, bread, sauce, egg, fish, cucumber, rice, storedRice };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck6
