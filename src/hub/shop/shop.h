#pragma once

#include <array>
#include <functional>

#include "bridge/host.h"
#include "core/goods/offers.h"
#include "core/ui/popup.h"

class BoosterPage;
class CommonCDPanel;
class DiamondPage;
class FreePage;
class RZUI_TopPanel;
class ScrollView;

// The shop: diamonds and bundles for money, boosters for diamonds, free rewards. Each has a page that scrolls sideways.
// "Just For You" is a tab of its own for the beginning of the first page.
class RZ1ShopScreen : public Popup {
 public:
  explicit RZ1ShopScreen(const ScreenCall& call);

  void close() override;  // or takes first what is free on the page in sight
  void back() override;
  void received() override;
  void acknowledged() override;  // that diamonds are missing: shows where there are more
  Node* hinted(int identity) override;

  // ---- for its pages
  // A tour holds the button back, unless it waits for this one.
  void onTap(Button* button, std::function<void()> answer, int hint = 0);
  Button* buyButton(Node* card, const Offer& offer, At at, bool showsTag = true,
                    void (*purchase)(int product) = demoClass::getInApp);
  void goodsFly();  // to their counters, which show them when they arrive; taps wait

  CommonCDPanel* counters = nullptr;

 private:
  enum Tab { JustForYou, Diamonds, Boosters, FreeRewards };
  struct TabButton {
    Vec2 home;
    MSSprite* button = nullptr;
    Label* words = nullptr;  // "Just For You" is a picture until it is translated
  };

  void build() override;
  void addTab(Tab tab, float x, const char* words);
  float enter() override;
  void update(float) override;
  void show(Tab tab, bool popsIn);
  void popIn(Tab tab);
  void celebrateOffer();
  void light(Tab tab);
  void followPage();
  bool takeFreeGift();
  RZUI_TopPanel* onHub() const;
  void offerFreeDiamonds();
  void refresh();

  const Tab first;
  Tab lit = Diamonds;
  bool turning = false;  // to another page: its scrolling tells nothing
  std::array<TabButton, 4> tabs;
  std::array<ScrollView*, 4> pages{};
  DiamondPage* diamondPage = nullptr;
  BoosterPage* boosterPage = nullptr;
  FreePage* freePage = nullptr;
  MSSprite *exclamation = nullptr, *cross = nullptr;
};
