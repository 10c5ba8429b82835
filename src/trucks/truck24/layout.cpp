/*
 * Builds the picture of truck 24's kitchen: the backdrop, then one setup function for each of the
 * four kinds of food. Pieces that come in threes are made as a row from a list of spots, and their
 * index ties them to their rings, locks and partners. The tags given to the parts here are the
 * ones looks.cpp searches for when it animates a piece, so tags and nesting must change in both
 * files together. Parts are added from back to front.
 */
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck24/baati.h"

namespace truck24 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T24_BG.png");
  // The number of the base picture is also its z, so Base1 lies at 1 and Base2 above it at 2.
  for (int i : {1, 2}) k.prop(format("RZ1T24_Base%d.png", i), {568, 320}, i);
  for (bool mirrored : {false, true}) {
    // The two lights stand 626 to either side of x 568, the middle of the base pictures: 568 - 626
    // = -58 and 568 + 626 = 1194. Moving one means moving the other by as much.
    Piece* light = k.prop("RZ1T24_LDLight_1.png", {mirrored ? 1194.0f : -58.0f, 571}, 1);
    light->flipX = mirrored;
    loop(light, "RZ1T24_LDLight_%d.png", 1, 2, 0.15f);
  }
}

// ---- dal baati

// One stand for all grills, with a fire in each of its three hearths.
static void lightGrill(Kitchen& k) {
  // Listed from the far hearth to the near one, which is the reverse of the grills: fires[0]
  // belongs to the grill with index 2. The scale shrinks with distance, and the nearest keeps the
  // default.
  const Spot fires[] = {{930, 311, 0.8f}, {974, 235, 0.9f}, {1017, 150}};
  for (int i = 1; i <= 10; ++i) {
    Piece* base = k.prop(format("RZ1T24_Dalbaati_GrillerBase%d.png", i), {1009, 236}, 4);
    // Only pictures 2, 5 and 8 hold a fire, and whole division turns them into 0, 1 and 2, the
    // indexes of fires. Another number of pictures or hearths needs a new rule here, or fires is
    // read past its end.
    if (i % 3 != 2) continue;
    const Spot& fire = fires[i / 3];
    // Made inside the loop at the z of the stand, so that a fire comes after its own base picture
    // and before the next one.
    effect(k.playArea, "RZ1T24_GrillFire.plist", {fire.x, fire.y}, Steady, fire.scale, 4)->restart();
    flicker(base, 200, 255, 0.25f, 0.5f);
  }
}

static void setupGrills(Kitchen& k) {
  // Higher on the screen is farther away, so the scale falls from 1 to 0.9 and 0.8. The rings
  // below are listed in the same order.
  const std::vector<Spot> places = {{1022, 166}, {974, 250, 0.9f}, {930, 327, 0.8f}};
  k.rings(Grill, {{1076, 205}, {1032, 285}, {985, 366}});
  for (Piece* grill : k.row({Grill, 3}, "RZ1T24_Dalbaati_Griller1.png", places, {.z = 9, .item = item::Grill})) {
    const int i = grill->index;
    // A grill not yet owned gets a lock picture made for its index. The z of 9 - i gives 9, 8 and
    // 7, so a near lock covers a farther one.
    if (!grill->owned()) k.prop(format("RZ1T24_Dalbaati_GrillerLock%d.png", i), {1009, 236}, 9 - i);
    // One round makes one baati, four to a grill. Its three pictures lie four files apart: the
    // first baati takes 2, 6 and 10, the last 5, 9 and 13. This is why grillBaati has several raw
    // parts to go through.
    for (int file = 2; file <= 5; ++file) {
      food(grill, {format("RZ1T24_Dalbaati_Griller%d.png", file), format("RZ1T24_Dalbaati_Griller%d.png", file + 4),
                   format("RZ1T24_Dalbaati_Griller%d.png", file + 8)});
    }
    steamAndSmoke(grill, grill->size().centre(), 0.8f);
  }
}

