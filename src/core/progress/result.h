#pragma once

#include <vector>

// What a level brought and which boosters it runs with. Screens hand it on to each other: the level start writes
// the boosters, the play area the result, the screens after the level read it.
struct GLV {
  int goalArchieved = 0, maxCombo = 0, comboCoin = 0;
  int earnCoin = 0, failReason = 0, upgradeItem = 0;  // kept from level to level until written anew
  int recomBoost = 0;                                 // -1: none recommended
  int doubleCoinEarn = 0;
  bool ruleBroken = false;  // the level's rule; time or customers may have run out with it

  void resetAll();  // before each level
  void enableBooster(int id);
  void setBoosterDisable(int id);
  void endBooster(int id);             // its time is over
  bool isBoosterEnable(int id) const;  // only for 5003, 5004, 5005 and 5009, which act while the level runs
  bool hadBooster(int id) const;       // of the same: now, or until its time was over
  const std::vector<int>& getEnableBoosters() const { return boosters; }  // in the order they were switched on
  void resetBoosters() { boosters.clear(); }                              // what acts goes on acting

 private:
  std::vector<int> boosters, acting, ended;
};
extern GLV glv;
