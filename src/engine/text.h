#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/geometry.h"
#include "engine/surface.h"

enum class Align { Left, Centre, Right };
enum class VAlign { Top, Centre, Bottom };

struct TextRun {
  std::string text;
  std::string font;  // a file, or the name of a system font; empty or missing: the house font
  float size;
  Color4B colour;
  bool bold = false, underlined = false;
};

// Text set in lines, in a box or free. Letters that a font lacks come from another one.
struct TextBlock {
  std::vector<TextRun> runs;
  Size box{};  // 0: no limit in that direction
  bool shrink = false;
  Align align = Align::Centre;
  VAlign valign = VAlign::Centre;
  float lineSpacing = 0;
  Color4B outline{0, 0, 0}, shadow{0, 0, 0, 0};
  int outlineWidth = 0;
  Vec2 shadowOffset{};  // y up

  Size measure() const;  // the box, or where it has no limit the text's own extent

  struct Picture {
    Surface surface;
    Rect area;        // where it lies, with the box's lower left corner at (0, 0)
    float scale = 1;  // of the letters, shrunk to the box
  };
  Picture draw(float pixelsPerPoint) const;
};
