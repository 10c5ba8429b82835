/*
 * Runs a rotating sale of two products whose boosters and pictures depend on the theme of the
 * moment. The theme's place is saved, counted from 1, and moves on by timer or starts over with a
 * new day. Because a purchase may be answered after the theme has changed, the place is copied
 * twice: when an offer is shown and when its price is tapped. The popup polls
 * boughtSpecialOffer(), which rebuilds the goods from these copies.
 */
#include "hub/deals/special_offer.h"

#include <algorithm>

#include "bridge/host.h"
#include "core/app_keys.h"
#include "core/goods/boosters.h"
#include "core/goods/offers.h"
#include "core/goods/timers.h"
#include "core/settings.h"
#include "core/tags.h"
#include "core/ui/counter_panel.h"
#include "core/ui/popup.h"
#include "hub/deals/edge_sparks.h"
#include "hub/services.h"
#include "hub/shop/countdowns.h"

using namespace goods;

namespace {

const Setting<int> WhichSpecialOffer{"WhichSpecialOffer"},  // 1: the first theme of the day
    SpecialOfferShown{"SpecialOfferShown"},                 // the one that the player saw last,
    SpecialOfferExtra{"SpecialOfferExtra"};                 // and its "% extra"
// ... and the one that he saw when he tapped that product's price
const Settings<int, int> SpecialOfferChosen{"SpecialOfferChosen_%d"};

// The order of the entries matters beyond this table: a theme is saved as its place, so moving one
// changes what a saved place stands for.
struct Theme {
  const char *ground, *card;  // names of the pictures, without what all have in common
  Code boosters[3];
  float lower = 0;  // the cards; the title, too
  Color4B outline{3, 33, 65};
};
// They follow each other; each day begins with the first.
constexpr Theme themes[] = {
    {"FlashSale", "FlashSale", {MagicServe, DoubleCoin, NoBurn}},
    {"MerryChristmas", "MerryChristmas", {InstaServe, DoubleCoin, ExtraChance}},
    {"BlingSale", "BlingSale", {MagicServe, ExtraTime, ExtraCustomer}},
    {"Valentine", "Valentine", {DoubleCoin, InstaServe, NoBurn}},
    {"HoliSale", "HoliSale", {ExtraChance, ExtraCustomer, MagicServe}},
    {"SaintPatrickDay", "MerryChristmas", {NoBurn, ExtraTime, InstaServe}},
    {"Ramadan", "Ramadan", {ExtraChance, ExtraTime, ExtraCustomer}, 10},
    {"PIDay", "MerryChristmas", {InstaServe, NoBurn, AutoServe}},
    {"WomensDay", "WomensDay", {ExtraTime, MagicServe, DoubleCoin}, 5},
    {"EasterDay", "EasterDay", {ExtraChance, ExtraTime, ExtraCustomer}, 5, {0, 50, 76}},
    {"BeeDay", "BeeDay", {ExtraChance, ExtraTime, ExtraCustomer}, 5},
    {"FriendShipDay", "FriendShipDay", {InstaServe, NoBurn, AutoServe}, 5},
    {"MusicFestival", "MusicFestival", {ExtraTime, MagicServe, DoubleCoin}, 5},
    {"SummerOffer", "SummerOffer", {ExtraChance, ExtraTime, ExtraCustomer}},
};

// The default is read anew at each call, so theme() follows the saved place. A place of 0, as
// before the first start, or one beyond the table falls back to the first theme.
const Theme& theme(int place = WhichSpecialOffer) {
  return themes[place >= 1 && place <= int(std::size(themes)) ? place - 1 : 0];
}

std::vector<Offer> offersOf(const Theme& theme, int off = tuning.OfferPerValue) {
  const auto [a, b, c] = theme.boosters;
  // The larger pack grows in steps, not in proportion: 150 and everything from 200 give 500
  // diamonds, while 100 or 199 give 400.
  const int diamonds = off == 150 || off >= 200 ? 500 : 400;
  return {{17, "$ 2.99", {{Diamonds, 200}, {a, 2}, {b, 2}, {c, 2}}, off},
          {18, "$ 3.99", {{Diamonds, diamonds}, {InfiniteLives, 30}, {a, 6}, {b, 6}, {c, 6}}, off}};
}

}  // namespace

std::vector<Offer> specialOffers() { return offersOf(theme()); }

void rememberSpecialOffer() {
  SpecialOfferShown = WhichSpecialOffer.get();
  SpecialOfferExtra = tuning.OfferPerValue;
}

void buySpecialOffer(int product) {
  // Must be saved before the store is called, since the answer is matched against it. It copies
  // the shown place, so rememberSpecialOffer() has to run when the offer appears.
  SpecialOfferChosen(product) = SpecialOfferShown.get();
  demoClass::getInApp(product);
}

