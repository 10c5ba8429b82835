#pragma once

#include <array>
#include <vector>

#include "core/goods/boosters.h"
#include "engine/widgets.h"

class MSSprite;
class RZ1ShopScreen;

// Boosters for diamonds, five at a time. The later ones open with the player's level; of these the first three are
// free.
class BoosterPage : public ScrollView {
 public:
  explicit BoosterPage(RZ1ShopScreen& shop);
  void build() override;

  void showStock();
  void bringIntoView(const Node& control);

 private:
  enum State { Locked, Free, Sold };
  struct Box {
    MSSprite* icon;
    std::array<Label*, 2> count;  // on the icon: its edge, its face
    Label* stock;
    Button* buy;
    MSSprite* diamond;
    Label* price;
  };

  void addBox(size_t number);
  void showPrice(size_t number);
  void buy(size_t number);
  void explain(size_t number);
  State stateOf(size_t number) const;
  static int sizeOf(State pack) { return pack == Free ? 3 : 5; }

  RZ1ShopScreen& shop;
  const std::vector<Booster> wares;
  std::vector<Box> boxes;
};
