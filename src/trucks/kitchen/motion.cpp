/*
 * Moves kitchen nodes by handing them actions that play on after the call has returned. The makers
 * of an Enter give back a function to be called per piece, which delays each by its number; the
 * other functions that take a node act on it at once. Entrances, lids and tossed food head for the
 * rest look kept by Piece, so settle() has to come first.
 */
#include "trucks/kitchen/motion.h"

#include <algorithm>
#include <cmath>

#include "engine/chance.h"
#include "engine/log.h"

namespace {

// Three actions run side by side after the same wait. The turns take 3 x 0.1 = 0.3 seconds, as
// long as the hop and the growth, so all end together.
void wobble(Piece* food, float delay) {
  food->scale = 0;
  food->run(sequence(wait(delay), rotateTo(0.1f, -20), rotateTo(0.1f, 20), rotateTo(0.1f, 0)));
  food->run(sequence(wait(delay), jumpBy(0.3f, {}, 40)));
  food->run(sequence(wait(delay), backOut(scaleTo(0.3f, food->homeScale()))));
}

void spring(Piece* food, float delay, float time) {
  food->scale = 0;
  food->run(sequence(wait(delay), backOut(scaleTo(time, food->homeScale()))));
}

// Some pieces have their own way to come, whatever the others do.
bool entersByName(Piece* food, float delay) {
  if (food->name == Wobbles) return wobble(food, delay), true;
  if (food->name == Grows) return spring(food, delay, 0.15f), true;
  return false;
}

}  // namespace

// Settings are captured by value, since the function outlives this call. The piece hangs above its
// place at scale 0, unseen until its turn; the scaleTo of 0 seconds then gives it full size at
// once. With a stagger of 0.03, nth 2 starts after 0.06 seconds.
Enter dropIn(float height, float time, float stagger, float turn) {
  return [=](Piece* food, int nth) {
    const float delay = stagger * float(nth);
    if (entersByName(food, delay)) return;
    food->position = food->home() + Vec2{0, height};
    food->rotation = turn;
    food->scale = 0;
    food->run(
        sequence(wait(delay), scaleTo(0, food->homeScale()), together(moveTo(time, food->home()), rotateTo(time, 0))));
  };
}

Enter popIn(float stagger) {
  return [=](Piece* food, int nth) { wobble(food, stagger * float(nth)); };
}

Enter growIn(float time, float stagger) {
  return [=](Piece* food, int nth) {
    const float delay = stagger * float(nth);
    if (!entersByName(food, delay)) spring(food, delay, time);
  };
}

Enter leapIn(float height, float time, float stagger) {
  return [=](Piece* food, int nth) {
    const float delay = stagger * float(nth);
    if (entersByName(food, delay)) return;
    food->scale = 0;
    food->run(sequence(wait(delay),
                       together(moveTo(time, food->home() + Vec2{0, height}), scaleTo(time, food->homeScale())),
                       moveTo(time, food->home())));
  };
}

void squash(Node* node) {
  // A squash begun during another would take a distorted scale for the node's own and end on it.
  if (!node->idle()) return;
  const Scale own = node->scale;
  node->run(sequence(scaleTo(0.15f, {own.x * 1.2f, own.y * 0.8f}), scaleTo(0.15f, {own.x * 0.8f, own.y * 1.2f}),
                     scaleTo(0.15f, own)));
}

void hop(Node* heap, float height) {
  const std::vector<Node*> pieces = heap->children();
  // Skipped pieces count here, but don't push the delay on. Three pieces give 0.2 / 4 = 0.05, so
  // they hop at 0, 0.05 and 0.1.
  const float stagger = 0.2f / float(pieces.size() + 1);
  float delay = 0;
  for (Node* piece : pieces) {
    if (!piece->idle() || piece->name == Still) continue;
    piece->run(sequence(wait(delay), jumpBy(0.11f, {}, height)));
    delay += stagger;
  }
}

void appear(Node* node, float seconds, float after) {
  node->visible = true;
  node->opacity = 0;
  node->run(after > 0 ? sequence(wait(after), fadeIn(seconds)) : fadeIn(seconds));
}

