/*
 * Builds the popup that asks for a yes or no before somebody is blocked, and lists it under
 * screens::BlockPlayer. The question is put together from three pieces of text, so that the name
 * can have a colour of its own. The cross and "No" both close the popup.
 */
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/widgets.h"
#include "hub/services.h"
#include "social/services.h"

namespace {

// Asks before somebody is blocked. What that means for the two players isn't decided yet: "Yes" changes nothing.
class FB_UserBlockCnfrm : public Popup {
 public:
  FB_UserBlockCnfrm() : Popup({.name = "FB_UserBlockCnfrm"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 320}, {510, 340}, "Block");
    auto* question = mainLayer->add<RichText>(0, -1, Size{430, 90});
    question->position = {568, 349};
    question->align = Align::Centre;
    question->push({MultiLanguage("Are You Sure You Want To Block"), HouseFont, 33, {149, 67, 33}});
    question->push({" " + getPlayerName(), HouseFont, 33, {235, 48, 49}});
    // A piece of its own, to go back to the colour of the question after the name.
    question->push({"?", HouseFont, 33, {149, 67, 33}});
    SC9Sprite* yes = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {451, 219}, {225, 82}, "Yes", 50);
    SC9Sprite* no = textButton(mainLayer, "NewSc9Pop_RedBTN.png", {685, 219}, {225, 82}, "No", 50, 5);
    button(frame.cross, [this] { close(); }, {0.1f});
    button(yes, [] { connected(); }, {0, 0.3f});
    button(no, [this] { close(); }, {0.1f});
  }
};

const ListPopup<FB_UserBlockCnfrm> listed{screens::BlockPlayer};

}  // namespace
