/*
 * Sets up the play area of a level, leads from the kitchen's hint to the boosters' hints, and
 * pauses and resumes everything. build() makes sure that a level is planned before it reads the
 * goal, then creates the bar, the flyers and the customers and starts two timers. The panel finds
 * the kitchen as its parent and the booster panel as a sibling, and pausing starts at that parent,
 * so it reaches the whole kitchen.
 */
#include "play/panel.h"

#include <algorithm>

#include "core/analytics.h"
#include "core/keys.h"
#include "core/progress/level_table.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/session.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "core/ui/screen.h"
#include "engine/chance.h"
#include "engine/this_run.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/customers.h"
#include "play/flyers.h"
#include "play/items.h"
#include "play/kitchen.h"
#include "play/topbar.h"

int LevelPlaySecondsCount = 0;
const OfThisRun levelPlaySecondsCountRun{LevelPlaySecondsCount};

namespace {

constexpr std::array<Vec2, 4> bubblePositions{{{295, 477}, {506, 477}, {717, 477}, {928, 477}}};

// Without a level start: the next shift that the player hasn't done.
void planReachedLevel() {
  const int truck = current.RunningTruck;
  current.WhichLevel = getReachLevelLocal(truck);
  // With one shift done this plans shift 2; with all three done it stays at 3.
  current.WhichSubLevel = std::min(getTruckSubLevel(truck, current.WhichLevel) + 1, 3);
  Common::CMNCfgOnLevelScreen(truck, true);
  Common::CMNSetLevelTarget(current.WhichLevel, current.WhichSubLevel);
  if (BaseConfig) BaseConfig->generateOrders(current.WhichLevel, current.WhichSubLevel);
}

void reportFirstLevels() {
  // Level 3 sends 11 here and, when it is won, 13 from keepStatistics(); the two tables
  // interleave, so a changed number must keep its place between its neighbours.
  static constexpr int steps[] = {1, 7, 11, 16, 18, 21, 24, 30, 35, 38};
  const int level = getReachLevelGlobal();
  if (level >= 1 && level <= 10) AddStepForEvent(steps[level - 1], 0, 1);
}

// With keepCharacters, a child named "Character" is skipped together with all below it and goes on
// moving.
void pauseTree(Node* node, bool keepCharacters) {
  node->pause();
  node->globalZ = 0;  // what flies would stand above the popup
  for (Node* child : node->children())
    if (!keepCharacters || child->name != "Character") pauseTree(child, keepCharacters);
}

void resumeTree(Node* node) {
  node->resume();
  for (Node* child : node->children()) resumeTree(child);
}

// Truck 1's very first lesson would show through what covers the play area.
void showFirstLesson(Node* kitchen, bool visible) {
  if (current.RunningTruck != 1 || current.WhichLevel != 1) return;
  if (Node* lesson = kitchen->child(screens::HintLayer)) lesson->visible = visible;
}

}  // namespace

void PATopPanel::build() {
  burning = {};
  key::isInAppRunning = false;
  ++loadingScreens.FullAdCount;
  hints.IsLevelScreenRunning = hints.isHintAvailable = false;
  reportFirstLevels();
  // This has to come before the goal's values are read, since it sets the level's target. A plan
  // made at the level start is kept.
  if (plan.LevelGoalType.empty()) planReachedLevel();
  if (!plan.LevelGoalValue.empty()) targetValue = plan.LevelGoalValue[0];
  if (plan.LevelGoalValue.size() > 1) limitTotal = plan.LevelGoalValue[1];

  bar = add<TopBar>(110);
  bar->position = {0, HeightAdjust};
  flyers = add<Flyers>(200);
  customerLayer = add<CustomerLayer>(50);
  for (int slot = 0; slot < 4; ++slot) {
    customerSlots[slot] = add<CustPopup>(100, -1, *this, slot);
    customerSlots[slot]->position = bubblePositions[slot];
  }
  // One random bit chooses which of the two middle slots fills first; the outer ones follow,
  // starting on that same side.
  slotOrder = chance::bits() % 2 ? std::array{1, 2, 0, 3} : std::array{2, 1, 3, 0};
  markCustomers();

  updateTargetLbl(false);
  LevelPlaySecondsCount = 0;
  every(1, "seconds", [](float) { ++LevelPlaySecondsCount; });
  every(0.5f, "autoServe", [this](float) { checkForAutoServePlate(); });
}

KitchenLayer* PATopPanel::kitchen() const { return dynamic_cast<KitchenLayer*>(parent()); }
// The kitchen adds the booster panel after this one, so the result can be null early on and
// callers test it.
BoostTopPanel* PATopPanel::boosters() const { return parent()->child<BoostTopPanel>(playtag::boosterPanel); }

bool PATopPanel::hasScreenOpen() const {
  return parent()->child(playtag::endScreen) || parent()->child(playtag::failScreen) ||
         parent()->child(playtag::pauseScreen);
}

void PATopPanel::StartView() {
  // Cleared before the kitchen looks for a hint, so that an earlier hint's mark doesn't carry
  // over.
  hintStarted = false;
  if (KitchenLayer* layer = kitchen()) layer->checkForHint();
}

void PATopPanel::PAHintOverCallback() {
  if (hints.isHintAvailable) return;
  if (BoostTopPanel* panel = boosters()) panel->CheckForBoostHint();
}

void KitchenLayer::hintsSkipped() {
  if (auto* panel = child<PATopPanel>(playtag::topPanel)) panel->PAHintOverCallback();
}

Vec2 PATopPanel::getPopupPOS(int slot) const { return bubblePositions[slot] - Vec2{0, HeightAdjust / 2}; }
Vec2 PATopPanel::getTargetPosition() const { return bar->toWorld(bar->target()); }

// ---- pause

void PATopPanel::PauseAllActivity(bool keepCharacters) {
  showFirstLesson(parent(), false);
  // This must precede pauseTree(): a paused BackKeyGuard would never run out, and onKeyReleased()
  // ignores the back key as long as it is there.
  if (BoostTopPanel* panel = boosters()) panel->dropWaits();
  pauseAllEffectss();
  pauseTree(parent(), keepCharacters);
}

void PATopPanel::ResumeAllActivity() {
  showFirstLesson(parent(), true);
  CheckBurnableAfterPause();
  // If the flag was set during the pause, BoostTopPanel::update() would take it for a fresh return
  // and open the pause screen again.
  session.isAppComeFromBackground = false;
  resumeAllEffectss();
  resumeTree(parent());
}

void PATopPanel::HideServeDish() { flyers->hideServedDishes(); }
