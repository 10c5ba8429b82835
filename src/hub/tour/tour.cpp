/*
 * Chooses, runs and ends the guided tours, one at a time. choose() gives away boosters, collects
 * the tours that are due and starts the first that can run; next() then takes step after step from
 * its plan. For a step with a control, a timer calls lookFor() until the control can be tapped and
 * the overlay can point at it. Other screens report taps through the RZUI_TopPanel methods at the
 * end, and read from `hints` what is waited for. end() puts all of this shared state back.
 */
#include "hub/tour/tour.h"

#include <algorithm>
#include <array>

#include "bridge/state.h"
#include "core/account.h"
#include "core/event_facts.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/open_alert.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/widgets.h"
#include "events/kit/doors.h"
#include "hub/keys.h"
#include "hub/panel/event_icons.h"
#include "hub/panel/next_level.h"
#include "hub/panel/offer_buttons.h"
#include "hub/panel/panel.h"
#include "hub/tour/steps.h"

namespace {

// ---- events are pointed out at the level that opens them

bool isDue(int event, bool hadOne) {
  using namespace event;
  constexpr int notShown[] = {DeliveryBox, Dice,           CarRace,        TeamTreasure,
                              DishHarvest, CookingHarvest, TeamTournament, FoodRush};
  if (event == 0 || std::ranges::count(notShown, event)) return false;
  // The comparison adds one for ChefFortune: if it is unlocked at level 30, its tour is due at 31.
  const int level = GetEventUnlockLevelNum(event) + (event == event::ChefFortune);
  // LavaQuest may come at any level and even after another tour; the others need the exact level
  // and no tour before them.
  if (event != event::LavaQuest && (hadOne || getReachLevelGlobal() != level)) return false;
  const EventFacts& facts = factsOf(event);
  const EventDoor& door = doorOf(event);
  return isEventOn(event) && ((!facts.signIn && !facts.race) || isAnyLogin()) && (!door.isNew || door.isNew());
}

// ---- what can be tapped

bool canBeTapped(const Node& control) {
  // The middle alone decides: a row that is half scrolled away still counts while its middle is on
  // the canvas and takes the finger.
  const Vec2 middle = control.toWorld(control.size().centre());
  const Size canvas = director::canvas();
  return Rect{{}, canvas}.contains(middle) && fingerOn(control, middle);
}

// Its screen is still coming in. What lies below a popup may move.
bool isMoving(const Node& control) {
  // Starts at the parent, so an animation of the control itself does not count. The nearest popup
  // is still checked before the walk stops there.
  for (const Node* node = control.parent(); node; node = node->parent()) {
    if (node->busy()) return true;
    if (dynamic_cast<const Popup*>(node)) break;
  }
  return false;
}

ScrollView* listOn(const Node* node) {
  for (Node* child : node->children()) {
    if (auto* list = dynamic_cast<ScrollView*>(child)) return list;
    if (auto* below = listOn(child)) return below;
  }
  return nullptr;
}

}  // namespace

// ---- choosing

// The boosters that open at this level are given away. One with a tour is given by that: returns it.
int Tour::giveBooster() {
  using namespace booster;
  constexpr std::array untold = {InstaCook, InstaServe, MagicServe, Candy, AutoServe};  // given without their tours
  for (const Booster& each : allBoosters()) {
    const int id = each.id;
    if (each.unlockLevel != getReachLevelGlobal() || wasBoosterGiven(id)) continue;
    // Skipped without a mark while the storage is full, so a later call at this level tries again.
    if (id == Candy && Common::getBoosterCount(Candy) >= getCandyStorage()) continue;
    const auto told = key::UIScreenHint(id);
    const bool first = told < 1;  // else its tour was cut off before it gave anything
    // Nothing is given or marked yet: the tour's present step does that. Boosters further down the
    // list wait for another call.
    if (first && isSettingHintEnable() && tourPlan(id) && !std::ranges::count(untold, id)) return id;
    told = 1;
    if (first && id == Candy)
      giveFirstCandies();  // the next visit brings three more, as of the others
    else
      giveNewBooster(id);
  }
  return 0;
}

