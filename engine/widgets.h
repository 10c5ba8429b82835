#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/label.h"
#include "engine/node.h"
#include "engine/sprite.h"

// A picture that answers touches. Handlers act on Phase::Ended.
class Button : public NineSlice {
 public:
  enum class Phase { Began, Moved, Ended, Cancelled };

  explicit Button(std::string_view picture);
  void build() override;

  std::function<void(Button*, Phase)> touched;
  bool enabled = true;
  bool swallow = true;  // a row in a list lets go, so that the list can be dragged

 private:
  Vec2 began_;
};

// A window on a larger panel. Put the content into `inner()`.
class ScrollView : public Node {
 public:
  enum class Event { ReachedTop, ReachedBottom, ReachedLeft, ReachedRight, Began, Ended, AutoEnded, Moved };

  ScrollView(Size view, bool vertical = true);
  void build() override;
  void update(float seconds) override;

  Node* inner() const { return inner_; }
  void setInnerSize(Size size);  // never smaller than the view; opens at its top left
  Size innerSize() const { return inner_->size(); }
  void setSize(Size view) override;

  // 0 is the top or left end, 100 the bottom or right one.
  void jumpTo(float percent);
  void scrollTo(float percent, float seconds, bool eased = true);
  float percent() const;

  std::function<void(Event)> happened;
  bool vertical, enabled = true, swallow = true, bounce = true;

 private:
  void place(Vec2 at);
  void tell(Event event);
  Vec2 clamped(Vec2 at) const;

  Node* inner_ = nullptr;
  Vec2 speed_;
  bool dragging_ = false;
};

// One field for text. The window's keyboard, a script or the phone types into the one that is being edited.
class EditBox : public Node {
 public:
  EditBox(Size size, std::string_view background);
  void build() override;

  void setText(std::string_view text);
  const std::string& text() const { return text_; }
  void edit();                       // opens it
  void type(std::string_view utf8);  // as from the keyboard
  void backspace();
  void finish(bool enter = false);
  static EditBox* editing();  // null: none

  std::string font = "PaytoneOne-Regular.ttf";
  std::string placeholder;
  float fontSize = 30;
  Color4B textColor, placeholderColor{150, 150, 150};
  int maxLength = 0;  // characters; 0: any
  bool multiline = false, capitaliseWords = false, enabled = true;

  std::function<void(EditBox*)> began, ended, returned;
  std::function<void(EditBox*, const std::string&)> changed;

 private:
  void show();
  std::string text_;
  Label* label_ = nullptr;
};
