/*
 * Tells the player how many keys he has and needs, and sends him to look for more. One class
 * serves two looks, picked by newTruck: a plain picture, or the locked truck with its gift. The
 * list entry opens the plain one and works out the keys itself; openNotEnoughKeys() leaves both to
 * its caller.
 */
#include "core/progress/keys_of_trucks.h"
#include "core/progress/truck.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/clip.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

// What was tapped is still locked: levels behind a gate, or a new truck with its gift.
class RZNotEnoughKeys : public Popup {
 public:
  RZNotEnoughKeys(int truck, int keys, bool newTruck)
      : Popup({.name = "RZNotEnoughKeys", .onBegan = true, .banner = true}),
        truck(truck),
        keys(keys),
        newTruck(newTruck) {}

 private:
  void build() override {
    const Panel frame = newTruck ? panel(mainLayer, {568, 320}, {503, 575}, "NEW TRUCK")
                                 : panel(mainLayer, {568, 320}, {503, 510}, "NOT ENOUGH KEYS");
    if (newTruck)
      addTruck();
    else
      picture(mainLayer, "RZ_NEKCommon.png", {568, 405});

    // The words sit lower when truck and gift take the space above them. The last line follows 50
    // below, at 172 or 218.
    const float y = newTruck ? 222 : 268;
    const std::string count = format("%d/%d", getAllCollectedKeys(), keys);
    // Anchored at its right end, and the count at its left, so the gap between them stays the same
    // however long either is.
    text(mainLayer, "You need", {560, y}, 45, {200, 45},
         {.colour = CMNTextColor, .anchor = {1, 0.5f}, .align = Align::Right});
    text(mainLayer, count, {575, y}, 45, {200, 45},
         {.outline = {0, 81, 23}, .width = 2, .anchor = {0, 0.5f}, .align = Align::Left});
    text(mainLayer, "keys to unlock new levels", {568, y - 50}, 43, {430, 43}, {.colour = CMNTextColor});
    SC9Sprite* find =
        textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, newTruck ? 98 : 138}, {260, 86}, "Find Keys", 65);

    button(frame.cross, [this] { close(); });
    button(find, [this] {
      exit();
      hub::findLevel();
    });
  }

  // The gift is only pictured here: its 30m is a fixed text and not read from a reward, so a
  // different gift needs a change here too.
  void addTruck() {
    MSSprite* back = picture(mainLayer, "WPBackIMG2.png", {568, 437});
    auto* window = back->add<ClippingNode>(0, -1, std::make_unique<MSSprite>("WPBackIMG.png"));
    window->position = back->size().centre();
    window->alphaThreshold = 0.7f;
    picture(window, format("N1_JQ1GTruckCard%d.png", truck), mid());

    MSSprite* gift = picture(mainLayer, "RZ1_NEK2_HeartBox.png", {568, 300});
    picture(gift, "RZ1_NEK2_Heart.png", left(50));
    text(gift, "Open for", mid(-30, 22), 45, {180, 45}, {.colour = CMNTextColor});
    text(gift, "FREE Gift!", mid(-30, -22), 45, {200, 45}, {.colour = {40, 141, 46}});
    MSSprite* time = picture(gift, "RZ1_NEK2_TimePanel.png", right(-70), {.scale = 1.1f});
    text(time, "30m", mid(0, 2), 50, {100, 50}, {.colour = CMNTextColor});
  }

  // Kept because build() needs them after the constructor has returned.
  const int truck, keys;
  const bool newTruck;
};

// The argument is the truck. It only serves to find the number of keys, since the plain look
// doesn't picture it.
const ListScreen listed{screens::NotEnoughKeys, [](const ScreenCall& call) {
                          const int keys = Common::getRequiredKeyToUnlockTruck(call.argument);
                          return openPopup<RZNotEnoughKeys>(call.parent, call.z, call.tag, call.argument, keys, false);
                        }};

}  // namespace

Node* openNotEnoughKeys(Node* parent, int truck, int keys, bool newTruck) {
  return openPopup<RZNotEnoughKeys>(parent, 10000, screens::NotEnoughKeys, truck, keys, newTruck);
}
