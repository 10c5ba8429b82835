/*
 * Tries the popups around a level on a bare screen: advice and the free booster on the start
 * screen, and the bag that explains boosters. The fixture has unlocked the boosters beforehand,
 * and each test adds the flags or diamonds it needs before opening a popup.
 */
#include "play/popups.h"

#include "core/goods/boosters.h"
#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/screens.h"
#include "core/tags.h"
#include "hub/services.h"
#include "play/keys.h"
#include "play/level/keys.h"
#include "play/level/services.h"
#include "play/level/start.h"
#include "tests/play/level_test.h"

namespace {

using PlayPopupsTest = LevelTest;

TEST_F(PlayPopupsTest, AdviceIsBoughtAndTakenAlong) {
  current.WhichLevel = 9;  // nothing may burn
  current.WhichSubLevel = 1;
  key::isLevelFail = true;
  // The advised booster costs 35, the caption of its button. With 34 the purchase is refused and
  // nothing is taken; one more diamond makes it exact and leaves 0.
  INCDiamond(34);
  openLevelStart(screen);
  run(1.5f);
  play("press 35\nrun 1.5");
  EXPECT_TRUE(sees("You do not have enough diamond to purchase this Booster"));
  EXPECT_EQ(getDiamond(), 34);
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  INCDiamond(1);
  play("press 35\nrun 3");
  EXPECT_EQ(getDiamond(), 0);
  EXPECT_EQ(Common::getBoosterCount(booster::NoBurn), 1);
  EXPECT_FALSE(sees("Finding level hard? This booster might help. Try it now!"));
  EXPECT_TRUE(sees("StartScreen_BoosterBack2.png"));
}

TEST_F(PlayPopupsTest, FreeBoosterIsRevealedOnce) {
  key::AdPlayEnable = true;
  // The sign hangs once it has come in from beyond the right edge, at IPAD_WIDTH.
  const auto signHangs = [](Node* start) {
    return dynamic_cast<LevelStart*>(start)->freeBooster->position.x < IPAD_WIDTH;
  };
  for (bool first : {true, false}) {
    Node* start = openLevelStart(screen);
    run(1.5f);
    EXPECT_EQ(sees("Revealed Booster Ads"), first);
    if (first) play("press Great\nrun 2");
    EXPECT_TRUE(signHangs(start) && !sees("Revealed Booster Ads"));
    start->remove();
  }
  // Resetting this makes the reveal due again. Closing it with the back key must bring the sign in
  // just as "Great" does.
  key::AdPlayHint(0) = 0;
  Node* start = openLevelStart(screen);
  run(1.5f);
  EXPECT_FALSE(signHangs(start));
  closePopupOn(start);  // the back key
  run(2);
  EXPECT_TRUE(signHangs(start) && !sees("Revealed Booster Ads"));
}

TEST_F(PlayPopupsTest, BagExplainsWhatIsUnlocked) {
  screens::open(screens::BoosterBag, {.parent = screen});
  run(1);
  play("press Extra Time\nrun 1");
  EXPECT_TRUE(sees("Give you 30 more seconds"));
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_TRUE(sees("Extra Time"));  // that only put the card away
  play("press JQ1_RE_CMNClose1.png\nrun 1");
  EXPECT_FALSE(sees("Extra Time"));

  // Wipes the fixture's progress, so that with truck 1 at level 4 Insta Cook is listed and Auto
  // Serve isn't.
  store::clear();
  setTruckStatus(1, 1);
  setReachLevel(1, 4);
  screens::open(screens::BoosterBag, {.parent = screen});
  run(1);
  EXPECT_TRUE(sees("Insta Cook"));
  EXPECT_FALSE(sees("Auto Serve"));
}

}  // namespace
