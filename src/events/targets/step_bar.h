#pragma once

#include "core/goods/rewards.h"
#include "core/ui/layout.h"
#include "events/kit/doors.h"

// How far the present step of an event is: what is counted stands at the bar's left end, the step's prize at its right.
class StepBar {
 public:
  struct Look {
    const char *back, *fill;
    float size = 72;            // of the pictures at its ends
    std::string skin = "Box1";  // of the chest for several goods
  };
  StepBar(Node* parent, At at, const Look& look, const std::string& counted);
  void show(const Progress& progress, const Gifts& prize);  // without a prize: all steps are done
  Node* chest() const;                                      // null: a single good shows itself

  MSSprite *back, *counted;
  ProgressTimer* fill;

 private:
  void showPrize(const Gifts& gifts);

  Look look;
  Label* score;
};
