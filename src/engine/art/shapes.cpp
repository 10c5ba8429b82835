#include "engine/art/shapes.h"

namespace shapes {

namespace {

const Ink ink = Ink::hex("2B1C28"), cream = Ink::hex("FFF6E3"), white = Ink::hex("FFFFFF");

Rect span(float left, float top, float right, float bottom) { return {{left, top}, {right - left, bottom - top}}; }

// Scatters houses and snow, always in the same way.
struct Dice {
  uint32_t seed;
  float roll() {
    seed = seed * 1664525u + 1013904223u;
    return float(seed >> 8) / 16777216.0f;
  }
};

// ---- surfaces of screens

void panel(Sketch& s, float w, float h, Ink c) {
  const float least = std::min(w, h), corner = std::clamp(least * 0.16f, 6.0f, 26.0f);
  const float rim = std::clamp(least * 0.03f, 2.0f, 5.0f);
  s.box(span(0, 0, w, h), corner, c.dark(0.35f), c.dark(0.45f));
  s.box(span(rim, rim, w - rim, h - rim * 1.4f), corner - rim, c.light(0.35f), c);
}

void pill(Sketch& s, float w, float h, Ink c) {
  const float corner = std::clamp(h * 0.42f, 4.0f, 34.0f);
  s.box(span(0, 0, w, h), corner, c.dark(0.45f), c.dark(0.5f));
  s.box(span(2, 2, w - 2, h * 0.9f - 1), corner, c.light(0.28f), c.dark(0.08f));
  s.box(span(corner * 0.6f, h * 0.1f, w - corner * 0.6f, h * 0.36f), h * 0.13f, c.light(0.75f).clear(0.55f),
        c.light(0.5f).clear(0.1f));
}

void bar(Sketch& s, float w, float h, Ink c) {
  const float least = std::min(w, h), corner = least / 2;
  s.box(span(0, 0, w, h), corner, c.dark(0.3f), c.dark(0.35f));
  if (least > 12) s.box(span(2, 2, w - 2, h - 2), corner, c.light(w > h ? 0.18f : 0.1f), c);
}

void disc(Sketch& s, float w, float h, Ink c) {
  const float r = std::min(w, h) / 2;
  s.ellipse({w / 2, h / 2}, r, r, c.dark(0.4f), c.dark(0.45f));
  s.ellipse({w / 2, h / 2 - 1}, r - 3, r - 3, c.light(0.35f), c);
}

void ring(Sketch& s, float w, float h, Ink c) {
  const float least = std::min(w, h);
  s.ring({w / 2, h / 2}, least / 2, least * 0.17f, c.light(0.25f), c);
}

void hoop(Sketch& s, float w, float h, Ink c) {
  const float least = std::min(w, h);
  s.ring({w / 2, h / 2}, least / 2, least * 0.08f, c.light(0.25f), c);
}

void glow(Sketch& s, float w, float h, Ink c) { s.glow({w / 2, h / 2}, w / 2, h / 2, c.light(0.3f).clear(0.85f)); }

void halo(Sketch& s, float w, float h, Ink c) {
  const float soft = std::min(w, h) * 0.16f;
  const Vec2 centre{w / 2, h / 2}, inner = centre - Vec2{soft, soft};
  const auto outside = [=](Vec2 at) {
    return std::hypot(std::max(0.f, std::abs(at.x - centre.x) - inner.x),
                      std::max(0.f, std::abs(at.y - centre.y) - inner.y)) /
           soft;
  };
  s.fill(
      span(0, 0, w, h), [=](Vec2 at) { return (outside(at) - 1) * soft; },
      [=](Vec2 at) { return c.clear(std::clamp(1 - outside(at), 0.f, 1.f)); });
}

void dim(Sketch& s, float w, float h, Ink c) {
  s.fill(
      span(0, 0, w, h), [](Vec2) { return -1e6f; }, [=](Vec2) { return c.clear(0.72f); });
}

// ---- things of a kitchen

void plate(Sketch& s, float w, float h, Ink c) {
  const Vec2 centre{w / 2, h * 0.56f};
  const float a = w / 2 - 1, b = h * 0.43f;
  s.ellipse(centre + Vec2{0, h * 0.05f}, a * 0.96f, b * 0.93f, ink.clear(0.35f), ink.clear(0.35f));
  s.ellipse(centre, a, b, c.light(0.4f), c.dark(0.16f));
  s.ellipse(centre, a * 0.76f, b * 0.74f, c.dark(0.1f), c.light(0.35f));
}

void tray(Sketch& s, float w, float h, Ink c) {
  const float corner = std::min(w, h) * 0.14f;
  s.box(span(1, h * 0.22f, w - 1, h - 1), corner, c.dark(0.25f), c.dark(0.45f));
  s.box(span(1, h * 0.16f, w - 1, h * 0.86f), corner, c.light(0.25f), c.dark(0.05f));
  s.box(span(w * 0.06f, h * 0.23f, w * 0.94f, h * 0.79f), corner * 0.7f, c.dark(0.42f), c.dark(0.22f));
}

void bowl(Sketch& s, float w, float h, Ink c) {
  const Vec2 rim{w / 2, h * 0.42f};
  s.ellipse(rim, w / 2 - 2, h * 0.56f, c.dark(0.05f), c.dark(0.32f), rim.y);
  s.ellipse(rim, w / 2 - 1, h * 0.27f, c.light(0.4f), c.light(0.1f));
  s.ellipse(rim + Vec2{0, h * 0.01f}, w * 0.43f, h * 0.21f, c.dark(0.38f), c.dark(0.22f));
}

void soup(Sketch& s, float w, float h, Ink c) {
  s.ellipse({w / 2, h * 0.43f}, w * 0.42f, h * 0.205f, c.light(0.12f), c.dark(0.06f));
  s.ellipse({w * 0.4f, h * 0.38f}, w * 0.13f, h * 0.05f, c.light(0.6f).clear(0.6f), c.light(0.5f).clear(0.3f));
}

void glass(Sketch& s, float w, float h, Ink c) {
  const float top = h * 0.06f, bottom = h * 0.97f;
  s.trapezoid(w / 2, top, bottom, w * 0.42f, w * 0.29f, c.clear(0.55f), c.clear(0.42f));
  for (float side : {-1.0f, 1.0f})
    s.line({w / 2 + side * w * 0.42f, top}, {w / 2 + side * w * 0.29f, bottom}, 3.2f, white.clear(0.95f));
  s.box(span(w * 0.22f, h * 0.9f, w * 0.78f, h * 0.985f), 4, white.clear(0.9f), Ink::hex("BFD6EA", 0.9f));
  s.box(span(w * 0.07f, h * 0.03f, w * 0.93f, h * 0.085f), 4, white.clear(0.95f), Ink::hex("E4F2FF", 0.9f));
}

void drink(Sketch& s, float w, float h, Ink c) {
  s.trapezoid(w / 2, h * 0.22f, h * 0.9f, w * 0.372f, w * 0.285f, c.light(0.12f).clear(0.96f),
              c.dark(0.12f).clear(0.97f));
  s.ellipse({w / 2, h * 0.22f}, w * 0.372f, h * 0.045f, c.light(0.45f), c.light(0.25f));
  s.box(span(w * 0.22f, h * 0.3f, w * 0.29f, h * 0.74f), 4, white.clear(0.45f), white.clear(0.1f));
}

void pan(Sketch& s, float w, float h, Ink c) {
  const Vec2 centre{w / 2, h * 0.52f};
  s.box(span(0, centre.y - h * 0.09f, w, centre.y + h * 0.09f), h * 0.08f, c.light(0.2f), c.dark(0.2f));
  s.ellipse(centre + Vec2{0, h * 0.07f}, w * 0.455f, h * 0.4f, c.dark(0.4f), c.dark(0.5f));
  s.ellipse(centre, w * 0.455f, h * 0.4f, c.light(0.3f), c.light(0.02f));
  s.ellipse(centre + Vec2{0, h * 0.015f}, w * 0.405f, h * 0.34f, c.dark(0.38f), c.dark(0.12f));
}

void pot(Sketch& s, float w, float h, Ink filling) {
  const Ink steel = Ink::hex("A9B4C6");
  const float rim = h * 0.3f;
  s.box(span(0, h * 0.34f, w, h * 0.46f), h * 0.05f, steel.dark(0.2f), steel.dark(0.4f));
  s.box(span(w * 0.06f, rim, w * 0.94f, h * 0.98f), std::min(w, h) * 0.2f, steel.light(0.15f), steel.dark(0.34f));
  s.ellipse({w / 2, rim}, w * 0.44f, h * 0.2f, steel.light(0.55f), steel.light(0.2f));
  s.ellipse({w / 2, rim + h * 0.01f}, w * 0.385f, h * 0.155f, filling.light(0.1f), filling.dark(0.06f));
}

void cooker(Sketch& s, float w, float h, Ink c) {
  const float corner = std::min(w, h) * 0.12f;
  s.box(span(0, h * 0.05f, w, h), corner, c.dark(0.3f), c.dark(0.45f));
  s.box(span(2, 2, w - 2, h * 0.93f), corner, c.light(0.28f), c.dark(0.05f));
  s.box(span(w * 0.08f, h * 0.16f, w * 0.92f, h * 0.8f), corner * 0.7f, Ink::hex("2A1A1C"), Ink::hex("5E2A1C"));
  for (int i = 1; i < 6; ++i) {
    const float x = w * (0.08f + 0.84f * float(i) / 6);
    s.box(span(x - 1.5f, h * 0.19f, x + 1.5f, h * 0.77f), 1, Ink::hex("B08A78", 0.55f), Ink::hex("8A5A48", 0.55f));
  }
}

void machine(Sketch& s, float w, float h, Ink c) {
  const float corner = std::min(w, h) * 0.16f, window = std::min(w * 0.66f, h * 0.62f) / 2;
  s.box(span(w * 0.05f, 0, w * 0.95f, h * 0.97f), corner, c.dark(0.35f), c.dark(0.5f));
  s.box(span(w * 0.05f + 2, 2, w * 0.95f - 2, h * 0.93f), corner, c.light(0.25f), c.dark(0.12f));
  s.ellipse({w / 2, h * 0.46f}, window, window, cream.dark(0.05f), cream.dark(0.18f));
  s.box(span(0, h * 0.93f, w, h), 4, c.dark(0.45f), c.dark(0.55f));
}

void lid(Sketch& s, float w, float h, Ink c) {
  const float corner = std::min(w, h) * 0.16f;
  s.box(span(w * 0.03f, h * 0.06f, w * 0.97f, h * 0.94f), corner, c.light(0.3f).clear(0.8f),
        c.dark(0.25f).clear(0.84f));
  s.box(span(w * 0.36f, h * 0.76f, w * 0.64f, h * 0.84f), 4, c.dark(0.4f), c.dark(0.5f));
}

void blob(Sketch& s, float w, float h, Ink c) {
  s.ellipse({w / 2, h / 2}, w * 0.48f, h * 0.36f, c.light(0.1f), c.dark(0.12f));
  s.ellipse({w * 0.38f, h * 0.4f}, w * 0.14f, h * 0.08f, c.light(0.8f).clear(0.7f), c.light(0.6f).clear(0.3f));
}

// The body below a head: a winter coat and a scarf.
void person(Sketch& s, float w, float h, Ink c) {
  const Ink scarf = cream.mixed(c, 0.15f);
  for (float side : {0.05f, 0.76f})
    s.box(span(w * side, h * 0.46f, w * (side + 0.19f), h * 0.93f), w * 0.1f, c, c.dark(0.4f));
  s.box(span(w * 0.13f, h * 0.4f, w * 0.87f, h * 1.1f), w * 0.24f, c.light(0.15f), c.dark(0.3f));
  s.line({w / 2, h * 0.5f}, {w / 2, h}, w * 0.012f, c.dark(0.4f));
  for (float y : {0.6f, 0.72f, 0.84f}) s.ellipse({w * 0.56f, h * y}, w * 0.025f, w * 0.025f, cream, cream.dark(0.2f));
  s.box(span(w * 0.56f, h * 0.42f, w * 0.69f, h * 0.6f), w * 0.04f, scarf.dark(0.05f), scarf.dark(0.2f));
  s.box(span(w * 0.24f, h * 0.385f, w * 0.76f, h * 0.465f), h * 0.04f, scarf, scarf.dark(0.18f));
}

// ---- whole screens

void backdrop(Sketch& s, float w, float h, Ink c) {
  Dice dice{7};
  s.box(span(0, 0, w, h * 0.62f), 0, c.dark(0.45f), c.light(0.22f));
  for (int i = 0; i < 7; ++i) {
    const float x = w * (float(i) + 0.5f) / 7 + (dice.roll() - 0.5f) * 60;
    const float half = 80 + dice.roll() * 60, y = h * (0.2f + dice.roll() * 0.1f);
    s.box(span(x - half, y, x + half, h * 0.6f), 10, c.dark(0.3f), c.dark(0.12f));
    s.trapezoid(x, y - 46, y + 6, 10, half + 14, c.light(0.7f), c.light(0.55f));
    for (int k = 0; k < 3; ++k) {
      const float window = x + half * 0.6f * float(k - 1);
      s.box(span(window - 15, y + 34, window + 15, y + 74), 6, Ink::hex("FFD98A"), Ink::hex("F7A94C"));
    }
  }
  for (int i = 0; i < 26; ++i) {
    const Vec2 lamp{w * float(i) / 25, h * 0.135f + 22 * std::sin(float(i) * 0.9f)};
    s.glow(lamp, 26, 26, Ink::hex(i % 3 ? "FFD27A" : "FF8A6A", 0.7f));
    s.ellipse(lamp, 5, 6, Ink::hex("FFF3C8"), Ink::hex("FFD27A"));
  }
  for (int i = 0; i < 160; ++i) {
    const Vec2 at{dice.roll() * w, dice.roll() * h * 0.6f};
    const float r = 1.2f + dice.roll() * 2.4f;
    s.ellipse(at, r, r, cream.clear(0.75f), cream.clear(0.75f));
  }
  s.box(span(0, h * 0.585f, w, h), 0, c.light(0.45f), c.light(0.1f));
}

void snow(Sketch& s, float w, float h, Ink c) {
  Dice dice{uint32_t(w)};
  s.fill(
      span(0, 0, w, h), [](Vec2) { return -1e6f; },
      [=](Vec2 at) { return c.light(0.05f).mixed(c.light(0.62f), std::min(at.y / h * 1.15f, 1.0f)); });
  for (int i = 0; i < 12; ++i) {
    const Vec2 at{330 + dice.roll() * (w - 660), h * (0.25f + 0.75f * dice.roll())};
    const float half = 160 + dice.roll() * 160;
    s.ellipse(at, half, 30 + dice.roll() * 46, cream.clear(0.35f), cream.clear(0));
  }
  for (int i = 0; i < 150; ++i) {
    const Vec2 at{dice.roll() * w, dice.roll() * h};
    const float r = 1.2f + dice.roll() * 2.2f;
    s.ellipse(at, r, r, cream.clear(0.8f), cream.clear(0.8f));
  }
}

// Runs along the lower edge; its marks show that one moves.
void road(Sketch& s, float w, float h, Ink c) {
  const float edge = h * 0.72f, lane = (edge + h) / 2;
  s.box(span(0, edge, w, h), 0, c.light(0.12f), c.dark(0.2f));
  for (const float y : {edge, h - 7}) s.box(span(0, y, w, y + 7), 0, cream.clear(0.9f), cream.clear(0.6f));
  for (float x = w / 24; x < w; x += w / 12)
    s.box(span(x - 32, lane - 4, x + 32, lane + 4), 4, cream, cream.dark(0.1f));
}

void counter(Sketch& s, float w, float h, Ink c) {
  const float edge = h > 600 ? h * 0.435f : 0;  // above it one sees the street, and all of an order
  s.box(span(0, edge, w, h), 0, c.light(0.14f), c.dark(0.28f));
  for (int i = 0; i < 9; ++i) {
    const float y = edge + (h - edge) * float(i) / 9;
    s.box(span(0, y, w, y + 2), 0, ink.clear(0.16f), ink.clear(0.16f));
  }
  s.box(span(0, edge, w, edge + 12), 0, c.light(0.42f), c.light(0.22f));
}

struct Shape {
  std::string_view name, colour;
  void (*draw)(Sketch&, float width, float height, Ink colour);
};
constexpr Shape all[] = {
    {"panel", "F7E0B8", panel},     {"pill", "5DBB63", pill},         {"bar", "4A5578", bar},
    {"disc", "F7E0B8", disc},       {"ring", "5DD35A", ring},         {"hoop", "FFD34E", hoop},
    {"road", "4A5270", road},       {"glow", "FFE27A", glow},         {"dim", "0E1430", dim},
    {"halo", "FF5A4C", halo},       {"plate", "F6F3EE", plate},       {"tray", "B9773F", tray},
    {"bowl", "E8EEF6", bowl},       {"soup", "D9772E", soup},         {"glass", "DDF0FF", glass},
    {"drink", "E8487A", drink},     {"pan", "3B3F4C", pan},           {"pot", "D9772E", pot},
    {"cooker", "5A4A58", cooker},   {"machine", "C8414B", machine},   {"lid", "AEB8C8", lid},
    {"blob", "C0392B", blob},       {"backdrop", "2A3C66", backdrop}, {"snow", "3C5C96", snow},
    {"counter", "8A5432", counter}, {"person", "3E6A9E", person},
};

const Shape* find(std::string_view name) {
  for (const Shape& shape : all)
    if (shape.name == name) return &shape;
  return nullptr;
}

}  // namespace

bool exists(std::string_view shape) { return find(shape); }

void draw(Sketch& sketch, std::string_view name, std::string_view tint) {
  if (const Shape* shape = find(name))
    shape->draw(sketch, sketch.size.width, sketch.size.height, Ink::hex(tint.empty() ? shape->colour : tint));
}

}  // namespace shapes