void Tour::choose() {
  if (plan || !panel.child(screens::LevelStart)) end();  // else that one's own lesson may run
  // Stands before giveBooster(): from level 5 on, a clock set by hand holds back the gifts as well
  // as the tours.
  if (getReachLevelGlobal() >= 5 && !device.IsDeviceTimeAuto) return;
  const int booster = giveBooster();
  if (booster) key::IsBoosterHintRemain = true;
  if (!isSettingHintEnable()) return;
  if (panel.hasPopup())
    return every(0.05f, "popup", [this](float) {
      if (!panel.hasPopup()) choose();
    });
  if (key::IsAdDisplayed && key::IsBoosterHintRemain) return;
  key::IsBoosterHintRemain = false;

  // The order is the precedence: the booster, the lost key, then events as they stand in the
  // table.
  std::vector<int> due;
  if (booster && panel.nextLevel->playButton->visible) due.push_back(booster);
  if (hints.IsLevelFailedKeyCollectHint && current.WhichLevel > getLevelNumPref(current.RunningTruck))
    due.push_back(lesson::LostKey);
  for (const TourPlan& each : tourPlans())
    if (isDue(each.event, had)) due.push_back(each.id);

  const auto next =
      std::ranges::find_if(due, [this](int id) { return key::UIScreenHint(id) < 1 && canStart(*tourPlan(id)); });
  if (next == due.end()) return;
  // Marked at the start, not at the end, so a tour that is cut off does not come back.
  // giveBooster() then gives its booster without one.
  key::UIScreenHint(*next) = 1;
  start(*next);
}

// Not before its event has a row: it can still be shown when there is one.
bool Tour::canStart(const TourPlan& candidate) const {
  if (candidate.event == 0) return true;
  ScrollView* rows = eventRows();
  return rows && rows->inner()->child(control::rowOf(candidate.event));
}

void Tour::start(int id) {
  // Clears the timers and the overlay of an earlier tour before its plan is replaced.
  end();
  plan = tourPlan(id);
  if (!plan) return;
  had = true;
  missing = 0;
  hints.isHintAvailable = true;
  hints.SelectedHintActivity = id;
  overlay = panel.add<Walkthrough>(10000, Walkthrough::Tag);
  // Kept out of the way until next() moves it to the origin.
  overlay->position = parked;
  if (plan->event) scrollToEvent(plan->event);
  const bool secondLevel =
      current.RunningTruck == TruckSequence[0] && current.WhichLevel == 2 && current.WhichSubLevel == 1;
  once(secondLevel ? 0.5f : 0.1f, "show", [this] { next(); });
}

void Tour::end() {
  // The timers have to go before the plan does: lookFor() reads plan->event.
  unschedule("popup");
  unschedule("show");
  unschedule("look");
  // Undoes the lock from scrollToEvent(); without this the event list could not be scrolled after
  // a tour.
  if (ScrollView* rows = eventRows()) rows->enabled = true;
  if (overlay) overlay->remove();
  overlay = {};
  plan = nullptr;
  shown = 0;
  hints.isHintAvailable = hints.IsWalkThroughCreated = false;
  hints.SelectedHintActivity = hints.HintIdentity = -1;
}

// ---- steps

void Tour::next() {
  // Screens may call this with no tour running; then nothing happens.
  if (!overlay) return;
  overlay->position = {};
  unschedule("look");
  hints.HintIdentity = -1;
  if (shown >= plan->steps.size()) {
    // A level is about to start: what else is due can wait until the player is back.
    return panel.child(screens::LevelStart) ? end() : choose();
  }
  // `shown` is now one past the step on display. The reference may be kept by the timers, since
  // the plans are static.
  const TourStep& step = plan->steps[shown++];
  if (!step.flies) return show(step);
  flyIn();
  once(unlockSeconds, "show", [this, &step] { show(step); });
}

void Tour::show(const TourStep& step) {
  hints.HintIdentity = waitedFor(step);
  overlay->HideHint();
  if (step.place == TourStep::Unseen)
    overlay->DisableTouch();
  else
    overlay->EnableTouch();
  switch (step.place) {
    case TourStep::Unseen:
      if (step.waitsFor == control::Anywhere) return;
      break;
    case TourStep::Present:
      return present();
    case TourStep::Anywhere:
      return overlay->ShowHint({.at = panel.toWorld(step.at),
                                .hand = false,
                                .bubbleOnly = true,
                                .tapText = true,
                                .tapGoesOn = true,
                                .message = step.words});
    default:
      break;
  }
  // An unseen step counts as pointed at from the start, so lookFor() watches its control but shows
  // no hint.
  pointing = step.place == TourStep::Unseen;
  // Set up before the first look below. That look may already move on and unschedule "look"; in
  // the other order the timer of a finished step would be left behind.
  every(0.1f, "look", [this, &step](float seconds) { lookFor(step, seconds); });
  lookFor(step, 0);
}

void Tour::lookFor(const TourStep& step, float seconds) {
  constexpr float patience = 2;  // a popup may take a moment to open
  // Another step has taken over, so this one's timer stops.
  if (hints.HintIdentity != waitedFor(step)) return unschedule("look");
  if (plan->event && !isEventOn(plan->event)) return end();  // its last day is over
  if (OpenAlert::count) return;                              // which covers it
  const Node* target = control(step);
  const bool there = target && canBeTapped(*target);
  // Time adds up only while the control is out of reach: at 0.1 seconds a look, the step is given
  // up after about 21 misses in a row.
  missing = there ? 0 : missing + seconds;
  // `missing` keeps its value here, so the next step is skipped at its first look if its control
  // is absent too; a control that is found sets it back to 0.
  if (missing > patience) return next();  // and the steps behind it need no patience any more
  if (!there || pointing || isMoving(*target)) return;
  pointing = true;
  pointAt(*target, step);
}

