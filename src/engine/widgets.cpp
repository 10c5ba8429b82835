/*
 * Turns touches into button phases and runs text fields, of which one at a time is edited. A
 * button passes its finger on to the nearest list around it and gives up its press once that list
 * is dragged. A field keeps its words in `text_`; typing, deleting, opening and closing change the
 * state first, then refresh the label through show(), then call the handlers.
 */
#include "engine/widgets.h"

#include <cctype>
#include <utility>

#include "engine/utf8.h"

// ---- buttons

Button::Button(std::string_view picture) : NineSlice(picture) {}

// A button deleted under the finger would otherwise leave its list pressed.
Button::~Button() { letGoOfList(); }

void Button::letGoOfList() {
  if (list_) list_->release(finger_);
  list_ = nullptr;
}

void Button::build() {
  auto* listener = onTouch({});
  listener->began = [this, listener](const Touch& touch) {
    listener->swallow = swallow;
    if (!enabled || !fingerOn(*this, touch.location)) return false;
    pressed_ = true;
    list_ = nullptr;
    for (Node* node = parent(); node && !list_; node = node->parent()) list_ = dynamic_cast<ScrollView*>(node);
    if (list_) list_->press(touch);
    finger_ = touch.id;
    tell(Phase::Began);
    return true;
  };
  listener->moved = [this](const Touch& touch) {
    if (list_) list_->drag(touch);
    // The list has heard of this move first, so dragging() is up to date. Cancelled clears
    // `pressed_`: later moves still reach the list but tell the handler nothing.
    if (pressed_) tell(list_ && list_->dragging() ? Phase::Cancelled : Phase::Moved);
  };
  listener->ended = [this](const Touch& touch) {
    letGoOfList();
    if (pressed_) tell(enabled && fingerOn(*this, touch.location) ? Phase::Ended : Phase::Cancelled);
  };
  listener->cancelled = [this](const Touch&) {
    letGoOfList();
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
    // A touch elsewhere closes the field and, unclaimed, goes on to what lies below.
    if (editing() == this) finish();
    return false;
  };
  listener->ended = [this](const Touch& touch) {
    if (enabled && fingerOn(*this, touch.location)) edit();
  };
}

// Done at each drawing, since public members such as `placeholder` can change without a call.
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
  // A field that was hidden or disabled counts as closed, though `editingBox` may still hold it.
  return box && box->enabled && box->onStage() && box->shown() ? box : nullptr;
}

void EditBox::edit() {
  if (editing() == this) return;
  if (EditBox* other = editing()) other->finish();
  editingBox = this;
  show();
  if (began) began(this);
}

void EditBox::type(std::string_view typed) {
  for (size_t length; !typed.empty(); typed.remove_prefix(length)) {
    // Goes by whole letters, so that `maxLength` counts characters and cuts none apart: "é" is two
    // bytes but one letter.
    length = utf8::firstLetter(typed);
    std::string letter(typed.substr(0, length));
    if (maxLength > 0 && utf8::letters(text_) >= size_t(maxLength)) break;
    if (letter == "\n" && !multiline) continue;
    if (capitaliseWords && (text_.empty() || text_.back() == ' ')) letter[0] = char(std::toupper(uint8_t(letter[0])));
    text_ += letter;
  }
  show();
  if (changed) changed(this, text_);
}

void EditBox::backspace() {
  if (text_.empty()) return;
  while (text_.size() > 1 && utf8::isInside(text_.back())) text_.pop_back();
  // The loop took the later bytes of the letter; this takes its first.
  text_.pop_back();
  show();
  if (changed) changed(this, text_);
}

void EditBox::finish(bool enter) {
  if (editingBox.get() != this) return;
  // Cleared before the handlers run, so a finish() called from `ended` returns at once.
  editingBox = nullptr;
  show();
  // `ended` may delete the field; `returned` is then skipped.
  const Watch<EditBox> still(this);
  if (ended) ended(this);
  if (enter && still && returned) returned(this);
}
