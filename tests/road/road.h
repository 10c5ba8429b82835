#pragma once

#include <algorithm>
#include <filesystem>
#include <iostream>

#include "app/application.h"
#include "app/sight.h"
#include "app/trucks.h"
#include "core/app_keys.h"
#include "core/keys.h"
#include "core/progress/keys_of_trucks.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "engine/clock.h"
#include "engine/store.h"
#include "hub/panel/panel.h"
#include "play/level/services.h"
#include "tests/game.h"
#include "tests/road/player.h"

// The whole game, from its start on, as somebody plays it who sees it for the first time.
class RoadTest : public GameTest {
 protected:
  void SetUp() override {
    std::filesystem::remove_all(folder);
    freshGame();
    store::open(folder);
    application::launch({1136, 640});
  }
  void TearDown() override {
    director::reset();
    store::open("");
    std::filesystem::remove_all(folder);
    if (!HasFailure()) return;
    for (const std::string& tap : player.story) std::cout << tap << " | ";
    std::cout << '\n';
  }

  // The process is gone: what the last frame has saved is there, and nothing else.
  void killAndRestart() {
    store::close();
    forgetRun();
    store::open(folder);
    application::launch({1136, 640});
    player.story.push_back("\nRESTART");
  }

  // Somebody who has played all that comes before that level, seen the hub's tours and bought every upgrade.
  void comeBackAt(int truck, int level) {
    for (; skipped <= truck; ++skipped) {
      const int played = skipped < truck ? truckLevels[size_t(skipped) - 1] : level - 1;
      skipToLevel(skipped, played + (skipped == truck), 1, 9);
      finish(skipped, played);
      if (TruckNumberDownloadable(skipped)) key::TruckPack(skipped) = true;
    }
    --skipped;  // whatever is played on it now will be done the next time
    for (int tour = 1000; tour < 1050; ++tour) key::UIScreenHint(tour) = 1;
    store::commit();
    killAndRestart();
  }

  void run(float seconds) {
    for (int frames = int(seconds * 20 + 0.5f); frames > 0; --frames) {
      sysclock::advance(0.05);
      director::frame(0.05f);
    }
  }
  template <class Done>
  bool playUntil(Done done) {
    for (int taps = 0; taps < 8000 && !done(); ++taps) {
      player.act();
      run(0.3f);
    }
    return done();
  }

  static bool levelWon() {  // also while the way on already lies over it
    return std::ranges::any_of(sight::nodes(), [](const auto& seen) { return sight::isButton(*seen.node, "Next"); });
  }
  static bool inLevel() { return runningKitchen() && !levelWon(); }
  static bool onMapOf(int truck) {
    const RZUI_TopPanel* panel = RZUI_TopPanel::onScreen();
    return panel && panel->map()->truck() == truck;
  }

  Player player;
  int skipped = 1;  // the first truck that may not be complete
  const std::string folder = testing::TempDir() + "road-test";
};
