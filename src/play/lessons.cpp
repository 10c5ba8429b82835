/*
 * Runs the lessons of the booster panel, one at a time. StartingHint() shows at most one card on
 * the way in; CheckForBoostHint() picks a booster lesson, which nextHintStep() moves on with each
 * accepted tap and hands back for the next one, and only when none is left do the customers start.
 * Apart from that, an idle counter leads to ShowNonCompulsoryHint(), which asks the kitchen for an
 * item and lays a hand on it, while each touch goes to restartIdleClock(). The shared `hints`
 * state tells which lesson runs and which tap it accepts.
 */
#include <algorithm>
#include <utility>

#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/progress.h"
#include "core/progress/trucks.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/items.h"
#include "play/keys.h"
#include "play/kitchen.h"
#include "play/panel.h"

// What the booster panel teaches: each new truck, new goals, new boosters, and the next item to tap.

namespace {

// Asks and marks in one go: a call that gives true has used the lesson up. Conditions that should
// leave it for later have to be tested before it.
bool firstTime(const Setting<int>& shown) {
  if (shown >= 1) return false;
  shown = 1;
  return true;
}

// A card in the middle that a tap anywhere closes.
HintStep card(const std::string& message) {
  return {.at = {568 + WidthAdjust, 320 + HeightAdjust},
          .hand = false,
          .bubbleOnly = true,
          .tapText = true,
          .tapCloses = true,
          .message = message};
}

}  // namespace

void BoostTopPanel::StartingHint() {
  // Scheduled before the returns below, so it comes with or without a card.
  once(0.1f, "BoosterEntry", [this] { BoosterEntry(); });
  const bool wanted = isSettingHintEnable();
  const int truck = current.RunningTruck, goal = plan.target();

  // With hints switched off each counts as shown, so that none comes up late. Truck 1 has its own.
  if ((truck >= 2 || !wanted) && firstTime(key::TruckIntroHint(truck)) && wanted) {
    topPanel()->PauseAllActivity();
    const std::string dish = MultiLanguage(trucks::facts(truck).dish);
    const std::string greeting = filledIn("Welcome Chef! Let's make %s.", dish.c_str());
    return add<Walkthrough>(1000)->ShowHint(card(greeting));
  }
  if (goal != GoalLikes && goal != GoalDishes) return;
  if (!firstTime(key::GoalHint(goal)) || !wanted) return;
  topPanel()->PauseAllActivity();
  auto* hint = add<Walkthrough>(1000, screens::HintLayer);
  const Vec2 target = topPanel()->getTargetPosition();
  if (goal == GoalLikes) return hint->ShowLikeHint(target, 0.5f);
  AddStepForEvent(journey::DishesTaught, 0, 1);
  HintStep step = card("Serve Dishes to complete level");
  step.second = target;
  step.secondHole = 0.5f;
  hint->ShowHint(step);
}

// ---- new boosters

void BoostTopPanel::CheckForBoostHint() {
  if (isSettingHintEnable()) {
    // A finished lesson comes through here again, so the state of the last one is cleared before
    // the next is looked for.
    hints.isHintAvailable = false;
    hints.SelectedHintActivity = hints.HintIdentity = -1;
    hintStep = 0;
    for (int booster : {booster::Candy, booster::MagicServe, booster::InstaServe}) {
      const bool due =
          Common::getBoostUnlockLevel(booster) == getReachLevelGlobal() && Common::getBoosterCount(booster) > 0;
      // Another phone's wins may have come in since the panel was built: its button stays locked.
      const bool answers = !std::ranges::find(buttons, booster, &Button::booster)->locked;
      if (!due || !answers || !firstTime(key::BoostHint(booster))) continue;
      hints.isHintAvailable = true;
      hints.SelectedHintActivity = booster;
      if (!child(screens::HintLayer)) add<Walkthrough>(10000, screens::HintLayer);
      // Leaves before the customers start; the last step of the lesson comes back here.
      return nextHintStep();
    }
    if (child(screens::HintLayer)) {
      removeChild(screens::HintLayer);
      hints.IsWalkThroughCreated = false;
    }
  }
  topPanel()->StartCustEntry();
  topPanel()->startCustProgressAftrerHint();
}

void BoostTopPanel::PAHintOverCallback() {
  if (!hints.isHintAvailable) CheckForBoostHint();
}

void BoostTopPanel::hintsSkipped() {
  if (levelStarted) return PAHintOverCallback();
  removeChild(screens::HintLayer);  // a card on the way into the level, which goes on by itself
}

void BoostTopPanel::bringAngryCustomer(int slot) {
  topPanel()->callGenerateCustDirect(slot);
  topPanel()->DecCustPogressBy(slot, -70);
  topPanel()->PauseCustPogress(slot);
}

