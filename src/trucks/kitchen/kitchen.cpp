/*
 * Puts a kitchen together from its rules and offers the building blocks that the rules' set-up
 * functions call. build() makes the panels and the play area, lets the scenery and stations fill
 * `items`, and only then sets cookers going. Pieces made through place() are found by their id
 * from then on; those made by prop() are mere decoration and have none.
 */
#include "trucks/kitchen/kitchen.h"

#include "bridge/host.h"
#include "core/progress/level.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/screen.h"
#include "play/boosters.h"
#include "play/panel.h"

Kitchen::Kitchen(Rules rules) : rules(std::move(rules)) {}

void Kitchen::build() {
  demoClass::sendTruckDataScreenView(rules.name, rules.name);
  Common::CMNCfgOnLevelScreen(rules.truck, false);
  BaseConfig->generateOrders(current.WhichLevel, current.WhichSubLevel);

  run(sequence(wait(0.2f), call([] { playMusic("PLAY AREA MUSIC.mp3"); })));
  listen(false);
  // checkForHint() lets touches through again.
  DisableTouch();  // until the level begins

  topPanel = add<PATopPanel>(9, playtag::topPanel);
  add<BoostTopPanel>(100, playtag::boosterPanel);

  playArea = add<Layer>(10);
  rules.scenery(*this);
  // A station tied to a recipe is built only once the player has that recipe, so item() may return
  // null for ids that the rules name.
  for (const Station& station : rules.stations)
    if (!station.recipe || Common::getItemLevel(rules.truck, station.recipe) > 0) station.build(*this);
  // Has to follow the stations, which fill `items`.
  for (const auto& [id, piece] : items) piece->settle();
  for (const Cooker& cooker : rules.cookers)
    for (int i = 0; i < cooker.slots.count; ++i)
      if (Piece* pan = item(cooker.slots.first + i); pan && cooker.idles) cooker.idles(*this, pan);
  // Early cookers start last, after the idle state has been set on the slots.
  for (const Cooker& cooker : rules.cookers)
    if (cooker.early) start(cooker.slots.first);

  position = {WidthAdjust, HeightAdjust};
}

// ---- stations

void Kitchen::backdrop(const char* picture) { add<MSSprite>(0, -1, picture)->position = {568, 320}; }

Piece* Kitchen::prop(const std::string& picture, Vec2 at, int z) {
  auto* piece = playArea->add<Piece>(z, -1, picture);
  piece->position = at;
  return piece;
}

// Makes a piece that can be found by id. A second piece with the same id takes over the entry in
// `items`, while the first stays on its node.
Piece* Kitchen::place(Node* on, int id, const std::string& picture, Vec2 at, int z, Vec2 anchor) {
  auto* piece = on->add<Piece>(z, -1, picture);
  piece->position = at;
  piece->anchor = anchor;
  piece->setAll(0, id, false, false, false, 0, -1);
  return items[id] = piece;
}

Piece* Kitchen::station(int id, const std::string& picture, Vec2 at, int z, Vec2 anchor) {
  return place(playArea, id, picture, at, z, anchor);
}

// What the player doesn't have yet stands hidden in its place: 254 is the sign.
static void lock(Piece* piece) {
  piece->opacity = 254;
  piece->visible = false;
}

std::vector<Piece*> Kitchen::row(Ids ids, const std::string& picture, const std::vector<Spot>& spots,
                                 const InRow& how) {
  const Item record = BaseConfig->getItemDetails(how.item);
  // A level outside the table gives 0, which locks the whole row.
  const int owned = ofLevel(record, record.capacity);
  std::vector<Piece*> made;
  for (int i = 0; i < ids.count; ++i) {
    // There must be a spot for each id, locked ones included. With z = 5 and a step of -1 the
    // third piece stands at 3.
    Piece* piece = place(how.on ? how.on : playArea, ids.first + i, picture, {spots[i].x, spots[i].y},
                         how.z + i * how.zStep, how.anchor);
    piece->index = i;
    piece->scale = spots[i].scale;
    if (i >= owned) lock(piece);
    made.push_back(piece);
  }
  return made;
}

// Visibility is copied once, so the slot has to be locked before this is called, or the picture
// shows under a hidden slot.
Piece* Kitchen::under(Piece* slot, const std::string& picture, Vec2 at) {
  Piece* piece = prop(picture, at, slot->z() - 1);
  piece->scale = slot->scale;
  piece->visible = slot->visible;
  return piece;
}

void Kitchen::needs(Piece* piece, int tableItem) {
  if (levelOf(tableItem) < 1) lock(piece);
}

void Kitchen::source(int id, const std::string& picture, Vec2 at, int z, const std::vector<Part>& heap, int item,
                     Fit fit) {
  Piece* made = station(id, picture, at, z);
  parts(made, heap, fit);
  // A negative item means that the source needs nothing and is open from the start.
  if (item >= 0) needs(made, item);
}

Piece* Kitchen::item(int id) const {
  const auto found = items.find(id);
  return found == items.end() ? nullptr : found->second;
}

int Kitchen::levelOf(int tableItem) const { return BaseConfig->getItemDetails(tableItem).level; }

// Levels count from 1: level 2 of {1, 2, 4} gives 2, while level 0 or 4 gives 0 instead of reading
// outside the list.
int ofLevel(const Item& record, const std::vector<int>& values) {
  return record.level >= 1 && record.level <= int(values.size()) ? values[record.level - 1] : 0;
}

Vec2 Kitchen::centreOf(const Node* node) const { return node->toWorld(node->size().centre()); }
