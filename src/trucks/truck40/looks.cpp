/*
 * Animates the cooking by finding the tagged parts that the layout created and running timed
 * sequences on them. Several sequences often run side by side, and their waits and durations are
 * matched by hand, so a change to one usually means changing its partners. Only pourGravy also
 * affects the cooking itself, by keeping the pot busy and then reporting it done. pourTea and
 * restPot share one pot and glass among all cups and do nothing while another cup is at work.
 */
#include <algorithm>

#include "core/ui/effects.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck40/beef.h"

namespace truck40 {

// ---- soup

// A pot of gravy is lifted over the soup, which is not ready to cook before it is poured.
void pourGravy(Kitchen& k, Piece* gravy) {
  Piece *pot = k.item(SoupPot), *pouring = k.item(PouringPot), *stream = k.item(GravyStream);
  pot->isBusy = true;
  // The wait equals 0.5 seconds of approach plus 1 second of tilting below. The soup is thus ready
  // while the gravy pot is still on its way back.
  pot->run(sequence(wait(1.5f), call([=, &k] {
                      pot->isBusy = false;
                      k.done(pot);
                    })));

  findPart(gravy, Surface)->visible = false;
  pouring->restore();
  pouring->scale = 0.85f;
  pouring->run(sequence(show(), together(moveTo(0.5f, {319, 434}), scaleTo(0.5f, 1)), rotateTo(1, -10), rotateTo(0, 0),
                        together(moveTo(0.5f, pouring->home()), scaleTo(0.5f, 0.85f)), hide(),
                        call([=] { findPart(gravy, Surface)->visible = true; })));
  findPart(pouring, Surface)->run(sequence(wait(0.5f), scaleTo(1, 0.35f), hide()));

  stream->restore();
  stream->run(sequence(wait(0.5f), SoundAction("DRINK POUR_TRUCK 1.mp3", 1)));
  // Visible from 0.5 to 1.45 seconds, so the stream is gone just before the pot turns upright at
  // 1.5.
  stream->run(
      sequence(wait(0.5f), show(), together(scaleTo(0.95f, 0.8f), rotateBy(0.95f, 5), moveBy(0.95f, {10, 0})), hide()));
}

void riseGravy(Piece* level, int) {
  level->scale = 0;
  // Waits and grows in step with pourGravy's approach and tilt.
  level->run(sequence(wait(0.5f), scaleTo(1, 1)));
}

void boilSoup(Kitchen&, Piece* pot, float seconds) {
  // With 10 seconds of cooking the pot starts to pulse after 0.5.
  const float moment = 0.05f * seconds;
  cover(findPart(pot, Ladle), 0, seconds, moment);
  pot->run(sequence(wait(moment), call([=] { pulse(pot); })));
}

// Only the highest portion is seen: the soup sinks with each that is taken.
void simmer(Piece* portion, int nth) {
  // Hidden portions are animated too, so sinkSoup only has to make the next one visible.
  loop(portion, "RZ1T40_MS_PotSoupAnim%d.png", 0, 30, 0.055f);
  portion->visible = nth == 0;
}

void sinkSoup(Kitchen&, Piece* store) {
  const std::vector<Piece*> portions = partsOf(store, cookedSoup);
  const auto highest = std::ranges::find_if(portions, [](const Piece* portion) { return portion->actionStep > 0; });
  // With no portion left, nothing is shown.
  if (highest != portions.end()) (*highest)->visible = true;
}

void ladleSoup(Piece* soup, int nth) {
  dropIn(70, 0.12f, 0)(soup, nth);
  // Each part of the soup drops in, but only the first sets off the splash and the rocking, which
  // would otherwise run twice on the same parts.
  if (nth > 0) return;
  const Node* bowl = soup->parent();
  findPart(bowl, Splash)->run(sequence(wait(0.15f), show(), frames("Jq1CommonSplash_%d.png", 1, 13, 0.04f), hide()));
  findPart(bowl, Rim)->run(
      sequence(wait(0.15f),
               together(jumpBy(0.3f, {}, 30), sequence(rotateTo(0.1f, -20), rotateTo(0.1f, 30), rotateTo(0.1f, 0)))));
}

// ---- what is fried

// It falls in, sinks and comes up again, with a line of hot oil around it.
static void dip(Piece* cooker, const char* oil, float seconds) {
  Piece *food = findPart(cooker, Raw), *edge = findPart(cooker, Edge);
  // Ten seconds give 0.15, one second gives 0.1. Two falls take at most a fifth of the time, so
  // the last step below stays positive and the whole movement ends at 0.7 of the cooking time.
  const float fall = std::min(0.15f, 0.1f * seconds);
  for (Piece* piece : {food, edge}) {
    piece->scale = 0.5f;
    piece->run(sequence(scaleTo(fall, 1), scaleTo(fall, 0.7f), scaleTo(0.7f * seconds - 2 * fall, 1)));
  }
  food->position = {0, 40};
  food->run(sequence(moveTo(fall, {}), call([=] { jitter(food, 1.5f); })));
  loop(edge, oil, 0, 10, 0.055f);
  // The oil line appears once the food has sunk; it has been scaling along since the start, so the
  // sizes match.
  edge->run(sequence(wait(2 * fall), show()));
  blow(cooker, Bubbles, true);
}

void fryBeef(Kitchen&, Piece* pan, float seconds) { dip(pan, "RZ1T40_BF_OilLineAnim%d.png", seconds); }
void fryEclairs(Kitchen&, Piece* fryer, float seconds) { dip(fryer, "RZ1T40_EC_OilLine%d.png", seconds); }

void toast(Kitchen&, Piece* place, float) {
  Piece* slice = findPart(place, Raw);
  slice->position = {40, 40};
  slice->rotation = 50;
  // The random value keeps several slices from pulsing alike.
  slice->run(sequence(together(moveTo(0.1f, {}), rotateTo(0.1f, 0)),
                      call([=] { pulse(slice, chance::between(-0.03f, 0.03f), 0.15f); })));
}

void stirCream(Kitchen&, Piece* bowl) {
  Piece* swirl = findPart(bowl, Swirl);
  // A further call during the animation is ignored, so two runs never overlap.
  if (!swirl->idle()) return;
  swirl->run(bowl->identity == BerryCream ? frames("RZ1T40_EC_BerryAnim%d.png", 0, 12, 0.04f)
                                          : frames("RZ1T40_EC_KiwiAnim%d.png", 0, 14, 0.04f));
}

// ---- tea: one pot for cups that each take their own time

void pourTea(Kitchen& k, Piece* cup, float seconds) {
  if (k.othersWork(cup)) return;
  // With 3 seconds this is 2.6: the tea is full at 2.8 and the stream ends at 2.9. The time given
  // must exceed 0.4.
  const float pouring = seconds - 0.4f;
  Piece *pot = k.item(TeaPot), *glass = k.item(TeaGlass);
  pot->restore();
  // Starts where the pour ends, at height 376 + 15 = 391 and turn -50, and keeps the pot moving
  // for cups that need longer.
  const auto sway = [=] {
    pot->run(forever(sequence(together(moveTo(1, {1015, 394}), rotateTo(1, -48)),
                              together(moveTo(1, {1015, 391}), rotateTo(1, -50)))));
  };
  pot->run(sequence(together(moveTo(0.2f, {1015, 376}), rotateTo(0.2f, -40)),
                    together(moveBy(pouring, {0, 15}), rotateBy(pouring, -10)), call(sway)));
  pot->run(sequence(wait(0.2f), forever(SoundAction("DRINK POUR_TRUCK 1.mp3", 5))));

  glass->restore();
  glass->visible = true;
  Piece *filling = findPart(glass, Tea), *stream = findPart(glass, Stream);
  filling->scale = 0.25f;
  filling->position = {10, -15};
  filling->run(sequence(wait(0.2f), show(), together(moveTo(pouring, {}), scaleTo(pouring, 1))));
  stream->scale = 0;
  stream->run(sequence(wait(0.2f), show(), scaleTo(0.1f, 1),
                       together(scaleTo(pouring, {1, 0.95f}), rotateBy(pouring, -5), moveBy(pouring, {-5, 5}))));
}

void restPot(Kitchen& k, Piece* cup) {
  if (k.othersWork(cup)) return;
  Piece* pot = k.item(TeaPot);
  // Kept across restore, so the pot glides home from where it was instead of jumping.
  const Vec2 raised = pot->position;
  const float turn = pot->rotation;
  pot->restore();
  k.item(TeaGlass)->restore();
  pot->position = raised;
  pot->rotation = turn;
  pot->run(together(moveTo(0.1f, pot->home()), rotateTo(0.1f, 0)));
}

}  // namespace truck40
