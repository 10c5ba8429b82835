#pragma once

#include <optional>
#include <string>
#include <vector>

#include "core/goods/offers.h"

constexpr int specialOfferSeconds = 10 * 60;  // so long it is on
void startSpecialOffers();                    // of a new day
void ChangeSpecialOfferDaily();               // to the next theme

std::vector<Offer> specialOffers();  // the two of the present theme; the shop shows them, too
struct OfferLook {
  std::string ground, card;  // pictures of the theme
};
OfferLook specialOfferLook();

// The store may answer when another offer is on: the player gets what he saw when he tapped the price.
void rememberSpecialOffer();  // the present one is on show
void buySpecialOffer(int product);
std::optional<Gifts> boughtSpecialOffer();
