#pragma once

#include <string>
#include <vector>

#include "engine/geometry.h"

// How an event is played, in two to four pictures.
struct Explanation {
  struct Step {
    std::string words;
    Vec2 at;
    std::string picture = {};  // "": the event's, with the step's number
    Scale scale = 1;
  };
  struct Arrow {  // from a step to the next one
    Vec2 at;
    float turn;
  };
  int event = 0;
  std::string pictures;
  std::vector<Step> steps;  // none: the event needs no words
  std::vector<Arrow> arrows;
};
Explanation explanationOf(int event);  // a number of core/events.h
