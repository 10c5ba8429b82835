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

  void cover(bool covered);  // the unfolded menu needs the room

  // The dishes of the last level show when they have landed: they are expected, and then fly in or not.
  void expect(int dishes);
  void receive(const std::string& picture, Vec2 from);
  void showAll();

 private:
  void show(const Progress& progress);
  void land();
  void openPopup();

  RZUI_TopPanel& hub;
  std::optional<StepBar> bar;
  MSSprite* panel = nullptr;
  Label* time = nullptr;
  int flying = 0;  // dishes that are counted, but not shown yet
  int shownStep = 0, shownScore = 0;
  bool isCovered = false;
};
