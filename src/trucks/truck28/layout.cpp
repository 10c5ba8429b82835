/*
 * Builds the visible kitchen: the backdrop and counter first, then a setup function for each kind
 * of food that places its machine, plates and sources. Pieces are registered under the ids that
 * the rules use, and their pictures are tagged with food codes or part tags, which is how the
 * rules and the animations reach them later. Plates in a row share one picture list and differ in
 * place and, where given, in scale. Parts that show a machine at work start hidden.
 */
#include "core/ui/effects.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck28/fish.h"

namespace truck28 {

// The last number of each prop is its layer. Later setup functions place their pieces against
// these, with plates and grills at 9.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T28_BG.png");
  Piece* counter = k.prop("RZ1T28_Base1.png", {568, 320}, 1);
  glitterOver(counter, {{90, 348}, {171, 343}, {41, 402}, {36, 479}}, 2);
  glitterOver(counter, {{207, 538}, {144, 541}, {130, 488}}, 2);
  glitterOver(counter, {{1263, 343}, {1340, 318}, {1240, 538}}, 2);
  glitterOver(counter, {{1299, 506}, {1360, 403}, {1417, 470}}, 2);
  // Same centre as the counter but one layer higher, so it covers the counter where they overlap.
  k.prop("RZ1T28_Base2.png", {568, 320}, 2);
  k.prop("RZ1T28_BasePartision2.png", {940, 115}, 1);
}

// ---- sandwiches

void setupSandwich(Kitchen& k) {
  Piece* machine = k.station(SandwichMachine, "RZ1T24_Sandwich_Machine1.png", {876, 34}, 11);
  k.ring(SandwichMachine, {843, 69});
  // The order of these pictures matters: the first is the raw food and the second the cooked one.
  food(machine, {"RZ1T24_Sandwich_Machine2.png", "RZ1T24_Sandwich_Machine3.png", "RZ1T24_Sandwich_Machine4.png"},
       {.anchor = {0.5f, 0.2f}});
  ParticleSystem* steam = effect(machine, "CMNSteam.plist", {75, 52}, Steam);
  // The shared steam effect is widened by half and tilted here, on this machine's own copy.
  steam->scale = {1.5f, 1};
  steam->rotation = 20;
  // File numbers go on from the machine's picture 1 and its food pictures 2 to 4. The machine
  // starts ajar, and toast() later swaps the two parts.
  parts(machine, {{.files = 5, .tag = Shut, .hidden = true}, {6, Ajar}});

  // One spot for each of the three plates. The third number is the scale, which falls from 1 to
  // 0.8 to make the plates higher up look further away.
  const std::vector<Spot> spots = {{860, 165}, {827, 256, 0.9f}, {799, 338, 0.8f}};
  // Two pictures share the tag sandwich and two the tag apple, so a food that is added brings in
  // both of its pictures.
  for (Piece* plate :
       k.row({SandwichPlate, 3}, "RZ1T24_Sandwich_Plate1.png", spots, {.z = 9, .item = item::SandwichMachine}))
    parts(plate, {{.files = 2, .tag = sandwich, .anchor = {0.25f, 0.47f}},
                  {.files = 3, .tag = sandwich, .anchor = {0.4f, 0.28f}},
                  {.files = 4, .tag = apple, .anchor = {0.6f, 0.5f}},
                  {.files = 5, .tag = apple, .anchor = {0.7f, 0.35f}}});

  k.source(Apple, "RZ1T24_Sandwich_Sauce1.png", {702, 37}, 12, {{{2, 4}}}, item::SauceAndApple);
}

// ---- cupcakes

