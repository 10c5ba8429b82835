/*
 * Shared behaviour for popups whose score fills a bar with boxes: a box's own button and the main
 * button both end in pay(), which marks the box and awards its prize. The label and picture of the
 * main button follow from the same waiting() that decides what a tap does.
 */
#include "events/targets/boxes.h"

#include "bridge/host.h"
#include "core/events.h"
#include "core/popups.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"

bool BoxesPopup::isReady(int box) const {
  return boxes.score >= boxes.bar.targets[size_t(box)] && !boxes.bar.collected(box);
}

bool BoxesPopup::takesPrize() {
  if (waiting() < 0) return false;
  pay(waiting());
  return true;
}

// Must run before refresh(), which writes to main. The main button decides at the tap whether to
// claim or play.
void BoxesPopup::addButtons(const Panel& frame, Vec2 infoAt) {
  main = textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {568, 88}, {260, 85}, "Play", 65);
  button(main, [this] { waiting() >= 0 ? claim() : play(); });
  button(frame.cross, [this] { close(); }, {0.1f});
  infoButton(this, mainLayer, infoAt, boxes.event);
}

void BoxesPopup::fill(ProgressTimer* bar) {
  // The stored percent is shown before it is overwritten: with 20 stored and 45 now, the bar
  // stands at 20 for a second, then runs to 45.
  bar->setPercent(boxes.lastPercent);
  boxes.lastPercent = boxes.bar.percent(boxes.score);
  bar->run(sequence(wait(1), progressTo(1, boxes.lastPercent)));
}

void BoxesPopup::makeBox(Node* node, int number, std::optional<Vec2> tip) {
  button(node, [=, this] {
    if (isReady(number)) return pay(number);
    if (tip && !boxes.bar.collected(number)) goodsBubble(mainLayer, *tip, boxes.prizes[size_t(number)].gifts);
  });
}

void BoxesPopup::refresh() {
  const char* words = waiting() >= 0 ? "Claim" : boxes.bar.empty() ? "Great!" : "Play";
  const bool blue = boxes.blue && waiting() < 0;
  main->setPicture(blue ? "JQ1_RE_CMNBtn7.png" : "JQ1_RE_CMNBtn1.png");
  auto* label = main->child<Label>("Label");
  label->setText(MultiLanguage(words));
  setButtonLabelOutline(label, blue ? 2 : 0);
}

// Needs a waiting box, as waiting() is negative otherwise.
void BoxesPopup::claim() { pay(waiting()); }

void BoxesPopup::pay(int number) {
  // Marked first, so the box no longer counts as ready when the award opens. Reports count from 1:
  // box 0 is "_Box1".
  boxes.bar.collected(number) = true;
  demoClass::sendTruckDataStar(format("%s_Box%d", boxes.report, number + 1), 0);
  demoClass::sendGameAnalytics(format("%s_Box%d", boxes.reportPath, number + 1), 0);
  award(this, boxes.prizes[size_t(number)],
        {.event = GetEventName(boxes.event), .box = boxes.chest, .skin = format("Box%d", number + 1)});
}

void BoxesPopup::play() {
  if (boxes.bar.empty()) return void(openMessage(this, boxes.allTaken));
  exit();  // not close(): the hub isn't to go on to anything else
  hub::findLevel();
}
