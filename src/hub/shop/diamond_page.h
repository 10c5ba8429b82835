#pragma once

#include <vector>

#include "core/goods/offers.h"
#include "engine/widgets.h"

class GiftOfTheDay;
class RZ1ShopScreen;
struct Bundle;

// What is for sale for money: the special offer of the moment, the gift of the day between them, bundles, diamonds.
class DiamondPage : public ScrollView {
 public:
  explicit DiamondPage(RZ1ShopScreen& shop);
  void build() override;

  bool hasSpecialOffer() const { return offerTime; }
  void showTime();  // that the special offer has left
  void showGift();  // all of it, and of the special offer what has room beside it
  void showBundles();

  GiftOfTheDay* gift = nullptr;
  Node* firstBundle = nullptr;

 private:
  float addSpecialOffer(const std::vector<Offer>& offers);
  void addOffer(Node* ground, const std::string& image, const Offer& offer, Vec2 at);
  Node* addBundle(const Bundle& bundle, size_t number, float x);
  Node* addLargeBundle(const Bundle& bundle, float x);
  float addPacks(float x);
  Node* addPack(const Offer& pack, size_t number, Vec2 at);

  RZ1ShopScreen& shop;
  Label* offerTime = nullptr;
};
