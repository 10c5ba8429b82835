#pragma once

#include "trucks/all.h"

// Truck 14: bread rolls with tomato dip, grilled prawns, cream pie and a float.
namespace truck14 {

// The rows of table.cpp.
namespace item {
enum Row {
  Pan,
  Grill,
  Bowl,
  DeepPan,
  BreadRollPlate,
  PrawnPlate,
  Roll,
  Prawn,
  Sauce,
  Oven,
  FloatGlass,
  Cream,
  Mayo,
  PiePlate,
  TomatoDip
};
}

enum Id {
  Prawns = 4,
  Sauce,
  Mayonnaise,
  Grill,
  PrawnPlate = 10,
  Roll = 13,
  Cream,
  DipPot,
  RollPan,
  RollPlate = 19,
  DipTray = 22,
  Oven = 25,
  PiePlate,
  FloatMachine = 29,
  Glass
};
enum Food { drink = 1010, pie, prawns, mayonnaise, sauce, roll, dip, cream, storedDip };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck14
