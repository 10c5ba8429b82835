/*
 * Gives the game's sprites their state, a log line for pictures that can't be set, and a way to
 * follow a bone. SkeletonSprite asks for updates when it is built, and each update copies the
 * bone's scale, turn and place as its switches allow.
 */
#include "core/ui/sprites.h"

#include "engine/log.h"

void ItemState::setAll(int index_, int identity_, bool busy, bool burned, bool ready, int step, int dish) {
  index = index_;
  identity = identity_;
  resetAll(busy, burned, ready, step, dish);
}

void ItemState::resetAll(bool busy, bool burned, bool ready, int step, int dish) {
  isBusy = busy;
  isBurned = burned;
  isItemReady = ready;
  actionStep = step;
  receipe = dish;
}

namespace {

bool missing(std::string_view name) {
  // An empty name fails without a line in the log. The result is false in both cases, so
  // setPicture() still reports the failure.
  if (!name.empty()) log_("Missing Sprite : %.*s", int(name.size()), name.data());
  return false;
}

}  // namespace

MSSprite::MSSprite(std::string_view picture) { MSSprite::setPicture(picture); }
bool MSSprite::setPicture(std::string_view name) { return Sprite::setPicture(name) || missing(name); }

SC9Sprite::SC9Sprite(std::string_view picture) { SC9Sprite::setPicture(picture); }
bool SC9Sprite::setPicture(std::string_view name) { return NineSlice::setPicture(name) || missing(name); }

void SC9Sprite::setScale9PrefSize(Size size, float top, float right, float bottom, float left) {
  setSize(size);
  if (top > 0) insets.top = top;
  if (right > 0) insets.right = right;
  if (bottom > 0) insets.bottom = bottom;
  if (left > 0) insets.left = left;
}

SkeletonSprite::SkeletonSprite(std::string_view picture, Skeleton* figure) : Sprite(picture), figure_(figure) {}

void SkeletonSprite::build() { updateEveryFrame(); }

void SkeletonSprite::AttachBone(std::string_view name) { bone_ = name; }

void SkeletonSprite::update(float) {
  // Without a figure, a bone name or a bone of that name, the sprite stays as it was.
  const auto bone = figure_ && !bone_.empty() ? figure_->bone(bone_) : std::nullopt;
  if (!bone) return;
  // The pictures lie across their bones: what is along the bone is across the picture.
  if (followsScale) scale = {bone->scale.y + offsetScale.y, bone->scale.x + offsetScale.x};
  // The two angles count in opposite directions: a bone at 30 turns the sprite to -30, plus the
  // offset.
  if (followsRotation) rotation = offsetRotation - bone->rotation;
  if (followsPosition) position = bone->world + offset;
}
