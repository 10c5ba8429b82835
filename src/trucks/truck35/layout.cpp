/*
 * Places the pieces of truck 35 on the screen, one setup function for each kind of dish, with the
 * backdrop and props in scenery. Each function makes its stations, plates and sources and hangs
 * parts on them under tags or names. Those tags are the link to looks.cpp, whose animations look
 * up the oil, lid, door, glow and ladle by them, so a part that loses its tag is no longer found.
 * Parts that belong to a later moment of cooking start hidden.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck35/ham.h"

namespace truck35 {

// The loop variable picks the picture and is also passed as the last argument, so the second base
// shares the value 2 with both side decorations.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T35_BG.png");
  for (int i : {1, 2, 3}) k.prop(format("RZ1T35_Base%d.png", i), {568, 320}, i);
  k.prop("RZ1T35_BaseLDeco1.png", {-116, 396}, 2);
  k.prop("RZ1T35_BaseRDeco1.png", {1166, 403}, 2);
}

// ---- sausages

static void setupPans(Kitchen& k) {
  // Spots, ring positions and ids run in the same order, so the first ring belongs to the first
  // pan. Pans higher on the screen get a smaller third value, 0.9 at y 252 and 0.8 at y 325; keep
  // that when moving them.
  const std::vector<Spot> spots = {{312, 173}, {336, 252, 0.9f}, {357, 325, 0.8f}};
  k.rings(SausagePan, {{263, 199}, {289, 271}, {317, 342}});
  for (Piece* pan : k.row({SausagePan, 3}, "RZ1T35_FryPan1.png", spots, {.z = 8, .item = item::FryPan})) {
    // The oil starts hidden and frySausage shows it. The bubbles hang from the oil through a clip
    // rather than from the pan, which is why frySausage asks the oil, not the pan, for Bubbles.
    Piece* oil = part(pan, "RZ1T35_FryPan2.png", {.tag = Oil, .at = {22, 10}, .hidden = true});
    effect(clipped(oil, "RZ1T35_FryPanClip.png", oil->size().centre(), Bubbles), "DHOilBubbleConti.plist", {}, Bubbles);
    food(pan, {"RZ1T35_FryPan3.png", "RZ1T35_FryPan4.png", "RZ1T35_FryPan5.png"});
    steamAndSmoke(pan, {74, 35}, 0.9f);
  }
}

void setupSausage(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{466, 173}, {474, 263, 0.9f}, {483, 344, 0.8f}};
  // Picture 1 is the plate itself, so the parts count from 2. Cheese owns pictures 2 to 4 in two
  // entries, because only the first of them carries the name Wobbles; both need the same tag to
  // count as one topping.
  for (Piece* plate : k.row({SausagePlate, 3}, "RZ1T35_SausagePlate1.png", spots, {.z = 9, .item = item::SausagePlate}))
    parts(plate, {{.files = 2, .tag = cheese, .name = Wobbles}, {{3, 4}, cheese}, {5, chutney}, {6, sausage}});

  Piece* bowl = k.station(Chutney, "RZ1T35_GreenSauce1.png", {617, 190}, 10);
  part(bowl, "RZ1T35_GreenSauce2.png", {.name = Still});
  loop(part(bowl, "RZ1T35_GreenSauce3.png", {.at = {41, 61}, .name = Still}), "RZ1T35_GSauceFrm%d.png", 1, 31, 0.1f);
  parts(bowl, {{.files = 4, .name = Still}, {5}});
  // The station call carries no item, so the bowl is tied to its table row here, whereas the
  // cheese source below passes its row as the last argument.
  k.needs(bowl, item::GreenChutney);
  k.source(Cheese, "RZ1T35_Cheese1.png", {602, 306}, 9, {{.files = 2, .name = Still}, {{3, 5}}}, item::Cheese);
  k.source(Sausage, "RZ1T35_SausgeRaw1.png", {315, 52}, 2,
           {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}, {7}});
}

// ---- ham

static void setupGrills(Kitchen& k) {
  const std::vector<Spot> spots = {{1050, 173}, {1003, 260, 0.9f}, {957, 337, 0.8f}};
  k.rings(Grill, {{1104, 194}, {1055, 281}, {1012, 351}});
  // One point serves all three effects, so steam, smoke and the last puff rise from the same place
  // over the ham.
  const Vec2 above{73, 58};
  for (Piece* grill : k.row({Grill, 3}, "RZ1T35_Grill1.png", spots, {.z = 9, .item = item::Grill})) {
    part(grill, "RZ1T35_Grill2.png");
    food(grill, {"RZ1T35_Grill3.png", "RZ1T35_Grill4.png", "RZ1T35_Grill5.png"}, {.anchor = {0.55f, 0.3f}});
    effect(grill, "RZ1T35MeatSteam.plist", above, Steam);
    effect(grill, "CMNBurn.plist", above, Smoke);
    effect(grill, "RZ1T35MeatSteamEnd.plist", above, Puff);
    // The lid waits hidden, turned by 40 and off to the side, until grillHam hands it to cover.
    part(grill, "RZ1T35_Grill6.png", {.tag = Lid, .at = {100, 80}, .turn = 40, .hidden = true});
  }
}

static void setupEggs(Kitchen& k) {
  const std::vector<Spot> spots = {{695, 68}, {578, 68}, {463, 68}};
  // The trays are tied to the Deep Pan row and not to Egg Plate. Deep Pan is the one whose last
  // list is {1, 2, 3}, as is true of the item behind each row of three pieces in this truck; Egg
  // Plate has only two steps and no such list.
  for (Piece* tray : k.row({EggTray, 3}, "RZ1T35_EggStorage1.png", spots, {.z = 10, .item = item::DeepPan, .zStep = 1}))
    part(tray, "RZ1T35_EggStorage2.png", {.tag = friedEgg});

  Piece* pan = k.station(EggPan, "RZ1T35_EggPan1.png", {832, 42}, 10);
  k.ring(EggPan, {875, 72});
  food(pan, {"RZ1T35_EggPan2.png", "RZ1T35_EggPan3.png"}, {.at = {22, 59}});
  effect(pan, "CMNSteam.plist", {69, 94}, Steam);
  part(pan, "RZ1T35_EggPan4.png");
  hangEgg(pan, "RZ1T35_BEgg%d.png", {40, 90});
  k.needs(pan, item::DeepPan);
}

void setupHam(Kitchen& k) {
  setupGrills(k);
  const std::vector<Spot> spots = {{910, 165}, {876, 254, 0.9f}, {841, 333, 0.8f}};
  // Number pairs are ranges: 2 to 11 are grapes, 12 and 13 ham, 14 the egg, 15 and 16 bread.
  // Picture 17 has no tag and so belongs to no food. Renumbering the pictures means moving all
  // these bounds together.
  for (Piece* plate : k.row({HamPlate, 3}, "RZ1T35_MeatPlate1.png", spots, {.z = 9, .item = item::MeatPlate}))
    parts(plate, {{{2, 11}, grapes},
                  {{12, 13}, ham},
                  {.files = 14, .tag = egg, .anchor = {0.6f, 0.8f}},
                  {{15, 16}, bread},
                  {17}});
  k.source(Ham, "RZ1T35_MeatRaw1.png", {1022, 66}, 9, {{{2, 15}}});

  setupEggs(k);
  // Bread alone is the piece id 9, while item::Bread is table row 10, which is also the number of
  // the piece id Grapes. Dropping the item:: prefix would still name a value, but the wrong one.
  k.source(Bread, "RZ1T35_Bread1.png", {765, 190}, 8,
           {{2}, {.files = 3, .name = Still}, {{4, 6}}, {.files = 7, .name = Still}, {{8, 9}}}, item::Bread);
  k.source(Grapes, "RZ1T35_Graps1.png", {744, 306}, 7, {{{2, 12}}, {.files = 13, .name = Still}}, item::Grapes);
}

// ---- pastry

void setupPastry(Kitchen& k) {
  Piece* oven = k.station(Oven, "RZ1T35_Oven1.png", {142, 79}, 2);
  k.ring(Oven, {199, 81});
  // The pastries get the Raw tag by hand, since the oven does not use food as the pans and grills
  // do; bakePastry finds them by it.
  part(oven, "RZ1T35_Oven2.png", {.tag = Raw});
  part(oven, "RZ1T35_Oven3.png", {.tag = Glow, .hidden = true});
  effect(oven, "RZ1T35OvenParticle.plist", {100, 40}, Steam, 0.65f);
  part(oven, "RZ1T35_Oven5.png", {.tag = Door});

  const std::vector<Spot> spots = {{191, 152}, {76, 156}, {153, 204, 0.95f}};
  // The plates follow the Oven row, whose last list is {1, 2, 3}; the Pastry Plate row has no such
  // list.
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T35_PastryPlate1.png", spots, {.z = 13, .item = item::Oven}))
    parts(plate, {{{2, 3}, pastry}});
}

// ---- frozen drink

void setupDrink(Kitchen& k) {
  const std::vector<Spot> spots = {{131, 286}, {218, 282}, {256, 346, 0.95f}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T35_DrinkGlass1.png", spots, {.z = 10, .item = item::DrinkPot}))
    parts(glass, {{.files = 2, .tag = drink, .name = Grows}, {3, drink}});

  Piece* jar = k.station(Jar, "RZ1T35_DrinkJar1.png", {172, 379}, 6);
  k.ring(Jar, {113, 368});
  part(jar, "RZ1T35_DrinkJar2.png");
  loop(part(jar, "RZ1T35_DrinkJar3.png", {.tag = Steady, .at = {7, 60}}), "RZ1T35_DrinkJarAnim1_%d.png", 1, 16, 0.1f);
  Piece* ladle = part(jar, "RZ1T35_DrinkJar4.png", {.tag = Ladle});
  // The order of these two parts matters: stirDrink takes the ladle's children by position, with
  // this one as 0 and the next as 1. Another child placed before or between them would make it
  // animate the wrong picture.
  part(ladle, "RZ1T35_DrinkJar50.png", {.at = {46, 80}, .anchor = {0.1f, 0.1f}, .hidden = true});
  part(ladle, "RZ1T35_DrinkJar60.png", {.at = {51, 38}, .anchor = {0.5f, 1}, .hidden = true});
  loop(part(jar, "RZ1T35_DrinkJar5.png", {.tag = Steady, .at = {7, 60}}), "RZ1T35_DrinkJarAnim2_%d.png", 1, 16, 0.1f);
  part(jar, "RZ1T35_DrinkJar6.png");
}

}  // namespace truck35
