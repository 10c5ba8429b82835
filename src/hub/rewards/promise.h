#pragma once

#include <string>

#include "core/rewards.h"

// A gift may come once more for a video. The game may end while that plays: so it is written down what it will bring.
void promiseGift(const Gifts& goods);  // when the video begins
bool keepGiftPromise();                // credits it once the video was watched; true: it did just now

inline const std::string GiftVideo = "RZ_MultiplyRewardVideo";
