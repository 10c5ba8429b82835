/*
 * Looks things up in the kitchen's tables and builds lesson steps and tap lists. The plate
 * questions rest on Add::fits, which judges one food against what already lies there: takes looks
 * one food ahead, canBecome all the way to a finished dish. None of it changes the tables or the
 * plate it is asked about.
 */
#include "trucks/kitchen/rules.h"

#include <algorithm>

const Load* Cooker::after(int food) const {
  // A load without a second round has after = 0, so the first test keeps after(0) from matching
  // it.
  const auto next = std::ranges::find_if(loads, [=](const Load& way) { return way.after && way.after == food; });
  return next == loads.end() ? nullptr : &*next;
}

bool Add::fits(const std::set<int>& plate) const {
  // With Anything, `on` asks for a plate that isn't empty, and `without` for an empty one.
  const auto there = [&](int wanted) { return wanted == Anything ? !plate.empty() : plate.contains(wanted); };
  return !plate.contains(food) && std::ranges::all_of(on, there) && std::ranges::none_of(without, there);
}

int PlateKind::dishOf(const std::set<int>& plate) const {
  const auto dish = std::ranges::find(dishes, plate, &Dish::foods);
  return dish == dishes.end() ? 0 : dish->recipe;
}

bool PlateKind::takes(const Add& add, std::set<int> plate) const {
  if (!add.fits(plate)) return false;
  plate.insert(add.food);
  return anyMix ||
         std::ranges::any_of(dishes, [&](const Dish& dish) { return std::ranges::includes(dish.foods, plate); });
}

bool PlateKind::canBecome(const Dish& dish, const std::set<int>& plate) const {
  if (plate == dish.foods) return true;
  if (!std::ranges::includes(dish.foods, plate)) return false;
  // Each call adds one food of the dish, so the search ends. If food 1 needs an empty plate, {2}
  // can't become {1, 2}, though it is part of it.
  return std::ranges::any_of(adds, [&](const Add& add) {
    if (!dish.foods.contains(add.food) || !add.fits(plate)) return false;
    std::set<int> next = plate;
    next.insert(add.food);
    return canBecome(dish, next);
  });
}

const Add* PlateKind::addOf(int food) const {
  const auto add = std::ranges::find(adds, food, &Add::food);
  return add == adds.end() ? nullptr : &*add;
}

LessonStep order(int item, int place, const char* says, Vec2 offset) {
  return {.item = item, .order = place, .newCustomer = true, .says = says, .offset = offset};
}
LessonStep waitFor(int cooker, Vec2 offset) { return {.item = cooker, .waits = true, .offset = offset}; }
LessonStep tapOn(int item, int place, const char* says, Vec2 offset) {
  return {.item = item, .order = place, .says = says, .offset = offset};
}
LessonStep pointAt(int item) { return {.item = item, .last = true}; }

LessonStep LessonStep::reports(int step, int firstPart) const {
  LessonStep reporting = *this;
  reporting.journey = step;
  reporting.part = firstPart;
  return reporting;
}
LessonStep LessonStep::lit(float size) const {
  LessonStep lit = *this;
  lit.hole = size;
  return lit;
}

TapList plain(std::vector<Ids> items) { return {std::move(items)}; }
TapList direct(std::vector<Ids> items, int itself) { return {std::move(items), true, itself}; }
