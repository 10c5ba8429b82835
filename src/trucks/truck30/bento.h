#pragma once

#include "trucks/all.h"

// Truck 30: bento of tiki and rice, grilled salmon, choco pie and shave ice.
namespace truck30 {

// The rows of table.cpp.
namespace item {
enum Row {
  BentoTiki,
  ShaveIceGlass,
  Fryer,
  IceSlush,
  Cabbage,
  BentoPlate,
  SalmonFishRaw,
  SalmonFishGrill,
  ChocoPieRaw,
  Broccoli,
  BrownSauce,
  StrawberryCream,
  Rice,
  ChocoPieOven,
  Eggs,
  Marshmallow,
  RiceCooker
};
}

enum Id {
  Tiki = 4,
  Rice,
  Cabbage,
  Egg,
  Fryer,
  RicePot = 11,
  BentoPlate = 14,
  Salmon = 17,
  Broccoli,
  Sauce,
  Grill,
  SalmonPlate,
  IceMachine = 24,
  Glass,
  PieOven = 28,
  Cream,
  Marshmallow,
  PiePlate,
  RiceCooker = 34
};
enum Food { ice = 1010, pie, cream, marshmallow, tiki, rice, cabbage, egg, salmon, broccoli, sauce };
enum MachinePart { Arm = 1, Flakes };
enum OvenPart { Door = 1, Lamp };
enum CookerPart { Lid = 1 };  // of the first pot; the others follow

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupIce(Kitchen& k);
void setupPie(Kitchen& k);
void setupBento(Kitchen& k);
void setupRice(Kitchen& k);
Vec2 lidOn(const Piece* cooker);  // where each pot's lid lies
void setupSalmon(Kitchen& k);

// looks.cpp
void crushIce(Kitchen& k, Piece* machine, float seconds);
void bakePie(Kitchen& k, Piece* oven, float seconds);
void fryTiki(Kitchen& k, Piece* slot, float seconds);
void coolDown(Kitchen& k, Piece* slot);
void boilRice(Kitchen& k, Piece* pot, float seconds);
void grillSalmon(Kitchen& k, Piece* grill, float seconds);

}  // namespace truck30
