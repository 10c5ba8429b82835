/*
 * Fits the canvas to the display and converts places of the working area to it. fitCanvas() has to
 * run first, since the other functions use the margins it sets.
 */
#include "core/ui/screen.h"

#include <algorithm>

#include "engine/director.h"
#include "engine/node.h"
#include "engine/this_run.h"

float NotchPixel = 0;
const OfThisRun notchRun{NotchPixel};

void fitCanvas(Size display) {
  constexpr float shape = IPAD_WIDTH / IPAD_HEIGHT;
  const float wanted = display.height > 0 ? display.width / display.height : shape;
  constexpr Size backdrop{1600, 960};  // on a longer screen, as of a folded phone, one would see what lies below it
  // At most one factor exceeds 1. A display of 2048 x 1536 gives 1136 x 852 and a HeightAdjust of
  // 106.
  IPAD_WIDTH1 = std::min(IPAD_WIDTH * std::max(1.0f, wanted / shape), backdrop.width);
  IPAD_HEIGHT1 = std::min(IPAD_HEIGHT * std::max(1.0f, shape / wanted), backdrop.height);
  WidthAdjust = (IPAD_WIDTH1 - IPAD_WIDTH) / 2;
  HeightAdjust = (IPAD_HEIGHT1 - IPAD_HEIGHT) / 2;
  director::setCanvas({IPAD_WIDTH1, IPAD_HEIGHT1});
}

Vec2 topLeft(float x, float y) { return {x - WidthAdjust + NotchPixel, y + HeightAdjust}; }
Vec2 topRight(float x, float y) { return {x + WidthAdjust - NotchPixel, y + HeightAdjust}; }
Vec2 bottomRight(float x, float y) { return {x + WidthAdjust - NotchPixel, y - HeightAdjust}; }

Vec2 workingArea(const Node* parent) {
  const Vec2 corner{WidthAdjust, HeightAdjust};
  // An ancestor that stands at the corner has moved its children already; a second shift would
  // double the margin.
  for (const Node* node = parent; node; node = node->parent())
    if (node->position == corner) return {};
  return corner;
}
