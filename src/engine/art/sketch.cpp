/*
 * Turns each shape into a signed distance, negative inside and positive outside, and a colour for
 * each point, then hands both to `Sketch::fill`. The rectangle passed along only limits which
 * pixels are visited; the distance draws the outline. A glow has no outline and shapes itself by
 * its alpha alone.
 */
#include "engine/art/sketch.h"

namespace {

// Measures from the box shrunk by `corner`, then takes the corner off again, which rounds it. With
// halves 10 and 10 and corner 2, the point (13, 0) has dx 5 and dy -8, so it lies 5 - 2 = 3
// outside.
float boxDistance(Vec2 at, float halfWidth, float halfHeight, float corner) {
  const float dx = std::abs(at.x) - halfWidth + corner, dy = std::abs(at.y) - halfHeight + corner;
  return Vec2{std::max(dx, 0.0f), std::max(dy, 0.0f)}.length() + std::min(std::max(dx, dy), 0.0f) - corner;
}

// An estimate, exact on the axes: with a 10 and b 5, (12, 0) has k 1.2 and slope 0.12, so 2. At
// the centre the slope is 0 and must not divide.
float ellipseDistance(Vec2 at, float a, float b) {
  const float k = std::sqrt(at.x * at.x / (a * a) + at.y * at.y / (b * b));
  const float slope = std::sqrt(at.x * at.x / (a * a * a * a) + at.y * at.y / (b * b * b * b));
  return slope < 1e-6f ? -std::min(a, b) : k * (k - 1) / slope;
}

// From the upper colour to the lower one.
auto shaded(float top, float bottom, Paint above, Paint below) {
  return [=](Vec2 at) { return above.mixed(below, std::clamp((at.y - top) / (bottom - top), 0.0f, 1.0f)); };
}

}  // namespace

Paint Paint::hex(std::string_view rrggbb, float alpha) {
  unsigned value = 0;
  // `c | 32` makes letters small, so F and f both give 15. An empty text gives black.
  for (char c : rrggbb) value = value * 16 + unsigned(c >= '0' && c <= '9' ? c - '0' : (c | 32) - 'a' + 10) % 16;
  return {float(value >> 16 & 255) / 255, float(value >> 8 & 255) / 255, float(value & 255) / 255, alpha};
}

Sketch::Sketch(Size points, float pixelsPerPoint)
    : size(points),
      density(pixelsPerPoint),
      surface(std::max(1, int(std::lround(points.width * pixelsPerPoint))),
              std::max(1, int(std::lround(points.height * pixelsPerPoint)))) {}

void Sketch::ellipse(Vec2 centre, float a, float b, Paint top, Paint bottom, float from) {
  if (a * density <= 0.5f || b * density <= 0.5f) return;
  // The larger of two distances keeps only what lies in both, here the ellipse and all below
  // `from`; the shading starts at the cut.
  const float start = std::max(centre.y - b, from);
  fill(
      {{centre.x - a, start}, {2 * a, centre.y + b - start}},
      [=](Vec2 at) { return std::max(ellipseDistance(at - centre, a, b), from - at.y); },
      shaded(start, centre.y + b, top, bottom));
}

void Sketch::box(Rect area, float corner, Paint top, Paint bottom) {
  const Vec2 centre = area.centre();
  const float a = area.size.width / 2, b = area.size.height / 2;
  if (a <= 0 || b <= 0) return;
  // A corner above half the shorter side would turn the box inside out; 40 by 10 with corner 99
  // gets 5, a pill.
  corner = std::min({corner, a, b});
  fill(
      area, [=](Vec2 at) { return boxDistance(at - centre, a, b, corner); },
      shaded(area.origin.y, area.origin.y + area.size.height, top, bottom));
}

void Sketch::trapezoid(float centre, float top, float bottom, float halfTop, float halfBottom, Paint above,
                       Paint below) {
  const float half = std::max(halfTop, halfBottom);
  fill(
      {{centre - half, top}, {2 * half, bottom - top}},
      [=](Vec2 at) {
        const float share = std::clamp((at.y - top) / (bottom - top), 0.0f, 1.0f);
        // Measured sideways, not square to the slope.
        const float side = std::abs(at.x - centre) - halfTop - (halfBottom - halfTop) * share;
        return std::max({side, top - at.y, at.y - bottom});
      },
      shaded(top, bottom, above, below));
}

// `radius` is the outer edge: 10 with thickness 2 fills from 8 to 10.
void Sketch::ring(Vec2 centre, float radius, float thickness, Paint top, Paint bottom) {
  fill(
      {{centre.x - radius, centre.y - radius}, {2 * radius, 2 * radius}},
      [=](Vec2 at) { return std::abs((at - centre).length() - radius + thickness / 2) - thickness / 2; },
      shaded(centre.y - radius, centre.y + radius, top, bottom));
}

void Sketch::line(Vec2 from, Vec2 to, float thickness, Paint ink) {
  // The least length keeps two equal ends from dividing by zero; they give a dot.
  const float half = thickness / 2, length = std::max(from.distance(to), 0.001f);
  const Vec2 along = (to - from) / length;
  fill(
      {{std::min(from.x, to.x) - half, std::min(from.y, to.y) - half},
       {std::abs(to.x - from.x) + thickness, std::abs(to.y - from.y) + thickness}},
      [=](Vec2 at) {
        const float t = std::clamp((at.x - from.x) * along.x + (at.y - from.y) * along.y, 0.0f, length);
        return at.distance(from + along * t) - half;
      },
      [=](Vec2) { return ink; });
}

void Sketch::glow(Vec2 centre, float a, float b, Paint ink) {
  fill(
      {{centre.x - a, centre.y - b}, {2 * a, 2 * b}}, [](Vec2) { return -1e6f; },
      [=](Vec2 at) {
        // Squared, so halfway out a quarter of the alpha is left.
        const float near = std::max(0.0f, 1 - Vec2{(at.x - centre.x) / a, (at.y - centre.y) / b}.length());
        return ink.clear(ink.a * near * near);
      });
}
