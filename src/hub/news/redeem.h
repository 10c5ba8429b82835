#pragma once

// Goods that support sends: they wait in the news until the player collects them. Coins and diamonds come with the
// cloud's copy of the saved game.
int getRedeemCoin();
int getRedeemDiamond();
int getRedeemBoosterCount(int booster);
void INCRedeemCoin(int amount);
void DECRedeemCoin(int amount);
void INCRedeemDiamond(int amount);
void DECRedeemDiamond(int amount);
void addRedeemBooster(int booster, int amount);
void decRedeemBooster(int booster, int amount);
