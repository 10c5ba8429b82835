/*
 * Decides how much of the road is in view and dresses each level's thumbnail, number and key to
 * match the saved progress. Everything here hangs on gateLevel and shownLevels, which findGate
 * sets and the other methods read, so it has to run before slots are counted or built. Slots are
 * built once, including those soon to be revealed, and showProgress hides what lies behind the
 * gate. When the gate opens, revealLevels finds the next gate and animates those waiting slots
 * instead of building new ones.
 */
#include <algorithm>

#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/controls.h"
#include "core/ui/flourish.h"
#include "core/ui/layout.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "trucks/map/map.h"

// The thumbnails along the road, and how each shows what the player has done there.

namespace {

constexpr int wobbleTag = 123, hopTag = 124;
constexpr Color4B plainOutline{93, 39, 5}, extraOutline{0, 67, 110}, hardOutline{121, 0, 0};

// Three turns of 1/6 second and one hop of 0.5 second take equally long, so with the pause both
// loops last 1.5 seconds and stay in step.
void invite(MSSprite* thumb) {
  const auto turn = [](float to) { return rotateTo(1 / 6.0f, to); };
  thumb->run(forever(sequence(turn(-10), turn(10), turn(0), wait(1))), wobbleTag);
  thumb->run(forever(sequence(jumpBy(0.5f, {}, 20), wait(1))), hopTag);
}

}  // namespace

// Stations are level numbers counted from 1 and slots count from 0. A first uncollected station 5
// therefore makes gateLevel 5, the slot of level 6, and shownLevels 6, which includes the gate's
// own slot.
void LevelScreen::findGate() {
  gateLevel = -1;
  shownLevels = getTruckLevels(map.truck);
  for (const int station : Common::CMNGetKeyStations(map.truck)) {
    if (getLevelKeyAnim(map.truck, station) == KeyCollected) continue;
    gateLevel = station;
    shownLevels = station + 1;
    break;
  }
}

// With the gate about to open, what lies behind it is built too, and hidden.
int LevelScreen::slotsToBuild() const {
  if (gateLevel < 0 || getReachLevel(map.truck) < gateLevel) return shownLevels;
  // With the gate at 5, level 5 reached and the next station at 10, 11 slots are built: the levels
  // up to 10 and a place for the next gate.
  for (const int station : Common::CMNGetKeyStations(map.truck))
    if (station > gateLevel) return std::max(shownLevels, station + 1);
  return shownLevels;
}

// Number, key and sparkle are children of mapLayer, not of the thumbnail. Hiding or moving the
// thumbnail leaves them where they are, so each has to be handled too.
LevelScreen::Slot LevelScreen::buildSlot(int slot) {
  const int level = slot + 1;
  auto thumb = picture(mapLayer, "LvlCMNThumb1.png", map.road[size_t(slot)], {.z = 20});
  if (level == (map.truck == 1 ? 2 : 1)) thumb->identity = control::SecondLevel;
  if (level == 6) thumb->identity = control::SixthLevel;

  const Rect box = thumb->box();
  Label* number = text(mapLayer, format("%02d", level + getLevelNumPref(map.truck)),
                       {thumb->position.x + map.number.shift, box.bottom() + 40}, map.number.size, map.number.box,
                       {.outline = plainOutline, .width = 3, .z = 22, .tag = 200 + level});
  auto key = picture(mapLayer, "LvlThumbKeyNew1.png", {thumb->position.x, box.top() + 10}, {.z = 22});
  key->name = format("LevelKey_%d", slot);
  // Both loops last 1.5 seconds, which keeps the bobbing and the swinging together.
  key->run(forever(sequence(moveBy(0.75f, {0, 15}), moveBy(0.75f, {0, -15}))));
  key->run(forever(sequence(rotateTo(0.5f, -10), rotateTo(0.5f, 10), rotateTo(0.5f, 0))));
  auto sparkle = mapLayer->add<ParticleSystem>(22, -1, "JQ1_LvlKey_Particle.plist");
  sparkle->position = key->position;
  return {thumb, number, key, sparkle};
}

void LevelScreen::hideKey(Slot& slot) { slot.key->visible = slot.sparkle->visible = false; }

