#pragma once

#include <optional>
#include <string>

#include "engine/node.h"

class MSSprite;
class SC9Sprite;
class Label;
class ProgressTimer;
class Skeleton;

// The tutorial. Screens run its sequences: they decide the steps, set this state and show each step on an overlay.
struct Hints {
  int SelectedHintActivity = -1;  // the running lesson: of a dish, a booster, or one in core/ui/controls.h
  int HintIdentity = -1;          // the control that the present step waits for
  bool isHintAvailable = false;   // a sequence runs: only that control answers taps
  bool IsWalkThroughCreated = false;
  bool IsLevelScreenRunning = false;         // the running screen is a level map
  bool IsLevelFailedKeyCollectHint = false;  // after a failed level: point at the one whose key is missing
};
extern Hints hints;

bool checkForHintTap(int identity);           // may this control answer a tap now?
Node* controlOf(Node* screen, int identity);  // the one with that identity, anywhere on it; null: not there

struct HintStep {
  Vec2 at{};       // in the world; the hole in the dark, over the thing to tap
  Scale hole = 1;  // its size
  bool dark = true, bubble = true, hand = true;
  bool bubbleOnly = false;  // the bubble stands at `at`, and there is no hole
  bool tapText = false;     // "Tap anywhere to continue"
  bool tapGoesOn = false;   // a tap anywhere is the answer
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
  virtual void hintTapped() {}    // anywhere, as the step asked for
};

MSSprite* pointingHand(Node* parent, Vec2 tip, int z = 0);  // its figure is the child "Hand"

// The overlay: the screen darkened but for one or two holes, a speech bubble, a pointing hand and a skip button.
//   hintLayer = add<Walkthrough>(10000, Walkthrough::Tag);
//   hintLayer->ShowHint({.at = button->worldPosition(), .message = "Tap to Upgrade the Item!"});
class Walkthrough : public Layer {
 public:
  static constexpr int Tag = 1239;

  void build() override;
  void ShowHint(HintStep step);  // in place of the step before it
  void ShowLikeHint(Vec2 at, Scale hole);
  void HideHint();
  void hideSkip();  // this step can't be skipped
  void skipAllHints();

  Skeleton* hand = nullptr;  // plays "animation", or "animation2" for a triple tap

 private:
  bool onTouchesBegan(const Touch& touch) override;
  void cutHole(Vec2 at, Scale size);
  void closeIn(bool showsRing);
  void turnRing();
  void placeBubble(const MSSprite* beside, float below);
  void placeChef(bool left);
  void enterCard(Node* card, Action then);
  void point(const HintStep& step, Vec2 at);
  void promptForTap(float y);
  void letTouchesThrough();
  bool asksToServe() const;
  HintHost* host() const;

  Node* dark = nullptr;
  MSSprite *hole = nullptr, *secondHole = nullptr, *spinner = nullptr, *bubble = nullptr, *likes = nullptr,
           *handAnchor = nullptr;
  ProgressTimer* ring = nullptr;
  Label *message = nullptr, *tapLabel = nullptr;
  Skeleton* chef = nullptr;
  SC9Sprite* skip = nullptr;
  float chefFaces = 0;  // x scale: to the right, or mirrored
  bool tapAnywhereCloses = false, tapGoesOn = false;
};
