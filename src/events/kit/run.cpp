#include "events/kit/run.h"

#include <cstdlib>
#include <ctime>
#include <limits>

#include "core/account.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/midnight.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/list/asleep.h"
#include "save/records.h"

namespace {

// The run that an event has begun last, as it was settled then: its first day (20251215), when it began, and for how
// long.
const Settings<int, int> lastDay{"EventRunDay%d"}, lastSeconds{"EventRunSeconds%d"};
const Settings<double, int> lastStart{"EventRunStart%d", {0, 1e11}};
const Settings<int, int> goneBack{"EventRunGoneBack%d"};  // the day on which the date was found to lie before it

struct Run {
  int day = 0;  // 0: none
  std::time_t start = 0, end = 0;
};

int numberOf(const std::tm& date) { return ((date.tm_year + 1900) * 100 + date.tm_mon + 1) * 100 + date.tm_mday; }

Run runFrom(int firstDay, int days) {
  const std::time_t start = midnightOf(firstDay);
  return {numberOf(sysclock::local(start)), start, midnightOf(firstDay + days)};
}

Run runOfToday(int event) {
  const auto days = openDays(event);
  return days ? runFrom(days->first, days->last - days->first + 1) : Run{};
}

void setClock(int event, std::time_t start) {
  startTimerAgo(eventSlot(event), int(std::time_t(sysclock::seconds()) - start));
  setEventActive(event, true);
}

// One that began before the game wrote down its runs.
void adopt(int event, const Run& today) {
  constexpr int halfADay = 12 * 3600;  // he may have travelled since
  const auto start = std::time_t(sysclock::seconds() - getSavedTimeCommon(eventSlot(event)));
  if (std::abs(start - today.start) > halfADay) return;
  lastDay(event) = today.day;
  lastStart(event) = double(start);
  lastSeconds(event) = int(today.end - start);
}

// A date before the last run is wrong, or the one was on which that run began: midnight will tell. So long the event is
// shown as the date wants it, and what the player has won in it stays.
bool waitsForMidnight(int event, const Run& today) {
  if (lastStart(event) <= sysclock::seconds()) return false;
  const int date = numberOf(sysclock::local());
  if (goneBack(event) == 0) goneBack(event) = date;
  if (goneBack(event) != date) {
    for (const auto& value : {lastDay, lastSeconds, goneBack}) value(event) = 0;
    lastStart(event) = 0;
    setTimerStatus(eventSlot(event), false);
    return false;
  }
  if (today.day)
    setClock(event, today.start);
  else
    setTimerStatus(eventSlot(event), false);
  return true;
}

// After a wrong date it goes on where it stood.
void resume(int event) {
  const bool lost = !getTimerStatus(eventSlot(event)) && sysclock::seconds() - lastStart(event) < lastSeconds(event);
  if (lastSeconds(event) > 0 && (lost || goneBack(event) > 0)) setClock(event, std::time_t(lastStart(event)));
  goneBack(event) = 0;
}

// Has the player got that far, and does the date count? Players tell each other of a team's run in 32 bits.
bool mayPlay(int event) {
  if (factsOf(event).team && sysclock::seconds() > std::numeric_limits<int>::max()) return false;
  if (getReachLevelGlobal() < GetEventUnlockLevelNum(event) || (factsOf(event).signIn && !isAnyLogin())) return false;
  return !asleep.contains(event) && dateCounts();
}

bool begins(int event, const Run& today) {
  if (!mayPlay(event) || waitsForMidnight(event, today)) return false;
  if (lastDay(event) == 0 && getTimerStatus(eventSlot(event))) adopt(event, today);
  resume(event);
  if (!mayBegin(event) || today.day <= lastDay(event)) return false;
  lastDay(event) = today.day;
  lastStart(event) = double(today.start);
  lastSeconds(event) = int(today.end - today.start);
  setClock(event, today.start);
  switchOn(event);
  return true;
}

}  // namespace

int secondsOf(int event) {
  if (const int settled = lastSeconds(event); settled > 0 && goneBack(event) == 0) return settled;
  const Run today = runOfToday(event);
  return today.day ? int(today.end - today.start) : factsOf(event).lasts;
}

bool isRunning(int event) {
  const int slot = eventSlot(event);
  return isEventActive(event, false) && getTimerStatus(slot) && (timeLeft(slot, secondsOf(event)) > 0 || !dateCounts());
}

// A team's prize shows only with the online records, of players and of teams.
bool isHeldBack(int event) {
  if (doorOf(event).putAside) return false;
  const bool tells = online.knowsOwnTeam() && !online.fills();
  return isEventExclamation(event) || (factsOf(event).team && isEventDisable(event) && !tells);
}

bool mayBegin(int event) {
  if (!mayPlay(event)) return false;
  const int slot = eventSlot(event);
  const bool was = getTimerStatus(slot), over = was && timeLeft(slot, secondsOf(event)) == 0;
  if (over) setTimerStatus(slot, false);
  return (!was || (over && factsOf(event).renews)) && !isHeldBack(event);
}

void switchOn(int event) {
  if (const auto& putAside = doorOf(event).putAside) putAside();
  setEventActive(event, true);
  AutoOpenEvent(event) = true;
}

bool opensOnNewTruck(int event, const Setting<int>& lastTruck) {
  const int truck = Common::getReachTruck();
  if (!mayBegin(event) || lastTruck == truck) return false;
  lastTruck = truck;
  SaveTimeCommon(eventSlot(event));
  switchOn(event);
  return true;
}

bool opens(int event) { return begins(event, runOfToday(event)); }
bool opensFrom(int event, int day, int days) { return begins(event, runFrom(day, days)); }

void keepOpen(int event, int seconds) {
  const int needed = int(getSavedTimeCommon(eventSlot(event))) + seconds;
  if (needed > secondsOf(event)) lastSeconds(event) = needed;
}

void beginAgain(int event) {
  lastDay(event) = 0;
  lastSeconds(event) = 0;
  setTimerStatus(eventSlot(event), false);
}

void showEventTime(Label* label, int event) {
  const int slot = eventSlot(event);
  if (getTimerStatus(slot)) return showTimeLeft(label, slot, float(secondsOf(event)), factsOf(event).clock);
  label->setText(MultiLanguage("Finished"));
}
