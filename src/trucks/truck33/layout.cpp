/*
 * Builds the counter of truck 33 out of pictures. Each setup function creates stations, sources
 * and rows under the ids that kitchen.cpp uses, then hangs child pictures on them. The children
 * carry tags for a food or a cooking state, and those tags are what links a picture to the rules.
 * Positions of children are relative to their piece, those of stations and rows to the screen,
 * except for the corn dogs, which lie on a plate.
 */
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck33/meat.h"

namespace truck33 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T33_MainBG.png");
  // The z of each part is i + 1, which puts part 1 in front of part 0.
  for (int i : {0, 1}) k.prop(format("RZ1T33_BasePart%d.png", i), {568, 320}, i + 1);
  k.prop("T33_LDecorPart0.png", {-65, 328}, 2);
  k.prop("T33_LDecorPart1.png", {-65, 328}, 3);
  loop(k.prop("T33_LDecorPart1.png", {-35, 356}, 2), "RZ1T33_LDecorWaterAnim%d.png", 0, 15, 0.08f);
  k.prop("RZ1T33_RDecor.png", {1102, 440}, 2);
}

// Adds one tinted bubble at each place, in the coordinates of the piece it sits on. They start
// hidden and share the tag Bubble, so they can be found together later.
static void bubbles(Piece* on, const std::vector<Vec2>& places, Color3B colour) {
  for (const Vec2 at : places)
    part(on, "CmnFryBubble1.png", {.tag = Bubble, .at = at, .z = 2, .hidden = true}, CentreAt)->color = colour;
}

// ---- milkshake

void setupMilkshake(Kitchen& k) {
  Piece* mixer = k.station(Mixer, "RZ1T33_MSMixer0.png", {127, 340}, 2);
  k.ring(Mixer, {89, 337});
  part(mixer, "RZ1T33_MSMixer1.png", {.z = 0});
  part(mixer, "RZ1T33_MSMixerLiq_Anim0.png", {.tag = Liquid, .anchor = {0.66f, 0.23f}, .z = 0});
  part(mixer, "RZ1T33_MSMixerHandleAnim0.png", {.tag = Handle});
  bubbles(mixer, {{63, 83}, {84, 85}, {88, 99}}, {124, 39, 30});
  parts(mixer, {{.files = {2, 3}, .z = 2}});

  const std::vector<Spot> spots = {{255, 283}, {222, 336, 0.9f}, {309, 331, 0.9f}};
  // The layers tagged milkshake are the drink, matching the food that the Mixer adds in
  // kitchen.cpp. The untagged layers 1 and 2 belong to the glass itself and lie in front with z 2.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T33_MSGlass0.png", spots, {.z = 4, .item = item::MilkshakeMixer}))
    parts(glass, {{.files = {1, 2}, .z = 2},
                  {.files = 3, .tag = milkshake, .z = 0, .name = Grows},
                  {.files = {4, 8}, .tag = milkshake, .z = 0}});
}

// ---- meat

