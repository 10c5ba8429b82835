#pragma once

#include "trucks/all.h"

// Truck 7: waffles with ice cream, pork chops, confit and juice.
namespace truck7 {

// The rows of table.cpp.
namespace item {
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

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck7
