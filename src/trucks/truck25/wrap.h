#pragma once

#include "trucks/all.h"

// Truck 25: wrapped chicken, toast with soup, cake and khachapuri from one oven.
namespace truck25 {

// The rows of table.cpp.
namespace item {
enum Row {
  ChickenPlate,
  Oven,
  BreadPlate,
  Toaster,
  ChickenRaw,
  Bread,
  SoupPot,
  Soup,
  CakeRaw,
  CakeOven,
  EggRaw,
  Spinach,
  Lemon,
  Sauce,
  Strawberry
};
}

enum Id {
  Toaster = 4,
  ToastPlate,
  SoupPot = 8,
  SoupStore,
  Chicken = 12,
  Spinach,
  Lemon,
  Sauce,
  Oven,
  WrapPlate = 19,
  Cake = 22,
  Egg,
  CakeOven,
  Strawberry,
  CakePlate,
  EggPlate = 28
};
enum Food {
  toast = 1010,
  soup,
  wrap,
  spinach,
  lemon,
  sauce,
  cake,
  strawberry,
  khachapuri,
  storedSoup,
  rawCake,
  rawEgg
};
enum ToasterPart { Lever = 1 };
enum PotPart { Lid = 1, ReadySoup };
enum OvenPart { Light = 1, Tray, DoorOpen, DoorClosed, OvenDoor };  // the last and the next two stand in the play area

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupToast(Kitchen& k);
void setupWrap(Kitchen& k);
void setupCake(Kitchen& k);

// looks.cpp
void toastBread(Kitchen& k, Piece* toaster, float seconds);
void popUp(Kitchen& k, Piece* toaster);
void boilSoup(Kitchen& k, Piece* pot, float seconds);
void fillStore(Piece* food, int nth);
void bakeWrap(Kitchen& k, Piece* oven, float seconds);
void openOven(Kitchen& k, Piece* oven);
void bakeCake(Kitchen& k, Piece* oven, float seconds);

}  // namespace truck25
