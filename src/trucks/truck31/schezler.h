/*
 * Gives truck 31 its shared vocabulary: numbers for table rows, stations, foods and the parts of a
 * station, and the functions that build and animate its kitchen. Setup code tags parts with these
 * numbers and the animations find them again by the same numbers. The enums convert to int without
 * a cast, so the compiler does not notice when one kind is used for another.
 */
#pragma once

#include "trucks/all.h"

// Truck 31: any mix of cheese rolls, meat, fish and avocado, salmon, and soup.
namespace truck31 {

// The rows of table.cpp.
namespace item {
// The values are positions in the items list of the table, counted from 0, so the order must be
// the same in both: SoupPot is 11 and its entry is the twelfth. A new row has to go in at the same
// place on both sides. The namespace is needed because Egg, Meat and others are also station ids.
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

// The numbers have gaps: 4 to 5, 8 to 11, 14 to 16 and 19 to 31 are in use. A name without an
// explicit value takes the one before it plus one, so inserting a name shifts those after it up to
// the next fixed number.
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
// Foods share the tag field with the part enums below, so they start at 1010, well clear of those
// small numbers. The stored names mark portions in a store, the others food that is served.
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
// Each of these part enums starts again at 1, so Broth, Lid, OilLine and Slice are all equal. A
// part tag has a meaning only within its own kind of station and must be looked up on that
// station's piece.
enum PotPart { Broth = 1, ReadySoup, Grapes, Stirrer, Ladle, LadleFull, LadlePour, Bubble };
enum GrillPart { Lid = 1, Heat, MeatSmoke };
enum FryerPart { OilLine = 1 };
enum BinPart { Slice = 1, Cut, Knife };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSoup(Kitchen& k);
void setupSalmon(Kitchen& k);

// mix.cpp
void setupMix(Kitchen& k);

// looks.cpp
void stirSoup(Kitchen& k, Piece* pot);
void boilSoup(Kitchen& k, Piece* pot, float seconds);
void grillSalmon(Kitchen& k, Piece* grill, float seconds);
void cutMeat(Kitchen& k, Piece* bin);
void grillMeat(Kitchen& k, Piece* grill, float seconds);
void grillFish(Kitchen& k, Piece* grill, float seconds);
void boilAvocado(Kitchen& k, Piece* fryer, float seconds);
void calmWater(Kitchen& k, Piece* pan);
void fryCheese(Kitchen& k, Piece* fryer, float seconds);

}  // namespace truck31
