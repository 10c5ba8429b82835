/*
 * Gives the numbers and function names by which truck 37's data, picture layout and animations
 * refer to one another. Ids name the stations and sources on the screen, food and part tags name
 * the pictures hung on them, and item rows point into the table. The setup functions hang the
 * tagged pictures; the look functions later find them by the same tags and move them, so a tag
 * must mean the same thing on both sides.
 */
#pragma once

#include "trucks/all.h"

// Truck 37: fish with sauce, waffles with two of three toppings, omelettes and a fruit drink.
namespace truck37 {

// The rows of table.cpp.
namespace item {
// The values are positions: RawFish is 7 and the eighth entry of .items is Raw Fish, so both lists
// have to change together. The namespace of its own lets names such as Cheese and FishPan also be
// an Id.
enum Row {
  FishPlate,
  FishPan,
  FishSauceMaker,
  WaffleOven,
  WafflePlate,
  IceCreamMachine,
  MixedFruitDrinkJug,
  RawFish,
  FishSauceStorage,
  WaffleDough,
  Mayonnaise,
  OmelettePan,
  MixedFruitDrink,
  WaffleCream,
  OmelettePlate,
  IceCreamStorage,
  Cucumber,
  Cheese
};
}

// The gaps leave room for rows of three, which take consecutive ids from the first: Glass covers 5
// to 7, so Dough starts at 8, and WaffleOven covers 13 to 15, so WafflePlate starts at 16.
// OmelettePlate is last and runs from 31 to 33.
enum Id {
  Jug = 4,
  Glass,
  Dough = 8,
  Cream,
  Cheese,
  IceBowl,
  IceMachine,
  WaffleOven,
  WafflePlate = 16,
  Fish = 19,
  SauceStore,
  Cucumber,
  Mayonnaise,
  SauceMaker,
  FishPan,
  FishPlate = 27,
  OmelettePan = 30,
  OmelettePlate
};
// Tags for the food pictures. What lies in a store has a tag apart from what lies on a plate:
// scoop in the bowl but iceCream on the waffle, storedSauce in the storage but sauce beside the
// fish.
enum Food {
  omelette = 1010,
  waffle,
  cheese,
  cream,
  drink,
  iceCream,
  fish,
  sauce,
  cucumber,
  mayonnaise,
  scoop,
  storedSauce
};
// Part tags are looked up within one parent piece, so Spout, JugGlass, Lid and Door can all be 1.
// Two different parts under the same parent need different numbers.
enum JugPart { Spout = 1, Stream };
enum GlassUnderJug { JugGlass = 1, Filling };
// Lid and MilkGlass hang on the machine itself, Milk and Tilted on the glass, so the last two are
// reached through MilkGlass.
enum IceMachinePart { Lid = 1, MilkGlass, Milk, Tilted };
// One list shared by several stations: Door, Cover and Spoon belong to an oven, ReadySauce to the
// sauce maker, Ladle to the dough, Flopping to the fish tray and BowlFull to the ice cream bowl.
enum CookerPart { Door = 1, Cover, Spoon, ReadySauce, Ladle, Flopping, BowlFull };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupOmelette(Kitchen& k);
void setupDrink(Kitchen& k);
void setupWaffle(Kitchen& k);
void setupFish(Kitchen& k);

// looks.cpp
void pourDrink(Kitchen& k, Piece* jug, float seconds);
void emptyJugGlass(Kitchen& k, Piece* jug);
void fryOmelette(Kitchen& k, Piece* pan, float seconds);
void stirDough(Kitchen& k, Piece* bowl);
void bakeWaffle(Kitchen& k, Piece* oven, float seconds);
void freezeMilk(Kitchen& k, Piece* machine, float seconds);
void fillIceBowl(Piece* scoop, int nth);
void layIceCream(Piece* scoop, int nth);
void layCream(Piece* swirl, int nth);
void boilSauce(Kitchen& k, Piece* maker, float seconds);
void flopFish(Kitchen& k, Piece* tray);
void fryFish(Kitchen& k, Piece* pan, float seconds);
void shiftPortions(Kitchen& k, Piece* store);

}  // namespace truck37
