/*
 * Places the pictures, stations and effects of the truck's kitchen, one setup function per group
 * of dishes. Each builds its machine first, then the plates or glasses, then the ingredient
 * sources. Machines and plates that come in threes are made by k.row, which ties them to an
 * upgrade row, and the lists of spots, rings and locks beside them are matched by index. The tags
 * given to parts here are what the functions in looks.cpp search for later, so a changed tag or
 * nesting has to be changed there as well.
 */
#include "engine/chance.h"
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck29/fish.h"

namespace truck29 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T29BGMain.png");
  k.prop("RZ1T29Base0.png", {568, 320}, 1);
  k.prop("RZ1T29Base1.png", {568, 320}, 4);
  k.prop("RZ1T29LDeco1.png", {-11, 365}, 1);
  k.prop("RZ1T29RDeco1.png", {1190, 433}, 1);
  k.prop("RZ1T29RDeco2.png", {1248, 272}, 1);
}

// ---- lemon water

static void setupJug(Kitchen& k) {
  // The jug is a prop without a station id: the glasses are the stations here, and it only
  // decorates them.
  Piece* jug = k.prop("RZ1T29DrinkJug1.png", {1009, 294}, 5);
  for (int i = 2; i <= 14; ++i) {
    Piece* layer = part(jug, format("RZ1T29DrinkJug%d.png", i));
    // Eight of the thirteen added layers tremble, 3 to 9 and 11; the others stand still.
    if ((i >= 3 && i <= 9) || i == 11) jitter(layer, 1, 0, 0.2f);
    // The bubbles are added once, after layer 12 and before layer 13, so their place in the loop
    // sets their place among the layers. The clip keeps them within the outline of its picture.
    if (i == 12)
      effect(clipped(jug, "RZ1T29DrinkClip.png", {54, 54}), "RZ1T29DrinkBubble.plist", {-21, -51}, Steady)->restart();
  }
}

void setupDrink(Kitchen& k) {
  setupJug(k);
  const std::vector<Spot> spots = {{917, 222}, {942, 293, 0.95f}, {881, 286, 0.9f}};
  // One ring for each glass, in the same order as the spots: the glass at {917, 222} has its ring
  // at {890, 300}.
  k.rings(Glass, {{890, 300}, {975, 363}, {851, 357}});
  // The row is tied to the Jug, not to the Glass: in table.cpp it is the Jug that carries {1, 2,
  // 3}, while the Glass only has a value per grade.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T29Glass1.png", spots, {.z = 8, .item = item::Jug, .anchor = {0.5f, 0}})) {
    part(glass, "RZ1T29Glass2.png", {.tag = lemonWater, .name = Grows});
    // The tag Liquid is used twice, on the clip and on the picture inside it, and fillGlass goes
    // down through both. The picture starts hidden and shifted by {-10, -38}, so that moving it to
    // the origin of the clip makes the water rise. Clip and liquid use the same picture, so at the
    // origin the water fills the outline.
    part(clipped(glass, "RZ1T29GlassClip.png", {31, 57}, Liquid), "RZ1T29GlassClip.png",
         {.tag = Liquid, .at = {-10, -38}, .hidden = true}, CentreAt);
    parts(glass, {{3, lemonWater},
                  {.files = 4, .tag = lemonWater, .anchor = {0.65f, 0.58f}, .name = Grows},
                  {5},
                  {.files = 6, .tag = lemonWater, .anchor = {0.7f, 0.6f}, .name = Grows}});
  }
}

// ---- nachos

