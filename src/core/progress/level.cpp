/*
 * Holds the current level and writes its title, where a level's number counts on from truck to
 * truck.
 */
#include "core/progress/level.h"

#include "core/progress/progress.h"
#include "core/ui/text.h"
#include "engine/format.h"
#include "engine/this_run.h"
#include "events/services.h"

Level current;
const OfThisRun currentRun{current};

std::string levelTitle() {
  if (bonusLevel.IsBonusLevelEnable) return format("%s %d", MultiLanguage("Round").c_str(), BonusLevel_GetRoundNo());
  const std::string level = MultiLanguage("LEVEL");
  // The second level of truck 2 is number 12, after the ten of truck 1.
  const int number = current.WhichLevel + getLevelNumPref(current.RunningTruck);
  if (current.IsExtraShiftEnable) return format("%s %d", level.c_str(), number);
  return format("%s %d-%d", level.c_str(), number, current.WhichSubLevel);
}
