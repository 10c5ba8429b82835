/*
 * Weak functions that fetch nothing and leave redeemed coins, diamonds and boosters uncounted,
 * whether added or taken.
 */
#include "hub/services.h"

[[gnu::weak]] void DownloadMoreAppJson(const std::string&) {}
[[gnu::weak]] void INCRedeemCoin(int) {}
[[gnu::weak]] void DECRedeemCoin(int) {}
[[gnu::weak]] void INCRedeemDiamond(int) {}
[[gnu::weak]] void DECRedeemDiamond(int) {}
[[gnu::weak]] void addRedeemBooster(int, int) {}
[[gnu::weak]] void decRedeemBooster(int, int) {}
