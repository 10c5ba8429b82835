/*
 * Builds the picture of truck 2: the scenery on both sides, then the smoothie, ice cream, soup and
 * cake corners. Each setup function creates stations and rows through the Kitchen and hangs parts
 * on them, some hidden or scaled to nothing until an animation in looks.cpp needs them. The tags
 * given here are the only link to those animations, which look parts up and use the result
 * unchecked, so a part that loses its tag breaks them. Rows of three pair their spots with other
 * lists by index, so these must keep the same length and order.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck02/cake.h"

namespace truck2 {

static void lamp(Kitchen& k, Vec2 at, bool mirrored) {
  Piece* light = k.prop("RZ1T2_LD_Lamp1.png", at, 1);
  parts(light, {{{2, 4}}});
  // Flipping the lamp doesn't flip its children, so each is flipped in the loop below. The cast
  // there is unchecked, so only pieces may hang on the lamp.
  light->flipX = mirrored;
  for (Node* child : light->children()) static_cast<Piece*>(child)->flipX = mirrored;
  flicker(light, 180, 255, 2, 3);
}

void scenery(Kitchen& k) {
  k.backdrop("RZ1T2_MainBg.png");
  for (int i : {1, 2, 3}) k.prop(format("RZ1T2_Base%d.png", i), {568, 320}, i);

  k.prop("RZ1T2_LD_LightBack.png", {-57, 647}, 1);
  loop(k.prop("RZ1T2_LD_Light1.png", {-57, 647}, 1), "RZ1T2_LD_Light%d.png", 1, 2, 0.5f);
  Piece* mill = k.prop("RZ1T2_LD_WindMil1.png", {-61, 419}, 1);
  parts(mill, {{2}, {4}});
  // The anchor lies near the hub of the sails, a little above the middle, so they turn about that
  // point, one full turn in 5 seconds for as long as the mill exists.
  part(mill, "RZ1T2_LD_WindMil3.png", {.anchor = {0.52f, 0.67f}})->run(forever(rotateBy(5, 360)));
  lamp(k, {-55, 240}, false);

  k.prop("RZ1T2_RD_LightBack.png", {1193, 647}, 1);
  loop(k.prop("RZ1T2_RD_Light1.png", {1193, 647}, 1), "RZ1T2_RD_Light%d.png", 1, 2, 0.5f);
  k.prop("RZ1T2_RD_XmasTree.png", {1178, 443}, 1);
  loop(k.prop("RZ1T2_RD_XmasTreeLight1.png", {1178, 443}, 1), "RZ1T2_RD_XmasTreeLight%d.png", 1, 3, 0.2f);
  lamp(k, {1192, 240}, true);
}

// ---- smoothie

Piece* tank(const Piece* maker) { return findPart(maker->child(Tank), Tank); }

void setupSmoothie(Kitchen& k) {
  Piece* maker = k.station(Smoothie, "RZ1T2_SM_Machine1.png", {78, 56}, 10);
  k.ring(Smoothie, {54, 140});
  part(maker, "RZ1T2_SM_Machine2.png", {.at = {97, 146}});
  // The tag Tank is used twice: on this clipping node, a direct child of the maker, and on the
  // drink picture inside it. tank() steps through both, first to the node and then to the picture,
  // so neither tag can change alone. The clip keeps the drink within the outline of the glass
  // while it rises.
  Node* glassTank = clipped(maker, "RZ1T2_SM_Machine3.png", {152, 197}, Tank);
  part(glassTank, "RZ1T2_SM_Machine3.png", {.tag = Tank, .at = {14, -45}, .hidden = true}, CentreOnCentre);
  Piece* stream = part(maker, "RZ1T2_SM_LiquidPour0.png", {.tag = Stream, .at = {140, 156}, .anchor = {0.25f, 0.95f}});
  // At scale 0 the stream can't be seen, although it isn't hidden. blend() passes it to fillUp()
  // together with the drink in the tank.
  stream->scale = 0;
  parts(maker, {{.files = 4, .at = {97, 146}}, {5}, {.files = 6, .tag = Lever, .anchor = {0.61f, 0.79f}}, {{7, 9}}});
  steady(maker, "RZ1T2_SM_TankDrinkAnim%d.png", 15, {20, 177}, CornerOnCorner, 1);
  effect(maker, "RZ1T2_Smoothie_bubble.plist", {84, 104}, Steady)->restart();
  loop(part(maker, "RZ1T2_SM_Machine10.png", {.tag = Steady, .at = {43, 84}}), "RZ1T2_IC_PipeInLiquid%d.png", 0, 15,
       0.05f);
  part(maker, "RZ1T2_SM_Machine11.png");
  part(maker, "RZ1T2_SM_TankPipeAnim15.png", {.tag = Pipe, .at = {33, 228}});

  const std::vector<Spot> spots = {{126, 215}, {175, 273, 0.95f}, {225, 332, 0.9f}};
  const std::vector<Vec2> coasters = {{115, 225}, {166, 282}, {215, 340}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T2_SM_Glass1.png", spots,
                            {.z = 9, .item = item::SmoothieMaker, .anchor = {0.85f, 0.1f}})) {
    // The coaster is looked up by the glass's index, so coasters needs an entry for each spot, in
    // the same order.
    k.under(glass, "RZ1T2_SM_GlassBase.png", coasters[glass->index]);
    parts(glass, {{.files = 2, .tag = smoothie, .anchor = {0.85f, 0.1f}, .name = Grows},
                  {.files = 3, .tag = smoothie, .name = Grows},
                  {4, smoothie},
                  {5},
                  {6, smoothie}});
  }
}

// ---- ice cream

static void setupCones(Kitchen& k) {
  const std::vector<Spot> spots = {{244, 176}, {278, 264, 0.9f}, {310, 343, 0.8f}};
  k.rings(ConeMachine, {{201, 212}, {235, 298}, {270, 380}});
  for (Piece* machine :
       k.row({ConeMachine, 3}, "RZ1T2_IC_Machine1.png", spots, {.z = 10, .item = item::WaffleMachine})) {
    food(machine, {"RZ1T2_IC_Raw.png", "RZ1T2_IC_Ready.png", "RZ1T2_IC_Burn.png"}, {.anchor = {0.75f, 0.4f}});
    // The batter and the stream are children of the spoon, so they tilt and travel with it when
    // bakeCone() moves it, and hiding the spoon hides them too. The stream is anchored at its top
    // edge and so stays at the spoon while it is scaled.
    Piece* spoon = part(machine, "RZ1T2_IC_Spoon.png", {.tag = Spoon, .at = {78, 51}, .z = 2, .hidden = true});
    part(spoon, "RZ1T2_IC_SpoonLiquid.png", {.tag = Liquid, .at = {1, 2}, .anchor = {0.5f, 0}});
    part(spoon, "RZ1T2_IC_SpoonPour.png", {.tag = SpoonPour, .at = {10, -16}, .anchor = {0.5f, 1}, .turn = 10});
    steamAndSmoke(machine, machine->size().centre() + Vec2{-10, -30});
    // The two lids are alternatives: one starts shown, the other hidden. bakeCone() and
    // openConeMachine() switch them in opposite directions, and both must set the pair or two lids
    // would show at once.
    parts(
        machine,
        {{2}, {3, Plug}, {.files = 4, .tag = LidOpen, .z = 2}, {.files = 5, .tag = LidClosed, .z = 2, .hidden = true}});
  }
}

void setupIceCream(Kitchen& k) {
  setupCones(k);
  const std::vector<Spot> spots = {{393, 113}, {412, 210, 0.95f}, {432, 301, 0.9f}};
  for (Piece* plate :
       k.row({IcePlate, 3}, "RZ1T2_IC_Plate1.png", spots, {.z = 10, .item = item::IceCreamCone, .anchor = {0.8f, 0}})) {
    // The three base pictures share one position, unlike the plates on them, so the index picks
    // only the picture: plate 0 gets PlateBase1.
    k.under(plate, format("RZ1T2_IC_PlateBase%d.png", plate->index + 1), {386, 226});
    // The berry comes in two parts, one listed before the scoop's pictures and one after, so both
    // must carry the tag berry to appear as one topping.
    parts(plate, {{2, cone}, {3, berry}, {{4, 10}, scoop}, {11, berry}, {12}});
  }

  Piece* bowl = k.station(ConeRaw, "RZ1T2_IC_ConeRaw1.png", {256, 40}, 10);
  part(bowl, "RZ1T2_IC_ConeRaw2.png");
  // Batter and Whisk are also the tags in the cream bowl of setupCake(), which lets whisk() serve
  // both bowls with the same lookups.
  part(bowl, "RZ1T2_IC_ConeRawLiquid0.png", {.tag = Batter, .at = {38, 61}});
  parts(bowl, {{4}, {.files = 5, .tag = Whisk, .anchor = {0.5f, 0.65f}}});

  Piece* storage = k.station(IceCream, "RZ1T2_IC_IceCreamStorage1.png", {415, 38}, 17);
  parts(storage, {{{2, 3}}, {.files = {4, 5}, .at = {58, 38}}});
  part(storage, "RZ1T2_IC_IceCreamShade.png",
       {.tag = Shade, .at = {56, 47}, .anchor = {1, 0.9f}, .z = 2, .hidden = true});
  // Shade, scooper and ball wait here for scoopIceCream(). The ball hangs on the scooper, so it
  // follows the scooper's path and needs only its own growth animated.
  Piece* scooper =
      part(storage, "RZ1T2_IC_MoveSpoon.png", {.tag = Scooper, .at = {46, 28}, .z = 2, .turn = 120, .hidden = true});
  part(scooper, "RZ1T2_IC_MoveSpoonScoop.png", {.tag = ScooperBall, .at = {40, 23}, .anchor = {1, 0}, .z = 2});

  k.source(Berries, "RZ1T2_IC_StrawberryStorage1.png", {500, 154}, 10, {{{2, 11}}}, item::Strawberry);
}

// ---- soup

void setupSoup(Kitchen& k) {
  Piece* pot = k.station(SoupPot, "RZ1T2_Soup_Pot1.png", {1009, 13}, 10);
  k.ring(SoupPot, {945, 75});
  part(pot, "RZ1T2_Soup_Pot2.png");
  loop(part(pot, "RZ1T2_Soup_Pot3.png", {.tag = Steady, .at = {31, 135}}), "RZ1T2_Soup_Anim%d.png", 0, 15, 0.05f);
  effect(pot, "CMNSteam.plist", pot->size().centre() + Vec2{10, 45}, Steady)->restart();
  parts(pot, {{4}, {.files = 5, .tag = Stirrer, .anchor = {0.62f, 0.72f}}});
  // The ladle takes over from the Stirrer part: ladleSoup() hides that one before it starts this
  // one. The two pictures hung on the ladle start hidden as well.
  Piece* ladle = part(pot, "RZ1T2_Soup_ActionSpoon.png", {.tag = Ladle, .at = {73, 154}, .hidden = true});
  part(ladle, "RZ1T2_Soup_ActionSPoonPart1.png", {.at = {12, 11}, .anchor = {0.5f, 0}, .turn = -35, .hidden = true});
  part(ladle, "RZ1T2_Soup_ActionSPoonPart2.png", {.at = {15, -54}, .anchor = {0.5f, 1}, .turn = -35, .hidden = true});

  const std::vector<Spot> spots = {{1021, 184}, {977, 262, 0.9f}, {938, 333, 0.8f}};
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T2_Soup_Bowl1.png", spots, {.z = 9, .item = item::SoupPot}))
    parts(bowl, {{2}, {.files = 3, .tag = soup, .anchor = {0.5f, 0.75f}, .name = Grows}, {{4, 14}, soup}, {{15, 16}}});
}

// ---- cake

Piece* ovenDoor(Kitchen& k, const Piece* oven) { return findPart(k.item(Oven)->parent(), 1 + oven->index); }

static void setupOvens(Kitchen& k) {
  const std::vector<Spot> spots = {{141, 50}, {134, 123}, {128, 194, 0.98f}};
  k.rings(Oven, {{888, 130}, {880, 204}, {868, 275}});
  Piece* back = k.prop("RZ1T2_Cake_OvenBack.png", {815, 232}, 1);
  // The ovens are placed on the back instead of the play area, so their spots count from the
  // back's origin. ovenDoor() depends on this, since it takes the parent of the first oven to
  // reach the doors.
  for (Piece* oven :
       k.row({Oven, 3}, "RZ1T2_Cake_OvenDummy.png", spots, {.z = 5, .item = item::CakeOven, .zStep = 1, .on = back})) {
    const int i = oven->index;
    // The glow behind is added before the food and the one in front after it, which puts the food
    // between the two.
    part(oven, "RZ1T2_Cake_OvenRedBack.png", {.tag = Heat, .hidden = true}, CentreOnCentre);
    food(oven, {"RZ1T2_Oven_OvenItem1.png", "RZ1T2_Oven_OvenItem2.png", "RZ1T2_Oven_OvenItem3.png"}, {.at = {16, 1}});
    steamAndSmoke(oven, oven->size().centre() + Vec2{0, -15}, 0.85f);
    part(oven, "RZ1T2_Cake_OvenRedIMG.png", {.tag = Embers, .hidden = true}, CentreOnCentre);

    part(back, format("RZ1T2_Cake_OvenUp%d.png", i + 1), {.z = 5 + i});
    // Read before visible is set below, so that the choice between door and padlock can't depend
    // on the forced value.
    const bool owned = oven->owned();
    oven->visible = true;  // a locked one shows its padlock
    // The tag is the index plus one, the same sum that ovenDoor() uses: the third oven has index
    // 2, so its door is found under 3. A locked oven's padlock sits under that tag in place of a
    // door.
    Piece* door =
        part(back, owned ? "RZ1T2_Cake_OvenDoor1.png" : "RZ1T2_Cake_OvenLock.png", {.tag = 1 + i, .z = 5 + i});
    // The door is placed by its anchor so that it can take over the oven's position and scale.
    // This works without conversion because both are children of the back.
    door->ignoreAnchor = false;
    door->position = oven->position;
    door->scale = oven->scale;
  }
}

void setupCake(Kitchen& k) {
  // Gems names the slot in the first argument and item::Gems the table row in the last; the
  // numbers differ, 24 and 13, so the qualifier matters.
  k.source(Gems, "RZ1T2_Cake_GemsTopping1.png", {516, 339}, 9,
           {{.files = {2, 3}, .name = Still}, {{4, 13}}, {.files = 14, .name = Still}, {{15, 16}}}, item::Gems);
  k.source(Muffler, "RZ1T2_Cake_MufflerTopping1.png", {513, 250}, 9, {{{2, 4}}}, item::Muffler);

  setupOvens(k);
  const std::vector<Spot> spots = {{656, 174}, {644, 271, 0.9f}, {635, 359, 0.8f}};
  for (Piece* plate : k.row({CakePlate, 3}, "RZ1T2_Cake_Plate1.png", spots, {.z = 15, .item = item::CakePlate}))
    parts(plate, {{2, cake},
                  {3, cream},
                  {.files = 4, .tag = muffler, .anchor = {0.1f, 0.5f}, .name = Grows},
                  {5, muffler},
                  {{6, 8}, gems}});

  Piece* bowl = k.station(Cream, "RZ1T2_Cake_STRWCream1.png", {564, 57}, 1);
  part(bowl, "RZ1T2_Cake_STRWCream2.png");
  part(bowl, "RZ1T2_CK_CreamLiquid0.png", {.tag = Batter, .at = {45, 35}});
  part(bowl, "RZ1T2_Cake_STRWCream4.png");
  part(bowl, "RZ1T2_Cake_STRWCream5.png", {.tag = Whisk, .at = {0, 5}, .anchor = {0.4f, 0.56f}})->flipX = true;
  Piece* dough = k.station(CakeRaw, "RZ1T2_Cake_Raw1.png", {754, 39}, 1);
  parts(dough, {{2}, {.files = 3, .z = -1}});
}

}  // namespace truck2
