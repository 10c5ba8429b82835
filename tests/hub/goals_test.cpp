/*
 * Tests the goals of the hub and what a new day does to them: achievements in stages, daily tasks
 * with their chest, exercises, welcome rewards, days in a row and reminders. The fixture sets the
 * clock to a date and runs the routine of the day, which decides by the date and by whether the
 * device's clock can be relied on. Progress is then added directly, and rewards are claimed by a
 * call or through the popups. Much of it is saved, so the cases within a test build on each other
 * unless the game is reset.
 */
#include <ctime>
#include <map>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/label.h"
#include "events/kit/doors.h"
#include "hub/goals/achievements.h"
#include "hub/goals/daily_tasks.h"
#include "hub/goals/new_day.h"
#include "hub/services.h"
#include "hub/shop/daily_rewards.h"
#include "tests/hub/hub_test.h"

namespace {

class DailyGoalsTest : public HubTest {
 protected:
  void SetUp() override {
    HubTest::SetUp();
    reach(10);
    startOn(1, 1);
    AddAchivmentTarget();
    enter();
  }
  // Sets the clock before the two calls that follow, since both depend on the time. The year is
  // 2026, as tm counts from 1900, and months count from 0. With -1 mktime finds out by itself
  // whether summer time applies in the present zone.
  void startOn(int month, int day, int hour = 12) {  // the game
    std::tm date{};
    date.tm_year = 126;
    date.tm_mon = month - 1;
    date.tm_mday = day;
    date.tm_hour = hour;
    date.tm_isdst = -1;
    sysclock::freeze(double(std::mktime(&date)));
    setGamePlayStarTime();
    CreateNewDailyChallange();
  }
  void finishTasks() {
    // Far more than a task asks for, and for each kind, so it doesn't matter which tasks were
    // drawn.
    for (int kind = 0; kind < 8; ++kind) incDailyChallangeValue(kind, 10000);
  }
  // Draws new tasks up to thirty times and replaces the current ones by that. False means that the
  // title didn't turn up in any of these draws.
  static bool isEverAsked(std::string_view title) {  // on thirty days
    for (int day = 0; day < 30; ++day) {
      beginDailyTasks();
      for (int slot = 0; slot < DailyTaskSlots; ++slot)
        if (dailyTaskIn(slot).task.title == title) return true;
    }
    return false;
  }
};

// ---- achievements

TEST_F(DailyGoalsTest, AStageCountsUntilItsTargetAndPassesOnTheRest) {
  constexpr int combos = 3, burntNothing = 17;
  // A rest of -1 means that the target isn't reached: 99 of 100 can't be claimed. With 130 the
  // stage takes its 100 and passes 30 on to the next, while the days in a row pass on all 8.
  const struct {
    int id, value, rest;
  } cases[] = {{combos, 99, -1}, {combos, 100, 0}, {combos, 130, 30}, {achievement::DaysInRow, 8, 8}};
  for (const auto& [id, value, rest] : cases) {
    setAchivmentValue(id, 0, value);
    EXPECT_EQ(isAchivmentAvailable(), rest < 0 ? -1 : id) << value;
    if (rest < 0) continue;
    claimAchivment(id);
    EXPECT_EQ(getRunningAchivment(id), 1);
    EXPECT_EQ(getAchivmentValue(id, 1), rest) << value;
    // Begins anew, for after a claim the stage 0 that the next case sets would no longer be the
    // running one.
    SetUp();
  }
  setAchivmentValue(burntNothing, 0, 10);
  EXPECT_EQ(isAchivmentAvailable(), burntNothing);
  setAchivmentValue(burntNothing, 0, 0);  // something burns before it is claimed
  EXPECT_EQ(isAchivmentAvailable(), -1);
}

TEST_F(DailyGoalsTest, AnAchievementPaysEachStageOnceAndAllBeginAnewAfterTheLast) {
  // Takes the others through their three stages and leaves out achievement 0, which is claimed in
  // the popup below.
  for (int id = 0; id < AchievementCount; ++id)
    for (int stage = 0; stage < (id ? 3 : 0); ++stage) {
      setAchivmentValue(id, stage, getAchivmentTarget(id, stage));
      claimAchivment(id);
    }
  // Enough for three stages at once, as each passes on its rest: 26500 less 1500 leaves 25000,
  // less 5000 leaves 20000, just the third target. The diamonds 2, 6 and 12 are totals, so the
  // stages pay 2, 4 and 6.
  setAchivmentValue(0, 0, 1500 + 5000 + 20000);
  panel().OpenPopup(screens::Achievements);
  run(1);
  for (const int diamonds : {2, 6, 12}) {
    EXPECT_TRUE(isEventExclamation(event::Achievements));
    play("press Claim\nrun 0.1");
    EXPECT_EQ(getDiamond(), diamonds);
    run(1);
  }
  EXPECT_EQ(isAchivmentAvailable(), -1);
  // With the last stage of the last achievement the whole round is over: no first stage counts as
  // claimed, and the popup shows 0 of 1500 again.
  for (int id = 0; id < AchievementCount; ++id) EXPECT_FALSE(isAchivmentClaimed(id, 0)) << id;
  EXPECT_TRUE(sees("0/1500"));
}

TEST_F(DailyGoalsTest, TheNearestAchievementsStandOnTop) {
  const auto titles = [&] {  // from the top
    panel().OpenPopup(screens::Achievements);
    // The height with its sign turned is the key, so the map's ascending order runs from the top
    // of the list to its bottom.
    std::map<float, std::string> found;
    // A std::function and not auto, because the function calls itself for the children.
    const std::function<void(const Node&)> look = [&](const Node& node) {
      for (int id = 0; id < 26; ++id)
        if (const auto* label = dynamic_cast<const Label*>(&node); label && label->text() == GetACHTitle(id))
          found[-node.worldPosition().y] = format("%d ", id);
      for (const Node* child : node.children()) look(*child);
    };
    run(1);
    look(*panel().child(screens::Achievements));
    std::string all;
    for (const auto& [y, id] : found) all += id;
    return all;
  };
  setAchivmentValue(2, 0, 5);
  // The nearest one changes places with the one on top and the others stay: 2 goes up, 0 takes the
  // third place.
  EXPECT_EQ(titles(), "2 1 0 3 4 5 6 7 8 9 10 11 12 13 14 15 16 17 18 19 20 21 22 23 24 25 ");
  setAchivmentValue(2, 0, 0);
  setAchivmentValue(5, 0, 15);
  for (int stage = 0; stage < 3; ++stage) claimAchivment(0);
  // Achievement 0 has no stage left and goes to the very end, 5 comes to the top, and 25 stands
  // where 5 was.
  EXPECT_EQ(titles(), "5 1 2 3 4 25 6 7 8 9 10 11 12 13 14 15 16 17 18 19 20 21 22 23 24 0 ");
}

TEST_F(DailyGoalsTest, HoursInARowAreCountedFromTheStartOfTheGame) {
  sysclock::advance(2 * 3600);
  // The same two hours count for nothing while the clock may have been set by hand, and count in
  // full once it is right.
  for (const bool rightClock : {false, true}) {
    device.IsDeviceTimeAuto = rightClock;
    activateEvents();
    EXPECT_EQ(isAchivmentAvailable(), rightClock ? achievement::HoursInRow : -1);
  }
}

// ---- daily tasks

TEST_F(DailyGoalsTest, EachTaskPaysOnceAndTheThirdOpensTheChest) {
  finishTasks();
  EXPECT_TRUE(isEventExclamation(event::DailyTasks));
  panel().OpenPopup(screens::DailyTasks);
  play("run 1\npress Claim\nrun 0.1");
  EXPECT_EQ(getCoin(), 100);
  // This press pays the second task but leaves the popup open, so Claim can be pressed for the
  // third one below.
  play("run 1\npress JQ1_RE_CMNClose1.png\nrun 1");  // takes what is left first
  EXPECT_EQ(getCoin(), 200);
  EXPECT_EQ(Get_INFHeartTimer(), 0);
  play("press Claim\nrun 0.1");
  EXPECT_EQ(getCoin(), 300);
  EXPECT_EQ(getAchivmentValue(achievement::DailyTasks, 0), 1);

  enter();  // the game was stopped there
  // The chest was earned with the third task but not opened. Entering the hub hands out its
  // contents, so they aren't lost with the popup.
  EXPECT_EQ(Get_INFHeartTimer(), 15);
  EXPECT_GT(infiniteBoosterLeft(booster::NoBurn), 0);
  CreateNewDailyChallange();
  EXPECT_FALSE(isEventExclamation(event::DailyTasks));
  panel().OpenPopup(screens::DailyTasks);
  play("run 1\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(panel().child(screens::DailyTasks));
  EXPECT_EQ(getCoin(), 300);
}

TEST_F(DailyGoalsTest, AGameThatRunsOnPastMidnightFindsTheNewDayInTheHub) {
  // The free spin is taken away first; if it is back afterwards, the routine of the new day has
  // run. On the map the frames have to notice the date, otherwise entering does.
  const auto nextDay = [this](bool onTheMap) {
    key::IsSpinAvailable = false;
    sysclock::advance(86400);
    onTheMap ? run(1) : enter();
    return key::IsSpinAvailable.get();
  };
  device.IsDeviceTimeAuto = false;  // any date can be set by hand
  EXPECT_FALSE(nextDay(false));
  device.IsDeviceTimeAuto = true;
  EXPECT_TRUE(nextDay(false));
  EXPECT_TRUE(nextDay(true));

  enter();
  panel().OpenPopup(screens::Shop, 2);  // what it offers stays until another one opens
  // An open shop puts the new day off. It begins when the next popup is opened, before that one
  // shows what it has.
  EXPECT_FALSE(nextDay(true));
  panel().OpenPopup(screens::SpinWheel);
  EXPECT_TRUE(key::IsSpinAvailable);
}

TEST_F(DailyGoalsTest, NewTasksComeWhenTheOldOnesArePaid) {
  finishTasks();
  // Three days pass, one of them with a restart, and the finished tasks wait for their payment
  // instead of being replaced.
  for (const bool restarted : {false, true, false}) {
    sysclock::advance(86400);
    if (restarted) CreateNewDailyChallange();
    enter();
    EXPECT_TRUE(isDailyChallangeComplete());
  }
  panel().OpenPopup(screens::DailyTasks);
  play("run 1\npress Claim\nrun 1\npress Claim\nrun 1\npress Claim\nrun 5\npress Tap To Claim\nrun 5");
  EXPECT_EQ(getCoin(), 300);
  EXPECT_EQ(Get_INFHeartTimer(), 15);
  // Once the three tasks and the chest are paid, the new tasks are there at once, without waiting
  // for another day, and they count from zero.
  EXPECT_EQ(getDailyChallangeValue(0), 0);
  EXPECT_TRUE(sees("Refresh"));
  EXPECT_FALSE(key::FirstTimeComplet(0));
}

TEST_F(DailyGoalsTest, NobodyIsAskedToBuyMoreUpgradesThanThereAre) {
  struct Case {
    int truck, upgrades;
    bool isAsked;
  };
  // Asked is just who still has enough to buy: one upgrade made on the second truck leaves some,
  // nine don't.
  for (const Case& c : {Case{1, 1, false}, {2, 9, false}, {2, 1, true}}) {  // the first truck's cost 4800 coins
    skipToLevel(c.truck, 10, 1, c.upgrades);
    current.RunningTruck = 1;  // as when the game starts
    EXPECT_EQ(isEverAsked("Shopaholic"), c.isAsked) << c.truck << ", " << c.upgrades;
  }
}

TEST_F(DailyGoalsTest, WhoHasNoLollipopsYetIsNotAskedToUseThem) {
  for (const int level : {2, 3}) {  // of the second truck: the 12th and the 13th
    skipToLevel(2, level, 1, 1);
    EXPECT_EQ(isEverAsked("Lollipop Lover"), level == 3);
    // The same border holds for exchanging a task: in the first slot there is another one to offer
    // from the 13th level on.
    EXPECT_EQ(isOtherTaskLeft(0), level == 3);
  }
}

TEST_F(DailyGoalsTest, AnotherTaskCostsDiamondsOnceADayThenAVideo) {
  INCDiamond(9);
  panel().OpenPopup(screens::DailyTasks);
  run(1);
  const auto task = [](int slot) { return std::string(dailyTaskIn(slot).task.words); };
  const std::string first = task(2), second = task(1);
  // The first exchange costs five of the nine diamonds. Four wouldn't pay for another, and the
  // second exchange waits for the video without touching them.
  play("press Refresh\nrun 0.35");
  EXPECT_EQ(getDiamond(), 4);
  EXPECT_NE(task(2), first);
  play("run 3\npress Refresh 2\nrun 2");
  EXPECT_EQ(task(1), second);
  store::set("DailyChallangeRefresh", true);  // the video was watched
  run(1);
  EXPECT_NE(task(1), second);
  EXPECT_TRUE(sees(task(1)));
  EXPECT_EQ(getDiamond(), 4);
  // A task that was exchanged must still belong to the slot it stands in.
  for (int slot = 0; slot < DailyTaskSlots; ++slot) EXPECT_EQ(dailyTaskIn(slot).task.slot, slot);
}

// ---- happiness

TEST_F(DailyGoalsTest, AnExercisePaysWhenItWasDone) {
  panel().OpenPopup(screens::HappinessGoals);
  // Closed after five seconds: the 40 that follow would be enough for an exercise, but pay
  // nothing.
  play("run 1\npress Ready\nrun 5\npress RZ1UI_Com_CloseNew.png\nrun 40");  // given up
  EXPECT_EQ(getCoin(), 0);
  // Totals, not payments: each finished exercise brings 100 coins, and these also count for the
  // daily task of kind 1.
  for (const int coins : {100, 200, 300}) {
    play("press Ready\nrun 33");
    EXPECT_EQ(getCoin(), coins);
  }
  EXPECT_FALSE(sees("Ready"));
  EXPECT_EQ(getDailyChallangeValue(1), 300);
}

// ---- the routine of a new day

TEST_F(DailyGoalsTest, ADayBeginsWithItsFirstStart) {
  // The cases follow each other on one saved game. The same date doesn't begin twice, and a wrong
  // clock begins nothing but doesn't use up the date either: 6 March begins as soon as the clock
  // is right. 6 April has the same day number as 6 March and still is a new day.
  const struct {
    int month, day;
    bool rightClock, begins;
  } cases[] = {{3, 5, true, true},   {3, 5, true, false}, {3, 6, false, false}, {3, 6, true, true},
               {4, 6, false, false}, {4, 6, true, true},  {4, 30, true, true},  {4, 30, true, false}};
  for (const auto& [month, day, rightClock, begins] : cases) {
    device.IsDeviceTimeAuto = rightClock;
    // A little progress and no spin, so that a day that begins can be told from one that doesn't
    // by both.
    incDailyChallangeValue(0, 1);
    key::IsSpinAvailable = false;
    startOn(month, day);
    EXPECT_EQ(key::IsSpinAvailable, begins) << month << " " << day;
    EXPECT_EQ(getDailyChallangeValue(0) == 0, begins) << month << " " << day;
  }
}

TEST_F(DailyGoalsTest, ReturningPlayersAreWelcome) {
  EXPECT_FALSE(key::WelComeScreenOpen);  // on the first day nobody returns
  // The 9th and the 22nd come seven days after the start before them and bring a welcome, the 15th
  // comes after five and doesn't. The welcome of the 22nd isn't taken, so it is still waiting on
  // the 23rd; the 24th has none.
  const struct {
    int day;
    bool welcome, taken = true;
  } cases[] = {{2, true}, {9, true}, {10, false}, {15, false}, {22, true, false}, {23, true}, {24, false}};
  for (const auto& [day, welcome, taken] : cases) {
    startOn(1, day);
    EXPECT_EQ(key::WelComeScreenOpen && key::WeeklyReward, welcome) << day;
    if (taken) key::WelComeScreenOpen = false;
  }
}

TEST_F(DailyGoalsTest, AGameThatIsNeverClosedWelcomesForAWeekToo) {
  for (int day = 2; day <= 12; ++day) {
    sysclock::advance(86400);
    // Cleared every day, so a true below was set on that day. The days 2 to 8 make seven, then it
    // stops.
    key::WeeklyReward = false;
    followTheDay();
    EXPECT_EQ(key::WeeklyReward, day <= 8) << day;
  }
}

// Summer time ends on 5 April in Norfolk, and begins on 29 March in Berlin. In Cairo 24 April begins at one o'clock.
TEST_F(DailyGoalsTest, DaysInARowAreThoseOfTheCalendar) {
  struct Visit {
    const char* zone;
    int month, day, hour;
  };
  constexpr const char *berlin = "Europe/Berlin", *cairo = "Africa/Cairo", *norfolk = "Pacific/Norfolk",
                       *sydney = "Australia/Sydney", *west = "America/Los_Angeles", *east = "America/New_York";
  // A date counts, not the hours between visits: 23 o'clock and midnight are two days. A date left
  // out starts again at 1, unless it was lost in flight. From 21 o'clock on 2 February in Los
  // Angeles to 7 o'clock on the 4th in Sydney only 15 hours pass, so the row goes on; a day later
  // it is broken.
  const struct {
    std::vector<Visit> visits;
    int inRow;
  } cases[] = {
      {{{berlin, 2, 2, 12}, {berlin, 2, 2, 23}, {berlin, 2, 3, 0}, {berlin, 2, 4, 23}}, 3},
      {{{berlin, 2, 2, 12}, {berlin, 2, 3, 12}, {berlin, 2, 5, 0}}, 1},
      {{{berlin, 2, 2, 12}, {berlin, 3, 2, 12}}, 1},
      {{{norfolk, 4, 4, 0}, {norfolk, 4, 5, 0}, {norfolk, 4, 6, 23}}, 3},
      {{{berlin, 3, 28, 12}, {berlin, 3, 30, 0}}, 1},
      {{{cairo, 4, 23, 12}, {cairo, 4, 24, 8}, {cairo, 4, 24, 9}, {cairo, 4, 25, 12}}, 3},
      {{{berlin, 2, 2, 8}, {west, 2, 3, 20}, {berlin, 2, 4, 23}}, 3},
      {{{east, 2, 2, 1}, {west, 2, 1, 23}, {west, 2, 2, 12}, {west, 2, 3, 12}}, 2},  // 2 February comes twice
      {{{west, 2, 2, 21}, {sydney, 2, 4, 7}, {sydney, 2, 5, 7}}, 3},                 // the 3rd passes in flight
      {{{west, 2, 2, 21}, {sydney, 2, 5, 7}}, 1},
      {{{sydney, 2, 2, 9}, {west, 2, 2, 7}, {west, 2, 3, 7}}, 2},
  };
  for (const auto& [visits, inRow] : cases) {
    // Forgets the targets of the achievements as well, so they are added again before the first
    // visit.
    freshGame();
    AddAchivmentTarget();
    for (const auto& [zone, month, day, hour] : visits) {
      // Before startOn(), which turns the date and hour into a time by the zone that holds then.
      travelTo(zone);
      startOn(month, day, hour);
      if (isDailyRewardWaiting()) takeDailyReward();
    }
    const Visit& last = visits.back();
    EXPECT_EQ(key::CurrentAccessDay, inRow) << last.zone << " " << last.month << "/" << last.day;
    // The first day is not yet one in a row, so the achievement stays one behind the day that is
    // reached.
    EXPECT_EQ(getAchivmentValue(achievement::DaysInRow, 0), inRow - 1) << last.zone << " " << last.month;
  }
}

TEST_F(DailyGoalsTest, OneReminderADay) {
  key::Setting_NotificationEnable = true;
  const std::pair<int, const char*> cases[] = {{2, "Welcome Reward"}, {12, "Welcome Reward"}, {13, "Free Spin"}};
  for (const auto& [day, title] : cases) {
    // Drops the calls of earlier starts, so the one call counted below was made by this start.
    host::reset();
    startOn(1, day);
    const auto calls = host::calls("SetNotificationDetails");
    ASSERT_EQ(calls.size(), 1u);
    EXPECT_EQ(calls[0].arguments[0], title) << day;
  }
}

}  // namespace
