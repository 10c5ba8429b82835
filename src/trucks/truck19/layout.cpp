/*
 * Builds the play area of truck 19: the scenery with its moving lamps and lights, then the juicer,
 * the cupcake oven, the pancake pans and the sour pork stations. Larger pieces are made first and
 * smaller pictures are hung on them, with tags for the stages of cooking and for the foods on a
 * plate. Depth values decide what covers what, above all in the oven, the juicer and the rice
 * maker, where food lies between a back and a front picture. Effects tagged Steady are started
 * here, while steam, smoke and batter drops are only created.
 */
#include "engine/chance.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck19/pork.h"

namespace truck19 {

static void lamp(Kitchen& k, const char* pictures, Vec2 at) {
  // A lamp is three pictures at the same spot, of which only the second rocks and pulses. The
  // speeds are drawn anew for each lamp, so the two lamps do not move in step.
  for (int i : {1, 2, 3}) {
    Piece* piece = part(k.playArea, format(pictures, i), {.at = at, .anchor = {0.52f, 0.39f}, .z = 2});
    if (i != 2) continue;
    rock(piece, 4, chance::between(0.2f, 0.4f));
    pulse(piece, {-0.05f, 0.1f}, chance::between(0.2f, 0.4f));
  }
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T19_BG.png");
  for (int i : {1, 2, 3}) k.prop(format("RZ1T19_Base%d.png", i), {568, 320}, i);
  part(k.playArea, "RZ1T19_LD_1.png", {.at = {-180, 118}, .z = 2});
  // The still picture 1 stays underneath while this second part switches between pictures 2 and 3.
  loop(part(k.playArea, "RZ1T19_LD_2.png", {.at = {-180, 118}, .z = 2}), "RZ1T19_LD_%d.png", 2, 3, 0.2f);
  for (int i : {1, 2, 3, 4}) {
    Piece* window = part(k.playArea, format("RZ1T19_RD_%d.png", i), {.at = {928, 93}, .z = 2});
    // Only pictures 1 and 3 carry particle lights, each at its own place on the window. Pictures 2
    // and 4 are finished at this point.
    if (i % 2 == 0) continue;
    ParticleSystem* lights = effect(window, "RZ1T19_RDParticle.plist", i == 1 ? Vec2{75, 129} : Vec2{196, 159}, Steady);
    lights->rotation = 12;
    lights->restart();
  }
  lamp(k, "RZ1T19_RD_Lamp1_%d.png", {1164, 96});
  lamp(k, "RZ1T19_RD_Lamp2_%d.png", {1020, 362});
}

// ---- juice

void setupJuice(Kitchen& k) {
  Piece* juicer = k.station(Juicer, "RZ1T19_Juice_Machine1.png", {1104, 21}, 11);
  k.ring(Juicer, {1015, 49});
  Piece* tank = part(juicer, "RZ1T19_Juice_Machine2.png", {.tag = Tank, .z = 3});
  // The tank starts out empty, with its liquid at scale 0. The anchor lies on the edge where y is
  // 0, so the liquid extends from there when it is scaled up.
  part(tank, "RZ1T19_Juice_Machine2_2.png", {.tag = Liquid, .at = {31, 155}, .anchor = {0.35f, 0}, .z = 3})->scale = 0;
  const Vec2 middles[] = {{0.5f, 0.69f},  {0.28f, 0.62f}, {0.3f, 0.71f},  {0.5f, 0.74f},
                          {0.58f, 0.76f}, {0.5f, 0.5f},   {0.35f, 0.77f}, {0.4f, 0.65f}};
  // Fruit i uses picture 3 + i and depth 4 + i, so the eight of them fill depths 4 to 11. The
  // front pictures that follow are at 12 and cover them all. A ninth fruit would need a new depth
  // for the front as well as another entry in middles.
  for (int i = 0; i < 8; ++i)
    part(juicer, format("RZ1T19_Juice_Machine%d.png", 3 + i), {.tag = Fruit, .anchor = middles[i], .z = 4 + i});
  parts(juicer, {{.files = {11, 12}, .z = 12}});

  const std::vector<Spot> spots = {{1012, 150}, {970, 231, 0.93f}, {931, 307, 0.88f}};
  // The glasses follow the table row of the juice machine. Pictures 2 to 10 all carry the juice
  // tag, but those named Grows also have an anchor near the foot of the glass.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T19_Juice_Glass1.png", spots,
                            {.z = 9, .item = item::JuiceMachine, .anchor = {0.25f, 0.25f}}))
    parts(glass, {{.files = {2, 3}, .tag = juice, .anchor = {0.25f, 0.25f}, .name = Grows},
                  {{4, 6}, juice},
                  {.files = {7, 8}, .tag = juice, .anchor = {0.25f, 0.25f}, .name = Grows},
                  {{9, 10}, juice}});
}

