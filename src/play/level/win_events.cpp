#include <algorithm>

#include "core/event_facts.h"
#include "core/goods/timers.h"
#include "hub/services.h"
#include "play/level/services.h"
#include "play/level/win.h"
#include "social/services.h"

namespace {

// The events whose gains stand on the won level's screen, in their order.
constexpr int row[] = {event::DeliveryBox,  event::Tree,         event::SignatureDish,
                       event::TeamTreasure, event::CookPass,     event::Dice,
                       event::ChefFortune,  event::SpringSeason, event::LikeFever};
long placeInRow(const EventGain& gain) { return std::ranges::find(row, gain.event) - row; }

}  // namespace

std::vector<EventGain> scoreEvents(const Win& win) {
  if (win.key && win.reachBefore > 4) SETMysteryKeyAchieved(GetMysteryKeyAchieved() + 1);
  WeeklyINCScore(1);
  // A new run of a team event waits for the records, which may have come since the level began: it counts all the same.
  for (const auto& [event, door] : eventDoors())
    if (factsOf(event).team && isEventDisable(event) && !isEventOn(event) && door.activate) door.activate();
  std::vector<EventGain> gains;
  for (const auto& [event, gained] : askEvents(&EventDoor::won, win))
    for (const EventGain& gain : gained) gains.push_back({gain.image, gain.amount, event});

  // The event list plays them again, one a event, when the map is back.
  levelScreens.AllEventIconAddEffectLSIMG.clear();
  levelScreens.AllEventIconAddEffectLSValue.clear();
  for (const EventGain& gain : gains) {
    levelScreens.AllEventIconAddEffectLSIMG.try_emplace(gain.event, gain.image);
    levelScreens.AllEventIconAddEffectLSValue.try_emplace(gain.event, gain.amount);
  }
  std::erase_if(gains, [](const EventGain& gain) { return placeInRow(gain) == std::ssize(row); });
  std::ranges::stable_sort(gains, {}, placeInRow);
  return gains;
}
