/*
 * Builds the screen over a paused level and carries the boosters chosen there back into play. A
 * tap on a booster only marks its slot and notes its id in `joining`; stock is spent later, in
 * takeBoosters(). Two ways lead there: resumeLevel(), for Continue and the cross, and
 * closePauseScreen(), for the back key. Exit skips it, so boosters that were merely chosen cost
 * nothing. The parent is expected to be the booster panel, which resumeLevel() tells to go on.
 */
#include "core/goods/boosters.h"
#include "core/popups.h"
#include "core/progress/level.h"
#include "core/progress/result.h"
#include "core/screens.h"
#include "core/session.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/popup.h"
#include "core/ui/switch.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "hub/services.h"
#include "play/boosters.h"
#include "play/kitchen.h"
#include "play/level/booster_row.h"
#include "play/level/description.h"
#include "play/level/on_top.h"
#include "play/level/services.h"
#include "social/services.h"

namespace {

// Over the paused level: settings, boosters that can still join, and the ways on and out.
class RZPauseScreen : public Popup {
 public:
  RZPauseScreen() : Popup({.name = "", .onBegan = true}) {}
  void takeBoosters();
  void refreshTaps();

 private:
  void build() override;
  void addSwitches();
  void addBoosters();
  void addTouchMode();
  void tapped(Vec2 point) override;
  void tapBooster(BoosterSlot& slot);
  void resumeLevel();

