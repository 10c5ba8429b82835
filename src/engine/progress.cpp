/*
 * Keeps a percentage and draws that share of a picture, as a sector for a ring or as a rectangle
 * growing from the midpoint for a bar.
 */
#include "engine/progress.h"

#include <algorithm>

#include "engine/log.h"
#include "engine/painter.h"

ProgressTimer::ProgressTimer(Kind kind, std::string_view picture) : kind(kind) { setPicture(picture); }

void ProgressTimer::setPicture(std::string_view name) {
  const Picture* picture = pictures::find(name);
  // The former picture and size stay.
  if (!picture) return log_("Missing Sprite : %.*s", int(name.size()), name.data());
  picture_ = picture;
  setSize(picture->size);
}

void ProgressTimer::setPercent(float percent) {
  percent_ = percent > 0 ? std::min(percent, 100.0f) : 0;  // not a number is 0 as well
}

void ProgressTimer::draw(Painter& painter) {
  if (!picture_ || percent_ <= 0) return;
  const float share = percent_ / 100;
  if (kind == Kind::Ring) return painter.sector(*picture_, size(), midpoint, share, reverse);
  // Along an axis that doesn't change, the picture is whole.
  const Vec2 filled{1 - change.x * (1 - share), 1 - change.y * (1 - share)};
  // With change (1, 0) and 25 percent, `filled` is (0.25, 1). A midpoint x of 0.5 then starts the
  // strip at 0.5 * 0.75 = 0.375, so it grows to both sides.
  painter.picture(*picture_, {{}, size()}, {},
                  {{midpoint.x * (1 - filled.x), midpoint.y * (1 - filled.y)}, {filled.x, filled.y}});
}
