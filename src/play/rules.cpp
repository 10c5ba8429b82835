/*
 * Stops the level when its rule is broken, and explains burnt food. A broken rule pauses the play,
 * sends the rule's icon to the spot and leaves the rest dark for 4 seconds; the callback given to
 * showFault then leads to the second chance. The hint about burning uses the same layer and isn't
 * shown while something lies there.
 */
#include <utility>

#include "core/tags.h"
#include "core/ui/hints.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/customers.h"
#include "play/items.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/panel.h"
#include "play/topbar.h"

// A rule of the level is broken: nothing thrown away, nothing burnt, nobody lost.

namespace {

constexpr float ShowTime = 4;  // of what went wrong

}  // namespace

Walkthrough* PATopPanel::addHint() { return parent()->add<Walkthrough>(10000, screens::HintLayer); }

// The screen is dark but for the spot at fault, then the level fails.
void PATopPanel::showFault(Vec2 at, std::function<void()> then) {
  if (BoostTopPanel* panel = boosters()) panel->waitFor(ShowTime);
  Walkthrough* hint = addHint();
  hint->ShowHint({.at = at, .hole = {0.8f, 1}, .bubble = false, .hand = false});
  hint->hideSkip();
  // The sequence runs on the hint itself, so removeSelf comes last, after the callback.
  hint->run(sequence(wait(ShowTime), call([hint] { hint->HideHint(); }), call(std::move(then)), removeSelf()));
}

void PATopPanel::SpecialTargetFail(Vec2 at) {
  if (hasScreenOpen() || decided()) return;
  writeResult(RuleBroken, true);
  PauseAllActivity();
  if (BoostTopPanel* panel = boosters()) panel->HideNonCompulsoryHint();
  bar->showBrokenRule(bar->toLocal(at) + Vec2{0, 120}, 0.7f, true);
  showFault(at, [this] { openSecondChance(parent(), 10000); });
}

bool PATopPanel::explainBurning(int cooker, Vec2 at) {
  if (hasScreenOpen() || decided() || parent()->child(screens::HintLayer)) return false;
  if (BoostTopPanel* panel = boosters()) panel->HideNonCompulsoryHint();
  burning.IsBurnHintRunning = hints.isHintAvailable = true;
  burning.tapsInHint = 0;
  hints.HintIdentity = cooker;
  Walkthrough* hint = addHint();
  const char* words = GetDeleteTouchModeTap() == 3 ? "Food Burn! Triple Tap On Food For Move In Dustbin!"
                                                   : "Food Burn! Double Tap On Food For Move In Dustbin!";
  hint->ShowHint({.at = at, .message = words});
  hint->hideSkip();
  return true;
}

void PATopPanel::endBurnHint() {
  // The flag is lowered in the same step, so a call without a burn hint leaves any other hint on
  // the layer alone.
  if (!std::exchange(burning.IsBurnHintRunning, false)) return;
  parent()->removeChild(screens::HintLayer);
  hints.isHintAvailable = false;
  hints.HintIdentity = -1;
  startCustProgressAftrerHint();  // of who came meanwhile
}

void PATopPanel::failOverLostCustomer(int slot) {
  PauseAllActivity();
  const Vec2 order = customerSlots[slot]->worldPosition();
  bar->showBrokenRule(bar->toLocal(order) - Vec2{0, 110}, 1, false);
  showFault(order, [this, slot] {
    // Play resumes so that the customer can leave and be counted; it is paused again before the
    // second chance opens.
    ResumeAllActivity();
    customerLayer->CustomerOut(slot);
    IncreaseCustomerCount();
    checkLevelDoneIn(1);
    once(0.4f, "lostCustomer", [this] {
      // Then another chance needs time or customers, too.
      const bool missed = goalProgress + amountDue < targetValue;
      // This customer is already counted in allCustomersFinished. With a target of 20, 15 reached
      // and 3 due, the goal is missed: the reason is time if it is up, else customers if all are
      // finished, else the rule. If the goal is reached, the rule remains the reason.
      writeResult(missed && timeUp ? OutOfTime : missed && allCustomersFinished ? OutOfCustomers : RuleBroken, true);
      PauseAllActivity();
      openSecondChance(parent(), 10000);
    });
  });
}
