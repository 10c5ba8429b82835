/*
 * Declares the numbers and functions that the truck's table, layout and looks share. The item rows
 * index the upgrade table, the ids name stations in the kitchen, and the food and part numbers are
 * tags by which pictures are found again after the layout has built them. The setup functions
 * create those tagged pictures and the functions for looks animate them, so the setup has to run
 * first and a tag has to mean the same on both sides.
 */
#pragma once

#include "trucks/all.h"

// Truck 29: fried fish with chips, beavertails, nachos, and lemon water that fills each glass by itself.
namespace truck29 {

// The rows of table.cpp.
namespace item {
// The order has to match the .items list in table.cpp line by line, counting from 0. The enum sits
// in its own namespace because several names occur in Id too, with other numbers: item::Glass is
// 4, while the station Glass is 5.
enum Row {
  FishPlate,
  Frypan,
  FishRaw,
  Jug,
  Glass,
  Oven,
  DeepPan,
  NachosPlate,
  Dough,
  Chips,
  ChocolateBanana,
  TomatoDip,
  Peas,
  MarshmallowJam,
  GreenOlives,
  TamarindSauce,
  BeavertailsPlate
};
}

// A station that comes in a row of three takes three numbers in succession, which is why the list
// has gaps: Glass is 5 to 7, so DeepPan starts at 8, and NachosPlate is 11 to 13, so Fish starts
// at 14. A longer row would run into the next id. FishPan is 18 by counting on from Sauce and
// fills 18 to 20, just before FishPlate at 21.
enum Id {
  Glass = 5,
  DeepPan = 8,
  TomatoDip,
  Olives,
  NachosPlate,
  Fish = 14,
  Chips,
  Peas,
  Sauce,
  FishPan,
  FishPlate = 21,
  Dough = 24,
  Choco,
  Jam,
  OvenTray,
  BeavertailPlate = 30
};
// These run from 1010 to 1020, well clear of the station ids and of the small part numbers below.
// The lower-case first letter matters: chips and Chips are both plain enumerators in this
// namespace and could not share a spelling.
enum Food { lemonWater = 1010, nachos, tomatoDip, olives, fish, chips, peas, sauce, beavertail, choco, jam };
// Oil and Liquid can both be 1 because each is looked up under its own parent, a pan or a glass,
// and never across the whole kitchen.
enum PanPart { Oil = 1 };
enum GlassPart { Liquid = 1 };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupDrink(Kitchen& k);
void setupNachos(Kitchen& k);
void setupFish(Kitchen& k);
void setupBeavertail(Kitchen& k);

// looks.cpp
void fillGlass(Kitchen& k, Piece* glass, float seconds);
void fryNachos(Kitchen& k, Piece* pan, float seconds);
void fryFish(Kitchen& k, Piece* pan, float seconds);
void coolDown(Kitchen& k, Piece* pan);
void pushIn(Kitchen& k, Piece* tray, float seconds);
void pullOut(Kitchen& k, Piece* tray);

}  // namespace truck29
