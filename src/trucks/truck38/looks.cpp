/*
 * Animates the machines while they work, using the parts that layout.cpp has tagged. Where a
 * function is given the cooking time, it splits it into fractions, so that parallel sequences on
 * several parts stay in step whatever the length. grill and fryFish ignore the time and just start
 * their motion. The functions start actions and return at once; apart from quenchGriller, which
 * puts out the fire that grill lights, they don't wait for or call one another.
 */
#include "engine/chance.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/truck38/corndog.h"

namespace truck38 {

void pourPunch(Kitchen&, Piece* maker, float seconds) {
  // Lowers a part for 95 percent of the time and lifts it back in the last 5, so 10 seconds split
  // into 9.5 and 0.5. The way back leads to the position the part has when this is called, so it
  // must be at rest then; a call in mid move would take a lowered position as its home.
  const auto sink = [=](Node* part, Vec2 to) {
    const Vec2 from = part->position;
    part->run(sequence(show(), moveTo(0.95f * seconds, to), moveTo(0.05f * seconds, from)));
  };
  for (Node* part : maker->children())
    if (part->tag == Gauge) sink(part, {15, -46});
  sink(findPart(maker->child(Tank), Tank), {10, -30});
  findPart(maker, Tap)->setPicture("RZ1T38_CP_JuiceMaker6_1.png");
  // The stream's fractions 0.1, 0.2 and 0.7 add up to the full time: it grows, holds, then thins
  // out as the tank runs low.
  findPart(maker, Stream)
      ->run(sequence(scaleTo(0.1f * seconds, 1), wait(0.2f * seconds), scaleTo(0.7f * seconds, {0.8f, 0.5f})));
  // The jug waits for the stream to grow for 0.1 of the time and fills during the other 0.9, so it
  // is full just as the tank is lowest and refilled.
  Piece* jug = findPart(maker->child(Jug), Jug);
  jug->scale = {1, 0.7f};
  jug->run(sequence(wait(0.1f * seconds), show(), together(moveTo(0.9f * seconds, {}), scaleTo(0.9f * seconds, 1))));
}

// The bowl tips over the pan, then the pastry rises.
void bakePastry(Kitchen& k, Piece* oven, float seconds) {
  // A moment is a twentieth of the baking time. The bowl takes 1 + 4 + 1 = 6 moments, the stream
  // starts after 1 and ends after 7, and the dough starts to grow at 2 and is full size at 8.
  const float moment = 0.05f * seconds;
  Piece *bowl = k.item(PastryBowl), *pour = k.item(PastryPour);
  Piece* batter = findPart(bowl, Batter);
  batter->run(frames("RZ1T38_Pastry_BowlLiquid%d.png", 0, 9, 0.025f * seconds));
  // Puts the bowl back to its start first, so that each baking begins from the same place and
  // angle.
  bowl->restore();
  bowl->visible = true;
  bowl->run(sequence(together(moveTo(moment, {1098, 123}), rotateTo(moment, -55)),
                     together(moveTo(4 * moment, {1098, 130}), rotateTo(4 * moment, -80)),
                     together(moveTo(moment, bowl->home()), rotateTo(moment, 0)), hide()));
  pour->restore();
  pour->visible = true;
  pour->scale = 0;
  loop(pour, "RZ1T38_Pastry_Pour%d.png", 0, 10, 0.05f);
  pour->run(sequence(wait(moment), scaleTo(moment, 1),
                     together(moveTo(4 * moment, {1060, 118}), rotateTo(4 * moment, -5)),
                     together(moveTo(moment, {1060, 85}), scaleTo(moment, 0.5f)), call([pour] { pour->restore(); })));

  Piece* dough = findPart(oven, Raw);
  loop(dough, "RZ1T38_Pastry_RawAnim%d.png", 0, 15, 0.05f);
  dough->scale = 0;
  dough->run(sequence(wait(2 * moment), scaleTo(6 * moment, 1)));
  // 0.4 of the time is 8 moments, the point at which the dough has finished growing (2 waiting and
  // 6 growing). Changing those counts means changing this factor too.
  cookFade(dough, seconds, 0.4f * seconds);
}

void cookRice(Kitchen&, Piece* cooker, float seconds) {
  // Again a twentieth of the time, and the parts share a total of 20: the foam uses 4 + 10 + 4 +
  // 2, and the rice appears in the last moment, after 19.
  const float moment = 0.05f * seconds;
  Piece *spoon = findPart(cooker, Spoon), *rice = findPart(cooker, Rice), *foam = findPart(cooker, Foam);
  // A stir takes 0.8 seconds and the count is cut to a whole number. For 7 seconds, 18 moments are
  // 6.3 seconds, and 6.3 / 0.8 = 7.875 gives 7 stirs or 5.6 seconds, so the spoon leaves a little
  // early but not late. Below about 0.9 seconds there are no stirs at all.
  spoon->run(sequence(show(), together(moveTo(moment, {}), rotateTo(moment, 0)),
                      repeat(unsigned(18 * moment / 0.8f), sequence(rotateTo(0.4f, 3), rotateTo(0.4f, -3))),
                      together(moveTo(moment, spoon->home()), rotateTo(moment, 60)), hide()));
  appear(rice, 19 * moment, moment);
  foam->visible = true;
  foam->opacity = 0;
  foam->scale = 0.6f;
  foam->run(sequence(wait(4 * moment), together(fadeIn(10 * moment), scaleTo(10 * moment, 1.05f)), wait(4 * moment),
                     fadeOut(2 * moment)));
  loop(findPart(cooker, Raw), "RZ1T38_MF_RiceRawAnim%d.png", 0, 15, 0.05f);
}

void grill(Kitchen&, Piece* griller, float) {
  Piece* glow = findPart(griller, Glow);
  glow->visible = true;
  flicker(glow, 80, 250, 0.6f, 0.8f);
  blow(griller, Fire, true);
  Piece* raw = findPart(griller, Raw);
  // The food starts off its home position and drops onto it in 0.1 seconds. The pulse waits for
  // that, and its strength is drawn at random on each grilling.
  raw->position = raw->home() + Vec2{13, 49};
  raw->run(sequence(moveTo(0.1f, raw->home()), call([raw] { pulse(raw, chance::between(-0.03f, 0.03f), 0.2f); })));
}

// Stops the fire alone; the glow that grill switched on is left as it is.
void quenchGriller(Kitchen&, Piece* griller) { blow(griller, Fire, false); }

void fryFish(Kitchen&, Piece* pan, float) { layIn(findPart(pan, Raw), {0, 50}, -30, 0.1f); }

}  // namespace truck38
