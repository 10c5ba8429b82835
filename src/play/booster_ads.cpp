/*
 * Shows a popup once, with four animated booster pictures, and then once a hint on its button.
 * revealBoosterAd keeps the first of these to one time through key::AdPlayHint(0), explain the
 * second through key::AdPlayHint(1). Control runs from build through enter to explain, which needs
 * the button that build has stored in great.
 */
#include "core/goods/economy.h"
#include "core/tags.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "play/keys.h"
#include "play/kitchen.h"
#include "play/level/services.h"
#include "play/popups.h"

// Reveals that after a lost level a video brings a free booster. The sign for it comes into view when this closes.

namespace {

class RZCongratsPopup : public Popup {
 public:
  RZCongratsPopup() : Popup({.name = "", .onBegan = true}) {}

 private:
  void build() override {
    panelWithoutCross(mainLayer, {568, 320}, {492, 464}, "Congratulation");
    text(mainLayer, "Revealed Booster Ads", {568, 465}, 50, {455, 50}, {.colour = CMNTextColor});
    text(mainLayer, "Now watch ad and get random special value booster after a lost level", {568, 380}, 35, {411, 100},
         {.colour = CMNTextColor});
    buildSlots();
    great = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 148}, {237, 75}, "Great", 40);
    button(great, [this] { close(); }, {0.4f, 0.1f});
  }

  void close() override {
    // Comes before remove, while the popup still has its parent.
    dropAdRope(parent());
    remove();
  }

  void buildSlots() {
    struct Slot {
      MSSprite *icon, *overlay;
    } slots[4];
    // The backs stand 113 apart, at 398, 511, 624 and 737, which centres the row on the panel.
    for (int i = 0; i < 4; ++i) {
      Node* back = picture(mainLayer, "StartScreen_BoosterBack1.png", {398 + 113 * i, 255});
      slots[i] = {picture(back, format("RE2_LSBoostIcon%d.png", i + 1), mid()),
                  picture(back, format("RE2_LSBoostIcon%d_1.png", i + 1), mid())};
    }
    const auto [burn, flame] = slots[0];
    burn->position.y -= 10;
    flame->position.y += 5;
    flame->run(forever(animate(makeAnimation("RE2_LSBoostIcon1_1_%d.png", 1, 16, 0.1f))));

    const auto [pan, food] = slots[1];
    pan->run(forever(sequence(rotateBy(1.2f, 360), wait(2))));
    // Up 0.15, three swings of 0.3 and down 0.15 make 1.2 seconds, the time of the pan's turn.
    // With the same wait of 2 both loops stay in step.
    food->run(forever(sequence(moveBy(0.15f, {0, 10}), repeat(3, sequence(rotateTo(0.15f, -5), rotateTo(0.15f, 5))),
                               together(rotateTo(0.1f, 0), moveBy(0.15f, {0, -10})), wait(2))));

    const auto [coins, coin] = slots[2];
    coins->position.x -= 8;
    coin->ignoreAnchor = true;
    coin->anchor = {0.6f, 0.55f};
    coin->position = {0, 10};
    coin->run(forever(sequence(rotateBy(0.8f, 360), wait(2))));

    const auto [hand, ring] = slots[3];
    ring->opacity = 0;
    ring->rotation = 26;
    ring->scale = {0.65f, 1.05f};
    ring->position += Vec2{-5, 2};
    // The ring itself is invisible and lends its tilt and squeeze to this copy. As the copy turns
    // inside it, the outline stays a slanted oval.
    picture(ring, ring->pictureName(), mid())->run(forever(rotateBy(1.5f, 360)));
  }

  float enter() override {
    const float seconds = Popup::enter();
    // The hint takes the button's place on the screen, so it waits until the popup has finished
    // entering.
    mainLayer->run(sequence(wait(seconds + 0.1f), call([this] { explain(); })));
    return seconds;
  }

  void explain() {
    const Setting<int> shown = key::AdPlayHint(1);
    if (!isSettingHintEnable() || hints.isHintAvailable || shown >= 1) return;
    // Set before the hint opens, so it counts as shown however it ends.
    shown = 1;
    add<Walkthrough>(10000, screens::HintLayer)
        ->ShowHint({.at = great->worldPosition(), .hole = {1, 0.5f}, .bubble = false});
  }

  SC9Sprite* great = nullptr;
};

}  // namespace

bool revealBoosterAd(Node* levelStart) {
  const Setting<int> revealed = key::AdPlayHint(0);
  if (revealed >= 1) return false;
  // Noted before the popup opens: later calls return false, and the caller learns from true that
  // it has just opened.
  revealed = 1;
  openPopup<RZCongratsPopup>(levelStart, 1000, -1);
  return true;
}
