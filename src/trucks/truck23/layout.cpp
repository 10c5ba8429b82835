/*
 * Lays out the scenery and the omelette, moonfils and mocktail counters. Each setup function
 * places its sources, stations and rows of plates or glasses, then hangs pictures on them as
 * parts. The tags given to those parts are the link to later play: the functions in looks.cpp find
 * the raw food, the oven doors and the lights by them. What the player owns is read while
 * building, so locked ovens and missing pans get their look here.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/jug.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck23/moonfils.h"

namespace truck23 {

// The given time is half a blink: 0.2 means 0.2 seconds lit and 0.2 seconds dark. The wait comes
// first, so the light starts lit.
static void blink(Node* light, float seconds) {
  light->run(forever(sequence(wait(seconds), hide(), wait(seconds), show())));
}

// The decorations hang on holders that can't be seen.
static std::vector<Piece*> hang(Kitchen& k, const char* holder, Vec2 at, const char* pictures,
                                const std::vector<Vec2>& places) {
  // Opacity takes away the holder's own picture while the parts hung on it still show, and their
  // places are relative to it.
  Piece* hook = k.prop(holder, at, 3);
  hook->opacity = 0;
  // Kept in the order of places, so index i holds picture i + 1. Callers pick single decorations
  // by index and depend on this.
  std::vector<Piece*> hung;
  for (size_t i = 0; i < places.size(); ++i)
    hung.push_back(part(hook, format(pictures, int(i) + 1), {.at = places[i]}));
  return hung;
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T23_BG.png");
  for (int i : {0, 1, 2}) k.prop(format("RZ1T23_BasePart%d.png", i), {568, 320}, i + 1);
  // The last two pictures share one place. back() is picture 5, so it blinks on top of picture 4,
  // which stays lit.
  blink(hang(k, "RZ1T23_LD.png", {-2, 434}, "RZ1T23_LD%d.png", {{-61, 14}, {-30, -1}, {87, 48}, {141, 260}, {141, 260}})
            .back(),
        0.2f);

  // Places shared by several pictures that lie on top of each other: seven at the shop and two at
  // the lamps.
  const Vec2 shop{58, 111}, lamps{0, 247};
  const std::vector<Piece*> right =
      hang(k, "RZ1T23_RD.png", {1136, 441}, "RZ1T23_RD%d.png",
           {{218, 131}, {226, -18}, shop, shop, shop, shop, shop, shop, shop, {128, 11}, lamps, lamps});
  // Index 6 is picture 7, one of the shop's, and index 11 is picture 12, the upper of the two
  // lamps. Adding a place earlier in the list would shift these numbers and make other pictures
  // blink.
  blink(right[6], 0.15f);
  blink(right[11], 0.2f);
  // The snow is clipped to the shape of picture 9 on top of picture 8, so that it falls inside
  // that shape and not across the whole scene. It is restarted here to run from the beginning.
  effect(clipped(right[7], "RZ1T23_RD9.png", {131, 164}), "T23Snow.plist", {2, 124}, Steady)->restart();
}

// ---- omelettes

static void setupPans(Kitchen& k) {
  // The stove comes first because the loop hangs one part on it for each pan.
  Piece* stove = k.prop("RZ1T23_OmeletteStoveBase.png", {300, 181}, 2);
  k.rings(OmelettePan, {{166, 251}, {427, 251}});
  for (Piece* pan : k.row({OmelettePan, 2}, "RZ1T23_OmelettePan_1.png", {{233, 243}, {360, 243}},
                          {.z = 6, .item = item::OmelettePan, .zStep = 0})) {
    // The stove's part for a pan follows that pan's visibility, which the row has already settled.
    // A pan that isn't there leaves no trace on the stove.
    part(stove, format("RZ1T23_OmeletteStove_%d.png", pan->index + 1), {.z = 2, .hidden = !pan->visible},
         CentreOnCentre);
    // The cooked and burnt pictures are parts of the raw one and so move with it. The burnt one is
    // placed at minus this offset, which cancels the raw one's: 18 - 18 and 23 - 23 bring it back
    // to the pan's own origin.
    const Vec2 middle{18, 23};
    Piece* raw = part(pan, "RZ1T23_OmelettePan_2.png", {.tag = Raw, .at = middle});
    part(raw, "RZ1T23_OmelettePan_3.png", {.tag = Cooked});
    part(raw, "RZ1T23_OmelettePan_4.png", {.tag = Burnt, .at = -middle});
    hangEgg(pan, "RZ1T23_BEgg%d.png", {40, 55});
    steamAndSmoke(pan, {70, 50});
  }
}

// The pans come first, then the plates and the ingredients. In Id, OmelettePan is 7 and
// OmelettePlate is 9, with Dough at 12, which leaves room for exactly two pans and three plates. A
// longer row needs the later ids moved.
void setupOmelette(Kitchen& k) {
  setupPans(k);
  // The cheese lies lowest, then two slices of bread under one tag, then the omelette. Picture 9
  // has no food tag, so it belongs to the plate itself.
  for (Piece* plate : k.row({OmelettePlate, 3}, "RZ1T23_OmelettePlate_1.png", {{184, 337}, {312, 337}, {437, 337}},
                            {.z = 3, .item = item::OmelettePlate, .zStep = 1}))
    parts(plate, {{{2, 5}, cheese},
                  {.files = 6, .tag = bread, .anchor = {0.53f, 0.77f}},
                  {.files = 7, .tag = bread, .anchor = {0.7f, 0.6f}},
                  {.files = 8, .tag = omelette, .anchor = {0.3f, 0.5f}},
                  {9}});

  k.source(Eggs, "RZ1T23_OmeletteRaw_1.png", {187, 47}, 2, {{{2, 5}}, {.files = {6, 7}, .name = Still}});
  Piece* loaf = k.station(Bread, "RZ1T23_OmeletteBreadRaw_1.png", {404, 140}, 9);
  // Added one by one because the names alternate: files 2, 4 and 6 are Still, while 3, 5 and 7
  // have no name.
  for (int file = 2; file <= 7; ++file)
    part(loaf, format("RZ1T23_OmeletteBreadRaw_%d.png", file), {.name = file % 2 ? "" : Still});
  k.needs(loaf, item::Bread);
  k.source(Cheese, "RZ1T23_OmeletteCheeseRaw_1.png", {187, 140}, 9, {{{2, 7}}}, item::Cheese);
}

// ---- moonfils

static void setupOven(Kitchen& k) {
  // The oven pictures share this one point and are centred on it, so they fit together without a
  // place for each.
  const Vec2 at{630, 39};
  // Takes an index from 0 and loads the picture numbered one higher. The parts hang on the play
  // area and not on an oven, so doors and lights need a different tag for each oven.
  const auto layer = [&](const char* pictures, int i, int z, int tag = Fixed, bool hidden = false) {
    part(k.playArea, format(pictures, i + 1), {.tag = tag, .at = at, .z = z, .hidden = hidden}, CentreAt);
  };
  // The bodies of the three ovens are drawn whether owned or not. Doors, lights and locks go in
  // front of them at z 3, and the front parts at z 4.
  for (int i = 0; i < 3; ++i) layer("RZ1T23_CroissantOven_%d.png", i, 2);
  k.rings(Oven, {{503, 58}, {606, 58}, {712, 58}});
  for (Piece* place : k.row({Oven, 3}, "RZ1T23_CroissantOvenFood_0.png", {{538, 35}, {638, 35}, {738, 35}},
                            {.z = 2, .item = item::Oven, .zStep = 0})) {
    const int i = place->index;
    food(place, {"RZ1T23_CroissantOvenFood_1.png", "RZ1T23_CroissantOvenFood_2.png", "RZ1T23_CroissantOvenFood_3.png"},
         {}, CentreOnCentre);
    steamAndSmoke(place, place->size().centre(), 0.8f);
    // An owned oven starts with its door open and its light off. One that isn't owned gets a lock
    // instead, but its door and light are still made, only hidden. The tags are 1 to 3 for the
    // doors and 11 to 13 for the lights, and turn() in looks.cpp counts on these numbers.
    const bool owned = place->owned();
    layer("RZ1T23_CroissantOvenLight_%d.png", i, 3, OvenLight + i, true);
    layer("RZ1T23_CroissantOvenOpen_%d.png", i, 3, OvenDoor + i, !owned);
    layer("RZ1T23_CroissantOvenPart_%d.png", i, 4);
    if (!owned) layer("RZ1T23_CroissantOvenLock_%d.png", i, 3);
  }
}

void setupMoonfils(Kitchen& k) {
  setupOven(k);
  // Pictures 2 and 8 are Still, and the five from 3 to 7 between them are not.
  k.source(Dough, "RZ1T23_CroissantRaw_1.png", {404, 57}, 2,
           {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}});
  k.prop("RZ1T23_BasePart3.png", {296, 86}, 2);

  Piece* brown = k.station(Choco, "RZ1T23_CroissantChocolateRaw_1.png", {718, 161}, 5);
  part(brown, "RZ1T23_CroissantChocolateRaw_2.png");
  // Sixteen pictures of 0.07 seconds each make a round of about 1.1 seconds.
  loop(part(brown, "RZ1T23_CroissantChocolateRaw_3.png", {.at = {6, 50}}), "RZ1T23_CroissantChocolateRaw_3_%d.png", 1,
       16, 0.07f);
  part(brown, "RZ1T23_CroissantChocolateRaw_4.png");
  jitter(part(brown, "RZ1T23_CroissantChocolateRaw_5.png"), 3);
  k.needs(brown, item::ChocolateCream);
  Piece* pears = k.station(Fruit, "RZ1T23_CroissantFruitRaw_1.png", {693, 260}, 4);
  // Files 2, 5 and 22 are named Still and the other pieces have no name. The three are not next to
  // each other, so the name is chosen file by file.
  for (int file = 2; file <= 22; ++file)
    part(pears, format("RZ1T23_CroissantFruitRaw_%d.png", file),
         {.name = file == 2 || file == 5 || file == 22 ? Still : ""});
  k.needs(pears, item::Fruits);
  k.source(Mayonnaise, "RZ1T23_CroissantMayonnaiseRaw_1.png", {686, 340}, 3, {{{2, 3}}}, item::Mayonnaise);

  const std::vector<Spot> spots = {{566, 163}, {566, 257, 0.86f}, {566, 342, 0.76f}};
  // Layers from the bottom up: moonfils, chocolate, fruit and mayonnaise. The thirteen fruit
  // pictures, 4 to 16, share one tag and count as one food.
  for (Piece* plate :
       k.row({MoonfilsPlate, 3}, "RZ1T23_CroissantPlate_1.png", spots, {.z = 12, .item = item::MoonfilsPlate}))
    parts(plate,
          {{2, moonfils}, {3, choco}, {{4, 16}, fruit}, {.files = 17, .tag = mayonnaise, .anchor = {0.65f, 0.3f}}});
}

// ---- mocktail

void setupMocktail(Kitchen& k) {
  Piece* jug = k.station(Pot, "RZ1T23_MocktailJug1.png", {998, 189}, 5, {0.6f, 0.6f});
  jug->ignoreAnchor = true;
  k.ring(Pot, {1083, 300});
  // The jug is a stack of twelve layers. Those from 4 to 11 jitter, and layer 12 alone gets past
  // the continue to be animated and filled with bubbles.
  for (int file = 2; file <= 13; ++file) {
    Piece* layer = part(jug, format("RZ1T23_MocktailJug%d.png", file), {.tag = Steady, .z = 0}, CentreOnCentre);
    if (file >= 4 && file <= 11) jitter(layer, 2, 0, 0.15f);
    if (file != 12) continue;
    // Replaces the centred place that the part was given when it was made.
    layer->position = {48, 94};
    loop(layer, "RZ1T23_MocktailJug12_%d.png", 1, 16, 0.03f);
    // The bubbles are clipped to the shape of picture 3, so they stay inside that outline.
    effect(clipped(layer, "RZ1T23_MocktailJug3.png", {57, 7}), "T23_JugBubble.plist", {-40, -41}, Steady)->restart();
  }

  const std::vector<Spot> spots = {{903, 195}, {944, 273, 0.9f}, {864, 272, 0.9f}};
  const Vec2 foot{0.35f, 0.25f};
  // The row follows the mocktail pot's item and not the glass's, so upgrading the pot is what
  // brings more glasses.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T23_MocktailGlass1.png", spots, {.z = 5, .item = item::HibiscusMocktailPot})) {
    glass->ignoreAnchor = true;
    part(glass, "RZ1T23_MocktailGlass2.png");
    // The pour is set up for the first glass alone, the one at the row's starting id, which is
    // also the id pourMocktail asks for.
    if (glass->index == 0)
      putUnderJug(glass, {"RZ1T23_MocktailGlass3.png", "RZ1T23_MocktailGlass4.png"}, "RZ1T23_MocktailGlassPour.png",
                  {29, 34}, {0.65f, 1});
    // Pictures 3 to 7 and 9 are tagged as the drink. Pictures 8 and 10 belong to the glass but
    // have to be listed in between, so that the drink shows in the right order between them.
    // Pictures 3 and 4 are anchored near the foot and named Grows.
    parts(glass, {{.files = {3, 4}, .tag = mocktail, .anchor = foot, .name = Grows},
                  {{5, 7}, mocktail},
                  {8},
                  {9, mocktail},
                  {10}});
  }
}

}  // namespace truck23
