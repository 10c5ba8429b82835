#pragma once

#include <optional>

#include "events/targets/step_bar.h"

class RZUI_TopPanel;

// The bar at the foot of the hub: dishes towards the next prize of the dish harvest.
class HarvestPanel : public Node {
 public:
  explicit HarvestPanel(RZUI_TopPanel& hub) : hub(hub) {}
  void build() override;
  void update(float) override;

  void cover(bool covered);                                         // the unfolded menu needs the room
  void receive(const std::string& picture, int dishes, Vec2 from);  // those of the last level

 private:
  void show(const Progress& progress);
  void fly(const std::string& picture, Vec2 from);
  void land();
  void openPopup();

  RZUI_TopPanel& hub;
  std::optional<StepBar> bar;
  MSSprite* panel = nullptr;
  Label* time = nullptr;
  int shownStep = 0, shownScore = 0;
  bool isCovered = false;
  bool flying = false;  // the last level's dishes
};
