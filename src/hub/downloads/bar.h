#pragma once

#include "core/ui/sprites.h"
#include "hub/downloads/progress.h"

class Label;
class ProgressTimer;

// Follows the download of truck packs, and shows itself only meanwhile.
class DownloadBar : public MSSprite {
 public:
  DownloadBar() : MSSprite("TSDW_Base.png") {}
  void build() override;
  void update(float) override;

 private:
  void reset();

  bool following = false;
  DownloadProgress progress;
  ProgressTimer* bar = nullptr;
  Label* percent = nullptr;
};
