/*
 * Holds the content and style of text nodes and reports their size. A new text or font marks the
 * label's measurement as stale.
 */
#include "engine/label.h"

Label::Label(std::string_view text, std::string_view font, float fontSize)
    : text_(text), font_(font), fontSize_(fontSize) {}

void Label::setText(std::string_view text) {
  text_ = text;
  stale_ = true;
}

void Label::setFont(std::string_view font, float fontSize) {
  font_ = font;
  fontSize_ = fontSize;
  stale_ = true;
}

void Label::setBox(Size box) { box_ = box; }

// One positive side is enough for the box to count. Otherwise the size is estimated from the
// bytes, not the characters: 10 bytes at font size 20 give 110 by 26.
Size Label::size() const {
  if (box_.width > 0 || box_.height > 0) return box_;
  return {0.55f * fontSize_ * float(text_.size()), 1.3f * fontSize_};
}

void Label::setOutline(Color4B colour, int width) {
  outline_ = colour;
  outlineWidth_ = width;
}

void Label::setShadow(Color4B colour, Vec2 offset) {
  shadow_ = colour;
  shadowOffset_ = offset;
}

void Label::removeEffects() {
  outlineWidth_ = 0;
  shadow_.a = 0;
}

RichText::RichText(Size box) : box_(box) {}
void RichText::push(Run run) { runs_.push_back(std::move(run)); }
void RichText::clear() { runs_.clear(); }
Size RichText::size() const { return box_; }
