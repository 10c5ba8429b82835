/*
 * Composes the actions that scenery runs; except for still, each repeats a short sequence forever.
 */
#include "trucks/map/motions.h"

Action blink(float before, float shown, float after) {
  return forever(sequence(hide(), wait(before), show(), wait(shown), hide(), wait(after)));
}

Action flicker(float seconds) { return forever(sequence(fadeTo(seconds, 150), fadeTo(seconds, 255))); }

// The first fadeOut stays outside the loop: it only makes the light start dark.
Action glimmer(float before, float seconds, float full) {
  return sequence(fadeOut(0), forever(sequence(wait(before), fadeIn(seconds), wait(full), fadeOut(seconds))));
}

Action sway(float degrees, float seconds) {
  return forever(sequence(sineInOut(rotateTo(seconds, degrees)), sineInOut(rotateTo(seconds, -degrees))));
}

Action nod(float before) {
  return forever(sequence(wait(before), rotateTo(0.5f, -1), rotateTo(0.5f, 1), rotateTo(0.5f, 0)));
}

Action still() { return wait(0); }

// Hidden while it is put back to the start, so the jump is not seen. One round takes 16 seconds.
Action trip(Vec2 from, Vec2 to) {
  return forever(sequence(hide(), wait(1), place(from), show(), moveTo(10, to), hide(), wait(5)));
}
