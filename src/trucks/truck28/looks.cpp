/*
 * Animates the truck's machines at work and the skewer as it lands on a plate. Each function finds
 * its parts by the tags set in the layout, so a tag missing there breaks the animation here. The
 * oven and the sandwich machine share the closing of the door, and bake() drives their food and
 * the rice over the cooking time.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck28/fish.h"

namespace truck28 {

// The time is left unnamed because the movement repeats and does not depend on how long the coffee
// takes.
void brew(Kitchen&, Piece* maker, float) {
  for (Piece* top : partsOf(maker, Top)) {
    pulse(top, -0.025f, 0.08f);
    rock(top, 0.7f, 0.08f);
  }
  // Both switch parts have to change together, or the maker would show two switches or none.
  findPart(maker, SwitchOn)->visible = true;
  findPart(maker, SwitchOff)->visible = false;
}

// Works for any piece with both an Ajar and a Shut part. The waits are equal so that one picture
// replaces the other at the same moment, with no gap or overlap.
static void closeLater(Piece* oven) {
  findPart(oven, Ajar)->run(sequence(wait(0.2f), hide()));
  findPart(oven, Shut)->run(sequence(wait(0.2f), show()));
}

void toast(Kitchen&, Piece* machine, float seconds) {
  closeLater(machine);
  bake(findPart(machine, Raw), seconds);
  pulse(machine, -0.025f, 0.08f);
}

void bakeCupcakes(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  closeLater(oven);
  bake(findPart(oven, Raw), seconds);
  Piece* embers = findPart(oven, Embers);
  embers->visible = true;
  // The lower bound of 90 keeps the embers glowing at their dimmest, and the pulse below uses the
  // same 0.4 to stay in step.
  flicker(embers, 90, 255, 0.4f, 0.4f);
  pulse(embers, -0.05f, 0.4f);
}

void grillFish(Kitchen&, Piece* grill, float seconds) {
  Piece* fish = findPart(grill, Raw);
  popIn()(fish, 0);
  // The wait lets the fish pop in before it starts to pulse, as both change its scale. The pointer
  // is captured by value because the call runs after this function has returned.
  fish->run(sequence(wait(0.3f), call([fish] { pulse(fish, 0.03f, 0.2f); })));
  // Raw fish fades over the last 30 percent: with 10 seconds, from 7 to 10.
  fish->run(sequence(wait(0.7f * seconds), fadeOut(0.3f * seconds)));
}

// The lid slides aside while the rice boils.
void boilRice(Kitchen&, Piece* maker, float seconds) {
  TapEffect(maker);
  Piece *lid = findPart(maker, Lid), *grains = findPart(maker, Raw);
  // These steps take 0.3 seconds in total however long the rice boils.
  lid->run(sequence(wait(0.1f), moveTo(0.1f, {-10, 0}), rotateTo(0.1f, -15)));
  bake(grains, seconds);
  loop(grains, "RZ1T24_Fish_RiceMaker2_%d.png", 1, 16, 0.05f);
  // The cooked rice is a part of the raw piece, not of the maker, so it is looked up there. Both
  // loops run at the same pace to keep the grains in step.
  loop(findPart(grains, Cooked), "RZ1T24_Fish_RiceMaker3_%d.png", 1, 16, 0.05f);
}

void laySkewer(Piece* skewer, int nth) {
  if (skewer->name != Shadow) return leapIn(35, 0.12f)(skewer, nth);
  // The shadow must be invisible before the wait, or it would show before the skewer has leapt in.
  // It ignores nth.
  skewer->opacity = 0;
  skewer->run(sequence(wait(0.12f), fadeIn(0.5f)));
}

}  // namespace truck28