void setupCupcake(Kitchen& k) {
  Piece* oven = k.station(CupcakeOven, "RZ1T24_Cupcake_Oven1.png", {168, 65}, 1);
  k.ring(CupcakeOven, {75, 87});
  food(oven, {"RZ1T24_Cupcake_Oven2.png", "RZ1T24_Cupcake_Oven3.png", "RZ1T24_Cupcake_Oven4.png"},
       {.anchor = {0.52f, 0.2f}});
  steamAndSmoke(oven, {111, 56}, 0.7f);
  // Embers and the shut door stay hidden until bakeCupcakes() shows them, so an idle oven looks
  // open and cold.
  parts(oven, {{.files = 5, .tag = Embers, .anchor = {0.55f, 0.22f}, .hidden = true},
               {.files = 6, .tag = Shut, .hidden = true},
               {7, Ajar}});

  const std::vector<Spot> spots = {{242, 140}, {275, 228, 0.9f}, {306, 310, 0.8f}};
  // Files {2, 4} is a run, pictures 2 to 4, and all three belong to the cupcake. The creams have
  // one picture each.
  for (Piece* plate : k.row({CupcakePlate, 3}, "RZ1T24_Cupcake_Plate1.png", spots,
                            {.z = 9, .item = item::Oven, .anchor = {0.55f, 0.28f}}))
    parts(plate, {{.files = {2, 4}, .tag = cupcake, .anchor = {0.54f, 0.2f}}, {5, redCream}, {6, smoothCream}});

  k.source(RedCream, "RZ1T24_Cupcake_RedCream1.png", {175, 305}, 6, {{{2, 4}}}, item::RedCream);
  k.source(SmoothCream, "RZ1T24_Cupcake_Smoothi1.png", {113, 193}, 6, {{{2, 7}}}, item::SmoothingCream);
}

// ---- coffee

void setupCoffee(Kitchen& k) {
  Piece* maker = k.station(CoffeeMaker, "RZ1T24_Coffee_Maker1.png", {1087, 37}, 11);
  k.ring(CoffeeMaker, {1007, 58});
  // Both Top parts use this anchor. brew() pulses and rocks them together, and with different
  // anchors they would come apart.
  const Vec2 middle{0.45f, 0.55f};
  part(maker, "RZ1T24_Coffee_Maker2.png", {.tag = Top, .anchor = middle});
  effect(maker, "RZ1T28_CoffeeSteam.plist", {48, 261}, Steam);
  effect(maker, "CMNSteam.plist", {85, 220}, Steam, 0.8f);
  // The second Top part is added after the steam and the first one before it, which puts the steam
  // between them. SwitchOn and SwitchOff are a pair of which one is visible at a time.
  parts(maker, {{.files = 3, .tag = Top, .anchor = middle},
                {{4, 5}},
                {.files = 6, .tag = SwitchOn, .hidden = true},
                {7, SwitchOff}});

  const std::vector<Spot> spots = {{995, 164}, {1050, 225}, {959, 248}};
  const Vec2 foot{0.48f, 0.24f};
  // Coffee is listed on both sides of the marshmallows, pictures 2 and 3 before them and 13 after,
  // so the marshmallows sit inside the drink. Moving 13 up would bury it under them.
  for (Piece* cup :
       k.row({Cup, 3}, "RZ1T24_Coffee_Cup1.png", spots, {.z = 9, .item = item::CoffeeMaker, .anchor = {0.47f, 0.3f}}))
    parts(cup, {{.files = {2, 3}, .tag = coffee, .anchor = foot},
                {{4, 12}, marshmallow},
                {.files = 13, .tag = coffee, .anchor = foot}});

  k.source(Marshmallow, "RZ1T24_Coffee_Marshmallow1.png", {961, 339}, 6,
           {{.files = 2, .name = Still}, {{3, 11}}, {.files = 12, .name = Still}}, item::Marshmallow);
}

// ---- fish

// Under each grill that the player owns coals glow and sparks fly.
static void setupCoals(Kitchen& k, const Piece* grill) {
  // Index 0 to 2 gives layers 7, 6 and 5, so a grill lower on the counter has its coals in front
  // of the next one's, and all stay below the grills at 9.
  const int i = grill->index, z = 7 - i;
  // Pictures are named by grill and layer, such as GrillBase1_2 for the second layer of index 0.
  // They share one position because each picture is already drawn in its place.
  const auto layer = [&](int n) { return k.prop(format("RZ1T24_Fish_GrillBase%d_%d.png", i + 1, n), {382, 250}, z); };
  layer(1);
  flicker(layer(2), 0, 255, 0.25f, 0.5f);
  // The clipper picture cuts off sparks that would fly outside the grill.
  Node* fire = clipped(k.playArea, "RZ1T24_Fish_GrillClipper.png", grill->position + Vec2{5, -5});
  fire->setZ(z);
  // A little smaller than the grill itself: 0.9, 0.8 and 0.7 for the three grills.
  fire->scale = grill->scale.x - 0.1f;
  for (const char* sparks : {"RZ1T28_ParticleGrill1.plist", "RZ1T28_ParticleGrill2.plist"})
    effect(fire, sparks, {}, Steady)->restart();
  // Added last on the same layer, so it covers the lower edge of the glow and the sparks. The
  // order of these steps is the drawing order.
  layer(3);
}

