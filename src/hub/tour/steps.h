#pragma once

#include <string>
#include <vector>

#include "core/ui/controls.h"
#include "engine/geometry.h"

// What the guided tours say and point at. A step finds its control (core/ui/controls.h) by the identity of a sprite or
// by the `hint` of a popup's button (see Popup::hinted); whoever owns the control calls hub::nextHintStep() when it was
// tapped.

struct TourStep {
  enum Place {
    Control,   // with the identity that the step waits for, anywhere on the map
    Row,       // the event's, in the event list
    Sign,      // of a level, on the map
    Anywhere,  // words at `at`; a tap anywhere goes on
    Unseen,    // nothing is shown: a popup goes on by itself
    Present    // three boosters, and on to the level start
  };
  Place place;
  int waitsFor = control::Anywhere;
  std::string words = {};
  Scale hole = {0.5f, 0.5f};
  Vec2 hand = {};  // from the control
  int turn = -1;   // of the hand, in degrees; -1: by its place
  Vec2 at = {};
  int level = 0;       // of the sign; 0: the one played last
  bool flies = false;  // first its picture flies in
};

struct TourPlan {
  int id;     // the booster's, or one of lesson::
  int event;  // 0: none
  std::vector<TourStep> steps;
};

const std::vector<TourPlan>& tourPlans();
const TourPlan* tourPlan(int id);  // null: no such tour
