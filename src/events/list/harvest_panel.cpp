/*
 * Runs the dish harvest's panel on the hub, with its progress bar and its time. Every half second
 * update() settles whether it is visible, and redraws the bar if step or score differ from what
 * was last shown. After a level, receive() sets the bar back by the new dishes, fly() sends the
 * picture and land() lets the bar catch up. Until then `flying` keeps update() off the bar.
 */
#include "events/list/harvest_panel.h"

#include <algorithm>

#include "core/app_keys.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/screen.h"
#include "core/ui/text.h"
#include "engine/chance.h"
#include "events/kit/run.h"
#include "events/services.h"
#include "events/targets/dish_harvest.h"
#include "hub/panel/auto_open.h"
#include "hub/panel/panel.h"

namespace {
constexpr int number = event::DishHarvest;
}

void HarvestPanel::build() {
  panel = picture(this, "DHE_LSBackPart.png", {568, 52 - HeightAdjust});
  panel->identity = control::rowOf(number);
  if (LanguageID == 0)
    picture(panel, GetEventNameIMG(number), top(0, -3));
  else
    text(panel, GetEventName(number), top(0, -1), 27, {177, 27},
         {.colour = {255, 255, 0}, .outline = {103, 0, 0}, .width = 2});
  bar.emplace(panel, mid(), StepBar::Look{.back = "DHE_LSProgressBack.png", .fill = "DHE_LSProgress.png", .size = 45},
              "DHE_StartProgressDish.png");
  MSSprite* clock = picture(panel, "AllEventListScrollTimer1.png", bottom(0, 3));
  picture(clock, "AllEventListScrollTimerIcon1.png", left(15, 3));
  time = text(clock, "00:00", mid(11, 2.5f), 22, {70, 22}, {.colour = CMNTextColor});
  hub.button(
      panel, [this] { openPopup(); }, {0.1f, 1}, panel->identity);
  update(0);
  updateEvery(0.5f);
}

void HarvestPanel::update(float) {
  const int step = dishHarvest::step();
  // The event's mark keeps the panel visible even when the run is over or all steps are done.
  panel->visible = !isCovered && (isEventExclamation(number) || (isRunning(number) && step <= dishHarvest::steps));
  if (dateCounts()) showEventTime(time, number);
  const Progress progress = dishHarvest::progress();
  if (!flying && (step != shownStep || progress.score != shownScore)) show(progress);
}

void HarvestPanel::show(const Progress& progress) {
  shownStep = dishHarvest::step();
  shownScore = progress.score;
  bar->show(progress, dishHarvest::prize(shownStep).gifts);
}

void HarvestPanel::cover(bool covered) {
  // A new cover must cancel an uncovering that still waits out its 0.4 seconds, or that would show
  // the panel again.
  unschedule("uncover");
  if (!covered)
    return once(0.4f, "uncover", [this] {
      isCovered = false;
      update(0);
    });
  isCovered = true;
  update(0);
}

void HarvestPanel::openPopup() {
  const int tag = popupOf(number);
  if (!tag) return;
  hub.OpenPopup(hints.isHintAvailable ? screens::DishHarvestStart : tag);
  hub.nextHintStep();
}

// ---- the dishes of the last level

// They are credited already. The bar shows them when they have landed, or at once where nothing flies.
void HarvestPanel::receive(const std::string& image, int dishes, Vec2 from) {
  flying = true;
  Progress before = dishHarvest::progress();
  // With 12 of 20 and 5 new dishes the bar goes back to 7, or 35 percent. show() also notes the 7
  // as shown, so the first update() after the flight finds 12 and redraws.
  before.score = std::max(before.score - dishes, 0);
  before.percent = 100 * float(before.score) / float(before.target);
  show(before);
  run(sequence(wait(0.15f), call([=, this] {
                 if (panel->visible && !hints.isHintAvailable && !key::IsAdDisplayed) return fly(image, from);
                 // Without a flight land() never comes, so the bar has to be released here.
                 flying = false;
                 update(0);
               })));
}

void HarvestPanel::fly(const std::string& image, Vec2 from) {
  const Progress progress = dishHarvest::progress();
  // Settled at the start of the flight and read when the bar has filled: the popup opens by itself
  // only if the target is reached, no truck is set to download and no last gate opens.
  eventRewards.isDHEventPAAutoOpen =
      progress.score >= progress.target && download.AutoDownloadWhichTruck < 0 && !lastGateOpens(hub);
  const Vec2 to = panel->position - Vec2{107, 0};
  const Vec2 bend{from.x - 207, (from.y + to.y) / 2 + chance::between(-50.0f, 50.0f)};
  picture(this, image, from, {.scale = 0.9f, .z = 1})
      ->run(sequence(wait(0.2f), together(sineOut(bezierTo(0.55f, from, bend, to)), scaleTo(0.55f, 0.4f)),
                     call([this] { land(); }), removeSelf()));
}

void HarvestPanel::land() {
  // update() puts the bar at its new value at once. So the old one is read before it and set again
  // after it, and the fill then runs from there to the new one.
  const float before = bar->fill->percent();
  flying = false;
  update(0);
  const float now = bar->fill->percent();
  bar->fill->setPercent(before);
  if (bar->counted->idle()) bar->counted->run(jumpBy(0.3f, {}, 5));
  bar->fill->run(sequence(progressTo(0.4f, now), call([this] {
                            if (eventRewards.isDHEventPAAutoOpen) hub.OpenPopup(screens::DishHarvest);
                          })));
}
