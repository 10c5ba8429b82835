/*
 * Builds the stage of the truck: swaying balloons behind the base, a soup counter on the left and
 * a salmon counter on the right. Each counter first sets up its cooking place, then its
 * ingredients, then a row of three bowls or plates whose parts are tagged by food. Pictures needed
 * later in cooking, such as the ready soup, the bubbles and the ladle, are created hidden under
 * tags, so that other code can find and show them.
 */
#include "engine/log.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck31/schezler.h"

namespace truck31 {

// Each balloon starts 0.1 seconds after the one before, so the fifth lags by 0.4 and the group
// doesn't lean as one. One sway takes a second.
static void sway(Piece* balloon, int nth) {
  const Action swaying = forever(sequence(skewTo(0.5f, {-3, 0.2f}), skewTo(0.5f, {3, -0.2f})));
  // The endless sway is started by a call after the wait. The lambda copies the pointer and the
  // action, because it runs after this function has returned and references to its locals would
  // dangle.
  balloon->run(sequence(wait(0.1f * float(nth)), call([=] { balloon->run(swaying); })));
}

// The balloons have z 0 and the two base parts 1 and 2, so the balloons stay behind the truck.
void scenery(Kitchen& k) {
  k.backdrop("RZ1T31BG.png");
  for (int i : {1, 2}) k.prop(format("RZ1T31_BasePart%d.png", i), {568, 320}, i);

  const Vec2 left[] = {{-31, 569}, {14, 356}, {57, 384}, {81, 479}, {-26, 461}};
  const Vec2 right[] = {{1079, 582}, {1026, 484}, {1071, 458}, {995, 390}, {1067, 387}};
  // Anchors with height 0 lie on the lower edge, where a balloon is tied. It leans from that
  // point, so its top swings while the knot stays put.
  const Vec2 leftKnots[] = {{0.25f, 0}, {0.4f, 0}, {0.2f, 0}, {0.7f, 0}, {0.1f, 0}};
  const Vec2 rightKnots[] = {{0.7f, 0}, {0.45f, 0}, {0.2f, 0}, {0.25f, 0}, {0.9f, 0}};
  for (int i = 0; i < 5; ++i) {
    const std::string picture = format("RZ1T31_DecBallon%d.png", i + 1);
    Piece* balloon = k.prop(picture, left[i], 0);
    balloon->anchor = leftKnots[i];
    // Mirrors the first, fourth and fifth balloons on the left. The right side reuses the same
    // five pictures unmirrored, so the two sides don't look like copies.
    balloon->flipX = i == 0 || i >= 3;
    sway(balloon, i);
    sway(part(k.playArea, picture, {.at = right[i], .anchor = rightKnots[i], .z = 0}), i);
  }
}

// ---- soup

static void setupPot(Kitchen& k) {
  Piece* pot = k.station(SoupPot, "RZ1T31_SoupRaw1.png", {107, -13}, 8, {0.5f, 0.25f});
  k.ring(SoupPot, {196, 84});
  // Raw and ready soup lie almost on the same spot, with the ready one hidden, so cooking can be
  // shown by switching from one to the other.
  parts(pot,
        {{.files = 2, .tag = Broth, .at = {43, 70}}, {.files = 3, .tag = ReadySoup, .at = {42, 69}, .hidden = true}});
  effect(pot, "CMNSteam.plist", {84, 33}, Steam, 1, 5);
  // Nine hidden bubbles share one tag, so they can be fetched together as a group.
  for (Vec2 at : {Vec2{114, 135}, Vec2{66, 81}, Vec2{78, 130}, Vec2{136, 118}, Vec2{106, 114}, Vec2{57, 105},
                  Vec2{124, 95}, Vec2{96, 83}, Vec2{84, 103}})
    part(pot, "CmnFryBubble1.png", {.tag = Bubble, .at = at, .hidden = true});
  parts(pot, {{{4, 14}, Grapes}, {15}});
  // The ladle is hidden as a whole and carries its contents as parts. The pouring picture is
  // hidden on its own as well, so showing the ladle brings up the full one and not the pouring.
  Piece* ladle = part(pot, "RZ1T31_SoupRaw16.png", {.tag = Ladle, .at = {0, 30}, .hidden = true});
  part(ladle, "RZ1T31_SoupRaw18.png", {.tag = LadleFull, .at = {94, 59}, .anchor = {}});
  part(ladle, "RZ1T31_SoupRaw19.png", {.tag = LadlePour, .at = {95, 35}, .anchor = {0.5f, 1}, .hidden = true});
  part(pot, "RZ1T31_SoupRaw17.png", {.tag = Stirrer});
}

void setupSoup(Kitchen& k) {
  setupPot(k);
  // The board is a separate prop beneath the bread, at the same point and one z lower. It
  // therefore needs its own tie to the Bread item, which the source names for itself.
  Piece* board = k.prop("RZ1T31_SoupBreadRaw1.png", {276, 307}, 3);
  k.needs(board, item::Bread);
  k.source(Bread, "RZ1T31_SoupBreadRaw2.png", {276, 307}, 4,
           {{3}, {.files = 4, .name = Still}, {5}, {.files = 6, .name = Still}, {7}, {.files = 8, .name = Still}},
           item::Bread);
  k.source(Egg, "RZ1T31_SoupEggRaw1.png", {220, 195}, 4, {{2}, {.files = 3, .name = Still}, {{4, 7}}}, item::Egg);

  // The bowls are tied to the soup pot's item. Two pictures share the bread tag and so count as
  // one ingredient.
  const std::vector<Spot> spots = {{87, 169}, {141, 256, 0.9f}, {187, 334, 0.8f}};
  for (Piece* bowl : k.row({Bowl, 3}, "RZ1T31_SoupPlate1.png", spots, {.z = 5, .item = item::SoupPot}))
    parts(bowl, {{2},
                 {.files = 3, .tag = soup, .anchor = {0.55f, 0.62f}},
                 {4},
                 {.files = 5, .tag = bread, .anchor = {0.4f, 0.15f}},
                 {.files = 6, .tag = bread, .anchor = {0.2f, 0.3f}},
                 {7, egg}});
}

// ---- salmon

static void setupGrills(Kitchen& k) {
  const Vec2 middle{887, 18};
  Piece* base = k.prop("RZ1T31_FishGrill1.png", middle, 5);
  part(base, "RZ1T31_FishGrill2.png");
  // The effect's spread, number and angle are set first and restart() comes last, so the fire
  // begins with these values and not with those from its file.
  ParticleSystem* fire = effect(base, "Rz1_T8_TikiGrillFire.plist", {100, 197}, Steady);
  fire->positionVar = {45, 70};
  fire->total = 200;
  fire->rotation = -20;
  fire->restart();
  part(base, "RZ1T31_FishGrill1_1.png");
  part(base, "RZ1T31_FishGrill3.png");

  const std::vector<Spot> spots = {{911, 42}, {891, 93}, {873, 143}};
  k.rings(SalmonGrill, {{828, 30}, {813, 86}, {801, 142}});
  for (Piece* grill : k.row({SalmonGrill, 3}, "RZ1T31_FishGrill4.png", spots, {.z = 7, .item = item::SalmonGrill})) {
    const int i = grill->index;
    // A grill that row() left invisible is locked. It is shown all the same, with a padlock
    // picture on top, and unlike a locked fryer slot in truck 30 it goes on to get its parts and
    // steam. The padlocks get z 7, 6 and 5 from first to third.
    if (!grill->visible) {
      grill->visible = true;  // a locked one shows its padlock
      k.prop(format("RZ1T31_FishGrillLock%d.png", i + 1), middle, 7 - i);
    }
    parts(grill, {{{5, 8}, Raw}});
    // Pictures 5 to 8 all carry the Raw tag, but the cooked and burnt ones hang on just one of
    // them, so they follow that piece when it moves or is hidden.
    Piece* first = findPart(grill, Raw);
    parts(first, "RZ1T31_FishGrill%d.png", {{{9, 12}, Cooked}, {13, Burnt}});
    steamAndSmoke(grill, {84, 33}, 0.9f);
  }
}

void setupSalmon(Kitchen& k) {
  setupGrills(k);
  // The salmon names no item, unlike the fries and the dip, so this source isn't tied to one here.
  k.source(Salmon, "RZ1T31_FishRaw1.png", {1023, 53}, 1, {{{2, 9}}});
  k.source(Fries, "RZ1T31_FishFriesRaw1.png", {814, 323}, 3,
           {{.files = 2, .name = Still}, {{3, 12}}, {.files = 13, .name = Still}}, item::FrenchFries);
  k.source(Dip, "RZ1T31_FishDipRaw1.png", {845, 221}, 4, {{2}, {.files = 3, .name = Still}, {{4, 5}}}, item::Dip);

  // Plates at z 9 lie above the grills at 7. They are tied to an item of their own, SalmonPlate,
  // whereas the soup bowls share the pot's.
  const std::vector<Spot> spots = {{1017, 178}, {971, 260, 0.9f}, {929, 334, 0.8f}};
  for (Piece* plate : k.row({SalmonPlate, 3}, "RZ1T31_FishPlate1.png", spots, {.z = 9, .item = item::SalmonPlate}))
    parts(plate, {{.files = 2, .tag = fries, .name = Grows},
                  {{3, 10}, fries},
                  {.files = 11, .tag = dip, .anchor = {0.2f, 0.4f}},
                  {.files = 12, .tag = salmon, .name = Grows},
                  {{13, 16}, salmon}});
}

}  // namespace truck31
