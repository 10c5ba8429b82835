/*
 * Runs the life of a popup and the touches on it. open() hands it to its parent, places it and
 * calls start(), which reports the opening, builds the content, plays the entrance and sets up the
 * back key. Buttons are entries in answers: answerTo looks for the one under a touch, press() runs
 * its answer on mainLayer, and close() reports, starts the exit and saves. While hints runs a
 * tour, other buttons than the awaited one stay silent, unless an OpenAlert is up. The functions
 * at the end play entrances and exits on plain nodes.
 */
#include "core/ui/popup.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/analytics.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/open_alert.h"
#include "core/ui/screen.h"
#include "engine/director.h"
#include "engine/format.h"
#include "hub/services.h"
#include "save/cloud.h"

namespace {

// Tags the empty wait that holdBackKey runs on the popup; the key is ignored as long as it lasts.
constexpr int backKeyGuard = 6060;

void report(const std::string& event, const std::string& path) {
  if (!event.empty()) demoClass::sendTruckDataStar(event, 0);
  if (!path.empty()) demoClass::sendGameAnalytics(path, 0);
}

// "EV_CRace_PA" was open for a while: "EV_CRace_TB_PA_PT_3".
void reportTimeOpen(std::string event, std::string path) {
  constexpr std::string_view playArea = "PA";
  if (!event.ends_with("_PA") || !path.ends_with(":PA") || !isPopupStartTimeSet()) return;
  const int bucket = getTimeBucket(float(getPopuptime()));
  // The separator stays: a path "Race:PA" in bucket 3 becomes "Race:TimeBuckets:PA_PlayTime_3".
  event.resize(event.size() - playArea.size());
  path.resize(path.size() - playArea.size());
  report(event + format("TB_PA_PT_%d", bucket), path + format("TimeBuckets:PA_PlayTime_%d", bucket));
}

bool isHub(Node* node) {
  const auto* host = dynamic_cast<HintHost*>(node);
  return host && host->hintHost() == HintHost::Kind::Hub;
}

}  // namespace

Popup::Popup(const Traits& t) : traits(t) {
  // At 1.1 times IPAD_WIDTH1 it also passes the 1.05 by which RemovePopupOnKeyback knows a
  // background.
  background = slice(this, traits.backdrop, {568, 320}, Size{IPAD_WIDTH1, IPAD_HEIGHT1} * 1.1f, {.opacity = 0});
  mainLayer = add<Layer>();
  mainLayer->name = "MainLayer";
  mainLayer->setSize({IPAD_WIDTH, IPAD_HEIGHT});  // it grows and shrinks about the middle
}

Popup::~Popup() {
  if (traits.banner) demoClass::hideBannerAd();
}

void Popup::open(std::unique_ptr<Popup> popup, Node* parent, int z, int tag) {
  // Taken before the move, which leaves the pointer empty. start() comes after adopt, so build()
  // finds the parent and the place already set.
  Popup& self = *popup;
  parent->adopt(std::move(popup), z, tag);
  self.position = workingArea(parent);
  self.listen(true);
  self.start();
}

void Popup::start() {
  if (*traits.name) demoClass::sendTruckDataScreenView(traits.name, traits.name);
  if (traits.event) {
    report(traits.event + std::string("_Open"), traits.path ? traits.path + std::string("_Open") : "");
    setPopupStarTime();
  }
  build();
  enter();
  if (traits.banner) demoClass::showBannerAd();
  if (traits.tick > 0) updateEvery(traits.tick);
  if (!traits.backKey) return;
  KeyListener* keys = onKey([this](Key key) {
    if (key != Key::Back || !mainLayer->idle() || hasAction(backKeyGuard) || hints.isHintAvailable) return;
    if (director::scene()->child(screens::Message)) return;  // an alert above all screens closes first
    holdBackKey(0.5f);
    back();
  });
  keys->enabled = false;
  once(1, "EnabledKeyBack", [keys] { keys->enabled = true; });
}

void Popup::close() {
  // The exit takes a while before the popup is removed; closing keeps a second call from reporting
  // and leaving twice.
  if (closing || takesPrize()) return;
  closing = true;
  if (traits.event) {
    report(traits.event + std::string("_Close"), traits.path ? traits.path + std::string("_Close") : "");
    if (traits.path) reportTimeOpen(traits.event, traits.path);
  }
  exit();
  DataSave::saveAll();  // what the player has bought and taken here
  if (traits.tellsHub && isHub(parent())) hub::eventClosed();
}

bool Popup::isCovered() const {
  return std::ranges::any_of(children(), [](const Node* each) { return dynamic_cast<const Popup*>(each); });
}

void Popup::back() { close(); }
void Popup::holdBackKey(float seconds) { run(wait(seconds), backKeyGuard); }
float Popup::enter() { return NEW_popupEnter(mainLayer, background); }
void Popup::exit() { NEW_popupExit(mainLayer, background, this); }

// ---- buttons

namespace {
// While a tour waits for a control, no other answers, but for those of an alert above it.
bool mayAnswer(int hint) { return OpenAlert::count || checkForHintTap(hint); }
}  // namespace

void Popup::button(Node* node, std::function<void()> answer, Wait wait, int hint) {
  answers.push_back({node, std::move(answer), wait, hint});
}

