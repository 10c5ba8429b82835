/*
 * Builds the stage of the truck: a decorated background, then counters for shave ice, choco pie,
 * bento with rice, and salmon. Each setup function asks Kitchen for stations, sources and rows of
 * plates, and hangs pictures and effects on them under tags. The cooking animations later look the
 * same pieces up by tags such as Arm, Door, Lamp, Raw and Lid, so the setup has to run first and a
 * changed tag must change on both sides. Rows from the item enum need their item:: prefix here,
 * because Id has members with the same names and other values.
 */
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck30/bento.h"

namespace truck30 {

// Pure decoration: the pieces made here get no station id and no tag for the cooking code to look
// up.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T30_MainBG.png");
  for (int i : {0, 1}) k.prop(format("RZ1T30_BasePart%d.png", i), {568, 320}, i + 1);

  k.prop("RZ1T30_LDecor_DiskPart2.png", {-67, 281}, 3);
  Piece* disk = k.prop("RZ1T30_LDecor_DiskPart1.png", {-66, 281}, 3);
  // The anchor at the left edge is the point the disk turns and shrinks around, so it tilts from
  // its side instead of spinning about its middle.
  disk->anchor = {0, 0.1f};
  // One round lasts 4 seconds: two tilts of 0.7 + 0.7 make 2.8, and narrowing to 98% and back adds
  // 0.6 + 0.6.
  disk->run(forever(sequence(repeat(2, sequence(rotateTo(0.7f, 2), rotateTo(0.7f, 0))), scaleTo(0.6f, {0.98f, 1}),
                             scaleTo(0.6f, 1))));
  // Shared by the animated player and both note effects, so that the notes keep coming out of it
  // when it is moved.
  const Vec2 player{22, 340};
  Piece* music = k.prop("RZ1T30_LDecorAnim_0.png", player, 2);
  loop(music, "RZ1T30_LDecorAnim_%d.png", 0, 4, 0.15f);
  part(music, "RZ1T30_LDecor_DiskPart3.png");
  for (const char* notes : {"RZ1T30_MusicParti1.plist", "RZ1T30_MusicParti2.plist"})
    effect(k.playArea, notes, player, Steady, 1, 3)->restart();
}

// What lies in a bowl is stirred now and then.
static void stir(Piece* bowl, const char* pictures, Vec2 at, float pause) {
  // The pattern is filled in with 0 for the resting picture and is used again for the frames, so
  // the numbered files must start at 0.
  Piece* inside = part(bowl, format(pictures, 0), {.tag = Steady, .at = at, .name = Still}, CentreAt);
  // Two passes of the frames follow each pause. The pause comes first, so nothing moves right
  // after the stage is built.
  inside->run(forever(sequence(wait(pause), repeat(2, frames(pictures, 0, 15, 0.1f)))));
}

// ---- shave ice

void setupIce(Kitchen& k) {
  // The machine's moving piece is the part tagged Arm. The flakes effect hangs on that part rather
  // than on the machine, so it travels along when crushIce() moves the arm.
  Piece* machine = k.station(IceMachine, "RZ1T30_DrinkMachine0.png", {987, 52}, 1);
  k.ring(IceMachine, {953, 91});
  part(machine, "RZ1T30_DrinkMachine1.png");
  effect(part(machine, "RZ1T30_DrinkMachine2.png", {.tag = Arm}), "RZ1T30_PrtclIceSlush.plist", {102, 71}, Flakes);

  // The glasses are tied to the IceSlush row, the machine's, and not to ShaveIceGlass, although
  // the table has a row for that too.
  const std::vector<Spot> spots = {{983, 132}, {1024, 164, 0.9f}, {1073, 140}};
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T30_DrinkGlass0.png", spots, {.z = 5, .item = item::IceSlush, .anchor = {0.5f, 0}})) {
    // Overrides whatever visibility row() left, so no glass shows at the start. Pictures 2 to 4
    // and 6 carry the ice tag, while 1 and 5 belong to the glass itself.
    glass->visible = false;
    parts(glass, {{1}, {{2, 4}, ice}, {5}, {6, ice}});
  }
}

// ---- choco pie

