/*
 * Animates the pieces that layout.cpp has built, from filling and frying to cooling down and
 * moving the oven trays. The functions find their pictures by tag and start timed actions on them,
 * then return at once while the actions go on. Most delays are fractions of the cooking time
 * passed in, so a quicker machine shows the same steps in the same proportion. The Kitchen
 * parameter is left unnamed because none of them uses it.
 */
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck29/fish.h"

namespace truck29 {

void fillGlass(Kitchen&, Piece* glass, float seconds) {
  // Two steps, because the clip and the liquid inside it carry the same tag.
  Piece* liquid = findPart(glass->child(Liquid), Liquid);
  liquid->visible = true;
  // The target {} is the origin of the clip; the layout starts the liquid lower and to the left,
  // so it rises into view.
  liquid->run(moveTo(seconds, {}));
}

// The tag is needed twice: first for the clip on the pan, then for the effect within it. Both the
// deep pan and the frying pans are built that way, so one helper serves both.
static void boil(Piece* pan, bool on) { blow(pan->child(Bubbles), Bubbles, on); }

void fryNachos(Kitchen&, Piece* pan, float seconds) {
  boil(pan, true);
  // The bubbling ends before the chips have finished changing: with 10 seconds it stops at 5,
  // while the raw pictures are gone at 6.
  pan->run(sequence(wait(0.5f * seconds), call([pan] { boil(pan, false); })));
  for (Piece* chip : partsOf(pan, Raw)) {
    chip->run(fadeOut(0.6f * seconds));
    cookFade(chip, 0.6f * seconds);
    jitter(chip, 1, 0, 0.2f);
  }
}

// With 10 seconds the fish is laid in during the first 0.5, the raw picture starts to fade at 4
// and is gone at 6.
void fryFish(Kitchen&, Piece* pan, float seconds) {
  Piece *fish = findPart(pan, Raw), *oil = findPart(pan, Oil);
  layIn(fish, {-35, 90}, -80, 0.05f * seconds);
  fish->run(sequence(wait(0.4f * seconds), fadeOut(0.2f * seconds)));
  cookFade(fish, 0.6f * seconds, 0.1f * seconds);
  loop(oil, "RZ129FPOil%d.png", 1, 16, 0.1f);
  // The wait equals the time layIn takes, so oil and bubbles appear as the fish lands. Change both
  // fractions together.
  oil->run(sequence(wait(0.05f * seconds), show(), call([pan] { boil(pan, true); })));
}

// Stops bubbles and steam only; food and oil pictures are left as they are.
void coolDown(Kitchen&, Piece* pan) {
  boil(pan, false);
  blow(pan, Steam, false);
}

// A tray is at work a little deeper in the oven than where it comes out.
void pushIn(Kitchen&, Piece* tray, float seconds) {
  // The target is counted from home() and not from the present position, so repeated batches don't
  // make the tray drift.
  tray->run(moveTo(0.05f * seconds, tray->home() + Vec2{10, 30}));
  Piece* dough = findPart(tray, Raw);
  dough->run(sequence(wait(0.4f * seconds), fadeOut(0.2f * seconds)));
  cookFade(dough, 0.6f * seconds, 0.2f * seconds);
}

// Ends at an offset from home too, less deep than pushIn, and always in 0.2 seconds since no
// cooking time is involved here.
void pullOut(Kitchen&, Piece* tray) { tray->run(moveTo(0.2f, tray->home() + Vec2{5, 20})); }

}  // namespace truck29
