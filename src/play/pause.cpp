#include <utility>

#include "bridge/host.h"
#include "core/economy.h"
#include "core/layout.h"
#include "core/level.h"
#include "core/progress.h"
#include "core/screen.h"
#include "core/session.h"
#include "core/timers.h"
#include "engine/log.h"
#include "events/services.h"
#include "play/boosters.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/panel.h"

// The pause screen and the ways to it, the points of timed events, and the closing sign.

void BoostTopPanel::waitFor(float seconds) { run(wait(seconds), BackKeyGuard); }

void BoostTopPanel::openPause() {
  topPanel()->PauseAllActivity();
  openPauseScreen(this);
}

void BoostTopPanel::update(float) {
  const bool returned = std::exchange(session.isAppComeFromBackground, false);
  if (!returned || !levelStarted || hints.isHintAvailable || child(playtag::pauseScreen)) return;
  topPanel()->HideServeDish();
  openPause();
}

void BoostTopPanel::onKeyReleased(Key key) {
  if (key != Key::Back || !levelStarted || hasAction(BackKeyGuard)) return;
  if (hints.isHintAvailable || current.isNavigateToLevelScreen) return;
  if (child(playtag::loadingScreen)) return;
  for (int screen : {playtag::endScreen, playtag::failScreen, playtag::shop})
    if (child(screen) || parent()->child(screen)) return;
  if (isInAppRunning()) return waitFor(1);
  if (child(playtag::quitPopup)) return;  // answers the key itself
  if (Node* open = child(playtag::pauseScreen)) {
    if (!closePauseScreen(open)) return;
    ResumeAll();
    removeChild(playtag::pauseScreen);
  } else if (getReachLevelGlobal() != 1) {
    topPanel()->HideServeDish();
    openPause();
    waitFor(0.3f);  // begun before the pause, it would stand still with the rest
  }
}

// ---- points of timed events

void BoostTopPanel::buildBadges() {
  const auto badge = [this](float x, const std::string& icon, At at, float scale, int score, bool shown) {
    Badge made;
    made.back = picture(panelLayer, "RD_AllEventPAIconBack.png", {x - WidthAdjust + NotchPixel, 605},
                        {.z = 20, .hidden = !shown});
    picture(made.back, icon, at, {.scale = scale});
    Node* bubble = picture(made.back, "RD_AllEventPAIconEventCount.png", mid(), {.z = 1});
    made.score = text(bubble, format("%d", score), bottom(0, 18), 25, {40, 25}, {.outline = {69, 16, 139}, .width = 1});
    made.score->setShadow({69, 16, 139}, {0, -2});
    return made;
  };
  if (const int running = tournament.WhichTournamentStarted; running >= 1)
    tournamentBadge = badge(106, format("TRMStartPopup_Target%dIcon.png", running), mid(0, 1), 0.8f,
                            eventScores.UserTRMScoreCount, demoClass::CheckInternetConnection());
  treeBadge = badge(172, "BPE_FlowerScore.png", bottom(0, 35), 0.8f, eventScores.BPE_UserScoreCounter,
                    getTimerStatus(10) && isBPEventStarted());
  marketBadge = badge(238, "MEvent_LevelPAIcon.png", bottom(0, 36), 0.75f, eventScores.MEvent_UserScoreCounter,
                      getTimerStatus(12) && isMEventStarted());

  closedSign = picture(panelLayer, "JQ1_ResCloseBoard.png", {1059 + WidthAdjust - NotchPixel, 977}, {.hidden = true});
  text(closedSign, "CLOSED", {61, 28}, 35, {115, 35}, {.outline = {120, 0, 4}, .width = 1})
      ->setShadow({120, 0, 4}, {0, -2});
}

void BoostTopPanel::setTRMTargetScore() {
  if (tournamentBadge.score) tournamentBadge.score->setText(format("%d", eventScores.UserTRMScoreCount));
}

void BoostTopPanel::setBPETargetScore() { treeBadge.score->setText(format("%d", ++eventScores.BPE_UserScoreCounter)); }

void BoostTopPanel::setMEventItemScore(int item) {
  ++eventScores.MEvent_UserItemCounter[item];
  marketBadge.score->setText(format("%d", ++eventScores.MEvent_UserScoreCounter));
}

// ---- the sign that slides down when nobody comes any more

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
