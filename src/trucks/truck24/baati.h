#pragma once

#include "trucks/all.h"

// Truck 24: dal baati, pakora, vegetable soup and orange juice; each bowl and glass has its own pot and tap.
namespace truck24 {

// The rows of table.cpp.
namespace item {
enum Row {
  Grill,
  DalBaatiPlate,
  PakoraPan,
  OrangeJuiceMaker,
  PakoraPlate,
  RedSauce,
  BreadPakoraStorage,
  BaatiStorage,
  SoupPan,
  SoupBowl,
  OrangeJuiceGlass,
  RedChili,
  GreenSauce,
  Dal
};
}

enum Id {
  Baati = 4,
  Chili,
  Dal,
  Grill,
  BaatiPlate = 10,
  Pakora = 13,
  RedSauce,
  GreenSauce,
  PakoraPan,
  PakoraPlate = 19,
  Glass = 25,
  Bowl = 31
};
enum Food { soup = 1010, juice, baati, chili, dal, pakora, redSauce, greenSauce };

const TruckData& table();
const MapData& map();
Rules kitchen();

}  // namespace truck24
