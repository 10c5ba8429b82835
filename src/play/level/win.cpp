/*
 * Writes a won level into the saved game: counters, progress, statistics, the next truck, event
 * gains and the wallet. recordWin() gathers the facts in a Win and hands it from step to step; the
 * order matters, because advance() changes progress that some steps need as it was and others as
 * it has become. payAgain() takes such a Win later and credits its coins a second time. Both call
 * DataSave::saveAll() only after the wallet has changed.
 */
#include "play/level/win.h"

#include <algorithm>

#include "bridge/state.h"
#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/goods/wallet.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/statistics.h"
#include "core/progress/streak.h"
#include "core/progress/truck.h"
#include "events/services.h"
#include "hub/services.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "save/cloud.h"
#include "save/keys.h"
#include "save/online.h"
#include "social/services.h"

namespace {

void countLevel(const Win& win) {
  ++levelScreens.PlayedLevelCounter;
  INCLevelWinStreakCount(1);
  for (const auto& counter : {key::StarterPackCounter, key::FullAdCTR, key::PlayedLevelForOffer,
                              key::PlayedLevelForMystery, key::PlayedLevel})
    counter += 1;
  // This counter stands still until a truck beyond the first has been reached.
  if (Common::getReachTruck() > 1) key::LevelPlayForNotify += 1;
  key::AdPlayEnable = false;
  for (const int row : {achievement::LevelsWithoutFail, achievement::NobodyLost, achievement::NothingBurnt,
                        achievement::NothingThrownAway, achievement::LevelsInADay})
    raiseAchivment(row);
  raiseAchivment(achievement::CoinsEarned, win.coins);
  incDailyChallangeValue(daily::CoinsEarned, win.coins);
}

// An event's round is any shift, and another phone may have won this one meanwhile: those that are left stay so.
void advance() {
  const int truck = current.RunningTruck, level = current.WhichLevel, shifts = getTruckSubLevel(truck, level);
  // Only a win in the furthest level moves the reach on; replaying an earlier one leaves it alone.
  if (level == getReachLevel(truck)) setReachLevel(truck, getReachLevelLocal(truck) + 1);
  // shifts is the number done before this win. With 1 done, winning shift 2 makes it 2, while
  // replaying shift 1 changes nothing. An extra shift adds one whatever its number.
  if (current.IsExtraShiftEnable || current.WhichSubLevel == shifts + 1) setTruckSubLevel(truck, level, shifts + 1);
}

void keepStatistics(const Win& win) {
  const int truck = current.RunningTruck;
  setTestingDATA(truck, statistic::EarnCoin, win.coins);
  setTestingDATA(truck, statistic::EarnGems, win.diamonds);
  if (!current.IsExtraShiftEnable && !plan.LevelGoalType.empty()) {
    const int target = plan.LevelGoalType[0];
    int dishes = 0;
    // Orders of 1, 2 and 2 dishes make 5, recorded as 50 for a goal of likes or dishes. A coin
    // goal records its own value instead.
    for (const auto& order : plan.CustOrder) dishes += int(order.size());
    if (target == GoalLikes || target == GoalDishes) setTestingDATA(truck, statistic::PlayedTarget, 10 * dishes);
    if (target == GoalCoins) setTestingDATA(truck, statistic::PlayedTarget, plan.LevelGoalValue[0]);
  }
  // Indexed by the reach from before advance(), so a first win of level 3 takes steps[2], which is
  // 13. Beyond level 10 no step is sent.
  constexpr int steps[] = {4, 8, 13, 17, 19, 22, 26, 32, 36, 39};
  if (win.reachBefore >= 1 && win.reachBefore <= 10) AddStepForEvent(steps[win.reachBefore - 1], 0, 1);
}

// The key that completes a truck opens the next one, before it has been carried to its gate.
void openNextTruck() {
  const int truck = current.RunningTruck, levels = getTruckLevels(truck);
  // Goes on only when at most one of the truck's keys is still to be collected.
  if (getTruckCollectedKeys(truck) < levels - 1) return;
  int last = 1;
  while (last <= levels && getLevelKeyAnim(truck, last) != KeyNone) ++last;
  // last is now the first level whose key is still at KeyNone. Its key index counts from zero, so
  // index 1 needs two shifts done; advance() must therefore have counted this win already.
  if (last > levels || Common::CMNGetKeyIndex(truck, last) >= getTruckSubLevel(truck, last)) return;

  // The sequence counts from zero, so a reach of 3 picks its fourth entry. The cap keeps the index
  // inside the table at the last truck.
  const int next = TruckSequence[std::min(Common::getReachTruck(), TruckCount - 1)];
  // Cleared before the test below, so a next truck that is open already or lacks keys leaves no
  // download chosen.
  download.AutoDownloadWhichTruck = -1;
  // The key just won isn't among the collected ones yet, hence the + 1: 11 collected are enough
  // where 12 are required.
  if (getTruckStatus(next) == 1 || getAllCollectedKeys() + 1 < Common::getRequiredKeyToUnlockTruck(next)) return;
  setTruckStatus(next, 1);
  download.AutoDownloadWhichTruck = next;
  key::AutoDownloadWhichTruck = next;

  key::isTestingDocSaveCmplt(truck) = true;
  setTestingDATA(truck, statistic::TotalCoin, getCoin());
  setTestingDATA(truck, statistic::TotalGems, getDiamond());
  setTestingDATA(truck, statistic::GivenTarget, getTruckEranbleCoin(truck));
  setTestingDATA(truck, statistic::TotalUpgrade, getTruckUpgradeValue(truck));
}

void saveToCloud() {
  const int truck = current.RunningTruck;
  key::HUDTopLevel = std::max<int>(key::HUDTopLevel, getReachLevelGlobal());
  // Trucks are compared by index, not by number, and the level below is read for whichever truck
  // the key then holds.
  if (getTruckIndex(truck) > getTruckIndex(key::HUDReachTruck)) key::HUDReachTruck = truck;
  key::HUDReachTruckLevel = getReachLevelLocal(key::HUDReachTruck);
  DataSave::saveAll();
}

void tellOthers() {
  const int level = getReachLevelGlobal(), truck = Common::getReachTruck();
  const std::pair<int, int> fields[] = {{5, level},
                                        {6, truck},
                                        {60, CCEvent_getTotalSetDone()},
                                        {61, CCEvent_getTotalCardUnlockForAllTruck()},
                                        {62, GETLevelMaximumWinStreakCount()}};
  for (const auto& [field, value] : fields) sendWithLevel(getStringForEnum(1, field), value);
  sendWins();
  key::UGameReachTruck = truck;
  key::UGameReachLevel = level;
}

// A key comes with its shift's first win. Who has them all goes on to earn them, for the rewards and events that ask
// for keys: in extra shifts and in an event's rounds.
bool bringsKey() {
  const int truck = current.RunningTruck, level = current.WhichLevel;
  // keyShift counts from zero and WhichSubLevel from one: a keyShift of 1 means shift 2. That win
  // is the first while at most one shift is done.
  const int keyShift = Common::CMNGetKeyIndex(truck, level);
  const bool first = getTruckSubLevel(truck, level) <= keyShift;
  return current.WhichSubLevel - 1 == keyShift && (first || getAllCollectedKeys() == getTotalKeys());
}

}  // namespace