static void setupEggs(Kitchen& k) {
  k.source(Egg, "RZ1T33_MeatEggRaw0.png", {525, 44}, 5,
           {{.files = 1, .name = Still}, {.files = {3, 8}}, {.files = 2, .name = Still}}, item::EggRaw);

  Piece* boiler = k.station(EggBoiler, "RZ1T33_MeatEggBoilerStove.png", {653, 40}, 5);
  k.ring(EggBoiler, {709, 62});
  part(boiler, "RZ1T33_MeatEggBoiler0.png", {.z = 0});
  steady(boiler, "RZ1T33_MeatEggWater_Anim%d.png", 10, {84, 81}, CentreAt, 0, 0.07f);
  // One place for each egg, in the order of the egg pictures. The ripples hang on the egg and not
  // on the boiler, so they come and go with it.
  const Vec2 water[] = {{69, 98}, {110, 80}, {65, 72}};
  for (int i = 0; i < 3; ++i)
    steady(part(boiler, format("RZ1T33_MeatEggInBoiler%d.png", i), {.tag = Raw, .z = 0}),
           "RZ1T33_MeatEggWater2_Anim%d.png", 10, water[i], CentreAt, 0, 0.07f);
  // Restarted right here because this steam belongs to the boiler at all times, whether or not
  // eggs are in it.
  effect(boiler, "CMNSteam.plist", {84, 71}, Steam, 0.8f)->restart();
  part(boiler, "RZ1T33_MeatEggBoiler1.png", {.z = 2});
  // Names the same row that things in kitchen.cpp gives to EggBoiler; keep the two equal.
  k.needs(boiler, item::EggRaw);

  const std::vector<Spot> spots = {{732, 104}, {720, 160, 0.9f}, {711, 212, 0.85f}};
  // The anchor {0.5f, 0} makes each spot the middle of the bowl's bottom edge, so a spot from
  // another row cannot be reused here unchanged.
  for (Piece* bowl : k.row({EggBowl, 3}, "RZ1T33_MeatEggStorage0.png", spots,
                           {.z = 4, .item = item::EggBoiler, .anchor = {0.5f, 0}})) {
    parts(bowl, {{.files = {2, 3}, .tag = boiledEgg, .z = 0}, {1}});
    // No egg is boiled at the start, so there is no bowl to show yet.
    bowl->visible = false;
  }
}

static void setupMeatPans(Kitchen& k) {
  const std::vector<Spot> spots = {{422, 173}, {438, 262, 0.9f}, {450, 342, 0.8f}};
  // Rings are matched to pans by order: {352, 185} goes with the pan at {422, 173}, and so on up
  // the counter.
  k.rings(MeatPan, {{352, 185}, {375, 278}, {391, 358}});
  const Vec2 oil{69, 60};
  for (Piece* pan : k.row({MeatPan, 3}, "RZ1T33_MeatPan0.png", spots, {.z = 4, .item = item::MeatPan})) {
    steady(pan, "RZ1T33_MeatInPan_RawAnim%d.png", 10, oil, CentreAt, 0, 0.07f);
    part(pan, "RZ1T33_MeatPan_ItemBack.png", {.z = 0});
    // The cooked and burnt liquid are children of the raw one, not of the pan. They share its
    // place and have to be looked up through it.
    Piece* gravy =
        part(pan, "RZ1T33_MeatInPan_RawLiquid.png", {.tag = Raw, .at = oil, .z = 0, .name = Still}, CentreAt);
    part(gravy, "RZ1T33_MeatInPan_ReadyAnim0.png", {.tag = Cooked});
    part(gravy, "RZ1T33_MeatInPan_BurnAnim.png", {.tag = Burnt});
    for (int i = 0; i < 6; ++i) {
      // The three files are one piece of meat as raw, ready and burnt, in that order. For i = 2
      // these are Raw2, Ready2 and Burn2, so the sets must stay complete for 0 to 5.
      food(pan,
           {format("RZ1T33_MeatInPan_Raw%d.png", i), format("RZ1T33_MeatInPan_Ready%d.png", i),
            format("RZ1T33_MeatInPan_Burn%d.png", i)},
           {.z = 0});
    }
    effect(pan, "RZ1T33_CDFryerOilBubbleLess.plist", oil, Bubbles);
    steamAndSmoke(pan, {66, 50});
    bubbles(pan, {{50, 78}, {86, 74}, {43, 47}, {70, 50}, {103, 54}}, {255, 116, 31});
    // With z 2 the front of the pan covers the food, which has z 0 and so seems to lie inside.
    part(pan, "RZ1T33_MeatPan1.png", {.z = 2});
  }
}

