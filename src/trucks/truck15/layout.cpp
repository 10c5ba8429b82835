/*
 * Builds the kitchen of truck 15: the scenery first, then the stations for falooda, barbecue, dip,
 * macarons and biryani. Each station is a base picture with numbered pictures laid on it as parts,
 * and the tags given here are what looks.cpp searches for when it animates them. Stations tied to
 * an item row depend on that item, and some share one row. Positions, scales and rings are kept in
 * parallel lists, so the entries of one row have to stay in the same order.
 */
#include "engine/clip.h"
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck15/biryani.h"

namespace truck15 {

// The three balloon parts bob between y 161 and 136, one second each way. They start 0, 0.3 and
// 0.6 seconds apart, which makes the movement run through them like a wave.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T15_BG.png");
  for (int i : {1, 2}) k.prop(format("RZ1T15_Base%d.png", i), {568, 320}, i);
  const Vec2 up{1046, 161}, down{1046, 136};
  for (int i = 0; i < 3; ++i) {
    Piece* balloon = part(k.playArea, format("RZ1T15_Base_RD_%d.png", i + 1), {.at = up});
    // The wait stands outside forever, so it happens once and the parts keep their distance in
    // time. Inside, it would be added to each round, and the parts would bob at different speeds
    // and drift apart.
    balloon->run(sequence(wait(0.3f * float(i)), forever(sequence(moveTo(1, down), moveTo(1, up)))));
  }
  k.prop("RZ1T15_BaloonUpPart.png", {568, 320}, 1);
}

// ---- falooda

void setupFalooda(Kitchen& k) {
  // Sets up the maker, a second glass that belongs to it, and the row of three glasses for
  // serving. Numbers in the parts lists stand for the picture files that follow the base picture
  // 1, so {2, 4} means files 2 to 4.
  part(k.playArea, "RZ1T15_BaseTable.png", {.at = {42, -166}, .z = 9});
  k.source(FaloodaMaker, "RZ1T15_Juice_Maker1.png", {72, 83}, 10, {{{2, 4}}});
  k.ring(FaloodaMaker, {38, 35});

  // This glass is just for show while the maker pours. It stays hidden until pourFalooda shows it,
  // and putGlassAway puts it back.
  Piece* fills = k.station(MakerGlass, "RZ1T15_Juice_MGlass1.png", {76, -31}, 11);
  fills->ignoreAnchor = true;
  fills->visible = false;
  // Scaling leaves the anchor in place, so with {0.7, 0.3} the drink rises from low in the glass
  // when pourFalooda scales it up from 0.
  parts(fills, {{2}, {.files = 3, .tag = Drink, .anchor = {0.7f, 0.3f}}});
  // Hidden at first because the stream may show only while the maker is tipped; pourFalooda shows
  // and hides it.
  part(fills, "RZ1T15_Juice_PourIMG.png", {.tag = Pour, .at = {25, 52}, .hidden = true});
  part(fills, "RZ1T15_Juice_MGlass4.png");

  const std::vector<Spot> spots = {{98, 205}, {134, 276}, {171, 345}};
  const Vec2 bottom{0.6f, 0.2f};
  // The row hangs on the item of the maker, so upgrading the maker is what brings more glasses.
  // All the pictures from 2 to 17 share the tag falooda and count as one drink. File 16 has an
  // entry of its own because it alone does not grow, and it stays between the others to keep the
  // order of the files.
  for (Piece* glass : k.row({Glass, 3}, "RZ1T15_Juice_Glass1.png", spots, {.z = 9, .item = item::FaloodaMaker}))
    parts(glass, {{.files = {2, 15}, .tag = falooda, .anchor = bottom, .name = Grows},
                  {16, falooda},
                  {.files = 17, .tag = falooda, .anchor = bottom, .name = Grows}});
}

// ---- barbecue

