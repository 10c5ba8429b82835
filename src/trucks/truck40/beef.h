/*
 * Declares what the truck's setup and animation code share: table rows, screen identities, kinds
 * of food and tags for parts within a piece. The setup functions create pieces under these values,
 * and the looks functions find them again by the same values, so setup has to come first.
 */
#pragma once

#include "trucks/all.h"

// Truck 40: mushroom soup, cooked from four things in their order, beef wellington, eclairs and tea.
namespace truck40 {

// The rows of table.cpp.
namespace item {
// Counted from SoupPot at 0 to KiwiCream at 16; a row inserted in the middle shifts those behind
// it.
enum Row {
  SoupPot,
  SoupBowl,
  Mushroom,
  BeefPan,
  BeefPlate,
  SoupRawLiquid,
  Fryer,
  BeefRaw,
  TeaPot,
  TeaCup,
  Griller,
  EclairsPlate,
  BreadRaw,
  Rice,
  Broccoli,
  BerryCream,
  KiwiCream
};
}

// Gaps hold rows of three: Bowl is 9, so its bowls take 9 to 11 before Beef at 12.
enum Id {
  SoupStore = 1,
  Peas = 4,
  Carrots,
  Mushrooms,
  Gravy,
  SoupPot,
  Bowl,
  Beef = 12,
  BeefPan,
  BeefPlate = 16,
  Bread = 19,
  Grill,
  Rice = 23,
  Broccoli,
  Fryer,
  BerryCream,
  KiwiCream,
  EclairPlate,
  TeaPot = 31,
  Cup,
  TeaGlass = 35,  // never tapped, like the two behind it
  PouringPot,
  GravyStream
};
// Kept far above the part tags, since a bowl uses both soup and Rim.
enum Food {
  tea = 1010,
  soup,
  beef,
  bread,
  rice,
  broccoli,
  eclair,
  berryCream,
  kiwiCream,
  mushrooms,
  peas,
  carrots,
  gravy,
  cookedSoup
};
// These lists may all restart at 1 because a tag is looked up inside one piece.
enum PotPart { Ladle = 1 };
enum PanPart { Edge = 1 };
enum BowlPart { Rim = 1, Splash };
enum TeaPart { Tea = 1, Stream };
enum CreamPart { Swirl = 1 };
enum GravyPart { Surface = 1 };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSoup(Kitchen& k);
void setupBeef(Kitchen& k);
void setupGrill(Kitchen& k);
void setupEclairs(Kitchen& k);
void setupTea(Kitchen& k);

// looks.cpp
void pourGravy(Kitchen& k, Piece* gravy);
void riseGravy(Piece* level, int nth);
void boilSoup(Kitchen& k, Piece* pot, float seconds);
void simmer(Piece* portion, int nth);
void sinkSoup(Kitchen& k, Piece* store);
void ladleSoup(Piece* soup, int nth);
void fryBeef(Kitchen& k, Piece* pan, float seconds);
void toast(Kitchen& k, Piece* place, float seconds);
void fryEclairs(Kitchen& k, Piece* fryer, float seconds);
void stirCream(Kitchen& k, Piece* bowl);
void pourTea(Kitchen& k, Piece* cup, float seconds);
void restPot(Kitchen& k, Piece* cup);

}  // namespace truck40
