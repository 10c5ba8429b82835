/*
 * Answers the game's questions about a truck from its block of constants and writes the shared
 * `plan` that a shift is played by. Opening the level screen starts the stored progress if need
 * be, saves the unlock levels and grants what has been reached; item queries then join the
 * constants with the stored upgrade levels. setLevelTarget turns a shift's row into goals, limits
 * and times, while generateOrders fills in the customers. Trucks with a combo scale above 0 take a
 * different path in both, where the orders themselves can decide the customer limit.
 */
#include "trucks/table.h"

#include <algorithm>

#include "core/keys.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "engine/chance.h"
#include "engine/log.h"
#include "play/items.h"
#include "play/panel.h"
#include "trucks/keys.h"

namespace {

// Levels count from 1; a mark outside the truck's levels is 0.
int mark(std::string_view digits, int level) {
  return level >= 1 && level <= int(digits.size()) ? digits[level - 1] - '0' : 0;
}

// Customers fill `CustOrder` from the front, so the first empty order ends the count; with no
// empty one, it is the full length.
int customers() {
  const auto last = std::ranges::find_if(plan.CustOrder, [](const auto& order) { return order.empty(); });
  return int(last - plan.CustOrder.begin());
}

using Orders = std::vector<std::vector<int>>;

// Each space starts a new customer: "ab c" gives {501, 502} and {503}. There is at least one
// customer, though he may have no dishes, and `row` must lie inside `data.shifts`, since the log
// message works out its place from the address.
Orders ordersOf(const TruckData& data, const ShiftRow& row) {
  Orders orders(1);
  for (char c : row.orders) {
    if (c == ' ') {
      orders.emplace_back();
    } else if (size_t(c - 'a') < data.dishes.size()) {
      orders.back().push_back(501 + c - 'a');
    } else {
      // Place 7 is level 3-2: 7 / 3 + 1 and 7 % 3 + 1.
      const int place = int(&row - data.shifts.data());
      log_("truck %d, level %d-%d: no dish is '%c'", data.truck, place / 3 + 1, place % 3 + 1, c);
    }
  }
  return orders;
}

// The sizes are tested first because a level without a row leaves both lists empty.
bool countsCustomers() {
  return plan.LevelGoalType.size() >= 2 && plan.LevelGoalValue.size() >= 2 && plan.LevelGoalType[1] == LimitCustomers;
}

}  // namespace

// `items` must not be empty. Ten items give an `itemEnd` of 9, or 8 if the last one has no price.
TruckTable::TruckTable(const TruckData& truck)
    : data(truck),
      itemEnd(int(truck.items.size()) - (truck.items.back().prices.empty() ? 2 : 1)),
      levelOffset(getLevelNumPref(truck.truck)) {}

TruckFacts TruckTable::facts() {
  return {
      data.name, *data.dish ? data.dish : data.name, data.pack, data.cardPrize, itemEnd + 1, int(data.dishes.size())};
}

// ---- progress

void TruckTable::CMNCfgOnLevelScreenT() {
  // The order matters: startProgress puts item levels back to -1, and grantWhatIsReached compares
  // against the unlock levels that storeUnlockLevels has just written.
  if (!key::TruckInitOnce(data.truck)) startProgress();
  storeUnlockLevels();
  grantWhatIsReached();
  plan.ItemStart = 0;
  plan.ItemEnd = itemEnd;
  plan.RecipeStart = 501;
  plan.RecipeEnd = recipeEnd();
}

void TruckTable::startProgress() const {
  setTruckLevels(data.truck, int(data.key.size()));
  for (int level = 1; level <= int(data.key.size()); ++level) {
    setTruckSubLevel(data.truck, level, 0);
    setLevelKeyAnim(data.truck, level, 0);
    key::HUDTruckScore(data.truck, level) = 0;
  }
  for (int id = 0; id <= itemEnd; ++id) Common::setItemLevel(data.truck, id, -1);
  for (int id = 501; id <= recipeEnd(); ++id) Common::setItemLevel(data.truck, id, -1);
  // Set last, and it keeps later visits from wiping the progress.
  key::TruckInitOnce(data.truck) = true;
}

