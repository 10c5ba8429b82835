/*
 * Counts progress towards the target and use of the limit, and decides when the level is over.
 * Amounts reach goalProgress only after the delay given to countLater(). A time limit runs through
 * tick() to closeKitchen(), which sets the timeUp that checkLevelDone() reads; a customer limit
 * ends once allCustomersFinished is set and nobody waits. Both come to LevelDone(), which opens
 * the win screen or the second chance, and ResumeAfterExtraChance() takes up play from there.
 */
#include <algorithm>

#include "core/goods/playtime.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "play/bubble.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/panel.h"
#include "play/topbar.h"

// The target, the clock, and the end of the level.

void PATopPanel::countLater(float seconds, int amount, std::function<void()> arrived) {
  ++countsDue;
  amountDue += amount;
  run(sequence(wait(seconds), call([this, amount, arrived = std::move(arrived)] {
                 --countsDue;
                 amountDue -= amount;
                 goalProgress += amount;
                 arrived();
               })));
}

void PATopPanel::updateTargetLbl(bool pulse) {
  bar->showTarget(goalProgress, targetValue);
  bar->showLimit(std::max(0, limitTotal - limitUsed));
  // targetReached keeps this from repeating on later updates, and a target of 0 never counts as
  // reached.
  if (targetValue > 0 && goalProgress >= targetValue && !targetReached) {
    targetReached = true;
    bar->targetReached();
    if (plan.limit() == LimitTime) {
      closeKitchen();
      once(2, "LevelDone", [this] { LevelDone(); });
    }
  }
  if (pulse) bar->pulseTarget();
}

// ---- the clock

void PATopPanel::startClock() {
  if (plan.limit() != LimitTime) return;
  timeUp = false;
  every(1, "clock", [this](float) { tick(); });
}

void PATopPanel::tick() {
  ++limitUsed;
  const int left = limitTotal - limitUsed;
  bar->showLimit(std::max(0, left));
  // With a limit of 60 this begins at the 51st tick, with 9 left. The last tick starts a sound
  // too, which is stopped just below.
  if (left <= 9) {
    tickSoundId = playSound("TickSingle2.mp3");
    bar->lastSeconds();
  }
  if (left > 0) return;
  stopEffect(tickSoundId);
  closeKitchen();
}

void PATopPanel::closeKitchen() {
  timeUp = true;
  unschedule("clock");
  for (CustPopup* customer : customerSlots) customer->ProgressOver();
}

// ---- the end

void PATopPanel::checkLevelDoneIn(float seconds) {
  once(seconds, "checkLevelDone", [this] { checkLevelDone(); });
}

void PATopPanel::checkLevelDone() {
  if (hasScreenOpen()) return;
  const bool outOfTime = plan.limit() == LimitTime && timeUp;
  const bool idle =
      std::ranges::none_of(customerSlots, [](const CustPopup* one) { return one->state == CustPopup::Waiting; });
  if (!outOfTime && (!idle || !allCustomersFinished)) return;
  // Amounts still on their way can decide the outcome, so the check comes back every 0.2 s until
  // they have arrived.
  if (countsDue > 0) return checkLevelDoneIn(0.2f);
  outOfTime ? once(1, "LevelDone", [this] { LevelDone(); }) : LevelDone();
}

void PATopPanel::writeResult(int failReason, bool ruleBroken) {
  glv.failReason = failReason;
  glv.ruleBroken = ruleBroken;
  glv.earnCoin = earnedCoins;
  glv.goalArchieved = goalProgress;
  glv.maxCombo = maxCombo;
  glv.comboCoin = earnedComboCoins;
}

void PATopPanel::LevelDone() {
  endBurnHint();
  checkPlayTime();
  writeResult(plan.limit() == LimitTime ? OutOfTime : OutOfCustomers);
  // A second call finds the end screen already there and opens no other.
  if (parent()->child(playtag::endScreen)) return;
  const bool won = goalProgress >= targetValue;
  PauseAllActivity(won);  // happy customers go on moving
  if (won)
    openLevelComplete(parent());
  else
    openSecondChance(parent(), 10001);
}

// Both goal values are read from the plan again, so a changed limit has to be in the plan before
// this call. Waiting customers get half of their missing patience: at 40 the boost is 30, at 80 it
// is 10.
void PATopPanel::ResumeAfterExtraChance() {
  ResumeAllActivity();
  isCustReady = std::ranges::none_of(customerSlots, [](const CustPopup* one) {
    return one->state == CustPopup::Arriving || one->state == CustPopup::Waiting;
  });
  timeUp = false;
  targetValue = plan.LevelGoalValue[0];
  limitTotal = plan.LevelGoalValue[1];
  allCustomersFinished = plan.limit() == LimitCustomers && customersFinished >= limitTotal;
  if (allCustomersFinished) checkLevelDoneIn(1);  // the last one was lost, and that is forgiven
  updateTargetLbl(false);
  // The clock waits for an order, as long as somebody may still come.
  every(0.1f, "startClock", [this](float) {
    if (waiting().empty() && limitTotal - limitUsed >= LastCall) return;
    unschedule("startClock");
    // For a limit in customers startClock() returns at once, so this only ends the polling.
    startClock();
  });

  // A real chance: nobody leaves and nothing burns in the next moment. And they don't all leave in the same one later.
  for (CustPopup* customer : customerSlots)
    if (customer->state == CustPopup::Waiting) customer->INCProgressBy((100 - customer->patience()) / 2);
  kitchen()->spareFood();
}
