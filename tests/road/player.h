#pragma once

#include <string>
#include <vector>

#include "engine/geometry.h"

class Kitchen;
class MSSprite;
class Node;

// Somebody who plays by what the screen shows: taps where the tutorial's hand points, answers popups, and cooks what
// the customers' bubbles ask for.
class Player {
 public:
  bool act();  // taps once; false: nothing to do just now

  bool followHand();

  std::vector<std::string> story;  // what was tapped

 private:
  bool pressButton();
  bool cook();
  bool tap(const std::string& what, Vec2 at);
};

Kitchen* runningKitchen();     // null: no level is on
const MSSprite* wantedItem();  // to be tapped for the waiting customers; null: they have to wait
