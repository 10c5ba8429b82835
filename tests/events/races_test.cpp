#include "events/races/day_race.h"

#include "core/boosters.h"
#include "core/screens.h"
#include "core/timers.h"
#include "events/kit/run.h"
#include "tests/events/event_test.h"

namespace {

constexpr int day = 24 * 3600, hour = 3600;

class RacesTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(130);
    goTo(3);
  }
};

TEST_F(RacesTest, RunsFromMidnightToMidnight) {
  goTo(2, 23);
  activateEvents();
  EXPECT_FALSE(isRunning(event::LikeFever));
  sysclock::advance(2 * hour);
  activateEvents();
  EXPECT_TRUE(isRunning(event::LikeFever));
  EXPECT_EQ(timeLeft(eventSlot(event::LikeFever), secondsOf(event::LikeFever)), 23 * hour);
  likeFever.add(5);
  sysclock::advance(22 * hour);
  activateEvents();
  EXPECT_EQ(likeFever.score(), 5);  // the same run
  sysclock::advance(2 * hour);
  EXPECT_FALSE(isRunning(event::LikeFever));
  activateEvents();  // on the 4th
  EXPECT_FALSE(isRunning(event::LikeFever));
  goTo(5, 10);
  activateEvents();
  EXPECT_TRUE(isRunning(event::LikeFever));
  EXPECT_EQ(likeFever.score(), 0);
}

TEST_F(RacesTest, AWrongDateForAMomentLeavesTheRaceAsItWas) {
  activateEvents();
  sysclock::advance(2 * hour);
  const std::vector<Racer> before = likeFever.racers();
  EXPECT_GT(before[0].score, 0);
  const int left = timeLeft(eventSlot(event::LikeFever), day);
  for (const double wrong : {20.0 * day, -20.0 * day}) {
    sysclock::advance(wrong);
    SaveTimeCommon(slot::Background);
    sysclock::advance(-wrong);
    EXPECT_EQ(timeLeft(eventSlot(event::LikeFever), day), left);
    EXPECT_EQ(likeFever.racers()[0].score, before[0].score);
  }
}

TEST_F(RacesTest, TheFirstPlaceIsPaidOnceAndOnlyAfterTheEnd) {
  activateEvents();
  likeFever.add(100000);
  EXPECT_EQ(likeFever.place(), 1);
  EXPECT_FALSE(isEventExclamation(event::LikeFever));
  goTo(4, 1);
  EXPECT_TRUE(isEventExclamation(event::LikeFever));
  enter();
  panel().OpenPopup(screens::LikeFever);
  const int boosters = Common::getBoosterCount(booster::MagicServe);
  play("run 1\npress Claim\nrun 0.25");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), boosters + 1);
  EXPECT_EQ(likeFever.prize(), nullptr);
  EXPECT_EQ(popupOf(event::LikeFever), 0);
  panel().OpenPopup(screens::LikeFever);
  run(1);
  EXPECT_FALSE(sees("Claim"));
}

TEST_F(RacesTest, JoiningLeadsToTheTable) {
  activateEvents();
  EXPECT_EQ(popupOf(event::LikeFever), screens::LikeFeverStart);
  enter();
  panel().OpenPopup(popupOf(event::LikeFever));
  play("run 1\npress Start\nrun 0.3\npress Start\nrun 3");
  EXPECT_NE(panel().child(screens::LikeFever), nullptr);
  EXPECT_TRUE(getTimerStatus(slot::InfiniteLives));
  EXPECT_EQ(popupOf(event::LikeFever), screens::LikeFever);
}

TEST(Ranks, FollowTheScores) {
  std::vector<Racer> racers{{"me", 5}, {"", 5, 1}, {"", 7, 2}};
  rank(racers);
  EXPECT_EQ(racers[0].rival, 2);
  EXPECT_EQ(placeOf(racers, "me"), 3);
  EXPECT_EQ(placeOf(racers, ""), 0);
}

}  // namespace
