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

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck11
