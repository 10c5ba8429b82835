/*
 * Turns the data of layout.h into nodes: a helper adds a child to the parent with its z and tag
 * and, as a rule, gives it back to be the parent of the next. Pictures, slices, figures and
 * buttons pass through dress, which works out the place once from the parent's present size, so a
 * parent needs its size before its children are made. The house frame is put together from the
 * same helpers. The rest scales nodes to a box and tests points against them.
 */
#include "core/ui/layout.h"

#include <algorithm>

namespace {

template <class T>
T* dress(T* node, const Node* parent, At at, const Look& look) {
  node->position = at.on(*parent);
  node->anchor = look.anchor;
  node->scale = look.scale;
  node->name = look.name;
  node->rotation = look.rotation;
  node->opacity = look.opacity;
  node->visible = !look.hidden;
  // Replaces the scale set above, so a fit wins over look.scale. It measures the node, which is
  // why slice and pushButton set their size before they come here.
  if (look.fit > 0) AdjustScale1(node, look.fit);
  return node;
}

}  // namespace

MSSprite* picture(Node* parent, const std::string& image, At at, const Look& look) {
  return dress(parent->add<MSSprite>(look.z, look.tag, image), parent, at, look);
}

SC9Sprite* slice(Node* parent, const std::string& image, At at, Size size, const Look& look) {
  auto* sprite = parent->add<SC9Sprite>(look.z, look.tag, image);
  if (size != Size{}) sprite->setSize(size);
  return dress(sprite, parent, at, look);
}

Label* text(Node* parent, const std::string& words, At at, int size, Size box, const Ink& ink) {
  Label* label = createLabelTTF(parent, words, size, box, at.on(*parent), ink.colour, ink.spacing);
  if (ink.buttonStyle != Ink::NoStyle) setButtonLabelOutline(label, ink.buttonStyle);
  if (ink.width > 0) label->setOutline(ink.outline, ink.width);
  label->anchor = ink.anchor;
  label->align = ink.align;
  label->valign = ink.valign;
  label->tag = ink.tag;
  label->name = ink.name;
  label->visible = !ink.hidden;
  if (ink.z != 0) label->setZ(ink.z);
  return label;
}

void lettering(Node* parent, const std::string& image, const std::string& words, At at, int size, Size box,
               const Ink& ink) {
  // Size, box and ink count only for the text; the picture takes nothing but its place.
  if (isTranslated(words))
    text(parent, words, at, size, box, ink);
  else
    picture(parent, image, at);
}

ParticleSystem* sparks(Node* parent, const std::string& plist, At at, int z) {
  auto* system = parent->add<ParticleSystem>(z, -1, plist);
  system->position = at.on(*parent);
  system->stopEmission();
  return system;
}

Skeleton* figure(Node* parent, const std::string& name, At at, const Look& look) {
  return dress(parent->add<Skeleton>(look.z, look.tag, name + ".skel", name + ".atlas"), parent, at, look);
}

ProgressTimer* fillBar(Node* parent, const std::string& image, int z) {
  auto* bar = parent->add<ProgressTimer>(z, -1, ProgressTimer::Kind::Bar, image);
  bar->position = parent->size().centre();
  bar->midpoint = {0, 0.5f};
  bar->change = {1, 0};
  return bar;
}

Button* pushButton(Node* parent, const std::string& image, At at, Size size, std::function<void(Button*)> tapped,
                   const Look& look) {
  auto* button = parent->add<Button>(look.z, look.tag, image);
  if (size != Size{}) button->setSize(size);
  // An empty answer is allowed and does nothing. Popup::button puts its own function in this same
  // place, so one given here is then lost.
  button->touched = [tapped = std::move(tapped)](Button* sender, Button::Phase phase) {
    if (tapped && phase == Button::Phase::Ended) tapped(sender);
  };
  return dress(button, parent, at, look);
}

// ---- the house frame

Panel panelWithoutCross(Node* parent, At at, Size size, const std::string& words, int titleSize) {
  SC9Sprite* box = slice(parent, "JQ1_RE_CMNSC9Box1.png", at, size);
  SC9Sprite* inner = slice(box, "JQ1_RE_CMNSC9Box4.png", mid(), size);
  SC9Sprite* header = slice(box, "JQ1_RE_CMNHeader1.png", top(0, -19), {328, 82});
  Label* title = text(header, words, mid(0, 5), titleSize, {270, 50});
  StringConvertToUpperCase(title);
  setHeaderLabelOutline(title);
  return {box, inner, header, title, nullptr};
}

Panel panel(Node* parent, At at, Size size, const std::string& words, int titleSize) {
  Panel frame = panelWithoutCross(parent, at, size, words, titleSize);
  frame.inner->setPicture("JQ1_RE_CMNSC9BoxInner1.png");  // leaves room for the cross
  frame.inner->setScale9PrefSize(size, 70, 75);
  // The box is anchored at its middle, so half its size leads to the upper right corner: {568,
  // 320} with {652, 480} gives {894, 560}, and the cross stands at {871, 535}.
  const Vec2 corner = frame.box->position + size.centre();
  frame.cross = picture(parent, "JQ1_RE_CMNClose1.png", corner - Vec2{23, 25});
  return frame;
}

// ---- fitting and hitting

void AdjustScale1(Node* node, float box) {
  const float side = std::max(node->width(), node->height());
  if (side > 0) node->scale = box / side;
}

void AdjustScale1(SkeletonSprite* rider, float box) {
  if (rider->width() <= 0 || rider->height() <= 0) return;
  // A rider that isn't wider than high gets 15 less room. The offset is counted from 1: 50 by 170
  // in a box of 100 gives 85 / 170 = 0.5, an offset of -0.5.
  const float whole = rider->width() > rider->height() ? box / rider->width() : (box - 15) / rider->height();
  rider->offsetScale = {whole - 1, whole - 1};
}

float getAdjustScale1(const Node* node, float box) {
  // Only shrinks: 80 high in a box of 60 gives 0.75, while 40 high stays at 1.
  return node->height() > 0 ? std::min(box / node->height(), 1.0f) : 1;
}

bool isTapped(const Node* space, const Node* target, Vec2 point) {
  if (!space || !target || !target->parent()) return false;
  // box() is in the coordinates of the target's parent, so the point goes there by way of the
  // world; a target without a parent can't be hit.
  return target->box().contains(target->parent()->toLocal(space->toWorld(point)));
}

void loadLeaderBoardTexturePack() { pictures::loadSheet("RZ1_UILeaderboard_1.plist"); }

void loadAllEventTexturePack() {
  pictures::loadSheet("RZ1_UIAllEvent_1.plist");
  pictures::loadSheet("RZ1_UIAllEvent_2.plist");
}