static void setupOven(Kitchen& k) {
  // The oven and its upper picture share this point. They are separate pieces with z 1 and z 2, so
  // the upper one covers the oven.
  const Vec2 middle{847, 70};
  Piece* oven = k.station(PieOven, "RZ1T30_CPOven.png", middle, 1);
  k.ring(PieOven, {780, 60});
  k.prop("RZ1T30_CPOvenUp.png", middle, 2);
  // Both lights carry the Lamp tag and start hidden; bakePie() collects them with partsOf() and
  // switches them on together.
  part(oven, "RZ1T30_CPOven_Light0.png", {.tag = Lamp, .z = 0, .hidden = true}, CentreOnCentre);
  part(oven, "RZ1T30_CPOven_Light1.png", {.tag = Lamp, .hidden = true}, CentreOnCentre);
  // Two pictures, raw and ready, where the salmon grill passes a third for burnt food.
  food(oven, {"RZ1T30_CPInOven_Raw.png", "RZ1T30_CPInOven_Ready.png"}, {}, CentreOnCentre);
  effect(oven, "CMNSteam.plist", oven->size().centre() - Vec2{0, 10}, Steam, 1, 2);
  // The door starts with its open picture. bakePie() finds it by tag and swaps the picture once
  // the pie is inside.
  part(oven, "RZ1T30_CPOvenDoor_Open.png", {.tag = Door, .z = 3}, CentreOnCentre);
}

// The cream is a plain station, so its table row is attached by needs(); the marshmallow source
// takes its row as an argument instead.
void setupPie(Kitchen& k) {
  setupOven(k);
  Piece* pink = k.station(Cream, "RZ1T30_CPCream0.png", {940, 345}, 3);
  parts(pink, {{.files = {1, 3}, .name = Still}, {{4, 5}}}, CentreOnCentre);
  stir(pink, "RZ1T30_CPCreamAnim%d.png", {70, 62}, 1.5f);
  k.needs(pink, item::StrawberryCream);
  k.source(Marshmallow, "RZ1T30_CPMarshmellow0.png", {975, 275}, 3, {{.files = {1, 4}, .name = Still}, {{5, 14}}},
           item::Marshmallow, CentreOnCentre);

  // The table has no row for pie plates, so they are tied to the oven's row and depend on the same
  // upgrade.
  const std::vector<Spot> spots = {{870, 164}, {853, 257, 0.9f}, {801, 331, 0.8f}};
  for (Piece* plate : k.row({PiePlate, 3}, "RZ1T30_CPPlate0.png", spots, {.z = 4, .item = item::ChocoPieOven}))
    parts(plate, {{{1, 2}, pie}, {3, cream}, {{4, 12}, marshmallow}});
}

// ---- bento

static void setupFryer(Kitchen& k) {
  // Builds the fryer in layers: the back at z 2, the slots at 3, the front at 5 and the locks at
  // 6. Food in a slot thus sinks behind the front rim, while a lock stays in front of everything.
  const Vec2 middle{557, 52};
  k.prop("RZ1T30_BTFryer0.png", middle, 2);
  const std::vector<Spot> spots = {{460, 70}, {557, 71}, {653, 72}};
  // Rings, locks and skews are all read with the slot's index, so each list needs an entry for
  // every one of the three slots, in the order of spots.
  const std::vector<Vec2> rings = {{416, 99}, {512, 103}, {608, 100}}, locks = {{455, 72}, {555, 72}, {656, 73}};
  const float skews[] = {6, 2, -7};
  for (Piece* slot :
       k.row({Fryer, 3}, "RZ1T30_BTInFryer_ItemBack.png", spots, {.z = 3, .item = item::Fryer, .zStep = 0})) {
    const int i = slot->index;
    // A slot that comes out of row() invisible is still locked: it gets a lock picture and none of
    // the oil, ring or food. This test must come before the line further down that hides the open
    // slots too, or they could not be told apart.
    if (!slot->visible) {
      k.prop(format("RZ1T30_BTFryerLock%d.png", i + 1), locks[i], 6);
      continue;
    }
    k.ring(slot->identity, rings[i]);
    // The oil is a piece of its own beneath the slot, and the light bubbling belongs to the play
    // area. Both therefore go on showing while the slot itself is hidden.
    Piece* oil = k.under(slot, "RZ1T30_BTFryer_OilAnim0.png", slot->position);
    oil->scale = 1.15f;
    // The same oil picture is slanted differently for each slot: 6, 2 and -7 from first to third.
    oil->skew = {skews[i], 0};
    loop(oil, "RZ1T30_BTFryer_OilAnim%d.png", 0, 10, 0.08f);
    effect(k.playArea, "RZ1T30_BTFryerOilBubbleLess.plist", slot->position, Steady, 1, 2)->restart();
    slot->visible = false;

    const Vec2 centres[] = {{0.28f, 0.74f}, {0.7f, 0.38f}};
    for (int piece : {0, 1}) {
      // The cooked and burnt pictures hang on the raw one, so they follow its movement and jitter.
      // Each slot holds two such pieces, both tagged Raw, which is why fryTiki() loops over
      // partsOf().
      Piece* raw = part(slot, format("RZ1T30_BTInFryer_Raw%d.png", piece), {.tag = Raw, .anchor = centres[piece]});
      part(raw, format("RZ1T30_BTInFryer_Ready%d.png", piece), {.tag = Cooked}, CentreOnCentre);
      part(raw, format("RZ1T30_BTInFryer_Burn%d.png", piece), {.tag = Burnt}, CentreOnCentre);
    }
    // Not started here, unlike the light bubbling above: fryTiki() turns it on and coolDown()
    // turns it off.
    effect(slot, "RZ1T30_BTFryerOilBubble.plist", slot->size().centre(), Bubbles);
    steamAndSmoke(slot, slot->size().centre() - Vec2{0, 10});
  }
  k.prop("RZ1T30_BTFryer1.png", middle, 5);
}

