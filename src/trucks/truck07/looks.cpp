/*
 * Animates the cookers of truck 7 while they work. Each starting function is given the station
 * piece and a duration in seconds, finds the tagged parts the layout put on it and sets actions
 * going that run on after the function has returned. Inner timings are fractions of that duration,
 * so an upgraded, faster cooker plays the same show in less time. The waffle machine is the one
 * with a second half: bakeWaffle closes it part of the way through, and openMachine opens it
 * again.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck07/waffle.h"

namespace truck7 {

void mixJuice(Kitchen&, Piece* mixer, float seconds) {
  pulse(mixer, {0, 0.02f}, 0.07f);
  Piece *liquid = findPart(mixer, Liquid), *stream = findPart(mixer, Stream);
  loop(liquid, "RZ1T7_JCMixerLiquidAnim%d.png", 0, 15, 0.05f);
  liquid->visible = stream->visible = true;
  // Start at a tenth of the height and 0.7 of the width on every run, because the previous run
  // left the liquid at full scale. The action below brings it back to 1 exactly as the time runs
  // out.
  liquid->scale = {0.7f, 0.1f};
  liquid->run(scaleTo(seconds, 1));
  grow(stream, 0.07f * seconds);
}

// Both kinds of pan: the oil boils away while the food fries.
static void boilOil(const Piece* pan, float seconds, float left) {
  Piece* oil = findPart(pan, Oil);
  oil->visible = true;
  loop(oil, "RZ1T7_ChickenPan_OilAnim%d.png", 0, 15, 0.05f);
  // The oil holds its size for the first fifth, then shrinks over the next three fifths. With 10
  // seconds it starts at 2 and is done at 8, which leaves the last 2 seconds still. Pork passes 0
  // for left, so its oil vanishes, while confit keeps 0.4.
  oil->run(sequence(wait(0.2f * seconds), scaleTo(0.6f * seconds, left)));
}

void fryPork(Kitchen&, Piece* pan, float seconds) {
  boilOil(pan, seconds, 0);
  layIn(findPart(pan, Raw), {0, 30}, -30, 0.05f * seconds);
}

void fryConfit(Kitchen&, Piece* fryer, float seconds) {
  boilOil(fryer, seconds, 0.4f);
  Piece* legs = findPart(fryer, Raw);
  grow(legs, 0.05f * seconds);
  jitter(legs, 1);
}

// ---- waffles

static void closeMachine(Piece* machine, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // The running sound gets the time still left after the door shuts, not the whole baking time, so
  // that it ends together with the waffle.
  machine->run(SoundAction("OVENRUN_TRUCK2.mp3", seconds));
  findPart(machine, Door)->setPicture("RZ1T7_WaffleMachineDoorClose.png");
  findPart(machine, Lid)->visible = false;
  pulse(machine);
}

// The baking time is cut into 20 moments. The spoon moves in during the first, pours and waits
// during the next two, and the door shuts after 3; closeMachine then gets the remaining 17. With
// 10 seconds a moment is 0.5, the door shuts at 1.5 and the machine runs for 8.5. Changing one of
// the steps means changing the 17 as well, or sound and baking drift apart.
void bakeWaffle(Kitchen&, Piece* machine, float seconds) {
  const float moment = 0.05f * seconds;
  Piece *batter = findPart(machine, Raw), *spoon = findPart(machine, Spoon), *drop = findPart(spoon, Drop);
  batter->scale = 0;
  findPart(spoon, Dough)->run(scaleTo(3 * moment, {0.6f, 0.3f}));
  // Captured by value because the action calls this later, when the locals of bakeWaffle are gone.
  // The batter spreads in the moment the spoon tilts, while the drop shows for both moments of the
  // tilt and the return.
  const auto pour = [=] {
    spoon->run(sequence(rotateTo(moment, 3), rotateTo(moment, 0)));
    drop->run(sequence(show(), wait(2 * moment), hide()));
    batter->run(scaleTo(moment, 1));
  };
  // Taken from home and not from the current position, because the spoon ends each run at aside;
  // otherwise it would creep another {-20, 10} away with every waffle.
  const Vec2 aside = spoon->home() + Vec2{-20, 10};
  spoon->position = aside;
  spoon->run(sequence(show(), moveTo(moment, spoon->home()), call(pour), wait(2 * moment),
                      call([=] { closeMachine(machine, 17 * moment); }), moveTo(0.4f * moment, aside), hide()));
}

// Reverses what closeMachine did to the door and lid, and turns off the steam.
void openMachine(Kitchen&, Piece* machine) {
  blow(machine, Steam, false);
  findPart(machine, Door)->setPicture("RZ1T7_WaffleMachineDoorOpen.png");
  findPart(machine, Lid)->visible = true;
  playSound("OVENDOOR_TRUCK2.mp3");
}

}  // namespace truck7
