#pragma once

#include "trucks/all.h"

// Truck 18: salmon with toppings, fried eggs, sweets on one plate and a drink.
namespace truck18 {

// The rows of table.cpp.
namespace item {
enum Row {
  Oven,
  FryPan,
  Mixture,
  FishPlate,
  EggPlate,
  Fish,
  Marshmallow,
  Glass,
  Eggs,
  Cheese,
  Beans,
  Pineapple,
  GreenChutney,
  Sausage,
  Biscuit,
  Chocolate
};
}

enum Id {
  Fish = 4,
  Chutney,
  Cheese,
  Pineapple,
  Oven,
  FishPlate = 11,
  Egg = 14,
  Beans,
  Sausage,
  EggPan,
  EggPlate = 20,
  Biscuit = 23,
  Marshmallow,
  Choco,
  SweetPlate,
  Mixer,
  Glass
};
enum Food { drink = 1010, fish, pineapple, cheese, chutney, egg, beans, sausage, marshmallow, choco, biscuit };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck18
