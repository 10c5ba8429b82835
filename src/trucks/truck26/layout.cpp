/*
 * Places the pictures and pieces of truck 26 in the Kitchen: the scenery, and one setup function
 * for each counter. A counter is made of stations, rows of plates or pans, and sources of raw
 * food, each under an id of crab.h, with the pictures that move or change carrying tags. Idle
 * movement such as the simmering oil, the grill fire and the bubbles in the juice is started here.
 * The item given to a row has to match the one listed for it in kitchen.cpp.
 */
#include "engine/chance.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/jug.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck26/crab.h"

namespace truck26 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T26_BG.png");
  for (int i : {1, 2}) k.prop(format("RZ1T26_BasePart%d.png", i), {568, 320}, i);
  Piece* branch = k.prop("RZ1T26_LD1.png", {-36, 381}, 2);
  // One anchor for each of the parts in files 2 to 6 that hang on the branch. The loop counts to a
  // fixed five, so a further part needs both a new hook and a higher count. The random values
  // passed to rock keep the parts from swinging in step.
  const Vec2 hooks[] = {{0.54f, 0.76f}, {0.295f, 0.9f}, {0.755f, 0.89f}, {0.13f, 0.71f}, {0.27f, 0.7f}};
  for (int i = 0; i < 5; ++i)
    rock(part(branch, format("RZ1T26_LD%d.png", i + 2), {.anchor = hooks[i]}), chance::between(3.0f, 10.0f),
         chance::between(0.5f, 1.0f));
  k.prop("RZ1T26_RD.png", {1170, 390}, 2);
}

// ---- noodles

void setupNoodles(Kitchen& k) {
  k.prop("RZ1T26_NoodlesStove.png", {119, 22}, 7);
  Piece* pan = k.station(NoodlePan, "RZ1T26_NoodlesPan1.png", {107, 57}, 7);
  k.ring(NoodlePan, {38, 77});
  const Vec2 middle = pan->size().centre();
  part(pan, "RZ1T26_NoodlesPan2.png");
  // One angle for each of the twelve raw noodle pictures, files 3 to 14: file 3 is turned by 25
  // and file 14 by -20. They share the Raw tag, so they can be handled as one group.
  const float turns[] = {25, 10, 10, 35, 11, 26, -10, 5, 0, -15, -5, -20};
  for (int i = 0; i < 12; ++i)
    part(pan, format("RZ1T26_NoodlesPan%d.png", 3 + i), {.tag = Raw, .anchor = {0.5f, 0}, .z = 2, .turn = turns[i]});
  part(pan, "RZ1T26_NoodlesPan15.png", {.tag = ReadyNoodles, .hidden = true});
  effect(pan, "T26_NoodleSmoke.plist", middle, Froth, 1, 2);
  effect(pan, "CMNSteam.plist", middle, Steam, 0.8f, 2);
  part(pan, "RZ1T26_NoodlesPan17.png", {.tag = Water, .at = {14, 31}, .turn = -20, .hidden = true})->scale = 0.9f;
  part(pan, "RZ1T26_NoodlesPan18.png", {.z = 2});

  const std::vector<Spot> spots = {{94, 158}, {140, 248, 0.9f}, {184, 327, 0.8f}};
  for (Piece* plate : k.row({NoodlePlate, 3}, "RZ1T26_NoodlesPlate1.png", spots, {.z = 6, .item = item::Boiler}))
    parts(plate, {{.files = 2, .tag = noodles, .anchor = {0.5f, 0.6f}},
                  {.files = 3, .tag = noodles, .anchor = {0.5f, 0.6f}, .name = Grows},
                  {.files = 4, .tag = cheese, .anchor = {0.5f, 0.7f}}});

  k.source(Noodles, "RZ1T26_NoodlesRaw1.png", {281, 21}, 7, {{{2, 4}}});
  k.source(Cheese, "RZ1T26_NoodlesCheese1.png", {299, 329}, 3, {{{2, 5}}}, item::Cheese);
}

// ---- crab

