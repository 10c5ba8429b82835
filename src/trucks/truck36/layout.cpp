/*
 * Builds the stage of truck 36: the backdrop and the stations, plates and ingredient sources for
 * shakes, burgers, grilled meat and chocolate bowls. The setup functions place pieces through the
 * Kitchen and hang pictures under them, marked with the ids, tags and table rows of meat.h. Those
 * tags are the link to looks.cpp, which finds the same parts again to animate them, so a part with
 * the wrong tag drops out of its animation. Parts that belong to a cooking scene start hidden and
 * wait for it. The grills have a helper of their own, which setupMeat calls before it adds plates
 * and sources.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck36/meat.h"

namespace truck36 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T36BGMain.png");
  k.prop("RZ1T36Base1.png", {568, 320}, 1);
  k.prop("RZ1T36Base2.png", {568, 320}, 4);
  // The three pictures of a side go to the same point and the number only picks the file: 2 gives
  // RZ1T36LDeco2.png and RZ1T36RDeco2.png.
  for (int i : {1, 2, 3}) {
    k.prop(format("RZ1T36LDeco%d.png", i), {-29, 326}, 1);
    k.prop(format("RZ1T36RDeco%d.png", i), {1220, 259}, 1);
  }
}

// ---- strawberry shake

void setupShake(Kitchen& k) {
  // Base, mixer and the last picture share this point and move together when it changes. The ring
  // has coordinates of its own and has to be moved by hand.
  const Vec2 at{90, 76};
  k.prop("RZ1T36_MixtureBase.png", at, 9);
  Piece* mixer = k.station(Mixer, "RZ1T36_Mixture1.png", at, 10);
  k.ring(Mixer, {142, 85});
  // shakeMilk finds these three by tag and brings them into view; until then the mixer looks
  // empty.
  part(mixer, "RZ1T36_Mixture2.png", {.tag = Berries, .hidden = true});
  part(mixer, "RZ1T36_Mixture3.png", {.tag = Swirl, .at = {37, 113}, .hidden = true});
  part(mixer, "RZ1T36_Mixture4.png", {.tag = Liquid, .hidden = true});
  // Has no tag, so shakeMilk leaves it as it stands.
  part(mixer, "RZ1T36_Mixture5.png");
  k.prop("RZ1T36_Mixture6.png", at, 10);

  // One spot for each of the three glasses, which take the ids 5 to 7. A fourth would need another
  // spot here and would run into BurgerPan, which is 8.
  const std::vector<Spot> spots = {{134, 140}, {175, 225, 0.9f}, {215, 299, 0.8f}};
  // In a part list a plain pair is file number and tag: {2, shake} is picture 2 with the tag
  // shake, and {3} is picture 3 without one. The glasses go by the row Mixture, not by the row
  // Glass.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T36_Glass1.png", spots, {.z = 8, .item = item::Mixture, .anchor = {0.5f, 0}}))
    parts(glass, {{2, shake},
                  {3},
                  {.files = 4, .tag = shake, .anchor = {0.6f, 0.7f}, .name = Grows},
                  {.files = 5, .tag = shake, .anchor = {0.5f, 0.7f}, .name = Grows},
                  {.files = 6, .tag = shake, .anchor = {0.4f, 0.75f}, .name = Grows},
                  {7}});
}

// ---- burgers

void setupTikki(Kitchen& k) {
  const Vec2 at{378, 31};
  k.prop("RZ1T36_Stove.png", at, 0);
  Piece* pan = k.station(BurgerPan, "RZ1T36_PanFry1.png", at, 15);
  k.ring(BurgerPan, {345, 80});
  // fryTikki shows the oil, loops its pictures and scales it to 0.85.
  part(pan, "RZ1T36_PanFry2.png", {.tag = Oil, .at = {51, 43}, .hidden = true});
  // The bubbles hang under a clip centred on the pan and not on the pan itself, so that they are
  // cut off at its shape. Clip and effect both carry the tag Bubbles, by which fryTikki turns them
  // on.
  effect(clipped(pan, "RZ1T36_PanClip.png", pan->size().centre(), Bubbles), "CMNBubbleMin.plist", {}, Bubbles);
  // Cooked and Burnt hang on the raw patty and not on the pan. fryTikki jitters and tosses Raw
  // alone, and the other two are carried along as its children.
  Piece* raw = part(pan, "RZ1T36_PanFry5.png", {.tag = Raw});
  part(raw, "RZ1T36_PanFry3.png", {.tag = Cooked, .at = {33, 0}})->flipX = true;
  part(raw, "RZ1T36_PanFry6.png", {.tag = Burnt});
  // This place is the spatula's home, to which fryTikki brings it back before hiding it.
  part(pan, "RZ1T36_PanFry4.png", {.tag = Spatula, .at = {127, 10}, .hidden = true});
  // One point for both calls below, so that steam and smoke rise from the same place.
  const Vec2 above{106, 80};
  steamAndSmoke(pan, above, 0.85f);
  effect(pan, "CMNSteamStart.plist", above, Steam, 0.85f);
  k.needs(pan, item::Frypan);

  const std::vector<Spot> spots = {{420, 161}, {437, 248, 0.9f}, {453, 329, 0.8f}};
  const Vec2 low{0, -15};  // until a slice of tomato lies under it
  // Patty and cheese get the low offset as their home. restingPlace in looks.cpp hands that home
  // back while the plate has no tomato and {0, 0} once it has, which is 15 higher. The offset can
  // be changed here without touching the code there. The plates share the row Frypan with the pan.
  for (Piece* plate : k.row({BurgerPlate, 3}, "RZ1T36_TikkiPlate1.png", spots, {.z = 11, .item = item::Frypan}))
    parts(plate, {{2},
                  {3, lettuce},
                  {4, tomato},
                  {.files = 5, .tag = tikki, .at = low, .anchor = {0.4f, 0.7f}},
                  {.files = 6, .tag = cheese, .at = low}});

  // The inner braces matter: {{2, 3}} is the run of pictures 2 to 3, while {2, 3} would be picture
  // 2 with the tag 3. The last argument needs item:: because the bare name is the id of the piece:
  // Lettuce is 9, item::Lettuce is 2.
  k.source(Tikki, "RZ1T36_TikkiRaw1.png", {260, 36}, 2, {{{2, 3}}, {.files = 4, .name = Still}, {{5, 6}}},
           item::TikkiRaw);
  k.source(Lettuce, "RZ1T36_Lettuce1.png", {272, 160}, 12, {{{2, 3}}}, item::Lettuce);
  k.source(Cheese, "RZ1T36_Cheese1.png", {304, 257}, 9, {{{2, 6}}}, item::Cheese);
  k.source(Tomato, "RZ1T36_Tomato1.png", {332, 339}, 8, {{{2, 6}}}, item::Tomato);
}

// ---- grilled meat

static void setupGrills(Kitchen& k) {
  // The base and the locks share the first point. The second is the common home of shade, skewers
  // and meat, which keeps them lined up, and the third is where steam, smoke and flames start.
  const Vec2 middle{658, -14}, lying{9, -30}, above{56, 35};
  k.prop("RZ1T36_GrillerBase.png", middle, 5);
  // Used twice, for the grills themselves and by index for the fire below, so it must keep an
  // entry for each index from 0 to 2.
  const std::vector<Spot> spots = {{550, 66}, {657, 66}, {760, 66}};
  k.rings(Grill, {{515, 90}, {635, 90}, {736, 90}});
  for (Piece* grill : k.row({Grill, 3}, "RZ1T36_Griller1.png", spots, {.z = 17, .item = item::Grill})) {
    // The index counts from 0 and the files from 1, so the last grill has index 2 and gets
    // RZ1T36_Griller3.png.
    const int i = grill->index;
    grill->setPicture(format("RZ1T36_Griller%d.png", i + 1));
    // An owned grill gets a fire that is started at once, the others get the picture of their
    // lock. Both are placed beside the grill, the fire in the play area and the lock as a prop, so
    // neither is found among the grill's parts.
    if (grill->owned())
      effect(k.playArea, "RZ1T36GrillFire.plist", {spots[i].x, 55}, Steady, 1, 14)->restart();
    else
      k.prop(format("RZ1T36_GrillLock%d.png", i + 1), middle, 15);

    // Owned or not, a grill gets the parts from here on.
    part(grill, "RZ1T36_Griller4.png", {.tag = Shade, .at = lying, .hidden = true});
    part(grill, "RZ1T36_Griller5.png", {.tag = Skewer, .at = lying, .hidden = true});
    // Four pieces of meat with three pictures each: file is 6, 9, 12 and 15, so the first piece
    // takes 6 to 8 and the last 15 to 17. grillMeat finds them under the tag Raw.
    for (int file = 6; file <= 15; file += 3) {
      food(grill,
           {format("RZ1T36_Griller%d.png", file), format("RZ1T36_Griller%d.png", file + 1),
            format("RZ1T36_Griller%d.png", file + 2)},
           {.at = lying});
    }
    // The second part tagged Skewer: picture 5 went in before the meat and this one after it. That
    // is why grillMeat walks through partsOf instead of asking findPart for a single piece.
    part(grill, "RZ1T36_Griller18.png", {.tag = Skewer, .at = lying, .hidden = true});
    effect(grill, "RZ1T36MeatSteam.plist", above, Steam, 0.8f, 5);
    effect(grill, "RZ1T36MeatBurn.plist", above, Smoke, 0.8f, 5);
    // grillMeat turns the flames on by this tag and quenchGrill turns them off.
    effect(grill, "RZ1T36MeatFire.plist", above, Flames, 0.8f, 5);
  }
}

void setupMeat(Kitchen& k) {
  setupGrills(k);
  const std::vector<Spot> spots = {{583, 171}, {581, 253, 0.9f}, {579, 329, 0.8f}};
  // These plates have a table row apart from that of the grills, while the burger plates share the
  // row of their pan. The pictures run on without a gap, sauce 2, onion 3 to 5, lemon 6 to 8 and
  // meat 9, so one put in between shifts the numbers after it.
  for (Piece* plate : k.row({MeatPlate, 3}, "RZ1T36_MeatPlate1.png", spots, {.z = 12, .item = item::MeatPlate}))
    parts(plate, {{2, sauce}, {{3, 5}, onion}, {{6, 8}, lemon}, {9, meat}});

  k.source(Onion, "RZ1T36_Onion1.png", {738, 158}, 14,
           {{.files = 2, .name = Still}, {{3, 10}}, {.files = 11, .name = Still}}, item::Onion);
  k.source(Lemon, "RZ1T36_Lemon1.png", {720, 242}, 13, {{.files = 2, .name = Still}, {{3, 8}}}, item::Lemon);
  k.source(Sauce, "RZ1T36_Sauce1.png", {711, 321}, 12, {{.files = {2, 4}, .name = Still}}, item::Sauce);
}

// ---- chocolate bowls

void setupChoco(Kitchen& k) {
  Piece* oven = k.station(ChocoPan, "RZ1T36_Oven1.png", {896, 76}, 2);
  k.ring(ChocoPan, {975, 65});
  // setChocolate finds this food under the tag Raw.
  food(oven, {"RZ1T36_Oven2.png", "RZ1T36_Oven3.png", "RZ1T36_Oven4.png"});
  part(oven, "RZ1T36_Oven5.png", {.tag = Glow, .hidden = true});
  // The door starts with the picture that openOven puts back; setChocolate swaps in
  // RZ1T36_Oven6.png.
  part(oven, "RZ1T36_Oven7.png", {.tag = Door});
  effect(oven, "CMNSteam.plist", {98, 28}, Steam, 0.8f);
  // The oven goes by the row named Fridge, whose picture in table.cpp is RZ1T36_UP_Oven.png. The
  // bowls below use the same row.
  k.needs(oven, item::Fridge);

  // The berries around the rim grow, those in the middle drop in.
  const std::vector<Spot> spots = {{880, 171}, {846, 261, 0.9f}, {817, 339, 0.8f}};
  // Anchor of both choco parts, the first and the last in the list. They need the same one to stay
  // in line with each other.
  const Vec2 foot{0.55f, 0.25f};
  // Runs include both ends: {3, 10} is eight pictures and the next part begins at 11. Together the
  // parts use 2 to 33 with no gap or overlap. Strawberry and blueberry take turns through the
  // list, so each tag stands in several entries, and sorting them by tag would change the order in
  // which the parts are added.
  for (Piece* bowl : k.row({ChocoBowl, 3}, "RZ1T36_ChocoPlate1.png", spots, {.z = 12, .item = item::Fridge}))
    parts(bowl, {{.files = 2, .tag = choco, .anchor = foot},
                 {.files = {3, 10}, .tag = blueberry, .name = Grows},
                 {.files = {11, 14}, .tag = strawberry, .name = Grows},
                 {.files = {15, 18}, .tag = blueberry, .name = Grows},
                 {.files = 19, .tag = strawberry, .name = Grows},
                 {.files = 20, .tag = blueberry, .name = Grows},
                 {.files = 21, .tag = strawberry, .name = Grows},
                 {.files = 22, .tag = blueberry, .name = Grows},
                 {.files = 23, .tag = strawberry, .name = Grows},
                 {.files = 24, .tag = blueberry, .name = Grows},
                 {.files = 25, .tag = cream, .anchor = {0.6f, 0.7f}},
                 {{26, 27}, strawberry},
                 {{28, 30}, blueberry},
                 {31, strawberry},
                 {32, blueberry},
                 {.files = 33, .tag = choco, .anchor = foot}});

  Piece* syrup = k.station(Syrup, "RZ1T36_ChocoRaw1.png", {1077, 52}, 10);
  // The syrup is set moving during layout and waits for no cooking call, unlike the loops in
  // looks.cpp.
  loop(syrup, "RZ1T36_ChocoRaw%d.png", 1, 31, 0.1f);
  k.needs(syrup, item::ChocolateSyrup);
  k.source(Cream, "RZ1T36_Cream1.png", {1024, 176}, 13, {{.files = {2, 5}, .name = Still}}, item::Cream);
  k.source(Strawberry, "RZ1T36_Strawberry1.png", {967, 259}, 11,
           {{2}, {.files = 3, .name = Still}, {{4, 8}}, {.files = 9, .name = Still}}, item::Strawberry);
  k.source(Blueberry, "RZ1T36_Blueberry1.png", {939, 333}, 10, {{{2, 8}}, {.files = 9, .name = Still}, {{10, 12}}},
           item::Blueberry);
}

}  // namespace truck36
