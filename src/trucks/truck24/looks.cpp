/*
 * Moves the pieces that layout.cpp has built, while food is cooked, poured or laid on a plate. The
 * functions find their parts by tag and count on the layout having made them. Soup and juice come
 * in pairs, one function to start the work and one to end it, and both reach the pot or tap
 * through the index of the bowl or glass. Times given as a share of seconds stretch with the
 * cooking time.
 */
#include "core/ui/effects.h"
#include "engine/particles.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck24/baati.h"

namespace truck24 {

// ---- dal baati

void grillBaati(Kitchen&, Piece* grill, float) {
  // Delays the baatis one after another: the four of a grill start at 0, 0.025, 0.05 and 0.075
  // seconds.
  float after = 0;
  for (Piece* raw : partsOf(grill, Raw)) {
    raw->scale = 0;
    // The pulse is called last because it works on the scale too and would disturb the growing.
    // The pointer is captured by value, since the call comes after this function has returned.
    raw->run(sequence(wait(after), scaleTo(0.1f, 1), call([raw] { pulse(raw, 0.03f, 0.2f); })));
    after += 0.025f;
  }
}

// The shadow comes once they lie still.
void layBaati(Piece* food, int nth) {
  // The shadow shares the tag baati with the food, so only its name sets it apart. The real baatis
  // drop in and leave here.
  if (food->name != Shadow) return dropIn(50, 0.14f, 0.04f)(food, nth);
  food->opacity = 0;
  // It is fully there after 2.7 seconds, the wait of 2.2 and the fade of 0.5.
  food->run(sequence(wait(2.2f), fadeIn(0.5f)));
}

// ---- pakora

void fryPakora(Kitchen&, Piece* pan, float) {
  blow(pan, Bubbles, true);
  layIn(findPart(pan, Raw), {0, 30}, -60, 0.15f);
}

void dripSauce(Kitchen&, Piece* bowl) {
  hop(bowl, 30);
  Piece* drip = findPart(findPart(bowl, Fixed), Drip);
  // A new tap while the sauce still drips makes the bowl hop but leaves the drip alone, so that
  // runs don't pile up. One run takes 6.55 seconds: 0.35 of waiting, then four rounds of 31 frames
  // at 0.05.
  if (drip->idle())
    drip->run(sequence(wait(0.35f), repeat(4, frames("RZ1T24_Pakora_GreenSauce3_%d.png", 1, 31, 0.05f))));
}

// ---- soup and juice: each bowl has its own pot, each glass its own tap

void boilSoup(Kitchen& k, Piece* bowl, float seconds) {
  // The rules know only the bowl, so its index leads to the pot: bowl 32 has index 1 and boils in
  // pot 29.
  Piece *pot = k.item(SoupPot + bowl->index), *raw = findPart(pot, Raw);
  TapEffect(pot);
  blow(pot, Steam, true);
  raw->visible = true;
  cookFade(raw, seconds);
  loop(raw, "RZ1T24_Soup_Pan2_%d.png", 1, 16, 0.05f);
  // The cooked soup is a part of the raw one and moves from the start, so it is already in motion
  // when the fade brings it out.
  loop(findPart(raw, Cooked), "RZ1T24_Soup_Pan3_%d.png", 1, 15, 0.05f);
}

// Ends what boilSoup began, on the pot with the same index.
void restPot(Kitchen& k, Piece* bowl) { k.item(SoupPot + bowl->index)->restore(); }

void pourJuice(Kitchen& k, Piece* glass, float seconds) {
  // Sound, stream and filling are all timed by seconds. For a pour of 5 seconds the sound waits
  // 0.75 and is given a length of 4.
  glass->run(sequence(wait(0.15f * seconds), SoundAction("DRINK POUR_TRUCK 1.mp3", 0.8f * seconds)));
  Piece* tap = k.item(Tap + glass->index);
  tap->flipX = true;
  // Measured from home and not from where the tap is now, so repeated pours can't push it farther
  // and farther left.
  tap->position = tap->home() - Vec2{10, 0};

  auto* stream = glass->child<ParticleSystem>(Stream);
  // Stops a little before the pour is over. A pour must therefore last longer than 0.2 seconds.
  // The duration is set before the restart so that it holds for this run.
  stream->duration = seconds - 0.2f;
  // The last pour left the stream at half size, so it has to be made full again before it starts.
  stream->scale = 1;
  stream->restart();
  stream->run(sequence(wait(0.6f * seconds), scaleTo(0.4f * seconds, 0.5f)));

  Piece* filling = findPart(glass->child(Filling), Filling);
  loop(filling, "RZ1T24_Juice_Glass2_%d.png", 1, 16, 0.1f);
  filling->scale = {1, 0.7f};
  // In a pour of 5 seconds the filling shows after 1, then takes 4 to rise to its place and
  // stretch from 0.7 to full height, ending with the pour.
  filling->run(
      sequence(wait(0.2f * seconds), show(), together(moveTo(0.8f * seconds, {-32, -32}), scaleTo(0.8f * seconds, 1))));
}

// Ends what pourJuice began: the tap turns back, the stream stops, and the sparkle starts in the
// full glass.
void closeTap(Kitchen& k, Piece* glass) {
  Piece* tap = k.item(Tap + glass->index);
  tap->flipX = false;
  tap->restore();
  blow(glass, Stream, false);
  blow(glass, Sparkle, true);
}

}  // namespace truck24