std::optional<Gifts> boughtSpecialOffer() {
  for (const size_t card : {0, 1}) {
    // The product numbers are the same in all themes, so the present offers serve to find them.
    // Without a place saved at a tap, the theme shown last decides. Just one purchase is returned
    // per call, so callers repeat until nothing comes.
    const int chosen = SpecialOfferChosen(specialOffers()[card].product);
    const Theme& seen = theme(chosen ? chosen : SpecialOfferShown.get());
    if (const auto goods = bought(offersOf(seen, SpecialOfferExtra)[card])) return goods;
  }
  return {};
}

OfferLook specialOfferLook() {
  return {std::string("SPOfferBack_") + theme().ground + ".png", std::string("SC9_SPOffer_") + theme().card + ".png"};
}

// ---- one after the other

namespace {
void showAnew() {
  SaveTimeCommon(slot::SpecialOffer);
  SaveTimeCommon(slot::SpecialOfferChange);
}
}  // namespace

void startSpecialOffers() {
  WhichSpecialOffer = 1;
  // Alternates between 1 and 2; any other value becomes 1.
  key::OfferPopupCounter = key::OfferPopupCounter == 1 ? 2 : 1;
  showAnew();
}

void ChangeSpecialOfferDaily() {
  const int place = WhichSpecialOffer;
  // With 14 themes, 13 leads to 14 and 14 back to 1.
  WhichSpecialOffer = place < int(std::size(themes)) ? place + 1 : 1;
}

void renewSpecialOffer() {
  // An offer lasts 600 seconds and the next waits 60 more: at 660 nothing happens, at 661 the
  // theme changes and both timers start again.
  constexpr int changeSeconds = specialOfferSeconds + 60;
  if (!getTimerStatus(slot::SpecialOfferChange) || getSavedTimeCommon(slot::SpecialOfferChange) <= changeSeconds)
    return;
  ChangeSpecialOfferDaily();
  showAnew();
}

namespace {

class RZOfferPopup : public Popup {
 public:
  RZOfferPopup()
      : Popup({.name = "RZOfferPopup", .onBegan = true, .tellsHub = true, .tick = 0.25f}), offers(specialOffers()) {}

 private:
  void build() override {
    rememberSpecialOffer();
    add<CommonCDPanel>(50);
    const float lower = theme().lower;
    const OfferLook look = specialOfferLook();
    MSSprite* ground = picture(mainLayer, look.ground, {568, 325});
    text(ground, "Special Offer Just For You, Grab Now!", mid(0, lower > 0 ? 85 : 100), 35, {500, 40},
         {.outline = theme().outline, .width = 2});

    MSSprite* cross = closeCross(mainLayer);
    button(cross, [this] { close(); }, {0.1f});
    addCard(slice(ground, look.card, {396, 255 - lower}, {358, 275}), offers[0]);
    addCard(slice(ground, look.card, {775, 255 - lower}, {358, 275}), offers[1]);

    time = clockStrip(mainLayer, {568, 30});
    time->setText("01h 01m");
    addEdgeSparks(mainLayer);
  }

  void addCard(Node* card, const Offer& offer) {
    // The pack with lives needs room for a heart, so its diamonds are drawn smaller and higher, at
    // 218 instead of 168.
    const bool lives = std::ranges::any_of(offer.goods, lasts, &Gift::code);
    Vec2 place{212, 225};
    for (const auto& [code, amount] : offer.goods) {
      if (goodOf(code) == Good::Diamonds) {
        MSSprite* icon =
            picture(card, "Shop_SPOfferDiamond.png", {90, lives ? 218 : 168}, {.scale = lives ? 0.65f : 1});
        text(icon, amountText(code, amount), bottom(0, lives ? -20 : -30), 43, {120, 43}, {.colour = navy});
      } else if (lasts(code)) {
        MSSprite* icon = picture(card, "RE2_AEGift_InfinityHeart.png", {90, 113}, {.scale = 0.7f});
        text(icon, amountText(code, amount), bottom(0, -10), 43, {150, 43}, {.colour = navy});
      } else {
        picture(card, getBoosterIMGBig(code, true), place, {.fit = 60});
        text(card, amountText(code, amount), place + Vec2{60, 0}, 40, {70, 40},
             {.colour = navy, .anchor = {0, 0.5f}, .align = Align::Left});
        // Three boosters stand below each other at 225, 151.5 and 78.
        place.y -= 73.5f;
      }
    }
    button(buyButton(card, offer, bottom(0, 3), {210, 82}), [&offer] { buySpecialOffer(offer.product); }, {0, 0.5f});
  }

  void update(float) override {
    while (const auto goods = boughtSpecialOffer()) openCart(this, *goods);
    showTimeLeft(time, slot::SpecialOffer, specialOfferSeconds, TimeForm::Minutes);
  }

  static constexpr Color4B navy{5, 11, 106};
  // Fixed when the popup is made: the cards keep their goods if the theme moves on meanwhile. The
  // price buttons hold references into this list, so it must not be refilled.
  const std::vector<Offer> offers;
  Label* time = nullptr;
};

const ListPopup<RZOfferPopup> listed{screens::SpecialOffer};

}  // namespace
