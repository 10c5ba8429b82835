/*
 * Builds the level's upper controls and sorts the touches on them. A touch is offered to the pause
 * button, then to the boosters that can be fired, then to the column of chosen ones, and the first
 * two end the search when they take it. Firing goes on to PATopPanel, which is a sibling found by
 * its tag, while an empty stock pauses the level and opens the purchase popup. Stock numbers are
 * polled, so no other code has to report a change.
 */
#include "play/boosters.h"

#include "core/analytics.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/progress/level.h"
#include "core/progress/progress.h"
#include "core/progress/truck.h"
#include "core/session.h"
#include "core/sound.h"
#include "core/ui/controls.h"
#include "core/ui/effects.h"
#include "core/ui/layout.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "play/items.h"
#include "play/kitchen.h"
#include "play/panel.h"
#include "play/popups.h"

namespace {

// The index in the table below is also the slot in the column, so reordering the rows moves the
// icons.
struct Choice {
  int booster;
  const char *image, *glow, *description;
};
// Chosen before the level, from the top of the column.
constexpr Choice chosen[] = {
    {booster::NoBurn, "RD_PATopBoostNoBurn.png", "RD_PATopBoostNoBurnGlow.png", "Food won't get overcooked anymore."},
    {booster::InstaCook, "RD_PATopBoostInstaCook.png", "RD_PATopBoostInstaCookGlow.png", "Cook dish instantly."},
    {booster::DoubleCoin, "RD_PATopBoostDCoin.png", "RD_PATopBoostDCoinGlow.png",
     "Double the coins you earned for on level."},
    {booster::AutoServe, "RD_PATopBoostAutoServe.png", "RD_PATopBoostAutoServeGlow.png", "Serve Order automatically."}};

// Fired in the level, from the left.
constexpr std::pair<int, const char*> fired[] = {{booster::Candy, "RD_PATopBoosCandy.png"},
                                                 {booster::InstaServe, "RD_PATopBoosMagic.png"},
                                                 {booster::MagicServe, "RD_PATopBoostInsta.png"}};

Action glowPulse() {
  // The jump to 0.9 makes each round start small again. It then brightens and fades within one
  // second while it grows to 1.5, and rests for 1.2.
  return sequence(scaleTo(0, 0.9f), show(), together(sequence(fadeTo(0.5f, 255), fadeTo(0.5f, 0)), scaleTo(1, 1.5f)),
                  wait(1.2f));
}

}  // namespace

void BoostTopPanel::build() {
  beginner = Common::getReachTruck() <= 2;
  hintDelay = beginner ? 1 : 6;
  current.isNavigateToLevelScreen = hints.IsLevelScreenRunning = session.isAppComeFromBackground = false;
  key::IsAllHintSkipped = false;

  listen(false);
  onKey([this](Key key) { onKeyReleased(key); });

  // The parts built below hang on this layer, so it must exist before them.
  panelLayer = add(110);
  panelLayer->position = {0, HeightAdjust};
  const bool firstLevel = getTruckIndex(current.RunningTruck) == 0 && getReachLevel(current.RunningTruck) <= 1;
  const Vec2 corner{42 - WidthAdjust + NotchPixel, 604};
  // On the first level of the first truck the button is put at parked instead of the corner.
  pauseButton = picture(panelLayer, "JQ1PATPPAUSE.png", firstLevel ? parked : corner, {.z = 20});
  buildButtons();
  buildBadges();
  buildClosedSign();
  buildColumn();

  once(0.1f, "StartingHint", [this] { StartingHint(); });
  // Called each second up to truck 11; hintDelay, set above, is 1 for beginners and 6 for others.
  if (current.RunningTruck <= 11) every(1, "idleHint", [this](float) { ShowNonCompulsoryHint(); });
  updateEveryFrame();
}

// Looked up at each call and used unchecked, so the panel must hang on the same parent under this
// tag.
PATopPanel* BoostTopPanel::topPanel() const { return parent()->child<PATopPanel>(playtag::topPanel); }

void BoostTopPanel::hintClosed() { topPanel()->ResumeAllActivity(); }

// ---- the boosters to fire

void BoostTopPanel::buildButtons() {
  for (const auto& [booster, image] : fired) {
    // buttons grows with each round, so this runs 3, 2, 1 and the icons stand at 960, 1030 and
    // 1100 before the adjustments.
    const int fromCorner = int(std::size(fired) - buttons.size());
    // Decided once: a booster that unlocks while this panel exists stays locked on it.
    const bool locked = getReachLevelGlobal() < Common::getBoostUnlockLevel(booster);
    MSSprite* icon = picture(panelLayer, locked ? "RD_PATopBoosLock.png" : image,
                             {1170 - 70 * fromCorner + WidthAdjust - NotchPixel, 603}, {.z = 1, .tag = booster});
    icon->identity = control::fireOf(booster);
    Label* count = text(icon, "0", {46.5f, 17}, 30, {50, 30}, {.outline = {132, 10, 9}, .width = 1, .hidden = locked});
    count->setShadow({132, 10, 9}, {0, -2});
    buttons.push_back({booster, locked, icon, count});
  }
  showStock();
  every(0.2f, "stock", [this](float) { showStock(); });
}

