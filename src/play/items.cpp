/*
 * Helpers shared by the kitchens for touches, layers and labels. The three tap functions turn a
 * touch into an index into the caller's list, all through hit(), so a null entry, a hidden or half
 * faded item and one that checkForHintTap() refuses are passed over. The layer functions walk an
 * item's children and pick by tag or name. The rest looks up pictures, names and combo coins by
 * number, with a fallback for numbers out of range.
 */
#include "play/items.h"

#include <algorithm>

#include "core/progress/level_table.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/layout.h"
#include "engine/format.h"
#include "engine/particles.h"
#include "engine/this_run.h"

Taps taps;
const OfThisRun tapsRun{taps};

namespace {

bool usable(const MSSprite* item) { return item->visible && item->opacity == 255; }
bool servable(const MSSprite* item) { return usable(item) && !item->isBusy && item->isItemReady; }

bool hit(const MSSprite* item, Node* parent, Vec2 touch) {
  return item && isTapped(parent, item, touch) && usable(item) && checkForHintTap(item->identity);
}

int firstReady(const std::vector<MSSprite*>& items, int except) {
  const auto found = std::ranges::find_if(
      items, [&](const MSSprite* item) { return item && servable(item) && item->identity != except; });
  return found == items.end() ? -1 : int(found - items.begin());
}

}  // namespace

bool checkIsDoubleTap(MSSprite*) { return taps.IsDoubleTap && !hints.isHintAvailable; }

void showNoSpace(Node*, int, Vec2) { taps.NRZ_IsInvalidItemTap = true; }

// Touching the item `itself` gives its own index even when it is not ready. Any other touched item
// only triggers the search: with 0 and 1 busy and 2 ready, a touch on 0 gives 2.
int IsDirectServeItemTapped(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch, int itself) {
  for (size_t i = 0; i < items.size(); ++i) {
    if (!hit(items[i], parent, touch)) continue;
    if (items[i]->identity == itself) return int(i);
    if (const int ready = firstReady(items, itself); ready >= 0) return ready;
  }
  return -1;
}

int IsDirectServeItemTapped2(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch,
                             const std::vector<int>& identities) {
  for (size_t i = 0; i < items.size(); ++i) {
    if (!hit(items[i], parent, touch)) continue;
    if (!identities.empty()) {
      if (std::ranges::count(identities, items[i]->identity)) return int(i);
    } else if (const int ready = firstReady(items, -1); ready >= 0) {
      return ready;
    }
  }
  return -1;
}

int IsServePlateItemTapped(const std::vector<MSSprite*>& items, Node* parent, Vec2 touch) {
  for (size_t i = 0; i < items.size(); ++i)
    if (hit(items[i], parent, touch) && !items[i]->isBusy) return int(i);
  return -1;
}

void resetNode(MSSprite* item, bool resetPosition, bool stopActions) {
  for (Node* child : item->children()) {
    if (auto* smoke = dynamic_cast<ParticleSystem*>(child)) smoke->stopEmission();
    auto* layer = dynamic_cast<MSSprite*>(child);
    if (!layer || layer->tag == 1249) continue;
    // Tag 1209 keeps its visibility and actions, but its step and scale are reset like the others.
    if (layer->tag != 1209) {
      if (stopActions) layer->stopActions();
      layer->visible = layer->tag == 101;
    }
    if (resetPosition) layer->position = {};
    layer->actionStep = 0;
    layer->scale = 1;
  }
}

void JumpAllChild(MSSprite* item, float step) {
  if (!item) return;
  float delay = step;
  for (Node* child : item->children()) {
    // A child still moving takes no turn: at step 0.1 with the second of three busy, the first
    // jumps at 0.1 and the third at 0.2.
    if (!child->idle()) continue;
    child->run(sequence(wait(delay), jumpBy(0.1f, {}, 20)));
    delay += step;
  }
}

void JumpAllChildWithEffect(MSSprite* item, float step, float duration, int height) {
  float delay = 0;
  for (Node* child : item->children()) {
    if (child->name == "NotJump" || child->tag == 1249) continue;
    // The jump is relative, so a child caught in mid-jump would otherwise end too high.
    child->stopActions();
    child->position = {};
    child->run(sequence(wait(delay), jumpBy(duration, {}, float(height))));
    TapEffect(child);
    delay += step;
  }
}

std::string getGoalImageName(int kind, bool outlined) {
  if (kind == GoalCoins) return outlined ? "CafeBooster_SmallWStroke_Coin.png" : "CafeBooster_Big_Coin.png";
  static constexpr const char* names[] = {"Cust", "", "DUD", "DLC", "NB", "Like", "Dish", "Time"};
  // Kind 5 outlined gives JQ1_RE_BigLikeGoalWB.png; a kind outside 1 to 7 gets the first name.
  return format("JQ1_RE_Big%sGoal%s.png", names[kind > 0 && kind < 8 ? kind : 0], outlined ? "WB" : "");
}

std::string getGoalName(int kind) {
  static constexpr const char* names[] = {
      "Customers", "Coins", "Don't Use Dustbin", "Don't Loose Customer", "No Burn Food", "Likes", "Dishes", "Time"};
  return names[kind > 0 && kind < 8 ? kind : 0];
}

int getComboPrice(int combo) {
  if (combo < 3 || combo > 5) return 0;
  // With a multiplier of 1.5 a combo of 3 pays 15 and one of 4 pays 22, the fraction being
  // dropped.
  return int(float(combo == 3 ? 10 : 15) * plan.ComboMultiper);
}

std::string getComboImage(int combo) {
  return format("RZ1_CMNServeCombo_%d.png", combo >= 3 && combo <= 5 ? combo : 3);
}
