#pragma once

#include "trucks/all.h"

// Truck 4: grilled meat with sauce and cheese, pork sandwiches and juice.
namespace truck4 {

// The rows of table.cpp.
namespace item {
enum Row {
  Griller,
  FryPan,
  MeatPlate,
  SandwichPlate,
  GreenSauce,
  WhipCream,
  MeatRaw,
  Bread,
  JuiceJug,
  Cheese,
  Pork,
  JuiceGlass
};
}

enum Id {
  Meat = 4,
  Sauce,
  Cheese,
  Grill,
  MeatPlate = 10,
  Jug = 13,
  Glass,
  Sandwich = 17,
  Cream,
  Pork,
  SandwichPan,
  SandwichPlate = 23,
  Cup = 26  // under the jug
};
enum Food { meat = 1010, sauce, cheese, juice, sandwich, cream, pork };
enum MovingPart { Tool = 1, OtherTool, Oil, Full, Stream };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupMeat(Kitchen& k);
void setupSandwiches(Kitchen& k);
void setupJuice(Kitchen& k);

// looks.cpp
void grillMeat(Kitchen& k, Piece* grill, float seconds);
void frySandwich(Kitchen& k, Piece* pan, float seconds);
void pourJuice(Kitchen& k, Piece* jug, float seconds);

}  // namespace truck4
