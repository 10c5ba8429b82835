#pragma once

#include "trucks/all.h"

// Truck 34: turtle burgers, spooky sandwiches, churros and strawberry mousse.
namespace truck34 {

// The rows of table.cpp.
namespace item {
enum Row {
  Cabbage,
  BunRaw,
  TikkiRaw,
  Cucumber,
  Tomato,
  Grapes,
  Bread,
  BreadOven,
  ChurrosFryer,
  BurgerPan,
  Steamer,
  Mixer,
  SpookySandwichPlate,
  BurgerPlate,
  ChurrosPlate,
  StrawberryMousseGlass,
  Cream,
  Sauce,
  Blueberry
};
}

enum Id {
  Mixer = 4,
  Glass,
  Sauce = 8,
  Tikki,
  Tomato,
  Cucumber,
  Bun,
  BunOven,
  BunStore,
  BurgerPan,
  BurgerPlate = 18,
  Bread = 21,
  Grapes,
  Cabbage,
  Steamer,
  SandwichPlate = 27,
  Fryer = 30,
  Cream,
  Blueberry,
  ChurrosPlate
};
enum Food {
  mousse = 1010,
  cream,
  blueberry,
  churros,
  sauce,
  bun,
  tikki,
  cucumber,
  tomato,
  bread,
  cabbage,
  grapes,
  bakedBun
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck34
