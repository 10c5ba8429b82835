#pragma once

#include "core/ui/layout.h"

// A booster for a video. After a lost level it hangs from a rope beside the level start; every two seconds it is
// another one.
class FreeBooster : public MSSprite {
 public:
  FreeBooster() : MSSprite("LSAdPlay_Rope.png") {}
  void build() override;
  void drop(Vec2 to);
  int booster() const;  // the one that shows

  MSSprite* button = nullptr;

 private:
  void countDown();

  MSSprite* image = nullptr;
  int shown = 0;
};
