/*
 * Runs the lesson that leads a new player through two upgrades and back to Play. CheckForhint()
 * starts it if it is due and otherwise clears the hint state; nextHintStep() then moves it on by
 * one step per call, from the Upgrade button or from outside. Each step names the control it waits
 * for in hints.HintIdentity and shows a hole, a message or a hand through the shared Walkthrough
 * layer. hintStep holds the position, so calls must come once for each action of the player.
 */
#include <utility>

#include "core/goods/economy.h"
#include "core/goods/wallet.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "play/level/keys.h"
#include "play/level/start.h"

// The lesson about upgrades: it leads through two of them, once, on level 3.
namespace {

// What two first upgrades cost; 0 when there are none, or the player has bought one by himself: nothing would answer
// where the hand then points.
int priceOfTwoUpgrades() {
  int price = 0;
  for (const int item : {1, 2}) {
    if (Common::getItemLevel(1, item) != 1) return 0;
    const std::vector<int> prices = Common::CMNGetItemDetails(item, current.RunningTruck).upgradePrice;
    // The entry at index 1 is the one counted, and a shorter list adds nothing. With 100 and 150
    // there, the sum is 250.
    if (prices.size() > 1) price += prices[1];
  }
  return price;
}

bool upgradeLessonDue() {
  // The level number within the truck and the truck's offset together must make 3, and the shift
  // must be the first.
  if (current.WhichLevel + getLevelNumPref(current.RunningTruck) != 3 || current.WhichSubLevel != 1) return false;
  const int price = priceOfTwoUpgrades();
  // A price of 0 means no lesson. Without that test any purse would be enough for it. The stored
  // hint mark has to be below 1, so a lesson that has begun doesn't come again.
  return price > 0 && getCoin() >= price && isSettingHintEnable() && key::StartScreenHint(lesson::Upgrades) < 1;
}

}  // namespace

void LevelStart::CheckForhint() {
  hints.isHintAvailable = false;
  hints.HintIdentity = -1;
  hintStep = 0;
  if (upgradeLessonDue()) {
    // Marked at the start, not at the end: a lesson that is broken off isn't repeated, and the
    // call at the end of nextHintStep() gets to the clearing part below.
    key::StartScreenHint(lesson::Upgrades) = 1;
    hints.isHintAvailable = true;
    hints.SelectedHintActivity = lesson::Upgrades;
    if (!hintLayer) {
      hintLayer = add<Walkthrough>(10000, Walkthrough::Tag);
      // Kept out of the way until the first step moves it to the origin.
      hintLayer->position = parked;
    }
    run(sequence(wait(0.25f), call([this] { nextHintStep(); })));  // its hand is there when buttons begin to answer
    return;
  }
  if (hintLayer) hintLayer->remove();
  hintLayer = {};
  hints.IsWalkThroughCreated = false;
  hints.SelectedHintActivity = -1;
}

void LevelStart::nextHintStep() {
  if (!hintLayer || hints.SelectedHintActivity != lesson::Upgrades) return;
  hintLayer->position = {};
  // No control is awaited until pointAt() shows the next step, which may be after a delay.
  hints.HintIdentity = -1;
  // The steps run 0 to 5: Upgrade, first item, buy, third item, buy, way back. The call after that
  // falls to the default, points at Play and ends the lesson.
  switch (hintStep++) {
    case 0:
      return pointAt(control::Upgrade, {.at = upgradeButton->worldPosition(),
                                        .hole = {1, 0.5f},
                                        .message = "Upgrade Kitchen to cook Faster",
                                        .handOffset = {95, 0},
                                        .handTurn = -20});
    case 1:
      return pointAtItem(control::FirstItem, {255, 495}, 0.2f);
    case 3:
      return pointAtItem(control::ThirdItem, {890, 525}, 1.2f);
    case 2:
    case 4:
      return pointAt(control::BuyUpgrade, {.at = toWorld({568, 122}),
                                           .hole = {1.2f, 0.5f},
                                           .bubble = false,
                                           .second = toWorld({575, 370}),
                                           .secondHole = {2.5f, 1},
                                           .handOffset = {90, 20}});
    case 5:
      return pointAtWayBack();
    default:
      pointAtPlay();
  }
  hintLayer->HideHint();
  // The lesson is marked as seen by now, so this removes the layer and resets the shared hint
  // state.
  CheckForhint();
}

// The next step, which waits for that control. Later, when the upgrade screen has yet to come or to move.
void LevelStart::pointAt(int control, HintStep step, float delay) {
  // The step is moved into the closure, which must own it, since a delayed call runs after this
  // method has returned.
  const auto now = [this, control, step = std::move(step)] {
    // The lesson may have ended during the delay.
    if (!hintLayer) return;
    hints.HintIdentity = control;
    hintLayer->ShowHint(step);
  };
  if (delay <= 0) return now();
  // The old hint goes at once, so it doesn't point at a place that is changing.
  hintLayer->HideHint();
  mainLayer->run(sequence(wait(delay), call(now)));
}

void LevelStart::pointAtItem(int control, Vec2 at, float delay) {
  pointAt(control, {.at = toWorld(at), .hole = 1, .message = "Tap to Upgrade the Item!", .handOffset = {40, 0}}, delay);
}

void LevelStart::pointAtWayBack() {
  // The position comes from the real button if the upgrade screen is open and has one, or else
  // from a fixed point. It is read now, though the hint shows 1.2 seconds later.
  Node* screen = child(screens::Upgrades);
  const Node* button = screen ? controlOf(screen, control::LeaveUpgrades) : nullptr;
  pointAt(control::LeaveUpgrades,
          {.at = button ? button->worldPosition() : toWorld({981, 596}),
           .hole = 0.5f,
           .bubble = false,
           .handOffset = {-5, -20}},
          1.2f);
}

// The hand beside "Play".
void LevelStart::pointAtPlay() {
  if (!isSettingHintEnable()) return;
  hand->stopActions();
  hand->scale = 0.6f;
  hand->rotation = -30;
  hand->visible = true;
  // Cancels the scale of its parent: at 0.6 the figure gets about 1.67 and appears at its full
  // size.
  handFigure->scale = 1 / hand->scale.x;
}
