#pragma once

#include "trucks/all.h"

// Truck 21: duck and buns from the same pans in any mix, sweet rolls and juice.
namespace truck21 {

// The rows of table.cpp.
namespace item {
enum Row {
  WhipCream,
  RollRaw,
  Chicken,
  CranberrySauce,
  Chocolate,
  Asparagus,
  Dough,
  Mixture,
  Grill,
  Frypan,
  RollPlate,
  DuckPlate,
  Glass
};
}

enum Id {
  Juicer = 4,
  Glass,
  Roll = 8,
  Cream,
  Choco,
  Grill,
  RollPlate = 14,
  Duck = 17,
  Bun,
  Sauce,
  Asparagus,
  SharedPan,
  DuckPlate = 25
};
enum Food { juice = 1010, roll, choco, cream, duck, bun, sauce, asparagus, rawDuck, rawBun };
enum JuicerPart { Blade = 1, Pulp };
enum PanPart { Splash = 1, DuckFat, BunFat };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupJuice(Kitchen& k);
void setupRoll(Kitchen& k);
void setupDuck(Kitchen& k);

// looks.cpp
void press(Kitchen& k, Piece* juicer, float seconds);
void grillRoll(Kitchen& k, Piece* place, float seconds);
void fry(Kitchen& k, Piece* pan, float seconds);
void calm(Kitchen& k, Piece* cooker);

}  // namespace truck21
