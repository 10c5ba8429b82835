/*
 * Builds what the player sees in truck 14: the scenery, then the pieces for rolls and dip, prawns,
 * pie and float. Each setup function places stations, rows and sources, and hangs the pictures,
 * effects and hidden parts on them. The tags given here, such as Raw, Dip, Bubbles, Embers and
 * Stirrer, are how the cooking animations find these parts later, so a tag has to change in both
 * places. The order of creation matters too, because parts added later are drawn over earlier ones
 * with the same z.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck14/roll.h"

namespace truck14 {

// The pictures argument is a format with one %d, filled in from 1, so places needs one entry per
// numbered picture. The last value given to rock() grows by 0.5 per candle, 0, 0.5 and 1 for three
// of them, so that they don't swing in step.
static void candles(Kitchen& k, const char* pictures, const std::vector<Vec2>& places) {
  for (size_t i = 0; i < places.size(); ++i)
    rock(part(k.playArea, format(pictures, int(i) + 1), {.at = places[i], .anchor = {0.5f, 0.35f}}), 10, 0.6f,
         0.5f * float(i));
}

void scenery(Kitchen& k) {
  k.add<MSSprite>(0, -1, "RZ1T14_MainBg.png")->position = {568, 501};
  k.prop("RZ1T14_BasePart1.png", {568, 320}, 1);
  k.prop("RZ1T14_BasePart2.png", {569, 122}, 1);
  k.prop("RZ1T14_BasePart3.png", {548, 174}, 3);

  Piece* globe = k.prop("RZ1T14IceBall1.png", {-24, 241}, 1);
  // The snow is put inside a clipped node so that the flakes stay within the shape of the ball.
  // The second ball picture comes after it and so covers the snow.
  effect(clipped(globe, "RZ1T14IceBallClip.png", {127, 193}), "RZ1T14_SnowINBall.plist", {26, 113}, Steady)->restart();
  part(globe, "RZ1T14IceBall2.png", {}, CentreOnCentre);
  candles(k, "RZ1T14_LCandle%d.png", {{-112, 509}, {27, 441}});
  candles(k, "RZ1T14_RCandle%d.png", {{1075, 485}, {1107, 483}, {1158, 454}});
}

// ---- rolls

static void setupPans(Kitchen& k) {
  // The third value is the scale: pans farther back are drawn smaller, and a spot without it keeps
  // the default. There must be as many spots and ring positions as pans in the row, here three.
  const std::vector<Spot> spots = {{97, 150}, {146, 247, 0.9f}, {193, 333, 0.8f}};
  k.rings(RollPan, {{51, 203}, {98, 291}, {156, 376}});
  for (Piece* pan : k.row({RollPan, 3}, "RZ1T14_FryPan1.png", spots, {.z = 10, .item = item::Pan})) {
    loop(part(pan, "RZ1T14_FryPan2.png", {.tag = Steady, .at = {38, 54}}), "RZ1T14_POilFrm%d.png", 1, 16, 0.1f);
    // The two halves of a roll use alternate pictures: half 0 takes 3, 5 and 7, half 1 takes 4, 6
    // and 8. fryRoll later finds both through the Raw tag.
    for (int half : {0, 1}) {
      food(pan, {format("RZ1T14_FryPan%d.png", 3 + half), format("RZ1T14_FryPan%d.png", 5 + half),
                 format("RZ1T14_FryPan%d.png", 7 + half)});
    }
    // Clipping with the oil's own picture keeps the bubbles from spilling over the rim. The small
    // bubbles start at once; the large ones aren't started here but carry the Bubbles tag, which
    // fryRoll uses to turn them on.
    Node* oil = clipped(pan, "RZ1T14_FryPan2.png", {100, 101}, Bubbles);
    effect(oil, "CMNBubbleMin.plist", {}, Steady)->restart();
    effect(oil, "CMNBubbleMax.plist", {}, Bubbles)->positionVar = {90, 55};
    steamAndSmoke(pan, pan->size().centre(), 0.9f);
    // Added last so that it lies over the oil, the bubbles and the roll.
    part(pan, "RZ1T14_FryPan10.png");
  }
}

static void setupDip(Kitchen& k) {
  k.needs(k.prop("RZ1_T14Table.png", {289, 2}, 15), item::DeepPan);
  Piece* pot = k.station(DipPot, "RZ1_T14DeepPan1.png", {283, 75}, 15);
  k.ring(DipPot, {219, 105});
  // In these lists a pair such as {2, 3} is a range of picture numbers and .files is a single one;
  // the number replaces the one in the piece's own picture name.
  parts(pot, {{{2, 3}}, {.files = 4, .tag = Dip, .hidden = true}});
  const Vec2 surface{14, 53};
  loop(part(pot, "RZ1_T14DeepPan5.png", {.tag = Steady, .at = surface}), "RZ1_T14_WFrm%d.png", 1, 15, 0.1f);
  // Lies at the same spot as the water and hides it once the dip appears. It has to stay the last
  // part tagged Dip, because cookDip animates the last one as the moving surface.
  part(pot, "RZ1_T14DeepPan6.png", {.tag = Dip, .at = surface, .hidden = true});
  // One anchor for each of the five tomatoes, pictures 7 to 11. cookDip shrinks them to nothing,
  // and each shrinks towards its anchor, so these points decide where in the pot they vanish.
  const Vec2 middles[] = {{0.5f, 0.6f}, {0.6f, 0.7f}, {0.7f, 0.6f}, {0.3f, 0.7f}, {0.35f, 0.5f}};
  for (int i = 0; i < 5; ++i) part(pot, format("RZ1_T14DeepPan%d.png", 7 + i), {.tag = Raw, .anchor = middles[i]});
  part(pot, "RZ1_T14DeepPan12.png");
  // The anchor near the top right corner is the point the spoon turns around when it is lifted and
  // tilted.
  Piece* spoon = part(pot, "RZ1_T14DPSpoon1.png", {.tag = Spoon, .anchor = {0.9f, 0.9f}});
  // Both are children of the spoon so that they travel with it. They stay hidden until cookDip
  // raises the spoon.
  parts(spoon, {{.files = 3, .tag = SpoonFull, .hidden = true}, {.files = 4, .tag = SpoonPour, .hidden = true}});
  k.needs(pot, item::DeepPan);

  Piece* tray = k.station(DipTray, "RZ1T14_TDipStoragePlate.png", {281, 199}, 12);
  part(tray, "RZ1T14_TDipStoragePlate2.png", {}, CentreOnCentre);
  // The three bowls are the stored portions, found by the storedDip tag that the shelf rule names.
  // Their z runs 12, 10, 8, so the first bowl lies in front.
  for (int i = 0; i < 3; ++i)
    part(tray, format("RZ1T14_TDipBowl%d.png", i + 1), {.tag = storedDip, .z = 12 - 2 * i}, CentreOnCentre);
  k.needs(tray, item::DeepPan);
}

void setupRolls(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{440, 176}, {450, 263, 0.9f}, {463, 342, 0.8f}};
  // Cream and dip are created before the roll pieces and so lie beneath them.
  for (Piece* plate : k.row({RollPlate, 3}, "RZ1T14_RollPlate1.png", spots, {.z = 10, .item = item::BreadRollPlate}))
    parts(plate, {{2, cream},
                  {3, dip},
                  {.files = 4, .tag = roll, .name = Grows},
                  {.files = 5, .tag = roll, .anchor = {0.35f, 0.45f}},
                  {.files = 6, .tag = roll, .name = Grows},
                  {.files = 7, .tag = roll, .anchor = {0.2f, 0.35f}},
                  {.files = 8, .tag = roll, .name = Grows},
                  {.files = 9, .tag = roll, .anchor = {0.3f, 0.5f}}});

  k.source(Roll, "RZ1T14_RollRaw1.png", {114, 51}, 1, {{{2, 4}}});
  k.prop("RZ1T14_BGUpPart1.png", {195, 54}, 1);
  k.source(Cream, "RZ1_T14YCream1.png", {330, 322}, 6, {{.files = 2, .name = Still}, {{3, 5}}}, item::Cream);
  setupDip(k);
}

// ---- prawns

// A cold grate lies over each part of the grill that the player doesn't have yet.
static void setupGrill(Kitchen& k) {
  const Vec2 middle{739, 236};
  k.prop("RZ1T14_GrillBase.png", middle, 5);
  const std::vector<Spot> spots = {{747, 165}, {729, 250, 0.9f}, {712, 325, 0.8f}};
  k.rings(Grill, {{811, 172}, {793, 256}, {784, 333}});
  // The row also contains grills the player doesn't own yet, marked as not visible. They still
  // need their grate pictures, so the loop must not skip them.
  for (Piece* grill : k.row({Grill, 3}, "RZ1T14_GrillDummy.png", spots, {.z = 10, .item = item::Grill})) {
    // Index 0 becomes lane 1, to match the picture names. The z values are 7, 6 and 5, so nearer
    // lanes cover those behind, and even the cold grate at z + 2 stays below the grills at 10.
    const int lane = grill->index + 1, z = 8 - lane;
    k.prop(format("RZ1T14_GrillLight%d.png", lane), middle, z);
    // Only a grill the player owns glows. The light is a separate prop, so hiding the grill itself
    // would not hide it.
    if (grill->visible) flicker(k.prop(format("RZ1T14_GrillLightUP%d.png", lane), middle, z), 45, 250, 0.1f, 0.15f);
    k.prop(format("RZ1T14_GrillJali%d.png", lane), middle, z);
    if (!grill->visible)
      k.prop(format("RZ1T14_GrillJali%d.png", lane), middle + Vec2{3, 4}, z + 2)->color = {125, 140, 175};

    // For half 0 the pictures are 2 raw, 0 behind it, 4 cooked and 6 burnt; for half 1 they are 3,
    // 1, 5 and 7. The others are children of the raw picture, so when grillPrawns moves or pulses
    // that one part, the whole prawn follows.
    for (int half : {0, 1}) {
      Piece* raw = part(grill, format("RZ1T14_Grill%d.png", 2 + half), {.tag = Raw, .at = {-5, -25}});
      part(raw, format("RZ1T14_Grill%d.png", half), {.z = -1});
      part(raw, format("RZ1T14_Grill%d.png", 4 + half), {.tag = Cooked});
      part(raw, format("RZ1T14_Grill%d.png", 6 + half), {.tag = Burnt});
    }
    steamAndSmoke(grill, {70, 33}, 0.9f);
    // Two fires at the same spot, differing only in the last value. Both have the Fire tag, so
    // grillPrawns and fireOut switch them together.
    for (int side : {-1, 1}) effect(grill, "RZ1T14_GrillFire.plist", {70, 25}, Fire, 1, side);
  }
}

// Needs a format whose pictures 1 to 4 exist. The drop hangs under the body and not directly under
// the bottle, and squeeze searches in that order, so keep the nesting. Picture 4 is added after
// the drop and covers it.
static Piece* bottle(Kitchen& k, int id, const char* pictures, Vec2 at, int z) {
  Piece* bottle = k.station(id, format(pictures, 1), at, z);
  Piece* body = part(bottle, format(pictures, 2), {.tag = Body});
  part(body, format(pictures, 3), {.tag = Drop, .anchor = {0.5f, 0.42f}, .z = 0});
  part(body, format(pictures, 4), {.z = 0});
  return bottle;
}

// The number of plates must match the group of three that the kitchen rules name. Both bottles are
// tied to their own items, so sauce and mayonnaise can come in separately.
void setupPrawns(Kitchen& k) {
  setupGrill(k);
  const std::vector<Spot> spots = {{596, 170}, {592, 258, 0.9f}, {590, 336, 0.8f}};
  for (Piece* plate : k.row({PrawnPlate, 3}, "RZ1T14_PrawnPlate1.png", spots, {.z = 10, .item = item::PrawnPlate}))
    parts(plate, {{2, sauce}, {3, mayonnaise}, {{4, 5}}, {.files = 6, .tag = prawns, .name = Grows}, {{7, 8}, prawns}});

  k.source(Prawns, "RZ1T14_PrawnRaw1.png", {836, 54}, 1, {{{2, 7}}});
  k.needs(bottle(k, Sauce, "RZ1T14_PRSauce%d.png", {688, 60}, 16), item::Sauce);
  k.needs(bottle(k, Mayonnaise, "RZ1T14_PMayo%d.png", {555, 60}, 15), item::Mayo);
}

// ---- pie

void setupPie(Kitchen& k) {
  Piece* oven = k.station(Oven, "RZ1T14_Oven1.png", {1015, 97}, 1);
  k.ring(Oven, {976, 99});
  food(oven, {"RZ1T14_Oven2.png", "RZ1T14_Oven3.png"}, {.anchor = {0.45f, 0.25f}});
  effect(oven, "RZT14_OvenSteam.plist", {94, 17}, Steam);
  // The oven starts with its door open and its embers hidden. bakePie swaps the two door pictures
  // and shows the embers, so exactly one door should be visible here.
  parts(oven,
        {{.files = 5, .tag = Embers, .hidden = true}, {.files = 6, .tag = DoorClosed, .hidden = true}, {7, DoorOpen}});

  const std::vector<Spot> spots = {{903, 147}, {1004, 172}, {924, 222}};
  // The plates use the oven's item, as they have none of their own.
  for (Piece* plate : k.row({PiePlate, 3}, "RZ1T14_PiePlate1.png", spots, {.z = 15, .item = item::Oven}))
    parts(plate, {{.files = 2, .tag = pie, .name = Wobbles}, {{4, 9}, pie}});
}

// ---- the float

void setupFloat(Kitchen& k) {
  Piece* machine = k.station(FloatMachine, "RZ1T14_FloatBowl1.png", {959, 331}, 12);
  k.ring(FloatMachine, {949, 325});
  parts(machine, {{{2, 5}}});
  // Added between two calls of parts() on purpose: the moving surface has to lie over pictures 2
  // to 5 but under picture 6 and the stirrer.
  loop(part(machine, "RZ1T14_FTopFrm1.png", {.tag = Steady, .at = {64, 94}}, CentreAt), "RZ1T14_FTopFrm%d.png", 1, 16,
       0.1f);
  parts(machine, {{6}, {.files = 7, .tag = Stirrer, .anchor = {0.55f, 0.6f}}});

  // These spots have no scale, so the three glasses are the same size. Their z of 15 puts them in
  // front of the machine at 12.
  const std::vector<Spot> spots = {{840, 308}, {884, 343}, {823, 363}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T14_FloatGlass1.png", spots, {.z = 15, .item = item::Bowl}))
    parts(glass, {{.files = 2, .tag = drink, .name = Grows}, {{3, 5}, drink}});
}

}  // namespace truck14
