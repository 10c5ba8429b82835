/*
 * Builds the look of the truck 7 kitchen: background, stations, pans, plates and the hidden parts
 * that the animations bring to life. Tags are the link between the two: the animations fetch
 * Liquid, Stream, Oil, Lid, Door, Spoon, Dough and Drop with findPart and use the result straight
 * away, so each tag has to stay on a part here. Food tags such as waffle or spinach tie plate
 * pictures to the adds in the rules. In each row of three the scale falls as y grows, which gives
 * depth.
 */
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck07/waffle.h"

namespace truck7 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T7_MainBG.png");
  // Both props share one position, so only z decides which covers the other: BasePart1 with 2 lies
  // over BasePart0 with 1.
  k.prop("RZ1T7_BasePart0.png", {568, 320}, 1);
  k.prop("RZ1T7_BasePart1.png", {568, 320}, 2);
}

// ---- juice

void setupJuice(Kitchen& k) {
  Piece* mixer = k.station(Juicer, "RZ1T7_JuiceMixer0.png", {96, -18}, 1, {0.5f, 0});
  k.ring(Juicer, {133, 87});
  // Numbers pick pictures from the same series as the station's base picture. Together with the
  // two parts named in full below, the mixer uses 0 to 11 once each.
  parts(mixer, {{1}, {3}});
  // Anchored at the bottom centre, so that when mixJuice stretches it from a tenth of its height
  // the level rises from the floor of the jug instead of swelling from the middle.
  part(mixer, "RZ1T7_JuiceMixer4.png", {.tag = Liquid, .at = {72, 58}, .anchor = {0.5f, 0}, .hidden = true}, CentreAt);
  // Anchored at the top, the reverse of the liquid, so the stream lengthens downwards from the
  // spout when mixJuice grows it.
  part(mixer, "RZ1T7_JuiceMixerPour.png", {.tag = Stream, .at = {73, 81}, .anchor = {0.5f, 1}, .hidden = true},
       CentreAt);
  parts(mixer, {{5}, {.files = 2, .z = 2}, {.files = {6, 11}, .z = 2}});

  // Each spot is x, y and a scale. The first leaves the scale at its default, the next two use 0.9
  // and 0.8.
  const std::vector<Spot> spots = {{99, 213}, {141, 281, 0.9f}, {182, 340, 0.8f}};
  // All four entries carry the juice tag, because the filled glass is made of several layers that
  // belong to one food. A layer with another tag would no longer go with the rest.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T7_JuiceGlass0.png", spots, {.z = 4, .item = item::JuiceMixer}))
    parts(glass, {{.files = {1, 2}, .tag = juice, .anchor = {0.66f, 0.26f}, .name = Grows},
                  {.files = 3, .tag = juice, .anchor = {0.66f, 0.26f}, .z = 2, .name = Grows},
                  {.files = 4, .tag = juice, .anchor = {0.66f, 0.26f}, .name = Grows},
                  {.files = {5, 11}, .tag = juice, .anchor = {0.5f, 0}}});
}

// ---- pork

static void setupPans(Kitchen& k) {
  const std::vector<Spot> spots = {{250, 176}, {280, 255, 0.9f}, {311, 330, 0.8f}};
  // One ring position for each pan, in the same order as the spots above: the second ring {322,
  // 270} goes with the pan at {280, 255}. Move a pan and its ring has to be moved by hand.
  k.rings(PorkPan, {{296, 187}, {322, 270}, {353, 346}});
  for (Piece* pan : k.row({PorkPan, 3}, "RZ1T7_PorkPan0.png", spots, {.z = 6, .item = item::PorkPan})) {
    // The pork pan borrows the chicken pan's oil picture because boilOil loops that one series for
    // both kinds of pan. The scale of 0.8 fits it to the smaller pan.
    part(pan, "RZ1T7_ChickenPan_OilAnim0.png", {.tag = Oil, .at = {78, 62}, .hidden = true}, CentreAt)->scale = 0.8f;
    food(pan, {"RZ1T7_PorkInPan_Raw.png", "RZ1T7_PorkInPan_Ready.png", "RZ1T7_PorkInPan_Burn.png"}, {}, CentreOnCentre);
    steamAndSmoke(pan, pan->size().centre() - Vec2{5, 0});
    // Raised to z 2 so that this piece of the pan lies in front of the food and the oil.
    part(pan, "RZ1T7_PorkPan1.png", {.z = 2}, CentreOnCentre);
  }
}

