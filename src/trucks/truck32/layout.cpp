/*
 * Lays out the kitchen of truck 32: first the scenery, then one setup function for each food,
 * which places its machines, plates and sources. Machines are stations or rows of stations whose
 * returned pieces are then filled with parts. Tags and names on the parts are the handles by which
 * they can be found and animated later, and hidden or transparent parts are made in advance for
 * that. The order of parts matters where one is the child of another or where several share a
 * depth.
 */
#include <memory>

#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck32/shrimp.h"

namespace truck32 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T32_BG.png");
  // The loop number serves as both the picture number and the depth, so the second base lies over
  // the first.
  for (int i : {1, 2}) k.prop(format("RZ1T32_Base%d.png", i), {568, 320}, i);
  k.prop("RZ1T32_Base_Button.png", {854, 134}, 10);

  // The action gets a shared copy of the animation, so it keeps running after this local one is
  // gone at the end of the function.
  const Animation blinking{{"RZ1T32_LD_1.png", "RZ1T32_LD_1_1.png"}, 1};
  part(k.playArea, "RZ1T32_LD_1.png", {.at = {-260, 196}, .z = 3})
      ->run(forever(animate(std::make_shared<Animation>(blinking))));
  part(k.playArea, "RZ1T32_LD_2.png", {.at = {-144, 156}, .z = 3});
  part(k.playArea, "RZ1T32_LD_3.png", {.at = {-213, 123}, .z = 3});

  part(k.playArea, "RZ1T32_RD_1.png", {.at = {1112, 125}, .z = 8});
  part(k.playArea, "RZ1T32_RD_Fan_1.png", {.at = {1052, 258}, .z = 4});
  // The turning blades share their spot with a back and a front picture; the front has a z of 5
  // and covers them. Pictures 3 to 8 at 0.05 s each make a round of 0.3 s.
  loop(part(k.playArea, "RZ1T32_RD_Fan_3.png", {.at = {1052, 258}, .z = 4}), "RZ1T32_RD_Fan_%d.png", 3, 8, 0.05f);
  part(k.playArea, "RZ1T32_RD_Fan_2.png", {.at = {1052, 258}, .z = 5});
}

// ---- juice

void setupJuice(Kitchen& k) {
  Piece* jug = k.station(Jug, "RZ1T32_Juice_Jug1.png", {139, 365}, 4);
  k.ring(Jug, {122, 401});
  part(jug, "RZ1T32_Juice_Jug2.png");
  // The second picture is a child of the first, placed on it at {49, 33}. Both carry the Inside
  // tag, so a search for that tag has to reckon with a nested match.
  part(part(jug, "RZ1T32_Juice_Jug3.png", {.tag = Inside}), "RZ1T32_Juice_Jug3_1.png", {.tag = Inside, .at = {49, 33}});
  part(jug, "RZ1T32_Juice_Jug4.png");

  // The third value of a spot is its scale; spots without one keep the default size.
  const std::vector<Spot> spots = {{251, 346, 0.95f}, {200, 300}, {119, 296}};
  // The glasses are tied to the row of the jug, not to one of their own. The loop then gives each
  // glass the same parts, all under the juice tag, with a z of 2 for those that belong in front of
  // the liquid.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T32_Juice_Glass1.png", spots, {.z = 6, .item = item::Jug, .zStep = 0}))
    parts(glass, {{.files = 2, .tag = juice, .name = "GlassBack"},
                  {.files = 3, .tag = juice, .anchor = {0.5f, 0.4f}, .name = "Liquid"},
                  {.files = {4, 5}, .tag = juice, .z = 2},
                  {.files = 6, .tag = juice, .z = 2, .name = "GlassFront"}});
  // There is one stream for the whole row, hung on the piece that item(Glass) returns and hidden
  // until it is needed.
  part(k.item(Glass), "RZ1T32_Juice_JugPourIMG.png", {.tag = Stream, .at = {31, 67}, .hidden = true});
}

// ---- pastry

