/*
 * Plays a jug being lifted, tilted and put back while the first glass fills. putUnderJug has to
 * prepare that glass, since pourFrom finds the stream and the drink by its tags.
 */
#include "trucks/kitchen/jug.h"

#include <algorithm>

#include "engine/clip.h"

namespace {
enum { Stream = 911, Rising };
}

void putUnderJug(Piece* glass, const std::vector<std::string>& drink, const std::string& stream, Vec2 at, Vec2 mouth) {
  Node* inside = clipped(glass, drink.front(), glass->size().centre(), Rising);
  for (const std::string& picture : drink) part(inside, picture, {.tag = Rising, .hidden = true}, CentreAt);
  part(glass, stream, {.tag = Stream, .at = at, .anchor = mouth, .hidden = true});
}

void pourFrom(Piece* jug, Piece* firstGlass, float seconds, Vec2 lift, float tilt) {
  // Lifting and putting back take at most a quarter of the time each, so pouring keeps at least
  // half: 2 s gives 0.2 + 1.6 + 0.2, and 0.4 s gives 0.1 + 0.2 + 0.1.
  const float lifting = std::min(0.2f, 0.25f * seconds), pouring = seconds - 2 * lifting;
  jug->run(sequence(together(moveBy(lifting, lift), rotateTo(lifting, tilt)),
                    together(moveBy(pouring, {0, 30}), rotateTo(pouring, tilt - 10)),
                    together(moveTo(lifting, jug->home()), rotateTo(lifting, 0))));
  // The jug still moves, but a full glass isn't filled again.
  if (firstGlass->isItemReady) return;

  Piece* stream = findPart(firstGlass, Stream);
  stream->run(sequence(wait(lifting), show(),
                       together(scaleTo(pouring, {0.8f, 0.7f}), rotateBy(pouring, -5), moveBy(pouring, {0, 20})),
                       call([stream] { stream->restore(); })));
  for (Piece* drink : partsOf(firstGlass->child(Rising), Rising)) {
    // The drink starts low and rises into place, cut off by the clip around it.
    drink->position = {-10, -47};
    drink->run(sequence(wait(lifting), show(), moveTo(pouring, {})));
  }
}