static void setupGrills(Kitchen& k) {
  // The back, the glow, the fire and the front share this point so that the layers fit over each
  // other. Moving the grill means moving this point together with the spots and rings below.
  const Vec2 middle{418, 240};
  k.prop("RZ1T15_BBQ_GrillBack1.png", middle, 4);
  flicker(k.prop("RZ1T15_BBQ_GrillBack2.png", middle, 4), 60, 255, 0.25f, 0.5f);
  // The flames are children of a node clipped to the shape of the glow picture, so they cannot
  // spill over the edge of the grill.
  Node* fire = clipped(k.playArea, "RZ1T15_BBQ_GrillBack2.png", middle);
  fire->setZ(4);
  // These two effects have the prefix RZ1T6, unlike the pictures here, so they are not this
  // truck's own files. Changing them can change the fire elsewhere.
  for (const char* flames : {"RZ1T6_ParticleGrill1.plist", "RZ1T6_ParticleGrill2.plist"}) {
    ParticleSystem* burning = effect(fire, flames, {12, -7}, Steady);
    // The angle is set before the restart, so the fire begins again already turned.
    burning->rotation = 19;
    burning->restart();
  }
  k.prop("RZ1T15_BBQ_GrillBack3.png", middle, 4);

  // The scale falls to 0.9 and 0.8 as y rises from 176 to 331, which makes the grills further back
  // look smaller. The rings on the next line are matched to these spots by order.
  const std::vector<Spot> spots = {{413, 176}, {430, 263, 0.9f}, {443, 331, 0.8f}};
  k.rings(Grill, {{448, 151}, {464, 243}, {477, 319}});
  // One anchor for each of the six pieces of meat, read as middles[i] in the loop below. The list
  // must not be shorter than that loop, since the index is not checked.
  const std::vector<Vec2> middles = {{0.5f, 0.5f},   {0.5f, 0.5f}, {0.75f, 0.75f},
                                     {0.55f, 0.55f}, {0.4f, 0.4f}, {0.18f, 0.24f}};
  for (Piece* grill : k.row({Grill, 3}, "RZ1T15_BBQ_Grill1.png", spots, {.z = 9, .item = item::Griller})) {
    // A grill not yet bought is invisible, and anything attached to it would be invisible too. The
    // lock is therefore a separate picture in the kitchen that copies the position, depth and
    // scale of the grill.
    if (!grill->visible) k.prop("RZ1T15_BBQ_GrillLock.png", grill->position, grill->z())->scale = grill->scale;
    // Each piece of meat has three pictures, one per state, and the files are grouped by state in
    // sixes. Piece 0 uses files 2, 8 and 14, and piece 5 uses 7, 13 and 19.
    for (int i = 0; i < 6; ++i) {
      food(grill,
           {format("RZ1T15_BBQ_Grill%d.png", 2 + i), format("RZ1T15_BBQ_Grill%d.png", 8 + i),
            format("RZ1T15_BBQ_Grill%d.png", 14 + i)},
           {.anchor = middles[i]});
    }
    steamAndSmoke(grill, {63, 38}, 0.9f);
  }
}

void setupBarbecue(Kitchen& k) {
  setupGrills(k);
  const std::vector<Spot> spots = {{560, 171}, {564, 259, 0.9f}, {568, 338, 0.8f}};
  // Meat, dip and onion have separate tags, so a plate can show the plain dish or either of the
  // two built up from it. The meat has six pictures, files 2 to 7, one for each piece on a grill.
  for (Piece* plate : k.row({MeatPlate, 3}, "RZ1T15_BBQ_Plate1.png", spots, {.z = 9, .item = item::BBQPlate}))
    parts(plate, {{.files = {2, 7}, .tag = meat, .anchor = {0.45f, 0.5f}},
                  {.files = {8, 10}, .tag = dip, .anchor = {0.8f, 0.6f}},
                  {{11, 14}, onion}});

  k.source(Meat, "RZ1T15_BBQ_Raw1.png", {327, 37}, 1, {{{2, 17}}, {.files = 18, .name = Still}});
  k.source(Onion, "RZ1T15_BBQ_Onion1.png", {511, 57}, 10,
           {{.files = 2, .name = Still}, {{3, 7}}, {.files = 8, .name = Still}}, item::Onion);
}

// The tray and the maker both depend on item::DipPot, so one upgrade governs the two and they
// cannot get out of step.
void setupDip(Kitchen& k) {
  k.source(DipTray, "RZ1T15_BBQ_DipPlate1.png", {694, 33}, 13, {{{2, 4}, storedDip}}, item::DipPot);
  Piece* maker = k.station(DipMaker, "RZ1T15_BBQ_DipMaker1.png", {893, 62}, 10);
  k.ring(DipMaker, {932, 33});
  // The part starts with frame 1, and the loop then runs through 16 frames of 0.1 seconds, a round
  // of 1.6 seconds.
  loop(part(maker, "RZ1T15_BBQ_DipMaker2_1.png", {.tag = Steady, .at = {3, 12}}), "RZ1T15_BBQ_DipMaker2_%d.png", 1, 16,
       0.1f);
  part(maker, "RZ1T15_BBQ_DipMaker2.png");
  k.needs(maker, item::DipPot);
}

// ---- macarons

