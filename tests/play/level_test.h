#pragma once

#include <algorithm>

#include "app/trucks.h"
#include "core/progress/level.h"
#include "core/progress/level_table.h"
#include "core/progress/progress.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/kitchen.h"
#include "play/panel.h"
#include "tests/game.h"

// A kitchen without machines: dishes appear on its plate when a test asks for them.
class TestKitchen : public KitchenLayer {
 public:
  void build() override {
    position = {WidthAdjust, HeightAdjust};
    panel = add<PATopPanel>(9, playtag::topPanel);
    boosters = add<BoostTopPanel>(100, playtag::boosterPanel);
    playArea = add<Layer>(10);
    plate = playArea->add<MSSprite>(0, -1, "RZ1T1_WafflePlate0.png");
    plate->position = {542, 195};
    plate->identity = 17;
  }
  void checkForHint() override { panel->PAHintOverCallback(); }
  bool ServeCustomer(MSSprite* served) override {
    if (!panel->ServeCustomer(served)) return false;
    served->resetAll(false, false, false, 0, -1);
    return true;
  }
  MSSprite* getRecipeMissingItem(int) override { return missing; }
  bool mustBeThrown(const MSSprite* item) const override { return item->isBurned; }
  bool serve(int recipe) {
    plate->receipe = recipe;
    return ServeCustomer(plate);
  }

  PATopPanel* panel = nullptr;
  BoostTopPanel* boosters = nullptr;
  Layer* playArea = nullptr;
  MSSprite *plate = nullptr, *missing = nullptr;  // the second is what the idle hint points at
};

// A shift of truck 3, hints switched off, in that kitchen.
class LevelTest : public GameTest {
 protected:
  using Orders = std::vector<std::vector<int>>;

  void SetUp() override {
    GameTest::SetUp();
    listTrucks();
    for (int truck : {1, 2, 3}) {  // all boosters are unlocked
      setTruckStatus(truck, 1);
      setReachLevel(truck, truckLevels[truck - 1]);
    }
    current = {.RunningTruck = 3, .WhichLevel = 2, .WhichSubLevel = 2};
    Common::CMNCfgOnLevelScreen(3, true);
    glv.goalArchieved = -1;  // until the level's result is written
  }

  // Goals as in the level tables: target, limit, and a rule if there is one.
  void open(std::vector<int> goals, std::vector<int> values, const Orders& orders) {
    plan.LevelGoalType = std::move(goals);
    plan.LevelGoalValue = std::move(values);
    std::ranges::copy(orders, plan.CustOrder.begin());
    screen->removeChildren();
    kitchen = screen->add<TestKitchen>();
    panel = kitchen->panel;
  }
  // The same past the goal popup, with the first customers standing in slots 0, 1...; nobody else comes.
  void openWith(const std::vector<int>& goals, const Orders& customers) {
    plan.FCustSpawn = 10000;
    open(goals, {1000, 50}, customers);
    run(5);
    for (int slot = 0; slot < int(customers.size()); ++slot) panel->callGenerateCustDirect(slot);
    run(0.1f);
  }

  bool runUntil(const std::function<bool()>& done, float atMost = 120) {
    for (int frames = int(atMost * 60); frames > 0; --frames) {
      if (done()) return true;
      run(1 / 60.f);
    }
    return false;
  }
  bool ended() const { return glv.goalArchieved >= 0; }

  TestKitchen* kitchen = nullptr;
  PATopPanel* panel = nullptr;
};