void grow(Node* node, float seconds, float from) {
  node->scale = from;
  node->run(scaleTo(seconds, 1));
}

// ---- for ever

void jitter(Node* node, float move, float turn, float pause) {
  // Kept from the start, so random steps don't add up and carry the node away. The step is a call
  // so that its numbers are drawn anew each round.
  const Vec2 place = node->position;
  const float angle = node->rotation;
  const auto step = [=] {
    node->run(together(moveTo(0.15f, place + Vec2{chance::between(-move, move), chance::between(-move, move)}),
                       rotateTo(0.15f, angle + chance::between(-turn, turn))));
  };
  node->run(forever(sequence(call(step), wait(pause))));
}

void pulse(Node* node, Scale by, float time) {
  const Scale own = node->scale;
  node->run(forever(sequence(scaleTo(time, {own.x + by.x, own.y + by.y}), scaleTo(time, own))));
}

void rock(Node* node, float degrees, float time, float after) {
  const Action rocking = forever(sequence(rotateTo(time, -degrees), rotateTo(time, degrees), rotateTo(time, 0)));
  // An endless action isn't placed after the wait as a step of the sequence; a call starts it on
  // the node instead.
  node->run(after > 0 ? sequence(wait(after), call([=] { node->run(rocking); })) : rocking);
}

void flicker(Node* node, int dim, int bright, float fastest, float slowest) {
  // Both times are drawn while the action is built, so a node keeps its rhythm from then on.
  const auto time = [&] { return chance::between(fastest, slowest); };
  node->run(forever(sequence(fadeTo(time(), bright), fadeTo(time(), dim))));
}

Action frames(const char* pictures, int first, int last, float delay) {
  return animate(makeAnimation(pictures, first, last, delay));
}

void loop(Node* node, const char* pictures, int first, int last, float delay) {
  node->run(forever(frames(pictures, first, last, delay)));
}

Piece* steady(Node* on, const char* pictures, int last, Vec2 at, Fit fit, int z, float delay) {
  Piece* piece = part(on, format(pictures, 0), {.tag = Steady, .at = at, .z = z}, fit);
  loop(piece, pictures, 0, last, delay);
  return piece;
}

void bubble(Node* soup, Rect area, Color3B colour, float fastest, float slowest) {
  const auto rise = [=] {
    auto* one = soup->add<MSSprite>(1, -1, "CmnFryBubble1.png");
    // The root spreads bubbles evenly over the oval; without it they would crowd in the middle. A
    // share of 0.25 gives out = 0.25, half way to the rim.
    const float turn = chance::between(0.0f, 6.28f), out = std::sqrt(chance::share()) / 2;  // pots are round
    one->position = area.centre() + Vec2{area.size.width * std::cos(turn), area.size.height * std::sin(turn)} * out;
    one->scale = chance::between(0.6f, 0.9f);
    one->color = colour;
    one->run(sequence(frames("CmnFryBubble%d.png", 1, 15, 0.05f), removeSelf()));
  };
  soup->run(forever(sequence(call(rise), wait(chance::between(fastest, slowest)))));
}

void ladle(Piece* spoon, Vec2 low, float rise, float turn, float seconds) {
  const std::vector<Node*> soup = spoon->children();
  // The steps take 1 + 8 + 1 moments, seconds in all. The spoon needs at least two children.
  const float moment = 0.1f * seconds;
  const auto tip = [=] {
    soup[1]->visible = true;
    soup[0]->run(sequence(scaleTo(8 * moment, 0.25f), hide()));
    soup[1]->run(sequence(scaleTo(8 * moment, {0.6f, 0.8f}), hide()));
  };
  spoon->visible = soup[0]->visible = true;
  spoon->position = low;
  spoon->run(sequence(together(rotateTo(moment, 35), moveTo(moment, low + Vec2{0, 38})), call(tip),
                      together(rotateTo(8 * moment, turn), moveTo(8 * moment, low + Vec2{0, rise})),
                      together(rotateTo(moment, 0), moveTo(moment, low))));
}

