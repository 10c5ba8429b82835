/*
 * Fills the column at the left edge of the hub and keeps it up to date. build() first puts the
 * sleeping events to rest, then adds the daily tasks, the scrolling rows and the harvest panel,
 * and starts a tick of half a second. rows() decides what is listed and in which order; addRows()
 * draws that and keeps it in runningEvents, so that update() can tell whether the list has
 * changed. A tap on a row goes through answersTap() and the hub's press() to openEvent(). The free
 * functions at the end serve callers that hold the list as a plain Node.
 */
#include "events/list/list.h"

#include <algorithm>
#include <iterator>

#include "core/account.h"
#include "core/event_facts.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/sound.h"
#include "core/ui/controls.h"
#include "core/ui/screen.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "events/list/asleep.h"
#include "events/list/open.h"
#include "events/list/row.h"
#include "events/services.h"
#include "save/records.h"

EventRewards eventRewards;
const OfThisRun eventRewardsRun{eventRewards};

namespace {

using namespace event;

constexpr float rowHeight = 130;

// The order in braces is the order on screen before rows() moves waiting events up.
std::vector<int> column() {
  return eventsWith(
      [](const EventFacts& event) { return event.row != EventFacts::None && !asleep.contains(event.number); },
      {ChefFortune, CookPass, EndlessTreasure, FoodRush, CoinHunt, TeamTreasure, CarRace, Duel, KeyLeague,
       TeamTournament, LikeFever, BoosterRush, SpringSeason, TeamQuest, LavaQuest});
}

// The order of the tests matters: an event that stays until claimed gets its row before the date
// and the level are asked, so a prize can still be fetched when the event is no longer on.
bool hasRow(int event) {
  constexpr int lastTeamDay = 25;
  const EventFacts& facts = factsOf(event);
  if (!isEventActive(event, false) || (facts.signIn && !isAnyLogin())) return false;
  if (facts.row == EventFacts::UntilClaimed && isEventExclamation(event)) return true;
  // From the 26th on the tournament has no row, unless the test for unclaimed prizes has already
  // let it through.
  if (event == TeamTournament && sysclock::local().tm_mday > lastTeamDay) return false;
  if (getReachLevelGlobal() < std::max(GetEventUnlockLevelNum(event), facts.rowLevel)) return false;
  return isEventOn(event) && isEventActive(event, true);
}

// From the top: first those where something waits, for only four are in sight.
std::vector<int> rows() {
  std::vector<int> shown;
  std::ranges::copy_if(column(), std::back_inserter(shown), hasRow);
  // Stable, so both halves keep the order of column(): of CookPass, FoodRush and CoinHunt with
  // only CoinHunt waiting comes CoinHunt, CookPass, FoodRush.
  std::ranges::stable_partition(shown, isEventExclamation);
  return shown;
}

bool isTicking(int event) { return timeLeft(eventSlot(event), secondsOf(event)) > 0; }

void endAsleep() {
  for (const int event : asleep) {
    // Slot 0 means that the event has no timer.
    if (const int slot = eventSlot(event)) setTimerStatus(slot, false);
    setEventActive(event, false);
  }
}

}  // namespace

void AllEventListPopup::build() {
  loadAllEventTexturePack();
  loadLeaderBoardTexturePack();
  endAsleep();
  if (getReachLevelGlobal() >= GetEventUnlockLevelNum(DailyTasks)) setEventActive(DailyTasks, true);

  mainLayer = add<Layer>();
  mainLayer->position = {NotchPixel, 0};
  listBack = picture(mainLayer, "AllEventListScrollBack.png", {66 - WidthAdjust, 318});
  addDailyTasks();
  addRows();
  harvest = mainLayer->add<HarvestPanel>(0, -1, hub);
  showGains();
  // Taken from all doors, not from the rows: a run must also end when its event has no row at the
  // moment.
  for (const auto& [event, door] : eventDoors())
    if (isTicking(event)) ticking.push_back(event);
  updateEvery(0.5f);
}

// ---- the rows

void AllEventListPopup::addDailyTasks() {
  const Vec2 at = listBack->position + Vec2{0, listBack->height() / 2 - 60};
  if (isEventActive(DailyTasks, false))
    addRow(mainLayer, DailyTasks, at);
  else
    addLockedTasks(at);
  picture(mainLayer, "AllEventListScroll_IconLine.png", at - Vec2{0, 65}, {.z = 2});
}

