#include "engine/widgets.h"

#include <cctype>
#include <utility>

// ---- buttons

Button::Button(std::string_view picture) : NineSlice(picture) {}

void Button::build() {
  auto* listener = onTouch({});
  listener->began = [this, listener](const Touch& touch) {
    listener->swallow = swallow;
    if (!enabled || !fingerOn(*this, touch.location)) return false;
    pressed_ = true;
    list_ = nullptr;
    for (Node* node = parent(); node && !list_; node = node->parent()) list_ = dynamic_cast<ScrollView*>(node);
    if (list_) list_->press(touch);
    tell(Phase::Began);
    return true;
  };
  listener->moved = [this](const Touch& touch) {
    if (list_) list_->drag(touch);
    if (pressed_) tell(list_ && list_->dragging() ? Phase::Cancelled : Phase::Moved);
  };
  listener->ended = [this](const Touch& touch) {
    if (list_) list_->release(touch);
    if (pressed_) tell(enabled && fingerOn(*this, touch.location) ? Phase::Ended : Phase::Cancelled);
  };
  listener->cancelled = [this](const Touch& touch) {
    if (list_) list_->release(touch);
    if (pressed_) tell(Phase::Cancelled);
  };
}

void Button::tell(Phase phase) {
  pressed_ = phase == Phase::Began || phase == Phase::Moved;
  if (touched) touched(this, phase);
}

// ---- text fields

namespace {

Watch<EditBox> editingBox;

size_t characters(std::string_view utf8) {
  size_t count = 0;
  for (const char c : utf8) count += (c & 0xC0) != 0x80;
  return count;
}

void dropLast(std::string& utf8) {
  while (!utf8.empty() && (utf8.back() & 0xC0) == 0x80) utf8.pop_back();
  if (!utf8.empty()) utf8.pop_back();
}

}  // namespace

EditBox::EditBox(Size size, std::string_view background) : background_(background) { setSize(size); }

void EditBox::build() {
  if (!background_.empty()) {
    auto* back = add<NineSlice>(0, -1, background_);
    back->setSize(size());
    back->position = size().centre();
  }
  label_ = add<Label>(1, -1, "", font, fontSize);
  label_->align = Align::Left;
  auto* listener = onTouch({});
  listener->began = [this](const Touch& touch) {
    if (enabled && fingerOn(*this, touch.location)) return true;
    if (editing() == this) finish();
    return false;
  };
  listener->ended = [this](const Touch& touch) {
    if (enabled && fingerOn(*this, touch.location)) edit();
  };
}

void EditBox::draw(Painter&) { show(); }

void EditBox::show() {
  if (!label_) return;
  constexpr float edge = 6;  // between its frame and the words
  const bool active = editing() == this, empty = text_.empty() && !active;
  label_->setFont(font, fontSize);
  label_->setBox({width() - 2 * edge, height() - (multiline ? 2 * edge : 0)});
  label_->position = size().centre();
  label_->valign = multiline ? VAlign::Top : VAlign::Centre;
  label_->textColor = empty ? placeholderColor : textColor;
  label_->setText(empty ? placeholder : active ? text_ + "|" : text_);
}

void EditBox::setText(std::string_view text) {
  text_ = text;
  show();
}

EditBox* EditBox::editing() {
  EditBox* box = editingBox.get();
  return box && box->enabled && box->onStage() && box->shown() ? box : nullptr;
}

void EditBox::edit() {
  if (editing() == this) return;
  if (EditBox* other = editing()) other->finish();
  editingBox = this;
  show();
  if (began) began(this);
}

void EditBox::type(std::string_view utf8) {
  for (size_t i = 0; i < utf8.size();) {
    size_t end = i + 1;
    while (end < utf8.size() && (utf8[end] & 0xC0) == 0x80) ++end;
    std::string sign(utf8.substr(i, end - i));
    i = end;
    if (maxLength > 0 && characters(text_) >= size_t(maxLength)) break;
    if (sign == "\n" && !multiline) continue;
    if (capitaliseWords && (text_.empty() || text_.back() == ' ')) sign[0] = char(std::toupper(uint8_t(sign[0])));
    text_ += sign;
  }
  show();
  if (changed) changed(this, text_);
}

void EditBox::backspace() {
  if (text_.empty()) return;
  dropLast(text_);
  show();
  if (changed) changed(this, text_);
}

void EditBox::finish(bool enter) {
  if (editingBox.get() != this) return;
  editingBox = nullptr;
  show();
  const Watch<EditBox> still(this);
  if (ended) ended(this);
  if (enter && still && returned) returned(this);
}
