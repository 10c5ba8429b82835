/*
 * Shows the opening popup of the card collection, a picture with a few words. The Continue button
 * and takesPrize() both lead through goOn() to the album, while the cross closes the popup without
 * it.
 */
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "events/cards/collection.h"
#include "hub/services.h"

namespace {

class CCEvent_StartPopup : public Popup {
 public:
  CCEvent_StartPopup()
      : Popup({.name = "CCEvent_StartPopup",
               .event = "EV_CardColl_Start",
               .path = "Events:CardColl:Start",
               .tellsHub = true}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 316}, {550, 600}, "Collection");
    picture(mainLayer, "CCE_StartIMG.png", {568, 393});
    const std::string words = MultiLanguage("Collection is here!") + " \n " +
                              MultiLanguage("Collect cards to complete sets for amazing rewards!");
    text(mainLayer, words, {568, 175}, 32, {445, 105}, {.colour = CMNTextColor});
    SC9Sprite* go = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 75}, {255, 80}, "Continue", 54);
    button(frame.cross, [this] { close(); });
    button(go, [] { goOn(); });
    moveInAppRope(this, {60, 0}, 0);
  }

  bool takesPrize() override {  // in the album
    // False means that no set was waiting and goOn() was not called.
    if (!waitingSet()) return false;
    goOn();
    return true;
  }

  static void goOn() {
    // Leaving by the cross skips this line, so the flag then stays as it was.
    key::CCEventStarted = true;
    hub::openPopup(screens::CardAlbum);  // which closes this one
  }
};

const ListPopup<CCEvent_StartPopup> listed{screens::CardsStart};

}  // namespace
