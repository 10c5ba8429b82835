/*
 * Animates food and tools while something cooks, is tapped or is laid on a plate. The functions
 * that are given a number of seconds fit their movements into it, so that the picture keeps step
 * with the cooking. Some work in pairs, the second clearing away what the first has set up:
 * pourShake and putDown, bakeCookies and openToaster, cookBread and askForCheese. They find their
 * parts by the tags set in layout.cpp and change looks and sounds, not what a station holds.
 */
#include <algorithm>

#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck39/seafood.h"

namespace truck39 {

// ---- cherry shake

// The first glass is filled from the jug, and the others have their shake when it is done.
void pourShake(Kitchen& k, Piece* jug, float seconds) {
  // Tilting the jug and bringing it back take 0.2 seconds each, and the rest goes to the pouring:
  // 4.6 seconds out of 5. seconds has to be more than 0.4 for this to stay above zero.
  const float pouring = seconds - 0.4f;
  jug->run(sequence(wait(0.2f), SoundAction("DRINK POUR_TRUCK 1.mp3", pouring)));
  Piece* tilted = k.item(PouringJug);
  // Each pour starts from the resting state. moveBy and rotateBy work from wherever the jug is, so
  // what was left of an earlier pour would otherwise add up.
  tilted->restore();
  tilted->visible = true;
  tilted->run(sequence(rotateTo(0.2f, -90), together(moveBy(pouring, {0, 20}), rotateBy(pouring, -10)),
                       together(moveTo(0.2f, tilted->home()), rotateTo(0.2f, 0)), hide()));
  for (Piece* cherry : partsOf(tilted, Fruit)) jitter(cherry, 2, 1);

  Piece* glass = k.item(Glass);
  // A first glass that is still full gets no stream, though the jug tilts all the same.
  if (glass->isItemReady) return;
  Piece *stream = findPart(glass, Stream), *filling = findPart(glass->child(Filling), Filling);
  stream->restore();
  stream->scale = 0;
  // The wait of 0.2 seconds matches the tilt of the jug, so nothing flows while it is still
  // turning.
  stream->run(sequence(wait(0.2f), show(), scaleTo(0.05f, 1),
                       together(scaleTo(pouring, {0.8f, 0.7f}), rotateBy(pouring, 5), moveBy(pouring, {0, 10})),
                       hide()));
  filling->restore();
  filling->scale = 0.6f;
  // The filling starts small and low inside its clip, then grows and moves up to the centre, so
  // that the glass seems to fill. It arrives just as the pouring ends, 0.2 seconds before the
  // whole time is up.
  filling->position = {-15, -63};
  filling->run(sequence(wait(0.2f), show(), together(moveTo(pouring, {}), scaleTo(pouring, 1))));
}

// Brings the pouring jug back to its resting state, whatever point the pour had reached.
void putDown(Kitchen& k, Piece*) { k.item(PouringJug)->restore(); }

void fillGlass(Piece* layer, int nth) {
  // Only the first glass has a Filling child. There the first layer doesn't leap in, since the
  // poured filling has already risen in its place and just has to be put away. The other layers,
  // and all those of the other glasses, leap in.
  const Node* glass = layer->parent();
  if (nth == 0 && glass->child(Filling))
    return findPart(glass->child(Filling), Filling)->restore();  // it is full already
  leapIn(20, 0.15f, 0.05f)(layer, nth);
}

// ---- cream cookies

void stirCream(Kitchen&, Piece* bowl) {
  // A tap during the stirring is ignored; otherwise two sets of turns and frames would run on the
  // same bowl.
  if (bowl->busy()) return;
  bowl->run(repeat(3, sequence(rotateTo(0.3f, 5), rotateTo(0.3f, 0))));
  bowl->run(frames("RZ1T39_CK_CreamAnim%d.png", 0, 30, 0.05f));
}

void bakeCookies(Kitchen&, Piece* toaster, float seconds) {
  // A tenth of the baking time, but at most 0.2 seconds: 1 second gives 0.1, and 5 seconds give
  // 0.2. So a short baking time isn't used up by the cookies growing.
  const float pop = std::min(0.2f, 0.1f * seconds);
  Piece* dough = findPart(toaster, Raw);
  grow(dough, pop);
  // The values are captured by copy because this runs later, after bakeCookies has returned. The
  // sound gets only 0.8 of the time, since the door shuts a little after the start: with 5 seconds
  // it shuts after 0.6, and the sound is over at 4.6.
  const auto close = [=] {
    playSound("OVEN DOOR_TRUCK 2.mp3");
    findPart(toaster, Open)->visible = false;
    findPart(toaster, Closed)->visible = true;
    toaster->run(SoundAction("TOASTER RUN_TRUCK 10.mp3", 0.8f * seconds));
    pulse(toaster);
  };
  toaster->run(sequence(wait(1.5f * pop), scaleTo(0.1f, {1.15f, 0.85f}), scaleTo(0.1f, {0.85f, 1.15f}),
                        scaleTo(0.1f, 1), call(close)));
}

// The counterpart of close in bakeCookies. Both have to change the two fronts together, so that
// exactly one of them is visible.
void openToaster(Kitchen&, Piece* toaster) {
  findPart(toaster, Closed)->visible = false;
  findPart(toaster, Open)->visible = true;
  squash(toaster);
}

// ---- cheese bread

void kneadDough(Kitchen&, Piece* tray) {
  // A tap while the dough is still moving does nothing, so the frames aren't started over halfway.
  if (Piece* dough = findPart(tray, Dough); dough->idle()) dough->run(frames("RZ1T39_BA_RawAnim%d.png", 0, 29, 0.05f));
}

static void toast(Piece* pan, float seconds) {
  // The fall is kept to a tenth of the time at most, so that even a very short toasting leaves
  // room for the steps after it.
  const float fall = std::min(0.15f, 0.1f * seconds);
  pan->run(SoundAction("PAN CAKE FRY_TRUCK 20.mp3", seconds));
  // Both slices fall together from 50 above their places and reach full size as they land.
  for (Piece* slice : partsOf(pan, rawBread)) {
    slice->scale = 0.3f;
    slice->position = {0, 50};
    slice->run(together(jumpTo(fall, {}, 10), scaleTo(fall, 1)));
  }
  Piece *butter = findPart(findPart(pan, rawBread), Butter), *crust = findPart(pan, Crust);
  butter->scale = 0.25f;
  // The steps add up to the whole toasting time. With 3 seconds fall is 0.15, and 0.15 + 0.15 +
  // 2.55 + 0.15 make 3, so the butter has faded away just as the time is up.
  butter->run(
      sequence(wait(fall), show(), scaleTo(fall, 1), wait(0.95f * seconds - 2 * fall), fadeOut(0.05f * seconds)));
  crust->scale = 0;
  // The crust waits for two falls, one for the bread to land and one for the butter to spread on
  // it.
  crust->run(sequence(wait(2 * fall), show(), scaleTo(0.1f, 1)));
}

static void melt(Piece* pan, float seconds) {
  const float fall = std::min(0.1f, 0.1f * seconds);
  pan->run(SoundAction("gas fire sound.mp3", seconds));
  Piece *slice = findPart(pan, rawCheese), *torch = findPart(pan, Torch);
  slice->position = {0, 15};
  slice->run(moveTo(fall, {}));
  torch->scale = 0;
  // The torch swings in first and starts to shake only when it is there, so that the jitter
  // doesn't disturb the move. The shaking has no end of its own here; askForCheese stops it.
  torch->run(sequence(show(), together(scaleTo(fall, 1), rotateTo(fall, 30), moveTo(fall, {-75, 70})),
                      call([=] { jitter(torch, 10, 10, 0.25f); }), wait(seconds - 2 * fall)));
  blow(torch, Torch, true);
}

void cookBread(Kitchen&, Piece* pan, float seconds) {
  // When cheese goes in, the plus sign is still pulsing from askForCheese and has to be put away.
  // After that, what the pan holds tells the stage: rawBread means toasting, and anything else
  // means cheese to be melted under the torch.
  findPart(pan, Wanted)->restore();
  if (pan->holds == rawBread)
    toast(pan, seconds);
  else
    melt(pan, seconds);
}

// Toasted bread waits for its cheese.
void askForCheese(Kitchen&, Piece* pan) {
  // Serves both stages, like cookBread. With rawBread in the pan the plus sign calls for the
  // cheese; otherwise the cheese has had its turn and the torch is put away.
  if (pan->holds == rawBread) {
    Piece* plus = findPart(pan, Wanted);
    plus->visible = true;
    return pulse(plus, 0.1f, 0.5f);
  }
  Piece* torch = findPart(pan, Torch);
  // Ends the shaking that melt began, or it would pull against the way home.
  torch->stopActions();
  blow(torch, Torch, false);
  torch->run(sequence(together(scaleTo(0.1f, 0), rotateTo(0.1f, 0), moveTo(0.1f, torch->home())), hide()));
}

void layBread(Piece* layer, int nth) {
  // Layers 0 and 1 leap in, and from layer 2 on they drop from above.
  if (nth < 2) return leapIn(30, 0.15f, 0.02f)(layer, nth);
  dropIn(40, 0.15f, 0.04f)(layer, nth);
}

}  // namespace truck39
