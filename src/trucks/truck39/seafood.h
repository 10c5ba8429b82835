#pragma once

#include "trucks/all.h"

// Truck 39: seafood from a boiler whose heat the player turns up and down, cheese bread, cookies and cherry shake.
namespace truck39 {

// The rows of table.cpp.
namespace item {
enum Row {
  Pan,
  CheeseBreadPlate,
  BreadRaw,
  Cheese,
  FishStorage,
  Boiler,
  CrabStorage,
  CherryShakeJar,
  CherryShakeGlass,
  ShrimpStorage,
  Toaster,
  CreamCookieBowl,
  Cream,
  Mushroom,
  ChilliSauce,
  Broccoli,
  Strawberry
};
}

enum Id {
  Toaster = 4,
  CookieBowl,
  Cream = 8,
  Strawberry,
  Jar,
  Glass,
  Bread = 14,
  Cheese,
  BreadPan,
  BreadPlate = 19,
  Plus = 22,
  Minus,
  Boiler,
  Sizzler,
  Mushroom,
  Broccoli,
  ChilliSauce,
  CrabStore,
  FishStore,
  ShrimpStore
};
enum Food {
  shake = 1010,
  cream,
  cookie,
  strawberry,
  cheeseBread,
  crab,
  fish,
  shrimp,
  mushroom,
  broccoli,
  chilliSauce,
  storedCrab,
  storedFish,
  storedShrimp,
  rawBread,
  rawCheese
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck39
