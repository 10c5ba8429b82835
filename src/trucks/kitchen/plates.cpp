/*
 * Moves food from sources to shelves and plates, and from there to an oven, a customer or the
 * dustbin. A tap on a source leads through give() to fillShelf() and put(), which let the pieces
 * enter and work out the dish again; a tap on a plate goes through tapPlate(). An actionStep above
 * 0 marks a piece as lying there, and isItemReady tells whether something can be taken.
 * resetItem() clears a station once its food has left.
 */
#include <algorithm>
#include <set>

#include "core/analytics.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/effects.h"
#include "hub/services.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"

namespace {

constexpr Vec2 dustbin{1400, 54};  // in the world

void enter(Piece* food, const Enter& how, int nth) {
  food->stopActions();
  food->visible = true;
  food->opacity = 255;
  // foodOn() and onShelf() go by this mark, not by what is visible.
  food->actionStep = 1;
  how(food, nth);
}

bool onShelf(const Piece* portion) { return portion->actionStep > 0; }

void setGlobalZ(Node* node, float z) {
  node->globalZ = z;
  applyGlobalZOrderToChildren(node);
}

}  // namespace

const PlateKind* Kitchen::plateKind(int id) const {
  const auto found = std::ranges::find_if(rules.plates, [=](const PlateKind& kind) { return kind.plates.holds(id); });
  return found == rules.plates.end() ? nullptr : &*found;
}

// Shadows, spoons and the like are no food: only what a dish of this plate may hold.
std::set<int> Kitchen::foodOn(const Piece* plate, const PlateKind& kind) const {
  // A set, so several pieces with the same tag count as one food.
  std::set<int> food;
  for (Node* child : plate->children())
    if (auto* piece = dynamic_cast<Piece*>(child); piece && piece->actionStep > 0 && kind.addOf(piece->tag))
      food.insert(piece->tag);
  return food;
}

// ---- food on plates

bool Kitchen::takes(const PlateKind& kind, const Add& add, const Piece* plate) const {
  return plate && plate->owned() && !plate->isBusy && kind.takes(add, foodOn(plate, kind)) &&
         (!kind.bakedIn || allows(*cookerOf(kind.bakedIn), plate));
}

// Asks the same questions as give() but changes nothing. What the source holds is passed as raw,
// not read from it.
bool Kitchen::hasRoom(const Piece* from, int raw) const {
  for (const Shelf& shelf : rules.shelves)
    if (shelf.from == from->identity && !emptyPlaces(shelf).empty()) return true;
  for (const PlateKind& kind : rules.plates)
    for (const Add& add : kind.adds)
      for (int i = 0; i < kind.plates.count; ++i)
        if (add.comesFrom(from->identity, raw) && takes(kind, add, item(kind.plates.first + i))) return true;
  return false;
}

bool Kitchen::give(Piece* from) {
  const int id = from->identity;
  const Shelf* shelf = shelfOf(id);
  const PlateKind* plate = plateKind(id);
  if ((shelf || plate) && !from->isItemReady) return false;

  bool given = false;
  // Every shelf fed by this source gets its chance; |= doesn't stop at the first success.
  for (const Shelf& other : rules.shelves)
    if (other.from == id) given |= fillShelf(other);
  for (const PlateKind& kind : rules.plates)
    for (const Add& add : kind.adds) {
      if (&kind == plate || !add.comesFrom(id, from->holds)) continue;
      bool placed = false;
      // Without everyPlate the first plate that takes the food ends the search: if plate 0 refuses
      // and plate 1 accepts, plate 2 isn't asked.
      for (int i = 0; i < kind.plates.count && (!placed || add.everyPlate); ++i) {
        // Asked again for each plate, since takePortion() may just have emptied the shelf.
        if ((shelf && !from->isItemReady) || !put(kind, add, item(kind.plates.first + i))) continue;
        if (shelf) takePortion(*shelf);
        placed = true;
      }
      if (placed) playSound(add.sound);
      given |= placed;
    }
  // A plate is left out here because tapPlate() resets it after a successful give().
  if (given && !plate && !cookerOf(id)) takenFrom(from);
  return given;
}