void setupPastry(Kitchen& k) {
  Piece* oven = k.station(PastryOven, "RZ1T32_Pastry_Oven1.png", {235, 76}, 1);
  k.ring(PastryOven, {266, 80});
  food(oven, {"RZ1T32_Pastry_Oven2.png", "RZ1T32_Pastry_Oven3.png", "RZ1T32_Pastry_Oven4.png"},
       {.anchor = {0.48f, 0.22f}});
  // Steam and snow share one tag, so whatever acts on Steam has to cover two effects in this oven.
  effect(oven, "CMNSteam.plist", {80, 55}, Steam, 0.7f);
  effect(oven, "RZ1T32_SnowParticleOven.plist", {72, 55}, Steam, 0.7f);
  // The glow is there from the start but fully transparent, so it can be faded in; the closed door
  // below is hidden instead, as it is simply switched.
  part(oven, "RZ1T32_Pastry_OvenRed.png", {.tag = Embers})->opacity = 0;
  // The oven starts open: the Ajar part is visible and the Shut part is not. Showing one without
  // hiding the other would draw both doors.
  parts(oven, {{5}, {.files = 6, .tag = Shut, .hidden = true}, {7, Ajar}});

  const std::vector<Spot> spots = {{260, 184}, {156, 184}, {51, 184}};
  // Pastry and cream have separate tags on the same plate, so the cream can appear after the
  // pastry and independently of it.
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T32_Pastry_Plate1.png", spots, {.z = 12, .item = item::PastryOven}))
    parts(plate, {{2, pastry}, {.files = {3, 4}, .tag = cream, .name = Grows}, {{5, 6}, cream}});

  k.source(Cream, "RZ1T32_Pastry_Cream1.png", {64, 65}, 14,
           {{.files = 2, .name = Still}, {{3, 4}}, {.files = 5, .name = Still}, {6}}, item::Cream);
}

// ---- bread

void setupBread(Kitchen& k) {
  Piece* oven = k.station(BreadOven, "RZ1T32_Bread_Oven1.png", {1042, 72}, 1);
  k.ring(BreadOven, {1119, 88});
  // Three loaves bake at once, each with two pictures that lie three numbers apart: loaf 2 turns
  // into 5, 3 into 6 and 4 into 7. The pastry oven gives three pictures for its single piece.
  for (int i : {2, 3, 4}) {
    food(oven, {format("RZ1T32_Bread_Oven%d.png", i), format("RZ1T32_Bread_Oven%d.png", i + 3)},
         {.anchor = {0.48f, 0.22f}});
  }
  effect(oven, "CMNSteam.plist", {114, 40}, Steam, 0.8f);
  part(oven, "RZ1T32_Bread_Oven13.png", {.tag = Embers})->opacity = 0;
  parts(oven, {{8}, {.files = 9, .tag = Shut, .hidden = true}, {10, Ajar}, {{11, 12}}});
  k.prop("RZ1T32_BasePartision.png", {959, 62}, 1);

  // Plates further up the screen are drawn smaller, 1, 0.94 and 0.88, which gives the counter its
  // depth.
  const std::vector<Spot> spots = {{1054, 179}, {1007, 269, 0.94f}, {960, 352, 0.88f}};
  for (Piece* plate : k.row({BreadPlate, 3}, "RZ1T32_Bread_Plate1.png", spots, {.z = 6, .item = item::BreadOven}))
    parts(plate, {{.files = {2, 4}, .tag = bread, .name = Grows}, {{5, 8}, bread}});
}

// ---- noodles

static void setupPans(Kitchen& k) {
  // Rings, spots and pans are matched by position, so these two lists must keep the same length
  // and order. The scale falls by a tenth from one pan to the next.
  const std::vector<Spot> spots = {{912, 201}, {879, 289, 0.9f}, {845, 370, 0.8f}};
  k.rings(NoodlePan, {{882, 169}, {843, 265}, {809, 345}});
  for (Piece* pan : k.row({NoodlePan, 3}, "RZ1T32_Noodles_Pan1.png", spots, {.z = 9, .item = item::NoodlesMaker})) {
    // Offsets of the water's children count from the water, while the numbers are known from the
    // pan. Subtracting the water's place converts them: {22, 34} minus {24, 40} gives {-2, -6}.
    // The burnt pictures use the plain negative and so come out at the pan's own zero.
    const Vec2 water{24, 40};
    Piece* raw = part(pan, "RZ1T32_Noodles_Pan2.png", {.tag = Raw, .at = water});
    part(raw, "RZ1T32_Noodles_Pan20.png", {.tag = Cooked, .at = Vec2{22, 34} - water});
    parts(raw, {{.files = {21, 28}, .tag = Burnt, .at = -water}});
    // The noodles are added after the water and share its Raw tag, so the water is the first Raw
    // part of the pan. Only pictures 3 to 14 are named Sinks; 15 to 19 are raw too but go without
    // the name.
    parts(pan, {{.files = {3, 14}, .tag = Raw, .name = Sinks}, {{15, 19}, Raw}});
    steamAndSmoke(pan, {82, 74}, 0.8f);
    // Added last, after the water, the noodles and the steam.
    part(pan, "RZ1T32_Noodles_Pan29.png");
  }
}

