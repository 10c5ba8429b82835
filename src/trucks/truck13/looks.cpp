/*
 * Starts the animations and sounds for cooking truck 13's martinis, pastries, sausages, fish and
 * rice. A function gets the cooker's Piece, finds the parts it needs by tag and gives them actions
 * whose lengths are mostly fractions of the cooking time in seconds, so the look speeds up or
 * slows down with the cooker. The Kitchen argument is unnamed because nothing here uses it.
 * boilRice and drainRice belong together: the first shows the water and the second hides it.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck13/bento.h"

namespace truck13 {

void mixMartini(Kitchen&, Piece* mixer, float seconds) {
  // A tenth of the mixing time. The lid and the foam both spend 1 + 8 + 1 moments, so they finish
  // together with the mixer: at 5 seconds that is 0.5 s in, 4 s held and 0.5 s out.
  const float moment = 0.1f * seconds;
  mixer->run(SoundAction("MIXER RUN_TRUCK 7.mp3", seconds, true));
  loop(findPart(mixer, Pipe), "RZ1T13_MM_TankPipe%d.png", 0, 15, 0.05f);
  findPart(mixer, Lid)->run(sequence(scaleTo(moment, {1, 1.1f}), wait(8 * moment), scaleTo(moment, 1)));
  findPart(mixer, Foam)->run(sequence(fadeIn(moment), wait(8 * moment), fadeOut(moment)));
  // The drink sits inside the jug and carries the same tag, so the search has to begin at the
  // mixer's Jug child; starting from the mixer itself could find the jug instead of the drink.
  Piece *stream = findPart(mixer, Stream), *drink = findPart(mixer->child(Jug), Jug);
  loop(stream, "RZ1T13_MM_DrinkPour%d.png", 0, 10, 0.05f);
  loop(drink, "RZ1T13_MM_Drink%d.png", 0, 15, 0.05f);
  fillUp(stream, drink, seconds);
}

void bakePastry(Kitchen&, Piece* oven, float seconds) {
  playSound("OVEN DOOR 2_TRUCK 6.mp3");
  turnOven(findPart(oven, Door), "RZ1T13_Pastry_Oven5.png", findPart(oven, Embers), true);
  bake(findPart(oven, Raw), seconds, findPart(oven, Heat));
}

// ---- sausages and fish

void frySausages(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  findPart(fryer, Splash)->run(sequence(show(), fadeOut(seconds)));
  for (Piece* sausage : partsOf(fryer, Raw)) {
    // Set before the growth starts, because a sausage still at full size from an earlier batch
    // would otherwise have nothing to grow.
    sausage->scale = 0.7f;
    // The shaking waits until the growth is over. The lambda copies the pointer because the loop
    // variable is gone by the time it is called.
    sausage->run(sequence(scaleTo(seconds, 1), call([sausage] { jitter(sausage, 1, 1); })));
  }
}

void fryFish(Kitchen&, Piece* pan, float seconds) {
  Piece* fish = findPart(pan, Raw);
  fish->scale = 0.7f;
  // Starts the fish partly see-through, so that fadeIn has something to do while the fish grows
  // from 0.7 to 1.
  fish->opacity = 150;
  fish->run(together(scaleTo(seconds, 1), fadeIn(seconds)));
  // Unlike the sausages, the fish shakes from the start, while it is still growing.
  jitter(fish, 1);
}

// ---- rice

void boilRice(Kitchen&, Piece* boiler, float seconds) {
  Piece *water = findPart(boiler, Water), *spoon = findPart(boiler, Spoon), *rice = findPart(boiler, Raw);
  water->visible = true;
  loop(water, "RZ1T13_EB_BoilerWater%d.png", 0, 15, 0.05f);
  grow(rice, 0.05f * seconds);
  loop(findPart(rice, Cooked), "RZ1T13_EB_RiceReadyAnim%d.png", 0, 15, 0.05f);

  // The same 0.05 share that the rice takes to grow, so the spoon and the boiler's pulse come in
  // just as the rice reaches its size.
  const float start = 0.05f * seconds;
  // The steps add up to the whole cooking time: at 10 seconds the spoon waits 0.5 s, moves in for
  // 0.1 s, stays 9.3 s and moves out for 0.1 s. The 0.2 taken off covers the two moves, so seconds
  // must be at least about 0.22 or the long wait turns negative.
  spoon->run(sequence(wait(start), show(), together(moveTo(0.1f, {}), rotateTo(0.1f, 0)), wait(seconds - start - 0.2f),
                      together(moveTo(0.1f, spoon->home()), rotateTo(0.1f, 60)), hide()));
  boiler->run(sequence(wait(start), call([boiler] { pulse(boiler); })));
}

// Hides the water again for the next batch. The loops and the pulse that boilRice started are not
// stopped here.
void drainRice(Kitchen&, Piece* boiler) { findPart(boiler, Water)->visible = false; }

}  // namespace truck13
