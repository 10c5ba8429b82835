/*
 * Runs the shop popup: four tabs over three pages, of which the diamond page serves the first two.
 * build() makes the pages and tabs, enter() chooses where to start, and show() changes pages while
 * light() only marks a tab, also when scrolling passes from one half of the diamond page to the
 * other. The tick moves the clocks, pays for videos and delivers purchases, the last only while
 * mainLayer is idle, so waits run on that layer hold deliveries back. Closing may first hand out
 * the free gift of the lit tab.
 */
#include "hub/shop/shop.h"

#include <utility>

#include "bridge/host.h"
#include "core/goods/economy.h"
#include "core/goods/timers.h"
#include "core/links.h"
#include "core/sound.h"
#include "core/tags.h"
#include "core/ui/controls.h"
#include "core/ui/counter_panel.h"
#include "core/ui/effects.h"
#include "core/ui/hints.h"
#include "core/ui/screen.h"
#include "engine/particles.h"
#include "hub/deals/special_offer.h"
#include "hub/keys.h"
#include "hub/panel/panel.h"
#include "hub/services.h"
#include "hub/shop/booster_page.h"
#include "hub/shop/diamond_page.h"
#include "hub/shop/free_page.h"
#include "hub/shop/gift_of_day.h"
#include "hub/shop/keys.h"
#include "hub/shop/products.h"
#include "hub/tour/tour.h"

namespace {

constexpr Vec2 pageAt{568, 300};
constexpr float tabScale = 1.05f;  // of the one that is lit

}  // namespace

RZ1ShopScreen::RZ1ShopScreen(const ScreenCall& call)
    : Popup({.name = "RZ1ShopScreen", .onBegan = true, .backKey = true, .tick = 0.2f}),
      first(call.argument == 1   ? Boosters
            : call.argument == 2 ? FreeRewards
                                 : Diamonds) {}

void RZ1ShopScreen::build() {
  // Comes before the pages are made, since the diamond page shows the offer. Switching off a timer
  // that has run out keeps enter() from counting it as a reason for the first tab.
  renewSpecialOffer();
  if (timeLeft(slot::SpecialOffer, specialOfferSeconds) == 0) setTimerStatus(slot::SpecialOffer, false);
  counters = add<CommonCDPanel>(50);
  counters->createBoostPanel();

  diamondPage = mainLayer->add<DiamondPage>(2, -1, *this);
  boosterPage = mainLayer->add<BoosterPage>(2, -1, *this);
  freePage = mainLayer->add<FreePage>(2, -1, *this);
  // Indexed by Tab, so the order must follow the enum; the diamond page stands in it twice on
  // purpose.
  pages = {diamondPage, diamondPage, boosterPage, freePage};
  // The free page as a whole doesn't scroll, only its strip of days does. During a hint no page
  // scrolls by hand, so the control pointed at stays in place.
  for (ScrollView* page : pages) page->enabled = page != freePage && !hints.isHintAvailable;
  diamondPage->happened = [this](ScrollView::Event event) {
    if (event == ScrollView::Event::Moved) followPage();
  };

  cross =
      picture(mainLayer, "JQ1_RE_CMNClose1.png", {WidthAdjust / 2 + 1103 - NotchPixel, HeightAdjust + 605}, {.z = 1});
  button(
      cross, [this] { close(); }, {0.1f}, control::ShopCross);
  Node* support = supportLine(mainLayer, {WidthAdjust - NotchPixel + 1090, 16 - HeightAdjust});
  support->anchor = {1, 0.5f};
  button(support, [] { openLink(Link::Support); });

  // Without a translation the tab gets a picture for its title and an empty text, which leaves its
  // label null.
  const bool inWords = isTranslated("Just For You");
  addTab(JustForYou, 248, inWords ? "Just For You" : "");
  addTab(Diamonds, 429, "Shop");
  addTab(Boosters, 610, "Boosters");
  addTab(FreeRewards, 791, "Free");
  if (!inWords) picture(tabs[JustForYou].button, "Shop_JSFTitle.png", mid(), {.z = 1});
  exclamation = picture(tabs[JustForYou].button, "UIT_Exclamation.png", {30, 10}, {.z = 1});
  exclamation->visible = diamondPage->hasSpecialOffer() || key::ShopGiftOfTheDayAvailable;
  refresh();
}

void RZ1ShopScreen::addTab(Tab tab, float x, const char* words) {
  const Vec2 home{x, 616 + HeightAdjust};
  MSSprite* back = picture(mainLayer, "RE2_ShopScreenBackBTN.png", home, {.z = -2});
  tabs[tab] = {home, back, *words ? text(back, words, mid(0, 5), 45, {150, 48}) : nullptr};
  button(
      back,
      [this, tab] {
        if (lit == tab) return;
        // In this order, because light() stops the actions of the tabs and would cut off the tap
        // effect.
        show(tab, true);
        TapEffect(tabs[tab].button);
      },
      {0, 0.5f}, 0);
}

