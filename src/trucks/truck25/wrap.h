#pragma once

#include "trucks/all.h"

// Truck 25: wrapped chicken, toast with soup, cake and khachapuri from one oven.
namespace truck25 {

// The rows of table.cpp.
namespace item {
enum Row {
  ChickenPlate,
  Oven,
  BreadPlate,
  Toaster,
  ChickenRaw,
  Bread,
  SoupPot,
  Soup,
  CakeRaw,
  CakeOven,
  EggRaw,
  Spinach,
  Lemon,
  Sauce,
  Strawberry
};
}

enum Id {
  Toaster = 4,
  ToastPlate,
  SoupPot = 8,
  SoupStore,
  Chicken = 12,
  Spinach,
  Lemon,
  Sauce,
  Oven,
  WrapPlate = 19,
  Cake = 22,
  Egg,
  CakeOven,
  Strawberry,
  CakePlate,
  EggPlate = 28
};
enum Food {
  toast = 1010,
  soup,
  wrap,
  spinach,
  lemon,
  sauce,
  cake,
  strawberry,
  khachapuri,
  storedSoup,
  rawCake,
  rawEgg
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck25
