/*
 * Gives table.cpp, layout.cpp and looks.cpp the numbers they share: table rows, piece ids and the
 * tags by which the animations find parts.
 */
#pragma once

#include "trucks/all.h"

// Truck 35: ham with two of three toppings, sausages, pastry and a frozen drink.
namespace truck35 {

// The rows of table.cpp.
namespace item {
// The order must match the items in table.cpp, because dishes and pieces refer to items by these
// values: SausageRaw is 6, the seventh row there.
enum Row {
  Grill,
  DrinkPot,
  FryPan,
  MeatRaw,
  Glass,
  DeepPan,
  SausageRaw,
  Oven,
  EggPlate,
  PastryPlate,
  Bread,
  Grapes,
  Cheese,
  GreenChutney,
  SausagePlate,
  MeatPlate
};
}

// Gaps leave room for rows of three: Grill is 11 and HamPlate 14, so the grills can use 11 to 13.
// A new id must not land in such a gap.
enum Id {
  Ham = 4,
  EggPan,
  EggTray,
  Bread = 9,
  Grapes,
  Grill,
  HamPlate = 14,
  Sausage = 17,
  Chutney,
  Cheese,
  SausagePan,
  SausagePlate = 23,
  Jar = 26,
  Glass,
  Oven = 30,
  PastryPlate
};
// These tag the food on plates and differ from the piece ids only by case: ham is a tag, Ham a
// source.
enum Food { pastry = 1010, drink, ham, bread, grapes, egg, sausage, chutney, cheese, friedEgg };
enum OvenPart { Door = 1, Glow };
enum JarPart { Ladle = 1 };
enum CookerPart { Lid = 1, Puff, Oil };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSausage(Kitchen& k);
void setupHam(Kitchen& k);
void setupPastry(Kitchen& k);
void setupDrink(Kitchen& k);

// looks.cpp
void stirDrink(Kitchen& k, Piece* jar, float seconds);
void bakePastry(Kitchen& k, Piece* oven, float seconds);
void grillHam(Kitchen& k, Piece* grill, float seconds);
void fryEggs(Kitchen& k, Piece* pan, float seconds);
void frySausage(Kitchen& k, Piece* pan, float seconds);

}  // namespace truck35