// ---- cupcakes

void setupCupcake(Kitchen& k) {
  Piece* oven = k.station(Oven, "RZ1T19_Cupcake_Oven1.png", {133, 99}, 2);
  k.ring(Oven, {71, 89});
  // The pictures inside the oven share this anchor, so they keep the same base point if they are
  // scaled.
  const Vec2 foot{0.5f, 0.2f};
  part(oven, "RZ1T19_Cupcake_Oven2.png", {.tag = Raw, .anchor = foot, .z = 3});
  food(oven, {"RZ1T19_Cupcake_Oven3.png", "RZ1T19_Cupcake_Oven4.png"}, {.anchor = foot, .z = 4});
  // This second Raw picture lies at depth 7, in front of the food at 4, while the first one lies
  // behind it at 3. Both belong to the raw stage, so a change to one usually concerns the other.
  part(oven, "RZ1T19_Cupcake_Oven6.png", {.tag = Raw, .anchor = foot, .z = 7});
  effect(oven, "CMNSteam.plist", {72, 52}, Steam, 0.55f, 7);
  part(oven, "RZ1T19_Cupcake_Oven7.png", {.tag = Glow, .anchor = {0.55f, 0.22f}, .z = 8, .hidden = true});
  // The door has the highest depth in the oven, 9, and so covers the food, the steam and the glow.
  part(oven, "RZ1T19_Cupcake_Oven9.png", {.tag = Door, .z = 9});

  const std::vector<Spot> spots = {{114, 189}, {156, 268, 0.92f}, {199, 342, 0.88f}};
  // The plates are tied to the same table row as the oven and have no row of their own.
  for (Piece* plate : k.row({CupcakePlate, 3}, "RZ1T19_Cupcake_Plate1.png", spots, {.z = 9, .item = item::Oven}))
    part(plate, "RZ1T19_Cupcake_Plate2.png", {.tag = cupcake, .anchor = {0.75f, 0.25f}});
}

// ---- pancakes

static void setupPans(Kitchen& k) {
  const std::vector<Spot> places = {{508, 173}, {380, 173}, {254, 173}};
  const std::vector<Vec2> rings = {{548, 155}, {412, 155}, {286, 161}};
  // Sizes and turns are indexed by pan, like the places and rings, but middles below is indexed by
  // the dab of batter.
  const float ringSizes[] = {1, 0.89f, 0.79f}, turns[] = {12, 7, 0};
  const Vec2 middles[] = {{0.68f, 0.53f}, {0.62f, 0.76f}, {0.38f, 0.6f}};  // in the order in which they are poured
  for (Piece* pan : k.row({PancakePan, 3}, "RZ1T19_PanCake_Pan1.png", places, {.z = 14, .item = item::Pan})) {
    const int i = pan->index;
    pan->rotation = turns[i];
    k.ring(pan->identity, rings[i], ringSizes[i]);
    for (int dab = 0; dab < 3; ++dab) {
      // The files count down while the dabs count up. Dab 0 uses pictures 4, 7 and 10, dab 1 uses
      // 3, 6 and 9, and dab 2 uses 2, 5 and 8. The steps of 3 pick the same dab in its next stage
      // of cooking.
      const int file = 4 - dab;
      food(pan,
           {format("RZ1T19_PanCake_Pan%d.png", file), format("RZ1T19_PanCake_Pan%d.png", file + 3),
            format("RZ1T19_PanCake_Pan%d.png", file + 6)},
           {.anchor = middles[dab], .z = 3});
    }
    // These pictures lie at depth 12, over the dabs at 3 but under the steam and smoke at 14.
    parts(pan, {{.files = {11, 13}, .z = 12}});
    effect(pan, "CMNSteam.plist", {75, 95}, Steam, 0.85f, 14);
    effect(pan, "CMNBurn.plist", {75, 95}, Smoke, 0.85f, 14);
    // The spoon is hidden as a whole, and of its two fillings only the full one is switched on.
    // Showing the spoon therefore brings up the full one first, and the pouring one has to be
    // shown separately.
    Piece* spoon = part(pan, "RZ1T19_PanCake_PanSpoon.png", {.tag = Spoon, .at = {109, 155}, .z = 23, .hidden = true});
    part(spoon, "RZ1T19_PanCake_PanSpoon_1.png", {.tag = SpoonFull, .at = {19, 19}, .z = 23});
    part(spoon, "RZ1T19_PanCake_PanSpoon_2.png", {.tag = SpoonPour, .at = {22, -10}, .z = 23, .hidden = true});
  }
}

