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
  Tap = 22,  // never tapped, as the pots: each fills its own glass
  Glass = 25,
  SoupPot = 28,
  Bowl = 31
};
enum Food { soup = 1010, juice, baati, chili, dal, pakora, redSauce, greenSauce };
enum GlassPart { Filling = 1, Stream, Sparkle };
enum SaucePart { Drip = 1 };
inline constexpr const char* Shadow = "Shadow";  // of the baatis on a plate

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupPakora(Kitchen& k);
void setupBaati(Kitchen& k);
void setupSoup(Kitchen& k);
void setupJuice(Kitchen& k);

// looks.cpp
void grillBaati(Kitchen& k, Piece* grill, float seconds);
void layBaati(Piece* food, int nth);
void fryPakora(Kitchen& k, Piece* pan, float seconds);
void dripSauce(Kitchen& k, Piece* bowl);
void boilSoup(Kitchen& k, Piece* bowl, float seconds);
void restPot(Kitchen& k, Piece* bowl);
void pourJuice(Kitchen& k, Piece* glass, float seconds);
void closeTap(Kitchen& k, Piece* glass);

}  // namespace truck24
