/*
 * Tests the races that last a day and the weekly rush of bonus levels, on a clock that is moved by
 * hand. A test goes to a date, calls activateEvents() to let runs begin or end, scores through
 * add() or scoreEvents(), and then reads place, racers and prize. The rush also depends on the
 * records in `online`, which the tests write with meet(). Many checks are about what must stay
 * when the clock jumps, the game restarts or the records of others change.
 */
#include "events/races/day_race.h"

#include <algorithm>
#include <utility>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/progress/keys_of_trucks.h"
#include "core/tags.h"
#include "engine/format.h"
#include "events/kit/run.h"
#include "events/races/dirozer_rush.h"
#include "events/services.h"
#include "play/level/win.h"
#include "save/records.h"
#include "tests/events/event_test.h"

namespace {

constexpr int day = 24 * 3600, hour = 3600;

class RacesTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(130);
    // The like fever runs on the 3rd and the 5th but not on the 2nd or the 4th, so
    // activateEvents() is enough to begin it here.
    goTo(3);
  }
};

TEST_F(RacesTest, RunsFromMidnightToMidnight) {
  goTo(2, 23);
  activateEvents();
  EXPECT_FALSE(isRunning(event::LikeFever));
  // Now it is 1:00 on the 3rd. The 23 hours left below show that the run counts from midnight and
  // not from the first activation.
  sysclock::advance(2 * hour);
  activateEvents();
  EXPECT_TRUE(isRunning(event::LikeFever));
  EXPECT_EQ(timeLeft(eventSlot(event::LikeFever), secondsOf(event::LikeFever)), 23 * hour);
  likeFever.add(5);
  sysclock::advance(22 * hour);
  activateEvents();
  EXPECT_EQ(likeFever.score(), 5);  // the same run
  // 1:00 on the 4th: the run is over by the clock alone, before activateEvents() is called.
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
  // Gives the rivals time to score, so that there is something to lose.
  sysclock::advance(2 * hour);
  const std::vector<Racer> before = likeFever.racers();
  EXPECT_GT(before[0].score, 0);
  const int left = timeLeft(eventSlot(event::LikeFever), day);
  for (const double wrong : {20.0 * day, -20.0 * day}) {
    sysclock::advance(wrong);
    // Saved while the date is wrong, so a false time stands in the background slot when the clock
    // goes back.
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
  // An hour after the end. Until then even the first place gives no sign of a prize.
  goTo(4, 1);
  EXPECT_TRUE(isEventExclamation(event::LikeFever));
  enter();
  panel().OpenPopup(screens::LikeFever);
  const int boosters = Common::getBoosterCount(booster::MagicServe);
  // A quarter of a second after the press the booster is already booked, so leaving during the
  // animation loses nothing.
  play("run 1\npress Claim\nrun 0.25");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), boosters + 1);
  EXPECT_EQ(likeFever.prize(), nullptr);
  EXPECT_EQ(popupOf(event::LikeFever), 0);
  // Playing the rest of the popup to its end must not pay a second time.
  play("run 4\npress Tap To Claim\nrun 5\npress Claimed\nrun 1");
  EXPECT_EQ(Common::getBoosterCount(booster::MagicServe), boosters + 1);
  panel().OpenPopup(screens::LikeFever);
  run(1);
  EXPECT_FALSE(sees("Claim"));
}

TEST_F(RacesTest, TheRivalsRaceWithThePlayer) {
  const auto rivals = [](const DayRace& race) {
    std::string all;
    // Starts at 1, as racer 0 is the player.
    for (int rival = 1; rival < race.rivals.count; ++rival) all += format("%d ", race.rivals.score(rival));
    return all;
  };
  goTo(4, 10);
  activateEvents();
  sysclock::advance(5 * hour);
  // Five hours of the race have gone by, yet the rivals stand at 0: they start with the player.
  carRace.join();
  EXPECT_EQ(rivals(carRace), "0 0 0 0 ");

  goTo(5, 23);
  activateEvents();
  likeFever.join();
  // Joined at 23:00, so this hour leads to the end of the race. The scores reached then must not
  // grow in the hour after it.
  sysclock::advance(hour);
  const std::string end = rivals(likeFever);
  EXPECT_NE(end, "0 0 0 0 ");
  sysclock::advance(hour);
  activateEvents();
  EXPECT_EQ(rivals(likeFever), end);
}

