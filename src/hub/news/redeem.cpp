/*
 * Keeps the counts of coins, diamonds and boosters that wait to be collected. Every change that is
 * made marks the data as due for saving.
 */
#include "hub/news/redeem.h"

#include <algorithm>

#include "core/account.h"
#include "core/goods/boosters.h"
#include "save/keys.h"

namespace {

const Settings<int, int> RedeemBoosterCount{"RedeemBoosterCount_%d", anyCount};

// Noted until the cloud hears of it: its copy would bring it back.
void change(const Setting<int>& count, const Setting<int>& collected, int by) {
  // Runs opposite to the count: taking 5 of 8 coins leaves 3 and adds 5 here.
  collected -= by;
  count += by;
  if (count < 0) count = 0;
  saveDue.IsUpdateGDataBase = true;
}

}  // namespace

int getRedeemCoin() { return key::RedeemCoin; }
int getRedeemDiamond() { return key::RedeemDiamond; }
int getRedeemBoosterCount(int booster) { return RedeemBoosterCount(booster); }

void INCRedeemCoin(int amount) { change(key::RedeemCoin, key::RedeemCoinNew1, amount); }
void DECRedeemCoin(int amount) { change(key::RedeemCoin, key::RedeemCoinNew1, -amount); }
void INCRedeemDiamond(int amount) { change(key::RedeemDiamond, key::RedeemDiamondNew1, amount); }
void DECRedeemDiamond(int amount) { change(key::RedeemDiamond, key::RedeemDiamondNew1, -amount); }

void addRedeemBooster(int booster, int amount) {
  const int id = boosterId(booster), count = RedeemBoosterCount(id) + amount;
  // Candy can't exceed its storage: with room for 5, adding 3 to 4 gives 5.
  RedeemBoosterCount(id) = id == booster::Candy ? std::min(count, getCandyStorage()) : count;
  saveDue.IsUpdateGDataBase = true;
}

void decRedeemBooster(int booster, int amount) {
  // This is the setting itself, not a copy of its number, so the assignment below stores the new
  // count.
  const auto count = RedeemBoosterCount(boosterId(booster));
  if (count <= 0) return;
  count = std::max(count - amount, 0);
  saveDue.IsUpdateGDataBase = true;
}
