/*
 * Gives the truck's layout, animations and table their shared vocabulary: item rows, station ids
 * and the tags by which parts are found again. Several names exist both as an item and as an id,
 * with different values, so the item is written with item:: in front.
 */
#pragma once

#include "trucks/all.h"

// Truck 13: easter bento of fish, rice and egg, sausages, pastry and martini.
namespace truck13 {

// The rows of table.cpp.
namespace item {
enum Row {
  EasterBentoPlate,
  Pan,
  Boiler,
  FishRaw,
  Fryer,
  SausagePlate,
  MartiniMaker,
  PastryOven,
  SausageRaw,
  NoodleRaw,
  Avocado,
  Tamarind,
  MartiniGlass,
  PastryPlate,
  Mayo,
  CabbageEgg
};
}

// The gaps leave room for rows, which take one id per piece: three glasses use 5 to 7, so
// PastryOven is 8. A longer row needs the later ids moved.
enum Id {
  Mixer = 4,
  Glass,
  PastryOven = 8,
  PastryPlate,
  Sausage = 12,
  Avocado,
  Tamarind,
  Mayonnaise,
  Fryer,
  SausagePlate = 19,
  Fish = 22,
  Rice,
  Egg,
  Boiler,
  FishPan = 28,
  BentoPlate = 31
};
enum Food { martini = 1010, pastry, sausage, avocado, tamarind, mayonnaise, fish, rice, egg };
enum MixerPart { Jug = 1, Stream, Lid, Foam, Pipe };
enum OvenPart { Heat = 1, Embers, Door };
enum FryerPart { Splash = 1 };
enum BoilerPart { Water = 1, Spoon };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupMartini(Kitchen& k);
void setupPastry(Kitchen& k);
void setupSausages(Kitchen& k);
void setupBento(Kitchen& k);

// looks.cpp
void mixMartini(Kitchen& k, Piece* mixer, float seconds);
void bakePastry(Kitchen& k, Piece* oven, float seconds);
void frySausages(Kitchen& k, Piece* fryer, float seconds);
void fryFish(Kitchen& k, Piece* pan, float seconds);
void boilRice(Kitchen& k, Piece* boiler, float seconds);
void drainRice(Kitchen& k, Piece* boiler);

}  // namespace truck13