TEST_F(RacesTest, JoiningLeadsToTheTable) {
  activateEvents();
  EXPECT_EQ(popupOf(event::LikeFever), screens::LikeFeverStart);
  enter();
  panel().OpenPopup(popupOf(event::LikeFever));
  // Start is pressed twice within 0.3 seconds, and the popup must still lead to the table.
  play("run 1\npress Start\nrun 0.3\npress Start\nrun 3");
  EXPECT_NE(panel().child(screens::LikeFever), nullptr);
  EXPECT_TRUE(getTimerStatus(slot::InfiniteLives));
  EXPECT_EQ(popupOf(event::LikeFever), screens::LikeFever);
}

// ---- the car race: five racers, 15 levels

void setPaces(const std::vector<int>& secondsOfLevels) {  // of rivals 1 and up
  // Index 0 belongs to rival 1, as the player has no pace of his own.
  for (size_t i = 0; i < secondsOfLevels.size(); ++i)
    store::set(format("CRBotPlayer%zu_LevelSecond", i + 1), secondsOfLevels[i]);
}

// Tells all events of the win and not one race alone, so it scores only where a run is on and
// joined.
void winLevel(bool key = false) {
  Win win;
  win.key = key;
  scoreEvents(win);
}

class CarRaceTest : public RacesTest {
 protected:
  void SetUp() override {
    RacesTest::SetUp();
    goTo(4, 10);
    activateEvents();
    carRace.join();
    // Set after join(), so that these paces replace whatever joining has stored. For 15 levels the
    // first rival needs 1500 seconds, the second 2250 and the last two 4500.
    setPaces({100, 150, 300, 300});
  }
  // One digit for each racer, the leader first. The player's own `rival` may be below 0 and is
  // shown as 0.
  std::string order() const {  // of the player, 0, and his rivals
    std::string all;
    for (const Racer& racer : carRace.racers()) all += std::to_string(std::max(racer.rival, 0));
    return all;
  }
};

TEST_F(CarRaceTest, WhoHasArrivedKeepsHisPlace) {
  EXPECT_EQ(order(), "01234");
  sysclock::advance(1500);
  EXPECT_EQ(order(), "12340");  // 15, 10, 5, 5
  // 14 levels beat the 10 of rival 2 but not the 15 of rival 1. There is no prize before the
  // player has arrived himself.
  for (int level = 0; level < 14; ++level) winLevel();
  EXPECT_EQ(order(), "10234");
  EXPECT_EQ(carRace.prize(), nullptr);
  winLevel();
  EXPECT_EQ(carRace.prize(), &carRace.prizes[1]);
  for (int level = 0; level < 5; ++level) winLevel();  // more than the first one
  EXPECT_EQ(order(), "10234");
  // 21600 seconds are more than the 4500 of the slowest, so all have arrived and the order must
  // hold.
  sysclock::advance(6 * hour);
  EXPECT_EQ(order(), "10234");
}

TEST_F(CarRaceTest, PaysOnceAndThenTheNextOneBegins) {
  for (int level = 0; level < 15; ++level) winLevel();
  sysclock::advance(3 * hour);  // all have arrived, but the prize is still there
  enter();
  panel().OpenPopup(screens::CarRace);
  const int candies = Common::getBoosterCount(booster::Candy);
  play("run 1\npress Claim\nrun 2\npress Tap To Claim\nrun 0.1");
  EXPECT_EQ(Common::getBoosterCount(booster::Candy), candies + 1);
  EXPECT_EQ(carRace.prize(), nullptr);
  EXPECT_EQ(store::getInt("UserWinCREventCounter"), 1);
  // The race that was paid stays joined for now, although its prize is gone.
  EXPECT_TRUE(carRace.joined());

  // After one more win and a look at the popup the old race is put away, and the start screen
  // comes next.
  winLevel();
  panel().OpenPopup(screens::CarRace);
  run(1);
  EXPECT_FALSE(sees("Claim"));
  EXPECT_FALSE(carRace.joined());
  EXPECT_EQ(popupOf(event::CarRace), screens::CarRaceStart);
}

TEST_F(RacesTest, TheKeyLeagueCountsKeys) {
  goTo(6, 10);
  activateEvents();
  winLevel(true);
  EXPECT_EQ(keyLeague.score(), 0);  // not joined
  keyLeague.join();
  winLevel(true);
  winLevel(false);
  EXPECT_EQ(keyLeague.score(), 1);
}

// ---- the week of bonus levels, for who has all keys

