/*
 * Holds the balances of coins, diamonds and lives, each paired with a note of what the cloud has
 * not heard. put and spend change both sides together and ask for a save, so gains and spending
 * should go through them. Lives add two things: a limit on gains, and the refill timer that starts
 * when the first one is lost.
 */
#include "core/goods/wallet.h"

#include <algorithm>

#include "core/account.h"
#include "core/goods/lives.h"
#include "core/goods/timers.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/progress/statistics.h"
#include "engine/this_run.h"
#include "hub/services.h"

int TOTALMAXHEART = mostLives;
const OfThisRun mostLivesRun{TOTALMAXHEART};

namespace {

struct Wallet {
  const Setting<int>& balance;
  const Setting<int>& pending;  // spent minus gained since the cloud last heard of the balance
};
const Wallet coins{key::HGameCoin, key::HGameCoinUpdateNew1};
const Wallet diamonds{key::HGameDiamond, key::HGameDiamondUpdateNew1};
const Wallet hearts{key::HGameHearts, key::HGameHeartsUpdateNew1};

void put(const Wallet& wallet, int amount) {
  wallet.balance += amount;
  wallet.pending -= amount;
  saveDue.IsUpdateGDataBase = true;
}

// Only what was there is taken, and only that is taken again after a sign-in.
void spend(const Wallet& wallet, int amount) {
  // With 30 left, spending 50 takes 30: the balance ends at 0 and the note grows by 30.
  const int taken = std::min<int>(amount, wallet.balance);
  wallet.pending += taken;
  wallet.balance -= taken;
  saveDue.IsUpdateGDataBase = true;
}

}  // namespace

int getCoin() { return coins.balance; }
int getDiamond() { return diamonds.balance; }
int getHearts() { return hearts.balance; }

void INCCoin(int amount, bool) { put(coins, amount); }
void INCDiamond(int amount, bool) { put(diamonds, amount); }
// With a limit of 5, 4 + 3 ends at 5. Whoever holds 7 keeps 7 but gains none.
void INCHearts(int amount, bool) {
  const int most = std::max(getHearts(), TOTALMAXHEART);  // the cook pass may have left more
  put(hearts, amount);
  if (getHearts() > most) key::HGameHearts = most;
}

void DECCoin(int amount, bool, bool skipSpendLog) {
  spend(coins, amount);
  if (!skipSpendLog) setTestingDATA(current.RunningTruck, statistic::UpgradeCoinSpend, amount);
}

void DECDiamond(int amount, bool, bool skipSpendLog) {
  spend(diamonds, amount);
  if (!skipSpendLog) setTestingDATA(current.RunningTruck, statistic::GemSpend, amount);
  // Counts even when the spending log is skipped, and is cut to the largest step allowed.
  raiseAchivment(achievement::DiamondsSpent, std::min(amount, anyCount.most));
}

// The timer that gifts lengthen is left out here, so it doesn't spare the life.
void DECHearts(int amount, bool, bool force) {
  if (!force) {
    for (const int slot : infiniteLives)
      if (slot != slot::InfiniteLives && get_INFHeartRemainingTime(slot) > 0) return;
  }
  // Must be tested before spending. From 5 to 4 the timer starts; from 4 to 3 it already runs, and
  // a new start would lose the time waited.
  if (getHearts() >= TOTALMAXHEART) SaveTimeCommon(slot::LifeRefill);  // the first one is gone: the next is on its way
  spend(hearts, amount);
}

int getPurchaseCoin() { return coins.pending; }
int getPurchaseDiamond() { return diamonds.pending; }
int getPurchaseHearts() { return hearts.pending; }
// From here on only the note changes: balances stay, and no save is requested.
void INCPurchaseCoin(int amount) { coins.pending += amount; }
void INCPurchaseDiamond(int amount) { diamonds.pending += amount; }
void INCPurchaseHearts(int amount) { hearts.pending += amount; }
void DECPurchaseCoin(int amount) { coins.pending -= amount; }
void DECPurchaseDiamond(int amount) { diamonds.pending -= amount; }
void DECPurchaseHearts(int amount) { hearts.pending -= amount; }
void ResetPurchaseCoin() { coins.pending = 0; }
void ResetPurchaseDiamond() { diamonds.pending = 0; }
void ResetPurchaseHearts() { hearts.pending = 0; }
