/*
 * Builds the strip of money, lives and keys, and keeps its amounts current by polling. build()
 * creates the nodes and then starts update(), which reads the amounts twice a second and rewrites
 * a label when its text differs. A changed amount makes its bar, or the count on the heart, pulse.
 * A tap on a bar leads to the shop or to one of the popups about lives. The key count stands
 * outside the polling.
 */
#include "hub/panel/wallet_bar.h"

#include "core/events.h"
#include "core/goods/lives.h"
#include "core/goods/wallet.h"
#include "core/popups.h"
#include "core/progress/keys_of_trucks.h"
#include "core/tags.h"
#include "core/ui/effects.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "engine/format.h"
#include "events/services.h"
#include "hub/panel/panel.h"

namespace {

// Two pulses of 0.4 seconds make 0.8 in all, longer than the half second between updates. That is
// why both users check for a running pulse before they start another.
const Action bump = repeat(2, sequence(scaleTo(0.2f, 1.1f), scaleTo(0.2f, 1)));

}  // namespace

void WalletBar::build() {
  position = {0, HeightAdjust};
  strip = slice(this, "RE2_UITopPanelBack.png", {568, 610}, {787, 60});
  for (const Currency currency : {Coins, Diamonds, Lives}) addBar(currency);
  heartCount =
      text(bars[Lives].icon, format("%d", getHearts()), mid(1, 3), 30, {45, 35}, {.outline = {0, 0, 0}, .width = 2});
  addGliter(bars[Coins].icon, {{11, 30}}, true, 2);
  addGliter(bars[Diamonds].icon, {{18, 26}}, false, 2);

  keyBar = picture(this, "RE2_UITopPanelBG.png", {852, 612});
  picture(keyBar, "N1_UITopPanelKeyIcon.png", {14, 23});
  keyCount = text(keyBar, "", mid(10, 1), 32, {110, 30}, {.colour = CMNTextColor});
  ChangeTotalKeyLabel();
  if (bonusLevel.IsBonusLevelEnable) wearBonusLook();

  // Fills the labels at once instead of leaving "0" there until the first timed call. It has to
  // follow the creation of the bars and heartCount, which update() uses without a check.
  update(0);
  updateEvery(0.5f);
}

void WalletBar::addBar(Currency currency) {
  struct Style {
    float x;
    const char* icon;
    Vec2 iconAt, labelAt;
    float room;  // between the icon and the plus
  };
  // Indexed by Currency, so the rows must keep the order of that enum.
  constexpr Style styles[] = {{668, "N1_UITopPanelCoin.png", {5, 22}, {10, 1}, 120},
                              {470, "N1_UITopPanelDiamond.png", {2, 21}, {0, 2}, 110},
                              {285, "N1_UITopPanelHeart.png", {18, 23}, {10, 1}, 90}};
  const Style& style = styles[currency];
  Bar& bar = bars[currency];
  bar.back = picture(this, "RE2_UITopPanelBG.png", {style.x, 612}, {.z = 1001});
  bar.icon = picture(bar.back, style.icon, style.iconAt);
  bar.plus = picture(bar.back, "N1_UITopPanelPlus.png", {151, 21}, {.hidden = currency != Diamonds});
  bar.label =
      text(bar.back, "0", mid(style.labelAt.x, style.labelAt.y), 30, {style.room, 30}, {.colour = CMNTextColor});
  panel.button(bar.back, [=, this] { currency == Lives ? openLives() : panel.OpenPopup(screens::Shop); }, {0.2f, 1});
}

void WalletBar::update(float) {
  show(Coins, getCoin());
  show(Diamonds, getDiamond());
  // showLives() may rewrite heartCount, so its text is kept beforehand and compared afterwards to
  // notice a change.
  const std::string lives = heartCount->text();
  showLives(bars[Lives].icon, heartCount, bars[Lives].label);
  if (heartCount->text() != lives && heartCount->idle()) heartCount->run(bump);
  bars[Lives].plus->visible = getHearts() < 1 && !infiniteLivesSlot();
}

void WalletBar::show(Currency currency, int amount) {
  constexpr int bumping = 111;
  const Bar& bar = bars[currency];
  const std::string words = format("%d", amount);
  if (bar.label->text() == words) return;
  bar.label->setText(words);
  if (!bar.back->hasAction(bumping)) bar.back->run(bump, bumping);
}

// Not part of update(): the label keeps its last text until somebody calls this again.
void WalletBar::ChangeTotalKeyLabel() { keyCount->setText(format("%d/%d", getAllCollectedKeys(), getTotalKeys())); }

void WalletBar::openLives() {
  // Infinite lives count as full: even with 0 hearts the tap goes on to the lines below.
  if (getHearts() < TOTALMAXHEART && !infiniteLivesSlot()) return panel.OpenPopup(screens::LivesShop);
  if (isEventOn(event::CookPass)) return panel.OpenPopup(screens::FullLives);
  panel.closePopups();  // one may have come since the tap
  openAlert(&panel, Alert::FullLives, 10001);
}

void WalletBar::wearBonusLook() {
  strip->setPicture("BonusLvl_TopPanelBack.png");
  keyBar->setPicture("BonusLvl_UITopPanelBG.png");
  // For the labels in CMNTextColor; heartCount has had its black outline since build() and is left
  // alone.
  const auto whiten = [](Label* label) {
    label->textColor = {};
    label->removeEffects();
    label->setOutline({0, 0, 0}, 2);
  };
  whiten(keyCount);
  for (const Bar& bar : bars) {
    bar.back->setPicture("BonusLvl_UITopPanelBG.png");
    whiten(bar.label);
  }
}
