/*
 * Builds what the player sees of truck 6: the background first, then the stations, sources, plates
 * and glasses for each kind of food. Slot ids place a piece in the game, while tags mark the
 * layers inside it. Food tags match the foods that kitchen() puts on plates, and tags such as Lid,
 * Level or Scoop are how the animations in looks.cpp find what to move. Changing a tag or picture
 * series here therefore means changing its user as well.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck06/sandwich.h"

namespace truck6 {

// Places the backdrop and the moving decoration; nothing here has a slot id, so no rule in
// kitchen() refers to it.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T6_BG.png");
  k.prop("RZ1T6_Base1.png", {568, 320}, 1);
  // The nine house layers share one position, anchor and z, which leaves the order of adding as
  // the only thing that tells them apart in depth.
  for (int i = 1; i <= 9; ++i) {
    Piece* house = part(k.playArea, format("RZ1T6_LD_%d.png", i), {.at = {-188, 207}, .anchor = {0.5f, 0.28f}, .z = 6});
    if (i == 4) rock(house, 3, 1);
    // Only layer 6 goes on to the window. Its clipped node is added before layers 7 to 9 and with
    // their z, so creating it after the loop would change its place in the stack.
    if (i != 6) continue;
    Node* window = clipped(k.playArea, "RZ1T6_LDUPPart.png", {-48, 391});
    window->setZ(6);
    // The snow is a child of the clipped window, so it shows only inside the window's shape.
    effect(window, "RZ1T6_SnowParticle.plist", {-21, 122}, Steady)->restart();
  }
  part(k.playArea, "RZ1T6_LD_Box.png", {.at = {-156, 144}, .z = 6});
  loop(k.prop("RZ1T6_Light_Left_1.png", {-29, 504}, 6), "RZ1T6_Light_Left_%d.png", 1, 2, 0.5f);
  loop(k.prop("RZ1T6_Light_Right_1.png", {1165, 460}, 6), "RZ1T6_Light_Right_%d.png", 1, 2, 0.5f);
}

// ---- ice cream

void setupIceCream(Kitchen& k) {
  // The machine, its meter and the scoop are all used by scoopIceCream, which finds them by tag.
  Piece* machine = k.station(IceMachine, "RZ1T6_IC_Storage1.png", {79, 41}, 9);
  k.ring(IceMachine, {36, 100});
  // Only numbers are given, so the rest of the file name comes from the machine's own picture: 2
  // to 5 stand for Storage2 to Storage5.
  parts(machine, {{{2, 5}}});
  auto* meter = machine->add<ProgressTimer>(1, Meter, ProgressTimer::Kind::Bar, "RZ1T6_IC_Storage7.png");
  // A change of {0, 1} lets only the height of the bar vary, and the midpoint fixes the end it
  // grows from. The rotation then tilts that axis to lie along the machine.
  meter->midpoint = {0.5f, 1};
  meter->change = {0, 1};
  meter->position = {125, 98};
  meter->rotation = 58;
  // The scoop hangs on the play area, not on the machine, so scoopIceCream has to look for it
  // there. It stays hidden until that animation shows it.
  Piece* scoop = part(k.playArea, "RZ1T6_IC_Storage8.png",
                      {.tag = Scoop, .at = {-55, -68}, .anchor = {0.7f, 0.7f}, .z = 12, .hidden = true});
  // The ball starts at scale 0, so the scoop looks empty until scoopIceCream gives it a size.
  part(scoop, "RZ1T6_IC_Storage9.png", {.tag = Ball, .anchor = {0.6f, 0.66f}})->scale = 0;
  // Comes after the position and the ball are set, since scoopIceCream later relies on restore()
  // and home() to bring the scoop back to this state.
  scoop->settle();

  // Spots higher on the screen carry 0.9 and 0.8, so the row shrinks into the distance. Plates,
  // grill and toasters use the same steps; the glasses stand at one height and have none.
  const std::vector<Spot> spots = {{107, 193}, {158, 285, 0.9f}, {205, 367, 0.8f}};
  // Parts tagged iceCream are the contents, the same id that kitchen() adds from the machine.
  // Parts 2, 9 and 10 have no tag and belong to the bowl itself.
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T6_IC_Plate1.png", spots, {.z = 8, .item = item::IceCreamStorage}))
    parts(bowl, {{2}, {.files = {3, 5}, .tag = iceCream, .name = Grows}, {{6, 8}, iceCream}, {{9, 10}}});
}

// ---- fish and rice

static void setupGrill(Kitchen& k) {
  // One centre for the five grill layers, the coals and the lock pictures, which keeps them
  // aligned; move it and they move together.
  const Vec2 middle{281, 235};
  for (int i = 1; i <= 5; ++i) {
    Piece* grill = k.prop(format("RZ1T6_Fish_Griller%d.png", i), middle, 6);
    // Layer 2 alone flickers and gets the coals. They are added between layers 2 and 3 with the
    // same z, so their place in this loop matters.
    if (i != 2) continue;
    flicker(grill, 0, 255, 0.25f, 0.5f);
    Node* coals = clipped(k.playArea, "RZ1T6_Fish_Griller2UpPart.png", middle);
    coals->setZ(6);
    // Both spark effects are children of the clipped coals, so sparks do not show outside that
    // shape.
    for (const char* sparks : {"RZ1T6_ParticleGrill1.plist", "RZ1T6_ParticleGrill2.plist"}) {
      ParticleSystem* fire = effect(coals, sparks, {12, -7}, Steady);
      fire->rotation = 19;
      fire->restart();
    }
  }

  // What can be tapped there is the fish.
  const std::vector<Spot> spots = {{252, 181}, {285, 263, 0.9f}, {312, 336, 0.8f}};
  // One ring for each grill place, in the same order as the spots.
  k.rings(Grill, {{290, 138}, {324, 236}, {353, 315}});
  for (Piece* place : k.row({Grill, 3}, "RZ1T6_Fish_GrillerItem0.png", spots, {.z = 9, .item = item::Grill})) {
    // A place not yet owned gets a lock picture. Indexes start at 0 and files at 1, so the place
    // with index 2 uses GrillerLock3.
    if (!place->owned()) k.prop(format("RZ1T6_Fish_GrillerLock%d.png", place->index + 1), middle, 6);
    place->visible = false;
    // Three pictures, as for the toasters, which are the other Pan cooker; the rice cooker, a
    // Batch one, has two. grillFish fades the first, which it finds by the tag Raw.
    food(place, {"RZ1T6_Fish_GrillerItem1.png", "RZ1T6_Fish_GrillerItem2.png", "RZ1T6_Fish_GrillerItem3.png"},
         {.anchor = {0.8f, 0.2f}});
    steamAndSmoke(place, place->size().centre() - Vec2{0, 10}, 0.9f);
  }
}

// Sets up all that a sizzler needs except the rice, which setupRice adds.
void setupFish(Kitchen& k) {
  setupGrill(k);
  const std::vector<Spot> spots = {{572, 163}, {567, 257, 0.9f}, {567, 341, 0.8f}};
  // The parts are listed in drawing order, not serving order: kitchen() accepts rice and cucumber
  // only after fish, yet their layers come before the fish here.
  for (Piece* plate : k.row({FishPlate, 3}, "RZ1T6_Fish_Plate1.png", spots, {.z = 9, .item = item::SizzlerPlate}))
    parts(plate, {{.files = 2, .tag = rice, .anchor = {0.35f, 0.55f}},
                  {.files = {3, 9}, .tag = cucumber, .anchor = {0.6f, 0.55f}},
                  {.files = 10, .tag = fish, .anchor = {0.75f, 0.5f}},
                  {11}});

  // The last argument names the table row this source depends on. Fish below and Bread in
  // setupSandwiches pass none; Egg passes its own.
  k.source(Cucumber, "RZ1T6_Fish_Veggi1.png", {432, 299}, 9, {{{2, 5}}}, item::Cucumber);
  k.prop("RZ1T6_BaseFishStorage.png", {259, 34}, 9);
  k.source(Fish, "RZ1T6_Fish_Raw1.png", {255, 57}, 12, {{{2, 6}}});
}

void setupRice(Kitchen& k) {
  // The portions on the tray are tagged storedRice, the id that the shelf in kitchen() names, and
  // not rice, which is the portion on a plate. The tray shares the cooker's item row, as it does
  // in the grid.
  k.source(RiceTray, "RZ1T6_Fish_RiceRaw1.png", {422, 190}, 9, {{{2, 4}, storedRice}}, item::RiceCooker);

  Piece* cooker = k.station(RiceCooker, "RZ1T6_Fish_RiceMachine1.png", {419, 53}, 10);
  k.ring(RiceCooker, {417, 36});
  part(cooker, "RZ1T6_Fish_RiceMachine2.png");
  // These are the first frames of two series of eleven that cookRice plays, so the file names must
  // stay in step with the patterns there.
  food(cooker, {"RZ1T6_Fish_RiceMachine3_1.png", "RZ1T6_Fish_RiceMachine4_1.png"}, {.at = {20, 81}});
  effect(cooker, "CMNSteam.plist", {75, 115}, Steam, 0.7f);
  part(cooker, "RZ1T6_Fish_RiceMachine5.png");
  // The lid rests ajar, turned by 22 and shifted 20 to the side. cookRice first brings both to
  // zero to close it.
  part(cooker, "RZ1T6_Fish_RiceMachine6.png", {.tag = Lid, .at = {20, 0}, .anchor = {0.5f, 0.75f}, .turn = 22});
  // Stations take no item argument as sources do, so the row is tied on separately; the sauce does
  // the same.
  k.needs(cooker, item::RiceCooker);
  k.prop("RZ1T6_BaseRight.png", {497, 17}, 10);
}

// ---- juice

void setupJuice(Kitchen& k) {
  Piece* juicer = k.station(Juicer, "RZ1T6_Juice_Machine1.png", {890, 84}, 10);
  k.ring(Juicer, {911, 42});
  // Level is hidden until mixJuice reveals it. Pictures 4 to 8 share the tag Raw, so that mixJuice
  // can fade them as a group, and the Shaker is rocked on its own.
  parts(juicer, {{2},
                 {.files = 3, .tag = Level, .anchor = {0.5f, 0.32f}, .hidden = true},
                 {{4, 8}, Raw},
                 {9},
                 {.files = 10, .tag = Shaker, .anchor = {0.3f, 0.75f}}});
  k.prop("RZ1T6_BaseLeft.png", {816, 23}, 10);

  const std::vector<Spot> spots = {{762, 51}, {661, 51}, {559, 51}};
  // Each glass layer is tagged juice, so an empty glass is just the base picture. The ones named
  // Grows lie around the plain layers 4 to 9.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T6_Juice_Glass1.png", spots, {.z = 14, .item = item::Juicer}))
    parts(glass, {{.files = {2, 3}, .tag = juice, .anchor = {0.4f, 0.2f}, .name = Grows},
                  {{4, 9}, juice},
                  {.files = 10, .tag = juice, .anchor = {0.4f, 0.2f}, .name = Grows}});
}

// ---- sandwiches

static void setupToasters(Kitchen& k) {
  const std::vector<Spot> spots = {{1025, 135}, {977, 222, 0.9f}, {932, 299, 0.8f}};
  k.rings(Toaster, {{994, 164}, {951, 246}, {910, 324}});
  for (Piece* toaster : k.row({Toaster, 3}, "RZ1T6_Sandwich_Machine1.png", spots,
                              {.z = 9, .item = item::Toaster, .anchor = {0.47f, 0.15f}})) {
    // The bread is added before parts 5 and 6, so the toaster's front and its lever come after it
    // in the stack, and bread that toast lowers sinks behind them.
    food(toaster, {"RZ1T6_Sandwich_Machine2.png", "RZ1T6_Sandwich_Machine3.png", "RZ1T6_Sandwich_Machine4.png"});
    effect(toaster, "CMNSteam.plist", {95, 60}, Steam, 0.55f);
    effect(toaster, "CMNBurn.plist", {95, 100}, Smoke, 0.55f);
    // The lever has no offset of its own, which is why popUp can send it back to {} after toast
    // has pushed it down by 20.
    parts(toaster, {{5}, {6, Lever}});
  }
}

void setupSandwiches(Kitchen& k) {
  setupToasters(k);
  const std::vector<Spot> spots = {{735, 159}, {716, 254, 0.9f}, {699, 339, 0.8f}};
  // The tags are the three foods kitchen() allows on this plate, one layer for each, so the same
  // pictures serve all four sandwiches.
  for (Piece* plate :
       k.row({SandwichPlate, 3}, "RZ1T6_Sandwich_Plate1.png", spots, {.z = 9, .item = item::SandwichPlate}))
    parts(plate, {{2, bread}, {3, sauce}, {4, egg}});

  k.source(Bread, "RZ1T6_Sandwich_Raw1.png", {1050, 45}, 9, {{{2, 6}}});
  k.source(Egg, "RZ1T6_Sandwich_Egg1.png", {817, 334}, 6, {{{2, 6}}}, item::Egg);

  // The sauce is a station and not a source, because its picture is built by hand from nested,
  // moving layers.
  Piece* green = k.station(Sauce, "RZ1T6_Sandwich_GreenSauce1.png", {856, 236}, 7);
  part(green, "RZ1T6_Sandwich_GreenSauce2.png");
  Piece* surface = part(green, "RZ1T6_Sandwich_GreenSauce3.png");
  // Sixteen frames of 0.05 seconds make one round of the surface last 0.8 seconds.
  loop(part(surface, "RZ1T6_Sandwich_GreenSauce3_1.png", {.tag = Steady, .at = {32, 45}}),
       "RZ1T6_Sandwich_GreenSauce3_%d.png", 1, 16, 0.05f);
  jitter(part(surface, "RZ1T6_Sandwich_GreenSauce5.png", {.tag = Steady}), 2, 0, 0.4f);
  // Added after the surface, so this layer lies over the moving sauce.
  part(green, "RZ1T6_Sandwich_GreenSauce4.png");
  k.needs(green, item::GreenSauce);
}

}  // namespace truck6
