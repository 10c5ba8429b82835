#pragma once

#include "core/settings.h"

namespace key {
inline const Settings<int, int, int> HUDTruckScore{"HUDTruckScore_%d_%d"};  // truck, level: the best score
inline const Settings<int, int, int> LevelHint{"Level%dHint%d"};            // truck, dish: 1 once its lesson was given
inline const Setting<bool> IsBurnHintFirstTime{"IsBurnHintFirstTime"};
}  // namespace key
