#pragma once

#include "events/kit/doors.h"

// Timed events count in a level, and lose that count when the player gives up.
bool progressAtStake();
bool rewardAtStake();  // the count would even earn a reward

// Says so on the second chance, in place of its offers: first what is lost, then the reward.
class StakePanel : public Layer {
 public:
  enum Stage { Progress, Reward };

  explicit StakePanel(Stage stage) : stage(stage) {}
  void build() override;

 private:
  void listProgress();
  void showStep(int event, const Stake& stake);
  Node* addBar(int count, int target);
  void explain(const std::string& counted);

  const Stage stage;
  SC9Sprite* panel = nullptr;
};
