/*
 * Tests the hub's panel: its buttons, wallets, event icons and the play button that finds the next
 * level. Progress is written straight into the stored keys, enter() builds a new panel from it,
 * and taps or elapsed time then change what is shown or opened. Many tests look at the same panel
 * again after a short run, since it follows the stored values while it stands. The play button
 * also writes to current, which the map shares, so its tests check that the map's own level comes
 * back.
 */
#include <functional>

#include "core/events.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "engine/clock.h"
#include "events/kit/doors.h"
#include "hub/panel/event_icons.h"
#include "hub/panel/next_level.h"
#include "hub/panel/wallet_bar.h"
#include "hub/services.h"
#include "hub/shop/keys.h"
#include "hub/shop/starter_packs.h"
#include "play/level/win.h"
#include "tests/hub/hub_test.h"

namespace {

TEST_F(HubTest, EachButtonOpensItsPopup) {
  useDoubles(true);
  reach(60);
  // Three lives leave room for more; with full lives the button would not open their shop.
  INCHearts(3);
  key::IsSpinAvailable = true;
  enter();
  // The rows build on each other and must keep their order. The menu starts folded, is folded out
  // by the first press of UIT_Menu.png, serves the taps after it and is folded up again in the
  // last row. An empty text means that nothing may open.
  const struct {
    const char* taps;
    std::string opens;
  } cases[] = {{"tap 1076 581", "1219/0"},
               {"tap 668 612", "1219/0"},
               {"tap 470 612", "1219/0"},
               {"tap 285 612", "1224/0"},
               {"tap 173 543", "1264/0" + getStarterPackSeqNo()},
               {"press RE2_UIT_WatchADBTN.png", "1221/0"},
               {"press Spin", "1216/0"},
               {"press Rewards", "1279/0"},
               {"drag 1082 300 1082 420 0.3\nrun 1\npress RE2_UIT_CandyTimerPnlCollect.png", "1212/0"},
               {"tap 830 50", ""},  // the menu is folded up
               {"press UIT_Menu.png\nrun 1\ntap 830 50", "1223/0"},
               {"tap 745 46", "1219/2"},
               {"tap 668 46", "1238/3"},
               {"tap 591 46", "1281/0"},
               {"tap 514 46", "1232/0"},
               {"tap 437 46", ""},  // only for who is signed in
               {"press UIT_Menu.png\nrun 1\ntap 830 50", ""}};
  for (const auto& [taps, opens] : cases) {
    play(std::string(taps) + "\nrun 1.5");
    EXPECT_EQ(opened(), opens) << taps;
    panel().closePopups();
  }
}

TEST_F(HubTest, OneTapAtATime) {
  useDouble(screens::Shop);
  useDouble(screens::LivesShop);
  enter();
  // The second tap comes while the shop is still opening, the third when it stands open. Neither
  // may reach the button of the lives below.
  play("tap 668 612\nrun 0.1\ntap 285 612\nrun 1\ntap 285 612\nrun 0.1");
  EXPECT_EQ(opened(), "1219/0");
  panel().closePopups();
  play("run 0.1\ntap 285 612\nrun 0.3");
  EXPECT_EQ(opened(), "1224/0");
}

TEST_F(HubTest, AHurriedSecondTapOnTheWayOutOpensNothingBelow) {
  for (const int screen : {screens::World, screens::Upgrades}) {
    reach(60);
    enter();
    panel().OpenPopup(screen);
    // The popup's way out lies over the shop button of the panel. The tap 0.2 seconds later must
    // not fall through to it, but after another second the same spot opens the shop.
    play("run 2\ntap 1076 581\nrun 0.2\ntap 1076 581\nrun 1");
    EXPECT_FALSE(panel().child(screens::Shop)) << screen;
    play("tap 1076 581\nrun 1");
    EXPECT_TRUE(panel().child(screens::Shop)) << screen;
  }
}

TEST_F(HubTest, LivesAreSoldOnlyToWhoCanUseThem) {
  useDouble(screens::LivesShop);
  useDouble(screens::FullLives);
  // Enters the map anew, which clears away the popup of the call before, so the result belongs to
  // this tap alone.
  const auto tapped = [this] {
    enter();
    play("tap 285 612\nrun 1");
    return opened();
  };
  EXPECT_EQ(tapped(), "1224/0");
  // Finds the plus even when it is hidden. It belongs to this panel, so it can be used until the
  // next tapped() builds another one.
  const Node* plus = pictureOn(*panel().wallets->currencyBar(WalletBar::Lives), "N1_UITopPanelPlus.png");
  EXPECT_TRUE(plus->visible);
  SaveTimeCommon(slot::InfiniteLives30);
  run(0.6f);
  EXPECT_FALSE(plus->visible);
  setTimerStatus(slot::InfiniteLives30, false);
  INCHearts(5);
  EXPECT_EQ(tapped(), "");
  EXPECT_TRUE(sees("Lives already full!"));
  // With event 12 active and this timer running, five lives are no longer full. Three more make
  // eight, and then the popup for full lives comes instead of the shop.
  constexpr int cookPassSlot = 13;
  setEventActive(12, true);
  SaveTimeCommon(cookPassSlot);
  EXPECT_EQ(tapped(), "1224/0");  // it has room for more
  INCHearts(3);
  EXPECT_EQ(tapped(), "1326/0");
}

TEST_F(HubTest, ATourLetsOnlyItsOwnButtonAnswer) {
  useDouble(screens::Shop);
  enter();
  // During a tour the taps are swallowed until HintIdentity names the button that is meant to be
  // tapped.
  hints.isHintAvailable = true;
  play("tap 668 612\npress RE2_UIT_WatchADBTN.png\nrun 1\ntap 1076 581\nrun 1");
  EXPECT_EQ(opened(), "");
  hints.HintIdentity = control::Shop;
  play("tap 1076 581\nrun 1");
  EXPECT_EQ(opened(), "1219/0");
}

TEST_F(HubTest, WalletsFollowWhatThePlayerHas) {
  enter();
  INCCoin(900);
  INCDiamond(7);
  INCHearts(4);
  run(0.6f);
  // The fifth life is still missing, so the countdown to it runs down from 30 minutes.
  for (const char* text : {"900", "7", "4", "29m:59s"}) EXPECT_TRUE(sees(text)) << text;
  INCHearts(1);
  run(0.6f);
  EXPECT_TRUE(sees("Full"));
  SaveTimeCommon(slot::InfiniteLives120);
  SaveTimeCommon(slot::InfiniteLives60);
  // Both timers began together and 3590 seconds have gone. The longer one has 7200 - 3590 = 3610
  // left, which is the time shown, and the number of lives is hidden meanwhile.
  sysclock::advance(3600 - 10);
  run(0.6f);
  EXPECT_TRUE(sees("01h:00m:10s"));
  EXPECT_FALSE(sees("5"));
  // That makes 7290 seconds, past both timers, so the number comes back.
  sysclock::advance(3700);
  run(0.6f);
  EXPECT_TRUE(sees("5") && sees("Full"));
}

TEST_F(HubTest, TheMiniGameIsOpenForTwelveHoursFromEachNewTruckOn) {
  // Asks after coming to the map again, so the last check of a round also shows that a mere return
  // doesn't open the game anew.
  const auto isOpen = [this] {
    enter();
    return isEventActive(event::MiniGame, false);
  };
  reach(10);
  for (const bool newTruck : {false, true}) {  // first the game begins
    if (newTruck) {
      // Level 10 is the last of the first truck; winning it opens the second, which starts another
      // twelve hours.
      current.WhichLevel = 10;
      current.WhichSubLevel = 1;
      recordWin();
      ASSERT_EQ(getTruckStatus(2), 1);
    }
    EXPECT_TRUE(isOpen());
    sysclock::advance(12 * 3600 - 10);
    EXPECT_TRUE(isOpen());
    sysclock::advance(10);
    run(1.1f);
    EXPECT_FALSE(isOpen());
  }
}

TEST_F(HubTest, WhoClosesTheGameOverItsLastKeyFindsTheGiftNextTime) {
  constexpr int level = 12;  // the last one's key is at the gate already
  for (const int truck : TruckSequence) finish(truck, getTruckLevels(truck));
  setLevelKeyAnim(TruckCount, getTruckLevels(TruckCount), KeyAtGate);
  setLevelKeyAnim(TruckCount, level, KeyNone);
  current.RunningTruck = TruckCount;
  current.WhichLevel = level;
  // The shift that brings the key is the one played now, and those before it are recorded as done.
  // So this win yields the last missing key.
  current.WhichSubLevel = Common::CMNGetKeyIndex(TruckCount, level) + 1;
  setTruckSubLevel(TruckCount, level, current.WhichSubLevel - 1);
  recordWin();
  // Counted after the win, so that the 500 below are the gift alone.
  const int coins = getCoin();

  // Stands for a new start of the game: the run is forgotten and the scene is empty, while the
  // stored progress remains.
  forgetRun();
  director::replace(std::make_unique<Scene>());
  key::TruckPack(TruckCount) = true;
  key::UIScreenHint(lesson::FirstLevel) = 1;
  repairTruckProgress();
  // The first visit pays the gift; the second must find the same amount, or it would have been
  // paid twice.
  for (int visit = 0; visit < 2; ++visit) {
    Common::RedirectToRunningWorld();
    run(3);
    EXPECT_EQ(getCoin(), coins + 500);
  }
}

TEST_F(HubTest, WhoHasAllKeysIsLedToWhatHeHasNotPlayedYet) {
  for (const int truck : TruckSequence) finish(truck, getTruckLevels(truck));
  current.RunningTruck = TruckCount;
  enter();
  const auto play = [this] {
    panel().nextLevel->play();
    // Copied before the popup closes, since closing gives current back to the map's own level.
    const Level next = current;
    panel().closePopups();
    return next;
  };
  setTruckSubLevel(20, 3, 1);  // its pack isn't here
  EXPECT_TRUE(play().IsExtraShiftEnable);
  // One shift of this level is played, so the second is the one to offer. The trucks 5 to 15 are
  // filled up below so that they have nothing left that could come before it.
  setTruckSubLevel(4, 7, 1);
  for (int level = 1; level <= getTruckLevels(15); ++level) setTruckSubLevel(15, level, 4);
  EXPECT_EQ(current.RunningTruck, TruckCount);
  for (int truck = 5; truck < 15; ++truck)
    for (int level = 1; level <= getTruckLevels(truck); ++level) setTruckSubLevel(truck, level, 4);
  const Level next = play();
  EXPECT_EQ(format("%d %d %d", next.RunningTruck, next.WhichLevel, next.WhichSubLevel), "4 7 2");
}

TEST_F(HubTest, FreeRewardsAreMarkedAsSoonAsTheyWait) {
  constexpr int caseFills = 55;
  reach(10);
  SaveTimeCommon(caseFills);
  enter();
  // Kept over the wait without entering again, so the mark has to change on the panel that already
  // stands.
  const Node* mark = pictureOn(*panel().icons, "UIT_Exclamation.png");
  EXPECT_FALSE(mark->visible);
  key::ShopGiftOfTheDayAvailable = true;  // which is all that the menu looks for
  sysclock::advance(1800);
  run(2);
  EXPECT_TRUE(mark->visible);
}

TEST_F(HubTest, AnEventsIconMayBeAPictureAlone) {
  replaceEvent({.event = event::Tree, .hubIcon = [] { return HubIcon{"BPEvent.png"}; }});
  setEventActive(event::Tree, true);
  SaveTimeCommon(eventSlot(event::Tree));
  enter();
  EXPECT_TRUE(sees("BPEvent.png"));
}

TEST_F(HubTest, OfTheInfiniteLivesTheLongestStay) {
  SaveTimeCommon(slot::InfiniteLives120);
  // The first timer has 100 of its 7200 seconds left when the shorter one starts with 3600. What
  // counts is the time left, so the shorter one stays.
  sysclock::advance(7100);
  SaveTimeCommon(slot::InfiniteLives60);
  enter();
  EXPECT_FALSE(getTimerStatus(slot::InfiniteLives120));
  EXPECT_TRUE(getTimerStatus(slot::InfiniteLives60));
}

// ---- the play button

TEST_F(HubTest, ThePlayButtonStartsTheFirstLevelWithoutItsKey) {
  // The number counts over both trucks: the first has 10 levels, so level 4 of the second shows 14
  // and level 2 shows 12. The shift follows those already played. In the last row a key waits at
  // the gate, so there is no button, yet the level behind the gate is noted.
  const struct {
    int reached;
    std::function<void()> but;
    const char* number;  // null: nothing to play
    int truck, level, shift;
  } cases[] = {{1, [] {}, "1", 1, 1, 1},
               {14, [] { setTruckSubLevel(2, 4, 1); }, "14", 2, 4, 2},
               {14, [] { setLevelKeyAnim(2, 2, KeyNone); }, "12", 2, 2, 3},
               {21, [] { setLevelKeyAnim(2, 10, KeyAtGate); }, nullptr, 2, 11, 1}};
  for (const auto& [reached, but, number, truck, level, shift] : cases) {
    SetUp();
    reach(reached);
    but();
    enter();
    EXPECT_EQ(sees("TLV_PlayBTN.png"), number != nullptr) << reached;
    EXPECT_TRUE(!number || sees(number)) << number;
    EXPECT_EQ(key::PlayTempTruck.get(), truck);
    EXPECT_EQ(key::PlayTempLevel.get(), level);
    EXPECT_EQ(key::PlayTempSubLevel.get(), shift);
  }
  // Goes on from the last row: with the key collected the gate no longer stops the player, and
  // showPlayButton() has to look again.
  setLevelKeyAnim(2, 10, KeyCollected);  // the gate opens
  hub::showPlayButton(true);
  play("press TLV_PlayBTN.png\nrun 1");
  EXPECT_TRUE(panel().child(screens::LevelStart));
}

TEST_F(HubTest, BehindTheLastGateThePlayButtonLeadsToTheNewTruck) {
  reach(10);
  setLevelKeyAnim(1, 10, KeyAtGate);
  enter();
  EXPECT_FALSE(sees("TLV_PlayBTN.png"));
  setLevelKeyAnim(1, 10, KeyCollected);
  setTruckStatus(2, 1);
  hub::showPlayButton(true);
  EXPECT_TRUE(sees("11"));
}

// Or when another popup takes its place.
TEST_F(HubTest, TheMapsOwnLevelReturnsWhenTheStartIsClosed) {
  // The plus turns the lambda into a plain function pointer, so that both ways out have one type
  // in the list.
  for (void (*leave)() : {hub::startScreenClosed, +[] { hub::openPopup(screens::Shop); }}) {
    SetUp();
    reach(14);
    current.RunningTruck = 1;
    current.WhichLevel = 6;
    enter();
    // The button leads to level 4 of truck 2 and clears this flag, while the map stands at level 6
    // of truck 1. Leaving must bring the map's level back.
    current.IsExtraShiftEnable = true;
    play("press TLV_PlayBTN.png\nrun 1");
    EXPECT_EQ(current.RunningTruck, 2);
    EXPECT_EQ(current.WhichLevel, 4);
    EXPECT_FALSE(current.IsExtraShiftEnable);
    leave();
    EXPECT_EQ(current.RunningTruck, 1);
    EXPECT_EQ(current.WhichLevel, 6);
  }
}

TEST_F(HubTest, AHandPointsAtThePlayButtonAfterAWhile) {
  key::Setting_HintEnable = true;
  enter();
  const Node* hand = panel().nextLevel->hintHand;
  run(8);
  EXPECT_FALSE(hand->visible);
  run(1.5f);
  EXPECT_TRUE(hand->visible);
  // The tap starts the wait afresh: 9 seconds later the hand is still away, though it would long
  // have been due.
  play("tap 500 300\nrun 9");
  EXPECT_FALSE(hand->visible);
  panel().OpenPopup(screens::Shop);
  run(2);
  EXPECT_FALSE(hand->visible);

  for (int level = 1; level <= getTruckLevels(1); ++level) setLevelKeyAnim(1, level, KeyCollected);
  enter();  // nothing is left to play
  run(11);
  // Asked from the new panel, because hand pointed into the one that enter() has removed.
  EXPECT_FALSE(panel().nextLevel->hintHand->visible);
}

}  // namespace
