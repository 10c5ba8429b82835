/*
 * Brings the chosen boosters onto the screen, leads on to the goal popup and keeps the clocks of
 * boosters that act for a time. BoosterEntry pauses the panel and hands a continuation to
 * showEntering, which calls it once the pictures have flown to the column; without boosters it
 * goes on after a short wait. The continuation starts the clocks, so they don't run during the
 * entrance. BoosterEnterFromPause uses the same flight but ends in ResumeAll.
 */
#include <algorithm>

#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "play/boosters.h"
#include "play/flyers.h"
#include "play/panel.h"
#include "play/popups.h"

// The boosters chosen before the level enter, then the goal popup opens. And the time that they have left.

Vec2 BoostTopPanel::columnPlace(size_t slot) {
  static constexpr float heights[] = {528, 454, 387, 312};
  return {42 - WidthAdjust + NotchPixel, heights[std::min<size_t>(slot, 3)]};
}

void BoostTopPanel::BoosterEntry() {
  const auto open = [this] {
    startBoosterTimes();
    if (!addOfEvents(&EventDoor::goals, this)) openGoalPopup(this);
  };
  const std::vector<int> chosen = glv.getEnableBoosters();
  if (!chosen.empty()) {
    topPanel()->PauseAllActivity();
    showEntering(chosen, open);
    return;
  }
  run(sequence(wait(0.2f), call([this, open] {
                 topPanel()->PauseAllActivity();
                 if (getReachLevelGlobal() > 1 || current.WhichSubLevel != 1)
                   open();
                 else
                   callStartView();  // the very first level explains itself
               })));
}

void BoostTopPanel::callStartView() {
  levelStarted = true;
  topPanel()->ResumeAllActivity();
  topPanel()->StartView();
}

void BoostTopPanel::BoosterEnterFromPause(const std::vector<int>& boosters) {
  showEntering(boosters, [this] { ResumeAll(); });
}

void BoostTopPanel::showEntering(const std::vector<int>& boosters, std::function<void()> then) {
  const int count = int(boosters.size());
  const int leftmost = count == 3 ? 368 : count == 4 ? 268 : 568 - count / 2 * 100;
  // Icons already shown keep their places, and the new ones line up after them.
  size_t taken = std::ranges::count_if(column, [](const SideBooster& side) { return side.icon->visible; });
  Vec2 end;
  for (int i = 0; i < count; ++i) {
    const float delay = 0.08f * float(i);
    // Pictures stand 200 apart with the first booster rightmost: three start at x 768, 568 and
    // 368.
    const Vec2 start{float(leftmost + 200 * (count - 1 - i)), 220};
    const auto side = std::ranges::find(column, boosters[i], &SideBooster::booster);
    if (side != column.end()) {
      end = side->icon->position = columnPlace(taken++);
      // The icon appears when its picture is gone: 0.8 s of growing and waiting, 1 s of flight and
      // 0.1 s of shrinking make the 1.9.
      side->icon->run(sequence(wait(delay + 1.9f), show(), call([shine = side->shine] { shine->restart(); })));
    }

    MSSprite* flying = picture(panelLayer, getBoosterIMGBig(boosters[i], true), start, {.fit = 115, .z = 10});
    const float size = flying->scale.x;
    flying->scale = {size, 0};
    ParticleSystem* glitter = sparks(flying, "CoinTail.plist", mid(), -1);
    // Cancels the picture's own scale: at a size of 0.5 the factor 4 gives the glitter a scale of
    // 2.
    glitter->scale = 2 / size;
    auto* streak = panelLayer->add<MotionStreak>(-1, -1, 0.5f, 60.f, Color3B{255, 240, 0});
    streak->position = start;
    streak->visible = false;

    // swing picks its curve at random, so picture and streak must share one action to stay
    // together.
    const Action flight = swing(1, start, end);
    const auto takeOff = [=] {
      glitter->restart();
      streak->run(sequence(show(), flight, removeSelf()));
    };
    flying->run(sequence(wait(delay), scaleTo(0.2f, size), wait(0.1f), scaleTo(0.2f, 1.2f * size), scaleTo(0.2f, size),
                         wait(0.1f), call(takeOff), together(flight, scaleTo(1, 0.35f * size)), scaleTo(0.1f, 0),
                         removeSelf()));
    run(sequence(wait(delay), call([] { playSound("BOOSTER IMAGE  APPEAR.mp3"); }), wait(0.8f),
                 call([] { playSound("BOOSTER IMAGE SPARKLE.mp3"); })));
  }
  run(sequence(wait(0.5f), call([] { playSound("BOOSTER TEXT APPEAR.mp3"); })));
  // For three boosters this is 2.74 s, after the last icon has appeared at 0.16 + 1.9 = 2.06 s.
  run(sequence(wait(0.08f * float(count) + 2.5f), call(std::move(then))));
}

void BoostTopPanel::ResumeAll() {
  // Counts from the top again, so a booster that has ended leaves no gap in the column.
  size_t place = 0;
  for (int booster : glv.getEnableBoosters()) {
    const auto side = std::ranges::find(column, booster, &SideBooster::booster);
    if (side == column.end()) continue;
    side->icon->visible = true;
    side->icon->position = columnPlace(place++);
    side->shine->restart();
  }
  topPanel()->ResumeAllActivity();
  waitFor(1);
}

// ---- boosters that act for a time only

void BoostTopPanel::startBoosterTimes() {
  const std::vector<int> given = boostersOfEvents();
  if (!given.empty()) rushSeconds = tuning.ABTEST_BREVENTTIME;
  for (SideBooster& side : column) side.given = std::ranges::count(given, side.booster) > 0;
  showBoosterTimes();
  every(2, "boosterTimes", [this](float) {
    if (rushSeconds > 0) --rushSeconds;
    showBoosterTimes();
  });
}

void BoostTopPanel::showBoosterTimes() {
  for (SideBooster& side : column) {
    if (!glv.isBoosterEnable(side.booster)) continue;
    const bool unstopped = getTimerStatus(Get_INFBoosterSaveTimeNum(side.booster)) && device.IsDeviceTimeAuto;
    const int left = infiniteBoosterLeft(side.booster);
    // Stays set once true. Without that, a booster whose time has run out would look like one
    // chosen for the whole level, which the branches below leave running.
    side.infinite |= left > 0 || unstopped;  // it may have run out on the way in
    // The booster's own time is shown first; the event's seconds count only when none of it is
    // left, and the booster ends when both are gone.
    if (left > 0) {
      side.time->setText(timeText(left, TimeForm::Short));
    } else if (side.given && rushSeconds > 0) {
      side.time->setText(format("00:%.2d", rushSeconds));
    } else if (side.given || side.infinite) {
      glv.endBooster(side.booster);
      side.icon->visible = side.given = side.infinite = false;
    }
    side.timeTag->visible = side.given || side.infinite;
  }
}
