/*
 * Lets the player choose two or three taps and stores the choice in key::TouchModeTap. build()
 * adds the rows and then passes the current value to choose(), which also handles a press on a
 * row, so marking a row is written in one place.
 */
#include "core/app_keys.h"
#include "core/tags.h"
#include "core/ui/popup.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/level/services.h"

namespace {

// How many quick taps throw an item away.
class TouchModeSelection : public Popup {
 public:
  TouchModeSelection() : Popup({.name = "TouchModeSelection"}) {}

 private:
  struct Row {
    int taps;
    SC9Sprite* back;
    MSSprite* tick;
  };

  void build() override {
    const Panel frame = panel(mainLayer, {568, 316}, {621, 392}, "Touch Mode");
    button(frame.cross, [this] { close(); }, {0.1f, 1.2f});
    addRow(2, "Double Tap", 362);
    addRow(3, "Triple Tap", 225);
    // Has to follow the rows, because choose() marks those already in the list.
    choose(GetDeleteTouchModeTap());
  }

  void addRow(int taps, const char* words, float y) {
    SC9Sprite* row = slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {569, y}, {565, 122});
    picture(row, "TLV_TouchModeDustbinBig.png", left(50, -10));
    text(row, format("%d", taps), {87, 92}, 40, {90, 40}, {.outline = {186, 100, 28}, .width = 3});
    text(row, words, mid(-16, 4), 42, {270, 42}, {.colour = CMNTextColor});
    picture(row, "TLV_TouchModePanelLine.png", right(-100));
    rows.push_back({taps, row, picture(row, "TLV_TouchModePanelRight.png", right(-50), {.z = 1})});
    button(row, [this, taps] { choose(taps); }, {0, 0});
  }

  // Stores the number before refreshTouchMode() runs, then repaints every row. With 3, the triple
  // row gets the highlighted picture and the tick, and the double row loses both. A value that
  // fits no row leaves both unmarked.
  void choose(int taps) {
    key::TouchModeTap = taps;
    refreshTouchMode(parent());
    for (const Row& row : rows) {
      row.back->setPicture(row.taps == taps ? "NewSc9EventCalPanel.png" : "JQ1_RE_CMNInnerPart1.png");
      row.tick->visible = row.taps == taps;
    }
  }

  std::vector<Row> rows;
};

const ListPopup<TouchModeSelection> listed{screens::TouchMode};

}  // namespace
