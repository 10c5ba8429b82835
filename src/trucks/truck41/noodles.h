/*
 * Names the numbers that truck 41's code shares and declares the functions that set up and run its
 * kitchen. Row numbers pick entries of the data table, while Id and Food use number ranges of
 * their own, so a value of one enum must not be passed where another is meant. The functions below
 * take the Kitchen they work on as an argument, and those tied to one piece take that Piece as
 * well, so this header declares no shared variables.
 */
#pragma once

#include "trucks/all.h"

// Truck 41: noodles from a boiler that stays hot for a while, meat or fish with rice, and three juices from one basket.
namespace truck41 {

// The rows of table.cpp.
namespace item {
// Counts from 0 in the order of the item rows in table.cpp, where dishes use these names as row
// numbers. Insert or move a row in both places at once, or dishes will point at the wrong item.
// The enclosing namespace keeps names such as Oven and Juicer apart from the same names in Id.
enum Row {
  BBQGrill,
  Oven,
  NoodlePlate,
  NoodleBoiler,
  Juicer,
  JuiceStorage,
  RiceCooker,
  Fruit,
  BBQStorage,
  VegGrill,
  JuiceGlass,
  Chips,
  FishMeatStorage,
  VegStorage,
  RiceStorage
};
}

// Names without a value count on from the last explicit one: Juicer is 5, Glass 6, Oven 13 and
// NoodlePlate 25. Inserting a name in the middle therefore renumbers those after it, up to the
// next explicit value.
enum Id {
  Fruit = 4,
  Juicer,
  Glass,
  JuicePlace = 9,
  Bell = 12,
  Oven,
  RiceCooker,
  MeatStore,
  FishStore,
  Asparagus,
  RiceStore,
  MixPlate,
  VegGrill,
  BarbecueGrill,
  VegStore,
  BarbecueStore,
  NoodleBoiler,
  NoodlePlate,
  FruitBox = 28  // never tapped
};
// Counts on from 1010, so storedRice is 1024. The stored foods have numbers of their own: meat is
// 1016 but storedMeat is 1022, and a comparison with one does not match the other.
enum Food {
  raspberry = 1010,
  orange,
  kiwi,
  noodles,
  vegetables,
  barbecue,
  meat,
  fish,
  rice,
  asparagus,
  storedVegetables,
  storedBarbecue,
  storedMeat,
  storedFish,
  storedRice
};
// Part numbers start again at 1 in each of these enums, so Rack, Water, Glow, Lid and Pulp are all
// 1 and mean something only together with the piece they belong to.
enum GrillPart { Rack = 1 };
enum BoilerPart { Water = 1, Bundle, Vapour, Gauge, Level, Ready };
enum OvenPart { Glow = 1 };
enum RicePart { Lid = 1 };
enum JuicerPart { Pulp = 1 };
enum Figure { BellFigure = 1, DeerFigure };

// Hands out a reference to one shared record, whereas kitchen() returns its Rules by value.
const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupNoodles(Kitchen& k);
void setupMix(Kitchen& k);

// fruit.cpp
void setupJuice(Kitchen& k);
void squeeze(Kitchen& k, Piece* basket);
void callDeer(Kitchen& k, Piece* bell);
// Takes the kitchen as const, so it can be asked at any point without changing the kitchen through
// this reference.
int asksForFruit(const Kitchen& k);
void runJuicer(Kitchen& k, Piece* glass, float seconds);

// looks.cpp
void boilNoodles(Kitchen& k, Piece* boiler, float seconds);
void keepWarm(Kitchen& k, Piece* boiler);
void waitForNoodles(Kitchen& k, Piece* boiler);
void grill(Kitchen& k, Piece* grill, float seconds);
void bakeMeat(Kitchen& k, Piece* oven, float seconds);
void boilRice(Kitchen& k, Piece* cooker, float seconds);

}  // namespace truck41
