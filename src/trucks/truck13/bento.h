#pragma once

#include "trucks/all.h"

// Truck 13: easter bento of fish, rice and egg, sausages, pastry and martini.
namespace truck13 {

// The rows of table.cpp.
namespace item {
enum Row {
  EasterBentoPlate,
  Pan,
  Boiler,
  FishRaw,
  Fryer,
  SausagePlate,
  MartiniMaker,
  PastryOven,
  SausageRaw,
  NoodleRaw,
  Avocado,
  Tamarind,
  MartiniGlass,
  PastryPlate,
  Mayo,
  CabbageEgg
};
}

enum Id {
  Mixer = 4,
  Glass,
  PastryOven = 8,
  PastryPlate,
  Sausage = 12,
  Avocado,
  Tamarind,
  Mayonnaise,
  Fryer,
  SausagePlate = 19,
  Fish = 22,
  Rice,
  Egg,
  Boiler,
  FishPan = 28,
  BentoPlate = 31
};
enum Food { martini = 1010, pastry, sausage, avocado, tamarind, mayonnaise, fish, rice, egg };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck13
