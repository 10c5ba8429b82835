#include <utility>

#include "bridge/host.h"
#include "core/goods/economy.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/session.h"
#include "core/tags.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/items.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/panel.h"

// The pause screen and the ways to it, and the closing sign.

void BoostTopPanel::waitFor(float seconds) { run(wait(seconds), BackKeyGuard); }

void BoostTopPanel::dropWaits() {
  stopActions(PauseButton);
  stopActions(BackKeyGuard);
}

// A lesson would be cut off. But the one on burnt food waits for taps that not everybody manages: the pause ends it.
bool BoostTopPanel::mayPause() const { return !hints.isHintAvailable || burning.IsBurnHintRunning; }

void BoostTopPanel::openPause() {
  topPanel()->endBurnHint();
  topPanel()->PauseAllActivity();
  HideNonCompulsoryHint();
  if (auto* kitchen = dynamic_cast<KitchenLayer*>(parent())) kitchen->setHintHide();
  openPauseScreen(this);
}

void BoostTopPanel::update(float) {
  const bool returned = std::exchange(session.isAppComeFromBackground, false);
  const bool covered = director::scene()->child(screens::Message);  // by an alert of the phone: it takes all touches
  if (!(returned || covered) || !levelStarted || hints.isHintAvailable || child(playtag::pauseScreen)) return;
  topPanel()->HideServeDish();
  openPause();
}

void BoostTopPanel::onKeyReleased(Key key) {
  if (key != Key::Back || hasAction(BackKeyGuard)) return;
  if (!isInAppRunning() && closePopupOn(director::scene())) return waitFor(0.5f);  // an alert, above all screens
  if (!levelStarted) return;
  if (!mayPause() || current.isNavigateToLevelScreen) return;
  if (child(screens::Loading)) return;
  for (int screen : {playtag::endScreen, playtag::failScreen, int(screens::Shop)})
    if (child(screen) || parent()->child(screen)) return;
  if (isInAppRunning()) return waitFor(1);
  if (child(screens::QuitLevel)) return;  // answers the key itself
  if (Node* open = child(playtag::pauseScreen)) {
    if (!closePauseScreen(open)) return;
    ResumeAll();
    CheckTruckHint();
    removeChild(playtag::pauseScreen);
  } else if (getReachLevelGlobal() != 1) {
    topPanel()->HideServeDish();
    openPause();
    waitFor(0.3f);  // begun before the pause, it would stand still with the rest
  }
}

// ---- the sign that slides down when nobody comes any more

void BoostTopPanel::buildClosedSign() {
  closedSign = picture(panelLayer, "JQ1_ResCloseBoard.png", {1059 + WidthAdjust - NotchPixel, 977}, {.hidden = true});
  text(closedSign, "CLOSED", {61, 28}, 35, {115, 35}, {.outline = {120, 0, 4}, .width = 1})
      ->setShadow({120, 0, 4}, {0, -2});
}

void BoostTopPanel::RestaurantCloseEffect() {
  if (closedSign->visible) return;
  closedSign->stopActions();
  closedSign->visible = true;
  closedSign->run(moveTo(1, {closedSign->position.x, 577}));
}

void BoostTopPanel::RestaurantCloseEffectReset() {
  if (!closedSign->visible) return;
  closedSign->stopActions();
  closedSign->visible = false;
  closedSign->position.y = 977;
}
