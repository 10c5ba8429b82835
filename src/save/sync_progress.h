#pragma once

#include "core/ui/layout.h"

// Carries the saved game to the cloud and back, and takes every touch meanwhile.
//   screens::open(screens::SyncProgress, {.parent = this, .z = 100000});
class SyncProgress : public Layer {
 public:
  explicit SyncProgress(bool onTitle) : onTitle(onTitle) {}  // elsewhere the level map is built anew afterwards
  ~SyncProgress() override;
  void build() override;
  void setSyncText(const std::string& text);  // for a longer message

 private:
  enum class Phase { Reading, Writing };

  void update(float) override;
  void startPhase(Phase next);
  void finish(bool good);
  void rebuildMap();

  const bool onTitle;
  Phase phase = Phase::Reading;
  int seconds = 0;  // since the phase began
  MSSprite* panel = nullptr;
  Label* message = nullptr;
};