// Unlock levels are stored as counted over all trucks: with 40 levels before this truck, an unlock
// at 3 becomes 43.
void TruckTable::storeUnlockLevels() const {
  for (int id = 0; id < int(data.items.size()); ++id)
    Common::setItemUnlockLevel(data.truck, id, levelOffset + data.items[id].unlock);
  for (int id = 501; id <= recipeEnd(); ++id)
    Common::setItemUnlockLevel(data.truck, id, levelOffset + dish(id)->unlock);
  for (int id = 0; id < int(data.milestones.size()); ++id) {
    const std::vector<int>& due = data.milestones[id];
    Common::setItemUpgradeLevel(data.truck, id, due[0] - 1, due[1] - 1, due[2] - 1, levelOffset);
  }
}

void TruckTable::grantWhatIsReached() const {
  const int reached = getReachLevel(data.truck) + levelOffset;
  const auto grant = [&](int id) {
    // Items that already have a level keep it, so upgrades survive each visit to the screen.
    if (Common::getItemUnlockLevel(data.truck, id) <= reached && Common::getItemLevel(data.truck, id) <= 0)
      Common::setItemLevel(data.truck, id, 1);
  };
  for (int id = 0; id <= itemEnd; ++id) grant(id);
  for (int id = 501; id <= recipeEnd(); ++id) grant(id);
}

// ---- items and dishes

Item TruckTable::getItemDetails(int id) {
  if (id < 0 || id >= int(data.items.size())) return {};
  const TruckItem& i = data.items[id];
  const int level = std::min<int>(key::ItemLevel(data.truck, id), int(i.prices.size()));
  return {id, i.label, levelOffset + i.unlock, level, i.prices, i.coins, i.cook, i.burn, i.places};
}

const TruckDish* TruckTable::dish(int id) const {
  return id >= 501 && id <= recipeEnd() ? &data.dishes[id - 501] : nullptr;
}

std::string TruckTable::getItemName(int id) {
  if (const TruckDish* d = dish(id)) return d->name;
  return id >= 0 && id < int(data.items.size()) ? data.items[id].name : data.unknownName;
}

std::string TruckTable::getImageNameT(int id, int) {
  if (const TruckDish* d = dish(id)) return d->picture;
  if (id < 0 || id >= int(data.items.size())) return {};
  const TruckItem& i = data.items[id];
  const int level = getItemDetails(id).level;
  // With two smaller pictures, levels 1 and 2 show them and level 3 the normal one, as does an
  // item not yet owned.
  return level >= 1 && level <= int(i.smaller.size()) ? i.smaller[level - 1] : i.picture;
}

std::vector<int> TruckTable::getIngredients(int recipe, bool withPlate) {
  const TruckDish* d = dish(recipe);
  if (!d) return {};
  std::vector<int> parts = d->madeOf;
  // The plate goes second, after the first part, so a dish with a plate needs at least one part.
  if (withPlate && d->plate) parts.insert(parts.begin() + 1, d->plate);
  return parts;
}

int TruckTable::getRecipeGroup(int recipe) {
  if (!isLate()) return RZ1Base_Cfg::getRecipeGroup(recipe);
  return dish(recipe) ? data.groups[recipe - 501].group : recipe;
}

std::string TruckTable::getRecipeNameT(int recipe) {
  return isLate() && dish(recipe) ? data.groups[recipe - 501].name : "501";
}

std::vector<int> TruckTable::getUpgradeSeq() {
  if (data.truck != 1) return {};
  return {0, 1, 2, 3, 4, 5, 6, 7, 8};
}

std::vector<Vec2> TruckTable::getUpgradePOST(int raised) {
  std::vector<Vec2> places = data.places;
  if (!raised) return places;
  for (Vec2& place : places) place.y += data.lift;
  for (const TruckData::Nudge& n : data.nudges) places[n.place] += {n.x, n.y};
  return places;
}

// ---- levels

std::vector<int> TruckTable::getKeyStations() { return data.stations; }
int TruckTable::getKeyIndex(int level) { return mark(data.key, level); }
int TruckTable::ExtraShiftIndex(int level) { return mark(data.extra, level); }
int TruckTable::getHardLevelIndex(int level) { return mark(data.hard, level); }

const ShiftRow* TruckTable::shift(int level, int number) const {
  if (level < 1 || level > int(data.key.size()) || number < 1 || number > 3) return nullptr;
  return &data.shifts[(level - 1) * 3 + number - 1];
}

