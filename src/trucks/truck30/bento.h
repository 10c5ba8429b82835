#pragma once

#include "trucks/all.h"

// Truck 30: bento of tiki and rice, grilled salmon, choco pie and shave ice.
namespace truck30 {

// The rows of table.cpp.
namespace item {
enum Row {
  BentoTiki,
  ShaveIceGlass,
  Fryer,
  IceSlush,
  Cabbage,
  BentoPlate,
  SalmonFishRaw,
  SalmonFishGrill,
  ChocoPieRaw,
  Broccoli,
  BrownSauce,
  StrawberryCream,
  Rice,
  ChocoPieOven,
  Eggs,
  Marshmallow,
  RiceCooker
};
}

enum Id {
  Tiki = 4,
  Rice,
  Cabbage,
  Egg,
  Fryer,
  RicePot = 11,
  BentoPlate = 14,
  Salmon = 17,
  Broccoli,
  Sauce,
  Grill,
  SalmonPlate,
  IceMachine = 24,
  Glass,
  PieOven = 28,
  Cream,
  Marshmallow,
  PiePlate
};
enum Food { ice = 1010, pie, cream, marshmallow, tiki, rice, cabbage, egg, salmon, broccoli, sauce };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck30
