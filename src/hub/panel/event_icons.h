#pragma once

#include <functional>
#include <vector>

#include "core/ui/layout.h"

class RZUI_TopPanel;

// The column at the right edge: passes, wheels and presents to look in on every day.
class EventIcons : public Layer {
 public:
  explicit EventIcons(RZUI_TopPanel& panel) : panel(panel) {}
  void build() override;
  void update(float) override;

  Button* candyButton = nullptr;

 private:
  Button* addIcon(const char* image, float scale, std::function<void()> answer, int hint = 0);
  void addSpin();
  void addWatchAd();
  void addFreeRewards();
  void addCandy();
  void showCandyTime();
  void layOut();

  RZUI_TopPanel& panel;
  ScrollView* scroll = nullptr;
  std::vector<Button*> icons;
  SC9Sprite *back = nullptr, *spinTag = nullptr;
  MSSprite* candyTag = nullptr;
  Label *candyTime = nullptr, *candyCount = nullptr;
};
