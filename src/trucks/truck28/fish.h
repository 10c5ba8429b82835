#pragma once

#include "trucks/all.h"

// Truck 28: fish with rice and sauces, cupcakes, sandwiches and coffee.
namespace truck28 {

// The rows of table.cpp.
namespace item {
enum Row {
  FishPlate,
  Grill,
  FishStorage,
  CoffeeMaker,
  Oven,
  RiceMaker,
  CoffeeCup,
  SandwichMachine,
  CupcakePlate,
  Rice,
  TamarindSauce,
  SmoothingCream,
  Marshmallow,
  BBQ,
  RedCream,
  SauceAndApple,
  SandwichPlate
};
}

enum Id {
  SmoothCream = 4,
  RedCream,
  CupcakeOven,
  CupcakePlate,
  Fish = 10,
  Barbecue,
  Tamarind,
  RiceTray,
  RiceMaker,
  Grill,
  FishPlate = 18,
  SandwichMachine = 24,
  Apple,
  SandwichPlate,
  CoffeeMaker = 29,
  Cup,
  Marshmallow = 33
};
enum Food {
  coffee = 1010,
  marshmallow,
  cupcake,
  smoothCream,
  redCream,
  sandwich,
  apple,
  fish,
  barbecue,
  tamarind,
  rice,
  storedRice
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck28
