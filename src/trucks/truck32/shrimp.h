#pragma once

#include "trucks/all.h"

// Truck 32: shrimps, noodles, bread, pastry and juice.
namespace truck32 {

// The rows of table.cpp.
namespace item {
enum Row {
  ShrimpRaw,
  Grill,
  NoodlesRaw,
  NoodlesMaker,
  ShrimpPlate,
  NoodlesPlate,
  Jug,
  BreadOven,
  JuiceGlass,
  BreadPlate,
  PastryOven,
  PastryPlate,
  Mayonnaise,
  SausageRaw,
  Cabbage,
  Cream
};
}

enum Id {
  Jug = 4,
  Glass,
  BreadOven = 8,
  BreadPlate,
  PastryOven = 12,
  Cream,
  PastryPlate,
  Shrimp = 17,
  Mayonnaise,
  Cabbage,
  Grill,
  ShrimpPlate = 23,
  Noodles = 26,
  Sausage,
  NoodlePan,
  NoodlePlate = 31
};
enum Food { juice = 1010, bread, pastry, cream, shrimp, mayonnaise, cabbage, noodles, sausage };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck32
