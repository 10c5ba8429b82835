/*
 * Checks how progress is stored and mended: keys and shifts per level, the level reached per
 * truck, which trucks are open, and item levels with their upgrades. Most tests write a state,
 * often a contradictory one, run a repair, a sign-in or a conversion, and read the state back.
 * Truck tables are loaded by setConfigObj or CMNCfgOnLevelScreen and shared, so several tests
 * check that work on one truck leaves another's data alone. The last tests replace the map scenes
 * to see where the way back leads.
 */
#include "core/progress/progress.h"

#include <chrono>
#include <filesystem>

#include "core/goods/wallet.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "core/progress/upgrades.h"
#include "engine/files.h"
#include "engine/store.h"
#include "tests/game.h"

namespace {

struct ProgressTest : GameTest {
  void SetUp() override {
    GameTest::SetUp();
    // Trucks count from 1 and the table from 0. The counts must be there before the repair, which
    // opens nothing without them.
    for (const int truck : TruckSequence) setTruckLevels(truck, truckLevels[truck - 1]);
    repairTruckProgress();
  }
  // Both ends of the range are included.
  void collectKeys(int truck, int first, int last, int state = KeyCollected) {
    for (int level = first; level <= last; ++level) setLevelKeyAnim(truck, level, state);
  }
};

TEST_F(ProgressTest, LevelsCountOverAllTrucks) {
  for (const auto& [truck, before] : std::vector<std::pair<int, int>>{{0, 0}, {1, 0}, {2, 10}, {41, 1270}})
    EXPECT_EQ(getLevelNumPref(truck), before) << truck;
  // A number past the last truck is treated as the last truck, so the total below has to add that
  // truck's own levels.
  EXPECT_EQ(getLevelNumPref(TruckCount + 1), getLevelNumPref(TruckCount));
  EXPECT_EQ(getTotalKeys(), getLevelNumPref(TruckCount) + truckLevels.back());
  EXPECT_EQ(getReachLevelGlobal(), 1);
  setTruckStatus(2, 1);
  setReachLevel(2, 4);
  // A lower level doesn't take back a higher one: truck 2 stays at 4, which is 10 + 4 = 14 over
  // all trucks. Level 99 is cut to the truck's 20.
  setReachLevel(2, 3);
  EXPECT_EQ(getReachLevelGlobal(), 14);
  setReachLevel(2, 99);
  EXPECT_EQ(getReachLevel(2), 20);
}

TEST_F(ProgressTest, AFreshStartTakesLittleTimeAndOpensTheFirstTruck) {
  // The fixture has already filled the store, so it is emptied to make the repair start from
  // nothing.
  store::clear();
  const auto start = std::chrono::steady_clock::now();
  repairTruckProgress();
  for (const int truck : TruckSequence) Common::CMNCfgOnLevelScreen(truck, true);
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(1));
  EXPECT_EQ(Common::getReachTruck(), 1);
  EXPECT_EQ(getAllCollectedKeys(), 0);
}

TEST_F(ProgressTest, KeysOpenTheNextTruck) {
  collectKeys(1, 1, 9);
  setLevelKeyAnim(1, 10, KeyEarned);  // not shown yet
  checkForAutoCollectedKeys();
  repairTruckProgress();
  EXPECT_EQ(getTruckStatus(2), 0);
  // A key at the gate counts as the tenth of truck 1's ten and is turned into a collected one on
  // the way; a merely earned key did neither.
  setLevelKeyAnim(1, 10, KeyAtGate);
  checkForAutoCollectedKeys();
  EXPECT_EQ(getTruckStatus(2), 1);
  EXPECT_EQ(getLevelKeyAnim(1, 10), KeyCollected);
  collectKeys(2, 1, 3);
  EXPECT_EQ(getAllCollectedKeys(), 13);

  setTruckStatus(2, 0);  // lost, but the keys are there
  repairTruckProgress();
  EXPECT_EQ(getTruckStatus(2), 1);
}

TEST_F(ProgressTest, MissingLevelCountsOpenNothing) {
  // With zero levels, zero keys would already look like all of them, and truck after truck would
  // open.
  for (const int truck : TruckSequence) setTruckLevels(truck, 0);
  checkForAutoCollectedKeys();
  EXPECT_EQ(Common::getReachTruck(), 1);
  setReachLevel(1, 7);
  // Nor may a missing count pull the reached level down.
  setReachLevel(1, 1);
  EXPECT_EQ(getReachLevel(1), 7);
}

