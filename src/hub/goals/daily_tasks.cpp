/*
 * Draws, counts and renews the day's tasks. Reports go into one counter per kind through
 * incDailyChallangeValue, and dailyTaskIn joins the kind in a slot with its counter and claim
 * flag. A day ends in beginDailyTasks, which sets areOver; the new tasks come from
 * renewDailyTasks, which holds back while a finished task is unclaimed. It can therefore be called
 * again after a claim, and does nothing once the new day has been drawn.
 */
#include "hub/goals/daily_tasks.h"

#include <algorithm>
#include <numeric>
#include <vector>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/upgrades.h"
#include "core/tags.h"
#include "engine/chance.h"
#include "events/kit/doors.h"
#include "hub/services.h"

namespace {

// The index is the kind and the last number its slot. Each slot needs a kind that canBeDone does
// not refuse, or renewDailyTasks has nothing to pick from.
constexpr DailyTask table[] = {
    {"Serving Challenge", "Serve 100 customers", "RZ1_DCIcon1.png", 100, 2},
    {"Coin Master", "Earn 10000 coins", "RZ1_DCIcon2.png", 10000, 1},
    {"Lollipop Lover", "Use at least 5 Lollipop", "RZ1_DCIcon3.png", 5, 0},
    {"Boosts", "Use 5 Booster", "RZ1_DCIcon4.png", 5, 0},
    {"Service Star", "Serve 200 dishes", "RZ1_DCIcon5.png", 200, 1},
    {"Service Master", "Earn 250 coin in combo", "RZ1_DCIcon6.png", 250, 1},
    {"Shopaholic", "Spend 10000 coins in upgrades", "RZ1_DCIcon7.png", 10000, 2},
    {"Service Master", "Earn 100 coins in tip", "RZ1_DCIcon8.png", 100, 2},
};
constexpr int kinds = int(std::size(table));

const Settings<int, int> kindIn{"DailyChallenge_%d", {0, kinds - 1}};    // by slot
const Settings<int, int> counted{"DailyChallange_%d_Count_", anyCount};  // by kind, from 1

const Setting<bool> areOver{"DailyChallangeOver"};  // their day is: what is finished waits for the player

// What all upgrades cost that can be bought now, in all trucks.
int upgradesLeft() {
  int coins = 0;
  for (const int truck : TruckSequence) {
    if (getTruckStatus(truck) != 1) continue;
    for (const Item& item : kitchenItems(truck))
      if (item.level >= 1 && !isFullyUpgraded(item))
        coins = std::accumulate(item.upgradePrice.begin() + item.level, item.upgradePrice.end(), coins);
  }
  return coins;
}

// An upgrade task is offered when enough upgrades remain: with 8000 coins' worth left, a target of
// 10000 could not be met.
bool canBeDone(int kind) {
  if (kind == daily::CandiesUsed) return getReachLevelGlobal() >= Common::getBoostUnlockLevel(booster::Candy);
  return kind != daily::UpgradeCoins || upgradesLeft() >= table[kind].target;
}

// The kinds that may stand there, but not the one that does.
std::vector<int> choices(int slot, int except = -1) {
  std::vector<int> all;
  for (int kind = 0; kind < kinds; ++kind)
    if (table[kind].slot == slot && kind != except && canBeDone(kind)) all.push_back(kind);
  return all;
}

const ListEvent door{{.event = event::DailyTasks,
                      .waiting = [] { return getReachLevelGlobal() >= 4 && isDailyChallangeComplete(); },
                      .popup = [] { return screens::DailyTasks; }}};

}  // namespace

// Kinds run from 0 but their keys from 1, so kind 0 is stored as DailyChallange_1_Count_.
int getDailyChallangeValue(int kind) { return kind >= 0 && kind < kinds ? counted(kind + 1) : 0; }

void incDailyChallangeValue(int kind, int amount) {
  if (kind < 0 || kind >= kinds || getReachLevelGlobal() < GetEventUnlockLevelNum(event::DailyTasks)) return;
  counted(kind + 1) += amount;
}

DailyTaskState dailyTaskIn(int slot) {
  const int kind = kindIn(slot);
  const DailyTask& task = table[kind];
  // 130 customers for a target of 100 read as 100, so the equality below is enough to tell that
  // the target is reached.
  const int value = std::min(getDailyChallangeValue(kind), task.target);
  return {task, value, value == task.target, key::FirstTimeComplet(slot)};
}

bool isDailyChallangeComplete() {
  for (int slot = 0; slot < DailyTaskSlots; ++slot)
    if (const auto task = dailyTaskIn(slot); task.reached && !task.claimed) return true;
  return false;
}

void beginDailyTasks() {
  areOver = true;
  renewDailyTasks();
}

bool renewDailyTasks() {
  // Unfinished tasks don't hold up the new day; a finished one that is unclaimed does.
  if (!areOver || isDailyChallangeComplete()) return false;
  areOver = false;
  key::isDailyChallangeCollectFromDiamond = false;
  for (int kind = 0; kind < kinds; ++kind) counted(kind + 1) = 0;
  for (int slot = 0; slot < DailyTaskSlots; ++slot) {
    const std::vector<int> all = choices(slot);
    kindIn(slot) = chance::pick(all);
    key::FirstTimeComplet(slot) = false;
  }
  return true;
}

bool isOtherTaskLeft(int slot) { return !choices(slot, kindIn(slot)).empty(); }

void replaceDailyTask(int slot) {
  const std::vector<int> others = choices(slot, kindIn(slot));
  const int kind = chance::pick(others);
  // Kinds count even when not asked for, so without this a new task might be finished on arrival.
  counted(kind + 1) = 0;
  kindIn(slot) = kind;
}
