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
enum OvenPart { OvenDoor = 1, OvenLight = 11 };  // each with the next two, in the play area
enum BeaterPart { Raised = 1, Lowered, Blade, Disc, Splash, Rim };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupOmelette(Kitchen& k);
void setupMoonfils(Kitchen& k);
void setupMocktail(Kitchen& k);

// cake.cpp
void setupCake(Kitchen& k);
void beat(Kitchen& k, Piece* beater, float seconds);
void spreadCream(Piece* food, int nth);
void putTree(Piece* food, int nth);

// looks.cpp
void fryOmelette(Kitchen& k, Piece* pan, float seconds);
void bakeMoonfils(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);
void pourMocktail(Kitchen& k, Piece* jug, float seconds);

}  // namespace truck23
