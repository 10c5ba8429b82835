/*
 * Builds the stage of truck 34: backdrop and counters first, then the stations for churros,
 * burgers, mousse and sandwiches. Each setup function creates its stations through the Kitchen,
 * hangs pictures and effects on them and ties most of them to a row of the goods table. The tags
 * and names given to the parts are what the cooking and serving animations search for later. Parts
 * that belong only to cooking are created hidden and wait for those animations to show them.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck34/burger.h"

namespace truck34 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T34_MainBg.png");
  const Vec2 counters[] = {{568, 320}, {198, 74}, {743, 58}, {568, 320}};
  // The index serves twice: counter 0 uses Base1 with 1 as its last argument, counter 3 uses Base4
  // with 4. Those two share the point {568, 320}, so only that argument sets their order. The
  // limit of 4 must follow the length of the array.
  for (int i = 0; i < 4; ++i) k.prop(format("RZ1T34_Base%d.png", i + 1), counters[i], i + 1);
  k.prop("RZ1T34_LD_Obj0.png", {-5, 394}, 2);
  loop(part(k.playArea, "RZ1T34_LD_Obj1.png", {.at = {-183, 175}, .z = 2}), "RZ1T34_LD_Obj%d.png", 1, 2, 0.3f);
  k.prop("RZ1T34_RD_Obj1.png", {1163, 337}, 2);
}

// ---- churros

void setupChurros(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T34_ChurrosFryer0.png", {235, 80}, 7);
  k.ring(Fryer, {303, 75});
  // The oil lies 10 right of and above the middle of the fryer. Both bubble effects and the steam
  // use this one point, so they move together if it changes.
  const Vec2 middle = fryer->size().centre(), oil = middle + Vec2{10, 10};
  loop(part(fryer, "RZ1T34_ChurrosFryer1.png", {.tag = Steady, .at = {105, 97}, .z = 0}, CentreAt),
       "RZ1T34_Churros_OilAnim%d.png", 0, 10, 0.08f);
  // A z of 0 keeps the churros behind the front of the fryer, which is added below with 2, so they
  // seem to lie in it. There are only two pictures, raw and ready, and the fryer gets no smoke.
  food(fryer, {"RZ1T34_Churros_Raw.png", "RZ1T34_Churros_Ready.png"}, {.z = 0}, CentreOnCentre);
  const char* surface = "RZ1T34_Churros_OilAnim0.png";
  // Restarted at once, so the oil simmers even when nothing is cooking. The stronger effect tagged
  // Bubbles isn't started here; fryChurros() sets it off.
  effect(clipped(fryer, surface, oil), "CMNBubbleMin.plist", {}, Steady)->restart();
  effect(clipped(fryer, surface, oil, Bubbles), "RZ1T3_OilConti_Add.plist", {}, Bubbles);
  effect(fryer, "CMNSteam.plist", oil, Steam);
  part(fryer, "RZ1T34_ChurrosFryer2.png", {.z = 2}, CentreOnCentre);

  Piece* bottle = k.station(Sauce, "RZ1T34_Churros_Sauce0.png", {182, 194}, 6);
  part(bottle, "RZ1T34_Churros_Sauce1.png");
  k.needs(bottle, item::Sauce);

  const std::vector<Spot> spots = {{309, 198}, {332, 272, 0.9f}, {354, 339, 0.8f}};
  for (Piece* plate :
       k.row({ChurrosPlate, 3}, "RZ1T34_Churros_Plate0.png", spots, {.z = 6, .item = item::ChurrosFryer}))
    parts(plate, {{.files = 1, .tag = churros, .name = Grows},
                  {{2, 4}, churros},
                  {.files = 5, .tag = sauce, .anchor = {0.75f, 0.35f}}});
}

// ---- turtle burger

static void setupBuns(Kitchen& k) {
  Piece* tray = k.station(Bun, "RZ1T34_TB_BreadRaw0.png", {533, 58}, 1);
  // A pair is a range of picture numbers: {1, 2} gives BreadRaw1 and BreadRaw2, and the tray uses
  // 0 to 6 without a gap. No file pattern is passed, so the numbers go with the name of the tray's
  // own picture.
  parts(tray, {{{1, 2}}, {.files = 3, .name = Still}, {{4, 5}}, {.files = 6, .name = Still}});

  Piece* oven = k.station(BunOven, "RZ1T34_TB_BreadOven0.png", {672, 92}, 3);
  k.ring(BunOven, {731, 47});
  food(oven, {"RZ1T34_TB_BreadOven1.png", "RZ1T34_TB_BreadOven2.png"}, {.z = 0});
  effect(oven, "CMNSteam.plist", oven->size().centre() - Vec2{0, 55}, Steam, 0.8f);
  // Hidden until bakeBuns() hands it to turnOven() together with the part tagged Door.
  part(oven, "RZ1T34_BreadOvenRedIMG.png", {.tag = Glow, .at = {24, 9}, .hidden = true});
  part(oven, "RZ1T34_TB_BreadOven5.png", {}, CentreOnCentre);
  part(oven, "RZ1T34_TB_BreadOven3.png", {.tag = Door, .z = 2}, CentreOnCentre);
  part(oven, "RZ1T34_TB_BreadOven4.png", {.z = 2}, CentreOnCentre);
  k.needs(oven, item::BreadOven);

  Piece* store = k.station(BunStore, "RZ1T34_TB_BreadStorage0.png", {755, 175}, 5);
  // The pattern is spelled out because the buns are Bread0 to Bread2, while the store itself is
  // BreadStorage0. Their z of 0 keeps them behind the front of the store.
  parts(store, "RZ1T34_TB_Bread%d.png", {{.files = {0, 2}, .tag = bakedBun, .z = 0}});
  part(store, "RZ1T34_TB_BreadStorage1.png", {.name = Still});
  // Tied to the same goods row as the oven, since the store holds what the oven bakes.
  k.needs(store, item::BreadOven);
}

static void setupPans(Kitchen& k) {
  const std::vector<Spot> spots = {{461, 128}, {470, 225, 0.9f}, {478, 312, 0.8f}};
  // Ring positions are in the same coordinates as the pans and aren't derived from them, one for
  // each pan in the same order. Whoever moves a pan must move its ring as well: the first pan is
  // at {461, 128} and its ring at {494, 154}.
  k.rings(BurgerPan, {{494, 154}, {494, 251}, {501, 338}});
  for (Piece* pan : k.row({BurgerPan, 3}, "RZ1T34_TB_BurgerPan0.png", spots,
                          {.z = 7, .item = item::BurgerPan, .anchor = {0.65f, 0.3f}})) {
    // The film of oil is there from the start but hidden; fryTikki() shows it, runs its frames and
    // fades it out again.
    part(pan, "RZ1T34_Tikki_OilAnim0.png", {.tag = Oil, .at = {61, 90}, .z = 0, .hidden = true}, CentreAt)->flipX =
        true;
    // The third picture is the burnt one. That is why the pan also gets an effect tagged Smoke,
    // which the oven and the churros fryer do without.
    food(pan, {"RZ1T34_TB_TikkiInPanRaw.png", "RZ1T34_TB_TikkiInPanReady.png", "RZ1T34_TB_TikkiInPanBurn.png"},
         {.at = {27, 60}});
    // All three bubbles share one tag, so fryTikki() and coolPan() reach them together through
    // partsOf(). Another point in this list needs no change there.
    for (const Vec2 at : {Vec2{50, 106}, Vec2{83, 98}, Vec2{58, 88}})
      part(pan, "CmnFryBubble1.png", {.tag = Bubble, .at = at, .hidden = true}, CentreAt)->color = {255, 218, 149};
    const Vec2 middle = pan->size().centre();
    effect(pan, "CMNSteam.plist", middle + Vec2{0, 15}, Steam, 0.75f, 2);
    effect(pan, "CMNBurn.plist", middle, Smoke, 1, 2);
    // The highest z in the pan, so this picture covers the oil, the patty and the bubbles.
    part(pan, "RZ1T34_TB_BurgerPan1.png", {.z = 3}, CentreOnCentre);
  }
}

void setupBurger(Kitchen& k) {
  Piece* patties = k.station(Tikki, "RZ1T34_TB_TikiRaw0.png", {398, 49}, 1);
  parts(patties, {{{1, 3}}, {.files = 4, .name = Still}, {5}, {.files = 6, .name = Still}});
  k.source(Tomato, "RZ1T34_TB_BurgerTomato0.png", {715, 336}, 4, {{{1, 7}}}, item::Tomato);
  k.source(Cucumber, "RZ1T34_TB_BurgerCucumber0.png", {733, 260}, 4, {{{1, 3}}}, item::Cucumber);

  setupPans(k);
  const std::vector<Spot> spots = {{590, 181}, {589, 272, 0.9f}, {584, 352, 0.78f}};
  // The list follows the pile from the bottom: tomato, lower half, cucumber, patty, upper half.
  // The upper half starts 20 below its place because nothing lies between the halves yet, and
  // fillBun() moves it up to {0, 0} when the patty comes.
  for (Piece* plate : k.row({BurgerPlate, 3}, "RZ1T34_TB_BurgerPlate0.png", spots, {.z = 6, .item = item::BurgerPlate}))
    parts(plate, {{{1, 3}, tomato},
                  {4, bun},
                  {{5, 8}, cucumber},
                  {9, tikki},
                  {.files = 10, .tag = bun, .at = {0, -20}, .anchor = {0.5f, 0.75f}, .name = UpperHalf}});
  setupBuns(k);
}

// ---- strawberry mousse

void setupMousse(Kitchen& k) {
  Piece* blender = k.station(Mixer, "RZ1T34_Shake_Blender1.png", {107, 80}, 1);
  k.ring(Mixer, {124, 104});
  part(blender, "RZ1T34_Shake_Blender2.png");
  // blend() shows this part and swaps its picture between Blender3 and Blender3_1, as it does with
  // Blender5 for the blades. The file numbers are written out there too, so renumbering the
  // pictures means changing both places.
  part(blender, "RZ1T34_Shake_Blender3.png", {.tag = Juice, .hidden = true});
  effect(blender, "RZ1T34_StrawberryShake_Splash.plist", {60, 45}, Splash);
  part(blender, "RZ1T34_Shake_Blender4.png");
  part(blender, "RZ1T34_Shake_Blender5.png", {.tag = Blades});
  part(blender, "RZ1T34_Shake_Blender6.png");
  // Starts at its default place; blend() moves it to {40, 0}.
  part(blender, "RZ1T34_Shake_Blender7.png", {.tag = Plug});

  const std::vector<Spot> spots = {{69, 178}, {115, 256, 0.95f}, {154, 321, 0.9f}};
  // Anchors are fractions of a picture's size, and a part scales about its anchor. The mousse
  // therefore grows up from the foot of the glass, and the cream from a point at 0.7 of its own
  // height.
  const Vec2 foot{0.62f, 0.2f}, top{0.5f, 0.7f};
  // The blueberries start with picture 7, which layBlueberries() may change to 8. Picture 8 is
  // therefore not listed here as a part of its own.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T34_Shake_Glass0.png", spots, {.z = 6, .item = item::Mixer, .anchor = foot}))
    parts(glass, {{1},
                  {.files = 2, .tag = mousse, .anchor = foot},
                  {.files = 3, .tag = mousse, .anchor = foot, .name = Grows},
                  {4},
                  {.files = 5, .tag = cream, .anchor = top},
                  {.files = 6, .tag = cream, .anchor = top, .name = Grows},
                  {.files = 7, .tag = blueberry, .anchor = foot}});

  k.source(Cream, "RZ1T34_Shake_Cream0.png", {221, 273}, 5, {{{1, 2}}}, item::Cream);
  k.source(Blueberry, "RZ1T34_Shake_BlueBerry0.png", {252, 349}, 4, {{{1, 10}}, {.files = 11, .name = Still}, {12}},
           item::Blueberry);
}

// ---- spooky sandwiches

void setupSandwich(Kitchen& k) {
  k.source(Bread, "RZ1T34_SS_BreaRaw0.png", {1071, 52}, 1, {{{1, 3}}});
  k.source(Cabbage, "RZ1T34_SS_Cabbage0.png", {822, 45}, 3,
           {{.files = 1, .name = Still}, {{2, 4}}, {.files = 5, .name = Still}}, item::Cabbage);
  k.source(Grapes, "RZ1T34_SS_Grapes0.png", {934, 66}, 1, {{{1, 6}}, {.files = 7, .name = Still}}, item::Grapes);

  const std::vector<Spot> places = {{1045, 185}, {995, 268, 0.9f}, {952, 342, 0.8f}};
  // One ring for each steamer, in the order of the places above and set by hand, so both lists
  // must change together.
  k.rings(Steamer, {{1008, 160}, {973, 244}, {933, 322}});
  for (Piece* steamer : k.row({Steamer, 3}, "RZ1T34_SS_Pan0.png", places, {.z = 6, .item = item::Steamer})) {
    // Raw, ready and burnt, in that order; with a burnt state the steamer needs smoke as well as
    // steam, which the next call adds.
    food(steamer, {"RZ1T34_SS_Pan1.png", "RZ1T34_SS_Pan2.png", "RZ1T34_SS_Pan3.png"}, {}, CentreOnCentre);
    steamAndSmoke(steamer, steamer->size().centre() + Vec2{10, 0});
    // The anchor near the right edge makes the lid turn about that side like a hinge. It waits
    // hidden and turned by 50 until steamSandwich() passes it to cover().
    part(steamer, "RZ1T34_SS_Pan4.png",
         {.tag = Lid, .at = {55, 47}, .anchor = {0.95f, 0.3f}, .z = 2, .turn = 50, .hidden = true});
  }

  const std::vector<Spot> spots = {{917, 181}, {881, 265, 0.9f}, {852, 340, 0.8f}};
  // The tags name the foods a plate can show: cabbage, bread and grapes. Picture 6 has none, so a
  // search by food doesn't find it.
  for (Piece* plate :
       k.row({SandwichPlate, 3}, "RZ1T34_SS_Plate0.png", spots, {.z = 6, .item = item::SpookySandwichPlate}))
    parts(plate, {{1, cabbage}, {.files = 2, .tag = bread, .anchor = {0.45f, 0.6f}}, {{3, 5}, grapes}, {6}});
}

}  // namespace truck34
