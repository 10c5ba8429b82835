/*
 * Builds the visible kitchen by handing picture names, places, layers and tags to Kitchen: first
 * the scenery, then stations, sources and rows of plates for each kind of food. Parts that change
 * during cooking are created here once, some of them hidden, and looks.cpp later finds them by tag
 * to show, fade or scale them. Tags and nesting are therefore shared knowledge between the two
 * files. Ids name the pieces, while the item:: values link them to rows of the table; the two
 * numberings differ even where the names match.
 */
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck17/ham.h"

namespace truck17 {

// Stacks the flame on the wax as its part, so it stays with the candle wherever that is placed.
// The times for rocking and pulsing are drawn afresh on each call, which keeps the two candles of
// the scenery from moving in step.
static void candle(Kitchen& k, Vec2 at) {
  Piece* wax = k.prop("RZ1T17_BGCandle0.png", at, 3);
  parts(wax, {{{1, 2}}});
  Piece* flame = part(wax, "RZ1T17_BGCandle3.png", {.anchor = {0.31f, 0.72f}});
  rock(flame, 2, chance::between(0.2f, 0.4f));
  pulse(flame, {-0.1f, -0.15f}, chance::between(0.2f, 0.4f));
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T17_MainBG.png");
  // One index gives both the picture and its layer: BasePart0 goes to layer 1, BasePart1 to 2 and
  // BasePart2 to 3, all at the same point.
  for (int i : {0, 1, 2}) k.prop(format("RZ1T17_BasePart%d.png", i), {568, 320}, i + 1);
  parts(k.prop("RZ1T17_BgLeftDecor0.png", {-24, 377}, 3), {{{1, 9}}});
  candle(k, {-116, 208});
  candle(k, {-40, 208});
}

// ---- watermelon juice

void setupDrink(Kitchen& k) {
  // The machine is built in layers: pulp and juice at 0, melon pieces at 2 and DrinkMachine1 at 4.
  // Pulp, juice and melon start hidden and stay so until fillGlass shows them.
  Piece* juicer = k.station(Juicer, "RZ1T17_DrinkMachine0.png", {94, 0}, 7, {0.5f, 0});
  part(juicer, "RZ1T17_DrinkMachine1.png", {.z = 4});
  part(juicer, "RZ1T17_DrinkMachine2.png", {.z = 0});
  const Vec2 middle{0.6f, 0.38f};
  part(juicer, "RZ1T17_DrinkRawAnim0.png", {.tag = Pulp, .at = {34, 68}, .anchor = middle, .z = 0, .hidden = true},
       CentreAt);
  part(juicer, "RZ1T17_DrinkMachine_LiquidAnim0.png",
       {.tag = Juice, .at = {23, 61}, .anchor = middle, .z = 0, .hidden = true}, CentreAt);
  // One fraction per melon picture, used twice below: times the machine's size it is the place,
  // and by itself it is the anchor. On a machine 200 wide, 0.39 gives x = 78. The loop reads
  // exactly seven entries and seven pictures, so the list, the limit and the files must grow
  // together.
  const Vec2 places[] = {{0.39f, 0.53f}, {0.58f, 0.61f}, {0.47f, 0.4f}, {0.55f, 0.47f},
                         {0.64f, 0.56f}, {0.7f, 0.45f},  {0.45f, 0.61f}};
  for (int i = 0; i < 7; ++i)
    part(juicer, format("RZ1T17_DrinkMachine_Watermelon%d.png", i),
         {.tag = Melon,
          .at = {juicer->width() * places[i].x, juicer->height() * places[i].y},
          .anchor = places[i],
          .z = 2,
          .hidden = true},
         CentreAt);

  const std::vector<Spot> spots = {{117, 230}, {153, 291, 0.9f}, {185, 350, 0.85f}};
  // Three ring places for three glasses, in the same order as the spots above.
  k.rings(Glass, {{107, 236}, {146, 306}, {185, 364}});
  // The glasses are tied to the WatermelonMixture row of the table, whereas the dish lists
  // WatermelonJuice; the two rows hold different numbers. All juice pictures carry the same tag,
  // so the drink can be handled as one food although it is made of several files.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T17_DrinkGlass0.png", spots, {.z = 5, .item = item::WatermelonMixture})) {
    parts(glass, {{.files = 1, .tag = juice, .anchor = {0.65f, 0.2f}, .name = Grows},
                  {.files = {2, 4}, .tag = juice, .anchor = {0.65f, 0.2f}}});
  }
}

// ---- soup