bool Kitchen::put(const PlateKind& kind, const Add& add, Piece* plate) {
  if (!takes(kind, add, plate)) return false;
  plate->visible = true;
  int nth = 0;
  for (Piece* food : partsOf(plate, add.food)) enter(food, add.enter, nth++);
  ++plate->actionStep;
  squash(plate);
  // Comes after enter(), because the dish is worked out from the marks set there.
  updateRecipe(plate, kind);
  return true;
}

void Kitchen::updateRecipe(Piece* plate, const PlateKind& kind) {
  const int dish = kind.dishOf(foodOn(plate, kind));
  // Three cases: a dish of 7 gives receipe 7 and ready, 0 gives -1 and not ready, and a negative
  // one gives -1 but still ready.
  plate->receipe = dish > 0 ? dish : -1;
  plate->isItemReady = dish != 0;
  const bool raw = kind.bakedIn && kind.plates.holds(plate->identity);
  if (kind.served() && !raw) topPanel->addAutoServePlateList(plate);
}

// The source's look after something was taken from it.
void Kitchen::takenFrom(Piece* source) {
  for (const auto& [id, look] : rules.sourceLooks)
    if (id == source->identity) return look(*this, source);
  if (!shelfOf(source->identity)) hop(source);
}

// ---- shelves

const Shelf* Kitchen::shelfOf(int id) const {
  const auto found = std::ranges::find(rules.shelves, id, &Shelf::id);
  return found == rules.shelves.end() ? nullptr : &*found;
}

std::vector<Piece*> Kitchen::emptyPlaces(const Shelf& shelf) const {
  const Piece* board = item(shelf.id);
  if (!board || !board->owned()) return {};
  const Item record = BaseConfig->getItemDetails(shelf.item);
  std::vector<Piece*> places = partsOf(board, shelf.portions);
  // Cut to capacity before the filled places are dropped, so that these count towards it. With 6
  // portions, a capacity of 4 and 2 filled, 2 are free; the other way round it would be 4. The min
  // keeps null pointers out when capacity exceeds the portions.
  places.resize(std::min(places.size(), size_t(shelf.room ? shelf.room : ofLevel(record, record.capacity))));
  std::erase_if(places, onShelf);
  return places;
}

bool Kitchen::fillShelf(const Shelf& shelf) {
  std::vector<Piece*> places = emptyPlaces(shelf);
  if (places.empty()) return false;
  // A shelf with a room of its own gets one portion at a time, others all that fit.
  if (shelf.room) places.resize(1);
  int nth = 0;
  for (Piece* portion : places) enter(portion, shelf.enter, nth++);
  Piece* board = item(shelf.id);
  board->isItemReady = board->visible = true;
  squash(board);
  playSound(shelf.sound);
  return true;
}

void Kitchen::takePortion(const Shelf& shelf) {
  Piece* board = item(shelf.id);
  const std::vector<Piece*> portions = partsOf(board, shelf.portions);
  // At least one portion must lie there, as next is used without a check. give() makes sure of it
  // through isItemReady.
  const auto next = std::ranges::find_if(portions, onShelf);
  (*next)->restore();
  board->isItemReady = std::ranges::any_of(portions, onShelf);
  if (!board->isItemReady) board->restore();
  refill(shelf.from);
}

// ---- off the plates

void Kitchen::tapPlate(const PlateKind& kind, Piece* plate) {
  if (plate->isBusy) return;
  // The order matters: throwing away comes before serving, and an empty plate never gets as far as
  // the double tap check.
  if (kind.canThrow && plate->actionStep > 0 && checkIsDoubleTap(plate)) {
    throwAway({plate}, plate);
  } else if (kind.bakedIn && kind.plates.holds(plate->identity)) {
    if (!bake(kind, plate)) return showNoSpace(plate);
    tapped(plate);
  } else if (ServeCustomer(plate)) {
    resetDoubleTap();  // what is served next in that place isn't thrown away
    if (rules.picksByTapOnly) playSound(kind.pickSound);
    TapEffect(plate);
    tapped(plate);
  } else if (give(plate)) {  // to where it can wait
    resetItem(plate);
  }
}

