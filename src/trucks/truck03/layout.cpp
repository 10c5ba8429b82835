/*
 * Builds the picture of truck 3: trees and lamps on both sides, then the punch, potato, pastry and
 * steak corners. Each setup function places its stations and rows through the Kitchen and hangs
 * tagged parts on them, many of them hidden at first. Spots, rings and roots are separate lists
 * joined by index, so they must agree in length and order. Locked ovens get fewer parts than the
 * others, which code working on the oven row has to allow for.
 */
#include "engine/chance.h"
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck03/steak.h"

namespace truck3 {

// ---- trees and a lamp on both sides, in the wind

static void trees(Kitchen& k, Vec2 at, const std::vector<Vec2>& roots, bool mirrored) {
  for (int i = 0; i < 4; ++i) {
    // The four pictures share one position and differ in their anchor, so roots must hold at least
    // four entries. The first two trees get z 1 and the last two z 2.
    Piece* tree =
        part(k.playArea, format("RZ1T3_DC_Tree%d.png", i + 1), {.at = at, .anchor = roots[i], .z = i < 2 ? 1 : 2});
    tree->flipX = mirrored;
    // The first tree stands still. The others get 0.07, 0.14 and 0.21, so that they don't all move
    // alike.
    if (i > 0) rock(tree, 1, 0.7f, 0.07f * float(i));
  }
}

static void lamp(Kitchen& k, Vec2 at, Vec2 hook, Vec2 socket, bool mirrored) {
  Piece* lamp = k.prop("RZ1T3_DC_Lamp1.png", at, 1);
  // The anchor is the point a piece turns about, so it is put at the hook before the rocking
  // starts.
  lamp->anchor = hook;
  rock(lamp, 1, 0.7f, 0.07f);
  flicker(part(lamp, "RZ1T3_DC_Lamp2.png", {.z = -1}), 180, 255, 2, 3);
  Piece* bulb = part(lamp, "RZ1T3_DC_Lamp3.png", {.anchor = socket});
  // Drawn afresh for each lamp, so the two bulbs drift out of step. One round is three moves and
  // two waits: at 0.22 seconds that makes 0.86.
  const float time = chance::between(0.21f, 0.23f);
  bulb->run(forever(sequence(together(rotateTo(time, 2), scaleTo(time, 0.9f)), wait(0.1f),
                             together(rotateTo(time, -2), scaleTo(time, 1)), wait(0.1f), rotateTo(time, 0))));
  part(lamp, "RZ1T3_DC_Lamp4.png");
  lamp->flipX = mirrored;
  // The flip doesn't reach the children by itself. This comes after the last part is added, since
  // a part added later would stay unmirrored.
  for (Node* child : lamp->children()) static_cast<Piece*>(child)->flipX = mirrored;
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T3_MainBg.png");
  for (int i : {1, 2}) k.prop(format("RZ1T3_Base%d.png", i), {568, 320}, i);
  loop(k.prop("RZ1T3_LD_Light1.png", {-30, 124}, 1), "RZ1T3_LD_Light%d.png", 1, 2, 0.5f);
  trees(k, {-341, 164}, {{0.5f, 0.5f}, {0.85f, 0.55f}, {0.5f, 0.5f}, {0.5f, 0.9f}}, true);
  lamp(k, {-87, 545}, {0.6f, 0.85f}, {0.64f, 0.56f}, true);
  loop(k.prop("RZ1T3_RD_Light1.png", {1196, 93}, 1), "RZ1T3_RD_Light%d.png", 1, 2, 0.5f);
  trees(k, {1045, 164}, {{0.5f, 0.5f}, {0.25f, 0.55f}, {0.6f, 0.5f}, {0.5f, 0.9f}}, false);
  lamp(k, {1214, 545}, {0.4f, 0.85f}, {0.35f, 0.56f}, false);
}

// ---- punch

void setupPunch(Kitchen& k) {
  Piece* pot = k.station(PunchPot, "RZ1T3_CP_Pot1.png", {999, 305}, 5);
  k.ring(PunchPot, {937, 294});
  steady(pot, "RZ1T3_CP_DrinkAnim%d.png", 30, {36, 74}, CornerOnCorner, 1);
  parts(pot, {{.files = 3, .tag = Stirrer, .anchor = {0.6f, 0.75f}}, {4}});
  // The ladle and the two pictures on it are hidden separately, so showing the ladle alone doesn't
  // bring out the other two.
  Piece* ladle = part(pot, "RZ1T3_CP_ActionSpoon.png", {.tag = Ladle, .at = {67, 102}, .hidden = true});
  part(ladle, "RZ1T3_CP_ActionSPoonPart1.png", {.at = {12, 11}, .anchor = {0.5f, 0}, .turn = -35, .hidden = true});
  part(ladle, "RZ1T3_CP_ActionSPoonPart2.png", {.at = {14, -53}, .anchor = {0.5f, 1}, .turn = -35, .hidden = true});

  const std::vector<Spot> spots = {{858, 239}, {770, 254}, {821, 315}};
  // The parts that grow use this low anchor in place of the default, so they spread upwards from
  // near the bottom of the glass.
  const Vec2 bottom{0.35f, 0.3f};
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T3_CP_Glass1.png", spots, {.z = 6, .item = item::DrinkPot, .anchor = {0.3f, 0.2f}}))
    parts(glass, {{.files = {2, 3}, .tag = punch, .anchor = bottom, .name = Grows},
                  {{4, 6}, punch},
                  {.files = 7, .tag = punch, .anchor = bottom, .name = Grows},
                  {{8, 9}, punch}});
}

// ---- potatoes

void setupPotatoes(Kitchen& k) {
  k.prop("RZ1T3_PS_FryerBack.png", {416, 9}, 7);
  Piece* fryer = k.station(Fryer, "RZ1T3_PS_Fryer1.png", {293, 14}, 6);
  k.ring(Fryer, {228, 31});
  const Vec2 middle = fryer->size().centre() + Vec2{0, 35};
  steady(fryer, "RZ1T3_Fryer_OilAnim%d.png", 10, {12, 105}, CornerOnCorner, 1);
  // Three portions, each a raw picture with its cooked one as a child. All three share the tags
  // Raw and Cooked, so a change of state has to reach every portion and not stop at the first
  // match.
  for (Vec2 at : {Vec2{55, 141}, Vec2{23, 113}, Vec2{68, 107}})
    part(part(fryer, "RZ1T3_PS_Fryer3.png", {.tag = Raw, .at = at}), "RZ1T3_PS_Fryer4.png", {.tag = Cooked});
  part(fryer, "RZ1T3_Fryer_OilUp.png", {.tag = Splash, .at = {18, 101}, .hidden = true});
  // The bubbles hang in a node clipped to the shape of the oil, which keeps them from showing
  // outside it. Node and effect carry the same tag.
  Node* oil = clipped(fryer, "RZ1T3_Fryer_OilAnim0.png", middle, Bubbles);
  effect(oil, "RZ1T3_OilConti_Add.plist", {}, Bubbles);
  parts(fryer, {{{6, 7}}});
  effect(fryer, "CMNSteam.plist", middle, Steam, 1, 2);

  const std::vector<Spot> spots = {{455, 32}, {399, 10}, {511, 10}};
  for (Piece* cup :
       k.row({Cup, 3}, "RZ1T3_SP_Plate1.png", spots, {.z = 10, .item = item::Fryer, .anchor = {0.4f, 0}, .zStep = 1}))
    parts(cup, {{{2, 4}, potato}, {5}});
}

// ---- pastry

static void setupOvens(Kitchen& k) {
  Piece* back = k.prop("RZ1T3_Puff_OvenBack.png", {158, 257}, 1);
  k.prop("RZ1T3_Puff_OvenGlow.png", {158, 257}, 1);
  const std::vector<Spot> spots = {{176, 137}, {159, 222}, {140, 309}};
  const std::vector<Vec2> rings = {{106, 116}, {86, 211}, {70, 298}};
  for (Piece* oven :
       k.row({Oven, 3}, "RZ1T3_Puff_OvenDoor1.png", spots, {.z = 1, .item = item::PuffOven, .zStep = 0})) {
    // Added before the check for a locked oven, so the back is complete in either case.
    part(back, format("RZ1T3_Puff_OvenUp%d.png", oven->index + 1));
    // This must be tested before visible is set, as it is what marks the oven as locked here. A
    // locked oven then shows only the padlock: continue skips the ring, the food, the glow and the
    // steam, so looking for those parts on it finds nothing.
    if (!oven->visible) {
      oven->visible = true;  // a locked one shows its padlock
      oven->setPicture("RZ1T3_Puff_OvenLock.png");
      continue;
    }
    // Rings are made one by one, by the oven's own number, because a locked oven must not get one.
    // The list is still indexed by oven, so skipping one doesn't shift the others.
    k.ring(oven->identity, rings[oven->index]);
    food(oven, {"RZ1T3_Puff_OvenItem1.png", "RZ1T3_Puff_OvenItem2.png", "RZ1T3_Puff_OvenItem3.png"},
         {.at = {39, 13}, .z = -1});
    part(oven, "RZ1T3_Puff_OvenRedImg.png", {.tag = Embers, .z = -1, .hidden = true}, CentreOnCentre);
    steamAndSmoke(oven, oven->size().centre() - Vec2{0, 5}, 0.6f);
  }
}

void setupPastry(Kitchen& k) {
  setupOvens(k);
  const std::vector<Spot> spots = {{493, 167}, {501, 257, 0.9f}, {509, 336, 0.8f}};
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T3_Puff_Plate1.png", spots, {.z = 9, .item = item::PuffPastryPlate}))
    parts(plate, {{2, pastry}, {.files = 3, .tag = cream, .anchor = {0.45f, 0.7f}}, {{4, 10}, strawberry}});

  Piece* board = k.station(Dough, "RZ1T3_Puff_DoughRaw1.png", {127, 40}, 2);
  parts(board, {{{2, 3}},
                {.files = 5, .tag = Lump, .anchor = {0.4f, 0.45f}},
                {.files = 6, .tag = Lump, .anchor = {0.6f, 0.5f}},
                {.files = 7, .tag = Flour, .anchor = {0.65f, 0.55f}, .hidden = true}});
  // The puff shares the tag Flour with the hidden picture above, so a lookup by that tag has two
  // candidates. Its duration is cut to half a second, which makes it a short burst instead of
  // lasting steam.
  effect(board, "CMNSteam.plist", board->size().centre() + Vec2{20, -20}, Flour, 0.7f)->duration = 0.5f;
  part(board, "RZ1T3_Puff_DoughRaw8.png", {.tag = Pin, .anchor = {0.8f, 0.75f}, .hidden = true});

  k.source(Cream, "RZ1T3_Puff_Cream1.png", {324, 193}, 6, {{{2, 5}}}, item::Cream);
  k.source(Strawberry, "RZ1T3_Puff_Strawberry1.png", {353, 312}, 5,
           {{{2, 8}}, {.files = 9, .name = Still}, {{10, 16}}, {.files = 17, .name = Still}}, item::Strawberry);
}

// ---- steak

static void setupPans(Kitchen& k) {
  // The pans run from right to left, 132 apart, so index 0 is the rightmost. The rings below
  // follow the same order.
  const std::vector<Spot> spots = {{915, 3}, {783, 3}, {651, 3}};
  k.rings(SteakPan, {{940, 31}, {808, 31}, {670, 31}});
  for (Piece* pan :
       k.row({SteakPan, 3}, "RZ1T3_Steak_Pan1.png", spots, {.z = 9, .item = item::MeatPan, .anchor = {0.7f, 0.3f}})) {
    // The oil, the bubbles and the food are added before the second pan picture, and the steam
    // after it.
    part(pan, "RZ1T3_FryPan_OilAnim0.png", {.tag = Oil, .at = {16, 61}, .hidden = true});
    effect(pan, "RZ1_BubbleMin.plist", {60, 90}, Bubbles, 0.6f);
    food(pan, {"RZ1T3_Steak_PanRaw.png", "RZ1T3_Steak_PanReady.png", "RZ1T3_Steak_PanBurn.png"},
         {.anchor = {0.5f, 0.7f}});
    part(pan, "RZ1T3_Steak_Pan2.png");
    steamAndSmoke(pan, {60, 100}, 0.7f);
  }
}

void setupSteak(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{660, 159}, {648, 252, 0.9f}, {640, 334, 0.75f}};
  // Chutney and fries have their own tags and neither part hangs on the other, so a plate can show
  // one without the other, as the dishes require.
  for (Piece* plate : k.row({SteakPlate, 3}, "RZ1T3_Steak_Plate1.png", spots, {.z = 6, .item = item::BeefSteakPlate}))
    parts(plate, {{2, steak}, {.files = 3, .tag = chutney, .anchor = {0.25f, 0.7f}}, {{4, 12}, fries}});

  k.source(Meat, "RZ1T3_GS_MeatRaw1.png", {1025, 46}, 1, {{{2, 3}}});
  k.source(Chutney, "RZ1T3_Steak_SauceStorage1.png", {840, 168}, 6,
           {{2}, {.files = 3, .tag = Spoon, .anchor = {0.7f, 0.5f}}, {.files = {4, 5}, .name = Still}, {6}},
           item::Chutney);
  k.source(Fries, "RZ1T3_Steak_FriesStorage1.png", {999, 159}, 6, {{{2, 11}}, {.files = 12, .name = Still}, {{13, 14}}},
           item::FrenchFries);
}

}  // namespace truck3