void setupBaati(Kitchen& k) {
  lightGrill(k);
  setupGrills(k);
  const std::vector<Spot> spots = {{710, 173}, {721, 278, 0.9f}, {630, 346, 0.8f}};
  // The shadow carries the tag baati so that it comes with the food, and its name lets layBaati
  // tell it from the real baatis. The dal is listed between the first baati and the other two, so
  // it lies over one and under the others.
  for (Piece* plate :
       k.row({BaatiPlate, 3}, "RZ1T24_Dalbaati_Plate1.png", spots, {.z = 9, .item = item::DalBaatiPlate}))
    parts(plate, {{.files = 2, .tag = baati, .name = Shadow},
                  {.files = 3, .tag = baati, .anchor = {0.35f, 0.68f}},
                  {.files = {4, 6}, .tag = dal, .anchor = {0.6f, 0.5f}},
                  {.files = 7, .tag = baati, .anchor = {0.22f, 0.46f}},
                  {.files = 8, .tag = baati, .anchor = {0.38f, 0.35f}},
                  {.files = 9, .tag = chili, .anchor = {0.75f, 0.25f}}});

  k.source(Baati, "RZ1T24_Dalbaati_Raw1.png", {1061, 56}, 10, {{{2, 3}}, {.files = 4, .name = Still}, {5}});
  k.source(Chili, "RZ1T24_Dalbaati_RedChili1.png", {857, 229}, 10,
           {{.files = 2, .name = Still}, {{3, 6}}, {.files = 7, .name = Still}}, item::RedChili);
  Piece* pot = k.station(Dal, "RZ1T24_Dalbaati_Dal1.png", {817, 305}, 6, {0.5f, 0.2f});
  parts(pot, {{{2, 3}}});
  // A station is made without a table row, so the row is given here. The sources above take theirs
  // as the last argument.
  k.needs(pot, item::Dal);
}

// ---- pakora

static void setupPans(Kitchen& k) {
  const std::vector<Spot> places = {{101, 163}, {154, 256, 0.9f}, {201, 338, 0.8f}};
  k.rings(PakoraPan, {{39, 152}, {98, 258}, {145, 345}});
  for (Piece* pan : k.row({PakoraPan, 3}, "RZ1T24_Pakora_Pan1.png", places, {.z = 7, .item = item::PakoraPan})) {
    const Vec2 middle = pan->size().centre();
    Piece* oil = part(pan, "RZ1T24_Pakora_Pan2.png", {.tag = Steady});
    // Sixteen frames of 0.03 seconds make a round of 0.48 seconds. The oil moves from the start,
    // whether or not anything is frying.
    loop(part(oil, "RZ1T24_Pakora_Pan2_1.png", {.at = {18, 27}}), "RZ1T24_Pakora_Pan2_%d.png", 1, 16, 0.03f);
    // The oil's own picture is the mask, so these small bubbles can't show outside the oil. They
    // are started at once and carry the tag Steady, apart from the froth below that belongs to
    // frying.
    Node* surface = clipped(pan, "RZ1T24_Pakora_Pan2.png", middle, Steady);
    effect(surface, "CMNBubbleMin.plist", {0, 15}, Steady, 0.85f)->restart();

    food(pan, {"RZ1T24_Pakora_Pan3.png", "RZ1T24_Pakora_Pan4.png", "RZ1T24_Pakora_Pan5.png"});
    part(pan, "RZ1T24_Pakora_Pan6.png");
    steamAndSmoke(pan, {79, 79}, 0.8f);
    // Added after the food, so the froth covers the pakoras. Its effects are not started here:
    // fryPakora sets them off through the tag Bubbles.
    Node* froth = clipped(pan, "RZ1T24_Pakora_PanCliperIMG.png", middle + Vec2{0, 10}, Bubbles);
    for (const char* bubbles : {"CMNBubbleMin.plist", "CMNBubbleMax.plist"}) effect(froth, bubbles, {}, Bubbles, 0.8f);
  }
}

void setupPakora(Kitchen& k) {
  setupPans(k);
  const std::vector<Spot> spots = {{424, 176}, {411, 273, 0.9f}, {487, 334, 0.8f}};
  // Green sauce is listed before red, so on a plate with both the red one lies on top, whichever
  // was added first.
  for (Piece* plate : k.row({PakoraPlate, 3}, "RZ1T24_Pakora_Plate1.png", spots, {.z = 9, .item = item::PakoraPlate}))
    parts(plate, {{2, pakora},
                  {.files = {3, 5}, .tag = greenSauce, .anchor = {0.8f, 0.45f}},
                  {.files = {6, 8}, .tag = redSauce, .anchor = {0.5f, 0.18f}}});

  Piece* green = k.station(GreenSauce, "RZ1T24_Pakora_GreenSauce1.png", {306, 324}, 7);
  // The drip hangs inside the second picture, not directly on the bowl. dripSauce goes the same
  // way, first to the part tagged Fixed and then to Drip, so this nesting must stay.
  part(part(green, "RZ1T24_Pakora_GreenSauce2.png"), "RZ1T24_Pakora_GreenSauce3_1.png", {.tag = Drip, .at = {10, 8}});
  k.needs(green, item::GreenSauce);
  k.source(RedSauce, "RZ1T24_Pakora_RedSauce1.png", {273, 226}, 7, {{{2, 3}}}, item::RedSauce);
  k.source(Pakora, "RZ1T24_Pakora_Raw1.png", {244, 79}, 1, {{{2, 4}}});
}

