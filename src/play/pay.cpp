/*
 * Books what serving earns. Coins, tips, dishes and combo money go into the panel's totals, and
 * some of it into the daily challenge and achievements. What the goal counts is handed to
 * countLater with its amount, and the callback then redraws the target. A served dish passes
 * through DishCollect and then addCombo; CoinCollect follows once the order is complete.
 */
#include <algorithm>

#include "core/goods/boosters.h"
#include "core/goods/economy.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/sound.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/flyers.h"
#include "play/items.h"
#include "play/keys.h"
#include "play/panel.h"
#include "play/topbar.h"

// Coins, dishes and combos: what serving earns.

void PATopPanel::CoinCollect(Vec2 from, int coins, int tips) {
  if (tips > 0) {
    earnedTips += tips;
    incDailyChallangeValue(daily::Tips, tips);
    raiseAchivment(achievement::Tips, tips);
  }
  const int total = coins + tips;
  // With another goal no coins fly, so they count at once.
  if (plan.target() == GoalCoins)
    countLater(flyers->coins(from, bar->position + bar->target()), total, [this, total] {
      bar->coinsArrived();
      earnedCoins += total;
      updateTargetLbl(true);
    });
  else
    earnedCoins += total;
}

void PATopPanel::DishCollect(Vec2 from) {
  ++dishesServed;
  if (plan.target() != GoalDishes) return;
  const float flight = flyers->dish(toLocal(from), bar->position + bar->target());
  countLater(flight + 0.5f, 1, [this] { updateTargetLbl(true); });
}

void PATopPanel::addCombo(Vec2 at, bool audible) {
  // After 5 the count starts over at 1.
  if (++comboCount > 5) comboCount = 1;
  maxCombo = std::max(maxCombo, comboCount);
  bar->showCombo(comboCount);
  // showCombo has just stopped the drain of the step before, and its callback with it. So the
  // count falls back to 0 after 3 seconds without a new step.
  ComboHintOverCAll();
  if (comboCount < 3) return;

  int price = getComboPrice(comboCount);
  if (glv.isBoosterEnable(booster::DoubleCoin)) {
    // Notes just the extra: a price of 10 adds 10 here and pays 20.
    glv.doubleCoinEarn += price;
    price *= 2;
  }
  if (audible) playSound(format("COMBO %d_COMMON.mp3", comboCount - 2));
  tellEvents(&EventDoor::combo, comboCount, price);
  if (comboCount < 5) raiseAchivment(comboCount == 3 ? achievement::CombosOf3 : achievement::CombosOf4);
  earnedComboCoins += price;
  incDailyChallangeValue(daily::ComboCoins, price);
  key::TotalCombo += price;

  flyers->comboWord(toLocal(at), comboCount);
  // Other goals pass 0 as the amount, but the callback still adds the coins.
  countLater(0.5f, plan.target() == GoalCoins ? price : 0, [this, price] {
    earnedCoins += price;
    updateTargetLbl(false);
  });
}

void PATopPanel::ComboHintOverCAll() {
  bar->drainCombo([this] {
    comboCount = 0;
    bar->hideCombo();
  });
}
