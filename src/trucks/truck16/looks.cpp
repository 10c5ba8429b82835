/*
 * Plays the cooking animations of truck 16 on pieces the layout has already built. Each function
 * receives a station, finds its parts by tag and starts actions on them; the actions then run on
 * after the function has returned. Where a function uses its seconds argument, the steps are
 * fractions of it or span all of it, so faster equipment speeds up the whole show. Actions on
 * different parts are kept in step only by using equal waits and durations, so a change to one
 * usually needs the same change in its partners.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck16/tart.h"

namespace truck16 {

// ---- soup

void stirSoup(Kitchen&, Piece* pot) { jitter(findPart(pot, Chestnuts), 1, 2); }

// The chestnuts go under; a ladle comes up full of them and pours back.
void ladleSoup(Kitchen&, Piece* pot, float seconds) {
  // The wait and three moves add up to 0.2 + 3 * 0.264 = 0.992 of the time, so the ladle is gone
  // just before cooking ends. With 5 seconds the wait is 1, each move 1.32 and the end comes at
  // 4.96.
  const float before = 0.2f * seconds, third = 0.264f * seconds;
  // The chestnuts vanish at the same moment as the full ladle is shown, so they seem to have been
  // scooped up.
  findPart(pot, Chestnuts)->run(sequence(wait(before), hide()));
  Piece* ladle = findPart(pot, Ladle);
  // After the wait come three equal steps: rise, tip to 30, then sink and straighten together. The
  // empty braces bring it back to the origin it started from.
  ladle->run(sequence(wait(before), show(), moveTo(third, {0, 50}), rotateTo(third, 30),
                      together(moveTo(third, {}), rotateTo(third, 0)), hide()));
  // Waits through the rise, so the contents shrink exactly while the ladle tips.
  findPart(ladle, LadleFull)->run(sequence(wait(before + third), scaleTo(third, 0)));
  // Turns to -30 during the same step in which its parent turns to 30. The two cancel out all the
  // way, so the stream keeps its direction while the ladle tips.
  findPart(ladle, LadlePour)->run(sequence(wait(before + third), show(), rotateTo(third, -30), hide()));
}

// ---- tarts

void bakeTarts(Kitchen&, Piece* oven, float) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // Picture 7 is on the door from the layout; picture 6 is the other one it is given here.
  turnOven(findPart(oven, Door), "RZ1T16_TartOven_6.png", findPart(oven, Blink), true);
  findPart(oven, Glow)->visible = true;
}

// ---- waffles

// A spoon of batter, then the lid closes.
void bakeWaffle(Kitchen&, Piece* machine, float seconds) {
  // Pouring takes a fifth of the baking time, 1.4 seconds out of 7. The spoon, the liquid, the
  // stream, the batter and the delay before the lid all use this one value.
  const float pouring = 0.2f * seconds;
  Piece* spoon = findPart(machine, Spoon);
  // The slide and the tilt run side by side, so the spoon is visible for exactly the pouring time.
  spoon->run(sequence(show(), together(moveTo(pouring, {55, 57}), rotateTo(pouring, -10)), hide()));
  findPart(spoon, Liquid)->run(scaleTo(pouring, 0.1f));
  findPart(spoon, Pour)->run(scaleTo(pouring, 0.7f));
  Piece* batter = findPart(machine, Raw);
  // Takes as long as the spoon pours, so the batter spreads while the liquid in the spoon runs
  // low.
  grow(batter, pouring, 0.3f);
  // The lid changes only after the pouring. The lambda runs when this function has long returned,
  // so it copies the machine pointer; capturing by reference would leave it dangling.
  machine->run(sequence(wait(pouring), call([=] {
                          findPart(machine, Lid)->setPicture("RZ1T16_WaffleMachine_5.png");
                          pulse(machine, -0.01f, 0.07f);
                        })));
}

void openMachine(Kitchen&, Piece* machine) {
  // Undoes the picture change made in bakeWaffle, so the machine is ready to be filled again.
  findPart(machine, Lid)->setPicture("RZ1T16_WaffleMachine_6.png");
  TapEffect(machine);
}

// ---- cutlets with rice

void boilRice(Kitchen&, Piece* cooker, float seconds) {
  TapEffect(cooker);
  // The last argument stops 0.1 short of the boiling time, 2.9 for 3 seconds. Times of 0.1 or less
  // would make it zero or negative.
  cover(findPart(cooker, Cover), 0, seconds - 0.1f);
  Piece *water = findPart(cooker, Water), *grains = findPart(cooker, Raw), *leaf = findPart(cooker, Leaf);
  loop(water, "RZ1T16_RiceBowl_5_%d.png", 1, 16, 0.1f);
  // Water and raw grains fade over the full time while the leaf appears over the same span, so the
  // change is complete when the rice is done.
  water->run(fadeOut(seconds));
  grains->run(fadeOut(seconds));
  // Looked up through the grains because the layout nests the cooked rice inside them.
  loop(findPart(grains, Cooked), "RZ1T16_RiceBowl_3_%d.png", 1, 16, 0.1f);
  appear(leaf, seconds);
}

void fryCutlet(Kitchen&, Piece* pan, float seconds) {
  blow(pan, Bubbles, true);
  // A pan holds three pieces, so all Raw parts are visited; findPart would give just one.
  for (Piece* raw : partsOf(pan, Raw)) {
    // The scale is set at once so that each frying starts from 0.7. backOut then carries it
    // slightly past 1 before it settles, which gives a small bounce.
    raw->scale = 0.7f;
    raw->run(backOut(scaleTo(seconds, 1)));
    jitter(raw, 1);
  }
}

}  // namespace truck16