// The raw tiki is a plain station with no table row attached, while cabbage and eggs are sources
// that name theirs.
void setupBento(Kitchen& k) {
  setupFryer(k);
  parts(k.station(Tiki, "RZ1T30_BTRaw0.png", {336, 51}, 2), {{.files = 1, .name = Still}, {{2, 5}}}, CentreOnCentre);
  k.source(Cabbage, "RZ1T30_BTCabbage0.png", {716, 268}, 3, {{.files = 1, .name = Still}, {{2, 3}}}, item::Cabbage,
           CentreOnCentre);
  k.source(Egg, "RZ1T30_BTEgg0.png", {640, 329}, 2, {{.files = 1, .name = Still}, {{2, 5}}}, item::Eggs,
           CentreOnCentre);

  // The Food tags group the pictures by ingredient: tiki has two, files 4 and 5, and rice has one.
  // File 1 has no tag, so it belongs to the plate whatever is served.
  const std::vector<Spot> spots = {{417, 183}, {413, 285, 0.9f}, {520, 330, 0.8f}};
  for (Piece* plate : k.row({BentoPlate, 3}, "RZ1T30_BTPlate0.png", spots, {.z = 4, .item = item::BentoPlate}))
    parts(plate, {{.files = 1, .z = 3},
                  {.files = 2, .tag = cabbage, .anchor = {0.59f, 0.41f}},
                  {3, egg},
                  {.files = {4, 5}, .tag = tiki, .anchor = {0.5f, 0}},
                  {.files = 6, .tag = rice, .anchor = {0.34f, 0.23f}}});
}

// Used for placing the lids and locks as well as by boilRice(), so a lid closes on the same point
// it was laid out from.
Vec2 lidOn(const Piece* cooker) { return cooker->size().centre() + Vec2{3, 25}; }

// The three pots sit on one cooker, and their spots are measured within it. Locks and lids are
// parts of the cooker rather than of the pots, so the code that moves a lid has to look for it
// there.
void setupRice(Kitchen& k) {
  k.source(Rice, "RZ1T30_BTRice0.png", {721, 172}, 4,
           {{.files = {1, 2}, .name = Still}, {3}, {.files = 4, .name = Still}}, item::Rice, CentreOnCentre);

  Piece* cooker = k.station(RiceCooker, "RZ1T30_BentoRiceCooker0.png", {575, 216}, 3);
  // With the pots at z 1, the picture at z 0 lies behind them and the one at z 3 in front. Locks
  // and lids go above both, at 4 or 5.
  parts(cooker, {{.files = 1, .z = 0}, {.files = 2, .z = 3}, {3}}, CentreOnCentre);
  const std::vector<Spot> spots = {{88, 69}, {133, 107}, {52, 103}};
  const std::vector<Vec2> rings = {{534, 194}, {636, 263}, {516, 258}};
  // How far each open lid lies from its closed place. For the first pot, {3, 25} + {10, -30} puts
  // it at {13, -5} from the cooker's centre.
  const Vec2 aside[] = {{10, -30}, {10, 30}, {-20, 30}};
  const float turns[] = {30, 30, -30};
  for (Piece* pot : k.row({RicePot, 3}, "RZ1T30_BentoRiceInCooker1_0.png", spots,
                          {.z = 1, .item = item::RiceCooker, .zStep = 0, .on = cooker})) {
    // The first pot's lid or lock gets the higher z and so overlaps those of the other two.
    const int i = pot->index, z = i == 0 ? 5 : 4;
    if (!pot->visible) {
      part(cooker, format("RZ1T30_BentoRiceCookerLock%d.png", i + 1), {.at = lidOn(cooker), .z = z}, CentreAt);
      continue;
    }
    // row() gives all pots the first one's picture; here each gets its own, so index 2 takes
    // RiceInCooker3_0.
    pot->setPicture(format("RZ1T30_BentoRiceInCooker%d_0.png", i + 1));
    k.ring(pot->identity, rings[i]);
    // Passed for both raw and ready, so the rice looks the same while it boils and when it is
    // done. A different picture is used for burnt rice.
    const std::string boiled = format("RZ1T30_BentoRiceInCooker%d_1.png", i + 1);
    food(pot, {boiled, boiled, format("RZ1T30_BentoRiceInCooker%d_2.png", i + 1)}, {}, CentreOnCentre);
    steamAndSmoke(pot, pot->size().centre());
    // Lid is 1, so the pots at index 0, 1 and 2 get the tags 1, 2 and 3. boilRice() works out the
    // same sum, which means new cooker tags must stay clear of these. The lid starts hidden,
    // turned and off to the side.
    part(cooker, format("RZ1T30_BentoRiceCookerCap%d.png", i + 1),
         {.tag = Lid + i, .at = lidOn(cooker) + aside[i], .z = z, .turn = turns[i], .hidden = true}, CentreAt);
  }
}

