#include <algorithm>
#include <iterator>
#include <map>
#include <set>

#include "core/progress/upgrades.h"
#include "engine/audio.h"
#include "tests/game.h"
#include "tests/trucks/kitchen_test.h"
#include "trucks/all.h"
#include "trucks/keys.h"
#include "trucks/truck41/noodles.h"

// What holds for the kitchen of every truck.

namespace {

class EveryKitchen : public KitchenTest {
 protected:
  void each(const std::function<void(int truck)>& test) {
    const std::string before = unlistedPictures();  // made up by other tests
    for (int truck = 1; truck <= TruckCount; ++truck) {
      SCOPED_TRACE("truck " + std::to_string(truck));
      if (open(truck, truckLevels[truck - 1])) test(truck);
    }
    const std::string lines = unlistedPictures(before);
    EXPECT_TRUE(lines.empty()) << "add these lines to assets/names.txt:\n" << lines;
  }
  int dishes(int truck) const { return int(truckData(truck).dishes.size()); }

  static std::vector<const Node*> moving(const Node& station) {
    std::vector<const Node*> found;
    for (const Node* part : station.children()) {
      if (!part->visible) continue;
      if (!part->idle()) found.push_back(part);
      std::ranges::copy(moving(*part), std::back_inserter(found));
    }
    return found;
  }

