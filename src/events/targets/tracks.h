#pragma once

#include <array>

#include "core/settings.h"
#include "core/ui/popup.h"
#include "events/kit/prizes.h"

// More prizes for the steps of an event. Those of the steps that are done are paid when the player looks at them, or
// leaves the window.
struct BonusTrack {
  std::vector<Gifts> prizes;  // by step
  Setting<int> paid;          // steps

  Gifts take(int steps) const;  // all that is due for so many
};
bool isBonusDue(const std::vector<BonusTrack>& tracks, int steps);

// A window with three tabs of the same track: with the event's own prizes, and with those of two bonus tracks, if it
// has any.
class TrackPopup : public Popup {
 protected:
  struct Tab {
    const char *name, *icon, *title;
  };
  using Tabs = std::array<Tab, 3>;
  TrackPopup(const Traits& traits, int event, const Tabs& tabs, const std::vector<BonusTrack>& bonus)
      : Popup(traits), event(event), tabs(tabs), bonusTracks(bonus) {}

  void addWindow(Vec2 at, Size size, Vec2 infoAt, Vec2 clockAt);
  void showTab(int tab);
  virtual int stepsDone() const = 0;
  virtual void showTrack() = 0;  // its boxes, of the present tab
  static void report(const std::string& event, const std::string& path);
  void update(float) override;
  bool takesPrize() override;

  const int event;
  int tab = 0;

 private:
  void addTab(int place);
  void payBonus(const BonusTrack& track);

  const Tabs tabs;
  const std::vector<BonusTrack>& bonusTracks;
  Panel frame{};
  MSSprite* glow = nullptr;
  Label* clock = nullptr;
};