void TruckTable::generateOrders(int level, int number) {
  // Every slot is emptied first, or customers from a longer shift would stay behind the new ones
  // and be counted. The slots themselves remain, since the copy below writes into them.
  for (std::vector<int>& order : plan.CustOrder) order.clear();
  if (const ShiftRow* row = shift(level, number)) std::ranges::copy(ordersOf(data, *row), plan.CustOrder.begin());
  if (isLate() && countsCustomers() && !plan.IsAutoRunRunning) plan.LevelGoalValue[1] = customers();
}

void TruckTable::setLevelTarget(int level, int number) {
  plan.LevelGoalType.clear();
  plan.LevelGoalValue.clear();
  plan.Multiplier = 0;
  plan.ComboMultiper = plan.TipsMultiper = 1;  // a late truck's level may have been looked at before

  const TruckData::Balance& scale = data.scale;
  if (const ShiftRow* row = shift(level, number)) {
    const bool timed = row->flags & Timed;
    const double amount = row->goal == Coins ? scale.coins : row->goal == Likes ? scale.likes : 1;
    plan.LevelGoalType = {row->goal, timed ? LimitTime : LimitCustomers};
    if (const int rule = row->flags & RuleMask) plan.LevelGoalType.push_back(rule);
    // Scaled values lose their fraction: 150 at 1.25 is 187.
    plan.LevelGoalValue = {int(row->amount * amount), int(row->limit * (timed ? scale.time : 1))};
    plan.CustWaitTime = row->wait;
    plan.NextCustTime = row->next;
    plan.FCustSpawn = row->first;
    if (row->goal != Coins || row->flags & PaysAnyway) plan.Multiplier = scale.pay;
  }
  if (isLate()) {
    plan.FCustSpawn = 3;
    plan.ComboMultiper = scale.combo;
    plan.TipsMultiper = scale.tips;
    // Has to come before coinTarget, which reads the limit that generateOrders replaces with the
    // number of customers in the orders.
    if (countsCustomers() && !plan.IsAutoRunRunning) generateOrders(level, number);
  }
  if (plan.CustWaitTime <= 0) plan.CustWaitTime = 20;
  if (plan.NextCustTime <= 0) plan.NextCustTime = 3;
  if (plan.FCustSpawn <= 0) plan.FCustSpawn = 2;
  if (plan.target() == GoalCoins) plan.LevelGoalValue[0] = coinTarget(*shift(level, number), level);
  if (isLate()) plan.FCustSpawn = chance::between(2.5f, 3.0f);  // a target is the same each time
}

// Some rows ask for all that their orders can pay in a fully upgraded kitchen, or for more. No target is higher than
// what a good player earns there: all pay and four of five combos, against the clock with those who can be served in
// time.
int TruckTable::coinTarget(const ShiftRow& row, int level) const {
  const int target = plan.LevelGoalValue[0], limit = plan.LevelGoalValue[1];
  const bool timed = row.flags & Timed;
  const Earnings most = earnings(row, timed ? customersIn(limit - 10, data.truck, level) : limit);
  // With 600 pay and 200 in combos the ceiling is 760, so a target of 900 drops to 760 and one of
  // 700 stays.
  return std::min(target, most.pay + most.combos * 4 / 5);
}

TruckTable::Earnings TruckTable::earnings(const ShiftRow& row, int customers) const {
  const Orders orders = ordersOf(data, row);
  Earnings all{.pay = customers * int(plan.TipsMultiper)};
  int dishes = 0;
  // Customers beyond the end of the orders start again from the first one.
  for (int customer = 0; customer < customers; ++customer)
    for (int recipe : orders[size_t(customer) % orders.size()]) {
      for (int part : dish(recipe)->madeOf) {
        const TruckItem& item = data.items[size_t(part)];
        // The top level counts only as far as it has both a coin value and a price, so an item
        // without prices adds nothing.
        if (const size_t levels = std::min(item.coins.size(), item.prices.size())) all.pay += item.coins[levels - 1];
      }
      // Combo steps run from 1 to 5 and over again, across customers: seven dishes count 1, 2, 3,
      // 4, 5, 1, 2.
      all.combos += getComboPrice(dishes++ % 5 + 1);
    }
  return all;
}
