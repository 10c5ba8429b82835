#pragma once

#include "core/ui/sprites.h"

class Label;

// One of the player's settings as a switch: it shows the saved state, and flip() changes both.
class SettingSwitch : public MSSprite {
 public:
  enum Kind { Sound, Music, Notifications, Hints };

  explicit SettingSwitch(Kind kind) : kind(kind) {}
  void build() override;
  bool on() const;
  void flip();

 private:
  void refresh();

  const Kind kind;
  MSSprite *knob = nullptr, *icon = nullptr;
  Label* word = nullptr;
};
