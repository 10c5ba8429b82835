#pragma once

#include "trucks/all.h"

// Truck 35: ham with two of three toppings, sausages, pastry and a frozen drink.
namespace truck35 {

// The rows of table.cpp.
namespace item {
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
enum Food { pastry = 1010, drink, ham, bread, grapes, egg, sausage, chutney, cheese, friedEgg };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck35
