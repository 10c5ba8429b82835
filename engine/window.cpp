/*
 * Remembers the size given to open and reports it as pixels; each tick counts as 1/60 second, and
 * pump holds until the director has ended.
 */
#include "engine/window.h"

#include "engine/director.h"

namespace window {

namespace {
Size size;
}

bool open(Size pixels, bool) {
  size = pixels;
  return true;
}
void close() {}
Size pixels() { return size; }
bool pump() { return !director::ended(); }
float tick() { return 1 / 60.0f; }
void draw() {}
bool savePng(const std::string&) { return false; }
void onAway(std::function<void(bool away)>) {}

}  // namespace window