static void setupDeepPan(Kitchen& k) {
  // The nacho pictures begin with RZ129 and not with RZ1T29 like most others here. The names have
  // to match the picture files, so don't even them out.
  k.prop("RZ129DeepPanTable.png", {1010, -29}, 1);
  Piece* pan = k.station(DeepPan, "RZ129DeepPan1.png", {1028, 53}, 15);
  k.ring(DeepPan, {985, 93});
  // Sixteen frames of 0.1 seconds, so the oil surface repeats every 1.6 seconds, whether or not
  // anything is frying.
  loop(part(pan, "RZ129DeepPan2.png", {.tag = Steady, .at = {12, 28}}), "RZ129DPOil%d.png", 1, 16, 0.1f);
  // Fifteen chips, each a raw picture with its cooked one as a child, 15 files further on: 3
  // carries 18, and 17 carries 32. As a child the cooked picture follows the trembling that
  // fryNachos gives the raw one.
  for (int i = 3; i <= 17; ++i)
    part(part(pan, format("RZ129DeepPan%d.png", i), {.tag = Raw}), format("RZ129DeepPan%d.png", i + 15),
         {.tag = Cooked});
  // File 33 follows the last cooked chip, 32. Its z of 5 keeps it in front of the chips.
  part(pan, "RZ129DeepPan33.png", {.z = 5});
  // Clip and strong bubbles both carry the tag Bubbles, because boil in looks.cpp first takes the
  // child of the pan with that tag and then the effect in it.
  Node* surface = clipped(pan, "RZ129DeepPan2.png", {72, 75}, Bubbles);
  // The small bubbles are tagged Steady and started at once, so boil leaves them alone and the oil
  // simmers between batches too.
  effect(surface, "CMNBubbleMin.plist", {}, Steady)->restart();
  effect(surface, "CMNBubbleMax.plist", {}, Bubbles);
  effect(pan, "CMNSteam.plist", {75, 60}, Steam);
  effect(pan, "CMNSteamStart.plist", {75, 60}, Steam);
  // k.station takes no upgrade row, so a station built by hand is tied to its row in a separate
  // call. The rows and sources below pass theirs along as an argument.
  k.needs(pan, item::DeepPan);
}

void setupNachos(Kitchen& k) {
  setupDeepPan(k);
  const std::vector<Spot> spots = {{814, 170}, {791, 255, 0.9f}, {768, 335, 0.85f}};
  // The plates depend on the DeepPan row, which has the list {1, 2, 3}; the NachosPlate row only
  // has values. File numbers are grouped by food: 2 to 14 are nachos, 15 the tomato dip and 16 to
  // 19 the olives, so each topping can be handled by its tag.
  for (Piece* plate : k.row({NachosPlate, 3}, "RZ129NachosPlate1.png", spots, {.z = 11, .item = item::DeepPan}))
    parts(plate, {{.files = 2, .tag = nachos, .name = Grows}, {{3, 14}, nachos}, {15, tomatoDip}, {{16, 19}, olives}});

  k.source(TomatoDip, "RZ129TomatoDip1.png", {939, 173}, 7, {{{2, 3}}, {.files = 4, .name = Still}, {5}},
           item::TomatoDip);
  k.source(Olives, "RZ129Olive1.png", {1043, 183}, 6, {{{2, 5}}}, item::GreenOlives);
}

// ---- fish

static void setupPans(Kitchen& k) {
  k.prop("RZ1T29PanStove.png", {607, -2}, 3);
  // The pans run from right to left, so index 0 is the one at x 730. Rings and locks below follow
  // the same order.
  const std::vector<Spot> spots = {{730, 45}, {611, 45}, {491, 45}};
  const std::vector<Vec2> rings = {{748, 93}, {631, 93}, {516, 93}}, locks = {{722, 52}, {603, 52}, {485, 52}};
  for (Piece* pan : k.row({FishPan, 3}, "RZ1T29FryPan1.png", spots, {.z = 17, .item = item::Frypan})) {
    k.ring(pan->identity, rings[pan->index]);
    // Hidden until the fish lies in the pan; fryFish shows it and runs its frames.
    part(pan, "RZ1T29FryPan2.png", {.tag = Oil, .at = {13, 45}, .hidden = true});
    effect(clipped(pan, "RZ1T29FryPanClip.png", {57, 76}, Bubbles), "CMNBubbleMin.plist", {}, Bubbles);
    // This call supplies the piece that fryFish later finds under the tag Raw; nothing else here
    // adds one to the pan.
    food(pan, {"RZ1T29FryPan3.png", "RZ1T29FryPan4.png", "RZ1T29FryPan5.png"});
    steamAndSmoke(pan, {60, 67}, 0.8f);
    // The lock is a prop of its own and not a part of the pan, since a part would be hidden
    // together with the pan. The test relies on k.row having already set the visibility from the
    // Frypan upgrade, and it is made only once, while the kitchen is built.
    if (!pan->visible) k.prop("RZ1T29FrypanLock.png", locks[pan->index], 15);
  }
}

