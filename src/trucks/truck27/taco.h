#pragma once

#include "trucks/all.h"

// Truck 27: tacos with grilled meat, crispy chicken, jelly with fruit, and juice that fills each glass by itself.
namespace truck27 {

// The rows of table.cpp.
namespace item {
enum Row {
  TacosPlate,
  Juicer,
  MeatGriller,
  MeatRaw,
  ChickenPlate,
  ChickenFryer,
  ChickenRaw,
  JuiceGlass,
  TacosRaw,
  TacosSauce,
  ChickenSauce,
  Jelly,
  Grapes,
  Chilli,
  Onion,
  Pineapple,
  Cabbage
};
}

enum Id {
  Glass = 5,
  Jelly = 8,
  Grapes,
  Pineapple,
  JellyPlate,
  Meat,
  Tortilla,
  Sauce,
  Onion,
  Cabbage,
  Grill,
  TacoPlate = 20,
  Chicken = 23,
  ChickenSauce,
  Chilli,
  Fryer,
  ChickenPlate = 29
};
enum Food {
  juice = 1010,
  tortilla,
  meat,
  sauce,
  onion,
  cabbage,
  chicken,
  chickenSauce,
  chilli,
  jelly,
  grapes,
  pineapple
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck27
