#include "events/kit/run.h"

#include <ctime>

#include "core/account.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "events/list/asleep.h"
#include "save/records.h"

namespace {

// The cook pass and the chef's fortune share a month out among their runs: the last one goes on to its end.
bool isLastOfMonth(int event, int began) {
  return (event == event::CookPass && began >= 15) || (event == event::ChefFortune && began >= 22);
}

}  // namespace

int secondsOf(int event) {
  const auto start = std::time_t(sysclock::seconds() - getSavedTimeCommon(eventSlot(event)));
  const std::tm began = sysclock::local(start);
  if (!isLastOfMonth(event, began.tm_mday)) return factsOf(event).lasts;
  std::tm end{};
  end.tm_year = began.tm_year;
  end.tm_mon = began.tm_mon + 1;
  end.tm_mday = 1;
  end.tm_isdst = -1;
  return int(std::mktime(&end) - start);
}

bool isRunning(int event) {
  const int slot = eventSlot(event);
  return isEventActive(event, false) && getTimerStatus(slot) && (timeLeft(slot, secondsOf(event)) > 0 || !dateCounts());
}

// A team's prize shows only with the online records, of players and of teams.
bool isHeldBack(int event) {
  if (doorOf(event).putAside) return false;
  const bool known = online.me() && online.areTeamsKnown;
  return isEventExclamation(event) || (factsOf(event).team && isEventDisable(event) && !known);
}

bool mayBegin(int event, bool closed) {
  const EventFacts& facts = factsOf(event);
  const int slot = eventSlot(event);
  if (getReachLevelGlobal() < GetEventUnlockLevelNum(event) || (facts.signIn && !isAnyLogin())) return false;
  if (asleep.contains(event) || !dateCounts()) return false;
  const bool was = getTimerStatus(slot), over = was && timeLeft(slot, secondsOf(event)) == 0;
  if (over || closed) setTimerStatus(slot, false);
  return !closed && (!was || (over && facts.renews)) && !isHeldBack(event);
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

bool opens(int event) {
  const int slot = eventSlot(event), today = GetEventOpenDay(event);
  if (!mayBegin(event, today < 0)) return false;
  startTimerOn(slot, today);
  if (timeLeft(slot, secondsOf(event)) == 0) {  // the open days outlast it
    setTimerStatus(slot, false);
    return false;
  }
  switchOn(event);
  return true;
}

void showEventTime(Label* label, int event) {
  const int slot = eventSlot(event);
  if (getTimerStatus(slot)) return showTimeLeft(label, slot, float(secondsOf(event)));
  label->setText(MultiLanguage("Finished"));
}
