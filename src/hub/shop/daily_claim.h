#pragma once

#include "core/goods/rewards.h"

class RZ1ShopScreen;

// Shows off a daily reward that the player has just got, and offers it once more for a video. Tells the shop at the
// end.
void showDailyReward(RZ1ShopScreen& shop, const Gift& gift, bool doubles);
