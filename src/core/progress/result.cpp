#include "core/progress/result.h"

#include <algorithm>

#include "core/goods/boosters.h"

namespace {

bool actsInLevel(int id) {
  return id == booster::InstaCook || id == booster::NoBurn || id == booster::DoubleCoin || id == booster::AutoServe;
}

}  // namespace

void GLV::resetAll() {
  goalArchieved = comboCoin = doubleCoinEarn = 0;
  maxCombo = 1;
  recomBoost = -1;
  boosters.clear();
  acting.clear();
}

void GLV::enableBooster(int id) {
  if (std::find(boosters.begin(), boosters.end(), id) != boosters.end()) return;
  boosters.push_back(id);
  if (actsInLevel(id) && !isBoosterEnable(id)) acting.push_back(id);
}

void GLV::setBoosterDisable(int id) {
  std::erase(boosters, id);
  std::erase(acting, id);
}

bool GLV::isBoosterEnable(int id) const { return std::find(acting.begin(), acting.end(), id) != acting.end(); }
