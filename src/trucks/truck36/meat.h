/*
 * Gives truck 36 its shared numbers, by which layout, animations and table mean the same thing,
 * and declares the functions that build and run it. Item rows are positions in the table, ids
 * stand for pieces on the stage, and the lowercase foods and small part enums are tags on pictures
 * under those pieces. Some words occur in all three roles and differ only in spelling or
 * namespace: item::Onion is row 8, Onion is piece 16 and onion is tag 1016.
 */
#pragma once

#include "trucks/all.h"

// Truck 36: grilled meat, burgers, chocolate bowls and strawberry shake.
namespace truck36 {

// The rows of table.cpp.
namespace item {
// The order has to match .items in table.cpp, from Strawberry at 0 to Glass at 17. A row added in
// only one of the two places shifts the meaning of those after it. The namespace is needed because
// Id has many of the same names.
enum Row {
  Strawberry,
  Cheese,
  Lettuce,
  Lemon,
  Tomato,
  Blueberry,
  MeatRaw,
  Cream,
  Onion,
  Sauce,
  Grill,
  Fridge,
  Mixture,
  Frypan,
  MeatPlate,
  ChocolateSyrup,
  TikkiRaw,
  Glass
};
}

// The jumps leave room for rows of three, whose name stands for the first piece: Glass has 5 to 7,
// BurgerPlate 13 to 15, Grill 19 to 21 and MeatPlate 22 to 24. ChocoBowl runs on to 32, so an id
// added after it must start at 33.
enum Id {
  Mixer = 4,
  Glass,
  BurgerPan = 8,
  Lettuce,
  Cheese,
  Tomato,
  Tikki,
  BurgerPlate,
  Onion = 16,
  Lemon,
  Sauce,
  Grill,
  MeatPlate = 22,
  Syrup = 25,
  ChocoPan,
  Cream,
  Strawberry,
  Blueberry,
  ChocoBowl
};
// Tags for food on the plates. They begin at 1010, well away from the small part tags below.
enum Food {
  shake = 1010,
  tikki,
  lettuce,
  cheese,
  tomato,
  meat,
  onion,
  lemon,
  sauce,
  choco,
  cream,
  strawberry,
  blueberry
};
// These four enums all count from 1, so 1 is Berries, Oil, Skewer or Door depending on the piece.
// Such a tag has a meaning only when it is looked up on its own station.
enum ShakePart { Berries = 1, Swirl, Liquid };
enum PanPart { Oil = 1, Spatula };
enum GrillPart { Skewer = 1, Shade, Flames };
enum OvenPart { Door = 1, Glow };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
// The setups hang up the tagged parts that the functions of looks.cpp search for, so they have to
// run first.
void setupShake(Kitchen& k);
void setupTikki(Kitchen& k);
void setupMeat(Kitchen& k);
void setupChoco(Kitchen& k);

// looks.cpp
void shakeMilk(Kitchen& k, Piece* mixer, float seconds);
void fryTikki(Kitchen& k, Piece* pan, float seconds);
// The lay functions do not read nth themselves but pass it on to the animation they start with.
void layLettuce(Piece* leaf, int nth);
void layCheese(Piece* slice, int nth);
void layTomato(Piece* slice, int nth);
void grillMeat(Kitchen& k, Piece* grill, float seconds);
void quenchGrill(Kitchen& k, Piece* grill);
void setChocolate(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);

}  // namespace truck36
