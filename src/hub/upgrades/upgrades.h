#pragma once

#include <vector>

#include "core/ui/popup.h"

// The kitchen of the running truck on three shelves: what can be made better, and for how much. It lies on the level
// map, on the level start or on the screen of a lost level.
class upgradePop : public Popup {
 public:
  upgradePop();
  void ChangeUpgradeBenefits(bool bought);  // shows prices and advice anew; bought: the item chosen last shines
  bool takesBackKey() override;

 private:
  static constexpr const char* lockedItem = "RZ1_SSUPLockedItem.png";
  static constexpr float tallest = 175;

  struct Slot {
    int item;
    bool owned;
    MSSprite *picture = nullptr, *button = nullptr;
    MSSprite *coin = nullptr, *star = nullptr;  // on the button; the star: nothing left to buy
    Label* price = nullptr;
  };

  void build() override;
  float enter() override;
  void exit() override;
  void tapped(Vec2 point) override;
  void back() override;
  void update(float) override;
  void showPrices();
  Slot addItem(int item, Vec2 buttonAt, Vec2 pictureAt);
  bool showUnlocked(const Slot& slot);
  float bannerHeight(const Slot& slot) const;
  void shineOn(const Slot& slot);
  void open(const Slot& slot);

  std::vector<Slot> slots;
  MSSprite *ground = nullptr, *continueButton = nullptr, *banner = nullptr, *shine = nullptr;
  int chosen = -1;  // item
  int coinsSeen = 0;
};

// Asks whether to buy the next level of glv.upgradeItem.
Popup* openUpgradeConfirm(upgradePop* screen);