void setupPancake(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{529, 312}, {417, 338}, {300, 310}};
  // From picture 4 to 16 the pancake and strawberry layers take turns, apart from 4 and 5, which
  // are both pancake. The tags tell the layers apart, so a new picture has to go in at its place
  // in the stack with the right tag.
  for (Piece* plate :
       k.row({PancakePlate, 3}, "RZ1T19_PanCake_Plate1.png", spots, {.z = 10, .item = item::PancakePlate}))
    parts(plate, {{{2, 3}},
                  {4, pancake},
                  {.files = 5, .tag = pancake, .name = Slides},
                  {6, strawberry},
                  {7, pancake},
                  {8, strawberry},
                  {9, pancake},
                  {10, strawberry},
                  {.files = 11, .tag = pancake, .name = Slides},
                  {12, strawberry},
                  {13, pancake},
                  {14, strawberry},
                  {15, pancake},
                  {16, strawberry},
                  {.files = 17, .tag = choco, .anchor = {0.48f, 0.92f}},
                  {18}});

  k.source(Choco, "RZ1T19_PanCake_Chocolate1.png", {259, 54}, 2, {{{2, 4}}}, item::Chocolate);
  k.source(Strawberry, "RZ1T19_PanCake_Strawberry1.png", {383, 63}, 2, {{{2, 8}}, {.files = 9, .name = Still}},
           item::StrawberryStorage);

  Piece* bowl = k.station(Batter, "RZ1T19_PanCake_Raw1.png", {537, 17}, 2, {0.6f, 0.05f});
  // Two pictures tagged Inside enclose picture 3, one behind it at depth 3 and one in front at 5.
  // Anything that hides or shows the contents has to reach both.
  parts(bowl, {{.files = 2, .tag = Inside, .z = 3}, {.files = 3, .z = 4}, {.files = 4, .tag = Inside, .z = 5}});
  part(bowl, "RZ1T19_PanCake_RawAni1.png", {.tag = Pouring, .at = {16, 21}, .z = 3, .hidden = true});
  effect(bowl, "RZ1T19_CakeBatterParti.plist", {62, 56}, Drops, 1, 5);
}

// ---- sour pork

