/*
 * Builds the stations of a kitchen from a plain list of things, putting their pieces into one
 * running grid. layGrid makes the pieces and locks what the player lacks; furnish then asks the
 * kitchen's rules what role an id has and hangs on the food, shelf portions or ring for that role.
 * The food parts carry the tags from the rules.
 */
#include <algorithm>

#include "core/layout.h"
#include "core/truck.h"
#include "engine/log.h"
#include "trucks/kitchen/grid.h"

namespace {

constexpr int Columns = 12;
constexpr const char* Box = "CommonProgressBack1.png";

// The first thing whose ids hold this id gives the picture; an id outside the list gets the plain
// box.
std::string pictureOf(int id, const GridThings& things) {
  const auto thing = std::ranges::find_if(things, [=](const GridThing& one) { return one.ids.holds(id); });
  return thing == things.end() ? Box : BaseConfig->getImageNameT(thing->item, 0);
}

Piece* icon(Node* on, const std::string& picture, int tag, Vec2 at, float size) {
  Piece* piece = part(on, picture, {.tag = tag, .at = at}, CentreOnCentre);
  AdjustScale1(piece, size);
  return piece;
}

// Blue when raw, then in its own colours, then black.
void cookable(Piece* pan, const std::string& picture, int tag, Vec2 at) {
  // The Cooked and Burnt parts hang on the raw one, so they are reached through it: first the
  // food's tag, then the state.
  Piece* raw = icon(pan, picture, tag, at, 40);
  raw->color = {110, 140, 255};
  part(raw, picture, {.tag = Cooked}, CentreOnCentre);
  part(raw, picture, {.tag = Burnt}, CentreOnCentre)->color = {40, 30, 30};
}

// All that the rules may want to show on it.
void furnish(Kitchen& k, Piece* piece, const GridThings& things) {
  const int id = piece->identity;
  const std::string own = pictureOf(id, things);
  const Cooker* cooker = k.cookerOf(id);
  const PlateKind* baked = cooker ? k.bakedIn(*cooker) : nullptr;
  // An oven shows the foods of the dish baked in it, so that kind goes before a plate kind of the
  // same id.
  const PlateKind* plate = baked ? baked : k.plateKind(id);
  icon(piece, own, Fixed, {}, 48)->opacity = cooker || plate ? 120 : 255;

  int nth = 0;
  if (plate)
    for (const Add& add : plate->adds) {
      // Two columns and three rows: nth = 3 gives x = 1 * 26 - 13 = 13 and y = 1 * 17 - 12 = 5. A
      // seventh food would lie on the first.
      const Vec2 at{float(nth % 2 * 26 - 13), float(nth / 2 % 3 * 17 - 12)};
      const std::string picture = pictureOf(add.from.first, things);
      ++nth;
      if (baked)
        cookable(piece, picture, add.food, at);
      else
        icon(piece, picture, add.food, at, 34);
    }
  if (cooker && !plate) {
    for (const Load& way : cooker->loads) cookable(piece, pictureOf(way.source, things), way.raw, {});
    if (cooker->loads.empty()) cookable(piece, own, Raw, {});
  }
  if (cooker) k.ring(id, piece->position + Vec2{25, 25}, 0.5f);
  if (const Shelf* shelf = k.shelfOf(id))
    for (int i = 0; i < 6; ++i) icon(piece, own, shelf->portions, {float(i % 3 * 18 - 18), float(i / 3 * 18 - 9)}, 28);
}

}  // namespace

void layGrid(Kitchen& k, const GridThings& things) {
  k.backdrop("RZ1T1_MainBG.png");
  k.prop("RZ1T1_BasePart0.png", {568, 320}, 1);
  int cell = 0;
  for (const GridThing& thing : things) {
    std::vector<Spot> spots;
    // The cell counter runs on from thing to thing, so a row of pieces may break across lines:
    // cell 12 is back at x = 62, with y = 318 - 96 = 222.
    for (int i = 0; i < thing.ids.count; ++i, ++cell)
      spots.push_back({62 + 92 * float(cell % Columns), 318 - 96 * float(cell / Columns), 1.2f});
    std::vector<Piece*> pieces;
    // In a row the level decides how many pieces are unlocked; a single piece is either there or
    // locked.
    if (thing.ids.count > 1) {
      pieces = k.row(thing.ids, Box, spots, {.z = 5, .item = thing.item, .zStep = 0});
    } else {
      pieces = {k.station(thing.ids.first, Box, {spots[0].x, spots[0].y}, 5)};
      pieces[0]->scale = spots[0].scale;
      k.needs(pieces[0], thing.item);
    }
    for (Piece* piece : pieces) furnish(k, piece, things);
    text(pieces[0], BaseConfig->getItemName(thing.item), bottom(0, -4), 11, {74, 24});
  }
}
