#pragma once

#include <array>

#include "core/ui/layout.h"

// Tells what the four boosters do. It lies hidden on the screen that has it; once open, a tap beside it closes it.
class BoosterDescription : public Layer {
 public:
  explicit BoosterDescription(Vec2 at, const char* instaCook = "Insta Cook") : at(at), instaCook(instaCook) {}
  void build() override;
  void open();
  void close();

  std::function<void()> closed;

 private:
  void onTouchesEnded(const Touch& touch) override;

  const Vec2 at;
  const char* instaCook;
  SC9Sprite* dimmer = nullptr;
  MSSprite* panel = nullptr;
  std::array<MSSprite*, 4> rows{};
};