// Keys and shifts are mended from each other. Levels 2 and 4 have done the shift that yields their
// key, so the key becomes collected. Level 5 has the key but no shift, so the shift is filled in.
// Level 6 has neither and stays empty.
TEST_F(ProgressTest, AStartMendsKeysAndShiftsThatDisagree) {
  Common::setConfigObj(1);
  // The index counts from 0, the stored shift from 1.
  const auto keyShift = [](int level) { return Common::CMNGetKeyIndex(1, level) + 1; };
  for (const int level : {2, 3, 4, 10}) setTruckSubLevel(1, level, keyShift(level));
  setLevelKeyAnim(1, 4, KeyEarned);
  setLevelKeyAnim(1, 5, KeyCollected);
  repairTruckProgress();
  for (const int level : {2, 4}) EXPECT_EQ(getLevelKeyAnim(1, level), KeyCollected);
  // At a gate the key is only marked as earned, since a collected one would open it without the
  // player.
  for (const int gate : {3, 10}) EXPECT_EQ(getLevelKeyAnim(1, gate), KeyEarned);  // which stays closed
  EXPECT_EQ(getTruckSubLevel(1, 5), keyShift(5));
  EXPECT_EQ(getLevelKeyAnim(1, 6), KeyNone);
  setTruckSubLevel(1, 5, 2147483647);  // damaged
  EXPECT_LT(getTruckSubLevel(1, 5), 1000);
}

// Truck 3 is the furthest open one, so truck 2 must have been finished and gets its full 20
// levels, though nothing of it is stored. Truck 3 itself reaches as far as its four keys.
TEST_F(ProgressTest, ASignInCompletesTheTrucksBeforeTheLast) {
  for (const int truck : {2, 3}) setTruckStatus(truck, 1);
  key::TruckInitOnce(3) = true;  // its document was in the cloud, that of truck 2 wasn't
  collectKeys(3, 1, 4);
  setDataAfterSignIN();
  EXPECT_EQ(getReachLevel(2), 20);
  EXPECT_EQ(getReachLevel(3), 4);
  EXPECT_GT(getTruckSubLevel(3, 4), 0);
  // More keys and a second sign-in don't move the reached level again.
  collectKeys(3, 5, 9);
  setDataAfterSignIN();
  EXPECT_EQ(getReachLevel(3), 4);

  // The keys of the completed truck are asked for after its level screen has been set up.
  Common::CMNCfgOnLevelScreen(2, true);
  EXPECT_EQ(getTruckCollectedKeys(2), 20);
}

// The cloud may answer in the middle of a level.
TEST_F(ProgressTest, ASignInLeavesTheRunningTruckItsDishes) {
  for (const int truck : {2, 3}) setTruckStatus(truck, 1);
  current.RunningTruck = 2;
  Common::CMNCfgOnLevelScreen(2, true);
  // Dish names and the recipe range come from the tables of the truck loaded last. The sign-in
  // works on other trucks too, and must leave these as they were.
  const std::string dish = Common::getItemImageName(501, 1);
  const int last = plan.RecipeEnd;
  setDataAfterSignIN();
  EXPECT_EQ(Common::getItemImageName(501, 1), dish);
  EXPECT_EQ(plan.RecipeEnd, last);
}

TEST_F(ProgressTest, AnEarlyVersionsTrucksAreComplete) {
  store::set("VaviRoredOpen7", true);
  store::set("LevelFinishedVaviRored7", 12);
  store::set("VaviRoredOpen9", true);
  store::set("LevelFinishedVaviRored9", 1);  // opened, hardly played
  store::set("VaviRoredOpen40", true);
  store::set("LevelFinishedVaviRored40", 2);
  store::set("GameTotalCoin", 500);
  store::set("GameTotalDiamond", 90);
  // The old and the new balance aren't added up; the larger one stays. So 800 coins win over 500,
  // and 90 diamonds over none.
  INCCoin(800);
  Common::checkOldFlowUserData();
  EXPECT_EQ(getCoin(), 800);
  EXPECT_EQ(getDiamond(), 90);
  EXPECT_EQ(Common::getReachTruck(), 3);
  // Trucks 1 and 2 are complete, 10 + 20 keys, and truck 3 is open.
  EXPECT_EQ(getAllCollectedKeys(), 30);
  EXPECT_EQ(getReachLevel(2), 20);
  Common::setConfigObj(2);
  EXPECT_EQ(Common::getItemLevel(2, 0), int(Common::CMNGetItemDetails(0, 2).upgradePrice.size()));

  // The conversion runs once; a later change of the old balance has no effect.
  store::set("GameTotalCoin", 5000);
  Common::checkOldFlowUserData();
  EXPECT_EQ(getCoin(), 800);
}

