#pragma once

#include <array>
#include <functional>

#include "core/goods/rewards.h"
#include "core/ui/layout.h"
#include "hub/wheel/prizes.h"

// A prize wheel: a disc that turns under a pin, in a rim with running lights.
class Wheel : public Node {
 public:
  explicit Wheel(const char* rim) : rim(rim) {}
  void build() override;

  void show(Prizes prizes);
  void spin(int segment, std::function<void()> stopped);  // brings it under the pin; takes 8.3 s

 private:
  void addLights();
  void addSegment(int place, const Gift& prize);
  void swingPin();

  const char* const rim;
  MSSprite *disc = nullptr, *pin = nullptr;
  std::array<Node*, segments> prizes{};
};
