/*
 * Shows a text with "OK" and a cross, for callers that pass a MessageLook and, through the list of
 * screens, for the hub. The two ways out differ: the cross only closes, while "OK" runs agree(),
 * which may open the shop, tell the popup beneath or lead on to a popup of the hub.
 */
#include "core/popups.h"
#include "core/progress/result.h"
#include "core/progress/truck.h"
#include "core/screens.h"
#include "core/tags.h"
#include "core/ui/open_alert.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "hub/services.h"

namespace {

class RZAleartMsgCommon : public Popup {
 public:
  RZAleartMsgCommon(std::string words, const MessageLook& look, int leadsTo = 0)
      : Popup({.name = "", .onBegan = true, .banner = true}), words(std::move(words)), look(look), leadsTo(leadsTo) {}

 private:
  void build() override {
    const Panel frame =
        panel(mainLayer, {568, 310}, {492, 342}, look.upgradeTitle ? Common::CMNGetItemName(glv.upgradeItem) : "Info");
    if (look.lock) picture(mainLayer, "RZ1_UPlock.png", {568, 360}, {.scale = 0.85f});
    // With a lock above it the text moves down and gets a lower box, 85 instead of 122, and the
    // button moves down too.
    text(mainLayer, words, {568, look.lock ? 275 : 345}, 35, {376, look.lock ? 85.0f : 122.0f},
         {.colour = CMNTextColor});
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, look.lock ? 197 : 222}, {234, 75}, "OK", 50),
           [this] { agree(); });
    button(frame.cross, [this] { close(); });
  }

  // The shop comes first; only without a tab is the parent told, and only if it is a popup, since
  // the cast gives null for other nodes. Tab 0 is a real one, so -1 stands for none.
  void agree() {
    if (look.shopTab >= 0)
      screens::open(screens::Shop, {.parent = parent(), .z = 999, .argument = look.shopTab});
    else if (auto* opener = dynamic_cast<Popup*>(parent()))
      opener->acknowledged();
    if (leadsTo)
      hub::openPopup(leadsTo);
    else
      close();
  }

  const OpenAlert open;
  const std::string words;
  const MessageLook look;
  const int leadsTo;  // the hub's popup behind "OK"; 0: none
};

}  // namespace

Popup* openMessage(Node* parent, const std::string& text, int z, const MessageLook& look) {
  return openPopup<RZAleartMsgCommon>(parent, z, screens::Message, text, look);
}

// Opened this way the look is the plain one, without a shop tab, and the call's argument becomes
// leadsTo. Being const, listed is private to its file, so other files can use the same name.
const ListScreen listed{screens::Message, [](const ScreenCall& call) {
                          return openPopup<RZAleartMsgCommon>(call.parent, call.z, screens::Message, call.text,
                                                              MessageLook{}, call.argument);
                        }};
