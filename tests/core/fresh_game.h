/*
 * Puts the shared global state back to its start before each test and then builds a scene with one
 * layer. The store is opened and emptied before the account, level and wallet state is reset. The
 * scene owns root, so root is valid until TearDown.
 */
#pragma once

#include <gtest/gtest.h>

#include "app/trucks.h"
#include "core/account.h"
#include "core/fly.h"
#include "core/level.h"
#include "core/trucks.h"
#include "core/wallet.h"
#include "engine/chance.h"
#include "engine/clock.h"
#include "engine/director.h"
#include "engine/store.h"
#include "events/services.h"

// Nothing saved, nobody signed in, an empty scene, and a clock that moves only with the frames.
struct FreshGame : testing::Test {
  static constexpr double noon = 1764590400;  // 1 December 2025, 12:00 UTC

  void SetUp() override {
    director::reset();
    store::open("");
    store::clear();
    account = {};
    saveDue = {};
    current = {};
    flying = {};
    eventScores = {};
    TOTALMAXHEART = 5;
    listTrucks();
    trucks::forgetTables();
    sysclock::freeze(noon);
    chance::seed(1);
    director::replace(std::make_unique<Scene>());
    root = director::scene()->add<Layer>();
  }
  void TearDown() override { director::reset(); }

  void run(float seconds) {
    // Rounds to whole frames: 0.15 s makes 9. The clock moves before each frame.
    for (int frames = int(seconds * 60 + 0.5f); frames > 0; --frames) {
      sysclock::advance(1 / 60.0);
      director::frame(1 / 60.0f);
    }
  }

  Layer* root = nullptr;
};
