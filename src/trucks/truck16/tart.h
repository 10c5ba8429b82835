/*
 * Names what the rest of truck 16 shares: the item rows, the ids of its pieces, the tags of food
 * and moving parts, and the functions that give its data, build its kitchen and animate its
 * cooking. The numbers join these functions, since the code that builds a piece and the code that
 * animates it must use the same id or tag.
 */
#pragma once

#include "trucks/all.h"

// Truck 16: tarts that bake by themselves, waffles, cutlets with rice and chestnut soup.
namespace truck16 {

// The rows of table.cpp.
namespace item {
// Values count up from 0 in the order written, so a row moved here must move in the table too. The
// enclosing namespace keeps these names apart from the ids below: item::TartOven is 12, while
// plain TartOven is 4.
enum Row {
  Cherry,
  Asparagus,
  Chocolate,
  WaffleRaw,
  CutletRaw,
  Cream,
  Dip,
  Cookie,
  Rice,
  WaffleMachine,
  CutletFryer,
  RiceCooker,
  TartOven,
  SoupPot,
  WafflePlate,
  CutletPlate,
  TartPlate,
  SoupPlate
};
}

// A name without a number takes the one before it plus 1, so a name inserted in a run shifts the
// rest of it up to the next fixed value. The fixed values leave gaps: TartPlate is 7 and Batter
// 10, so 8 and 9 have no name.
enum Id {
  TartOven = 4,
  Cherry,
  Cream,
  TartPlate,
  Batter = 10,
  Cookie,
  Choco,
  WaffleMachine,
  WafflePlate = 16,
  Cutlet = 19,
  RiceTray,
  Asparagus,
  Dip,
  RiceCooker,
  CutletPan,
  CutletPlate = 27,
  SoupPot = 30,
  Bowl
};
// Runs from 1010 to 1021, well above the ids, whose highest is 31, so the two ranges don't meet.
// Case also matters: cherry is a food tag and Cherry an id.
enum Food { soup = 1010, tart, cherry, cream, waffle, cookie, choco, cutlet, rice, asparagus, dip, storedRice };
// The part enums all start again at 1, so Chestnuts, Door, Lid and Water are equal. A tag
// identifies a part only within its own piece.
enum SoupPart { Chestnuts = 1, Ladle, LadleFull, LadlePour };
enum OvenPart { Door = 1, Glow, Blink };
enum MachinePart { Lid = 1, Spoon, Liquid, Pour };
enum CookerPart { Water = 1, Leaf, Cover };

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupSoup(Kitchen& k);
void setupTart(Kitchen& k);
void setupWaffle(Kitchen& k);
void setupCutlet(Kitchen& k);

// looks.cpp
void stirSoup(Kitchen& k, Piece* pot);
void ladleSoup(Kitchen& k, Piece* pot, float seconds);
void bakeTarts(Kitchen& k, Piece* oven, float seconds);
void bakeWaffle(Kitchen& k, Piece* machine, float seconds);
void openMachine(Kitchen& k, Piece* machine);
void boilRice(Kitchen& k, Piece* cooker, float seconds);
void fryCutlet(Kitchen& k, Piece* pan, float seconds);

}  // namespace truck16
