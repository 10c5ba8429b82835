#include "core/goods/wallet.h"

#include <algorithm>
#include <limits>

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

int sum(int a, int b) {
  constexpr int64_t most = std::numeric_limits<int>::max();
  return int(std::clamp(int64_t(a) + b, -most, most));
}

int holds(const Wallet& wallet) { return std::max<int>(wallet.balance, 0); }

void note(const Wallet& wallet, int spent) { wallet.pending = sum(wallet.pending, spent); }

void put(const Wallet& wallet, int amount) {
  wallet.balance = std::max(sum(holds(wallet), amount), 0);
  note(wallet, -amount);
  saveDue.IsUpdateGDataBase = true;
}

// Only what was there is taken, and only that is taken again after a sign-in.
void spend(const Wallet& wallet, int amount) {
  const int taken = std::min(amount, holds(wallet));
  note(wallet, taken);
  wallet.balance = holds(wallet) - taken;
  saveDue.IsUpdateGDataBase = true;
}

}  // namespace

int getCoin() { return holds(coins); }
int getDiamond() { return holds(diamonds); }
int getHearts() { return holds(hearts); }

void INCCoin(int amount, bool) { put(coins, amount); }
void INCDiamond(int amount, bool) { put(diamonds, amount); }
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
  raiseAchivment(achievement::DiamondsSpent, amount);
}

void DECHearts(int amount, bool, bool force) {
  if (!force) {
    for (const int slot : infiniteLives)
      if (slot != slot::InfiniteLives && get_INFHeartRemainingTime(slot) > 0) return;
  }
  if (getHearts() >= TOTALMAXHEART) SaveTimeCommon(slot::LifeRefill);  // the first one is gone: the next is on its way
  spend(hearts, amount);
}

int getPurchaseCoin() { return coins.pending; }
int getPurchaseDiamond() { return diamonds.pending; }
int getPurchaseHearts() { return hearts.pending; }
void INCPurchaseCoin(int amount) { note(coins, amount); }
void INCPurchaseDiamond(int amount) { note(diamonds, amount); }
void INCPurchaseHearts(int amount) { note(hearts, amount); }
void DECPurchaseCoin(int amount) { note(coins, -amount); }
void DECPurchaseDiamond(int amount) { note(diamonds, -amount); }
void DECPurchaseHearts(int amount) { note(hearts, -amount); }
void ResetPurchaseCoin() { coins.pending = 0; }
void ResetPurchaseDiamond() { diamonds.pending = 0; }
void ResetPurchaseHearts() { hearts.pending = 0; }
