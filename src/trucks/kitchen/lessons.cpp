/*
 * Leads the player through lessons, one step at a time. checkForHint picks a lesson that is due,
 * startLesson prepares the plates and the customer, and showStep lights up what matters. tapped()
 * and done() move on to the next step, the first for steps that want a tap and the second for
 * those that wait for a cooker. After the steps checkForHint runs again, so several lessons can
 * follow each other.
 */
#include <algorithm>
#include <utility>

#include "core/analytics.h"
#include "core/goods/economy.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "play/bubble.h"
#include "play/panel.h"
#include "trucks/keys.h"
#include "trucks/kitchen/kitchen.h"

// A lesson belongs to the shift in which its dish can be cooked for the first time. It is given once, whether or not
// the player gets to its end.

void Kitchen::checkForHint() {
  EnableTouch();
  // Due means the first sub-level of exactly the level that unlocks the dish, with the dish owned
  // and the lesson not yet given.
  const auto due = [this](const Lesson& next) {
    return current.WhichSubLevel == 1 && Common::getItemLevel(rules.truck, next.recipe) > 0 &&
           Common::getItemUnlockLevel(rules.truck, next.recipe) == getLevelNumPref(rules.truck) + current.WhichLevel &&
           key::LevelHint(rules.truck, next.recipe) < 1;
  };
  const auto next = std::ranges::find_if(rules.lessons, due);
  if (isSettingHintEnable() && next != rules.lessons.end()) {
    startLesson(*next);
  } else {
    // With no lesson due, the panel is told that hints are over, so that play can go on.
    closeLesson();
    topPanel->PAHintOverCallback();
  }
  startAutoActions();
}

void Kitchen::startLesson(const Lesson& next) {
  // Marked before the first step, so that checkForHint doesn't find the same lesson again when
  // this one ends.
  key::LevelHint(rules.truck, next.recipe) = 1;
  // Points into the rules, so the list of lessons must not change while one runs.
  lesson = &next;
  hintStep = 0;
  hints.isHintAvailable = true;
  hints.SelectedHintActivity = next.recipe;
  if (!walkthrough) walkthrough = add<Walkthrough>(10000, Walkthrough::Tag);

  const auto begin = [this] {
    prepare();
    nextHintStep();
  };
  // Only the first lesson waits 0.2 s, with touches off so that no tap comes before its first
  // step. Later ones begin at once.
  if (topPanel->hintStarted) return begin();
  topPanel->hintStarted = true;
  DisableTouch();
  run(sequence(wait(0.2f), call([=, this] {
                 begin();
                 EnableTouch();
               })));
}

// What the player can do already is done: only the new step is theirs.
void Kitchen::prepare() {
  // The prepared food goes on the first plate of the kind that makes this dish. That plate must
  // exist, and the kind must know the food.
  for (const PlateKind& kind : rules.plates)
    if (std::ranges::count(kind.dishes, lesson->recipe, &Dish::recipe))
      for (int food : lesson->prepared) put(kind, *kind.addOf(food), item(kind.plates.first));
  if (lesson->customer < 0) return;
  topPanel->skipToOrder(lesson->recipe);  // who broke off the lesson before this one finds its customer first again
  topPanel->callGenerateCustDirect(lesson->customer);
}

void Kitchen::nextHintStep() {
  // Cleared first, so that a waiting step, which sets no item, leaves none from the step before.
  hints.HintIdentity = -1;
  // hintStep is already one ahead while a step is shown; presentStep() takes that back.
  if (hintStep < lesson->steps.size()) return showStep(lesson->steps[hintStep++]);
  walkthrough->HideHint();
  checkForHint();
}

void Kitchen::showStep(const LessonStep& step) {
  // Remembers the latest step with a journey, so that skipping can be reported, until the last
  // step clears it.
  if (step.journey) reporting = &step;
  if (step.last) reporting = nullptr;
  if (step.journey && step.part == 1) AddStepForEvent(step.journey, 0, 1);
  if (step.newCustomer) topPanel->callGenerateCustDirect(step.order);
  // The last step is only a closing word: the panel is told that hints are over while it still
  // shows, and the next tapped item closes it.
  if (step.last) {
    hints.isHintAvailable = false;
    hints.SelectedHintActivity = -1;
    topPanel->PAHintOverCallback();
  } else if (!step.waits) {
    hints.HintIdentity = step.item;
  }

  const bool asks = !step.waits && !step.last;
  const float usual = step.order < 0 ? rules.litAlone : rules.litWithOrder;
  // The item must exist even for a step that only waits, as the light is centred on it.
  HintStep hint{.at = item(step.item)->worldPosition() + step.offset,
                .hole = step.hole > 0 ? step.hole : usual,
                .dark = !step.last,
                .bubble = *step.says != 0,
                .hand = !step.waits,
                .ring = asks,
                .message = step.says};
  // A step about an order also lights the customer who placed it.
  if (step.order >= 0) {
    hint.second = topPanel->customer(step.order).worldPosition();
    hint.secondHole = {0.8f, 1.2f};
  }
  walkthrough->ShowHint(hint);
}

void Kitchen::hintsSkipped() {
  // Emptying `reporting` here keeps a second skip from being reported again. The step reported is
  // the one after the last seen: part 2 gives 3.
  if (const LessonStep* skipped = std::exchange(reporting, nullptr))
    AddStepForEvent(skipped->journey, skipped->part + 1, 2);
  KitchenLayer::hintsSkipped();
}

// ---- what moves a lesson on

const LessonStep* Kitchen::presentStep() const {
  return walkthrough && lesson && hintStep > 0 ? &lesson->steps[hintStep - 1] : nullptr;
}

void Kitchen::tapped(Piece* item) {
  const LessonStep* step = presentStep();
  if (!step) return;
  // Any item that did its work ends the last step; before that only the step's own item counts,
  // and a waiting step ignores taps.
  if (step->last) return closeLesson();
  if (!step->waits && item->identity == step->item) nextHintStep();
}

void Kitchen::done(Piece* cooker) {
  const LessonStep* step = presentStep();
  if (step && step->waits && cooker->identity == step->item) nextHintStep();
}

// Also called when no lesson is running, so the walkthrough may be null. Clearing both makes
// presentStep() return null, and later taps and finished cookers move nothing.
void Kitchen::closeLesson() {
  if (walkthrough) walkthrough->remove();
  walkthrough = nullptr;
  lesson = nullptr;
  reporting = nullptr;
  hints.IsWalkThroughCreated = hints.isHintAvailable = false;
  hints.SelectedHintActivity = hints.HintIdentity = -1;
}

void Kitchen::setHintHide() {
  if (walkthrough) walkthrough->visible = false;
}

void Kitchen::setHintShow() {
  if (walkthrough) walkthrough->visible = true;
}
