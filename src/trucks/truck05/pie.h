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
enum JuicerPart { Wheel = 1, Orange, Pulp, Juice, Stream, Cup };
enum FryerPart { OilLight = 1, Lamp };
enum OvenPart { Door = 1, Glow = 5 };  // of the first oven, on the wall that holds them all

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupPunch(Kitchen& k);
void setupChurros(Kitchen& k);
void setupPie(Kitchen& k);

// looks.cpp
void pressOranges(Kitchen& k, Piece* juicer, float seconds);
void fryChurros(Kitchen& k, Piece* fryer, float seconds);
void bakePie(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);

}  // namespace truck5
