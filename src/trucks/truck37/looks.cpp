/*
 * Moves the pictures that layout.cpp has hung up: pouring, frying, baking, freezing, and food
 * landing on plates or in bowls. Cooking looks are given their length in seconds and cut it into
 * equal moments, so a faster machine plays the same steps in less time. Several pieces often run
 * their own sequences side by side with nothing to join them but these moments, so a wait changed
 * in one has to be changed in the others. Looks that are played again first set scale, place or
 * visibility back to the start.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck37/fish.h"

namespace truck37 {

// ---- fruit drink

// The jug is lifted behind the glass beside it, and that fills the others.
void pourDrink(Kitchen& k, Piece* jug, float seconds) {
  // A twentieth of the pouring time. The jug needs 1 + 4 + 10 + 1 = 16 moments, so with 7 seconds
  // a moment is 0.35 and the jug is back after 5.6 seconds.
  const float moment = 0.05f * seconds;
  // The jug goes to z 4 only after it is lifted, between the glass's back at 3 and front at 6, and
  // returns to its own 7 before it swings home.
  jug->run(sequence(together(moveTo(moment, jug->home() + Vec2{45, 50}), rotateTo(moment, -20)),
                    call([=] { jug->setZ(4); }), rotateTo(4 * moment, -25), wait(10 * moment),
                    call([=] { jug->setZ(7); }), together(moveTo(moment, jug->home()), rotateTo(moment, 0))));
  Piece *spout = findPart(jug, Spout), *stream = findPart(jug, Stream);
  Piece* filling = findPart(findPart(k.playArea, JugGlass), Filling);
  // Called one moment in, long after this function has returned, so the pointers and the moment
  // are captured by copy. The drink starts narrow and flat and is full 14 moments later, just when
  // the stream stops.
  const auto begin = [=] {
    spout->setPicture("RZ1T37_DrinkMachine6_1.png");
    filling->scale = {0.6f, 0};
    filling->run(scaleTo(14 * moment, 1));
    stream->run(scaleTo(4 * moment, {1, 0.7f}));
  };
  // Waits for the jug's first tilt, then runs for 14 moments. It ends at moment 15, exactly when
  // the jug starts back.
  stream->run(sequence(wait(moment), show(), call(begin), wait(14 * moment),
                       call([=] { spout->setPicture("RZ1T37_DrinkMachine6.png"); }), hide()));
}

void emptyJugGlass(Kitchen& k, Piece*) {
  Piece* filling = findPart(findPart(k.playArea, JugGlass), Filling);
  // Stopped first, because a scaleTo still running from pourDrink would make the drink grow again
  // after it was set to 0.
  filling->stopActions();
  filling->scale = 0;
}

// ---- omelettes

// It turns over high in the air, and is brown from then on.
void fryOmelette(Kitchen&, Piece* pan, float seconds) {
  // With 7 seconds a moment is 0.35: the toss begins at 4.2 seconds, the brown side shows at 4.55
  // and the omelette lands at 4.9. Pan and omelette both wait until moment 12 so that they start
  // together.
  const float moment = 0.05f * seconds;
  pan->run(sequence(wait(12 * moment), together(rotateTo(moment, 10), moveBy(moment, {0, 20})),
                    together(rotateTo(moment, 0), moveBy(moment, {0, -20}))));
  // The cooked picture hangs on the raw one, so it turns and jumps along without an animation of
  // its own.
  Piece *raw = findPart(pan, Raw), *cooked = findPart(raw, Cooked);
  raw->scale = 0;
  raw->run(sequence(scaleTo(moment, 1), wait(11 * moment),
                    together(rotateBy(2 * moment, 360), jumpBy(2 * moment, {}, 150))));
  cooked->visible = false;
  // Moment 13 is the middle of the two-moment jump, so the change of picture is hidden by the
  // turn.
  cooked->run(sequence(wait(13 * moment), show()));
}

// ---- waffles

void stirDough(Kitchen&, Piece* bowl) {
  Piece* ladle = findPart(bowl, Ladle);
  // A call while the ladle is still stirring is ignored; otherwise two sequences would turn it and
  // change its picture at once.
  if (!ladle->idle()) return;
  ladle->run(sequence(rotateTo(0.05f, 20), repeat(3, frames("RZ1T37_WaffleDoughAnim%d.png", 0, 10, 0.03f)),
                      rotateTo(0.05f, 0), call([=] { ladle->setPicture("RZ1T37_WaffleDoughAnim0.png"); })));
}

// A spoon of dough, then the door is shut until just before the end.
void bakeWaffle(Kitchen&, Piece* oven, float seconds) {
  // Here a moment is a hundredth. The spoon takes 3 + 10 + 3 and the shut door 70, so the door
  // opens after 86 moments: with 7 seconds it shuts at 1.12 and opens at 6.02.
  const float moment = 0.01f * seconds;
  Piece *raw = findPart(oven, Raw), *door = findPart(oven, Door), *spoon = findPart(oven, Spoon);
  // In the order in which setupOvens added them: 0 is the dough on the spoon, 1 the dough running
  // off it.
  const std::vector<Node*> dough = spoon->children();
  raw->scale = 0;
  // The dough on the spoon shrinks while the waffle grows, both over the 10 moments that the spoon
  // waits in its sequence.
  const auto pour = [=] {
    dough[0]->run(scaleTo(10 * moment, 0));
    dough[1]->run(sequence(show(), wait(10 * moment), hide()));
    raw->run(scaleTo(10 * moment, 1));
  };
  // The running sound lasts 70 moments, the same as the wait between close and open, so it ends as
  // the door opens.
  const auto close = [=] {
    playSound("OVENDOOR_TRUCK2.mp3");
    door->setPicture("RZ1T37_WaffleOvenDoor_Close.png");
    oven->run(SoundAction("OVENRUN_TRUCK2.mp3", 70 * moment));
    pulse(oven);
  };
  const auto open = [=] {
    playSound("OVENDOOR_TRUCK2.mp3");
    door->setPicture("RZ1T37_WaffleOvenDoor_Open.png");
    findPart(oven, Cover)->visible = false;
  };
  // The spoon's place at rest, read once so that the way in and the way back use the same point.
  const Vec2 aside = spoon->home();
  spoon->run(sequence(show(), moveTo(3 * moment, aside + Vec2{50, 0}), call(pour), wait(10 * moment),
                      moveTo(3 * moment, aside), hide(), call(close), wait(70 * moment), call(open)));
}

// ---- ice cream

void freezeMilk(Kitchen&, Piece* machine, float seconds) {
  // A twentieth of the freezing time. The pouring sound covers moments 1 to 5, the same span in
  // which the milk grows in the machine; the machine's own sound starts at moment 7 and lasts 10.
  const float moment = 0.05f * seconds;
  machine->run(sequence(wait(moment), SoundAction("DRINK POUR_TRUCK 1.mp3", 4 * moment), wait(2 * moment),
                        SoundAction("ICE CREAM MACHINE_TRUCK 8.mp3", 10 * moment)));
  Piece *glass = findPart(machine, MilkGlass), *milk = findPart(machine, Raw);
  const Vec2 home = glass->home();
  milk->scale = 0;
  milk->run(sequence(wait(moment), scaleTo(4 * moment, 1)));
  cookFade(milk, seconds, 0.4f * seconds);

  // Eleven frames, 0 to 10, at an eleventh of a moment each, so the liquid has finished moving
  // just as the glass reaches its full tilt.
  findPart(glass, Milk)->run(frames("RZ1T37_WaffleICMachineGlass_Liq%d.png", 0, 10, moment / 11));
  findPart(glass, Tilted)->run(sequence(wait(moment), show()));
  // One moment to tilt, four to pour and one to go back, so the glass is gone after six.
  glass->run(sequence(show(), together(moveTo(moment, home + Vec2{-30, 10}), rotateTo(moment, -20)), wait(4 * moment),
                      together(moveTo(moment, home), rotateTo(moment, 0)), hide()));
  // The 6 matches the moment at which the glass has gone; an earlier lid would close while the
  // milk is still being poured.
  cover(findPart(machine, Lid), 6 * moment, 18 * moment, moment);
}

// The full look of the bowl comes with whichever scoop lands first; showing it again for the next
// ones changes nothing.
void fillIceBowl(Piece* scoop, int nth) {
  leapIn(40, 0.1f, 0.05f)(scoop, nth);
  findPart(scoop->parent(), BowlFull)->visible = true;
}

// Cream lies on the ice cream, whichever came first.
void layIceCream(Piece* scoop, int nth) {
  growIn(0.2f)(scoop, nth);
  Piece* swirl = findPart(scoop->parent(), cream);
  // If the cream is still dropping from layCream, its moveTo would carry on to the lower place, so
  // it is stopped before it is set on top.
  swirl->stopActions();
  swirl->position = {};
}

// A true actionStep on the ice cream is taken to mean that it lies on the plate already. The cream
// then drops from 40 to 0, otherwise to its home at -30, in a tenth of a second either way.
void layCream(Piece* swirl, int) {
  const Vec2 place = findPart(swirl->parent(), iceCream)->actionStep ? Vec2{} : swirl->home();
  swirl->position = {0, 40};
  swirl->run(moveTo(0.1f, place));
}

// ---- fish

void boilSauce(Kitchen&, Piece* maker, float seconds) {
  Piece* ready = findPart(maker, ReadySauce);
  // The loop starts at once, although the picture is still hidden, so the sauce is already moving
  // when it appears. With 7 seconds that is at 6.3.
  loop(ready, "RZ1T37_FishSaucePan_ReadyAnim%d.png", 0, 15, 0.07f);
  appear(ready, 0.9f * seconds);
}

void flopFish(Kitchen&, Piece* tray) {
  // Grows only for a fish that really starts, so the first idle one jumps at once and the next 0.1
  // seconds later. Fish still in the air are skipped.
  float after = 0;
  for (Piece* one : partsOf(tray, Flopping)) {
    if (!one->idle()) continue;
    // The three turns take 0.06 + 0.08 + 0.05 = 0.19 seconds, so the fish is straight again just
    // before the 0.2 second jump ends.
    one->run(sequence(wait(after), together(jumpBy(0.2f, {}, 30),
                                            sequence(rotateTo(0.06f, -30), rotateTo(0.08f, 20), rotateTo(0.05f, 0)))));
    after += 0.1f;
  }
}

void fryFish(Kitchen&, Piece* pan, float seconds) {
  Piece* raw = findPart(pan, Raw);
  // Laying the fish in takes a twentieth of the frying time, 0.35 of 7 seconds.
  layIn(raw, {0, 30}, 30, 0.05f * seconds);
  pulse(raw);
}

// What is left hops when a portion was taken.
void shiftPortions(Kitchen&, Piece* store) { hop(store, 20); }

}  // namespace truck37
