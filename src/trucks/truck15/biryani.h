#pragma once

#include "trucks/all.h"

// Truck 15: biryani, barbecue with dip, macarons and falooda.
namespace truck15 {

// The rows of table.cpp.
namespace item {
enum Row {
  FaloodaMaker,
  Griller,
  BiryaniMaker,
  DipPot,
  FrenchMacaron,
  RaspberryMacaron,
  Curd,
  Meat,
  ChocolateMacaron,
  RiceRaw,
  Egg,
  Onion,
  DipPlate,
  Chicken,
  BBQPlate,
  BiryaniPlate,
  FaloodaGlass
};
}

enum Id {
  Meat = 4,
  Onion,
  DipTray,
  DipMaker,
  Grill,
  MeatPlate = 11,
  French = 17,
  Raspberry,
  Choco,
  MacaronPlate,
  Rice,
  Pot,
  Egg = 25,
  Chicken,
  Curd,
  RicePlate,
  FaloodaMaker = 31,
  Glass = 34
};
enum Food { falooda = 1010, raspberry, choco, french, meat, dip, onion, rice, egg, chicken, curd, storedDip };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck15
