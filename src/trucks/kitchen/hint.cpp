/*
 * Works out which item to tap next for a dish by walking the rules backwards. getRecipeMissingItem
 * first offers something finished that a customer wants, and otherwise asks nextFor, which picks a
 * plate and looks for its missing food. whereToGet and whatStarts follow that food to a ready
 * piece, a shelf, a cooker or a plain source, and may come back to nextFor where the food is
 * itself a dish. An id of 0 means that there is nothing to tap now.
 */
#include <algorithm>
#include <set>

#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"

// The idle hint: what to tap next for a dish, read from the rules. It cooks as much at a time as customers wait for.

namespace {

// The state of a group of pans, as counted by look().
struct Slots {
  int coming = 0;  // hold the wanted food, or cook it
  const Piece* free = nullptr;
  const Piece* blocked = nullptr;  // by what is burnt or not wanted
};

template <class IsWanted>
Slots look(const std::vector<const Piece*>& pans, const IsWanted& isWanted) {
  Slots slots;
  for (const Piece* pan : pans) {
    // The first empty pan is kept as free, but the last blocked one as blocked. A pan busy with
    // unwanted food is neither: it can't be cleared yet.
    if (!pan->isBusy && !pan->isItemReady && !pan->isBurned) {
      if (!slots.free) slots.free = pan;
    } else if (!pan->isBurned && isWanted(pan)) {
      ++slots.coming;
    } else if (!pan->isBusy) {
      slots.blocked = pan;
    }
  }
  return slots;
}

}  // namespace

// Ids without a piece and pieces the player doesn't own are left out, so the callers need no null
// checks.
std::vector<const Piece*> Kitchen::inPlay(const Ids& ids) const {
  std::vector<const Piece*> pieces;
  for (int id = ids.first; id < ids.first + ids.count; ++id)
    if (const Piece* piece = item(id); piece && piece->owned()) pieces.push_back(piece);
  return pieces;
}

MSSprite* Kitchen::getRecipeMissingItem(int recipe) {
  const std::vector<int> wanted = topPanel->wantedDishes();
  for (const auto& [id, piece] : items) {
    const PlateKind* plate = plateKind(id);
    // A plate whose dish still has to be baked isn't done, even if it is marked ready.
    const bool done = piece->isItemReady && !piece->isBusy && !piece->isBurned && !(plate && plate->bakedIn);
    // Any wanted dish will do here, not just the one asked for.
    if (done && std::ranges::count(wanted, piece->receipe)) return piece;
  }
  for (const PlateKind& kind : rules.plates) {
    const auto dish = std::ranges::find(kind.dishes, recipe, &Dish::recipe);
    if (dish == kind.dishes.end()) continue;
    Piece* next = item(nextFor(kind, *dish));
    // Under this rule a hint must not lead to the dustbin, so there is none rather than a tap that
    // throws food away.
    return next && plan.rule() == RuleNoDustbin && mustBeThrown(next) ? nullptr : next;
  }
  return nullptr;
}

// Burnt food, and what can't become a dish that somebody waits for.
bool Kitchen::mustBeThrown(const MSSprite* item) const {
  if (item->isBurned) return true;
  const auto* plate = static_cast<const Piece*>(item);
  const Cooker* oven = cookerOf(plate->identity);
  const PlateKind* kind = oven ? bakedIn(*oven) : plateKind(plate->identity);
  if (!kind || !kind->canThrow || !kind->served() || plate->isBusy) return false;
  const std::set<int> food = foodOn(plate, *kind);
  const std::vector<int> wanted = topPanel->wantedDishes();
  // What lies in an oven has to match a wanted dish exactly, while an open plate is kept as long
  // as it can still become one.
  const bool baked = !kind->plates.holds(plate->identity);  // nothing can be added any more
  return !food.empty() && std::ranges::none_of(kind->dishes, [&](const Dish& dish) {
    return std::ranges::count(wanted, dish.recipe) && (baked ? dish.foods == food : kind->canBecome(dish, food));
  });
}

