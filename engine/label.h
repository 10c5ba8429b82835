#pragma once

#include <string>
#include <vector>

#include "engine/node.h"

enum class Align { Left, Centre, Right };
enum class VAlign { Top, Centre, Bottom };

// Text. With a box, the box is its size and long text shrinks to fit; without one, the text's own extent.
class Label : public Node {
 public:
  Label(std::string_view text, std::string_view font, float fontSize);

  void setText(std::string_view text);
  const std::string& text() const { return text_; }     // exactly what was set
  void setFont(std::string_view font, float fontSize);  // a file, or the name of a system font
  float fontSize() const { return fontSize_; }
  void setBox(Size box);  // (0, 0): none
  Size box() const { return box_; }
  Size size() const override;
  void setSize(Size box) override { setBox(box); }

  void setOutline(Color4B colour, int width);
  void setShadow(Color4B colour, Vec2 offset);
  void removeEffects();
  void draw(Painter&) override;

  Color4B textColor;  // multiplied with the node's own colour
  Align align = Align::Centre;
  VAlign valign = VAlign::Centre;
  bool shrink = true;  // to the box
  bool bold = false;
  float lineSpacing = 0;

 private:
  std::string text_, font_;
  float fontSize_;
  Size box_;
  Color4B outline_{0, 0, 0}, shadow_{0, 0, 0, 0};
  int outlineWidth_ = 0;
  Vec2 shadowOffset_;
  mutable Size measured_;
  mutable bool stale_ = true;
};

// Runs of text that differ in colour, font and size, set one after the other in a box.
class RichText : public Node {
 public:
  struct Run {
    std::string text;
    Color4B colour;
    std::string font;
    float fontSize;
  };
  explicit RichText(Size box = {});  // no box: as large as its text
  void push(Run run);
  void clear();
  const std::vector<Run>& runs() const { return runs_; }
  Size size() const override;
  void draw(Painter&) override;

  Align align = Align::Left;

 private:
  std::vector<Run> runs_;
  Size box_;
};
