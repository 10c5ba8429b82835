/*
 * Names the slots, foods and picture parts of truck 2 and declares the functions that build and
 * move them. The setup functions hang tagged parts on their pieces, and the functions of looks.cpp
 * find them again by the same tags, so a tag must mean the same on both sides.
 */
#pragma once

#include "trucks/all.h"

// Truck 2: cakes with cream, mufflers and gems, ice cream in waffle cones, soup and a smoothie.
namespace truck2 {

// The rows of table.cpp.
namespace item {
enum Row {
  CakeOven,
  WaffleMachine,
  SmoothieMaker,
  CakePlate,
  IceCreamCone,
  StrawberryCream,
  IceCream,
  SoupPot,
  SoupBowl,
  CakeRaw,
  ConeRaw,
  SmoothieGlass,
  Muffler,
  Gems,
  Strawberry
};
}

// A row of three takes three numbers from its first one, so Glass covers 5 to 7 and SoupPot has to
// start at 8. The jumps from 15 to 18 and from 25 to 28 leave the same room.
enum Id {
  Smoothie = 4,
  Glass = 5,
  SoupPot = 8,
  Bowl = 9,
  IceCream = 12,
  ConeRaw,
  Berries,
  ConeMachine = 15,
  IcePlate = 18,
  CakeRaw = 21,
  Cream,
  Muffler,
  Gems,
  Oven = 25,
  CakePlate = 28
};
enum Food { smoothie = 1010, soup, cone, scoop, berry, cake, cream, muffler, gems };
enum SmoothiePart { Lever = 1, Pipe, Stream, Tank };
enum SoupPart { Stirrer = 1, Ladle };
enum ConePart { Spoon = 1, Liquid, SpoonPour, LidOpen, LidClosed, Plug };
enum SourcePart { Batter = 1, Whisk, Shade, Scooper, ScooperBall };
enum OvenPart { Embers = 1, Heat };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSmoothie(Kitchen& k);
void setupIceCream(Kitchen& k);
void setupSoup(Kitchen& k);
void setupCake(Kitchen& k);
// The door hangs on the back shared by the ovens, not on the oven itself.
Piece* ovenDoor(Kitchen& k, const Piece* oven);
Piece* tank(const Piece* maker);  // what rises in the smoothie maker

// looks.cpp
void blend(Kitchen& k, Piece* maker, float seconds);
void ladleSoup(Kitchen& k, Piece* pot, float seconds);
void stirSoup(Kitchen& k, Piece* pot);
void bakeCone(Kitchen& k, Piece* machine, float seconds);
void openConeMachine(Kitchen& k, Piece* machine);
void bakeCake(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);
void whisk(Kitchen& k, Piece* bowl);
void scoopIceCream(Kitchen& k, Piece* storage);

}  // namespace truck2
