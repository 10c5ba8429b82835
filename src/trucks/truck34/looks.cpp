/*
 * Animates truck 34's cookers while they work and its foods as they are added to a glass or a bun.
 * The cooking functions look up the tagged parts that the layout made, show the hidden ones and
 * start actions that go on after the call returns. Food functions get the new piece and reach its
 * neighbours through the parent, because cream changes how blueberries lie and a patty lifts the
 * upper bun. Frying and steaming are timed in twentieths of the cooking time.
 */
#include <memory>

#include "core/sound.h"
#include "core/ui/effects.h"
#include "engine/chance.h"
#include "engine/log.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck34/burger.h"

namespace truck34 {

// ---- strawberry mousse

void blend(Kitchen&, Piece* blender, float) {
  pulse(blender, -0.01f, 0.07f);
  blow(blender, Splash, true);
  findPart(blender, Plug)->position = {40, 0};
  findPart(blender, Juice)->visible = true;
  // The number is that of the part's picture: the juice switches between Blender3 and Blender3_1
  // every 0.05 seconds, without end.
  for (auto [tag, file] : {std::pair{Juice, 3}, {Blades, 5}})
    findPart(blender, tag)
        ->run(forever(animate(std::make_shared<Animation>(Animation{
            {format("RZ1T34_Shake_Blender%d.png", file), format("RZ1T34_Shake_Blender%d_1.png", file)}, 0.05f}))));
}

// Blueberries lie higher on cream, whichever came first.
static void layBlueberries(const Node* glass) {
  // Cream counts as present once its actionStep is above 0. Both pourCream() and
  // throwBlueberries() ask again, since either food can be the second to arrive and the picture
  // must fit then.
  const bool creamed = findPart(glass, cream)->actionStep > 0;
  findPart(glass, blueberry)->setPicture(creamed ? "RZ1T34_Shake_Glass8.png" : "RZ1T34_Shake_Glass7.png");
}

void pourCream(Piece* swirl, int nth) {
  growIn(0.15f, 0)(swirl, nth);
  layBlueberries(swirl->parent());
}

void throwBlueberries(Piece* berries, int) {
  layBlueberries(berries->parent());
  // The jump to the start point comes before the move, which then brings the berries from up and
  // left to {0, 0}.
  berries->position = {-20, 40};
  berries->run(bounceOut(moveTo(0.15f, {})));
}

// ---- churros

void fryChurros(Kitchen&, Piece* fryer, float seconds) {
  blow(fryer, Bubbles, true);
  Piece* raw = findPart(fryer, Raw);
  raw->opacity = 150;
  raw->scale = 0.7f;
  // Growth and fade both last the whole cooking time, so the churros reach full size and opacity
  // just as it ends.
  raw->run(together(scaleTo(seconds, 1), fadeIn(seconds)));
  jitter(raw, 1);
}

// ---- turtle burger

void bakeBuns(Kitchen&, Piece* oven, float seconds) {
  playSound("OVEN DOOR 2_TRUCK 6.mp3");
  TapEffect(oven);
  turnOven(findPart(oven, Door), "RZ1T34_TB_BreadOven3_1.png", findPart(oven, Glow), true);
  bake(findPart(oven, Raw), seconds);
}

void fryTikki(Kitchen&, Piece* pan, float seconds) {
  // A twentieth of the cooking time. With 10 seconds it is 0.5: the pan waits until 5, is tilted
  // and lifted by 5.5 and is back by 6.
  const float moment = 0.05f * seconds;
  const Vec2 home = pan->home();
  // The stretch is a multiple of the pan's own scale, since the pans in a row differ in size.
  // Setting plain 1 and 1.2 would make the smaller ones jump.
  const Scale own = pan->homeScale();
  pan->run(sequence(
      wait(10 * moment),
      together(rotateTo(moment, 6), scaleTo(moment, {own.x, 1.2f * own.y}), moveTo(moment, home + Vec2{-20, 40})),
      together(rotateTo(moment, 0), scaleTo(moment, own), moveTo(moment, home))));

  Piece *oil = findPart(pan, Oil), *raw = findPart(pan, Raw);
  oil->visible = true;
  loop(oil, "RZ1T34_Tikki_OilAnim%d.png", 0, 15, 0.05f);
  // Waits 14 moments and fades for 6, which makes 20, so the oil is gone exactly when the frying
  // ends.
  oil->run(sequence(wait(14 * moment), fadeOut(6 * moment)));
  for (Piece* bubble : partsOf(pan, Bubble)) {
    bubble->visible = true;
    // Every bubble draws its own frame time, so the three don't run in step.
    loop(bubble, "CmnFryBubble%d.png", 1, 15, chance::between(0.02f, 0.11f));
  }
  layIn(raw, {0, 50}, -50, moment);
  toss(raw, seconds);
}

void coolPan(Kitchen&, Piece* pan) {
  // Only hides the bubbles; the next fryTikki() makes them visible again.
  for (Piece* bubble : partsOf(pan, Bubble)) bubble->visible = false;
}

void fillBun(Piece* tikki, int nth) {
  growIn()(tikki, nth);
  for (Piece* half : partsOf(tikki->parent(), bun)) {
    if (half->name != UpperHalf) continue;
    // A half that is still growing in would go on changing its scale. Stopping it can leave it
    // part-way, so scale and rotation are set to their final values by hand before it rises from
    // {0, -20} to {0, 0} over the patty.
    half->stopActions();
    half->scale = 1;
    half->rotation = 0;
    half->run(moveTo(0.15f, {}));
  }
}

// ---- spooky sandwiches

void steamSandwich(Kitchen&, Piece* steamer, float seconds) {
  const float moment = 0.05f * seconds;
  pulse(steamer, 0.01f);
  Piece* sandwich = findPart(steamer, Raw);
  grow(sandwich, moment);
  cover(findPart(steamer, Lid), moment, seconds, moment);
  // The sound waits for the same moment that the sandwich takes to grow and that cover() receives,
  // 0.5 seconds when steaming lasts 10. A change to one of them should be made to all.
  steamer->run(sequence(wait(moment), call([] { playSound("OVENDOOR_TRUCK2.mp3"); })));
}

}  // namespace truck34
