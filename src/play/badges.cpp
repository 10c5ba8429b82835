/*
 * Lays out a row of event badges, each with a count that its event's door is asked for again ten
 * times a second.
 */
#include <algorithm>
#include <array>

#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "play/boosters.h"

// What the running level has brought for timed events, at the top left.

void BoostTopPanel::buildBadges() {
  constexpr std::array placed{event::Tournament, event::Tree, event::Market};
  constexpr float step = 66;
  float x = 106;
  // The step is taken even when no badge appears: the three stand at 106, 172 and 238, and other
  // events follow from 304, without gaps.
  for (const int event : placed) {  // each keeps its place
    addBadge(event, x);
    x += step;
  }
  for (const auto& [event, door] : eventDoors())
    if (!std::ranges::count(placed, event) && addBadge(event, x)) x += step;
}

bool BoostTopPanel::addBadge(int event, float x) {
  const auto& ask = doorOf(event).badge;
  // An event that is off or has no badge function gives an empty LevelBadge, whose empty icon ends
  // the method below.
  const LevelBadge badge = ask && isEventOn(event) ? ask() : LevelBadge{};
  if (badge.icon.empty()) return false;
  Node* back = picture(panelLayer, "RD_AllEventPAIconBack.png", {x - WidthAdjust + NotchPixel, 605}, {.z = 20});
  picture(back, badge.icon, badge.at, {.scale = badge.scale});
  Node* bubble = picture(back, "RD_AllEventPAIconEventCount.png", mid(), {.z = 1});
  Label* count =
      text(bubble, format("%d", badge.count), bottom(0, 18), 25, {40, 25}, {.outline = {69, 16, 139}, .width = 1});
  count->setShadow({69, 16, 139}, {0, -2});
  // The capture by value copies the function behind ask, so the timer doesn't depend on the
  // reference.
  count->every(0.1f, "count", [=](float) { count->setText(format("%d", ask().count)); });
  return true;
}