// What lies on the plate is cooked there, or in the first free oven.
bool Kitchen::bake(const PlateKind& kind, Piece* plate) {
  // A plate that is itself a slot of the oven is cooked where it stands. Otherwise its food is
  // marked on the layers with the same tags in the first slot that may cook, and only then is the
  // plate reset, since that order keeps its contents readable.
  const Cooker& oven = *cookerOf(kind.bakedIn);
  if (!plate->isItemReady) return false;
  if (oven.slots.holds(plate->identity)) {
    if (!allows(oven, plate)) return false;
    cook(oven, plate);
    return true;
  }
  for (int i = 0; i < oven.slots.count; ++i) {
    Piece* place = item(oven.slots.first + i);
    if (!mayCook(oven, place)) continue;
    for (int food : foodOn(plate, kind))
      for (Piece* layer : partsOf(place, food)) layer->actionStep = 1;
    place->actionStep = plate->actionStep;
    cook(oven, place);
    resetItem(plate);
    return true;
  }
  return false;
}

bool Kitchen::ServeCustomer(MSSprite* dish) {
  if (reporting) AddStepForEvent(reporting->journey, reporting->part, 2);
  if (!topPanel->ServeCustomer(dish)) return false;
  resetItem(item(dish->identity));
  return true;
}

void Kitchen::resetItem(Piece* item) {
  stopItemProgress(item);
  item->restore();
  const int id = item->identity;
  // After restore(), which would otherwise undo the idle look.
  if (const Cooker* cooker = cookerOf(id); cooker && cooker->idles) cooker->idles(*this, item);
  const PlateKind* kind = plateKind(id);
  if (!kind) return;
  // With picksByTapOnly the sound is left to tapPlate(), so that it isn't heard on other resets.
  if (*kind->pickSound && !rules.picksByTapOnly) playSound(kind->pickSound);
  for (const Add& add : kind->adds) refill(add.from.first);
}

// ---- to the dustbin

void Kitchen::throwAway(const std::vector<Piece*>& what, Piece* station) {
  constexpr float flight = 0.2f;
  topPanel->endBurnHint();
  // Keeps takes() and tapPlate() off the station during the flight.
  station->isBusy = true;
  stopItemProgress(station);
  for (Piece* piece : what) {
    // With ignoreAnchor the position means the corner, so half the size is taken off to bring the
    // middle over the bin: 40 and 30 for a piece of 80 x 60.
    const Vec2 corner = piece->ignoreAnchor ? piece->size().centre() : Vec2{};
    const Vec2 bin = piece->parent()->toLocal(dustbin) - corner + Vec2{0, 15};
    piece->visible = true;
    piece->opacity = 255;
    setGlobalZ(piece, 1);
    piece->run(together(jumpTo(flight, bin, 100), scaleTo(flight, 0.5f)));
  }
  // Waits as long as the pieces fly, or they would snap home on the way. Their global z is put
  // back here because restore() doesn't touch it.
  station->run(sequence(wait(flight), call([=, this] {
                          for (Piece* piece : what) setGlobalZ(piece, 0);
                          resetItem(station);
                        })));
  breakAchivment(achievement::NothingThrownAway);
  once(0.15f, "dustbin", [this] { playSound(rules.binSound); });
  once(0.4f, "thrownAway", [=, this] { brokeRule(RuleNoDustbin, centreOf(station)); });  // all that fly as one
}

// Levels may forbid to throw food away, or to burn it.
void Kitchen::brokeRule(int rule, Vec2 at) {
  const std::vector<int>& goals = plan.LevelGoalType;
  // The third goal is the one compared; shorter lists have none.
  if (goals.size() > 2 && goals[2] == rule) topPanel->SpecialTargetFail(at);
}
