/*
 * Gives the truck's files their shared numbers: item rows, ids of things in the kitchen, food
 * codes and part tags. The layout builds pieces under these ids and tags, the rules in kitchen()
 * refer to the same ids and foods, and the animations find parts by tag.
 */
#pragma once

#include "trucks/all.h"

// Truck 28: fish with rice and sauces, cupcakes, sandwiches and coffee.
namespace truck28 {

// The rows of table.cpp.
namespace item {
// The namespace is needed because Id repeats some of these names with other values: Grill is row 1
// here but id 15 below.
enum Row {
  FishPlate,
  Grill,
  FishStorage,
  CoffeeMaker,
  Oven,
  RiceMaker,
  CoffeeCup,
  SandwichMachine,
  CupcakePlate,
  Rice,
  TamarindSauce,
  SmoothingCream,
  Marshmallow,
  BBQ,
  RedCream,
  SauceAndApple,
  SandwichPlate
};
}

// Gaps leave room for rows of three. Grill is 15 and is used as {Grill, 3}, so 16 and 17 are taken
// and FishPlate starts at 18. A longer row would run into the next id.
enum Id {
  SmoothCream = 4,
  RedCream,
  CupcakeOven,
  CupcakePlate,
  Fish = 10,
  Barbecue,
  Tamarind,
  RiceTray,
  RiceMaker,
  Grill,
  FishPlate = 18,
  SandwichMachine = 24,
  Apple,
  SandwichPlate,
  CoffeeMaker = 29,
  Cup,
  Marshmallow = 33
};
// These codes also serve as tags on plate pictures, and they start far above the ids and the small
// part tags.
enum Food {
  coffee = 1010,
  marshmallow,
  cupcake,
  smoothCream,
  redCream,
  sandwich,
  apple,
  fish,
  barbecue,
  tamarind,
  rice,
  storedRice
};
// Shared by the cupcake oven and the sandwich machine. Part tags start again at 1 in each enum, so
// Shut, Top and Lid are equal and mean something only inside their own piece.
enum OvenPart { Shut = 1, Ajar, Embers };
enum CoffeePart { Top = 1, SwitchOn, SwitchOff };
enum CookerPart { Lid = 1 };
// A piece name and not a tag, because the shadow already carries the tag barbecue with the rest of
// the skewer.
inline constexpr const char* Shadow = "Shadow";

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSandwich(Kitchen& k);
void setupCupcake(Kitchen& k);
void setupCoffee(Kitchen& k);
void setupFish(Kitchen& k);
void setupRice(Kitchen& k);

// looks.cpp
void brew(Kitchen& k, Piece* maker, float seconds);
void toast(Kitchen& k, Piece* machine, float seconds);
void bakeCupcakes(Kitchen& k, Piece* oven, float seconds);
void grillFish(Kitchen& k, Piece* grill, float seconds);
void boilRice(Kitchen& k, Piece* maker, float seconds);
// Unlike the cooking animations above, this handles a single piece and its place in the sequence,
// and takes no time.
void laySkewer(Piece* skewer, int nth);

}  // namespace truck28
