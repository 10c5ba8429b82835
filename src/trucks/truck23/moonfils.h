#pragma once

#include "trucks/all.h"

// Truck 23: moonfils, omelettes, a swirl cake of up to three bases, and hibiscus mocktail.
namespace truck23 {

// The rows of table.cpp.
namespace item {
enum Row {
  OmelettePlate,
  Oven,
  HibiscusMocktailPot,
  MoonfilsPlate,
  Eggs,
  MoonfilsStorage,
  CakeBeaterMachine,
  ChocolateCream,
  CakeBase,
  Fruits,
  Bread,
  CakeBeater,
  Cheese,
  XMasTree,
  Mayonnaise,
  HibiscusMocktailGlass,
  OmelettePan
};
}

enum Id {
  Eggs = 4,
  Bread,
  Cheese,
  OmelettePan,
  OmelettePlate = 9,
  Dough = 12,
  Choco,
  Mayonnaise,
  Fruit,
  Oven,
  MoonfilsPlate = 19,
  Pot = 22,
  Glass,
  CakeBase = 26,
  Cream,
  Beater,
  Tree,
  CakePlate
};
enum Food {
  mocktail = 1010,
  omelette,
  bread,
  cheese,
  moonfils,
  choco,
  mayonnaise,
  fruit,
  base1,
  base2,
  base3,
  cream,
  tree,
  beatenCream
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck23
