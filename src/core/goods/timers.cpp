/*
 * Keeps the numbered timers in saved values and makes them bear changes of clock and time zone.
 * Each start is saved twice, as a stamp for measuring and as a calendar date for counting days.
 * Starting and reading both go through followClock first, which notices when the clock has gone
 * back and moves the starts that now lie ahead. Reading therefore also writes: it can move,
 * restore or stop a slot. watchClock and dateCounts separately judge whether the date may be
 * relied on.
 */
#include "core/goods/timers.h"

#include <algorithm>
#include <ctime>
#include <limits>

#include "bridge/state.h"
#include "core/goods/midnight.h"
#include "core/keys.h"
#include "engine/clock.h"
#include "engine/format.h"

namespace {

constexpr double farFuture = 1e11;  // a damaged value

const Setting<int> daysOfDoubt{"ClockDaysOfDoubt"}, doubtedDay{"ClockDoubtedDay"};

std::time_t now() { return std::time_t(sysclock::seconds()); }

// The stamp counts. The date stands in where it is missing, or too late for the 32 bits in which it is saved.
void saveStart(int slot, std::time_t start) {
  const std::tm date = sysclock::local(start);
  key::SaveTimerSavedYear(slot) = date.tm_year;
  key::SaveTimerSavedMonth(slot) = date.tm_mon;
  key::SaveTimerSavedMonthOfTheDay(slot) = date.tm_mday;
  key::SaveTimerSavedHour(slot) = date.tm_hour;
  key::SaveTimerSavedMin(slot) = date.tm_min;
  key::SaveTimerSavedSec(slot) = date.tm_sec;
  key::SaveTimerSavedTimeStamp(slot) = start <= std::numeric_limits<int>::max() ? int(start) : 0;
}

std::tm savedDate(int slot) {
  std::tm date{};
  date.tm_year = key::SaveTimerSavedYear(slot);
  date.tm_mon = key::SaveTimerSavedMonth(slot);
  date.tm_mday = key::SaveTimerSavedMonthOfTheDay(slot);
  date.tm_hour = key::SaveTimerSavedHour(slot);
  date.tm_min = key::SaveTimerSavedMin(slot);
  date.tm_sec = key::SaveTimerSavedSec(slot);
  date.tm_isdst = -1;
  return date;
}

std::time_t savedStart(int slot) {  // 0: never started
  if (const int stamp = key::SaveTimerSavedTimeStamp(slot); stamp > 0) return stamp;
  std::tm date = savedDate(slot);
  // Day 0 means that no date was saved. A date that mktime can't convert also ends as 0, by way of
  // -1.
  if (date.tm_mday < 1) return 0;
  const std::time_t start = std::max<std::time_t>(std::mktime(&date), 0);
  if (start > 0) saveStart(slot, start);
  return start;
}

// When the clock was set back before the start of a slot, that runs on from where it stood. Its true start is kept: it
// counts again once the date has reached it.
void followClock() {
  // Started at 1000, last seen at 1500, clock now at 900: back is 600, the start moves to 400 and
  // 500 seconds have still passed. LatestTimeSeen is overwritten at once, so a jump is seen by one
  // call only, and that call must treat all running slots.
  const std::time_t time = now();
  const double latest = key::LatestTimeSeen;
  key::LatestTimeSeen = double(time);
  if (!(latest > double(time) && latest < farFuture)) return;
  const std::time_t back = std::time_t(latest) - time;
  for (int slot = 1; slot <= slot::Last; ++slot) {
    if (!key::isTimerShow(slot)) continue;
    const std::time_t start = savedStart(slot);
    if (start <= time || start - back <= 0) continue;
    // Only the first move notes the true start; after a second one the saved start is already a
    // shifted one.
    if (key::SaveTimerTrueStart(slot) == 0) key::SaveTimerTrueStart(slot) = int(start);
    saveStart(slot, start - back);
  }
}

// followClock comes first: a jump not yet noticed would later shift this new start too if it lies
// ahead. An old true start must go, or it would replace the new one.
void begin(int slot, std::time_t start) {
  followClock();
  key::SaveTimerTrueStart(slot) = 0;
  saveStart(slot, start);
  setTimerStatus(slot, true);
}

// What a clock on the wall shows, as seconds: without zones and summer time.
constexpr int day = 86400;
std::time_t onTheWall(std::tm date) { return timegm(&date); }

}  // namespace