void setupMeat(Kitchen& k) {
  Piece* raw = k.station(Meat, "RZ1T33_MeatRaw0.png", {357, 31}, 5);
  parts(raw, {{.files = {1, 2}, .name = Still}, {{3, 8}}});
  setupEggs(k);
  k.source(Asparagus, "RZ1T33_MeatVeg0.png", {701, 330}, 2, {{{1, 6}}}, item::MeatVeg);

  setupMeatPans(k);
  const std::vector<Spot> spots = {{587, 148}, {585, 246, 0.9f}, {584, 330, 0.8f}};
  // Tags decide which layers belong to which food of the dish: layer 1 is the meat, 2 to 4 the
  // asparagus. The egg has its own series of files, and its four pictures share one tag because a
  // single add brings them all.
  for (Piece* plate : k.row({MeatPlate, 3}, "RZ1T33_MeatPlate0.png", spots, {.z = 4, .item = item::MeatPlate})) {
    parts(plate, {{.files = 1, .tag = meat, .z = 0}, {.files = {2, 4}, .tag = asparagus, .z = 2}});
    parts(plate, "RZ1T33_MeatPlateEggBowl%d.png",
          {{.files = 0, .tag = egg, .anchor = {0.5f, 0.61f}, .z = 0, .name = Grows},
           {.files = 1, .tag = egg, .anchor = {0.5f, 0.61f}, .name = Grows},
           {.files = 2, .tag = egg, .anchor = {0.67f, 0.61f}, .z = 0},
           {.files = 3, .tag = egg, .anchor = {0.51f, 0.61f}, .z = 0}});
  }
}

// ---- kofta

static void setupKoftaPans(Kitchen& k) {
  const std::vector<Spot> spots = {{1067, 168}, {1013, 255, 0.9f}, {965, 331, 0.8f}};
  k.rings(KoftaPan, {{1002, 174}, {965, 256}, {924, 338}});
  const Vec2 oil{79, 60};
  for (Piece* pan : k.row({KoftaPan, 3}, "RZ1T33_KoftaPan0.png", spots, {.z = 4, .item = item::KoftaPan})) {
    steady(pan, "RZ1T33_KoftaPanOil_Anim%d.png", 10, oil, CentreAt, 0, 0.07f);
    part(pan, "RZ1T33_KoftaPan_ItemBack.png", {.z = 0});
    for (int i = 0; i < 6; ++i) {
      food(pan,
           {format("RZ1T33_KoftaInPan_Raw%d.png", i), format("RZ1T33_KoftaInPan_Ready%d.png", i),
            format("RZ1T33_KoftaInPan_Burn%d.png", i)},
           {.z = 0});
    }
    // Two effects share the oil. The Steady one is started now and is there with an empty pan,
    // too; the one tagged Bubbles is only created here, with no restart.
    effect(pan, "RZ1T33_CDFryerOilBubbleLess.plist", oil, Steady)->restart();
    effect(pan, "RZ1T33_CDFryerOilBubble.plist", oil, Bubbles);
    steamAndSmoke(pan, {80, 54});
    part(pan, "RZ1T33_KoftaPan1.png", {.z = 2});
  }
}

void setupKofta(Kitchen& k) {
  Piece* raw = k.station(Kofta, "RZ1T33_KoftaRaw0.png", {1065, 42}, 3);
  parts(raw, {{.files = 1, .name = Still}, {{2, 8}}, {.files = 9, .name = Still}});
  k.source(Cream, "RZ1T33_KoftaCream0.png", {918, 44}, 1,
           {{.files = 3, .z = 0}, {2}, {{4, 8}}, {.files = 1, .z = 2, .name = Still}}, item::KoftaCream);
  k.source(Cucumber, "RZ1T33_KoftaCucumber0.png", {787, 38}, 1, {{.files = {1, 4}, .name = Still}, {{5, 8}}},
           item::Cucumber);

  setupKoftaPans(k);
  const std::vector<Spot> spots = {{894, 147}, {857, 240, 0.9f}, {827, 326, 0.8f}};
  // A pair in files is a range, and the entries together use each of the pictures 1 to 19 once.
  // Kofta and cucumber alternate from 8 to 13, so they are listed singly: each needs its own tag,
  // and a range can carry just one. Layer 1 has no tag, as it belongs to the plate and not to a
  // food.
  for (Piece* plate : k.row({KoftaPlate, 3}, "RZ1T33_KoftaPlate0.png", spots, {.z = 4, .item = item::KoftaPlate}))
    parts(plate, {{.files = 1, .z = 0},
                  {.files = {2, 4}, .tag = kofta, .z = 0},
                  {.files = {5, 6}, .tag = cucumber, .z = 0},
                  {.files = 7, .tag = kofta, .z = 0},
                  {.files = 14, .tag = cream, .z = 0, .name = Grows},
                  {.files = {18, 19}, .tag = cream, .z = 0},
                  {8, kofta},
                  {9, cucumber},
                  {10, kofta},
                  {11, cucumber},
                  {12, kofta},
                  {13, cucumber},
                  {{15, 17}, cream}});
}