static void setupRice(Kitchen& k) {
  Piece* maker = k.station(RiceMaker, "RZ1T19_SourPork_RiceMaker1.png", {850, -36}, 14, {0.5f, 0.25f});
  k.ring(RiceMaker, {907, 32});
  Piece* water = part(maker, "RZ1T19_SourPork_RiceMaker2.png", {.z = 3});
  // The bubbles hang on the water picture, so their place is measured from it and they move along
  // with it.
  Piece* bubbles = part(water, "RZ1T19_SourPork_RiceMaker2_2.png", {.tag = Steady, .at = {34, 105}, .z = 3});
  loop(bubbles, "RZ1T19_SourPork_RiceMaker2_%d.png", 1, 11, 0.05f);
  Piece* grains = part(maker, "RZ1T19_SourPork_RiceMaker3_1.png", {.tag = Raw, .at = {38, 103}, .z = 4});
  // The offset undoes the {38, 103} of the raw grains, on which this picture hangs, so it lines up
  // with the rice maker itself.
  part(grains, "RZ1T19_SourPork_RiceMaker4.png", {.tag = Cooked, .at = {-38, -103}});
  effect(maker, "CMNSteam.plist", {84, 135}, Steam, 0.85f, 6);
  part(maker, "RZ1T19_SourPork_RiceMaker6.png", {.z = 7});
  part(maker, "RZ1T19_SourPork_RiceMaker7.png",
       {.tag = Lid, .anchor = {0.8f, 0.6f}, .z = 8, .turn = 40, .hidden = true});
  k.needs(maker, item::RiceMaker);

  // The tray shares its table row with the rice maker. Its three portions have the same tag but
  // separate anchors, so each can be scaled around its own middle.
  k.source(RiceTray, "RZ1T19_SourPork_RiceStorage1.png", {864, 187}, 13,
           {{.files = 2, .tag = storedRice, .anchor = {0.6f, 0.6f}},
            {.files = 3, .tag = storedRice, .anchor = {0.7f, 0.3f}},
            {.files = 4, .tag = storedRice, .anchor = {0.35f, 0.35f}}},
           item::RiceMaker);
}

static void setupGriller(Kitchen& k) {
  Piece* griller = k.station(Griller, "RZ1T19_SourPork_Griller1.png", {687, 10}, 15);
  k.ring(Griller, {738, 36});
  part(griller, "RZ1T19_SourPork_Griller2.png");
  flicker(part(griller, "RZ1T19_SourPork_Griller3.png", {.tag = Steady}), 30, 255, 0.2f, 0.4f);
  // The same picture that flickers as coals serves as the mask here, so the flames show only
  // within its shape. It is centred on the griller by the griller's own size.
  Node* coals = clipped(griller, "RZ1T19_SourPork_Griller3.png", griller->size().centre());
  for (const char* flames : {"RZ1T19_ParticleGrill1.plist", "RZ1T19_ParticleGrill2.plist"})
    effect(coals, flames, {-8, 50}, Steady)->restart();
  // This picture is added after the flames and before the meat, which keeps it between the two.
  part(griller, "RZ1T19_SourPork_Griller4.png");
  Piece* raw = part(griller, "RZ1T19_SourPork_Griller5.png", {.tag = Raw, .anchor = {0.4f, 0.75f}});
  part(raw, "RZ1T19_SourPork_Griller6.png", {.tag = Cooked, .anchor = {0.4f, 0.75f}});
  effect(griller, "CMNSteam.plist", {91, 176}, Steam, 0.9f);

  // The pork tray is a plain station without a table row, unlike the rice tray, which is a source.
  Piece* tray = k.station(PorkTray, "RZ1T19_SourPork_Storage1.png", {662, 195}, 12);
  parts(tray, {{.files = 2, .tag = storedPork, .anchor = {0.4f, 0.65f}},
               {.files = 3, .tag = storedPork, .anchor = {0.62f, 0.36f}},
               {.files = 4, .tag = storedPork, .anchor = {0.25f, 0.25f}}});
}

void setupPork(Kitchen& k) {
  setupGriller(k);
  setupRice(k);
  k.source(Sauce, "RZ1T19_SourPork_Sauce1.png", {756, 221}, 11, {{{2, 4}}}, item::TomatoSauce);
  k.source(Grapes, "RZ1T19_SourPork_Grapes1.png", {841, 287}, 10,
           {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}}, item::GrapesStorage);

  // There is a single pork plate, so it is a station and not a row. Sauce covers pictures 4 to 6
  // and grapes 7 to 10, as pairs are ranges. Picture 11 has no tag and so belongs to none of the
  // foods.
  parts(k.station(PorkPlate, "RZ1T19_SourPork_Plate1.png", {689, 317}, 9),
        {{.files = 2, .tag = pork, .anchor = {0.75f, 0.51f}},
         {.files = 3, .tag = rice, .anchor = {0.4f, 0.54f}},
         {.files = {4, 6}, .tag = sauce, .anchor = {0.5f, 0.25f}},
         {.files = {7, 10}, .tag = grapes, .anchor = {0.2f, 0.71f}},
         {11}});
}

}  // namespace truck19
