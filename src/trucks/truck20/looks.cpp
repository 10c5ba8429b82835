/*
 * Animates truck 20's cooking: coffee, pastry, chicken and kebabs, and the lemon sliding onto a
 * plate. The functions find the parts that layout.cpp tagged, set their starting look and start
 * actions that go on after the return, mostly scaled to the cooking time.
 */
#include "core/sound.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck20/chicken.h"

namespace truck20 {

void brew(Kitchen&, Piece* machine, float seconds) {
  pulse(machine, -0.01f, 0.07f);
  findPart(machine, Front)->setPicture("RZ1T20_CF_Machine2_1.png");
  rock(findPart(machine, Lid), 5, 0.1f);
  loop(findPart(machine, RawDrink), "RZ1T20_Coffee_DrinkRaw%d.png", 0, 14, 0.05f);
  Piece* drink = findPart(machine, Drink);
  appear(drink, 0.6f * seconds);
  loop(drink, "RZ1T20_Coffee_DrinkReady%d.png", 0, 7, 0.025f);
}

// It is set by cold: blue light and snow.
void bakePastry(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  turnOven(findPart(oven, Door), "RZ1T20_Pastry_Oven6.png", findPart(oven, Frost), true);
  blow(oven, Snow, true);
  bake(findPart(oven, Raw), seconds);
}

void fryChicken(Kitchen&, Piece* pan, float seconds) {
  Piece *oil = findPart(pan, Splutter), *raw = findPart(pan, Raw);
  oil->visible = true;
  loop(oil, "RZ1T20_CC_ChickenOil%d.png", 0, 15, 0.05f);
  // The raw chicken starts half faded and a little small, then reaches full size and colour just
  // as the time is up.
  raw->opacity = 150;
  raw->scale = 0.9f;
  raw->run(together(scaleTo(seconds, 1), fadeIn(seconds)));
  jitter(raw, 1, 1);
}

void grillKebab(Kitchen& k, Piece* stick, float seconds) {
  // The resting angle differs from stick to stick, so it must be read before the next lines
  // overwrite it.
  const float angle = stick->rotation;
  stick->scale = 1.1f;
  stick->rotation = -10;
  stick->run(together(scaleTo(0.1f * seconds, 1), rotateTo(0.1f * seconds, angle)));
  // Each piece gets its own random strength, so the food doesn't throb in step.
  for (Piece* raw : k.foodIn(stick)) pulse(raw, chance::between(-0.02f, 0.02f), 0.15f);
}

void slideUnder(Piece* slice, int nth) {
  growIn(0.15f, 0.05f)(slice, nth);
  // Only the first slice moves the chicken; otherwise it would hop again for each slice.
  if (nth > 0) return;
  // The last part tagged chicken is the one that leans, so this relies on the order of parts in
  // setupChicken.
  Piece* meat = partsOf(slice->parent(), chicken).back();
  meat->run(together(jumpBy(0.15f, {}, 10), rotateTo(0.15f, -10)));
}

}  // namespace truck20
