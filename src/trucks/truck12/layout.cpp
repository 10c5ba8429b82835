/*
 * Puts the kitchen together: the public functions take the Kitchen, place stations, ingredient
 * sources and rows of dishes at fixed points, and hang further pictures on them as tagged parts.
 * The tags and the nesting are a contract with looks.cpp, which searches a station for its parts
 * when it animates juicing, freezing and frying; a part moved to another parent or given another
 * tag is no longer found there. setupPans leans on two helpers, one for the ingredients and one
 * that fits out a single pan. Parts without a z of their own rely on the order in which they are
 * added.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck12/potato.h"

namespace truck12 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T12_MainBg.png");
  k.prop("RZ1T12_Base1.png", {568, 320}, 1);
  k.prop("RZ1T12_Base2.png", {568, 320}, 2);
  k.prop("RZ1T12_Base3.png", {519, 3}, 3);

  Piece* lamp = k.prop("RZ1T12_LD_Lamp1.png", {-114, 436}, 1);
  flicker(part(lamp, "RZ1T12_LD_Lamp2.png"), 80, 255, 2, 3);
  loop(part(lamp, "RZ1T12_LD_Lamp3.png"), "RZ1T12_LD_LampAnim%d.png", 0, 11, 0.1f);
  parts(lamp, {{{4, 5}}});
  k.prop("RZ1T12_LD_PhotoFrame.png", {-47, 260}, 1);

  // All three trees are placed at one corner point; only the anchors differ, so each is held by
  // another spot of its own picture.
  const Vec2 corner{1045, 230}, roots[] = {{0.5f, 0.5f}, {0.25f, 0.6f}, {0.37f, 0.7f}};
  for (int i = 0; i < 3; ++i) {
    Piece* tree =
        part(k.playArea, format("RZ1T12_RD_Tree%d.png", i + 1), {.at = corner, .anchor = roots[i], .z = i < 2 ? 1 : 2});
    // The first tree stands still. The last argument grows with the index, 0.07 for the second
    // tree and 0.14 for the third, so the two do not rock alike.
    if (i > 0) rock(tree, 1, 0.7f, 0.07f * float(i));
  }
  for (int i = 0; i < 2; ++i) {
    Piece* light = part(k.playArea, format("RZ1T12_RD_Lamp%d.png", i + 1), {.at = corner});
    // The lamp pictures count from 1 but their lights from 0: lamp 1 carries light 0 and lamp 2
    // carries light 1.
    flicker(part(light, format("RZ1T12_RD_LampLight%d.png", i), {.z = -1}), 80, 255, 2, 3);
  }
  k.prop("RZ1T12_RD_Spoon.png", {1152, 238}, 1);
}

// ---- cranberry fizz

void setupFizz(Kitchen& k) {
  Piece* juicer = k.station(Juicer, "RZ1T12_CB_Juicer1.png", {206, 346}, 6, {0.6f, 0.32f});
  k.ring(Juicer, {127, 395});
  part(juicer, "RZ1T12_CB_Juicer2.png");
  part(juicer, "RZ1T12_CB_RawJuice.png", {.tag = Juice, .at = {10, 77}, .anchor = {0.6f, 0.1f}});
  part(juicer, "RZ1T12_CB_Juicer3.png", {.tag = Blend, .at = {10, 77}, .anchor = {0.6f, 0.1f}, .hidden = true});
  // The berries start hidden, like the Blend picture above; juice() brings both in when the
  // machine runs.
  parts(juicer, {{.files = {4, 9}, .tag = Drop, .hidden = true}, {10}});

  k.source(Garnish, "RZ1T12_CB_Garnish1.png", {154, 202}, 10,
           {{.files = {2, 3}, .name = Still}, {{4, 9}}, {.files = {10, 11}, .name = Still}, {{12, 16}}}, item::Garnish);

  const std::vector<Spot> spots = {{268, 295}, {207, 264}, {146, 275}};
  const Vec2 foot{0.75f, 0.15f};
  // The glasses hang on the machine's item and not on FizzGlass: the last list of the Mixer row in
  // table.cpp ends at 3, the number of spots here. With zStep 0 the row shares z 7, so the middle
  // glass is lifted to 8 by hand.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T12_CB_Glass1.png", spots, {.z = 7, .item = item::Mixer, .anchor = foot, .zStep = 0})) {
    if (glass->index == 1) glass->setZ(8);
    parts(glass, {{.files = 2, .tag = fizz, .anchor = foot},
                  {3, garnish},
                  {.files = {4, 5}, .tag = fizz, .anchor = foot},
                  {6, garnish},
                  {7},
                  {{8, 9}, garnish}});
  }
}

// ---- snowy ice cream

void setupIceCream(Kitchen& k) {
  Piece* fridge = k.station(Fridge, "RZ1T12_SnowyIC_Fridge1.png", {150, 59}, 1);
  k.ring(Fridge, {88, 48});
  part(fridge, "RZ1T12_SnowyIC_Fridge2.png", {.tag = Raw});
  // Steam and snow come from the same point, 20 below the middle of the fridge. freeze() later
  // picks out the flakes by their Snow tag.
  const Vec2 cold = fridge->size().centre() - Vec2{0, 20};
  effect(fridge, "CMNSteam.plist", cold, Steam);
  effect(fridge, "RZ1T12_SnowFlake.plist", cold, Snow);
  parts(fridge, {{3}, {4, Front}});

  const std::vector<Spot> spots = {{316, 190}, {343, 273, 0.9f}, {367, 349, 0.8f}};
  for (Piece* plate : k.row({IcePlate, 3}, "RZ1T12_SnowyIC_Plate1.png", spots, {.z = 9, .item = item::Fridge}))
    parts(plate, {{.files = {2, 4}, .tag = iceCream, .name = Grows}, {.files = 5, .tag = iceCream, .name = Wobbles}});
}

// ---- potato spirals and pancakes

static void setupSources(Kitchen& k) {
  k.source(Potato, "RZ1T12_PS_Raw1.png", {1034, 72}, 2, {{{2, 4}}}, item::PotatoRaw);
  // The bowl rests on frame 0 of the animation that stirBatter() plays, so stirring starts from
  // the picture already on screen.
  k.needs(k.station(Batter, "RZ1T12_PC_BatterAnim0.png", {886, 55}, 2), item::RawBatter);

  k.source(Cream, "RZ1T12_PC_Cream1.png", {738, 64}, 10, {{{2, 4}}}, item::Cream);
  Piece* brown = k.station(Choco, "RZ1T12_PC_Choco1.png", {577, 62}, 10);
  parts(brown, {{2}, {.files = 3, .at = {40, 48}, .name = Still}, {{4, 7}}});
  // The part named Still exists only once parts() has run, so this lookup has to come after it.
  // The cast is needed because child() does not return a Piece here.
  loop(static_cast<Piece*>(brown->child(Still)), "RZ1T12_PC_ChocoAnim%d.png", 0, 15, 0.05f);
  k.needs(brown, item::Choco);

  k.source(Sauce, "RZ1T12_PS_Sauce1.png", {297, 72}, 10, {{{2, 4}}, {.files = 5, .name = Still}}, item::Sauce);
  k.needs(k.station(Dip, "RZ1T12_PS_Dip1.png", {440, 60}, 10), item::ChileHerbDip);
}

// Fits one pan for both dishes, as any pan may get spirals or a pancake. The nesting matters:
// Crust, Cooked and Burnt hang on the cake and so follow its toss, while Liquid and SpoonPour hang
// on the spoon. bakePancake() and tossPancake() search for them through those parents.
static void furnishPan(Piece* pan) {
  Piece* cake = part(pan, "RZ1T12_PC_PanCakeRaw.png", {.tag = rawPancake, .anchor = {0.5f, 0.6f}});
  part(cake, "RZ1T12_PC_PanCakeRaw1.png", {.tag = Crust, .hidden = true});
  part(cake, "RZ1T12_PC_PanCakeReady.png", {.tag = Cooked, .z = 0});
  part(cake, "RZ1T12_PC_PanCakeBurn.png", {.tag = Burnt, .z = 0});
  Piece* spoon = part(pan, "RZ1T12_PC_PanSpoon1.png", {.tag = Spoon, .at = {59, 107}, .hidden = true});
  part(spoon, "RZ1T12_PC_PanSpoon2.png", {.tag = Liquid, .at = {3, 4}, .anchor = {0.5f, 0}});
  part(spoon, "RZ1T12_PC_PanSpoon3.png", {.tag = SpoonPour, .at = {10, -13}, .anchor = {0.5f, 1}});

  // Each spiral has its own anchor, so when fryPotato() scales it from 0.4 to 1 it grows around
  // its own place in the pan and not around a shared middle.
  const Vec2 oil{6, 44}, centres[] = {{0.6f, 0.7f}, {0.25f, 0.6f}, {0.55f, 0.45f}};
  part(pan, "RZ1T12_PS_PanOil0.png", {.tag = Oil, .at = oil, .hidden = true});
  for (int i = 0; i < 3; ++i) {
    food(pan,
         {format("RZ1T12_PSInPanRaw%d.png", i), format("RZ1T12_PSInPanReady%d.png", i),
          format("RZ1T12_PSInPanBurn%d.png", i)},
         {.tag = rawSpiral, .anchor = centres[i]});
  }
  // Added after the spirals, at the same point as the oil, so that the oil lies on both sides of
  // the food.
  part(pan, "RZ1T12_PS_PanOilUp.png", {.tag = Sheen, .at = oil, .hidden = true});
  const Vec2 middle = pan->size().centre();
  effect(clipped(pan, "RZ1T12_PS_PanOil0.png", middle + Vec2{0, 20}, Bubbles), "RZ1T3_OilConti_Add.plist", {}, Bubbles);
  steamAndSmoke(pan, middle);
  part(pan, "RZ1T12_PSPC_Pan2.png");
}

void setupPans(Kitchen& k) {
  setupSources(k);
  const std::vector<Spot> panSpots = {{940, 154}, {794, 154}, {894, 265, 0.88f}, {764, 265, 0.88f}};
  // The rings are matched to the pans by position in the list, so a pan that is moved or added
  // needs its entry here changed as well. Pan 0 at {940, 154} has its ring at {960, 162}.
  k.rings(SharedPan, {{960, 162}, {811, 164}, {906, 284}, {761, 283}});
  for (Piece* pan :
       k.row({SharedPan, 4}, "RZ1T12_PSPC_Pan1.png", panSpots, {.z = 10, .item = item::Pan, .anchor = {0.2f, 0.2f}})) {
    furnishPan(pan);
  }

  const std::vector<Spot> spots = {{658, 187}, {480, 187}, {643, 308, 0.85f}, {491, 308, 0.85f}};
  // A plate carries the pictures of every spiral and pancake dish at once; the food tags tell them
  // apart. Pictures that share a tag, such as 14 and 15 for choco, belong to one ingredient.
  for (Piece* plate : k.row({Plate, 4}, "RZ1T12_PSPC_Plate1.png", spots, {.z = 9, .item = item::FoodPlate}))
    parts(plate, {{.files = 2, .tag = spiral, .name = Grows},
                  {{3, 8}, spiral},
                  {.files = 9, .tag = dip, .anchor = {0.4f, 0.3f}},
                  {.files = 10, .tag = sauce, .anchor = {0.77f, 0.4f}},
                  {{11, 13}, pancake},
                  {.files = 14, .tag = choco, .anchor = {0.55f, 0.7f}},
                  {.files = 15, .tag = choco, .anchor = {0.4f, 0.5f}},
                  {.files = 16, .tag = cream, .name = Grows},
                  {{17, 22}, cream}});
}

}  // namespace truck12
