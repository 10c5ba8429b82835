/*
 * Counts levels won in a row and turns that count into boosters for the next levels. One stored
 * score drives it all: the entry at the end of the code raises it on a win and clears it on a loss
 * or when a run opens, and the targets it has reached decide which boosters and pictures are used.
 * The popups and the board at the level start only read that score. A second stored number
 * remembers how full the bar was when last shown, so that the main popup can let it grow from
 * there.
 */
#include <algorithm>

#include "bridge/host.h"
#include "bridge/state.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/kit/run.h"
#include "hub/services.h"

// Levels won in a row bring boosters that go along into the next ones, until the player fails.

namespace {

constexpr int number = event::BoosterRush;
constexpr const char *rewards = "BREventPA_BoostersTarget%d.png",
                     *words =
                         "Achieve the target by beating level on your first try and earn boosters as reward from "
                         "next levels, until you fail!";

// Targets in won levels, then the places of those targets in percent of the bar's length: 10 wins
// stand at 33, 25 at 66 and 45 at the very end.
const PrizeBar bar{{10, 25, 45}, {33, 66, 100}, {nullptr}};
const Setting<int> score{"BREventScore", anyCount};
const Setting<float> lastPercent{"BREventSaveProgress", {0, 100}};

// A target counts as soon as the score equals it: 9 gives 0, 10 gives 1 and 45 gives 3. The result
// stays within 0 to 3, on which boosters() and the table in showBoosters() rely.
int reached() {  // targets
  return int(std::ranges::count_if(bar.targets, [](int target) { return score >= target; }));
}
// Differs from reached() just on a target: 10 wins give 0 here and 1 there, while 11 wins give 1
// in both.
int present() {  // the step on which the player is; a target itself still belongs to its own
  return score > bar.targets[1] ? 2 : score > bar.targets[0] ? 1 : 0;
}

// The list has the order of the targets, so cutting it to the reached ones keeps the earlier
// boosters: 25 wins leave NoBurn and InstaCook. As reached() is at most 3, resize() never appends
// a zero.
std::vector<int> boosters() {
  std::vector<int> all{booster::NoBurn, booster::InstaCook, booster::AutoServe};
  all.resize(size_t(reached()));
  return all;
}

// Both are cleared together, or the bar of a new run would start from the fill of the old one.
void reset() {
  score = 0;
  lastPercent = 0;
}

// The bar, with a line at each target but the last.
ProgressTimer* addBar(MSSprite* back, const char* image) {
  ProgressTimer* filled = fillBar(back, image);
  for (const float mark : {bar.marks[0], bar.marks[1]})
    picture(back, "BREventPA_PrgTargetLine.png", left(back->width() * mark / 100), {.z = 2});
  // Shows the stored percent, not the present one. addProgress() animates on from here, while the
  // info popup leaves it so.
  filled->setPercent(lastPercent);
  return filled;
}

void addScore(Node* back, At at, int size, int target) {
  text(back, format("%d/%d", score.get(), target), at, size, {170, float(size) + 7},
       {.outline = {0, 81, 23}, .width = 2, .z = 3});
}

// ---- how it works, in short

class BoosterRushInfo : public Popup {
 public:
  BoosterRushInfo() : Popup({.name = "BoosterRushInfo"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 315}, {493, 368}, GetEventName(number), 50);
    picture(mainLayer, "BREventInfo_Desc.png", {568, 323});
    MSSprite* back = picture(mainLayer, "BREventInfo_PrgBack.png", {635, 315});
    addBar(back, "BREventInfo_Prg.png");
    addScore(back, mid(-1, 2), 40, bar.targets.back());
    picture(mainLayer, format(rewards, 2), {430, 255}, {.anchor = {0.5f, 0}, .scale = 0.55f, .z = 2});
    text(mainLayer, words, {568, 190}, 30, {430, 90}, {.colour = CMNTextColor, .spacing = -5});
    button(frame.cross, [this] { close(); }, {0.1f});
  }
};

// ---- the three steps

class BoosterRushPA : public Popup {
 public:
  BoosterRushPA()
      : Popup({.name = "BoosterRushPA",
               .event = "EV_BR_PA",
               .path = "Events:BoosterRush:PA",
               .tellsHub = true,
               .tick = 0.25f}) {}

