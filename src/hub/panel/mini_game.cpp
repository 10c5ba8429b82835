#include <cmath>

#include "core/events.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/truck.h"
#include "engine/clock.h"
#include "events/services.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"

// The mini game is open for a while: from the first start and from the opening of each truck.

namespace {

constexpr int openFor = 12 * 3600, prizes = 5;

const Setting<int> lastTruck{"MiniGame_LastTruck"};  // for which it has opened

}  // namespace

void RZUI_TopPanel::startMiniGame() {
  if (key::MiniGame_Button_TotalSeconds >= 1) ActiveMinigame();
  miniGame.isMiniGameHintRunning = getCompleteRewardLevel() < prizes;
  if (miniGame.isMiniGameHintRunning) return UnlockTruckTimeActivateMiniGamme();
  DeActiveMiniGame();  // all are won
  key::AutoOpenMiniGame = false;
}

// However the truck was opened: by a won level, before this map came up, or by its gate.
void RZUI_TopPanel::UnlockTruckTimeActivateMiniGamme() {
  const int truck = Common::getReachTruck();
  if (key::IsMiniGameEnableFirstTime && truck <= lastTruck) return;
  key::IsMiniGameEnableFirstTime = true;
  lastTruck = truck;
  if (!scheduled("mini game")) ActiveMinigame();
}

void RZUI_TopPanel::ActiveMinigame() {
  setEventActive(event::MiniGame, true);
  if (key::MiniGame_Button_TotalSeconds < 1) {
    key::MiniGame_Button_StartTimeSeconds = std::floor(sysclock::seconds());
    key::MiniGame_Button_TotalSeconds = openFor;
  }
  every(1, "mini game", [this](float) {
    const double passed = std::abs(std::floor(sysclock::seconds()) - key::MiniGame_Button_StartTimeSeconds);
    if (passed >= key::MiniGame_Button_TotalSeconds && dateCounts()) DeActiveMiniGame();
  });
}

void RZUI_TopPanel::DeActiveMiniGame() {
  unschedule("mini game");
  key::MiniGame_Button_TotalSeconds = 0;
  setEventActive(event::MiniGame, false);
}
