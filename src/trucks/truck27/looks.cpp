/*
 * Plays the working animations of the juicer, the grill and the fryer. The caller gives the
 * cooking time, and the main steps are fractions of it, so a faster machine plays the same show in
 * less time. Moving pieces are looked up by part tag. Where one piece gets several run() calls,
 * their waits all count from the start of the cooking, not from each other.
 */
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck27/taco.h"

namespace truck27 {

// One juicer for glasses that each take their own time.
void fillGlass(Kitchen& k, Piece* glass, float seconds) {
  // The juicer is shared, so when othersWork() is true the call ends here and the animation
  // already going is not started over.
  if (k.othersWork(glass)) return;
  Piece* juicer = k.item(Juicer);
  pulse(juicer, -0.01f, 0.07f);
  juicer->run(SoundAction("DRINK POUR_TRUCK 1.mp3", seconds));
  findPart(juicer, Front)->setPicture("RZ1T27_JJ_Machine6_1.png");
  // The stream takes the first fifth of the time and the flow the rest: with 5 seconds, 1 second
  // of stream, then 4 of rising juice.
  findPart(juicer, Stream)->run(scaleTo(0.2f * seconds, 1));
  Piece* flow = findPart(juicer, Flow);
  loop(flow, "RZ1T27_JJ_JuiceAnim%d.png", 0, 15, 0.05f);
  // The flow starts 22 units off its home and at half height, so the last step can raise and
  // stretch it back to normal.
  flow->position = flow->home() - Vec2{0, 22};
  flow->scale = {1, 0.5f};
  flow->run(sequence(wait(0.2f * seconds), show(),
                     together(moveTo(0.8f * seconds, flow->home()), scaleTo(0.8f * seconds, 1))));
}

void grillMeat(Kitchen&, Piece* grill, float seconds) {
  Piece* oil = findPart(grill, Oil);
  oil->visible = true;
  loop(oil, "RZ1T27_TC_GrillerOil%d.png", 0, 10, 0.05f);
  // With 10 seconds the oil changes size for 9.5 and shrinks to nothing in the last 0.5.
  oil->run(sequence(scaleTo(0.95f * seconds, 0.6f), scaleTo(0.05f * seconds, 0)));
  int nth = 0;
  for (Piece* piece : partsOf(grill, Raw)) {
    piece->scale = 0;
    // Only odd pieces are held back, so pieces 1 and 3 wait 0.01 and 0.03 seconds and even ones
    // none. The piece is captured by value because the call runs after the loop has moved on.
    piece->run(sequence(wait(nth % 2 ? 0.01f * float(nth) : 0), scaleTo(0, 1), call([piece] {
                          layIn(piece, {0, 60}, 0, 0.1f);
                        })));
    // A separate run(), so the raw piece vanishes at 90 percent of the whole time whatever its
    // delay above.
    piece->run(sequence(wait(0.9f * seconds), fadeOut(0)));
    ++nth;
  }
}

// The lid closes over the chicken, and opens when it is done.
void fryChicken(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece *line = findPart(fryer, OilLine), *lid = findPart(fryer, Lid);
  line->visible = true;
  grow(line, seconds, 0.7f);
  loop(line, "RZ1T27_CC_FryerOilLine%d.png", 0, 15, 0.05f);
  // The steps add up to exactly the cooking time: for 10 seconds, 0.5 + 0.1 + 9.3 + 0.1. The 0.2
  // taken off pays for the two turns, so the time must be above about 0.22 seconds or the middle
  // wait turns negative.
  lid->run(sequence(wait(0.05f * seconds), show(), rotateTo(0.1f, 0), wait(0.95f * seconds - 0.2f), rotateTo(0.1f, 50),
                    hide()));
  for (Piece* piece : partsOf(fryer, Raw)) {
    layIn(piece, {0, 50}, 0, 0.1f);
    grow(piece, seconds, 0.7f);
    // With 10 seconds the raw piece goes at 9, while the lid stays shut until 9.9 and covers the
    // change.
    piece->run(sequence(wait(0.9f * seconds), fadeOut(0)));
  }
}

}  // namespace truck27