static void setupCrabPans(Kitchen& k) {
  const std::vector<Spot> places = {{542, 154}, {545, 250, 0.9f}, {544, 332, 0.8f}};
  k.rings(CrabPan, {{491, 171}, {495, 263}, {501, 343}});
  for (Piece* pan : k.row({CrabPan, 3}, "RZ1T26_CrabPan1.png", places, {.z = 9, .item = item::Crab})) {
    const int i = pan->index;
    // All three locks use one fixed point, and z falls from 8 to 6 as the index rises, so the lock
    // of a lower index lies in front.
    if (!pan->owned()) k.prop(format("RZ1T26_CrabLock%d.png", i + 1), {553, 244}, 8 - i);
    const Vec2 middle = pan->size().centre();
    Piece* oil = part(pan, "RZ1T26_CrabPan2.png", {.tag = Steady, .at = {34, 26}});
    loop(oil, "RZ1T26_CrabPan2_%d.png", 1, 11, 0.03f);
    // The bubbles sit inside a clip cut to the oil picture, so the wider spread set below does not
    // let them show outside the oil.
    ParticleSystem* simmer =
        effect(clipped(oil, "RZ1T26_CrabPan2.png", oil->size().centre()), "RZ1_BubbleMin.plist", {}, Steady);
    simmer->positionVar += Vec2{20, 30};
    simmer->total += 20;
    // Comes after the changes so that the system begins again with the wider spread and the larger
    // total.
    simmer->restart();

    food(pan, {"RZ1T26_CrabPan3.png", "RZ1T26_CrabPan4.png", "RZ1T26_CrabPan5.png"});
    // The clip and the effect inside it both carry the Bubbles tag. Unlike the simmer above, this
    // effect is not restarted here.
    effect(clipped(pan, "RZ1T26_CrabPanClip.png", middle, Bubbles), "CMNBubbleMax.plist", {}, Bubbles)->total += 100;
    steamAndSmoke(pan, middle);
    part(pan, "RZ1T26_CrabPan6.png");
  }
}

void setupCrab(Kitchen& k) {
  setupCrabPans(k);
  const std::vector<Spot> spots = {{388, 162}, {408, 254, 0.9f}, {424, 339, 0.8f}};
  for (Piece* plate : k.row({CrabPlate, 3}, "RZ1T26_CrabPlate1.png", spots, {.z = 9, .item = item::CrabPlate}))
    parts(plate, {{.files = 2, .tag = sauce, .anchor = {0.25f, 0.3f}},
                  {{3, 10}, spinach},
                  {.files = 11, .tag = crab, .anchor = {0.65f, 0.5f}}});

  Piece* tray = k.station(Crab, "RZ1T26_CrabRaw1.png", {493, 20}, 6);
  for (int file = 2; file <= 8; ++file) {
    Piece* piece = part(tray, format("RZ1T26_CrabRaw%d.png", file));
    // Files 2, 3 and 5 twitch, while 4, 6, 7 and 8 keep still. The test goes by file number, so
    // renumbering the pictures changes which ones move.
    if (file < 4 || file == 5) jitter(piece, 0.5f);
  }
  Piece* bowl = k.station(Sauce, "RZ1T26_CrabSauce1.png", {237, 145}, 7);
  part(bowl, "RZ1T26_CrabSauce2.png", {.tag = Swirl, .at = {14, 31}, .name = Still});
  part(bowl, "RZ1T26_CrabSauce3.png", {.tag = Spoon, .name = Still});
  part(bowl, "RZ1T26_CrabSauce4.png", {.name = Still});
  // The bowl is a plain station, so its item is tied on here; Spinach below names its own as the
  // last argument of source.
  k.needs(bowl, item::Sauce);
  k.source(Spinach, "RZ1T26_CrabSpinach1.png", {266, 233}, 5, {{{2, 10}}}, item::Spinach);
}

// ---- krasato

static void setupGrill(Kitchen& k) {
  const Vec2 at{696, 239};
  Piece* grill = k.prop("RZ1T26_KrasatoGrill1.png", at, 3);
  for (int file = 2; file <= 9; ++file) {
    Piece* layer = part(grill, format("RZ1T26_KrasatoGrill%d.png", file));
    // Only file 5 gets past this line. The fire is added to the grill between layers 5 and 6, so
    // moving it out of the loop would change its place among the grill's children.
    if (file != 5) continue;
    flicker(layer, 100, 255, 1, 1);
    ParticleSystem* fire = effect(grill, "Rz1_T8_TikiGrillFire.plist", grill->size().centre(), Steady);
    // These values replace the ones loaded with the effect, where the crab oil adds to its own.
    // The restart has to follow them.
    fire->positionVar = {50, 100};
    fire->total = 200;
    fire->rotation = -15;
    fire->restart();
  }

  const std::vector<Spot> places = {{706, 184}, {694, 264, 0.9f}, {683, 334, 0.8f}};
  k.rings(Tray, {{637, 197}, {634, 276}, {630, 350}});
  for (Piece* tray : k.row({Tray, 3}, "RZ1T26_KrasatoGrill10.png", places, {.z = 6, .item = item::Griller})) {
    const int i = tray->index;
    // The lock goes to the point of the grill, not to that of the tray, so all three share one
    // position and differ in picture and in z, which runs 6, 5, 4.
    if (!tray->owned()) k.prop(format("RZ1T26_KrasatoGrillLock%d.png", i + 1), at, 6 - i);
    food(tray, {"RZ1T26_KrasatoGrill11.png", "RZ1T26_KrasatoGrill12.png", "RZ1T26_KrasatoGrill13.png"},
         {.anchor = {0.1f, 0.5f}});
    steamAndSmoke(tray, tray->size().centre());
  }
}