void SaveTimeCommon(int slot) { begin(slot, now()); }
void startTimerAgo(int slot, int seconds) { begin(slot, now() - seconds); }

void startTimerOn(int slot, int day) { begin(slot, midnightOf(day > 0 ? day : sysclock::local().tm_mday)); }

// Once the clock has reached the true start again, the slot is begun anew from there. A start that
// still lies ahead stops the slot.
double getSavedTimeCommon(int slot) {
  followClock();
  if (const int start = key::SaveTimerTrueStart(slot); start > 0 && start <= now()) begin(slot, start);
  const std::time_t start = savedStart(slot), passed = now() - start;
  if (start > 0 && passed >= 0) return double(passed);
  setTimerStatus(slot, false);
  return 0;
}

// Stopping clears both stamps but not the saved date, from which savedStart can build a start
// again. Ask the status whether a slot runs, not its start.
void setTimerStatus(int slot, bool running) {
  if (!running)
    for (const auto& start : {key::SaveTimerSavedTimeStamp, key::SaveTimerTrueStart}) start(slot) = 0;
  key::isTimerShow(slot) = running;
}

bool getTimerStatus(int slot) { return key::isTimerShow(slot); }

int timeLeft(int slot, int length) {
  if (!getTimerStatus(slot)) return 0;
  return int(std::max(0.0, length - getSavedTimeCommon(slot)));
}

// A start at 09:00 in Tokyo reads 01:00 in summery London; 8 hours apart is plausible, so the
// Tokyo date holds.
std::tm dateOf(int slot) {
  constexpr int farthest = 26 * 3600;  // that clocks on earth are apart
  getSavedTimeCommon(slot);            // follows the clock
  const std::tm there = savedDate(slot), here = sysclock::local(savedStart(slot));
  return std::abs(onTheWall(there) - onTheWall(here)) <= farthest ? there : here;  // an early version saved no date
}

// Each side is cut to whole days before subtracting: from 23:00 to 01:00 is one day, though only
// two hours.
int daysSince(int slot) { return int(onTheWall(sysclock::local()) / day - onTheWall(dateOf(slot)) / day); }

// The earlier of the two calendars decides. After a start on 1 May, both must show 3 May or later.
bool leftDayOut(int slot) {
  const std::tm start = dateOf(slot), here = sysclock::local(savedStart(slot));
  const std::time_t ahead = onTheWall(start) - onTheWall(here);  // clocks there, of those here
  const std::time_t now = onTheWall(sysclock::local());
  return std::min(now, now + ahead) / day - onTheWall(start) / day > 1;
}

bool dateCounts() { return device.IsDeviceTimeAuto || daysOfDoubt <= 0; }

// Counts days with a visit, not days gone by. Automatic time sets 7; the next day by hand makes it
// 6, and more visits that day change nothing.
void watchClock() {
  constexpr int week = 7;
  const int today = sysclock::local().tm_yday;
  if (device.IsDeviceTimeAuto)
    daysOfDoubt = week;
  else if (daysOfDoubt > 0 && doubtedDay != today)
    daysOfDoubt -= 1;
  doubtedDay = today;
}

void endTimer(int slot) {
  if (getTimerStatus(slot) && device.IsDeviceTimeAuto) setTimerStatus(slot, false);
}

std::string timeText(int seconds, TimeForm form) {
  // These are totals, not remainders: 190800 seconds are 53 hours, shown as "2d 5h" since 53 % 24
  // is 5. The minute form may thus exceed 59.
  const int days = seconds / 86400, hours = seconds / 3600, minutes = seconds / 60;
  switch (form) {
    case TimeForm::Days:
      return days > 0 ? format("%dd %dh", days, hours % 24) : format("%.2dh:%.2dm", hours, minutes % 60);
    case TimeForm::Hours:
      return timeText(seconds, hours > 0 ? TimeForm::Days : TimeForm::Minutes);
    case TimeForm::HoursSeconds:
      return format("%.2dh:%.2dm:%.2ds", hours, minutes % 60, seconds % 60);
    case TimeForm::Short:
      if (hours > 0) return format("%dh %dm", hours, minutes % 60);
      [[fallthrough]];
    case TimeForm::Minutes:
      return format("%.2dm:%.2ds", minutes, seconds % 60);
  }
  return {};
}
