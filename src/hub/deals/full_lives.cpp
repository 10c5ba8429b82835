/*
 * Tells the player that the lives are full and invites them to play. The two ways out differ and
 * must not be swapped: the cross calls exit(), the start button close().
 */
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

class FullLives : public Popup {
 public:
  FullLives() : Popup({.name = "FullLives", .tellsHub = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {652, 480}, "Full Lives", 50);
    picture(mainLayer, "FullLives_BackIMG.png", {568, 345});
    text(mainLayer, "Your life is full Keep on Playing!", {568, 461}, 33, {500, 33},
         {.outline = {0, 0, 0}, .width = 1});
    picture(mainLayer, "FullLives_Base.png", {588, 263});
    picture(mainLayer, "FullLives_Glow.png", {568, 325});
    // With endless lives a count means nothing, so another heart is shown and the number left out.
    // Otherwise the number is the one at opening; it isn't updated later.
    const bool endless = infiniteLivesSlot();
    MSSprite* heart = picture(mainLayer, endless ? "RD_Alert_FullLives2.png" : "RD_Alert_FullLives1.png", {568, 368},
                              {.scale = 0.92f});
    if (!endless)
      text(heart, format("%d", getHearts()), mid(0, 4), 85, {85, 85}, {.outline = {167, 0, 45}, .width = 2});
    button(frame.cross, [this] { exit(); }, {0.1f});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 150}, {260, 87}, "Start", 55), [this] { close(); },
           {0});  // the hub goes on to the next level
    moveInAppRope(this, {100, 0}, 0);
  }
};

const ListPopup<FullLives> listed{screens::FullLives};

}  // namespace
