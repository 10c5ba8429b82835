#include <algorithm>

#include "core/boosters.h"
#include "core/effects.h"
#include "core/flourish.h"
#include "core/result.h"
#include "core/sound.h"
#include "core/truck.h"
#include "hub/services.h"
#include "play/items.h"
#include "trucks/kitchen/kitchen.h"

namespace {

bool free(const Piece* pan) {
  return pan && pan->visible && pan->opacity == 255 && !pan->isBusy && !pan->isItemReady && !pan->isBurned;
}

bool burnProof() { return glv.isBoosterEnable(booster::NoBurn); }

int burnTime(const Cooker& cooker) {
  const Item record = BaseConfig->getItemDetails(cooker.item);
  return ofLevel(record, record.burnTime);
}

}  // namespace

const Cooker* Kitchen::cookerOf(int id) const {
  const auto found = std::ranges::find_if(rules.cookers, [=](const Cooker& c) { return c.slots.holds(id); });
  return found == rules.cookers.end() ? nullptr : &*found;
}

float Kitchen::cookTime(const Cooker& cooker) const {
  if (glv.isBoosterEnable(booster::InstaCook)) return InstaCookTime;
  const Item record = BaseConfig->getItemDetails(cooker.item);
  const float seconds = float(ofLevel(record, record.cookTime));
  if (!hints.isHintAvailable) return seconds;
  if (cooker.inLesson > 0) return cooker.inLesson;
  return cooker.kind == Pan ? seconds / 2 : 1;
}

Piece* Kitchen::foodIn(const Piece* pan) const { return findPart(pan, pan->holds ? pan->holds : Raw); }

// ---- starting

void Kitchen::load(const Cooker& cooker, Piece* source, int raw) {
  bool loaded = false;
  for (int i = 0; i < cooker.slots.count && (!loaded || cooker.fillsAll); ++i) {
    Piece* pan = item(cooker.slots.first + i);
    if (!free(pan) || (cooker.usable && !cooker.usable(*this))) continue;
    cook(cooker, pan, raw);
    loaded = true;
  }
  if (!loaded) return showNoSpace(source);
  takenFrom(source);
  tapped(source);
}

void Kitchen::startAutomatic(const Cooker& cooker) {
  if (Piece* machine = item(cooker.slots.first); free(machine)) cook(cooker, machine);
}

void Kitchen::cook(const Cooker& cooker, Piece* pan, int raw) {
  const bool mayBurn = cooker.kind == Pan && burnTime(cooker) > 1 && !hints.isHintAvailable && !burnProof();
  const float seconds = cookTime(cooker);
  pan->isBusy = true;
  pan->holds = raw;
  startItemProgress(pan, seconds, mayBurn);
  blow(pan, Steam, true);
  if (Piece* food = foodIn(pan)) {
    food->visible = true;
    cookFade(food, seconds);
    burning.BurnITEM.erase(food);
  }
  if (*cooker.sound) pan->run(SoundAction(cooker.sound, seconds));
  if (cooker.cooks) cooker.cooks(*this, pan, seconds);
  pan->run(sequence(wait(seconds), call([=, this, &cooker] { cooked(cooker, pan, mayBurn); })));
}

// ---- and then

void Kitchen::cooked(const Cooker& cooker, Piece* pan, bool mayBurn) {
  pan->stopActions();
  pan->scale = pan->homeScale();
  pan->isBusy = false;
  Sound_ItemPrepared();
  if (cooker.kind != Pan) {
    give(pan);
    if (cooker.cooked) cooker.cooked(*this, pan);
    resetItem(pan);
    return done(pan);
  }

  pan->isItemReady = true;
  if (cooker.cooked) cooker.cooked(*this, pan);
  const int seconds = burnTime(cooker);
  if (mayBurn && !burnProof()) {
    startBurnProgress(pan, seconds);
    if (Piece* food = foodIn(pan)) {
      food->opacity = 0;
      burnFade(food, float(seconds));
      CheckBurnableItem(food, false);
    }
    pan->run(sequence(wait(float(seconds)), call([=, this, &cooker] { burn(cooker, pan); })));
  } else if (seconds > 1 && burnProof()) {
    ShowBurnProofProgress(ringOf(pan->identity));
  }
  done(pan);
}

void Kitchen::burn(const Cooker& cooker, Piece* pan) {
  if (burnProof()) return;
  pan->isBurned = true;
  blow(pan, Steam, false);
  blow(pan, Smoke, true);
  stopItemProgress(pan);
  Sound_FoodBurn();
  setAchivmentValue(17, getRunningAchivment(17), 0);
  if (cooker.burnt) cooker.burnt(*this, pan);
  brokeRule(RuleNoBurntFood, centreOf(pan));
}

void Kitchen::tapCooker(const Cooker& cooker, Piece* pan) {
  if (cooker.kind == Automatic) return;
  if (pan->isBusy) {
    taps.IsDoubleTap = false;
    return showNoSpace(pan);
  }
  if (pan->isBurned) {
    if (!checkIsDoubleTap(pan)) return;
    return throwAway(findPart(foodIn(pan), Burnt), pan);
  }
  if (pan->isItemReady) {
    if (!give(pan)) return showNoSpace(pan);
    if (cooker.taken) cooker.taken(*this, pan);
    stopItemProgress(pan);
    resetItem(pan);
    TapEffect(pan);
  } else if (cooker.loads.empty()) {
    cook(cooker, pan);
  } else {
    return;
  }
  tapped(pan);
}

// ---- the beginning of the level

void Kitchen::startAutoActions() {
  if (autoActionsStarted) return;
  autoActionsStarted = true;
  for (const Cooker& cooker : rules.cookers)
    if (cooker.kind == Automatic) startAutomatic(cooker);
  for (const NewItem& newItem : rules.newItems) {
    const int level = newItem.item > 500 ? Common::getItemLevel(rules.truck, newItem.item) : levelOf(newItem.item);
    if (Piece* piece = item(newItem.id); piece && level > 0) Common::HintForItems(this, piece);
  }
}
