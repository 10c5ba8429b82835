#pragma once

#include <cmath>
#include <cstdint>

// Plain values: points, sizes, boxes and colours. y points up, angles are degrees, clockwise.

struct Vec2 {
  float x = 0, y = 0;

  friend Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
  friend Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
  friend Vec2 operator*(Vec2 a, float k) { return {a.x * k, a.y * k}; }
  friend Vec2 operator/(Vec2 a, float k) { return {a.x / k, a.y / k}; }
  friend Vec2 operator-(Vec2 a) { return {-a.x, -a.y}; }
  Vec2& operator+=(Vec2 b) { return *this = *this + b; }
  Vec2& operator-=(Vec2 b) { return *this = *this - b; }
  friend bool operator==(Vec2, Vec2) = default;

  float length() const { return std::sqrt(x * x + y * y); }
  float distance(Vec2 to) const { return (to - *this).length(); }
};

// One number scales both axes: node->scale = 0.5f.
struct Scale {
  float x = 1, y = 1;

  constexpr Scale(float both = 1) : x(both), y(both) {}
  constexpr Scale(float x, float y) : x(x), y(y) {}
  friend bool operator==(Scale, Scale) = default;
};

struct Size {
  float width = 0, height = 0;

  friend Size operator*(Size s, float k) { return {s.width * k, s.height * k}; }
  friend bool operator==(Size, Size) = default;
  Vec2 centre() const { return {width / 2, height / 2}; }
};

struct Rect {
  Vec2 origin;
  Size size;

  float left() const { return origin.x; }
  float right() const { return origin.x + size.width; }
  float bottom() const { return origin.y; }
  float top() const { return origin.y + size.height; }
  Vec2 centre() const { return origin + size.centre(); }
  bool contains(Vec2 p) const { return p.x >= left() && p.x <= right() && p.y >= bottom() && p.y <= top(); }
  bool meets(const Rect& o) const {
    return left() <= o.right() && o.left() <= right() && bottom() <= o.top() && o.bottom() <= top();
  }
  friend bool operator==(const Rect&, const Rect&) = default;
};

struct Color3B {
  uint8_t r = 255, g = 255, b = 255;
  friend bool operator==(Color3B, Color3B) = default;
};

struct Color4B {
  uint8_t r = 255, g = 255, b = 255, a = 255;

  constexpr Color4B() = default;
  constexpr Color4B(uint8_t r, uint8_t g, uint8_t b, uint8_t a = 255) : r(r), g(g), b(b), a(a) {}
  constexpr Color4B(Color3B c) : r(c.r), g(c.g), b(c.b) {}
  friend bool operator==(Color4B, Color4B) = default;
};

// x' = a x + c y + tx, y' = b x + d y + ty
struct Affine {
  float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

  static Affine turned(float degrees, Scale scale);  // first scaled
  Affine bringing(Vec2 from, Vec2 to) const;         // moved so that `from` gets there

  Vec2 operator()(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
  // First the inner one, then this.
  Affine operator*(const Affine& inner) const;
  Rect bounds(const Rect& area) const;  // the straight rectangle around it
  // A flat transform (scale 0) has no inverse: every point goes to the origin's far side.
  Affine inverse() const;
};
