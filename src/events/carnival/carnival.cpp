/*
 * Keeps the standing of the mini game: the stored level, the number of presents collected, and the
 * time for which its icon shows on the hub. The play screen asks for the level and its customers,
 * and win() moves the level on and hands out a present where one is due. The door registers the
 * event with its popup and icon.
 */
#include "events/carnival/carnival.h"

#include <algorithm>
#include <cmath>
#include <iterator>

#include "core/events.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/layout.h"
#include "core/ui/loading.h"
#include "core/ui/widgets.h"
#include "engine/clock.h"
#include "engine/this_run.h"
#include "events/kit/doors.h"
#include "events/kit/prizes.h"
#include "events/services.h"
#include "hub/keys.h"

using namespace goods;

MiniGame miniGame;
const OfThisRun miniGameRun{miniGame};

namespace {

// In the order of carnival::rewardLevels, one for each entry. win() uses the same index for both,
// so the two lists must stay equally long.
const Prize prizes[] = {
    {{{Candy, 3}}, 2},
    {{{Coins, 500}}, 2},
    {{{ExtraChance, 1}, {InfiniteLives, 30}}, 2},
    {{{Diamonds, 100}}, 2},
    {{{InstaServe, 3},
      {InstaCook, 5},
      {DoubleCoin, 4},
      {NoBurn, 1},
      {ExtraChance, 1},
      {ExtraCustomer, 1},
      {InfiniteLives, 30}},
     0,
     20},
};
const Setting<int> runningLevel{"MiniGame_RunningLevels", {1, carnival::levels}},
    rewards{"MiniGame_CompleteRewardLevels", {0, int(std::size(prizes))}};

int secondsOpen() {
  // The distance from the start in either direction: a clock that reads 600 seconds before the
  // start takes off as much as one that reads 600 after it.
  const double passed = std::abs(std::floor(sysclock::seconds()) - key::MiniGame_Button_StartTimeSeconds);
  return int(std::max(key::MiniGame_Button_TotalSeconds - passed, 0.0));
}

HubIcon hubIcon() {
  const bool open = getReachLevelGlobal() >= GetEventUnlockLevelNum(event::MiniGame) && secondsOpen() > 0 &&
                    getCompleteRewardLevel() < int(std::size(prizes));
  if (!open) return {};
  const auto dress = [](Button* icon) {
    picture(icon, "MG_Button2.png", mid())->run(forever(animate(makeAnimation("MG_Button%d.png", 2, 3, 0.2f))));
    Label* time = text(picture(icon, "RE2_UIT_CMNTimerPanel.png", bottom(0, 12)), "", mid(0, 2), 20, {80, 20},
                       {.colour = CMNTextColor});
    const auto show = [icon, time](float) {
      icon->visible = secondsOpen() > 0;
      time->setText(timeText(secondsOpen(), TimeForm::HoursSeconds));
    };
    // Called once at once, or the label would stay empty for the first second.
    show(0);
    icon->every(1, "time", show);
    picture(icon, "UIT_Exclamation.png", {11, 77}, {.z = 3})
        ->run(forever(sequence(scaleTo(0.2f, 1), scaleTo(0.2f, 0.9f), wait(0.5f))));
  };
  return {"MG_Button1.png", 0.85f, dress};
}

const ListEvent door{{.event = event::MiniGame, .popup = [] { return int(screens::MiniGame); }, .hubIcon = hubIcon}};

}  // namespace

int getCompleteRewardLevel() { return rewards; }

namespace carnival {

int level() { return runningLevel; }

// Adding 5 before the division rounds to the nearest: level 2 has 26.5, which gives 27.
int customersOf(int level) { return (250 + 15 * (level - 1) + 5) / 10; }  // 25 to 46

const Prize* win() {
  // The level is read before it is raised, since the present depends on the level just won. With
  // one present collected, winning level 3 gives prizes[1]; winning level 2 gives null but still
  // moves on.
  const int won = level(), collected = getCompleteRewardLevel();
  runningLevel += 1;
  // The first test also guards the second, which would read past the end of rewardLevels once all
  // are collected.
  if (collected >= int(std::size(prizes)) || won != rewardLevels[collected]) return nullptr;
  rewards = collected + 1;
  return &prizes[collected];
}

void leave(Node* screen, bool again) {
  key::AutoOpenMiniGame = again;
  screen->run(sequence(wait(0.2f), leaveForMap(screen, 2)));
}

}  // namespace carnival
