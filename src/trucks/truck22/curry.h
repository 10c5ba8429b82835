/*
 * Gives the layout, looks and table code one shared set of numbers. Item rows name entries of the
 * table, ids tell the pieces on the counter apart, and food and part values are tags put on
 * pictures while the setup functions build the scene. The looks functions find those pictures
 * again by the same tags, so a station has to be set up before its looks function runs, and a tag
 * changed in one place changes its meaning in both.
 */
#pragma once

#include "trucks/all.h"

// Truck 22: fish curry with bread, tonkatsu with eggs and vegetables, wontons, celery soup and a daiquiri.
namespace truck22 {

// The rows of table.cpp.
namespace item {
// The order has to match the items list in table(), because a row's value is its place there:
// TonkatsuPlate is 0, Eggs is 6 and TonkatsuPan is 17. Insert a new item at the same spot in both.
// The nested namespace keeps TonkatsuPlate, TonkatsuPan, EggBoiler and Eggs apart from the ids and
// the part tag that share those names.
enum Row {
  TonkatsuPlate,
  FishCurryPan,
  BreadTava,
  StrawberryMixture,
  TonkatsuRaw,
  FishCurryPlate,
  Eggs,
  EggBoiler,
  StrawberryDaiquiri,
  CheeseWontonsFryer,
  Veggies,
  FishCurryBread,
  CheeseWontonsSauce,
  CheeseWontonsRaw,
  CelerySoup,
  FishRaw,
  CelerySoupPot,
  TonkatsuPan
};
}

// Pieces that come in threes need three ids in a row: the curry pans start at 4 and the curry
// plates at 7, the bowls at 13 and the tonkatsu pan at 16. A new id must stay out of those ranges,
// so 5 or 34 is not free although neither is listed.
enum Id {
  CurryPan = 4,
  CurryPlate = 7,
  Tava = 10,
  Fish,
  SoupPot,
  Bowl = 13,
  TonkatsuPan = 16,
  TonkatsuPlate = 17,
  EggBoiler = 20,
  EggTray,
  Tomatoes = 25,
  Beans,
  Fryer,
  Sauce,
  WontonPlate = 29,
  Mixer = 32,
  Glass = 33
};
// These count up from 1010, so curry is 1011 and storedEgg is 1020. They share the tag field with
// the part tags below, and the high start keeps the two groups from colliding.
enum Food { daiquiri = 1010, curry, bread, soup, tonkatsu, egg, beans, tomato, wonton, sauce, storedEgg };
// Part tags start again at 1 for each station: Jar, Eggs, Butter and Celery are all 1. A part tag
// therefore only means something together with the piece that is handed to findPart.
enum MixerPart { Jar = 1, Switch, Mash, Drink };
enum BoilerPart { Eggs = 1 };
enum TavaPart { Butter = 1, MeltedButter };
enum PotPart { Celery = 1, Spoon, SpoonFull, SpoonPour };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupDrink(Kitchen& k);
void setupWontons(Kitchen& k);
void setupTonkatsu(Kitchen& k);
void setupCurry(Kitchen& k);
void setupSoup(Kitchen& k);

// looks.cpp
void mix(Kitchen& k, Piece* mixer, float seconds);
void fryWontons(Kitchen& k, Piece* fryer, float seconds);
void fryTonkatsu(Kitchen& k, Piece* pan, float seconds);
void toastBread(Kitchen& k, Piece* tava, float seconds);
void cookCurry(Kitchen& k, Piece* pan, float seconds);
void boilEggs(Kitchen& k, Piece* boiler, float seconds);
void bobEggs(Kitchen& k, Piece* boiler);
void tasteSoup(Kitchen& k, Piece* pot, float seconds);
void stirSoup(Kitchen& k, Piece* pot);

}  // namespace truck22
