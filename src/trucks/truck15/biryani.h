/*
 * Gives truck 15 its numbers for items, stations, foods and picture parts, and declares what
 * layout.cpp and looks.cpp offer. The setup functions create the stations and tag their parts with
 * these numbers, and the functions for looks later find the same parts by tag, so both sides must
 * use the same enum. A number means nothing without its kind, since stations and items share names
 * such as Meat, Onion and Egg.
 */
#pragma once

#include "trucks/all.h"

// Truck 15: biryani, barbecue with dip, macarons and falooda.
namespace truck15 {

// The rows of table.cpp.
namespace item {
// Row numbers from 0 to 16 for the items list, in exactly its order. FrenchMacaron is 4 and
// ChocolateMacaron 8, so the three macarons do not stand together and cannot be reached by
// counting up from the first.
enum Row {
  FaloodaMaker,
  Griller,
  BiryaniMaker,
  DipPot,
  FrenchMacaron,
  RaspberryMacaron,
  Curd,
  Meat,
  ChocolateMacaron,
  RiceRaw,
  Egg,
  Onion,
  DipPlate,
  Chicken,
  BBQPlate,
  BiryaniPlate,
  FaloodaGlass
};
}

// A row of three takes its numbers from the named one on: k.row({Grill, 3}) starts at 8 and
// MeatPlate follows at 11, so 9 and 10 are in use although no name shows it. The same goes for
// Pot, 22 with Egg at 25, and for RicePlate, 28 with FaloodaMaker at 31. Check these runs before
// giving a new station a number.
enum Id {
  Meat = 4,
  Onion,
  DipTray,
  DipMaker,
  Grill,
  MeatPlate = 11,
  French = 17,
  Raspberry,
  Choco,
  MacaronPlate,
  Rice,
  Pot,
  Egg = 25,
  Chicken,
  Curd,
  RicePlate,
  FaloodaMaker = 31,
  MakerGlass,  // never tapped
  Glass = 34
};
// These are used as tags on picture parts, next to the small part numbers, and starting at 1010
// keeps the two from meeting. The dip waiting on the tray is storedDip and the dip on a plate is
// dip, so a search for one does not find the other.
enum Food { falooda = 1010, raspberry, choco, french, meat, dip, onion, rice, egg, chicken, curd, storedDip };
enum MakerPart { Drink = 1, Pour };
// A pot also has parts tagged Steady, Raw, Cooked and Burnt, so the number of the lid must differ
// from those as well.
enum PotPart { Lid = 1 };
enum EggPart { Loose = 1 };  // they roll a little

// The reference points to a constant inside table(), built on the first call and valid until the
// program ends.
const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupFalooda(Kitchen& k);
void setupBarbecue(Kitchen& k);
void setupDip(Kitchen& k);
void setupMacarons(Kitchen& k);
void setupBiryani(Kitchen& k);

// looks.cpp
void pourFalooda(Kitchen& k, Piece* maker, float seconds);
void putGlassAway(Kitchen& k, Piece* maker);
void grillMeat(Kitchen& k, Piece* grill, float seconds);
void boilRice(Kitchen& k, Piece* pot, float seconds);
void openPot(Kitchen& k, Piece* pot);
void rollEggs(Kitchen& k, Piece* tray);
void takeEgg(Kitchen& k, Piece* tray);

}  // namespace truck15
