/*
 * Plays the cooking animations on the pieces built in layout.cpp. Each function is handed a piece,
 * finds its tagged pictures and starts actions that run on after it returns. Several lengths are
 * fractions of the cooking time passed in, so a shorter time shortens them too. The wrap ovens
 * close in bakeWrap and open again in openOven through one shared helper.
 */
#include "core/sound.h"
#include "engine/log.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck25/wrap.h"

namespace truck25 {

// ---- toast with soup

void toastBread(Kitchen&, Piece* toaster, float seconds) {
  const float moment = 0.05f * seconds;
  findPart(toaster, Lever)->setPicture("RZ1T25_Toaster9.png");
  // The three scalings take one moment each, together 15% of the cooking time: with seconds at 7 a
  // moment is 0.35, and the toaster is back at scale 1 after 1.05. The pulse starts only then.
  toaster->run(sequence(scaleTo(moment, {0.8f, 1.2f}), scaleTo(moment, {1.2f, 0.8f}), scaleTo(moment, 1),
                        call([toaster] { pulse(toaster, -0.01f, 0.09f); })));
  for (Piece* slice : partsOf(toaster, Raw)) {
    grow(slice, moment);
  }
}

void popUp(Kitchen&, Piece* toaster) {
  findPart(toaster, Lever)->setPicture("RZ1T25_Toaster8.png");
  squash(toaster);
}

void boilSoup(Kitchen&, Piece* pot, float seconds) {
  jitter(findPart(pot, Lid), 5, 0, 0.2f);
  Piece* ready = findPart(pot, ReadySoup);
  loop(ready, "RZ1T25_SoupRE%d.png", 1, 16, 0.1f);
  appear(ready, 0.5f * seconds, 0.2f * seconds);
}

// The bowls come one after the other, each as a whole.
void fillStore(Piece* food, int nth) {
  // Only nth 0 goes on, because the action runs on the parent bowl and a second call would set its
  // scale back to 0. The parent has to be a Piece for the cast to hold.
  if (nth > 0) return;
  auto* store = static_cast<Piece*>(food->parent());
  store->scale = 0;
  // The wait grows with the index: bowls 0, 1 and 2 start after 0, 0.05 and 0.1.
  store->run(sequence(wait(0.05f * float(store->index)), backOut(scaleTo(0.1f, 1))));
}

// ---- ovens

static void comeIn(Piece* food, float time) {
  food->visible = true;
  grow(food, time);
}

// Serves both directions, so the door picture and the light change together. Files are numbered
// one ahead of the index: oven 0 uses door picture 1.
static void turn(Kitchen& k, Piece* oven, bool on) {
  playSound("OVENDOOR_TRUCK2.mp3");
  turnOven(findPart(k.playArea, OvenDoor + oven->index),
           format(on ? "RZ1T25OvenDoorC%d.png" : "RZ1T25OvenDoorO%d.png", oven->index + 1), findPart(oven, Light), on);
}

void bakeWrap(Kitchen& k, Piece* oven, float seconds) {
  turn(k, oven, true);
  for (int tag : {int(Tray), int(Raw)}) comeIn(findPart(oven, tag), 0.05f * seconds);
}

void openOven(Kitchen& k, Piece* oven) { turn(k, oven, false); }

void bakeCake(Kitchen&, Piece* oven, float) {
  playSound("OVENDOOR_TRUCK2.mp3");
  findPart(oven, DoorOpen)->visible = false;
  findPart(oven, DoorClosed)->visible = true;
  Piece* light = findPart(oven, Light);
  light->visible = true;
  flicker(light, 60, 250, 0.15f, 0.2f);
}

}  // namespace truck25
