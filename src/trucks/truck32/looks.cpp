/*
 * Plays the pictures' motions while truck 32 pours and cooks. The cooking functions and pourJuice
 * get the duration in seconds from the caller and fit their main steps into it, finding the parts
 * to move by the tags of shrimp.h. pourJuice and fillGlass split the glasses between them: the
 * first handles the named layers of the first glass, the second those of the others. No state is
 * kept here beyond the pieces themselves.
 */
#include "core/sound.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck32/shrimp.h"

namespace truck32 {

// The jug tips over the first glass; the others get theirs when that one is full.
void pourJuice(Kitchen& k, Piece* jug, float seconds) {
  // One twentieth of the pour. The jug's steps take 1 + 2 + 14 + 1 + 2 = 20 moments, so it is back
  // home exactly when the time is up; at 2 seconds a moment is 0.1. A changed step has to be
  // balanced by another.
  const float moment = 0.05f * seconds;
  Piece *first = k.item(Glass), *stream = findPart(first, Stream);
  const Vec2 low{165, 439}, high{165, 478};
  // The call runs after this function has returned, so the lambda must copy the pointers and the
  // moment; references to these locals would dangle.
  jug->run(sequence(fadeOut(moment), together(rotateTo(2 * moment, 60), moveTo(2 * moment, low)), call([=] {
                      stream->run(sequence(place({31, 71}), show(), moveTo(14 * moment, {31, 101}), hide()));
                    }),
                    together(rotateTo(14 * moment, 70), moveTo(14 * moment, high)), wait(moment),
                    together(rotateTo(2 * moment, 0), moveTo(2 * moment, jug->home()))));
  if (seconds >= 2) {
    const char* surface = "RZ1T32_Juice_Jug3_%d.png";
    findPart(findPart(jug, Inside), Inside)->run(sequence(wait(moment), frames(surface, 1, 11, 0.025f)));
  }
  // The jug has its motion by now, so it still tips over a glass that is already full, but the
  // juice in that glass does not start again from nothing.
  if (first->isItemReady) return;
  for (const char* layer : {"GlassBack", "GlassFront"}) first->child(layer)->visible = true;
  auto* liquid = first->child<Piece>("Liquid");
  liquid->scale = 0;
  // The wait of 3 moments covers the jug's fade and first tilt, so the juice rises together with
  // the stream and for the same 14 moments. At 2 seconds that is from 0.3 to 1.7.
  liquid->run(sequence(wait(3 * moment), show(), scaleTo(0, {0.9f, 0.4f}), scaleTo(14 * moment, 1)));
}

// Layers without a name drop in one after another, by nth. Named layers grow at once, but not in
// glass 0, where pourJuice already scales the juice and a second motion would compete with it. The
// layer's parent has to be a Piece, as the cast is unchecked.
void fillGlass(Piece* layer, int nth) {
  const auto* glass = static_cast<const Piece*>(layer->parent());
  if (layer->name.empty()) {
    dropIn(36, 0.12f, 0.08f)(layer, nth);
  } else if (glass->index > 0) {
    growIn()(layer, 0);
  }
}

void heat(Kitchen&, Piece* oven, float seconds) {
  playSound("OVENDOOR_TRUCK2.mp3");
  // Both doors switch after the same 0.1 seconds, so the open one gives way to the shut one with
  // no gap between them.
  findPart(oven, Ajar)->run(sequence(wait(0.1f), hide()));
  findPart(oven, Shut)->run(sequence(wait(0.1f), show()));
  flicker(findPart(oven, Embers), 80, 250, 0.6f, 0.8f);
  for (Piece* dough : partsOf(oven, Raw)) bake(dough, seconds);
}

void boilNoodles(Kitchen&, Piece* pan, float seconds) {
  float delay = 0;
  // A raw part that holds a Cooked part is the water: it only loops its pictures while fading. The
  // other raw parts are the noodles, which are thrown in.
  for (Piece* raw : partsOf(pan, Raw)) {
    raw->run(fadeOut(seconds));
    if (Piece* ready = findPart(raw, Cooked)) {  // the water
      loop(raw, "RZ1T32_Noodles_Pan_Raw%d.png", 1, 11, 0.06f);
      loop(ready, "RZ1T32_Noodles_Pan_Ready%d.png", 1, 21, 0.05f);
      continue;
    }
    raw->position = {0, 35};
    raw->scale = 0;
    const Vec2 end = raw->name == Sinks ? Vec2{-15, -32} : Vec2{};
    // Each strand stays at scale 0 until its delay is over, then jumps to full size and slides up
    // from {0, 35}. Delays grow by 0.005, so the third strand waits 0.01. Only parts named Sinks
    // drift on afterwards; for the rest the last move ends where it began.
    raw->run(sequence(wait(delay), scaleTo(0, 1), moveTo(0.14f, {}), moveTo(0.8f * seconds, end)));
    delay += 0.005f;
  }
}

void grillShrimps(Kitchen&, Piece* place, float seconds) {
  float time = 0.12f;
  for (Piece* shrimp : partsOf(place, Raw)) {
    layIn(shrimp, {0, 50}, 30, time);
    // The raw look holds for 70 percent of the time and fades over the rest: with 10 seconds, 7
    // and then 3. The growing time passed to layIn staggers the shrimps as 0.12, 0.155, 0.19.
    shrimp->run(sequence(wait(0.7f * seconds), fadeOut(0.3f * seconds)));
    time += 0.035f;
  }
}

}  // namespace truck32
