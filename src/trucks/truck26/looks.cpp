/*
 * Moves the pieces of truck 26 while food is cooked, poured or stirred. A function finds the parts
 * of the piece it was given by tag, sets their starting state, then queues timed actions on them
 * and returns at once, so the motion plays out afterwards. Where a cooking time is passed in and
 * used, the steps are fractions of it, which keeps the picture in step with the cooker. Sauce and
 * dip share one stirring routine and differ in the path of the spoon and the swirl frames.
 */
#include <algorithm>
#include <memory>

#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/particles.h"
#include "trucks/kitchen/jug.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck26/crab.h"

namespace truck26 {

// ---- noodles

// The strands fall in one by one, sink, and the pan is full of noodles.
void boilNoodles(Kitchen&, Piece* pan, float seconds) {
  // The duration is set before the restart so that this run uses it. With a boil of 5 seconds the
  // froth is fed for 4, which leaves its last bubbles time to die away.
  auto* froth = pan->child<ParticleSystem>(Froth);
  froth->duration = 0.8f * seconds;
  froth->restart();
  const std::vector<Piece*> strands = partsOf(pan, Raw);
  // The strands appear 0.03 seconds apart, and all is the moment when the last one is in. Twenty
  // strands give 0.6 seconds, and the sinking then takes 90 per cent of the boil.
  const float all = 0.03f * float(strands.size()), sinking = 0.9f * seconds;
  float after = 0;
  for (Piece* strand : strands) {
    strand->scale = 0;
    // The zero-length actions make the strand pop up at full size once its wait is over; until
    // then its scale of 0 hides it.
    strand->run(sequence(wait(after), scaleTo(0, 1), rotateTo(0.4f, 0)));
    // This runs beside the sequence above and waits for the same time on each strand, so they drop
    // in one after another but sink together.
    strand->run(sequence(wait(all), together(fadeOut(sinking), scaleTo(sinking, {0.3f, 0}), moveTo(sinking, {0, 50}))));
    after += 0.03f;
  }
  Piece *ready = findPart(pan, ReadyNoodles), *water = findPart(pan, Water);
  // Opacity goes to 0 first, so that show() does not flash the finished noodles. They stay clear
  // for half the boil and fade in over the other half, ending at exactly the given time.
  ready->opacity = 0;
  ready->run(sequence(show(), wait(0.5f * seconds), fadeIn(0.5f * seconds)));
  water->visible = true;
  loop(water, "RZ1T26_NoodlesPan17_%d.png", 1, 11, 0.03f);
}

// ---- crab

void fryCrab(Kitchen&, Piece* pan, float seconds) {
  // The particle system sits inside a node with the same tag, so the lookup goes through Bubbles
  // twice.
  auto* bubbles = pan->child(Bubbles)->child<ParticleSystem>(Bubbles);
  bubbles->duration = seconds;
  bubbles->restart();
  Piece* raw = findPart(pan, Raw);
  layIn(raw, {0, 20}, -50, 0.1f);
  raw->scale = 1.15f;
  // The crab shrinks quickly from 1.15 to 0.9 and then swells slowly back to 1. For 5 seconds of
  // frying that ends after 0.1 + 4.5 = 4.6 seconds.
  raw->run(sequence(scaleTo(0.1f, 0.9f), scaleTo(0.9f * seconds, 1)));
}

// They are never still, so they have a hop of their own.
void scareCrabs(Kitchen&, Piece* tray) {
  constexpr int Hop = 1;
  float after = 0.02f;
  for (Piece* one : partsOf(tray, Fixed)) {
    // A crab still in its hop is skipped, so quick taps don't stack jumps on it. The delay grows
    // just for crabs that do start: with three, the second being busy, the first goes at 0.02 and
    // the third at 0.04 seconds.
    if (one->hasAction(Hop)) continue;
    one->run(sequence(wait(after), jumpBy(0.2f, {}, 20)), Hop);
    after += 0.02f;
  }
}

// ---- krasato

void grillKrasato(Kitchen&, Piece* tray, float) {
  Piece* raw = findPart(tray, Raw);
  raw->scale = 1.2f;
  raw->rotation = -90;
  // The pulse starts from a callback after the landing, because both change the scale and would
  // fight if they ran together. The grilling time is not used here.
  raw->run(sequence(together(scaleTo(0.1f, 1), rotateTo(0.1f, 0)), call([raw] {
                      pulse(raw, {-0.01f, 0.01f}, 0.15f);
                    })));
}

// ---- sauce and dip: three rounds with the spoon

static void stir(Piece* bowl, const char* swirls, const std::vector<Vec2>& round) {
  // The bowl hops on each tap, even when the spoon is busy and the check below ends the call. That
  // check also protects the swirl, since both animations are started together and last equally
  // long.
  hop(bowl, 20);
  Piece *spoon = findPart(bowl, Spoon), *swirl = findPart(bowl, Swirl);
  if (!spoon->idle()) return;
  // Three rounds of 0.93 seconds make 2.79, and the swirl matches with 31 frames of 0.03 seconds
  // per round. Change one and the other has to follow. Placing the spoon at home at the end
  // removes any drift the relative path has gathered.
  spoon->run(sequence(repeat(3, splineBy(0.93f, round)), place(spoon->home())));
  swirl->run(sequence(repeat(3, frames(swirls, 1, 31, 0.03f)), call([swirl] { swirl->restore(); })));
}

// The path begins and ends at {0, 0}, so the three rounds join without a jump.
void stirSauce(Kitchen&, Piece* bowl) {
  stir(bowl, "RZ1T26_CrabSauce2_%d.png",
       {{0, 0}, {7, 12}, {17, 12}, {22, 4}, {22, -9}, {8, -12}, {-13, -13}, {-13, 4}, {-2, 7}, {0, 0}});
}

// This path is closed as well, but wider: it reaches from -41 to 14 across. A round still takes
// 0.93 seconds, so the spoon moves faster than in the sauce.
void stirDip(Kitchen&, Piece* bowl) {
  stir(bowl, "RZ1T26_KrasatoDip4_%d.png",
       {{0, 0},
        {-14, 6},
        {-29, 8},
        {-41, 5},
        {-40, -17},
        {-30, -24},
        {-11, -24},
        {10, -24},
        {14, -13},
        {14, 2},
        {5, 7},
        {0, 0}});
}

// ---- cupcakes

void bakeCupcake(Kitchen&, Piece* oven, float) {
  // The baking time is left unnamed because nothing here depends on it: the door, the light and
  // the growing tray run at fixed speeds.
  playSound("OVENDOOR_TRUCK2.mp3");
  TapEffect(oven);
  turnOven(findPart(oven, Door), "RZ1T26_CupcakeFridge4.png", findPart(oven, Light), true);
  Piece* tray = findPart(oven, Raw);
  grow(tray, 0.1f, 0.3f);
}

// ---- orange juice

void pourJuice(Kitchen& k, Piece* jug, float seconds) {
  pourFrom(jug, k.item(Glass), seconds, {-40, 30}, -40);
  // The level falls during the first 5 per cent of the pour, waits for 90 and rises during the
  // last 5. For 10 seconds that is 0.5 + 9 + 0.5, with the 0.5 split over 11 frames.
  const AnimationRef falls = makeAnimation("RZ1T26_OrangeJuiceJug2_%d.png", 1, 11, 0.05f * seconds / 11);
  // The frames are reversed in a copy, since falls is played in the same sequence and must keep
  // its own order.
  auto rises = std::make_shared<Animation>(*falls);
  std::ranges::reverse(rises->frames);
  findPart(jug, Inside)->run(sequence(animate(falls), wait(0.9f * seconds), animate(rises)));
}

}  // namespace truck26