void Tour::pointAt(const Node& target, const TourStep& step) {
  Vec2 at = target.worldPosition();
  if (step.place == TourStep::Row) at.y += 10;
  // Signs are placed by the map's own position for the level, with level 0 standing for
  // current.WhichLevel.
  if (step.place == TourStep::Sign && panel.map())
    at = panel.parent()->toWorld(panel.map()->getLevelThumbPOS(step.level ? step.level : current.WhichLevel));
  overlay->ShowHint({.at = at,
                     .hole = step.hole,
                     .bubble = !step.words.empty(),
                     .message = step.words,
                     .handOffset = step.hand,
                     .handTurn = step.turn});
}

int Tour::waitedFor(const TourStep& step) const {
  // Rows carry no identity in their step; it comes from the event of the plan.
  return step.place == TourStep::Row ? control::rowOf(plan->event) : step.waitsFor;
}

Node* Tour::control(const TourStep& step) const {
  if (step.place == TourStep::Row) {
    ScrollView* rows = eventRows();
    return rows ? rows->inner()->child(control::rowOf(plan->event)) : nullptr;
  }
  // The candy button is taken straight from the icons instead of being searched for by identity.
  if (step.waitsFor == control::Candies) return panel.icons->candyButton;
  return controlOf(panel.parent(), step.waitsFor);
}

void Tour::flyIn() {
  const int id = hints.SelectedHintActivity;
  // The picture flies to the shop button, except for candies, which go to their own button if
  // there is one.
  const Node* place = panel.offers->shopButton;
  if (id == booster::Candy && panel.icons->candyButton) place = panel.icons->candyButton;
  const std::string image = id == lesson::Happiness ? "JQ1HappinessGoalBigIcon.png" : getBoosterIMGBig(id, true);
  BoosterUnlockEffect(&panel, image, panel.toLocal(place->worldPosition()), 0.75f);
}

void Tour::present() {
  const int id = hints.SelectedHintActivity;
  giveNewBooster(id);
  shown = 3;                                // past the steps in the shop
  hints.HintIdentity = control::ShopCross;  // as if it had just been bought
  // Opens the booster's truck and calls next(), which shows steps[3]. `shown` and HintIdentity
  // must be set before, as both are read there.
  panel.HintCallback();
}

// ---- the event list

ScrollView* Tour::eventRows() const { return panel.eventList() ? listOn(panel.eventList()) : nullptr; }

void Tour::scrollToEvent(int event) {
  ScrollView* rows = eventRows();
  if (!rows) return;
  if (const Node* row = rows->inner()->child(control::rowOf(event))) rows->show(*row, 0.1f);
  // Locked for the whole tour, so that the row cannot be scrolled away from under the hint.
  rows->enabled = false;
}

// ---- what other screens call

bool isBoosterTour(int id) { return boosterOf(id) && id >= booster::InstaCook && id != booster::Candy; }

void RZUI_TopPanel::CheckForhint() { tour->choose(); }
void RZUI_TopPanel::removeHint() { tour->end(); }
void RZUI_TopPanel::hintsSkipped() { tour->end(); }
void RZUI_TopPanel::hintTapped() { tour->next(); }

void RZUI_TopPanel::nextHintStep() { tour->next(); }

// The shop has closed, or the booster was given away: it is tried out in the level that opened it.
void RZUI_TopPanel::HintCallback() {
  const int booster = hints.SelectedHintActivity;
  const bool isBooster = isBoosterTour(booster);
  if (hints.HintIdentity == control::CandyCross || (hints.HintIdentity == control::ShopCross && isBooster)) {
    int truck = 1;
    if (isBooster) {
      const int level = Common::getBoostUnlockLevel(booster);  // over all trucks
      while (truck < TruckCount && TruckStartLevelNum(truck + 1) <= level) ++truck;
      current.WhichLevel = level - TruckStartLevelNum(truck) + 1;
      current.WhichSubLevel = 1;
    }
    OpenTruck(truck);
  }
  // Last, because next() sets HintIdentity to -1 and the test above needs the old value.
  nextHintStep();
}

void RZUI_TopPanel::HintCallbackCandy() {
  // Candies are tried out in truck 2, and the current level is left as it is.
  if (hints.HintIdentity == control::CandyCross) OpenTruck(2);
  nextHintStep();
}
