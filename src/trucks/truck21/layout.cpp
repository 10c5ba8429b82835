/*
 * Puts the pictures of truck 21 on screen: the background, then the juice, roll and duck corners,
 * each with its sources, cookers and plates. Each setup function creates a piece first and then
 * hangs numbered pictures and effects on it. The tags given here are the link to the rest: food
 * tags such as juice or sauce match what the rules add to a plate, while Blade, Pulp, Splash,
 * DuckFat and BunFat are how looks.cpp finds the parts it moves. A tag changed here has to change
 * there too.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck21/duck.h"

namespace truck21 {

// The base pictures are centred on x 568, half of 1136, so the side decorations at negative x or
// beyond 1136 have their centres outside that width and fill the edges of wider screens.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T21_BG.png");
  k.prop("RZ1T21_Base1.png", {568, 320}, 1);
  k.prop("RZ1T21_Base2.png", {568, 230}, 2);
  k.prop("RZ1T21_LDeco1.png", {-28, 414}, 2);
  k.prop("RZ1T21_LDeco2.png", {-64, 311}, 2);
  k.prop("RZ1T21_LDeco3.png", {-112, 566}, 2);
  k.prop("RZ1T21_RDeco1.png", {1165, 453}, 2);
  k.prop("RZ1T21_RDeco2.png", {1182, 260}, 2);
}

// ---- juice

void setupJuice(Kitchen& k) {
  // The station picture carries number 1, and the parts below are named by the other numbers of
  // the same series. File 2 gets the tag Blade and file 3 the tag Pulp because press looks both
  // up. Pulp starts hidden, since there is none before the first pressing.
  Piece* juicer = k.station(Juicer, "RZ1T21_AJMachine1.png", {125, 71}, 1);
  k.ring(Juicer, {84, 82});
  parts(juicer, {{2, Blade}, {.files = 3, .tag = Pulp, .hidden = true}, {{4, 9}}});

  // The three spots rise from y 220 to 361 while the scale falls from 1 to 0.81, so a glass
  // farther back looks smaller. The other rows of plates follow the same pattern, and a moved spot
  // needs a matching scale.
  const std::vector<Spot> spots = {{101, 220}, {140, 295, 0.91f}, {176, 361, 0.81f}};
  // All the liquid pictures share the tag juice, so they belong to one food although they are
  // separate parts. Files 2 to 4 are marked Grows and have anchors low in the picture, which makes
  // them grow upwards from near the bottom of the glass.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T21_AJGlass1.png", spots, {.z = 7, .item = item::Mixture}))
    parts(glass, {{.files = 2, .tag = juice, .anchor = {0.62f, 0.23f}, .name = Grows},
                  {.files = 3, .tag = juice, .anchor = {0.6f, 0.3f}, .name = Grows},
                  {.files = 4, .tag = juice, .anchor = {0.62f, 0.23f}, .name = Grows},
                  {.files = {5, 6}, .tag = juice, .anchor = {0.5f, 0}}});
}

// ---- rolls

static void setupGrill(Kitchen& k) {
  // The base is put together in file order, with the flames placed between pictures 6 and 7. Keep
  // that order when adding a part, because parts on the same layer are drawn in the order they
  // were added.
  Piece* base = k.prop("RZ1T21_GBase1.png", {250, 191}, 7);
  parts(base, {{{2, 4}}});
  // File 5 is added on its own instead of within a range because flicker needs the piece that part
  // returns.
  flicker(part(base, "RZ1T21_GBase5.png"), 40, 255, 0.1f, 1);
  part(base, "RZ1T21_GBase6.png");
  const std::vector<Spot> fires = {{95, 180}, {122, 246, 0.9f}, {143, 311, 0.8f}};
  // The flames burn whether or not anything is on the grill, so they are started right here. The
  // fires have their own spots, scaled down towards the back like the places above them.
  for (const Spot& fire : fires) effect(base, "RZ1T21GrillFire.plist", {fire.x, fire.y}, Steady, fire.scale)->restart();
  parts(base, {{{7, 9}}});

  const std::vector<Spot> places = {{232, 195}, {260, 274, 0.85f}, {284, 339, 0.75f}};
  // One ring for each place, in the same order, about 55 to the right of the place so that it sits
  // beside the roll and not on it.
  k.rings(Grill, {{289, 196}, {313, 271}, {337, 340}});
  for (Piece* place : k.row({Grill, 3}, "RZ1T21_GrillDummy.png", places, {.z = 11, .item = item::Grill})) {
    const int i = place->index;
    // A place that is not owned yet gets a lock picture at the same position. The layer is 11
    // minus the index, so for index 2 it is GLock2 on layer 9, below the places on layer 11 and
    // behind the locks with lower indexes.
    if (!place->owned()) k.prop(format("RZ1T21_GLock%d.png", i), base->position, 11 - i);
    // No tag is given, so this food is found under Raw, which is what grillRoll asks for. Picture
    // 4 is hung on the food itself and so moves along with it when the roll is laid in.
    Piece* raw = food(place, {"RZ1T21_GItem1.png", "RZ1T21_GItem2.png", "RZ1T21_GItem3.png"}, {.at = {9, -18}});
    part(raw, "RZ1T21_GItem4.png");
    steamAndSmoke(place, {80, 40});
  }
}

// Choco and Cream name their item, which ties the two toppings to their rows in the table. The
// grill is set up between the sources and the plates.
void setupRoll(Kitchen& k) {
  k.source(Roll, "RZ1T21_RollRaw1.png", {367, 48}, 8, {{{2, 4}}});
  k.source(Choco, "RZ1T21_Choco1.png", {401, 317}, 10, {{.files = {2, 5}, .name = Still}, {{6, 7}}}, item::Chocolate);
  k.source(Cream, "RZ1T21_WCream1.png", {383, 198}, 10, {{{2, 4}}}, item::WhipCream);

  setupGrill(k);
  const std::vector<Spot> spots = {{526, 180}, {523, 261, 0.94f}, {523, 339, 0.85f}};
  // Files 2 to 4 carry the tags of the foods that the rules add to this plate. File 5 has no tag,
  // so it belongs to the plate itself and not to any food.
  for (Piece* plate : k.row({RollPlate, 3}, "RZ1T21_RollPlate1.png", spots, {.z = 9, .item = item::RollPlate}))
    parts(plate, {{.files = 2, .tag = roll, .anchor = {0.85f, 0.65f}},
                  {.files = 3, .tag = choco, .anchor = {0.6f, 0.6f}},
                  {.files = 4, .tag = cream, .anchor = {0.3f, 0.5f}},
                  {5}});
}

// ---- duck and buns

static void setupPans(Kitchen& k) {
  // The stove lies on layer 5 and the pans on 11, so the pans stand on top of it.
  k.prop("RZ1T21_Stove.png", {757, 281}, 5);
  // The order is front right, front left, back right, back left, and the slot numbers follow it.
  // The rings have to keep the same order. They sit on the outer side of each pan: 864 against 797
  // on the right, 613 against 669 on the left.
  const std::vector<Spot> places = {{797, 250}, {669, 248}, {772, 343, 0.87f}, {660, 343, 0.87f}};
  k.rings(SharedPan, {{864, 253}, {613, 243}, {829, 347}, {603, 338}});
  for (Piece* pan : k.row({SharedPan, 4}, "RZ1T21_FryPan1.png", places, {.z = 11, .item = item::Frypan})) {
    // The oil moves all the time, cooking or not: eleven pictures of 0.1 seconds each, so one
    // round takes 1.1 seconds.
    loop(part(pan, "RZ1T21_FryPan2.png", {.tag = Steady, .at = {3, 18}}), "RZ1T21_POil%d.png", 1, 11, 0.1f);
    // The small bubbles are clipped to the shape of the oil picture, which keeps them from showing
    // over the rim. They are started at once, unlike the frying bubbles below, which wait for fry.
    effect(clipped(pan, "RZ1T21_FryPan2.png", {64, 60}), "CMNBubbleMin.plist", {}, Steady)->restart();

    // The pan carries the pictures for both foods from the start, so rawDuck and rawBun are needed
    // to tell them apart.
    Piece* meat = food(pan, {"RZ1T21_PanDuck1.png", "RZ1T21_PanDuck2.png", "RZ1T21_PanDuck3.png"}, {.tag = rawDuck});
    // The splash hangs on the duck and not on the pan. Only the duck has one, so code that looks
    // for Splash must know first that duck is in the pan.
    part(meat, "RZ1T21_PanDuck4.png", {.tag = Splash, .at = {20, 47}});
    const Vec2 middle = pan->size().centre();
    // The clip and the effect inside it both get the tag DuckFat. The first lets fry and calm find
    // the clip among the pan's children, the second lets blow find the effect within that clip.
    // With either tag missing the bubbles could not be switched.
    effect(clipped(pan, "RZ1T21_PanDuck4.png", middle, DuckFat), "CMNBubbleMax.plist", {}, DuckFat);
    // A load of dough is two buns, each with its own run of pictures in steps of two: bun 1 uses
    // files 1, 3 and 5, bun 2 uses 2, 4 and 6. Their top pictures are 7 and 8.
    for (int i : {1, 2}) {
      Piece* dough = food(pan,
                          {format("RZ1T21_PanBun%d.png", i), format("RZ1T21_PanBun%d.png", i + 2),
                           format("RZ1T21_PanBun%d.png", i + 4)},
                          {.tag = rawBun});
      part(dough, format("RZ1T21_PanBun%d.png", i + 6));
      // Both buns use the same tag, so there are two BunFat clips in one pan. Code that switches
      // them has to go through all the children instead of stopping at the first match.
      effect(clipped(pan, format("RZ1T21_PanBun%d.png", i + 6), middle, BunFat), "CMNBubbleMax.plist", {}, BunFat);
    }
    // Steam and smoke are on layer 4, above the front of the pan on layer 3. Neither is started
    // here.
    effect(pan, "CMNSteam.plist", {67, 60}, Steam, 1, 4);
    effect(pan, "CMNBurn.plist", {73, 77}, Smoke, 1, 4);
    // This picture comes last and on layer 3, so it covers the lower edge of the food and makes it
    // look as if it lies inside the pan.
    part(pan, "RZ1T21_FryPan3.png", {.z = 3});
  }
}

void setupDuck(Kitchen& k) {
  k.source(Duck, "RZ1T21_DuckRaw1.png", {751, 65}, 1, {{{2, 8}}}, item::Chicken);
  k.source(Bun, "RZ1T21_BunRaw1.png", {972, 36}, 1, {{{2, 8}}}, item::Dough);

  // The sauce is built as a station with separate parts because two of them move on their own: the
  // surface runs through sixteen pictures, 1.6 seconds a round, and file 4 jitters.
  Piece* bowl = k.station(Sauce, "RZ1T21_CSauce1.png", {828, 136}, 10);
  loop(part(bowl, "RZ1T21_CSauce2.png", {.at = {21, 46}}), "RZ1T21_CSauceFrm%d.png", 1, 16, 0.1f);
  part(bowl, "RZ1T21_CSauce3.png", {.name = Still});
  jitter(part(bowl, "RZ1T21_CSauce4.png"), 1);
  parts(bowl, {{.files = {5, 6}, .name = Still}});
  // The sources around it pass their item when they are created. The bowl is a station, so its tie
  // to the sauce row has to be added by hand.
  k.needs(bowl, item::CranberrySauce);
  k.source(Asparagus, "RZ1T21_Asparagus1.png", {685, 150}, 11, {{{2, 8}}, {.files = 9, .name = Still}},
           item::Asparagus);

  setupPans(k);
  // The plates step inwards as they go back, from x 1018 to 929, following the slant of the
  // counter.
  const std::vector<Spot> spots = {{1018, 172}, {970, 261, 0.9f}, {929, 342, 0.85f}};
  // The parts are added as asparagus, bun, sauce, duck, whatever order the player serves them in,
  // so the same mix looks the same however it was put together.
  for (Piece* plate : k.row({DuckPlate, 3}, "RZ1T21_DuckPlate1.png", spots, {.z = 8, .item = item::DuckPlate}))
    parts(plate, {{{2, 7}, asparagus}, {{8, 9}, bun}, {10, sauce}, {11, duck}});
}

}  // namespace truck21
