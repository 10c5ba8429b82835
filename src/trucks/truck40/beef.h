#pragma once

#include "trucks/all.h"

// Truck 40: mushroom soup, cooked from four things in their order, beef wellington, eclairs and tea.
namespace truck40 {

// The rows of table.cpp.
namespace item {
enum Row {
  SoupPot,
  SoupBowl,
  Mushroom,
  BeefPan,
  BeefPlate,
  SoupRawLiquid,
  Fryer,
  BeefRaw,
  TeaPot,
  TeaCup,
  Griller,
  EclairsPlate,
  BreadRaw,
  Rice,
  Broccoli,
  BerryCream,
  KiwiCream
};
}

enum Id {
  SoupStore = 1,
  Peas = 4,
  Carrots,
  Mushrooms,
  Gravy,
  SoupPot,
  Bowl,
  Beef = 12,
  BeefPan,
  BeefPlate = 16,
  Bread = 19,
  Grill,
  Rice = 23,
  Broccoli,
  Fryer,
  BerryCream,
  KiwiCream,
  EclairPlate,
  Cup = 32
};
enum Food {
  tea = 1010,
  soup,
  beef,
  bread,
  rice,
  broccoli,
  eclair,
  berryCream,
  kiwiCream,
  mushrooms,
  peas,
  carrots,
  gravy,
  cookedSoup
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck40