// ---- items and upgrades

TEST_F(ProgressTest, ItemLevelsStayWithinTheirOwnTrucksPrices) {
  Common::CMNCfgOnLevelScreen(1, true);
  ASSERT_EQ(Common::CMNGetItemDetails(0, 1).upgradePrice.size(), 2u);
  // A level can't exceed the number of prices, so 5 becomes 2 here. Truck 2's item is set while
  // truck 1's table is loaded, and must be measured by its own prices.
  Common::setItemLevel(1, 0, 5);
  Common::setItemLevel(2, 0, 3);
  Common::setItemLevel(1, 503, 5);
  EXPECT_EQ(Common::getItemLevel(1, 0), 2);
  EXPECT_EQ(Common::getItemLevel(2, 0), 3);  // truck 1's table has no say in it
  EXPECT_EQ(Common::CMNGetItemDetails(0, 2).level, 3);
  EXPECT_EQ(Common::getItemLevel(1, 503), 5);
  // An item the truck doesn't have answers -1.
  EXPECT_EQ(Common::getItemLevel(1, 7), -1);
}

TEST_F(ProgressTest, TheUpgradeOfferedIsOneThePlayerCanPay) {
  current.RunningTruck = 2;
  setTruckStatus(2, 1);
  Common::CMNCfgOnLevelScreen(2, true);
  EXPECT_TRUE(Common::isUpgradeAvailable(2, false));
  EXPECT_FALSE(Common::isUpgradeAvailable(2, true));

  EXPECT_FALSE(Common::isUpgradeAvailableForStartScreen(2));
  // The recommendation is filled in even when the answer is no, so its price can be read and then
  // paid for.
  const int dear = truckChoice.WhichUpgradeRecommend;
  const int price = Common::getUpgradePriceOfItem(dear, 1, 2);
  // Diamonds stand in for the missing coins, and the same item is then on offer.
  INCDiamond(diamondsForCoins(price));
  EXPECT_TRUE(Common::isUpgradeAvailableForStartScreen(2));
  EXPECT_EQ(truckChoice.WhichUpgradeRecommend, dear);
  EXPECT_EQ(diamondsForCoins(50), 2);
  // A small price still costs at least one diamond.
  EXPECT_EQ(diamondsForCoins(10), 1);
  EXPECT_EQ(Common::getUpgradePriceOfItem(dear, 3, 2), 1000);
}

TEST_F(ProgressTest, DearerDishesAreSuggestedWhereCoinsCountOrNothingElseIsLeft) {
  current.RunningTruck = 2;
  setTruckStatus(2, 1);
  Common::CMNCfgOnLevelScreen(2, true);
  // Ingredients have coin values and machines have none, which is how the two are told apart here.
  const auto suggestsIngredient = [](int target) {
    plan.LevelGoalType = {target, LimitTime};
    return !Common::CMNGetItemDetails(suggestedUpgrade(), 2).coinValue.empty();
  };
  const auto upgradeMachines = [](int level) {
    // Items at level 0 or below are left out.
    for (const Item& item : kitchenItems())
      if (item.level > 0 && item.coinValue.empty()) Common::setItemLevel(2, item.id, level);
  };
  upgradeMachines(2);
  EXPECT_TRUE(suggestsIngredient(GoalCoins));
  for (const int target : {GoalDishes, GoalLikes}) EXPECT_FALSE(suggestsIngredient(target));
  // At level 3 the machines have nothing left to buy, so ingredients are suggested even where
  // coins aren't the goal.
  upgradeMachines(3);
  EXPECT_TRUE(suggestsIngredient(GoalDishes));  // for other levels
  INCCoin(10000);
  // The start screen offers no ingredients instead, however many coins there are.
  EXPECT_FALSE(Common::isUpgradeAvailableForStartScreen(2));
}

