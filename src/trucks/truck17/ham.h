#pragma once

#include "trucks/all.h"

// Truck 17: glazed ham, christmas eclairs, soup and watermelon juice.
namespace truck17 {

// The rows of table.cpp.
namespace item {
enum Row {
  Grill,
  Oven,
  GlazedHamPlate,
  WatermelonMixture,
  SoupPot,
  ChristmasEclairPlate,
  WatermelonJuice,
  HamRaw,
  EclairStorage,
  Macaron,
  SoupBowl,
  Chutney,
  Rice,
  Candy,
  Fig,
  Avocado
};
}

enum Id {
  Ham = 4,
  Fig,
  Rice,
  Sauce,
  Avocado,
  Grill,
  HamPlate = 12,
  Candy = 15,
  EclairTray,
  Macaron,
  EclairOven,
  EclairPlate,
  SoupPot = 25,
  Bowl,
  Glass = 30
};
enum Food { juice = 1010, soup, ham, rice, sauce, fig, avocado, eclair, candy, macaron, storedEclair };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck17
