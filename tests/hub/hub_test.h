#pragma once

#include <functional>
#include <string>
#include <vector>

#include "app/trucks.h"
#include "core/analytics.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "engine/format.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "tests/game.h"

// A map with nothing on it but the hub's panel.
struct EmptyMap : Layer, HubMap {
  void build() override {
    position = {WidthAdjust, HeightAdjust};
    panel = add<RZUI_TopPanel>(100);
  }
  int truck() const override { return itsTruck; }
  int StationBreak() const override { return 3; }
  bool FindLatestLevel() override {
    ++asked;
    if (opensLevels) panel->OpenTruck(itsTruck);
    return true;
  }
  Vec2 getLevelThumbPOS(int) const override { return {}; }

  const int itsTruck = current.RunningTruck;
  RZUI_TopPanel* panel = nullptr;
  int asked = 0;  // for the next level
  bool opensLevels = false;
};

// Takes the place of a popup and tells how it was opened.
struct Double : Popup {
  explicit Double(const ScreenCall& call)
      : Popup({.name = ""}), opened(format("%d/%d", call.tag, call.argument) + call.text) {}
  void build() override {}
  const std::string opened;
};

// The first of that name below the node, also if it is hidden.
inline const Node* pictureOn(const Node& node, const std::string& name) {
  const auto* sprite = dynamic_cast<const Sprite*>(&node);
  if (sprite && sprite->pictureName() == name) return sprite;
  for (const Node* child : node.children())
    if (const Node* found = pictureOn(*child, name)) return found;
  return nullptr;
}

class HubTest : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    setGamePlayStarTime();
    useDoubles(false);
    reach(1);
  }
  void useDoubles(bool everywhere) {  // or only where no popup exists yet
    for (int tag = screens::Candy; tag <= screens::OtherGamesList; ++tag) {
      if ((!everywhere && screens::has(tag)) || tag == nothing) continue;
      useDouble(tag);
    }
  }
  void useDouble(int tag) {
    screens::replace(tag,
                     [](const ScreenCall& call) { return openPopup<Double>(call.parent, call.z, call.tag, call); });
  }
  static constexpr int nothing = 1213;  // the tag of no screen

  // The player has come to that level of the first trucks, counted over all, and has the keys of those before it.
  void reach(int level) {
    int truck = 1;
    for (; level > truckLevels[size_t(truck) - 1]; level -= truckLevels[size_t(truck++) - 1])
      finish(truck, truckLevels[size_t(truck) - 1]);
    finish(truck, level - 1);
    setReachLevel(truck, level);
    current.RunningTruck = truck;
    Common::setConfigObj(truck);
  }

  void enter() {  // as when the player comes to the map
    director::scene()->removeChildren();
    map = director::scene()->add<EmptyMap>();
    run(1.1f);
  }
  RZUI_TopPanel& panel() { return *map->panel; }
  std::string opened() const {  // "1219/2": the shop, with its third tab
    std::string all;
    for (Node* child : map->panel->children())
      if (auto* popup = dynamic_cast<Double*>(child)) all += popup->opened;
    return all;
  }

  using Words = std::vector<std::string>;
  // What a game finds when it was killed in one of the frames of that time.
  Words found(const std::string& commands, float seconds, const std::function<std::string()>& what) {
    Words all{what()};
    play(commands);
    for (int frame = 0; frame < int(60 * seconds); ++frame) {
      run(1 / 60.0f);
      if (all.back() != what()) all.push_back(what());
    }
    return all;
  }

  EmptyMap* map = nullptr;
};
