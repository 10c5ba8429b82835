/*
 * Animates the stations of truck 15 while they work: pouring falooda, grilling meat, boiling rice
 * and moving the eggs. The functions find parts by the tags that layout.cpp gave them and start
 * timed actions on them, then return at once while the actions play on. Several come in pairs,
 * where the second undoes what the first leaves behind: pourFalooda and putGlassAway, boilRice and
 * openPot. Actions started together are kept in step only by their waiting times, so a change to
 * one usually needs the same change in the others.
 */
#include "core/goods/boosters.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck15/biryani.h"

namespace truck15 {

// ---- falooda

// The maker tips over a glass of its own that stands beside it meanwhile.
void pourFalooda(Kitchen& k, Piece* maker, float seconds) {
  // A twentieth of the pouring time. The steps of the maker take 1, 2, 14, 1 and 2 of these, 20 in
  // all, so the maker is back in place just as the time is up. With 5 seconds a moment is 0.25 and
  // the pouring itself lasts 3.5. If one step gets longer, another must get shorter.
  const float moment = 0.05f * seconds;
  maker->run(sequence(fadeOut(moment), together(rotateTo(2 * moment, 45), moveTo(2 * moment, {39, 69})),
                      together(rotateTo(14 * moment, 55), moveTo(14 * moment, {30, 104})), wait(moment),
                      together(rotateTo(2 * moment, 0), moveTo(2 * moment, maker->home()))));
  Piece* glass = k.item(MakerGlass);
  // The glass appears at moment 2, while the maker is still tipping, and so stands ready before
  // the stream starts at moment 3.
  glass->run(sequence(wait(2 * moment), show()));
  Piece *drink = findPart(glass, Drink), *pour = findPart(glass, Pour);
  // The drink is made invisible at once, so the glass looks empty when it appears, even if an
  // earlier pour had filled it.
  drink->scale = 0;
  // Waits 3 moments, as the maker's first two steps do, then jumps to a flat layer and grows for
  // 14. It is full at moment 17, when the slow tipping ends and the stream is hidden.
  drink->run(sequence(wait(3 * moment), scaleTo(0, {0.7f, 0.2f}), scaleTo(14 * moment, 1)));
  pour->run(sequence(wait(3 * moment), show(), moveBy(14 * moment, {-3, 23}), hide()));
}

// Needed after each pour, because pourFalooda hides the stream again but leaves the full glass
// standing.
void putGlassAway(Kitchen& k, Piece*) { k.item(MakerGlass)->restore(); }

// ---- barbecue

void grillMeat(Kitchen&, Piece* grill, float) {
  // Only the raw pictures are laid in, since cooked and burnt ones show meat that is already on
  // the grill. Each piece draws its own random number up to 0.1, so the six do not move as one
  // block.
  for (Piece* piece : partsOf(grill, Raw)) {
    layIn(piece, {-10, -10}, -35, 0.1f);
    pulse(piece, chance::between(0.0f, 0.1f), 0.2f);
  }
}

// ---- biryani

void boilRice(Kitchen&, Piece* pot, float seconds) {
  // Puts the lid on and swaps still water for boiling rice. The lid waits 0.15 seconds and closes
  // in another 0.15.
  Piece *rice = findPart(pot, Raw), *lid = findPart(pot, Lid);
  // Raw and cooked rice run through 8 frames at the same 0.05 seconds, so their bubbles match
  // while one gives way to the other. A different speed for either would show as a double image.
  loop(rice, "RZ1T15_Biryani_Maker3_%d.png", 1, 8, 0.05f);
  loop(findPart(rice, Cooked), "RZ1T15_Biryani_Maker4_%d.png", 1, 8, 0.05f);
  grow(rice, 0.1f);
  // The fade takes the whole cooking time, so the colour of the rice also tells the player how far
  // it is.
  rice->run(fadeOut(seconds));
  lid->run(sequence(wait(0.15f), show(), rotateTo(0.15f, 0)));
  // The pot gives its jolt at 0.28 seconds, just as the lid comes down at 0.3. If the lid's times
  // change, this wait has to change too.
  pot->run(sequence(wait(0.28f), call([pot] { pulse(pot, {0.02f, -0.02f}); })));
}

// Rice that is done at once has built up no steam.
void openPot(Kitchen&, Piece* pot) {
  if (!glv.isBoosterEnable(booster::InstaCook)) {
    playSound("FISH LID RELEASE_TRUCK 13.mp3");
    squash(pot);
  }
  // Outside the if, so the lid comes off with the booster as well; only the sound and the squash
  // are left out. Hiding comes last, once the lid has swung open.
  findPart(pot, Lid)->run(sequence(wait(0.15f), rotateTo(0.15f, 40), hide()));
}

// Starts the movement and never stops it. It is called once at setup and again by takeEgg, which
// first ends the old movement.
void rollEggs(Kitchen&, Piece* tray) {
  for (Piece* egg : partsOf(tray, Loose)) jitter(egg, 1);
}

// The eggs are stopped before they are put back, since a running movement would push them off
// again. Putting them home matters because the new jitter would otherwise start from wherever the
// last one left them, and they could wander over time.
void takeEgg(Kitchen& k, Piece* tray) {
  for (Piece* egg : partsOf(tray, Loose)) {
    egg->stopActions();
    egg->position = egg->home();
  }
  hop(tray, 30);
  // Rolling starts again after 0.3 seconds, so that it does not mix with the hop. The action keeps
  // a reference to the kitchen, which must therefore live at least as long as the tray's actions.
  tray->run(sequence(wait(0.3f), call([&k, tray] { rollEggs(k, tray); })));
}

}  // namespace truck15
