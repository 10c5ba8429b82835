/*
 * Shared names and declarations of truck 6. Slot ids, food ids and part tags connect the rules in
 * kitchen.cpp, the pictures in layout.cpp and the animations in looks.cpp.
 */
#pragma once

#include "trucks/all.h"

// Truck 6: sandwiches, fish from the grill with rice, ice cream and kiwi juice.
namespace truck6 {

// The rows of table.cpp.
namespace item {
// Positions in the items list of table.cpp, so both must keep the same order. The namespace is
// needed because several names recur in Id: Egg is row 12 here but slot 5 there.
enum Row {
  Toaster,
  Grill,
  Juicer,
  SandwichPlate,
  SizzlerPlate,
  BreadStorage,
  FishStorage,
  GreenSauce,
  RiceStorage,
  KiwiJuiceGlass,
  Cucumber,
  IceCreamStorage,
  Egg,
  IceCreamBowl,
  RiceCooker
};
}

// Gaps leave room for runs of three: Toaster covers 7 to 9, which is why SandwichPlate starts at
// 10.
enum Id {
  Bread = 4,
  Egg,
  Sauce,
  Toaster,
  SandwichPlate = 10,
  Fish = 13,
  Cucumber,
  RiceTray,
  RiceCooker,
  Grill,
  FishPlate = 20,
  IceMachine = 26,
  Bowl,
  Juicer = 30,
  Glass
};
// Used both as contents of plates and as tags of the layers that show them. The separate
// storedRice keeps portions on the tray apart from rice on a plate.
enum Food { juice = 1010, iceCream, bread, sauce, egg, fish, cucumber, rice, storedRice };
// Tags that layout.cpp sets and looks.cpp searches for.
enum MovingPart { Lever = 1, Lid, Level, Shaker, Meter, Scoop, Ball };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupIceCream(Kitchen& k);
void setupFish(Kitchen& k);
void setupRice(Kitchen& k);
void setupJuice(Kitchen& k);
void setupSandwiches(Kitchen& k);

// looks.cpp
void toast(Kitchen& k, Piece* toaster, float seconds);
void popUp(Kitchen& k, Piece* toaster);
void grillFish(Kitchen& k, Piece* place, float seconds);
void cookRice(Kitchen& k, Piece* cooker, float seconds);
void mixJuice(Kitchen& k, Piece* juicer, float seconds);
void scoopIceCream(Kitchen& k, Piece* machine, float seconds);

}  // namespace truck6
