#pragma once

#include <string>

#include "core/settings.h"

// What start-up, settings and the common popups save, beside core/keys.h.
namespace key {

// ---- sound and language
inline const Setting<bool> SetFirstTimeMusicVolume{"SetFirstTimeMusicVolume"}, IsGamePauseonAds{"IsGamePauseonAds"};
inline const Setting<float> Setting_music{"Setting_music"}, Setting_effects{"Setting_effects"};
inline const Setting<int> HLanguageID{"HLanguageID"};

// ---- hints
inline const Setting<bool> IsAllHintSkipped{"IsAllHintSkipped"};
inline const Settings<bool, int> BoosterFreeCollect{"BoosterFreeCollect%d"};

}  // namespace key
