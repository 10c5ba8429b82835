/*
 * Keeps the hub's play button and decides which shift it starts. choose() picks a target, stores
 * it in the PlayTemp keys and shows, hides or parks the button; play() reads those keys, so a tap
 * acts on the progress seen by the last choose(). The parked position doubles as state, tested by
 * play() and by the hand. play() may point current at another truck, and StartScreenCallBack()
 * leads it back.
 */
#include "hub/panel/next_level.h"

#include <algorithm>
#include <cstdlib>
#include <optional>
#include <vector>

#include "core/goods/economy.h"
#include "core/popups.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"

namespace {

struct Shift {
  int truck, level, number;
  bool extra = false;
};

// For who has all keys: one that he hasn't played, the nearest that brings another key if there is any.
std::optional<Shift> leftShift() {
  // The first unplayed shift met on the way, used only if none brings a key. Stays empty when
  // every downloaded truck is finished.
  std::optional<Shift> keyless;
  std::vector<int> trucks(TruckSequence.begin(), TruckSequence.end());
  // With RunningTruck 5, truck 5 comes first, then 4 and 6; the stable sort leaves equal distances
  // in the order of TruckSequence.
  std::ranges::stable_sort(trucks, {}, [](int truck) { return std::abs(truck - current.RunningTruck); });
  for (const int truck : trucks) {
    if (!isTruckDownloaded(truck)) continue;
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
      const int played = getTruckSubLevel(truck, level);
      const bool extra = played == 3 && Common::hasExtraShift(truck, level);
      if (played >= 3 && !extra) continue;
      const Shift left{truck, level, extra ? 3 : played + 1, extra};
      // Shifts count from 1, key indexes from 0: after one played shift number is 2, and key index
      // 1 matches.
      if (Common::CMNGetKeyIndex(truck, level) == left.number - 1) return left;
      if (!keyless) keyless = left;
    }
  }
  return keyless;
}

}  // namespace

void NextLevel::build() {
  playButton = picture(this, "TLV_PlayBTN.png", bottomRight(1076, 59));
  number = text(playButton, "", mid(-10, 6), 65, {80, 65}, {.outline = {23, 101, 15}, .width = 2});
  panel.button(playButton,
               [this] {
                 if (!panel.opensBeforeLevel()) play();
               },
               {0.25f, 0.4f});

  hintHand = pointingHand(this, playButton->position + Vec2{-20, 52}, 1);
  hintHand->scale = 0.4f;
  hintHand->rotation = -90;
  // Makes up for the parent's scale: 0.6 / 0.4 gives 1.5, so the hand is seen at 0.6.
  hintHand->child("Hand")->scale = 0.6f / hintHand->scale.x;
  hintHand->visible = false;
  every(10, "hand", [this](float) { LocalHandAction(); });
  choose();
}

void NextLevel::choose() {
  const int truck = Common::getReachTruck(), levels = getTruckLevels(truck);
  int level = 1;
  while (level <= levels && getLevelKeyAnim(truck, level) > KeyNone) ++level;
  const bool found = getTruckStatus(truck) == 1 && level <= levels;
  // Must come before level is replaced below. If level 11 is the first without its key, 11 % 10 is
  // 1 and the key of level 10 tells whether a gate is in the way.
  atGate = level % 10 == 1 && getLevelKeyAnim(truck, level - 1) == KeyAtGate;
  if (!found) level = getReachLevelLocal(truck);

  playButton->visible = !atGate;
  const bool isOver = !found || getAllCollectedKeys() >= getTotalKeys();  // nothing left to play
  playButton->position = isOver ? parked : bottomRight(1076, 59);
  key::PlayTempTruck = truck;
  key::PlayTempLevel = level;
  // None played gives 1, two give 3, and three still give 3.
  key::PlayTempSubLevel = found ? std::min(getTruckSubLevel(truck, level), 2) + 1 : 1;
  number->setText(format("%d", getLevelNumPref(truck) + level));
}

void NextLevel::play() {
  const int truck = key::PlayTempTruck;
  // The button is hidden at a gate, but findLevelAnywhere() comes here without a tap.
  if (atGate) return Common::navigateToLevelScreenWithDownload(truck, panel.parent());
  std::optional<Shift> next = Shift{truck, key::PlayTempLevel, key::PlayTempSubLevel};
  if (playButton->position == parked) next = leftShift();
  if (!next) return void(openFindJob(&panel, {}));
  if (isTruckDownloaded(next->truck)) {
    // Saved before current is overwritten, for StartScreenCallBack() to restore. For a truck that
    // isn't downloaded, current stays as it is.
    key::PlayTempTruck2 = current.RunningTruck;
    key::PlayTempLevel2 = current.WhichLevel;
    key::PlayTempSubLevel2 = current.WhichSubLevel;
    current.RunningTruck = next->truck;
    current.WhichLevel = next->level;
    current.WhichSubLevel = next->number;
    current.IsExtraShiftEnable = next->extra;  // the map may have chosen one
    Common::setConfigObj(next->truck);
  }
  panel.OpenTruck(next->truck);
}

void NextLevel::HidePlayBTNHint() {
  if (!hintHand->visible) return;
  hintHand->visible = false;
  every(10, "hand", [this](float) { LocalHandAction(); });
}

void NextLevel::LocalHandAction() {
  const bool canPlay = playButton->visible && playButton->position != parked;
  // This can only show the hand: |= leaves a visible one alone, and HidePlayBTNHint() takes it
  // away.
  hintHand->visible |=
      canPlay && !hints.isHintAvailable && isSettingHintEnable() && !bonusLevel.IsBonusLevelEnable && !panel.hasPopup();
}

void RZUI_TopPanel::StartScreenCallBack() {
  // Above 0 means a place was saved. It is cleared after use, so the next call falls back to the
  // map's truck.
  if (const int truck = key::PlayTempTruck2; truck > 0) {
    current.RunningTruck = truck;
    current.WhichLevel = key::PlayTempLevel2;
    current.WhichSubLevel = key::PlayTempSubLevel2;
    current.IsExtraShiftEnable = current.IsHardLevelEnable = false;
    key::PlayTempTruck2 = 0;
  } else if (map()) {
    current.RunningTruck = map()->truck();
  }
  Common::setConfigObj(current.RunningTruck);
}
