/*
 * Shows a fixed popup with a heading and four benefits of being in a team, each an icon with its
 * caption. It reads no records: build lays the rows out from the top down, and the cross closes
 * it.
 */
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/format.h"

namespace {

class FB_TeamBenefit : public Popup {
 public:
  FB_TeamBenefit() : Popup({.name = "TeamBenefit"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {507, 398}, "Benefits of Team", 50);
    slice(frame.box, "JQ1_RE_CMNInnerPart1.png", mid(0, -30), {468, 284});
    text(frame.box, "What are the benefits of team?", bottom(0, 330), 37, {360, 37}, {.colour = CMNTextColor});
    float y = 275;
    int row = 0;
    for (const char* benefit :
         {"Get free Heart", "Get free Coins", "Chat With Team Members", "Earn Rewards During Team Events"}) {
      // The first row gets no line. The others have it 35 above their icon, about halfway to the
      // one before: the second row is at 210, its line at 245, the first icon at 275.
      if (row > 0) picture(frame.box, "FB_Benefit_Line.png", bottom(0, y + 35));
      MSSprite* icon = picture(frame.box, format("FB_Benefit_Icon%d.png", row++), {85, y});
      text(icon, benefit, right(32), 22, {280, 60},
           {.colour = CMNTextColor, .anchor = {0, 0.5f}, .align = Align::Left});
      y -= 65;
    }
    button(frame.cross, [this] { close(); }, {0});
  }
};

const ListPopup<FB_TeamBenefit> listed{screens::TeamBenefits};

}  // namespace