static void setupGrills(Kitchen& k) {
  const std::vector<Spot> spots = {{367, 181}, {386, 263, 0.9f}, {404, 337, 0.8f}};
  k.rings(Grill, {{407, 153}, {420, 247}, {434, 321}});
  for (Piece* grill : k.row({Grill, 3}, "RZ1T24_Fish_Grill1.png", spots, {.z = 9, .item = item::Grill})) {
    food(grill, {"RZ1T24_Fish_Grill2.png", "RZ1T24_Fish_Grill3.png", "RZ1T24_Fish_Grill4.png"});
    steamAndSmoke(grill, {58, 45}, 0.8f);
    // Visibility is read once, here, after row() has decided it. A grill shown later would have no
    // coals until the kitchen is set up again.
    if (grill->visible) setupCoals(k, grill);
  }
}

void setupFish(Kitchen& k) {
  // Must keep its own spots for the grills, because the plates below stand in a separate row with
  // other positions.
  setupGrills(k);
  const std::vector<Spot> spots = {{532, 154}, {535, 248, 0.9f}, {536, 332, 0.8f}};
  // The shadow, picture 6, has the tag barbecue like pictures 7 to 10, so it comes and goes with
  // them, but its name lets laySkewer() treat it differently. Picture 11 has no tag and so belongs
  // to no food.
  for (Piece* plate : k.row({FishPlate, 3}, "RZ1T24_Fish_Plate1.png", spots, {.z = 9, .item = item::FishPlate}))
    parts(plate, {{.files = 2, .tag = tamarind, .anchor = {0.4f, 0.2f}},
                  {.files = {3, 4}, .tag = rice, .anchor = {0.2f, 0.38f}},
                  {.files = 5, .tag = fish, .anchor = {0.7f, 0.68f}},
                  {.files = 6, .tag = barbecue, .name = Shadow},
                  {{7, 10}, barbecue},
                  {11}});

  k.prop("RZ1T28_BasePartision1.png", {274, 71}, 1);
  // No item row is passed for fish, which is also absent from newItems in kitchen(). The two
  // sauces below pass theirs.
  k.source(Fish, "RZ1T24_Fish_Raw1.png", {354, 25}, 1,
           {{.files = 2, .name = Still}, {{3, 4}}, {.files = {5, 6}, .name = Still}});
  k.source(Barbecue, "RZ1T24_Fish_BBQ1.png", {673, 330}, 9, {{{2, 3}}}, item::BBQ);
  k.source(Tamarind, "RZ1T24_Fish_Sauce1.png", {696, 244}, 9, {{{2, 3}}, {.files = 4, .name = Still}},
           item::TamarindSauce);
}

void setupRice(Kitchen& k) {
  // The tag storedRice must match portions in the shelf rule of kitchen(), since these pictures
  // are the rice lying on the tray.
  k.source(RiceTray, "RZ1T24_Fish_RiceStorage1.png", {702, 156}, 9, {{{2, 4}, storedRice}}, item::RiceMaker);

  part(k.playArea, "RZ1T24_Fish_RiceMakerStove.png", {.at = {445, -49}});
  Piece* maker = k.station(RiceMaker, "RZ1T24_Fish_RiceMaker1.png", {529, 34}, 1);
  k.ring(RiceMaker, {578, 41});
  // Only raw and cooked pictures, where the grills have three. Each is the first frame of a loop
  // that boilRice() starts.
  food(maker, {"RZ1T24_Fish_RiceMaker2_1.png", "RZ1T24_Fish_RiceMaker3_1.png"}, {.at = {19, 13}});
  effect(maker, "CMNSteam.plist", {58, 45}, Steam, 0.8f);
  // This is the lid's resting place. boilRice() moves it from here to a fixed point, so a change
  // here also changes how far it slides.
  parts(maker, {{{4, 5}}, {.files = 6, .tag = Lid, .at = {10, -7}}});
  k.needs(maker, item::RiceMaker);
}

}  // namespace truck28
