/*
 * Shows a popup of icons that open the game's pages and its live support. The icons come from one
 * table that holds the caption, place and link of each, and build() walks through it to make
 * picture, text and button.
 */
#include "core/links.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/format.h"

namespace {

// The order counts, because build() numbers the pictures by position: the first entry gets
// RE2_STP_SocialIcon1.png, the fifth RE2_STP_SocialIcon5.png. An entry put in between shifts the
// pictures of those after it.
constexpr struct {
  const char* caption;
  Vec2 at;
  Link link;
} pages[] = {{"Facebook", {458, 474}, Link::Facebook},
             {"Instagram", {678, 474}, Link::Instagram},
             {"Youtube", {458, 312}, Link::Youtube},
             {"Twitter", {678, 312}, Link::Twitter},
             {"Live Support", {568, 160}, Link::Support}};

class SocialPopup : public Popup {
 public:
  SocialPopup() : Popup({.name = "", .onBegan = true, .banner = true}) {}

 private:
  void build() override {
    SC9Sprite* box = slice(mainLayer, "JQ1_RE_CMNSC9Box4.png", {568, 320}, {491, 567});
    picture(box, "RE2_STP_Line.png", top(0, -30));
    StringConvertToUpperCase(text(box, "Social", top(0, -30), 32, {110, 32}, {.colour = CMNTextColor}));
    button(picture(mainLayer, "JQ1_RE_CMNClose1.png", {809, 590}), [this] { close(); }, {0.1f, 1.2f});
    int number = 0;
    for (const auto& page : pages) {
      MSSprite* icon = picture(mainLayer, format("RE2_STP_SocialIcon%d.png", ++number), page.at, {.z = 1});
      text(icon, page.caption, bottom(0, -10), 30, {155, 30}, {.colour = CMNTextColor});
      // Capturing by reference is fine after the loop, since page refers to an entry of the static
      // table.
      button(icon, [&page] { openLink(page.link); }, {0.2f, 0.1f});
    }
  }
};

const ListPopup<SocialPopup> listed{screens::SocialSignIn};

}  // namespace
