/*
 * Builds, joins and inverts the transforms that place one space in another.
 */
#include "engine/geometry.h"

#include <algorithm>

Affine Affine::turned(float degrees, Scale scale) {
  if (degrees == 0) return {scale.x, 0, 0, scale.y, 0, 0};
  // Clockwise degrees become a negative angle, as y points up: 90 gives cosine 0 and sine -1, so
  // (1, 0) goes to (0, -1).
  const float angle = -degrees * float(M_PI) / 180, cosine = std::cos(angle), sine = std::sin(angle);
  return {cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y, 0, 0};
}

// Keeps the linear part and shifts only the translation, by as much as `from` still misses `to`.
Affine Affine::bringing(Vec2 from, Vec2 to) const {
  const Vec2 now = (*this)(from);
  return {a, b, c, d, tx + to.x - now.x, ty + to.y - now.y};
}

Affine Affine::operator*(const Affine& i) const {
  return {a * i.a + c * i.b, b * i.a + d * i.b,        a * i.c + c * i.d,
          b * i.c + d * i.d, a * i.tx + c * i.ty + tx, b * i.tx + d * i.ty + ty};
}

Affine Affine::inverse() const {
  const float det = a * d - b * c;
  if (det == 0) return {0, 0, 0, 0, -1e9f, -1e9f};
  const float k = 1 / det;
  return {d * k, -b * k, -c * k, a * k, (c * ty - d * tx) * k, (b * tx - a * ty) * k};
}

Rect Affine::bounds(const Rect& area) const {
  const Affine& t = *this;
  const Vec2 p = t(area.origin), q = t({area.right(), area.bottom()});
  const Vec2 r = t({area.left(), area.top()}), s = t({area.right(), area.top()});
  // A turned rectangle has its extremes at its corners, so the least and greatest of the four
  // bound it.
  const Vec2 low{std::min({p.x, q.x, r.x, s.x}), std::min({p.y, q.y, r.y, s.y})};
  return {low, {std::max({p.x, q.x, r.x, s.x}) - low.x, std::max({p.y, q.y, r.y, s.y}) - low.y}};
}
