/*
 * Declares the numbers that the layout and the kitchen rules of truck 26 share, and the functions
 * that lay out and animate its counters. Some names stand in two enums with different values:
 * item::Crab is 0 and the id Crab is 27, so the item:: prefix decides which one is meant.
 */
#pragma once

#include "trucks/all.h"

// Truck 26: crab, krasato with dip, noodles, cupcakes and orange juice.
namespace truck26 {

// The rows of table.cpp.
namespace item {
enum Row {
  Crab,
  CrabStorage,
  Griller,
  JuiceJug,
  JuiceGlass,
  KrasatoStorage,
  Fridge,
  CupCakePlate,
  Boiler,
  NoodlePlate,
  Spinach,
  Dip,
  Sauce,
  Cheese,
  KrasatoPlate,
  CrabPlate
};
}

// The gaps leave room for rows of three: NoodlePlate is 7 and Jug resumes at 10, Glass is 11 and
// CupcakeOven follows at 14.
enum Id {
  Noodles = 4,
  NoodlePan,
  Cheese,
  NoodlePlate,
  Jug = 10,
  Glass,
  CupcakeOven = 14,
  CupcakePlate,
  Krasato = 18,
  Dip = 20,
  Tray,
  KrasatoPlate = 24,
  Crab = 27,
  Spinach,
  Sauce,
  CrabPan = 31,
  CrabPlate = 34
};
// Foods start far above the small part tags below because both go into the same tag field of a
// picture. The part enums can all begin at 1, since each belongs to a different kind of piece.
enum Food { juice = 1010, cupcake, noodles, cheese, krasato, dip, crab, spinach, sauce };
enum JugPart { Inside = 1 };
enum OvenPart { Door = 1, Light };
enum PotPart { Water = 1, ReadyNoodles, Froth };
enum BowlPart { Swirl = 1, Spoon };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupNoodles(Kitchen& k);
void setupCrab(Kitchen& k);
void setupKrasato(Kitchen& k);
void setupCupcake(Kitchen& k);
void setupJuice(Kitchen& k);

// looks.cpp
void boilNoodles(Kitchen& k, Piece* pan, float seconds);
void fryCrab(Kitchen& k, Piece* pan, float seconds);
void scareCrabs(Kitchen& k, Piece* tray);
void grillKrasato(Kitchen& k, Piece* tray, float seconds);
void stirSauce(Kitchen& k, Piece* bowl);
void stirDip(Kitchen& k, Piece* bowl);
void bakeCupcake(Kitchen& k, Piece* oven, float seconds);
void pourJuice(Kitchen& k, Piece* jug, float seconds);

}  // namespace truck26
