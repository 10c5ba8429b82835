/*
 * Turns gift codes into goods, credits them and shows them flying to their counters. goodOf sorts
 * a code into a kind, on which crediting, images and animation all depend. asGiven first swaps
 * candies that don't fit, then credit passes the amount to the wallet, the boosters or the timer
 * of infinite lives. The goods are credited before an animation starts, so a screen that closes
 * early costs the player nothing.
 */
#include "core/goods/rewards.h"

#include "core/goods/boosters.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/sound.h"
#include "core/ui/counter_panel.h"
#include "core/ui/fly.h"
#include "core/ui/screen.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/services.h"

// The fixed codes and their second numbers are tested first, and what remains is looked up among
// the boosters. There a match with the reward code means minutes, while a match by another number
// means a count.
Good goodOf(int code) {
  using namespace goods;
  if (code == InfiniteLives || code == 2628 || code == 5010) return Good::Lives;
  if (code == Diamonds || code == 2627) return Good::Diamonds;
  if (code == Coins || code == 2626) return Good::Coins;
  if (code >= Ingredient && code < Ingredient + 4) return Good::Ingredient;
  if (code >= DeliveryCard && code < DeliveryCard + 4) return Good::Card;
  const Booster* booster = boosterOf(code);
  return !booster ? Good::Nothing : code == booster->rewardCode ? Good::InfiniteBooster : Good::Booster;
}

namespace {

void credit(int code, int amount) {
  switch (goodOf(code)) {
    case Good::Booster:
      return Common::addBooster(code, amount);
    case Good::InfiniteBooster:
      return grantInfiniteBooster(code, amount);
    case Good::Lives:
      return SET_INFHeartTimer(amount);
    case Good::Diamonds:
      return INCDiamond(amount, true);
    case Good::Coins:
      return INCCoin(amount, true);
    case Good::Ingredient:
      // The four codes in a row become 1 to 4: goods::Ingredient + 2 is ingredient 3.
      return setSDEIngredientValue(code - goods::Ingredient + 1, amount);
    case Good::Card:
      return DeliveryBoxScoreINC(code - goods::DeliveryCard + 1, amount);
    case Good::Nothing:
      return;
  }
}

void closeSoon(CommonCDPanel* panel, Node* layer) {  // rewards in quick succession share one closing
  constexpr int closing = 3232;
  // The action's number serves as the mark that a closing is already under way. The two seconds
  // run from the first reward, and later ones don't extend them.
  if (layer->hasAction(closing)) return;
  layer->run(sequence(wait(2), call([watch = Watch(panel)] {
                        if (!watch) return;
                        watch->SidePanelOut();
                        watch->HeartPanelExit();
                      })),
             closing);
}

// Lives and boosters have counters that slide in first; by then the source or the panel may have gone.
void showOnPanel(CommonCDPanel* panel, int code, Node* source, Node* target) {
  const std::string image = DBGetGiftImage(code);
  const auto flyTo = [=, from = Watch(source), watch = Watch(panel)](auto place, bool sparkle) {
    return call([=] {
      if (!from || !watch) return;
      // Asked for only now, when the panel has had time to slide in. A zero position is passed on
      // as it is, since converting it could make an ordinary point of it.
      const Vec2 at = place(*watch);
      ItemAddEffect2(from, target, image, at == Vec2{} ? at : target->toLocal(at), sparkle, false);
    });
  };
  const auto then = [watch = Watch(panel)](auto what) {
    return call([=] {
      if (watch) what(*watch);
    });
  };
  if (goodOf(code) == Good::Lives) {
    panel->HeartPanelEntry();
    target->run(sequence(wait(0.4f), flyTo([](CommonCDPanel& p) { return p.getHeartEndPosi(); }, false), wait(0.9f),
                         then([](CommonCDPanel& p) {
                           p.HeartAddAction();
                           HeartAddSparkle();
                         })));
  } else {
    panel->SidePanelEnter();
    target->run(sequence(wait(0.35f), flyTo([=](CommonCDPanel& p) { return p.getBoosterPOS(code); }, true), wait(0.89f),
                         then([=](CommonCDPanel& p) { p.UpdateLabel(code); })));
  }
}

}  // namespace

// The gift is swapped as a whole, never split, and keeps its amount. With room for 2, a gift of 3
// candies becomes 3 MagicServe. A single candy that a video may double still fits, as 1 * 2 is not
// above 2.
Gift asGiven(Gift gift, int times) {
  const int room = getCandyStorage() - Common::getBoosterCount(booster::Candy);
  if (boosterId(gift.code) == booster::Candy && gift.amount * times > room) gift.code = goods::MagicServe;
  return gift;
}

Gifts asGiven(Gifts gifts, int times) {
  for (Gift& gift : gifts) gift = asGiven(gift, times);
  return gifts;
}

// Infinite lives without an amount last 30 minutes here; SET_INFHeartTimer on its own would make
// it 15.
void give(int code, int amount) {
  credit(asGiven({goods::Code(code), amount}).code, goodOf(code) == Good::Lives && amount < 1 ? 30 : amount);
}

// One after the other, so the room for candies is checked afresh when each gift has its turn.
void give(const Gifts& gifts) {
  for (const auto& [code, amount] : gifts) give(code, amount);
}

void give(int code, int amount, Node* source, Node* target) {
  // Settled before the credit, because candies just credited take up room and the same question
  // could then get another answer. The icon must show what was really given.
  code = asGiven({goods::Code(code), amount}).code;
  auto panel = target->child<CommonCDPanel>("CommonCDPanel");
  if (panel) panel->showStock();
  give(code, amount);
  switch (goodOf(code)) {
    case Good::Nothing:
      break;
    case Good::Coins:
      return showCoinsAdded(source, target, amount);
    case Good::Diamonds:
      return showDiamondsAdded(source, target, amount);
    case Good::Ingredient:
    case Good::Card:
      ItemAddEffect(source, target, DBGetGiftImage(code), amount, {100 - WidthAdjust, 500}, false);
      break;
    default:
      if (panel)
        showOnPanel(panel, code, source, target);
      else
        ItemAddEffect(source, target, DBGetGiftImage(code), amount, {}, false);
  }
  // Coins and diamonds have returned above and leave the panel as it is.
  if (panel) closeSoon(panel, target);
}

bool lasts(int code) { return goodOf(code) == Good::Lives || goodOf(code) == Good::InfiniteBooster; }

std::string DBGetGiftImage(int code) {
  switch (goodOf(code)) {
    case Good::Nothing:
      // A code that stands for nothing still gets an existing picture.
      return "UITopPanelDiamond.png";
    case Good::Lives:
      return "AEGift_InfinityHeart.png";
    case Good::Ingredient:
      return format("SDE_Ingredients1_%d.png", code - goods::Ingredient + 1);
    case Good::Card:
      return format("DeliveryBE_Card%d.png", code - goods::DeliveryCard + 1);
    default:
      return "AEGift_" + rewardName(code) + ".png";
  }
}
