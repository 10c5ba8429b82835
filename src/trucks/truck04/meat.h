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
  SandwichPlate = 23
};
enum Food { meat = 1010, sauce, cheese, juice, sandwich, cream, pork };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck4
