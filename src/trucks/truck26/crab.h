#pragma once

#include "trucks/all.h"

// Truck 26: crab, krasato with dip, noodles, cupcakes and orange juice.
namespace truck26 {

// The rows of table.cpp.
namespace item {
enum Row {
  Crab,
  CrabStorage,
  Griller,
  JuiceJug,
  JuiceGlass,
  KrasatoStorage,
  Fridge,
  CupCakePlate,
  Boiler,
  NoodlePlate,
  Spinach,
  Dip,
  Sauce,
  Cheese,
  KrasatoPlate,
  CrabPlate
};
}

enum Id {
  Noodles = 4,
  NoodlePan,
  Cheese,
  NoodlePlate,
  Jug = 10,
  Glass,
  CupcakeOven = 14,
  CupcakePlate,
  Krasato = 18,
  Dip = 20,
  Tray,
  KrasatoPlate = 24,
  Crab = 27,
  Spinach,
  Sauce,
  CrabPan = 31,
  CrabPlate = 34
};
enum Food { juice = 1010, cupcake, noodles, cheese, krasato, dip, crab, spinach, sauce };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck26
