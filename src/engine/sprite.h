#pragma once

#include <string>
#include <string_view>

#include "engine/node.h"
#include "engine/pictures.h"

// Shows one picture; its size is the picture's. Without a picture it is a legal, empty node.
class Sprite : public Node {
 public:
  Sprite() = default;
  explicit Sprite(std::string_view picture);

  virtual bool setPicture(std::string_view name);  // false, and unchanged, when nobody knows the name
  void setPicture(const Picture* picture);         // null empties it
  const Picture* picture() const { return picture_; }
  std::string pictureName() const { return picture_ ? picture_->name : std::string(); }

  void draw(Painter&) override;

  bool flipX = false, flipY = false;
  bool glow = false;  // light added to what lies below
  float hueTurn = 0;  // degrees

 protected:
  const Picture* picture_ = nullptr;
  bool keepsSize_ = false;  // when the picture changes
};

// A picture whose middle stretches. Its size is the one set last; a new picture keeps it.
class NineSlice : public Sprite {
 public:
  struct Insets {
    float top = 0, right = 0, bottom = 0, left = 0;  // 0: a third of the picture
  };

  NineSlice() = default;
  using Sprite::Sprite;
  void setSize(Size size) override;
  void draw(Painter&) override;

  Insets insets;
};

// One colour over its whole size.
class ColorLayer : public Node {
 public:
  ColorLayer(Color4B fill, Size size);
  void draw(Painter&) override;
};
