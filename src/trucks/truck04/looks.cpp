/*
 * Animates the three cookers of truck 4 while they work: the grill, the sandwich pan and the juice
 * jug. Each entry point gets the cooking time in seconds and cuts its steps as fractions of it,
 * mostly twentieths, so a faster cooker plays the same show in less time. The grill and the pan
 * lay the food in, toss it and send tools through reachIn, while the jug works on a separate cup
 * piece that it fetches from the kitchen. Nothing here waits: the functions queue actions on the
 * pieces and return at once.
 */
#include <array>

#include "trucks/kitchen/kitchen.h"
#include "trucks/truck04/meat.h"

namespace truck4 {

namespace {

// One stop of a tool: the point it goes to and the angle it has there. The two belong together,
// since reachIn moves and turns over the same stretch of time.
struct Reach {
  Vec2 at;
  float turn;
};
using Way = std::array<Reach, 4>;  // under the food, up with it; then in again from above, and down

// Half way through a tool turns the food over.
void reachIn(Piece* tool, float seconds, const Way& way) {
  // With 10 seconds of cooking a moment is 0.5 s: the tool appears at 4.5 s, is under the food at
  // 5 s, up at 5.5 s, down again at 6 s and home at 6.5 s.
  const float moment = 0.05f * seconds;
  const auto to = [=](const Reach& next) { return together(moveTo(moment, next.at), rotateTo(moment, next.turn)); };
  // Between the second and third stop the tool jumps instead of gliding, with place and a turn of
  // no length, so that it comes back in from above. It hides only once it is home, which leaves it
  // in place for the next round.
  tool->run(sequence(wait(9 * moment), show(), to(way[0]), to(way[1]), place(way[2].at), rotateTo(0, way[2].turn),
                     to(way[3]), moveTo(moment, tool->home()), hide()));
}

}  // namespace

void grillMeat(Kitchen&, Piece* grill, float seconds) {
  // One way for each grill, picked by the grill's index, so the index has to stay within 0 to 2.
  // Another grill needs another row here, or the lookup runs past the end of the array.
  static const Way ways[] = {{{{{114, 11}, 0}, {{28, 105}, 105}, {{147, 174}, 315}, {{112, 23}, 345}}},
                             {{{{96, 4}, 0}, {{23, 96}, 105}, {{137, 164}, 315}, {{101, 17}, 345}}},
                             {{{{84, 1}, 0}, {{20, 93}, 105}, {{127, 155}, 315}, {{87, 14}, 345}}}};
  Piece* meat = findPart(grill, Raw);
  // Laying in takes the first twentieth of the time, for example 0.4 s of 8, long before the tool
  // shows up at nine twentieths.
  layIn(meat, {20, 62}, 80, 0.05f * seconds);
  toss(meat, seconds, 72);
  reachIn(findPart(grill, Tool), seconds, ways[grill->index]);
}

void frySandwich(Kitchen&, Piece* pan, float seconds) {
  Piece* oil = findPart(pan, Oil);
  oil->visible = true;
  loop(oil, "RZ1_T4FOil%d.png", 1, 16, 0.1f);
  // The oil shrinks and fades over the first seven tenths of the frying, then stays small and
  // faint while the frames keep looping.
  oil->run(together(scaleTo(0.7f * seconds, 0.6f), fadeTo(0.7f * seconds, 50)));

  Piece* bread = findPart(pan, Raw);
  layIn(bread, {0, 30}, -60, 0.05f * seconds);
  toss(bread, seconds, 110);
  // Both tools get the same seconds and so move in step. They start and end at the same two
  // points, ten degrees apart, and swing out to different heights in between.
  reachIn(findPart(pan, Tool), seconds, {{{{57, 38}, 0}, {{-5, 146}, 135}, {{55, 133}, 320}, {{52, 39}, 0}}});
  reachIn(findPart(pan, OtherTool), seconds, {{{{57, 38}, -10}, {{-94, 186}, 130}, {{71, 166}, 315}, {{52, 39}, -10}}});
}

void pourJuice(Kitchen& k, Piece* jug, float seconds) {
  // The jug's steps add up to the full time: 2 moments to tilt, 17 to hold and 1 to go back make
  // 20. Change one of them and the others have to make up for it.
  const float moment = 0.05f * seconds;
  jug->run(sequence(together(moveTo(2 * moment, {248, 41}), rotateTo(2 * moment, 65)), wait(17 * moment),
                    together(moveTo(moment, jug->home()), rotateTo(moment, 0))));
  Piece *cup = k.item(Cup), *juice = findPart(cup, Full);
  // The juice starts flat, with no height and 0.7 of its width, so that scaling it to 1 makes it
  // rise and widen at once.
  juice->scale = {0.7f, 0};
  // The juice follows the stream by one moment at both ends. With 10 seconds the stream runs from
  // 1 s to 9 s and the juice rises from 1.5 s to 9.5 s, when it hides and the jug sets off for
  // home.
  juice->run(sequence(wait(3 * moment), show(), scaleTo(16 * moment, 1), hide()));
  findPart(cup, Stream)->run(sequence(wait(2 * moment), show(), wait(16 * moment), hide()));
}

}  // namespace truck4