  BoosterRow boosters;
  std::vector<int> joining;  // chosen here, in that order
  SettingSwitch* sound = nullptr;
  Label* taps = nullptr;
};

void RZPauseScreen::build() {
  const Panel frame = panel(mainLayer, {568, 315}, {657, 518}, levelTitle());
  addSwitches();
  addBoosters();
  button(frame.cross, [this] { resumeLevel(); }, {0.3f, 0.4f});
  button(textButton(mainLayer, "JQ1_RE_CMNBtn1.png", {724, 129}, {263, 86}, "Continue", 40), [this] { resumeLevel(); },
         {0.3f, 0.4f});
  button(textButton(mainLayer, "JQ1_RE_CMNBtn3.png", {413, 129}, {263, 86}, "Exit", 40, 5),
         [this] {
           session.isAppComeFromBackground = false;
           // Needs the parent, so it comes before remove() takes this screen off it.
           openQuitLevel(parent());
           remove();
         },
         {0.3f});
  addTouchMode();
  moveInAppRope(this, {-800, 0}, 0);
}

void RZPauseScreen::addSwitches() {
  slice(mainLayer, "JQ1_RE_CMNInnerPart1.png", {568, 430}, {520, 150});
  struct Row {
    SettingSwitch::Kind kind;
    Vec2 at;
    const char* caption;
    float dx;
    int size;
  };
  constexpr Row rows[] = {{SettingSwitch::Music, {754, 456}, "Music", -45, 25},
                          {SettingSwitch::Notifications, {544, 387}, "Notification", -90, 30},
                          {SettingSwitch::Hints, {754, 387}, "Hint", -40, 25},
                          {SettingSwitch::Sound, {544, 456}, "Sound", -80, 25}};
  for (const Row& row : rows) {
    auto* knob = mainLayer->add<SettingSwitch>(0, -1, row.kind);
    knob->position = row.at;
    text(knob, row.caption, left(row.dx), row.size, {row.at.x > 700 ? 72.0f : 130, float(row.size) + 5},
         {.colour = {168, 91, 62}});
    // The sound switch gets no button here. tapped() looks for touches on it and flips it first,
    // then asks for the click.
    if (row.kind == SettingSwitch::Sound)
      sound = knob;  // has a sound of its own
    else
      button(knob, [knob] { knob->flip(); }, {0, 0.3f});
  }
}

void RZPauseScreen::addBoosters() {
  picture(mainLayer, "NewLStart_BoosterLine.png", {568, 340});
  text(mainLayer, "Boosters", {552, 340}, 35, {130, 35}, {.colour = {206, 151, 114}});
  auto* info = picture(mainLayer, "NewLStart_BoosterInfoBtn.png", {635, 340});  // clear of the word
  button(info, [this] { openBoosterDescription(this, {90, 190}, "Instant Cook"); }, {0.3f, 0.5f});

  boosters = addBoosterRow(mainLayer, {390, 267});
  for (BoosterSlot& slot : boosters) {
    // Boosters already at work in this level cannot be chosen again. A locked slot stays locked
    // even then.
    if (glv.isBoosterEnable(slot.id) && slot.state != BoosterSlot::Locked) slot.set(BoosterSlot::InUse);
    // The handlers hold references into the member `boosters`, so the row has to be stored before
    // this loop and must not be replaced while the buttons live.
    button(slot.back, [this, &slot] { tapBooster(slot); }, {0, 0});
  }
  every(0.25f, "InfiniteBoostTimerCheck", [this](float) {
    for (BoosterSlot& slot : boosters)  // nobody has chosen to pay for what was free
      if (slot.follow() && slot.state == BoosterSlot::Chosen) tapBooster(slot);
  });
}

// Hangs from a rope at the right.
void RZPauseScreen::addTouchMode() {
  auto* rope = picture(mainLayer, "LSAdPlay_Rope.png", {1030, 790}, {.anchor = {0.5f, 1}});
  auto* back = picture(rope, "TLV_TouchModeBack.png", {11, -39});
  text(back, "Touch Mode", {0, 100, 0.5f}, 28, {150, 30}, {.buttonStyle = 0});
  auto* change = slice(back, "JQ1_RE_CMNBtn1.png", {0, 43, 0.5f}, {186, 64});
  picture(change, "TLV_TouchModeDustbinSmall.png", mid(-35, 5));
  taps = text(change, "", mid(30, 5), 28, {50, 28}, {.buttonStyle = 0});
  refreshTaps();
  button(back, [this] { screens::open(screens::TouchMode, {.parent = this, .z = 101}); }, {0.15f, 0.4f});
}

void RZPauseScreen::refreshTaps() {
  const int count = GetDeleteTouchModeTap();
  taps->setText(format("%d", count));
}

void RZPauseScreen::tapped(Vec2 point) {
  if (!isTapped(this, sound, point)) return;
  TapEffect(sound);
  // Keeps mainLayer busy for 0.3 seconds, during which closePauseScreen() answers false.
  mainLayer->run(wait(0.3f));
  sound->flip();
  ButtonSound();
}

// Locked and used slots only explain themselves. For the others a tap toggles between Free and
// Chosen, and `joining` changes along with the state, so it names the chosen slots in the order of
// the taps.
void RZPauseScreen::tapBooster(BoosterSlot& slot) {
  if (slot.state == BoosterSlot::Locked) return explainLocked(this, slot);
  if (slot.state == BoosterSlot::InUse) return showTeamMSG(this, "This booster is already in use.", {});
  if (slot.state == BoosterSlot::Chosen) {
    std::erase(joining, slot.id);
    return slot.set(BoosterSlot::Free);
  }
  // Tested only when choosing: with nothing in stock the slot stays free and the message points to
  // the shop.
  if (slot.missing()) return void(openMessage(this, "You do not have booster", 100, {.shopTab = 1}));
  slot.choose();
  joining.push_back(slot.id);
}

// Pays for the chosen boosters and switches them on; an infinite one takes nothing from stock.
// Each slot then becomes InUse, so a second call charges nothing. `joining` is left as it is,
// because resumeLevel() still has to hand it to the panel.
void RZPauseScreen::takeBoosters() {
  for (BoosterSlot& slot : boosters) {
    if (slot.state != BoosterSlot::Chosen) continue;
    if (!slot.infinite()) Common::decBooster(slot.id, 1);
    glv.enableBooster(slot.id);
    slot.set(BoosterSlot::InUse);
  }
}

void RZPauseScreen::resumeLevel() {
  session.isAppComeFromBackground = false;
  // Before the panel goes on, so that the boosters are paid for and enabled when
  // BoosterEnterFromPause() gets their ids.
  takeBoosters();
  if (auto* panel = dynamic_cast<BoostTopPanel*>(parent())) {
    if (joining.empty())
      panel->ResumeAll();
    else
      panel->BoosterEnterFromPause(joining);
    panel->CheckTruckHint();
  }
  close();
}

}  // namespace

Node* openPauseScreen(Node* boosterPanel) { return openPopup<RZPauseScreen>(boosterPanel, 1000, playtag::pauseScreen); }

// Does not remove the screen; true tells the caller that nothing stands in the way and the chosen
// boosters have been taken. The idle test comes first because closeOnTop() may itself close
// something, and a key press during an animation should have no effect.
bool closePauseScreen(Node* screen) {
  const Node* panel = screen->child("MainLayer");
  if (panel && !panel->idle()) return false;  // it has just opened, or a button was pressed
  if (closeOnTop(screen)) return false;
  if (auto* pause = dynamic_cast<RZPauseScreen*>(screen)) pause->takeBoosters();
  return true;
}

void refreshTouchMode(Node* screen) {
  if (auto* pause = dynamic_cast<RZPauseScreen*>(screen)) pause->refreshTaps();
}
