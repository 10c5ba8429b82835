/*
 * Runs the cookers of a kitchen, from raw food to taken, burnt or thrown away. load, start or a
 * tap leads to cook, which marks the pan busy and waits; cooked then hands the food on, or leaves
 * it ready in a pan and may start burnIn, whose wait ends in burn. The state lies in the pan's
 * flags isBusy, isItemReady and isBurned and in what it holds. The waits are actions on the pan
 * itself, so stopping its actions also stops what was to follow.
 */
#include <algorithm>
#include <iterator>

#include "core/goods/boosters.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "core/ui/flourish.h"
#include "hub/services.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"

namespace {

constexpr int ToBurn = 1;  // tag of the wait for it

// A null or unowned pan isn't free, and neither is one with food in it, whether cooking, ready or
// burnt.
bool free(const Piece* pan) { return pan && pan->owned() && !pan->isBusy && !pan->isItemReady && !pan->isBurned; }

// The booster keeps nothing warm.
bool burnProof(const Cooker& cooker) { return !cooker.lasts && glv.isBoosterEnable(booster::NoBurn); }

// The time depends on the item's level. Callers take only values above 1 as burning, so 0 and 1
// mean that the food doesn't burn.
int burnTime(const Cooker& cooker) {
  const Item record = BaseConfig->getItemDetails(cooker.item);
  return ofLevel(record, record.burnTime);
}

}  // namespace

void steamOff(Kitchen&, Piece* cooker) { blow(cooker, Steam, false); }
void calmOil(Kitchen&, Piece* pan) { blow(pan, Bubbles, false); }
void doorOpens(Kitchen&, Piece*) { playSound("OVENDOOR_TRUCK2.mp3"); }

// The result points into rules.cookers, and the waits below keep references to it, so that list
// must not change during play. It is null for an id outside all slots.
const Cooker* Kitchen::cookerOf(int id) const {
  const auto found = std::ranges::find_if(rules.cookers, [=](const Cooker& c) { return c.slots.holds(id); });
  return found == rules.cookers.end() ? nullptr : &*found;
}

// A dish is tied to the first slot of its cooker, whichever slot the pan itself is in.
const PlateKind* Kitchen::bakedIn(const Cooker& cooker) const {
  const auto found = std::ranges::find(rules.plates, cooker.slots.first, &PlateKind::bakedIn);
  return found == rules.plates.end() ? nullptr : &*found;
}

bool Kitchen::othersWork(const Piece* pan) const {
  return std::ranges::any_of(inPlay(cookerOf(pan->identity)->slots),
                             [=](const Piece* other) { return other != pan && other->isBusy; });
}

// The booster comes before everything, lessons included. In a lesson a time of the cooker's own is
// next; failing that, a pan of 8 seconds takes 4, and a machine without HalfTime takes 1.
float Kitchen::cookTime(const Cooker& cooker) const {
  if (glv.isBoosterEnable(booster::InstaCook)) return InstaCookTime;
  const Item record = BaseConfig->getItemDetails(cooker.item);
  const float seconds = float(ofLevel(record, record.cookTime));
  if (!hints.isHintAvailable) return seconds;
  if (cooker.inLesson > 0) return cooker.inLesson;
  return cooker.kind == Pan || cooker.inLesson == HalfTime ? seconds / 2 : 1;
}

std::vector<Piece*> Kitchen::foodIn(const Piece* pan) const {
  const PlateKind* dish = bakedIn(*cookerOf(pan->identity));
  // A pan that holds nothing in particular, with 0 in holds, shows its Raw parts.
  if (!dish) return partsOf(pan, pan->holds ? pan->holds : Raw);
  std::vector<Piece*> all;
  for (int food : foodOn(pan, *dish)) std::ranges::copy(partsOf(pan, food), std::back_inserter(all));
  return all;
}

// ---- starting

bool Kitchen::allows(const Cooker& cooker, const Piece* pan, int raw) const {
  return (!cooker.usable || cooker.usable(*this)) && (!cooker.needsRoom || hasRoom(pan, raw));
}

bool Kitchen::mayCook(const Cooker& cooker, const Piece* pan, const Load& way) const {
  // A way with `after` is a further step: the pan must be ready and hold just that food. Otherwise
  // it has to be free.
  const bool ready = way.after ? pan && pan->isItemReady && pan->holds == way.after : free(pan);
  return ready && allows(cooker, pan, way.raw);
}

