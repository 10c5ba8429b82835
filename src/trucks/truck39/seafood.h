/*
 * Holds the numbers by which the truck's files find one another's pieces: table rows, station ids,
 * food tags and the tags of single parts. It also declares the functions that build the stations,
 * animate them and run the boiler. As layout, animations, rules and table all go by these numbers,
 * a change to one enum has to be followed through all of them.
 */
#pragma once

#include "trucks/all.h"

// Truck 39: seafood from a boiler whose heat the player turns up and down, cheese bread, cookies and cherry shake.
namespace truck39 {

// The rows of table.cpp.
namespace item {
// The order is the index: Pan is row 0 and Strawberry row 16, in step with the items in the table.
// A row inserted in only one of the two places would shift all that follow.
enum Row {
  Pan,
  CheeseBreadPlate,
  BreadRaw,
  Cheese,
  FishStorage,
  Boiler,
  CrabStorage,
  CherryShakeJar,
  CherryShakeGlass,
  ShrimpStorage,
  Toaster,
  CreamCookieBowl,
  Cream,
  Mushroom,
  ChilliSauce,
  Broccoli,
  Strawberry
};
}

// A row of three pieces takes three ids, though only the first has a name, and the explicit
// numbers leave room for this. CookieBowl is 5 to 7, so Cream is 8; Glass is 11 to 13, BreadPan 16
// to 18 and BreadPlate 19 to 21.
enum Id {
  Toaster = 4,
  CookieBowl,
  Cream = 8,
  Strawberry,
  Jar,
  Glass,
  Bread = 14,
  Cheese,
  BreadPan,
  BreadPlate = 19,
  Plus = 22,
  Minus,
  Boiler,
  Sizzler,
  Mushroom,
  Broccoli,
  ChilliSauce,
  CrabStore,
  FishStore,
  ShrimpStore,
  PouringJug,  // never tapped, like all that follow
  RedFlames,
  HeatIcon,
  HeatGauge
};
// Used both by the rules and as tags of pictures, so a food and its look share one number.
// storedCrab and its two neighbours tag the portions on the shelves, apart from the food on the
// sizzler.
enum Food {
  shake = 1010,
  cream,
  cookie,
  strawberry,
  cheeseBread,
  crab,
  fish,
  shrimp,
  mushroom,
  broccoli,
  chilliSauce,
  storedCrab,
  storedFish,
  storedShrimp,
  rawBread,
  rawCheese
};
// Part tags start at 1 for each kind of piece and repeat from kind to kind: Fruit, Stream and Open
// are all 1 but hang on different pieces.
enum JugPart { Fruit = 1 };
enum GlassPart { Stream = 1, Filling };
enum ToasterPart { Open = 1, Closed };
enum BreadPart { Dough = 1 };
enum PanPart { Butter = 1, Crust, Torch, Wanted };
enum PotPart { Flame = 1 };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupShake(Kitchen& k);
void setupCookies(Kitchen& k);
void setupBread(Kitchen& k);
void setupSizzler(Kitchen& k);

// boiler.cpp
void setupBoiler(Kitchen& k);
void turnUp(Kitchen& k, Piece* plus);
void turnDown(Kitchen& k, Piece* minus);
bool isHot(const Kitchen& k);
int asksForHeat(const Kitchen& k);
void simmer(Kitchen& k, Piece* pot);
void burnPot(Kitchen& k, Piece* pot);

// looks.cpp
void pourShake(Kitchen& k, Piece* jug, float seconds);
void putDown(Kitchen& k, Piece* jug);
// nth counts the layers from 0; fillGlass and layBread treat the lowest numbers differently from
// the rest.
void fillGlass(Piece* layer, int nth);
void stirCream(Kitchen& k, Piece* bowl);
void bakeCookies(Kitchen& k, Piece* toaster, float seconds);
void openToaster(Kitchen& k, Piece* toaster);
void kneadDough(Kitchen& k, Piece* tray);
void cookBread(Kitchen& k, Piece* pan, float seconds);
void askForCheese(Kitchen& k, Piece* pan);
void layBread(Piece* layer, int nth);

}  // namespace truck39
