/*
 * Checks when events are open, whether they run, and how they are named and unlocked. Opening days
 * depend on the calendar, so goTo freezes the clock at a chosen date before each question. Whether
 * an event runs depends on its switch and, for some, on a timer or another condition, which the
 * tests set up step by step. The last test reads names, icons and unlock texts, including the
 * answers for unknown numbers.
 */
#include "core/events.h"

#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "engine/clock.h"
#include "tests/game.h"

namespace {

struct EventsTest : GameTest {
  // Takes the date as people write it, while std::tm counts years from 1900 and months from 0.
  // Noon keeps clear of both midnights.
  void goTo(int year, int month, int day) {
    std::tm date{};
    date.tm_year = year - 1900;
    date.tm_mon = month - 1;
    date.tm_mday = day;
    date.tm_hour = 12;
    // Lets mktime find out whether daylight saving applies; a fixed value could shift the time by
    // an hour.
    date.tm_isdst = -1;
    sysclock::freeze(double(std::mktime(&date)));
  }
};

TEST_F(EventsTest, OpenDaysFollowTheMonth) {
  struct Case {
    int event, year, month, day, opened;
  };
  // The last number is the day of the month on which the event opened, or -1 if it isn't open. It
  // may lie before the day asked: event 10 still answers 22 on 28 May and -1 on the 29th. The
  // cases sit at the ends of months and include a leap day.
  for (const Case& c : std::vector<Case>{{7, 2028, 2, 29, -1},
                                         {7, 2027, 3, 31, 1},
                                         {8, 2027, 4, 30, 30},
                                         {8, 2027, 3, 30, -1},
                                         {10, 2027, 5, 29, -1},
                                         {10, 2027, 5, 28, 22},
                                         {12, 2027, 1, 31, 15},
                                         {14, 2027, 4, 29, 29},
                                         {14, 2027, 3, 29, -1},
                                         {17, 2027, 3, 31, 30},
                                         {17, 2027, 4, 30, -1},
                                         {18, 2028, 2, 29, 29},
                                         {18, 2027, 4, 29, -1},
                                         {20, 2027, 6, 25, 25},
                                         {20, 2027, 6, 2, -1},
                                         {27, 2027, 6, 18, 17},
                                         {30, 2027, 6, 30, 30},
                                         {30, 2027, 7, 30, -1},
                                         {99, 2027, 6, 1, -1}}) {
    goTo(c.year, c.month, c.day);
    EXPECT_EQ(GetEventOpenDay(c.event), c.opened) << c.event << " on " << c.day << "/" << c.month;
  }
}

TEST_F(EventsTest, AnEventRunsWhileItsSwitchAndItsTimerSaySo) {
  setEventActive(3, false);
  EXPECT_TRUE(isEventDisable(3));
  for (const int event : {1, 4, 5, 19}) setEventActive(event, true);
  EXPECT_TRUE(isEventActive(4, true));
  EXPECT_FALSE(isEventActive(5, true));  // no mini game is waiting
  // With false the switch alone decides. With true event 1 also needs its timer, so it becomes
  // active only after the timers below are started.
  EXPECT_TRUE(isEventActive(1, false));
  EXPECT_FALSE(isEventActive(1, true));
  SaveTimeCommon(7);
  SaveTimeCommon(26);
  EXPECT_TRUE(isEventActive(1, true));
  EXPECT_TRUE(isEventActive(19, true));
  // Event 21 was never switched on here, and the running timers don't make up for that.
  EXPECT_FALSE(isEventActive(21, true));
}

TEST_F(EventsTest, NamesAndIconsOfOrdinaryAndOddEvents) {
  key::CoinHuntWhichDay = 6;
  EXPECT_EQ(GetEventName(24), "Night Shift Day");
  // Event 24 takes its name from the day, and -1 gives the general name instead.
  key::CoinHuntWhichDay = -1;
  EXPECT_EQ(GetEventName(24), "Play Time Reward");
  EXPECT_EQ(GetEventName(501), "Key Collect");
  EXPECT_EQ(GetEventIconImage(1), "AllEventListScroll_IconSDish.png");
  EXPECT_EQ(GetEventIconAniName(22), "CCE_CardBTNIcon.png");
  EXPECT_EQ(GetEventIconAniName(29), "");
  EXPECT_EQ(GetEventIconAniName(35), "Daily Reward Icon");
  EXPECT_EQ(GetDisableEventIconImage(999), "AllEventListScroll_DisIconSDish.png");
  // Event 29 unlocks with the very last key and truck, so these follow the size of the game rather
  // than a fixed number.
  EXPECT_EQ(GetEventUnlockLevelNum(29), getTotalKeys());
  EXPECT_EQ(GetEventUnlockTruckNum(29), TruckCount);
  EXPECT_EQ(GetDisableEventUnlockTruckMSG(11), "Unlock at 41 Level and Sign In Required");
  EXPECT_EQ(GetDisableEventUnlockTruckMSG(28), "Unlock at 225 Level after 20 minutes of continue playing!");
  EXPECT_EQ(GetDisableEventUnlockTruckMSG(22), "Unlock at 100000 Level");
}

}  // namespace
