#pragma once

#include "core/goods/rewards.h"
#include "core/ui/popup.h"

class CommonCDPanel;

// What the wheel has brought. It is the player's already; a tap lets it fly to the counters. Its parent learns of the
// end by received().
class WheelReward : public Popup {
 public:
  WheelReward(const Gift& prize, CommonCDPanel& counters) : Popup({.name = ""}), prize(prize), counters(counters) {}

 private:
  void build() override;
  float enter() override;
  void tapped(Vec2) override;
  void fly();
  void leave();

  const Gift prize;
  CommonCDPanel& counters;
  MSSprite *header = nullptr, *ray = nullptr, *turningRay = nullptr, *image = nullptr;
  std::vector<ParticleSystem*> stars;
  SC9Sprite* tapGlow = nullptr;
};
