/*
 * Animates the pieces that layout.cpp has built: pouring lemonade, baking fish, frying eggs and
 * tugging at the sausages. The functions keep no state of their own; they find their pieces by
 * tag, index or name and start timed actions on them. Pouring and baking come in pairs, with
 * stopPouring and openOven undoing what pourLemonade and bakeFish began. Where a duration is
 * passed in, the steps are fractions of it, so the parts of an animation stay in step at any
 * speed.
 */
#include "core/sound.h"
#include "engine/log.h"
#include "trucks/kitchen/egg.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck18/salmon.h"

namespace truck18 {

// ---- lemonade

static Piece* poured(Kitchen& k) { return findPart(k.item(Glass)->child(Liquid), Liquid); }

// The mixer tips over the first glass.
void pourLemonade(Kitchen& k, Piece* mixer, float seconds) {
  // The pour is split into 20 moments. The mixer uses 2 + 1 + 14 + 1 + 2 of them and so ends
  // exactly after the given seconds; with 4 seconds a moment lasts 0.2.
  const float moment = 0.05f * seconds;
  mixer->run(sequence(together(moveTo(2 * moment, {977, 353}), rotateTo(2 * moment, -52)), wait(moment),
                      together(moveTo(14 * moment, {968, 362}), rotateTo(14 * moment, -60)), wait(moment),
                      together(moveTo(2 * moment, mixer->home()), rotateTo(2 * moment, 0))));
  // The 16 frames share the 14 moments of the slow tilt, after the first 3 have passed.
  findPart(mixer, Liquid)->run(sequence(wait(3 * moment), frames("RZ1T18_JLiquid%d.png", 1, 16, 14 * moment / 16)));

  Piece* stream = findPart(k.item(Glass), Stream);
  // An earlier pour leaves the stream at a height of 0.65, so the scale is set afresh. Position
  // and rotation are not, which is why stopPouring has to restore the stream.
  stream->scale = {1, 0.5f};
  // The stream runs from moment 2 to moment 18, and is hidden just as the mixer starts on its way
  // home.
  stream->run(
      sequence(wait(2 * moment), show(), scaleTo(moment, 1),
               together(moveTo(14 * moment, {29, 17}), rotateTo(14 * moment, -5), scaleTo(14 * moment, {1, 0.65f})),
               wait(moment), hide()));
  // A first glass that is already full keeps its liquid as it is. Otherwise the liquid rises for
  // 15 moments after a wait of 3, and so stops together with the stream.
  if (!k.item(Glass)->isItemReady) poured(k)->run(sequence(wait(3 * moment), show(), moveTo(15 * moment, {})));
}

void stopPouring(Kitchen& k, Piece*) {
  for (Piece* liquid : {findPart(k.item(Glass), Stream), poured(k)}) liquid->restore();
}

// ---- fish

static void turnOven(Kitchen& k, const Piece* oven, const char* doors, bool on) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // The door is looked up in the play area, where setupOvens puts it, but the light in the oven
  // itself. Oven 1 uses door tag 11 and door picture 2. The call goes to the shared turnOven,
  // which takes other parameters than this one.
  turnOven(findPart(k.playArea, Door + oven->index), format(doors, oven->index + 1), findPart(oven, Light), on);
}

void bakeFish(Kitchen& k, Piece* oven, float seconds) {
  turnOven(k, oven, "RZ1T18_OvenDoor_C%d.png", true);
  Piece* fish = findPart(oven, Raw);
  // The growth takes the first tenth of the baking time, while the raw fish fades out over the
  // whole of it.
  grow(fish, 0.1f * seconds);
  fish->run(fadeOut(seconds));
}

void openOven(Kitchen& k, Piece* oven) { turnOven(k, oven, "RZ1T18_OvenDoor_O%d.png", false); }

// ---- eggs

void fryEgg(Kitchen&, Piece* pan, float seconds) { crackEgg(pan, seconds, "RZ1T18_EggR%d.png", "RZ1T18_EggF%d.png"); }

void pullSausages(Kitchen&, Piece* tray) {
  float delay = 0;
  for (Node* sausage : tray->children()) {
    // Sausages still on the move are left alone, so a second call cannot start them again halfway.
    if (sausage->name == Still || !sausage->idle()) continue;
    // The way back ends at {0, 0}, which is right only because setupEggs gives these parts no
    // offset.
    sausage->run(sequence(wait(delay), moveTo(0.07f, {-30, 30}), moveTo(0.07f, {})));
    // The delay grows only for sausages that do move, so three of them start at 0, 0.03 and 0.06
    // seconds, whatever is skipped between them.
    delay += 0.03f;
  }
}

}  // namespace truck18
