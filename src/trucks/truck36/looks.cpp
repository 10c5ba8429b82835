/*
 * Animates cooking and serving on truck 36. The cooking functions get a station and its cooking
 * time and set their main steps as fractions of it, so a shorter time plays the same scene faster.
 * They find the parts by the tags that layout.cpp gave them. The lay functions handle one piece of
 * food on a burger plate and look at its neighbours through the shared parent, where a nonzero
 * actionStep marks food that is already there. quenchGrill and openOven take back part of what
 * grillMeat and setChocolate began.
 */
#include "core/sound.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck36/meat.h"

namespace truck36 {

// Strawberries go under in what becomes the shake.
void shakeMilk(Kitchen&, Piece* mixer, float seconds) {
  pulse(mixer, -0.01f, 0.06f);
  Piece *berries = findPart(mixer, Berries), *swirl = findPart(mixer, Swirl), *milk = findPart(mixer, Liquid);
  // With 10 seconds the berries begin to fade at 7 and are gone at 8, just when the milk below is
  // full. The 0.7 and 0.1 here have to add up to its 0.8 for the two to meet.
  berries->run(sequence(show(), wait(0.7f * seconds), fadeOut(0.1f * seconds)));
  swirl->visible = milk->visible = true;
  loop(swirl, "RZ1T36_StrawFrm%d.png", 1, 16, 0.05f);
  // An earlier shake leaves the milk opaque, and the fade would then have nothing to do.
  milk->opacity = 0;
  milk->run(fadeIn(0.8f * seconds));
}

// ---- burgers

void fryTikki(Kitchen&, Piece* pan, float seconds) {
  // The scene counts in twentieths of the frying time. With 10 seconds a moment is 0.5: the oil
  // waits until 1 and shrinks until 4, when the spatula appears, makes four moves and hides at 6.
  const float moment = 0.05f * seconds;
  blow(pan, Bubbles, true);
  Piece *oil = findPart(pan, Oil), *spatula = findPart(pan, Spatula), *raw = findPart(pan, Raw);
  oil->visible = true;
  loop(oil, "RZ1T36_TikkiOil%d.png", 1, 16, 0.1f);
  oil->run(sequence(wait(2 * moment), scaleTo(6 * moment, 0.85f)));
  // The turn to -30 is undone and the last move goes home, so the spatula is hidden upright and in
  // place and the next frying starts the same way.
  spatula->run(sequence(
      wait(8 * moment), show(), moveTo(moment, {93, 31}), together(moveTo(moment, {103, 125}), rotateTo(moment, -30)),
      together(moveTo(moment, {90, 40}), rotateTo(moment, 0)), moveTo(moment, spatula->home()), hide()));
  jitter(raw, 0.5f, 0, 0.16f);
  toss(raw, seconds, 65);
}

// Patty and cheese lie higher once there is tomato under them.
static Vec2 restingPlace(const Piece* food) {
  // The tomato is looked up on the parent, so the food must hang on a plate that has a tomato
  // part. Without tomato the answer is the home from layout.cpp, {0, -15}, and with it {0, 0}.
  return findPart(food->parent(), tomato)->actionStep ? Vec2{} : food->home();
}

// What is there already jumps when something comes between.
static void lift(const Node* plate) {
  // Only patty and cheese are raised; lettuce and tomato stay where they are.
  for (int food : {tikki, cheese}) {
    Piece* there = findPart(plate, food);
    // Zero means this food has not been laid on the plate, so there is nothing to move.
    if (!there->actionStep) continue;
    // The food may still be in the middle of an earlier animation. Stopping it leaves scale, turn
    // and place halfway, so all three are set to their final values by hand.
    there->stopActions();
    there->scale = there->homeScale();
    there->rotation = 0;
    there->position = restingPlace(there);
    // A jump without an offset lands where it began, so the position has to be right before this:
    // 20 up and back in 0.2 seconds.
    there->run(jumpBy(0.2f, {}, 20));
  }
}

// Lettuce does not change the resting place, which depends on the tomato alone, so what is there
// only jumps.
void layLettuce(Piece* leaf, int nth) {
  dropIn(30, 0.1f, 0.05f)(leaf, nth);
  lift(leaf->parent());
}

// The position is set after popIn so that the resting place has the last word. Nothing is lifted
// for cheese.
void layCheese(Piece* slice, int nth) {
  popIn()(slice, nth);
  slice->position = restingPlace(slice);
}

// lift reads the actionStep of this same slice through restingPlace, so it must be nonzero by
// then. Patty and cheese then go from {0, -15} to {0, 0} and jump.
void layTomato(Piece* slice, int nth) {
  growIn(0.1f)(slice, nth);
  lift(slice->parent());
}

// ---- grilled meat

void grillMeat(Kitchen&, Piece* grill, float seconds) {
  // A hundredth of the grilling time: with 5 seconds the meat drops in within 0.05, and the shade
  // shows at the moment it lands.
  const float moment = 0.01f * seconds;
  blow(grill, Flames, true);
  findPart(grill, Shade)->run(sequence(wait(moment), show()));
  // An array of int, because the two tags are of different types and a braced list in the loop
  // could not settle on one.
  const int pieces[] = {Skewer, Raw};
  for (int tag : pieces)
    for (Piece* piece : partsOf(grill, tag)) {
      piece->visible = true;
      // Counted from home and not from the present place, so repeated grilling does not add up the
      // offset.
      piece->position = piece->home() + Vec2{6, 40};
      piece->rotation = 30;
      piece->run(together(moveTo(moment, piece->home()), rotateTo(moment, 0)));
      // Skewers only drop in; the change of colour and the pulse are for the meat.
      if (tag != Raw) continue;
      cookFade(piece, 0.3f * seconds, 0.2f * seconds);
      // Each piece draws its own value, which keeps the four from pulsing in step.
      pulse(piece, -0.015f, chance::between(0.1f, 0.15f));
    }
}

// Only the flames stop here. Meat, skewers and shade stay as grillMeat left them.
void quenchGrill(Kitchen&, Piece* grill) { blow(grill, Flames, false); }

// ---- chocolate bowls

void setChocolate(Kitchen&, Piece* oven, float seconds) {
  playSound("OVEN DOOR 2_TRUCK 6.mp3");
  turnOven(findPart(oven, Door), "RZ1T36_Oven6.png", findPart(oven, Glow), true);
  Piece* chocolate = findPart(oven, Raw);
  // With 5 seconds the raw chocolate starts to fade at 2 and is gone at 3, which is also the time
  // handed to cookFade. The 0.4 and 0.2 have to add up to that 0.6.
  chocolate->run(sequence(wait(0.4f * seconds), fadeOut(0.2f * seconds)));
  cookFade(chocolate, 0.6f * seconds, 0.2f * seconds);
}

// Puts back the door picture from the layout and turns the oven off, with the same sound as
// setChocolate. The chocolate itself is not touched.
void openOven(Kitchen&, Piece* oven) {
  playSound("OVEN DOOR 2_TRUCK 6.mp3");
  turnOven(findPart(oven, Door), "RZ1T36_Oven7.png", findPart(oven, Glow), false);
}

}  // namespace truck36
