/*
 * Lets the player choose one of 32 languages from a scrolling grid. A tap only moves the mark and
 * remembers the number in `chosen`; LanguageID changes when OK calls apply(). Closing by the cross
 * therefore leaves the language as it was.
 */
#include "app/application.h"
#include "core/links.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"

namespace {

class RZLanguageSelection : public Popup {
 public:
  RZLanguageSelection() : Popup({.name = "", .onBegan = true, .tellsHub = true}) {}

 private:
  static constexpr int count = 32;
  static constexpr Color3B usual{152, 56, 20};

  void build() override {
    const Panel frame = panel(mainLayer, {568, 312}, {820, 580}, "Languages", 50);
    addButtons(slice(frame.inner, "JQ1_RE_CMNInnerPart1.png", mid(0, 20), {777, 390}));
    // Needs the buttons made before it, as mark() looks them up by language number.
    mark(LanguageID);
    button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 88}, {228, 84}, "OK", 55), [this] { apply(); }, {0.1f, 1});
    button(frame.cross, [this] { close(); }, {0.1f, 1});
    button(supportLine(mainLayer, {568, 16 - HeightAdjust}), [] { openLink(Link::Support); }, {0.2f, 0.3f});
  }

  void addButtons(Node* frame) {
    constexpr Size view{772, 380};
    auto* list = frame->add<ScrollView>(0, -1, view);
    list->position = frame->size().centre() - view.centre();
    list->setInnerSize({view.width, 636});
    for (int language = 0; language < count; ++language) {
      // Four to a row, counted from the top: language 5 is in column 1 of row 1, at {289, 516}.
      // The last row, 7, lies at 42, within the inner height of 636; more rows need a larger one.
      const Vec2 at{95 + 194 * float(language % 4), 595 - 79 * float(language / 4)};
      Button* each = pushButton(list->inner(), "JQ1_RE_LangBTN1.png", at);
      names.push_back(picture(each, format("MultiName1_%d.png", language), mid()));
      names.back()->color = usual;
      buttons.push_back(each);
      button(each, [this, language] { mark(language); }, {0, 0.1f});
      if (language == LanguageID) list->show(*each);
    }
  }

  void mark(int language) {
    // The old mark is cleared and the new one set. At the first call `chosen` is -1 and is
    // skipped; if both are the same, it is simply marked twice.
    for (const int each : {chosen, language}) {
      if (each < 0 || each >= count) continue;
      const bool on = each == language;
      buttons[size_t(each)]->setPicture(on ? "JQ1_RE_LangBTN2.png" : "JQ1_RE_LangBTN1.png");
      names[size_t(each)]->color = on ? Color3B{19, 118, 19} : usual;
    }
    chosen = language;
  }

  // All that is on screen was written in the old one.
  void apply() {
    // Without a change there is no need to leave the screen for the title.
    if (chosen == LanguageID) return close();
    LanguageID = chosen;
    SetMultilanguage(chosen);
    application::showTitle();
  }

  int chosen = -1;
  std::vector<Button*> buttons;  // by language
  std::vector<MSSprite*> names;
};

const ListPopup<RZLanguageSelection> listed{screens::Language};

}  // namespace
