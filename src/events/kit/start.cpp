/*
 * Lays out an event's invitation from its StartPage and keeps its countdown fresh. build() leaves
 * out the parts whose fields are empty, and its closing update(0) fills the clock before the first
 * tick. The two buttons only call go() and decline(), so a derived popup decides what they do.
 */
#include "events/kit/start.h"

#include "core/events.h"
#include "core/ui/controls.h"
#include "core/ui/widgets.h"
#include "events/kit/run.h"
#include "hub/services.h"

StartPopup::StartPopup(const StartPage& p)
    : Popup({.name = p.name, .event = p.event, .path = p.path, .tellsHub = true, .tick = 0.25f}), page(p) {}

void StartPopup::build() {
  loadAllEventTexturePack();
  const Panel frame = panel(mainLayer, {568, 315}, page.size, GetEventName(page.number));
  if (page.frame != Size{}) slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", page.pictureAt, page.frame);
  picture(mainLayer, page.picture, page.pictureAt);
  text(mainLayer, page.words, page.wordsAt, 35, page.wordsBox, {.colour = CMNTextColor, .spacing = -6});
  clock = timerBox(mainLayer, page.timerAt, {155, 46});
  goButton = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 86}, {266, 88}, page.go, 55);
  // The icon takes the right end of the button, so the words move 25 to the left and must fit a
  // smaller box.
  if (page.goIcon) {
    picture(goButton, page.goIcon, right(-60, 3), {.fit = 70, .rotation = 15});
    moveWords(goButton, -25, {160, 65});
  }
  button(frame.cross, [this] { decline(); }, {0.1f});
  if (page.infoAt != Vec2{}) infoButton(this, mainLayer, page.infoAt, page.number);
  button(
      goButton, [this] { go(); }, {}, control::startOf(page.number));
  update(0);
}

void StartPopup::leave() {
  exit();
  hub::eventClosed();
}

void StartPopup::update(float) { showEventTime(clock, page.number); }
