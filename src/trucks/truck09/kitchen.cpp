/*
 * Describes how truck 9 is played as data: which ids cook, which plates take which foods, and
 * which finished sets of foods count as a dish. Food goes from a source into a cooker and from
 * there to a plate, where toppings follow in a fixed order. Fries and cake are shorter paths, with
 * no toppings and no throwing away. The ids used here are the ones layout.cpp places on the
 * counter.
 */
#include "trucks/truck09/chicken.h"

#include "trucks/kitchen/grid.h"

namespace truck9 {

// Pairs each id or run of ids with its table row. Cake trays share the row of the oven, and cones
// share that of the fries pan, just as their rows in layout.cpp do. The list is a template
// argument of plainGrid, so it needs static storage and can't become an ordinary local of
// kitchen().
const GridThings things = {{CakeOven, item::Oven},
                           {{CakeTray, 3}, item::Oven},
                           {{Cone, 3}, item::FriesPan},
                           {Soup, item::SoupRaw},
                           {Bread, item::Bread},
                           {Sausage, item::Sausage},
                           {{SoupPan, 3}, item::SoupPan},
                           {{Bowl, 3}, item::SoupPlate},
                           {Chicken, item::ChickenRaw},
                           {Sauce, item::Sauce},
                           {Cabbage, item::Cabbage},
                           {{ChickenPan, 3}, item::ChickenPan},
                           {{ChickenPlate, 3}, item::ChickenPlate}};

// Builds a fresh Rules value on each call, unlike table() and map(), which hand out a reference to
// one static object.
Rules kitchen() {
  // The last list in an add names the foods that must already be on the plate. Bread needs soup
  // and sausage needs bread, so a bowl can only hold soup, soup with bread, or all three, and each
  // of these has a dish, 501 to 503. Chicken, sauce and cabbage form the same kind of chain for
  // 504 to 506. A topping without its earlier food would need a new dish entry. Cones are cooker
  // and plate in one, while a single oven batch goes to every tray. Dish numbers follow the table:
  // 501 is its first dish, 508 its last.
  return {
      .truck = 9,
      .name = "RZ1T9_Chicken",
      .scenery = plainGrid<things>,
      .stations = {},
      .tapOrder = {direct({{Cone, 3}}), direct({{CakeTray, 3}, CakeOven}, CakeOven),
                   plain({{ChickenPlate, 3}, Cabbage, Sauce, Chicken, {ChickenPan, 3}}),
                   plain({{Bowl, 3}, Bread, Sausage, Soup, {SoupPan, 3}})},
      .cookers = {{.kind = Automatic, .slots = {Cone, 3}, .item = item::FriesPan},
                  {.kind = Batch, .slots = CakeOven, .item = item::Oven},
                  {.kind = Pan, .slots = {SoupPan, 3}, .item = item::SoupPan, .loads = {{Soup}}},
                  {.kind = Pan, .slots = {ChickenPan, 3}, .item = item::ChickenPan, .loads = {{Chicken}}}},
      .plates = {{.plates = {Cone, 3}, .adds = {{{Cone, 3}, fries}}, .dishes = {{507, {fries}}}, .canThrow = false},
                 {.plates = {CakeTray, 3},
                  .adds = {{.from = CakeOven, .food = cake, .everyPlate = true}},
                  .dishes = {{508, {cake}}},
                  .canThrow = false},
                 {.plates = {Bowl, 3},
                  .adds = {{{SoupPan, 3}, soup}, {Bread, bread, {soup}}, {Sausage, sausage, {bread}}},
                  .dishes = {{501, {soup}}, {502, {soup, bread}}, {503, {soup, bread, sausage}}}},
                 {.plates = {ChickenPlate, 3},
                  .adds = {{{ChickenPan, 3}, chicken}, {Sauce, sauce, {chicken}}, {Cabbage, cabbage, {sauce}}},
                  .dishes = {{504, {chicken}}, {505, {chicken, sauce}}, {506, {chicken, sauce, cabbage}}}}},
      .newItems = {{Bread, item::Bread},
                   {Sauce, item::Sauce},
                   {Sausage, item::Sausage},
                   {Cabbage, item::Cabbage},
                   {CakeOven, item::Oven}},
      .lessons = {
          {504,
           {order(Soup, 3, "Customer wants a Sausage Soup. Let's get cooking!"), waitFor(SoupPan), tapOn(SoupPan),
            tapOn(Bowl, 3), order(Chicken, 0, "Customer wants a Chicken Drumstick. Let's get cooking!"),
            waitFor(ChickenPan), tapOn(ChickenPan), tapOn(ChickenPlate, 0), tapOn(Cone, 0)}},
          {508,
           {order(CakeOven, 3, "Customer wants a Cake. Let's get cooking!"), waitFor(CakeOven), tapOn(CakeTray, 3)}}}};
}

}  // namespace truck9
