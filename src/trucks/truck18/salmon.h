#pragma once

#include "trucks/all.h"

// Truck 18: salmon with toppings, fried eggs, sweets on one plate and a drink.
namespace truck18 {

// The rows of table.cpp.
namespace item {
enum Row {
  Oven,
  FryPan,
  Mixture,
  FishPlate,
  EggPlate,
  Fish,
  Marshmallow,
  Glass,
  Eggs,
  Cheese,
  Beans,
  Pineapple,
  GreenChutney,
  Sausage,
  Biscuit,
  Chocolate
};
}

enum Id {
  Fish = 4,
  Chutney,
  Cheese,
  Pineapple,
  Oven,
  FishPlate = 11,
  Egg = 14,
  Beans,
  Sausage,
  EggPan,
  EggPlate = 20,
  Biscuit = 23,
  Marshmallow,
  Choco,
  SweetPlate,
  Mixer,
  Glass
};
enum Food { drink = 1010, fish, pineapple, cheese, chutney, egg, beans, sausage, marshmallow, choco, biscuit };
enum DrinkPart { Liquid = 1, Stream };   // in the mixer and in the first glass
enum OvenPart { Light = 1, Door = 10 };  // a door for each oven

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupLemonade(Kitchen& k);
void setupFish(Kitchen& k);
void setupEggs(Kitchen& k);
void setupSweets(Kitchen& k);

// looks.cpp
void pourLemonade(Kitchen& k, Piece* mixer, float seconds);
void stopPouring(Kitchen& k, Piece* mixer);
void bakeFish(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);
void fryEgg(Kitchen& k, Piece* pan, float seconds);
void pullSausages(Kitchen& k, Piece* tray);

}  // namespace truck18
