/*
 * Gives truck 17's table, layout and animations their common numbers and function declarations.
 * The setup functions create pieces under these ids and tags, and the animation functions look the
 * parts up again by the same tags, so both sides have to change together.
 */
#pragma once

#include "trucks/all.h"

// Truck 17: glazed ham, christmas eclairs, soup and watermelon juice.
namespace truck17 {

// The rows of table.cpp.
namespace item {
// Used as positions in the item list, so the order here and the order of the list must be the
// same: Grill is 0 and Avocado is 15.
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

// Jumps in the numbering leave room for rows of three. Grill comes out as 9 and HamPlate is fixed
// at 12, which leaves 9, 10 and 11 for the three grills.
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
  Juicer = 29,  // never tapped: it fills the glasses
  Glass
};
enum Food { juice = 1010, soup, ham, rice, sauce, fig, avocado, eclair, candy, macaron, storedEclair };
// Melon is one tag for seven pictures, so the animation asks for all parts with that tag instead
// of a single one.
enum JuicerPart { Pulp = 1, Juice, Melon };
enum PotPart { Broth = 1, ReadySoup };
enum OvenPart { Door = 1, Lamp };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupDrink(Kitchen& k);
void setupSoup(Kitchen& k);
void setupHam(Kitchen& k);
void setupEclair(Kitchen& k);

// looks.cpp
void fillGlass(Kitchen& k, Piece* glass, float seconds);
void simmer(Kitchen& k, Piece* pot);
void boilSoup(Kitchen& k, Piece* pot, float seconds);
void grillHam(Kitchen& k, Piece* grill, float seconds);
void bakeEclairs(Kitchen& k, Piece* oven, float seconds);

}  // namespace truck17
