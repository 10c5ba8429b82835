/*
 * Brings dishes to the customers and settles their orders. A dish served by hand goes to the least
 * patient customer who wants it, while boosters pick their customers from the same sorted list;
 * both end in serveDish, which books the dish and passes a finished order to orderComplete.
 * Customers who leave, served or lost, are counted by IncreaseCustomerCount, which also moves the
 * limit. The level is checked with a delay after an order or a loss, not after each dish.
 */
#include <algorithm>

#include "core/goods/boosters.h"
#include "core/progress/level_table.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/sound.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "core/ui/sprites.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/customers.h"
#include "play/flyers.h"
#include "play/kitchen.h"
#include "play/panel.h"
#include "play/topbar.h"

// Dishes reach their customers: by hand, by themselves, and by boosters.

std::vector<int> PATopPanel::waiting() const {
  std::vector<int> slots;
  for (int slot = 0; slot < 4; ++slot)
    if (customerSlots[slot]->state == CustPopup::Waiting) slots.push_back(slot);
  // Least patient first; with equal patience the lower slot stays in front. Those who take the
  // first entry rely on this.
  std::ranges::stable_sort(slots, {}, [&](int slot) { return customerSlots[slot]->patience(); });
  return slots;
}

std::vector<int> PATopPanel::wantedDishes() const {
  std::vector<int> slots = waiting(), dishes;
  // Here the order of arrival counts instead. A recipe ordered twice is listed twice.
  std::ranges::sort(slots, {}, [&](int slot) { return customerSlots[slot]->arrival; });
  for (int slot : slots)
    for (int recipe : customerSlots[slot]->orderItems) dishes.push_back(recipe);
  return dishes;
}

bool PATopPanel::ServeCustomer(MSSprite* dish) {
  const int recipe = dish->receipe;
  for (int slot : waiting()) {
    const CustPopup& customer = *customerSlots[slot];
    if (!customer.wants(recipe)) continue;
    flyers->servedDish(recipe, toLocal(dish->worldPosition()), toLocal(customer.getServeItemPosition(recipe)),
                       glv.isBoosterEnable(booster::AutoServe));
    // A dish that leaves the order unfinished needs no check of the level.
    if (serveDish(slot, recipe, true)) checkLevelDoneIn(2.5f);
    return true;
  }
  return false;
}

bool PATopPanel::serveDish(int slot, int recipe, bool audible) {
  CustPopup& customer = *customerSlots[slot];
  // Read before DeleteActivity, while the recipe is still part of the order.
  const Vec2 at = customer.getServeItemPosition(recipe);
  customer.DeleteActivity(recipe);
  DishCollect(at);
  addCombo(at, audible);
  const int price = Common::getActivityCoin(recipe);
  // A recipe without a price earns 5.
  customer.IncEarnCoin(price ? price : 5);
  tellEvents(&EventDoor::dish);
  incDailyChallangeValue(daily::DishesServed, 1);
  raiseAchivment(achievement::DishesServed);

  if (!customer.orderItems.empty()) {
    customer.resetProgress();
    return false;
  }
  orderComplete(slot);
  return true;
}

void PATopPanel::orderComplete(int slot) {
  CustPopup& customer = *customerSlots[slot];
  customer.PauseProgress();
  // Must come before CoinCollect, which pays out earnTips.
  customer.IncEarnTips(1);
  incDailyChallangeValue(daily::CustomersServed, 1);
  IncreaseCustomerCount();
  flyers->praise(getPopupPOS(slot));
  customerLayer->cheer(slot);

  const bool liked = plan.target() == GoalLikes && customer.patience() >= CustPopup::LikeThreshold;
  if (liked) {
    flyers->like(toLocal(customer.takeLike()), bar->position + bar->target());
    raiseAchivment(achievement::Likes);
    countLater(1, 1, [this] { updateTargetLbl(true); });
  }
  glv.doubleCoinEarn += customer.doubled;
  CoinCollect(customer.position, customer.earnCoin, customer.earnTips);
  customer.leaveServed([this, slot] { customerLayer->CustomerOut(slot); });

  // Each running event hears of the customer, but the mark goes just to the event it belongs to;
  // the others get -1.
  for (const auto& [event, door] : eventDoors())
    if (door.customer && isEventOn(event))
      door.customer({.coins = customer.earnCoin,
                     .tips = customer.earnTips,
                     .liked = liked,
                     .mark = customer.markOf == event ? customer.mark : -1});
  raiseAchivment(achievement::CustomersServed);
}

