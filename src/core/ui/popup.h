#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "core/screens.h"
#include "core/sound.h"
#include "core/ui/layout.h"

struct Wait {
  float before = 0.2f, after = 0.4f;  // seconds around a button's answer in which no other button reacts
};

// A panel over a dimmed screen. A popup is its layout and the answers of its buttons:
//
//   class FullLives : public Popup {
//    public:
//     FullLives() : Popup({.name = "FullLives", .tellsHub = true}) {}
//    private:
//     void build() override {
//       auto frame = panel(mainLayer, {568, 320}, {652, 480}, "Full Lives", 50);
//       button(frame.cross, [this] { close(); }, {0.1f});
//     }
//   };
//   const ListPopup<FullLives> listed{screens::FullLives};
//
// openPopup<FullLives>(parent, z, tag) opens what has no tag of its own; more arguments go to the constructor. A popup
// has its parent when it builds; entering follows by itself.
class Popup : public Layer {
 public:
  ~Popup() override;

  // Leaves with its animation, and saves what is due. Reports it and tells the hub where the traits say so. But nobody
  // leaves a prize behind: while one is paid out, it stays.
  virtual void close();
  virtual void received() {}           // a gift or cart opened from here has paid out
  virtual void acknowledged() {}       // a message opened from here was answered with "OK"
  virtual void back();                 // the back key; closes
  virtual Node* hinted(int identity);  // a tutorial points at this button: brings it into view; null: not one of these
  virtual bool takesBackKey() { return false; }  // on the hub: true when it waits, or closed something of its own

  bool isCovered() const;  // by another popup, which was opened from here

  // Buttons are tried in the order in which they are named here. Hidden ones, those that run an action (unless it is an
  // endless one) don't react. While a tour waits for one button, by its identity `hint`, no other does.
  void button(Node* node, std::function<void()> answer, Wait wait = {}, int hint = -1);
  // A button in a list instead. It goes with its row.
  void button(Button* row, std::function<void()> answer, Wait wait = {}, int hint = -1);

  static void open(std::unique_ptr<Popup> popup, Node* parent, int z, int tag);

 protected:
  struct Traits {
    const char* name;             // of the class, sent as the screen view; "": none
    const char* event = nullptr;  // "EV_FoodRush_PA": reported with _Open and _Close
    const char* path = nullptr;   // "Events:FoodRush:PA": the long names of the same
    bool onBegan = false;         // buttons answer when the touch begins, else when it ends
    bool backKey = false;         // listens to it, from 1 s after opening
    bool banner = false;          // shows the banner advertisement
    bool tellsHub = false;        // the hub's panel goes on to its next popup
    float tick = 0;               // seconds between two calls of `update`; 0: never
    const char* backdrop = "Sc9_Complete_PopupBg.png";
    int (*tapSound)() = ButtonSound;
  };
  explicit Popup(const Traits& traits);

  void build() override = 0;
  virtual float enter();  // the seconds it takes
  virtual void exit();
  void holdBackKey(float seconds);                            // it does nothing meanwhile
  virtual void tapped(Vec2) {}                                // a tap that no button took, in the popup's space
  virtual bool listens() const { return mainLayer->idle(); }  // to taps, just now
  virtual bool takesPrize() { return false; }                 // pays out what waits here; false: nothing does

  void press(Node* node, std::function<void()> answer, Wait wait = {});  // what a tap does: squash, sound, answer

  const Traits traits;
  SC9Sprite* background = nullptr;
  Layer* mainLayer = nullptr;  // holds all that is seen; while it runs any action, taps are ignored

 private:
  struct Answer {
    Watch<Node> node;
    std::function<void()> answer;
    Wait wait;
    int hint;
  };
  bool onTouchesBegan(const Touch& touch) override;
  void onTouchesEnded(const Touch& touch) override;
  void start();
  void answerTo(const Touch& touch);

  std::vector<Answer> answers;
  bool closing = false;
};

template <class T, class... Args>
T* openPopup(Node* parent, int z, int tag, Args&&... args) {
  auto popup = std::make_unique<T>(std::forward<Args>(args)...);
  T* opened = popup.get();
  Popup::open(std::move(popup), parent, z, tag);
  return opened;
}

// Its tag opens it, from everywhere. At the end of the popup's own file:
//
//   const ListPopup<FullLives> listed{screens::FullLives};
//
// A constructor that takes a ScreenCall learns the argument and the text, too.
template <class T>
struct ListPopup : ListScreen {
  explicit ListPopup(int tag) : ListScreen(tag, open) {}

 private:
  static Node* open(const ScreenCall& call) {
    if constexpr (std::constructible_from<T, const ScreenCall&>)
      return openPopup<T>(call.parent, call.z, call.tag, call);
    else
      return openPopup<T>(call.parent, call.z, call.tag);
  }
};

// ---- coming and going, for screens that are no Popup. All give the seconds the animation takes.
float NEW_popupEnter(Node* box, Node* background);
float NEW_popupExit(Node* box, Node* background, Node* popup);  // box and background may be null
void RZPopupExit(Node* background, Node* popup);                // slides down
void JQ1PopupExitWithEffect(Node* background, Node* box, Node* popup, bool big, bool removes);
float RemovePopupOnKeyback(Node* popup);  // 0: nothing to close there
