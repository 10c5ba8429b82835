#pragma once

#include "trucks/all.h"

// Truck 3: beef steak with fries and chutney, puff pastry, potatoes and punch.
namespace truck3 {

// The rows of table.cpp.
namespace item {
enum Row {
  MeatPan,
  PuffOven,
  DrinkPot,
  BeefSteakPlate,
  PuffPastryPlate,
  MeatRaw,
  CakeRaw,
  Cream,
  Chutney,
  Fryer,
  Strawberry,
  FrenchFries,
  SmileyPotatoCup,
  ChristmasPunchGlass
};
}

enum Id {
  Dough = 4,
  Cream,
  Strawberry,
  Oven,
  PastryPlate = 10,
  PunchPot = 13,
  Glass,
  Fryer = 17,
  Cup,
  Meat = 21,
  Fries,
  Chutney,
  SteakPan,
  SteakPlate = 27
};
enum Food { punch = 1010, potato, steak, chutney, fries, pastry, cream, strawberry };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck3
