#pragma once

#include "trucks/all.h"

// Truck 31: any mix of cheese rolls, meat, fish and avocado, salmon, and soup.
namespace truck31 {

// The rows of table.cpp.
namespace item {
enum Row {
  Dip,
  FrenchFries,
  Egg,
  Bread,
  Meat,
  Avocado,
  Fish,
  CheeseRoll,
  Salmon,
  MeatGrill,
  AvocadoFryer,
  SoupPot,
  FishGrill,
  CheeseRollFryer,
  SalmonGrill,
  SalmonPlate,
  SoupBowl
};
}

enum Id {
  SoupPot = 4,
  Bowl,
  Egg = 8,
  Bread,
  Salmon,
  SalmonGrill,
  Fries = 14,
  Dip,
  SalmonPlate,
  Avocado = 19,
  Fish,
  Meat,
  CheeseRolls,
  AvocadoFryer,
  FishGrill,
  MeatGrill,
  CheeseFryer,
  AvocadoStore,
  FishStore,
  MeatStore,
  CheeseStore,
  MixPlate
};
enum Food {
  soup = 1010,
  egg,
  bread,
  salmon,
  dip,
  fries,
  avocado,
  fish,
  meat,
  cheese,
  storedAvocado,
  storedFish,
  storedMeat,
  storedCheese
};

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck31
