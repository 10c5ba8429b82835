#pragma once

#include <array>

#include "core/ui/sprites.h"
#include "engine/label.h"
#include "engine/node.h"
#include "engine/particles.h"
#include "engine/progress.h"

// The bar over the play area: what is left of the limit, how far the target is reached, the combo and the rule.
class TopBar : public Node {
 public:
  static constexpr Vec2 TargetHome{578, 608}, LimitHome{468, 605}, RuleHome{782, 607};  // of the three goals

  void build() override;

  void showTarget(int reached, int wanted);
  void pulseTarget();
  void targetReached();
  void coinsArrived();
  void showLimit(int left);
  void lastSeconds();
  void lastCall(bool timed);  // nobody comes after this: tells so, once
  void showCombo(int count);  // 1 to 5 light the bar up, and it runs down
  void holdCombo();           // stays full
  void drainCombo(std::function<void()> over);
  void hideCombo();
  void showBrokenRule(Vec2 at, float seconds, bool audible);  // its icon flies there and back; in the bar's space

  Vec2 target() const { return goalIcon->position; }
  const ProgressTimer& progress() const { return *progressBar; }
  MSSprite *goalIcon = nullptr, *ruleIcon = nullptr;

 private:
  void buildTarget();
  void buildLimit();
  void buildCombo();

  Label *progressLabel = nullptr, *limitLabel = nullptr, *comboLabel = nullptr, *lastOneLabel = nullptr;
  MSSprite *background = nullptr, *progressBack = nullptr, *limitIcon = nullptr, *lastOneTag = nullptr;
  ProgressTimer *progressBar = nullptr, *comboBar = nullptr;
  MSSprite* comboPanel = nullptr;
  std::array<MSSprite*, 2> coinGlows{};
  std::array<ParticleSystem*, 2> coinStars{}, pulseStars{}, fullSparks{};
  ParticleSystem *progressSpark = nullptr, *shower = nullptr;
  bool lastCallShown = false;
};