void Kitchen::load(const Cooker& cooker, Piece* source, const Load& way) {
  bool loaded = false;
  // Stops at the first pan that takes the food, unless the cooker fills all. With three pans and
  // the first busy, the second is filled, or the second and third with fillsAll.
  for (int i = 0; i < cooker.slots.count && (!loaded || cooker.fillsAll); ++i) {
    Piece* pan = item(cooker.slots.first + i);
    if (!mayCook(cooker, pan, way)) continue;
    cook(cooker, pan, way.raw);
    loaded = true;
  }
  // Nothing is taken from the source unless a pan was filled; several pans filled at once still
  // count as one taking.
  if (!loaded) return showNoSpace(source);
  takenFrom(source);
  tapped(source);
}

// Starts each free machine of the cooker, not only the one with this id. The id must belong to a
// cooker.
void Kitchen::start(int id) {
  const Cooker& cooker = *cookerOf(id);
  for (int i = 0; i < cooker.slots.count; ++i)
    if (Piece* machine = item(cooker.slots.first + i); mayCook(cooker, machine)) cook(cooker, machine);
}

// An automatic machine goes on as soon as somebody may need its food again.
void Kitchen::refill(int machine) {
  // Before startAutoActions has run this does nothing, so no machine starts ahead of the level.
  const Cooker* cooker = cookerOf(machine);
  if (cooker && cooker->kind == Automatic && autoActionsStarted) start(machine);
}

