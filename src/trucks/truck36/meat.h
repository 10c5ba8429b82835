#pragma once

#include "trucks/all.h"

// Truck 36: grilled meat, burgers, chocolate bowls and strawberry shake.
namespace truck36 {

// The rows of table.cpp.
namespace item {
enum Row {
  Strawberry,
  Cheese,
  Lettuce,
  Lemon,
  Tomato,
  Blueberry,
  MeatRaw,
  Cream,
  Onion,
  Sauce,
  Grill,
  Fridge,
  Mixture,
  Frypan,
  MeatPlate,
  ChocolateSyrup,
  TikkiRaw,
  Glass
};
}

enum Id {
  Mixer = 4,
  Glass,
  BurgerPan = 8,
  Lettuce,
  Cheese,
  Tomato,
  Tikki,
  BurgerPlate,
  Onion = 16,
  Lemon,
  Sauce,
  Grill,
  MeatPlate = 22,
  Syrup = 25,
  ChocoPan,
  Cream,
  Strawberry,
  Blueberry,
  ChocoBowl
};
enum Food {
  shake = 1010,
  tikki,
  lettuce,
  cheese,
  tomato,
  meat,
  onion,
  lemon,
  sauce,
  choco,
  cream,
  strawberry,
  blueberry
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck36
