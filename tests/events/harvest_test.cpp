/*
 * Checks the dish harvest, and at the end the older cooking harvest, from the dishes of a level to
 * the prizes on the map. Dishes told to the events are only held until scoreEvents() books them
 * for a won level; activateEvents(), which also stands for the return to the map, drops what was
 * not booked. Tests that are not about levels skip this path and book points with
 * dishHarvest::add(). The steps are then paid by the popup, which a test opens itself or finds
 * opened.
 */
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "events/kit/run.h"
#include "events/list/asleep.h"
#include "events/services.h"
#include "events/targets/dish_harvest.h"
#include "play/level/stake.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

class HarvestTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(30);
    goTo(3);
  }
  void serve(int dishes) {
    for (int i = 0; i < dishes; ++i) tellEvents(&EventDoor::dish);
  }
};

TEST_F(HarvestTest, OnlyTheDishesOfWonLevelsCount) {
  activateEvents();
  serve(50);
  activateEvents();  // back on the map without having won
  serve(75);
  // The first step needs 80. Had the 50 dishes of the lost level stayed, there would be 125 and
  // the stake would be reached.
  EXPECT_FALSE(doorOf(event::DishHarvest).stake().reached());
  scoreEvents({});
  EXPECT_EQ(dishHarvest::progress().score, 75);
  goTo(8);
  activateEvents();
  EXPECT_FALSE(isEventOn(event::DishHarvest));
  goTo(15);
  activateEvents();
  // The 15th belongs to a new run, which starts from nothing.
  EXPECT_EQ(dishHarvest::progress().score, 0);
}

TEST_F(HarvestTest, WhoGivesUpIsToldHowFarTheStepHasCome) {
  activateEvents();
  dishHarvest::add(75);
  serve(6);
  screen->add<StakePanel>(0, -1, StakePanel::Reward);
  // 75 booked dishes and 6 from this level, which would be lost with it.
  EXPECT_TRUE(sees("81/80"));
  EXPECT_TRUE(doorOf(event::DishHarvest).stake().reached());
  // Now 80 are booked, so the step is reached without this level and giving up no longer puts it
  // at stake.
  dishHarvest::add(5);  // with the next level the step's prize is his
  EXPECT_FALSE(doorOf(event::DishHarvest).stake().reached());
}

TEST_F(HarvestTest, AReachedStepOpensByItselfAfterTheLevel) {
  // The second round goes on from the first: 79 dishes leave the popup closed, one more fills the
  // step and opens it.
  for (const int dishes : {79, 1}) {
    enter();
    serve(dishes);
    scoreEvents({});
    enter();
    run(1);
    EXPECT_TRUE(sees(dishes == 1 ? "80/80" : "79/80"));
    EXPECT_EQ(panel().child(screens::DishHarvest) != nullptr, dishes == 1);
  }
}

TEST_F(HarvestTest, AQuickPlayerSeesHisReachedStepToo) {
  enter();
  serve(80);
  scoreEvents({});
  director::scene()->removeChildren();
  map = director::scene()->add<EmptyMap>();
  // Presses play soon after the map has come up; the popup of the reached step must still get its
  // turn.
  play("run 1.2\npress TLV_PlayBTN.png\nrun 2");
  EXPECT_TRUE(panel().child(screens::DishHarvest));
}

TEST_F(HarvestTest, TheBarShowsTheNewSumOnce) {
  int sum = 0;
  for (const auto& [tour, video] : {std::pair{false, false}, {true, false}, {false, true}}) {  // nothing flies then
    enter();
    serve(10);
    scoreEvents({});
    director::scene()->removeChildren();
    map = director::scene()->add<EmptyMap>();
    key::IsAdDisplayed = video;
    std::vector<std::string> shown;
    // Two seconds, frame by frame. A text is noted only when it differs from the last one noted,
    // so a bar that jumped back to the old sum would add a third entry.
    for (int frame = 0; frame < 120; ++frame) {
      hints.isHintAvailable = tour;
      run(1 / 60.0f);
      for (const int each : {sum, sum + 10})
        if (const std::string now = format("%d/80", each); sees(now) && (shown.empty() || shown.back() != now))
          shown.push_back(now);
    }
    EXPECT_EQ(shown, (std::vector{format("%d/80", sum), format("%d/80", sum + 10)}));
    sum += 10;
  }
}

TEST_F(HarvestTest, AReachedStepIsStillPaidAfterTheEnd) {
  activateEvents();
  dishHarvest::started = true;
  dishHarvest::add(80);
  // The run is over by now, but its button has to stay as long as the step is unpaid.
  goTo(9);
  enter();
  play("press DHE_LSBackPart.png\nrun 5");
  EXPECT_EQ(dishHarvest::step(), 2);
  play("press JQ1_RE_CMNClose1.png\nrun 1");  // takes the bonus first
  enter();
  EXPECT_FALSE(sees("DHE_LSBackPart.png"));
}

TEST_F(HarvestTest, EachReachedStepIsPaidOnceOnEveryTrack) {
  activateEvents();
  // 80 fill the first step and 133 the second, which leaves 7 for the third.
  dishHarvest::add(80 + 133 + 7);
  enter();
  panel().OpenPopup(screens::DishHarvest);
  const int magic = Common::getBoosterCount(booster::MagicServe);
  run(8);
  EXPECT_EQ(dishHarvest::step(), 3);
  EXPECT_EQ(dishHarvest::progress().score, 7);
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), magic + 1);
  EXPECT_TRUE(getTimerStatus(slot::InfiniteInstaCook));

  const int diamonds = getDiamond();
  play("press Diamond\nrun 2");
  EXPECT_EQ(getDiamond(), diamonds + 100);
  // Opened again, the popup must not pay the same diamonds a second time.
  panel().OpenPopup(screens::DishHarvest);
  play("run 1\npress Diamond\nrun 3");
  EXPECT_EQ(getDiamond(), diamonds + 100);
}

TEST_F(HarvestTest, TheLastStepBringsTheGrandPrizeAtOnce) {
  activateEvents();
  // The last step: the 14266 points below fill it, and step 26 then means that none is left, for
  // which the target is -1.
  store::set("DHEvent_ReachLevel", 25);
  dishHarvest::add(14266);
  enter();
  panel().OpenPopup(screens::DishHarvest);
  const int coins = getCoin();
  run(1.5f);
  EXPECT_EQ(getCoin(), coins + 100 + 1000);
  EXPECT_EQ(dishHarvest::step(), 26);
  EXPECT_EQ(CHEvent_getLevelWiseWhichTarget(), -1);
}

TEST_F(HarvestTest, TheOlderHarvestCountsWhatItsStepAsksFor) {
  setEventActive(event::CookingHarvest, true);
  SaveTimeCommon(eventSlot(event::CookingHarvest));
  store::set("CHEvent_ReachLevel", 4);  // combos of three
  serve(10);
  // Only the two combos of exactly three count; the four and the ten dishes do not.
  for (const int combo : {3, 3, 4}) tellEvents(&EventDoor::combo, combo, 20);
  scoreEvents({});
  EXPECT_EQ(doorOf(event::CookingHarvest).progress().score, 2);

  asleep.erase(event::CookingHarvest);
  key::Setting_HintEnable = false;
  store::set("CHEvent_DishesCount", 200);
  for (int visit = 0; visit < 3; ++visit) {  // other things may come first
    enter();
    panel().autoOpenPopup();
    run(1);
  }
  EXPECT_EQ(store::getInt("CHEvent_ReachLevel"), 5);  // a full step is paid by itself
}

}  // namespace
