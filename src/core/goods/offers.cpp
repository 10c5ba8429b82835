#include "core/goods/offers.h"

#include <algorithm>
#include <cctype>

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

struct Price {
  std::string currency;  // what stands before the number
  double amount = 0;
};

// Stores write "$ 4.99", "4,99 €" and "Rs. 1,299.00": only a last part of one or two digits is a fraction.
Price readPrice(const std::string& text) {
  const size_t first = std::min(text.find_first_of("0123456789"), text.size());
  const size_t end = text.find_last_of("0123456789") + 1;
  const size_t point = text.substr(0, end).find_last_of(".,");
  const bool fraction = point != std::string::npos && point > first && end - point <= 3;
  Price price{text.substr(0, first)};
  double digit = 1;
  for (size_t i = end; i-- > first;) {
    if (!std::isdigit(static_cast<unsigned char>(text[i]))) continue;
    price.amount += (text[i] - '0') * digit;
    digit *= 10;
  }
  if (fraction) price.amount /= end - point == 3 ? 100 : 10;
  if (first == text.size()) price = {};
  return price;
}

}  // namespace

void CreateLabelWithOffPrice(Label* price, Node* button, int percent, bool showTag) {
  button->removeChild("OrgPrize");
  button->removeChild("PrizeLabel");
  price->every(0.5f, "offer", [=, seen = price->text()](float) {
    if (price->text() != seen) CreateLabelWithOffPrice(price, button, percent, showTag);
  });
  const auto [currency, amount] = readPrice(price->text());
  if (amount <= 0 || percent < 1 || percent > 99) return;  // the old price would not be above the new one

  price->position = mid(0, 12).on(*button);
  price->setBox({button->width() - 40, button->height() - 40});
  auto full = createLabelSystemFONT(button, currency + format("%.2f", amount * 100 / percent), 25, {105, 25},
                                    mid(0, -15).on(*button), {9, 54, 4});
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
