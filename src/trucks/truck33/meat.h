/*
 * Names the goods, stations, foods and cooker parts of truck 33 and declares the functions that
 * supply its data, build its stations and animate them. The enums are the shared vocabulary: the
 * looks functions can only find parts that were made with the same tags.
 */
#pragma once

#include "trucks/all.h"

// Truck 33: meat with eggs and asparagus, kofta, corn dogs and milkshake.
namespace truck33 {

// The rows of table.cpp.
namespace item {
// Keep the order equal to .items in table.cpp, since dishes refer to goods by these values:
// {MeatRaw, EggRaw} is rows 0 and 9. The nested namespace lets names such as Cucumber exist here
// as 14 and in Id as 6.
enum Row {
  MeatRaw,
  MeatPan,
  KoftaRaw,
  KoftaPan,
  MilkshakeMixer,
  KoftaPlate,
  MeatPlate,
  MilkshakeGlass,
  EggBoiler,
  EggRaw,
  KoftaCream,
  CorndogRaw,
  CorndogFryer,
  MeatVeg,
  Cucumber
};
}

// A name without a value follows the one before, so Cream is 5 and KoftaPan 7. Inserting a name
// shifts those after it up to the next explicit number.
enum Id {
  Kofta = 4,
  Cream,
  Cucumber,
  KoftaPan,
  KoftaPlate = 10,
  Meat = 13,
  Asparagus,
  Egg,
  EggBoiler,
  MeatPan = 18,
  MeatPlate = 21,
  EggBowl = 24,
  CornDog = 27,
  Fryer,
  CornDogPlace = 30,
  Mixer = 33,
  Glass
};
// Unscoped like Id, so only the lower case keeps egg and cream apart from the stations Egg and
// Cream.
enum Food { milkshake = 1010, meat, egg, asparagus, kofta, cream, cucumber, cornDog, boiledEgg };
enum CookerPart { Handle = 1, Liquid, Bubble };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupMilkshake(Kitchen& k);
void setupMeat(Kitchen& k);
void setupKofta(Kitchen& k);
void setupCornDog(Kitchen& k);

// looks.cpp
void mixMilkshake(Kitchen& k, Piece* mixer, float seconds);
void fryMeat(Kitchen& k, Piece* pan, float seconds);
void boilEggs(Kitchen& k, Piece* boiler, float seconds);
void fryKofta(Kitchen& k, Piece* pan, float seconds);
void fryCornDog(Kitchen& k, Piece* fryer, float seconds);
void riseOnPlate(Piece* food, int nth);

}  // namespace truck33
