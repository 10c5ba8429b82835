/*
 * Weak deals: no offers, no keys and no popups, so callers of the two open functions get null.
 */
#include "core/offers.h"
#include "hub/services.h"

[[gnu::weak]] Node* openNotEnoughKeys(Node*, int, int, bool) { return nullptr; }
[[gnu::weak]] Node* openFreePack(Node*, bool) { return nullptr; }
[[gnu::weak]] std::vector<Offer> specialOffers() { return {}; }
// A look is given even though the list of offers is empty, so both picture names are always
// filled.
[[gnu::weak]] OfferLook specialOfferLook() {
  return {"SPOfferBack_MerryChristmas.png", "SC9_SPOffer_MerryChristmas.png"};
}
[[gnu::weak]] void ChangeSpecialOfferDaily() {}
[[gnu::weak]] int GetMysteryKeyAchieved() { return 0; }
[[gnu::weak]] void SETMysteryKeyAchieved(int) {}