// On the plate that is nearest to the dish: what is missing and can be put there now, or what can cook already.
int Kitchen::nextFor(const PlateKind& kind, const Dish& dish) const {
  Slots oven;
  // If the plates themselves are the place of baking, there is no separate oven to carry them to.
  const bool hasOven = kind.bakedIn && !kind.plates.holds(kind.bakedIn);
  if (hasOven) {
    const auto isSame = [&](const Piece* place) { return foodOn(place, kind) == dish.foods; };
    oven = look(inPlay(cookerOf(kind.bakedIn)->slots), isSame);
    // With two customers waiting and two right dishes in the oven, nothing more is started. The
    // minimum of 1 lets a dish be made that no order names, such as one that is food for another.
    if (oven.coming >= std::max(1, int(std::ranges::count(topPanel->wantedDishes(), dish.recipe)))) return 0;
  }

  const Piece* nearest = nullptr;
  std::set<int> there;
  for (const Piece* plate : inPlay(kind.plates)) {
    const std::set<int> food = foodOn(plate, kind);
    // Only a plate with strictly more food replaces the one found before, so of equals the first
    // stays and the hint doesn't jump about.
    if (plate->isBusy || (nearest && food.size() <= there.size()) || !kind.canBecome(dish, food)) continue;
    nearest = plate;
    there = food;
  }
  // No plate can become this dish: one with useless food has to be emptied first.
  if (!nearest) {
    const std::vector<const Piece*> plates = inPlay(kind.plates);
    const auto wrong = std::ranges::find_if(plates, [this](const Piece* plate) { return mustBeThrown(plate); });
    return wrong == plates.end() ? 0 : (*wrong)->identity;
  }
  // A complete plate is tapped if it needs no oven or a slot is free. Otherwise the hint goes to
  // the slot that has to be cleared, or waits for a busy one.
  if (there == dish.foods) {
    if (!hasOven || oven.free) return nearest->identity;
    return oven.blocked ? oven.blocked->identity : 0;
  }
  // Starts food that the plate can't take yet. Nothing is started if some is ready already;
  // otherwise a shelf or a waiting plate is traced back to the cooker behind it.
  const auto cookAhead = [this](const Add& add) {
    Ids from = add.from;
    if (!cookerOf(from.first)) {  // what waits on a shelf or a plate of its own
      if (std::ranges::any_of(inPlay(from), &Piece::isItemReady)) return 0;
      if (const Shelf* shelf = shelfOf(from.first)) from = shelf->from;
      if (const PlateKind* waiting = plateKind(from.first)) from = waiting->adds.front().from;
    }
    const Cooker* cooker = cookerOf(from.first);
    return cooker ? whatStarts(*cooker, from, add.holds) : 0;
  };
  // The first round looks at food the plate takes now, the second at food that has to wait for
  // something else. A result of 0 passes on to the next food.
  for (const bool ahead : {false, true})
    for (const Add& add : kind.adds) {
      if (!dish.foods.contains(add.food) || there.contains(add.food) || kind.takes(add, there) == ahead) continue;
      const int next = ahead ? cookAhead(add) : whereToGet(add.from, add.holds);
      if (next) return next;
    }
  return 0;
}

// Tries a finished piece first, then what fills the shelf, the cooker, or the plate the food is
// made on. What is left is a plain source, tapped itself. A raw of 0 accepts any content.
int Kitchen::whereToGet(const Ids& from, int raw) const {
  const Cooker* cooker = cookerOf(from.first);
  for (const Piece* piece : inPlay(from)) {  // there may be some ready
    // If the cooker knows a further load for what the piece holds, it is only half done and must
    // not be served.
    const bool finished = !piece->isBurned && (!cooker || !cooker->after(piece->holds));
    if (piece->isItemReady && finished && (!raw || piece->holds == raw)) return piece->identity;
  }
  if (const Shelf* shelf = shelfOf(from.first)) return whereToGet(shelf->from, 0);
  if (cooker) return whatStarts(*cooker, from, raw);
  const PlateKind* waiting = plateKind(from.first);
  return waiting ? nextFor(*waiting, waiting->dishes.front()) : from.first;
}

// Of glasses that fill themselves only those count that the food comes from: each may hold another drink.
int Kitchen::whatStarts(const Cooker& cooker, const Ids& from, int raw) const {
  // A cooker's own answer goes before the general rules, and an automatic one needs no tap.
  if (cooker.asksFor) return cooker.asksFor(*this);
  if (cooker.kind == Automatic) return 0;
  if (const PlateKind* dish = bakedIn(cooker)) return nextFor(*dish, dish->dishes.front());
  const Ids& slots = plateKind(from.first) ? from : cooker.slots;
  const std::vector<const Piece*> pans = inPlay(slots);
  // A pan that waits for its second load comes before starting a new one.
  for (const Piece* pan : pans)
    if (const Load* next = pan->isItemReady ? cooker.after(pan->holds) : nullptr) return next->source;

  // Counts the orders that use this food: two orders for dishes with it make needed = 2, so with
  // one portion coming another is started, and with two the answer is 0.
  int needed = 0;
  for (const int recipe : topPanel->wantedDishes())
    for (const PlateKind& kind : rules.plates)
      for (const Add& add : kind.adds)
        if (const auto dish = std::ranges::find(kind.dishes, recipe, &Dish::recipe); dish != kind.dishes.end())
          needed += add.comesFrom(slots.first, raw) && dish->foods.contains(add.food);
  const auto [coming, free, blocked] = look(pans, [=](const Piece* pan) { return !raw || pan->holds == raw; });
  if (coming >= std::max(1, needed)) return 0;
  if (!free) return blocked ? blocked->identity : 0;
  // Without loads the pan itself is tapped; otherwise the source of the wanted raw food, or of the
  // first load if none matches.
  if (cooker.loads.empty()) return free->identity;
  const auto way = std::ranges::find(cooker.loads, raw, &Load::raw);
  return way == cooker.loads.end() ? cooker.loads.front().source : way->source;
}
