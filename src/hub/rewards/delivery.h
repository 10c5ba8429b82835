#pragma once

#include "core/goods/rewards.h"
#include "core/settings.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"

// Shows goods that have just become the player's: they are credited when it opens, but minutes begin only when he takes
// them. They come to lie before him, fly to their counters one after the other, and the popup goes; a popup on which it
// lies is told by received().
class Delivery : public Popup {
 public:
  ~Delivery() override;
  void close() override;

 protected:
  // The back key waits while `running` is set.
  Delivery(const Traits& traits, const Setting<bool>& running, Gifts goods);
  void build() override;
  float enter() override;
  virtual void leave();  // the counters and the cook go; half a second later all of it

  void enterCook(float after);
  void deliver();
  void holdBack(int times = 1);  // the counters show coins and diamonds only when they arrive

  static constexpr size_t most = 12;  // places; what is beyond them is credited without a picture
  struct Item {
    int code;
    MSSprite* picture;
    Label* amount;
  };
  virtual void takeOff(size_t index) = 0;
  std::vector<Item> items;

  const Gifts goods;
  CommonCDPanel* counters = nullptr;
  const char* landing = "level complete coin add new.mp3";  // the sound of a booster

 private:
  void fly(size_t index, float after);
  void land(int code);
  void clap();

  const Setting<bool>& running;
  Skeleton* cook = nullptr;
};