class RushTest : public RacesTest {
 protected:
  void SetUp() override {
    RacesTest::SetUp();
    // Trucks count from 1 and the array from 0.
    for (const int truck : TruckSequence) finish(truck, truckLevels[size_t(truck) - 1]);
    bonusLevel.IsBonusLevelEnable = true;
    goTo(3, 10);  // a Wednesday
    signIn();
    // The player's own record has to be there before activateEvents() looks at the week.
    meet("me01", 0, 0);
    activateEvents();
  }
  void meet(const std::string& user, int group, int score, int weeksAgo = 0) {
    // Counts back from now, so it gives Sunday 0:00 only while the clock stands at Wednesday
    // 10:00, as after SetUp or whole weeks later. Once a test has gone on by 7 days, `weeksAgo` 1
    // means the week it began in.
    const int sunday = int(sysclock::seconds()) - 3 * day - 10 * hour;
    online.LBUserDetailsNew[user] = {{"ID", user},
                                     {"ReachLevel", std::to_string(getTotalKeys())},
                                     {"BonusLvlGrp", std::to_string(group)},
                                     {"BonusLvlScore", std::to_string(score)},
                                     {"BonusLvlStartTime", std::to_string(sunday - weeksAgo * 7 * day)}};
  }
};

TEST_F(RushTest, LastsFromSundayToSunday) {
  winLevel();
  EXPECT_EQ(BonusLevel_GetRoundNo(), 2);
  // From Wednesday 10:00 this leads to Saturday 23:00, an hour before the week ends.
  sysclock::advance(3 * day + 13 * hour);
  activateEvents();
  EXPECT_EQ(timeLeft(eventSlot(event::BonusLevel), 7 * day), hour);
  EXPECT_EQ(dirozerRush.prize(), nullptr);
  sysclock::advance(2 * hour);
  EXPECT_NE(dirozerRush.prize(), nullptr);
  key::Setting_HintEnable = false;
  enter();
  panel().autoOpenPopup();
  EXPECT_NE(panel().child(screens::BonusLevelRanks), nullptr);

  forgetRun();  // and the records are not here yet
  activateEvents();
  EXPECT_NE(dirozerRush.prize(), nullptr);
  // Until this call the won week stays, even over activateEvents(); after it the next week can
  // begin.
  dirozerRush.complete();
  activateEvents();
  EXPECT_TRUE(isRunning(event::BonusLevel));
  EXPECT_EQ(dirozerRush.score(), 0);
}

TEST_F(RushTest, WithoutTheRecordsThePlaceStaysAsItWas) {
  meet("me01", 3, 0);
  // The seven others have 2 to 8 points against the player's 1, which makes him eighth, a place
  // without a prize.
  for (int better = 1; better <= 7; ++better) meet(format("other%d", better), 3, 1 + better);
  winLevel();
  sysclock::advance(7 * day);
  EXPECT_EQ(dirozerRush.place(), 8);
  forgetRun();
  EXPECT_EQ(dirozerRush.place(), 8);
  EXPECT_EQ(dirozerRush.prize(), nullptr);
}

TEST_F(RushTest, TheTablePaysWhatItShows) {
  for (const char* user : {"me01", "one", "two"}) meet(user, 3, 0);
  winLevel();
  sysclock::advance(7 * day);
  // The table opens without any records. Those that come later would put the player third, with 1
  // point against 9 and 9, but the claim pays by the table on the screen.
  online = {};
  enter();
  panel().OpenPopup(screens::BonusLevelRanks);
  run(1);
  const int coins = getCoin();
  meet("me01", 3, 1, 1);  // now the records come
  for (const char* better : {"one", "two"}) meet(better, 3, 9, 1);
  play("press Claim\nrun 2");
  EXPECT_EQ(getCoin(), coins + 3000);
}

TEST_F(RushTest, WhoComesBackAfterTheOthersKeepsHisPlace) {
  meet("me01", 3, 0);
  const char* others[] = {"one", "two", "three", "four"};
  for (const char* other : others) meet(other, 3, 0);
  winLevel();
  sysclock::advance(7 * day);
  // A late record of the same week still counts: 2 points against 1 move the player down to the
  // second place.
  meet("one", 3, 2, 1);
  EXPECT_EQ(dirozerRush.place(), 2);  // by his last rounds
  meet("one", 3, 0, 1);
  for (const char* other : others) {
    EXPECT_EQ(dirozerRush.place(), 1);
    // Each one who leaves takes his old score out of the records; the player must not move for it.
    meet(other, 0, 0);  // has gone on to the next week
  }
  EXPECT_EQ(dirozerRush.place(), 1);
  EXPECT_EQ(dirozerRush.racers()[1].score, 1);  // nobody below him has more
}

TEST_F(RushTest, NoRivalsTakeThePlacesOfThoseWhoseWeekEndsEarlier) {
  const char* others[] = {"one", "two", "three", "four"};
  meet("me01", 3, 0);
  for (const char* other : others) meet(other, 3, 0);
  winLevel();
  // -1 puts their start a week ahead: for them the next week has begun while the player's still
  // runs.
  for (const char* other : others) meet(other, 3, 0, -1);
  sysclock::advance(3 * day);  // it is Saturday
  EXPECT_EQ(dirozerRush.place(), 1);
}

