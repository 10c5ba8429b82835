/*
 * Places the pieces of the truck on the play area: the market with its moving decor, then the
 * punch, wrap and chicken stations with their toppings and plates. Tags link these pieces to the
 * code that moves them later. The mixer and pan parts get tags that looks.cpp searches for, and
 * the layers on a plate carry the number of the food they picture. What belongs to cooking alone,
 * such as the kiwis and the oil, starts hidden. The oven is built at the end of the chicken
 * station.
 */
#include "engine/chance.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck11/chicken.h"

namespace truck11 {

// ---- the market around it, in the wind

static Piece* tree(Kitchen& k, const std::string& picture, const Part& how) {
  Piece* piece = part(k.playArea, picture, how);
  // A new random value for each piece keeps the trees from rocking in step.
  rock(piece, 2, chance::between(1.0f, 2.0f));
  return piece;
}

static void snowmanAndCandle(Kitchen& k) {
  Piece* snowman = part(k.playArea, "RZ1T11_RDecorSnowMan0.png", {.at = {1077, 278}, .anchor = {0.84f, 1}, .z = 3});
  // Each round ends at 0, so the next one starts without a jump. One round takes 1 + 1.5 + 1 = 3.5
  // seconds.
  snowman->run(forever(sequence(rotateTo(1, -5), rotateTo(1.5f, 5), rotateTo(1, 0))));
  // These parts hang on the snowman, not on the play area, so they tilt along with him. Part 3
  // gets z -1 to lie in front of the others at -2.
  for (int i = 1; i <= 4; ++i) part(snowman, format("RZ1T11_RDecorSnowMan%d.png", i), {.z = i == 3 ? -1 : -2});

  Piece* candle = k.prop("RZ1T11_RDecorCandle0.png", {1148, 252}, 3);
  part(candle, "RZ1T11_RDecorCandle1.png", {.z = -2});
  // Fractions of the flame's picture. As the anchor is the point a flame rocks and swells about,
  // each flame needs its own, or it would drift off its wick.
  const Vec2 wicks[] = {{0.73f, 0.47f}, {0.78f, 0.2f}};
  for (int i : {0, 1}) {
    // Pictures 0 and 1 are the candle itself, so the flames start at 2.
    Piece* flame = part(candle, format("RZ1T11_RDecorCandle%d.png", i + 2), {.anchor = wicks[i], .z = -2});
    rock(flame, 2, chance::between(0.2f, 0.4f));
    pulse(flame, {-0.1f, -0.15f}, chance::between(0.2f, 0.4f));
  }
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T11_MainBG.png");
  k.prop("RZ1T11_BasePart0.png", {568, 320}, 1);
  k.prop("RZ1T11_BasePart1.png", {568, 320}, 2);

  const Vec2 left{-255, 167};
  for (int i = 0; i <= 12; ++i) tree(k, format("RZ1T11_LDecor_Tree1_%d.png", i), {.at = left, .z = 2});
  for (int i = 0; i <= 6; ++i) tree(k, format("RZ1T11_LDecor_Tree2_%d.png", i), {.at = left, .z = 3});
  for (int i = 0; i <= 5; ++i) tree(k, format("RZ1T11_LDecor_Tree3_%d.png", i), {.at = {-183, 117}, .z = 3});
  parts(k.playArea, "RZ1T11_LDecorObj%d.png", {{.files = {0, 2}, .at = left, .z = 2}});

  // One anchor for each picture, found by the picture's number. The two loops below run to 6 and
  // 4, so a new picture needs a new entry here as well as a higher bound.
  const Vec2 near[] = {{0.8f, 0}, {0.8f, 0}, {1, 0.15f}, {0.6f, 0.35f}, {0.9f, 0}, {1, 0.1f}};
  const Vec2 far[] = {{0.5f, 0.5f}, {0.7f, 0.4f}, {0.9f, 0.73f}, {0.95f, 0.15f}};
  // The 0 before %d is a fixed part of the file name, so this pattern fits single digits only: 10
  // would give 010.
  for (int i = 0; i < 6; ++i)
    tree(k, format("RZ1T11_RDecor_Tree1_0%d.png", i), {.at = {1129, -134}, .anchor = near[i], .z = 3});
  for (int i = 0; i < 4; ++i)
    tree(k, format("RZ1T11_RDecor_Tree2_0%d.png", i), {.at = {1251, 418}, .anchor = far[i], .z = 2});
  snowmanAndCandle(k);
}

// ---- kiwi punch

void setupPunch(Kitchen& k) {
  Piece* mixer = k.station(Mixer, "T11_DrinkMachine0.png", {93, -24}, 6, {0.5f, 0});
  k.ring(Mixer, {147, 121});
  parts(mixer, {{.files = 1, .z = 0}, {.files = 2, .z = 4}, {.files = {3, 5}, .z = 2}});
  // Raw fruit and finished punch share this placement, so mix() can fade one into the other
  // without a shift. Only the tag differs, and it is changed after the second part is made.
  const Part inside{.tag = Mash, .at = {33, 91}, .anchor = {0.6f, 0.38f}, .z = 0, .hidden = true};
  part(mixer, "T11_DrinkRawAnim0.png", inside);
  part(mixer, "T11_DrinkMachine_LiquidAnim0.png", inside)->tag = Blend;
  // Each pair is used twice, as a fraction of the mixer's size for the position and as the kiwi's
  // own anchor. On a mixer 200 wide, the first kiwi would sit at x = 0.5 * 200 = 100. After its
  // throw, mix() moves each kiwi to its home.
  const Vec2 heap[] = {{0.5f, 0.55f},  {0.44f, 0.48f}, {0.5f, 0.43f}, {0.65f, 0.47f},
                       {0.44f, 0.52f}, {0.33f, 0.6f},  {0.5f, 0.67f}, {0.46f, 0.6f}};
  for (int i = 0; i < 8; ++i)
    part(mixer, format("T11_DrinkMachine_Kiwi%d.png", i),
         {.tag = Kiwi,
          .at = {mixer->width() * heap[i].x, mixer->height() * heap[i].y},
          .anchor = heap[i],
          .z = 2,
          .hidden = true},
         CentreAt);

  k.source(Cherry, "T11_DrinkTopping0.png", {256, 57}, 1,
           {{.files = 1, .z = 3, .name = Still},
            {.files = {2, 3}, .z = 0},
            {.files = 4, .z = 0, .name = Still},
            {.files = 5, .z = 2, .name = Still},
            {.files = {6, 12}, .z = 0}},
           item::Cherry);

  // The third number is the scale. The glasses get smaller from spot to spot, down to 0.85, which
  // makes the row recede.
  const std::vector<Spot> spots = {{133, 223}, {174, 292, 0.9f}, {210, 360, 0.85f}};
  const Vec2 foot{0.5f, 0.2f};
  // Three of these layers share the tag punch and three more share cherry, so one food stands for
  // several pictures. A layer with another tag would no longer belong to its food.
  for (Piece* glass : k.row({Glass, 3}, "T11_DrinkGlass0.png", spots, {.z = 4, .item = item::KiwiPunchMachine}))
    parts(glass, {{.files = 1, .tag = punch, .anchor = foot, .z = 0},
                  {.files = 2, .tag = punch, .anchor = foot},
                  {.files = 3, .tag = punch, .anchor = foot, .z = 0},
                  {.files = {4, 6}, .tag = cherry, .anchor = foot, .z = 2}});
}

// ---- wraps

void setupWraps(Kitchen& k) {
  Piece* stove = k.prop("T11_WCPanStove0.png", {436, -6}, 2);
  flicker(part(stove, "T11_WCPanStoveLight.png", {.z = 0}), 150, 255, 0.3f, 0.3f);

  Piece* pan = k.station(WrapPan, "T11_WCPan0.png", {436, 32}, 6);
  k.ring(WrapPan, {364, 77});
  // Bubbles and steam both rise from the middle of the pan, so the value follows the width of its
  // picture.
  const float middle = pan->width() / 2;
  part(pan, "T11_WCPan1.png", {.z = 2});
  // Hidden until fryWraps() finds it by its tag and starts the animation.
  part(pan, "RZ1T11_WCPan_OilAnim0.png", {.tag = Oil, .at = {85, 114}, .z = 0, .hidden = true}, CentreAt);
  effect(pan, "T11Prtcl_WCPanOilBubble.plist", {middle, 110}, Bubbles, 1, 0);
  part(pan, "T11_WCInPan_ItemBack.png", {.z = 0});
  // Two wraps lie in the pan, each with a raw and a ready picture. Unlike the oven's dishes they
  // have no burnt one.
  for (int i : {0, 1}) {
    food(pan, {format("T11_WCInPan_Raw%d.png", i), format("T11_WCInPan_Ready%d.png", i)}, {.z = 0});
  }
  effect(pan, "CMNSteam.plist", {middle, 100}, Steam);

  k.source(Spinach, "T11_WCSpinach0.png", {301, 194}, 3, {{{1, 20}}}, item::Spinach);
  k.source(Mustard, "T11_WCSauce0.png", {332, 310}, 2, {{{1, 3}}}, item::MustardSauce);

  const std::vector<Spot> spots = {{448, 178}, {455, 260, 0.9f}, {463, 331, 0.8f}};
  // The two layers tagged wrap match the two wraps in the pan. Spinach is spread over seven
  // pictures, 4 to 10, of which only the first is named Grows.
  for (Piece* plate : k.row({WrapPlate, 3}, "T11_WCPlate0.png", spots, {.z = 4, .item = item::WrappedChickenPan}))
    parts(plate, {{.files = 1, .tag = wrap, .anchor = {0.65f, 0.75f}},
                  {.files = 2, .tag = wrap, .anchor = {0.46f, 0.56f}},
                  {.files = 3, .tag = mustard, .anchor = {0.3f, 0.46f}},
                  {.files = 4, .tag = spinach, .z = 0, .name = Grows},
                  {.files = {5, 10}, .tag = spinach, .z = 0}});
}

// ---- chicken

void setupChicken(Kitchen& k) {
  // Chicken is the only source here set up without an item row. It is also the only topping that
  // newItems in kitchen.cpp leaves out.
  k.source(Chicken, "T11_ChickenRaw0.png", {612, 73}, 6, {{{1, 4}}});
  k.source(Dip, "T11_ChickenSauce0.png", {782, 58}, 6, {{{1, 3}}}, item::BrownDip);
  k.source(Fries, "T11_ChickenFries0.png", {777, 175}, 4,
           {{.files = 1, .z = 0, .name = Still},
            {.files = 2, .z = 2, .name = Still},
            {.files = {3, 7}, .z = 0},
            {.files = {8, 9}, .z = 2}},
           item::Fries);
  k.source(Rice, "T11_ChickenRice0.png", {757, 261}, 3, {{{1, 4}}}, item::Rice);
  k.source(Beans, "T11_ChickenBeans0.png", {733, 333}, 2, {{{1, 4}}}, item::Beans);

  const std::vector<Spot> spots = {{620, 185}, {620, 272, 0.9f}, {610, 350, 0.8f}};
  for (Piece* plate : k.row({ChickenPlate, 3}, "T11_ChickenPlate0.png", spots, {.z = 4, .item = item::ChickenPlate})) {
    // At z 3 this part of the plate lies over the rice and beans, which are at 0. furnishPlace()
    // in oven.cpp puts the same picture at the same height, so a dish keeps its look when it moves
    // to the oven.
    part(plate, "T11_ChickenPlate1.png", {.z = 3}, CentreOnCentre);
    parts(plate, {{.files = 2, .tag = chicken, .anchor = {0.7f, 0.41f}},
                  {.files = 3, .tag = dip, .anchor = {0.47f, 0.66f}},
                  {.files = 4, .tag = rice, .anchor = {0.31f, 0.49f}, .z = 0},
                  {{5, 9}, fries},
                  {.files = 10, .tag = beans, .anchor = {0.49f, 0.7f}, .z = 0}});
  }
  // The oven takes its dishes from the plates above, as bakedIn in kitchen.cpp says, so it is set
  // up with them.
  setupOven(k);
}

}  // namespace truck11
