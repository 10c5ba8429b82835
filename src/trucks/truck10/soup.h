/*
 * Declares the names and numbers that the truck's sources share, so that rules, layout, animations
 * and table speak of the same things. Item rows, piece ids, foods and part tags are separate
 * numberings, and one word may appear in two of them with different values.
 */
#pragma once

#include "trucks/all.h"

// Truck 10: tomato soup, meat with fries, sausages and smoothies.
namespace truck10 {

// The rows of table.cpp.
namespace item {
// The order must match the item list in table.cpp entry by entry, since a row is found by its
// position. The enum has its own namespace because names such as Egg and Bread are also piece ids:
// item::Egg is 8, while Egg is 18.
enum Row {
  TomatoSoupPan,
  MeatPan,
  TomatoSoupPlate,
  SmoothieMaker,
  MeatPlate,
  TomatoSoupRaw,
  MeatRaw,
  SausageFryer,
  Egg,
  SmoothieGlass,
  FrenchFries,
  Bread,
  Chutney,
  SausagePlate,
  Sauce
};
}

// The jumps leave room for groups of three. Glass is 5 and covers 5 to 7, so Meat starts at 8;
// MeatPan covers 11 to 13, so MeatPlate starts at 14. Making a group larger means moving the ids
// after it.
enum Id {
  Mixer = 4,
  Glass,
  Meat = 8,
  Fries,
  Chutney,
  MeatPan,
  MeatPlate = 14,
  Soup = 17,
  Egg,
  Bread,
  SoupPan,
  SoupPlate = 23,
  Fryer = 26,
  Sauce,
  SausagePlate
};
// Starts far above the piece ids, which end at 30 with the third sausage plate, so the two ranges
// do not meet. The foods also serve as tags for the parts of a plate.
enum Food { smoothie = 1010, meat, fries, chutney, soup, egg, bread, sausage, sauce };
// Part tags start again at 1 for each kind of cooker. That works because a part is looked up
// within its own piece, so Jar, Oil and Tomatoes can share a value.
enum MixerPart { Jar = 1, Blend, Shine, Falling, Sinking, Tumbling };
enum MeatPanPart { Oil = 1 };
enum SoupPanPart { Tomatoes = 1, Boil, Ladle, RestingLadle };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSmoothie(Kitchen& k);
void setupMeat(Kitchen& k);
void setupSoup(Kitchen& k);
void setupSausage(Kitchen& k);

// looks.cpp
void blend(Kitchen& k, Piece* machine, float seconds);
void roastMeat(Kitchen& k, Piece* pan, float seconds);
void boilSoup(Kitchen& k, Piece* pan, float seconds);
// Takes no time, unlike the other looks, because it only switches between two parts.
void restLadle(Kitchen& k, Piece* pan);
void frySausages(Kitchen& k, Piece* fryer, float seconds);

}  // namespace truck10
