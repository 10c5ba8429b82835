/*
 * Picks the one item to point at for a recipe, without changing any. It tries in order a finished
 * dish, a plate that holds the recipe, a machine for the first step, and the source of the next
 * missing layer, and gives null when there is nothing to tap. The lists in idleHint say which
 * identities are plates, machines and sources; play area items are looked at before kitchen ones.
 */
#include <algorithm>

#include "core/sprites.h"
#include "play/items.h"

namespace {

using Items = std::vector<MSSprite*>;

Items itemsOn(const Node* parent) {
  Items items;
  for (Node* child : parent->children())
    if (auto* item = dynamic_cast<MSSprite*>(child)) items.push_back(item);
  return items;
}

bool contains(const std::vector<int>& list, int value) { return std::ranges::count(list, value) > 0; }

// Takes any dish listed in NRZ_TotalActivity, not just the recipe asked for.
MSSprite* finishedDish(const Items& items) {
  for (MSSprite* item : items)
    if (item->visible && contains(idleHint.NRZ_TotalActivity, item->receipe)) return item;
  return nullptr;
}

MSSprite* machineAtWork(const Items& items) {
  for (MSSprite* item : items)
    if (contains(idleHint.NRZ_RecipeMachine, item->identity) && (item->isItemReady || item->isBusy)) return item;
  return nullptr;
}

MSSprite* withIdentity(const Items& items, int identity) {
  const auto found = std::ranges::find(items, identity, [](const MSSprite* item) { return item->identity; });
  return found == items.end() ? nullptr : *found;
}

// Is all that lies on the plate part of this dish?
bool inProgress(const MSSprite& plate) {
  // The plate's own step is compared with the layers of this dish that are on: step 3 with only
  // two of them means something foreign lies there.
  const auto done = std::ranges::count_if(idleHint.NRZ_RecipeItemTags, [&](int tag) {
    const auto* layer = plate.child<MSSprite>(tag);
    return layer && layer->actionStep > 0;
  });
  return plate.actionStep >= 1 && plate.actionStep == done;
}

struct Plate {
  MSSprite* item = nullptr;
  bool complete = false;
};

// Without a matching or started plate the last one seen is kept.
Plate findPlate(int recipe, const Items& playArea, const Items& kitchen) {
  Plate plate;
  bool started = false;
  for (MSSprite* item : playArea) {
    if (!contains(idleHint.NRZ_RecipePlate, item->identity)) continue;
    plate.item = item;
    if (item->receipe == recipe) return {item, true};
    if ((started = inProgress(*item))) break;
  }
  for (MSSprite* item : kitchen) {
    if (!contains(idleHint.NRZ_RecipePlate, item->identity)) continue;
    plate.item = item;
    if (item->receipe == recipe) return {item, true};
    if (started || inProgress(*item)) break;
  }
  return plate;
}

// The first layer that is not on the plate yet; -1: none.
int nextStep(const MSSprite& plate) {
  // A tag without a layer on this plate is skipped. The result also indexes NRZ_RecipePrepareItem,
  // so both lists must run in the same order.
  const auto& tags = idleHint.NRZ_RecipeItemTags;
  for (size_t step = 0; step < tags.size(); ++step)
    if (const auto* layer = plate.child<MSSprite>(tags[step]); layer && layer->actionStep <= 0) return int(step);
  return -1;
}

bool isEmptied(const MSSprite& item) {
  const Items layers = itemsOn(&item);
  return item.childCount() > 0 && std::ranges::none_of(layers, &MSSprite::visible);
}

}  // namespace

MSSprite* CMNGetNonCompulsaryHintItem(int recipe, Node* kitchenLayer, Node* playAreaLayer) {
  const Items playArea = itemsOn(playAreaLayer), kitchen = itemsOn(kitchenLayer);

  if (MSSprite* dish = finishedDish(playArea)) return dish;
  if (MSSprite* dish = finishedDish(kitchen)) return dish;

  MSSprite* machine = machineAtWork(playArea);
  if (!machine) machine = machineAtWork(kitchen);
  for (size_t i = 0; !machine && i < playArea.size(); ++i) machine = machineAtWork(itemsOn(playArea[i]));

  const Plate plate = findPlate(recipe, playArea, kitchen);
  if (!plate.item || plate.complete) return plate.item;

  const auto& sources = idleHint.NRZ_RecipePrepareItem;
  const int step = nextStep(*plate.item);
  if (sources.empty() || step < 0) return nullptr;
  // The first layer comes from the machine: while it is busy the player can only wait, so nothing
  // is hinted.
  if (step == 0 && machine) return machine->isBusy ? nullptr : machine;

  // Later steps share the last source: with three sources, step 4 uses index 2.
  int wanted = sources[std::min(size_t(step), sources.size() - 1)];
  for (MSSprite* item : playArea) {
    if (item->identity != wanted) continue;
    if (!isEmptied(*item)) return item;
    if (size_t(step) + 1 < sources.size()) {  // run out: what comes after it
      wanted = sources[step + 1];
      break;
    }
  }
  // Also reached when the last source is emptied: nothing follows it, so it is pointed at all the
  // same.
  MSSprite* source = withIdentity(playArea, wanted);
  return source ? source : withIdentity(kitchen, wanted);
}
