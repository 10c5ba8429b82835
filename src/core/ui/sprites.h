#pragma once

#include <string>
#include <string_view>

#include "engine/skeleton.h"
#include "engine/sprite.h"

// What the play area knows about a thing that can be tapped.
struct ItemState {
  int identity = 0;  // kind of station, item or button; hints wait for it
  int index = 0;     // among its equals
  bool isBusy = false, isBurned = false, isItemReady = false;
  int receipe = 0;  // the dish it holds
  int actionStep = 0;

  void setAll(int index, int identity, bool isBusy, bool isBurned, bool isItemReady, int actionStep, int receipe);
  void resetAll(bool isBusy, bool isBurned, bool isItemReady, int actionStep, int receipe);
};

// The game's sprite. A picture that nobody knows leaves it blank, or as it was, with a line in the log.
class MSSprite : public Sprite, public ItemState {
 public:
  MSSprite() = default;
  explicit MSSprite(std::string_view picture);
  bool setPicture(std::string_view name) override;
  using Sprite::setPicture;

  std::string nameIdentity = "Name";
};

// Its counterpart that stretches: panels, popup backgrounds, wide buttons.
class SC9Sprite : public NineSlice, public ItemState {
 public:
  SC9Sprite() = default;
  explicit SC9Sprite(std::string_view picture);
  bool setPicture(std::string_view name) override;
  using Sprite::setPicture;

  void setScale9PrefSize(Size size, float top = 0, float right = 0, float bottom = 0, float left = 0);  // 0: as it is
};

// Rides on a bone of a skeleton.
class SkeletonSprite : public Sprite {
 public:
  SkeletonSprite(std::string_view picture, Skeleton* figure);
  void build() override;
  void update(float) override;

  void AttachBone(std::string_view name);

  Vec2 offset;
  Vec2 offsetScale;  // added to the bone's own
  float offsetRotation = 0;
  bool followsPosition = true, followsScale = true, followsRotation = true;

 private:
  Watch<Skeleton> figure_;
  std::string bone_;
};
