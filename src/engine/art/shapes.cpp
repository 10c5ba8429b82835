/*
 * Draws named shapes from simple forms, layer upon layer, where later ones cover earlier ones. A
 * table ties each name to a colour of its own and to a function that gets the sketch, its width
 * and height, and a paint. draw() looks the name up and passes on the tint, or the shape's own
 * colour if the tint is empty. Measures are mainly shares of the width or height, with limits in
 * pixels for rims and corners, and y grows downwards. Where chance plays a part, the seed is a
 * constant or the width, so that a picture can be repeated.
 */
#include "engine/art/shapes.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace shapes {

namespace {

const Paint ink = Paint::hex("2B1C28"), cream = Paint::hex("FFF6E3"), white = Paint::hex("FFFFFF");

Rect span(float left, float top, float right, float bottom) { return {{left, top}, {right - left, bottom - top}}; }

// ---- surfaces of screens

void panel(Sketch& s, float w, float h, Paint c) {
  // A shorter side of 100 gives a corner of 16 and a rim of 3; from about 163 on the corner stays
  // at 26, so big panels don't become rounder.
  const float least = std::min(w, h), corner = std::clamp(least * 0.16f, 6.0f, 26.0f);
  const float rim = std::clamp(least * 0.03f, 2.0f, 5.0f);
  s.box(span(0, 0, w, h), corner, c.dark(0.35f), c.dark(0.45f));
  // The lower rim is 1.4 times as thick, which gives the panel weight; the inner corner is smaller
  // by the rim, so that both curves run side by side.
  s.box(span(rim, rim, w - rim, h - rim * 1.4f), corner - rim, c.light(0.35f), c);
}

// A panel with a coloured head, for a light title.
void card(Sketch& s, float w, float h, Paint c) {
  const float least = std::min(w, h), corner = std::clamp(least * 0.16f, 6.0f, 26.0f);
  const float rim = std::clamp(least * 0.03f, 2.0f, 5.0f), head = h * 0.22f;
  s.box(span(0, 0, w, h), corner, c.dark(0.35f), c.dark(0.45f));
  s.box(span(rim, rim, w - rim, h - rim * 1.4f), corner - rim, c, cream);
  // Fills the notches that the round upper corners of the next box leave, and stops above its
  // lower corners, which stay round: at 300 x 200 this one runs from 44 to 167, the next from 44
  // to 193.
  s.box(span(rim, head, w - rim, h - rim * 1.4f - corner), 0, cream, cream);
  s.box(span(rim, head, w - rim, h - rim * 1.4f), corner - rim, cream, cream);
}

void pill(Sketch& s, float w, float h, Paint c) {
  const float corner = std::clamp(h * 0.42f, 4.0f, 34.0f);
  s.box(span(0, 0, w, h), corner, c.dark(0.45f), c.dark(0.5f));
  // Ends above the lower edge of the dark box, so that the button seems thick: at a height of 50
  // it stops at 44.
  s.box(span(2, 2, w - 2, h * 0.9f - 1), corner, c.light(0.28f), c.dark(0.08f));
  // The corner is half the height of the shine, 0.13 of 0.26, so its ends are round.
  s.box(span(corner * 0.6f, h * 0.1f, w - corner * 0.6f, h * 0.36f), h * 0.13f, c.light(0.75f).clear(0.55f),
        c.light(0.5f).clear(0.1f));
}

void bar(Sketch& s, float w, float h, Paint c) {
  const float least = std::min(w, h), corner = least / 2;
  s.box(span(0, 0, w, h), corner, c.dark(0.3f), c.dark(0.35f));
  if (least > 12) s.box(span(2, 2, w - 2, h - 2), corner, c.light(w > h ? 0.18f : 0.1f), c);
}

void disc(Sketch& s, float w, float h, Paint c) {
  const float r = std::min(w, h) / 2;
  s.ellipse({w / 2, h / 2}, r, r, c.dark(0.4f), c.dark(0.45f));
  // Smaller by 3 and raised by 1, so the rim is 2 at the top and 4 at the bottom.
  s.ellipse({w / 2, h / 2 - 1}, r - 3, r - 3, c.light(0.35f), c);
}

// Differs from hoop() in the band alone: 17 instead of 8 for a side of 100.
void ring(Sketch& s, float w, float h, Paint c) {
  const float least = std::min(w, h);
  s.ring({w / 2, h / 2}, least / 2, least * 0.17f, c.light(0.25f), c);
}

void hoop(Sketch& s, float w, float h, Paint c) {
  const float least = std::min(w, h);
  s.ring({w / 2, h / 2}, least / 2, least * 0.08f, c.light(0.25f), c);
}

// Lies flat on the ground, so that its neighbours on a winding road find room.
void token(Sketch& s, float w, float h, Paint c) {
  const Vec2 face{w / 2, h * 0.45f};
  const float a = w / 2 - 1, b = h * 0.44f;
  // The same ellipse, 0.11 of the height lower, is the side of the token. It ends exactly at the
  // lower edge: 0.45 + 0.11 + 0.44 = 1.
  s.ellipse(face + Vec2{0, h * 0.11f}, a, b, c.dark(0.5f), c.dark(0.6f));
  s.ellipse(face, a, b, c.dark(0.3f), c.dark(0.38f));
  s.ellipse(face, a - 4, b - 4, c.light(0.45f), c);
}

void balloon(Sketch& s, float w, float h, Paint c) {  // what it says is about the thing below
  // The tail goes first, as the box then covers its upper part down to 0.68 of the height.
  s.trapezoid(w / 2, h * 0.55f, h * 0.9f, w * 0.16f, 1, c.dark(0.2f), c.dark(0.2f));
  s.box(span(0, h * 0.04f, w, h * 0.68f), h * 0.2f, c.dark(0.35f), c.dark(0.4f));
  s.box(span(2, h * 0.04f + 2, w - 2, h * 0.68f - 3), h * 0.18f, c.light(0.3f), c);
}

void arrow(Sketch& s, float w, float h, Paint c) {  // to the right
  // At 100 x 100 the arrow is 85 long and its tip lies at 92.5, so 7.5 stays free on either side.
  const float length = std::min(w, h * 0.85f), tip = (w + length) / 2;
  // Dividing by this turns the vertical gap to a slanted edge into the true distance. The largest
  // of the distances counts, so the result is negative only where a point is inside of all edges.
  const float slope = h / 2 / length, steep = std::hypot(1.0f, slope);
  s.fill(
      span(0, 0, w, h),
      [=](Vec2 at) { return std::max(tip - length - at.x, (std::abs(at.y - h / 2) - (tip - at.x) * slope) / steep); },
      [=](Vec2) { return c; });
}

// A wheel of fortune.
void wheel(Sketch& s, float w, float h, Paint c) {
  constexpr const char* colours[] = {"E5484D", "F7C948", "5DBB63", "5B8DEF", "B58BE0",
                                     "F0883E", "46B5B0", "E86FA6", "8FC93A", "7A6FE0"};
  constexpr int count = std::size(colours);
  const Vec2 centre{w / 2, h / 2};
  const float r = std::min(w, h) / 2, rim = r * 0.14f;
  std::array<Paint, count> sectors;
  std::ranges::transform(colours, sectors.begin(), [](const char* colour) { return Paint::hex(colour); });
  s.ellipse(centre, r, r, c.light(0.2f), c.dark(0.25f));
  s.fill(
      span(0, 0, w, h), [=](Vec2 at) { return at.distance(centre) - r + rim; },
      [=](Vec2 at) {
        // Runs from 0 to 1 around the centre, starting at the left. Straight to the right is 0.5,
        // so sector 5; exactly 1 would be sector 10, which the remainder brings back to 0.
        const float turn = std::atan2(at.y - centre.y, at.x - centre.x) / (2 * float(M_PI)) + 0.5f;
        return sectors[size_t(turn * count) % count];
      });
  // The spokes lie on the borders of the sectors only while the count is even: sectors are counted
  // from the left, spokes from the right.
  for (int i = 0; i < count; ++i) {
    const float angle = 2 * float(M_PI) / count * float(i);
    const Vec2 out{std::cos(angle), std::sin(angle)};
    s.line(centre, centre + out * (r - rim), r * 0.03f, white.clear(0.8f));
    s.ellipse(centre + out * (r - rim / 2), rim * 0.28f, rim * 0.28f, white, cream);
  }
  s.ellipse(centre, r * 0.2f, r * 0.2f, white, c);
}

void glow(Sketch& s, float w, float h, Paint c) { s.glow({w / 2, h / 2}, w / 2, h / 2, c.light(0.3f).clear(0.85f)); }

void halo(Sketch& s, float w, float h, Paint c) {
  const float soft = std::min(w, h) * 0.16f;
  // What is left inside the soft border. At 100 x 100 the border is 16 and the inner half 34, so a
  // point 42 to the right of the centre is 0.5 outside.
  const Vec2 centre{w / 2, h / 2}, inner = centre - Vec2{soft, soft};
  // Measured from the inner box, in widths of the border; cutting off negative parts gives
  // straight sides and round corners.
  const auto outside = [=](Vec2 at) {
    return std::hypot(std::max(0.f, std::abs(at.x - centre.x) - inner.x),
                      std::max(0.f, std::abs(at.y - centre.y) - inner.y)) /
           soft;
  };
  s.fill(
      span(0, 0, w, h), [=](Vec2 at) { return (outside(at) - 1) * soft; },
      [=](Vec2 at) { return c.clear(std::clamp(1 - outside(at), 0.f, 1.f)); });
}

void dim(Sketch& s, float w, float h, Paint c) {
  // Every point counts as far inside, so there is no soft edge and the whole picture is covered.
  s.fill(
      span(0, 0, w, h), [](Vec2) { return -1e6f; }, [=](Vec2) { return c.clear(0.85f); });
}

// ---- things of a kitchen

void plate(Sketch& s, float w, float h, Paint c) {
  const Vec2 centre{w / 2, h * 0.56f};
  const float a = w / 2 - 1, b = h * 0.43f;
  s.ellipse(centre + Vec2{0, h * 0.05f}, a * 0.96f, b * 0.93f, ink.clear(0.35f), ink.clear(0.35f));
  s.ellipse(centre, a, b, c.light(0.4f), c.dark(0.16f));
  s.ellipse(centre, a * 0.76f, b * 0.74f, c.dark(0.1f), c.light(0.35f));
}

void tray(Sketch& s, float w, float h, Paint c) {
  const float corner = std::min(w, h) * 0.14f;
  s.box(span(1, h * 0.22f, w - 1, h - 1), corner, c.dark(0.25f), c.dark(0.45f));
  s.box(span(1, h * 0.16f, w - 1, h * 0.86f), corner, c.light(0.25f), c.dark(0.05f));
  s.box(span(w * 0.06f, h * 0.23f, w * 0.94f, h * 0.79f), corner * 0.7f, c.dark(0.42f), c.dark(0.22f));
}

void bowl(Sketch& s, float w, float h, Paint c) {
  const Vec2 rim{w / 2, h * 0.42f};
  s.ellipse(rim, w / 2 - 2, h * 0.56f, c.dark(0.05f), c.dark(0.32f), rim.y);
  s.ellipse(rim, w / 2 - 1, h * 0.27f, c.light(0.4f), c.light(0.1f));
  // This opening has the same centre as soup(), which is slightly smaller: 0.42 and 0.205 instead
  // of 0.43 and 0.21. So a soup drawn over a bowl of the same size fits in; change both together.
  s.ellipse(rim + Vec2{0, h * 0.01f}, w * 0.43f, h * 0.21f, c.dark(0.38f), c.dark(0.22f));
}

void soup(Sketch& s, float w, float h, Paint c) {
  s.ellipse({w / 2, h * 0.43f}, w * 0.42f, h * 0.205f, c.light(0.12f), c.dark(0.06f));
  s.ellipse({w * 0.4f, h * 0.38f}, w * 0.13f, h * 0.05f, c.light(0.6f).clear(0.6f), c.light(0.5f).clear(0.3f));
}

void glass(Sketch& s, float w, float h, Paint c) {
  const float top = h * 0.06f, bottom = h * 0.97f;
  s.trapezoid(w / 2, top, bottom, w * 0.42f, w * 0.29f, c.clear(0.55f), c.clear(0.42f));
  for (float side : {-1.0f, 1.0f})
    s.line({w / 2 + side * w * 0.42f, top}, {w / 2 + side * w * 0.29f, bottom}, 3.2f, white.clear(0.95f));
  s.box(span(w * 0.22f, h * 0.9f, w * 0.78f, h * 0.985f), 4, white.clear(0.9f), Paint::hex("BFD6EA", 0.9f));
  s.box(span(w * 0.07f, h * 0.03f, w * 0.93f, h * 0.085f), 4, white.clear(0.95f), Paint::hex("E4F2FF", 0.9f));
}

void drink(Sketch& s, float w, float h, Paint c) {
  // Keeps inside the walls of glass(): at 0.22 of the height these are about 0.397 of the width
  // from the middle, the drink 0.372.
  s.trapezoid(w / 2, h * 0.22f, h * 0.9f, w * 0.372f, w * 0.285f, c.light(0.12f).clear(0.96f),
              c.dark(0.12f).clear(0.97f));
  s.ellipse({w / 2, h * 0.22f}, w * 0.372f, h * 0.045f, c.light(0.45f), c.light(0.25f));
  s.box(span(w * 0.22f, h * 0.3f, w * 0.29f, h * 0.74f), 4, white.clear(0.45f), white.clear(0.1f));
}

void pan(Sketch& s, float w, float h, Paint c) {
  const Vec2 centre{w / 2, h * 0.52f};
  // One box behind the pan makes both handles, which stick out by 0.045 of the width on either
  // side.
  s.box(span(0, centre.y - h * 0.09f, w, centre.y + h * 0.09f), h * 0.08f, c.light(0.2f), c.dark(0.2f));
  s.ellipse(centre + Vec2{0, h * 0.07f}, w * 0.455f, h * 0.4f, c.dark(0.4f), c.dark(0.5f));
  s.ellipse(centre, w * 0.455f, h * 0.4f, c.light(0.3f), c.light(0.02f));
  s.ellipse(centre + Vec2{0, h * 0.015f}, w * 0.405f, h * 0.34f, c.dark(0.38f), c.dark(0.12f));
}

// The colour is that of the filling; the pot itself is always steel, so a tint changes what is
// cooked.
void pot(Sketch& s, float w, float h, Paint filling) {
  const Paint steel = Paint::hex("A9B4C6");
  const float rim = h * 0.3f;
  s.box(span(0, h * 0.34f, w, h * 0.46f), h * 0.05f, steel.dark(0.2f), steel.dark(0.4f));
  s.box(span(w * 0.06f, rim, w * 0.94f, h * 0.98f), std::min(w, h) * 0.2f, steel.light(0.15f), steel.dark(0.34f));
  s.ellipse({w / 2, rim}, w * 0.44f, h * 0.2f, steel.light(0.55f), steel.light(0.2f));
  s.ellipse({w / 2, rim + h * 0.01f}, w * 0.385f, h * 0.155f, filling.light(0.1f), filling.dark(0.06f));
}

void cooker(Sketch& s, float w, float h, Paint c) {
  const float corner = std::min(w, h) * 0.12f;
  s.box(span(0, h * 0.05f, w, h), corner, c.dark(0.3f), c.dark(0.45f));
  s.box(span(2, 2, w - 2, h * 0.93f), corner, c.light(0.28f), c.dark(0.05f));
  s.box(span(w * 0.08f, h * 0.16f, w * 0.92f, h * 0.8f), corner * 0.7f, Paint::hex("2A1A1C"), Paint::hex("5E2A1C"));
  // Five bars cut the window into six equal gaps; the third lies in the middle, at 0.08 + 0.84 / 2
  // = 0.5.
  for (int i = 1; i < 6; ++i) {
    const float x = w * (0.08f + 0.84f * float(i) / 6);
    s.box(span(x - 1.5f, h * 0.19f, x + 1.5f, h * 0.77f), 1, Paint::hex("B08A78", 0.55f), Paint::hex("8A5A48", 0.55f));
  }
}

void machine(Sketch& s, float w, float h, Paint c) {
  // Half of the side that fits both ways, so that the window stays round: at 200 x 200 it is 62.
  const float corner = std::min(w, h) * 0.16f, window = std::min(w * 0.66f, h * 0.62f) / 2;
  s.box(span(w * 0.05f, 0, w * 0.95f, h * 0.97f), corner, c.dark(0.35f), c.dark(0.5f));
  s.box(span(w * 0.05f + 2, 2, w * 0.95f - 2, h * 0.93f), corner, c.light(0.25f), c.dark(0.12f));
  s.ellipse({w / 2, h * 0.46f}, window, window, cream.dark(0.05f), cream.dark(0.18f));
  s.box(span(0, h * 0.93f, w, h), 4, c.dark(0.45f), c.dark(0.55f));
}

void lid(Sketch& s, float w, float h, Paint c) {
  const float corner = std::min(w, h) * 0.16f;
  s.box(span(w * 0.03f, h * 0.06f, w * 0.97f, h * 0.94f), corner, c.light(0.3f).clear(0.8f),
        c.dark(0.25f).clear(0.84f));
  s.box(span(w * 0.36f, h * 0.76f, w * 0.64f, h * 0.84f), 4, c.dark(0.4f), c.dark(0.5f));
}

void blob(Sketch& s, float w, float h, Paint c) {
  s.ellipse({w / 2, h / 2}, w * 0.48f, h * 0.36f, c.light(0.1f), c.dark(0.12f));
  s.ellipse({w * 0.38f, h * 0.4f}, w * 0.14f, h * 0.08f, c.light(0.8f).clear(0.7f), c.light(0.6f).clear(0.3f));
}

// The body below a head: a winter coat and a scarf.
void person(Sketch& s, float w, float h, Paint c) {
  const Paint scarf = cream.mixed(c, 0.15f);
  for (float side : {0.05f, 0.76f})
    s.box(span(w * side, h * 0.46f, w * (side + 0.19f), h * 0.93f), w * 0.1f, c, c.dark(0.4f));
  // Comes after the arms to cover their inner sides, and goes on to 1.1 of the height, so that the
  // coat seems cut off by the picture.
  s.box(span(w * 0.13f, h * 0.4f, w * 0.87f, h * 1.1f), w * 0.24f, c.light(0.15f), c.dark(0.3f));
  s.line({w / 2, h * 0.5f}, {w / 2, h}, w * 0.012f, c.dark(0.4f));
  for (float y : {0.6f, 0.72f, 0.84f}) s.ellipse({w * 0.56f, h * y}, w * 0.025f, w * 0.025f, cream, cream.dark(0.2f));
  s.box(span(w * 0.56f, h * 0.42f, w * 0.69f, h * 0.6f), w * 0.04f, scarf.dark(0.05f), scarf.dark(0.2f));
  s.box(span(w * 0.24f, h * 0.385f, w * 0.76f, h * 0.465f), h * 0.04f, scarf, scarf.dark(0.18f));
}

// ---- things of a market in winter

const Paint snowy = Paint::hex("FBFDFF"), shade = Paint::hex("C3D3EC"), lit = Paint::hex("FFE6A0"),
            warm = Paint::hex("F9B04E");

// Snow at the foot of a thing.
void drift(Sketch& s, float w, float h, Paint c) {
  // Drawn last by cottage(), stall() and fir(), to hide where they end at about 0.95 of the
  // height; it reaches from 0.88 to 1.
  s.ellipse({w / 2, h * 0.94f}, w * 0.49f, h * 0.06f, c, c.mixed(shade, 0.9f));
}

void cottage(Sketch& s, float w, float h, Paint c) {
  const float eaves = h * 0.5f, ridge = h * 0.13f;
  s.box(span(w * 0.68f, h * 0.1f, w * 0.79f, h * 0.45f), 2, c.dark(0.35f), c.dark(0.5f));
  s.box(span(w * 0.66f, h * 0.06f, w * 0.81f, h * 0.13f), h * 0.03f, snowy, shade);
  s.trapezoid(w / 2, ridge, eaves, 1, w * 0.4f, c.dark(0.05f), c.dark(0.2f));
  s.box(span(w * 0.16f, eaves - 2, w * 0.84f, h * 0.95f), 3, c.light(0.14f), c.dark(0.22f));
  for (float side : {-1.0f, 1.0f}) {  // the snow on the roof, with its shadow
    const Vec2 top{w / 2, ridge}, end{w / 2 + side * w * 0.42f, eaves + h * 0.02f};
    s.line(top + Vec2{0, h * 0.06f}, end + Vec2{0, h * 0.05f}, h * 0.06f, c.dark(0.5f).clear(0.5f));
    s.line(top, end, h * 0.12f, shade);
    // Thinner and a little higher than the line before, so that the shade stays visible along its
    // lower side.
    s.line(top - Vec2{0, h * 0.015f}, end - Vec2{0, h * 0.015f}, h * 0.09f, snowy);
  }
  s.ellipse({w / 2, h * 0.4f}, w * 0.06f, w * 0.06f, lit, warm);
  s.box(span(w * 0.43f, h * 0.66f, w * 0.57f, h * 0.94f), w * 0.05f, c.dark(0.55f), c.dark(0.45f));
  for (float x : {0.3f, 0.7f}) {
    s.glow({w * x, h * 0.7f}, w * 0.17f, h * 0.17f, lit.clear(0.6f));
    s.box(span(w * (x - 0.07f), h * 0.61f, w * (x + 0.07f), h * 0.78f), 3, lit, warm);
    s.box(span(w * x - 1, h * 0.61f, w * x + 1, h * 0.78f), 0, c.dark(0.4f), c.dark(0.4f));
  }
  drift(s, w, h, snowy);
}

// Striped like the awnings of all markets; what it sells is shown between its posts.
void stall(Sketch& s, float w, float h, Paint c) {
  const Paint wood = Paint::hex("9A6238");
  for (float x : {0.12f, 0.84f}) s.box(span(w * x, h * 0.3f, w * (x + 0.05f), h * 0.95f), 2, wood, wood.dark(0.4f));
  s.box(span(w * 0.15f, h * 0.3f, w * 0.86f, h * 0.7f), 0, Paint::hex("5A3A2E"), Paint::hex("7A4E36"));
  s.glow({w / 2, h * 0.48f}, w * 0.36f, h * 0.26f, lit.clear(0.85f));
  s.box(span(w * 0.07f, h * 0.68f, w * 0.93f, h * 0.95f), 5, wood.light(0.2f), wood.dark(0.25f));
  s.box(span(w * 0.05f, h * 0.65f, w * 0.95f, h * 0.72f), 4, wood.light(0.45f), wood.light(0.2f));
  // Odd, so that the first and the last stripe have the same colour.
  constexpr int stripes = 7;
  for (int i = 0; i < stripes; ++i) {
    const Paint stripe = i % 2 ? cream : c;
    const float left = w * float(i) / stripes, right = w * float(i + 1) / stripes;
    s.box(span(left, h * 0.12f, right, h * 0.32f), 0, stripe.light(0.12f), stripe);
    s.ellipse({(left + right) / 2, h * 0.32f}, (right - left) / 2, h * 0.05f, stripe, stripe.dark(0.12f), h * 0.31f);
  }
  s.box(span(0, h * 0.05f, w, h * 0.15f), h * 0.05f, snowy, shade);
  drift(s, w, h, snowy);
}

void fir(Sketch& s, float w, float h, Paint c) {
  s.box(span(w * 0.44f, h * 0.78f, w * 0.56f, h * 0.96f), 2, Paint::hex("7A4E36"), Paint::hex("4E3226"));
  // From the bottom up, as each tier overlaps the one below: the lowest goes from 0.44 to 0.86 of
  // the height, the top one from 0.04 to 0.46.
  for (int i = 2; i >= 0; --i) {
    const float top = h * (0.04f + 0.2f * float(i)), bottom = top + h * 0.42f, half = w * (0.28f + 0.09f * float(i));
    s.trapezoid(w / 2, top, bottom, 1, half, c.light(0.08f), c.dark(0.3f));
    s.ellipse({w / 2, bottom}, half, h * 0.05f, c.dark(0.3f), c.dark(0.4f));
  }
  s.trapezoid(w / 2, h * 0.03f, h * 0.19f, 2, w * 0.12f, snowy, snowy);
  for (float x : {0.43f, 0.5f, 0.57f}) s.ellipse({w * x, h * 0.19f}, w * 0.05f, h * 0.03f, snowy, shade);
  drift(s, w, h, snowy);
}

// A wooden board on a post that points to one side.
void signpost(Sketch& s, float w, float h, Paint c, bool toTheRight) {
  s.box(span(w * 0.46f, h * 0.5f, w * 0.54f, h), 3, c.dark(0.35f), c.dark(0.5f));
  const float half = h * 0.38f, tip = half * 0.55f;
  // Both layers have the same outline; the inset is added to the distance and so shrinks the
  // second one by 4 all round.
  const auto board = [&](float inset, Paint top, Paint bottom) {
    s.fill(
        span(0, 0, w, h),
        [=](Vec2 at) {
          // The left sign is the right one mirrored, so one formula does for both.
          const float x = toTheRight ? at.x : w - at.x, y = std::abs(at.y - h * 0.5f);
          // The limits are the height, the flat end and the tip. 0.88 is about 1 / hypot(1, 0.55)
          // and turns the gap to the slanted edges into a distance; it has to change together with
          // the 0.55 of the tip.
          return inset + std::max({y - half, 2 - x, (x - w + y * tip / half) * 0.88f});
        },
        [=](Vec2 at) { return top.mixed(bottom, std::clamp(at.y / h, 0.0f, 1.0f)); });
  };
  board(0, c.dark(0.45f), c.dark(0.5f));
  board(4, c.light(0.3f), c);
  s.box(span(w * 0.08f, h * 0.08f, w * 0.86f, h * 0.16f), h * 0.04f, snowy, shade);
}
// The table holds functions without a direction, hence these two.
void signLeft(Sketch& s, float w, float h, Paint c) { signpost(s, w, h, c, false); }
void signRight(Sketch& s, float w, float h, Paint c) { signpost(s, w, h, c, true); }

// ---- whole screens

void backdrop(Sketch& s, float w, float h, Paint c) {
  // All rolls come from one sequence, so one roll more or less changes everything that is drawn
  // after it.
  chance::Dice dice{49};  // at 1600 x 960 no house hides the windows of another one
  s.box(span(0, 0, w, h * 0.607f), 0, c.dark(0.45f), c.light(0.22f));
  for (int i = 0; i < 7; ++i) {
    const float x = w * (float(i) + 0.5f) / 7 + (dice.roll() - 0.5f) * 60;
    const float half = 80 + dice.roll() * 60, y = h * (0.233f + dice.roll() * 0.089f);
    s.box(span(x - half, y, x + half, h * 0.589f), 10, c.dark(0.3f), c.dark(0.12f));
    s.trapezoid(x, y - 46, y + 6, 10, half + 14, c.light(0.7f), c.light(0.55f));
    // With half at 80 the windows are 48 apart and 30 wide, which leaves 18 between them.
    for (int k = 0; k < 3; ++k) {
      const float window = x + half * 0.6f * float(k - 1);
      s.box(span(window - 15, y + 34, window + 15, y + 74), 6, Paint::hex("FFD98A"), Paint::hex("F7A94C"));
    }
  }
  for (int i = 0; i < 26; ++i) {
    // Divided by 25 for 26 lamps, so that the first hangs at the left edge and the last at the
    // right.
    const Vec2 lamp{w * float(i) / 25, h * 0.175f + 22 * std::sin(float(i) * 0.9f)};
    s.glow(lamp, 26, 26, Paint::hex(i % 3 ? "FFD27A" : "FF8A6A", 0.7f));
    s.ellipse(lamp, 5, 6, Paint::hex("FFF3C8"), Paint::hex("FFD27A"));
  }
  for (int i = 0; i < 160; ++i) {
    // The braces matter: they roll across first and down second, an order that parentheses
    // wouldn't promise.
    const Vec2 at{dice.roll() * w, dice.roll() * h * 0.6f};
    const float r = 1.2f + dice.roll() * 2.4f;
    s.ellipse(at, r, r, cream.clear(0.75f), cream.clear(0.75f));
  }
  // The ground comes last, from 0.576 of the height on, to cover the feet of the houses at 0.589
  // and the end of the sky at 0.607.
  s.box(span(0, h * 0.576f, w, h), 0, c.light(0.45f), c.light(0.1f));
}

// Seen from above, with a strip of sky. Neighbours must fit together, so nothing but flakes tells left from right.
void snow(Sketch& s, float w, float h, Paint c) {
  const float edge = h * 0.206f;
  // The strongest channel is brought to 1 and the others keep their ratio, so a dark tint keeps
  // its hue: 3C5C96 becomes about 0.4, 0.61 and 1 before it is mixed with the pale blue.
  const float most = std::max({c.r, c.g, c.b});
  const Paint light = Paint{c.r / most, c.g / most, c.b / most}.mixed(Paint::hex("D2DCF0"), 0.6f);
  const Paint far = light.dark(0.2f), near = light.light(0.25f);
  s.fill(
      span(0, 0, w, h), [](Vec2) { return -1e6f; },
      [=](Vec2 at) {
        // Depends on the height alone, so that the colours of neighbours meet at their sides.
        return at.y < edge ? c.dark(0.3f).mixed(c.light(0.25f), at.y / edge)
                           : far.mixed(near, (at.y - edge) / (h - edge));
      });
  // With the width as the seed, pictures of equal width get the same rolls.
  chance::Dice dice{uint32_t(w)};
  for (int i = 0; i < 150; ++i) {
    const Vec2 at{dice.roll() * w, dice.roll() * h};
    const float r = 1.2f + dice.roll() * 2.2f;
    s.ellipse(at, r, r, cream.clear(0.8f), cream.clear(0.8f));
  }
}

// Runs along the lower edge. Its lines are unbroken, since strips of it that overlap would cut marks in half.
void road(Sketch& s, float w, float h, Paint c) {
  // At a height of 100 the road starts at 72, and its lines at 72, 83 and 93; each is 7 high, so
  // the last one ends at the lower edge.
  const float edge = h * 0.72f, lane = (edge + h) / 2;
  s.box(span(0, edge, w, h), 0, c.light(0.12f), c.dark(0.2f));
  for (const float y : {edge, lane - 3, h - 7}) s.box(span(0, y, w, y + 7), 0, cream.clear(0.9f), cream.clear(0.6f));
}

void counter(Sketch& s, float w, float h, Paint c) {
  // At a height of 960 the counter starts at 424; at 600 or less it fills the whole picture.
  const float edge = h > 600 ? h * 0.442f : 0;  // above it one sees the street, and all of an order
  s.box(span(0, edge, w, h), 0, c.light(0.14f), c.dark(0.28f));
  for (int i = 0; i < 9; ++i) {
    const float y = edge + (h - edge) * float(i) / 9;
    s.box(span(0, y, w, y + 2), 0, ink.clear(0.16f), ink.clear(0.16f));
  }
  // Drawn after the gaps between the boards, as it covers the first of them, which lies right at
  // the edge.
  s.box(span(0, edge, w, edge + 12), 0, c.light(0.42f), c.light(0.22f));
}

struct Shape {
  std::string_view name, colour;
  void (*draw)(Sketch&, float width, float height, Paint colour);
};
// These are the names that can be drawn. The shape none isn't among them, so exists() is false for
// it and draw() leaves the sketch as it is.
constexpr Shape all[] = {
    {"panel", "F7E0B8", panel},
    {"card", "C98A4B", card},
    {"pill", "5DBB63", pill},
    {"bar", "4A5578", bar},
    {"disc", "F7E0B8", disc},
    {"ring", "5DD35A", ring},
    {"hoop", "FFD34E", hoop},
    {"road", "4A5270", road},
    {"glow", "FFE27A", glow},
    {"dim", "0E1430", dim},
    {"halo", "FF5A4C", halo},
    {"plate", "F6F3EE", plate},
    {"tray", "B9773F", tray},
    {"bowl", "E8EEF6", bowl},
    {"soup", "D9772E", soup},
    {"glass", "DDF0FF", glass},
    {"drink", "E8487A", drink},
    {"pan", "3B3F4C", pan},
    {"pot", "D9772E", pot},
    {"cooker", "5A4A58", cooker},
    {"machine", "C8414B", machine},
    {"lid", "AEB8C8", lid},
    {"blob", "C0392B", blob},
    {"backdrop", "2A3C66", backdrop},
    {"snow", "3C5C96", snow},
    {"counter", "8A5432", counter},
    {"person", "3E6A9E", person},
    {"cottage", "A8553E", cottage},
    {"stall", "D6455A", stall},
    {"fir", "3F8A5C", fir},
    {"drift", "FBFDFF", drift},
    {"token", "FFF6E3", token},
    {"arrow", "FFFFFF", arrow},
    {"balloon", "F06A8A", balloon},
    {"wheel", "F7C948", wheel},
    {"signleft", "C58A4E", signLeft},
    {"signright", "C58A4E", signRight},
};

const Shape* find(std::string_view name) {
  for (const Shape& shape : all)
    if (shape.name == name) return &shape;
  return nullptr;
}

}  // namespace

bool exists(std::string_view shape) { return find(shape); }

// An unknown name draws nothing and reports nothing, so whoever needs to know has to ask exists()
// first.
void draw(Sketch& sketch, std::string_view name, std::string_view tint) {
  if (const Shape* shape = find(name))
    shape->draw(sketch, sketch.size.width, sketch.size.height, Paint::hex(tint.empty() ? shape->colour : tint));
}

}  // namespace shapes
