/*
 * Animates the cookers of truck 6 while they work, on pieces that layout.cpp has built and tagged.
 * The setup must have run first, since parts are looked up by tag and used at once. Most timings
 * are shares of the cooking time passed in, so a faster machine gets a shorter animation. Actions
 * started on one piece by separate run calls play side by side; those in a sequence wait for each
 * other.
 */
#include "engine/progress.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck06/sandwich.h"

namespace truck6 {

// ---- toast

void toast(Kitchen&, Piece* toaster, float seconds) {
  // The bread jumps to a point above the slot, whatever an earlier round left behind, and then
  // drops in while shrinking.
  Piece* bread = findPart(toaster, Raw);
  bread->position = {-10, 40};
  bread->run(together(moveTo(0.15f, {-7, -20}), scaleTo(0.15f, 0.84f)));
  // Runs beside the drop. With 7 seconds the raw bread stays solid for 4.9 and fades over the last
  // 2.1.
  bread->run(sequence(wait(0.7f * seconds), fadeOut(0.3f * seconds)));
  findPart(toaster, Lever)->run(moveTo(0.1f, {0, -20}));
  // The wait lets the 0.15 second drop finish before the toaster starts to pulse; at one second or
  // less the pulse is left out.
  if (seconds > 1) toaster->run(sequence(wait(0.28f), call([=] { pulse(toaster, -0.02f, 0.07f); })));
}

void popUp(Kitchen&, Piece* toaster) {
  squash(toaster);
  findPart(toaster, Lever)->run(moveTo(0.1f, {}));
  // Undoes the drop from toast: after 0.15 seconds the bread overshoots to {-10, 40}, slightly
  // enlarged, then settles at its origin at full size, 0.31 seconds in all. The raw layer is moved
  // even though it has faded, because the cooked picture hangs beneath it and goes along.
  findPart(toaster, Raw)
      ->run(sequence(wait(0.15f), together(moveTo(0.08f, {-10, 40}), scaleTo(0.08f, 1.05f)),
                     together(moveTo(0.08f, {}), scaleTo(0.08f, 1))));
}

// ---- fish and rice

void grillFish(Kitchen&, Piece* place, float seconds) {
  // Half the time passes before the fade starts: with 5 seconds, 2.5 of waiting and 2.5 of fading.
  Piece* fish = findPart(place, Raw);
  layIn(fish, {0, 30}, 50, 0.12f);
  fish->run(sequence(wait(0.5f * seconds), fadeOut(0.5f * seconds)));
}

void cookRice(Kitchen&, Piece* cooker, float seconds) {
  Piece* rice = findPart(cooker, Raw);
  loop(rice, "RZ1T6_Fish_RiceMachine3_%d.png", 1, 11, 0.05f);
  rice->run(sequence(wait(0.7f * seconds), fadeOut(0.3f * seconds)));
  // The cooked layer is looked up under the raw one, not under the cooker. Both boil at the same
  // pace, so the change from raw to cooked does not break the movement.
  loop(findPart(rice, Cooked), "RZ1T6_Fish_RiceMachine4_%d.png", 1, 11, 0.05f);

  Piece* lid = findPart(cooker, Lid);
  const auto tip = [](float degrees, Vec2 at) { return together(rotateTo(0.1f, degrees), moveTo(0.1f, at)); };
  // One round is four tips of 0.1 seconds, right, level, left, level, with a hop of 3 at each
  // side.
  const Action rattle = forever(sequence(tip(8, {0, 3}), tip(0, {}), tip(-8, {0, 3}), tip(0, {})));
  // An endless action cannot be a step of a sequence, as it has no length, so a call starts it
  // once the lid has closed. The lambda holds its own copy of rattle, which is gone from this
  // function by then.
  lid->run(sequence(tip(0, {}), wait(0.1f), call([=] { lid->run(rattle); })));
}

// ---- juice

void mixJuice(Kitchen&, Piece* juicer, float seconds) {
  pulse(juicer, -0.01f, 0.06f);
  rock(findPart(juicer, Shaker), 1, 0.07f);
  // Several pictures carry the tag Raw here, so all of them are fetched, where the other cookers
  // need just one.
  for (Piece* splash : partsOf(juicer, Raw)) {
    jitter(splash, 8, 0, 0.1f);
    splash->run(sequence(wait(0.2f * seconds), fadeOut(0.8f * seconds)));
  }
  Piece* level = findPart(juicer, Level);
  // The layout hides this part, so it must be made visible, but at opacity 0 to avoid a sudden
  // jump.
  level->visible = true;
  level->opacity = 0;
  level->scale = {1, 0.84f};
  // Fade and growth overlap and end together: with 5 seconds the juice fades in from 0.5 to 5 and
  // rises to full height from 3 to 5.
  level->run(sequence(wait(0.1f * seconds), fadeIn(0.9f * seconds)));
  level->run(sequence(wait(0.6f * seconds), scaleTo(0.4f * seconds, 1)));
}

// ---- ice cream

// The scoop goes through the ice three times, in a quick machine once, and tips its ball out.
void scoopIceCream(Kitchen& k, Piece* machine, float seconds) {
  // Two seconds or less leave no room for the scoop's way, so nothing is shown.
  if (seconds <= 2) return;
  const int passes = seconds > 4 ? 3 : 1;
  // With 7 seconds there are three passes of 1.61 each; with 3 seconds, a single pass of 2.5,
  // which leaves half a second for the start and the tipping.
  const float pass = passes > 1 ? 0.23f * seconds : seconds - 0.5f;
  Piece* scoop = findPart(k.playArea, Scoop);
  // The last round ended with the scoop hidden, turned and far from home, so it is reset before
  // anything else.
  scoop->restore();
  Piece* ball = findPart(scoop, Ball);
  // Starts as a thin sliver, which the passes grow to full size.
  ball->scale = {0.35f, 0.08f};
  auto* meter = machine->child<ProgressTimer>(Meter);

  std::vector<Action> way = {wait(0.3f), show()};
  for (int i = 1; i <= passes; ++i) {
    // Runs when the scoop reaches this pass, long after the loop has ended, so i and pass are
    // captured by value. With three passes the ball grows to a third, two thirds and then full
    // size.
    way.push_back(call([=] {
      ball->run(scaleTo(pass, float(i) / float(passes)));
      // The meter faded out at the end of the previous pass, so it is made opaque and emptied
      // before it fills again.
      meter->opacity = 255;
      meter->setPercent(0);
      meter->run(sequence(progressTo(pass, 100), fadeOut(0.09f * seconds)));
    }));
    way.push_back(moveTo(pass, {-106, -112}));
    // The scoop jumps back only between passes; after the last one it goes on from the ice to the
    // place where it tips.
    if (i < passes) way.push_back(jumpTo(0.1f * seconds, scoop->home(), 40));
  }
  way.push_back(together(moveTo(0.3f, {-145, -101}), rotateTo(0.3f, 165)));
  way.push_back(hide());
  scoop->run(inOrder(std::move(way)));
}

}  // namespace truck6