void setupMacarons(Kitchen& k) {
  // Three trays that differ only in the values of this list. The number is the one in the file
  // names, where raspberry is 1, and follows neither the station numbers nor the item rows.
  const struct {
    int id, item, number;
    Vec2 at;
  } trays[] = {{Raspberry, item::RaspberryMacaron, 1, {278, 256}},
               {Choco, item::ChocolateMacaron, 2, {261, 207}},
               {French, item::FrenchMacaron, 3, {241, 154}}};
  // Inside the loop, item is the row number taken from the list and no longer the namespace.
  for (const auto& [id, item, number, at] : trays) {
    // The name is filled in two steps. The first format puts in the tray, and "%d.png" is joined
    // on afterwards so that its %d is left for the picture number: raspberry gives
    // RZ1T15_Macaron_1_%d.png, then RZ1T15_Macaron_1_1.png. Written inside the first format, that
    // %d would ask for an argument that is not passed.
    const std::string pictures = format("RZ1T15_Macaron_%d_", number) + "%d.png";
    Piece* tray = k.station(id, format(pictures.c_str(), 1), at, 9);
    parts(tray, pictures, {{.files = 2, .name = Still}, {{3, 5}}, {.files = 6, .name = Still}});
    k.needs(tray, item);
  }
  // One plate serves all the macaron dishes. With a tag for each flavour it can show any of the
  // seven mixes in the table, from one macaron to all three.
  parts(k.station(MacaronPlate, "RZ1T15_Macaron_Plate1.png", {302, 325}, 8),
        {{.files = 2, .tag = raspberry, .anchor = {0.25f, 0.6f}},
         {.files = 3, .tag = choco, .anchor = {0.75f, 0.6f}},
         {.files = 4, .tag = french, .anchor = {0.47f, 0.35f}}});
}

// ---- biryani

static void setupPots(Kitchen& k) {
  const std::vector<Spot> spots = {{1042, 143}, {997, 225, 0.9f}, {960, 302, 0.8f}};
  k.rings(Pot, {{1085, 231}, {1043, 312}, {1001, 390}});
  // Where the water and the rice lie within the pot. Both use it, so they stay together if it is
  // changed.
  const Vec2 surface{18, 38};
  for (Piece* pot : k.row({Pot, 3}, "RZ1T15_Biryani_Maker1.png", spots,
                          {.z = 6, .item = item::BiryaniMaker, .anchor = {0.4f, 0.2f}})) {
    part(pot, "RZ1T15_Biryani_Maker2.png");
    loop(part(pot, "RZ1T15_Biryani_Maker2_2_1.png", {.tag = Steady, .at = surface}), "RZ1T15_Biryani_Maker2_%d.png", 1,
         8, 0.1f);
    // The cooked and burnt pictures are attached to the raw rice and not to the pot, so code that
    // wants them has to go through this part, as boilRice does for Cooked.
    Piece* raw = part(pot, "RZ1T15_Biryani_Maker2_3_1.png", {.tag = Raw, .at = surface});
    part(raw, "RZ1T15_Biryani_Maker2_4_1.png", {.tag = Cooked});
    // The burnt pictures are drawn for the whole pot, so minus surface, {-18, -38}, takes back the
    // {18, 38} they would inherit from the raw rice.
    parts(raw, "RZ1T15_Biryani_Maker%d.png", {{.files = {5, 8}, .tag = Burnt, .at = -surface}});
    steamAndSmoke(pot, {78, 68}, 0.68f);
    part(pot, "RZ1T15_Biryani_Maker9.png");
    // A turn of 40 is the open lid. boilRice shows it and turns it from there to 0, and openPot
    // turns it back to 40 before hiding it, so the angle here and the one in openPot must be the
    // same.
    part(pot, "RZ1T15_Biryani_Maker10.png", {.tag = Lid, .anchor = {0.65f, 0.4f}, .turn = 40, .hidden = true});
  }
}

void setupBiryani(Kitchen& k) {
  setupPots(k);
  const std::vector<Spot> spots = {{730, 168}, {715, 259, 0.9f}, {706, 344, 0.8f}};
  // Rice is listed twice: files 2 and 3 come before the chicken and egg, and file 7 after them.
  // Both entries have the tag rice and so count as one food, while the pictures keep the order of
  // their files.
  for (Piece* plate : k.row({RicePlate, 3}, "RZ1T15_Biryani_Plate1.png", spots, {.z = 12, .item = item::BiryaniPlate}))
    parts(plate, {{{2, 3}, rice},
                  {.files = 4, .tag = chicken, .anchor = {0.55f, 0.55f}},
                  {{5, 6}, egg},
                  {7, rice},
                  {.files = {8, 11}, .tag = curd, .anchor = {0.2f, 0.45f}}});

  k.source(Rice, "RZ1T15_Biryani_Raw1.png", {1040, 49}, 1, {{2}, {.files = 3, .name = Still}, {{4, 5}}}, item::RiceRaw);
  Piece* eggs = k.station(Egg, "RZ1T15_Biryani_Egg1.png", {853, 261}, 7);
  // Only the eggs in files 4 to 6 are Loose and will move; files 2, 3 and 7 stay put.
  parts(eggs, {{{2, 3}}, {{4, 6}, Loose}, {7}});
  // Has to come after the parts are added, because rollEggs looks for the Loose ones on the tray
  // and would find none before.
  rollEggs(k, eggs);
  k.needs(eggs, item::Egg);
  k.source(Chicken, "RZ1T15_Biryani_Chicken1.png", {893, 175}, 8, {{{2, 7}}}, item::Chicken);
  k.source(Curd, "RZ1T15_Biryani_Curd1.png", {839, 345}, 6, {{{2, 5}}}, item::Curd);
}

}  // namespace truck15
