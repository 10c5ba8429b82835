/*
 * Names what the sources of truck 7 share: rows of the item table, ids of the things in the
 * kitchen, tags for foods and moving parts, and the functions that build and animate them. A name
 * can stand in two lists with different values: item::WaffleMachine is 0, while the id
 * WaffleMachine is 11.
 */
#pragma once

#include "trucks/all.h"

// Truck 7: waffles with ice cream, pork chops, confit and juice.
namespace truck7 {

// The rows of table.cpp.
namespace item {
// Counted from 0, so inserting a row in the middle shifts those after it.
enum Row {
  WaffleMachine,
  PorkPan,
  JuiceMixer,
  WafflePlate,
  PorkPlate,
  WaffleDough,
  PorkRaw,
  Fruits,
  ChocoCream,
  ConfitPan,
  Spinach,
  IceCream,
  ConfitPlate,
  JuiceGlass
};
}

// Gaps in the numbering leave ids free: WaffleMachine is 11 and WafflePlate 14, so 12 and 13 have
// no name here.
enum Id {
  Fryer = 4,
  ConfitPlate,
  Waffle = 8,
  Choco,
  IceCream,
  WaffleMachine,
  WafflePlate = 14,
  Pork = 17,
  Fruits,
  Spinach,
  PorkPan,
  PorkPlate = 23,
  Juicer = 26,
  Glass
};
enum Food { juice = 1010, confit, waffle, choco, iceCream, pork, fruits, spinach };
enum MovingPart { Liquid = 1, Stream, Oil, Door, Lid, Spoon, Dough, Drop };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupJuice(Kitchen& k);
void setupPork(Kitchen& k);
void setupWaffles(Kitchen& k);
void setupConfit(Kitchen& k);

// looks.cpp
void mixJuice(Kitchen& k, Piece* mixer, float seconds);
void fryPork(Kitchen& k, Piece* pan, float seconds);
void bakeWaffle(Kitchen& k, Piece* machine, float seconds);
void openMachine(Kitchen& k, Piece* machine);
void fryConfit(Kitchen& k, Piece* fryer, float seconds);

}  // namespace truck7
