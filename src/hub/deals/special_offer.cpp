#include "bridge/state.h"
#include "core/offers.h"
#include "core/settings.h"
#include "hub/services.h"

namespace {

const Setting<int> WhichSpecialOffer{"WhichSpecialOffer"};  // 1: the first theme of the day

struct Theme {
  const char *ground, *card;  // names of the pictures, without what all have in common
  int boosters[3];
};
// They follow each other; each day begins with the first.
constexpr Theme themes[] = {
    {"FlashSale", "FlashSale", {5007, 5005, 5004}},
    {"MerryChristmas", "MerryChristmas", {5006, 5005, 5002}},
    {"BlingSale", "BlingSale", {5007, 5001, 5000}},
    {"Valentine", "Valentine", {5005, 5006, 5004}},
    {"HoliSale", "HoliSale", {5002, 5000, 5007}},
    {"SaintPatrickDay", "MerryChristmas", {5004, 5001, 5006}},
    {"Ramadan", "Ramadan", {5002, 5001, 5000}},
    {"PIDay", "MerryChristmas", {5006, 5004, 5009}},
    {"WomensDay", "WomensDay", {5001, 5007, 5005}},
    {"EasterDay", "EasterDay", {5002, 5001, 5000}},
    {"BeeDay", "BeeDay", {5002, 5001, 5000}},
    {"FriendShipDay", "FriendShipDay", {5006, 5004, 5009}},
    {"MusicFestival", "MusicFestival", {5001, 5007, 5005}},
    {"SummerOffer", "SummerOffer", {5002, 5001, 5000}},
};

const Theme& theme() {
  const int place = WhichSpecialOffer;
  return themes[place >= 1 && place <= int(std::size(themes)) ? place - 1 : 0];
}

}  // namespace

std::vector<Offer> specialOffers() {
  const auto [a, b, c] = theme().boosters;
  const int off = tuning.OfferPerValue, diamonds = off == 150 || off >= 200 ? 500 : 400;
  return {{17, "$ 2.99", {{2627, 200}, {a, 2}, {b, 2}, {c, 2}}, off},
          {18, "$ 3.99", {{2627, diamonds}, {2628, 30}, {a, 6}, {b, 6}, {c, 6}}, off}};
}

OfferLook specialOfferLook() {
  return {std::string("SPOfferBack_") + theme().ground + ".png", std::string("SC9_SPOffer_") + theme().card + ".png"};
}

void ChangeSpecialOfferDaily() {
  const int place = WhichSpecialOffer;
  WhichSpecialOffer = place < int(std::size(themes)) ? place + 1 : 1;
}
