/*
 * Builds the oven and moves its doors and lights. setupOven() fills each place once with layers
 * for all the toppings, in raw, cooked and burnt form, so baking needs no new pieces. Door, lights
 * and place belong together through the index of the place, which is added to the Door and Light
 * tags. bakeDish() and openOven() both go through turn(), which keeps door, light and sound in
 * step.
 */
#include "core/sound.h"
#include "engine/log.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck11/chicken.h"

// An oven with three places. Each shows the whole dish that was put together on a plate.

namespace truck11 {

static void furnishPlace(Piece* place) {
  // Only the chicken has a picture of its own for cooked. The toppings repeat their raw one and
  // change only when burnt. Rice and beans lie at z 0, under the rest at 1.
  const struct {
    int food, z;
    const char *raw, *cooked, *burnt;
  } layers[] = {
      {chicken, 1, "T11_ChickenPlate2.png", "T11_ChickenInOvenPlate_Ready2.png", "T11_ChickenInOvenPlate_Burn2.png"},
      {dip, 1, "T11_ChickenPlate3.png", "T11_ChickenPlate3.png", "T11_ChickenInOvenPlate_Burn3.png"},
      {rice, 0, "T11_ChickenPlate4.png", "T11_ChickenPlate4.png", "T11_ChickenInOvenPlate_Burn4.png"},
      {fries, 1, "T11_ChickenPlate5_2.png", "T11_ChickenPlate5_2.png", "T11_ChickenInOvenPlate_Burn5.png"},
      {beans, 0, "T11_ChickenPlate10.png", "T11_ChickenPlate10.png", "T11_ChickenInOvenPlate_Burn6.png"},
  };
  part(place, "T11_ChickenPlate1.png", {.z = 3}, CentreOnCentre);
  for (const auto& [food, z, raw, cooked, burnt] : layers) {
    // The cooked and burnt pictures are children of the raw layer, so the food's tag leads to all
    // three forms.
    Piece* layer = part(place, raw, {.tag = food, .z = z}, CentreOnCentre);
    part(layer, cooked, {.tag = Cooked}, CentreOnCentre);
    part(layer, burnt, {.tag = Burnt}, CentreOnCentre);
  }
  steamAndSmoke(place, place->size().centre() - Vec2{0, 10});
}

void setupOven(Kitchen& k) {
  Piece* oven = k.prop("T11_ChickenOven0.png", {980, 193}, 1);
  // These get z 2, 4 and 6. The places go down from 4 in steps of 2, and their lights take the
  // same z and one more. The first place has 4 with lights at 4 and 5, just under 6, and the last
  // has 0 with lights at 0 and 1, just under 2.
  for (int i : {1, 2, 3}) part(oven, format("T11_ChickenOven%d.png", i), {.z = 2 * i}, CentreOnCentre);

  const std::vector<Spot> spots = {{164, 236}, {141, 133, 0.9f}, {120, 42, 0.8f}};
  const Vec2 lights[] = {{175, 195}, {151, 104}, {128, 16}}, doors[] = {{982, 228}, {962, 134}, {941, 44}};
  k.rings(Oven, {{1068, 223}, {1045, 130}, {1020, 40}});
  for (Piece* place :
       k.row({Oven, 3}, "T11_ChickenPlate0.png", spots, {.z = 4, .item = item::ChickenOven, .zStep = -2, .on = oven})) {
    const int i = place->index;
    // Both lights of a place share one tag, so turn() switches them as a pair. The tags are 1 to 3
    // for lights and 4 to 6 for doors. With a fourth place, Light + 3 would equal Door.
    for (int side : {0, 1}) {
      Piece* light = part(oven, side ? "T11_ChickenOven_Light2.png" : "T11_ChickenOven_Light.png",
                          {.tag = Light + i, .at = lights[i], .z = place->z() + side, .hidden = true}, CentreAt);
      light->scale = 0.9f;
      flicker(light, 150, 255, 0.3f, 0.3f);
    }
    // This must read visible before it is cleared below. Otherwise each door would get the locked
    // picture.
    const char* door = place->visible ? "T11_ChickenOven%d_OpenDoor.png" : "T11_ChickenOven%d_CloseDoorLock.png";
    k.prop(format(door, i + 1), doors[i], 3)->tag = Door + i;
    furnishPlace(place);
    place->visible = false;  // there only with a dish on it
  }
}

static void turn(Kitchen& k, const Piece* place, bool closed) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // The door is looked up on the play area, where k.prop put it, but the lights on the oven, which
  // is the parent of the place. The pictures count from 1 and the index from 0, hence the + 1.
  findPart(k.playArea, Door + place->index)
      ->setPicture(
          format(closed ? "T11_ChickenOven%d_CloseDoor.png" : "T11_ChickenOven%d_OpenDoor.png", place->index + 1));
  for (Piece* light : partsOf(place->parent(), Light + place->index)) light->visible = closed;
}

void bakeDish(Kitchen& k, Piece* place, float seconds) {
  const float moment = 0.05f * seconds;
  // The dish grows from a fifth of its size back to the scale of its own place, 0.9 for the second
  // one.
  place->scale = 0.2f;
  place->run(scaleTo(moment, place->homeScale()));
  // The door closes once the dish has grown: with seconds = 6 that is after 0.3. The call runs
  // later, so the kitchen and the place must both still exist then.
  place->run(sequence(wait(moment), call([&k, place] { turn(k, place, true); })));
}

void openOven(Kitchen& k, Piece* place) { turn(k, place, false); }

}  // namespace truck11
