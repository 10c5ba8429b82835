/*
 * Builds the look of truck 16 on the Kitchen it is handed: the backdrop and side props, then the
 * soup, tart, waffle and cutlet corners. A corner is made of stations, rows of equal pieces and
 * ingredient sources, with child parts hung on them. Parts that change during cooking carry tags,
 * and the animations find them later by parent and tag, so a tag or a parent changed here must be
 * changed there too. Several of those parts start hidden and wait for an animation to show them.
 * setupCutlet pulls in setupRice and setupPans itself; the other functions do not call one
 * another.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck16/tart.h"

namespace truck16 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T16_Bg.png");
  // The three base parts share one position, so only the picture and the last argument differ:
  // part 0 gets 1, part 1 gets 2, part 2 gets 3.
  for (int i : {0, 1, 2}) k.prop(format("RZ1T16_BasePart%d.png", i), {568, 320}, i + 1);
  // The piece is kept in a variable because the three music effects below are attached to it and
  // not to the kitchen.
  Piece* band = k.prop("RZ1T16_LD1.png", {-15, 412}, 3);
  // The formatted name is a temporary that lives until the end of this statement, restart()
  // included. The pointer from c_str() must not be used after that.
  for (int i : {1, 2, 3}) effect(band, format("Rz1T16MusicPart%d.plist", i).c_str(), {110, 206}, Steady)->restart();
  // The base parts are centred on x = 568, half of 1136. The side pieces are given x values
  // outside 0 to 1136, from -139 on the left to 1228 on the right.
  k.prop("RZ1T16_LD2.png", {-105, 271}, 3);
  k.prop("RZ1T16_LD3.png", {-139, 172}, 3);
  k.prop("RZ1T16_RD1.png", {1162, 356}, 3);
  k.prop("RZ1T16_RD2.png", {1228, 183}, 3);
}

// ---- soup

void setupSoup(Kitchen& k) {
  k.prop("RZ1T16_Soup_Table.png", {1053, -13}, 8);
  Piece* pot = k.station(SoupPot, "RZ1T16_SoupRaw_1.png", {964, 15}, 9, {0.55f, 0.1f});
  // Set after station() has been given the anchor {0.55, 0.1}. The rice cooker pairs an explicit
  // anchor with this flag in the same way, so change the two together.
  pot->ignoreAnchor = true;
  k.ring(SoupPot, {1001, 113});
  // Frames 1 to 16 at 0.1 each make a round of 1.6. The loop starts here and does not wait for
  // cooking.
  loop(part(pot, "RZ1T16_SoupRaw_2.png", {.tag = Steady, .at = {25, 14}}), "RZ1T16_SoupRaw_2_%d.png", 1, 16, 0.1f);
  part(pot, "RZ1T16_SoupRaw_3.png");
  // Stays hidden until ladleSoup shows it, and is hidden again when the pouring ends. Its two
  // children move and turn with it, so their positions are relative to the ladle and not to the
  // pot.
  Piece* ladle = part(pot, "RZ1T16_SoupRaw_4.png", {.tag = Ladle, .anchor = {0.67f, 0.65f}, .hidden = true});
  // ladleSoup scales this part to 0. The anchor's y of 0 fixes the edge it shrinks towards.
  part(ladle, "RZ1T16_SoupRaw_6.png", {.tag = LadleFull, .at = {79, 67}, .anchor = {0.5f, 0}});
  // Anchored at the opposite edge from the ladle's contents, so the stream swings about the end
  // where it leaves the ladle.
  part(ladle, "RZ1T16_SoupRaw_7.png", {.tag = LadlePour, .at = {87, 20}, .anchor = {0.5f, 1}, .hidden = true});
  part(pot, "RZ1T16_SoupRaw_5.png", {.tag = Chestnuts});

  // A spot is x, y and an optional scale. The scale falls as y grows, 0.9 at y 260 and 0.8 at y
  // 332, which makes the bowls further up look more distant. The list needs as many spots as the
  // row below asks for, here three.
  const std::vector<Spot> spots = {{1044, 181}, {992, 260, 0.9f}, {956, 332, 0.8f}};
  // The parts use picture numbers 2 to 9 without a gap: 2, 3, the range 4 to 7, then 8 and 9.
  // Entries tagged soup can be addressed as a group, while 2 and 8 carry no tag.
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T16_SoupPlate_1.png", spots, {.z = 6, .item = item::SoupPot}))
    parts(bowl, {{2}, {.files = 3, .tag = soup, .name = Grows}, {{4, 7}, soup}, {8}, {9, soup}});
}

// ---- tarts

void setupTart(Kitchen& k) {
  Piece* oven = k.station(TartOven, "RZ1T16_TartOven_1.png", {135, 92}, 2);
  k.ring(TartOven, {64, 88});
  // Hidden until bakeTarts sets it visible directly; the Blink light below is handed to turnOven
  // instead.
  part(oven, "RZ1T16_TartOven_BaseLight.png", {.tag = Glow, .hidden = true});
  // One call takes all three pictures of the food, so the oven needs no tagged part of its own for
  // each of them.
  food(oven, {"RZ1T16_TartOven_2.png", "RZ1T16_TartOven_3.png", "RZ1T16_TartOven_4.png"});
  steamAndSmoke(oven, oven->size().centre() + Vec2{0, 20});
  part(oven, "RZ1T16_TartOven_UpLight.png", {.tag = Blink, .hidden = true});
  part(oven, "RZ1T16_TartOven_5.png");
  // Starts with picture 7. bakeTarts hands this part to turnOven together with picture 6.
  part(oven, "RZ1T16_TartOven_7.png", {.tag = Door});

  // The last argument ties the source to its item. The batter and the raw cutlets are set up
  // without one.
  k.source(Cherry, "RZ1T16_TartCherryRaw_1.png", {159, 320}, 3, {{{2, 12}}, {.files = 13, .name = Still}},
           item::Cherry);
  k.source(Cream, "RZ1T16_TartCreamRaw_1.png", {107, 213}, 4, {{{2, 4}}}, item::Cream);

  const std::vector<Spot> spots = {{201, 159}, {234, 247, 0.9f}, {268, 328, 0.8f}};
  // The cherry is a range, pictures 3 to 10, under a single tag, so the whole group can be handled
  // as one topping. The tart itself is spread over 2, 12 and 13, listed on both sides of the
  // toppings.
  for (Piece* plate : k.row({TartPlate, 3}, "RZ1T16_TartPlate_1.png", spots, {.z = 6, .item = item::TartOven}))
    parts(plate, {{.files = 2, .tag = tart, .name = Wobbles},
                  {{3, 10}, cherry},
                  {.files = 11, .tag = cream, .anchor = {0.68f, 0.8f}},
                  {.files = 12, .tag = tart, .name = Wobbles},
                  {13, tart}});
}

// ---- waffles

void setupWaffle(Kitchen& k) {
  k.source(Batter, "RZ1T16_WaffleRaw_1.png", {310, 66}, 15, {{{2, 3}}});
  k.source(Choco, "RZ1T16_WaffleChocolate_1.png", {592, 60}, 10, {{{2, 3}}}, item::Chocolate);
  k.source(Cookie, "RZ1T16_WaffleCookie_1.png", {456, 52}, 10, {{{2, 4}}}, item::Cookie);

  const std::vector<Spot> places = {{334, 169}, {361, 257, 0.9f}, {383, 334, 0.81f}};
  // One ring for each machine, in the same order as places. The offsets are not constant, 41
  // across for the first machine and 48 for the second, so moving a machine means setting its ring
  // by hand.
  k.rings(WaffleMachine, {{293, 198}, {313, 282}, {337, 358}});
  for (Piece* machine :
       k.row({WaffleMachine, 3}, "RZ1T16_WaffleMachine_1.png", places, {.z = 12, .item = item::WaffleMachine})) {
    // bakeWaffle looks for a Raw part on the machine, and none is tagged so in this function: it
    // comes from food(). The anchor is the point the batter grows from.
    food(machine, {"RZ1T16_WaffleMachine_2.png", "RZ1T16_WaffleMachine_3.png", "RZ1T16_WaffleMachine_4.png"},
         {.anchor = {0.6f, 0.3f}});
    part(machine, "RZ1T16_WaffleMachine_Grill.png", {.z = 2});
    // bakeWaffle shows the spoon, slides it from {50, 40} to {55, 57} and hides it again. The
    // liquid and the stream are its children and are looked up through it.
    Piece* spoon = part(machine, "RZ1T16_Waffle_Spoon.png", {.tag = Spoon, .at = {50, 40}, .z = 2, .hidden = true});
    part(spoon, "RZ1T16_Waffle_SpoonLiquid.png", {.tag = Liquid, .at = {1, 4}, .anchor = {0.5f, 0}});
    // The turn of 10 offsets the spoon's own turn: bakeWaffle ends with the spoon at -10, and -10
    // + 10 leaves the stream straight.
    part(spoon, "RZ1T16_Waffle_SpoonPour.png", {.tag = Pour, .at = {10, -20}, .anchor = {0.5f, 1}, .turn = 10});
    steamAndSmoke(machine, {60, 55});
    // Picture 6 is the open state. bakeWaffle swaps in picture 5 and openMachine puts 6 back, so
    // this starting picture must match the one in openMachine.
    part(machine, "RZ1T16_WaffleMachine_6.png", {.tag = Lid, .z = 4});
  }

  const std::vector<Spot> spots = {{464, 160}, {476, 249, 0.9f}, {487, 329, 0.8f}};
  // Chocolate is two parts with one tag, picture 2 listed before the waffle and picture 4 after
  // it. Showing the topping means handling both.
  for (Piece* plate : k.row({WafflePlate, 3}, "RZ1T16_WafflePlate_1.png", spots, {.z = 9, .item = item::WafflePlate}))
    parts(plate, {{.files = 2, .tag = choco, .name = Wobbles},
                  {3, waffle},
                  {.files = 4, .tag = choco, .anchor = {0.81f, 0.81f}},
                  {.files = 5, .tag = cookie, .anchor = {0.27f, 0.36f}}});
}

// ---- cutlets with rice

static void setupRice(Kitchen& k) {
  Piece* tray = k.station(RiceTray, "RZ1T16_RiceRaw_1.png", {743, 165}, 5);
  // Three heaps share one tag but have separate anchors, so each can be scaled about its own
  // middle.
  parts(tray, {{.files = 2, .tag = storedRice, .anchor = {0.52f, 0.72f}},
               {.files = 3, .tag = storedRice, .anchor = {0.7f, 0.45f}},
               {.files = 4, .tag = storedRice, .anchor = {0.3f, 0.52f}}});

  // A plain prop, unlike the cooker beside it: it has no station id and takes no part in boilRice.
  parts(k.prop("RZ1T16_RiceStove_1.png", {727, -6}, 10), {{{2, 4}}});
  Piece* cooker = k.station(RiceCooker, "RZ1T16_RiceBowl_1.png", {658, 3}, 10, {0.5f, 0.1f});
  cooker->ignoreAnchor = true;
  k.ring(RiceCooker, {675, 85});
  Piece* grains = part(cooker, "RZ1T16_RiceBowl_2.png", {.tag = Raw});
  // A child of the raw grains, not of the cooker. boilRice finds it through the grains, so it has
  // to stay under them.
  part(grains, "RZ1T16_RiceBowl_3.png", {.tag = Cooked, .at = {0, 11}});
  steamAndSmoke(cooker, cooker->size().centre() + Vec2{0, 20});
  part(cooker, "RZ1T16_RiceBowl_5.png", {.tag = Water, .at = {0, 11}});
  // Hidden until boilRice makes it appear over the cooking time.
  part(cooker, "RZ1T16_RiceBowl_8.png", {.tag = Leaf, .hidden = true});
  part(cooker, "RZ1T16_RiceBowl_6.png", {.z = 2});
  // Starts hidden, shifted by {60, 60} and turned by 60, ready for boilRice to pass it to cover().
  part(cooker, "RZ1T16_RiceBowl_9.png", {.tag = Cover, .at = {60, 60}, .z = 2, .turn = 60, .hidden = true});
}

static void setupPans(Kitchen& k) {
  const std::vector<Spot> places = {{909, 171}, {874, 267, 0.9f}, {838, 349, 0.81f}};
  // As with the waffle machines, these three rings follow the order of places and have to be moved
  // along with the pans.
  k.rings(CutletPan, {{849, 213}, {824, 297}, {796, 379}});
  // Anchors for the three pieces in a pan, indexed by the inner loop below. Its bound of 3 must
  // not exceed the entries here.
  const Vec2 middles[] = {{0.45f, 0.75f}, {0.57f, 0.53f}, {0.24f, 0.6f}};
  for (Piece* pan : k.row({CutletPan, 3}, "RZ1T16_CutletPan_1.png", places, {.z = 12, .item = item::CutletFryer})) {
    Piece* oil = part(pan, "RZ1T16_CutletPan_2.png", {.tag = Steady, .at = {8, 49}});
    loop(oil, "RZ1T16_CutletPan_2_%d.png", 1, 16, 0.1f);
    // The oil's own picture is used again as the clipping shape, placed at the oil's centre, so
    // the small bubbles show only within the outline of the oil.
    Node* surface = clipped(oil, "RZ1T16_CutletPan_2.png", oil->size().centre());
    // Attached to the clipped node; put on the pan directly, the bubbles could spill over its rim.
    effect(surface, "RZ1_BubbleMin.plist", {}, Steady)->restart();
    for (int i = 0; i < 3; ++i) {
      // Each piece takes one picture from each group of three: the first uses 3, 6 and 9, the
      // second 4, 7 and 10, the third 5, 8 and 11. Calling food() three times gives the pan
      // several Raw parts, which is why fryCutlet walks over partsOf().
      food(pan,
           {format("RZ1T16_CutletPan_%d.png", 3 + i), format("RZ1T16_CutletPan_%d.png", 6 + i),
            format("RZ1T16_CutletPan_%d.png", 9 + i)},
           {.anchor = middles[i]});
    }
    // Not restarted here, unlike the small bubbles on the oil. fryCutlet switches this effect on
    // through its Bubbles tag.
    effect(pan, "CMNBubbleMax.plist", {65, 93}, Bubbles, 0.8f);
    steamAndSmoke(pan, {65, 93}, 0.8f);
  }
}

void setupCutlet(Kitchen& k) {
  k.source(Cutlet, "RZ1T16_CutletRaw_1.png", {887, 39}, 2, {{{2, 5}}});
  setupRice(k);
  Piece* green = k.station(Asparagus, "RZ1T16_AsparagusRaw_1.png", {711, 336}, 3);
  part(green, "RZ1T16_AsparagusRaw_2.png");
  // A station gets its item through this separate call, where source() takes it as its last
  // argument.
  k.needs(green, item::Asparagus);
  k.source(Dip, "RZ1T16_DipRaw_1.png", {735, 251}, 4, {{{2, 3}}}, item::Dip);

  setupPans(k);
  const std::vector<Spot> spots = {{607, 168}, {597, 260, 0.89f}, {597, 344, 0.8f}};
  // Three parts are tagged cutlet, as many as there are pieces in a pan, and a full portion needs
  // all three. Pictures 2 and 7 have no tag and belong to the plate whatever is served on it.
  for (Piece* plate : k.row({CutletPlate, 3}, "RZ1T16_CutletPlate_1.png", spots, {.z = 9, .item = item::CutletPlate}))
    parts(plate, {{2},
                  {3, asparagus},
                  {.files = 4, .tag = cutlet, .anchor = {0.51f, 0.68f}},
                  {.files = 5, .tag = cutlet, .anchor = {0.3f, 0.64f}},
                  {.files = 6, .tag = cutlet, .anchor = {0.71f, 0.56f}},
                  {7},
                  {.files = 8, .tag = rice, .anchor = {0.29f, 0.45f}},
                  {.files = 9, .tag = dip, .anchor = {0.65f, 0.38f}}});
}

}  // namespace truck16
