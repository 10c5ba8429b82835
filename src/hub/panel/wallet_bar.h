#pragma once

#include <array>

#include "core/ui/layout.h"

class RZUI_TopPanel;

// The strip at the top: coins, diamonds, lives and the keys of the whole game.
class WalletBar : public Layer {
 public:
  explicit WalletBar(RZUI_TopPanel& panel) : panel(panel) {}
  void build() override;
  void update(float) override;
  void ChangeTotalKeyLabel();
  void wearBonusLook();  // of the bonus level

  enum Currency { Coins, Diamonds, Lives };
  MSSprite* currencyBar(int currency) const { return bars[size_t(currency)].back; }

 private:
  struct Bar {
    MSSprite *back = nullptr, *icon = nullptr, *plus = nullptr;
    Label* label = nullptr;
  };
  void addBar(Currency currency);
  void show(Currency currency, int amount);
  void openLives();

  RZUI_TopPanel& panel;
  std::array<Bar, 3> bars;
  SC9Sprite* strip = nullptr;
  MSSprite* keyBar = nullptr;
  Label *heartCount = nullptr, *keyCount = nullptr;
};
