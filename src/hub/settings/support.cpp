/*
 * Shows a popup that invites the player to the support chat. The Join button and the written
 * address both open Link::Support, and neither closes the popup.
 */
#include "bridge/host.h"
#include "core/links.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"

namespace {

class SupportScreen : public Popup {
 public:
  SupportScreen() : Popup({.name = "", .banner = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {647, 506}, "Support", 50);
    button(frame.cross, [this] { close(); });
    SC9Sprite* message = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 370}, {596, 253});
    text(message,
         "Hey! Now You Can Communicate With Us Directly By Joining Our Chat Group. Where You Can Give Your Ideas And "
         "Suggestions To Improve The Game. Let's Create The Best Game Together!",
         mid(), 40, {566, 223}, {.colour = CMNTextColor});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 135}, {237, 84}, "Join", 55), [] {
      // Only Join reports the press; a tap on the address opens the same link without this event.
      demoClass::sendTruckDataStar("RZ_Support_Clicked", 0);
      openLink(Link::Support);
    });
    // The label itself is the button. Its words and its target both come from Link::Support, so a
    // changed link needs no change here.
    button(text(mainLayer, shownAddress(Link::Support), {568, 215}, 40, {560, 40}, {.colour = {28, 148, 0}}),
           [] { openLink(Link::Support); }, {0.2f, 1});
  }
};

const ListPopup<SupportScreen> listed{screens::Support};

}  // namespace
