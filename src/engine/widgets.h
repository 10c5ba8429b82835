#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "engine/clip.h"
#include "engine/label.h"
#include "engine/node.h"
#include "engine/sprite.h"

class ScrollView;

// A finger there touches the node, and the player sees it: neither hidden nor scrolled out of a list.
bool fingerOn(const Node& node, Vec2 finger);

// A picture that answers touches. Handlers act on Phase::Ended, which comes only if the finger is still on it.
// In a list, a finger that begins to drag the list cancels the button.
class Button : public NineSlice {
 public:
  enum class Phase { Began, Moved, Ended, Cancelled };

  explicit Button(std::string_view picture);
  ~Button() override;
  void build() override;

  std::function<void(Button*, Phase)> touched;
  bool enabled = true;
  bool swallow = true;  // keeps the touch from what lies below; its list hears it all the same

 private:
  void tell(Phase phase);
  void letGoOfList();

  Watch<ScrollView> list_;  // while a finger is on both
  int finger_ = 0;
  bool pressed_ = false;
};

// A window on a larger panel, of which nothing shows outside. Put the content into `inner()`. It stands with its lower
// left corner at its position.
class ScrollView : public ClippingNode {
 public:
  enum class Event { ReachedTop, ReachedBottom, ReachedLeft, ReachedRight, Began, Ended, AutoEnded, Moved };

  explicit ScrollView(Size view, bool vertical = true);
  void build() override;
  void update(float seconds) override;

  Node* inner() const { return inner_; }
  void setInnerSize(Size size);  // never smaller than the view; opens at its top left
  Size innerSize() const { return inner_->size(); }
  void setSize(Size view) override;

  // 0 is the top or left end, 100 the bottom or right one.
  void jumpTo(float percent);
  void scrollTo(float percent, float seconds, bool eased = true);
  void show(const Node& row, float seconds = 0);  // brings what lies in `inner()` to the middle
  float percent() const;

  std::function<void(Event)> happened;
  bool vertical, enabled = true, swallow = true, bounce = true;

  // A finger on the list or on a button in it; hearing of the same touch twice does no harm.
  void press(const Touch& touch);
  void drag(const Touch& touch);
  void release(int finger);
  bool dragging() const { return dragging_; }
  bool touched() const { return finger_.has_value(); }  // leave the buttons in it alone meanwhile

 private:
  struct Glide {
    Vec2 from, to;
    float seconds = 0, elapsed = 0;
    bool eased = true;
  };

  void place(Vec2 at);
  void glide(Vec2 to, float seconds, bool eased);
  void tell(Event event);
  Vec2 farthest() const;
  Vec2 clamped(Vec2 at) const;
  Vec2 at(float percent) const;

  Node* inner_ = nullptr;
  Glide glide_;
  Vec2 grabbed_, last_, speed_;
  std::optional<int> finger_;
  bool dragging_ = false;
};

// One field for text. The window's keyboard, a script or the phone types into the one that is being edited.
class EditBox : public Node {
 public:
  explicit EditBox(Size size, std::string_view background = {});
  void build() override;
  void draw(Painter&) override;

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
  std::string background_, text_;
  Label* label_ = nullptr;
};
