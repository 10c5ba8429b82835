/*
 * Shows a lost level: how far its goals were met, and the ways to go on. The loss is recorded
 * while the screen is built, whatever the player presses later, but a life is taken only in
 * leave(). "Try Again", the cross and the back key all end in leave(), which returns to the map,
 * while "Upgrade" opens on top and leaves this screen in place.
 */
#include <utility>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/events.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/progress/streak.h"
#include "core/screens.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/loading.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "engine/progress.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/items.h"
#include "play/kitchen.h"
#include "play/level/keys.h"
#include "play/level/on_top.h"
#include "play/level/services.h"

namespace {

// The level is lost for good. Every way out costs one life.
class RZFailScreen : public Popup {
 public:
  RZFailScreen() : Popup({.name = "", .backKey = true}) {}

 private:
  void build() override;
  void addGoals();
  void recordLoss();
  float enter() override;
  void back() override;
  void leave();

  // Set by the first leave() and not cleared again
  bool leaving = false;
};

void RZFailScreen::build() {
  setMusicVolumeZero();
  const Panel frame = panel(mainLayer, {568, 315}, {524, 515}, "Level Failed", 50);
  text(frame.box, levelTitle(), {0, 439, 0.5f}, 45, {250, 45}, {.colour = CMNTextColor});
  picture(mainLayer, "RE2_LF_Line.png", {568, 494});
  addGoals();
  picture(mainLayer, "RE2_LFBreakHeart.png", {568, 412}, {.scale = 0.7f, .z = 2});

  button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {694, 129}, {226, 85}, "Try Again", 45), [this] { leave(); },
         {0, 0});
  button(textButton(mainLayer, "JQ1_RE_CMNBtn4.png", {445, 129}, {226, 85}, "Upgrade", 45, 4),
         [this] { screens::open(screens::Upgrades, {.parent = this, .z = 1000}); }, {0.5f, 0});
  button(frame.cross, [this] { leave(); }, {0, 0});

  recordLoss();
  moveInAppRope(this, {}, 0);
  openMoreGames(this);
}

// How far the target was reached, and the rule. What was missed is crossed out.
void RZFailScreen::addGoals() {
  SC9Sprite* inner = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 270}, {474, 159});
  text(inner, "Target:", top(0, -20), 40, {350, 40}, {.colour = CMNTextColor});
  const std::vector<int>& goals = plan.LevelGoalType;
  // Without a goal or a target value only the heading is shown.
  if (goals.empty() || plan.LevelGoalValue.empty()) return;
  // The rule is the third entry of the goal list, so it exists only from three entries on. The
  // progress then moves left to make room for it.
  const bool rule = goals.size() > 2;

  MSSprite* back = picture(inner, "RE2_LF_ProgressBack.png", rule ? At{167, 35} : At{0, 35, 0.5f}, {.z = 1});
  auto* bar = back->add<ProgressTimer>(1, -1, ProgressTimer::Kind::Bar, "RE2_LF_Progress.png");
  bar->position = back->size().centre();
  bar->midpoint = {0, 0};
  bar->change = {1, 0};
  const int target = plan.LevelGoalValue[0];
  // A target of 0 would divide by zero. The division is in whole numbers: 7 of 12 gives 58
  // percent.
  if (target > 0) bar->setPercent(float(glv.goalArchieved * 100 / target));
  text(back, format("%d/%d", glv.goalArchieved, target), {129, 88}, 38, {180, 40}, {.colour = CMNTextColor, .z = 10});

  MSSprite* goal = picture(inner, getGoalImageName(goals[0], true), {rule ? 62 : 130, 93}, {.fit = 55, .z = 25});
  if (glv.goalArchieved < target) picture(goal, "RE2_LFCrossSign.png", {80, 26}, {.scale = 0.8f, .z = 1});
  if (goals[0] == GoalCoins) addGliter(goal, {{18, 52}, {49, 65}}, false, 1);
  if (!rule) return;
  picture(inner, "RE2_LSGoalLine.png", {334, 63});
  MSSprite* kept = picture(inner, getGoalImageName(goals[2], false), {403, 84}, {.fit = 65, .z = 25});
  // The rule is crossed out only if it was broken, independently of the target.
  if (glv.ruleBroken) picture(kept, "RE2_LFCrossSign.png", {0, -25, 0.5f}, {.scale = 0.8f, .z = 1});
}

void RZFailScreen::recordLoss() {
  ResetLevelWinStreakCount();
  key::isLevelFail = true;
  key::FullAdCTR += 1;
  for (const auto& [event, door] : eventDoors())
    if (door.lost) door.lost();
  breakAchivment(achievement::LevelsWithoutFail);

  const int truck = current.RunningTruck, level = current.WhichLevel, shift = current.WhichSubLevel;
  // Extra shifts are reported under a name of their own. Truck 2, level 5, shift 1 gives
  // "LF_T_02_05_01", or "LF_ES_T_02_05_01" in an extra shift.
  const std::string event =
      format(current.IsExtraShiftEnable ? "LF_ES_T_%.2d_%.2d_%.2d" : "LF_T_%.2d_%.2d_%.2d", truck, level, shift);
  demoClass::sendTruckDataStar(format("RZ1_LF_T%02d_%02d_%d", truck, level, shift), 0);
  demoClass::sendTruckDataStar(event, 0);
  demoClass::sendGameAnalytics(event, 0);
}

float RZFailScreen::enter() {
  playSound("LEVEL FAIL_COMMON.mp3");
  return Popup::enter();
}

void RZFailScreen::back() {
  // The key does nothing more once the way to the level screen has begun, or if closeOnTop() has
  // already used the press.
  if (current.isNavigateToLevelScreen || closeOnTop(this)) return;
  ButtonSound();
  leave();
}

void RZFailScreen::leave() {
  // The screen stays for another 0.2 seconds, so a second tap could come in. Only the first call
  // gets past this line, and one loss costs at most one life.
  if (std::exchange(leaving, true)) return;
  // No life is taken unless infiniteLivesSlot() is 0.
  if (infiniteLivesSlot() == 0) DECHearts(1);
  key::AdPlayEnable = true;
  mainLayer->run(sequence(wait(0.2f), leaveForMap(this)));
}

}  // namespace

Node* openLevelFailed(Node* kitchen) { return openPopup<RZFailScreen>(kitchen, 10000, playtag::failScreen); }
