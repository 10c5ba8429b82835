/*
 * Builds a popup that shows the number of levels won in a row above a Facebook button. The streak
 * is read once, while the popup is built, so the number doesn't follow later changes. Pressing the
 * button hands over to the host's FBrequest() and leaves the popup open.
 */
#include "bridge/host.h"
#include "core/progress/streak.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "engine/format.h"

namespace {

// Boasts of the levels won in a row.
class ShareToFacebook : public Popup {
 public:
  ShareToFacebook()
      : Popup({.name = "ShareToFacebook",
               .event = "EV_ShareFacebook",
               .path = "Events:ShareFacebook:ShareFacebook",
               .onBegan = true}) {}

 private:
  void build() override {
    picture(mainLayer, "STF_BG.png", {568, 320});
    SC9Sprite* share = textButton(mainLayer, "JQ1_RE_CMNBtn8.png", {906, 57}, {407, 85}, "Share To Facebook", 46, 2);
    // textButton() has made the caption already, so it is looked up, moved off centre and given a
    // box 280 wide to leave room for the icon at the left.
    auto* words = share->child<Label>("Label");
    words->position = mid(18, 5).on(*share);
    words->setBox({280, 45});
    picture(share, "FBCP_F.png", left(42));

    const auto boast = [this](const std::string& line, Vec2 at, int size, Size box) {
      return text(mainLayer, line, at, size, box, {.colour = {255, 241, 82}, .outline = {189, 76, 0}, .width = 2});
    };
    Label* count = boast(format("%d", GETLevelWinStreakCount()), {110, 80}, 65, {215, 110});
    // Held by its right edge, so that more digits grow to the left, away from the words beside
    // them.
    count->anchor = {1, 0.5f};
    count->align = Align::Right;
    boast("Win streak", {227, 75}, 40, {220, 55})->rotation = -1;
    boast("Non-stop beating levels!", {257, 30}, 35, {490, 35})->rotation = -1;

    button(closeCross(mainLayer), [this] { close(); }, {0.1f, 1.2f});
    button(share, [] { demoClass::FBrequest(); }, {0, 1.2f});
  }
};

const ListPopup<ShareToFacebook> listed{screens::Share};

}  // namespace
