/*
 * Builds the kitchen of truck 13: scenery first, then one function for each line of dishes, with
 * helpers for the fryers, pans and boilers. Rows follow one pattern: a list of spots makes the
 * pieces, and a loop fits each with oil or water, food, steam and a front picture, in that order
 * from back to front. Pieces that only matter during work start hidden or at zero and wait under
 * their tags to be animated. Where a row has a list of rings, it is read by the piece's index and
 * must be as long as the list of spots.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck13/bento.h"

namespace truck13 {

// Base2 and Base3 have z 2 and 3, so the pastry oven, placed at z 1, stays beneath them.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T13_MainBg.png");
  k.prop("RZ1T13_Base1.png", {568, 320}, 1);
  k.prop("RZ1T13_Base2.png", {372, 79}, 2);
  k.prop("RZ1T13_Base3.png", {568, 320}, 3);
}

// ---- martini

void setupMartini(Kitchen& k) {
  Piece* mixer = k.station(Mixer, "RZ1T13_MM_Machine1.png", {140, 363}, 5);
  k.ring(Mixer, {171, 404});
  Node* jug = clipped(mixer, "RZ1T13_MM_Drink0.png", {97, 105}, Jug);
  // The clip and the picture inside it both carry the tag Jug, one level apart: the mixer's Jug is
  // the clip, and the drink is the Jug within that. The drink starts hidden, 45 below the clip's
  // own origin.
  part(jug, "RZ1T13_MM_Drink0.png", {.tag = Jug, .at = {10, -45}, .hidden = true}, CentreAt);
  // The stream starts at scale 0 and not hidden, so making it visible is not enough; it has to be
  // scaled up.
  part(mixer, "RZ1T13_MM_DrinkPour0.png", {.tag = Stream, .at = {76, 61}, .anchor = {0.1f, 0.9f}})->scale = 0;
  parts(mixer, {{3}, {.files = 4, .tag = Lid, .anchor = {0.4f, 0.04f}}});
  // The foam has the same anchor as the lid, so both turn or stretch around the same point. Its
  // bubbles are restarted right here and run from the start, while the foam itself waits at
  // opacity 0.
  Piece* foam = part(mixer, "RZ1T13_MM_Machine5.png", {.tag = Foam, .anchor = {0.4f, 0.04f}});
  foam->opacity = 0;
  effect(clipped(foam, "RZ1T13_MM_Machine5.png", foam->size().centre()), "RZ1T2_Smoothie_bubble.plist", {-16, -99},
         Steady)
      ->restart();
  part(mixer, "RZ1T13_MM_Machine7.png");
  part(mixer, "RZ1T13_MM_TankPipe0.png", {.tag = Pipe, .at = {14, 114}});

  const std::vector<Spot> spots = {{190, 231}, {248, 259, 0.98f}, {270, 313, 0.95f}};
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T13_MM_Glass1.png", spots, {.z = 8, .item = item::MartiniMaker, .anchor = {0.65f, 0.1f}}))
    parts(glass, {{.files = 2, .tag = martini, .name = Grows}, {3}, {4, martini}});
}

// ---- pastry

void setupPastry(Kitchen& k) {
  Piece* oven = k.station(PastryOven, "RZ1T13_Pastry_Oven1.png", {142, 75}, 1);
  k.ring(PastryOven, {200, 31});
  part(oven, "RZ1T13_Pastry_OvenBackRed.png", {.tag = Heat, .hidden = true}, CentreOnCentre);
  // The baked pastry is a child of the raw one, so it follows the raw piece and has to be looked
  // up through it, not directly in the oven.
  part(part(oven, "RZ1T13_Pastry_Oven2.png", {.tag = Raw}), "RZ1T13_Pastry_Ready.png", {.tag = Cooked});
  effect(oven, "CMNSteam.plist", oven->size().centre() + Vec2{10, -45}, Steam, 0.8f);
  // The embers are added after the pastry and the heat before it, so the red glow lies both behind
  // and in front of the food. Both stay hidden until the oven works.
  part(oven, "RZ1T13_Pastry_OvenRedIMG.png", {.tag = Embers, .hidden = true}, CentreOnCentre);
  parts(oven, {{3}, {4, Door}});
  k.prop("RZ1T13_Pastry_OvenUp.png", {136, 64}, 6);

  k.prop("RZ1T13_Pastry_BasePlate.png", {129, 167}, 7);
  const std::vector<Spot> spots = {{181, 177}, {117, 177}, {51, 177}};
  // The plates are tied to the oven's item, not to PastryPlate, just as the martini glasses are
  // tied to MartiniMaker.
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T13_Pastry_Plate1.png", spots, {.z = 10, .item = item::PastryOven}))
    part(plate, "RZ1T13_Pastry_Plate2.png", {.tag = pastry, .anchor = {0.75f, 0.25f}});
}

// ---- sausages

static void setupFryers(Kitchen& k) {
  const Vec2 middle{322, 227};  // of the pictures that show all fryers
  k.prop("RZ1T13_SS_FryerBack.png", middle, 6);
  const std::vector<Spot> spots = {{304, 170}, {333, 254, 0.9f}, {358, 330, 0.8f}};
  const std::vector<Vec2> rings = {{350, 146}, {378, 249}, {396, 327}};
  // Each fryer is made of parts of its own and of full-size pictures placed at the shared middle.
  // Those pictures are props of the kitchen, not children of the fryer, so moving or hiding a
  // fryer leaves them where they are.
  for (Piece* fryer : k.row({Fryer, 3}, "RZ1T13_EB_FryerOil0.png", spots, {.z = 8, .item = item::Fryer})) {
    const int i = fryer->index;
    // The ring shrinks with its fryer: the second one, at spot {333, 254, 0.9}, gets its ring at
    // {378, 249} with 0.9.
    k.ring(fryer->identity, rings[i], fryer->scale.x);
    k.prop(format("RZ1T13_SS_Fryer%d_2.png", i), middle, fryer->z());
    // A fryer that the row left invisible gets a lock picture, two layers above it. This is
    // decided once, while the kitchen is built; for fryer 1 the picture is FryerLock1.
    if (!fryer->visible) k.prop(format("RZ1T13_SS_FryerLock%d.png", i), middle, fryer->z() + 2);

    steady(fryer, "RZ1T13_EB_FryerOil%d.png", 10, {}, CornerOnCorner);
    // One fryer holds two sausages, so whatever acts on the food has to handle both pieces.
    for (Vec2 at : {Vec2{19, 1}, Vec2{36, 20}}) {
      food(fryer,
           {"RZ1T13_SS_SausageInFryerRaw.png", "RZ1T13_SS_SausageInFryerReady.png", "RZ1T13_SS_SausageInFryerBurn.png"},
           {.at = at});
    }
    part(fryer, "RZ1T13_SS_FryerOilUp.png", {.tag = Splash, .hidden = true});
    // One clip keeps two effects inside the outline of the oil. The small bubbles are restarted at
    // once and belong to the resting fryer; the stronger ones are left for the frying and are
    // found by the tag Bubbles.
    Node* oil = clipped(fryer, "RZ1T13_EB_FryerOil0.png", fryer->size().centre(), Bubbles);
    effect(oil, "CMNBubbleMin.plist", {}, Steady)->restart();
    effect(oil, "RZ1T3_OilConti_Add.plist", {}, Bubbles);
    steamAndSmoke(fryer, fryer->size().centre() - Vec2{0, 10}, 0.9f);
  }
}

void setupSausages(Kitchen& k) {
  setupFryers(k);
  const std::vector<Spot> spots = {{594, 156}, {592, 253, 0.9f}, {590, 339, 0.8f}};
  for (Piece* plate :
       k.row({SausagePlate, 3}, "RZ1T13_SS_sausagePlate1.png", spots, {.z = 12, .item = item::SausagePlate}))
    parts(plate, {{2, sausage},
                  {.files = 3, .tag = sausage, .anchor = {0.4f, 0.75f}},
                  {.files = 4, .tag = sausage, .anchor = {0.5f, 0.6f}},
                  {.files = 5, .tag = tamarind, .anchor = {0.8f, 0.55f}},
                  {.files = 6, .tag = mayonnaise, .anchor = {0.65f, 0.35f}},
                  {.files = 7, .tag = avocado, .anchor = {0.35f, 0.2f}}});

  // The sausages are given no item, unlike the three toppings below, which name the row they
  // depend on.
  k.source(Sausage, "RZ1T13_SS_sausageRaw1.png", {297, 42}, 1, {{{2, 7}}});
  k.source(Avocado, "RZ1T13_SS_Avacado1.png", {431, 48}, 2, {{.files = 2, .name = Still}, {{3, 6}}}, item::Avocado);
  k.source(Tamarind, "RZ1T13_SS_Tamarind1.png", {439, 182}, 12, {{{2, 4}}}, item::Tamarind);
  k.source(Mayonnaise, "RZ1T13_SS_Mayo1.png", {465, 302}, 11, {{{2, 3}}}, item::Mayo);
}

// ---- fish, rice and egg

static void setupPans(Kitchen& k) {
  const std::vector<Spot> spots = {{917, 159}, {878, 248, 0.9f}, {845, 330, 0.8f}};
  const std::vector<Vec2> rings = {{857, 144}, {822, 238}, {793, 326}};
  for (Piece* pan : k.row({FishPan, 3}, "RZ1T13_EB_Pan1.png", spots, {.z = 12, .item = item::Pan})) {
    k.ring(pan->identity, rings[pan->index], pan->scale.x);
    steady(pan, "RZ1T13_EB_PanOil%d.png", 10, {16, 51}, CornerOnCorner, 1);
    food(pan, {"RZ1T13_FishInPanRaw.png", "RZ1T13_FishInPanReady.png", "RZ1T13_FishInPanBurn.png"});
    const Vec2 middle = pan->size().centre();
    // The clip sits 15 above the middle of the pan, and the bubbles are placed at its origin, so
    // moving the clip moves them too.
    effect(clipped(pan, "RZ1T13_EB_PanOil0.png", middle + Vec2{0, 15}), "CMNBubbleMin.plist", {}, Steady, 0.9f)
        ->restart();
    steamAndSmoke(pan, middle - Vec2{10, 5});
    // The front of the pan comes last, after oil, food and steam, so that the fish lies in the pan
    // and not on it.
    part(pan, "RZ1T13_EB_Pan2.png");
  }
}

static void setupBoilers(Kitchen& k) {
  const std::vector<Spot> spots = {{1051, 133}, {1001, 222, 0.9f}, {955, 303, 0.8f}};
  const std::vector<Vec2> rings = {{1000, 155}, {961, 246}, {924, 324}};
  for (Piece* boiler : k.row({Boiler, 3}, "RZ1T13_EB_RiceBoiler1.png", spots,
                             {.z = 12, .item = item::Boiler, .anchor = {0.5f, 0.1f}})) {
    k.ring(boiler->identity, rings[boiler->index], boiler->scale.x);
    // The water starts hidden and is added before the rice, so once shown it lies behind the
    // grains.
    part(boiler, "RZ1T13_EB_BoilerWater0.png", {.tag = Water, .at = {21, 31}, .hidden = true});
    food(boiler, {"RZ1T13_RiceInBoilerRaw.png", "RZ1T13_RiceInBoilerReady.png", "RZ1T13_RiceInBoilerBurn.png"},
         {.at = {22, 28}});
    steamAndSmoke(boiler, boiler->size().centre() - Vec2{0, 10});
    part(boiler, "RZ1T13_EB_RiceBoiler2.png");
    // The spoon waits hidden and already turned by 60, so an animation that shows it begins from
    // that tilt.
    part(boiler, "RZ1T13_EB_RiceBoiler3.png",
         {.tag = Spoon, .at = {80, 50}, .anchor = {0.55f, 0.8f}, .turn = 60, .hidden = true});
  }
}

void setupBento(Kitchen& k) {
  setupPans(k);
  setupBoilers(k);
  const std::vector<Spot> spots = {{755, 152}, {732, 250, 0.9f}, {713, 339, 0.81f}};
  // The egg has two pictures, 2 and 8, on either side of the fish in the adding order, so it shows
  // both under and over it. Both carry the tag egg and must be shown together. Picture 10 has no
  // food tag and belongs to the plate itself.
  for (Piece* plate : k.row({BentoPlate, 3}, "RZ1T13_EB_Plate1.png", spots, {.z = 10, .item = item::EasterBentoPlate}))
    parts(plate, {{.files = 2, .tag = egg, .name = Grows},
                  {.files = 3, .tag = fish, .name = Grows},
                  {{4, 7}, fish},
                  {.files = 8, .tag = egg, .anchor = {0.75f, 0.5f}},
                  {9, rice},
                  {10}});

  // The id and the item differ in name here: Rice depends on the NoodleRaw row and Egg on
  // CabbageEgg, while the fish names no item.
  k.source(Rice, "RZ1T13_EB_RiceRaw1.png", {1080, 55}, 10, {{2}, {.files = {3, 4}, .name = Still}}, item::NoodleRaw);
  k.source(Fish, "RZ1T13_EB_FishRaw1.png", {933, 53}, 10, {{.files = 2, .name = Still}, {{3, 5}}});
  k.source(Egg, "RZ1T13_EB_CabbageEgg1.png", {676, 51}, 11, {{{2, 7}}, {.files = 8, .name = Still}}, item::CabbageEgg);
}

}  // namespace truck13
