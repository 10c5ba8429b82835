/*
 * Animates the cookers while they work. Each function gets the piece built in layout.cpp, finds
 * its parts by tag, and starts actions that go on after the function has returned. The cooking
 * time comes in as seconds and the main phases are fractions of it, so a faster cooker plays the
 * same show in less time. Because callbacks run later, they capture pointers and values by copy.
 * restLadle() is the counterpart of boilSoup() and puts the soup pan's ladle back to rest.
 */
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck10/soup.h"

namespace truck10 {

// ---- smoothies

// Fruit falls into the jar, some of it sinks at once and the rest tumbles until all is smooth.
void blend(Kitchen&, Piece* machine, float seconds) {
  // Start offsets of the falling fruit; to[] below holds the end offsets of the sinking fruit.
  // Both have eight entries, one for each piece that setupSmoothie() makes.
  constexpr Vec2 from[] = {{0, 70}, {-30, 70}, {0, 70}, {0, 30}, {-30, 30}, {20, 30}, {-30, 30}, {20, 30}};
  constexpr Vec2 to[] = {{10, -55}, {20, -30}, {20, -70}, {5, -50}, {10, -30}, {20, -70}, {10, -50}, {10, -30}};
  // Grows with the square of the time: 0.25 seconds for a blend of 5, but 0.09 for one of 3. Short
  // blends thus spend a smaller share of their time on the fall.
  const float fall = 0.01f * seconds * seconds;
  const std::vector<Piece*> falling = partsOf(machine, Falling), sinking = partsOf(machine, Sinking);
  Piece* jar = findPart(machine, Jar);
  const std::vector<Piece*> tumbling = partsOf(jar->child(Tumbling), Tumbling);
  // The bound comes from falling alone, yet i also indexes sinking, tumbling, from and to. Fewer
  // than eight entries in one of those would be read past the end.
  for (size_t i = 0; i < falling.size(); ++i) {
    // Pieces set off 0.05 seconds apart, so the eighth starts at 0.35. In a blend of 5 seconds it
    // lands at 0.35 + 0.25 = 0.6.
    const float delay = 0.05f * float(i);
    sinking[i]->position = {-10, 60};
    sinking[i]->run(sequence(wait(delay), show(), moveTo(fall, to[i]), hide()));
    falling[i]->position = from[i];
    falling[i]->run(sequence(wait(delay), show(), moveTo(fall, {}), hide()));
    Piece* fruit = tumbling[i];
    // The wait of delay + fall ends just as the falling copy lands and hides, so the clipped copy
    // seems to be the same fruit. The lambda copies the pointer, since it runs after the loop has
    // moved on.
    fruit->run(sequence(wait(delay + fall), show(), call([fruit] { jitter(fruit, 10, 15, 0.1f); })));
  }

  loop(jar, "RZ1T10_SmoothieMachine_2_%d.png", 1, 11, 0.03f);
  Piece *drink = findPart(machine, Blend), *shine = findPart(machine, Shine);
  drink->visible = shine->visible = true;
  // Must be cleared before the fade starts, or the finished drink would show at once.
  drink->opacity = 0;
  drink->run(fadeIn(seconds));
  loop(drink, "RZ1T10_SmoothieMachine_11_%d.png", 1, 11, 0.03f);
  // Goes back to the default colour, so the tint runs its full course in each blend.
  shine->color = {};
  shine->run(tintTo(seconds, {254, 188, 214}));
  loop(shine, "RZ1T10_SmoothieShine%d.png", 1, 12, 0.03f);
  // The machine starts to throb when the first fruit lands, not when the blend begins.
  machine->run(sequence(wait(fall), call([machine] { pulse(machine, 0.01f, 0.07f); })));
}

// ---- meat and sausages

void roastMeat(Kitchen&, Piece* pan, float seconds) {
  Piece *oil = findPart(pan, Oil), *raw = findPart(pan, Raw);
  oil->visible = true;
  loop(oil, "RZ1T10_MeatPan2_%d.png", 1, 16, 0.08f);
  // The oil keeps its look for the first half, then fades and shrinks through the second: 2.5
  // seconds of each for a roast of 5.
  oil->run(sequence(wait(seconds / 2), together(fadeOut(seconds / 2), scaleTo(seconds / 2, 0)), hide()));
  layIn(raw, {0, 100}, 90, 0.04f * seconds);
  // The change of colour is given 0.6 of the time as its last argument, which is 3 seconds for a
  // roast of 5.
  cookFade(raw, seconds, 0.6f * seconds);
}

// Puffs up the sausages as they fry. Bubbles are switched on here, and the food swells from 0.7 to
// full size.
void frySausages(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece* raw = findPart(fryer, Raw);
  raw->scale = 0.7f;
  // The shares 0.3 and 0.7 add up to the whole time, so full size is reached just as the frying
  // ends. backOut goes slightly past the target and settles back.
  raw->run(sequence(wait(0.3f * seconds), backOut(scaleTo(0.7f * seconds, 1))));
  jitter(raw, 1, 1, 0.2f);
}

// ---- soup

// Tomatoes melt in it while it boils, and the ladle tastes it.
void boilSoup(Kitchen&, Piece* pan, float seconds) {
  Piece* soup = findPart(pan, Raw);
  loop(soup, "RZ1T10_SoupPan3_%d.png", 1, 16, 0.03f);
  // Same frame count and pace as the raw soup, so the ripples of the two layers stay in step.
  loop(findPart(soup, Cooked), "RZ1T10_SoupPan9_%d.png", 1, 16, 0.03f);
  for (Piece* tomato : partsOf(pan, Tomatoes)) {
    tomato->visible = true;
    // The tomatoes stay whole for a fifth of the time and melt over the rest, ending with the
    // boil.
    tomato->run(sequence(wait(0.2f * seconds), fadeOut(0.8f * seconds), hide()));
    jitter(tomato, 1);
  }
  float delay = 0;
  for (Piece* bubble : partsOf(pan, Boil)) {
    bubble->visible = true;
    bubble->scale = chance::between(0.2f, 1.0f);
    bubble->color = {};
    bubble->run(tintTo(seconds, {245, 65, 47}));
    // The frame time is drawn once for each bubble, so its 15 frames last between 0.3 and 1.5
    // seconds and the bubbles do not burst in unison.
    const Action bursts = forever(frames("CmnFryBubble%d.png", 1, 15, chance::between(0.02f, 0.1f)));
    // The endless action is started from a callback once the delay is over. The capture by copy
    // keeps both the bubble and its action alive for that moment.
    bubble->run(sequence(wait(delay), call([=] { bubble->run(bursts); })));
    // With fourteen bubbles the last one starts to burst after 13 * 0.05 = 0.65 seconds.
    delay += 0.05f;
  }

  Piece *spoon = findPart(pan, Ladle), *resting = findPart(pan, RestingLadle);
  resting->visible = true;
  jitter(resting, 1);
  // Runs after boilSoup() has returned, so it must hold copies of the pointers and of seconds,
  // never references.
  const auto taste = [=] {
    resting->visible = false;
    ladle(spoon, spoon->home(), 50, 30, 0.8f * seconds);
  };
  // Waits a fifth of the time with the ladle at rest. The stirring then takes the other 0.8, so a
  // boil of 5 seconds splits into 1 and 4.
  pan->run(sequence(wait(0.2f * seconds), call(taste)));
}

// Leaves only the resting ladle showing. It works at once and can be repeated without harm, as it
// sets both flags whatever they were before.
void restLadle(Kitchen&, Piece* pan) {
  findPart(pan, Ladle)->visible = false;
  findPart(pan, RestingLadle)->visible = true;
}

}  // namespace truck10
