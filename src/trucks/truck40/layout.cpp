/*
 * Builds the truck's screen: scenery, cooking places, plates, cups and the sources of ingredients.
 * Each setup function lays out one area with fixed positions and layers, and passes the table row
 * where a piece depends on one. Pieces are created under an identity and their parts under tags,
 * and the animations later search for exactly these, so a tag changed here has to change there
 * too. Several parts start hidden and wait for an animation to show them.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck40/beef.h"

namespace truck40 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T40_MainBg.png");
  const Vec2 counters[] = {{1102, 320}, {34, 320}, {570, 354}, {568, 126}};
  // The number picks the file, the position and the layer: Base1 stands at {1102, 320} on layer 1,
  // Base4 at {568, 126} on layer 4. The array counts from 0, hence the minus one.
  for (int i : {1, 2, 3, 4}) k.prop(format("RZ1T40_Base%d.png", i), counters[i - 1], i);
  k.prop("RZ1T40_LD_Obj.png", {-51, 20}, 5);
  k.prop("RZ1T40_RD_Obj.png", {1188, 20}, 5);
}

// ---- soup

static void setupPot(Kitchen& k) {
  // Shared by the cooking pot and the store of cooked soup, so that one can take the other's place
  // without a jump.
  const Vec2 at{287, 274}, anchor{0.55f, 0.25f};
  k.prop("RZ1T40_MS_Stove.png", {279, 312}, 6);
  Piece* pot = k.station(SoupPot, "RZ1T40_MS_Pot1.png", at, 6, anchor);
  k.ring(SoupPot, {323, 290});
  // Gives each of the nine pictures the food it stands for, by position: PotObject1 is a mushroom,
  // PotObject5 is peas. Tags repeat, with four for mushrooms, two for carrots and three for peas.
  // The loop below counts to 9, so the list must keep that length.
  const int things[] = {mushrooms, carrots, mushrooms, mushrooms, peas, carrots, peas, mushrooms, peas};
  for (int i = 0; i < 9; ++i) part(pot, format("RZ1T40_MS_PotObject%d.png", i + 1), {.tag = things[i], .z = 3});
  // Lies on layer 4, over the nine things on layer 3 and under Pot4 on layer 5.
  part(pot, "RZ1T40_MS_Pot2.png", {.tag = gravy, .z = 4});
  effect(pot, "CMNSteam.plist", pot->size().centre() + Vec2{0, 15}, Steam, 1, 4);
  part(pot, "RZ1T40_MS_Pot4.png", {.z = 5});
  part(pot, "RZ1T40_MS_Pot5.png",
       {.tag = Ladle, .at = {60, 35}, .anchor = {0.45f, 0.75f}, .z = 6, .turn = 50, .hidden = true});

  // Cooked soup stands in the pot's place, the portions one below the other.
  Piece* store = k.station(SoupStore, "RZ1T40_MS_Pot1.png", at, 6, anchor);
  // The heights run from 63 for the first portion down to 53 for the sixth, in steps of 2.
  // sinkSoup relies on this order, as it takes the first portion that is left to be the highest.
  for (int i = 0; i < 6; ++i)
    part(store, "RZ1T40_MS_PotSoupAnim0.png", {.tag = cookedSoup, .at = {35, 63 - 2 * float(i)}});
  part(store, "RZ1T40_MS_Pot4.png", {.z = 7});
  // Hidden at first, because it covers the same spot as the cooking pot.
  store->visible = false;

  // The pouring pot and its stream are pieces of their own on layer 12, above the gravy pot on
  // layer 11. Both stay hidden until pourGravy shows them, and its sequences hide them again.
  Piece* pouring = k.station(PouringPot, "RZ1T40_MS_Pot3.png", {267, 130}, 12, {0.45f, 0.6f});
  part(pouring, "RZ1T40_MS_MakingPot3_1.png", {.tag = Surface, .at = {5, 7}, .anchor = {0.5f, 0.05f}});
  Piece* stream = k.station(GravyStream, "RZ1T40_MS_MakingPour.png", {285, 394}, 12, {0.5f, 0.95f});
  pouring->visible = stream->visible = false;
}

void setupSoup(Kitchen& k) {
  setupPot(k);
  const std::vector<Spot> spots = {{99, 195}, {144, 262, 0.9f}, {183, 323, 0.8f}};
  for (Piece* bowl :
       k.row({Bowl, 3}, "RZ1T40_MS_Plate1.png", spots, {.z = 9, .item = item::SoupBowl, .anchor = {0.5f, 0.4f}})) {
    // Files 2 and 3 share the soup tag, so a serving consists of two parts. The Rim's anchor lies
    // to the right of its middle, and ladleSoup rocks the Rim about it.
    parts(bowl,
          {{.files = 2, .tag = soup, .name = Grows}, {3, soup}, {.files = 4, .tag = Rim, .anchor = {0.8f, 0.45f}}});
    // The shared splash picture is tinted to a pale soup colour. It stays hidden until ladleSoup
    // plays its frames.
    part(bowl, "Jq1CommonSplash_1.png", {.tag = Splash, .at = {-10, 20}, .z = 2, .hidden = true})->color = {240, 217,
                                                                                                            160};
  }

  k.source(Carrots, "RZ1T40_MS_Carrot1.png", {189, 210}, 10, {{.files = 2, .name = Still}, {{3, 10}}});
  // A pair in double braces is a range with both ends included. The entries cover files 2 to 15
  // without a gap, and a range is split wherever a picture needs its own name, as file 12 does
  // between 5 to 11 and 13 to 15.
  k.source(Peas, "RZ1T40_MS_Peas1.png", {288, 194}, 10,
           {{.files = 2, .name = Still},
            {3},
            {.files = 4, .name = Still},
            {{5, 11}},
            {.files = 12, .name = Still},
            {{13, 15}}});
  k.source(Mushrooms, "RZ1T40_MS_Storage1.png", {109, 95}, 10,
           {{2}, {.files = 3, .name = Still}, {{4, 11}}, {.files = {12, 13}, .name = Still}, {{14, 15}}});
  Piece* sauce = k.station(Gravy, "RZ1T40_MS_Gravy1.png", {260, 81}, 11);
  part(sauce, "RZ1T40_MS_Gravy2.png");
  // pourGravy hides this Surface while the gravy is poured. The pouring pot has another part with
  // the same tag, which is no clash because each search starts from its own piece.
  loop(part(sauce, "RZ1T40_MS_Gravy3.png", {.tag = Surface, .at = {12, 54}}), "RZ1T40_MS_SoupGravyAnim%d.png", 0, 30,
       0.055f);
  part(sauce, "RZ1T40_MS_Gravy4.png");
}

// ---- beef

static void setupPans(Kitchen& k) {
  const std::vector<Spot> places = {{701, 186}, {686, 266, 0.9f}, {677, 338, 0.8f}};
  // Rings and pans are matched by position in their lists, so both need the same order and length.
  k.rings(BeefPan, {{749, 181}, {732, 270}, {718, 346}});
  for (Piece* pan : k.row({BeefPan, 3}, "RZ1T40_BF_Pan1.png", places, {.z = 9, .item = item::BeefPan})) {
    steady(pan, "RZ1T40_BF_OilAnim%d.png", 10, {5, 36}, CornerOnCorner, 3, 0.055f);
    // The bubbles are children of a clipping node shaped by Pan2, which keeps them from spilling
    // over the pan.
    Node* oil = clipped(pan, "RZ1T40_BF_Pan2.png", {64, 75}, Bubbles);
    oil->setZ(3);
    // Only the small bubbles are started here. The large ones are left for dip, which sets off
    // Bubbles when food falls in.
    effect(oil, "CMNBubbleMin.plist", {}, Steady)->restart();
    effect(oil, "CMNBubbleMax.plist", {}, Bubbles);
    // This supplies the part tagged Raw that dip moves. On layer 4 it lies above the oil and below
    // the Edge and the pan's front.
    food(pan, {"RZ1T40_BF_Pan3.png", "RZ1T40_BF_Pan4.png", "RZ1T40_BF_Pan5.png"}, {.z = 4});
    part(pan, "RZ1T40_BF_Pan6.png", {.tag = Edge, .at = {20, 65}, .z = 7, .hidden = true});
    part(pan, "RZ1T40_BF_Pan7.png", {.z = 8});
    steamAndSmoke(pan, pan->size().centre(), 0.7f);
  }
}

void setupBeef(Kitchen& k) {
  k.prop("RZ1T40_BF_StoveBase.png", {691, 233}, 6);
  k.prop("RZ1T40_BF_PlateBase.png", {409, 238}, 6);
  setupPans(k);

  const std::vector<Spot> spots = {{399, 178}, {418, 268, 0.9f}, {434, 350, 0.8f}};
  // Files 3 and 6 carry no food tag, so they do not belong to any one ingredient of the dish.
  for (Piece* plate : k.row({BeefPlate, 3}, "RZ1T40_BF_Plate1.png", spots, {.z = 10, .item = item::BeefPlate}))
    parts(plate,
          {{2, beef}, {3}, {.files = 4, .tag = bread, .anchor = {0.2f, 0.4f}}, {5, rice}, {6}, {{7, 8}, broccoli}});

  k.source(Beef, "RZ1T40_BF_Raw1.png", {783, 55}, 10, {{{2, 5}}});
  k.source(Rice, "RZ1T40_BF_Rice1.png", {529, 63}, 10, {{{2, 9}}}, item::Rice);
  k.source(Broccoli, "RZ1T40_BF_Broccoli1.png", {398, 54}, 10,
           {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}}, item::Broccoli);
}

void setupGrill(Kitchen& k) {
  k.prop("RZ1T40_BF_GrillBase.png", {551, 229}, 6);
  const std::vector<Spot> places = {{553, 181}, {553, 258, 0.9f}, {557, 328, 0.8f}};
  k.rings(Grill, {{502, 160}, {509, 254}, {513, 335}});
  for (Piece* place : k.row({Grill, 3}, "RZ1T40_BF_Bread0.png", places, {.z = 9, .item = item::Griller})) {
    food(place, {"RZ1T40_BF_Bread1.png", "RZ1T40_BF_Bread2.png", "RZ1T40_BF_Bread3.png"}, {.z = 2});
    steamAndSmoke(place, place->size().centre());
    // A place that the row left invisible gets a lock picture on its layer instead, so this has to
    // follow the row. Indexes count from 0 and files from 1: place 0 uses GrillerLock1. The three
    // pictures share one position.
    if (!place->visible) k.prop(format("RZ1T40_BF_GrillerLock%d.png", place->index + 1), {551, 229}, place->z());
  }

  k.source(Bread, "RZ1T40_BF_BreadRaw1.png", {648, 47}, 10, {{{2, 3}}, {.files = {4, 5}, .name = Still}, {{6, 8}}},
           item::BreadRaw);
}

// ---- eclairs

static void setupCream(Kitchen& k, int id, const char* name, Vec2 at, int z, Vec2 swirl, int item) {
  // The name completes both file names: "Berry" gives Berry1 for the bowl and BerryAnim0 for the
  // swirl, the frame from which stirCream starts.
  Piece* bowl = k.station(id, format("RZ1T40_EC_%s1.png", name), at, z);
  part(bowl, format("RZ1T40_EC_%sAnim0.png", name), {.tag = Swirl, .at = swirl});
  k.needs(bowl, item);
}

void setupEclairs(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T40_EC_Fryer1.png", {923, 57}, 11);
  k.ring(Fryer, {979, 43});
  part(fryer, "RZ1T40_EC_Fryer2.png", {.z = 3});
  steady(fryer, "RZ1T40_EC_OilAnim%d.png", 10, {15, 54}, CornerOnCorner, 4, 0.055f);
  Node* oil = clipped(fryer, "RZ1T40_EC_Fryer3.png", {75, 89}, Bubbles);
  oil->setZ(4);
  effect(oil, "CMNBubbleMin.plist", {}, Steady, 0.9f)->restart();
  effect(oil, "CMNBubbleMax.plist", {}, Bubbles, 0.8f)->total = 120;
  effect(fryer, "CMNSteam.plist", fryer->size().centre() + Vec2{-20, 20}, Steam, 0.8f, 5);
  parts(fryer, {{.files = 4, .z = 5}, {.files = 5, .z = 6}});
  // The cooked picture is attached to the raw one, not to the fryer, so it follows when dip drops
  // and scales the raw one. Hiding the raw picture would therefore hide both.
  part(part(fryer, "RZ1T40_EC_Fryer6.png", {.tag = Raw, .z = 7}), "RZ1T40_EC_Fryer7.png", {.tag = Cooked});
  part(fryer, "RZ1T40_EC_Fryer8.png", {.tag = Edge, .at = {33, 65}, .z = 9, .hidden = true});

  const std::vector<Spot> spots = {{830, 188}, {804, 270, 0.9f}, {781, 343, 0.8f}};
  const Vec2 left{0.1f, 0.85f}, right{0.75f, 0.85f};
  // The plate holds two eclairs, files 3 to 6 on the left and 7 to 10 on the right. Each has a
  // kiwi and a berry picture at the same anchor, so either cream fits on it. Tags repeat across
  // the two: kiwiCream stands for files 5 and 9.
  for (Piece* plate : k.row({EclairPlate, 3}, "RZ1T40_EC_Plate1.png", spots, {.z = 9, .item = item::Fryer}))
    parts(plate, {{2},
                  {.files = 3, .tag = eclair, .name = Grows},
                  {4, eclair},
                  {.files = 5, .tag = kiwiCream, .anchor = left},
                  {.files = 6, .tag = berryCream, .anchor = left},
                  {.files = 7, .tag = eclair, .name = Grows},
                  {8, eclair},
                  {.files = 9, .tag = kiwiCream, .anchor = right},
                  {.files = 10, .tag = berryCream, .anchor = right}});

  setupCream(k, BerryCream, "Berry", {976, 196}, 9, {-26, -6}, item::BerryCream);
  setupCream(k, KiwiCream, "Kiwi", {1053, 101}, 10, {-25, -6}, item::KiwiCream);
}

// ---- tea

void setupTea(Kitchen& k) {
  k.prop("RZ1T40_Tea_Base.png", {954, 288}, 5);
  parts(k.playArea, "RZ1T40_Tea_PotBase%d.png", {{.files = {1, 3}, .at = {902, 271}, .z = 5}});
  Piece* pot = k.station(TeaPot, "RZ1T40_Tea_Pot1.png", {973, 336}, 5);
  steady(pot, "RZ1T40_Tea_JugTeaAnim%d.png", 15, {47, 83}, CornerOnCorner, 1, 0.055f);
  part(pot, "RZ1T40_Tea_Pot3.png");

  // One glass is filled under the pot on behalf of all three cups. It stays hidden until pourTea
  // shows it, which also sets the starting size of the tea and the stream.
  Piece* glass = k.station(TeaGlass, "RZ1T40_Tea_Glass4.png", {971, 324}, 5);
  glass->scale = 0.9f;
  part(glass, "RZ1T40_Tea_Glass5.png", {.tag = Tea, .anchor = {0.4f, 0.7f}, .hidden = true});
  part(glass, "RZ1T40_Tea_PourImg.png", {.tag = Stream, .at = {30, 46}, .anchor = {0.75f, 0.95f}, .hidden = true});
  part(glass, "RZ1T40_Tea_Glass6.png");
  // The negative layer puts this picture behind the glass, so the tea appears between its back and
  // its front.
  part(glass, "RZ1T40_Tea_Glass1.png", {.z = -1});
  glass->visible = false;

  const std::vector<Spot> spots = {{888, 230}, {965, 223}, {859, 287, 0.9f}};
  k.rings(Cup, {{904, 249}, {1038, 248}, {855, 319}});
  const Vec2 middle{0.25f, 0.3f};
  for (Piece* cup :
       k.row({Cup, 3}, "RZ1T40_Tea_Glass1.png", spots, {.z = 8, .item = item::TeaPot, .anchor = {0.4f, 0.35f}})) {
    cup->ignoreAnchor = true;
    // Files 2 to 6 all carry the tea tag, so the five pictures count as one food. Files 3, 5 and 6
    // use the middle anchor, while 2 and 4 are named Grows and set none.
    parts(cup, {{.files = 2, .tag = tea, .name = Grows},
                {.files = 3, .tag = tea, .anchor = middle},
                {.files = 4, .tag = tea, .name = Grows},
                {.files = {5, 6}, .tag = tea, .anchor = middle}});
  }
}

}  // namespace truck40
