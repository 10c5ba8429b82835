#pragma once

#include "trucks/all.h"

// Truck 11: chicken that is dressed on its plate and then baked, wraps and kiwi punch.
namespace truck11 {

// The rows of table.cpp.
namespace item {
enum Row {
  KiwiPunchGlass,
  KiwiPunchMachine,
  ChickenPlate,
  ChickenOven,
  WrappedChickenPan,
  Beans,
  Cherry,
  Rice,
  BrownDip,
  Spinach,
  MustardSauce,
  Fries,
  ChickenRaw,
  WrappedChickenPlate
};
}

enum Id {
  Mixer = 4,
  Cherry,
  Glass,
  WrapPan = 9,
  Spinach,
  Mustard,
  WrapPlate,
  Oven = 15,
  Chicken = 18,
  Dip,
  Fries,
  Rice,
  Beans,
  ChickenPlate
};
enum Food { punch = 1010, cherry, wrap, spinach, mustard, chicken, dip, fries, rice, beans };
enum MixerPart { Kiwi = 1, Mash, Blend };
enum WrapPanPart { Oil = 1 };
enum OvenPart { Light = 1, Door = Light + 3 };  // one for each place in it

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupPunch(Kitchen& k);
void setupWraps(Kitchen& k);
void setupChicken(Kitchen& k);

// looks.cpp
void mix(Kitchen& k, Piece* mixer, float seconds);
void fryWraps(Kitchen& k, Piece* pan, float seconds);

// oven.cpp
void setupOven(Kitchen& k);
void bakeDish(Kitchen& k, Piece* place, float seconds);
void openOven(Kitchen& k, Piece* place);

}  // namespace truck11
