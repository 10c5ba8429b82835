#pragma once

#include <string>
#include <vector>

#include "engine/node.h"
#include "engine/text.h"

// Text. With a box, the box is its size and long text shrinks to fit; without one, the text's own extent.
class Label : public Node {
 public:
  Label(std::string_view text, std::string_view font, float fontSize);

  void setText(std::string_view text);
  const std::string& text() const { return text_; }     // exactly what was set
  void setFont(std::string_view font, float fontSize);  // a file, or the name of a system font
  float fontSize() const { return fontSize_; }
  void setBox(Size box);  // (0, 0): none
  Size size() const override;
  void setSize(Size box) override { setBox(box); }

  void setOutline(Color4B colour, int width);
  void setShadow(Color4B colour, Vec2 offset);
  void removeEffects();
  void draw(Painter&) override;
  TextBlock block() const;  // all that decides on its look

  Color4B textColor;  // multiplied with the node's own colour
  Align align = Align::Centre;
  VAlign valign = VAlign::Centre;
  bool shrink = true;  // to the box
  bool bold = false;
  float lineSpacing = 0;

 private:
  uint64_t shape() const;  // stands for all that decides on the size

  std::string text_, font_;
  float fontSize_;
  Size box_;
  Color4B outline_{0, 0, 0}, shadow_{0, 0, 0, 0};
  int outlineWidth_ = 0;
  Vec2 shadowOffset_;
  mutable Size measured_;
  mutable uint64_t measuredShape_ = 0;
};

// Runs of text that differ in colour, font and size, set one after the other in a box.
class RichText : public Node {
 public:
  explicit RichText(Size box = {});  // no box: as large as its text
  void push(TextRun run);
  void clear();
  const std::vector<TextRun>& runs() const { return runs_; }
  Size size() const override;
  void setSize(Size box) override { box_ = box, changed(); }
  void draw(Painter&) override;

  Align align = Align::Left;
  VAlign valign = VAlign::Top;

 private:
  TextBlock block() const;
  void changed() { measured_ = {}; }

  std::vector<TextRun> runs_;
  Size box_;
  mutable Size measured_;
};
