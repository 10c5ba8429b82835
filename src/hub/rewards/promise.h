#pragma once

#include <string>

#include "core/goods/rewards.h"

// A gift may come once more for a video. The game may end while that plays: so it is written down what it will bring.
inline const std::string GiftVideo = "RZ_MultiplyRewardVideo", DailyRewardVideo = "WatchAdFree2xReward";

void promiseGift(const std::string& video, const Gifts& goods);  // none: takes the promise back
bool keepGiftPromise(const std::string& video);  // credits it once the video was watched; true: it did just now

// Goods that lie before the player are his. But what lasts for minutes begins only when he takes it, or on the next map
// if the game ended before.
void giveButMinutes(const Gifts& goods);
void startMinutes();
