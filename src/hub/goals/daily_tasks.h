#pragma once

#include "core/settings.h"

// Three tasks a day, each from a group of its own. Every kind of task counts all day long, whether it is asked for or
// not. Who reports what: hub/services.h.
struct DailyTask {
  const char *title, *words, *icon;
  int target, slot;  // slot: whose group it belongs to
};
constexpr int DailyTaskSlots = 3, dailyTaskCoins = 100;

struct DailyTaskState {
  const DailyTask& task;
  int value;  // never more than its target
  bool reached, claimed;
};
DailyTaskState dailyTaskIn(int slot);
bool isDailyChallangeComplete();  // a reward waits
int getDailyChallangeValue(int task);

// A new day: its tasks are drawn at once, or once the player has taken what he earned with the last ones.
void beginDailyTasks();
bool renewDailyTasks();  // true: it did just now
bool isOtherTaskLeft(int slot);
void replaceDailyTask(int slot);  // where one is left

namespace key {
inline const Settings<bool, int> FirstTimeComplet{"FirstTimeComplet_%d"};  // by slot: its reward was claimed
// The day's first change of a task, for diamonds, is used up.
inline const Setting<bool> isDailyChallangeCollectFromDiamond{"isDailyChallangeCollectFromDiamond"};
}  // namespace key
