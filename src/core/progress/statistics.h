#pragma once

// Running totals per truck, for balancing.
namespace statistic {
enum {
  GivenTarget,
  TotalUpgrade,
  TotalCoin,
  TotalGems,
  EarnCoin,
  EarnGems,
  UpgradeCoinSpend,
  UpgradeGemSpend,
  DoubleCoin,
  GemSpend,
  SecondChanceGemSpend,
  PlayedTarget
};
}
void setTestingDATA(int truck, int statistic, int add);
int getTruckUpgradeValue(int truck);  // what all its upgrades cost
int getTruckEranbleCoin(int truck);   // what its levels pay
