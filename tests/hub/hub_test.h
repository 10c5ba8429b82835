#pragma once

#include "core/keys.h"
#include "core/progress.h"
#include "core/truck.h"
#include "hub/keys.h"
#include "hub/panel.h"
#include "tests/game.h"

// A map with nothing on it but the hub's panel.
struct EmptyMap : Layer, HubMap {
  void build() override {
    position = {WidthAdjust, HeightAdjust};
    panel = add<RZUI_TopPanel>(100);
  }
  int truck() const override { return current.RunningTruck; }
  int StationBreak() const override { return 3; }
  void FindLatestLevel() override { ++asked; }
  Vec2 getLevelThumbPOS(int) const override { return {}; }

  RZUI_TopPanel* panel = nullptr;
  int asked = 0;  // for the next level
};

class HubTest : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    setTruckStatus(1, 1);
    setTruckLevels(1, 10);
    Common::setConfigObj(1);
  }
  void enter() {  // as when the player comes to the map
    screen->removeChildren();
    map = screen->add<EmptyMap>();
    run(1.1f);
  }
  RZUI_TopPanel& panel() { return *map->panel; }

  EmptyMap* map = nullptr;
};
