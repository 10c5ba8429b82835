/*
 * Puts hand-made doors in place of those of real events and plays short levels to see what a level
 * asks of a door and tells it. Both tests turn their events on before they open the level, then
 * let it run and check counters, a badge or a booster. The callbacks of the first test hold its
 * counters by reference, so they count straight into them and the badge shows the current number.
 */
#include <utility>

#include "events/kit/doors.h"

#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "tests/play/level_test.h"

namespace {

// What a level asks and tells an event that is on.
class DoorsTest : public LevelTest {
 protected:
  void turnOn(EventDoor door) {
    setEventActive(door.event, true);
    SaveTimeCommon(eventSlot(door.event));
    replaceEvent(std::move(door));
  }
};

TEST_F(DoorsTest, MarkedCustomersCountForTheirEventAlone) {
  int flowers = 0, others = 0;
  turnOn({.event = event::Tree,
          .marks = [] { return CustomerMarks{{"BPE_FlowerScore.png"}}; },
          .customer = [&](const ServedCustomer& served) { flowers += served.mark == 0; },
          .badge =
              [&] {
                return LevelBadge{"BPE_FlowerScore.png", flowers};
              }});
  // One served customer is told to both events: the owner of the mark gets its index, 0, the other
  // one a negative number.
  turnOn({.event = event::FoodRush, .customer = [&](const ServedCustomer& served) { others += served.mark < 0; }});
  plan.FCustSpawn = plan.NextCustTime = 1;
  open({GoalCoins, LimitCustomers}, {1000, 50}, {{501}, {501}});  // so few that both carry one
  ASSERT_TRUE(runUntil([this] { return kitchen->serve(501); }));
  run(0.2f);
  EXPECT_EQ(flowers, 1);
  EXPECT_EQ(others, 1);
  EXPECT_TRUE(sees("1"));
}

TEST_F(DoorsTest, GivenBoostersActForSomeSeconds) {
  turnOn({.event = event::BoosterRush, .boosters = [] { return std::vector{int(booster::NoBurn)}; }});
  glv.enableBooster(booster::NoBurn);
  open({GoalCoins, LimitCustomers}, {1000, 50}, {{501}});
  run(10);
  EXPECT_TRUE(glv.isBoosterEnable(booster::NoBurn));
  run(120);
  EXPECT_FALSE(glv.isBoosterEnable(booster::NoBurn));
}

}  // namespace
