#pragma once

#include "core/ui/layout.h"

class RZUI_TopPanel;

// The play button: starts the first level that still has its key, on the furthest truck. After a while without a touch
// a hand points at it.
class NextLevel : public Layer {
 public:
  explicit NextLevel(RZUI_TopPanel& panel) : panel(panel) {}
  void build() override;
  void choose();           // also once a gate has opened
  void HidePlayBTNHint();  // somebody touches: the hand waits anew
  void play();             // or leads to the gate that has to be opened first

  MSSprite *playButton = nullptr, *hintHand = nullptr;

 private:
  void LocalHandAction();

  RZUI_TopPanel& panel;
  Label* number = nullptr;
  bool atGate = false;
};
