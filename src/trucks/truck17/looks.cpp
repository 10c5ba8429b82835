/*
 * Animates the stations while they work, using the parts that layout.cpp created and tagged. Times
 * are fractions of the seconds passed in, so a faster machine plays the same sequence in less
 * time. Several actions run side by side on one part, such as a flight and a fade, and steps that
 * must wait for another are chained in a sequence. The loops and the mixer sound have no end of
 * their own here.
 */
#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck17/ham.h"

namespace truck17 {

// ---- watermelon juice: one machine for glasses that each take their own time

static void throwIn(Piece* melon, float after, float seconds) {
  // Each of the three legs of the flight takes this long: with 7 seconds a leg is 0.14 and the
  // whole flight 0.42. The jitter is chained last, so it starts from the landing place and doesn't
  // disturb the flight.
  const float moment = 0.02f * seconds;
  melon->position = {chance::between(14.0f, 73.0f), 220};
  melon->run(sequence(wait(after), show(), bezierTo(moment, {13, 220}, {48, 210}, {56, 185}),
                      bezierTo(moment, {56, 185}, {62, 165}, {69, 142}), moveTo(moment, melon->home()),
                      call([melon] { jitter(melon, 5, 0, 0.15f); })));
  // A second action beside the flight: the piece starts to fade at half time and is gone at 0.9 of
  // it, 3.5 to 6.3 seconds out of 7.
  melon->run(sequence(wait(0.5f * seconds), fadeOut(0.4f * seconds)));
}

void fillGlass(Kitchen& k, Piece* glass, float seconds) {
  // The glasses share one machine. If another glass is already being filled, the machine is
  // running, and starting again would add a second sound and throw the melon in anew.
  if (k.othersWork(glass)) return;
  Piece* juicer = k.item(Juicer);
  pulse(juicer, {0, 0.02f}, 0.07f);
  juicer->run(forever(SoundAction("MIXER RUN_TRUCK 7.mp3", 5)));
  Piece *pulp = findPart(juicer, Pulp), *drink = findPart(juicer, Juice);
  loop(pulp, "RZ1T17_DrinkRawAnim%d.png", 0, 15, 0.05f);
  pulp->visible = drink->visible = true;
  pulp->run(sequence(wait(0.5f * seconds), fadeOut(0.5f * seconds)));
  loop(drink, "RZ1T17_DrinkMachine_LiquidAnim%d.png", 0, 15, 0.05f);
  // Starts from clear so that the fade-in has something to do. The juice comes in between 0.2 and
  // 0.7 of the time, while the pulp fades from 0.5 to the end, so the two overlap.
  drink->opacity = 0;
  drink->run(sequence(wait(0.2f * seconds), fadeIn(0.5f * seconds)));
  float after = 0;
  for (Piece* melon : partsOf(juicer, Melon)) {
    throwIn(melon, after, seconds);
    // Spaces out the seven pieces. With 7 seconds they start 0.07 apart, the last one at 0.42.
    after += 0.01f * seconds;
  }
}

// ---- soup

void simmer(Kitchen&, Piece* pot) { loop(findPart(pot, Broth), "RZ1T17_SoupRaw_Anim%d.png", 0, 15, 0.05f); }

// Blends raw soup into ready soup. With 6 seconds the broth fades from 2.4 to 5.4, and the ready
// soup is given 4.2. This changes just the broth's opacity; its movement comes from simmer.
void boilSoup(Kitchen&, Piece* pot, float seconds) {
  findPart(pot, Broth)->run(sequence(wait(0.4f * seconds), fadeOut(0.5f * seconds)));
  Piece* ready = findPart(pot, ReadySoup);
  appear(ready, 0.7f * seconds);
  loop(ready, "RZ1T17_SoupReady_Anim%d.png", 0, 15, 0.05f);
}

// ---- glazed ham

void grillHam(Kitchen&, Piece* grill, float seconds) {
  Piece* meat = findPart(grill, Raw);
  meat->scale = 0;
  // The meat grows from nothing in the first twentieth of the time, 0.35 out of 7 seconds. The
  // pulse begins after that, since both change the scale, and its random time keeps neighbouring
  // grills out of step.
  meat->run(sequence(scaleTo(0.05f * seconds, 1), call([meat] { pulse(meat, 0.03f, chance::between(0.1f, 0.15f)); })));
}

// ---- christmas eclairs

void bakeEclairs(Kitchen&, Piece* oven, float seconds) {
  Piece* tray = findPart(oven, Raw);
  tray->scale = 0.2f;
  // The door closes and the lamps light once the tray has reached full size, 0.3 seconds into a
  // bake of 6. The pointers are copied into the call, so the oven must still exist when it runs.
  tray->run(sequence(scaleTo(0.05f * seconds, 1), call([=] {
                       playSound("OVENDOOR_TRUCK2.mp3");
                       findPart(oven, Door)->setPicture("RZ1T17_CEOvenDoor_Close.png");
                       for (Piece* light : partsOf(oven, Lamp)) {
                         light->visible = true;
                         flicker(light, 150, 255, 0.3f, 0.3f);
                       }
                     })));
}

}  // namespace truck17
