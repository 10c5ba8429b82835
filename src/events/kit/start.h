#pragma once

#include "core/ui/popup.h"

// The popup that invites to an event, as data.
struct StartPage {
  const char *name, *event = nullptr, *path = nullptr;  // as in Popup::Traits
  int number;                                           // of the event
  Size size;
  Vec2 infoAt = {};  // of the small "i"; {}: there is none
  const char* picture;
  Vec2 pictureAt;
  Size frame{};  // around the picture; else there is none
  const char* words;
  Vec2 wordsAt;
  Size wordsBox;
  Vec2 timerAt;
  const char* go = "Start";
  const char* goIcon = nullptr;  // at the end of the button
};
class StartPopup : public Popup {
 protected:
  explicit StartPopup(const StartPage& page);
  virtual void go() = 0;               // the button
  virtual void decline() { close(); }  // the cross: some events are joined by it, too
  void leave();                        // closes without a report: the player has read it
  void build() override;
  void update(float) override;

  const StartPage page;
  SC9Sprite* goButton = nullptr;

 private:
  Label* clock = nullptr;
};
