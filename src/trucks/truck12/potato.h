#pragma once

#include "trucks/all.h"

// Truck 12: potato spirals and pancakes from the same pans, snowy ice cream and fizz.
namespace truck12 {

// The rows of table.cpp.
namespace item {
enum Row {
  FoodPlate,
  Pan,
  Mixer,
  PotatoRaw,
  RawBatter,
  Fridge,
  ChileHerbDip,
  Sauce,
  FizzGlass,
  Choco,
  SnowyIceCreamPlate,
  Cream,
  Garnish
};
}

enum Id {
  Juicer = 4,
  Garnish,
  Glass,
  Fridge = 9,
  IcePlate,
  Potato = 13,
  Batter,
  Cream,
  Choco,
  Dip,
  Sauce,
  SharedPan,
  Plate = 23
};
enum Food { fizz = 1010, garnish, iceCream, pancake = 1016, spiral, cream, choco, dip, sauce, rawSpiral, rawPancake };
enum JuicerPart { Juice = 1, Blend, Drop };
enum FridgePart { Snow = 1, Front };
enum PanPart { Spoon = 1, Liquid, SpoonPour, Oil, Sheen, Crust };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupFizz(Kitchen& k);
void setupIceCream(Kitchen& k);
void setupPans(Kitchen& k);

// looks.cpp
void juice(Kitchen& k, Piece* juicer, float seconds);
void freeze(Kitchen& k, Piece* fridge, float seconds);
void fry(Kitchen& k, Piece* pan, float seconds);
void stirBatter(Kitchen& k, Piece* bowl);

}  // namespace truck12
