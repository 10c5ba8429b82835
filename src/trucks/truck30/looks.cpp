/*
 * Plays what is seen while food cooks on each machine. Every function gets the kitchen and the
 * piece at work, and those that cook also get the cooking time in seconds. They find the parts by
 * the tags given during setup and start actions timed as shares of that time, so a faster machine
 * plays the same show in less time. Nothing here waits or reports back: the functions start the
 * actions and return.
 */
#include "core/sound.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck30/bento.h"

namespace truck30 {

// The arm shakes ice off at four places.
void crushIce(Kitchen&, Piece* machine, float seconds) {
  // The moves add up to 8.5 moments, or 85% of the time, so the arm is back at rest before the ice
  // is done. With 7 seconds a moment is 0.7 and the arm stops after 5.95.
  const float moment = 0.1f * seconds;
  Piece* arm = findPart(machine, Arm);
  // One action, placed in the sequence four times. It holds just the pointer to the arm, so the
  // arm must outlive the run.
  const Action flakes = call([arm] { blow(arm, Flakes, true); });
  arm->run(sequence(moveTo(moment, {-10, 30}), flakes, moveTo(moment, {}), moveTo(moment, {-20, 30}), flakes,
                    moveTo(moment, {-10, 0}), moveTo(1.5f * moment, {15, 30}), flakes, moveTo(moment, {15, 0}),
                    moveTo(moment, {-10, 30}), flakes, moveTo(moment, {})));
}

// The pie pops up in the first 5% of the time, and the door shuts after that. With 6 seconds the
// door closes at 0.3.
void bakePie(Kitchen&, Piece* oven, float seconds) {
  Piece* pie = findPart(oven, Raw);
  pie->scale = 0;
  // Sound, door and lamps sit in a call at the end of the sequence; done directly, they would
  // happen at once and close the door on a pie still growing.
  pie->run(sequence(scaleTo(0.05f * seconds, 1), call([oven] {
                      playSound("OVENDOOR_TRUCK2.mp3");
                      findPart(oven, Door)->setPicture("RZ1T30_CPOvenDoor_Close.png");
                      for (Piece* light : partsOf(oven, Lamp)) {
                        light->visible = true;
                        flicker(light, 150, 255, 0.3f, 0.3f);
                      }
                    })));
}

// Starts the strong bubbling, which goes on until coolDown() stops it. The slot grows during the
// first half of the time.
void fryTiki(Kitchen&, Piece* slot, float seconds) {
  blow(slot, Bubbles, true);
  grow(slot, 0.5f * seconds, 0.7f);
  for (Piece* piece : partsOf(slot, Raw)) {
    // Sets where the fade starts: the pieces begin partly see-through and are solid after 40% of
    // the time, or 2.8 of 7 seconds.
    piece->opacity = 150;
    piece->run(fadeIn(0.4f * seconds));
    jitter(piece, 1);
  }
}

// Stops what cooking left running in a slot: the bubbles begun by fryTiki() and the steam.
void coolDown(Kitchen&, Piece* slot) {
  blow(slot, Bubbles, false);
  blow(slot, Steam, false);
}

// The lid is a part of the cooker, not of the pot, so it is found through the cooker with the
// pot's index: index 2 gives tag 3. The two shares, 0.95 and 0.05, add up to the whole cooking
// time.
void boilRice(Kitchen& k, Piece* pot, float seconds) {
  const Piece* cooker = k.item(RiceCooker);
  cover(findPart(cooker, Lid + pot->index), 0, 0.95f * seconds, 0.05f * seconds, lidOn(cooker));
}

// It holds a piece more with each upgrade.
void grillSalmon(Kitchen& k, Piece* grill, float seconds) {
  const int pieces = k.levelOf(item::SalmonFishGrill);
  // A single piece is shifted from its usual place; two or three pieces keep the places their
  // anchors give them.
  const Vec2 place = pieces == 1 ? Vec2{-25, -18} : Vec2{};
  int nth = 0;
  for (Piece* fish : partsOf(grill, Raw)) {
    // Hides all pieces first, including those past the limit. That is why the next line continues
    // instead of breaking out: at level 2 the third piece must still be hidden.
    fish->visible = false;
    if (nth == pieces) continue;
    fish->position = place + Vec2{0, 40};
    // Each piece appears 1% of the time after the one before and drops 40 units within 2%. With 7
    // seconds the pieces start at 0, 0.07 and 0.14 and each falls for 0.14.
    fish->run(sequence(wait(0.01f * seconds * float(nth)), show(), moveTo(0.02f * seconds, place)));
    // The random value keeps the pieces from pulsing in step.
    pulse(fish, 0.02f, chance::between(0.1f, 0.15f));
    ++nth;
  }
}

}  // namespace truck30
