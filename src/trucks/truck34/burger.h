/*
 * Names the goods, stations, foods and parts of truck 34 and declares the functions that build its
 * stations and animate them. The layout puts the tags from here on the parts it makes, and the
 * looks functions find the parts again by the same tags.
 */
#pragma once

#include "trucks/all.h"

// Truck 34: turtle burgers, spooky sandwiches, churros and strawberry mousse.
namespace truck34 {

// The rows of table.cpp.
namespace item {
enum Row {
  Cabbage,
  BunRaw,
  TikkiRaw,
  Cucumber,
  Tomato,
  Grapes,
  Bread,
  BreadOven,
  ChurrosFryer,
  BurgerPan,
  Steamer,
  Mixer,
  SpookySandwichPlate,
  BurgerPlate,
  ChurrosPlate,
  StrawberryMousseGlass,
  Cream,
  Sauce,
  Blueberry
};
}

// A station made as a row of three takes its id and the next two, so the numbering leaves room:
// Glass is 5 and Sauce 8, BurgerPan 15 and BurgerPlate 18. A longer row would run into the next
// station's ids.
enum Id {
  Mixer = 4,
  Glass,
  Sauce = 8,
  Tikki,
  Tomato,
  Cucumber,
  Bun,
  BunOven,
  BunStore,
  BurgerPan,
  BurgerPlate = 18,
  Bread = 21,
  Grapes,
  Cabbage,
  Steamer,
  SandwichPlate = 27,
  Fryer = 30,
  Cream,
  Blueberry,
  ChurrosPlate
};
// Lower case keeps these apart from the stations in Id, which is unscoped too. A bun on a plate is
// tagged bun, one in the store bakedBun.
enum Food {
  mousse = 1010,
  cream,
  blueberry,
  churros,
  sauce,
  bun,
  tikki,
  cucumber,
  tomato,
  bread,
  cabbage,
  grapes,
  bakedBun
};
// These tags and those of CookerPart both start at 1, so Juice equals Bubble. That works because
// parts are looked up within one station; don't mix both sets on the same one.
enum BlenderPart { Juice = 1, Blades, Plug, Splash };
enum CookerPart { Bubble = 1, Oil, Door, Glow, Lid };
// Both halves carry the tag bun, so the name is what tells them apart in fillBun().
inline constexpr const char* UpperHalf = "Upper";  // of the bun: it rises when something comes between

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupChurros(Kitchen& k);
void setupBurger(Kitchen& k);
void setupMousse(Kitchen& k);
void setupSandwich(Kitchen& k);

// looks.cpp
void blend(Kitchen& k, Piece* blender, float seconds);
void pourCream(Piece* swirl, int nth);
void throwBlueberries(Piece* berries, int nth);
void fryChurros(Kitchen& k, Piece* fryer, float seconds);
void bakeBuns(Kitchen& k, Piece* oven, float seconds);
void fryTikki(Kitchen& k, Piece* pan, float seconds);
void coolPan(Kitchen& k, Piece* pan);
void fillBun(Piece* tikki, int nth);
void steamSandwich(Kitchen& k, Piece* steamer, float seconds);

}  // namespace truck34
