/*
 * Builds the picture of the truck 8 kitchen: backdrop, stations, plates, and the hidden parts that
 * later move. Each setup function hangs its parts under tags from burger.h, and looks.cpp finds
 * them again by those tags, so the setup has to run before anything is animated. Foods on plates
 * carry their food tag, and a name where one tag needs telling apart. What a locked place shows
 * depends on whether its piece in the row is visible.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck08/burger.h"

namespace truck8 {

// The z values rise from table to table and on to the side pictures, which therefore lie over both
// tables.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T8_BG.png");
  k.prop("RZ1T8_Table0.png", {568, 320}, 1);
  k.prop("RZ1T8_Table1.png", {568, 320}, 2);
  // The range fills the %d, here RZ1T8_LD1.png to RZ1T8_LD5.png.
  parts(k.playArea, "RZ1T8_LD%d.png", {{.files = {1, 5}, .at = {-147, 400}, .z = 3}});
  parts(k.playArea, "RZ1T8_RD%d.png", {{.files = {1, 6}, .at = {1224, 412}, .z = 3}});
}

// ---- jello

// The three fridges are one block: each picture of a door or a lock is as large as all of it.
static void setupFridges(Kitchen& k) {
  // Since a door picture covers the whole block, its hinge is somewhere inside the picture. The
  // anchors give that point as a fraction of the picture's size, and chill() and openFridge()
  // narrow the door towards it.
  const Vec2 block{132, 256}, hinges[] = {{0.13f, 0.2f}, {0.31f, 0.52f}, {0.52f, 0.85f}};
  const std::vector<Spot> spots = {{100, 184}, {140, 261, 0.9f}, {182, 327, 0.8f}};
  k.rings(Fridge, {{31, 212}, {81, 281}, {126, 352}});
  for (Piece* tray : k.row({Fridge, 3}, "RZ1T8_JelloFood.png", spots, {.z = 5, .item = item::Fridge})) {
    // The index starts at 0 but the picture names at 1, hence the i + 1 below.
    const int i = tray->index;
    // Full size, although the second and third spots are scaled to 0.9 and 0.8: the picture is
    // drawn for the block, not for the tray.
    k.under(tray, format("RZ1T8_JelloFridge%d.png", i + 1), block)->scale = 1;
    // A visible tray gets a door and an edge, any other a lock. chill() and openFridge() use both
    // parts without testing for null, so they must be called for visible trays.
    if (tray->visible) {
      // Tags are Door + i, so 2, 3 and 4, and the edges follow from 5, which is why DoorEdge is
      // Door + 3. The z of 6 - i puts an upper door in front of the one below.
      part(k.playArea, format("RZ1T8_JelloFridgeDoorOpen%d.png", i + 1),
           {.tag = Door + i, .at = {0, 140}, .anchor = hinges[i], .z = 6 - i});
      part(k.playArea, format("RZ1T8_JelloFridgeDoorOpenH%d.png", i + 1), {.tag = DoorEdge + i, .at = block, .z = 7},
           CentreAt);
    } else {
      k.prop(format("RZ1T8_JelloFridgeLock%d.png", i + 1), block, 5 - i);
    }

    part(tray, "RZ1T8_JelloGlow.png", {.tag = Glow, .z = 0, .hidden = true}, CentreOnCentre);
    // Cooked and Burnt hang on the raw piece, so they move and grow along with it. Raw and Cooked
    // share one picture; the look changes with Burnt, the frozen one.
    Piece* soft = part(tray, "RZ1T8_JelloRaw.png", {.tag = Raw}, CentreOnCentre);
    part(soft, "RZ1T8_JelloRaw.png", {.tag = Cooked});
    part(soft, "RZ1T8_JelloFreez.png", {.tag = Burnt});
    // Steam and Smoke get the same effect file, so a tray gives off the same mist under either
    // tag.
    for (int mist : {Steam, Smoke}) effect(tray, "CMNSteam.plist", tray->size().centre() - Vec2{0, 10}, mist, 0.7f);
  }
  k.prop("RZ1T8_JelloFridgeUp.png", block, 6);
}

void setupJello(Kitchen& k) {
  setupFridges(k);
  const std::vector<Spot> spots = {{384, 137}, {408, 241, 0.9f}, {427, 334, 0.8f}};
  // Berries come in two named sets, one for lying on cream and one for lying on jello, plus
  // picture 7, which has no name and suits both. addBerries() and addCream() choose between them.
  for (Piece* plate : k.row({JelloPlate, 3}, "RZ1T8_JelloPlate1.png", spots, {.z = 12, .item = item::JelloPlate}))
    parts(plate, {{2, jello},
                  {3, cream},
                  {.files = {4, 6}, .tag = berries, .name = OnCream},
                  {7, berries},
                  {.files = {8, 10}, .tag = berries, .name = OnJello}});

  Piece* bowl = k.station(Jello, "RZ1T8_JelloStorage1.png", {99, 60}, 8);
  // The syrup's anchor is the point it grows from when pourSyrup() scales it. Pictures 5 to 7
  // share the tag Jug and make up one jug in three pieces.
  parts(bowl, {{.files = 2, .tag = Syrup, .anchor = {0.75f, 0.25f}}, {{3, 4}}, {{5, 7}, Jug}});
  // An anchor near the top edge lets the stream grow downwards when it is scaled.
  Piece* stream = part(bowl, "RZ1T8_JelloStorage8.png", {.tag = SyrupPour, .anchor = {0, 0.98f}, .hidden = true});
  stream->position = {93, 40};
  // The second jug piece, picture 6, has no visible picture of its own. It carries JugLiquid,
  // whose frames pourSyrup() plays, so the liquid tilts with the jug.
  Piece* jug = partsOf(bowl, Jug)[1];
  jug->opacity = 0;
  part(jug, "RZ1T8_JelloStorage6_1.png", {.tag = JugLiquid, .at = {17, 8}});

  k.source(Cream, "RZ1T8_JelloCream1.png", {252, 168}, 4, {{{2, 3}}}, item::Cream);
  k.source(Berries, "RZ1T8_JelloBlueBerry1.png", {294, 296}, 3,
           {{.files = {2, 3}, .name = Still}, {{4, 14}}, {.files = {15, 16}, .name = Still}}, item::Berries);
}

// ---- burgers

static void setupGrills(Kitchen& k) {
  const Vec2 block{795, 246};
  Piece* coals = k.prop("RZ1T8_BurgerGrillFire_1.png", block, 3);
  // The brighter coals come and go in a cycle of 2 + 0.5 + 2 + 0.5 = 5 seconds, without end.
  part(coals, "RZ1T8_BurgerGrillFire_2.png", {}, CentreOnCentre)
      ->run(forever(sequence(fadeIn(2), wait(0.5f), fadeOut(2), wait(0.5f))));

  const std::vector<Spot> spots = {{811, 173}, {787, 253, 0.9f}, {766, 325, 0.8f}};
  k.rings(Grill, {{766, 192}, {750, 269}, {736, 340}});
  for (Piece* meat : k.row({Grill, 3}, "RZ1T8_BurgerGrill_0.png", spots, {.z = 7, .item = item::Grill})) {
    const int i = meat->index;
    Piece* bars = k.under(meat, format("RZ1T8_BurgerGrill_%d.png", i + 1), meat->position);
    bars->scale = 1;
    // Fire burns under a visible place; the others get a lock. The locks have z 6, 5 and 4, below
    // the meat's 7.
    if (meat->visible)
      effect(bars, "Rz1_T8_TikiGrillFire.plist", bars->size().centre() - Vec2{0, 10}, Steady, 1, -1)->restart();
    else
      k.prop(format("RZ1T8_BurgerGrillLock_%d.png", i + 1), block, 6 - i);

    // Makes the Raw piece with Cooked inside it, the nesting that grill() looks for.
    food(meat, {"RZ1T8_BurgerGrill_4.png", "RZ1T8_BurgerGrill_5.png", "RZ1T8_BurgerGrill_6.png"});
    const Vec2 middle = meat->size().centre();
    steamAndSmoke(meat, middle - Vec2{0, 10});
    // Not started here: grill() blows the sparks when the meat is laid down.
    effect(meat, "Rz1_T8_TikiFireDot.plist", middle, Sparks, 1, 5);
  }
}

void setupBurger(Kitchen& k) {
  setupGrills(k);
  const std::vector<Spot> spots = {{544, 117}, {548, 230, 0.9f}, {552, 331, 0.8f}};
  // The upper half has the tag bun like the lower one, so it arrives with it, and the name Lid
  // lets lift() pick it out. It starts 20 too low, and patty and lettuce raise it by 10 each: -20,
  // -10, 0.
  for (Piece* plate : k.row({BurgerPlate, 3}, "RZ1T8_BurgerPlate_1.png", spots, {.z = 14, .item = item::BagelPlate}))
    parts(plate, {{{2, 3}, bun},
                  {4, lettuce},
                  {5, patty},
                  {.files = 6, .tag = bun, .at = {0, -20}, .name = Lid},
                  {.files = 7, .tag = bells, .name = Grows},
                  {8, bells}});

  k.source(Patty, "RZ1T8_BurgerTikiRaw_1.png", {827, 46}, 1, {{{2, 5}}});
  k.source(Bun, "RZ1T8_BurgerBunRaw_1.png", {690, 125}, 5,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}}, item::Patty);
  k.source(Lettuce, "RZ1T8_BurgerCabbageRaw_1.png", {675, 238}, 4, {{2}, {.files = 3, .name = Still}}, item::Lettuce);
  // Set up as a station rather than a source, so the item it needs is given in a call of its own.
  Piece* golden = k.station(Bells, "RZ1T8_BurgerBellsRaw_1.png", {663, 332}, 3);
  golden->scale = 1.1f;
  parts(golden, {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}});
  k.needs(golden, item::JingleBells);
}

// ---- christmas bread

void setupBread(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T8_BreadFrier_1.png", {1004, 59}, 1);
  k.ring(Fryer, {963, 79});
  const Vec2 middle = fryer->size().centre();
  parts(fryer, {{2}, {3, Steady}});
  // The bubbles are clipped to the shape of picture 3 and run from the start, unlike the foam
  // below, which waits for fryBread().
  effect(clipped(fryer, "RZ1T8_BreadFrier_3.png", middle, Steady), "RZ1_BubbleMin.plist", {}, Steady)->restart();
  food(fryer, {"RZ1T8_BreadFrier_4.png", "RZ1T8_BreadFrier_5.png", "RZ1T8_BreadFrier_6.png"});
  effect(fryer, "CMNSteam.plist", middle + Vec2{20, 0}, Steam)->positionVar = {40, 25};
  ParticleSystem* foam = effect(fryer, "CMNBubbleMax.plist", middle + Vec2{10, 0}, Bubbles);
  foam->positionVar = {45, 35};
  foam->rotation = -20;
  parts(fryer, {{{7, 10}}});

  // The loaves lie side by side on one stand.
  const Vec2 board{990, 177};
  // Picture 5 has z 6 within the stand.
  part(k.prop("RZ1T8_BreadPlate_1.png", board, 3), "RZ1T8_BreadPlate_5.png", {.z = 6}, CentreOnCentre);
  // All three loaves have the same position because the place of each is drawn into its picture:
  // index 0 shows picture 2, index 2 picture 4. zStep keeps them in layers.
  for (Piece* loaf : k.row({Loaf, 3}, "RZ1T8_BreadPlate_0.png", {{990, 177}, {990, 177}, {990, 177}},
                           {.z = 3, .item = item::Fryer, .zStep = 1}))
    part(loaf, format("RZ1T8_BreadPlate_%d.png", loaf->index + 2), {.tag = bread, .z = 4}, CentreOnCentre);
}

// ---- cranberry punch

void setupPunch(Kitchen& k) {
  Piece* machine = k.station(PunchPot, "RZ1T8_JuiceMachine_1.png", {1008, 349}, 6);
  k.ring(PunchPot, {1076, 380});
  // Closed and Open are two states of one part: pourPunch() hides the first and shows the second.
  parts(machine, {{{2, 3}}, {4, Gauge}, {{5, 6}}, {7, Closed}, {.files = 8, .tag = Open, .hidden = true}});
  // A glass that belongs to the machine and is seen while the punch runs; the glasses to be served
  // are the row below.
  Piece* filling =
      part(machine, "RZ1T8_JuiceGlass_1.png", {.tag = Filling, .at = {22, 56}, .z = 2, .hidden = true}, CentreAt);
  effect(filling, "Rz1_T8_JuicePour.plist", {38, 102}, Stream);
  // The punch starts at {-11, -50}, mostly outside the glass shape that clips it, and seems to
  // fill the glass as pourPunch() moves it to zero. The clip and the punch inside both have the
  // tag Punch, so it takes two steps to reach the inner one.
  part(clipped(filling, "RZ1T8_JuiceGlass_2.png", {37, 60}, Punch), "RZ1T8_JuiceGlass_2.png",
       {.tag = Punch, .at = {-11, -50}, .hidden = true}, CentreAt);
  part(filling, "RZ1T8_JuiceGlass_4.png", {.z = 3});

  const std::vector<Spot> spots = {{924, 299}, {865, 317}, {892, 264}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T8_JuiceGlass_1.png", spots,
                            {.z = 9, .item = item::Dispenser, .anchor = {0.3f, 0.1f}, .zStep = 1})) {
    parts(glass, {{.files = 2, .tag = punch, .name = Grows}, {3, punch}, {4}, {5, punch}});
    // Hidden at the start, after row() has placed them; until then the Filling glass stands in for
    // them.
    glass->visible = false;
  }
}

}  // namespace truck8
