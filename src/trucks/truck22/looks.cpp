/*
 * Animates the stations while they work. Each function gets the station's piece, finds its parts
 * by the tags given in layout.cpp and starts actions on them, then returns at once while the
 * actions play on. Where a cooking time is used, the steps are fractions of it, so a faster
 * station plays the same scene in less time. bobEggs and stirSoup run without end until something
 * stops their actions, as tasteSoup does with the spoon.
 */
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck22/curry.h"

namespace truck22 {

void mix(Kitchen&, Piece* mixer, float seconds) {
  pulse(mixer, {0, 0.03f}, 0.07f);
  rock(findPart(mixer, Jar), 4, 0.12f);
  findPart(mixer, Switch)->setPicture("RZ1T22_SDMixerOn.png");
  Piece *mash = findPart(mixer, Mash), *drink = findPart(mixer, Drink);
  loop(mash, "RZ1T22_SDMixerLiqRaw_Anim%d.png", 0, 15, 0.05f);
  // The mash holds for the first half and fades through the second, just as the drink starts to
  // appear. With 6 seconds the fade runs from 3 to 6.
  mash->run(sequence(wait(seconds / 2), fadeOut(seconds / 2)));
  loop(drink, "RZ1T22_SDMixerLiqReady_Anim%d.png", 0, 7, 0.05f);
  appear(drink, seconds / 2, 0.2f * seconds);
}

void fryWontons(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece* basket = findPart(fryer, Raw);
  // Each wonton starts 0.03 of the cooking time after the one before. With 6 seconds the four
  // start at 0, 0.18, 0.36 and 0.54 and fall for 0.3 each, so the last lands at 0.84.
  float delay = 0;
  for (Node* child : basket->children()) {
    // The cast is unchecked and holds only because setupWontons puts nothing but pieces into the
    // basket.
    auto* raw = static_cast<Piece*>(child);
    // Position is an offset from the wonton's own place, so it starts 40 away and the move to {}
    // brings it home.
    raw->position = {0, 40};
    raw->run(sequence(wait(delay), show(), moveTo(0.05f * seconds, {})));
    rock(raw, 4, 0.09f);
    cookFade(raw, seconds);
    delay += 0.03f * seconds;
  }
}

void fryTonkatsu(Kitchen&, Piece* pan, float) {
  // The pace is drawn anew on each call, so two rounds of frying need not pulse alike. The cooking
  // time plays no part in it.
  pulse(findPart(pan, Raw), {0.03f, 0.01f}, chance::between(0.1f, 0.15f));
}

void toastBread(Kitchen&, Piece* tava, float seconds) {
  Piece *butter = findPart(tava, Butter), *melted = findPart(tava, MeltedButter);
  // Full opacity first, because the fade has to start from fresh butter and not from the 150 left
  // by the setup or the last toast.
  butter->opacity = 255;
  butter->run(fadeTo(0.9f * seconds, 150));
  loop(butter, "RZ1T22_FCBreadTavaOil1_Anim%d.png", 0, 10, 0.05f);
  melted->visible = true;
  // Takes the whole cooking time, while the butter's fade is over after nine tenths of it: at 6
  // seconds, 5.4 against 6.
  melted->run(scaleTo(seconds, 0.4f));
  loop(melted, "RZ1T22_FCBreadTavaOil2_Anim%d.png", 0, 10, 0.05f);
  jitter(findPart(tava, Raw), 1);
}

void cookCurry(Kitchen&, Piece* pan, float) {
  Piece* fish = findPart(pan, Raw);
  // The raw and cooked pictures are looped with the same frames and pace, so the movement does not
  // jump when one gives way to the other.
  loop(fish, "RZ1T22_FCPanRaw_Anim%d.png", 0, 15, 0.05f);
  loop(findPart(fish, Cooked), "RZ1T22_FCPanReady_Anim%d.png", 0, 15, 0.05f);
}

// ---- eggs

void bobEggs(Kitchen&, Piece* boiler) {
  for (Node* egg : findPart(boiler, Eggs)->children()) {
    egg->opacity = 180;
    // Both times are drawn once, when the action is built, and then repeat. Each egg keeps a
    // rhythm of its own, between 0.4 and 0.8 seconds a round, and the eggs drift out of step.
    egg->run(forever(sequence(moveTo(chance::between(0.2f, 0.4f), {0, 1}), moveTo(chance::between(0.2f, 0.4f), {}))));
  }
}

void boilEggs(Kitchen&, Piece* boiler, float seconds) {
  for (Node* egg : findPart(boiler, Eggs)->children()) cookFade(static_cast<Piece*>(egg), seconds);
}

// ---- soup

void stirSoup(Kitchen&, Piece* pot) {
  // A round takes 0.6 seconds and has no end of its own. tasteSoup stops it before lifting the
  // spoon.
  findPart(pot, Spoon)->run(forever(sequence(moveTo(0.3f, {-3, 3}), moveTo(0.3f, {}))));
}

// Half way through the spoon comes up, full, and pours back.
void tasteSoup(Kitchen&, Piece* pot, float seconds) {
  Piece* ready = findPart(pot, Celery);
  loop(ready, "RZ1T22_SoupReady_Anim%d.png", 0, 15, 0.05f);
  appear(ready, 0.8f * seconds);

  Piece* spoon = findPart(pot, Spoon);
  Piece *full = findPart(spoon, SpoonFull), *pour = findPart(spoon, SpoonPour);
  // This runs long after tasteSoup has returned, so it copies the pointers and the time. A capture
  // by reference would point at locals that are gone.
  const auto lift = [=] {
    // Ends the endless stirring, which would otherwise pull against the lift. The moves below go
    // to fixed positions, so it does not matter where in its round the spoon was caught.
    spoon->stopActions();
    spoon->setPicture("RZ1T22_SoupPot3.png");
    full->visible = true;
    // The steps take 0.1, 0.05, 0.25 and 0.05 of the time, 0.45 in all. With 6 seconds the spoon
    // starts at 3, is up at 3.6, tilted at 3.9, emptied by 5.4 and back in the pot at 5.7, just
    // before the soup is done.
    spoon->run(sequence(moveTo(0.1f * seconds, {-10, 70}), call([=] {
                          pour->visible = true;
                          // Runs beside the tilt and the wait, which together last 0.3 of the
                          // time, so the liquid is used up before the next call hides it.
                          full->run(scaleTo(0.25f * seconds, 0));
                        }),
                        rotateTo(0.05f * seconds, 30), wait(0.25f * seconds), call([=] {
                          full->visible = pour->visible = false;
                          spoon->setPicture("RZ1T22_SoupPot2.png");
                        }),
                        together(moveTo(0.05f * seconds, {}), rotateTo(0.05f * seconds, 0))));
  };
  // The wait runs on the pot and not on the spoon, since lift stops whatever the spoon is doing.
  pot->run(sequence(wait(seconds / 2), call(lift)));
}

}  // namespace truck22
