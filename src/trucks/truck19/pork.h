#pragma once

#include "trucks/all.h"

// Truck 19: sour pork with rice on its one plate, pancakes, cupcakes and juice.
namespace truck19 {

// The rows of table.cpp.
namespace item {
enum Row {
  Grill,
  Pan,
  PancakePlate,
  JuiceMachine,
  SourPorkStorage,
  RiceMaker,
  PancakeBatter,
  RaspberryMocktailGlass,
  Oven,
  TomatoSauce,
  StrawberryStorage,
  GrapesStorage,
  Chocolate,
  RiceStorage,
  CupcakePlate
};
}

enum Id {
  Juicer = 4,
  Glass,
  PorkPlate = 8,
  PorkTray,
  RiceTray = 12,
  Sauce = 15,
  Grapes,
  Griller,
  RiceMaker,
  Batter,
  Strawberry,
  Choco,
  PancakePan,
  PancakePlate = 25,
  Oven = 28,
  CupcakePlate
};
enum Food { juice = 1010, cupcake, pork, rice, sauce, grapes, pancake, strawberry, choco, storedPork, storedRice };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck19
