/*
 * Draws one free booster for a day, saves it in the settings and shows it on a panel in the shop.
 * The panel holds two layers, the gift and the wait for the next one, and refresh() shows one of
 * them by the saved flag. claim() takes that flag and opens the gift.
 */
#include "hub/shop/gift_of_day.h"

#include "bridge/host.h"
#include "core/goods/boosters.h"
#include "core/progress/progress.h"
#include "core/tags.h"
#include "engine/chance.h"
#include "engine/format.h"
#include "events/kit/doors.h"
#include "hub/services.h"
#include "hub/shop/countdowns.h"
#include "hub/shop/keys.h"
#include "hub/shop/shop.h"

// A new draw overwrites the last one, so unclaimed gifts don't pile up.
void drawGiftOfTheDay() {
  using namespace booster;
  std::vector<int> gifts{Candy, MagicServe, InstaServe, DoubleCoin, NoBurn, InstaCook, AutoServe};
  // Drops boosters the player hasn't unlocked: at level 10 one that unlocks at 10 stays and one
  // that unlocks at 12 goes. If none is left, ExtraChance, which isn't in the list, is given
  // instead.
  std::erase_if(gifts, [](int id) { return Common::getBoostUnlockLevel(id) > getReachLevelGlobal(); });
  key::ShopGFDailyGift = gifts.empty() ? ExtraChance : chance::pick(gifts);
  key::ShopGFDailyGiftValue = 1;
  key::ShopGiftOfTheDayAvailable = true;
}

namespace {
// Read from the settings at each call, so panel and claim() go by the same saved draw; it doesn't
// depend on the flag that claim() has taken by then.
Gift todaysGift() { return asGiven({goods::Code(key::ShopGFDailyGift.get()), key::ShopGFDailyGiftValue}, 2); }
}  // namespace

void GiftOfTheDay::build() {
  text(this, "Gift Of The Day", top(0, -38), 35, {220, 45}, {.outline = {118, 0, 55}, .width = 2});
  ::picture(this, "Shop_Devider.png", right(5));
  addWaiting();
  addGift();
  refresh();
  // Fills the clock at once instead of leaving it empty for the first half second. Both this and
  // refresh() need the layers made above.
  update(0);
  updateEvery(0.5f);
}

void GiftOfTheDay::addWaiting() {
  waiting = add();
  waiting->setSize(size());
  waiting->anchor = {0, 0};
  ::picture(waiting, "Shop_FreeGiftBoxNew.png", bottom(0, 316));
  time = clockStrip(waiting, bottom(0, 149));
  text(waiting, "Return For a Gift", bottom(0, 65), 45, {135, 120}, {.outline = {61, 23, 96}, .width = 2});
}

void GiftOfTheDay::addGift() {
  gift = add();
  gift->setSize(size());
  gift->anchor = {0, 0};
  const auto [code, amount] = todaysGift();
  ::picture(gift, getBoosterIMGBig(code, true), bottom(0, 305));
  MSSprite* plate = ::picture(gift, "Shop_FreeGiftPanel.png", bottom(0, 126));
  // Boosters that last show minutes, such as 5m, the others a plain count.
  text(plate, format(lasts(code) ? "%dm" : "%d", amount), mid(0, 3), 45, {100, 100}, {.width = 2});
  Button* take = pushButton(gift, "JQ1_RE_CMNBtn1.png", bottom(0, 55), {202, 75}, {}, {.z = 20});
  text(take, "Claim", mid(0, 8), 65, {180, 60}, {.buttonStyle = 0});
  shop.onTap(take, [this] {
    if (!device.IsDeviceTimeAuto) return demoClass::ShowTimePopup();
    claim();
  });
}

void GiftOfTheDay::refresh() {
  gift->visible = key::ShopGiftOfTheDayAvailable;
  waiting->visible = !gift->visible;
}

bool GiftOfTheDay::claim() {
  // The flag goes before the gift opens, so a second call finds nothing to give.
  if (!take(key::ShopGiftOfTheDayAvailable)) return false;
  return openGift(&shop, 1000, screens::Gift, {todaysGift()}, {.event = "Gift Of The Day", .doubles = true});
}

void GiftOfTheDay::update(float) { time->setText(timeToMidnight()); }

namespace {
// Reads the flag afresh each time, so it works without a panel. The shop it names opens on the
// gift's tab by default while the flag is set.
const ListEvent door{{.event = event::GiftOfTheDay,
                      .waiting = [] { return key::ShopGiftOfTheDayAvailable.get(); },
                      .popup = [] { return int(screens::Shop); }}};
}
