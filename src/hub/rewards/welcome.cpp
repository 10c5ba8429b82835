#include "core/goods/playtime.h"
#include "core/goods/timers.h"
#include "core/tags.h"
#include "hub/keys.h"
#include "hub/rewards/greeting.h"

namespace {

constexpr int day = 86400;

// Better from day to day in the first week, and the best of it for who comes back later.
Gifts welcomeGifts() {
  const int low = getEventRDINFTimeABLowValue(), middle = getEventRDINFTimeABMidValue(),
            high = getEventRDINFTimeABMaxValue();
  const double time = key::User7DayOver ? 8 * day : getSavedTimeCommon(slot::FirstStart);
  if (time > 7 * day) return {{11, 60}, {23, high}, {22, high}, {25, high}, {9, 1}};
  if (time > 6 * day) return {{8, 1}, {22, high}, {25, high}};
  if (time > 5 * day) return {{23, middle}, {22, middle}, {25, middle}};
  if (time > 4 * day) return {{9, 1}, {23, middle}, {25, middle}};
  if (time > 3 * day) return {{25, middle}};
  if (time > 2 * day) return {{22, low}, {25, low}, {23, low}};
  return {{22, low}, {25, low}};
}

class RZWelComeReward : public Greeting {
 public:
  RZWelComeReward() : Greeting("RZWelComeReward") {}

 private:
  void build() override {
    lay("Welcome Back", "Nice To See You Back!", {430, 100}, 35);
    present(key::WelComeScreenOpen, welcomeGifts(), "WelCome Back Rewards");
  }
};

const ListPopup<RZWelComeReward> listed{screens::WelcomeReward};

}  // namespace
