/*
 * Nodes that draw a picture, a picture with a stretching middle, or a plain colour, with the rules
 * for who decides their size.
 */
#include "engine/sprite.h"

#include "engine/log.h"
#include "engine/painter.h"

Sprite::Sprite(std::string_view picture) {
  if (!Sprite::setPicture(picture)) log_("Missing Sprite : %.*s", int(picture.size()), picture.data());
}

bool Sprite::setPicture(std::string_view name) {
  const Picture* picture = pictures::find(name);
  if (picture) setPicture(picture);
  return picture;
}

void Sprite::setPicture(const Picture* picture) {
  picture_ = picture;
  // Node::setSize is named on purpose: the virtual call would reach NineSlice::setSize, set
  // keepsSize_ and freeze the size at the first picture.
  if (!keepsSize_) Node::setSize(picture ? picture->size : Size{});
}

void Sprite::draw(Painter& painter) {
  if (picture_) painter.picture(*picture_, {{}, size()}, {flipX, flipY, glow, hueTurn});
}

void NineSlice::setSize(Size size) {
  keepsSize_ = true;
  Node::setSize(size);
}

void NineSlice::draw(Painter& painter) {
  if (picture_) painter.nineSlice(*picture_, size(), insets, {flipX, flipY, glow, hueTurn});
}

ColorLayer::ColorLayer(Color4B fill, Size size) {
  ignoreAnchor = true;
  color = {fill.r, fill.g, fill.b};
  opacity = fill.a;
  setSize(size);
}

void ColorLayer::draw(Painter& painter) { painter.fill(size()); }
