#pragma once

#include <functional>
#include <string>
#include <type_traits>

#include "core/ui/sprites.h"
#include "core/ui/text.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/widgets.h"

// Panels as data: one call for each thing on it, which gives back the parent of the next.
//
//   auto frame = panel(mainLayer, {568, 320}, {652, 480}, "Full Lives", 50);
//   auto heart = picture(mainLayer, "RD_Alert_FullLives1.png", {568, 368}, {.scale = 0.92f});
//   text(heart, "5", mid(0, 4), 85, {85, 85}, {.outline = {167, 0, 45}, .width = 2});

// A place on the parent: a point, or one counted from a share of the parent's width and height.
struct At {
  float x, y, w = 0, h = 0;

  template <class X, class Y>
  requires std::is_arithmetic_v<X> && std::is_arithmetic_v<Y>
  constexpr At(X x, Y y, float w = 0, float h = 0) : x(float(x)), y(float(y)), w(w), h(h) {}
  constexpr At(Vec2 point) : x(point.x), y(point.y) {}
  Vec2 on(const Node& parent) const { return {x + w * parent.width(), y + h * parent.height()}; }
};
constexpr At mid(float dx = 0, float dy = 0) { return {dx, dy, 0.5f, 0.5f}; }
constexpr At top(float dx = 0, float dy = 0) { return {dx, dy, 0.5f, 1}; }
constexpr At bottom(float dx = 0, float dy = 0) { return {dx, dy, 0.5f, 0}; }
constexpr At left(float dx = 0, float dy = 0) { return {dx, dy, 0, 0.5f}; }
constexpr At right(float dx = 0, float dy = 0) { return {dx, dy, 1, 0.5f}; }
constexpr At corner(float dx = 0, float dy = 0) { return {dx, dy, 1, 1}; }  // the upper right one

struct Look {
  Vec2 anchor{0.5f, 0.5f};
  Scale scale = 1;
  float fit = 0;  // the larger side becomes this long, whatever the scale
  int z = 0, tag = -1;
  const char* name = "";
  float rotation = 0;
  int opacity = 255;
  bool hidden = false;
};

struct Ink {
  static constexpr int NoStyle = -2;

  Color4B colour{};
  Color4B outline{};
  int width = 0;              // of the outline; 0: none
  int buttonStyle = NoStyle;  // see setButtonLabelOutline
  Vec2 anchor{0.5f, 0.5f};
  Align align = Align::Centre;
  VAlign valign = VAlign::Centre;
  float spacing = 0;  // between lines
  int z = 0, tag = -1;
  const char* name = "";
  bool hidden = false;
};

MSSprite* picture(Node* parent, const std::string& image, At at, const Look& look = {});
SC9Sprite* slice(Node* parent, const std::string& image, At at, Size size = {}, const Look& look = {});  // {}: natural
Label* text(Node* parent, const std::string& words, At at, int size, Size box, const Ink& ink = {});
void lettering(Node* parent, const std::string& image, const std::string& words, At at, int size, Size box,
               const Ink& ink = {});  // a picture of words, until they are translated
ParticleSystem* sparks(Node* parent, const std::string& plist, At at, int z = 0);       // begin with restart()
Skeleton* figure(Node* parent, const std::string& name, At at, const Look& look = {});  // "TITLE": its .skel and .atlas
ProgressTimer* fillBar(Node* parent, const std::string& image, int z = 0);              // on its middle, from the left

// A button of its own, for rows in a list: Popup::button gives it its answer. On a popup itself, `slice` will do.
Button* pushButton(Node* parent, const std::string& image, At at, Size size = {},
                   std::function<void(Button*)> tapped = {}, const Look& look = {});

// The house frame. Its parts may be null: a panel that one must answer has no cross.
struct Panel {
  SC9Sprite *box, *inner, *header;
  Label* title;
  MSSprite* cross;  // child of the box's parent
};
Panel panel(Node* parent, At at, Size size, const std::string& title, int titleSize = 55);
Panel panelWithoutCross(Node* parent, At at, Size size, const std::string& title, int titleSize = 55);

void AdjustScale1(Node* node, float box);             // the larger side becomes that long
void AdjustScale1(SkeletonSprite* rider, float box);  // through its offset scale
float getAdjustScale1(const Node* node, float box);   // by height, never above 1

// Does a point in `space` lie on the target? Asks neither for visibility nor for opacity.
bool isTapped(const Node* space, const Node* target, Vec2 point);

// The pictures of online screens and of events, once a run.
void loadLeaderBoardTexturePack();
void loadAllEventTexturePack();
