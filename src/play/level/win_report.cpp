/*
 * Reports a won level to the analytics. star() and game() send the value 0 with each event, so all
 * that is told stands in the event's name, built from shift() and a suffix. An extra shift sends
 * two events and stops; an ordinary one goes on to upgrades, combo, time, hearts, coins, goal,
 * boosters and wallets.
 */
#include <algorithm>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/goods/boosters.h"
#include "core/goods/timers.h"
#include "core/goods/wallet.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "engine/format.h"
#include "play/level/keys.h"
#include "play/level/win.h"
#include "play/panel.h"

namespace {

void star(const std::string& name) { demoClass::sendTruckDataStar(name, 0); }
void game(const std::string& name) { demoClass::sendGameAnalytics(name, 0); }

// Truck 3, level 7, shift 2 with "LC_T_" before it gives "LC_T_03_07_02".
std::string shift(const char* before = "") {
  return before + format("%.2d_%.2d_%.2d", current.RunningTruck, current.WhichLevel, current.WhichSubLevel);
}

// The first running timer in this order decides, even if several run; without one the result is 0.
int infiniteLivesLeft() {
  if (getTimerStatus(slot::InfiniteLives120)) return 5;
  if (getTimerStatus(slot::InfiniteLives60)) return 60;
  return getTimerStatus(slot::InfiniteLives30) ? 30 : 0;
}

// Only the plan's first goal is reported. For a goal other than dishes, likes or coins, name stays
// null and nothing is sent.
void reportGoal() {
  const int target = plan.LevelGoalType.empty() ? -1 : plan.LevelGoalType[0];
  const char* name = target == GoalDishes  ? "Dish"
                     : target == GoalLikes ? "Like"
                     : target == GoalCoins ? "Coin"
                                           : nullptr;
  if (name) star(shift("LWT_T_") + format("_%sTB_%.2d", name, getTargetBucket(glv.goalArchieved, target)));
}

void reportBoosters() {
  struct Row {
    const char *bucket, *shortName;
  };
  constexpr Row rows[] = {{"AddCustomer", "ECB"}, {"AddTime", "ETB"},   {"ExtraChance", "EChB"},
                          {"InstaCook", "ICB"},   {"BurnProof", "BPB"}, {"DoubleCoin", "DCB"},
                          {"InstaServe", "ISB"},  {"MagicDish", "MSB"}, {"Candy", "LLB"}};
  // The id goes up by one with each row, so the table has to keep the order of the booster ids. A
  // row moved or put in between would report the following boosters under wrong names.
  int id = booster::ExtraCustomer;
  for (const Row& row : rows) {
    // What was recorded for the level less what is left: 5 and 3 give 2 used. A negative record is
    // taken as 0, so it can't pass for use.
    const int left = Common::getBoosterCount(id), used = std::max<int>(key::LevelUsedBooster(id), 0) - left,
              bucket = getBoosterBucket(left);
    if (used >= 1) star(shift("LWUB_T") + format("_%s_%.2d", row.shortName, getBoosterUsedBucket(used)));
    game(format("Bucket:%s:", row.bucket) + shift("LWC_T") + format("_%s_%02d", row.shortName, bucket));
    star(shift("LWC_T") + format("_%s_%.2d", row.shortName, bucket));
    ++id;
  }
}

void reportWallets() {
  const bool buyer = key::isUserPurchasedINAPP;
  // For a player who has bought something, a second number follows: "_CB_04" becomes
  // "_CB_04_INAPP_01".
  const auto bucket = [&](const char* form, int value, int bought) {
    return format(form, value) + (buyer ? format("_INAPP_%.2d", bought) : "");
  };
  const std::string coins = bucket("_CB_%.2d", getCoinBucket(getCoin()), key::INApp_coin);
  const std::string diamonds = bucket("_GB_%.2d", getDiamondBucket(getDiamond()), key::INApp_diamond);
  game("Bucket:Coin:" + shift("LWC_T") + coins);
  game("Bucket:Gems:" + shift("LWC_T") + diamonds);
  star("Bucket_Coin_" + shift("LWC_T") + coins);
  star("Bucket_Gems_" + shift("LWC_T") + diamonds);
}

}  // namespace

void reportWin(const Win& win) {
  if (current.IsExtraShiftEnable) {
    star(shift("LC_ES_T_"));
    game("LevelComplete:" + shift("LC_ES_T_"));
    return;
  }
  const int upgradeCoins = key::UpgradeSpendCoinLevelWise, upgradeDiamonds = key::UpgradeSpendDiamondLevelWise;
  if (upgradeCoins > 0) star(shift("UpgradeC_LWC_T") + format("_UCB_%.2d", getUpgradeCoinBucket(upgradeCoins)));
  if (upgradeDiamonds > 0)
    star(shift("UpgradeG_LWC_T") + format("_UGB_%.2d", getUpgradeDiamondBucket(upgradeDiamonds)));
  // Combo coins go through the same bucket scale as a coin goal, like the level's coins below.
  star(shift("LWC_Combo_T_") + format("_ComboB_%d", getTargetBucket(glv.comboCoin, GoalCoins)));
  star(shift("LevelTime_T") + format("_TimeB_%.2d", getLevelPlayTimeBucket(LevelPlaySecondsCount)));
  star(shift("LWC_Heart_T_") + format("_Heart_%d", getHearts()));
  star(shift("LWC_Heart_T_") + format("_HeartTimer_%d", infiniteLivesLeft()));
  star(shift("LWC_T") + format("_CoinB_%.2d", getTargetBucket(win.coins, GoalCoins)));
  reportGoal();
  // star() gets this name for the first shift only, game() for each ordinary shift.
  if (current.WhichSubLevel == 1) star(shift("LC_T_"));
  game(shift("LC_T_"));
  reportBoosters();
  reportWallets();
}
