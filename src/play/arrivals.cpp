/*
 * Two sets of timers, started by StartCustEntry, meet in the flag isCustReady: one raises it at
 * the plan's pace, the other checks ten times a second whether it is up, whether the limit allows
 * a customer and whether a slot is free. bringCustomer then takes the next entry of plan.CustOrder
 * and lowers the flag. Its index starts over at the list's end, while customersSpawned runs on.
 */
#include <algorithm>

#include "core/goods/timers.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/ui/hints.h"
#include "engine/chance.h"
#include "events/kit/doors.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/customers.h"
#include "play/panel.h"
#include "play/topbar.h"

// Brings customers to free places.

namespace {

// The customers of two to four orders carry an event's mark.
std::vector<int> pickCustomers() {
  std::vector<int> orders;
  for (int i = 0; i < int(plan.CustOrder.size()); ++i)
    if (!plan.CustOrder[i].empty()) orders.push_back(i);
  chance::shuffle(orders);
  // With three orders and a draw of 4, min keeps it at three; a longer resize would add zeros,
  // which name order 0.
  orders.resize(std::min(orders.size(), size_t(chance::between(2, 4))));
  return orders;
}

// Targets in time count on that customer.
bool firstComesAtOnce(int truck, int level) { return truck > 2 && level > 5; }

}  // namespace

int customersIn(int seconds, int truck, int level) {
  int customers = firstComesAtOnce(truck, level);
  // With FCustSpawn 3, NextCustTime 5 and 20 seconds this counts 3, 8, 13 and 18: four customers,
  // or five if the first comes at once. NextCustTime must be above zero, or the loop doesn't end.
  for (float at = plan.FCustSpawn; at < float(seconds); at += plan.NextCustTime) ++customers;
  return customers;
}

void PATopPanel::markCustomers() {
  for (const auto& [event, marks] : askEvents(&EventDoor::marks))
    if (!marks.pictures.empty())
      eventMarks.push_back(
          {event, marks.pictures, marks.everybody, marks.everybody ? std::vector<int>{} : pickCustomers()});
}

void PATopPanel::mark(CustPopup& customer, int order) {
  // The search also removes the order from the event that picked it, so a pick marks one customer,
  // even after the list starts again.
  auto mark = std::ranges::find_if(eventMarks, [order](EventMark& one) { return std::erase(one.orders, order) > 0; });
  if (mark == eventMarks.end()) mark = std::ranges::find(eventMarks, true, &EventMark::everybody);
  if (mark == eventMarks.end()) return customer.showMark();
  const int which = chance::between(0, int(mark->pictures.size()) - 1);
  customer.showMark(mark->event, which, mark->pictures[size_t(which)]);
}

void PATopPanel::StartCustEntry() {
  if (hints.isHintAvailable) return;
  const bool beginner = current.RunningTruck <= 2;
  isCustReady = customersSpawned == 0 && firstComesAtOnce(current.RunningTruck, current.WhichLevel);
  // With FCustSpawn 3 the opening customer is ready after 2 seconds; if some came before this
  // call, a beginner waits 1.2. The later rhythm counts from the full FCustSpawn, so hurry doesn't
  // shift it.
  const float hurry = isCustReady ? 1 : customersSpawned == 0 ? 1.5f : beginner ? 2.5f : 1;
  every(0.1f, "customers", [this](float) { customerTick(); });
  once(plan.FCustSpawn / hurry, "firstReady", [this] { isCustReady = true; });
  once(plan.FCustSpawn, "readiness",
       [this] { every(plan.NextCustTime, "readiness", [this](float) { isCustReady = true; }); });
  once(1, "startClock", [this] { startClock(); });
}

void PATopPanel::customerTick() {
  const bool timed = plan.limit() == LimitTime;
  if (!isCustReady || (timed && targetReached)) return;
  const int left = limitTotal - limitUsed;
  BoostTopPanel* panel = boosters();
  // isCustReady stays up here, so the call repeats with each tick while the condition holds.
  if (timed ? timeUp || left == LastCall - 1 : customersSpawned >= limitTotal) {
    bar->lastCall(timed);
    if (panel) panel->RestaurantCloseEffect();
    return;
  }
  if (timed && left < LastCall) return;
  if (panel) panel->RestaurantCloseEffectReset();
  const int slot = getEmptySpace();
  if (slot >= 0) bringCustomer(slot, false);
}

void PATopPanel::callGenerateCustDirect(int slot) {
  // Neither isCustReady nor the slot's state is checked on this way, so the caller must pass a
  // free slot.
  const bool open =
      plan.limit() == LimitTime ? !timeUp && limitTotal - limitUsed >= LastCall : customersSpawned < limitTotal;
  if (open) bringCustomer(slot, true);
}

void PATopPanel::skipToOrder(int dish) {
  for (int order = nextOrderIndex; order < int(plan.CustOrder.size()); ++order)
    if (std::ranges::count(plan.CustOrder[order], dish)) return void(nextOrderIndex = order);
}

void PATopPanel::bringCustomer(int slot, bool atOnce) {
  if (nextOrderIndex >= int(plan.CustOrder.size()) || plan.CustOrder[nextOrderIndex].empty()) {
    nextOrderIndex = 0;  // the list starts again, with the next tick
    return;
  }
  const int character = customerLayer->getNextCharacter();
  // Nothing has changed yet, so a customer due by the tick is tried again at the next one.
  if (character < 0) return;

  const bool fromRight = chance::bits() % 2;
  const float walk = 4 * CustomerLayer::wayFromDoor(slot, fromRight);
  CustPopup* customer = customerSlots[slot];
  customer->activatePopup(plan.CustOrder[nextOrderIndex], atOnce ? 0 : walk);
  customer->arrival = customersSpawned;
  customerLayer->createCustomer(character, slot, atOnce ? 0 : walk, fromRight);

  // Must come before the index moves on, since mark looks up the order being served.
  if (atOnce)
    customer->showMark();
  else
    mark(*customer, nextOrderIndex);
  ++nextOrderIndex;
  ++customersSpawned;
  isCustReady = false;
}

int PATopPanel::getEmptySpace() const {
  const auto free =
      std::ranges::find_if(slotOrder, [&](int slot) { return customerSlots[slot]->state == CustPopup::Free; });
  return free == slotOrder.end() ? -1 : *free;
}

void PATopPanel::changeMood(int slot, Mood mood) { customerLayer->changeCustMood(slot, mood); }
void PATopPanel::DecCustPogressBy(int slot, float delta) { customerSlots[slot]->INCProgressBy(delta); }
void PATopPanel::PauseCustPogress(int slot) { customerSlots[slot]->PauseProgress(); }

void PATopPanel::startCustProgressAftrerHint() {
  for (CustPopup* customer : customerSlots) customer->startProgress();
}