void AllEventListPopup::addLockedTasks(Vec2 at) {
  const auto explain = [this](Button* row) {
    if (hints.isHintAvailable) return;
    ButtonSound();
    // Takes away the bubble of an earlier tap, so that quick taps don't pile them up.
    mainLayer->removeChild("DescTag");
    MSSprite* bubble = picture(mainLayer, "AllEventListScroll_DisPanel.png", row->position - Vec2{10, 20},
                               {.anchor = {0.1f, 0}, .scale = 0, .z = 1000, .name = "DescTag"});
    text(bubble, GetDisableEventUnlockTruckMSG(DailyTasks), mid(0, 10), 25, {340, 58}, {.colour = CMNTextColor});
    bubble->run(sequence(scaleTo(0.1f, 0.75f), wait(2), removeSelf()));
  };
  Button* row = pushButton(mainLayer, GetDisableEventIconImage(DailyTasks), at, {}, explain, {.z = 2});
  text(picture(row, "AllEventListScrollTimer1.png", bottom()), "Daily Task", mid(0, 2.5f), 20, {108, 20},
       {.colour = CMNTextColor});
}

void AllEventListPopup::addRows() {
  if (eventScroll) eventScroll->remove();
  runningEvents = rows();
  const Size view{150, 500};
  eventScroll = mainLayer->add<ScrollView>(0, -1, view);
  eventScroll->position = listBack->position - Vec2{77, 305};
  // Three rows give 20 + 3 * 130 = 410, with centres at 340, 210 and 80. From four rows on (540)
  // the content is higher than the view of 500 and can scroll.
  eventScroll->setInnerSize({view.width, 20 + rowHeight * float(runningEvents.size())});
  Vec2 at{view.width / 2, eventScroll->innerSize().height - 70};
  for (const int event : runningEvents) {
    addRow(eventScroll->inner(), event, at);
    at.y -= rowHeight;
  }
  // The empty column stays as long as there are events that the player has never seen.
  const bool seenAll =
      std::ranges::all_of(column(), [](int event) { return event == FoodRush || isEventDisable(event); });
  listBack->visible = eventScroll->visible = eventScroll->enabled = !runningEvents.empty() || !seenAll;
}

void AllEventListPopup::addRow(Node* parent, int event, Vec2 at) {
  // The row carries the same rowOf() value that answersTap() checks, which is how a tour finds the
  // row it waits for.
  auto* row = parent->add<EventRow>(2, control::rowOf(event), event);
  row->position = at;
  row->touched = [=, this](Button* pressed, Button::Phase phase) {
    if (phase != Button::Phase::Ended) return;
    hub.HidePlayBTNHint();
    if (answersTap(event)) hub.press(pressed, [=, this] { openEvent(hub, event); }, {0.1f});
  };
}

// A run that is over ends here, too, while the player stays on the map. One that follows it waits for his next visit:
// he may be just about to claim the last one's prizes.
void AllEventListPopup::update(float) {
  online.settle();
  // A team's prize shows with the online records, which may come late.
  if (records != online.changes && !hints.isHintAvailable && !hub.hasPopup()) {
    records = online.changes;
    for (const auto& [event, door] : eventDoors())
      if (factsOf(event).team && door.activate && !isRunning(event)) door.activate();
    // The comparison includes the order, so an event that starts to wait for the player moves up
    // here too.
    if (rows() != runningEvents) addRows();
  }
  if (!dateCounts()) return;
  // The predicate acts as well as tests. A run whose time is up gets its activate(), unless the
  // event renews; if time is left after that, it stays in the list. Otherwise its timer is
  // switched off and it is dropped, so later ticks leave it alone.
  std::erase_if(ticking, [](int event) {
    if (isTicking(event)) return false;
    if (const auto& activate = doorOf(event).activate; activate && !factsOf(event).renews) activate();
    if (isTicking(event)) return false;
    setTimerStatus(eventSlot(event), false);
    return true;
  });
}

// ---- what others call

Node* addEventList(Node* hubPanel) {
  // The cast gives null for null and for any other kind of node, and then no list is added.
  auto* hub = dynamic_cast<RZUI_TopPanel*>(hubPanel);
  return hub ? hub->add<AllEventListPopup>(10, -1, *hub) : nullptr;
}

bool hasRunningEvents(const Node* eventList) {
  const auto* list = dynamic_cast<const AllEventListPopup*>(eventList);
  return list && !list->runningEvents.empty();
}

void showDishHarvest(Node* eventList, bool show) {
  if (auto* list = dynamic_cast<AllEventListPopup*>(eventList)) list->harvest->cover(!show);
}
