/*
 * Formats the time left until midnight and draws a clock strip with an empty label for the caller
 * to fill.
 */
#include "hub/shop/countdowns.h"

#include "core/goods/midnight.h"
#include "engine/log.h"

std::string timeToMidnight() {
  const int left = secondsToMidnight();
  // Seconds are cut off, not rounded: 50399 becomes 13h 59m.
  return format("%02dh %02dm", left / 3600, left % 3600 / 60);
}

Label* clockStrip(Node* parent, At at) {
  SC9Sprite* strip = slice(parent, "Shop_GFTimerPanel.png", at);
  picture(strip, "JQ1_RE_CMNTimerIcon.png", left(22), {.fit = 50});
  return text(strip, "", mid(16, 2), 36, {120, 36}, {.colour = CMNTextColor});
}
