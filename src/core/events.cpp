/*
 * Answers by number what an event is called, which pictures it has, when it unlocks and whether it
 * runs. Fixed answers come from its row in factsOf, the state from saved switches under key::, and
 * its door may supply the icon or declare the event finished. Whether it runs is decided in
 * layers: the saved switch, then the clock in its slot, then the door. Open days are worked out
 * apart from this, from the local date, and change no switch.
 */
#include "core/events.h"

#include <algorithm>

#include "core/event_facts.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "events/kit/doors.h"

using namespace event;

// Changes the switches alone: the event's clock is neither started nor ended here.
void setEventActive(int event, bool active) {
  key::IsEventDisable(event) = true;
  key::IsEventActivated(event) = active;
}
bool isEventDisable(int event) { return key::IsEventDisable(event); }

bool isEventActive(int event, bool withTimer) {
  if (!key::IsEventActivated(event)) return false;
  if (!withTimer) return true;
  // This one counts its own seconds, so neither slot nor door is asked.
  if (event == MiniGame) return key::MiniGame_Button_TotalSeconds > 0;
  if (event == DishHarvest || event == CoinHunt) return true;  // they stay in the list when their clock has stopped
  const EventDoor& door = doorOf(event);
  // The callback may be null; then switch and clock decide alone.
  return isEventOn(event) && !(door.finished && door.finished());
}

int eventSlot(int event) { return factsOf(event).slot; }

bool isEventOn(int event) {
  // Slot 0 means no clock, so the switch decides and getTimerStatus is not asked.
  const int slot = eventSlot(event);
  return key::IsEventActivated(event) && (slot == 0 || getTimerStatus(slot));
}

std::string GetEventName(int event) {
  if (event != CoinHunt) return factsOf(event).name;
  constexpr const char* days[] = {"Refreshing Day", "Coin Hunt Day", "Delicious Dish Day", "Like Marathon Day",
                                  "Magic Day",      "Hurry Up Day",  "Night Shift Day"};
  const int day = key::CoinHuntWhichDay;
  return day >= 0 && day < int(std::size(days)) ? days[day] : "Play Time Reward";
}

std::string GetEventNameIMG(int event) { return factsOf(event).title; }

std::string GetEventIconImage(int event) {
  // The door's own icon goes before everything else. Further down, an empty icon in the row has to
  // give an empty name, not a file name that lacks its middle.
  if (const EventDoor& door = doorOf(event); door.icon) return door.icon();
  if (event == Cards) return "CCE_CardBTNIcon.png";
  if (event == CoinHunt) return format("CoinHunt_TargetSmallIcon_Day%d.png", key::CoinHuntWhichDay.get());
  const std::string icon = factsOf(event).icon;
  return icon.empty() ? "" : "AllEventListScroll_Icon" + icon + ".png";
}

std::string GetEventIconAniName(int event) {
  const std::string figure = factsOf(event).figure;
  return figure.empty() ? GetEventIconImage(event) : figure;
}

std::string GetDisableEventIconImage(int event) {
  const EventFacts& facts = factsOf(event);
  return std::string("AllEventListScroll_DisIcon") + (facts.greyIcon ? facts.greyIcon : facts.icon) + ".png";
}

int GetEventUnlockLevelNum(int event) {
  const int level = factsOf(event).level;
  // The marker is -1 and must not reach a caller as a level, so the total number of keys takes its
  // place.
  return level == EventFacts::lastKey ? getTotalKeys() : level;
}
int GetEventUnlockTruckNum(int event) { return factsOf(event).trucks; }

std::string GetDisableEventUnlockTruckMSG(int event) {
  const int level = GetEventUnlockLevelNum(event);
  std::string when = format("%d %s", level, MultiLanguage("Level").c_str());
  if (event == TeamTournament) when += " " + MultiLanguage("and Sign In Required");
  if (event == LavaQuest) {
    if (getReachLevelGlobal() >= level)
      when = MultiLanguage("To Unlock, Play continue 20 minutes!");
    else
      when += " " + MultiLanguage("after 20 minutes of continue playing!");
  }
  return MultiLanguage("Unlock at") + " " + when;
}

// ---- open days

namespace {

bool isNow(EventFacts::Days::Month month) {
  using enum EventFacts::Days::Month;
  switch (month) {
    case Of31Days:
      return Is31DaysMonth();
    case Shorter:
      return !Is31DaysMonth();
    case NotOf30Days:
      return Is31DaysMonth() || IsFebMonth();
    case NotFebruary:
      return !IsFebMonth();
    default:
      return true;
  }
}

}  // namespace

bool Is31DaysMonth() {
  const int month = sysclock::local().tm_mon + 1;
  // Long months are the odd ones up to July and the even ones from August: 7 and 8 both give true,
  // 9 gives false.
  return month <= 7 ? month % 2 == 1 : month % 2 == 0;
}
bool IsFebMonth() { return sysclock::local().tm_mon == 1; }
// Division by four alone is enough for the years 1901 to 2099.
bool IsLeapYearFebMonth() { return IsFebMonth() && (sysclock::local().tm_year + 1900) % 4 == 0; }

std::optional<EventFacts::Days> openDays(int event) {
  const int day = sysclock::local().tm_mday;
  const int lastOfMonth = IsFebMonth() ? 28 + IsLeapYearFebMonth() : 30 + Is31DaysMonth();
  // A copy, so that the trimming below leaves the row as it is. Unused entries run from 0 to 0 and
  // match no day; of several that fit, the first wins.
  for (EventFacts::Days days : factsOf(event).days) {
    if (day < days.first || day > days.last || !isNow(days.month)) continue;
    // An entry from 26 to 31 comes back in April as 26 to 30.
    days.last = std::min(days.last, lastOfMonth);
    return days;
  }
  return {};
}

int GetEventOpenDay(int event) {
  const auto days = openDays(event);
  return days ? days->first : -1;
}
