#pragma once

#include "engine/node.h"

// The first scene. New players go from here straight into their first level, others to the title.
class SplashScreen : public Layer {
 public:
  void build() override;

 private:
  void RunMyScene();
};
