#pragma once

#include "core/ui/sprites.h"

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
  float lastReport = 0;
  int silence = 0;  // seconds since the download last went on
  ProgressTimer* bar = nullptr;
  Label* percent = nullptr;
};
