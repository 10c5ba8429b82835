/*
 * Animates the pieces of truck 3 while the player cooks, by handing timed action sequences to
 * pieces and their tagged parts. The functions keep no state of their own: they look parts up by
 * the tags in steak.h, so those parts must already be attached to the piece passed in. Where a
 * cooking time is given, the steps are cut as shares of it, so that the look keeps pace with the
 * food. Several runs started in one function play side by side, and their delays are matched by
 * hand.
 */
#include "core/sound.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck03/steak.h"

namespace truck3 {

// ---- punch

void stirPunch(Kitchen&, Piece* pot) {
  // The second curve starts at far, where the first one ended, and finishes back at the origin
  // with rotation 0. Each 1.4 second round therefore joins the next without a jump.
  const Vec2 far{-65, 0};
  findPart(pot, Stirrer)
      ->run(forever(sequence(together(bezierTo(0.7f, {}, {-30, -50}, far), rotateTo(0.7f, 20)),
                             together(bezierTo(0.7f, far, {-12, 20}, {}), rotateTo(0.7f, 0)))));
}

// Hides the stirrer that stirPunch keeps moving, so that only the ladle is seen at work. Nothing
// here shows the stirrer again.
void ladlePunch(Kitchen&, Piece* pot, float seconds) {
  findPart(pot, Stirrer)->visible = false;
  ladle(findPart(pot, Ladle), {80, 102}, 48, 35, seconds);
}

// ---- potatoes

void fryPotatoes(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  findPart(fryer, Splash)->run(sequence(show(), fadeOut(seconds)));
  // This is added to the length of the move, not to a wait: the potatoes start together and land
  // one after another. With seconds = 5 the first lands after 0.25 s, the second after 0.28 s and
  // the third after 0.31 s.
  float late = 0;
  for (Piece* potato : partsOf(fryer, Raw)) {
    potato->position = potato->home() + Vec2{0, chance::between(40.0f, 50.0f)};
    potato->scale = 0.8f;
    potato->run(moveTo(0.05f * seconds + late, potato->home()));
    // The two shares add up to seconds, so a potato reaches full size just as the time runs out:
    // for 5 s, a wait of 0.25 s and 4.75 s of growing.
    potato->run(sequence(wait(0.05f * seconds), scaleTo(0.95f * seconds, 1)));
    late += 0.03f;
  }
}

// ---- pastry

void bakePastry(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  turnOven(oven, "RZ1T3_Puff_OvenDoor2.png", findPart(oven, Embers), true);
  bake(findPart(oven, Raw), seconds);
}

void openOven(Kitchen&, Piece* oven) { turnOven(oven, "RZ1T3_Puff_OvenDoor1.png", findPart(oven, Embers), false); }

// The pin comes down in a cloud of flour, and then there is new dough.
void rollDough(Kitchen&, Piece* board) {
  Piece *pin = findPart(board, Pin), *flour = findPart(board, Flour);
  // A pin that is still rolling makes a repeated call do nothing, so its run is not started twice.
  if (!pin->idle()) return;
  const Vec2 aside{40, 50};
  pin->position = aside;
  pin->rotation = 50;
  pin->run(sequence(show(), together(moveTo(0.23f, {-17, -4}), rotateTo(0.23f, 0)), wait(0.1f),
                    together(moveTo(0.23f, aside), rotateTo(0.23f, 50)), hide()));
  // The flour appears at 0.23 s, when the pin lands, and is hidden at 0.53 s. The callback runs
  // after this function has returned, so it must capture the pointers by value.
  flour->run(sequence(wait(0.23f), call([=] {
                        flour->visible = true;
                        blow(board, Flour, true);
                      }),
                      wait(0.3f), hide()));
  // Equals 0.23 + 0.3, the moment the flour goes. The first lump pops up then and the next 0.02 s
  // later, so a change to the flour's timing has to be repeated here.
  float delay = 0.53f;
  for (Piece* lump : partsOf(board, Lump)) {
    lump->scale = 0;
    lump->run(sequence(wait(delay), together(moveTo(0.1f, {0, 30}), scaleTo(0.1f, 1)), moveTo(0.1f, {})));
    delay += 0.02f;
  }
}

void shakeCream(Kitchen&, Piece* bowl) { squash(bowl); }

// ---- steak

void fryMeat(Kitchen&, Piece* pan, float seconds) {
  // One twentieth of the frying time. The oil uses 14 + 6 of them, the whole time; the pan jumps
  // after 10 and is down again after 12. For 5 s that is 0.25 s each, with the jump at 2.5 s and
  // the oil fading from 3.5 s.
  const float moment = 0.05f * seconds;
  blow(pan, Bubbles, true);
  Piece* oil = findPart(pan, Oil);
  loop(oil, "RZ1T3_FryPan_OilAnim%d.png", 0, 10, 0.05f);
  oil->run(sequence(show(), wait(14 * moment), fadeOut(6 * moment)));

  // The way up is relative, but the way down goes to home(), so the pan ends exactly on its place.
  pan->run(sequence(wait(10 * moment),
                    together(rotateTo(moment, -6), scaleTo(moment, {1, 1.2f}), moveBy(moment, {0, 50})),
                    together(rotateTo(moment, 0), scaleTo(moment, 1), moveTo(moment, pan->home()))));
  Piece* meat = findPart(pan, Raw);
  layIn(meat, {0, 30}, -60, moment);
  toss(meat, seconds);
}

void stirChutney(Kitchen&, Piece* bowl) {
  hop(bowl);
  findPart(bowl, Spoon)->run(sequence(rotateTo(0.1f, -50), rotateTo(0.1f, 0)));
}

}  // namespace truck3
