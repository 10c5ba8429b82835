/*
 * A popup that shows the truck last reached and leads on from there. The static object at the end
 * lists it under its tag, by which it is opened. Its button calls goThere(), which starts the
 * journey if the next truck is unlocked and closes the popup in either case.
 */
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/clip.h"
#include "engine/format.h"

namespace {

// Welcomes the player to the truck that he has opened last.
class NewRestaurant : public Popup {
 public:
  NewRestaurant() : Popup({.name = "NewRestaurant", .onBegan = true}) {}

 private:
  void build() override {
    const int truck = Common::getReachTruck();
    panelWithoutCross(mainLayer, {568, 312}, {505, 570}, "New Restaurant");
    MSSprite* frame = picture(mainLayer, "WPBackIMG.png", {568, 380});
    picture(frame, "WPBackIMG2.png", mid(), {.z = -1});
    // The frame's own picture serves as the stencil, so the truck's picture is cut to its outline.
    auto* window = frame->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("WPBackIMG.png"));
    window->position = frame->size().centre();
    window->alphaThreshold = 0.7f;
    picture(window, format("N1_JQ1GTruckCard%d.png", truck), Vec2{});

    text(mainLayer, "Welcome to your new restaurant:", {568, 200}, 35, {435, 35}, {.colour = CMNTextColor});
    text(mainLayer, Common::getTruckName(truck), {568, 165}, 35, {435, 35}, {.colour = CMNTextColor});
    SC9Sprite* great = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 91}, {260, 90}, "Great", 67);
    button(great, [this] { goThere(); }, {0.3f, 0.3f});
  }

  void goThere() {
    const int next = current.RunningTruck + 1;
    // The parent is handed on before close(), while the popup is still attached to it.
    if (getTruckStatus(next) == 1) Common::navigateToLevelScreenWithDownload(next, parent());
    close();
  }
};

const ListPopup<NewRestaurant> listed{screens::NewTruck};

}  // namespace
