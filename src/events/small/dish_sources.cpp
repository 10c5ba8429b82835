/*
 * Explains the signature dish event in two popups, which the functions at the end open for the
 * dish's own popup. One shows where ingredients come from, as a scrolling row built from a
 * constant table. The other is a welcome in two stages, in which the start button swaps the
 * invitation for the explanation and the cross closes it. Neither stores any progress of its own;
 * the welcome just moves the hub's hint on.
 */
#include "core/events.h"
#include "core/ui/controls.h"
#include "core/ui/popup.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/small/signature_dish.h"
#include "hub/services.h"

namespace {

constexpr const char* words =
    "Gather Ingredients by completing levels and special events, and receive sizzling reward at the end!";

// One column of the scrolling row. An index in gives is the picture number less one: gives[0]
// belongs to SDE_InfoPopupItem1_1.png.
struct Source {
  int event;
  const char* words;
  bool gives[4];  // of the four ingredients
};
// The order here is the order on the screen, from left to right.
constexpr Source sources[] = {{event::DeliveryBox, "Collect Tickets", {true, true, false, false}},
                              {event::SignatureDish, "Complete Special Event", {true, true, true, true}},
                              {event::MiniGame, "Complete Minigame", {false, false, true, true}},
                              {event::NewLevel, "Complete Any Level", {true, true, true, true}},
                              {event::Tournament, "Win Tournaments", {true, true, true, false}},
                              {event::Tree, "Make Cake", {false, false, false, true}},
                              {event::Dice, "Roll The Dice", {false, false, true, true}},
                              {event::Cap, "Pick The Plate", {true, true, false, false}}};

class DishSources : public Popup {
 public:
  DishSources() : Popup({.name = "SignatureDish_InfoPopup"}) {}

 private:
  void build() override {
    const Panel frame = panel(mainLayer, {568, 315}, {491, 564}, "Signature Dish", 50);
    text(frame.box, words, bottom(0, 452), 40, {410, 86}, {.colour = CMNTextColor});
    slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {567, 248}, {438, 373});
    auto* row = mainLayer->add<ScrollView>(0, -1, Size{420, 363}, false);
    row->position = {357, 68};
    row->setInnerSize({800, 363});
    // The centres run from 48 to 748 in steps of 100, which fits the inner width of 800 set above.
    // That width does not follow the table: a ninth source would be centred at 848, outside of it.
    for (int i = 0; i < int(std::size(sources)); ++i) addSource(row->inner(), {48 + 100 * float(i), 142}, sources[i]);
    button(frame.cross, [this] { close(); }, {0});
    // Begins at the far end and glides back after half a second, so the player sees that the row
    // goes on.
    row->jumpTo(100);
    row->run(sequence(wait(0.5f), call([row] { row->scrollTo(0, 1); })));
  }

  static void addSource(Node* row, Vec2 at, const Source& source) {
    MSSprite* box = picture(row, "SDE_InfoPopupMenuBox.png", at);
    MSSprite* icon = picture(box, GetEventIconImage(source.event), top(0, -10), {.scale = 0.8f, .z = 1});
    // NewLevel never gets the tag, whatever isEventActive() would say about it.
    if (source.event != event::NewLevel && isEventActive(source.event, true))
      text(picture(icon, "SDE_InfoPopupLiveTag.png", bottom(0, 20), {.z = 1}), "Live", mid(0, 2), 30, {70, 30},
           {.outline = {7, 88, 17}, .width = 2});
    text(box, source.words, top(0, 55), 28, {96, 60}, {.colour = CMNTextColor, .spacing = -6});
    // Each ingredient keeps its own height, 35, 85, 135 or 185, even if others are left out, so
    // the same one lines up across all columns. Tree gives just the fourth, drawn at 185 with the
    // three places below it empty.
    for (int i = 0; i < 4; ++i)
      if (source.gives[i]) picture(box, format("SDE_InfoPopupItem1_%d.png", i + 1), {33, 35 + 50 * i});
  }
};

// First invites, then explains.
class DishWelcome : public Popup {
 public:
  DishWelcome() : Popup({.name = "", .onBegan = true}) {}

 private:
  void build() override {
    header = picture(mainLayer, "SDE_HintHeader1.png", {568, 520});
    title = text(header, "Welcome to signature dish", mid(0, 4), 60, {700, 62});
    StringConvertToUpperCase(title);
    constexpr struct {
      Vec2 at;
      const char* words;
    } steps[] = {{{227, 320}, "Complete Levels"},
                 {{450, 326}, "Gather Ingredients"},
                 {{678, 317}, "Create Dishes"},
                 {{899, 328}, "Collect Rewards"}};
    for (int i = 0; i < 4; ++i)
      text(picture(mainLayer, format("SDE_HintSteps%d.png", i), steps[i].at), steps[i].words, bottom(0, -18), 25,
           {200, 27});
    // Lies hidden on the same spot as the start button; explain() shows the one as it hides the
    // other.
    description = text(mainLayer, words, {568, 120}, 35, {800, 80}, {.hidden = true});
    start = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 120}, {230, 80}, "Start", 50);
    button(
        start, [this] { explain(); }, {0, 0.5f}, control::startOf(event::SignatureDish));
    // Stays through both stages, so the welcome can also be left without pressing start.
    MSSprite* cross = picture(mainLayer, "JQ1_RE_CMNClose1.png", topRight(1080, 584));
    button(
        cross,
        [this] {
          hub::nextHintStep();
          close();
        },
        {0.1f}, control::DishWelcomeCross);
  }

  // The second stage builds nothing new: it changes the widgets that build() has kept in the
  // fields, so all four must be set by the time start can be pressed.
  void explain() {
    hub::nextHintStep();
    start->visible = false;
    description->visible = true;
    header->setPicture("SDE_HintHeader2.png");
    title->setText(MultiLanguage("Signature Dish"));
    // The place is relative to the header, whose picture has just changed, so it is worked out
    // again.
    title->position = mid(0, 4).on(*header);
  }

  MSSprite* header = nullptr;
  SC9Sprite* start = nullptr;
  Label *title = nullptr, *description = nullptr;
};

}  // namespace

// Both popup classes are local to this code; others reach them through these two functions.
void openDishWelcome(Popup* dish) { openPopup<DishWelcome>(dish, 10, 0); }
void openDishSources(Popup* dish) { openPopup<DishSources>(dish, 1000, 0); }