void setupPork(Kitchen& k) {
  k.source(Pork, "RZ1T7_PorkRaw0.png", {300, 54}, 1, {{.files = {1, 2}, .name = Still}, {{3, 9}}});
  // The closing argument ties the source to an item. Spinach and Fruits pass one and Pork doesn't,
  // which matches newItems in the rules, where the two toppings are listed and the raw pork isn't.
  k.source(Spinach, "RZ1T7_PorkSpinach0.png", {424, 55}, 6, {{.files = 1, .name = Still}, {{2, 11}}}, item::Spinach);
  k.source(Fruits, "RZ1T7_PorkFruits0.png", {574, 62}, 6,
           {{.files = 1, .z = 0, .name = Still},
            {.files = {4, 5}, .z = 0},
            {.files = 2, .name = Still},
            {{9, 19}},
            {.files = 3, .z = 2, .name = Still},
            {.files = {6, 8}, .z = 2}},
           item::Fruits);

  setupPans(k);
  const std::vector<Spot> spots = {{426, 163}, {443, 260, 0.9f}, {460, 347, 0.8f}};
  // Spinach comes after pork in the list but has z 0 of its own, since later pieces at an equal z
  // would be drawn over earlier ones.
  for (Piece* plate : k.row({PorkPlate, 3}, "RZ1T7_PorkPlate0.png", spots, {.z = 4, .item = item::PorkPlate}))
    parts(plate, {{1, pork}, {.files = {2, 6}, .tag = spinach, .z = 0}, {{7, 16}, fruits}});
}

// ---- waffles

static void setupMachines(Kitchen& k) {
  const std::vector<Spot> spots = {{895, 168}, {860, 266, 0.9f}, {824, 350, 0.8f}};
  // Ring positions follow the order of the machine spots, one for one.
  k.rings(WaffleMachine, {{940, 162}, {899, 270}, {854, 358}});
  for (Piece* machine :
       k.row({WaffleMachine, 3}, "RZ1T7_WaffleMachine.png", spots, {.z = 6, .item = item::WaffleMachine})) {
    // The machine is built open, with this lid visible and the open door picture on top.
    // closeMachine hides the lid and swaps the door, and openMachine brings both back to this
    // state.
    part(machine, "RZ1T7_WaffleMachine1.png", {.tag = Lid});
    food(machine,
         {"RZ1T7_WaffleInMachine_Raw.png", "RZ1T7_WaffleInMachine_Ready.png", "RZ1T7_WaffleInMachine_Burn.png"});
    // Steam starts 10 lower than smoke here, so the two effects are added one by one instead of
    // through steamAndSmoke, which the pork pans call with a single point.
    const Vec2 middle = machine->size().centre() - Vec2{5, 0};
    effect(machine, "CMNSteam.plist", middle - Vec2{0, 10}, Steam);
    effect(machine, "CMNBurn.plist", middle, Smoke);
    // The spot given here is the spoon's home, the place bakeWaffle moves it to before pouring.
    // The anchor sits on the right edge, so the pouring turn swings the other end of the spoon.
    Piece* spoon = part(machine, "RZ1T7_WaffleMachineSpoon0.png",
                        {.tag = Spoon, .at = {70, 64}, .anchor = {1, 0.6f}, .z = 2, .hidden = true}, CentreAt);
    // Dough and Drop hang on the spoon, not on the machine, so they travel and tilt with it. That
    // is why bakeWaffle looks them up through the spoon; they share an anchor so that the drop
    // leaves from where the dough lies.
    part(spoon, "RZ1T7_WaffleMachineSpoon1.png", {.tag = Dough, .anchor = {0.75f, 0.46f}});
    part(spoon, "RZ1T7_WaffleMachineSpoon2.png", {.tag = Drop, .anchor = {0.75f, 0.46f}, .hidden = true});
    part(machine, "RZ1T7_WaffleMachineDoorOpen.png", {.tag = Door, .z = 3});
  }
}

