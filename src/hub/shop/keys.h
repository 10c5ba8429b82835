#pragma once

#include "core/settings.h"

// What the shop saves, beside core/app_keys.h.
namespace key {

// ---- the gift of the day: each day draws one
inline const Setting<bool> ShopGiftOfTheDayAvailable{"ShopGiftOfTheDayAvailable"};
inline const Setting<int> ShopGFDailyGift{"ShopGFDailyGift"},  // gift-type code or booster id
    ShopGFDailyGiftValue{"ShopGFDailyGiftValue"};

// ---- the daily reward. The days of the present streak stand in CurrentAccessDay.
inline const Setting<int> DailyRewardMaxStreak{"DailyRewardMaxStreak", anyCount};

// ---- videos that were watched to their end
inline const Setting<bool> WatchAdFreeBooster{"WatchAdFreeBooster"}, WatchAdFreeDiamond{"WatchAdFreeDiamond"},
    WatchAdFreeCoin{"WatchAdFreeCoin"};

inline const Setting<bool> InAppOfferSequence{"InAppOfferSequence"};  // false: offers stand the other way round

}  // namespace key
