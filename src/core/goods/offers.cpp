#include "core/goods/offers.h"

#include <algorithm>

#include "bridge/state.h"
#include "core/account.h"
#include "core/goods/economy.h"
#include "core/goods/rewards.h"
#include "core/settings.h"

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
