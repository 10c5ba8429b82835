#include <algorithm>
#include <utility>

#include "core/ui/controls.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "events/list/list.h"
#include "events/services.h"
#include "play/level/services.h"

// What the last level brought the events flies from the map to their rows. It was credited with the level.

namespace {

Vec2 start() { return {chance::between(550.0f, 650.0f), chance::between(150.0f, 200.0f)}; }

// A few icons stand for many.
int iconsFor(int amount) {
  if (amount <= 10) return amount;
  return amount <= 30 ? amount / 2 : amount / (amount / 10);
}

}  // namespace

void AllEventListPopup::showGains() {
  const auto pictures = std::exchange(levelScreens.AllEventIconAddEffectLSIMG, {});
  const auto amounts = std::exchange(levelScreens.AllEventIconAddEffectLSValue, {});
  for (const auto& [event, picture] : pictures)
    if (const Node* row = eventScroll->inner()->child(control::rowOf(event)))
      mainLayer->run(
          sequence(wait(0.2f), call([=, this, count = iconsFor(amounts.at(event))] { flyTo(*row, picture, count); })));

  eventRewards.isDHEventPAAutoOpen = false;
  if (const auto dishes = pictures.find(event::DishHarvest); dishes != pictures.end())
    harvest->receive(dishes->second, amounts.at(dishes->first), start());

  // Otherwise a nudge tells that there is more below. It would hide the mark of the first row.
  const int rows = int(runningEvents.size());
  if (rows > 4 && pictures.empty() && !hints.isHintAvailable && !isEventExclamation(runningEvents.front()))
    eventScroll->scrollTo(100.0f / float(rows), 0.1f);
}

void AllEventListPopup::flyTo(const Node& row, const std::string& image, int count) {
  const Vec2 from = start();
  Vec2 end = mainLayer->toLocal(row.worldPosition());
  end.y = std::max(end.y, -50 - HeightAdjust);  // of a row further down: just out of sight
  for (int i = 0; i < count; ++i)
    picture(mainLayer, image, from, {.fit = 80})
        ->run(sequence(wait(0.5f + 0.12f * float(i)), moveTo(0.8f, end), wait(0.2f), removeSelf()));
}
