#pragma once

#include "events/kit/start.h"
#include "events/targets/step_bar.h"

// The invitation to a harvest: its present step, and what that brings.
class HarvestStart : public StartPopup {
 protected:
  struct Step {
    Progress progress;
    Gifts prize;
    std::string picture;  // of what is counted
    const char* wanted;   // the end of "Collect 80 Dishes to Win the Reward!"
  };
  HarvestStart(const StartPage& page, const Step& step) : StartPopup(page), shown(step) {}
  void build() override;

  const Step shown;
};