Win recordWin() {
  Win win;
  win.title = levelTitle();
  // The key and reachBefore have to be read before advance(): afterwards the shift would count as
  // done and a first win would look like a repeat.
  win.key = bringsKey();
  win.coins = glv.earnCoin;
  win.doubled = glv.doubleCoinEarn;
  // The shift's number is also its pay in diamonds: shift 3 gives 3.
  win.diamonds = current.WhichSubLevel;
  win.reachBefore = getReachLevelGlobal();

  online.LBDataUpdateKey.clear();
  online.LBDataUpdateValue.clear();
  countLevel(win);
  advance();
  keepStatistics(win);
  openNextTruck();
  win.gains = scoreEvents(win);
  INCCoin(win.coins);
  INCDiamond(win.diamonds);
  saveToCloud();
  tellOthers();
  return win;
}

// A win of 120 coins gives 240 in all. Diamonds, level counters and progress stay as recordWin()
// left them, and the coins need a save of their own because that one is over.
void payAgain(const Win& win) {
  INCCoin(win.coins);
  incDailyChallangeValue(daily::CoinsEarned, win.coins);
  setTestingDATA(current.RunningTruck, statistic::DoubleCoin, win.coins);
  tellEvents(&EventDoor::paidAgain);
  DataSave::saveAll();
}
