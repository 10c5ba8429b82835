/*
 * Places truck 4's scenery and stations and builds each piece out of layered pictures. The three
 * larger setups, for meat, sandwiches and juice, each call a static helper for their cooker first
 * and then add plates and supplies. Pieces are made under ids and their parts under tags, and it
 * is through these that other code finds them again, so both matter more than the picture names.
 * Positions are set by hand, and rows that recede into the picture shrink from place to place.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck04/meat.h"

namespace truck4 {

// The last argument of each prop rises from 1 to 5, so the bases stack in that order with the
// light in front.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T4_MainBg1.png");
  k.prop("RZ1T4_BGBase1.png", {568, 320}, 1);
  k.prop("RZ1T4_BGBase2.png", {535, 20}, 2);
  k.prop("RZ1T4_BGBase3.png", {569, 223}, 3);
  loop(k.prop("RZ1T4_DecoLight1.png", {1170, 405}, 5), "RZ1T4_DecoLight%d.png", 1, 2, 0.1f);
}

// ---- grilled meat

static void setupGrills(Kitchen& k) {
  k.prop("RZ1_T4GrillBase.png", {153, 246}, 4);
  // Spots, rings, food and tools are parallel lists for the three grills. Each needs one entry per
  // grill, because the loop below reads food and tools by grill->index.
  const std::vector<Spot> spots = {{121, 197}, {164, 275}, {199, 338}};
  k.rings(Grill, {{71, 228}, {111, 298}, {150, 357}}, 0.9f);
  const Spot food[] = {{2, 8}, {-7, 1, 0.9f}, {-15, -5, 0.8f}};
  const Vec2 tools[] = {{160, -7}, {145, -6}, {127, -9}};
  for (Piece* grill : k.row({Grill, 3}, "RZ1_T4Grill1.png", spots, {.z = 10, .item = item::Griller})) {
    const int i = grill->index;
    // The row is made with picture 1 throughout; index 0 to 2 then selects pictures 1 to 3, one
    // for each place.
    grill->setPicture(format("RZ1_T4Grill%d.png", i + 1));
    // The cooked and burnt pictures hang on the raw one, so its position and scale carry over to
    // them. The tool hangs on the grill itself and has to be given the same scale separately.
    Piece* raw = part(grill, "RZ1_T4Grill6.png", {.tag = Raw, .at = {food[i].x, food[i].y}});
    raw->scale = food[i].scale;
    part(raw, "RZ1_T4Grill4.png", {.tag = Cooked});
    part(raw, "RZ1_T4Grill7.png", {.tag = Burnt});
    part(grill, "RZ1_T4Grill5.png", {.tag = Tool, .at = tools[i], .turn = -20, .hidden = true}, CentreAt)->scale =
        food[i].scale;
    steamAndSmoke(grill, grill->size().centre() - Vec2{0, 5}, 0.9f);
  }
}

void setupMeat(Kitchen& k) {
  setupGrills(k);
  const std::vector<Spot> spots = {{472, 158}, {481, 254, 0.9f}, {491, 340, 0.8f}};
  // Picture 1 is the plate itself, and the parts carry on from 2: 2 to 6 belong to meat, 7 to
  // sauce, 8 and 9 to cheese. One food can thus own several layers.
  for (Piece* plate : k.row({MeatPlate, 3}, "RZ1_T4MeatPlate1.png", spots, {.z = 10, .item = item::MeatPlate}))
    parts(plate, {{{2, 6}, meat}, {7, sauce}, {{8, 9}, cheese}});

  k.source(Meat, "RZ1_T4MeatRaw1.png", {164, 47}, 1, {{{2, 7}}});

  Piece* green = k.station(Sauce, "RZ1_T4GreenSauce1.png", {284, 193}, 6);
  parts(green, {{{2, 3}}});
  // The moving sauce pictures are attached to this bowl and not to the station, so they go
  // wherever the bowl goes. Picture 5 is added to the station afterwards.
  Piece* bowl = part(green, "RZ1_T4GreenSauce4.png");
  loop(part(bowl, "RZ1_T4GreenSauce6.png", {.tag = Steady, .at = {28, 54}}), "RZ1_T4GSauceFrm%d.png", 1, 16, 0.1f);
  part(bowl, "RZ1_T4GreenSauce7.png");
  jitter(part(bowl, "RZ1_T4GreenSauce8.png", {.tag = Steady}), 1, 0, 0.5f);
  part(green, "RZ1_T4GreenSauce5.png");
  // The sources for cheese, cream and pork get their item as an argument; this station is put
  // together by hand, so its item has to be tied on separately.
  k.needs(green, item::GreenSauce);

  k.source(Cheese, "RZ1_T4Cheese1.png", {332, 320}, 5,
           {{.files = 2, .name = Still}, {{3, 6}}, {.files = 7, .name = Still}}, item::Cheese);
}

// ---- sandwiches

static void setupPans(Kitchen& k) {
  // Here the row recedes to the left: x falls from 1016 to 928 while the scale drops to 0.8. The
  // rings below follow the same order, one for each pan.
  const std::vector<Spot> spots = {{1016, 158}, {969, 244, 0.9f}, {928, 322, 0.8f}};
  k.rings(SandwichPan, {{956, 192}, {915, 274}, {879, 350}}, 0.9f);
  for (Piece* pan : k.row({SandwichPan, 3}, "RZ1_T4FryPan1.png", spots, {.z = 10, .item = item::FryPan})) {
    part(pan, "RZ1_T4FryPan2.png", {.tag = Oil, .at = {20, 66}, .hidden = true});
    part(pan, "RZ1_T4FryPan8.png");
    // Both tools rest at this point and start hidden; only their tags, Tool and OtherTool, tell
    // them apart for whoever shows them.
    const Vec2 aside{83, 15};
    part(pan, "RZ1_T4FryPan3.png", {.tag = Tool, .at = aside, .z = 2, .hidden = true});
    food(pan, {"RZ1_T4FryPan4.png", "RZ1_T4FryPan5.png", "RZ1_T4FryPan7.png"}, {.z = 2});
    part(pan, "RZ1_T4FryPan6.png", {.tag = OtherTool, .at = aside, .anchor = {0.9f, 0.1f}, .z = 2, .hidden = true});
    steamAndSmoke(pan, {65, 100}, 0.9f);
  }
}

void setupSandwiches(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{674, 168}, {660, 260, 0.9f}, {648, 343, 0.8f}};
  // Foods take turns in the stack, so one tag covers separate layers. A plain sandwich is pictures
  // 3, 9 and 14; pork fills the gaps with 4 to 8 and 10 to 13, and cream lies on top with 15 and
  // 16. Renumbering the files would break this layering.
  for (Piece* plate : k.row({SandwichPlate, 3}, "RZ1_T4SandPlate1.png", spots, {.z = 10, .item = item::SandwichPlate}))
    parts(plate, {{3, sandwich}, {{4, 8}, pork}, {9, sandwich}, {{10, 13}, pork}, {14, sandwich}, {{15, 16}, cream}});

  k.source(Sandwich, "RZ1_T4SandRaw1.png", {925, 50}, 1, {{{2, 11}}});
  k.source(Cream, "RZ1_T4Cream1.png", {841, 171}, 6, {{{2, 3}}}, item::WhipCream);
  k.source(Pork, "RZ1_T4Pork1.png", {799, 304}, 5, {{{2, 13}}}, item::Pork);
}

// ---- juice

static void setupJug(Kitchen& k) {
  // Jug and cup are two stations set on the same point. Both ignore their anchor for placing, so
  // their pictures line up although only the jug is given an anchor of its own.
  const Vec2 corner{231, -14};
  Piece* jug = k.station(Jug, "RZ1_T4JuiceJug1.png", corner, 12, {0.4f, 0.5f});
  jug->ignoreAnchor = true;
  k.ring(Jug, {333, 50}, 0.9f);
  part(jug, "RZ1_T4JuiceJug2.png");
  // The bubbles are added to the clipping node and not to the jug, so they show only inside the
  // shape of the clip picture.
  Node* inside = clipped(jug, "RZ1T4_JuiceClip.png", {89, 70});
  effect(inside, "RZ1T4_JuiceBubble.plist", {11, -62}, Steady)->restart();
  // Parts 3 to 12 are added in number order, between the jug's picture 2 and picture 13. Number 10
  // alone plays a loop of 16 frames, 1.6 s long; the other nine just jitter.
  for (int i = 3; i <= 12; ++i) {  // what swims in it
    if (i == 10) {
      loop(part(jug, "RZ1_T4JuiceJug10.png", {.tag = Steady, .at = {55, 87}}), "RZ1_T4JJugFrm%d.png", 1, 16, 0.1f);
    } else {
      jitter(part(jug, format("RZ1_T4JuiceJug%d.png", i), {.tag = Steady}), 1, 0, 0.2f);
    }
  }
  part(jug, "RZ1_T4JuiceJug13.png");

  // The cup is a station of its own, so it can be moved without the jug. Its filling and the
  // stream start hidden and are found by the tags Full and Stream.
  Piece* cup = k.station(Cup, "RZ1_T4JJugGlass1.png", corner, 12);
  cup->ignoreAnchor = true;
  part(cup, "RZ1_T4JJugGlass2.png", {.tag = Full, .anchor = {0.8f, 0.2f}, .hidden = true});
  part(cup, "RZ1_T4JJugGlass3.png", {.tag = Stream, .at = {145, 40}, .anchor = {0.1f, 0.9f}, .hidden = true});
  part(cup, "RZ1_T4JJugGlass4.png");
}

// The glasses come with their juice; their saucers always stand there.
void setupJuice(Kitchen& k) {
  setupJug(k);
  const std::vector<Spot> spots = {{445, -6}, {555, -6}, {663, -6}};
  // One saucer for each glass, read by glass->index, so this list must be as long as the row.
  const std::vector<Vec2> saucers = {{507, 25}, {621, 25}, {731, 25}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1_T4JuiceGlass1.png", spots,
                            {.z = 15, .item = item::JuiceJug, .anchor = {0.6f, 0.1f}, .zStep = 1})) {
    // The saucer gets its own picture, 1 to 3, and its own position. It is placed before the glass
    // is hidden below and does not depend on the glass being visible.
    k.under(glass, format("RZ1_T4JuicePlate%d.png", glass->index + 1), saucers[glass->index]);
    glass->ignoreAnchor = true;
    glass->visible = false;
    // Pictures 7 and 13 carry no food tag, as they belong to the glass and not to the juice; 7
    // lies between juice layers, so the order of the entries counts. The layers named Grows, which
    // are 2 to 6, 8 and 11, can be picked out from the other juice parts by that name.
    parts(glass, {{.files = {2, 6}, .tag = juice, .name = Grows},
                  {7},
                  {.files = 8, .tag = juice, .name = Grows},
                  {{9, 10}, juice},
                  {.files = 11, .tag = juice, .name = Grows},
                  {12, juice},
                  {13}});
  }
}

}  // namespace truck4
