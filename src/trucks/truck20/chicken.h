#pragma once

#include "trucks/all.h"

// Truck 20: crispy chicken on rice, kebabs of paneer and meat, purple velvet pastry and coffee.
namespace truck20 {

// The rows of table.cpp.
namespace item {
enum Row {
  ChickenPan,
  ChickenPlate,
  Griller,
  KebabPlate,
  CappuccinoCoffeeMaker,
  ChickenRaw,
  PastryOven,
  Paneer,
  Meat,
  Rice,
  Lemon,
  PastryPlate,
  Noodles,
  CappuccinoCup
};
}

enum Id {
  CoffeeMachine = 4,
  Cup,
  Oven = 8,
  PastryPlate,
  Paneer = 12,
  Meat,
  Stick,
  KebabPlate = 18,
  Chicken = 21,
  Rice,
  Noodles,
  Lemon,
  ChickenPan,
  ChickenPlate = 28
};
enum Food { coffee = 1010, pastry, paneerKebab, meatKebab, rice, chicken, noodles, lemon, rawPaneer, rawMeat };
enum CoffeePart { Front = 1, RawDrink, Drink, Lid };
enum OvenPart { Door = 1, Frost, Snow };
enum PanPart { Splutter = 1 };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupCoffee(Kitchen& k);
void setupPastry(Kitchen& k);
void setupChicken(Kitchen& k);
void setupGriller(Kitchen& k);
void setupKebab(Kitchen& k);

// looks.cpp
void brew(Kitchen& k, Piece* machine, float seconds);
void bakePastry(Kitchen& k, Piece* oven, float seconds);
void fryChicken(Kitchen& k, Piece* pan, float seconds);
void grillKebab(Kitchen& k, Piece* stick, float seconds);
void slideUnder(Piece* lemon, int nth);  // the chicken, which then leans on it

}  // namespace truck20
