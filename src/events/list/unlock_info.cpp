/*
 * Shows the popup for an event that is still locked: its name, the level that opens it and an
 * animated chef. The event's number comes in as the argument of the screen call, and the object at
 * the end lists the popup under its screen tag. Both buttons close it through leave(), which tells
 * them apart by a number.
 */
#include <memory>
#include <utility>

#include "core/analytics.h"
#include "core/events.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/popup.h"
#include "core/ui/text.h"
#include "core/ui/widgets.h"
#include "engine/chance.h"
#include "engine/clip.h"
#include "hub/keys.h"

namespace {

// Tells a beginner at which level an event opens.
class EventUnlockInfoPopup : public Popup {
 public:
  explicit EventUnlockInfoPopup(const ScreenCall& call)
      : Popup({.name = "EventUnlockInfoPopup", .onBegan = true, .tellsHub = true}), event(call.argument) {}

 private:
  void build() override {
    add<CommonCDPanel>(50);
    const Panel frame = panel(mainLayer, {568, 320}, {692, 516}, GetEventName(event));
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 370}, {589, 266});
    picture(mainLayer, "EventUnlockInfoBackIMG.png", {568, 369});
    addChef();
    SC9Sprite* sign = slice(mainLayer, "JQ1_RE_CMNRewardBack2.png", {645, 450}, {210, 92});
    picture(sign, "JQ1_RE_CMNRewardArrow2.png", right(-2), {.rotation = 90});
    text(sign, filledIn("Unlock at level %d", GetEventUnlockLevelNum(event)), mid(-5, 2), 35, {175, 67},
         {.colour = CMNTextColor});
    text(mainLayer, "Beat levels for huge rewards!", {568, 201}, 40, {530, 41}, {.colour = CMNTextColor});
    SC9Sprite* yes = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 124}, {230, 79}, "Yes", 44);
    button(frame.cross, [this] { leave(2); }, {0.1f});
    button(yes, [this] { leave(1); }, {0.1f});
  }

  void addChef() {
    // The slice is not drawn as a picture: it is the stencil of the clipping node, and the chef
    // shows only where it is almost opaque.
    auto window = std::make_unique<SC9Sprite>("JQ1_RE_CMNInnerPart1.png");
    window->setSize({589, 296});
    auto* clip = mainLayer->add<ClippingNode>(0, -1, std::move(window));
    clip->position = {658, 385};
    clip->alphaThreshold = 0.9f;
    // The negative x scale mirrors the figure.
    Skeleton* chef = figure(clip, "Christmas2 PopUp Character", {124, -183}, {.scale = {-0.62f, 0.62f}});
    hideRoundBody(chef);
    chef->setAnimation(1, "Idle", false);
    // Looks ten times a second whether track 1 still has something queued and adds three
    // animations only when it hasn't. Without that test the queue would grow by three at each
    // look. The first of the three is drawn by lot, half and half, so the idling doesn't look like
    // a fixed loop.
    chef->every(0.1f, "idle", [chef](float) {
      if (chef->hasQueued(1)) return;
      for (const char* next : {chance::share() < 0.5f ? "Idle_EB" : "Idle", "Idle", "Idle_EB"})
        chef->addAnimation(1, next, false);
    });
  }

  void leave(int how) {
    // The step is reported only if the popup was opened with this key set; how is 1 for Yes and 2
    // for the cross.
    if (take(key::isEventUnlockAutoOpen)) AddStepForEvent(journey::HarvestAnnounced, how, 2);
    close();
  }

  const int event;
};

const ListPopup<EventUnlockInfoPopup> listed{screens::EventUnlockInfo};

}  // namespace
