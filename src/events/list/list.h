#pragma once

#include <vector>

#include "core/ui/layout.h"
#include "events/list/harvest_panel.h"
#include "hub/panel/panel.h"

// The column at the left edge of the hub: the day's tasks, and below them the events that run.
class AllEventListPopup : public Layer {
 public:
  explicit AllEventListPopup(RZUI_TopPanel& hub) : hub(hub) {}
  void build() override;
  void update(float) override;

  std::vector<int> runningEvents;
  HarvestPanel* harvest = nullptr;

 private:
  void addDailyTasks();
  void addLockedTasks(Vec2 at);
  void addRows();
  void addRow(Node* parent, int event, Vec2 at);
  void showGains();
  void flyTo(const Node& row, const std::string& image, int count);

  RZUI_TopPanel& hub;
  std::vector<int> ticking;  // events whose run has not ended
  int records = -1;          // the online ones that it has seen
  Layer* mainLayer = nullptr;
  MSSprite* listBack = nullptr;
  ScrollView* eventScroll = nullptr;
};