float RZ1ShopScreen::enter() {
  constexpr float seconds = 0.5f;
  PopupIn_SFX();
  background->run(sequence(wait(0.1f), fadeTo(0.3f, 255)));
  // A hint overrides the requested tab and skips the effects, and 0 is returned since there is
  // nothing to wait for.
  if (hints.isHintAvailable) {
    show(Boosters, false);
    return 0;
  }
  RZPopupJellyEffect(cross, seconds);
  // Does nothing visible, but keeps mainLayer busy, so update() delivers no purchase during the
  // entrance.
  mainLayer->run(wait(seconds));
  const bool featured = getTimerStatus(slot::SpecialOffer) || key::ShopGiftOfTheDayAvailable;
  // Only the default start gives way to the special offer or gift; a caller that asked for
  // boosters or free rewards gets them.
  show(first == Diamonds && featured ? JustForYou : first, true);
  if (lit == JustForYou && diamondPage->hasSpecialOffer()) celebrateOffer();
  return seconds;
}

// ---- tabs and pages

void RZ1ShopScreen::show(Tab tab, bool popsIn) {
  // Moving the pages can report a scroll, and followPage() would then light a tab in the middle of
  // the change. The flag holds it off until the end.
  turning = true;
  for (ScrollView* page : pages) page->position = parked;
  // Puts the middle of the page at pageAt. For the free page, 1136 by 600, that is 568 - 568 and
  // 300 - 300, so its corner comes to 0, 0.
  pages[tab]->position = pageAt - pages[tab]->size().centre();
  boosterPage->showStock();
  if (tab == JustForYou) diamondPage->showGift();
  if (tab == Diamonds) diamondPage->showBundles();
  if (tab == FreeRewards) freePage->showToday();
  light(tab);
  if (popsIn) popIn(tab);
  turning = false;
}

void RZ1ShopScreen::popIn(Tab tab) {
  float after = 0;
  for (Node* item : pages[tab]->inner()->children()) {
    // An item still in motion may have a scale of 0 or something in between, and saving that as
    // its own would leave it at the wrong size.
    if (!item->idle()) continue;
    const Scale own = item->scale;
    item->scale = 0;
    item->run(sequence(wait(after), scaleTo(0.2f, own)));
    // Items follow each other by 0.02 seconds: the tenth starts after 0.18 and is full size at
    // 0.38.
    after += 0.02f;
  }
}

void RZ1ShopScreen::celebrateOffer() {
  for (const Vec2 corner : {Vec2{100, 100}, Vec2{100, 540}, Vec2{1036, 540}, Vec2{1036, 100}})
    for (const char* plist : {"RD_OfferBlast1.plist", "RD_OfferBlast2.plist"}) {
      ParticleSystem* blast = sparks(mainLayer, plist, corner, 50);
      // Each blast plays, starts again after 0.7 seconds and is removed 3 seconds later; the sound
      // below falls on the second burst.
      blast->run(sequence(wait(0.7f), call([blast] { blast->restart(); }), wait(3), removeSelf()));
    }
  once(0.7f, "sparkle", [] { playSound("OFFER POPUP SPARKLE.mp3"); });
}

void RZ1ShopScreen::light(Tab tab) {
  lit = tab;
  for (size_t i = 0; i < tabs.size(); ++i) {
    const auto& [home, back, words] = tabs[i];
    const bool on = i == size_t(tab);
    // A tap effect may still be changing the scale and would overwrite the values set below.
    back->stopActions();
    back->setPicture(on ? "ShopN2_SelectedTab.png" : "RE2_ShopScreenBackBTN.png");
    back->scale = on ? tabScale : 1;
    // The lit tab sinks by 7 if it has words; the one with a picture for its title keeps its
    // height.
    back->position = home - Vec2{0, on && words ? 7.0f : 0.0f};
    back->setZ(on ? -1 : -2);
    if (!words) continue;
    words->textColor = on ? Color4B{} : CMNTextColor;
    words->setOutline({16, 90, 12}, on ? 2 : 0);
    words->position = mid(0, on ? 7 : 5).on(*back);
  }
  exclamation->position = tab == JustForYou ? Vec2{25, 15} : Vec2{30, 10};
}

// The first page has two tabs: what is free or special comes before the bundles.
void RZ1ShopScreen::followPage() {
  // Besides changes made by show(), scrolling of a page that isn't the lit one is ignored.
  if (turning || pages[lit] != diamondPage) return;
  // The inner node moves left as the player scrolls, so its negated x is the left edge of the view
  // in page coordinates.
  const float left = -diamondPage->inner()->position.x;
  // Between the two edges the lit tab stays, so it doesn't flicker near a border. With the gift at
  // 500 and the first bundle at 800, a view at 600 keeps whichever tab was lit.
  const Tab passed = left < diamondPage->gift->box().left()          ? JustForYou
                     : left > diamondPage->firstBundle->box().left() ? Diamonds
                                                                     : lit;
  if (passed != lit) light(passed);
}

