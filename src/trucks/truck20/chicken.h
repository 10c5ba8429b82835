#pragma once

#include "trucks/all.h"

// Truck 20: crispy chicken on rice, kebabs of paneer and meat, purple velvet pastry and coffee.
namespace truck20 {

// The rows of table.cpp.
namespace item {
enum Row {
  ChickenPan,
  ChickenPlate,
  Griller,
  KebabPlate,
  CappuccinoCoffeeMaker,
  ChickenRaw,
  PastryOven,
  Paneer,
  Meat,
  Rice,
  Lemon,
  PastryPlate,
  Noodles,
  CappuccinoCup
};
}

enum Id {
  CoffeeMachine = 4,
  Cup,
  Oven = 8,
  PastryPlate,
  Paneer = 12,
  Meat,
  Stick,
  KebabPlate = 18,
  Chicken = 21,
  Rice,
  Noodles,
  Lemon,
  ChickenPan,
  ChickenPlate = 28
};
enum Food { coffee = 1010, pastry, paneerKebab, meatKebab, rice, chicken, noodles, lemon, rawPaneer, rawMeat };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck20
