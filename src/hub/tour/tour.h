#pragma once

#include "core/ui/hints.h"

class RZUI_TopPanel;
class ScrollView;
struct TourPlan;
struct TourStep;

// The guided tours over a level map. Each shows once, when something new has become available: a booster is given away
// and tried out, an event is pointed out in the event list. While a tour runs only the control that its step waits for
// answers taps. So a control that doesn't come, or goes without being tapped, is passed over.
class Tour : public Node {
 public:
  explicit Tour(RZUI_TopPanel& panel) : panel(panel) {}
  void choose();       // starts the one that is due
  void start(int id);  // see hub/tour/steps.h
  void next();
  void end();
  bool waits() const { return scheduled("popup"); }  // for the one on screen to be closed

 private:
  int giveBooster();
  bool canStart(const TourPlan& plan) const;
  void show(const TourStep& step);
  void flyIn();
  void present();  // three of the tour's booster, and the level to try them in
  void lookFor(const TourStep& step, float seconds);
  void pointAt(const Node& control, const TourStep& step);
  int waitedFor(const TourStep& step) const;  // the identity of its control
  Node* control(const TourStep& step) const;
  ScrollView* eventRows() const;
  void scrollToEvent(int event);

  RZUI_TopPanel& panel;
  const TourPlan* plan = nullptr;
  Watch<Walkthrough> overlay;
  size_t shown = 0;       // steps of the plan
  bool pointing = false;  // at the control of the last one
  float missing = 0;      // seconds for which it hasn't been there
  bool had = false;       // a tour, since the player came to this map
};

bool isBoosterTour(int id);  // of a booster that the shop sells

// A picture that grows in the middle of the screen and flies to its place on the panel.
constexpr float unlockSeconds = 3.35f;
void BoosterUnlockEffect(Node* panel, const std::string& image, Vec2 target, float scale);
