/*
 * Gives the cookers of truck 21 their movement and sound while they work, and quiets the bubbles
 * afterwards. The functions create no pieces: they look up parts by the tags set in layout.cpp, so
 * the setup there must have run first. fry starts the bubbles that belong to the food in the pan,
 * and calm stops them again.
 */
#include <memory>

#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck21/duck.h"

namespace truck21 {

// Uses the lookups without checking them, so the piece must have both a Blade and a Pulp part.
void press(Kitchen&, Piece* juicer, float seconds) {
  pulse(juicer, -0.01f, 0.06f);
  // The animation is made on the first pressing and then shared by later ones. It flips between
  // two pictures every 0.01 seconds, fast enough to look like turning.
  static const auto turning =
      std::make_shared<Animation>(Animation{{"RZ1T21_AJMachine2.png", "RZ1T21_AJMachine10.png"}, 0.01f});
  // This repeats without an end of its own, whatever the length of the pressing.
  findPart(juicer, Blade)->run(forever(animate(turning)));
  Piece* pulp = findPart(juicer, Pulp);
  // The pulp is timed to nine tenths of the run, for example 3.6 seconds out of 4, so it is there
  // just before the juice is ready.
  appear(pulp, 0.9f * seconds);
}

// The length of the grilling does not matter here: only the short laying in is shown.
void grillRoll(Kitchen&, Piece* place, float) { layIn(findPart(place, Raw), {}, -30, 0.1f); }

// Duck splutters louder than dough.
void fry(Kitchen& k, Piece* pan, float seconds) {
  // The pan must already know what it holds. Anything other than rawDuck takes the bun branch, so
  // a third food would look and sound like dough.
  const bool isDuck = pan->holds == rawDuck;
  pan->run(SoundAction(isDuck ? "DEEP FRY_TRUCK 1.mp3" : "PAN SOFT FRY_TRUCK 4.mp3", seconds));
  // Goes through all the children because two bun clips share one tag. The clip's tag is passed on
  // since the effect inside carries the same one.
  for (Node* child : pan->children())
    if (child->tag == (isDuck ? DuckFat : BunFat)) blow(child, child->tag, true);
  // Each piece of food in the pan is laid in, so both buns move. The splash is looped only for
  // duck, since a bun has no Splash part to find.
  for (Piece* raw : k.foodIn(pan)) {
    layIn(raw, {0, 50}, isDuck ? -50 : 0, 0.07f);
    if (isDuck) loop(findPart(raw, Splash), "RZ1T21_DOil%d.png", 1, 11, 0.1f);
  }
}

// Stops both kinds of fat without asking what the pan holds, so it also works once the food is
// gone. On a cooker without such clips, like a grill place, the loop finds nothing to do.
void calm(Kitchen&, Piece* cooker) {
  blow(cooker, Steam, false);
  for (Node* child : cooker->children())
    if (child->tag == DuckFat || child->tag == BunFat) blow(child, child->tag, false);
}

}  // namespace truck21
