#pragma once

#include "trucks/all.h"

// Truck 8: bagel burgers, jello from the fridge, christmas bread and punch.
namespace truck8 {

// The rows of table.cpp.
namespace item {
enum Row {
  BagelBun,
  Fridge,
  Grill,
  Dispenser,
  JelloPlate,
  BagelPlate,
  JelloSyrup,
  Patty,
  Lettuce,
  Cream,
  Fryer,
  JingleBells,
  Berries,
  ChristmasBread,
  CranberryPunch
};
}

enum Id {
  PunchPot = 4,
  Glass,
  Fryer = 8,
  Loaf,
  Jello = 12,
  Cream,
  Berries,
  Fridge,
  JelloPlate = 18,
  Patty = 21,
  Bun,
  Lettuce,
  Bells,
  Grill,
  BurgerPlate = 28
};
enum Food { punch = 1010, bread, jello, cream, berries, bun, patty, lettuce, bells };
enum PunchPart { Closed = 1, Open, Gauge, Filling, Stream, Punch };
enum JugPart { Jug = 1, JugLiquid, Syrup, SyrupPour };
enum FridgePart { Glow = 1, Door, DoorEdge = Door + 3 };  // a door and its edge for each fridge
enum GrillPart { Sparks = 1 };
inline constexpr const char *OnCream = "on cream", *OnJello = "on jello", *Lid = "BurgerUp";

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupJello(Kitchen& k);
void setupBurger(Kitchen& k);
void setupBread(Kitchen& k);
void setupPunch(Kitchen& k);

// looks.cpp
void pourPunch(Kitchen& k, Piece* machine, float seconds);
void fryBread(Kitchen& k, Piece* fryer, float seconds);
void pourSyrup(Kitchen& k, Piece* bowl);
void chill(Kitchen& k, Piece* tray, float seconds);
void openFridge(Kitchen& k, Piece* tray);
void grill(Kitchen& k, Piece* patty, float seconds);

// How what comes later finds its height on the plate.
void addCream(Piece* food, int nth);
void addBerries(Piece* food, int nth);
void addPatty(Piece* food, int nth);
void addLettuce(Piece* food, int nth);
void addBells(Piece* food, int nth);

}  // namespace truck8
