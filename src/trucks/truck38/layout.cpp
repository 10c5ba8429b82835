/*
 * Places the scenery and all stations except the fryer: punch, pastry, rice with its toppings, lau
 * lau and fish. A typical setup function creates a station, gives it a progress ring, and adds
 * parts whose tags tell the rest of the program what they stand for. Many of those parts start
 * hidden, scaled to 0 or out of place, and the functions in looks.cpp find them by tag and bring
 * them in. Tags, start positions and start angles here therefore have to match what looks.cpp
 * expects.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck38/corndog.h"

namespace truck38 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T38_MainBg.png");
  for (bool left : {true, false}) {
    // The anchors are the points at which the trees are rooted, given for the left or the right
    // side. They lie near the screen's edge, since the pictures on the left are flipped.
    const Vec2 roots[] = {{left ? 0 : 0.98f, 0.6f}, {left ? 0.1f : 0.92f, 0.58f}, {left ? 0.05f : 0.96f, 0.62f}};
    for (int i = 0; i < 3; ++i) {
      Piece* tree = part(k.playArea, format("RZ1T38_DC_Tree%d.png", i + 1),
                         {.at = {left ? -213.0f : 1092.0f, 225}, .anchor = roots[i]});
      tree->flipX = left;
      // The last argument is 0, 0.07 and 0.14 for the three trees of a side, so they don't all
      // rock alike.
      rock(tree, 1, 0.7f, 0.07f * float(i));
    }
  }
  k.prop("RZ1T38_Base0.png", {568, 320}, 1);
  k.prop("RZ1T38_Base1.png", {568, 320}, 2);
  k.prop("RZ1T38_DC_LObj.png", {-35, 300}, 1);
  k.prop("RZ1T38_DC_RObj.png", {1212, 324}, 1);
}

// ---- chocolate punch

void setupPunch(Kitchen& k) {
  // The tags set on the maker's parts below are the ones that pourPunch works with: Gauge, Tank,
  // Tap, Stream and Jug.
  Piece* maker = k.station(PunchMaker, "RZ1T38_CP_JuiceMaker1.png", {65, 211}, 8);
  k.ring(PunchMaker, {86, 227});
  // The same picture serves as the mask and as the content, so when pourPunch moves the content
  // down, the visible level falls within the tank's outline. Both carry the tag Tank, which is why
  // pourPunch first takes the child Tank and then looks for Tank inside it.
  Node* tank = clipped(maker, "RZ1T38_CP_JuiceMaker2.png", {72, 101}, Tank);
  part(tank, "RZ1T38_CP_JuiceMaker2.png", {.tag = Tank, .hidden = true}, CentreAt);
  // Two pictures share the tag Gauge, so pourPunch goes through the children instead of using
  // findPart, which gives back one part.
  parts(maker, {{{3, 4}, Gauge}, {5}});
  part(maker, "RZ1T38_CP_JuiceMakerGlass1.png", {.at = {115, 5}});
  part(maker, "RZ1T38_CP_JuiceMaker6.png", {.tag = Tap});
  Node* jug = clipped(maker, "RZ1T38_CP_JuiceMakerGlass2.png", {143, 46}, Jug);
  // The punch in the jug starts 40 below its final position and hidden. pourPunch moves it to
  // zero, which makes it seem to rise behind the mask.
  part(jug, "RZ1T38_CP_JuiceMakerGlass2.png", {.tag = Jug, .at = {16, -40}, .hidden = true}, CentreAt);
  // A scale of 0 keeps the stream out of sight until pourPunch scales it up, and the anchor at y 1
  // lets it grow from that end.
  part(maker, "RZ1T38_CP_JuicePour.png", {.tag = Stream, .at = {134, 22}, .anchor = {0.1f, 1}})->scale = 0;
  part(maker, "RZ1T38_CP_JuiceMakerGlass3.png", {.at = {115, 5}, .z = 2});

  const std::vector<Spot> spots = {{106, 234}, {149, 280}, {189, 318}};
  // The glasses take the row of the machine, CoffeeMachine, and not CoffeeGlass. The places for
  // pastry, fried fish and the fryer's dishes are likewise tied to the machine that fills them.
  // The tag punch marks the pictures that make up a full glass; 2 and 9 belong to the glass
  // itself.
  for (Piece* glass :
       k.row({Glass, 3}, "RZ1T38_CP_Glass1.png", spots, {.z = 7, .item = item::CoffeeMachine, .anchor = {0.7f, 0.25f}}))
    parts(glass, {{2},
                  {.files = {3, 6}, .tag = punch, .anchor = {0.7f, 0.35f}, .name = Grows},
                  {.files = 7, .tag = punch, .anchor = {0.7f, 0.35f}},
                  {.files = 8, .tag = punch, .anchor = {0.7f, 0.35f}, .name = Grows},
                  {9}});
}

// ---- pastry

void setupPastry(Kitchen& k) {
  k.prop("RZ1T38_Pastry_PanStove.png", {1033, -9}, 3);
  Piece* oven = k.station(PastryOven, "RZ1T38_Pastry_Oven1.png", {1067, 44}, 3);
  k.ring(PastryOven, {993, 37});
  // The cooked picture is a child of the raw one, and its offset cancels the parent's: 12 - 12 and
  // 59 - 59 give 0, so it lines up with the oven's own corner. If one offset changes, the other
  // has to change with it.
  Piece* dough = part(oven, "RZ1T38_Pastry_Oven2.png", {.tag = Raw, .at = {12, 59}});
  part(dough, "RZ1T38_Pastry_Oven3.png", {.tag = Cooked, .at = {-12, -59}});
  effect(oven, "CMNSteam.plist", oven->size().centre() + Vec2{0, 20}, Steam);
  part(oven, "RZ1T38_Pastry_Oven4.png");

  // The bowl and the stream of batter are stations of their own that stay invisible until
  // bakePastry shows them over the oven. bakePastry fetches both by id, so they must exist before
  // the first pastry is baked.
  Piece* bowl = k.station(PastryBowl, "RZ1T38_Pastry_Bowl1.png", {1125, 138}, 10);
  part(bowl, "RZ1T38_Pastry_Bowl2.png", {.tag = Batter, .at = {13, 27}});
  part(bowl, "RZ1T38_Pastry_Bowl3.png");
  bowl->visible = false;
  Piece* pour = k.station(PastryPour, "RZ1T38_Pastry_Pour0.png", {1060, 121}, 10, {0.7f, 0.85f});
  pour->visible = false;

  const std::vector<Spot> spots = {{1022, 180}, {975, 263, 0.9f}, {930, 337, 0.8f}};
  // Pictures 3 and 4 together are the pastry on a plate, so both need the tag.
  for (Piece* plate : k.row({PastryPlate, 3}, "RZ1T38_Pastry_Plate1.png", spots, {.z = 9, .item = item::PastryPan}))
    parts(plate, {{2}, {3, pastry}, {.files = 4, .tag = pastry, .anchor = {0.4f, 0.3f}, .name = Wobbles}});
}

// ---- rice, toppings and the plate for them

void setupRice(Kitchen& k) {
  // The stored rice is three pictures under storedRice, a tag apart from rice, which stands for
  // the portion on the combo plate. The store goes by the Cooker row, not RiceStorage.
  k.source(RiceStore, "RZ1T38_MF_RiceStorage0.png", {374, 222}, 10,
           {{.files = {1, 2}, .tag = storedRice, .z = 0}, {3, storedRice}}, item::Cooker);

  Piece* cooker = k.station(RiceCooker, "RZ1T38_MF_Cooker0.png", {366, -60}, 10, {0.5f, 0.1f});
  k.ring(RiceCooker, {312, 32});
  steady(cooker, "RZ1T38_MF_WaterlAnim%d.png", 15, {8, 87}, CornerOnCorner, 1);
  // As with the pastry, the child's offset of -8 and -87 undoes the parent's 8 and 87, so raw and
  // cooked rice cover the same area.
  Piece* grains = part(cooker, "RZ1T38_MF_Cooker2.png", {.tag = Raw, .at = {8, 87}});
  part(grains, "RZ1T38_MF_Cooker3.png", {.tag = Cooked, .at = {-8, -87}});
  effect(cooker, "CMNSteam.plist", cooker->size().centre() + Vec2{0, 20}, Steam, 1.3f);
  // Rice and foam wait hidden for cookRice, which fades them in at different times.
  parts(cooker, {{.files = 4, .tag = Rice, .hidden = true}, {.files = 5, .tag = Foam, .hidden = true}, {6}});
  // The spoon rests outside the pot at an angle of 60. cookRice moves it to zero and angle 0, and
  // at the end turns it back to a fixed 60, so that number has to be the same in both places.
  part(cooker, "RZ1T38_MF_Cooker7.png",
       {.tag = Spoon, .at = {46, 11}, .anchor = {0.4f, 0.9f}, .turn = 60, .hidden = true});
  k.needs(cooker, item::Cooker);

  // Avocado and mayonnaise depend on their own rows, which table() opens at levels 14 and 21.
  k.source(Avocado, "RZ1T38_MF_Avocado1.png", {254, 178}, 2, {{{2, 5}}, {.files = {6, 7}, .name = Still}, {{8, 9}}},
           item::Avocado);
  k.needs(k.station(Mayonnaise, "RZ1T38_MF_Mayonnaise1.png", {367, 125}, 2), item::Mayonnaise);

  // One plate holds the pictures for all the combinations, and a food appears through the tag its
  // pictures share: fish takes 3 to 5, rice 6 to 8, avocado 10 to 12. The dishes in table() use
  // rice or fish as a base but not both. Picture 13 has no tag and belongs to the plate.
  parts(k.station(ComboPlate, "RZ1T38_MF_ComboPlate1.png", {462, 317}, 8),
        {{.files = 2, .tag = lauLau, .anchor = {0.25f, 0.75f}},
         {.files = 3, .tag = fish, .name = Grows},
         {.files = 4, .tag = fish, .anchor = {0.8f, 0.5f}},
         {.files = 5, .tag = fish, .name = Grows},
         {.files = 6, .tag = rice, .name = Grows},
         {{7, 8}, rice},
         {.files = 9, .tag = mayonnaise, .anchor = {0.4f, 0.4f}},
         {.files = 10, .tag = avocado, .name = Grows},
         {{11, 12}, avocado},
         {13}});
}

// ---- lau lau

void setupLauLau(Kitchen& k) {
  // Works like the rice store: the three pictures share storedLauLau, and the store goes by the
  // row of the machine it serves, the Griller.
  k.source(LauLauStore, "RZ1T38_MF_LauStorage0.png", {522, 191}, 10,
           {{.files = {1, 2}, .tag = storedLauLau, .z = 0}, {3, storedLauLau}}, item::Griller);

  Piece* griller = k.station(Griller, "RZ1T38_MF_Griller0.png", {509, 2}, 10);
  k.ring(Griller, {561, 33});
  part(griller, "RZ1T38_MF_Griller1.png");
  // The glow stays hidden until grill makes it visible and lets it flicker.
  part(griller, "RZ1T38_MF_GrillerPart.png", {.tag = Glow, .hidden = true});
  parts(griller, {{{2, 3}}});
  // The three pictures are the raw, cooked and burnt states in that order; grill later picks out
  // the first as Raw.
  food(griller, {"RZ1T38_MF_Griller4.png", "RZ1T38_MF_Griller5.png", "RZ1T38_MF_Griller6.png"}, {.at = {28, 133}});
  // The fire is clipped to the shape of the glowing part, so flames don't show beyond it.
  Node* coals = clipped(griller, "RZ1T38_MF_GrillerPart.png", griller->size().centre(), Fire);
  effect(coals, "RZ1T17_GHGrillFire.plist", {14, 44}, Fire);
  steamAndSmoke(griller, {93, 142});
  k.needs(griller, item::Griller);
}

// ---- fish

void setupFish(Kitchen& k) {
  // Unlike the oven and the cooker, the pan sets up its raw, cooked and burnt fish through food(),
  // and fryFish then moves the part tagged Raw.
  Piece* pan = k.station(FishPan, "RZ1T38_Fish_Pan1.png", {157, -2}, 3, {0.25f, 0.3f});
  k.ring(FishPan, {138, 33});
  steady(pan, "RZ1T38_Fish_PanOIl%d.png", 10, {33, 62}, CornerOnCorner, 1);
  food(pan, {"RZ1T38_Fish_Pan3.png", "RZ1T38_Fish_Pan4.png", "RZ1T38_Fish_Pan5.png"});
  steamAndSmoke(pan, pan->size().centre() + Vec2{0, 20}, 0.8f);

  // The tray of raw fish has no food tags and no item row, in contrast to the rice and lau lau
  // stores.
  k.source(FishTray, "RZ1T38_MF_FishRaw1.png", {64, 42}, 2,
           {{.files = 2, .name = Still}, {{3, 4}}, {.files = 5, .name = Still}, {6}, {.files = 7, .name = Still}});

  // Fried fish waits here under the tag friedFish. On the combo plate it is fish, so the two must
  // not be swapped.
  const std::vector<Spot> spots = {{281, 270}, {295, 304, 0.95f}, {309, 336, 0.9f}};
  for (Piece* place : k.row({FishPlace, 3}, "RZ1T38_Fish_Storage1.png", spots, {.z = 7, .item = item::FishPan}))
    parts(place, {{.files = 2, .tag = friedFish, .anchor = {0.1f, 0.5f}}, {3}});
}

}  // namespace truck38
