#pragma once

#include <optional>
#include <string>

#include "core/ui/widgets.h"

// What the store sells for money, from the tap to the goods:
//
//   button(buyButton(card, offer, bottom(0, 3)), [=] { demoClass::getInApp(offer.product); }, {0, 0.5f});
//   ...
//   void update(float) override {
//     if (const auto goods = bought(offer)) openCart(this, *goods);
//   }
struct Offer {
  int product;        // for getInApp
  std::string price;  // until the store has named its own
  Gifts goods;        // of one piece
  int off = 0;        // percent: the price is an offer. 50: only there the tag and the old price agree
};
SC9Sprite* buyButton(Node* card, const Offer& offer, At at, Size size = {202, 75});
// Once for each purchase, and counts it. Deliver the goods in the same frame: nothing else remembers them.
std::optional<Gifts> bought(const Offer& offer);

// Makes a price button an offer: the full price struck through below, and a tag with the percentage.
void CreateLabelWithOffPrice(Label* price, Node* button, int percent, bool showTag);
