#pragma once

#include <functional>

#include "core/ui/popup.h"
#include "engine/widgets.h"
#include "events/cook_pass/rewards.h"
#include "events/cook_pass/season.h"

// The stages of a season in a row, with the rewards of one pass: the special ones above, the free ones below, and at
// the end the grand prize.
class RewardTrack : public ScrollView {
 public:
  RewardTrack(Popup& screen, Size view);
  void build() override;
  void show(cookPass::Pass pass);

 private:
  struct Box {
    cookPass::Track track;
    int stage;
    Button *back, *claim, *info;
    MSSprite* done;
    Node* content = nullptr;    // what this pass gives there ...
    Skeleton* chest = nullptr;  // ... in a chest if it is more than one thing
  };

  void addRoad();
  void addBox(cookPass::Track track, int stage);
  Button* addClaim(Node* parent, At at, std::function<void()> answer, int hint = -1);
  void fill(Box& box);
  void addPassArt(const Box& box);
  void refresh(const Box& box);
  void claim(Box& box);
  void pay(Box& box);
  void addGrandPrize();
  void showGrandPrize();
  void describePrize(int amount);
  void claimGrandPrize();
  void askForStars(Node* parent, At tip);

  Popup& screen;
  const int reached;  // stages, when the screen opened
  const float middle;
  Box boxes[2][lastStage + 1];
  cookPass::Pass pass = cookPass::Cook;
  MSSprite* glow = nullptr;
  Button *board = nullptr, *claimPrize = nullptr;  // of the grand prize
  Node* aboutPrize = nullptr;
};
