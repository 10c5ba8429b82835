#pragma once

#include "core/settings.h"

namespace key {
inline const Setting<int> TotalCombo{"TotalCombo"};  // coins ever paid for combos

// 1 once a hint was shown: the first time in a truck, a kind of goal, a booster; the free booster (0) and its button
// (1).
inline const Settings<int, int> TruckIntroHint{"TruckIntroHint%d"};
inline const Settings<int, int> GoalHint{"GoalHint%d"};
inline const Settings<int, int> BoostHint{"BoostHint%d"};
inline const Settings<int, int> AdPlayHint{"AdPlayHint%d"};
}  // namespace key
