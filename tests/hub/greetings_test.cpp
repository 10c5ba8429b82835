/*
 * Plays the welcome gift, the update popup and the How to play explanations through scripted
 * touches. A test sets up progress, builds a map with enter(), opens the popup and drives it with
 * play(), then reads wallet, timers and texts. Stored keys and the clock carry over from step to
 * step, so the tables of gifts call SetUp() again for each row.
 */
#include <utility>

#include "core/events.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "tests/hub/hub_test.h"

namespace {

using GreetingsTest = HubTest;

TEST_F(GreetingsTest, AReturningPlayerIsGreetedOnce) {
  reach(9);
  enter();
  key::WelComeScreenOpen = true;
  panel().OpenPopup(screens::WelcomeReward);
  run(0.2f);
  // Closed after 0.2 seconds the flag still stands, so the greeting can come again. After 0.4
  // seconds it has fallen, before the claim is pressed.
  panel().closePopups();  // before the gift has come
  EXPECT_TRUE(key::WelComeScreenOpen);
  panel().OpenPopup(screens::WelcomeReward);
  run(0.4f);
  EXPECT_FALSE(key::WelComeScreenOpen);
  play("run 3\npress Tap To Claim\nrun 6");
  EXPECT_GT(infiniteBoosterLeft(booster::InstaCook), 0);
  EXPECT_FALSE(panel().hasPopup());
}

TEST_F(GreetingsTest, GiftsGetBetterInTheFirstWeek) {
  constexpr int day = 86400;
  const struct {
    int seconds;
    const char* gifts;  // minutes without burnt food, magic dishes, minutes of lives
  } cases[] = {{2 * day, "0 0 0"},     {2 * day + 9, "3 0 0"}, {3 * day + 9, "0 0 0"}, {4 * day + 9, "3 1 0"},
               {5 * day + 9, "3 0 0"}, {6 * day + 9, "0 0 0"}, {7 * day + 9, "3 1 60"}};
  for (const auto& [seconds, gifts] : cases) {
    // Without a fresh start the gifts would add up: the rows for day 4 and day 7 both expect a
    // count of one magic dish.
    SetUp();
    reach(9);
    SaveTimeCommon(slot::FirstStart);
    // One second is held back because enter() runs 1.1 seconds more before the popup opens.
    sysclock::advance(seconds - 1);
    enter();
    key::WelComeScreenOpen = true;
    panel().OpenPopup(screens::WelcomeReward);
    play("run 3\npress Tap To Claim\nrun 0.1");
    EXPECT_EQ(format("%d %d %d", Get_INFBoosterTimer(booster::NoBurn), Common::getBoosterCount(booster::MagicServe),
                     Get_INFHeartTimer()),
              gifts)
        << seconds;
  }
}

TEST_F(GreetingsTest, WhoHasHardlyPlayedGetsCoinsForWhatIsStillLocked) {
  const struct {
    int level, coins, minutes;  // of instant cooking
  } cases[] = {{2, 200, 0}, {4, 100, 3}, {6, 0, 3}};
  for (const auto& [level, coins, minutes] : cases) {
    SetUp();
    reach(level);
    enter();
    // Saved just before the popup opens, so no days have passed and the level alone decides the
    // gift: 200 coins at level 2, 100 coins and 3 minutes at level 4, 3 minutes without coins at
    // level 6.
    SaveTimeCommon(slot::FirstStart);
    key::WelComeScreenOpen = true;
    const int before = getCoin();
    panel().OpenPopup(screens::WelcomeReward);
    play("run 3\npress Tap To Claim\nrun 0.1");
    EXPECT_EQ(getCoin() - before, coins) << level;
    EXPECT_EQ(Get_INFBoosterTimer(booster::InstaCook), minutes) << level;
  }
}

TEST_F(GreetingsTest, AnUpdateIsRewardedWhenItIsInstalled) {
  enter();
  device.IsUpdateCompulsary = false;
  device.CurrentVersion = "1.0";
  panel().OpenPopup(screens::AppUpdate);
  play("run 1\npress Update Now\nrun 1\npress JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(panel().hasPopup());

  // Clears the flag so that the version is looked at again, then comes back to the map and tells
  // the minutes of lives. The visit with 1.2 expects 30 again, not 60.
  const auto visit = [&](const char* version) {
    device.CurrentVersion = version;
    key::CheckIsNewVersionOfAppInstalled = false;
    panel().autoOpenPopup();
    run(1);
    enter();
    return Get_INFHeartTimer();
  };
  EXPECT_EQ(visit("1.0"), 0);
  EXPECT_EQ(visit("1.1"), 30);
  EXPECT_EQ(visit("1.2"), 30);
}

TEST_F(GreetingsTest, AnUpdateThatMustBeHasNoWayOut) {
  enter();
  device.IsUpdateCompulsary = true;
  panel().OpenPopup(screens::AppUpdate);
  play("run 1\nback\nrun 1");
  EXPECT_FALSE(sees("JQ1_RE_CMNClose1.png"));
  EXPECT_TRUE(panel().hasPopup());
}

// ---- explanations

TEST_F(GreetingsTest, AnExplanationGoesByATapOrTheBackKeyAndLeavesItsPopup) {
  reach(3);
  enter();
  panel().OpenPopup(screens::FoodRush);
  // The popup is opened once for the three ways, so each of them has to leave it standing for the
  // next.
  for (const char* away : {"tap 568 320", "back", "press JQ1_RE_CMNClose1.png"}) {
    play("run 1\npress CMNEvent_Info.png\nrun 0.25\ntap 196 563\nrun 1");  // by two quick taps
    EXPECT_TRUE(sees("How to play?"));
    play(std::string(away) + "\nrun 1");
    EXPECT_FALSE(sees("How to play?")) << away;
    EXPECT_TRUE(panel().child(screens::FoodRush));
  }
}

TEST_F(GreetingsTest, TheCoinHuntIsExplainedByItsDay) {
  const std::pair<int, const char*> days[] = {
      {0, "Beat Levels"}, {2, "Earn Dishes"}, {5, "Use No Burn Booster"}, {9, "Earn Coins"}};
  for (const auto& [day, words] : days) {
    key::CoinHuntWhichDay = day;
    Node* shown = screens::open(screens::HowToPlay, {.parent = screen, .argument = event::CoinHunt});
    run(1);
    EXPECT_TRUE(sees(words)) << day;
    // Removed before the next day, or its words could still be found then.
    shown->remove();
  }
}

}  // namespace
