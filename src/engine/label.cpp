/*
 * Gathers text settings into a TextBlock, which measures itself and is what gets painted. Drawing
 * hands the painter a hash of the look and a function that builds the block, so no block is built
 * here beforehand. Both classes remember their measured size: Label measures again when the hash
 * of its shape differs, RichText after changed() has cleared the old size.
 */
#include "engine/label.h"

#include "engine/painter.h"

Label::Label(std::string_view text, std::string_view font, float fontSize)
    : text_(text), font_(font), fontSize_(fontSize) {}

void Label::setText(std::string_view text) { text_ = text; }

void Label::setFont(std::string_view font, float fontSize) {
  font_ = font;
  fontSize_ = fontSize;
}

void Label::setBox(Size box) { box_ = box; }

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

TextBlock Label::block() const {
  return {.runs = {{text_, font_, fontSize_, textColor, bold}},
          .box = box_,
          .shrink = shrink,
          .align = align,
          .valign = valign,
          .lineSpacing = lineSpacing,
          .outline = outline_,
          .shadow = shadow_,
          .outlineWidth = outlineWidth_,
          .shadowOffset = shadowOffset_};
}

// Colour, alignment, outline and shadow are left out, so changing them causes no new measurement.
// Whatever else comes to alter the extent must join this hash, or size() returns a stale value.
uint64_t Label::shape() const { return LookHash(text_, font_, fontSize_, box_, bold, shrink, lineSpacing); }

Size Label::size() const {
  // A box counts only with both sides above zero: with (200, 0) the block is measured instead.
  if (box_.width > 0 && box_.height > 0) return box_;
  if (const uint64_t now = shape(); now != measuredShape_) {
    measured_ = block().measure();
    measuredShape_ = now;
  }
  return measured_;
}

void Label::draw(Painter& painter) {
  if (text_.empty()) return;
  // Covers each value that block() passes on; a new one there belongs here or in shape() too.
  const LookHash look(shape(), textColor, int(align), int(valign), outline_, outlineWidth_, shadow_, shadowOffset_);
  painter.text(look, [this] { return block(); });
}

RichText::RichText(Size box) : box_(box) {}

void RichText::push(TextRun run) {
  runs_.push_back(std::move(run));
  changed();
}

void RichText::clear() {
  runs_.clear();
  changed();
}

TextBlock RichText::block() const {
  return {.runs = runs_, .box = box_, .shrink = true, .align = align, .valign = valign};
}

Size RichText::size() const {
  if (measured_ == Size{}) measured_ = block().measure();
  return measured_;
}

void RichText::draw(Painter& painter) {
  LookHash look(box_, int(align), int(valign));
  for (const TextRun& run : runs_) {
    look.add(run.text);
    look.add(run.font);
    look.add(run.size);
    look.add(run.colour);
    look.add(run.bold);
    look.add(run.underlined);
  }
  painter.text(look, [this] { return block(); });
}
