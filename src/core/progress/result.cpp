/*
 * Tracks the boosters of a level in three lists: those switched on, those acting now and those
 * whose time is over. The queries read only the last two.
 */
#include "core/progress/result.h"

#include <algorithm>

#include "core/goods/boosters.h"
#include "engine/this_run.h"

GLV glv;
const OfThisRun glvRun{glv};

void GLV::resetAll() {
  goalArchieved = comboCoin = doubleCoinEarn = 0;
  maxCombo = 1;
  recomBoost = -1;
  boosters.clear();
  acting.clear();
  ended.clear();
}

void GLV::enableBooster(int id) {
  if (std::ranges::count(boosters, id)) return;
  boosters.push_back(id);
  // After resetBoosters an id may still be acting, hence the second check against duplicates.
  if (std::ranges::count(booster::actingInLevel, id) && !isBoosterEnable(id)) acting.push_back(id);
}

void GLV::setBoosterDisable(int id) {
  std::erase(boosters, id);
  std::erase(acting, id);
}

void GLV::endBooster(int id) {
  // Must be asked before setBoosterDisable takes the id out of acting.
  if (isBoosterEnable(id)) ended.push_back(id);
  setBoosterDisable(id);
}

bool GLV::isBoosterEnable(int id) const { return std::ranges::count(acting, id); }
bool GLV::hadBooster(int id) const { return isBoosterEnable(id) || std::ranges::count(ended, id); }
