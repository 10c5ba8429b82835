/*
 * Builds the scene of the first truck: backdrop and snow, the waffle side with its toppings,
 * machines and plates, and the mixer with its glasses. Parts that change during cooking are made
 * here, many of them hidden, and given tags; the functions that play baking and mixing later find
 * them by those tags and show, move or repaint them. So a tag, or the order of parts that share
 * one, can't be changed here alone.
 */
#include "core/ui/screen.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck01/waffle.h"

namespace truck1 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T1_MainBG.png");
  effect(&k, "Snow1.plist", {568, HeightAdjust + 700}, Steady)->restart();
  effect(&k, "Snow2.plist", {568, 420}, Steady)->restart();
  k.prop("RZ1T1_BasePart0.png", {568, 320}, 1);
  for (int i = 0; i <= 8; ++i) {
    Piece* light = k.prop(format("RZ1T1_LDecorPart%d.png", i), {-40, 366}, 1);
    // Pieces 1, 3, 5 and 7 flicker and the even ones stay steady; all nine share one position, so
    // they form one picture.
    if (i % 2) flicker(light, 0, 255, 0.1f, 0.2f);
  }
  flicker(k.prop("RZ1T1_RDecorPart0.png", {1200, 337}, 1), 0, 255, 0.3f, 0.5f);
  k.prop("RZ1T1_RDecorPart1.png", {1200, 337}, 1);
}

// ---- waffles

static void setupToppings(Kitchen& k) {
  k.source(Cheese, "RZ1T1_WaffleCheese0.png", {405, 61}, 10, {{{1, 3}}}, item::Cheese, CentreOnCentre);
  // Picture 3 has an anchor of its own, hence the three groups; they still run from 1 to 4 in
  // order.
  k.source(Berries, "RZ1T1_WaffleBerry0.png", {564, 62}, 10, {{{1, 2}}, {.files = 3, .anchor = {0.24f, 0.69f}}, {4}},
           item::BlueBerry);
  k.source(Choco, "RZ1T1_WaffleChoco0.png", {715, 57}, 10, {{{1, 2}}}, item::ChocoCream, CentreOnCentre);
  k.source(Strawberries, "RZ1T1_WaffleStrawberry0.png", {846, 63}, 10, {{{1, 11}}}, item::Strawberry, CentreOnCentre);
}

static void setupMachines(Kitchen& k) {
  const std::vector<Spot> spots = {{186, 201}, {356, 200}, {241, 315, 0.85f}, {387, 317, 0.85f}};
  // The four rings follow the order of the spots, front pair first; the back pair is drawn at 0.85
  // of the size.
  k.rings(Machine, {{92, 185}, {267, 184}, {162, 308}, {315, 305}});
  for (Piece* machine : k.row({Machine, 4}, "RZ1T1_WaffleMachine0.png", spots, {.z = 9, .item = item::WaffleMachine})) {
    const int i = machine->index;
    const bool left = i % 2 == 0;
    k.under(machine, left ? "RZ1T1_WaffleMachinePaper_L.png" : "RZ1T1_WaffleMachinePaper_R.png", machine->position);

    Piece* batter = part(machine, "RZ1T1_WaffleInMachineItemBack.png", {.tag = Raw, .z = 0}, CentreOnCentre);
    // bake counts on four dabs in this order: the spoon drops 0 and 1, and 2 and 3 appear when the
    // door closes.
    parts(batter, "RZ1T1_WaffleInMachineRaw%d.png",
          {{.files = 0, .tag = Dab, .anchor = {0.6f, 0.5f}},
           {.files = 1, .tag = Dab, .anchor = {0.4f, 0.33f}},
           {{2, 3}, Dab}});
    part(batter, "RZ1T1_WaffleInMachineReady.png", {.tag = Cooked});
    part(batter, "RZ1T1_WaffleInMachineBurn.png", {.tag = Burnt});

    part(machine, "RZ1T1_WaffleMachine1.png");
    part(machine, "RZ1T1_WaffleMachineDoorOpen.png", {.tag = Door, .z = 3});
    part(machine, "RZ1T1_WaffleMachineProgress3.png", {.tag = Sign, .anchor = {0.3f, 0.75f}, .z = 4, .hidden = true});
    auto* countdown =
        machine->add<ProgressTimer>(4, Countdown, ProgressTimer::Kind::Ring, "RZ1T1_WaffleMachineProgress.png");
    countdown->position = {61, 121};
    // Mirrored, so the ring fills the other way round.
    countdown->scale = {-1, 1};
    // Stays hidden until bake brings it in from the side.
    Piece* spoon = part(machine, "RZ1T1_WaffleMachineSpoon0.png",
                        {.tag = Spoon, .at = {113, 95}, .anchor = {0, 0.6f}, .z = 2, .hidden = true});
    part(spoon, "RZ1T1_WaffleMachineSpoon1.png", {.tag = Drop, .anchor = {0.22f, 0.46f}});
    part(spoon, "RZ1T1_WaffleMachineSpoon2.png", {.tag = Pour, .anchor = {0.23f, 0.46f}, .hidden = true});
    steamAndSmoke(machine, machine->size().centre());
  }
}