TEST_F(ProgressTest, AnExtraShiftNeedsTheWholeStretchUpToTheGate) {
  Common::setConfigObj(3);  // gates at 10, 20 and 30
  // The second argument of the check counts from 0. Index 9 is level 10, and levels 1 to 10 all
  // have three shifts. Index 10 belongs to the stretch from 11 to 20, which level 15 spoils with
  // its two. Index 30 is past the last gate.
  for (int level = 1; level <= 20; ++level) setTruckSubLevel(3, level, level == 15 ? 2 : 3);
  EXPECT_FALSE(Common::CMNGetExtraShiftEnable(3, 9));
  setTruckStatus(3, 1);
  EXPECT_TRUE(Common::CMNGetExtraShiftEnable(3, 9));
  EXPECT_FALSE(Common::CMNGetExtraShiftEnable(3, 10));
  EXPECT_FALSE(Common::CMNGetExtraShiftEnable(3, 30));
}

TEST_F(ProgressTest, MadeUpOrdersLeaveThePlayersItemsAlone) {
  Common::CMNCfgOnLevelScreen(41, true);
  const int before = Common::getItemLevel(41, 0);
  // The generated orders are printed as code to stderr, so they are caught there.
  testing::internal::CaptureStderr();
  Common::autoGenerateOrder(41);
  const std::string code = testing::internal::GetCapturedStderr();
  EXPECT_NE(code.find("case 40:"), std::string::npos);
  EXPECT_NE(code.find("CustOrder[0] = {T41_Rcp::"), std::string::npos);
  EXPECT_EQ(Common::getItemLevel(41, 0), before);
  EXPECT_EQ(getReachLevel(41), 1);
  EXPECT_FALSE(plan.IsAutoRunRunning);
}

// ---- the way back to the map

struct WayBackTest : ProgressTest {
  void SetUp() override {
    ProgressTest::SetUp();
    // Each map is replaced by an empty scene that notes its truck, so no real map has to be built.
    for (const int truck : TruckSequence)
      trucks::set(truck, {.map = [truck] {
                    opened = truck;
                    return std::make_unique<Scene>();
                  }});
    opened = 0;
  }
  // Static, because the map functions stay in the shared table after the test object is gone;
  // SetUp therefore resets it.
  static inline int opened = 0;
};

TEST_F(WayBackTest, LeadsToTheFurthestTruckThatCanBePlayed) {
  for (int truck = 1; truck <= 17; ++truck) setTruckStatus(truck, 1);
  Common::RedirectToRunningWorld();
  EXPECT_EQ(opened, 15);  // 16 and 17 have to be downloaded
  key::TruckPack(16) = true;
  Common::RedirectToRunningWorld();
  EXPECT_EQ(opened, 16);

  struct Case {
    int saved, goesTo;
  };
  // The saved truck leads to the one before it, 6 to 5, if that can be played. 18 would mean 17,
  // whose pack is missing; 21 and 1 mean trucks that aren't open or don't exist. These go to the
  // furthest playable one, 16.
  for (const Case& c : {Case{6, 5}, {18, 16}, {21, 16}, {1, 16}}) {
    key::AutoDownloadWhichTruck = c.saved;
    Common::RedirectToRunningWorld();
    EXPECT_EQ(opened, c.goesTo) << c.saved;
  }

  EXPECT_FLOAT_EQ(getTruckDownloadSize(20, false), 3);
  // Nothing is left to download for a pack that is there.
  EXPECT_EQ(getTruckDownloadSize(16, false), 0);
}

// Those that came before there were any sheets have lost nothing, whatever is downloaded later.
TEST_F(WayBackTest, OnlyAPackThatHadItsSheetIsMissed) {
  const std::string folder = files::writablePath();
  files::setWritablePath(testing::TempDir() + "trucks");
  // Forgets what is loaded, as a new start of the game would, while the marks in the store remain.
  const auto startAnew = [] {
    for (const int truck : {16, 17, 18}) key::ResLoaded(truck) = false;
  };
  for (const int truck : {16, 17, 18}) key::TruckPack(truck) = true;
  files::write(files::writablePath() + "RZ1Truck17_1.plist", "<dict><key>frames</key><dict/></dict>");
  for (const int truck : {3, 16, 17}) EXPECT_TRUE(Common::loadTruckResource(truck)) << truck;
  // Truck 18 is now marked as having had a sheet, but no file exists. Its load fails and its pack
  // is given up. Truck 16 has no file either, but no mark, so it passes.
  store::setBool("HadSheet_18", true);
  startAnew();
  for (const int truck : {3, 16, 17, 18}) EXPECT_EQ(Common::loadTruckResource(truck), truck != 18) << truck;
  for (const int truck : {16, 17, 18}) EXPECT_EQ(key::TruckPack(truck), truck != 18) << truck;
  std::filesystem::remove_all(files::writablePath());
  files::setWritablePath(folder);
}

}  // namespace