void LevelScreen::showProgress(int index) {
  Slot& slot = slots[size_t(index)];
  // keyShift counts from 0: with 1, the key belongs to the second shift and goes once shifts is 2.
  const int level = index + 1, keyShift = Common::CMNGetKeyIndex(map.truck, level);
  const bool reached = index < getReachLevel(map.truck);
  int shifts = getTruckSubLevel(map.truck, level);

  if (!reached || shifts > keyShift) hideKey(slot);
  // Asking for KeyNone keeps a key that is already earned or collected from being set back. With a
  // closed gate, the slot left out is the gate's own.
  if (shifts > keyShift && index != shownLevels - 1 && getLevelKeyAnim(map.truck, level) == KeyNone)
    setLevelKeyAnim(map.truck, level, KeyEarned);

  if (!reached) {
    slot.thumb->setPicture("LvlCMNThumb6.png");
    slot.thumb->opacity = 254;
    slot.number->opacity = 0;
  } else if (shifts >= 3) {
    slot.thumb->setPicture("LvlCMNThumb4.png");
    const bool hasExtra = Common::hasExtraShift(map.truck, level);
    // Once played, the extra shift comes back now and then.
    if (hasExtra && shifts > 3 && chance::bits() % 4 == 1) setTruckSubLevel(map.truck, level, shifts = 3);
    // The call above also lowers the local shifts, so a level just set back from 4 to 3 gets its
    // extra look in this same pass.
    if (hasExtra && shifts == 3) {
      slot.thumb->setPicture("LvlCMNThumb5.png");
      // setWhichLevel, chooseShift and tapLevel recognise an extra shift by this name alone.
      slot.thumb->name = "ExtraShift";
      slot.number->setOutline(extraOutline, 2);
    }
  } else {
    slot.thumb->setPicture(format("LvlCMNThumb%d.png", std::max(shifts, 0) + 1));
    if (shifts <= 0) invite(slot.thumb);
    // The hard index counts from 1, so a hard second shift is marked once one shift is done.
    if (index != gateLevel && shifts + 1 == Common::CMNGetHardLevelIndex(level, map.truck)) {
      slot.thumb->name = "HardLevel";
      slot.number->setOutline(hardOutline, 2);
      Common::addHardLevelEffect(slot.thumb);
    }
  }

  if (gateLevel < 0 || index < gateLevel) return;
  if (index == gateLevel) return buildGate(index);
  slot.thumb->visible = slot.number->visible = false;
  hideKey(slot);
}

// The gate is open: the levels behind it jump out of its place, and the next gate rises.
void LevelScreen::revealLevels() {
  // The old gate has to be kept before findGate overwrites gateLevel, as the new levels spring
  // from its slot.
  const int lastLevel = getTruckLevels(map.truck), reach = getReachLevel(map.truck), oldGate = gateLevel;
  findGate();
  if (getLevelKeyAnim(map.truck, lastLevel) == KeyCollected) return;
  // This wait keeps mapLayer from being idle, so touches are ignored while the levels jump out.
  mapLayer->run(wait(1.5f));

  if (oldGate >= 0 && size_t(oldGate) < slots.size()) {
    Slot& old = slots[size_t(oldGate)];
    old.thumb->removeChildren();
    old.thumb->position = map.road[size_t(oldGate)];
    const bool reached = oldGate < reach;
    old.thumb->setPicture(reached ? "LvlCMNThumb1.png" : "LvlCMNThumb6.png");
    old.thumb->opacity = reached ? 255 : 254;
    old.number->visible = true;
    old.number->opacity = reached ? 255 : 0;
    if (reached) {
      old.key->visible = old.sparkle->visible = true;
      placeMarker(getLevelKeyAnim(map.truck, oldGate + 1) > KeyNone ? -1 : oldGate);
      const auto turn = [](float to) { return rotateTo(4 / 15.0f, to); };
      old.thumb->run(forever(sequence(turn(-5), turn(5), turn(0), wait(1))), wobbleTag);
      old.thumb->run(forever(sequence(jumpBy(0.8f, {}, 20), wait(1))), hopTag);
    }
  }

  float delay = 0;
  for (int index = oldGate + 1; index < int(slots.size()); ++index) {
    Slot& slot = slots[size_t(index)];
    if (index == gateLevel) {
      run(sequence(wait(0.25f), call([this] {
                     hub::showPlayButton(true);
                     if (map.truck == 1) hub::checkForHint();
                   })));
      slot.thumb->visible = true;
      buildGate(index);
      continue;
    }
    // The resting place is read now, because the action first puts the thumbnail on the old gate
    // and then needs the way back.
    const Vec2 home = slot.thumb->position;
    slot.thumb->scale = 0;
    slot.thumb->run(
        sequence(wait(delay + 0.01f), place(slots[size_t(oldGate)].thumb->position), show(),
                 together(backOut(scaleTo(0.3f, 1)), jumpTo(0.3f, home, 100), call([] { Sound_LevelAdd(); })),
                 call([number = slot.number] { number->visible = true; })));
    delay += 0.15f;
  }
}
