#pragma once

#include "core/ui/layout.h"

class RZ1ShopScreen;

// One free booster a day. Its panel shows the gift, or how long the next one takes.
class GiftOfTheDay : public MSSprite {
 public:
  explicit GiftOfTheDay(RZ1ShopScreen& shop) : MSSprite("Shop_FreeGiftPopup.png"), shop(shop) {}

  void build() override;
  void refresh();
  bool claim();  // false: there is none

 private:
  void addWaiting();
  void addGift();
  void update(float) override;

  RZ1ShopScreen& shop;
  Node *waiting = nullptr, *gift = nullptr;
  Label* time = nullptr;
};

void drawGiftOfTheDay();  // for a new day