void setupKrasato(Kitchen& k) {
  setupGrill(k);
  const std::vector<Spot> spots = {{862, 157}, {828, 253, 0.88f}, {795, 337, 0.78f}};
  // Dip covers files 2, 3 and 5, on both sides of the krasato in file 4, so this one food brings
  // in pictures listed before and after the other. Only the first two grow.
  for (Piece* plate : k.row({KrasatoPlate, 3}, "RZ1T26_KrasatoPlate1.png", spots, {.z = 6, .item = item::KrasatoPlate}))
    parts(plate, {{.files = {2, 3}, .tag = dip, .name = Grows}, {4, krasato}, {5, dip}});

  k.source(Krasato, "RZ1T26_KrasatoRaw1.png", {658, 40}, 5, {{{2, 21}}, {.files = 22, .name = Still}, {23}});
  // Files 4 and 6 carry the same Swirl and Spoon tags as the sauce bowl. The numbers do not clash,
  // because stirDip and stirSauce are each handed a single bowl.
  k.source(Dip, "RZ1T26_KrasatoDip1.png", {829, 53}, 7,
           {{2},
            {.files = 3, .name = Still},
            {.files = 4, .tag = Swirl, .at = {78, 40}, .name = Still},
            {.files = 5, .name = Still},
            {.files = 6, .tag = Spoon, .at = {129, 83}, .name = Still},
            {7}},
           item::Dip);
}

// ---- cupcakes

void setupCupcake(Kitchen& k) {
  Piece* oven = k.station(CupcakeOven, "RZ1T26_CupcakeFridge1.png", {972, 45}, 1);
  k.ring(CupcakeOven, {955, 61});
  // The cupcake oven is a Batch cooker and gets two food pictures, where the crab pans and krasato
  // trays, both of kind Pan, get three.
  food(oven, {"RZ1T26_CupcakeFridge2.png", "RZ1T26_CupcakeFridge3.png"});
  effect(oven, "CMNSteam.plist", {87, 71}, Steam, 0.7f);
  part(oven, "RZ1T26_Pastries_Oven_BlueIMG.png", {.tag = Light, .at = {59, 29}, .hidden = true})->scale = 1.2f;
  part(oven, "RZ1T26_CupcakeFridge5.png", {.tag = Door});

  const std::vector<Spot> spots = {{1022, 138}, {1078, 185}, {977, 198}};
  for (Piece* plate : k.row({CupcakePlate, 3}, "RZ1T26_CupcakePlate1.png", spots, {.z = 9, .item = item::Fridge}))
    parts(plate, {{.files = 2, .tag = cupcake, .anchor = {0.5f, 0.1f}, .name = Grows},
                  {.files = 3, .tag = cupcake, .name = Grows},
                  {4, cupcake}});
}

// ---- orange juice

void setupJuice(Kitchen& k) {
  Piece* jug = k.station(Jug, "RZ1T26_OrangeJuiceJug1.png", {987, 244}, 4);
  jug->ignoreAnchor = true;
  k.ring(Jug, {1078, 333});
  part(jug, "RZ1T26_OrangeJuiceJug2.png", {.tag = Inside, .at = {9, 11}});
  for (int file = 3; file <= 6; ++file)
    jitter(part(jug, format("RZ1T26_OrangeJuiceJug%d.png", file), {.tag = Steady}), 2, 2, 0.5f);
  // Clipped to the same picture as Inside, so the bubbles keep to the shape of the juice. The
  // offset of the effect below is measured within this clip, not from the jug.
  Node* juiceInside = clipped(jug, "RZ1T26_OrangeJuiceJug2.png", {50, 71}, Steady);
  effect(juiceInside, "T23_JugBubble.plist", {-27, -58}, Steady)->restart();
  part(jug, "RZ1T26_OrangeJuiceJug7.png");

  const std::vector<Spot> spots = {{949, 263}, {922, 307}, {978, 331}};
  for (Piece* glass : k.row({Glass, 3}, "RZ1T26_OrangeJuiceGlass1.png", spots,
                            {.z = 5, .item = item::JuiceJug, .anchor = {0.4f, 0.2f}})) {
    part(glass, "RZ1T26_OrangeJuiceGlass2.png");
    // Only glass 0, at the first spot, stands under the jug and is set up for pouring; the other
    // two get just their juice pictures.
    if (glass->index == 0)
      putUnderJug(glass, {"RZ1T26_OrangeJuiceGlass3.png"}, "RZ1T26_OrangeJuiceGlassPour.png", {31, 33}, {1, 1});
    // Files 3 to 7 come under juice, and of these only file 3 grows. File 8 has no tag, so it
    // belongs to the glass whether or not there is juice in it.
    parts(glass, {{.files = 3, .tag = juice, .anchor = {0.45f, 0.32f}, .name = Grows}, {{4, 7}, juice}, {8}});
  }
}

}  // namespace truck26