void setupSoup(Kitchen& k) {
  k.prop("RZ1T17_SoupPotStove.png", {1013, -32}, 3);
  Piece* pot = k.station(SoupPot, "RZ1T17_SoupPot0.png", {1021, 52}, 7);
  k.ring(SoupPot, {970, 70});
  // Raw and ready soup lie on the same point, with the ready one hidden, so boilSoup can fade one
  // into the other without a jump. The steam is set 30 lower, at {83, 85}.
  const Vec2 surface{83, 115};
  part(pot, "RZ1T17_SoupRaw_Anim0.png", {.tag = Broth, .at = surface, .z = 0}, CentreAt);
  part(pot, "RZ1T17_SoupReady_Anim0.png", {.tag = ReadySoup, .at = surface, .z = 0, .hidden = true}, CentreAt);
  effect(pot, "CMNSteam.plist", surface - Vec2{0, 30}, Steam);
  // Layer 2 puts these pot pictures above both soups, which are at 0.
  parts(pot, {{.files = {1, 2}, .z = 2}});

  const std::vector<Spot> spots = {{1041, 194}, {998, 272, 0.9f}, {957, 340, 0.8f}};
  // As with the glasses, the row used here is not the one the dish names: bowls go by SoupPot, and
  // the soup dish lists SoupBowl.
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T17_SoupPlate0.png", spots, {.z = 5, .item = item::SoupPot}))
    parts(bowl, {{.files = 1, .tag = soup, .anchor = {0.65f, 0.15f}, .name = Grows},
                 {.files = {2, 11}, .tag = soup, .anchor = {0.65f, 0.15f}}});
}

// ---- glazed ham

static void setupToppings(Kitchen& k) {
  // Made by hand as a station because one of its parts is a running animation. The sources below
  // take their table row as the last argument, so this pot needs the separate call to k.needs for
  // its link to item::Rice.
  Piece* pot = k.station(Rice, "RZ1T17_GHRice0.png", {436, 54}, 7);
  part(pot, "RZ1T17_GHRice1.png", {.z = 0, .name = Still});
  loop(part(pot, "RZ1T17_GHRiceAnim0.png", {.at = {56, 85}}, CentreAt), "RZ1T17_GHRiceAnim%d.png", 0, 15, 0.05f);
  parts(pot, {{.files = {2, 3}, .z = 2, .name = Still}});
  k.needs(pot, item::Rice);

  // The files are listed out of number order on purpose of layering: picture 2 is given layer 2,
  // above the range 3 to 6. The fig source does the same with its picture 1.
  k.source(Avocado, "RZ1T17_GHAvocado0.png", {581, 49}, 2,
           {{.files = 1, .name = Still}, {{3, 6}}, {.files = 2, .z = 2, .name = Still}}, item::Avocado);
  k.source(Fig, "RZ1T17_GHFig0.png", {405, 188}, 4, {{{2, 8}}, {.files = 1, .z = 2, .name = Still}}, item::Fig);
  k.source(Sauce, "RZ1T17_GHSauce0.png", {437, 312}, 3, {{.files = {1, 3}, .name = Still}}, item::Chutney);
}

// Builds three grills, of which those not owned get just a lock picture. Such a grill has no part
// tagged Raw, Cooked or Burnt, so the cooking animation can't be used on it.
static void setupGrills(Kitchen& k) {
  const std::vector<Spot> places = {{248, 173}, {278, 252, 0.9f}, {306, 325, 0.8f}};
  k.rings(Grill, {{208, 183}, {247, 270}, {271, 339}});
  for (Piece* grill : k.row({Grill, 3}, "Rz1T17_GHGrillFire0.png", places, {.z = 5, .item = item::Grill})) {
    if (!grill->owned()) {
      part(grill, "Rz1T17_GHGrillLock.png");
      // Set explicitly so that the locked place is seen; the loop then skips fire, meat and smoke
      // for it.
      grill->visible = true;
      continue;
    }
    flicker(part(grill, "Rz1T17_GHGrillFire1.png", {.tag = Steady}), 0, 255, 0.3f, 0.3f);
    const Vec2 middle = grill->size().centre();
    for (const char* flames : {"RZ1T17_GHGrillFire.plist", "RZ1T17_GHGrillFire2.plist"}) {
      // The flames follow the grill's own scale, less 0.1: a grill at 0.9 gets flames at 0.8.
      // Restarting after the rotation is set makes the fire begin anew at the new angle.
      ParticleSystem* fire = effect(grill, flames, middle + Vec2{3, 2}, Steady, grill->scale.x - 0.1f);
      fire->rotation = 20;
      fire->restart();
    }
    part(grill, "Rz1T17_GHGrill.png");
    // The Raw tag is on the backing picture that holds the other meat pictures, not on the raw
    // picture itself. Scaling or hiding this one part therefore acts on the whole piece of meat,
    // while Cooked and Burnt can be reached separately inside it.
    Piece* meat = part(grill, "Rz1T17_GHInGrill_ItemBack.png", {.tag = Raw, .at = {0, 10}}, CentreOnCentre);
    part(meat, "Rz1T17_GHInGrill_Raw.png");
    part(meat, "Rz1T17_GHInGrill_Ready.png", {.tag = Cooked});
    part(meat, "Rz1T17_GHInGrill_Burn.png", {.tag = Burnt});
    steamAndSmoke(grill, middle - Vec2{0, 10});
  }
}

