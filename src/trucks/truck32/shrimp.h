/*
 * Gives the parts of truck 32 one common set of numbers: rows for the table, ids for pieces in the
 * kitchen, and tags for foods and moving parts. The layout and the looks meet only through these
 * numbers, so a changed value must suit both.
 */
#pragma once

#include "trucks/all.h"

// Truck 32: shrimps, noodles, bread, pastry and juice.
namespace truck32 {

// The rows of table.cpp.
namespace item {
// The order must match the items list in table.cpp, because dishes name their ingredients by these
// positions. The own namespace is needed since names such as Jug and Cream are also ids:
// Mayonnaise is row 12 here but id 18 below.
enum Row {
  ShrimpRaw,
  Grill,
  NoodlesRaw,
  NoodlesMaker,
  ShrimpPlate,
  NoodlesPlate,
  Jug,
  BreadOven,
  JuiceGlass,
  BreadPlate,
  PastryOven,
  PastryPlate,
  Mayonnaise,
  SausageRaw,
  Cabbage,
  Cream
};
}

// The numbers have gaps on purpose of the values given: Glass is 5 and BreadOven 8, which leaves 6
// and 7 without a name. Do not close the gaps or renumber without checking where ids are used as
// the start of a row.
enum Id {
  Jug = 4,
  Glass,
  BreadOven = 8,
  BreadPlate,
  PastryOven = 12,
  Cream,
  PastryPlate,
  Shrimp = 17,
  Mayonnaise,
  Cabbage,
  Grill,
  ShrimpPlate = 23,
  Noodles = 26,
  Sausage,
  NoodlePan,
  NoodlePlate = 31
};
// Counts up from 1010, so sausage is 1018 and no food can be mistaken for an id or a moving part.
// Lower case keeps the food cream apart from the id Cream.
enum Food { juice = 1010, bread, pastry, cream, shrimp, mayonnaise, cabbage, noodles, sausage };
// These values overlap with the ids, Shut and Jug both being 4, so they mean something only when
// looked up inside a known piece, as in findPart(oven, Shut).
enum MovingPart { Inside = 1, Stream, Ajar, Shut, Embers };
// boilNoodles compares part names with this text to choose which strands drift to {-15, -32}.
inline constexpr const char* Sinks = "Noodles";  // while it cooks

const TruckData& table();
const MapData& map();
Rules kitchen();

// layout.cpp
void scenery(Kitchen& k);
void setupJuice(Kitchen& k);
void setupPastry(Kitchen& k);
void setupBread(Kitchen& k);
void setupNoodles(Kitchen& k);
void setupShrimp(Kitchen& k);

// looks.cpp
void pourJuice(Kitchen& k, Piece* jug, float seconds);
void fillGlass(Piece* layer, int nth);
void heat(Kitchen& k, Piece* oven, float seconds);
void boilNoodles(Kitchen& k, Piece* pan, float seconds);
void grillShrimps(Kitchen& k, Piece* place, float seconds);

}  // namespace truck32
