/*
 * Gives truck 3's files one shared vocabulary: row numbers for the data table, ids for stations,
 * numbers for foods and tags for the parts of a piece. The layout functions, the animations and
 * the table meet only through these numbers, so a changed value has to suit each of them. The
 * functions declared below take the kitchen they work on as an argument.
 */
#pragma once

#include "trucks/all.h"

// Truck 3: beef steak with fries and chutney, puff pastry, potatoes and punch.
namespace truck3 {

// The rows of table.cpp.
namespace item {
// These count from 0 in the order of the items list in table.cpp: MeatPan is 0 and Cream is 7, the
// eighth row there. Insert or move a row in both places at once. The inner namespace keeps Cream,
// Chutney, Fryer and Strawberry apart from the ids of the same names.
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

// Unnumbered entries follow on from the one before, and the explicit values leave gaps: Oven is 7
// and PastryPlate 10, so 8 and 9 are unused names. A new entry shifts those after it up to the
// next explicit value.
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
// Counted up from 1010, so steak is 1012 and strawberry 1017. The small initials keep cream and
// strawberry distinct from the ids Cream and Strawberry.
enum Food { punch = 1010, potato, steak, chutney, fries, pastry, cream, strawberry };
// Part tags mean something only together with their owner: Stirrer, Splash, Embers, Lump and Spoon
// are all 1, each on a different piece.
enum PotPart { Stirrer = 1, Ladle };
enum FryerPart { Splash = 1 };
enum PanPart { Oil = 2 };
enum OvenPart { Embers = 1 };
enum DoughPart { Lump = 1, Flour, Pin };  // two lumps
enum ChutneyPart { Spoon = 1 };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupPunch(Kitchen& k);
void setupPotatoes(Kitchen& k);
void setupPastry(Kitchen& k);
void setupSteak(Kitchen& k);

// looks.cpp
void ladlePunch(Kitchen& k, Piece* pot, float seconds);
void stirPunch(Kitchen& k, Piece* pot);
void fryPotatoes(Kitchen& k, Piece* fryer, float seconds);
void bakePastry(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);
void rollDough(Kitchen& k, Piece* board);
void fryMeat(Kitchen& k, Piece* pan, float seconds);
void stirChutney(Kitchen& k, Piece* bowl);
void shakeCream(Kitchen& k, Piece* bowl);

}  // namespace truck3
