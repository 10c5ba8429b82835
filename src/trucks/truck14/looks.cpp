/*
 * Plays the movements and sounds of truck 14's cookers and bottles. The cooking functions split
 * the given seconds into fractions, so their steps keep their proportions when a cooker gets
 * faster. Parts are found by the tags they got when the kitchen was laid out, and a missing part
 * would leave nothing to animate. Two pairs share state: grillPrawns lights the fire that fireOut
 * puts out, and cookDip has to stop the spoon's stirring before it can lift the spoon.
 */
#include "core/sound.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck14/roll.h"

namespace truck14 {

// Once around the bowl each second.
void stirFloat(Kitchen&, Piece* machine, float) {
  // Offsets from where the stirrer stands, not positions. The path ends at {0, 0}, where it began,
  // so repeated laps neither jump nor drift.
  const std::vector<Vec2> round = {{0, 0},     {4, -7},    {9, -12},   {9, -21},  {2, -27},  {-6, -31},
                                   {-21, -29}, {-35, -25}, {-51, -16}, {-51, -8}, {-45, -2}, {-35, 3},
                                   {-28, 4},   {-11, 1},   {-5, 0},    {0, 0}};
  Piece* stirrer = findPart(machine, Stirrer);
  stirrer->run(forever(splineBy(1, round)));
  // Runs beside the lap above. The two half-second tilts add up to one second, so the tilt stays
  // in step with the circle.
  stirrer->run(forever(sequence(rotateTo(0.5f, -10), rotateTo(0.5f, 0))));
}

// ---- pie

void bakePie(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // The two door pictures must change together, or the oven would show both doors or none.
  findPart(oven, DoorOpen)->visible = false;
  findPart(oven, DoorClosed)->visible = true;
  Piece *dough = findPart(oven, Raw), *embers = findPart(oven, Embers);
  embers->visible = true;
  flicker(embers, 60, 250, 0.08f, 0.1f);
  grow(dough, 0.4f * seconds);
  cookFade(dough, 0.7f * seconds, 0.4f * seconds);
}

// ---- rolls

void fryRoll(Kitchen&, Piece* pan, float seconds) {
  blow(pan, Bubbles, true);
  // Both halves of the roll are tagged Raw, so they get the same treatment. Laying them in takes a
  // tenth of the time, 1 s of a 10 s fry.
  for (Piece* half : partsOf(pan, Raw)) {
    layIn(half, {20, 50}, 0, 0.1f * seconds);
    cookFade(half, 0.7f * seconds, 0.3f * seconds);
  }
}

// ---- tomato dip

void stirDip(Kitchen&, Piece* pot) { jitter(findPart(pot, Spoon), 3, 0, 0.5f); }

void takeBowl(Kitchen&, Piece* tray) {
  squash(tray);
  playSound("pick 5_common.mp3");
}

// The tomatoes melt; then the spoon comes up, full, and pours back.
void cookDip(Kitchen&, Piece* pot, float seconds) {
  // One twentieth of the cooking time. The tomatoes shrink from moment 2 to 8, the spoon rises at
  // 12 and is back at 16. At 10 seconds a moment is 0.5 s, so the tomatoes are gone after 4 s and
  // the spoon moves from 6 s to 8 s.
  const float moment = 0.05f * seconds;
  bubble(pot, {{34, 80}, {66, 45}}, {198, 30, 22}, 0.1f, 0.3f);
  for (Piece* layer : partsOf(pot, Dip)) {
    appear(layer, 8 * moment, 4 * moment);
  }
  // Takes the top layer, the last one tagged Dip. back() needs at least one such part, and the pot
  // is built with two.
  loop(partsOf(pot, Dip).back(), "RZ1_T14_TMFrm%d.png", 1, 15, 0.1f);
  for (Piece* tomato : partsOf(pot, Raw))
    tomato->run(sequence(wait(2 * moment), together(scaleTo(6 * moment, 0), moveTo(6 * moment, {0, -10}))));

  Piece* spoon = findPart(pot, Spoon);
  // Captures by value because it runs long after cookDip has returned, when references to spoon
  // and moment would no longer be valid.
  const auto lift = [=] {
    // Ends the stirring, which would otherwise pull against the lift. It must come before the new
    // sequence, or it would stop that as well.
    spoon->stopActions();
    spoon->setPicture("RZ1_T14DPSpoon2.png");
    // The full spoon and the stream both vanish 3 moments after the lift begins, just as the spoon
    // finishes tilting and starts back down.
    findPart(spoon, SpoonFull)->run(sequence(show(), wait(moment), scaleTo(2 * moment, 0.2f), hide()));
    findPart(spoon, SpoonPour)->run(sequence(wait(moment), show(), rotateTo(2 * moment, -15), hide()));
    // Takes 1 + 2 + 1 moments. The empty spoon's picture returns only at the end, when the spoon
    // is back in the pot.
    spoon->run(sequence(together(moveTo(moment, {8, 65}), rotateTo(moment, 10)), rotateTo(2 * moment, 20),
                        together(moveTo(moment, {}), rotateTo(moment, 0)),
                        call([spoon] { spoon->setPicture("RZ1_T14DPSpoon1.png"); })));
  };
  // The pot does the waiting, not the spoon, because lift stops whatever the spoon is running.
  pot->run(sequence(wait(12 * moment), call(lift)));
}

// ---- prawns

void grillPrawns(Kitchen&, Piece* grill, float seconds) {
  // The fire stays lit when the prawns are done; fireOut has to be called to end it.
  blow(grill, Fire, true);
  for (Piece* prawn : partsOf(grill, Raw)) {
    layIn(prawn, {-5, 5}, -20, 0.05f * seconds);
    pulse(prawn, -0.015f, 0.09f);
    cookFade(prawn, 0.8f * seconds, 0.3f * seconds);
  }
}

void fireOut(Kitchen&, Piece* grill) { blow(grill, Fire, false); }

void squeeze(Kitchen&, Piece* bottle) {
  squash(bottle);
  hop(bottle, 30);
  // The drop is a child of the body, so it takes two searches. It stretches to 1.7 times its
  // height and returns to 1 within 0.25 s, ready for the next squeeze.
  findPart(findPart(bottle, Body), Drop)->run(sequence(wait(0.05f), scaleTo(0.1f, {1, 1.7f}), scaleTo(0.1f, 1)));
}

}  // namespace truck14