// ---- soup

void setupSoup(Kitchen& k) {
  k.prop("RZ1T24_Soup_Stove.png", {559, -14}, 3);
  k.prop("RZ1T24_Soup_PlateStand.png", {566, 234}, 8);
  const std::vector<Spot> places = {{418, 57}, {559, 56}, {699, 59}};
  const std::vector<Vec2> rings = {{364, 31}, {522, 31}, {661, 31}};
  // One small tilt per pot, read by the pot's index, so the list needs as many entries as the row
  // has pots.
  const float turns[] = {0, 2.5f, 8.5f};
  // The pots stand side by side at almost the same height, so they share one z instead of stepping
  // back.
  for (Piece* pot : k.row({SoupPot, 3}, "RZ1T24_Soup_Pan1.png", places, {.z = 10, .item = item::SoupPan, .zStep = 0})) {
    pot->rotation = turns[pot->index];
    // The ring goes to the bowl's id although it is drawn at the pot, because the rules name the
    // bowls as the cooker's slots. Pot 29 has index 1 and so sets the ring of bowl 32.
    k.ring(Bowl + pot->index, rings[pot->index]);
    // Two pictures, the raw soup and the cooked one inside it; boilSoup animates both.
    food(pot, {"RZ1T24_Soup_Pan2.png", "RZ1T24_Soup_Pan3.png"}, {.at = {14, 13}});
    part(pot, "RZ1T24_Soup_Pan4.png");
    effect(pot, "CMNSteam.plist", {43, 46}, Steam, 0.65f);
  }

  const std::vector<Spot> spots = {{588, 223}, {522, 254}, {592, 279}};
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T24_Soup_Bowl1.png", spots, {.z = 12, .item = item::SoupPan}))
    parts(bowl, {{2, soup}, {3}});
}

// ---- orange juice

void setupJuice(Kitchen& k) {
  // The back of the machine, the glasses, its front and the taps are all at z 1 with no step
  // between them. Only the order of these calls layers them, so it must be kept.
  k.prop("RZ1T24_Juice_Machine1.png", {844, 110}, 1);
  const InRow how{.z = 1, .item = item::OrangeJuiceMaker, .zStep = 0};
  const std::vector<Spot> spots = {{803, 77}, {855, 77}, {908, 77}};
  k.rings(Glass, {{811, 131}, {870, 133}, {929, 132}});
  for (Piece* glass : k.row({Glass, 3}, "RZ1T24_Juice_Glass1.png", spots, how)) {
    // The mask and the picture inside it both carry the tag Filling, and pourJuice looks the tag
    // up twice to reach the picture. The mask keeps the juice within the shape of the glass.
    Node* inside = clipped(glass, "RZ1T24_Juice_Glass2.png", glass->size().centre(), Filling);
    // Starts hidden and 40 below the place where pourJuice brings it to rest, so that the juice
    // can rise into view.
    part(inside, "RZ1T24_Juice_Glass2_1.png", {.tag = Filling, .at = {-32, -72}, .hidden = true});
    effect(glass, "RZ1T24_OrangeDrink_Pour.plist", {29, 77}, Stream);
    part(glass, "RZ1T24_Juice_Glass3.png", {.tag = juice});
    effect(glass, "RZ1T24_PrtclJuiceGlassBubble.plist", {23, 26}, Sparkle);
    part(glass, "RZ1T24_Juice_Glass4.png");
  }
  k.prop("RZ1T24_Juice_Machine2.png", {844, 110}, 1);
  // Made in the order of the glasses, since a glass finds its tap by index: glass 26 has index 1
  // and uses tap 23.
  k.row({Tap, 3}, "RZ1T24_Juice_Machine3.png", {{821, 118}, {875, 121}, {930, 122}}, how);
}

}  // namespace truck24
