/*
 * Refills ordinary lives by the time passed and keeps the clocks of endless lives. Three of the
 * endless slots have a fixed length; the fourth takes its minutes from a saved setting, which
 * SET_INFHeartTimer writes.
 */
#include "core/goods/lives.h"

#include <algorithm>
#include <ranges>

#include "core/goods/wallet.h"
#include "core/keys.h"

namespace {

int minutesOf(int slot) {
  switch (slot) {
    case slot::InfiniteLives30:
      return 30;
    case slot::InfiniteLives60:
      return 60;
    case slot::InfiniteLives120:
      return 120;
    case slot::InfiniteLives:
      return Get_INFHeartTimer();
    default:
      return 0;
  }
}

}  // namespace

// Gives the seconds until the next life, or 0 if lives were full on entry.
float InitEnergyTimer() {
  // With full lives time earns nothing, not even once there is room for more.
  const bool full = getHearts() >= TOTALMAXHEART;
  double passed = getSavedTimeCommon(slot::LifeRefill);
  // The limit is applied before the cast, so a very long absence cannot overflow the int.
  const int due = int(std::min<double>(passed / secondsPerLife, TOTALMAXHEART));
  if (due >= 1 && !full) INCHearts(due);
  if (due >= 1 || passed == 0) {  // 0: just begun, or the slot has lost its start
    SaveTimeCommon(slot::LifeRefill);
    passed = 0;
  }
  return full ? 0 : float(secondsPerLife - passed);
}

int Get_INFHeartTimer() { return key::InfiniteHeartBoosterTime; }

int get_INFHeartRemainingTime(int slot) { return timeLeft(slot, minutesOf(slot) * 60); }

int infiniteLivesSlot() {
  int running = 0;
  // The last slot of the list with time left wins, but the loop goes on so that the other expired
  // clocks are ended too.
  for (const int slot : std::views::reverse(infiniteLives)) {
    const int left = get_INFHeartRemainingTime(slot);
    if (left == 0) endTimer(slot);
    if (running == 0 && left > 0) running = slot;
  }
  return running;
}

void SET_INFHeartTimer(int minutes) {
  if (minutes < 1) minutes = 15;
  if (!getTimerStatus(slot::InfiniteLives)) key::InfiniteHeartBoosterTime = minutes;
  const int fixed =
      std::max({get_INFHeartRemainingTime(slot::InfiniteLives120), get_INFHeartRemainingTime(slot::InfiniteLives60),
                get_INFHeartRemainingTime(slot::InfiniteLives30)});
  const int own = get_INFHeartRemainingTime(slot::InfiniteLives);
  const int left = fixed < Get_INFHeartTimer() * 60 ? own : fixed;
  // The rest is read before the slot starts anew, or it would be lost. Only whole minutes carry
  // over: 10 minutes 50 seconds left and 30 new ones make 40.
  key::InfiniteHeartBoosterTime = minutes + left / 60;
  SaveTimeCommon(slot::InfiniteLives);
}
