/*
 * Gives truck 14 its own set of numbers for items, stations, foods and picture parts, and declares
 * the functions that fill and animate its kitchen. Several names stand for both an item and a
 * station, and the nested namespace item keeps the two apart. The numbers are plain unscoped enums
 * that turn into int without a cast, so the compiler will not notice when one kind is passed for
 * another.
 */
#pragma once

#include "trucks/all.h"

// Truck 14: bread rolls with tomato dip, grilled prawns, cream pie and a float.
namespace truck14 {

// The rows of table.cpp.
namespace item {
// The values count up from 0 and serve as row numbers, so the order must be that of the items
// list: Pan is 0, Roll 6 and TomatoDip 14. A row added in just one of the two places makes the
// later names point at their neighbours.
enum Row {
  Pan,
  Grill,
  Bowl,
  DeepPan,
  BreadRollPlate,
  PrawnPlate,
  Roll,
  Prawn,
  Sauce,
  Oven,
  FloatGlass,
  Cream,
  Mayo,
  PiePlate,
  TomatoDip
};
}

// Station numbers, separate from the item rows: Roll is 13 here but 6 in item::Row. The jumps
// leave two free numbers after some stations, as with Grill at 7 and PrawnPlate at 10, or RollPan
// at 16 and RollPlate at 19.
enum Id {
  Prawns = 4,
  Sauce,
  Mayonnaise,
  Grill,
  PrawnPlate = 10,
  Roll = 13,
  Cream,
  DipPot,
  RollPan,
  RollPlate = 19,
  DipTray = 22,
  Oven = 25,
  PiePlate,
  FloatMachine = 29,
  Glass
};
// Starting at 1010 keeps foods clear of the station numbers and of the small part numbers below.
// Some names differ from a station by the case of one letter: Prawns is 4, prawns is 1012.
enum Food { drink = 1010, pie, prawns, mayonnaise, sauce, roll, dip, cream, storedDip };
enum FloatPart { Stirrer = 1 };
// Part numbers start again at 1 for each kind of station, so one is meaningful only together with
// the piece it belongs to. DoorOpen, Fire, Dip and Body are all 1.
enum OvenPart { DoorOpen = 1, DoorClosed, Embers };
enum GrillPart { Fire = 1 };
enum PotPart { Dip = 1, Spoon, SpoonFull, SpoonPour };  // two layers of dip
enum BottlePart { Body = 1, Drop };

// Both table() and map() return constants that live inside the functions, so the references stay
// valid until the program ends.
const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupRolls(Kitchen& k);
void setupPrawns(Kitchen& k);
void setupPie(Kitchen& k);
void setupFloat(Kitchen& k);

// looks.cpp
void stirFloat(Kitchen& k, Piece* machine, float seconds);
void bakePie(Kitchen& k, Piece* oven, float seconds);
void fryRoll(Kitchen& k, Piece* pan, float seconds);
void cookDip(Kitchen& k, Piece* pot, float seconds);
void stirDip(Kitchen& k, Piece* pot);
void takeBowl(Kitchen& k, Piece* tray);
void grillPrawns(Kitchen& k, Piece* grill, float seconds);
void fireOut(Kitchen& k, Piece* grill);
void squeeze(Kitchen& k, Piece* bottle);

}  // namespace truck14