void fillUp(Piece* stream, Piece* drink, float seconds) {
  // Stream and drink end together: 0.2 + 0.2 + 0.6 against 0.2 + 0.8 of seconds.
  stream->run(sequence(scaleTo(0.2f * seconds, 1), wait(0.2f * seconds), scaleTo(0.6f * seconds, {1, 0.5f})));
  drink->scale = {1, 0.7f};
  drink->run(sequence(wait(0.2f * seconds), show(), together(moveTo(0.8f * seconds, {}), scaleTo(0.8f * seconds, 1))));
}

// ---- food in a cooker

void cover(Piece* lid, float from, float until, float moment, Vec2 on) {
  // Both ways count within the time: from 1 until 5 with a moment of 0.1 leaves a wait of 3.8. If
  // the ways alone take longer, the wait is 0 and the lid returns after until.
  lid->run(sequence(wait(from), show(), together(moveTo(moment, on), rotateTo(moment, 0)),
                    wait(std::max(0.0f, until - from - 2 * moment)),
                    together(moveTo(moment, lid->home()), rotateTo(moment, lid->homeTurn())), hide()));
}

void cookFade(Piece* raw, float seconds, float delay) {
  for (Piece* cooked : partsOf(raw, Cooked)) {
    cooked->stopActions();
    cooked->visible = true;
    cooked->opacity = 0;
    // Delay is part of seconds and mustn't exceed it: 5 with a delay of 2 fades for 3.
    cooked->run(sequence(wait(delay), fadeIn(seconds - delay)));
  }
}

void burnFade(Piece* raw, float seconds) {
  const std::vector<Piece*> cooked = partsOf(raw, Cooked), burnt = partsOf(raw, Burnt);
  // Without both looks nothing is changed, or the food would fade away with nothing in its place.
  if (cooked.empty() || burnt.empty()) return;
  raw->opacity = 0;
  for (Piece* layer : cooked) {
    layer->stopActions();
    layer->visible = true;
    layer->opacity = 255;
    layer->run(sequence(wait(seconds / 2), fadeOut(seconds / 2), hide()));
  }
  for (Piece* layer : burnt) {
    layer->visible = true;
    layer->opacity = 0;
    layer->run(sequence(wait(seconds / 2), fadeIn(seconds / 2)));
  }
}

void layIn(Piece* raw, Vec2 from, float turn, float time) {
  raw->position = raw->home() + from;
  raw->rotation = turn;
  // jitter() takes the present position as its centre, so it has to wait for the landing.
  raw->run(sequence(together(moveTo(time, raw->home()), rotateTo(time, 0)), call([=] { jitter(raw, 1); })));
}

void toss(Piece* raw, float seconds, float height) {
  const float moment = 0.05f * seconds;
  Piece* cooked = findPart(raw, Cooked);
  cooked->stopActions();
  cooked->opacity = 0;
  const Vec2 home = raw->home();
  const auto fly = [=] {
    raw->stopActions();
    raw->run(sequence(together(moveTo(moment, home + Vec2{0, height}), rotateTo(moment, 120)), call([=] {
                        // At the top the angle jumps from 120 to -50 just as the cooked look
                        // appears, then falls to 0.
                        raw->rotation = -50;
                        cooked->opacity = 255;
                      }),
                      together(moveTo(moment, home), rotateTo(moment, 0)), call([=] { jitter(raw, 1); })));
  };
  // The parent does the waiting, because fly stops all actions of the raw piece. For 10 seconds a
  // moment is 0.5: take-off at 5, landing at 6.
  raw->parent()->run(sequence(wait(10 * moment), call(fly)));
}

void bake(Piece* dough, float seconds, Piece* heat) {
  grow(dough, 0.08f);
  dough->run(sequence(wait(0.95f * seconds), fadeOut(0.05f * seconds)));
  if (!heat) return;
  heat->visible = true;
  heat->opacity = 0;
  heat->run(sequence(fadeIn(0.2f * seconds), wait(0.7f * seconds), fadeOut(0.1f * seconds)));
}

void turnOven(Piece* door, const std::string& picture, Piece* light, bool on) {
  door->setPicture(picture);
  // Stopped first, or switching on twice would leave two flickers on one light.
  light->stopActions();
  light->visible = on;
  if (on) flicker(light, 50, 250, 0.4f, 0.6f);
}