void setupFish(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{670, 170}, {659, 260, 0.9f}, {646, 338, 0.8f}};
  // Unlike the nachos plates, these have an upgrade row of their own with {1, 2, 3}, so the number
  // of plates does not hang on the number of pans. The fish is spread over files 3 to 5 under one
  // tag, with only file 3 named Wobbles.
  for (Piece* plate : k.row({FishPlate, 3}, "RZ1T29FishPlate1.png", spots, {.z = 12, .item = item::FishPlate}))
    parts(plate, {{2, sauce},
                  {.files = 3, .tag = fish, .anchor = {0.4f, 0.7f}, .name = Wobbles},
                  {{4, 5}, fish},
                  {{7, 15}, chips},
                  {{16, 21}, peas}});

  k.source(Fish, "RZ1T29FishRaw1.png", {867, 32}, 5,
           {{.files = 2, .name = Still}, {3}, {.files = 4, .name = Still}, {5}, {.files = 6, .name = Still}, {{7, 8}}},
           item::FishRaw);
  k.source(Chips, "RZ1T29Chips1.png", {516, 164}, 14, {{.files = {2, 3}, .name = Still}, {{4, 6}}}, item::Chips);
  // The peas are put together by hand from station, part and needs, where the other ingredients
  // use one k.source call.
  Piece* green = k.station(Peas, "RZ1T29Peas1.png", {519, 257}, 13);
  part(green, "RZ1T29Peas2.png");
  k.needs(green, item::Peas);
  k.source(Sauce, "RZ1T29FSauce1.png", {527, 344}, 12, {{.files = 2, .name = Still}, {{3, 4}}}, item::TamarindSauce);
}

// ---- beavertails

static void setupOven(Kitchen& k) {
  const Vec2 middle{274, 91};
  // The oven is built in depth: its back at z 1, the trays from 3, and the front pieces at 6. The
  // trays therefore slide behind the front.
  Piece* oven = k.prop("RZ1T29OvenBase1.png", middle, 1);
  parts(oven, {{{2, 4}}});
  flicker(part(oven, "RZ1T29OvenBase5.png"), chance::between(50, 60), 255, 1.5f, 2);
  part(oven, "RZ1T29OvenBase6.png");
  effect(oven, "RZ1T29OvenFire.plist", {182, 102}, Steady)->restart();
  k.prop("RZ1T29OvenBase7.png", middle, 6);
  // One plume for each tray opening. They hang on the play area, not on the oven, so that they can
  // be layered at 6 with the front, above the back at 1.
  for (float x : {191, 275, 367}) effect(k.playArea, "RZ1T29OvenSmoke.plist", {x, 155}, Steady, 1, 6)->restart();
  k.prop("RZ1T29OvenBase8.png", middle, 6);

  const std::vector<Spot> spots = {{180, 26}, {274, 23}, {367, 24, 0.95f}};
  k.rings(OvenTray, {{185, 137}, {285, 137}, {385, 137}});
  // With a zStep of 1 the three trays take z 3, 4 and 5, just under the front pieces at 6. A
  // fourth tray or a larger step would reach the front.
  for (Piece* tray : k.row({OvenTray, 3}, "RZ1T29Oven1.png", spots, {.z = 3, .item = item::Oven, .zStep = 1})) {
    // k.row gives every tray the same picture, but each opening has its own: index 0 keeps Oven1,
    // index 2 gets Oven3.
    tray->setPicture(format("RZ1T29Oven%d.png", tray->index + 1));
    // All trays start out hidden, whatever the upgrade, so visibility here does not tell whether a
    // tray is owned, as it does for the frying pans.
    tray->visible = false;
    food(tray, {"RZ1T29Oven5.png", "RZ1T29Oven6.png", "RZ1T29Oven7.png"});
  }
}

void setupBeavertail(Kitchen& k) {
  setupOven(k);
  const std::vector<Spot> spots = {{243, 237}, {153, 270, 0.96f}, {276, 327, 0.93f}};
  for (Piece* plate :
       k.row({BeavertailPlate, 3}, "RZ1T29PizzaPlate1.png", spots, {.z = 12, .item = item::BeavertailsPlate}))
    parts(plate, {{2, beavertail},
                  {.files = 3, .tag = jam, .name = Grows},
                  {{4, 7}, jam},
                  {.files = 8, .tag = choco, .name = Grows},
                  {{9, 12}, choco}});

  k.prop("RZ1T29PizzaTable.png", {82, 24}, 9);
  // The first argument is a station id and the last an upgrade row. Both enums have a Dough, 24
  // here and 8 in item, so the item:: prefix must not be dropped.
  k.source(Dough, "RZ1T29PizzaRaw1.png", {67, 103}, 10, {{{2, 4}}, {.files = 5, .name = Still}, {6}}, item::Dough);
  k.source(Choco, "RZ1T29Choco1.png", {380, 245}, 13, {{{2, 3}}, {.files = 4, .name = Still}, {{5, 8}}},
           item::ChocolateBanana);
  k.source(Jam, "RZ1T29Jam1.png", {405, 337}, 11, {{2}, {.files = 3, .name = Still}, {{4, 8}}}, item::MarshmallowJam);
}

}  // namespace truck29