void setupHam(Kitchen& k) {
  k.source(Ham, "RZ1T17_GHRaw0.png", {284, 40}, 7, {{{1, 4}}});
  setupToppings(k);
  setupGrills(k);
  const std::vector<Spot> spots = {{567, 163}, {568, 260, 0.9f}, {567, 345, 0.8f}};
  // Each topping has its own tag and anchor, except that fig and avocado share the place {0.32,
  // 0.35}. That works because no dish in the table has both; a dish with both would draw them over
  // each other.
  for (Piece* plate : k.row({HamPlate, 3}, "RZ1T17_GHPlate0.png", spots, {.z = 5, .item = item::GlazedHamPlate}))
    parts(plate, {{.files = 1, .z = 2},
                  {.files = 2, .tag = ham, .anchor = {0.7f, 0.62f}},
                  {.files = 3, .tag = sauce, .anchor = {0.36f, 0.58f}},
                  {.files = 4, .tag = rice, .anchor = {0.59f, 0.33f}},
                  {.files = 5, .tag = fig, .anchor = {0.32f, 0.35f}},
                  {.files = 6, .tag = avocado, .anchor = {0.32f, 0.35f}}});
}

// ---- christmas eclairs

static void setupOven(Kitchen& k) {
  // Two pictures carry the Lamp tag, one at layer 0 and one at 2, so light falls on both sides of
  // what lies between; both start hidden. The front and the door are at 3. The door starts with
  // its open picture, and bakeEclairs swaps the picture on that same part.
  Piece* oven = k.station(EclairOven, "RZ1T17_CEOven0.png", {780, 48}, 1);
  k.ring(EclairOven, {711, 53});
  part(oven, "RZ1T17_CEOvenLight0.png", {.tag = Lamp, .z = 0, .hidden = true}, CentreOnCentre);
  // Built like the meat on the grill: the part tagged Raw holds the rest, so the tray and its
  // eclairs move and scale together.
  Piece* tray = part(oven, "RZ1T17_CEOvenPlate0.png", {.tag = Raw, .at = {83, 41}}, CentreAt);
  part(tray, "RZ1T17_CEOvenPlate1.png", {}, CentreOnCentre);
  part(tray, "RZ1T17_CEOvenPlate2.png", {.tag = Cooked}, CentreOnCentre);
  part(tray, "RZ1T17_CEOvenPlate3.png", {.tag = Burnt}, CentreOnCentre);
  part(oven, "RZ1T17_CEOvenLight1.png", {.tag = Lamp, .z = 2, .hidden = true}, CentreOnCentre);
  effect(oven, "CMNSteam.plist", {83, 31}, Steam, 1, 2);
  part(oven, "RZ1T17_CEOven1.png", {.z = 3}, CentreOnCentre);
  part(oven, "RZ1T17_CEOvenDoor_Open.png", {.tag = Door, .z = 3}, CentreOnCentre);
}

void setupEclair(Kitchen& k) {
  setupOven(k);
  // The three stored eclairs share one tag but have separate anchors, matching their different
  // places on the tray.
  k.source(EclairTray, "RZ1T17_CEStorage0.png", {730, 154}, 6,
           {{.files = 1, .tag = storedEclair, .anchor = {0.71f, 0.63f}},
            {.files = 2, .tag = storedEclair, .anchor = {0.47f, 0.5f}},
            {.files = 3, .tag = storedEclair, .anchor = {0.23f, 0.35f}}},
           item::EclairStorage);
  k.source(Candy, "RZ1T17_CECandy0.png", {717, 243}, 5, {{.files = {1, 2}, .name = Still}, {{3, 7}}}, item::Candy);
  k.source(Macaron, "RZ1T17_CEMacron0.png", {699, 329}, 3,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 1, .z = 2, .name = Still}}, item::Macaron);

  const std::vector<Spot> spots = {{886, 166}, {851, 256, 0.9f}, {818, 340, 0.8f}};
  // Layers interleave the plate's own pictures with the food. From back to front they are candy 0,
  // picture 1 at 2, macaron 3, picture 2 at 4, eclair 5 and picture 3 at 6. Changing one layer can
  // put a topping in front of the eclair or behind the wrong paper.
  for (Piece* plate :
       k.row({EclairPlate, 3}, "RZ1T17_CEPlate0.png", spots, {.z = 6, .item = item::ChristmasEclairPlate}))
    parts(plate, {{.files = 1, .z = 2},
                  {.files = 2, .z = 4},
                  {.files = 3, .z = 6},
                  {.files = {4, 5}, .tag = candy, .z = 0},
                  {.files = {6, 7}, .tag = macaron, .z = 3},
                  {.files = 8, .tag = eclair, .anchor = {0.22f, 0.55f}, .z = 5}});
}

}  // namespace truck17
