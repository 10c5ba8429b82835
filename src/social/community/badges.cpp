/*
 * Shows a popup with a scrolling grid of 42 team badges and hands the picked number to a callback.
 * A tap on a badge only moves the tick. The number goes out when "Ok" is pressed, and the cross
 * closes the popup without calling back.
 */
#include <functional>
#include <utility>

#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/log.h"
#include "social/community/pages.h"

namespace {

class FB_BadgeSelection : public Popup {
 public:
  FB_BadgeSelection(int badge, std::function<void(int)> chosen)
      : Popup({.name = "FB_BadgeSelection"}), badge(badge), chosen(std::move(chosen)) {}

 private:
  void build() override {
    constexpr Size view{605, 350};
    constexpr Vec2 middle{567, 338};
    const Panel frame = panel(mainLayer, {568, 320}, {650, 520}, "Team Badge", 50);
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", middle, {608, 355});
    auto* grid = mainLayer->add<ScrollView>(0, -1, view);
    grid->position = middle - view.centre();
    grid->setInnerSize({view.width, 763});
    // Made before the loop, because select() moves it as soon as the loop reaches the current
    // badge.
    tick = picture(grid->inner(), "FB_BS_RightMark.png", parked, {.z = 1});
    constexpr int count = 42, columns = 6;
    for (int i = 0; i < count; ++i) {
      // Integer division gives the row, the remainder the column: badge 8 is in column 2 of row 1,
      // at x = 57 + 196 = 253 and y = 703 - 108 = 595.
      const Vec2 at{57 + 98 * float(i % columns), 703 - 108 * float(i / columns)};
      Button* each = pushButton(grid->inner(), format("FB_TeamBadge%d.png", i), at, {}, {}, {.scale = 0.6f});
      button(each, [=, this] { select(i, at); }, {0, 0});
      if (i == badge) select(i, at);
    }
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 116}, {220, 75}, "Ok", 55), [this] {
      chosen(badge);
      close();
    });
    button(frame.cross, [this] { close(); }, {0.1f});
  }

  void select(int which, Vec2 at) {
    badge = which;
    tick->position = at + Vec2{10, -25};
  }

  int badge;
  const std::function<void(int)> chosen;
  MSSprite* tick = nullptr;
};

}  // namespace

void pickBadge(Popup& popup, int badge, std::function<void(int)> chosen) {
  openPopup<FB_BadgeSelection>(&popup, 100, -1, badge, std::move(chosen));
}