TEST_F(RushTest, WhoGoesOnInAGroupOfTheSameNumberLeavesHisPlaceToNobody) {
  const char* others[] = {"one", "two", "three", "four"};
  meet("me01", 3, 0);
  for (const char* other : others) meet(other, 3, 5);
  winLevel();
  sysclock::advance(7 * day);
  for (const char* other : others) {
    EXPECT_EQ(dirozerRush.place(), 5);
    // The group number is the same but the week is new, so the 5 points that stood above the
    // player are gone. He stays fifth all the same.
    meet(other, 3, 0);
  }
  EXPECT_EQ(dirozerRush.place(), 5);
}

TEST_F(RushTest, APlaceCountsOnlyAmongAll) {
  meet("me01", 3, 0);
  for (const char* other : {"one", "two", "three", "four"}) meet(other, 3, 0);
  winLevel();
  online.LBUserDetailsNew.clear();
  online.fill();
  meet("me01", 3, 1);  // at the next start his own record comes first
  // Works out a place while only the player's own record is here. It must not replace the one he
  // had among all five, with 1 point against 0.
  placeInRush();
  sysclock::advance(7 * day);
  EXPECT_EQ(dirozerRush.place(), 1);  // the others have gone on
}

TEST_F(RushTest, AWonRoundKeepsItsNumber) {
  // The title is taken before the number goes up, so the win still tells of the round that was
  // played.
  EXPECT_EQ(recordWin().title, "Round 1");
  EXPECT_EQ(levelTitle(), "Round 2");
}

TEST_F(RushTest, ARoundIsNoExtraShift) {
  open(screens::BonusLevel);
  current.IsExtraShiftEnable = true;  // by the map
  play("press Round 1\nrun 1");
  EXPECT_TRUE(panel().child(screens::LevelStart));
  EXPECT_FALSE(current.IsExtraShiftEnable);
}

TEST_F(RushTest, AHardRoundLooksLikeOne) {
  enter();
  current.WhichLevel = 5, current.WhichSubLevel = 3;
  panel().OpenTruck(2);
  EXPECT_TRUE(pictureOn(panel(), "NewSc9Pop_BonusLevel.png"));
}

TEST_F(RushTest, WithoutAWinThereIsNoPrize) {
  sysclock::advance(7 * day);
  EXPECT_EQ(dirozerRush.prize(), nullptr);
  // Nothing waits to be claimed, so the next week begins without complete().
  activateEvents();
  EXPECT_TRUE(isRunning(event::BonusLevel));
}

TEST_F(RushTest, RanksTheGroupAndFillsItWithRivals) {
  meet("me01", 3, 0);
  meet("friend", 3, 4);
  meet("sleeper", 3, 9, 1);  // last week
  meet("stranger", 2, 7);
  for (int level = 0; level < 5; ++level) winLevel();
  // The player has 5 points and the friend 4. Last week's record and the one of group 2 don't
  // count, so three rivals with 0 points fill the table up to five.
  const auto racers = dirozerRush.racers();
  EXPECT_EQ(racers.size(), 5u);
  EXPECT_EQ(racers[0].user, "me01");
  EXPECT_EQ(racers[1].user, "friend");
  EXPECT_EQ(std::ranges::count(racers, 0, &Racer::score), 3);
}

TEST_F(RushTest, JoinsTheFirstGroupWithRoom) {
  // A group has room for ten. Nine others leave a place in group 1, ten fill it, and twenty fill
  // the groups 1 and 2.
  for (const auto& [others, group] : {std::pair{9, "1,0,"}, {10, "2,0,"}, {20, "3,0,"}}) {
    for (int i = 0; i < others; ++i) meet(format("other%d", i), 1 + i / 10, 1);
    host::reset();
    joinRushGroup();
    const auto sent = host::calls("LBUpdateUser");
    ASSERT_EQ(sent.size(), 1u);
    EXPECT_TRUE(sent[0].arguments.back().starts_with(group)) << sent[0].arguments.back();
  }
}

TEST(Ranks, FollowTheScores) {
  std::vector<Racer> racers{{"me01", 5}, {"", 5, 1}, {"", 7, 2}};
  rank(racers);
  // The rival with 7 points leads. At 5 points each the player stands behind rival 1, so he is
  // third.
  EXPECT_EQ(racers[0].rival, 2);
  EXPECT_EQ(placeOf(racers, "me01"), 3);
  EXPECT_EQ(placeOf(racers, ""), 0);
}

}  // namespace
