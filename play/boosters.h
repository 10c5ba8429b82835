#pragma once

#include <vector>

#include "engine/node.h"

class PATopPanel;

// What can be pressed in a level besides the kitchen: pause, the boosters, and the column of those chosen before.
class BoostTopPanel : public Layer {
 public:
  void build() override;

  // ---- pause
  void BoosterEnterFromPause(const std::vector<int>& boosters);  // shows them entering, then resumes
  void ResumeAll();
  void CheckTruckHint();  // brings back a tutorial that the pause hid

  // ---- the way into the level
  void callStartView();       // the goal popup has closed
  void CheckForBoostHint();   // a booster's lesson, or else the customers start
  void PAHintOverCallback();  // all hints were skipped

  void refreshLbl();  // the wallet changed
};
