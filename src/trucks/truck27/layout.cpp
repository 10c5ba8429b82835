/*
 * Builds what the player sees in truck 27: the background, then the counters for juice, tacos,
 * chicken and jelly. A set-up function places stations and rows of slots at fixed positions, then
 * hangs on them the pictures and effects that later steps show, hide or animate by tag. Parts of a
 * dish carry the tags that the kitchen rules use for the same ingredients, which links a rule to
 * its picture. Grills and fryers have helpers of their own, run first by the taco and chicken
 * set-up. Depth is given by hand through z values, so positions and z must be changed together.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck27/taco.h"

namespace truck27 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T27_MainBg.png");
  // The loop number serves as both the file number and the depth, so the second picture lies over
  // the first.
  for (int i : {1, 2}) k.prop(format("RZ1T27_Base%d.png", i), {568, 320}, i);
  k.prop("RZ1T27_Base3.png", {700, 111}, 5);
  k.prop("RZ1T27_Base4.png", {862, 109}, 4);
  k.prop("RZ1T27_Base5.png", {568, 320}, 6);

  Piece* post = k.prop("RZ1T27_LD_Obj2.png", {-96, 391}, 2);
  // The light is a part of the post, so its position is counted within the post and it moves along
  // with it.
  loop(part(post, "RZ1T27_LD_Light0.png", {.at = {85, 118}, .z = 2}), "RZ1T27_LD_Light%d.png", 0, 7, 0.2f);
  k.prop("RZ1T27_LD_Obj1.png", {-100, 176}, 2);
  for (int i : {1, 2}) k.prop(format("RZ1T27_RD_Obj%d.png", i), {1185, 287}, 2);
}

// ---- juice

void setupJuice(Kitchen& k) {
  Piece* juicer = k.station(Juicer, "RZ1T27_JJ_Machine1.png", {147, 315}, 10, {0.7f, 0.2f});
  parts(juicer, {{2}});
  part(juicer, "RZ1T27_JJ_JuiceAnim0.png", {.tag = Flow, .at = {59, 72}, .hidden = true});
  // Scaled to 0, the stream can't be seen until something stretches it. It is anchored at the
  // middle of its top edge, so it grows downwards from the spout and not out of its own centre.
  part(juicer, "RZ1T27_JJ_JuicePour.png", {.tag = Stream, .at = {82, 67}, .anchor = {0.5f, 1}})->scale = 0;
  parts(juicer, {{{4, 5}}, {6, Front}});

  const std::vector<Spot> spots = {{220, 305}, {274, 264}, {324, 306}};
  // Rings have positions of their own, not those of the glasses. Both ring lists are read with the
  // glass's index, 0 to 2, so they need an entry for each slot in the row; a fourth glass would
  // read past their end.
  const std::vector<Vec2> rings = {{210, 305}, {288, 266}, {342, 304}};
  const float ringSizes[] = {1, 0.9f, 0.8f};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T27_JJ_Glass1.png", spots,
                            {.z = 6, .item = item::Juicer, .anchor = {0.6f, 0.2f}, .zStep = 0})) {
    k.ring(glass->identity, rings[glass->index], ringSizes[glass->index]);
    // The parts of the filling share the tag juice, so one lookup by tag can reach them together,
    // though some are also named Grows. Files 3 and 8 have no such tag and belong to the glass
    // itself.
    parts(glass, {{3},
                  {.files = 4, .tag = juice, .name = Grows},
                  {5, juice},
                  {.files = {6, 7}, .tag = juice, .name = Grows},
                  {8}});
  }
  // With a zStep of 0 the row shares depth 6. The middle glass stands lower on the screen, at 264
  // against about 305, so it is raised to 7 to lie in front of its neighbours.
  k.item(Glass + 1)->setZ(7);
}

// ---- tacos

static void setupGrills(Kitchen& k) {
  // The stove and the lock pictures are placed at this same point, so moving it moves them
  // together.
  const Vec2 middle{439, 66};
  k.prop("RZ1T27_TC_GrillerStove.png", middle, 6);
  const std::vector<Spot> spots = {{369, 122}, {445, 122}, {524, 122}};
  const std::vector<Vec2> rings = {{333, 68}, {421, 68}, {510, 68}};
  const float ringSizes[] = {1, 0.9f, 0.8f};
  for (Piece* grill : k.row({Grill, 3}, "RZ1T27_TC_GrillerDummy.png", spots, {.z = 9, .item = item::MeatGriller})) {
    const int i = grill->index;
    k.ring(grill->identity, rings[i], ringSizes[i]);
    part(grill, "RZ1T27_TC_GrillerOil0.png", {.tag = Oil, .at = {5, 0}, .hidden = true});
    // The meat is fifteen separate pieces, and each one brings its raw, ready and burnt picture in
    // that order. A new piece needs all three files.
    for (int piece = 1; piece <= 15; ++piece) {
      food(grill, {format("RZ1T27_TC_MeatPieceRaw%d.png", piece), format("RZ1T27_TC_MeatPieceReady%d.png", piece),
                   format("RZ1T27_TC_MeatPieceBurn%d.png", piece)});
    }
    steamAndSmoke(grill, grill->size().centre() - Vec2{0, 15}, 0.8f);
    // A grill that row() left invisible gets a lock picture in its place. This is looked at once,
    // during set-up. The depth falls with the index, 9, 8 and 7, so a lock further left lies over
    // the next one.
    if (!grill->visible) k.prop(format("RZ1T27_TC_GrillerLock%d.png", i), middle, 9 - i);
  }
}

void setupTacos(Kitchen& k) {
  setupGrills(k);
  // The third number is the scale: plates further up the screen are further away and are drawn
  // smaller, at 0.9 and 0.8. The first keeps the default.
  const std::vector<Spot> spots = {{659, 177}, {645, 264, 0.9f}, {633, 345, 0.8f}};
  for (Piece* plate : k.row({TacoPlate, 3}, "RZ1T27_TC_Plate1.png", spots, {.z = 9, .item = item::TacosPlate}))
    parts(plate, {{2, tortilla},
                  {3, cabbage},
                  {4, meat},
                  {{5, 8}, onion},
                  {9, tortilla},
                  {.files = 10, .tag = sauce, .anchor = {0.9f, 0.65f}}});

  // Double braces give a run of files, so {{3, 9}} means 3 to 9, between the single pictures 2 and
  // 10. The ones named Still are kept apart from the run.
  k.source(Meat, "RZ1T27_TC_MeatRaw1.png", {630, 44}, 5,
           {{.files = 2, .name = Still}, {{3, 9}}, {.files = 10, .name = Still}});
  // The cabbage is put together by hand from a station and one part, and needs() then ties it to
  // its item row.
  Piece* green = k.station(Cabbage, "RZ1T27_TC_Cabbage1.png", {513, 335}, 7);
  part(green, "RZ1T27_TC_Cabbage2.png");
  k.needs(green, item::Cabbage);
  k.source(Tortilla, "RZ1T27_TC_TacosRaw1.png", {816, 38}, 4,
           {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}}, item::TacosRaw);
  k.source(Sauce, "RZ1T27_TC_TacosSauce1.png", {456, 253}, 8, {{{2, 3}}}, item::TacosSauce);
  k.source(Onion, "RZ1T27_TC_TacosOnion1.png", {405, 336}, 7, {{{2, 6}}, {.files = 7, .name = Still}}, item::Onion);
}

// ---- chicken

static void setupFryers(Kitchen& k) {
  // Slots, rings and ring sizes are matched by index, as with the grills. The rings shrink by the
  // same 1, 0.9 and 0.8 as the fryers, so a change of scale belongs in both lists.
  const std::vector<Spot> spots = {{1059, 167}, {1007, 248, 0.9f}, {960, 323, 0.8f}};
  const std::vector<Vec2> rings = {{1010, 144}, {979, 239}, {930, 315}};
  const float ringSizes[] = {1, 0.9f, 0.8f};
  const char* surface = "RZ1T27_CC_FryerOilAnim0.png";
  for (Piece* fryer : k.row({Fryer, 3}, "RZ1T27_CC_Fryer1.png", spots, {.z = 9, .item = item::ChickenFryer})) {
    k.ring(fryer->identity, rings[fryer->index], ringSizes[fryer->index]);
    loop(part(fryer, "RZ1T27_CC_Fryer2.png", {.tag = Steady, .at = {5, 7}}), "RZ1T27_CC_FryerOilAnim%d.png", 0, 15,
         0.05f);
    // The lid lies at depth 3, over the front at 2. Its anchor near the lower right corner acts as
    // the hinge, so turning it swings the lid open instead of spinning it about its middle.
    parts(fryer, {{.files = 3, .z = 2},
                  {.files = 4, .tag = Lid, .anchor = {0.95f, 0.1f}, .z = 3, .turn = 50, .hidden = true}});
    for (int piece : {0, 1}) {
      food(fryer,
           {format("RZ1T27_CC_ChickenInFryerRaw%d.png", piece), format("RZ1T27_CC_ChickenInFryerReady%d.png", piece),
            format("RZ1T27_CC_ChickenInFryerBurn%d.png", piece)});
    }
    part(fryer, "RZ1T27_CC_FryerOilLine0.png", {.tag = OilLine, .at = {23, 19}, .hidden = true});
    const Vec2 middle = fryer->size().centre();
    // Both effects are clipped to the shape of the oil surface, so no bubble is drawn outside the
    // pan. The steady one is started at once and simmers from the beginning; the stronger one gets
    // no restart here and is left to whoever finds it by its tag.
    effect(clipped(fryer, surface, middle, Steady), "CMNBubbleMin.plist", {}, Steady, 0.9f)->restart();
    effect(clipped(fryer, surface, middle, Bubbles), "RZ1T3_OilConti_Add.plist", {}, Bubbles, 0.9f);
    steamAndSmoke(fryer, middle - Vec2{0, 10});
  }
}

void setupChicken(Kitchen& k) {
  setupFryers(k);
  const std::vector<Spot> spots = {{810, 169}, {785, 254, 0.9f}, {755, 333, 0.8f}};
  // Chilli has two pictures, 5 and 7, with the sauce listed between them. Both carry one tag, so
  // code that shows or hides chilli must handle them as a pair.
  for (Piece* plate : k.row({ChickenPlate, 3}, "RZ1T27_CC_Plate1.png", spots, {.z = 9, .item = item::ChickenPlate}))
    parts(plate,
          {{{2, 4}, chicken}, {5, chilli}, {.files = 6, .tag = chickenSauce, .anchor = {0.3f, 0.3f}}, {7, chilli}});

  // Here .files = {2, 3} puts two files into one entry, while {{4, 5}} is a run, so the bracket
  // styles are not interchangeable.
  k.source(Chicken, "RZ1T27_CC_ChickenRaw1.png", {978, 53}, 3,
           {{.files = {2, 3}, .name = Still}, {{4, 5}}, {.files = 6, .name = Still}, {{7, 8}}});
  k.source(ChickenSauce, "RZ1T27_CC_ChickenSause1.png", {915, 197}, 8, {{{2, 5}}}, item::ChickenSauce);
  k.source(Chilli, "RZ1T27_CC_ChickenChilli1.png", {852, 321}, 6,
           {{.files = 2, .name = Still}, {{3, 6}}, {.files = 7, .name = Still}}, item::Chilli);
}

// ---- jelly

void setupJelly(Kitchen& k) {
  // Jelly and grapes are plain stations with a second picture laid on and a tie to their item row.
  // The pineapple has more pictures and gets the same through source(), with the row as its last
  // argument.
  Piece* pudding = k.station(Jelly, "RZ1T27_Fruits_Jelly1.png", {253, 101}, 12);
  part(pudding, "RZ1T27_Fruits_Jelly2.png");
  k.needs(pudding, item::Jelly);
  Piece* bunch = k.station(Grapes, "RZ1T27_Fruits_Grapes1.png", {76, 116}, 12);
  part(bunch, "RZ1T27_Fruits_Grapes2.png");
  k.needs(bunch, item::Grapes);
  k.source(Pineapple, "RZ1T27_Fruits_Pineapple1.png", {167, 46}, 12, {{.files = 2, .name = Still}, {{3, 5}}},
           item::Pineapple);

  // There is one jelly plate, so it is a single station and not a row, and it lies at depth 11,
  // below the fruit at 12. Each ingredient has its own tag and can be shown alone or with the
  // others, which the seven jelly dishes rely on. The anchors differ so that a part scales around
  // its own spot on the plate.
  parts(k.station(JellyPlate, "RZ1T27_Fruits_Plate1.png", {182, 229}, 11),
        {{.files = 2, .tag = jelly, .anchor = {0.3f, 0.3f}},
         {.files = 3, .tag = grapes, .anchor = {0.7f, 0.45f}},
         {.files = {4, 5}, .tag = pineapple, .anchor = {0.55f, 0.4f}}});
}

}  // namespace truck27