void setupWaffles(Kitchen& k) {
  Piece* batter = k.station(Waffle, "RZ1T7_WaffleRaw.png", {800, 53}, 6);
  steady(batter, "RZ1T7_WaffleRaw_Anim%d.png", 15, {}, CentreOnCentre, 1);

  k.source(IceCream, "RZ1T7_WaffleIcecream0.png", {725, 310}, 2,
           {{.files = {1, 2}, .name = Still},
            {{4, 6}},
            {.files = 3, .z = 2, .name = Still},
            {.files = 7, .z = 2, .name = Still},
            {.files = {8, 12}, .z = 2}},
           item::IceCream);

  Piece* sauce = k.station(Choco, "RZ1T7_WaffleChoco0.png", {743, 177}, 3);
  // The sauce is built as a chain: the next picture and the steady animation belong to the pot,
  // and the pot belongs to the station, so moving the station moves them all.
  Piece* pot = part(sauce, "RZ1T7_WaffleChoco1.png");
  part(pot, "RZ1T7_WaffleChoco2.png");
  steady(pot, "RZ1T7_WaffleChoco_Anim%d.png", 15, {73, 114});
  parts(sauce, {{{3, 4}}});
  // The other toppings pass their item to k.source. This one is put together by hand from a
  // station, so the tie to its item has to be made separately.
  k.needs(sauce, item::ChocoCream);

  setupMachines(k);
  const std::vector<Spot> spots = {{610, 165}, {610, 266, 0.9f}, {600, 350, 0.8f}};
  // Ice cream has two entries under one tag, and only picture 4 is marked Grows. Both have to keep
  // the tag to stay one food.
  for (Piece* plate : k.row({WafflePlate, 3}, "RZ1T7_WafflePlate0.png", spots, {.z = 5, .item = item::WafflePlate}))
    parts(plate, {{1, waffle}, {{2, 3}, choco}, {.files = 4, .tag = iceCream, .name = Grows}, {5, iceCream}});
}

// ---- confit

void setupConfit(Kitchen& k) {
  // The base shares the fryer's position and takes z 5 against the fryer's 6, so it stays
  // underneath. Move both together.
  k.prop("RZ1T7_ChickenPanBase.png", {1032, 3}, 5);
  Piece* fryer = k.station(Fryer, "RZ1T7_ChickenPan1.png", {1032, 3}, 6);
  k.ring(Fryer, {972, 85});
  // A negative z puts this piece behind the fryer's own picture, so the oil and the legs lie
  // between the back and the front.
  part(fryer, "RZ1T7_ChickenPan0.png", {.z = -1});
  part(fryer, "RZ1T7_ChickenPan_OilAnim0.png", {.tag = Oil, .at = {85, 155}, .hidden = true}, CentreAt);
  // Two pictures, raw and ready, where pork and waffles have a third for burnt food. In keeping
  // with that, only steam is added below and no smoke, and the Confit Pan row of the table holds
  // zeros where the pork pan has 20, 19, 18.
  food(fryer, {"RZ1T7_ChickenInPanRaw.png", "RZ1T7_ChickenInPanReady.png"}, {.anchor = {0.5f, 0.76f}});
  effect(fryer, "CMNSteam.plist", fryer->size().centre() - Vec2{5, 0}, Steam);

  const std::vector<Spot> spots = {{1038, 168}, {987, 253, 0.9f}, {943, 333, 0.8f}};
  for (Piece* plate : k.row({ConfitPlate, 3}, "RZ1T7_ChickenPlate0.png", spots, {.z = 4, .item = item::ConfitPan}))
    parts(plate, {{.files = {2, 6}, .tag = confit, .anchor = {0.5f, 0.3f}}});
}

}  // namespace truck7