// A scrolling list hands the touch on, or takes it away when the finger drags.
void Popup::button(Button* row, std::function<void()> answer, Wait time, int hint) {
  // Without an answer, so answerTo passes it over; it is there for hinted() to find the row.
  if (hint >= 0) answers.push_back({row, {}, {}, hint});
  row->touched = [this, answer = std::move(answer), time, hint](Button* touched, Button::Phase phase) {
    if (phase != Button::Phase::Ended || !listens() || !mayAnswer(hint)) return;
    press(touched, answer, time);
  };
}

Node* Popup::hinted(int identity) {
  const auto found =
      std::ranges::find_if(answers, [=](const Answer& each) { return identity > 0 && each.hint == identity; });
  return found == answers.end() ? nullptr : found->node.get();
}

void Popup::press(Node* node, std::function<void()> answer, Wait time) {
  TapEffect(node);
  traits.tapSound();
  // The waits before and after keep mainLayer at work, and the back key asks it to be idle.
  mainLayer->run(sequence(wait(time.before), call(std::move(answer)), wait(time.after)));
}

bool Popup::onTouchesBegan(const Touch& touch) {
  if (traits.onBegan) answerTo(touch);
  return true;
}

void Popup::onTouchesEnded(const Touch& touch) {
  if (!traits.onBegan) answerTo(touch);
}

// A swipe that only ends on a button doesn't press it.
void Popup::answerTo(const Touch& touch) {
  constexpr float slack = 40;  // of a tap beside the buttons
  if (!listens()) return;
  // Comes before the buttons: in such a step a touch on one of them moves the tour on and doesn't
  // press it.
  if (hints.isHintAvailable && hints.HintIdentity == control::Anywhere && !OpenAlert::count) return hub::nextHintStep();
  const Vec2 point = toLocal(touch.location), start = toLocal(touch.start);
  // The first match wins, so of two overlapping nodes the one registered earlier answers. One that
  // the tour holds back is passed over, and the touch may still reach a later one or tapped().
  for (const Answer& button : answers) {
    Node* node = button.node;
    if (!node || !button.answer || !node->shown() || node->busy()) continue;
    if (!isTapped(this, node, point) || !isTapped(this, node, start)) continue;
    if (!mayAnswer(button.hint)) continue;
    return press(node, button.answer, button.wait);
  }
  if (point.distance(start) <= slack) tapped(point);
}

// ---- coming and going

namespace {

void fadeBack(Node* node, float seconds) {
  // Each node returns to its own opacity: one at 200 drops to 0 and ends at 200. A second call
  // during the fade would take a half-faded value for the node's own.
  const int own = std::exchange(node->opacity, 0);
  node->run(fadeTo(seconds, own));
  for (Node* child : node->children()) fadeBack(child, seconds);
}

void hideCounters(Node* popup) {
  if (Node* counters = popup->child("CommonCDPanel")) counters->visible = false;
}

}  // namespace

float NEW_popupEnter(Node* box, Node* background) {
  constexpr float seconds = 0.3f;
  PopupIn_SFX();
  fadeBack(box, 0.21f);
  box->scale = 0;
  box->run(wait(seconds));
  box->run(backOut(scaleTo(seconds, 1)));
  background->opacity = 0;
  background->run(sequence(wait(0.05f), fadeTo(0.2f, 255)));
  return seconds;
}

float NEW_popupExit(Node* box, Node* background, Node* popup) {
  constexpr float seconds = 0.3f;
  if (!popup) return seconds;
  demoClass::hideBannerAd();
  hideCounters(popup);
  if (background) background->run(fadeTo(seconds, 0));
  if (box) box->run(sequence(scaleTo(0.0001f, 0), wait(0.4f)));
  // Out of sight almost at once, but in the tree for about 0.4 seconds, longer than the 0.3
  // returned.
  popup->run(sequence(scaleTo(0.0001f, 0), wait(0.4f), removeSelf()));
  return seconds;
}

void RZPopupExit(Node* background, Node* popup) {
  hideCounters(popup);
  background->stopActions();
  background->run(sequence(fadeTo(0.2f, 0), wait(1)));
  popup->run(sequence(backInOut(moveTo(0.8f, {0, -1000})), removeSelf()));
}

void JQ1PopupExitWithEffect(Node* background, Node* box, Node* popup, bool big, bool removes) {
  if (big)
    PopupExit_SFX();
  else
    SmallPopupExit_SFX();
  background->stopActions();
  box->run(sequence(scaleTo(0.15f, 1.2f), scaleTo(0.15f, {1, 0})));
  // Box and background both take 0.3 seconds, so the popup goes when the box is flat. It is
  // watched because it may have been removed meanwhile; without `removes` it stays with the
  // caller.
  background->run(sequence(fadeTo(0.3f, 0), call([popup = Watch<Node>(popup), removes] {
                             if (removes && popup) popup->remove();
                           })));
}

float RemovePopupOnKeyback(Node* popup) {
  ButtonSound();
  Node *box = nullptr, *background = nullptr;
  // The box is known by its name, the background as the first sprite that is wide enough. If
  // either is missing nothing moves, the popup stays and 0 comes back.
  for (Node* child : popup->children()) {
    if (child->name == "MainLayer") box = child;
    const float width = child->box().size.width;
    const bool covers = width >= 1.05f * IPAD_WIDTH1 || width >= 1436;
    if (!background && covers && dynamic_cast<Sprite*>(child)) background = child;
  }
  return box && background ? NEW_popupExit(box, background, popup) : 0;
}
