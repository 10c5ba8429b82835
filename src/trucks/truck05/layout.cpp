/*
 * Builds the pieces of the truck 5 kitchen: the backdrop with its lamps, the juicer, the fryer,
 * the pie ovens, and the plates, glasses and toppings around them. Machines are stacked from many
 * pictures, and the order in which parts are added matters along with their layer. Parts that move
 * later get a tag and start hidden, see-through or at scale 0, and the animation code finds them
 * by that tag. Tags, names and nesting set here are therefore a contract with that code.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck05/pie.h"

namespace truck5 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T5_MainBg.png");
  k.prop("RZ1T5_Base1.png", {568, 320}, 1);
  k.prop("RZ1T5_Base2.png", {568, 320}, 2);
  k.prop("RZ1T5_Base3.png", {13, 61}, 3);

  // The first entry spells out its type so that the bare braces after it are read as Spots too.
  for (const Spot& spot : {Spot{-20, 203}, {80, 460, 0.9f}, {1165, 203}, {1064, 460, 0.9f}}) {
    // 568 is the x at which the base pictures stand. The lamp at 1165 lies to the right of it, so
    // it is flipped, its flies sit 10 to the left of its centre and they lean 25 degrees; the one
    // at -20 gets the mirror image.
    const bool right = spot.x > 568;
    Piece* lamp = k.prop("RZ1T5_DC_Lamp.png", {spot.x, spot.y}, 1);
    lamp->scale = spot.scale;
    lamp->flipX = right;
    ParticleSystem* flies = effect(lamp, "RZ1_T5_LampFliesParticle.plist",
                                   lamp->size().centre() + Vec2{right ? -10.0f : 10.0f, -20}, Steady);
    flies->rotation = right ? 25 : -25;
    // Started again after the turn, so that the swarm begins with its new rotation.
    flies->restart();
  }
}

// ---- orange punch

static void setupJuicer(Kitchen& k) {
  // All the pieces of the stand share one point. Base1 goes in before the juicer and the other
  // three after it, all on layer 7, so only the order of the calls tells them apart.
  const Vec2 stand{105, 204};
  k.prop("RZ1T5_OP_Base1.png", stand, 7);
  Piece* juicer = k.station(Juicer, "RZ1T5_OP_Jug0.png", {84, 169}, 7, {0.4f, 0.28f});
  k.ring(Juicer, {38, 156});
  part(juicer, "RZ1T5_OP_Jug1.png");
  // Three levels carry the tag Cup: this glass, the clipping node in it and the juice picture
  // inside that. pressOranges walks down the same three steps, so adding or dropping a level here
  // breaks its lookup.
  Piece* cup = part(juicer, "RZ1T5_OP_MachineGlass1.png", {.tag = Cup});
  // The juice waits hidden and 45 too low, and the clipping shape keeps it within the glass as it
  // comes up.
  part(clipped(cup, "RZ1T5_OP_MachineGlass2.png", {103, 42}, Cup), "RZ1T5_OP_MachineGlass2.png",
       {.tag = Cup, .at = {14, -45}, .hidden = true}, CentreOnCentre);
  part(juicer, "RZ1T5_OP_Jug2.png");
  // Juice, stream and pulp start at scale 0 and thus can't be seen until pressOranges scales them
  // up.
  part(juicer, "RZ1T5_OP_Jug3.png", {.tag = Juice, .anchor = {0.3f, 0.7f}})->scale = 0;
  part(juicer, "RZ1T5_OP_LiquidPour.png", {.tag = Stream, .at = {64, 13}, .anchor = {0.1f, 1}, .turn = -3})->scale = 0;
  // The name Still keeps this part out of the pulsing that pressOranges gives to the untagged
  // parts of the juicer.
  part(juicer, "RZ1T5_OP_MachineGlass3.png", {.z = 2, .name = Still});
  part(juicer, "RZ1T5_OP_Jug4.png");
  part(juicer, "RZ1T5_OP_Jug5.png", {.tag = Pulp, .anchor = {0.3f, 0.7f}})->scale = 0;
  part(juicer, "RZ1T5_OP_Jug6.png", {.tag = Wheel});
  part(juicer, "RZ1T5_OP_Jug7.png", {.tag = Orange, .anchor = {0.2f, 0.85f}, .hidden = true});
  for (int i : {2, 3, 4}) k.prop(format("RZ1T5_OP_Base%d.png", i), stand, 7);
}

// Puts up the juicer and the three glasses beside it. The glasses are tied to the juicer's item,
// not to one of their own, so they go with the machine.
void setupPunch(Kitchen& k) {
  setupJuicer(k);
  const std::vector<Spot> spots = {{166, 218}, {198, 277, 0.95f}, {226, 334, 0.9f}};
  // One spot for each of the three glasses. The scale falls from 1 to 0.9 along the row, which
  // makes the last ones look further off.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T5_OP_Glass1.png", spots,
                            {.z = 6, .item = item::OrangePunchJuicer, .anchor = {0.55f, 0.25f}}))
    parts(glass, {{{2, 5}, punch}});
}

// ---- churros

void setupChurros(Kitchen& k) {
  Piece* fryer = k.station(Fryer, "RZ1T5_CH_Fryer1.png", {302, 86}, 1);
  k.ring(Fryer, {234, 105});
  // The oil pictures are placed by their corner, while the bubbling surface further down is placed
  // by the middle of the fryer, 20 above it.
  const Vec2 oil{16, 64}, middle = fryer->size().centre();
  part(fryer, "RZ1T5_CH_Fryer2.png");
  steady(fryer, "RZ1T5_Churros_OilAnim%d.png", 10, oil, CornerOnCorner, 1);
  // Each pass adds one churro with its raw and its cooked picture. fryChurros later goes through
  // the raw ones and drops them in one after another.
  for (int i : {1, 2, 3}) {
    food(fryer, {format("RZ1T5_CH_ChurosRaw%d.png", i), format("RZ1T5_CH_ChurosReady%d.png", i)}, {}, CentreOnCentre);
  }
  // See-through until the fryer starts. fryChurros sets it to full strength and lets it fade over
  // the whole frying time.
  part(fryer, "RZ1T5_Churros_OilUp.png", {.tag = OilLight, .at = oil})->opacity = 0;
  // The bubbles sit inside a node clipped to the shape of the oil, so they can't spill over the
  // rim of the fryer. Node and effect share the tag Bubbles, which fryChurros uses to start them.
  Node* surface = clipped(fryer, "RZ1T5_Churros_OilAnim0.png", middle + Vec2{0, 20}, Bubbles);
  effect(surface, "RZ1T3_OilConti_Add.plist", {}, Bubbles);
  effect(fryer, "CMNSteam.plist", {78, 100}, Steam);
  part(fryer, "RZ1T5_CH_Fryer4.png");
  part(fryer, "RZ1T5_CH_Fryer5.png", {.tag = Lamp});

  const std::vector<Spot> spots = {{309, 222}, {332, 289, 0.9f}, {352, 347, 0.8f}};
  // The plate pictures are listed in the order 2, 3, 4 to 10, 11. Numbers 3 and 11 stand apart
  // because they have an anchor of their own and the name Grows, but all carry the churros tag and
  // so belong to one food.
  for (Piece* plate : k.row({ChurrosPlate, 3}, "RZ1T5_Churros_Plate1.png", spots, {.z = 9, .item = item::ChurrosFryer}))
    parts(plate, {{2, churros},
                  {.files = 3, .tag = churros, .anchor = {0.8f, 0.4f}, .name = Grows},
                  {{4, 10}, churros},
                  {.files = 11, .tag = churros, .anchor = {0.6f, 0.45f}, .name = Grows}});

  k.source(Churros, "RZ1T5_Churros_Raw1.png", {165, 62}, 1, {{{2, 6}}});
}

// ---- pie

static void setupOvens(Kitchen& k) {
  // This wall is the parent of the four ovens and also of their doors and glows. doorOf and glowOf
  // start from an oven's parent, so all of them have to stay on the same piece.
  Piece* wall = k.prop("RZ1T5_Pie_OvenBack.png", {950, 249}, 3);
  k.prop("RZ1T5_Pie_OvenUp5.png", {950, 249}, 4);
  // Spots, rings and hinges are three lists in one order, right before left and smaller y first.
  // They are matched by oven index, so reorder them together. The spots count from the wall, the
  // rings from the kitchen.
  const std::vector<Spot> spots = {{182, 17}, {48, 15}, {175, 123}, {48, 122}};
  k.rings(Oven, {{1080, 166}, {935, 165}, {1071, 271}, {936, 271}});
  // The anchor is the point a door scales about, so it decides from where the door unfolds when
  // bakePie squashes it and lets it grow back.
  const Vec2 hinges[] = {{0.7f, 0.4f}, {0.4f, 0.4f}, {0.7f, 0.82f}, {0.35f, 0.82f}};
  for (Piece* oven :
       k.row({Oven, 4}, "RZ1T5_Pie_OvenDummy.png", spots, {.z = 5, .item = item::PieOven, .zStep = 1, .on = wall})) {
    // Door and glow take the layer of their own oven, and zStep gives each oven a different one,
    // so the sets don't mix where they overlap.
    const int i = oven->index, z = oven->z();
    const bool owned = oven->owned();
    // Ovens that aren't owned are shown as well; the picture put over them in the loop's last step
    // makes the difference.
    oven->ignoreAnchor = oven->visible = true;
    food(oven, {"RZ1T5_Pie_OvenItem1.png", "RZ1T5_Pie_OvenItem2.png", "RZ1T5_Pie_OvenItem3.png"}, {.at = {-5, 5}});
    steamAndSmoke(oven, oven->size().centre() - Vec2{0, 10}, 0.8f);

    part(wall, format("RZ1T5_Pie_OvenUp%d.png", i + 1), {.z = z});
    // The four doors take tags 1 to 4 and the glows 5 to 8. A fifth oven would give its door the
    // tag of the first glow, so Glow in the header has to move up first.
    part(wall, format("RZ1T5_Pie_RedIMG%d.png", i + 1), {.tag = Glow + i, .z = z, .hidden = true});
    // The picture number is the index plus one. The third oven, index 2, gets OvenDoor3_1 when
    // owned and OvenLock3 when not. Both go under the door tag, so a lookup finds whichever is
    // there.
    part(wall, format(owned ? "RZ1T5_Pie_OvenDoor%d_1.png" : "RZ1T5_Pie_OvenLock%d.png", i + 1),
         {.tag = Door + i, .anchor = hinges[i], .z = z});
  }
}

static void setupToppings(Kitchen& k) {
  k.source(Cream, "RZ1T5_Pie_PieCream1.png", {638, 69}, 13, {{{2, 6}}}, item::PieCream);
  k.source(Blueberries, "RZ1T5_Pie_PieBlueBerry1.png", {459, 67}, 13, {{{2, 12}}, {.files = 13, .name = Still}, {14}},
           item::Blueberry);
  // The cranberries are put together by hand because their second picture is animated and has to
  // go in before pictures 3 and 4. The call to needs at the end then ties the bowl to its item,
  // which the other two toppings pass straight to source.
  Piece* red = k.station(Cranberries, "RZ1T5_Pie_PieCranBerry1.png", {801, 68}, 13);
  loop(part(red, "RZ1T5_Pie_PieCranBerry2.png", {.tag = Steady, .at = {3, 25}, .name = Still}),
       "RZ1T5_Pie_CherryAnim%d.png", 0, 15, 0.05f);
  parts(red, {{.files = 3, .name = Still}, {4}});
  k.needs(red, item::Cranberry);
}

void setupPie(Kitchen& k) {
  setupOvens(k);
  const std::vector<Spot> spots = {{690, 194}, {493, 194}, {675, 312, 0.85f}, {508, 312, 0.85f}};
  // The pie itself has two pictures, 2 and 5, with both kinds of berries listed between them and
  // the cream last. Each picture is tagged with its food, so the parts of a topping can be told
  // from those of the pie.
  for (Piece* plate : k.row({PiePlate, 4}, "RZ1T5_Pie_PiePlate1.png", spots, {.z = 11, .item = item::PiePlate}))
    parts(plate, {{2, pie},
                  {.files = 3, .tag = blueberries, .anchor = {0.5f, 0.7f}},
                  {.files = 4, .tag = cranberries, .anchor = {0.5f, 0.7f}},
                  {5, pie},
                  {6, cream}});

  k.source(Pie, "RZ1T5_Pie_PieRaw1.png", {944, 60}, 1, {{2}, {.files = {3, 4}, .name = Still}});
  setupToppings(k);
}

}  // namespace truck5
