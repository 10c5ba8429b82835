/*
 * Animates the mixer and the wrap pan while they cook. Both functions find the parts that
 * layout.cpp tagged, make them visible and start actions that run on side by side after the call
 * returns. The main steps are fractions of the cooking time passed in, so a faster machine plays
 * the same show in less time.
 */
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck11/chicken.h"

namespace truck11 {

// Kiwis tumble through the lid into the mixer and turn to punch.
void mix(Kitchen&, Piece* mixer, float seconds) {
  pulse(mixer, {0, 0.02f}, 0.07f);
  Piece *mash = findPart(mixer, Mash), *blend = findPart(mixer, Blend);
  mash->visible = blend->visible = true;
  // The punch has to start clear for fadeIn to bring it up. With seconds = 6 it comes in from 1.2
  // to 4.2 while the raw fruit fades from 3 to 6, so the mixer doesn't look empty in between.
  blend->opacity = 0;
  loop(mash, "T11_DrinkRawAnim%d.png", 0, 15, 0.05f);
  loop(blend, "T11_DrinkMachine_LiquidAnim%d.png", 0, 15, 0.05f);
  mash->run(sequence(wait(seconds / 2), fadeOut(seconds / 2), hide()));
  blend->run(sequence(wait(0.2f * seconds), fadeIn(seconds / 2)));

  const float moment = 0.02f * seconds;
  float delay = 0;
  // Each kiwi starts half a moment after the one before. With seconds = 6 a moment is 0.12, so the
  // eighth starts at 0.42 and, after three legs, lands at 0.78.
  for (Piece* kiwi : partsOf(mixer, Kiwi)) {
    kiwi->position = {chance::between(1.0f, 60.0f), 248};
    // The jitter waits in a call until the kiwi has reached its home, as it would disturb the
    // flight. The pointer is captured by value because the loop variable is gone by then.
    kiwi->run(sequence(wait(delay), show(), bezierTo(moment, {0, 248}, {46, 235}, {58, 200}),
                       bezierTo(moment, {58, 200}, {65, 173}, {70, 160}), moveTo(moment, kiwi->home()),
                       call([kiwi] { jitter(kiwi, 5, 0, 0.15f); })));
    // A second action beside the flight: with seconds = 6 the kiwis fade from 3 to 5.4 and are
    // gone before the mixing ends.
    kiwi->run(sequence(wait(seconds / 2), fadeOut(0.4f * seconds)));
    delay += moment / 2;
  }
}

void fryWraps(Kitchen&, Piece* pan, float seconds) {
  blow(pan, Bubbles, true);
  Piece* oil = findPart(pan, Oil);
  oil->visible = true;
  loop(oil, "RZ1T11_WCPan_OilAnim%d.png", 0, 15, 0.05f);
  // Shrinking and fading run together from 0.4 to 0.9 of the time, so the oil is gone shortly
  // before the wraps are done.
  oil->run(sequence(wait(0.4f * seconds), together(scaleTo(seconds / 2, 0.3f), fadeOut(seconds / 2))));
  for (Piece* raw : partsOf(pan, Raw)) layIn(raw, {0, 50}, 40, 0.05f * seconds);
}

}  // namespace truck11