  // Every order in which food can come onto a plate. Gives the dishes that come out.
  std::set<int> putTogether(const PlateKind& kind) {
    std::set<int> made;
    std::set<std::set<int>> seen{{}};
    std::vector<std::set<int>> open{{}};
    while (!open.empty()) {
      const std::set<int> plate = open.back();
      open.pop_back();
      bool stuck = true;
      for (const Add& add : kind.adds) {
        if (!kind.takes(add, plate)) continue;
        stuck = false;
        std::set<int> next = plate;
        next.insert(add.food);
        if (seen.insert(next).second) open.push_back(next);
      }
      const int dish = kind.dishOf(plate);
      made.insert(dish);
      EXPECT_TRUE(dish || !stuck || kind.canThrow) << "a dead end: " << testing::PrintToString(plate);
    }
    return made;
  }
};

TEST_F(EveryKitchen, EveryDishCanBePutTogether) {
  each([this](int truck) {
    std::set<int> made;
    for (const PlateKind& kind : rules().plates) made.merge(putTogether(kind));
    for (int dish = 501; dish < 501 + dishes(truck); ++dish) EXPECT_TRUE(made.contains(dish)) << dish;
  });
}

// The idle hint always knows what to tap next, so a beginner who follows it can cook everything.
TEST_F(EveryKitchen, FollowingTheHandServesEveryDish) {
  each([this](int truck) {
    run(10);
    for (int dish = 501; dish < 501 + dishes(truck); ++dish) {
      SCOPED_TRACE(dish);
      const int before = panel->dishesServed;
      customer({dish, dish});  // the first one uses things up
      for (int steps = 0; steps < 100 && panel->dishesServed < before + 2; ++steps) {
        if (MSSprite* next = kitchen->getRecipeMissingItem(dish)) tap(next->identity);
        run(0.3f);
      }
      ASSERT_EQ(panel->dishesServed, before + 2);
    }
  });
}

// What is heard while a machine works ends with it, and with the level.
TEST_F(EveryKitchen, MachinesFallSilent) {
  const auto heard = [before = audio::play("")] {
    int count = 0;
    for (int id = before, last = audio::play(""); id < last; ++id) count += audio::playing(id);
    return count;
  };
  each([&](int truck) {
    for (const bool leaves : {true, false}) {
      open(truck, truckLevels[truck - 1]);
      for (const Cooker& cooker : std::vector(rules().cookers))
        if (const int source = whatStarts(cooker); source && answering(source)) tap(source);
      EXPECT_GT(heard(), 0);
      leaves ? director::reset() : run(100);
      EXPECT_EQ(heard(), 0);
    }
  });
}

// Water boils and lights flicker on when a station has been used.
TEST_F(EveryKitchen, WhatNeverRestsGoesOnAfterUse) {
  each([this](int) {
    run(25);
    for (int id = 0; id < 60; ++id) {
      Piece* station = item(id);
      const bool empties = kitchen->cookerOf(id) || kitchen->plateKind(id) || kitchen->shelfOf(id);
      if (!station || station->isBusy || !empties) continue;
      const std::vector<const Node*> restless = moving(*station);
      kitchen->resetItem(station);
      for (const Node* part : restless) EXPECT_FALSE(part->idle()) << "part of " << id;
    }
  });
}

// Even when nobody wants what lies on the plates: the hand then asks to throw something away.
TEST_F(EveryKitchen, TheHandFindsAWayOutOfWrongDishes) {
  each([this](int) {
    for (const PlateKind& kind : std::vector(rules().plates)) {
      if (!kind.canThrow || !kind.served()) continue;
      for (const Dish& wrong : kind.dishes)
        for (const Dish& wanted : kind.dishes) {
          if (std::ranges::includes(wanted.foods, wrong.foods)) continue;
          SCOPED_TRACE(testing::Message() << wrong.recipe << " in the way of " << wanted.recipe);
          const int before = panel->dishesServed;
          fill(kind, wrong);
          customer({wanted.recipe});
          for (int steps = 0; steps < 60 && panel->dishesServed == before; ++steps) {
            if (MSSprite* next = kitchen->getRecipeMissingItem(wanted.recipe))
              tap(next->identity, kitchen->mustBeThrown(next) ? 2 : 1);
            run(0.3f);
          }
          ASSERT_EQ(panel->dishesServed, before + 1);
        }
    }
  });
}

// Food that is left too long burns, and a double tap frees the pan again.
TEST_F(EveryKitchen, BurntFoodCanBeThrownAway) {
  each([this](int truck) {
    for (const Cooker& cooker : std::vector(rules().cookers)) {
      const Item record = BaseConfig->getItemDetails(cooker.item);
      if (cooker.kind != Pan || cooker.lasts || ofLevel(record, record.burnTime) <= 1) continue;
      const int pan = cooker.slots.first;
      SCOPED_TRACE(pan);
      key::IsBurnHintFirstTime = true;
      for (int taps = 0; taps < 3 && !item(pan)->isBurned; ++taps) {  // some food takes a few
        tap(whatStarts(cooker));
        run(30);
      }
      ASSERT_TRUE(item(pan)->isBurned);
      tap(pan, 2);
      EXPECT_FALSE(item(pan)->isBurned || item(pan)->isBusy);
    }
    EXPECT_EQ(current.RunningTruck, truck);
  });
}

// Each lesson stands in the shift that brings its dish, whose first customers order it.
TEST_F(EveryKitchen, EveryLessonLeadsToItsEnd) {
  calm = false;
  lessons = true;
  sparkles = 0.5f;
  each([this](int truck) {
    std::map<int, std::vector<Lesson>> levels;  // some bring two
    for (const Lesson& lesson : rules().lessons)
      levels[truckData(truck).dishes[lesson.recipe - 501].unlock].push_back(lesson);
    for (const auto& [level, lessons] : levels) {
      SCOPED_TRACE("level " + std::to_string(level));
      open(truck, level, 1);
      EXPECT_TRUE(hints.HintIdentity < 0 || answering(hints.HintIdentity)) << hints.HintIdentity << " must wait";
      int dishes = 0;
      for (const Lesson& lesson : lessons)
        for (const LessonStep& step : lesson.steps) {
          const PlateKind* plate = kitchen->plateKind(step.item);
          dishes += !step.last && !step.waits && plate && plate->served();
        }
      for (int i = 0; i < 200 && hints.isHintAvailable; ++i) {
        if (hints.HintIdentity >= 0 && answering(hints.HintIdentity)) tap(hints.HintIdentity);
        run(0.3f);
      }
      EXPECT_FALSE(hints.isHintAvailable) << "waits for " << hints.HintIdentity;
      EXPECT_EQ(panel->dishesServed, dishes);
      for (const Lesson& lesson : lessons) EXPECT_EQ(key::LevelHint(truck, lesson.recipe), 1) << lesson.recipe;
    }
  });
}

// Each glass that the player owns, whether one machine fills them all or each fills by itself.
TEST_F(EveryKitchen, AutomaticMachinesFillAllGlasses) {
  each([this](int truck) {
    open(truck, truckLevels[truck - 1], 2, 3);
    run(20);
    for (const Cooker& cooker : rules().cookers)
      for (const PlateKind& kind : rules().plates) {
        if (cooker.kind != Automatic || !kind.adds.front().from.holds(cooker.slots.first)) continue;
        for (int i = 0; i < kind.plates.count; ++i) EXPECT_TRUE(item(kind.plates.first + i)->isItemReady) << i;
      }
  });
}

// For each step of each item, while everything else is as good as it gets.
TEST_F(EveryKitchen, UpgradesBringWhatTheirScreenPromises) {
  each([this](int truck) {
    open(truck, truckLevels[truck - 1], 2, 3);
    for (const Item& item : kitchenItems()) {
      const int steps = int(item.upgradePrice.size());
      std::map<std::string, std::map<int, std::vector<int>>> found;  // of each thing that may get better, by step
      std::vector<int> without;
      for (int level = 0; level <= steps; ++level) {
        Common::setItemLevel(truck, item.id, level);
        for (int dish = 0; dish < dishes(truck); ++dish) {
          const int price = Common::getActivityCoin(501 + dish);
          level ? found["Coins"][dish].push_back(price - without[size_t(dish)]) : without.push_back(price);
        }
        if (level == 0 || (item.cookTime.empty() && item.capacity.empty())) continue;
        director::replace(trucks::kitchen(truck));
        director::frame(0);
        kitchen = dynamic_cast<Kitchen*>(director::scene()->children().at(0));
        for (const Cooker& cooker : rules().cookers) {
          found["Speed"][cooker.slots.first].push_back(int(cookTime(cooker)));
          found["Space"][cooker.slots.first].push_back(places(cooker.slots));
        }
        for (const PlateKind& kind : rules().plates) found["Space"][-kind.plates.first].push_back(places(kind.plates));
        for (const Shelf& shelf : rules().shelves) found["Space"][1000 + shelf.id].push_back(places(shelf));
      }
      for (auto [title, picture, scale, values] : benefitsOf(item)) {
        values.resize(size_t(steps));
        const bool kept =
            std::ranges::any_of(found[title], [&wanted = values](const auto& thing) { return thing.second == wanted; });
        const bool isBasket = truck == 41 && item.id == truck41::item::Fruit;  // has a test of its own
        EXPECT_TRUE(kept || isBasket) << BaseConfig->getItemName(item.id) << ": nothing in the kitchen has the "
                                      << title << " of its row, " << testing::PrintToString(values);
      }
    }
  });
}

// Whole levels, from the goals to the last customer, by somebody who does one thing after the other. That is too slow
// for some, but no dish gets stuck.
TEST_F(EveryKitchen, LevelsCanBePlayedByFollowingTheHand) {
  calm = false;
  each([this](int truck) {
    const int last = truckLevels[truck - 1];
    for (int level : {1, last / 2, last}) {
      open(truck, level, 2, 1 + 2 * level / last);
      glv.goalArchieved = -1;
      for (int i = 0; i < 2000 && glv.goalArchieved < 0; ++i) {
        const std::vector<int> wanted = panel->wantedDishes();
        MSSprite* next = nullptr;
        for (size_t dish = 0; dish < wanted.size() && !next; ++dish) next = kitchen->getRecipeMissingItem(wanted[dish]);
        if (next) touch(kitchen->centreOf(next));
        run(0.25f);
      }
      EXPECT_GE(glv.goalArchieved, panel->targetValue * 0.3f) << "level " << level;
    }
  });
}

}  // namespace
