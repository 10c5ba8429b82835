/*
 * Builds everything truck 25 shows: the scenery and the toast, wrap and cake counters, each from a
 * setup function that fills the Kitchen it is given. Stations, rows and sources go in under the
 * ids of wrap.h, and the pictures that change during cooking are hung on them with tags. The
 * animations in looks.cpp find those pictures again by tag, on the same piece or, for the doors of
 * the wrap ovens, in the play area. A tag changed here therefore has to change there too.
 */
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck25/wrap.h"

namespace truck25 {

void scenery(Kitchen& k) {
  k.backdrop("RZ1T25_BG.png");
  for (int i : {0, 1, 2}) k.prop(format("RZ1T25Base%d.png", i), {568, 320}, i + 1);
  k.prop("RZ1T25_LDeco1.png", {-43, 337}, 1);
  k.prop("RZ1T25_RDeco1.png", {1244, 247}, 1);
  k.prop("RZ1T25_RDeco2.png", {1173, 373}, 1);
  k.prop("RZ1T25_RDeco3.png", {1151, 183}, 1);
}

// ---- toast with soup

static void setupSoup(Kitchen& k) {
  const std::vector<Spot> places = {{982, 68}, {1055, 134}, {1004, 221}};
  for (Piece* store :
       k.row({SoupStore, 3}, "RZ1T25_SoupStorage1.png", places, {.z = 9, .item = item::SoupPot, .zStep = 0})) {
    parts(store, {{{2, 9}, storedSoup}});
    // fillStore animates the scale of a bowl and leaves visible alone, so showing the bowl is a
    // separate step.
    store->visible = false;
  }

  Piece* pot = k.station(SoupPot, "RZ1T25_SoupPot1.png", {861, 8}, 13);
  k.ring(SoupPot, {920, 48});
  parts(pot, {{{2, 4}}});
  loop(part(pot, "RZ1T25_SoupPot5.png", {.tag = Steady, .at = {35, 114}}), "RZ1T25_SoupR%d.png", 1, 16, 0.1f);
  // Lies at the same point as the steady soup in the line above and stays hidden until boilSoup
  // gives it frames of its own and makes it appear.
  part(pot, "RZ1T25_SoupPot6.png", {.tag = ReadySoup, .at = {35, 114}, .hidden = true});
  part(pot, "RZ1T25_SoupPot7.png");
  part(pot, "RZ1T25_SoupPot8.png", {.tag = Lid});
  effect(pot, "CMNSteam.plist", {90, 110}, Steam, 0.7f);
  k.needs(pot, item::SoupPot);
}

void setupToast(Kitchen& k) {
  Piece* toaster = k.station(Toaster, "RZ1T25_Toaster1.png", {990, 350}, 5);
  k.ring(Toaster, {1031, 350});
  const Vec2 slots[] = {{0.3f, 0.35f}, {0.5f, 0.28f}};
  for (int i = 0; i < 2; ++i) {
    // Slot 0 takes files 2, 4 and 6 and slot 1 takes 3, 5 and 7, so the two slices share no
    // picture. toastBread later finds the slices by their Raw tag.
    food(toaster,
         {format("RZ1T25_Toaster%d.png", 2 + i), format("RZ1T25_Toaster%d.png", 4 + i),
          format("RZ1T25_Toaster%d.png", 6 + i)},
         {.anchor = slots[i]});
  }
  part(toaster, "RZ1T25_Toaster8.png", {.tag = Lever});
  effect(toaster, "RZ1T25TosterSteam.plist", {78, 63}, Steam);

  setupSoup(k);
  const std::vector<Spot> spots = {{897, 184}, {866, 262, 0.92f}, {844, 339, 0.87f}};
  for (Piece* plate : k.row({ToastPlate, 3}, "RZ1T25_BreadPlate1.png", spots, {.z = 9, .item = item::BreadPlate}))
    parts(plate,
          {{.files = 2, .tag = soup, .anchor = {0.5f, 0}}, {.files = {3, 4}, .tag = toast, .anchor = {0.85f, 0.65f}}});
}

// ---- wrapped chicken

static void setupOvens(Kitchen& k) {
  const std::vector<Spot> places = {{743, 106}, {738, 179}, {736, 251}};
  k.rings(Oven, {{698, 96}, {693, 178}, {687, 252}});
  const Vec2 ovens{727, 207}, inside{15, 0};
  // Bases 1 to 3 take z 4 to 6; the fourth is added after the loop with z 7.
  for (int i : {1, 2, 3}) k.prop(format("RZ1T25OvenBase%d.png", i), ovens, 3 + i);
  for (Piece* oven : k.row({Oven, 3}, "RZ1T25Oven1.png", places, {.z = 4, .item = item::Oven, .zStep = 1})) {
    const int i = oven->index;
    // The row gives all three ovens the first picture, so each one swaps in its own by index:
    // index 2 gets file 3.
    oven->setPicture(format("RZ1T25Oven%d.png", i + 1));
    part(oven, "RZ1T25OvenItemm1.png", {.tag = Tray, .at = inside, .hidden = true});
    // The later pictures hang on this Raw piece and not on the oven, so when bakeWrap shows and
    // grows Raw, the Cooked and Burnt pictures below it are carried along.
    Piece* raw = part(oven, "RZ1T25OvenItemm2.png", {.tag = Raw, .at = inside});
    parts(raw, {{{3, 5}}, {{6, 9}, Cooked}, {{10, 12}, Burnt}});
    part(oven, "RZ1T25OvenLight.png", {.tag = Light, .at = {12, 5}, .hidden = true});
    steamAndSmoke(oven, {75, 20}, 0.8f);

    const bool owned = oven->owned();
    // The door is a child of the play area, so its tag has to tell three doors apart: OvenDoor is
    // 5, which gives 5, 6 and 7. The turn function in looks.cpp finds a door by the same sum. An
    // oven that is not owned still gets its door, only hidden, so the tags stay complete.
    part(k.playArea, format("RZ1T25OvenDoorO%d.png", i + 1),
         {.tag = OvenDoor + i, .at = {places[i].x, places[i].y}, .z = 6 + i, .hidden = !owned}, CentreAt);
    // The lock goes to the point shared by the oven bases, not to the spot of its oven.
    if (!owned) k.prop(format("RZ1T25OvenLock%d.png", i + 1), ovens, 8 + i);
  }
  k.prop("RZ1T25OvenBase4.png", ovens, 7);
}

static void setupToppings(Kitchen& k) {
  Piece* leaves = k.station(Spinach, "RZ1T25_Spinach1.png", {431, 126}, 10);
  part(leaves, "RZ1T25_Spinach2.png");
  // The station call names no item, unlike the Lemon and Sauce sources below, which take theirs as
  // the last argument, so the item is tied on separately.
  k.needs(leaves, item::Spinach);
  k.prop("RZ1T25Table.png", {440, 35}, 6);
  k.source(Lemon, "RZ1T25_Lemon1.png", {438, 231}, 9, {{{2, 8}}}, item::Lemon);
  k.source(Sauce, "RZ1T25_Sauce1.png", {450, 330}, 8, {{{2, 8}}}, item::Sauce);
}

void setupWrap(Kitchen& k) {
  k.source(Chicken, "RZ1T25_WCRaw1.png", {599, 43}, 10, {{{2, 3}}, {.files = 4, .name = Still}, {{5, 10}}});
  setupToppings(k);
  setupOvens(k);
  k.prop("RZ1T25BaseUP.png", {583, 228}, 7);
  const std::vector<Spot> spots = {{585, 160}, {582, 259, 0.9f}, {575, 341, 0.8f}};
  const Vec2 foot{0.5f, 0};
  for (Piece* plate : k.row({WrapPlate, 3}, "RZ1T25_WCPlate1.png", spots, {.z = 9, .item = item::ChickenPlate}))
    parts(plate, {{.files = {2, 18}, .tag = spinach, .anchor = foot},
                  {.files = {19, 21}, .tag = wrap, .anchor = foot},
                  {.files = {23, 25}, .tag = lemon, .anchor = foot},
                  {.files = 26, .tag = sauce, .anchor = foot}});
}

// ---- cake and khachapuri

static void setupCakeOven(Kitchen& k) {
  Piece* oven = k.station(CakeOven, "RZ1T25_CakeOven1.png", {291, 67}, 2);
  k.ring(CakeOven, {341, 84});
  parts(oven, {{2, rawCake}, {3, rawCake}, {6, rawCake}, {7, rawEgg}, {8, rawEgg}});
  // The index follows the order of the list above: rawCake holds files 2, 3 and 6, so [1] is file
  // 3, and rawEgg holds 7 and 8, so [1] is file 8. The cooked pictures 4 and 9 hang on those two.
  // A file added ahead of them would give the cooked picture another parent.
  part(partsOf(oven, rawCake)[1], "RZ1T25_CakeOven4.png", {.tag = Cooked});
  part(partsOf(oven, rawEgg)[1], "RZ1T25_CakeOven9.png", {.tag = Cooked});
  part(oven, "RZ1T25_CakeOven11.png");
  part(oven, "RZ1T25OvenLight.png", {.tag = Light, .at = {51, 12}, .hidden = true});
  steamAndSmoke(oven, {113, 18}, 0.7f);
  // This oven holds both door pictures itself and starts open. bakeCake swaps the two, so one of
  // the pair has to start hidden.
  part(oven, "RZ1T25_CakeOven12.png", {.tag = DoorClosed, .hidden = true});
  part(oven, "RZ1T25_CakeOven13.png", {.tag = DoorOpen});
  k.needs(oven, item::CakeOven);
}

void setupCake(Kitchen& k) {
  k.source(Cake, "RZ1T25_CakeRaw1.png", {110, 125}, 10, {{{2, 5}}});
  k.source(Egg, "RZ1T25_EggRaw1.png", {136, 60}, 2, {{{2, 10}}}, item::EggRaw);
  k.prop("RZ1T25Base3.png", {139, 111}, 2);
  k.source(Strawberry, "RZ1T25_Strawberry1.png", {340, 334}, 4, {{{2, 7}}}, item::Strawberry);

  setupCakeOven(k);
  // The table has no item for cake or egg plates, so both rows go by the cake oven. The egg plates
  // add the raw egg as a second item below.
  const InRow how{.z = 9, .item = item::CakeOven};
  for (Piece* plate : k.row({CakePlate, 2}, "RZ1T25_CakePlate1.png", {{274, 179}, {305, 264, 0.9f}}, how))
    parts(plate, {{.files = 2, .tag = cake, .name = Wobbles},
                  {3, cake},
                  {.files = 4, .tag = strawberry, .anchor = {0.55f, 0.7f}, .name = Grows},
                  {5, strawberry},
                  {.files = 6, .tag = strawberry, .name = Wobbles}});
  for (Piece* plate : k.row({EggPlate, 2}, "RZ1T25_EggPlate1.png", {{156, 228}, {207, 326, 0.9f}}, how)) {
    part(plate, "RZ1T25_EggPlate2.png", {.tag = khachapuri});
    k.needs(plate, item::EggRaw);
  }
}

}  // namespace truck25
