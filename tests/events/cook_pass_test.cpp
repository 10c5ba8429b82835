/*
 * Checks the pass through its half-month seasons: how long they last, how stars lead to stages,
 * and that rewards are paid once. win() gives stars through the event's door, the popup pays when
 * Claim is pressed or when it is closed, and what is still owed when a season changes is kept for
 * a later opening. A new season begins when activateEvents() or enter() runs at a later date, so
 * the order of goTo() and these calls decides which season a test is in. Diamonds and coins are
 * compared as running totals.
 */
#include <memory>
#include <tuple>

#include "bridge/state.h"
#include "core/events.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/clock.h"
#include "engine/format.h"
#include "engine/store.h"
#include "events/cards/collection.h"
#include "events/cook_pass/rewards.h"
#include "events/cook_pass/season.h"
#include "events/kit/doors.h"
#include "events/kit/run.h"
#include "hub/tour/tour.h"
#include "play/level/win.h"
#include "tests/events/event_test.h"

namespace {

constexpr int day = 24 * 3600;

class CookPassTest : public EventTest {
 protected:
  void SetUp() override {
    EventTest::SetUp();
    reach(31);
    goTo(2025, 12, 3);
  }
  // Sets noon, so half of the day named is already gone. It hides the goTo() with a single day
  // that other event tests call.
  static void goTo(int year, int month, int monthDay) { setDate(year, month, monthDay, 12); }
  void win(int levels) {
    // Tells this event alone of the win, past the other events, and each win is worth one star.
    for (int i = 0; i < levels; ++i) doorOf(event::CookPass).won({});
  }
  void open() {  // as a player who has seen the invitation
    key::CPEventStarted = true;
    enter();
    panel().OpenPopup(screens::CookPass);
    run(3);
  }
  // Writes gifts as pairs of code and amount, such as "12:162 ", so that a whole collection can be
  // compared as one string.
  static std::string sum(const Gifts& gifts) {
    std::string all;
    for (const auto& [code, amount] : gifts) all += format("%d:%d ", code, amount);
    return all;
  }
  const char* close = "press JQ1_RE_CMNClose1.png\nrun 4";
};

TEST_F(CookPassTest, ASeasonFillsItsHalfOfTheMonth) {
  const struct {
    int year, month, day, lasts, began;
  } cases[] = {{2025, 11, 20, 16, 15}, {2025, 12, 3, 14, 1},  {2025, 12, 31, 17, 15},
               {2026, 2, 16, 14, 15},  {2026, 3, 15, 17, 15}, {2028, 2, 29, 15, 15}};
  for (const auto& [year, month, on, lasts, began] : cases) {
    goTo(year, month, on);
    activateEvents();
    // On 3 December the season has 14 days from the 1st, so 14 - 2 - 0.5 = 11.5 days or 993600
    // seconds are left. The second half begins on the 15th and lasts 14 to 17 days, depending on
    // the length of the month.
    const int left = lasts * day - (on - began) * day - day / 2;
    EXPECT_EQ(timeLeft(slot::CookPass, secondsOf(event::CookPass)), left) << year << '-' << month << '-' << on;
    EXPECT_EQ(TOTALMAXHEART, 8);
  }
  EXPECT_EQ(getRunningSeason(), 5);  // a new look each time
}

TEST_F(CookPassTest, WhoComesBackInTheNextSeasonHasAllLives) {
  enter();
  DECHearts(getHearts() - 3);
  // The 16th lies in the season after the one in which the three hearts were lost.
  goTo(2025, 12, 16);
  setMostLives();  // as each start of the game does
  enter();
  EXPECT_EQ(getHearts(), 8);
}

TEST_F(CookPassTest, StarsLeadFromStageToStage) {
  activateEvents();
  int stars = 0;
  for (const auto& [at, stages, rest] :
       {std::tuple{0, 1, 0}, {1, 1, 1}, {3, 2, 1}, {7, 3, 0}, {47, 11, 0}, {204, 30, 9}, {205, 31, 0}, {216, 32, 1}}) {
    // The table counts stars from the start, so only the difference is won here. 3 stars are stage
    // 2 with 1 over, as the first stage took 2; from 205 on a stage takes 10, so 216 are stage 32
    // with 1 over.
    win(at - stars);
    stars = at;
    EXPECT_EQ(CP_getEventReachLevel(), stages) << at;
    EXPECT_EQ(CP_getProgressStarDECLevelWise(), rest) << at;
  }
  // The season ended on the 15th and nothing has begun the next one, so these 100 wins must not
  // count.
  sysclock::advance(14 * day);
  win(100);  // between two seasons
  EXPECT_EQ(CP_getEventReachLevel(), 32);
}

TEST_F(CookPassTest, WhatIsClaimedAndWhatIsLeftBehindIsPaidOnce) {
  activateEvents();
  win(2);
  open();
  EXPECT_TRUE(isEventExclamation(event::CookPass));
  play("press CPE_MainThumbBack1.png\nrun 0.5\npress Claim\nrun 0.3");
  EXPECT_EQ(getDiamond(), 50);
  play("run 1\npress Claim\nrun 1");  // a chest
  EXPECT_EQ(getDiamond(), 53);
  EXPECT_EQ(getCoin(), 100);
  // Closing pays what is still unclaimed, here 3 more diamonds. Opening and closing once more,
  // further down, must pay nothing.
  play("press JQ1_RE_CMNClose1.png\nrun 0.3");
  EXPECT_EQ(getDiamond(), 56);
  EXPECT_FALSE(isEventExclamation(event::CookPass));
  play("run 4\ntap 500 300\nrun 8");
  EXPECT_EQ(panel().child(screens::CookPass), nullptr);
  open();
  play(close);
  EXPECT_EQ(getDiamond(), 56);
}

TEST_F(CookPassTest, SomeStagesBringCards) {
  activateEvents();
  win(22);
  // Marks all stages as claimed through the reference that claimed() returns. Below, stage 5 of
  // one track is opened again, so the two cards drawn can come from nowhere else, whether by Claim
  // or by closing.
  for (const cookPass::Pass pass : cookPass::passes)
    for (const cookPass::Track track : {cookPass::Free, cookPass::Special})
      for (int stage = 0; stage <= lastStage; ++stage) cookPass::claimed(pass, track, stage) = true;
  for (const char* way : {"press Claim\nrun 1", close}) {
    cookPass::claimed(cookPass::Cook, cookPass::Free, 5) = false;
    drawnCards.clear();
    open();
    play(way);
    EXPECT_EQ(drawnCards.size(), 2u);
  }
}

TEST_F(CookPassTest, EachSeasonInvitesOnce) {
  key::Setting_HintEnable = false;
  for (const int monthDay : {3, 16}) {
    goTo(2025, 12, monthDay);
    int invitations = 0;
    for (int visit = 0; visit < 6; ++visit) {  // other things may come first
      enter();
      panel().autoOpenPopup();
      invitations += panel().child(screens::CookPassStart) != nullptr;
    }
    EXPECT_EQ(invitations, 1) << monthDay;
  }
}

TEST_F(CookPassTest, AChestFarAlongTellsWhatItHolds) {
  activateEvents();
  win(145);
  open();
  play("press AllEventListScroll_Exclamation.png\nrun 0.5\npress JQ1_RE_CMNRewardBack2.png");
}

TEST_F(CookPassTest, ANewSeasonKeepsWhatTheLastOneLeft) {
  activateEvents();
  open();
  win(12);
  goTo(2025, 12, 16);
  activateEvents();
  EXPECT_EQ(CP_getEventReachLevel(), 1);
  EXPECT_EQ(popupOf(event::CookPass), screens::CookPassStart);
  EXPECT_TRUE(isEventExclamation(event::CookPass));  // its row tells of what is left
  forgetRun();                                       // the game is closed
  director::replace(std::make_unique<Scene>());
  // The gifts have outlived the restart. takeKept() hands them over and empties the store, so a
  // second call finds none. The pair 12:162 is the 162 diamonds that are paid further down.
  const Gifts left = cookPass::takeKept();
  EXPECT_EQ(sum(left), "1:2 2:2 3:4 4:1 6:4 8:2 11:60 12:162 13:200 22:1 23:2 25:3 ");
  EXPECT_TRUE(cookPass::takeKept().empty());

  // Puts back what was just taken, for the popup to pay when it opens.
  cookPass::keep(left);
  open();
  EXPECT_EQ(getDiamond(), 162);
  play("tap 500 300\nrun 6");
  EXPECT_NE(panel().child(screens::CookPass), nullptr);
  EXPECT_TRUE(isEventExclamation(event::CookPass));  // this season's own
  open();
  EXPECT_EQ(getDiamond(), 162);
}

TEST_F(CookPassTest, ThePassesThemselvesPayNothing) {
  activateEvents();
  win(12);  // he has never opened it
  goTo(2025, 12, 16);
  activateEvents();
  // The sum is the same as in the test above, where the popup had been opened before the stars
  // were won.
  EXPECT_EQ(sum(cookPass::takeKept()), "1:2 2:2 3:4 4:1 6:4 8:2 11:60 12:162 13:200 22:1 23:2 25:3 ");
}

TEST_F(CookPassTest, WhoLooksOnAtMidnightStillClaimsEverythingOnce) {
  activateEvents();
  win(215);
  open();
  play("press CPE_MainThumbBack1.png\nrun 1\npress Claim\nrun 1");
  const int claimed = getDiamond();
  // The season ends while the popup is open, and no enter() has begun the next one yet. Closing
  // must still pay the rest of the old season, and nothing may be kept for later as well.
  goTo(2025, 12, 15);
  play("run 1\npress JQ1_RE_CMNClose1.png\nrun 4\ntap 500 300\nrun 8");
  EXPECT_GT(claimed, 0);
  EXPECT_EQ(getDiamond(), 93 + 30 * 50 + 2 * 5);  // the gem pass and its grand prize
  enter();
  EXPECT_EQ(CP_getEventReachLevel(), 1);
  EXPECT_TRUE(cookPass::takeKept().empty());
}

TEST_F(CookPassTest, TheGrandPrizeGrowsToTheEndOfTheSeason) {
  activateEvents();
  // 205 stars are stage 31 and every further 10 are one more, so 225 are stage 33, and with the 10
  // won below 235 are stage 34.
  win(225);
  open();
  play(close);  // pays the stages alone
  const int coins = getCoin();
  EXPECT_EQ(coins, 1600);
  win(10);
  goTo(2025, 12, 15);
  // On the 15th enter() would otherwise begin a new season and set the stage back to 1. As it
  // doesn't, the old season's prize can still be claimed after its end.
  device.IsDeviceTimeAuto = false;
  enter();  // a date set by hand begins no season
  EXPECT_EQ(CP_getEventReachLevel(), 34);
  device.IsDeviceTimeAuto = true;
  panel().OpenPopup(screens::CookPass);
  play("run 2\npress Claim\nrun 0.3");
  EXPECT_EQ(getCoin(), coins + 1000);
  play("run 4\npress Collect\nrun 6");
  play(close);  // the other two
  EXPECT_EQ(getCoin(), coins + 2000);
  activateEvents();
  EXPECT_TRUE(cookPass::takeKept().empty());
}

TEST_F(CookPassTest, TheTourEndsWithTheFirstClaim) {
  key::Setting_HintEnable = true;
  activateEvents();
  enter();
  panel().tour->start(1022);
  panel().nextHintStep();  // as when the event's row is tapped
  panel().OpenPopup(popupOf(event::CookPass));
  // After Continue the tour points at the Claim button. Pressing that both pays the reward, 10 on
  // the heart timer, and ends the tour.
  play("run 2\npress Continue\nrun 2");
  EXPECT_EQ(hints.HintIdentity, control::CookPassClaim);
  play("press Claim\nrun 1");
  EXPECT_FALSE(hints.isHintAvailable);
  EXPECT_EQ(Get_INFHeartTimer(), 10);
}

}  // namespace
