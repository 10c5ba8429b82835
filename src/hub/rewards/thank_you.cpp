/*
 * Records a purchase in a text kept for each truck, then shows the player a message about it. The
 * record is written while the popup is being built, so it is there before any button can be
 * tapped. The cross and Ok do the same thing: they close the popup.
 */
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/open_alert.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"

namespace {

const Settings<std::string, int> TotalInAppPurchase{"Truck%d_TotalInAppPurchase"};

// The bridge hands out what was paid for when this popup goes, also when its whole scene does.
class CMNThankYou : public Popup {
 public:
  // `title` of openThankYou() arrives here as the message; the heading itself is fixed.
  CMNThankYou(const std::string& message, const std::string& product)
      : Popup({.name = "CMNThankYou"}), message(message), product(product) {}

 private:
  void build() override {
    const int truck = Common::getReachTruck();
    const auto purchases = TotalInAppPurchase(truck);
    // Appends to what is stored: level 12 and product "shop.pack1" add ",(Lv.12-pack1)". Without a
    // dot, rfind() gives npos, and npos + 1 wraps to 0, so the whole name is kept.
    purchases =
        purchases.get() + format(",(Lv.%d-%s)", getReachLevel(truck), product.substr(product.rfind('.') + 1).c_str());

    const Panel frame = panel(mainLayer, {568, 300}, {595, 380}, "Thank You", 50);
    text(mainLayer, message, {568, 370}, 45, {525, 45}, {.colour = CMNTextColor});
    text(mainLayer, "You can collect your reward now!", {568, 295}, 45, {525, 45}, {.colour = CMNTextColor});
    SC9Sprite* ok = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 185}, {230, 83}, "Ok", 56);
    button(frame.cross, [this] { close(); }, {0.1f});
    button(ok, [this] { close(); }, {0});
  }

  const OpenAlert open;
  const std::string message, product;
};

}  // namespace

Node* openThankYou(Node* parent, const std::string& title, const std::string& product) {
  return openPopup<CMNThankYou>(parent, 1000, screens::Message, title, product);
}