// ---- corn dogs

void setupCornDog(Kitchen& k) {
  Piece* tray = k.station(CornDog, "RZ1T33_CDRaw0.png", {178, 37}, 1);
  parts(tray,
        {{.files = 1, .name = Still}, {{2, 5}}, {.files = 6, .name = Still}, {.files = 7, .z = 2, .name = Still}});
  // Rests for 1.5 seconds, then plays the frames twice, without end. It has its own piece, so the
  // tray's other pictures stay still.
  part(tray, "RZ1T33_CDRawAnim0.png", {.tag = Steady, .at = {165, 73}, .name = Still}, CentreAt)
      ->run(forever(sequence(wait(1.5f), repeat(2, frames("RZ1T33_CDRawAnim%d.png", 0, 14, 0.1f)))));

  Piece* fryer = k.station(Fryer, "RZ1T33_CDFryer0.png", {57, 176}, 2);
  k.ring(Fryer, {115, 197});
  const Vec2 oil{93, 93};
  steady(fryer, "RZ1T33_CDFryerOilAnim%d.png", 10, oil, CentreAt, 0, 0.07f);
  // The fryer has one slot and one set of pictures, although a finished load fills all three
  // places on the plate.
  food(fryer, {"RZ1T33_CDInFryer_Raw.png", "RZ1T33_CDInFryer_Ready.png", "RZ1T33_CDInFryer_Burn.png"},
       {.anchor = {0.56f, 0.65f}, .z = 0});
  effect(fryer, "RZ1T33_CDFryerOilBubbleLess.plist", oil, Steady)->restart();
  effect(fryer, "RZ1T33_CDFryerOilBubble.plist", oil, Bubbles);
  // Steam and smoke start 10 below the middle of the oil, at {93, 83}.
  steamAndSmoke(fryer, oil - Vec2{0, 10});
  part(fryer, "RZ1T33_CDFryer1.png", {.z = 2});

  // A place is the corn dog that lies there. All pictures are as large as the plate.
  Piece* plate = k.prop("RZ1T33_CDPlate0.png", {233, 150}, 5);
  // Fractions of the plate's size, one for each corn dog by index. They serve both as anchor and
  // as position, which cancel out: on a plate 200 wide, 0.27 puts the place at 54 and its anchor
  // 54 from its own left edge, so the picture covers the plate exactly. Scaling still happens
  // around the corn dog's own middle.
  const Vec2 middles[] = {{0.27f, 0.56f}, {0.5f, 0.56f}, {0.73f, 0.56f}};
  // The spots are left empty because the loop sets every position itself, relative to the plate
  // given in .on. CDPlate1 is just a start; index 2 ends up with CDPlate3.
  for (Piece* place : k.row({CornDogPlace, 3}, "RZ1T33_CDPlate1.png", {{}, {}, {}},
                            {.z = 3, .item = item::CorndogFryer, .on = plate})) {
    const Vec2 middle = middles[place->index];
    place->setPicture(format("RZ1T33_CDPlate%d.png", place->index + 1));
    place->anchor = middle;
    place->position = {plate->width() * middle.x, plate->height() * middle.y};
    // The place itself is the picture, so this child has none and only carries the tag cornDog,
    // the food that the Fryer adds.
    place->add<Piece>(1, cornDog)->visible = false;
    // The plate starts empty, so the corn dogs lying on it are hidden.
    place->visible = false;
  }
}

}  // namespace truck33
