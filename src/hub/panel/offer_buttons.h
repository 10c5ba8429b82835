#pragma once

#include "core/ui/layout.h"

class RZUI_TopPanel;

// What the player can buy: the shop, the starter pack of the moment, and a game without advertisements.
class OfferButtons : public Layer {
 public:
  explicit OfferButtons(RZUI_TopPanel& panel) : panel(panel) {}
  void build() override;
  void update(float) override;  // the starter pack changes when its time is over
  void showNoAds();

  MSSprite* shopButton = nullptr;

 private:
  void addStarterPack();
  void addNoAds();
  void addShop();
  void deliver();

  RZUI_TopPanel& panel;
  MSSprite* noAdsButton = nullptr;
  Label* starterPackTime = nullptr;
};