// ---- what its pages ask for

void RZ1ShopScreen::onTap(Button* tapped, std::function<void()> answer, int hint) {
  button(tapped, std::move(answer), {0, 0.4f}, hint);
}

Button* RZ1ShopScreen::buyButton(Node* card, const Offer& offer, At at, bool showsTag, void (*purchase)(int product)) {
  Button* buy = pushButton(card, "JQ1_RE_CMNBtn1.png", at, {202, 75});
  Label* price = priceLabel(buy, productFlag(offer.product), offer.price);
  if (offer.off > 0) CreateLabelWithOffPrice(price, buy, offer.off, showsTag);
  // The product number is copied into the answer, so the button doesn't need the offer to live on.
  onTap(buy, [purchase, product = offer.product] { purchase(product); });
  return buy;
}

void RZ1ShopScreen::goodsFly() {
  // The stock is refreshed after 1.25 seconds, when the goods have had time to fly. The further
  // 0.5 keeps mainLayer busy, so a purchase waits 1.75 in all.
  mainLayer->run(sequence(wait(1.25f), call([this] { refresh(); }), wait(0.5f)));
}

void RZ1ShopScreen::refresh() {
  boosterPage->showStock();
  diamondPage->gift->refresh();
  freePage->refresh();
}

void RZ1ShopScreen::update(float) {
  diamondPage->showTime();
  freePage->look();
  // Waits for the entrance and for flying goods to finish; what was paid meanwhile is picked up on
  // a later tick.
  if (mainLayer->idle()) deliverPurchase(this);
}

void RZ1ShopScreen::received() {
  exclamation->visible = key::ShopGiftOfTheDayAvailable;
  refresh();
}

void RZ1ShopScreen::acknowledged() {
  show(Diamonds, false);
  // Has to follow show(), which scrolls to the bundles itself.
  diamondPage->jumpTo(99);
}

Node* RZ1ShopScreen::hinted(int identity) {
  Node* control = Popup::hinted(identity);
  // The cross lies outside the pages, so there is nothing to scroll for it.
  if (control && control != cross) boosterPage->bringIntoView(*control);
  return control;
}

// ---- leaving

RZUI_TopPanel* RZ1ShopScreen::onHub() const { return dynamic_cast<RZUI_TopPanel*>(parent()); }

// Not when the clock forbids it: the player would never get out.
bool RZ1ShopScreen::takeFreeGift() {
  if (hints.isHintAvailable || !device.IsDeviceTimeAuto) return false;
  // Only the gift of the lit tab is given: leaving from the boosters gives none, even if one is
  // waiting.
  return (lit == FreeRewards && freePage->claim()) || (lit == JustForYou && diamondPage->gift->claim());
}

void RZ1ShopScreen::close() {
  // The gift opens and the shop stays. By the next press it has been taken, claim() returns false
  // and the shop closes.
  if (takeFreeGift()) return;
  if (hints.isHintAvailable) {
    // Read before hintCallback(), which may change the activity of the hint.
    const bool goesOn = onHub() && isBoosterTour(hints.SelectedHintActivity);  // to the level's start
    if (onHub()) hub::hintCallback();
    if (onHub() && !goesOn) offerFreeDiamonds();
    return remove();
  }
  Popup::close();
  const RZUI_TopPanel* hub = onHub();
  if (!hub || hub->goesBack) return;
  // Where free diamonds aren't to be offered, the hub is told at once that the shop has closed.
  if (hub->refusedVideo || key::IsPopupAutoOpenRunning || !screens::has(screens::FreeDiamonds))
    return hub::eventClosed();
  mainLayer->run(sequence(wait(0.2f), call([this] {
                            if (!hints.isHintAvailable) offerFreeDiamonds();  // else a tour has begun
                          })));
}

// Hung on the shop's parent, because the shop itself is on its way out.
void RZ1ShopScreen::offerFreeDiamonds() { screens::open(screens::FreeDiamonds, {.parent = parent(), .z = 100}); }

// The hub's panel hears the key itself.
void RZ1ShopScreen::back() {
  // closePopupOn() acts as well as answers, so it stands last and runs only if the first two
  // checks let the key through. If it closed a popup on top, the shop stays.
  if (!RZUI_TopPanel::onScreen() && !isInAppRunning() && !closePopupOn(this)) close();
}

namespace {
const ListPopup<RZ1ShopScreen> listed{screens::Shop};
}
