#pragma once

#include <gtest/gtest.h>

#include <algorithm>

#include "app/trucks.h"
#include "core/keys.h"
#include "core/progress/level.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/progress/trucks.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/store.h"
#include "engine/this_run.h"
#include "play/bubble.h"
#include "play/items.h"
#include "play/keys.h"
#include "play/panel.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/table.h"

// The real kitchen of a truck, played by taps.
class KitchenTest : public testing::Test {
 protected:
  ~KitchenTest() override { director::reset(); }

  // The player has reached that level and brought every item as far as `upgrades`. False: no such kitchen.
  bool open(int truck, int level, int shift = 2, int upgrades = 1) {
    director::reset();
    store::open("");
    store::clear();
    chance::seed(7);
    OfThisRun::forget();
    listTrucks();
    key::Setting_HintEnable = lessons;
    key::TruckIntroHint(truck) = 1;
    for (int goal : {GoalLikes, GoalDishes}) key::GoalHint(goal) = 1;

    skipToLevel(truck, level, shift, upgrades);
    if (calm) {
      plan.LevelGoalType = {GoalCoins, LimitTime};
      plan.LevelGoalValue = {100000, 100000};
      plan.FCustSpawn = plan.CustWaitTime = 1e6f;
    }

    auto scene = trucks::kitchen(truck);
    if (!scene) return false;
    director::replace(std::move(scene));
    director::frame(0);
    kitchen = dynamic_cast<Kitchen*>(director::scene()->children().at(0));
    panel = kitchen->topPanel;
    if (calm) current.WhichLevel = std::min(current.WhichLevel, 5);           // later ones bring somebody at once
    for (int i = 0; i < 100 && !kitchen->autoActionsStarted; ++i) run(0.1f);  // the goals are shown first
    run(sparkles);
    return true;
  }

  void run(float seconds) {
    for (int frames = int(seconds * 20 + 0.5f); frames > 0; --frames) {
      sysclock::advance(1 / 20.0);
      director::frame(1 / 20.f);
    }
  }

  void touch(Vec2 at) {
    director::touchBegan(0, at);
    director::touchEnded(0, at);
  }

  Piece* item(int id) const { return kitchen->item(id); }

  // What answers a tap on the middle of that thing; null: nothing.
  const Piece* answering(int id) { return kitchen->itemAt(kitchen->toLocal(kitchen->centreOf(item(id)))); }

  // Checks that nothing else gets the tap. On a row of glasses any of them may stand for the first full one.
  void tap(int id, int times = 1) {
    ASSERT_TRUE(item(id)) << id;
    const Piece* hit = answering(id);
    ASSERT_TRUE(hit) << id << " doesn't answer";
    EXPECT_TRUE(hit->identity == id || kitchen->plateKind(hit->identity)) << hit->identity << " covers " << id;
    const Vec2 at = kitchen->centreOf(item(id));
    while (times-- > 0) {
      touch(at);
      run(0.05f);
    }
    run(0.5f);  // or the next tap would belong to this one
  }
  void tapAll(std::initializer_list<int> ids) {
    for (int id : ids) tap(id);
  }

  // Somebody who wants these dishes stands there at once.
  void customer(std::vector<int> order) {
    plan.CustOrder = {};
    plan.CustOrder[0] = std::move(order);
    const size_t before = panel->wantedDishes().size();
    for (int i = 0; i < 100 && panel->wantedDishes().size() == before; ++i) {
      if (panel->customer(i % 4).state == CustPopup::Free) panel->callGenerateCustDirect(i % 4);
      run(0.1f);  // the last ones have to get out of the way
    }
    ASSERT_GT(panel->wantedDishes().size(), before);
  }

  Rules& rules() { return kitchen->rules; }
  int whatStarts(const Cooker& cooker) const { return kitchen->whatStarts(cooker, cooker.slots, 0); }

  int places(const Ids& row) const { return int(kitchen->inPlay(row).size()); }
  int places(const Shelf& shelf) const { return int(kitchen->emptyPlaces(shelf).size()); }
  float cookTime(const Cooker& cooker) const { return kitchen->cookTime(cooker); }

  // Puts that dish on every plate there is.
  void fill(const PlateKind& kind, const Dish& dish) {
    for (int id = kind.plates.first; id < kind.plates.first + kind.plates.count; ++id)
      for (size_t layer = 0; layer < kind.adds.size(); ++layer)
        for (const Add& add : kind.adds)
          if (dish.foods.contains(add.food)) kitchen->put(kind, add, item(id));
  }

  bool calm = true;  // a level without end, in which only those customers come that a test calls
  bool lessons = false;
  float sparkles = 2.5f;  // seconds: what is new can't be tapped before
  Kitchen* kitchen = nullptr;
  PATopPanel* panel = nullptr;
};
