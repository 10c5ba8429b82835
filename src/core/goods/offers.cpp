/*
 * Sells offers on price buttons and hands over what was paid for. buyButton builds the button,
 * with the store's price or the offer's own, and CreateLabelWithOffPrice dresses it as an offer
 * when a percentage is set. That function watches the label and builds its additions anew when the
 * text changes, with priceBefore working out the struck-through price. bought is meant to be
 * polled: it takes a waiting purchase, counts it and returns the goods, but credits nothing
 * itself.
 */
#include "core/goods/offers.h"

#include <algorithm>
#include <array>
#include <cctype>
#include <cmath>

#include "bridge/state.h"
#include "core/account.h"
#include "core/goods/economy.h"
#include "core/goods/rewards.h"
#include "core/settings.h"
#include "engine/format.h"

SC9Sprite* buyButton(Node* card, const Offer& offer, At at, Size size) {
  SC9Sprite* button = slice(card, "JQ1_RE_CMNBtn1.png", at, size);
  Label* price = priceLabel(button, productFlag(offer.product), offer.price);
  if (offer.off > 0) CreateLabelWithOffPrice(price, button, offer.off, true);
  return button;
}

// The purchase is counted under the part of the flag after its last dot, or under the whole flag
// if it has none. A quantity below 1 counts as one piece. Three pieces of 100 coins and 60
// infinite minutes give 300 coins, but still 60 minutes.
std::optional<Gifts> bought(const Offer& offer) {
  const std::string flag = productFlag(offer.product);
  if (!takePurchase(flag)) return {};
  const int pieces = std::max(getInAppQuantity(), 1);
  Setting<int>{flag.substr(flag.rfind('.') + 1)} += pieces;
  saveDue.IsUpdateInAppDataBase = true;
  Gifts goods = offer.goods;
  for (Gift& gift : goods)
    if (!lasts(gift.code)) gift.amount *= pieces;  // minutes are sold once
  return goods;
}

// ---- the price before it went down

namespace {

// In the form of the new one: "4,99 €" -> "9,98 €". Only a last part of one or two digits is a fraction, as in
// "Rs. 1,299.00", or one of three in money that has thousandths: "KWD 0.900". "": this isn't a price.
std::string priceBefore(const std::string& now, int percent) {
  // Without a digit, first becomes the length and end wraps round to 0, so the loop doesn't run
  // and the amount stays 0.
  const size_t first = std::min(now.find_first_of("0123456789"), now.size());
  const size_t end = now.find_last_of("0123456789") + 1;
  const size_t point = now.substr(0, end).find_last_of(".,");
  const bool fine = std::ranges::any_of(std::array{"BHD", "JOD", "KWD", "LYD", "OMR", "TND"},
                                        [&](const char* money) { return now.find(money) != now.npos; });
  // A point before the first digit belongs to the currency, as in "Rs. 500". In "1,299" three
  // digits follow, so the comma only groups and the amount is 1299.
  int decimals = point != now.npos && point > first ? int(end - point) - 1 : 0;
  if (decimals > (fine ? 3 : 2)) decimals = 0;
  double amount = 0;
  for (size_t i = first; i < end; ++i)
    if (std::isdigit(static_cast<unsigned char>(now[i]))) amount = 10 * amount + (now[i] - '0');
  if (amount <= 0) return "";
  // For "4,99 €" at 50: 499 / 100 * 100 / 50 gives "9.98", and the comma is put back below.
  std::string before = format("%.*f", decimals, amount / std::pow(10, decimals) * 100 / percent);
  if (decimals > 0) std::ranges::replace(before, '.', now[point]);
  return now.substr(0, first) + before + now.substr(end);
}

}  // namespace

void CreateLabelWithOffPrice(Label* price, Node* button, int percent, bool showTag) {
  button->removeChild("OrgPrize");
  button->removeChild("PrizeLabel");
  // Set before the early returns, so that a text without a usable price is still watched until the
  // store's price replaces it.
  price->every(0.5f, "offer", [=, seen = price->text()](float) {
    if (price->text() != seen) CreateLabelWithOffPrice(price, button, percent, showTag);
  });
  if (percent < 1 || percent > 99) return;  // the old price would not be above the new one
  const std::string before = priceBefore(price->text(), percent);
  if (before.empty()) return;

  price->position = mid(0, 12).on(*button);
  price->setBox({button->width() - 40, button->height() - 40});
  auto full = createLabelSystemFONT(button, before, 25, {105, 25}, mid(0, -15).on(*button), {9, 54, 4});
  full->setFont("POETSENONE-REGULAR.ttf", 25);
  full->name = "OrgPrize";
  picture(full, "RE2_Shop_CrossSign.png", mid());

  auto tag = picture(button, "ShopN2_Label2.png", left(20),
                     {.anchor = {0.9f, 0.1f}, .scale = 0.7f, .z = 2, .name = "PrizeLabel", .hidden = !showTag});
  tag->run(forever(sequence(rotateTo(0.1f, -5), rotateTo(0.2f, 5), rotateTo(0.1f, 0), wait(1.5f))));
  auto words = text(tag, format("%d%%\n", percent) + MultiLanguage("Off"), mid(0, 3), 58, {70, 58},
                    {.colour = {255, 255, 53}, .outline = {157, 0, 0}, .width = 2, .spacing = -4});
  words->rotation = -15;
}