// Without `tapped` the call stands for a touch anywhere; with it, only the item named by
// HintIdentity moves the lesson on. Step 0 shows the angry customer, step 1 points at the
// booster's button, step 2 ends the lesson.
void BoostTopPanel::nextHintStep(const MSSprite* tapped) {
  auto* hint = child<Walkthrough>(screens::HintLayer);
  if (!hint || (tapped && tapped->identity != hints.HintIdentity)) return;
  const int booster = hints.SelectedHintActivity;
  const auto order = [&](int slot) { return topPanel()->customer(slot).worldPosition(); };
  // Cleared first; steps 0 and 1 name what they accept, and the last leaves it at -1.
  hints.HintIdentity = -1;

  if (hintStep == 0) {
    hints.HintIdentity = control::Anywhere;
    bringAngryCustomer(0);
    HintStep step{.hand = false, .tapText = true, .secondHole = {0.9f, 1.2f}};
    if (booster == booster::InstaServe) {
      // A second customer, because this booster serves everyone who waits.
      bringAngryCustomer(2);
      step.at = order(0);
      step.hole = {0.9f, 1.2f};
      step.ring = false;
      step.second = order(2);
      step.message = "Oops! Customers are getting angry. Let's serve instantly.";
    } else {
      step.at = {568, 320};
      step.bubbleOnly = true;
      step.second = order(0);
      step.message = "Customer will get angry when patience is low!";
    }
    hint->ShowHint(step);
  } else if (hintStep == 1) {
    const MSSprite* icon = std::ranges::find(buttons, booster, &Button::booster)->icon;
    hints.HintIdentity = icon->identity;
    HintStep step{.at = icon->worldPosition(), .hole = 0.5f};
    if (booster == booster::InstaServe) {
      step.handOffset = {-5, 30};
      step.message = "InstaServe will serve the order of ALL waiting customers!";
    } else if (booster == booster::MagicServe) {
      step.handOffset = {-5, 5};
      step.message = "Magic Dish will serve the order of 1 customer.";
    } else {
      step.second = order(0);
      step.secondHole = {0.9f, 1.2f};
      step.handOffset = {-10, 20};
      step.handTurn = -20;
      step.message = "Give him a lollipop to increase their Patience.";
    }
    hint->ShowHint(step);
  } else {
    hint->HideHint();
    // Returns before the increment below: when another lesson follows, this call has already shown
    // its step 0 and set hintStep to 1, and one more would skip a step.
    return CheckForBoostHint();
  }
  ++hintStep;
}

void BoostTopPanel::CheckTruckHint() {
  if (auto* kitchen = dynamic_cast<KitchenLayer*>(parent())) kitchen->setHintShow();
}

// ---- the next item to tap

void BoostTopPanel::ShowNonCompulsoryHint() {
  auto* kitchen = dynamic_cast<KitchenLayer*>(parent());
  auto* hand = parent()->child<Walkthrough>(playtag::idleHint);
  if (!kitchen || !key::Setting_HintEnable || hints.isHintAvailable) return;
  if ((hand && hand->visible) || kitchen->child(screens::HintLayer)) return;
  // With hintDelay 5 the first five calls see 0 to 4 and return, the sixth goes on. Calls stopped
  // by the checks above don't count.
  if (idleSeconds++ < hintDelay) return;

  taps.NRZ_IsInvalidItemTap = false;
  const MSSprite* item = nullptr;
  for (int recipe : topPanel()->wantedDishes())
    if ((item = kitchen->getRecipeMissingItem(recipe))) break;
  const bool wayOut = item && kitchen->mustBeThrown(item);
  if (!item || (key::IsAllHintSkipped && !wayOut)) return;  // who skipped a lesson is only kept from being stuck
  // Made once and then only hidden and shown again, which is why an old tag has to be removed
  // further down.
  if (!hand) hand = kitchen->add<Walkthrough>(99, playtag::idleHint);
  hand->visible = true;
  hinted = item;
  // The item's box is in its parent's space, hence the parent's conversion.
  const Vec2 at = item->parent()->toWorld(item->box().centre());
  hand->ShowHint({.at = at, .dark = false, .bubble = false, .ring = false});

  if (Node* old = hand->child("TapsTag")) old->remove();
  if (!wayOut) return;
  MSSprite* tag =
      picture(hand, "RZ1_DescTag.png", hand->toLocal(at) + Vec2{0, 45}, {.anchor = {0.5f, 0}, .name = "TapsTag"});
  text(tag, GetDeleteTouchModeTap() > 2 ? "Triple Tap" : "Double Tap", mid(0, 10), 30, {225, 45},
       {.colour = CMNTextColor});
}

void BoostTopPanel::HideNonCompulsoryHint() {
  if (Node* hand = parent()->child(playtag::idleHint)) hand->visible = false;
}

// Every touch puts the hint off, but for who needs it now: a player whose tap had nowhere to go, and a beginner who
// follows the hand.
void BoostTopPanel::restartIdleClock(Vec2 touch) {
  if (current.RunningTruck > 11) return;
  const Node* hand = parent()->child(playtag::idleHint);
  // Worked out at once, since the delayed part below hides the hand.
  const bool follows = beginner && hand && hand->visible && isTapped(parent(), hinted, parent()->toLocal(touch));
  // The wait gives the touched item's own handling time to call showNoSpace(), which sets the flag
  // read here.
  panelLayer->run(sequence(wait(0.2f), call([=, this] {
                             const bool lost = std::exchange(taps.NRZ_IsInvalidItemTap, false);
                             // Hidden first, because ShowNonCompulsoryHint() returns while the
                             // hand is visible. The counter is then set to hintDelay so that the
                             // hint passes at once, without waiting again.
                             HideNonCompulsoryHint();
                             idleSeconds = lost || follows ? hintDelay : 0;
                             if (lost || follows) ShowNonCompulsoryHint();
                           })));
}

bool BoostTopPanel::onTouchesBegan(const Touch& touch) {
  restartIdleClock(touch.location);
  // Step 0 of a booster lesson sets HintIdentity to Anywhere, so that any touch moves it on.
  if (hints.isHintAvailable && checkForHintTap(control::Anywhere)) nextHintStep();
  return true;
}
