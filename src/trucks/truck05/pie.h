#pragma once

#include "trucks/all.h"

// Truck 5: berry pies, churros and orange punch.
namespace truck5 {

// The rows of table.cpp.
namespace item {
enum Row {
  PieOven,
  OrangePunchJuicer,
  PiePlate,
  PieRaw,
  PieCream,
  Blueberry,
  ChurrosFryer,
  Cranberry,
  ChurrosRaw,
  OrangePunchGlass,
  ChurrosPlate
};
}

enum Id {
  Juicer = 4,
  Glass,
  Fryer = 8,
  Churros,
  ChurrosPlate,
  Oven = 13,
  Pie = 17,
  Cream,
  Blueberries,
  Cranberries,
  PiePlate
};
enum Food { punch = 1010, churros, pie, cream, blueberries, cranberries };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck5
