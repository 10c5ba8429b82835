#pragma once

#include <optional>
#include <string>

#include "engine/node.h"

class MSSprite;
class SC9Sprite;
class Label;
class Skeleton;

// The tutorial. Screens run its sequences: they decide the steps, set this state and show each step on an overlay.
struct Hints {
  int SelectedHintActivity = -1;  // the running sequence
  int HintIdentity = -1;          // the control that the present step waits for
  bool isHintAvailable = false;   // a sequence runs: only that control answers taps
  bool IsWalkThroughCreated = false;
  bool IsComboHintRunning = false;
  bool IsLevelScreenRunning = false;  // the running screen is a level map
};
inline Hints hints;

bool checkForHintTap(int identity);  // may this control answer a tap now?

struct HintStep {
  Vec2 at{};       // in the world; the hole in the dark, over the thing to tap
  Scale hole = 1;  // its size
  bool dark = true, bubble = true, hand = true;
  bool bubbleOnly = false;  // the bubble stands at `at`, and there is no hole
  bool tapText = false;     // "Tap anywhere to continue"
  bool tapCloses = false;   // from now on a tap anywhere closes the overlay
  bool ring = true;
  std::string message{};
  std::optional<Vec2> second{};  // another hole; the bubble then stands beside this one
  Scale secondHole = 1;
  Vec2 handOffset{};  // from the first hole
  int handTurn = -1;  // degrees; -1: by its place
};

// The screen on which an overlay lies. It is told when the player ends a sequence early.
class HintHost {
 public:
  enum class Kind { Hub, LevelStart, Kitchen, BoosterPanel, SecondChance, Other };

  virtual ~HintHost() = default;
  virtual Kind hintHost() const = 0;
  virtual void hintsSkipped() {}  // the state above is cleared already; a booster panel keeps the overlay
  virtual void hintClosed() {}    // by a tap anywhere: what was paused goes on
};

// The overlay: the screen darkened but for one or two holes, a speech bubble, a pointing hand and a skip button.
//   hintLayer = add<Walkthrough>(10000, Walkthrough::Tag);
//   hintLayer->ShowHint({.at = button->worldPosition(), .message = "Tap to Upgrade the Item!"});
class Walkthrough : public Layer {
 public:
  static constexpr int Tag = 1239;

  void build() override;
  void ShowHint(HintStep step);
  void ShowLikeHint(Vec2 at, Scale hole);
  void HideHint();
  void hideSkip();

 private:
  bool onTouchesBegan(const Touch& touch) override;
};