 private:
  void build() override {
    loadAllEventTexturePack();
    const Panel frame = panel(mainLayer, {574, 315}, {887, 613}, GetEventName(number), 50);
    picture(mainLayer, "BREventPA_DescBack.png", {572, 391});
    constexpr Vec2 places[] = {{353, 318}, {572, 325}, {829, 324}};
    for (int step = 0; step < 3; ++step) {
      picture(mainLayer, format(rewards, step), places[step], {.anchor = {0.5f, 0}});
      SC9Sprite* time = slice(mainLayer, "JQ1_RE_CMNRewardBack1.png", {places[step].x - (step ? 0.0f : 10.0f), 370},
                              {84, 38}, {.z = 10});
      text(time, format("%ds", tuning.ABTEST_BREVENTTIME), mid(0, 2), 25, time->size(), {.colour = CMNTextColor});
    }
    addProgress();
    clock = timerBox(mainLayer, {590, 216}, {135, 46});
    text(mainLayer, words, {568, 160}, 40, {660, 80}, {.colour = CMNTextColor});

    button(frame.cross, [this] { close(); }, {0.1f});
    MSSprite* info = picture(mainLayer, "CMNEvent_Info.png", {148, 597}, {.z = 5});
    button(info, [this] { openPopup<BoosterRushInfo>(this, 1000, 0); }, {0.2f, 0.3f});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {573, 78}, {288, 91}, "Continue", 61),
           [this] {
             demoClass::sendTruckDataStar("EV_BR_PA_Continue", 0);
             demoClass::sendGameAnalytics("Events:BoosterRush:PA_Continue", 0);
             close();
           },
           {0.1f});
    moveInAppRope(this, {152, 0}, 0);
    // Shows the remaining time at once instead of at the first tick, so clock has to be set
    // before.
    update(0);
  }

  // The tag follows present(), but the numbers follow reached(). With 10 wins the tag still marks
  // the first step, while the numbers already read 10/25 in the second place.
  void addProgress() {
    MSSprite* back = picture(mainLayer, "BREventPA_PrgBack.png", {572, 276});
    const At tags[] = {{105, -25, 0, 1}, {30, -25, 0.5f, 1}, {-10, -25, 1, 1}};
    picture(back, "BREventPA_PrgLvlTag.png", tags[present()], {.anchor = {1, 0}, .z = -1});
    ProgressTimer* filled = addBar(back, "BREventPA_Prg.png");
    // addBar() has read the old percent by now, so the new one may be stored. Done the other way
    // round, the bar would start at its goal and not move.
    lastPercent = bar.percent(score);
    filled->run(sequence(wait(0.1f), progressTo(0.3f, lastPercent)));
    const At places[] = {left(105, 2), mid(0, 4), left(500, 4)};
    // With all targets reached the count is 3, one past the last index; the cap keeps the display
    // at 45/45.
    const int step = std::min(reached(), 2);
    addScore(back, places[step], 50, bar.targets[size_t(step)]);
  }

  void update(float) override { showEventTime(clock, number); }

  Label* clock = nullptr;
};

const ListPopup<BoosterRushPA> listed{screens::BoosterRush};

// ---- at the level start

// Hangs from a rope: where the free boosters come from.
void showBoosters(Node* levelStart) {
  const int steps = reached();
  // With no target reached there is nothing to show, and steps - 1 would point before the first
  // entry of looks.
  if (steps == 0) return;
  constexpr Vec2 end{910, 955};
  // Hangs 600 above its final place at first and comes down within a second.
  MSSprite* rope = picture(levelStart, "LSAdPlay_Rope.png", end + Vec2{0, 600}, {.anchor = {0.5f, 1}, .z = 1000});
  rope->run(backOut(moveTo(1, end)));
  MSSprite* board = picture(rope, "LSAdPlay_Btn.png", {7, -48}, {.z = -1});
  constexpr struct {
    Vec2 at;
    float scale;
  } looks[] = {{{59, 54}, 0.45f}, {{54, 57}, 0.35f}, {{54, 54}, 0.3f}};
  picture(board, format(rewards, steps - 1), looks[steps - 1].at, {.scale = looks[steps - 1].scale});
  MSSprite* box = picture(board, "JQ1_RE_CMNTimerBackNEW.png", {54, 10}, {.z = 5});
  picture(box, "JQ1_RE_CMNTimerIcon.png", left(5, 1), {.scale = 0.4f});
  Label* clock = text(box, "", {58, 2, 0, 0.5f}, 23, {95, 23}, {.colour = CMNTextColor});
  showEventTime(clock, number);
  // No popup ticks for this board, so the label renews its time by itself.
  clock->every(0.25f, "time", [clock](float) { showEventTime(clock, number); });
}

const ListEvent door{
    {.event = number,
     .activate =
         [] {
           if (opens(number)) reset();
         },
     .popup = [] { return isRunning(number) ? int(screens::BoosterRush) : 0; },
     .boosters = boosters,
     .showBoosters = showBoosters,
     .stake = [] { return Stake{.picture = format(rewards, present()), .count = score, .showsCount = false}; },
     .lost =
         [] {
           if (isEventOn(number)) reset();
         },
     .won =
         [](const Win&) {
           // Stops at the last target, so a row of more than 45 wins keeps all three boosters
           // until a loss. The list of gains stays empty because the reward is handed over by
           // boosters().
           score = std::min(score + 1, bar.targets.back());
           return std::vector<EventGain>{};
         }}};

}  // namespace
