#pragma once

// Goods that support sends: they wait in the news until the player collects them. Coins and diamonds come with the
// cloud's copy of the saved game. To change the counts: hub/services.h.
int getRedeemCoin();
int getRedeemDiamond();
int getRedeemBoosterCount(int booster);
