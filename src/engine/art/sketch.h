/*
 * Paints on a `Surface` by asking, for each pixel in a rectangle, how far its centre lies from a
 * shape and which colour it has there. The named shapes all go through `fill`, while `image`
 * resamples a finished picture; both blend their result over what is already there, so the order
 * of calls decides what lies on top. Callers work in points, and `density` turns these into
 * pixels.
 */
#pragma once

#include <algorithm>
#include <cmath>
#include <string_view>

#include "engine/chance.h"
#include "engine/surface.h"

// A colour to draw with, parts from 0 to 1, not multiplied with its alpha.
struct Paint {
  float r = 0, g = 0, b = 0, a = 1;

  static Paint hex(std::string_view rrggbb, float alpha = 1);
  // Share 0 keeps this colour, 1 gives `with`. Alpha is mixed as well, so a caller who wants to
  // keep it passes its own `a` in `with`, as `light` and `dark` do.
  Paint mixed(Paint with, float share) const {
    return {r + (with.r - r) * share, g + (with.g - g) * share, b + (with.b - b) * share, a + (with.a - a) * share};
  }
  Paint light(float share) const { return mixed({1, 1, 1, a}, share); }
  Paint dark(float share) const { return mixed({0.10f, 0.06f, 0.10f, a}, share); }
  // Replaces the alpha and does not multiply it.
  Paint clear(float alpha) const { return {r, g, b, alpha}; }
};

// Draws shapes with smooth edges, each shaded from top to bottom. Lengths are in points, y points down.
class Sketch {
 public:
  Sketch(Size points, float pixelsPerPoint);

  // Nothing of it above `from`.
  void ellipse(Vec2 centre, float halfWidth, float halfHeight, Paint top, Paint bottom, float from = -1e6f);
  void box(Rect area, float corner, Paint top, Paint bottom);
  void trapezoid(float centre, float top, float bottom, float halfTop, float halfBottom, Paint above, Paint below);
  void ring(Vec2 centre, float radius, float thickness, Paint top, Paint bottom);
  void line(Vec2 from, Vec2 to, float thickness, Paint ink);
  void glow(Vec2 centre, float halfWidth, float halfHeight, Paint ink);  // fades out towards its edge

  // `recolour` changes each pixel before it is drawn.
  template <class Recolour>
  void image(const Surface& picture, Vec2 centre, Size size, Recolour recolour);
  void image(const Surface& picture, Vec2 centre, Size size) {
    image(picture, centre, size, [](Paint ink) { return ink; });
  }

  // Any shape: `distance` tells how far outside a point lies, `ink` its colour.
  template <class Distance, class Colour>
  void fill(Rect within, Distance distance, Colour colour);

  const Size size;
  const float density;  // pixels per point
  // In pixels, and not const like the two above, so that a finished picture can be moved out.
  Surface surface;

 private:
  void over(int x, int y, Paint i) {
    // Recoloured or shaded parts may exceed 1, so they are clamped before they become 0 to 255;
    // alpha stays a share.
    const auto whole = [](float part) { return std::clamp(part, 0.0f, 1.0f) * 255; };
    surface.over(x, y, whole(i.r), whole(i.g), whole(i.b), i.a);
  }
};

template <class Distance, class Colour>
void Sketch::fill(Rect within, Distance distance, Colour colour) {
  // One pixel more on each side leaves room for the soft edge. Clamping to the surface lets shapes
  // hang over its border.
  const int left = std::max(0, int(std::floor(within.origin.x * density)) - 1);
  const int top = std::max(0, int(std::floor(within.origin.y * density)) - 1);
  const int right = std::min(surface.width, int(std::ceil(within.right() * density)) + 1);
  const int bottom = std::min(surface.height, int(std::ceil(within.top() * density)) + 1);
  for (int y = top; y < bottom; ++y)
    for (int x = left; x < right; ++x) {
      const Vec2 at{(float(x) + 0.5f) / density, (float(y) + 0.5f) / density};
      // The edge is one pixel wide: a centre right on the outline is half covered, one half a
      // pixel inside fully, one half a pixel outside not at all. At density 2, a distance of -0.25
      // points gives 0.5 + 0.5 = 1.
      const float cover = std::clamp(0.5f - distance(at) * density, 0.0f, 1.0f);
      if (cover <= 0) continue;
      Paint ink = colour(at);
      ink.a *= cover;
      over(x, y, ink);
    }
}

template <class Recolour>
void Sketch::image(const Surface& picture, Vec2 centre, Size to, Recolour recolour) {
  if (picture.empty() || to.width * density < 1 || to.height * density < 1) return;
  // Halve it first, so that four neighbours are enough for each pixel.
  const Surface* source = &picture;
  // Must outlive the loop, since `source` points to it afterwards.
  Surface half;
  // Goes by the width alone: 256 pixels drawn 50 wide become 128, then 64, which is no more than
  // twice 50.
  while (float(source->width) > to.width * density * 2 && source->width > 1 && source->height > 1) {
    half = source->halved();
    source = &half;
  }
  const Vec2 corner{(centre.x - to.width / 2) * density, (centre.y - to.height / 2) * density};
  const float stepX = float(source->width) / (to.width * density),
              stepY = float(source->height) / (to.height * density);
  const int left = std::max(0, int(corner.x)), top = std::max(0, int(corner.y));
  const int right = std::min(surface.width, int(std::ceil(corner.x + to.width * density)));
  const int bottom = std::min(surface.height, int(std::ceil(corner.y + to.height * density)));
  for (int y = top; y < bottom; ++y)
    for (int x = left; x < right; ++x) {
      // Source pixels have their centres at halves, so taking 0.5 off puts them at whole numbers;
      // `i` and `j` are then the upper left of the four neighbours.
      const float u = (float(x) + 0.5f - corner.x) * stepX - 0.5f, v = (float(y) + 0.5f - corner.y) * stepY - 0.5f;
      const int i = int(std::floor(u)), j = int(std::floor(v));
      Paint sum{0, 0, 0, 0};
      for (int k = 0; k < 4; ++k) {
        const int px = i + (k & 1), py = j + (k >> 1);
        // Neighbours beyond the border count as transparent, which softens the picture's rim.
        if (px < 0 || py < 0 || px >= source->width || py >= source->height) continue;
        const Color4B& p = source->at(px, py);
        // Weighted by alpha too, so that the hidden colour of clear pixels does not bleed in. Half
        // opaque red and half clear sums to red 127.5 and alpha 0.5; the division below restores
        // full red at half alpha.
        const float near = (1 - std::abs(u - float(px))) * (1 - std::abs(v - float(py))) * float(p.a) / 255;
        sum = {sum.r + p.r * near, sum.g + p.g * near, sum.b + p.b * near, sum.a + near};
      }
      if (sum.a > 0.002f) {
        const float k = 1 / (255 * sum.a);
        over(x, y, recolour(Paint{sum.r * k, sum.g * k, sum.b * k, std::min(sum.a, 1.0f)}));
      }
    }
}
