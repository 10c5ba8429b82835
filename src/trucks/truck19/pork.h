/*
 * Declares what the sources of truck 19 share: the numbers that name its upgrade rows, stations,
 * foods and picture parts, and the functions that set up, describe and animate its kitchen.
 */
#pragma once

#include "trucks/all.h"

// Truck 19: sour pork with rice on its one plate, pancakes, cupcakes and juice.
namespace truck19 {

// The rows of table.cpp.
namespace item {
// The order must match .items in table.cpp, as a row is found by its position there. The namespace
// keeps names such as Oven and RiceMaker apart from the same names in Id.
enum Row {
  Grill,
  Pan,
  PancakePlate,
  JuiceMachine,
  SourPorkStorage,
  RiceMaker,
  PancakeBatter,
  RaspberryMocktailGlass,
  Oven,
  TomatoSauce,
  StrawberryStorage,
  GrapesStorage,
  Chocolate,
  RiceStorage,
  CupcakePlate
};
}

// Some values leave a gap before the next name: Glass is 5 and PorkPlate 8, so 6 and 7 stay free.
enum Id {
  Juicer = 4,
  Glass,
  PorkPlate = 8,
  PorkTray,
  RiceTray = 12,
  Sauce = 15,
  Grapes,
  Griller,
  RiceMaker,
  Batter,
  Strawberry,
  Choco,
  PancakePan,
  PancakePlate = 25,
  Oven = 28,
  CupcakePlate
};
// Counts up from 1010, far above the small part numbers below.
enum Food { juice = 1010, cupcake, pork, rice, sauce, grapes, pancake, strawberry, choco, storedPork, storedRice };
// This enum and the four below each start again at 1, so a part number means something only
// together with its piece: 1 is Fruit on the juicer but Spoon on the pan.
enum JuicerPart { Fruit = 1, Tank, Liquid };
enum BowlPart { Inside = 1, Pouring, Drops };
enum PanPart { Spoon = 1, SpoonFull, SpoonPour };
enum OvenPart { Door = 1, Glow };
enum MakerPart { Lid = 1 };
inline constexpr const char* Slides = "Item";  // from the side, under the others

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupJuice(Kitchen& k);
void setupCupcake(Kitchen& k);
void setupPancake(Kitchen& k);
void setupPork(Kitchen& k);

// looks.cpp
void press(Kitchen& k, Piece* juicer, float seconds);
void bakeCupcake(Kitchen& k, Piece* oven, float seconds);
void tipBowl(Kitchen& k, Piece* bowl);
void fryPancake(Kitchen& k, Piece* pan, float seconds);
void stack(Piece* pancake, int nth);
void grillPork(Kitchen& k, Piece* griller, float seconds);
void boilRice(Kitchen& k, Piece* maker, float seconds);

}  // namespace truck19
