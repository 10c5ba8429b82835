/*
 * Plays the first truck from the game's first start by automatic taps and compares what the player
 * owns before and after, once across each won level and once across sudden ends of the process.
 * Further tests follow the analytics, a player who obeys the tutorial's hand and one who skips
 * each lesson. They share the fixture's playUntil, which taps and runs frames until a condition
 * holds or its taps run out.
 */
#include <utility>

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/progress/level_table.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/trucks.h"
#include "play/level/services.h"
#include "tests/road/road.h"
#include "trucks/kitchen/kitchen.h"

// A new player's road through the first truck to the second one, by taps alone.

namespace {

// What a player has, and must never lose.
struct Purse {
  // The initialisers read the game's state, so each new Purse is a snapshot and Purse() means what
  // is owned now.
  int coins = getCoin(), diamonds = getDiamond(), lives = getHearts(), reach = getReachLevelGlobal(),
      keys = countKeys(), trucks = getTruckStatus(1) + getTruckStatus(2), boosters = countBoosters();
  bool operator==(const Purse&) const = default;

  static int countKeys() {
    int keys = 0;
    // The key's index counts from 0: with index 1 the key is there once the second shift is won,
    // when 2 > 1.
    for (int level = 1; level <= 10; ++level) keys += getTruckSubLevel(1, level) > trucks::table(1)->getKeyIndex(level);
    return keys;
  }
  static int countBoosters() {
    int count = 0;
    for (int id = booster::ExtraCustomer; id <= booster::AutoServe; ++id) count += Common::getBoosterCount(id);
    return count;
  }
};

// GoogleTest finds this by its name and prints both purses with it when a comparison fails.
void PrintTo(const Purse& purse, std::ostream* out) {
  *out << purse.coins << " coins, " << purse.diamonds << " diamonds, " << purse.lives << " lives, level " << purse.reach
       << ", " << purse.keys << " keys, " << purse.trucks << " trucks, " << purse.boosters << " boosters";
}

TEST_F(RoadTest, EachLevelIsSavedAsItWasWon) {
  while (getTruckStatus(2) != 1) {
    ASSERT_TRUE(playUntil(inLevel));
    SCOPED_TRACE(levelTitle());
    // Taken with the level already running, so what changes between two levels stays out of the
    // comparison.
    const Purse before;
    ASSERT_TRUE(playUntil(levelWon));
    EXPECT_GT(glv.earnCoin, 0);

    const int level = current.WhichLevel, shift = current.WhichSubLevel;
    const bool key = trucks::table(1)->getKeyIndex(level) == shift - 1;
    // What the win must bring: diamonds grow by the shift's number, so shift 3 brings 3, and only
    // a level's first shift raises the reach. The tenth key opens the second truck, which also
    // ends the loop.
    Purse due = before;
    due.coins += glv.earnCoin;
    due.diamonds += shift;
    due.reach += shift == 1;
    due.keys += key;
    due.trucks += due.keys == 10;
    due.boosters -= levelScreens.SecondChanceOpenCounter;
    if (level == 8 && shift == 1) --due.boosters;  // its lesson serves a customer by magic
    EXPECT_EQ(Purse(), due);
  }
  ASSERT_TRUE(playUntil([] { return onMapOf(2); }));
  ASSERT_TRUE(playUntil(inLevel));
  EXPECT_EQ(current.RunningTruck, 2);
}

// The analytics follow a new player step by step.
TEST_F(RoadTest, TheFirstJourneyIsTold) {
  ASSERT_TRUE(playUntil([] { return getReachLevel(1) == 4; }));
  // Other events are ignored, but these must come in exactly this order and number.
  std::string steps;
  for (const host::Call& call : host::calls("sendFirebaseEventStar"))
    if (const std::string& name = call.arguments.at(0); name.find("Step_") != name.npos) steps += name + " ";
  EXPECT_EQ(
      steps,
      "Step_1 Step_2 Sub_Step_2_1 Step_3 Sub_Step_3_1 Step_4 Step_5 Step_6 Sub_Step_6_1 Step_7 Step_8 Step_9 Step_10 "
      "Sub_Step_10_1 Sub_Step_10_3 Sub_Step_10_5 Step_11 Step_12 Sub_Step_12_1 Step_13 ");
}

// Somebody who does nothing else, and that at once.
TEST_F(RoadTest, WhoOnlyFollowsTheHandLosesNoTapAndWaitsForNothing) {
  // Six numbers for each existing item; a tap that did anything shows as a difference between two
  // such lists. A kitchen has to be running.
  const auto looks = [] {
    std::vector<int> all;
    for (int id = 0; id < 30; ++id)
      if (const Piece* item = runningKitchen()->item(id))
        all.insert(all.end(), {id, item->isBusy, item->isItemReady, item->isBurned, item->receipe, item->actionStep});
    return all;
  };
  while (getReachLevel(1) < 4) {
    ASSERT_TRUE(playUntil(inLevel));
    SCOPED_TRACE(levelTitle());
    // Counts the time in which an item is wanted but no hand points anywhere; a hand, or nothing
    // to tap, sets it back. After 1.5 seconds the loop gives up, and the check for the win below
    // fails.
    for (float waited = 0; inLevel() && waited < 1.5f; waited += 0.05f) {
      const std::vector<int> before = looks();
      if (player.followHand()) {
        run(0.3f);
        EXPECT_NE(looks(), before) << player.story.back();
        waited = 0;
      } else if (!wantedItem()) {
        waited = 0;
      }
      run(0.05f);
    }
    ASSERT_TRUE(levelWon());
  }
}

// The hand that shows up then must not take his taps.
TEST_F(RoadTest, WhoSkipsEachLessonAndTapsWithoutAPauseGetsOn) {
  // Leaves a tenth of a second between taps, where playUntil leaves three, and stops after 3000 of
  // them.
  for (int taps = 0; taps < 3000 && getReachLevel(1) < 4; ++taps) {
    if (const std::vector<Node*> skips = sight::buttons("Skip"); !skips.empty()) {
      director::touchBegan(0, sight::centre(*skips.front()));
      director::touchEnded(0, sight::centre(*skips.front()));
    } else {
      player.act();
    }
    run(0.1f);
  }
  EXPECT_EQ(getReachLevel(1), 4);
}

TEST_F(RoadTest, ClosingTheGameAtAnyMomentLosesNothing) {
  int restarts = 0, events = 0;  // since the last one; what happens between the levels counts more
  std::string last;
  ASSERT_TRUE(playUntil([&] {
    const std::string tap = player.story.empty() ? "" : player.story.back();
    // A new tap counts 1 within a level and 20 outside; beyond 160 the game is killed. From 0 that
    // takes nine taps between levels, or 161 in them.
    if (tap != std::exchange(last, tap) && getReachLevel(1) > 1 && (events += inLevel() ? 1 : 20) > 160) {
      // The kill comes 0 to 2.7 seconds after the tap, and the next count starts between 0 and
      // -120, so the restarts fall on different moments.
      run(0.3f * float(++restarts % 10));
      events = -40 * (restarts % 4);
      const Purse before;
      killAndRestart();
      run(3);
      EXPECT_EQ(Purse(), before) << "at restart " << restarts;
    }
    return onMapOf(2);
  }));
  // Without this the test would also pass if hardly any restart had happened.
  EXPECT_GT(restarts, 5);
}

}  // namespace