void BoostTopPanel::showStock() {
  for (const Button& button : buttons) {
    const int owned = Common::getBoosterCount(button.booster);
    // A plus invites to buy. Candy isn't sold from here, so without stock it shows 0 and is the
    // faintest, at 150.
    const bool sold = owned < 1 && button.booster != booster::Candy;
    button.count->setText(sold ? "+" : format("%d", owned));
    button.count->scale = sold ? 1.5f : 1;
    button.count->position = {46.5f, sold ? 20.f : 17.f};
    button.icon->opacity = button.locked ? 254 : sold ? 220 : owned < 1 ? 150 : 255;
  }
}

// True means that the touch is used up, even if nothing happens, as with Candy when none is left.
// False lets the caller try the next button, also when a hint is waiting for something else.
bool BoostTopPanel::tapButton(const Button& button, Vec2 touch) {
  if (!isTapped(panelLayer, button.icon, touch) || !checkForHintTap(button.icon->identity)) return false;
  if (!button.icon->idle()) return true;  // a hurried second tap
  if (button.locked) {
    Sound_CommonTap();
    const std::string words =
        format("%s %d", MultiLanguage("Open at").c_str(), Common::getBoostUnlockLevel(button.booster));
    showDescriptionTag(button.icon, words, button.icon->size().centre() - Vec2{8, 8}, 0.45f);
  } else if (Common::getBoosterCount(button.booster) > 0) {
    ButtonSound();
    TapEffect(button.icon);
    // Compared before nextHintStep, which may move the hint on to another target.
    if (hints.SelectedHintActivity == booster::MagicServe && hints.HintIdentity == button.icon->identity)
      AddStepForEvent(journey::MagicServeTaught, 1, 2);
    topPanel()->useBooster(button.booster);
    nextHintStep(button.icon);
  } else if (button.booster != booster::Candy) {
    Sound_CommonTap();
    TapEffect(button.icon);
    topPanel()->HideServeDish();
    // The pause comes before the popup, whose close calls ResumeAll.
    topPanel()->PauseAllActivity();
    openBoosterPurchase(this, button.booster);
    waitFor(1);  // for the back key, too
  }
  return true;
}

// ---- the boosters at work

void BoostTopPanel::buildColumn() {
  // The icons are made hidden, each with its time tag, and keep their slots whether or not they
  // are shown later.
  for (const Choice& look : chosen) {
    MSSprite* icon = picture(panelLayer, look.image, columnPlace(column.size()), {.z = 1, .hidden = true});
    picture(icon, look.glow, mid())->run(forever(glowPulse()));

    MSSprite* tag = picture(icon, "RD2_BRPASecTag.png", bottom(0, 10), {.hidden = true});
    Label* time = text(tag, "00:00", mid(0, 3), int(tag->height()), tag->size(), {.colour = CMNTextColor});

    column.push_back(
        {look.booster, look.description, icon, tag, time, sparks(icon, "TopPanelShine.plist", mid(), 101)});
  }

  // One bubble serves the whole column. Its anchor is at the left edge, so it grows away from the
  // icon.
  descBubble =
      slice(panelLayer, "JQ1_RE_CMNRewardBack2.png", parked, {150, 71}, {.anchor = {0, 0.5f}, .scale = 0, .z = 2});
  picture(descBubble, "JQ1_RE_CMNRewardArrow2.png", left(4.3f), {.rotation = 270});
  descLabel = text(descBubble, "", mid(0, 5), 20, {140, 61}, {.colour = CMNTextColor, .spacing = -8});
}

void BoostTopPanel::tapColumn(Vec2 touch) {
  for (const SideBooster& side : column) {
    if (!side.icon->visible || !isTapped(panelLayer, side.icon, touch)) continue;
    TapEffect(side.icon);
    ButtonSound();
    descLabel->setText(MultiLanguage(side.description));
    // A bubble still open from an earlier tap would otherwise go on with its old sequence and
    // shrink under the new text.
    descBubble->stopActions();
    descBubble->scale = 0;
    descBubble->position = side.icon->position + Vec2{30, 0};
    descBubble->run(sequence(scaleTo(0.1f, 1), wait(1.5f), scaleTo(0.1f, 0)));
  }
}

void BoostTopPanel::onTouchesEnded(const Touch& touch) {
  // The idle check also covers the 0.3 seconds before the pause opens, since that wait runs on
  // this layer; a second tap in that time does nothing.
  if (!levelStarted || !idle()) return;
  const Vec2 at = panelLayer->toLocal(touch.location);
  if (isTapped(panelLayer, pauseButton, at) && pauseButton->idle() && mayPause()) {
    TapEffect(pauseButton);
    ButtonSound();
    topPanel()->HideServeDish();
    // The cast gives null under any other parent, and then there is no hint to hide.
    if (auto* kitchen = dynamic_cast<KitchenLayer*>(parent())) kitchen->setHintHide();
    run(sequence(wait(0.3f), call([this] { openPause(); })), PauseButton);
    return;
  }
  for (const Button& button : buttons)
    if (tapButton(button, at)) return;
  tapColumn(at);
}
