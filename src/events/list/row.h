#pragma once

#include "core/ui/layout.h"

class AllEventListPopup;

// A button of the event list: the icon, how long the event lasts, and a mark while something waits there.
class EventRow : public Button {
 public:
  explicit EventRow(int event) : Button("AllEventListScroll_IconForAni.png"), event(event) {}
  void build() override;
  void update(float) override;

  const int event;

 private:
  void addIcon();
  void addTime();
  void addBar();
  void addGlow();

  SkeletonSprite* rider = nullptr;  // what changes with the event's steps
  MSSprite *panel = nullptr, *clock = nullptr, *glow = nullptr, *mark = nullptr;
  Label *time = nullptr, *place = nullptr;
  ProgressTimer* bar = nullptr;
};
