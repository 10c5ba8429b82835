/*
 * Holds a gauge's picture and its fill, which is kept from 0 to 100.
 */
#include "engine/progress.h"

#include <algorithm>

#include "engine/log.h"

ProgressTimer::ProgressTimer(Kind kind, std::string_view picture) : kind(kind) { setPicture(picture); }

void ProgressTimer::setPicture(std::string_view name) {
  const Picture* picture = pictures::find(name);
  // An unknown name is logged, and the former picture and size stay.
  if (!picture) return log_("Missing Sprite : %.*s", int(name.size()), name.data());
  picture_ = picture;
  setSize(picture->size);
}

void ProgressTimer::setPercent(float percent) {
  percent_ = percent > 0 ? std::min(percent, 100.0f) : 0;  // not a number is 0 as well
}