void Kitchen::cook(const Cooker& cooker, Piece* pan, int raw) {
  // Only a pan's last step can burn: not food that lasts, not food with a step to follow, and
  // nothing during a lesson or under the booster.
  const bool mayBurn = cooker.kind == Pan && !cooker.lasts && !cooker.after(raw) && burnTime(cooker) > 1 &&
                       !hints.isHintAvailable && !burnProof(cooker);
  const float seconds = cookTime(cooker);
  pan->isItemReady = false;
  pan->isBusy = pan->visible = true;
  // This has to be set before foodIn below, which picks the parts to show by what the pan holds.
  pan->holds = raw;
  startItemProgress(pan, seconds, mayBurn);
  blow(pan, Steam, true);
  for (Piece* food : foodIn(pan)) {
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
  // Everything still running on the pan ends here, so this must come before burnIn, whose wait
  // would be stopped too. The scale is put back because an action may have been cut off midway.
  pan->stopActions();
  pan->scale = pan->homeScale();
  pan->isBusy = false;
  Sound_ItemPrepared();
  const PlateKind* glass = plateKind(pan->identity);
  // Such a glass gets its food put straight in and never becomes ready as a pan does.
  if (glass && !glass->bakedIn) {  // that filled itself
    for (const Add& add : glass->adds)
      if (add.from.holds(pan->identity) && put(*glass, add, pan)) playSound(add.sound);
    if (cooker.cooked) cooker.cooked(*this, pan);
    return done(pan);
  }

  pan->isItemReady = true;
  // Machines hand their food on by themselves. The hook runs before resetItem, so it still finds
  // the machine marked ready.
  if (cooker.kind != Pan) {
    give(pan);
    if (cooker.cooked) cooker.cooked(*this, pan);
    resetItem(pan);
    return done(pan);
  }
  if (const PlateKind* dish = bakedIn(cooker)) updateRecipe(pan, *dish);
  if (cooker.cooked) cooker.cooked(*this, pan);
  // The booster is asked again, as it may have been switched on while the food cooked.
  if (mayBurn && !burnProof(cooker)) {
    burnIn(pan, burnTime(cooker));
  } else if (burnTime(cooker) > 1 && burnProof(cooker) && !cooker.after(pan->holds)) {
    ShowBurnProofProgress(ringOf(pan->identity));
  }
  done(pan);
}

void Kitchen::burnIn(Piece* pan, int seconds) {
  const Cooker& cooker = *cookerOf(pan->identity);
  startBurnProgress(pan, seconds, cooker.freezes);
  for (Piece* food : foodIn(pan)) {
    burnFade(food, float(seconds));
    CheckBurnableItem(food, false);
  }
  // The full time is kept so that spareFood can begin it anew. Food that lasts is left out, since
  // it doesn't burn.
  if (!cooker.lasts) burnTimes[pan] = seconds;
  pan->run(sequence(wait(float(seconds)), call([=, this, &cooker] { burn(cooker, pan); })), ToBurn);
}

// Gives all food that is about to burn its whole time again: a pan with 2 of 10 seconds left gets
// 10. Pans that stay in burnTimes with no wait running are passed over. burnIn writes to a key
// that is already there, so the loop over the map stays valid.
void Kitchen::spareFood() {
  for (const auto& [pan, seconds] : burnTimes) {
    if (!pan->hasAction(ToBurn)) continue;
    pan->stopActions(ToBurn);
    burnIn(pan, seconds);
  }
}

void Kitchen::burn(const Cooker& cooker, Piece* pan) {
  // With the booster switched on during the wait, the food simply stays ready.
  if (burnProof(cooker)) return;
  // For food that lasts, the end of the wait empties the pan instead of burning it.
  if (cooker.lasts) return resetItem(pan);
  stopItemProgress(pan);
  pan->isBurned = true;
  for (Piece* food : foodIn(pan)) burning.BurnITEM.erase(food);  // too late to save it
  blow(pan, Steam, false);
  blow(pan, Smoke, true);
  Sound_FoodBurn();
  breakAchivment(achievement::NothingBurnt);
  if (cooker.burnt) cooker.burnt(*this, pan);
  brokeRule(RuleNoBurntFood, centreOf(pan));
}

void Kitchen::tapCooker(const Cooker& cooker, Piece* pan) {
  if (pan->isBusy) return showNoSpace(pan);
  // This must be asked before isItemReady, which burn leaves set. The first tap of a double tap
  // does nothing more.
  if (pan->isBurned) {
    if (checkIsDoubleTap(pan)) throwBurnt(cooker, pan);
    return;
  }
  const PlateKind* dish = bakedIn(cooker);
  // Finished food goes to a plate or is given out; if nobody can take it, it stays in the pan. A
  // cooker that lasts isn't emptied, so it can be tapped again.
  if (pan->isItemReady && !cooker.after(pan->holds)) {
    if (dish) return tapPlate(*dish, pan);
    if (!give(pan)) return showNoSpace(pan);
    if (cooker.taken) cooker.taken(*this, pan);
    if (!cooker.lasts) resetItem(pan);
    TapEffect(pan);
  } else if (cooker.loads.empty() && cooker.kind != Automatic && !dish) {
    if (!mayCook(cooker, pan)) return showNoSpace(pan);
    cook(cooker, pan);
  } else {
    return;
  }
  tapped(pan);
}

// A dish flies as a whole, other food piece by piece. What has no burnt look of its own lies under another one's.
void Kitchen::throwBurnt(const Cooker& cooker, Piece* pan) {
  if (bakedIn(cooker)) return throwAway({pan}, pan);
  std::vector<Piece*> burnt;
  for (Piece* food : foodIn(pan)) {
    // The pointer serves as a bool: food without a Burnt part is hidden, and only the parts found
    // fly away.
    food->visible = findPart(food, Burnt);
    std::ranges::copy(partsOf(food, Burnt), std::back_inserter(burnt));
  }
  throwAway(burnt, pan);
}

// ---- the beginning of the level

void Kitchen::startAutoActions() {
  // The work is done once per kitchen, however often this is called.
  if (autoActionsStarted) return;
  autoActionsStarted = true;
  for (const Cooker& cooker : rules.cookers)
    if (cooker.kind == Automatic) start(cooker.slots.first);
  // What a lesson asks for has to answer now, and to take what is cooked for it. It sparkles in the next shift.
  for (const NewItem& newItem : rules.newItems) {
    if (lesson && std::ranges::count(lesson->steps, newItem.id, &LessonStep::item)) continue;
    // Ids above 500 get their level from Common by truck, ids up to and including 500 from
    // levelOf. A level of 0 gives no hint.
    const int level = newItem.item > 500 ? Common::getItemLevel(rules.truck, newItem.item) : levelOf(newItem.item);
    if (Piece* piece = item(newItem.id); piece && level > 0) Common::HintForItems(this, piece);
  }
}
