#include "tests/trucks/kitchen_test.h"
#include "trucks/truck08/burger.h"

// Toppings that look different with what else is on their plate.

using Toppings = KitchenTest;

// Berries lie on the jello, or higher on its cream: each place has its own three pictures, and one shade is for both.
TEST_F(Toppings, BerriesLieOnTheCreamWhicheverCameFirst) {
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
