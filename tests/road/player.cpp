/*
 * Chooses at most one tap per act from what the scene shows at that moment: the tutorial's hand
 * goes first, then a known button, then the item that a waiting customer's dish lacks. No plan is
 * kept between acts, only the trail of taps, so a popup or lesson that appears in between is
 * simply dealt with next.
 */
#include "tests/road/player.h"

#include <unordered_map>

#include "app/sight.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "engine/director.h"
#include "engine/progress.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"

namespace {

// By rank: of several on one screen the first is pressed.
const std::unordered_map<std::string, int> known = [] {
  // A name's rank is the number of names before it: Next has 0, Play 1, PLAY 2.
  std::unordered_map<std::string, int> ranks;
  for (const char* name : {"Next", "Play", "PLAY", "Collect 5", "Collect", "Claim", "Tap To Claim", "OK", "Ok",
                           "Continue", "Later", "This Truck", "Yes", "JQ1_RE_CMNClose1.png", "CMNSC9_ClosePink.png",
                           "CMNSC9_ClosePurple.png", "TLV_PlayBTN.png", "LvlThumbBox1.png"})
    ranks.emplace(name, int(ranks.size()));
  return ranks;
}();

template <class T>
T* childOf(const Node* node) {
  for (Node* child : node->children())
    if (auto* found = dynamic_cast<T*>(child)) return found;
  return nullptr;
}

// Gives the nearest popup at or above the node, else the topmost ancestor.
const Node* screenOf(const Node* node) {
  while (node->parent() && !dynamic_cast<const Popup*>(node)) node = node->parent();
  return node;
}

}  // namespace

Kitchen* runningKitchen() { return director::scene() ? childOf<Kitchen>(director::scene()) : nullptr; }

const MSSprite* wantedItem() {
  Kitchen* kitchen = runningKitchen();
  if (!kitchen) return nullptr;
  // The first dish that lacks something decides, in the order of the list.
  for (const int dish : kitchen->topPanel->wantedDishes())
    if (const MSSprite* next = kitchen->getRecipeMissingItem(dish)) return next;
  return nullptr;
}

bool Player::act() { return followHand() || pressButton() || cook(); }

bool Player::tap(const std::string& what, Vec2 at) {
  // Repeated taps on the same thing are written once, so a changed last entry means something new
  // was tapped.
  if (story.empty() || story.back() != what) story.push_back(what);
  director::touchBegan(0, at);
  director::touchEnded(0, at);
  return true;
}

bool Player::followHand() {
  for (const auto& [node, depth] : sight::nodes()) {
    const auto* tutorial = dynamic_cast<Walkthrough*>(node);
    if (!tutorial) continue;
    const Node *hand = tutorial->hand->parent(), *step = hand->parent();
    for (Node* prompt : sight::buttons("Tap anywhere to continue"))
      if (prompt->parent() == step) return tap("anywhere", sight::centre(*prompt));
    if (!step->visible || !sight::onCanvas(*hand)) continue;
    // The tap goes to the step's timer, not to the hand, so a step whose hand shows needs one as a
    // direct child.
    const Vec2 hole = childOf<ProgressTimer>(step)->worldPosition();
    return tap("hand at " + std::to_string(int(hole.x)) + " " + std::to_string(int(hole.y)), hole);
  }
  return false;
}

bool Player::pressButton() {
  const Node *button = nullptr, *front = nullptr;
  auto best = known.end();
  for (const auto& [node, depth] : sight::nodes()) {
    const auto name = known.find(sight::content(*node));
    if (name == known.end() || !sight::isButton(*node, name->first)) continue;
    const Node* screen = screenOf(node);
    // A button on a screen further in front replaces the one found so far whatever its rank; ranks
    // decide only within one screen. In the first round front is null, so best isn't read before
    // it is set.
    if (screen == front && name->second > best->second) continue;
    button = node;
    front = screen;
    best = name;
  }
  return button && tap(best->first, sight::centre(*button));
}

bool Player::cook() {
  const MSSprite* next = wantedItem();
  return next && tap("item " + std::to_string(next->identity), runningKitchen()->centreOf(next));
}
