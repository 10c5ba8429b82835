/*
 * Animates the cookers of the truck while they work, and food as it arrives on a plate. The
 * cooking functions get a station, find its tagged parts and start actions on them, then return
 * while the actions run on. Durations are mostly fractions of the cooking time, so a quicker
 * cooker also moves faster; the milkshake mixer ignores that time and loops at a fixed pace.
 */
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck33/meat.h"

namespace truck33 {

static void bubble(const Piece* station, float after) {
  for (Piece* one : partsOf(station, Bubble)) {
    one->run(sequence(wait(after), show()));
    // The pause is drawn once, when the action is built, so each bubble keeps its own rhythm and
    // they don't pop in step. The loop starts at once beside the delayed show() and runs unseen
    // until then.
    one->run(forever(sequence(wait(chance::between(0.3f, 0.5f)), frames("CmnFryBubble%d.png", 1, 15, 0.04f))));
  }
}

void mixMilkshake(Kitchen&, Piece* mixer, float) {
  pulse(mixer, 0.02f, 0.07f);
  Piece* liquid = findPart(mixer, Liquid);
  loop(liquid, "RZ1T33_MSMixerLiq_Anim%d.png", 0, 1, 0.1f);
  pulse(liquid, {0, 0.05f});
  loop(findPart(mixer, Handle), "RZ1T33_MSMixerHandleAnim%d.png", 0, 1, 0.02f);
  bubble(mixer, 0);
}

// ---- food in several pieces

static void fall(Piece* piece, float height, float after, float time) {
  // Home is where the fall ends, so the lift by height starts from it and not from the present
  // position. The piece stays hidden until its turn, or it would hang in the air while it waits.
  // The jitter starts only after landing, as a last step of the sequence.
  const Vec2 home = piece->home();
  piece->visible = false;
  piece->position = home + Vec2{0, height};
  piece->run(sequence(wait(after), show(), moveTo(time, home), call([piece] { jitter(piece, 1, 0, 0.15f); })));
}

// Both parts end before the cooking does: with 10 seconds the fade takes 4 and the growth to full
// size 5.
static void warm(Piece* raw, float from, float seconds) {
  raw->opacity = 200;
  raw->scale = from;
  raw->run(together(fadeIn(0.4f * seconds), scaleTo(0.5f * seconds, 1)));
}

void fryMeat(Kitchen&, Piece* pan, float seconds) {
  bubble(pan, 0.5f * seconds);
  blow(pan, Bubbles, true);
  for (Piece* raw : partsOf(pan, Raw)) {
    warm(raw, 0.9f, seconds);
    if (raw->name != Still) jitter(raw, 1, 0, 0.15f);  // the gravy lies still
  }
}

void boilEggs(Kitchen&, Piece* boiler, float seconds) {
  float after = 0;
  for (Piece* egg : partsOf(boiler, Raw)) {
    // Eggs overlap in the air: with 10 seconds they start at 0, 0.1, 0.2 and so on, and each falls
    // for 0.2.
    fall(egg, 40, after, 0.02f * seconds);
    after += 0.01f * seconds;
  }
}

void fryKofta(Kitchen&, Piece* pan, float seconds) {
  blow(pan, Bubbles, true);
  float after = 0;
  for (Piece* raw : partsOf(pan, Raw)) {
    warm(raw, 0.8f, seconds);
    // Can run beside warm(), which changes opacity and scale while this changes position and
    // visibility.
    fall(raw, 40, after, 0.04f * seconds);
    after += 0.01f * seconds;
  }
}

void fryCornDog(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece* raw = findPart(fryer, Raw);
  grow(raw, 0.5f * seconds, 0.6f);
  jitter(raw, 1, 0, 0.15f);
}

void riseOnPlate(Piece* food, int) {
  // Moves the place that holds the food, not the food itself, so all that lies there leaps
  // together. The cast is unchecked: the food's parent must be a Piece. The place's own index is
  // handed on, and the second argument is ignored.
  auto* place = static_cast<Piece*>(food->parent());
  leapIn(30, 0.1f)(place, place->index);
  squash(place->parent());
}

}  // namespace truck33