static void setupPlates(Kitchen& k) {
  const std::vector<Spot> spots = {{542, 195}, {720, 194}, {545, 317, 0.85f}, {696, 317, 0.85f}};
  for (Piece* plate : k.row({Plate, 4}, "RZ1T1_WafflePlate0.png", spots, {.z = 9, .item = item::WafflePlate})) {
    const bool left = plate->index % 2 == 0;
    if (left) plate->setPicture("RZ1T1_WafflePlate0_L.png");
    part(plate, left ? "RZ1T1_WafflePlate1_L.png" : "RZ1T1_WafflePlate1.png", {.z = 3}, CentreOnCentre);
    // The tags are the foods that kitchen() lists for these plates, so each food needs its picture
    // here; strawberries have four.
    parts(plate, "RZ1T1_WafflePlate%d.png",
          {{2, waffle}, {3, choco}, {4, berries}, {5, cheese}, {{6, 9}, strawberries}}, CentreOnCentre);
  }
}

void setupWaffles(Kitchen& k) {
  Piece* dough = k.station(Dough, "RZ1T1_WaffleRawBack.png", {151, 57}, 10);
  steady(dough, "RZ1T1_WaffleRawAnim%d.png", 15, {-7, -4}, CentreOnCentre, 1);
  k.prop("RZ1T1_WaffleRawSpoon.png", {275, 68}, 10);
  setupToppings(k);
  setupMachines(k);
  setupPlates(k);
}

// ---- the shake

void setupShake(Kitchen& k) {
  Piece* mixer = k.station(Mixer, "Rz1T1_DrinkMixer0.png", {1062, 40}, 10, {0.5f, 0.3f});
  // The baskets are separate props one layer above the mixer; sharing its position and anchor
  // keeps them lined up with it.
  for (const char* basket : {"Rz1T1_DrinkMixer_Fruit0.png", "Rz1T1_DrinkMixer_Fruit1.png"})
    k.prop(basket, mixer->position, 11)->anchor = mixer->anchor;
  k.ring(Mixer, {1002, 124});
  part(mixer, "Rz1T1_DrinkMixer1.png", {.z = 0});
  // Milk, fruit and whirl stay hidden until mix shows them.
  part(mixer, "RZ1T1_DrinkMixerRawMilk.png", {.tag = Milk, .hidden = true});
  parts(mixer, "RZ1T1_DrinkMixerRaw%d.png", {{.files = {1, 12}, .tag = Fruit, .hidden = true}});
  part(mixer, "Rz1T1_DrinkMixer_Anim0.png", {.tag = Whirl, .anchor = {0.5f, 0.48f}, .z = 2, .hidden = true});
  part(mixer, "Rz1T1_DrinkMixer2.png", {.z = 3});
  part(mixer, "Rz1T1_DrinkMixer3.png", {.tag = Cap, .anchor = {0.59f, 0.83f}, .z = 3});
  part(mixer, "Rz1T1_DrinkMixer_Off.png", {.tag = Switch, .z = 3});

  const std::vector<Spot> spots = {{978, 203}, {872, 250, 0.9f}, {950, 320, 0.9f}};
  // The glasses have no item of their own and go by the mixer's. The first picture of the shake is
  // kept apart under the name `Grows`, with its own anchor, yet has the same tag as the other
  // nine.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T1_DrinkGlass0.png", spots, {.z = 9, .item = item::Mixer}))
    parts(glass, {{.files = 1, .tag = shake, .anchor = {0.5f, 0.35f}, .name = Grows},
                  {.files = {2, 10}, .tag = shake, .anchor = {0.5f, 0.2f}}});
}

}  // namespace truck1
