#pragma once

#include <gtest/gtest.h>

#include "core/level.h"
#include "core/level_table.h"
#include "core/result.h"
#include "core/sprites.h"
#include "engine/chance.h"
#include "engine/director.h"
#include "engine/store.h"
#include "play/boosters.h"
#include "play/bubble.h"
#include "play/kitchen.h"
#include "play/panel.h"

// A kitchen without machines: dishes appear on a plate when a test asks for them.
class TestKitchen : public KitchenLayer {
 public:
  void build() override {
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
  bool serve(int recipe) {
    plate->receipe = recipe;
    return ServeCustomer(plate);
  }

  PATopPanel* panel = nullptr;
  BoostTopPanel* boosters = nullptr;
  Layer* playArea = nullptr;
  MSSprite* plate = nullptr;
};

// A level of truck 3 with hints switched off, from its first frame.
class LevelTest : public testing::Test {
 protected:
  LevelTest() {
    director::reset();
    store::open("");
    chance::seed(7);
    current = {.RunningTruck = 3, .WhichLevel = 2, .WhichSubLevel = 2};
    plan = {};
    glv = {};
    hints = {};
  }
  ~LevelTest() override { director::reset(); }

  // Goals as in the level tables: target, limit, and a rule if there is one.
  void open(std::vector<int> goals, std::vector<int> values, std::vector<std::vector<int>> orders) {
    plan.LevelGoalType = std::move(goals);
    plan.LevelGoalValue = std::move(values);
    plan.Multiplier = 10;
    for (size_t i = 0; i < orders.size(); ++i) plan.CustOrder[i] = orders[i];
    director::replace(sceneOf<TestKitchen>());
    director::frame(0);
    kitchen = dynamic_cast<TestKitchen*>(director::scene()->children()[0]);
    panel = kitchen->panel;
  }

  void run(float seconds) {
    for (int frames = int(seconds * 60 + 0.5f); frames > 0; --frames) director::frame(1 / 60.f);
  }
  bool runUntil(const std::function<bool()>& done, float atMost = 60) {
    for (int frames = int(atMost * 60); frames > 0 && !done(); --frames) director::frame(1 / 60.f);
    return done();
  }

  TestKitchen* kitchen = nullptr;
  PATopPanel* panel = nullptr;
};
