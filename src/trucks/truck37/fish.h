#pragma once

#include "trucks/all.h"

// Truck 37: fish with sauce, waffles with two of three toppings, omelettes and a fruit drink.
namespace truck37 {

// The rows of table.cpp.
namespace item {
enum Row {
  FishPlate,
  FishPan,
  FishSauceMaker,
  WaffleOven,
  WafflePlate,
  IceCreamMachine,
  MixedFruitDrinkJug,
  RawFish,
  FishSauceStorage,
  WaffleDough,
  Mayonnaise,
  OmelettePan,
  MixedFruitDrink,
  WaffleCream,
  OmelettePlate,
  IceCreamStorage,
  Cucumber,
  Cheese
};
}

enum Id {
  Jug = 4,
  Glass,
  Dough = 8,
  Cream,
  Cheese,
  IceBowl,
  IceMachine,
  WaffleOven,
  WafflePlate = 16,
  Fish = 19,
  SauceStore,
  Cucumber,
  Mayonnaise,
  SauceMaker,
  FishPan,
  FishPlate = 27,
  OmelettePan = 30,
  OmelettePlate
};
enum Food {
  omelette = 1010,
  waffle,
  cheese,
  cream,
  drink,
  iceCream,
  fish,
  sauce,
  cucumber,
  mayonnaise,
  scoop,
  storedSauce
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck37
