#pragma once

#include <functional>

#include "engine/geometry.h"

// One finger. Locations are in canvas coordinates; Node::toLocal brings them into a node's space.
struct Touch {
  int id = 0;
  Vec2 location, previous, start;
};

// What is dragged follows one finger and hears of no other meanwhile. On other screens each counts: players cook with
// both thumbs, or rest one on the glass.
enum class Fingers { One, Each };

// A listener follows the touches whose `began` it answered with true. Listeners are asked in drawing
// order, topmost first; one that claims and swallows keeps the touch from everything below it. A touch is cancelled
// where another screen has come over it before it ends.
struct TouchListener {
  std::function<bool(const Touch&)> began = {};
  std::function<void(const Touch&)> moved = {}, ended = {}, cancelled = {};
  bool swallow = true;
  bool enabled = true;
  Fingers fingers = Fingers::One;
};

enum class Key { Back };

// Keys are told when they are let go, to every enabled listener, topmost first.
struct KeyListener {
  std::function<void(Key)> released;
  bool enabled = true;
};
