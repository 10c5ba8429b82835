/*
 * Picks gifts by the time since the player's first start and presents them in a greeting. When the
 * popup is built, welcomeGifts() makes the list, usable() swaps locked boosters for coins, and
 * present() receives the result. Every list passes through usable() before it is shown.
 */
#include "core/goods/boosters.h"
#include "core/goods/playtime.h"
#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "hub/keys.h"
#include "hub/rewards/greeting.h"

using namespace goods;

namespace {

constexpr int day = 86400;

// Better from day to day in the first week, and the best of it for who comes back later.
Gifts welcomeGifts() {
  const int low = getEventRDINFTimeABLowValue(), middle = getEventRDINFTimeABMidValue(),
            high = getEventRDINFTimeABMaxValue();
  // Once User7DayOver is set the saved time is not read at all; 8 days is just a value beyond the
  // last limit, so the first list is chosen.
  const double time = key::User7DayOver ? 8 * day : getSavedTimeCommon(slot::FirstStart);
  // The order from long to short matters, as each test has only a lower limit. 200000 seconds are
  // over 2 days (172800) but not over 3 (259200), which gives the three low boosters.
  if (time > 7 * day)
    return {{InfiniteLives, 60},
            {InfiniteNoBurn, high},
            {InfiniteInstaCook, high},
            {InfiniteAutoServe, high},
            {MagicServe, 1}};
  if (time > 6 * day) return {{InstaServe, 1}, {InfiniteInstaCook, high}, {InfiniteAutoServe, high}};
  if (time > 5 * day) return {{InfiniteNoBurn, middle}, {InfiniteInstaCook, middle}, {InfiniteAutoServe, middle}};
  if (time > 4 * day) return {{MagicServe, 1}, {InfiniteNoBurn, middle}, {InfiniteAutoServe, middle}};
  if (time > 3 * day) return {{InfiniteAutoServe, middle}};
  if (time > 2 * day) return {{InfiniteInstaCook, low}, {InfiniteAutoServe, low}, {InfiniteNoBurn, low}};
  return {{InfiniteInstaCook, low}, {InfiniteAutoServe, low}};
}

// Minutes of a booster that is still locked would run out unseen: coins take its place.
Gifts usable(Gifts gifts) {
  // Lives are sorted out first, so they are kept at any level and boosterId() is not asked about
  // them.
  const auto isLocked = [](const Gift& gift) {
    return goodOf(gift.code) != Good::Lives &&
           Common::getBoostUnlockLevel(boosterId(gift.code)) > getReachLevelGlobal();
  };
  // erase_if() returns how many it removed: two locked boosters become one gift of 200 coins, and
  // with none the list stays as it was.
  if (const size_t locked = std::erase_if(gifts, isLocked)) gifts.push_back({Coins, 100 * int(locked)});
  return gifts;
}

class RZWelComeReward : public Greeting {
 public:
  RZWelComeReward() : Greeting("RZWelComeReward") {}

 private:
  void build() override {
    lay("Welcome Back", "Nice To See You Back!", {430, 100}, 35);
    present(key::WelComeScreenOpen, usable(welcomeGifts()), "WelCome Back Rewards");
  }
};

const ListPopup<RZWelComeReward> listed{screens::WelcomeReward};

}  // namespace
