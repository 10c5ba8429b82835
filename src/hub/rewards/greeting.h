#pragma once

#include "core/goods/rewards.h"
#include "core/settings.h"
#include "core/ui/popup.h"

// Greets the player with a gift: first a wrapped box on a panel, then the box itself.
class Greeting : public Popup {
 protected:
  explicit Greeting(const char* name) : Popup({.name = name, .tellsHub = true}) {}
  Panel lay(const std::string& title, const std::string& words, Size box, int fontSize, bool cross = true);
  void present(const Setting<bool>& due, const Gifts& gifts, const std::string& event);  // only while it is due

 private:
  void received() override;
};
