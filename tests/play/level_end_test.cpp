/*
 * Checks the screens that interrupt or end a level, and what they take from or give to the player.
 * SetUp leaves a level running but paused; a test then opens the pause, the second chance, the
 * lost or the won screen directly, presses its buttons and compares stock, diamonds, lives and
 * saved progress. Many tests press several buttons in a row or let time pass between a choice and
 * its effect, since each thing may be paid, given or counted only once. Answers from outside, such
 * as a watched video or a purchase, are imitated by setting the stored flags the screens look for.
 */
#include <algorithm>
#include <map>
#include <utility>

#include "app/trucks.h"
#include "bridge/host.h"
#include "bridge/keys.h"
#include "bridge/state.h"
#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/streak.h"
#include "core/screens.h"
#include "core/tags.h"
#include "events/kit/doors.h"
#include "hub/panel/panel.h"
#include "play/items.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/win.h"
#include "play/popups.h"
#include "tests/hub/hub_test.h"
#include "tests/play/level_test.h"

namespace {

// A shift that has just ended, with the play area paused.
class LevelEndTest : public LevelTest {
 protected:
  // The base has to set up the game before anything is given to the player. Five lives, 100
  // diamonds, a target of 30 coins and a limit of 60 seconds are the numbers the tests below count
  // from.
  void SetUp() override {
    LevelTest::SetUp();
    INCHearts(5);
    INCDiamond(100);
    open({GoalCoins, LimitTime, RuleNoBurntFood}, {30, 60, 0}, {{501}});
    run(8);
    panel->PauseAllActivity();
  }
  bool onMap() const { return RZUI_TopPanel::onScreen(); }
  // Counts instead of looking for one, so a screen opened twice is noticed.
  int screensOf(int tag) const {
    const auto all = kitchen->children();
    return int(std::ranges::count(all, tag, [](Node* node) { return node->tag; }));
  }
};

// ---- pause

TEST_F(LevelEndTest, PauseTakesBoostersOnlyWhenTheLevelGoesOn) {
  Common::addBooster(booster::InstaCook, 2);
  Common::addBooster(booster::AutoServe, 2);
  const auto pause = [&] { openPauseScreen(kitchen->boosters), run(1); };
  pause();
  // InstaCook is chosen, but Exit leads to a question instead of back into the level, so the stock
  // stays at 2.
  play("tap 510 267\nrun 0.4\npress Exit\nrun 1.5");
  EXPECT_EQ(Common::getBoosterCount(booster::InstaCook), 2);
  play("back\nrun 1");  // from the question back to the pause
  ASSERT_TRUE(kitchen->boosters->child(playtag::pauseScreen));

  // InstaCook is chosen anew. AutoServe is tapped twice, which takes the choice back. However
  // often the screen is then told to close, one InstaCook is taken and no AutoServe.
  play("tap 510 267\nrun 0.4\ntap 750 267\nrun 0.4\ntap 750 267\nrun 0.4\npress Continue\npress Continue\nback\nrun 3");
  EXPECT_FALSE(kitchen->boosters->child(playtag::pauseScreen));
  EXPECT_EQ(Common::getBoosterCount(booster::InstaCook), 1);
  EXPECT_EQ(Common::getBoosterCount(booster::AutoServe), 2);
  EXPECT_TRUE(glv.isBoosterEnable(booster::InstaCook));
}

TEST_F(LevelEndTest, TheBackKeyLeavesThePauseWithItsBoosters) {
  Common::addBooster(booster::AutoServe, 2);
  openPauseScreen(kitchen->boosters);
  // The back key closes only the booster description; the pause below it stays.
  play("run 1.1\npress NewLStart_BoosterInfoBtn.png\nrun 1.2\nback\nrun 0.6");
  EXPECT_FALSE(sees("Booster Description"));
  // No InstaCook is in stock here, so choosing it brings a message.
  play("tap 510 267\nrun 0.5");
  EXPECT_TRUE(sees("You do not have booster"));
  play("back\nrun 0.6");  // closes the message first
  ASSERT_TRUE(kitchen->boosters->child(playtag::pauseScreen));
  // The back key leaves the pause just as Continue does: the chosen AutoServe is taken, 2 - 1.
  play("tap 750 267\nrun 0.5\nback\nrun 0.1");
  EXPECT_FALSE(kitchen->boosters->child(playtag::pauseScreen));
  EXPECT_EQ(Common::getBoosterCount(booster::AutoServe), 1);
}

TEST_F(LevelEndTest, ABoosterWhoseFreeTimeEndsInThePauseIsNeitherHadForNothingNorPaidFor) {
  // Without stock the booster must not stay on for free; with one in stock that one must not be
  // spent unasked.
  for (const int stock : {0, 1}) {
    Common::addBooster(booster::AutoServe, stock);
    grantInfiniteBooster(booster::AutoServe, 1);
    // Needed in the second round, because Continue has set the level going again.
    panel->PauseAllActivity();
    openPauseScreen(kitchen->boosters);
    // AutoServe is chosen while its free minute runs, and 61 seconds pass before Continue. What
    // counts is the moment of leaving, not that of the choice.
    play("run 1\ntap 750 267\nrun 61\npress Continue\nrun 3");
    EXPECT_FALSE(glv.isBoosterEnable(booster::AutoServe));
    EXPECT_EQ(Common::getBoosterCount(booster::AutoServe), stock);
  }
}

TEST_F(LevelEndTest, TheBackKeyClosesWhatLiesOnTopFirst) {
  const std::function<Node*()> all[] = {[&] { return openPauseScreen(kitchen->boosters); },
                                        [&] { return openSecondChance(kitchen, 10000); },
                                        [&] { return openLevelFailed(kitchen); }};
  for (const auto& open : all) {
    // The screen may be destroyed by the back key. Watch lets the test ask whether it still
    // exists, where a plain pointer would dangle.
    const Watch<Node> below = open();
    run(1.2f);
    for (const int tag : {screens::TouchMode, screens::SpinWheel, screens::Shop, screens::Message}) {
      SCOPED_TRACE(tag);
      // An alert hangs under the scene itself, the other screens under the one they were opened
      // from.
      Node* parent = tag == screens::Message ? director::scene() : below.get();
      tag == screens::Message ? openAlert(parent, Alert::Internet) : screens::open(tag, {.parent = parent});
      play("run 1.2\nback\nrun 1");
      ASSERT_TRUE(below);
      EXPECT_FALSE(parent->child(tag));
    }
    // True counts as 1: the lost screen is there once when it is the one under test. In the other
    // cases none may have appeared, as would happen if the back key had also given up the second
    // chance.
    EXPECT_EQ(screensOf(playtag::failScreen), below->tag == playtag::failScreen);
    below->remove();
  }
  EXPECT_EQ(getHearts(), 5);
}

TEST_F(LevelEndTest, AnAlertClosesBeforeTheQuestionWhetherToLeave) {
  openPauseScreen(kitchen->boosters);
  play("run 1.1\npress Touch Mode\nrun 1\npress Triple Tap\nback\nrun 0.6");
  EXPECT_TRUE(sees("3"));  // the taps that were chosen
  play("press Exit\nrun 1.5");
  // The alert comes over the question about leaving. The back key closes the alert first, then the
  // question, then the pause.
  demoClass::ShowPurchaseFail();
  play("run 0.6\nback\nrun 0.6");
  EXPECT_FALSE(director::scene()->child(screens::Message));
  EXPECT_TRUE(sees("Really Want to quit!"));
  play("back\nrun 1\nback\nrun 0.1");
  EXPECT_FALSE(kitchen->boosters->child(playtag::pauseScreen));
}

TEST_F(LevelEndTest, NumbersFollowTheStockWhereverBoostersComeFrom) {
  Node* pause = openPauseScreen(kitchen->boosters);
  run(1);
  // Added behind the back of the open pause screen, whose number has to follow.
  Common::addBooster(booster::NoBurn, 37);
  run(0.3f);
  EXPECT_TRUE(sees("37"));
  pause->remove();

  // The reason decides which bundle is offered: for OutOfTime it is the one with more time.
  glv.failReason = OutOfTime;
  openSecondChance(kitchen, 10000);
  run(1);
  EXPECT_TRUE(sees("More Time Bundle"));
  // ExtraTime shows on the second chance itself, InstaServe on its button once the level goes on.
  for (const int id : {booster::ExtraTime, booster::InstaServe}) Common::addBooster(id, 29);
  run(0.1f);
  EXPECT_TRUE(sees("You Have : 29 Chances"));
  play("run 1\npress OK\nrun 2");
  EXPECT_TRUE(sees("29"));  // on its button in the level
}

// ---- second chance

TEST_F(LevelEndTest, ASecondChanceIsPaidOnceAndEndsTheQuestion) {
  Common::addBooster(booster::ExtraTime, 1);
  glv.failReason = 0;
  openSecondChance(kitchen, 10000);
  // OK twice and the back key twice: the only ExtraTime is used once, the limit rises from 60 to
  // 90 by a single 30, and no lost screen follows.
  play("run 1.5\npress OK\npress OK\nback\nrun 0.3\nback\nrun 2");
  EXPECT_EQ(Common::getBoosterCount(booster::ExtraTime), 0);
  EXPECT_EQ(plan.LevelGoalValue[1], 90);
  EXPECT_EQ(screensOf(playtag::endScreen) + screensOf(playtag::failScreen), 0);

  key::BTNWatchAd = true;  // from a video watched to the end
  // With this reason the video's chance closes the question without adding time, so the limit is
  // still 90. The flag is taken back, or the next question would be answered by the same video.
  glv.failReason = 2;
  openSecondChance(kitchen, 10000);
  run(1);
  EXPECT_FALSE(key::BTNWatchAd);
  EXPECT_EQ(plan.LevelGoalValue[1], 90);
  EXPECT_EQ(screensOf(playtag::endScreen), 0);
  openSecondChance(kitchen, 10000);
  run(1);
  EXPECT_FALSE(sees("Watch Video Ad"));  // once in a while
}

TEST_F(LevelEndTest, WhoLeavesTheLessonByTheBackKeyHasNotGivenUp) {
  Common::addBooster(booster::ExtraTime, 1);
  // With hints on and one ExtraTime in stock, the second chance opens with a lesson. The first
  // back key ends the lesson, and only the second gives up.
  key::Setting_HintEnable = true;
  glv.failReason = OutOfTime;
  openSecondChance(kitchen, 10000);
  play("run 1.5\nback\nrun 1");
  EXPECT_EQ(screensOf(playtag::failScreen), 0);
  play("back\nrun 1");
  EXPECT_EQ(screensOf(playtag::failScreen), 1);
}

TEST_F(LevelEndTest, NobodyPaysForAChanceThatAVideoHasJustBrought) {
  Common::addBooster(booster::ExtraTime, 1);
  glv.failReason = 0;
  openSecondChance(kitchen, 10000);
  run(1.5f);
  // The flag is set just before OK is pressed. The video's 10 seconds make it 60 + 10, and the
  // ExtraTime in stock is not touched.
  key::BTNWatchAd = true;
  play("run 0.1\npress OK\nrun 2");
  EXPECT_EQ(Common::getBoosterCount(booster::ExtraTime), 1);
  EXPECT_EQ(plan.LevelGoalValue[1], 70);
}

TEST_F(LevelEndTest, AVideoThatIsReportedWhileThePlayerGivesUpStillSavesTheLevel) {
  openSecondChance(kitchen, 10000);
  play("run 1.5\npress JQ1_RE_CMNClose1.png\nrun 0.1");
  // The screen is already closing when the video is reported; the lost screen that would follow
  // must not come.
  key::BTNWatchAd = true;
  run(2);
  EXPECT_EQ(screensOf(playtag::failScreen), 0);
}

TEST_F(LevelEndTest, ABoughtBundleArrivesEvenWhenAnotherOneIsOnOffer) {
  glv.failReason = 0;
  // Each opening offers the next bundle, and the fourth comes back to the first. A purchase may
  // therefore be reported while a different bundle is on offer.
  for (const char* price : {"$ 1.99", "$ 2.99", "$ 4.99", "$ 1.99"}) {
    Node* offer = openSecondChance(kitchen, 10000);
    EXPECT_TRUE(sees(price));
    offer->remove();
  }
  // Everything in the bundle comes twice: 100 + 2 * 100 diamonds and 2 * 3 customers. The flag is
  // cleared afterwards, or the bundle would be given again.
  key::InAppQuantity = 2;
  store::set(productFlag(56), true);  // three customers, when the game ended too early
  openSecondChance(kitchen, 10000);
  run(3);
  EXPECT_EQ(getDiamond(), 300);
  EXPECT_EQ(Common::getBoosterCount(booster::ExtraCustomer), 6);
  EXPECT_NE(infiniteLivesSlot(), 0);
  EXPECT_FALSE(store::getBool(productFlag(56)));
}

TEST_F(LevelEndTest, DiamondsBoughtToGoOnArriveThoughTheShopWasClosedBeforeTheStoreAnswered) {
  // Each price is also the text of the button to press; the functions open the two screens that
  // sell for diamonds.
  const std::pair<std::string, std::function<Node*()>> all[] = {
      {"50", [&] { return openSecondChance(kitchen, 10000); }},
      {"33", [&] { return openBoosterPurchase(kitchen->boosters, booster::InstaServe); }}};
  for (const auto& [price, open] : all) {
    // With no diamonds at all, pressing the price leads to the shop.
    DECDiamond(getDiamond());
    Node* offer = open();
    play("run 1.5\npress " + price + "\nrun 1\npress OK\nrun 2\npress JQ1_RE_CMNClose1.png\nrun 1");
    // The answer of the store arrives after the shop is closed, so the screen that stayed open has
    // to take it.
    store::set(productFlag(1), true);
    run(6);
    EXPECT_EQ(getDiamond(), 110);
    offer->remove();
  }
}

TEST_F(LevelEndTest, GivingUpWarnsOfWhatEventsWouldLose) {
  // Closes the second chance and tells whether that brought up the lost screen. The first attempt
  // only shows the warning, the second goes through.
  const auto giveUp = [&](bool lasts) {
    play("press JQ1_RE_CMNClose1.png\nrun 0.9");
    EXPECT_EQ(screensOf(playtag::failScreen), lasts);
  };
  Common::addBooster(booster::ExtraTime, 1);  // no lesson about it: hints are switched off
  glv.failReason = 0;
  openSecondChance(kitchen, 10000);
  run(1.2f);
  // The event has to be on and its slot saved before the customer is reported; the like it then
  // gains is what giving up would lose.
  setEventActive(event::LikeFever, true);
  SaveTimeCommon(eventSlot(event::LikeFever));
  tellEvents(&EventDoor::customer, ServedCustomer{.coins = 5, .tips = 0, .liked = true, .mark = -1});
  giveUp(false);
  EXPECT_TRUE(sees("You will lose your achievements!"));
  EXPECT_TRUE(sees("LFEvent_Like.png"));
  giveUp(true);
}

// ---- lost

TEST_F(LevelEndTest, ALostLevelCostsOneLifeHoweverThePlayerLeaves) {
  INCLevelWinStreakCount(4);
  openLevelFailed(kitchen);
  // The streak is lost as soon as the screen opens, before any button is pressed.
  EXPECT_EQ(GETLevelWinStreakCount(), 0);
  // Try Again, the close button and the back key all leave this screen. Pressed together they cost
  // one life, 5 - 1, and it is gone before the map appears.
  play("run 1.2\npress Try Again\npress JQ1_RE_CMNClose1.png\nback\nrun 0.4\nback\nrun 1");
  EXPECT_EQ(getHearts(), 4);
  EXPECT_TRUE(key::isLevelFail);
  run(3);
  EXPECT_TRUE(onMap());
  EXPECT_EQ(getHearts(), 4);
}

TEST_F(LevelEndTest, WithInfiniteLivesItCostsNone) {
  // While this runs, leaving the lost screen takes none of the five lives.
  SET_INFHeartTimer(30);
  openLevelFailed(kitchen);
  play("run 1.2\nback\nrun 4");
  EXPECT_TRUE(onMap());
  EXPECT_EQ(getHearts(), 5);
}

TEST_F(LevelEndTest, OnlyWhatWasMissedIsCrossedOut) {
  // The target is 30 coins: 30 reach it and 29 do not. A crossed target and a crossed rule are
  // independent, so the last case expects both.
  struct Case {
    int coins;
    bool ruleBroken, target, rule;
  };
  for (const Case& each : {Case{30, true, false, true}, {29, false, true, false}, {29, true, true, true}}) {
    glv.goalArchieved = each.coins;
    glv.ruleBroken = each.ruleBroken;
    Node* failed = openLevelFailed(kitchen);
    // Looks for the cross only below the picture of that goal, since another goal may have one of
    // its own. A missing picture counts as not crossed.
    const auto crossed = [&](int goal, bool counts) {
      const Node* icon = pictureOn(*failed, getGoalImageName(goal, counts));
      return icon && pictureOn(*icon, "RE2_LFCrossSign.png");
    };
    EXPECT_EQ(crossed(GoalCoins, true), each.target) << each.coins;
    EXPECT_EQ(crossed(RuleNoBurntFood, false), each.rule) << each.coins;
    failed->remove();
  }
}

// ---- won

TEST_F(LevelEndTest, AWonLevelIsSavedAtOnceAndPaidOnce) {
  setReachLevel(3, 30);
  current.WhichLevel = 30;
  glv.earnCoin = 84;
  setTruckSubLevel(3, 30, 1);
  openLevelComplete(kitchen);
  // A game that ends here has lost nothing.
  EXPECT_EQ(getCoin(), 84);
  // Two diamonds come on top of the 100 from SetUp. No time has passed since the screen was
  // opened, so everything is saved before any animation.
  EXPECT_EQ(getDiamond(), 102);
  EXPECT_EQ(getTruckSubLevel(3, 30), 2);
  // A second opening gives no screen and pays nothing.
  EXPECT_FALSE(openLevelComplete(kitchen));
  // Next is pressed three times, before and after the screen begins to leave; coins and diamonds
  // stay as saved.
  play("run 4\npress Next\npress Next\nrun 0.1\npress Next\nrun 4");
  EXPECT_TRUE(onMap());
  EXPECT_EQ(getCoin(), 84);
  EXPECT_EQ(getDiamond(), 102);
}

TEST_F(LevelEndTest, AVideoPaysTheCoinsOnceMore) {
  host::answer("isRewardVideoAvailable", true);
  host::answer("isInternetConnected", true);
  setReachLevel(1, 7);
  current = {.RunningTruck = 3, .WhichLevel = 6, .WhichSubLevel = 1};  // only the first truck's has no such video
  glv.earnCoin = 84;
  glv.doubleCoinEarn = 40;
  openLevelComplete(kitchen);
  play("run 8\npress 2X Coins\nrun 0.5");
  // The pressed button leaves the name of what the video is for, and the flag set next stands for
  // a video watched to its end.
  EXPECT_EQ(key::TempItem.get(), "DoubleCoins");
  key::DoubleCoins = true;
  run(0.1f);
  // 84 twice. The sum is saved at once, while the number on the screen gets there later, and the
  // button is gone by then.
  EXPECT_EQ(getCoin(), 168);
  run(3);
  EXPECT_TRUE(sees("168"));
  EXPECT_FALSE(sees("2X Coins"));
  EXPECT_EQ(getCoin(), 168);
}

TEST_F(LevelEndTest, TheReachLevelRisesOnlyWithItsOwnShifts) {
  setTruckLevels(3, 30);
  store::set("HsetReachLevel_3", 5);
  // Level 4 lies below the reached 5, so winning it again changes nothing. Level 5 is the reached
  // one and raises it to 6.
  current.WhichLevel = 4;
  openLevelComplete(kitchen)->remove();
  EXPECT_EQ(getReachLevel(3), 5);
  current.WhichLevel = 5;
  openLevelComplete(kitchen);
  EXPECT_EQ(getReachLevel(3), 6);
}

TEST_F(LevelEndTest, NoShiftCountsThatWasNotPlayed) {
  // A shift counts if it is the next one: with one won, shift 2 makes two, while 1 is an old one
  // and 3 would leave a gap. The extra shift counts on top, 3 to 4.
  struct Case {
    int shift;
    bool extra;
    int before, after;  // shifts won
  };
  // The next shift, one that was won elsewhere or in an event's round, and the extra one.
  for (const Case& each : {Case{2, false, 1, 2}, {1, false, 1, 1}, {3, false, 1, 1}, {3, true, 3, 4}}) {
    SCOPED_TRACE(testing::Message() << each.shift << each.extra);
    current.WhichSubLevel = each.shift;
    current.IsExtraShiftEnable = each.extra;
    setTruckSubLevel(3, 2, each.before);
    openLevelComplete(kitchen)->remove();
    EXPECT_EQ(getTruckSubLevel(3, 2), each.after);
  }
}

TEST_F(LevelEndTest, TheLastKeyOpensTheNextTruck) {
  for (const int truck : {1, 2, 3}) setTruckStatus(truck, truck == 1);
  // Nine keys are collected, so the one of level 10 is the last that is missing.
  for (int level = 1; level < 10; ++level) setLevelKeyAnim(1, level, KeyCollected);
  setReachLevel(1, 10);
  current.RunningTruck = 1;
  current.WhichLevel = 10;
  Common::setConfigObj(1);
  // The index counts from 0 and shifts from 1. The next truck must stay closed before each of
  // these shifts and open with the last.
  const int keyShift = Common::CMNGetKeyIndex(1, 10) + 1;
  for (int shift = 1; shift <= keyShift; ++shift) {
    EXPECT_NE(getTruckStatus(2), 1);
    current.WhichSubLevel = shift;
    openLevelComplete(kitchen)->remove();
  }
  EXPECT_EQ(getTruckStatus(2), 1);
  // The opened truck is also next in line for the download.
  EXPECT_EQ(download.AutoDownloadWhichTruck, 2);
}

TEST_F(LevelEndTest, AKeyComesOnlyOnce) {
  int keys = 0;
  // Stands in for the event, to count the keys that wins report to it; true adds 1.
  replaceEvent({.event = event::CookPass, .won = [&](const Win& win) {
                  keys += win.key;
                  return std::vector<EventGain>{};
                }});
  setEventActive(event::CookPass, true);
  SaveTimeCommon(eventSlot(event::CookPass));
  current.WhichLevel = 1;
  while (Common::CMNGetKeyIndex(3, current.WhichLevel) != 2) ++current.WhichLevel;
  for (const int shift : {1, 2, 3, 3, 3}) {  // the last two: an extra shift, a round of an event
    current.WhichSubLevel = shift;
    openLevelComplete(kitchen)->remove();
    // 0 after the first two shifts and 1 after the third, whose index is 2. The repeats add
    // nothing, so the sum stays 1.
    EXPECT_EQ(keys, shift == 3);
  }
  // With every truck finished there is no new key left, and then even a shift already won brings
  // one again.
  for (int truck = 1; truck <= TruckCount; ++truck) finish(truck, truckLevels[truck - 1]);
  current.WhichSubLevel = 3;
  openLevelComplete(kitchen)->remove();
  EXPECT_EQ(keys, 2);  // there are no others to collect
}

TEST_F(LevelEndTest, AFirstShiftIsReportedToBothServices) {
  const auto reported = [](const char* service) {
    int count = 0;
    for (const host::Call& call : host::calls(service)) count += call.arguments[0].starts_with("LC_T_");
    return count;
  };
  for (const int shift : {1, 2}) {
    current.WhichSubLevel = shift;
    // Forgets the calls of the round before, so each shift is counted by itself.
    host::reset();
    Node* complete = openLevelComplete(kitchen);
    run(2);
    complete->remove();
    // One service hears of the first shift only, the other of both, and neither twice.
    EXPECT_EQ(reported("sendFirebaseEventStar"), shift == 1);
    EXPECT_EQ(reported("sendGameAnalyticsEvent"), 1);
  }
}

TEST_F(LevelEndTest, EventsGainAndShowIt) {
  int flowers = 6;
  replaceEvent({.event = event::CookPass, .won = [](const Win&) {
                  return std::vector<EventGain>{{"CPEventProgressIcon0.png", 1}, {"CPEventProgressIcon1.png", 1}};
                }});
  replaceEvent({.event = event::Tree, .won = [&](const Win&) {
                  // Gives its six flowers once and 0 afterwards. The check for 0 below proves that
                  // the event was asked.
                  return std::vector<EventGain>{{"AEGift_PlantFlower.png", std::exchange(flowers, 0)}};
                }});
  replaceEvent({.event = event::Dice, .won = [](const Win&) {
                  return std::vector<EventGain>{{"RDE_TokenIcon.png", 3}};
                }});
  for (const int event : {event::CookPass, event::Tree}) {
    setEventActive(event, true);
    SaveTimeCommon(eventSlot(event));
  }
  openLevelComplete(kitchen);
  run(4);
  for (const char* gain : {"AEGift_PlantFlower.png", "CPEventProgressIcon0.png", "CPEventProgressIcon1.png"})
    EXPECT_TRUE(sees(gain));
  EXPECT_FALSE(sees("RDE_TokenIcon.png"));  // that event is not on
  EXPECT_EQ(flowers, 0);
  // Each active event has one entry: the tree its six flowers, the other event 1, though it
  // reported two gains of 1. The dice are missing, as their event is off.
  const std::map<int, int> once{{event::Tree, 6}, {event::CookPass, 1}};
  EXPECT_EQ(levelScreens.AllEventIconAddEffectLSValue, once);
}

}  // namespace
