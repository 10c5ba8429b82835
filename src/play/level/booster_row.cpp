/*
 * Builds the row of four booster slots and keeps each slot's look in step with the stock and the
 * free time. addBoosterRow() makes the slots through addSlot(), which creates their pictures once;
 * after that refresh() only swaps, shows or hides them. set() and choose() change the state, while
 * follow() rereads the stock and the time left, so it has to be called repeatedly for the clock to
 * move.
 */
#include "play/level/booster_row.h"

#include <utility>

#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "social/services.h"

namespace {

Action spin(float seconds, float rest = 0) { return forever(sequence(rotateBy(seconds, 360), wait(rest))); }

// In places 0 to 2 the overlay moves above the icon, and in place 1 the icon beneath spins too.
void animate(int place, Node* icon, Sprite* overlay) {
  switch (place) {
    case 0:
      return overlay->run(forever(animate(makeAnimation("RE2_LSBoostIcon1_1_%d.png", 1, 16, 0.1f))));
    case 1:
      icon->run(spin(1.2f, 2));
      return overlay->run(
          forever(sequence(repeat(3, sequence(rotateTo(0.15f, -5), rotateTo(0.15f, 5))), rotateTo(0.15f, 0), wait(2))));
    case 2:
      return overlay->run(spin(0.8f, 2));
    default:
      // The overlay itself turns transparent here, and a child with the same picture does the
      // spinning.
      overlay->opacity = 0;
      picture(overlay, overlay->pictureName(), mid())->run(spin(1.5f));
  }
}

BoosterSlot addSlot(Node* layer, int place, Vec2 at) {
  BoosterSlot slot;
  slot.id = booster::actingInLevel[size_t(place)];
  // Worked out once, while the slot is built: a later rise of the reached level does not open the
  // slot by itself.
  const bool locked = getReachLevelGlobal() < Common::getBoostUnlockLevel(slot.id);
  const int number = place + 1;

  slot.back = picture(layer, "StartScreen_BoosterBack1.png", at);
  if (locked) {
    picture(slot.back, format("RE2_LSBoostIcon%dLock.png", number), mid(), {.scale = place == 0 ? 0.9f : 1});
  } else {
    MSSprite* icon = picture(slot.back, format("RE2_LSBoostIcon%d.png", number), mid());
    animate(place, icon, picture(slot.back, format("RE2_LSBoostIcon%d_1.png", number), mid()));
  }
  slot.press = figure(layer, "Booster Select Effect", at, {.z = 5, .hidden = true});

  slot.infiniteBadge = slice(slot.back, "LS_INFBoostTimerBG.png", {0, 22, 0.5f}, {}, {.z = 1});
  picture(slot.infiniteBadge, "LS_INFBoostTimerSymbol.png", left());
  slot.infiniteTime = text(slot.infiniteBadge, "00:00", mid(8, 1), 25, {75, 25});
  slot.bubble = picture(slot.back, "StartScreen_DownPanel_Round.png", {88, 22}, {.z = 1});
  slot.count = text(slot.bubble, "", mid(0, 2), 40, {45, 40}, {.outline = {0, 0, 0}, .width = 2});
  slot.tick = picture(slot.back, "New_StartScreen_BoosterTick.png", {88, 22}, {.z = 1});
  if (locked) picture(slot.back, "StartScreen_Lock.png", {88, 22}, {.z = 1});

  // set() ends in refresh(), which touches the badge, tick, bubble and count, so those must exist
  // by now. follow() then fills in the time and gives wasInfinite its first value.
  slot.set(locked ? BoosterSlot::Locked : BoosterSlot::Free);
  slot.follow();
  return slot;
}

}  // namespace

bool BoosterSlot::infinite() const { return infiniteBoosterLeft(id) > 0; }
bool BoosterSlot::missing() const { return !hasBooster(id); }

void BoosterSlot::set(State to) {
  state = to;
  refresh();
}

void BoosterSlot::choose() {
  set(Chosen);
  press->setAnimation(0, "HandPress", false);
  press->run(sequence(show(), wait(press->duration("HandPress")), hide()));
}

void BoosterSlot::refresh() {
  // Free time outranks the stock: its badge replaces both tick and bubble, and a chosen slot is
  // then told only by its back. A locked slot shows none of the three.
  const bool taken = state == Chosen || state == InUse, free = infinite() && state != Locked;
  back->setPicture(taken ? "StartScreen_BoosterBack2.png" : "StartScreen_BoosterBack1.png");
  infiniteBadge->visible = free;
  tick->visible = taken && !free;
  bubble->visible = state == Free && !free;
  const int stock = Common::getBoosterCount(id);
  bubble->setPicture(stock < 1 ? "New_StartScreen_PlusBtn.png" : "StartScreen_DownPanel_Round.png");
  count->visible = stock >= 1;
  count->setText(format("%d", stock));
}

bool BoosterSlot::follow() {
  refresh();
  infiniteTime->setText(timeText(infiniteBoosterLeft(id), TimeForm::Short));
  // The old value goes to `was` while the new one is stored, so only the call that sees the free
  // time end returns true.
  const bool was = std::exchange(wasInfinite, infinite());
  return was && !wasInfinite;
}

BoosterRow addBoosterRow(Node* layer, Vec2 first) {
  BoosterRow row;
  for (int i = 0; i < 4; ++i) row[i] = addSlot(layer, i, first + Vec2{120.0f * float(i), 0});
  return row;
}

void explainLocked(Node* popup, const BoosterSlot& slot) {
  const std::string words = MultiLanguage("This booster will unlock at Level");
  showTeamMSG(popup, format("%s %d", words.c_str(), Common::getBoostUnlockLevel(slot.id)), {});
}
