/*
 * Plays the cooking animations for truck 19's juicer, oven, batter bowl, pancake pan, griller and
 * rice maker. The functions find pictures on a piece by the tags in pork.h, set their starting
 * look and hand them timed actions, then return while those actions still run. Callbacks therefore
 * capture by value, since the function's locals are gone when they fire. Where a function takes
 * seconds, that is the cooking time its main animation is fitted to.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck19/pork.h"

namespace truck19 {

// The fruit shrinks while the juice rises.
void press(Kitchen&, Piece* juicer, float seconds) {
  pulse(juicer, -0.01f, 0.08f);
  for (Piece* fruit : partsOf(juicer, Fruit)) {
    fruit->run(together(scaleTo(seconds, 0.3f), fadeOut(seconds)));
    jitter(fruit, 5, 0, 0.15f);
  }
  // The liquid hangs under the tank and not directly on the juicer, so the lookup takes two steps.
  Piece* liquid = findPart(findPart(juicer, Tank), Liquid);
  loop(liquid, "RZ1T19_Juice_Machine2_%d.png", 1, 6, 0.04f);
  liquid->scale = {1, 0.86f};
  liquid->run(scaleTo(seconds, 1));
}

// ---- cupcakes

void bakeCupcake(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  for (Piece* tray : partsOf(oven, Raw)) {
    grow(tray, 0.15f);
    // A tray fades only if it has a cooked picture; one without it stays in full view.
    if (findPart(tray, Cooked)) tray->run(fadeOut(seconds));
  }
  oven->run(sequence(wait(0.2f), call([=] {
                       turnOven(findPart(oven, Door), "RZ1T19_Cupcake_Oven8.png", findPart(oven, Glow), true);
                     })));
}

// ---- pancakes

void tipBowl(Kitchen&, Piece* bowl) {
  Piece* pouring = findPart(bowl, Pouring);
  // A call that comes while the last pour still runs is dropped, so two pours can't overlap on one
  // bowl.
  if (!pouring->idle()) return;
  const auto pour = [=](bool on) {
    blow(bowl, Drops, on);
    for (Piece* batter : partsOf(bowl, Inside)) batter->visible = !on;
  };
  pouring->run(sequence(wait(0.3f), show(), call([=] { pour(true); }),
                        repeat(8, frames("RZ1T19_PanCake_RawAni%d.png", 1, 11, 0.05f)), call([=] { pour(false); }),
                        hide()));
  // The rocking is timed to end with the pour: 0.3 + 7 * 0.6 + 0.2 is 4.7 seconds, and above it
  // 0.3 + 8 * 11 * 0.05 is 4.7 too. Change one repeat count and the other must follow.
  bowl->run(sequence(wait(0.3f), repeat(7, sequence(rotateTo(0.3f, 6), rotateTo(0.3f, 3))), rotateTo(0.2f, 0)));
}

// The spoon pours three dabs on its way, for which a fast pan has no time.
void fryPancake(Kitchen&, Piece* pan, float seconds) {
  if (seconds <= 1.8f) return;
  // One dab takes 0.7: 0.3 pouring, 0.2 tilting back and 0.2 moving on. The dabs so start at 0.2,
  // 0.9 and 1.6, in step with the spoon's own sequence below.
  constexpr float every = 0.7f, pouring = 0.3f;
  float after = 0.2f;
  for (Piece* raw : partsOf(pan, Raw)) {
    raw->scale = 0;
    raw->run(sequence(wait(after), scaleTo(pouring, 1)));
    cookFade(raw, seconds, 1.8f);
    after += every;
  }

  Piece* spoon = findPart(pan, Spoon);
  Piece *full = findPart(spoon, SpoonFull), *stream = findPart(spoon, SpoonPour);
  // The argument is the scale left on the full spoon after this dab: 0.75, then 0.5, then 0.
  const auto pour = [=](float left) {
    return sequence(call([=] {
                      stream->visible = true;
                      full->run(together(scaleTo(pouring, left), moveBy(pouring, {0, -4})));
                    }),
                    together(rotateTo(pouring, 7), moveBy(pouring, {12, 0})), call([=] { stream->visible = false; }),
                    rotateTo(0.2f, 0));
  };
  spoon->visible = true;
  spoon->run(sequence(wait(0.2f), pour(0.75f), moveTo(0.2f, {101, 190}), pour(0.5f), moveTo(0.2f, {64, 165}), pour(0),
                      hide()));
}

// Pancakes grow in one after another. One named Slides also comes in from the lower left, later
// for a higher nth: nth 2 waits 0.06 + 0.03 = 0.09 seconds.
void stack(Piece* pancake, int nth) {
  growIn(0.15f, 0.015f)(pancake, nth);
  if (pancake->name != Slides) return;
  pancake->position = {-100, -50};
  pancake->run(sequence(wait(0.06f + 0.015f * float(nth)), moveTo(0.2f, {})));
}

// ---- sour pork

void grillPork(Kitchen&, Piece* griller, float seconds) {
  Piece* raw = findPart(griller, Raw);
  layIn(raw, {-20, 60}, -80, 0.2f);
  // The raw picture stays solid for the first 60 percent and fades over the rest: of 5 seconds, 3
  // and then 2.
  raw->run(sequence(wait(0.6f * seconds), fadeOut(0.4f * seconds)));
}

// The lid comes on, and off again just before the end.
void boilRice(Kitchen&, Piece* maker, float seconds) {
  Piece* grains = findPart(maker, Raw);
  loop(grains, "RZ1T19_SourPork_RiceMaker3_%d.png", 1, 11, 0.05f);
  grains->scale = 0;
  grains->run(sequence(wait(0.15f), scaleTo(0.05f, 1)));
  cover(findPart(maker, Lid), 0.15f, seconds - 0.05f, 0.15f);
  // This runs beside the scaling above, which is over after 0.2 seconds. With 6 seconds of boiling
  // it fires at 5.8; the lid sound is left out for times of a second or less.
  grains->run(sequence(wait(seconds - 0.2f), call([=] {
                         if (seconds > 1) playSound("FISH LID RELEASE_TRUCK 13.mp3");
                         TapEffect(maker);
                       })));
}

}  // namespace truck19
