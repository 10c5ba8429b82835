/*
 * Animates the stations of truck 31 by looking up tagged parts of a station and setting timed
 * actions going on them. The routines return at once and keep nothing of their own, so the motion
 * lives in the pieces and plays out later. Those given a cooking time work out their waits and
 * fades as shares of it, which keeps the picture in step at any cooking speed. The tags must match
 * those given to the parts at setup: a part with another tag is not picked up by these loops.
 * turnDone and simmer hold the steps that several machines share.
 */
#include <algorithm>

#include "engine/chance.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck31/schezler.h"

namespace truck31 {

// Bubbles rise and burst here and there, and take the colour of what cooks.
static void simmer(Piece* pot, float seconds, Color3B ready) {
  // Every bubble draws its own pause and size once per call, so the bubbles fall out of step. One
  // round is the pause plus 15 pictures of 0.03 s: with a pause of 0.3 s it takes 0.75 s, with 1 s
  // it takes 1.45 s.
  for (Piece* one : partsOf(pot, Bubble)) {
    const float pause = chance::between(0.3f, 1.0f);
    one->scale = chance::between(1.0f, 1.2f);
    // The start colour is set again on each call, because the tint of the last batch would
    // otherwise still be there and no change would be seen.
    one->color = {116, 160, 186};
    one->run(tintTo(seconds, ready));
    // This loop has no end of its own and outlives the cooking time; something else has to stop
    // it.
    one->run(forever(sequence(wait(pause), show(), frames("CmnFryBubble%d.png", 1, 15, 0.03f), hide())));
  }
}

// ---- soup

void stirSoup(Kitchen&, Piece* pot) {
  for (Piece* grape : partsOf(pot, Grapes)) jitter(grape, 3, 0, 0.5f);
  jitter(findPart(pot, Stirrer), 1);
}

// While it boils the stirrer goes round; then a ladle fills the bowls.
void boilSoup(Kitchen&, Piece* pot, float seconds) {
  // Two pictures of the soup lie in the pot and are swapped by a crossfade in the last fifth. For
  // 5 seconds the raw broth stays full until 4 s and is gone at 5 s, while the ready soup comes up
  // over that same second.
  Piece *broth = findPart(pot, Broth), *ready = findPart(pot, ReadySoup);
  loop(broth, "RZ1T31_SoupRaw2_%d.png", 1, 16, 0.1f);
  broth->run(sequence(wait(0.8f * seconds), fadeOut(0.2f * seconds)));
  loop(ready, "RZ1T31_SoupRaw3_%d.png", 1, 16, 0.1f);
  appear(ready, 0.8f * seconds, 0.2f * seconds);
  // The grapes start to dissolve earlier than the broth, at half time, and are gone at the end
  // too.
  for (Piece* grape : partsOf(pot, Grapes)) grape->run(sequence(wait(0.5f * seconds), fadeOut(0.5f * seconds)));
  simmer(pot, seconds, {145, 18, 122});

  // The ladle needs three strokes, and they must end exactly with the boiling. For 5 seconds a
  // stroke is 0.33 s and the ladle starts at 4.01 s. For 0.6 seconds a stroke shrinks to 0.2 s and
  // the wait is 0, so the wait does not drop below zero on short times.
  const float stroke = std::min(0.33f, seconds / 3), before = seconds - 3 * stroke;
  Piece* stirrer = findPart(pot, Stirrer);
  const Vec2 far{86, 3};
  // Actions already on the stirrer, such as those from stirSoup, must go before the round begins,
  // or both would move it at once. This has to stay above the two runs below, since it would
  // cancel them as well.
  stirrer->stopActions();
  // One second out to the far side and one second back. The way back ends at position {} and angle
  // 0, so the next round joins on without a jump.
  stirrer->run(forever(sequence(together(bezierTo(1, {}, {45, 65}, far), rotateTo(1, 20)),
                                together(bezierTo(1, {64, -25}, {20, -50}, {}), rotateTo(1, 0)))));
  stirrer->run(sequence(wait(before), hide()));
  Piece* ladle = findPart(pot, Ladle);
  // The ladle's home is its low point: it rises 50 above it, tips to -30, then sinks back and
  // levels out in the third stroke.
  const Vec2 low = ladle->home();
  ladle->run(sequence(wait(before), show(), moveTo(stroke, low + Vec2{0, 50}), rotateTo(stroke, -30),
                      together(moveTo(stroke, low), rotateTo(stroke, 0)), hide()));
  // Both parts wait one stroke longer than the ladle, so the ladle empties and the stream shows
  // just while it tips in the second stroke.
  findPart(ladle, LadleFull)->run(sequence(wait(before + stroke), scaleTo(stroke, 0)));
  findPart(ladle, LadlePour)->run(sequence(wait(before + stroke), show(), rotateTo(stroke, 30), hide()));
}

// ---- grills

// What is raw makes way for what is done in the second half.
static void turnDone(Piece* machine, float seconds) {
  // For 6 seconds the raw pieces stay opaque for 3 s and fade out over the other 3 s. cookFade
  // gets the whole time and the half, so it works from the same split.
  const float half = seconds / 2;
  for (Piece* raw : partsOf(machine, Raw)) {
    raw->run(sequence(wait(half), fadeOut(half)));
    cookFade(raw, seconds, half);
  }
}

void grillSalmon(Kitchen&, Piece* grill, float seconds) {
  turnDone(grill, seconds);
  // The same pieces that turnDone is fading also pulse; the two effects run side by side on each
  // piece.
  for (Piece* piece : partsOf(grill, Raw)) pulse(piece, {0.01f, -0.01f}, 0.1f);
}

void cutMeat(Kitchen&, Piece* board) {
  Piece *knife = findPart(board, Knife), *rest = findPart(board, Cut);
  // The knife's run is the longest of the cut, so while it is busy a further call is dropped.
  // Without this the slices would jump back to the top in the middle of their fall.
  if (!knife->idle()) return;
  float after = 0;
  // Slices start 0.01 s apart and are put back to the top first, as the last cut left them at the
  // bottom. The 19 slices of the meat bin bring the delay to 0.19 s; the last one starts at 0.18 s
  // and hides at 0.58 s.
  for (Piece* slice : partsOf(board, Slice)) {
    slice->position = {0, 40};
    slice->scale = 0.9f;
    slice->run(sequence(wait(after), show(), moveTo(0.1f, {0, -2}), wait(0.3f), hide()));
    after += 0.01f;
  }
  // The cut meat goes away at once and returns when the delay is over, while the slices are still
  // lying there to cover the change. It stays visible afterwards.
  rest->run(sequence(hide(), wait(after), show()));
  // The raised pose is set before the run because the knife becomes visible only after the wait.
  // From then on it moves for 0.9 s, about 1.09 s after the call with 19 slices, and ends in this
  // same pose.
  knife->position = {0, 62};
  knife->rotation = -45;
  knife->run(sequence(wait(after), show(), together(moveTo(0.1f, {5, -10}), rotateTo(0.1f, -5)), wait(0.1f),
                      moveTo(0.1f, {5, -13}), wait(0.5f), together(moveTo(0.1f, {0, 62}), rotateTo(0.1f, -45)),
                      hide()));
}

void grillMeat(Kitchen&, Piece* grill, float seconds) {
  turnDone(grill, seconds);
  findPart(grill, Heat)->visible = true;
  auto* smoke = grill->child<ParticleSystem>(MeatSmoke);
  // The duration is set before the restart so that the new run uses it. Smoke and lid both get
  // nine tenths of the cooking time: 9 s out of 10.
  smoke->duration = 0.9f * seconds;
  smoke->restart();
  cover(findPart(grill, Lid), 0, 0.9f * seconds, 0.1f, {20, 20});
}

void grillFish(Kitchen&, Piece* grill, float seconds) {
  Piece* fish = findPart(grill, Raw);
  // The fish lands tilted and levels out in the first fiftieth of the time, 0.2 s out of 10, while
  // toss already runs on it.
  fish->rotation = 40;
  fish->run(rotateTo(0.02f * seconds, 0));
  toss(fish, seconds, 60);
}

// ---- fryers

void boilAvocado(Kitchen&, Piece* pan, float seconds) {
  turnDone(pan, seconds);
  simmer(pan, seconds, {73, 191, 0});
  // This relies on setupAvocadoFryer adding the water before the avocado pieces with the same Raw
  // tag. The list must not be empty, since front() is used without a check. The Cooked look hangs
  // on the water and not on the pan, so it is looked up there.
  const std::vector<Piece*> inside = partsOf(pan, Raw);  // the water first
  loop(inside.front(), "RZ1T31_MixAvocadoPan2_%d.png", 1, 11, 0.1f);
  loop(findPart(inside.front(), Cooked), "RZ1T31_MixAvocadoPan11_%d.png", 1, 31, 0.1f);
  // Counting starts at 1 to leave the water still; only the pieces floating in it shake.
  for (size_t i = 1; i < inside.size(); ++i) jitter(inside[i], 3, 0, 0.5f);
}

void calmWater(Kitchen&, Piece* pan) {
  // The counterpart of simmer, which leaves each bubble with an endless loop, a random size and a
  // changed colour.
  for (Piece* one : partsOf(pan, Bubble)) one->restore();
}

void fryCheese(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  turnDone(fryer, seconds);
  for (Piece* roll : partsOf(fryer, Raw)) {
    // Rolls and oil lines get the same growth time and factor, so the line of oil stays fitted to
    // the roll it surrounds.
    grow(roll, seconds / 2, 0.8f);
    layIn(roll, {0, 40}, 0, 0.15f);
  }
  for (Piece* line : partsOf(fryer, OilLine)) {
    line->visible = true;
    grow(line, seconds / 2, 0.8f);
    loop(line, "RZ1T31_MixCheesePan9_%d.png", 1, 11, 0.1f);
  }
}

}  // namespace truck31
