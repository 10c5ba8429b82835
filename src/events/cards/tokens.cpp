/*
 * Builds a popup that explains how duplicate cards turn into tokens, and tokens into a wild card.
 * It is a fixed picture but for the bar near the top, which shows the stored token count.
 * openTokens() opens it on the album.
 */
#include "events/cards/album.h"
#include "events/cards/drawing.h"

namespace {

// Where tokens come from, and how many the next wild card still wants.
class CCEvent_WildCardToken : public Popup {
 public:
  CCEvent_WildCardToken() : Popup({.name = "CCEvent_WildCardToken"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 317}, {550, 550}, "Wild Card Token");
    MSSprite* back = picture(mainLayer, "CCE_PA_TockenProgressPopup.png", {568, 481});
    // The one live figure in the popup: the stored count, set against the size of a full bar.
    addTokenBar(back, mid(), key::TokenCount, fullTokenBar);
    picture(back, "CCE_PA_TockenProgressIcon.png", left(43, -1));
    picture(back, "CCE_PA_WildCardBTNIcon.png", left(357));
    text(mainLayer, "Collect Tokens to win the Wild Card! Duplicate cards will be converted to Tokens!", {568, 383}, 29,
         {480, 105}, {.colour = CMNTextColor, .spacing = -3});

    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 200}, {472, 250});
    addCard(mainLayer, {1, 1}, {433, 217}, {.scale = 0.4f});
    text(mainLayer, "Duplicate Card", {433, 121}, 32, {164, 32}, {.colour = CMNTextColor});
    MSSprite* copies = picture(mainLayer, "CCE_PA_NewTag.png", {487, 165});
    text(copies, "+1", mid(0, 3), 40, {45, 40}, {.outline = {157, 0, 0}, .width = 1});
    picture(mainLayer, "CMNEvent_HintArraw0.png", {590, 239}, {.rotation = 44});
    MSSprite* token = picture(mainLayer, "CCE_PA_TokenBigIcon.png", {719, 240});
    // A literal, like the +1 above. It is not tied to any constant here, so a change of the rate
    // has to be made in this text as well.
    text(token, "+15", bottom(9, -6), 55, {90, 55}, {.outline = {62, 0, 147}, .width = 1});
    text(mainLayer, "Wild card Token", {719, 110}, 26, {164, 54}, {.colour = CMNTextColor, .spacing = -3});
    button(frame.cross, [this] { close(); });
  }
};

}  // namespace

void openTokens(CCEvent_PAPopup& album) { openPopup<CCEvent_WildCardToken>(&album, 100, -1); }
