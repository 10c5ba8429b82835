/*
 * Puts three purchase buttons on the panel and, twice a second, hands out what was paid for and
 * counts down the starter pack. The panel does the hit tests and skips buttons that aren't shown,
 * so visibility alone switches an offer on or off. During a tour only the shop can answer, as it
 * alone is registered with an identity.
 */
#include "hub/panel/offer_buttons.h"

#include "core/goods/timers.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "core/ui/widgets.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "hub/shop/starter_packs.h"
#include "hub/wheel/spin_wheel.h"

void OfferButtons::build() {
  addStarterPack();
  addNoAds();
  addShop();
  // Fills in the countdown at once instead of half a second later. It writes to starterPackTime,
  // so the buttons have to exist by now.
  update(0);
  updateEvery(0.5f);
}

void OfferButtons::addStarterPack() {
  if (!key::isFirstTimeSetStarterPackID) {
    key::isFirstTimeSetStarterPackID = true;
    nextStarterPack();
  }
  MSSprite* button = picture(this, "RE2_UIT_BackBTN.png", topLeft(173, 543), {.scale = 0.92f});
  figure(button, "StarterPack", bottom(2, 19), {.z = 1})->setAnimation(1, "animation", true);
  SC9Sprite* box = slice(button, "CMNRewardCounterBack.png", bottom(0, 10), {100, 28}, {.z = 1});
  picture(box, "JQ1_RE_CMNTimerIcon.png", left(12, 2), {.fit = 32, .z = 1});
  starterPackTime = text(box, "", mid(13, 3), 30, {70, 20}, {.colour = CMNTextColor});
  // Decided once per build. Up to level 2 the button stays even when the pack is "NO", and a tap
  // on it then does nothing.
  button->visible = !(getTimerStatus(starterPackSlot) && getStarterPackSeqNo() == "NO" && getReachLevelGlobal() > 2);
  panel.button(button, [this] {
    const std::string product = getStarterPackSeqNo();
    if (product != "NO") panel.OpenPopup(screens::StarterPack, 0, product);
  });
}

void OfferButtons::update(float) {
  if (!panel.hasPopup()) deliver();
  starterPackTime->parent()->visible = getTimerStatus(starterPackSlot);
  // The next pack is chosen below only when a running timer has reached 0; without a timer nothing
  // changes here.
  if (!getTimerStatus(starterPackSlot)) return;
  const int left = timeLeft(starterPackSlot, starterPackSeconds);
  if (left > 0)
    starterPackTime->setText(timeText(left, TimeForm::Minutes));
  else
    nextStarterPack();
}

// What was paid for while its screen was closed.
void OfferButtons::deliver() {
  deliverPurchase(&panel);
  // An owed spin waits while the cart or a tour is in the way: a later update asks again.
  if (isSpinOwed() && !panel.child(screens::Cart) && !hints.isHintAvailable) panel.OpenPopup(screens::SpinWheel);
}

void OfferButtons::addNoAds() {
  // Registered while still hidden, so showNoAds() only has to make it visible.
  noAdsButton = picture(this, "UIT_NoadsBTN.png", topLeft(173, 452), {.hidden = true});
  if (key::FullAdCloseCounter >= 1 && getReachLevelGlobal() >= 9) showNoAds();
  panel.button(noAdsButton, [this] { panel.OpenPopup(screens::NoAds); });
}

void OfferButtons::showNoAds() { noAdsButton->visible = screens::has(screens::NoAds); }

void OfferButtons::addShop() {
  // The figure is the button; the sprite is what the finger hits.
  shopButton = picture(this, "RE2_UIT_BackBTN.png", topRight(1076, 581), {.scale = 0.87f, .opacity = 0});
  shopButton->identity = control::Shop;
  Skeleton* shop = figure(shopButton, "Shop Button", {54, 9});
  shop->setAnimation(0, "animation", false);
  shop->addAnimation(0, "animation", true);
  panel.button(
      shopButton,
      [this] {
        panel.OpenPopup(screens::Shop);
        if (hints.HintIdentity == shopButton->identity) panel.nextHintStep();
      },
      {0.25f, 0.2f}, shopButton->identity);
}
