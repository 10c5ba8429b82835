/*
 * Tells drags from taps and passes a tap to the first thing that takes it. A drag moves mapLayer
 * directly and ends in springBack; a tap goes through signs, upgrade button and levels, whose
 * handlers return true once they have used it. Everything waits until mapLayer is idle. For a
 * level, tapLevel stores level and shift in current before it opens the truck.
 */
#include <algorithm>

#include "core/popups.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "hub/services.h"
#include "trucks/map/map.h"

// Dragging the map, and taps on its signs, gates and levels.

bool LevelScreen::isDrag(const Touch& touch) const {
  // Measured from where the touch began, so a finger that returns to within 20 of it counts as a
  // tap. During a hint every touch is a tap and the map stays put.
  constexpr float slack = 20;
  return !hints.isHintAvailable && touch.location.distance(touch.start) > slack;
}

bool LevelScreen::onTouchesBegan(const Touch&) { return true; }

void LevelScreen::onTouchesMoved(const Touch& touch) {
  if (!isDrag(touch) || !mapLayer->idle()) return;
  // The map moves twice as far as the finger: 10 to the right gives 20. With a store of 0 it can
  // be pulled to the very edge.
  mapLayer->position.x = clampScroll(mapLayer->position.x + 2 * (touch.location.x - touch.previous.x), 0);
}

void LevelScreen::onTouchesEnded(const Touch& touch) {
  if (!mapLayer->idle() || hub::busy()) return;
  const Vec2 point = toLocal(touch.location);
  if (isDrag(touch)) {
    springBack();
  } else if (tapSign(point) || (!map.upgradeButtonLast && tapUpgrade(point)) || tapLevel(point)) {
    return;
  }
  // With upgradeButtonLast, a level that overlaps the button takes the tap first.
  if (map.upgradeButtonLast) tapUpgrade(point);
}

void LevelScreen::springBack() {
  // With WidthAdjust 0 and no notch, a map left at -10 goes back to -50 in 0.2 seconds.
  const float x = mapLayer->position.x, to = clampScroll(x);
  if (to != x) mapLayer->run(moveTo(to < x ? 0.2f : 0.3f, {to, 0}));
}

bool LevelScreen::tapSign(Vec2 point) {
  // During a hint only a next sign that has an identity and passes the hint's check can be tapped;
  // the previous sign is then out of reach too.
  if (hints.isHintAvailable && !(nextSign->identity && checkForHintTap(nextSign->identity))) return false;
  if (isTapped(this, nextSign, point)) {
    TapEffect(nextSign);
    ButtonSound();
    goToNextTruck();
    return true;
  }
  if (!previousSign || !isTapped(this, previousSign, point)) return false;
  TapEffect(previousSign);
  ButtonSound();
  Common::navigateToLevelScreenWithDownload(map.truck - 1, this);
  return true;
}

void LevelScreen::goToNextTruck() {
  const size_t place = size_t(getTruckIndex(map.truck)) + 1;
  const bool last = place >= TruckSequence.size();
  // On the last truck next stays the truck itself, and the popup then asks for all keys up to it.
  const int next = last ? map.truck : TruckSequence[place], allKeys = getTotalKeysUptoTruck(map.truck);
  if (getAllCollectedKeys() < allKeys)
    openNotEnoughKeys(this, next, last ? allKeys : Common::getRequiredKeyToUnlockTruck(next), !last);
  else if (last)
    hub::openPopup(screens::World);
  else
    Common::navigateToLevelScreenWithDownload(next, this);
}

bool LevelScreen::tapUpgrade(Vec2 point) {
  if (hints.isHintAvailable || !isTapped(this, upgradeButton, point)) return false;
  TapEffect(upgradeButton);
  ButtonSound();
  OpenUpgradeFromLevelScreen(this, map.truck);
  return true;
}

bool LevelScreen::tapLevel(Vec2 point) {
  const auto hit = [&](const Slot& slot) {
    if (!slot.thumb->visible || !checkForHintTap(slot.thumb->identity)) return false;
    if (isTapped(this, slot.thumb, point)) return true;
    return isTapped(this, slot.thumb->child(Box), point) || isTapped(this, slot.thumb->child(Board), point);
  };
  // Slots built ahead behind the gate are left out of the search.
  const auto shown = slots.begin() + std::min<long>(shownLevels, long(slots.size()));
  const auto found = std::find_if(slots.begin(), shown, hit);
  if (found == shown) return false;
  MSSprite* thumb = found->thumb;

  if (hints.isHintAvailable) hub::hintCallback();
  current.IsExtraShiftEnable = false;
  current.WhichLevel = int(found - slots.begin()) + 1;
  const int level = current.WhichLevel, shifts = getTruckSubLevel(map.truck, level);
  // The gate stands on the slot after its level: gateLevel 5 is tapped as level 6. It is tested
  // before the lock, as it has to answer even when that level is not reached.
  const bool gate = gateLevel >= 0 && level == gateLevel + 1;
  if (!gate && level > getReachLevel(map.truck)) return true;  // locked: silent

  TapEffect(thumb);
  playSound("LEVEL SELECTION TAP_COMMON.mp3");
  if (gate) {
    tapGate();
    return true;
  }
  const bool extra = thumb->name == "ExtraShift";
  if (shifts >= 3 && !extra) {
    // Once a job is looked for, finished levels with an extra shift may be chosen too.
    openFindJob(this, [this] { AutoScroll(-1, true, false); });
    return true;
  }
  current.IsExtraShiftEnable = extra;
  if (!extra) current.IsHardLevelEnable = thumb->name == "HardLevel";
  // The same rule as in chooseShift; the two have to agree.
  current.WhichSubLevel = extra ? 3 : shifts + 1;
  hub::openTruck(map.truck);
  return true;
}

void LevelScreen::tapGate() {
  if (gateWaits())
    openGate(Opening::Tap);
  else
    openNotEnoughKeys(this, map.truck, keysNeeded(), false);
}
