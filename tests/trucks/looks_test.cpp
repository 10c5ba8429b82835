#include <algorithm>
#include <map>

#include "engine/art/standin.h"
#include "tests/trucks/kitchen_test.h"
#include "trucks/table.h"
#include "trucks/truck06/sandwich.h"
#include "trucks/truck08/burger.h"
#include "trucks/truck09/chicken.h"
#include "trucks/truck23/moonfils.h"
#include "trucks/truck30/bento.h"

// What shows where several things work together.

using Looks = KitchenTest;

TEST_F(Looks, NoTwoDishesOfATruckLookAlikeInAnOrder) {
  for (int truck = 1; truck <= TruckCount; ++truck) {
    std::map<std::vector<uint8_t>, std::string> drawn;
    for (const TruckDish& dish : truckData(truck).dishes) {
      const catalogue::Row& row = catalogue::find(dish.picture);
      std::vector<uint8_t> look;
      for (const Color4B& pixel : drawStandIn(dish.picture, row, row.size, 1).pixels)
        look.insert(look.end(), {pixel.r, pixel.g, pixel.b, pixel.a});
      const auto [same, isNew] = drawn.emplace(std::move(look), dish.picture);
      EXPECT_TRUE(isNew) << dish.picture << " looks like " << same->second;
    }
  }
}

// The scoop passes three times, and the bar fills with each.
TEST_F(Looks, TheIceCreamsBarDoesntFlashBeforeItFills) {
  using namespace truck6;
  open(6, 28);
  tap(IceMachine);
  const auto* bar = item(IceMachine)->child<ProgressTimer>(Meter);
  int passes = 0;
  while (item(IceMachine)->isBusy) {
    const bool wasClear = bar->opacity == 0;
    run(0.05f);
    if (!wasClear || bar->opacity == 0) continue;
    ++passes;
    EXPECT_LT(bar->percent(), 20);
  }
  EXPECT_GE(passes, 2);
}

// Berries lie on the jello, or higher on its cream: each place has its own three pictures, and one shade is for both.
TEST_F(Looks, BerriesLieOnTheCreamWhicheverCameFirst) {
  using namespace truck8;
  const auto shown = [this](std::string_view where) {
    return std::ranges::count_if(partsOf(item(JelloPlate), berries),
                                 [=](const Piece* berry) { return berry->visible && berry->name == where; });
  };
  for (const std::vector<int>& order : std::vector<std::vector<int>>{{Cream, Berries}, {Berries, Cream}}) {
    open(8, 28);
    tap(Jello);
    run(8);
    tap(Fridge);
    for (int topping : order) {
      tap(topping);
      const bool creamed = topping == Cream || order.front() == Cream;
      if (topping == Berries || order.front() == Berries) {
        EXPECT_EQ(shown(OnCream), creamed ? 3 : 0);
        EXPECT_EQ(shown(OnJello), creamed ? 0 : 3);
      }
    }
    EXPECT_EQ(item(JelloPlate)->receipe, 504);
  }
}

// Each cone of fries has a time of its own, and one fryer works for all.
TEST_F(Looks, TheFryerWorksWhileAnyConeFries) {
  using namespace truck9;
  open(9, 28, 2, 2);
  const auto frying = [this] { return findPart(item(Fryer), Cooked)->visible; };
  run(8);
  EXPECT_FALSE(frying());
  customer({507});
  tap(Cone);
  run(2);
  customer({507});
  tap(Cone + 1);
  for (const bool first : {true, false}) {
    while (item(first ? Cone : Cone + 1)->isBusy) {
      EXPECT_TRUE(frying());
      run(0.1f);
    }
  }
  EXPECT_FALSE(frying());
}

TEST_F(Looks, TheSalmonGrillHoldsAPieceMoreWithEachUpgrade) {
  using namespace truck30;
  for (const int level : {1, 2, 3}) {
    open(30, 28, 2, level);
    tap(Salmon);
    run(1);
    EXPECT_EQ(std::ranges::count_if(partsOf(item(Grill), Raw), &Piece::visible), level);
  }
}

// One helping of cream covers the bases that are there, and the tree stands on top whenever it came.
TEST_F(Looks, CreamCoversEveryBaseOfTheCake) {
  using namespace truck23;
  for (const bool treeFirst : {true, false}) {
    SCOPED_TRACE(treeFirst);
    open(23, 38);
    tap(Beater);
    run(8);
    for (int source : {int(CakeBase), int(CakeBase), int(treeFirst ? Tree : Cream), int(treeFirst ? Cream : Tree)}) {
      tap(source);
      run(0.5f);
    }
    const Piece* cake = item(CakePlate);
    EXPECT_EQ(cake->receipe, 517);
    const std::vector<Piece*> layers = partsOf(cake, cream);
    for (int i = 0; i < 3; ++i) EXPECT_EQ(layers[i]->visible, i < 2) << i;
    EXPECT_EQ(findPart(cake, tree)->position, (Vec2{0, -10}));
    EXPECT_FALSE(item(Cream)->visible) << "one portion at the first level";
  }
}