void PATopPanel::IncreaseCustomerCount() {
  ++customersFinished;
  // Finished customers are counted under any limit, the rest matters just when customers are the
  // limit.
  if (plan.limit() != LimitCustomers) return;
  if (customersFinished >= limitTotal) allCustomersFinished = true;
  ++limitUsed;
  // More customers may finish than the limit has: 11 of 10 still shows 0.
  bar->showLimit(std::max(0, limitTotal - limitUsed));
}

void PATopPanel::removeCustomer(int slot) {
  // When the time limit is up, a lost customer no longer breaks the rule and leaves like any
  // other.
  if (plan.rule() == RuleNoLostCustomer && !(plan.limit() == LimitTime && timeUp)) return failOverLostCustomer(slot);
  customerLayer->CustomerOut(slot);
  IncreaseCustomerCount();
  checkLevelDoneIn(1);
}

// ---- plates that serve themselves

void PATopPanel::addAutoServePlateList(MSSprite* plate) {
  // One plate per identity: a second one with the same identity is not added.
  const bool known =
      std::ranges::count(autoServePlates, plate->identity, [](const MSSprite* one) { return one->identity; });
  if (!known) autoServePlates.push_back(plate);
}

void PATopPanel::checkForAutoServePlate() {
  KitchenLayer* layer = kitchen();
  if (!layer || hints.isHintAvailable || !glv.isBoosterEnable(booster::AutoServe)) return;
  std::vector<int> wanted;
  // Takes in everybody at a slot that isn't free, not just those waiting() returns. The recipes
  // are copied, so an order may shrink while the plates are served.
  for (const CustPopup* customer : customerSlots)
    if (customer->state != CustPopup::Free)
      wanted.insert(wanted.end(), customer->orderItems.begin(), customer->orderItems.end());
  for (MSSprite* plate : autoServePlates)
    for (int recipe : wanted)
      if (plate->receipe == recipe && !plate->isBusy && !plate->isBurned) layer->ServeCustomer(plate);
}

// ---- boosters

void PATopPanel::useBooster(int id) {
  if (Common::getBoosterCount(id) < 1) return;
  std::vector<int> slots = waiting();
  if (id == booster::Candy) calmWithCandy();
  if (id == booster::InstaServe) serveByMagic(slots, id);
  // The first slot belongs to the least patient customer.
  if (id == booster::MagicServe && !slots.empty()) serveByMagic({slots[0]}, id);
}

void PATopPanel::serveByMagic(const std::vector<int>& slots, int id) {
  if (slots.empty()) return;
  const Vec2 button{1030 - NotchPixel + WidthAdjust, 603 + HeightAdjust};
  playSound(id == booster::InstaServe ? "ALL CUSTOMER BOOSTER SPARKLE.mp3" : "SINGLE  CUSTOMER BOOSTER SPARKLE.mp3");
  for (int slot : slots) {
    // Goes through a copy, because serveDish takes each recipe out of the order. The combo still
    // counts, but without its sound.
    for (int recipe : std::vector(customerSlots[slot]->orderItems)) serveDish(slot, recipe, false);
    flyers->serveSparks(button, getPopupPOS(slot), slot);
  }
  if (id == booster::InstaServe) flyers->celebrate();
  // One booster is spent, however many customers it served; with nobody waiting the method has
  // returned before this.
  Common::decBooster(id, 1);
  checkLevelDoneIn(2);
}

void PATopPanel::calmWithCandy() {
  std::vector<int> slots = waiting();
  // Who has 97 or more, or is being refilled already, gets no candy. If that leaves nobody, none
  // is spent; otherwise the least patient of the rest gets it.
  std::erase_if(slots,
                [&](int slot) { return customerSlots[slot]->patience() >= 97 || customerSlots[slot]->candyRefilling; });
  if (slots.empty()) return;
  CustPopup& customer = *customerSlots[slots[0]];
  customer.PauseProgress();
  flyers->candy({960 - NotchPixel + WidthAdjust, 603 + HeightAdjust}, customer.position);
  playSound("SINGLE  CUSTOMER BOOSTER SPARKLE.mp3");
  customer.candyAction();
  Common::decBooster(booster::Candy, 1);
  incDailyChallangeValue(daily::CandiesUsed, 1);
}
