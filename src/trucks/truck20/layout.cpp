/*
 * Builds the kitchen of truck 20: the scenery, then coffee, pastry, chicken and kebab stations
 * with their plates and supplies. Each setup function places a piece and hangs pictures and
 * effects on it under the tags of chicken.h. Those tags are the link to looks.cpp, which later
 * finds the same parts to animate them, so a tag changed or dropped here breaks an animation
 * there. Parts that belong to a later stage of cooking start hidden.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck20/chicken.h"

namespace truck20 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T20_MainBg.png");
  for (int i : {1, 2, 3}) k.prop(format("RZ1T20_Base%d.png", i), {568, 320}, i);
  Piece* window = k.prop("RZ1T20_LD_Obj1.png", {-49, 379}, 2);
  // The snow is hung on the clipped node and not on the window itself, so it shows only within the
  // clip picture's shape.
  Node* view = clipped(window, "RZ1T20_LD_ObjClip.png", window->size().centre());
  effect(view, "RZ1T20_SnowParticle.plist", {-50, 220}, Steady, 1.3f, 2)->restart();
  part(window, "RZ1T20_LD_Obj2.png", {.z = 2});
  k.prop("RZ1T20_RD_Obj1.png", {1174, 376}, 2);
}

// ---- coffee

void setupCoffee(Kitchen& k) {
  Piece* machine = k.station(CoffeeMachine, "RZ1T20_CF_Machine1.png", {1015, 43}, 10, {0.22f, 0.22f});
  k.ring(CoffeeMachine, {994, 84});
  // brew looks up Front, RawDrink, Drink and Lid on this machine. Drink stays hidden until the
  // brewing brings it in.
  parts(machine, {{2, Front},
                  {.files = 3, .tag = RawDrink, .at = {20, 74}},
                  {11},
                  {.files = 12, .tag = Drink, .at = {25, 74}, .hidden = true},
                  {13},
                  {.files = 14, .tag = Lid, .anchor = {0.6f, 0.8f}}});

  // One spot for each of the three cups; the third value gets smaller as y rises.
  const std::vector<Spot> spots = {{1007, 195}, {972, 260, 0.9f}, {944, 323, 0.85f}};
  // A row takes a run of ids from its first one. Cup is 5 and the next name, Oven, is 8, which
  // leaves room for exactly three.
  for (Piece* cup : k.row({Cup, 3}, "RZ1T20_Coffee_Cup1.png", spots,
                          {.z = 9, .item = item::CappuccinoCoffeeMaker, .anchor = {0.45f, 0.25f}}))
    parts(cup, {{.files = 2, .tag = coffee, .anchor = {0.4f, 0.3f}},
                {.files = 3, .tag = coffee, .anchor = {0.55f, 0.75f}},
                {4, coffee}});
}

// ---- pastry

void setupPastry(Kitchen& k) {
  Piece* oven = k.station(Oven, "RZ1T20_Pastry_Oven1.png", {899, 69}, 1);
  k.ring(Oven, {953, 35});
  food(oven, {"RZ1T20_Pastry_Oven2.png", "RZ1T20_Pastry_Oven3.png"});
  effect(oven, "CMNSteam.plist", {99, 53}, Steam, 0.65f);
  // The snow is not started here, unlike the Steady effects in this file; bakePastry turns it on
  // through blow.
  effect(oven, "RZ1T12_SnowFlake.plist", oven->size().centre() - Vec2{0, 30}, Snow);
  // Hidden until bakePastry passes it to turnOven along with the door.
  part(oven, "RZ1T20_PastryOvenBluePart.png", {.tag = Frost, .at = {36, 28}, .hidden = true});
  parts(oven, {{4}, {5, Door}});

  const std::vector<Spot> spots = {{898, 168}, {870, 249, 0.95f}, {841, 327, 0.9f}};
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T20_Pastry_Plate1.png", spots, {.z = 9, .item = item::PastryOven}))
    parts(plate, {{.files = 2, .tag = pastry, .anchor = {0.6f, 0.55f}, .name = Wobbles},
                  {.files = 3, .tag = pastry, .anchor = {0.65f, 0.8f}, .name = Grows},
                  {.files = {4, 6}, .tag = pastry, .anchor = {0.65f, 0.8f}},
                  {7}});
}

// ---- crispy chicken

static void setupPans(Kitchen& k) {
  const std::vector<Spot> places = {{88, 174}, {141, 260, 0.9f}, {182, 337, 0.8f}};
  // The rings go with the pans by order, so this list needs as many entries as the row of three
  // below.
  k.rings(ChickenPan, {{29, 162}, {77, 254}, {127, 337}});
  for (Piece* pan : k.row({ChickenPan, 3}, "RZ1T20_CC_Pan1.png", places, {.z = 9, .item = item::ChickenPan})) {
    const Vec2 middle = pan->size().centre();
    Piece* oil = part(pan, "RZ1T20_CC_Pan2.png", {.tag = Steady, .at = {18, 21}});
    loop(oil, "RZ1T20_CC_PanOil%d.png", 0, 10, 0.05f);
    food(pan, {"RZ1T20_CC_ChickenInPanRaw.png", "RZ1T20_CC_ChickenInPanReady.png", "RZ1T20_CC_ChickenInPanBurn.png"});
    part(pan, "RZ1T20_CC_ChickenOil0.png", {.tag = Splutter, .at = {20, 37}, .hidden = true});
    // The bubbles are clipped to the shape of the oil picture, so none show outside the oil.
    Node* surface = clipped(pan, "RZ1T20_CC_PanOil0.png", middle + Vec2{10, 10});
    effect(surface, "CMNBubbleMin.plist", {}, Steady, 0.9f)->restart();
    steamAndSmoke(pan, middle + Vec2{-10, 15});
  }
}

void setupChicken(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{381, 171}, {398, 260, 0.9f}, {414, 344, 0.85f}};
  // Three separate lemon parts let the slices come in one by one. The order of the chicken parts
  // matters as well: slideUnder takes the last one tagged chicken, the picture with file 7, as the
  // piece that leans on the lemon.
  for (Piece* plate : k.row({ChickenPlate, 3}, "RZ1T20_CC_Plate1.png", spots, {.z = 9, .item = item::ChickenPlate}))
    parts(plate, {{.files = {2, 3}, .tag = chicken, .name = Grows},
                  {.files = 4, .tag = lemon, .anchor = {0.8f, 0.75f}},
                  {.files = 5, .tag = lemon, .anchor = {0.8f, 0.65f}},
                  {.files = 6, .tag = lemon, .anchor = {0.7f, 0.5f}},
                  {.files = 7, .tag = chicken, .anchor = {0.5f, 0.75f}},
                  {.files = 8, .tag = rice, .anchor = {0.18f, 0.45f}},
                  {.files = 9, .tag = noodles, .anchor = {0.4f, 0.3f}}});

  k.source(Chicken, "RZ1T20_CC_ChickenStorage1.png", {138, 59}, 3, {{{2, 3}}, {.files = {4, 5}, .name = Still}});
  // The steam hangs on the play area and not on the storage, so its position is in kitchen
  // coordinates: 10 above the storage's own {138, 59}.
  effect(k.playArea, "CMNSteam.plist", {138, 69}, Steady, 1, 3)->restart();
  k.source(Noodles, "RZ1T20_CC_NoodlesStorage1.png", {286, 293}, 7,
           {{.files = 2, .name = Still}, {3}, {.files = 4, .name = Still}}, item::Noodles);
  k.source(Rice, "RZ1T20_CC_RiceStorage1.png", {312, 32}, 1, {{{2, 5}}, {.files = 6, .name = Still}});
  k.source(Lemon, "RZ1T20_CC_LemonStorage1.png", {240, 182}, 8, {{.files = 2, .name = Still}, {{3, 9}}}, item::Lemon);
}

// ---- kebabs

void setupGriller(Kitchen& k) {
  Piece* griller = k.prop("RZ1T20_KBGriller1.png", {636, 141}, 1);
  parts(griller, {{{2, 3}}});
  for (const char* embers : {"RZ1T20_ParticleGrill1.plist", "RZ1T20_ParticleGrill2.plist"}) {
    ParticleSystem* glow = effect(griller, embers, {195, 195}, Steady);
    // The glow is stretched wide and pressed flat to fit the long griller.
    glow->scale = {2.3f, 0.7f};
    glow->restart();
  }
  effect(griller, "RZ1T20_GrillParticle.plist", {195, 195}, Steady)->restart();
  parts(griller, {{{5, 6}}});
}

// Each piece on a stick has three pictures: raw, done and burnt.
static void skewer(Piece* stick, const char* pictures, int pieces, int tag) {
  // The pictures are numbered stage by stage. With 4 pieces the first has 0 raw, 4 done and 8
  // burnt, and the last has 3, 7 and 11. The done and burnt pictures are parts of the raw one, so
  // they move with it.
  for (int i = 0; i < pieces; ++i) {
    Piece* raw = part(stick, format(pictures, i), {.tag = tag});
    part(raw, format(pictures, i + pieces), {.tag = Cooked});
    part(raw, format(pictures, i + 2 * pieces), {.tag = Burnt});
  }
}

void setupKebab(Kitchen& k) {
  Piece* cheese = k.station(Paneer, "RZ1T20_KB_PaneerRaw1.png", {525, 70}, 8);
  parts(cheese, {{2}, {.files = 3, .name = Still}, {{4, 7}}});
  k.needs(cheese, item::Paneer);
  k.under(cheese, "RZ1T20_KB_PaneerRaw0.png", {505, 61});
  Piece* meat = k.station(Meat, "RZ1T20_KB_VeggiRaw1.png", {768, 71}, 8);
  parts(meat, {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}, {{7, 8}}});
  k.needs(meat, item::Meat);
  k.under(meat, "RZ1T20_KB_VeggiRaw0.png", {761, 61});

  const std::vector<Spot> places = {{531, 192}, {605, 196}, {675, 196}, {751, 195}};
  k.rings(Stick, {{501, 148}, {578, 148}, {654, 148}, {732, 148}});
  // Stick is 14 and KebabPlate 18, so the ids have room for four sticks and no more without
  // renumbering. The lists of places and rings have four entries to match.
  for (Piece* stick : k.row({Stick, 4}, "RZ1T20_KB_Stick1.png", places, {.z = 4, .item = item::Griller, .zStep = 1})) {
    // Fans the sticks out: index 0 leans by 10, index 2 stands straight and index 3 leans by -5.
    // grillKebab reads this angle and turns the stick back to it.
    stick->rotation = 10 - 5 * float(stick->index);
    // Every stick carries both sets of pictures, paneer and meat, told apart by their tags.
    skewer(stick, "RZ1T20_KB_Paneer%d.png", 4, rawPaneer);
    skewer(stick, "RZ1T20_KB_Veg%d.png", 5, rawMeat);
    steamAndSmoke(stick, stick->size().centre(), 0.6f);
  }

  const std::vector<Spot> spots = {{536, 328}, {640, 328}, {737, 337}};
  // The two foods share a plate: pictures 2 to 8 belong to the paneer kebab and 9 to 15 to the
  // meat one.
  for (Piece* plate : k.row({KebabPlate, 3}, "RZ1T20_KB_Plate1.png", spots, {.z = 9, .item = item::KebabPlate}))
    parts(plate, {{{2, 8}, paneerKebab}, {{9, 15}, meatKebab}});
}

}  // namespace truck20