void setupNoodles(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{755, 171}, {738, 261, 0.9f}, {723, 342, 0.8f}};
  // Parts 2 and 15 have no tag and belong to the plate itself; the noodles between them and the
  // sausage after them can be picked out by theirs.
  for (Piece* plate : k.row({NoodlePlate, 3}, "RZ1T32_Noodles_Plate1.png", spots, {.z = 8, .item = item::NoodlesPlate}))
    parts(plate, {{2}, {{3, 14}, noodles}, {15}, {.files = 16, .tag = sausage, .anchor = {0.6f, 0.1f}}});

  // The noodles are given no item row, while the sausage is tied to SausageRaw.
  k.source(Noodles, "RZ1T32_Noodles_Raw1.png", {888, 63}, 1, {{{2, 8}}, {.files = {9, 10}, .name = Still}});
  k.source(Sausage, "RZ1T32_Noodles_Sausage1.png", {752, 54}, 3, {{{2, 4}}, {.files = {5, 6}, .name = Still}},
           item::SausageRaw);
}

// ---- shrimps

static void setupGrill(Kitchen& k) {
  const Vec2 middle{490, 94};
  for (int i = 1; i <= 7; ++i) {
    Piece* grill = k.prop(format("RZ1T32_Shrimp_Grill%d.png", i), middle, 10);
    // The seven pictures of the grill lie exactly on top of each other; the rest of the loop body
    // is for the third alone, which is made to flicker.
    if (i != 3) continue;
    flicker(grill, 0, 255, 0.25f, 0.5f);
    // The flickering picture is also the stencil, so sparks show only within its outline. The clip
    // is added in the middle of the loop, before pictures 4 to 7 at the same depth of 10; moving
    // it behind the loop would change the order in which they are added.
    Node* coals = clipped(k.playArea, "RZ1T32_Shrimp_Grill3.png", middle);
    coals->setZ(10);
    for (const char* sparks : {"RZ1T32_ParticleGrill1.plist", "RZ1T32_ParticleGrill2.plist"})
      effect(coals, sparks, {0, 25}, Steady)->restart();
  }

  const std::vector<Spot> spots = {{368, 138}, {482, 138}, {599, 138}};
  k.rings(Grill, {{348, 183}, {457, 183}, {571, 183}});
  // One anchor for each of the four shrimps in a place; the inner loop below must not run past
  // this list.
  const Vec2 centres[] = {{0.73f, 0.67f}, {0.62f, 0.5f}, {0.5f, 0.36f}, {0.3f, 0.3f}};
  for (Piece* place : k.row({Grill, 3}, "RZ1T32_Shrimp_Item1.png", spots, {.z = 10, .item = item::Grill, .zStep = 0})) {
    // The pictures come in groups of four, one group for each state. Shrimp 1 takes 3, 7 and 11,
    // so the step between states is the number of shrimps.
    for (int i = 0; i < 4; ++i) {
      food(place,
           {format("RZ1T32_Shrimp_Item%d.png", 2 + i), format("RZ1T32_Shrimp_Item%d.png", 6 + i),
            format("RZ1T32_Shrimp_Item%d.png", 10 + i)},
           {.anchor = centres[i]});
    }
    steamAndSmoke(place, {80, 30}, 0.7f);
    // A place that is not owned is still built in full and gets a lock on top. The lock pictures
    // all go to the middle of the grill, not to the place itself; index 0 takes GrillLock1.
    if (!place->owned()) k.prop(format("RZ1T32_Shrimp_GrillLock%d.png", place->index + 1), middle, 10);
  }
}

void setupShrimp(Kitchen& k) {
  setupGrill(k);
  const std::vector<Spot> spots = {{384, 342}, {498, 342}, {611, 342}};
  // The parts are listed from the bottom of the dish upwards: cabbage, mayonnaise, shrimp. Each
  // has its own tag, so a plate can show them in different combinations.
  for (Piece* plate : k.row({ShrimpPlate, 3}, "RZ1T32_Shrimp_Plate1.png", spots, {.z = 8, .item = item::ShrimpPlate}))
    parts(plate, {{.files = {2, 3}, .tag = cabbage, .anchor = {0.4f, 0.25f}},
                  {.files = {4, 11}, .tag = mayonnaise, .anchor = {0.78f, 0.55f}},
                  {.files = 12, .tag = shrimp, .name = Grows},
                  {{13, 16}, shrimp}});

  // The raw shrimps are given no item row, unlike the two toppings, which follow their rows in the
  // table.
  k.source(Shrimp, "RZ1T32_Shrimp_Raw1.png", {491, 46}, 14, {{{2, 10}}});
  k.source(Mayonnaise, "RZ1T32_Shrimp_Mayonnaise1.png", {424, 253}, 9, {{{2, 5}}}, item::Mayonnaise);
  k.source(Cabbage, "RZ1T32_Shrimp_Cabbage1.png", {586, 246}, 9, {{{2, 6}}}, item::Cabbage);
}

}  // namespace truck32
