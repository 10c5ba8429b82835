#pragma once

#include "trucks/all.h"

// Truck 16: tarts that bake by themselves, waffles, cutlets with rice and chestnut soup.
namespace truck16 {

// The rows of table.cpp.
namespace item {
enum Row {
  Cherry,
  Asparagus,
  Chocolate,
  WaffleRaw,
  CutletRaw,
  Cream,
  Dip,
  Cookie,
  Rice,
  WaffleMachine,
  CutletFryer,
  RiceCooker,
  TartOven,
  SoupPot,
  WafflePlate,
  CutletPlate,
  TartPlate,
  SoupPlate
};
}

enum Id {
  TartOven = 4,
  Cherry,
  Cream,
  TartPlate,
  Batter = 10,
  Cookie,
  Choco,
  WaffleMachine,
  WafflePlate = 16,
  Cutlet = 19,
  RiceTray,
  Asparagus,
  Dip,
  RiceCooker,
  CutletPan,
  CutletPlate = 27,
  SoupPot = 30,
  Bowl
};
enum Food { soup = 1010, tart, cherry, cream, waffle, cookie, choco, cutlet, rice, asparagus, dip, storedRice };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck16
