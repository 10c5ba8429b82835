/*
 * Shows a panel that explains the four boosters, grown out of a given point. build() lays out the
 * panel and its rows at scale 0 and starts the rows' delayed unfolding, enter() grows the panel
 * itself, and a tap outside it closes the popup and tells the caller.
 */
#include "play/level/description.h"

#include <utility>

#include "core/goods/boosters.h"
#include "core/ui/popup.h"

namespace {

class BoosterDescription : public Popup {
 public:
  BoosterDescription(Vec2 at, const char* instaCook, std::function<void()> closed)
      : Popup({.name = ""}), at(at), instaCook(instaCook), closed(std::move(closed)) {}

 private:
  void build() override {
    // The anchor lies near the right edge, so the panel spreads mostly to the left of `at`.
    panel = picture(mainLayer, "NewLStart_BoostDescPopup.png", at, {.anchor = {0.98f, 0.38f}, .scale = 0});
    panel->ignoreAnchor = true;
    text(panel, "Booster Description", {0, 372, 0.5f}, 45, {380, 50}, {.colour = CMNTextColor});

    struct Row {
      int id;
      const char *title, *words;
    };
    const Row rows[] = {{booster::DoubleCoin, "Coin Doubler", "Double the coins you earned for one level"},
                        {booster::NoBurn, "No Burn", "Food will not get burn"},
                        {booster::InstaCook, instaCook, "Instantly Cook food"},
                        {booster::AutoServe, "Auto Serve", "Automatic Serve food to customer"}};
    float y = 296, delay = 0.15f;
    // The rows start flat and unfold one after another, at 0.15, 0.2, 0.25 and 0.3 seconds, each
    // 81 below the last.
    for (const Row& each : rows) {
      MSSprite* row = picture(panel, "NewLStart_BoostDescPanel.png", {252, y}, {.scale = {1, 0}});
      picture(row, getBoosterIMGBig(each.id, false), left(45, 1), {.scale = 0.67f});
      text(row, each.title, {103, 57}, 35, {185, 40},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
      text(row, each.words, {103, 28}, 25, {380, 25},
           {.colour = {175, 110, 89}, .anchor = {0, 0.5f}, .align = Align::Left});
      row->run(sequence(wait(delay), scaleTo(0.1f, 1)));
      y -= 81;
      delay += 0.05f;
    }
  }

  float enter() override {
    constexpr float seconds = 0.3f;
    background->run(fadeTo(seconds, 255));
    panel->run(backOut(scaleTo(seconds, 1)));
    mainLayer->run(wait(seconds));
    return seconds;
  }

  void tapped(Vec2 point) override {
    if (!isTapped(this, panel, point)) close();
  }

  void exit() override {
    Popup::exit();
    // The callback is optional, and calling an empty std::function would throw.
    if (closed) closed();
  }

  const Vec2 at;
  // Only the pointer is kept, so the text must outlive the constructor call until build() has used
  // it.
  const char* const instaCook;
  const std::function<void()> closed;
  MSSprite* panel = nullptr;
};

}  // namespace

Node* openBoosterDescription(Node* screen, Vec2 at, const char* instaCook, std::function<void()> closed) {
  return openPopup<BoosterDescription>(screen, 1001, -1, at, instaCook, std::move(closed));
}
