/*
 * Plays the cooking animations of truck 2 on the pieces built in layout.cpp. Each function finds
 * its parts by tag and starts actions that run on after it returns, so the order on screen comes
 * from waits and sequences, not from the order of the lines. Where a length in seconds is passed
 * in, the steps are cut to fit it. whisk() and scoopIceCream() ignore a call that comes while
 * their tool is still moving.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck02/cake.h"

namespace truck2 {

// ---- smoothie

void blend(Kitchen&, Piece* maker, float seconds) {
  // The two turns take 0.1 seconds each and the wait takes the rest, so the lever is back exactly
  // when the blending ends: for 5 seconds, 0.1 + 4.8 + 0.1. The time passed in must not be under
  // 0.2.
  findPart(maker, Lever)->run(sequence(rotateTo(0.1f, 50), wait(seconds - 0.2f), rotateTo(0.1f, 0)));
  loop(findPart(maker, Pipe), "RZ1T2_SM_TankPipeAnim%d.png", 0, 15, 0.05f);

  Piece* stream = findPart(maker, Stream);
  loop(stream, "RZ1T2_SM_LiquidPour%d.png", 0, 10, 0.05f);
  fillUp(stream, tank(maker), seconds);
}

// ---- soup

void stirSoup(Kitchen&, Piece* pot) { jitter(findPart(pot, Stirrer), 2, 2, 0.5f); }

void ladleSoup(Kitchen&, Piece* pot, float seconds) {
  findPart(pot, Stirrer)->visible = false;
  ladle(findPart(pot, Ladle), {78, 152}, 53, 45, seconds);
}

// ---- ice cream

void bakeCone(Kitchen&, Piece* machine, float seconds) {
  // Pouring takes the first fifth of the time and the closed lid the rest: with 5 seconds, 1 and
  // 4.
  const float pouring = 0.2f * seconds;
  findPart(machine, Plug)->visible = true;
  Piece* spoon = findPart(machine, Spoon);
  spoon->visible = true;
  spoon->run(sequence(together(moveTo(pouring, {78, 53}), rotateTo(pouring, -10)), hide()));
  findPart(spoon, Liquid)->run(scaleTo(pouring, 0.1f));
  findPart(spoon, SpoonPour)->run(scaleTo(pouring, 0.7f));
  Piece* batter = findPart(machine, Raw);
  grow(batter, pouring);

  // The lid may close only when the spoon is done, so the swap waits for the pouring time. The
  // lambda keeps a copy of the pointer, as it runs after this function has returned.
  machine->run(sequence(wait(pouring), call([=] {
                          playSound("OVENDOOR_TRUCK2.mp3");
                          machine->run(SoundAction("TOASTER RUN_TRUCK 10.mp3", seconds - pouring));
                          findPart(machine, LidOpen)->visible = false;
                          findPart(machine, LidClosed)->visible = true;
                          pulse(machine);
                        })));
}

void openConeMachine(Kitchen&, Piece* machine) {
  findPart(machine, Plug)->visible = findPart(machine, LidClosed)->visible = false;
  findPart(machine, LidOpen)->visible = true;
  squash(machine);
}

// Batter and cream are stirred when some is taken.
void whisk(Kitchen&, Piece* bowl) {
  Piece* stick = findPart(bowl, Whisk);
  // A second stir would start from wherever the stick is, so a call during the movement is
  // dropped.
  if (!stick->idle()) return;
  const bool cream = bowl->identity == Cream;
  findPart(bowl, Batter)
      ->run(repeat(4, cream ? frames("RZ1T2_CK_CreamLiquid%d.png", 0, 15, 0.05f)
                            : frames("RZ1T2_IC_ConeRawLiquid%d.png", 0, 30, 0.033f)));
  // The path starts and ends at home, so four rounds of 1 second bring the stick back to where it
  // began, without drift.
  const Vec2 at = stick->home();
  stick->run(
      repeat(4, sequence(together(bezierTo(0.5f, at, at + Vec2{30, 50}, at + Vec2{63, 5}), rotateTo(0.5f, 20)),
                         together(bezierTo(0.5f, at + Vec2{63, -25}, at + Vec2{25, -12}, at), rotateTo(0.5f, 0)))));
}

void scoopIceCream(Kitchen&, Piece* storage) {
  Piece *scooper = findPart(storage, Scooper), *shade = findPart(storage, Shade);
  if (!scooper->idle()) return;
  playSound("ice cream scoop_world 2.mp3");
  // The last scoop left the scooper at {21, 39}, turned to 40, so position, angle and visibility
  // are set afresh.
  scooper->position = scooper->home();
  scooper->rotation = 120;
  scooper->visible = true;
  scooper->run(sequence(together(jumpTo(0.1f, {63, 73}, 80), rotateTo(0.1f, 50)),
                        together(moveTo(0.5f, {21, 39}), rotateTo(0.5f, 40)), hide()));
  Piece* ball = findPart(scooper, ScooperBall);
  ball->scale = 0;
  // The ball waits out the 0.1 second jump and grows during the 0.5 second pull, so it is full
  // when the scooper disappears.
  ball->run(sequence(wait(0.1f), scaleTo(0.5f, 1)));
  shade->visible = true;
  shade->scale = 0;
  shade->run(sequence(wait(0.1f), scaleTo(0.5f, 1), hide()));
}

// ---- cake

void bakeCake(Kitchen& k, Piece* oven, float seconds) {
  playSound("OVEN DOOR 2_TRUCK 6.mp3");
  turnOven(ovenDoor(k, oven), "RZ1T2_Cake_OvenDoor2.png", findPart(oven, Embers), true);
  bake(findPart(oven, Raw), seconds, findPart(oven, Heat));
}

void openOven(Kitchen& k, Piece* oven) {
  turnOven(ovenDoor(k, oven), "RZ1T2_Cake_OvenDoor1.png", findPart(oven, Embers), false);
}

}  // namespace truck2
