/*
 * Puts together one button of the event list and refreshes it twice a second. The event's door
 * decides on the optional parts: a progress bar, a place and a changing picture on the moving
 * icon. Parts that an event lacks stay null, and update() passes over them.
 */
#include "events/list/row.h"

#include "core/goods/midnight.h"
#include "core/goods/timers.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"

namespace {

Vec2 iconOffset(int event) {
  switch (event) {
    case event::EndlessTreasure:
      return {9, 0};
    case event::ChefFortune:
      return {0, 15};
    case event::CarRace:
      return {0, 7};
    default:
      return {};
  }
}

}  // namespace

void EventRow::build() {
  Button::build();
  const EventDoor& door = doorOf(event);
  name = GetEventName(event);
  addIcon();
  addTime();
  // Must follow addTime(), since addBar() rebuilds the panel, clock and label made there.
  if (door.progress) addBar();
  if (door.place) place = text(this, "", bottom(0, 35), 27, {80, 26}, {.outline = {1, 54, 0}, .width = 2});
  if (event == event::DailyTasks) addGlow();
  mark = ::picture(this, "UIT_Exclamation.png", {0, 0, 0.8f, 0.8f}, {.z = 5});
  mark->run(forever(sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1), wait(0.5f))));
  // Fills in the texts and hides an idle mark at once, not half a second later. It needs the mark
  // to exist already.
  update(0);
  updateEvery(0.5f);
}

void EventRow::addIcon() {
  // A name ending in .png is a still picture; any other is taken as a skeleton figure.
  const std::string icon = GetEventIconAniName(event);
  if (icon.ends_with(".png")) {
    ::picture(this, icon, mid(0, -4), {.fit = 60});
    return;
  }
  const Vec2 offset = iconOffset(event);
  Skeleton* moving = figure(this, icon, bottom(offset.x, offset.y));
  // Chosen once, at building: an event that starts to wait later gets its mark from update(), but
  // its icon begins to move only when the row is built anew.
  if (event == event::DailyTasks || isEventExclamation(event)) moving->setAnimation(1, "animation", true);
  if (!doorOf(event).icon) return;
  // Hangs on the bone "Object" and moves with it, but stays upright when the bone turns.
  rider = moving->add<SkeletonSprite>(0, -1, GetEventIconImage(event), moving);
  rider->AttachBone("Object");
  rider->followsRotation = false;
}

void EventRow::addTime() {
  panel = ::picture(this, "AllEventListScrollTimer1.png", bottom());
  panel->visible = event == event::DailyTasks || eventSlot(event);  // else it has no end
  clock = ::picture(panel, "AllEventListScrollTimerIcon1.png", left(15, 2), {.z = 1});
  time = text(panel, "00:00", mid(11, 3), 22, {70, 22}, {.colour = CMNTextColor});
}

// Of events whose steps the player climbs all the time.
void EventRow::addBar() {
  clock->visible = false;
  panel->setPicture("AllEventListScroll_IconCFEventBox.png");
  time->setBox({92, 21});
  time->position = mid(0, -9.5f).on(*panel);
  time->textColor = {};
  time->setOutline({0, 0, 0}, 1);
  ::picture(this, "AllEventListScroll_IconCFEventBack.png", mid(0, -5), {.z = -1});
  bar = fillBar(::picture(panel, "AllEventListScroll_IconCFEventUp.png", mid(0, 10.5f)),
                "AllEventListScroll_IconCFEventScorePrg.png");
}

void EventRow::addGlow() { glow = ::picture(this, "AllEventListScroll_IconGlow.png", mid(0, -10), {.z = -1}); }

void EventRow::update(float) {
  const bool waits = isEventExclamation(event);
  mark->visible = waits;
  // True only when the state has to change: something waits and the glow is at rest, or nothing
  // waits and it still turns. Otherwise the turn would start again from the beginning at each
  // tick.
  if (glow && waits == glow->idle()) {
    glow->stopActions();
    glow->rotation = 0;
    if (waits) glow->run(forever(rotateBy(10, 360)));
  }
  if (rider) {
    // The picture depends on the event's step, so it is set again at each tick, and the scale
    // after it, to suit the new picture.
    rider->setPicture(GetEventIconImage(event));
    AdjustScale1(rider, 65);
  }
  if (bar) bar->setPercent(doorOf(event).progress().percent);
  if (place) place->setText(format("%d", doorOf(event).place()));
  if (!dateCounts()) return;  // no time passes for events while the date may be wrong
  // The daily tasks end at midnight, not with a timer slot.
  if (event == event::DailyTasks)
    time->setText(timeText(secondsToMidnight()));
  else
    showEventTime(time, event);
}