// ---- salmon

static void setupGrill(Kitchen& k) {
  // Shared by the coals at z 3 and the grill at z 5, which keeps the fish lying over the fire.
  const Vec2 middle{115, 164};
  Piece* coals = k.prop("RZ1T30_GSGrill0.png", middle, 3);
  part(coals, "RZ1T30_GSGrill1.png", {.z = 2}, CentreOnCentre);
  flicker(part(coals, "RZ1T30_GSGrill2.png", {}, CentreOnCentre), 150, 255, 0.3f, 0.3f);
  for (const char* flames : {"RZ1T30_PrtclSFGrillFire.plist", "RZ1T30_PrtclSFGrillFire2.plist"})
    effect(coals, flames, coals->size().centre(), Steady)->restart();

  Piece* grill = k.station(Grill, "RZ1T30_GSInGrill_ItemBack.png", middle, 5);
  k.ring(Grill, {47, 170});
  const Vec2 centres[] = {{0.69f, 0.8f}, {0.5f, 0.6f}, {0.28f, 0.49f}};
  // All three pieces are built whatever the upgrade; grillSalmon() decides at each cooking how
  // many to show.
  for (int piece : {0, 1, 2}) {
    food(grill,
         {format("RZ1T30_GSInGrill_Raw%d.png", piece), format("RZ1T30_GSInGrill_Ready%d.png", piece),
          format("RZ1T30_GSInGrill_Burn%d.png", piece)},
         {.anchor = centres[piece]});
  }
  steamAndSmoke(grill, grill->size().centre() - Vec2{10, 20});
}

// The sauce bottle is a station with a separate needs(), while the broccoli source takes its table
// row directly. Salmon plates are tied to the grill's row, the same one grillSalmon() reads for
// its number of pieces.
void setupSalmon(Kitchen& k) {
  parts(k.station(Salmon, "RZ1T30_GSRaw0.png", {180, 45}, 2), {{.files = {1, 4}, .name = Still}, {{5, 7}}},
        CentreOnCentre);
  Piece* bottle = k.station(Sauce, "RZ1T30_GSSauce0.png", {177, 371}, 2);
  parts(bottle, {{.files = {1, 2}, .name = Still}, {3}}, CentreOnCentre);
  stir(bottle, "RZ1T30_GSSauce_Anim%d.png", {58, 96}, 2);
  k.needs(bottle, item::BrownSauce);
  k.source(Broccoli, "RZ1T30_GSBrocolli0.png", {151, 287}, 2, {{.files = 1, .name = Still}, {{2, 6}}}, item::Broccoli);

  setupGrill(k);
  const std::vector<Spot> spots = {{266, 177}, {280, 270, 0.9f}, {330, 347, 0.8f}};
  for (Piece* plate : k.row({SalmonPlate, 3}, "RZ1T30_GSPlate0.png", spots, {.z = 4, .item = item::SalmonFishGrill}))
    parts(plate, {{.files = 1, .tag = salmon, .anchor = {0.45f, 0.61f}}, {2, sauce}, {{3, 6}, broccoli}});
}

}  // namespace truck30
