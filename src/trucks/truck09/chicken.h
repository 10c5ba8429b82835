/*
 * Declares what the rest of truck 9 shares: the numbers that tie rules, layout, looks and price
 * table together, and the functions that supply each of them. An Id names a thing on the counter,
 * an item row names its line in the table, and a Food names what lies on a plate. The layout
 * functions hang parts under tags, and the looks functions find them again by those tags, so a
 * changed tag has to change on both sides.
 */
#pragma once

#include "trucks/all.h"

// Truck 9: chicken drumsticks, sausage soup, cake and fries.
namespace truck9 {

// The rows of table.cpp.
namespace item {
// Each value is the zero-based position of a row in the items list of table(), so Bread is 7 and
// must stay the eighth row there. The enum sits in its own namespace because names such as Bread
// and SoupPan also exist in Id, with other values.
enum Row {
  SoupPan,
  ChickenPan,
  FriesPan,
  SoupPlate,
  ChickenPlate,
  SoupRaw,
  ChickenRaw,
  Bread,
  Oven,
  Fries,
  Sauce,
  Cake,
  Sausage,
  Cabbage
};
}

// Where kitchen.cpp writes {SoupPan, 3}, three ids in a row are taken: 17, 18 and 19, which is why
// Bowl starts at 20. A new id must not fall inside such a run, and a longer run needs the ids
// after it moved.
enum Id {
  CakeOven = 4,
  CakeTray,
  Fryer = 8,
  Cone = 11,
  Soup = 14,
  Bread,
  Sausage,
  SoupPan,
  Bowl = 20,
  Chicken = 23,
  Sauce,
  Cabbage,
  ChickenPan,
  ChickenPlate = 29
};
// The same value serves twice: as the food a plate receives in the rules, and as the tag of the
// plate parts that picture it. Counting on from 1010 gives fries 1011 and cabbage 1017.
enum Food { cake = 1010, fries, soup, bread, sausage, chicken, sauce, cabbage };
// Tags of the oven parts that bakeCake swaps when the door shuts.
enum OvenPart { Light = 1, Closed, Open };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
// The setup functions place things under the ids that the rules in kitchen.cpp refer to, so a row
// needs as many spots here as the rules count for it.
void setupCake(Kitchen& k);
void setupChicken(Kitchen& k);
void setupSoup(Kitchen& k);
void setupFries(Kitchen& k);

// looks.cpp
void bakeCake(Kitchen& k, Piece* oven, float seconds);
// The four starters share one signature, though only startFryer makes use of the kitchen and the
// seconds.
void fryChicken(Kitchen& k, Piece* pan, float seconds);
void boilSoup(Kitchen& k, Piece* pan, float seconds);
void startFryer(Kitchen& k, Piece* cone, float seconds);

}  // namespace truck9
