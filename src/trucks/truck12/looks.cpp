/*
 * Animates the stations while they work. Each timed function gets the length of the job in seconds
 * and scales most of its steps from it, so a faster machine plays the same scene in less time. The
 * pieces are found by the tags that layout.cpp gave them, and they must be built before any of
 * this runs. fry() chooses between potato and pancake by what the pan holds; the pancake's toss is
 * timed in twentieths of the job so that pan, cake and browning meet at the same instant.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck12/potato.h"

namespace truck12 {

// Berries fall into the jar, and what was in there turns into fizz.
void juice(Kitchen&, Piece* juicer, float seconds) {
  // The first delay scales with the job, but the 0.05 between berries is fixed. With seconds = 5
  // the berries start at 0.1, 0.15, 0.2 and so on, each from 5 higher than the one before, and
  // each falls for 0.2 seconds. Resetting the position lets the fall be played again.
  float delay = 0.02f * seconds, height = 15;
  for (Piece* berry : partsOf(juicer, Drop)) {
    berry->position = {0, height};
    berry->run(sequence(wait(delay), show(), moveTo(0.04f * seconds, {0, -50})));
    delay += 0.05f;
    height += 5;
  }
  Piece *old = findPart(juicer, Juice), *fresh = findPart(juicer, Blend);
  old->run(sequence(wait(0.95f * seconds), fadeOut(0.05f * seconds)));
  // The two numbers add up to 0.9 of the job, while the old juice starts to fade only at 0.95, so
  // the jar does not look empty in between.
  appear(fresh, 0.75f * seconds, 0.15f * seconds);
  for (Piece* shaken : {old, fresh}) pulse(shaken, {0, 0.1f}, 0.03f);
  pulse(juicer, 0.03f, 0.08f);
}

void freeze(Kitchen&, Piece* fridge, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  fridge->run(SoundAction("OVENRUN_TRUCK2.mp3", seconds, true));
  findPart(fridge, Front)->setPicture("RZ1T12_SnowyIC_Fridge5.png");
  Piece* light = findPart(fridge, Raw);
  grow(light, 0.05f * seconds);
  auto* flakes = fridge->child<ParticleSystem>(Snow);
  // The flakes stop 0.4 seconds early, for instance after 2.6 of 3 seconds. The duration is set
  // before the restart so that the new run uses it; seconds must be more than 0.4.
  flakes->duration = seconds - 0.4f;
  flakes->restart();
}

// ---- the pans

static void fryPotato(Piece* pan, float seconds) {
  pan->run(SoundAction("DEEP FRY_TRUCK 1.mp3", seconds));
  Piece *oil = findPart(pan, Oil), *sheen = findPart(pan, Sheen);
  oil->visible = sheen->visible = true;
  loop(oil, "RZ1T12_PS_PanOil%d.png", 0, 10, 0.05f);
  sheen->run(fadeOut(seconds));
  blow(pan, Bubbles, true);
  // The spirals start small and half faded, at 150 and not at 0, so the raw food can be seen from
  // the first moment. They reach full size just as the job ends.
  for (Piece* piece : partsOf(pan, rawSpiral)) {
    piece->opacity = 150;
    piece->scale = 0.4f;
    piece->run(together(fadeIn(seconds), scaleTo(seconds, 1)));
    jitter(piece, 1);
  }
}

// The pan throws it up, and it comes down brown side up.
static void tossPancake(Piece* pan, float moment) {
  const Vec2 at = pan->home();
  const Scale own = pan->scale;
  pan->run(sequence(
      wait(16 * moment),
      together(rotateTo(moment, -6), scaleTo(moment, {own.x, own.y + 0.2f}), moveTo(moment, at + Vec2{20, 35})),
      together(rotateTo(moment, 0), scaleTo(moment, own), moveTo(moment, at))));
  Piece *cake = findPart(pan, rawPancake), *cooked = findPart(cake, Cooked);
  cooked->stopActions();
  cooked->run(sequence(wait(17 * moment), fadeIn(0)));
  // Stopping the cake is put off until the toss itself, since the jitter begun after pouring must
  // run until then and would disturb the flight after it. The turns of 90 and 270 add up to a full
  // circle, so the cake lands at its old angle.
  const auto flip = [=] {
    cake->stopActions();
    cake->run(sequence(together(rotateBy(moment, 90), moveTo(moment, {0, 70})),
                       together(rotateBy(moment, 270), moveTo(moment, {})),
                       call([cake] { jitter(cake, 1, 0, 0.5f); })));
  };
  cake->run(sequence(wait(16 * moment), call(flip)));
}

static void bakePancake(Piece* pan, float seconds) {
  pan->run(SoundAction("PAN SOFT FRY_TRUCK 4.mp3", seconds));
  const float pouring = 0.2f * seconds;
  Piece* spoon = findPart(pan, Spoon);
  spoon->visible = true;
  spoon->run(sequence(together(moveTo(pouring, {59, 112}), rotateTo(pouring, -10)), hide()));
  findPart(spoon, Liquid)->run(scaleTo(pouring, 0.1f));
  findPart(spoon, SpoonPour)->run(scaleTo(pouring, 0.8f));

  Piece *cake = findPart(pan, rawPancake), *crust = findPart(cake, Crust);
  cake->scale = 0;
  cake->run(sequence(scaleTo(pouring, 1), call([cake] { jitter(cake, 1, 0, 0.5f); })));
  crust->visible = true;
  crust->opacity = 0;
  // The steps add up to 0.2 + 0.3 + 0.35 = 0.85 of the job, which is the 17th moment of
  // tossPancake(), when Cooked is shown. The crust is swapped for the brown side in mid-air;
  // changing one of these numbers means changing the other.
  crust->run(sequence(wait(pouring), fadeIn(0.3f * seconds), wait(0.35f * seconds), hide()));
  tossPancake(pan, 0.05f * seconds);
}

// The pan's contents must be set before this is called: anything other than rawSpiral is treated
// as a pancake.
void fry(Kitchen&, Piece* pan, float seconds) {
  if (pan->holds == rawSpiral)
    fryPotato(pan, seconds);
  else
    bakePancake(pan, seconds);
}

// A bowl that is still busy ignores the call, so repeated taps do not pile up or restart the three
// rounds of stirring.
void stirBatter(Kitchen&, Piece* bowl) {
  if (bowl->idle()) bowl->run(repeat(3, frames("RZ1T12_PC_BatterAnim%d.png", 0, 30, 0.05f)));
}

}  // namespace truck12
