/*
 * Animates the stations while they wait, cook and keep food warm, using the parts that the layout
 * has tagged. Most cooking times are cut into moments of a twentieth of the whole, so that the
 * movements keep their proportions at each level's speed. The noodle boiler goes through three
 * phases: an empty bar, a bar that fills while boiling, and one that drains while the noodles
 * cool. The same bar serves all three, so a new phase must not meet an action left over from the
 * one before.
 */
#include "core/progress/truck.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "engine/chance.h"
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck41/noodles.h"

namespace truck41 {

// ---- noodles: the boiler has a bar of its own, that also shows how long they stay warm

static ProgressTimer* level(const Piece* boiler) { return findPart(boiler, Gauge)->child<ProgressTimer>(Level); }

// The bar may still be draining from the last portion. It is stopped before it is set to 0, or the
// old action would go on changing it.
void waitForNoodles(Kitchen&, Piece* boiler) {
  level(boiler)->stopActions();
  level(boiler)->setPercent(0);
  pulse(findPart(findPart(boiler, Gauge), Ready), 0.1f);
}

void boilNoodles(Kitchen&, Piece* boiler, float seconds) {
  findPart(findPart(boiler, Gauge), Ready)->visible = false;
  level(boiler)->run(progressTo(seconds, 100));

  // With 4 seconds this is 0.2. The boiler's steps add up to the full time: 3 stretches, 1 wait,
  // 13 moments of boiling and 3 stretches make 20 moments.
  const float moment = 0.05f * seconds;
  Piece* water = findPart(boiler, Water);
  cover(findPart(boiler, Bundle), moment, 5 * moment, 0.1f, {19, 37});
  // Called four moments in, when the boiler has settled from its first stretching, so water and
  // noodles start to move together.
  const auto boil = [=] {
    water->visible = true;
    loop(water, "RZ1T41_WaterFrame%d.png", 1, 10, 0.066f);
    loop(findPart(boiler, Raw), "RZ1T41_NoodleFrame%d.png", 1, 10, 0.066f);
  };
  const auto stretch = [=](float width, float height) { return scaleTo(moment, {width, height}); };
  boiler->run(sequence(stretch(0.9f, 1.1f), stretch(1.1f, 0.9f), stretch(1, 1), wait(moment), call(boil),
                       wait(13 * moment), stretch(1.1f, 0.9f), stretch(0.9f, 1.1f), stretch(1, 1)));
}

// Not while a lesson may need them.
static void getCold(Kitchen& k, Piece* boiler) {
  if (hints.isHintAvailable) {
    // Asks again every half second until no hint is available. The call comes from an action and
    // not from the stack, so a long lesson does no harm. The kitchen is held by reference and must
    // outlive the boiler's actions.
    boiler->run(sequence(wait(0.5f), call([=, &k] { getCold(k, boiler); })));
    return;
  }
  const Item record = BaseConfig->getItemDetails(item::NoodleBoiler);
  const int seconds = ofLevel(record, record.burnTime);
  // Bar, water and burning get the same number of seconds, so the bar reaches 0 just when the
  // noodles' time is up.
  level(boiler)->run(progressTo(float(seconds), 0));
  findPart(boiler, Water)->run(fadeOut(float(seconds)));
  k.burnIn(boiler, seconds);
}

void keepWarm(Kitchen& k, Piece* boiler) {
  // The strong steam of boiling gives way to the weaker vapour before the cooling starts.
  blow(boiler, Steam, false);
  blow(boiler, Vapour, true);
  getCold(k, boiler);
}

void grill(Kitchen&, Piece* grill, float) {
  findPart(grill, Rack)->visible = true;
  float after = 0;
  for (Piece* food : partsOf(grill, Raw)) {
    // Set before the wait, or the later pieces would lie there at full size until their turn.
    food->scale = 0;
    // The four pieces start 0.05 seconds apart, so the last begins at 0.15 and is full size at
    // 0.25. The pulse follows only then, since both change the scale, and its random value keeps
    // the pieces from moving in step.
    food->run(sequence(wait(after), scaleTo(0.1f, 1), call([=] { pulse(food, 0.03f, chance::between(0.1f, 0.2f)); })));
    after += 0.05f;
  }
}

// ---- meat or fish, with rice

void bakeMeat(Kitchen&, Piece* oven, float seconds) {
  // Takes whatever raw pieces the oven has, so one call serves both.
  for (Piece* food : partsOf(oven, Raw)) bake(food, seconds);
  Piece* glow = findPart(oven, Glow);
  glow->visible = true;
  flicker(glow, 60, 255, 0.4f, 0.45f);
}

void boilRice(Kitchen&, Piece* cooker, float seconds) {
  const float moment = 0.05f * seconds;
  // The raw rice stays for 14 of the 20 moments and is gone after 18: with 10 seconds it fades
  // from second 7 to second 9.
  findPart(cooker, Raw)->run(sequence(wait(14 * moment), fadeOut(4 * moment)));
  cover(findPart(cooker, Lid), moment, seconds, moment);
  // The pulse waits until the scale is back at 1, so it does not work against the stretching. It
  // changes the height only.
  cooker->run(sequence(scaleTo(moment, {0.8f, 1.2f}), scaleTo(moment, {1.2f, 0.8f}), scaleTo(moment, 1), call([=] {
                         pulse(cooker, {0, 0.02f}, 0.07f);
                       })));
}

}  // namespace truck41
